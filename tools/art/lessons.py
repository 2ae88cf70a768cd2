"""Small pictures beside the sentence of a lesson: what it speaks of, without a word. Figures stand as in a moment of their clips."""
import math
import os
from forge import INK, OUT, SHADE, Svg, el, mix, n, pl, rr
from props import GOLD
from scenes import stamp
from items import turn
import json, xml.etree.ElementTree as ET

W_, H_ = 256, 160
FLOOR, JOINT, GLOW = '#6A628A', '#4A4268', '#FFF6D0'
EASE = dict(
    linear=lambda u: u,
    out=lambda u: 1 - (1 - u) ** 2,
    inOut=lambda u: u * u * (3 - 2 * u),
    back=lambda u: 1 + 2.7 * (u - 1) ** 3 + 1.7 * (u - 1) ** 2,
)
EASE['in'] = lambda u: u * u


def at(keys, t, k, rest):
    """the value of a track, as anim.md has it"""
    a = next((q for q in reversed(keys) if q['t'] <= t), keys[0])
    b = next((q for q in keys if q['t'] > t), a)
    u = EASE[b.get('e', 'inOut')]((t - a['t']) / (b['t'] - a['t'])) if b is not a else 0
    return a.get(k, rest) + (b.get(k, rest) - a.get(k, rest)) * u


def pose(file, clip, t):
    """a transform for each part of a figure"""
    r = ET.parse(os.path.join(OUT, file)).getroot()
    kind = r.get('data-kind')
    kind = 'hero' if 'hero' in file else kind
    tracks = json.load(open(f'{OUT}/anim/{kind}.json'))['clips'][clip]['tracks']
    parts = {g.get('id'): g for g in r if g.tag.endswith('}g')}

    def move(part):
        if part is None:
            pivot, above = (0, 0), ''
            part = 'root'
        else:
            pivot = [float(v) for v in parts[part].get('data-pivot', '0 0').split()]
            above = move(parts[part].get('data-parent'))
        if part not in tracks:
            return above
        x, y, turned, sx, sy = (at(tracks[part], t, k, v) for k, v in (('x', 0), ('y', 0), ('r', 0), ('sx', 1), ('sy', 1)))
        return f'{above}translate({n(pivot[0]+x)} {n(pivot[1]+y)}) rotate({n(turned)}) scale({sx:.3f} {sy:.3f}) translate({n(-pivot[0])} {n(-pivot[1])}) '

    return {part: move(part).strip() for part in parts}


def palette(file):
    return dict(q.split(':') for q in ET.parse(os.path.join(OUT, file)).getroot().get('data-palette').split())


HERO, RAT = 'characters/hero-crossbowman.svg', 'characters/rat.svg'


def figure(s, file, x, y, k, clip, t, mirrored=False, white=0, o=1):
    s.path(el(x, y, 46 * k, 13 * k), SHADE, o=0.4 * o)
    if o < 1:
        s.grp(f'opacity="{o}"')
    stamp(
        s,
        file,
        f'translate({x} {y}) scale({-k if mirrored else k} {k})',
        pal={a: mix(c, '#FFFFFF', white) for a, c in palette(file).items()},
        pose=pose(file, clip, t),
    )
    if o < 1:
        s.ind -= 1
        s.write('</g>')


def ground(s):
    s.path(f'M0 0H{W_}V{H_}H0Z', f'url(#{s.lin("floor",mix(FLOOR,JOINT,.55),1,FLOOR,1)})')
    s.line('M0 50H256M0 112H256M60 0V50M176 0V50M20 50V112M124 50V112M216 50V112M80 112V160M170 112V160', 3.5, JOINT, 0.7)


def rays(s, x, y, r0, r1, c=GLOW, w=6, first=0, last=360, step=30):
    d = ''.join(
        pl(x + r0 * math.cos(a), y + r0 * math.sin(a), x + r1 * math.cos(a), y + r1 * math.sin(a))
        for a in (math.radians(v) for v in range(first, last, step))
    )
    s.line(d, w + 6)
    s.line(d, w, c)


def glow(s, x, y, rx, ry, c=GLOW, o=0.75):
    s.path(el(x, y, rx, ry), f'url(#{s.rad("glow",[(0,c,o),(.55,c,o*.55),(1,c,0)])})')


def picture(name, draw):
    """everything in a rounded frame that stands on paper"""
    s = Svg(f'icons/lesson/{name}.svg', (0, 0, W_, H_))
    s.form(rr(4, 4, W_ - 8, H_ - 8, 20), FLOOR, 0, 0, 8, inside=lambda s: (ground(s), draw(s)))
    s.path(rr(9.5, 9.5, W_ - 19, H_ - 19, 15), 'none', GOLD, 4)
    s.save()


def flash(s):
    """who whitens is about to strike"""
    glow(s, 84, 96, 96, 78)
    rays(s, 82, 98, 66, 82, first=198, last=345, step=24)
    figure(s, RAT, 86, 136, 0.7, 'attack', 0.2, white=0.66)
    figure(s, HERO, 202, 138, 0.56, 'idle', 0, mirrored=True)


def dash(s):
    """and bites into the air"""
    for x, o in ((122, 0.25), (150, 0.5)):
        figure(s, HERO, x, 126, 0.52, 'dash', 0.14, o=o)
    s.line('M92 50H134M84 72H118M84 96H112', 6, GLOW, 0.85)
    figure(s, HERO, 196, 126, 0.56, 'dash', 0.14)
    figure(s, RAT, 58, 140, 0.58, 'attack', 0.3)


def aim(s):
    """hold and aim"""
    glow(s, 98, 112, 50, 44, '#8FD8FF', 0.9)
    figure(s, HERO, 58, 140, 0.62, 'idle', 0)
    figure(s, RAT, 190, 140, 0.62, 'idle', 0, mirrored=True)
    d = 'M116 113H230'
    s.path(d, 'none', INK, 10, extra='stroke-dasharray="1 19"')
    s.path(d, 'none', '#FFFFFF', 5, extra='stroke-dasharray="1 19"')


def pierce(s):
    """let go"""
    figure(s, RAT, 178, 140, 0.62, 'hit', 0.08, mirrored=True, white=0.45)
    rays(s, 170, 108, 44, 60, '#FFD84A', 6, first=-150, last=0, step=30)
    stamp(s, 'fx/arrow-power.svg', 'translate(152 112) scale(.92)')
    figure(s, HERO, 44, 140, 0.62, 'attack2', 0.4)


def enhance(s):
    """gold and a scroll make a weapon better"""
    stamp(s, 'icons/currency-soft.svg', 'translate(16 22) scale(.48)')
    stamp(s, 'icons/scroll-weapon.svg', 'translate(14 76) scale(.52)')
    s.form('M86 68H100V52L124 80L100 108V92H86Z', '#FFFFFF', 5, 0, 6, shade='#8AA0C8')
    glow(s, 190, 80, 62, 62)
    rays(s, 190, 80, 48, 58, first=15, step=30)
    stamp(s, 'icons/items/crossbow.svg', 'translate(150 40) scale(.62)')


def all():
    for f in (flash, dash, aim, pierce, enhance):
        picture(f.__name__, f)


if __name__ == '__main__':
    all()
