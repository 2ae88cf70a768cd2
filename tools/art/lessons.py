"""Small pictures beside the sentence of a lesson: what it speaks of, without a word. Figures stand as in a moment of their clips."""
import json, math
import xml.etree.ElementTree as ET
from contextlib import nullcontext
from forge import INK, SHADE, Svg, draw_all, drawing, ellipse, mix, num, polyline, read, round_rect
from props import GOLD
from stage import stamp

WIDTH, HEIGHT = 256, 160
FLOOR, JOINT, GLOW = '#6A628A', '#4A4268', '#FFF6D0'
EASE = dict(
    linear=lambda u: u,
    out=lambda u: 1 - (1 - u) ** 2,
    inOut=lambda u: u * u * (3 - 2 * u),
    back=lambda u: 1 + 2.7 * (u - 1) ** 3 + 1.7 * (u - 1) ** 2,
)
EASE['in'] = lambda u: u * u


def value_at(keys, time, name, rest):
    """the value of a track, as anim.md has it"""
    last = next((key for key in reversed(keys) if key['t'] <= time), keys[0])
    coming = next((key for key in keys if key['t'] > time), None)
    value = last.get(name, rest)
    if not coming:
        return value
    share = EASE[coming.get('e', 'inOut')]((time - last['t']) / (coming['t'] - last['t']))
    return value + (coming.get(name, rest) - value) * share


def pose(file, clip, time):
    """a transform for each part of a figure"""
    root = ET.fromstring(read(file))
    kind = 'hero' if 'hero' in file else root.get('data-kind')
    tracks = json.loads(read(f'anim/{kind}.json'))['clips'][clip]['tracks']
    parts = {group.get('id'): group for group in root if group.tag.endswith('}g')}

    def moved(track, x, y):
        """around its pivot x, y"""
        if track not in tracks:
            return ''
        dx, dy, turn, wide, high = (value_at(tracks[track], time, *value) for value in (('x', 0), ('y', 0), ('r', 0), ('sx', 1), ('sy', 1)))
        return f'translate({num(x+dx)} {num(y+dy)}) rotate({num(turn)}) scale({wide:.3f} {high:.3f}) translate({num(-x)} {num(-y)}) '

    def transform(part):
        if part is None:
            return moved('root', 0, 0)
        pivot = [float(v) for v in parts[part].get('data-pivot', '0 0').split()]
        return transform(parts[part].get('data-parent')) + moved(part, *pivot)

    return {part: transform(part).strip() for part in parts}


def palette(file):
    return dict(pair.split(':') for pair in ET.fromstring(read(file)).get('data-palette').split())


HERO, RAT = 'characters/hero-crossbowman.svg', 'characters/rat.svg'


def figure(svg, file, x, y, scale, clip, time, mirrored=False, white=0, opacity=1):
    svg.path(ellipse(x, y, 46 * scale, 13 * scale), SHADE, opacity=0.4 * opacity)
    with svg.group(f'opacity="{opacity}"') if opacity < 1 else nullcontext():
        stamp(
            svg,
            file,
            f'translate({x} {y}) scale({-scale if mirrored else scale} {scale})',
            palette={name: mix(colour, '#FFFFFF', white) for name, colour in palette(file).items()},
            pose=pose(file, clip, time),
        )


def ground(svg):
    svg.path(f'M0 0H{WIDTH}V{HEIGHT}H0Z', svg.linear('floor', mix(FLOOR, JOINT, 0.55), 1, FLOOR, 1))
    svg.line('M0 50H256M0 112H256M60 0V50M176 0V50M20 50V112M124 50V112M216 50V112M80 112V160M170 112V160', 3.5, JOINT, 0.7)


def rays(svg, x, y, inner, outer, colour=GLOW, w=6, first=0, last=360, step=30):
    d = ''.join(
        polyline(x + inner * math.cos(angle), y + inner * math.sin(angle), x + outer * math.cos(angle), y + outer * math.sin(angle))
        for angle in (math.radians(v) for v in range(first, last, step))
    )
    svg.inked_line(d, w + 6, w, colour)


def glow(svg, x, y, rx, ry, colour=GLOW, opacity=0.75):
    svg.path(ellipse(x, y, rx, ry), svg.radial('glow', [(0, colour, opacity), (0.55, colour, opacity * 0.55), (1, colour, 0)]))


def lesson(draw):
    """marks what fills the picture of a lesson; everything is clipped to its frame"""

    @drawing
    def picture():
        svg = Svg(f'icons/lesson/{draw.__name__}.svg', (0, 0, WIDTH, HEIGHT))
        svg.form(round_rect(4, 4, WIDTH - 8, HEIGHT - 8, 20), FLOOR, 0, 0, 8, inside=lambda svg: (ground(svg), draw(svg)))
        svg.path(round_rect(9.5, 9.5, WIDTH - 19, HEIGHT - 19, 15), 'none', GOLD, 4)
        svg.save()

    return draw


@lesson
def flash(svg):
    """who whitens is about to strike"""
    glow(svg, 84, 96, 96, 78)
    rays(svg, 82, 98, 66, 82, first=198, last=345, step=24)
    figure(svg, RAT, 86, 136, 0.7, 'attack', 0.2, white=0.66)
    figure(svg, HERO, 202, 138, 0.56, 'idle', 0, mirrored=True)


@lesson
def dash(svg):
    """and bites into the air"""
    for x, opacity in ((122, 0.25), (150, 0.5)):
        figure(svg, HERO, x, 126, 0.52, 'dash', 0.14, opacity=opacity)
    svg.line('M92 50H134M84 72H118M84 96H112', 6, GLOW, 0.85)
    figure(svg, HERO, 196, 126, 0.56, 'dash', 0.14)
    figure(svg, RAT, 58, 140, 0.58, 'attack', 0.3)


@lesson
def aim(svg):
    """hold and aim"""
    glow(svg, 98, 112, 50, 44, '#8FD8FF', 0.9)
    figure(svg, HERO, 58, 140, 0.62, 'idle', 0)
    figure(svg, RAT, 190, 140, 0.62, 'idle', 0, mirrored=True)
    d = 'M116 113H230'
    svg.path(d, 'none', INK, 10, extra='stroke-dasharray="1 19"')
    svg.path(d, 'none', '#FFFFFF', 5, extra='stroke-dasharray="1 19"')


@lesson
def pierce(svg):
    """let go"""
    figure(svg, RAT, 178, 140, 0.62, 'hit', 0.08, mirrored=True, white=0.45)
    rays(svg, 170, 108, 44, 60, '#FFD84A', 6, first=-150, last=0, step=30)
    stamp(svg, 'fx/arrow-power.svg', 'translate(152 112) scale(.92)')
    figure(svg, HERO, 44, 140, 0.62, 'attack2', 0.4)


@lesson
def enhance(svg):
    """gold and a scroll make a weapon better"""
    stamp(svg, 'icons/currency-soft.svg', 'translate(16 22) scale(.48)')
    stamp(svg, 'icons/scroll-weapon.svg', 'translate(14 76) scale(.52)')
    svg.form('M86 68H100V52L124 80L100 108V92H86Z', '#FFFFFF', 5, 0, 6, shade_colour='#8AA0C8')
    glow(svg, 190, 80, 62, 62)
    rays(svg, 190, 80, 48, 58, first=15, step=30)
    stamp(svg, 'icons/items/crossbow.svg', 'translate(150 40) scale(.62)')


@drawing
def welcome():
    """what has happened in the castle: it greets whoever plays for the first time"""
    width, height = 560, 180
    night, stone, seam = '#17122F', '#4A4470', '#2C2650'
    svg = Svg('icons/lesson/welcome.svg', (0, 0, width, height))

    def hall(svg):
        svg.path(f'M0 0H{width}V{height}H0Z', svg.linear('hall', night, 1, stone, 1))
        svg.line('M0 62H560M0 122H560M70 0V62M210 0V62M350 0V62M490 0V62M140 62V122M290 62V122M430 62V122M60 122V180M230 122V180M390 122V180', 3.5, seam, 0.8)
        glow(svg, 424, 96, 190, 130, '#FF9A3C', 0.6)
        for x, y, size in ((52, 66, 1), (118, 44, 0.7), (178, 74, 0.8)):  # those who are not seen yet
            glow(svg, x, y, 30 * size, 18 * size, '#FFB03A', 0.5)
            for side in (-1, 1):  # slanted, or they would look like noughts
                with svg.moved(f'translate({x + side * 12 * size:g} {y}) scale({side * size:g} {size:g})'):
                    svg.path('M-8 2L9 -7Q11 7 1 7Q-6 7 -8 2Z', '#FFD84A')
                    svg.path(ellipse(1.5, 1.5, 2.2, 4), night)
        stamp(svg, 'props/TorchCastle.svg', 'translate(512 92) scale(.74)')
        stamp(svg, 'fx/flame-fire-2.svg', 'translate(512 58) scale(.62)')
        stamp(svg, 'props/Chair.svg', 'translate(170 114) scale(1.12)')
        figure(svg, RAT, 288, 152, 0.76, 'attack', 0.3, mirrored=True)
        for x, y, turn in ((234, 154, 20), (246, 163, -30), (220, 163, 70), (228, 138, 100)):
            with svg.moved(f'translate({x} {y}) rotate({turn})'):
                svg.form('M-7 -3H7V3H-7Z', '#B37A45', 0, 0, 3)
        figure(svg, HERO, 440, 162, 0.86, 'idle', 0, mirrored=True)

    svg.form(round_rect(4, 4, width - 8, height - 8, 20), night, 0, 0, 8, inside=hall)
    svg.path(round_rect(9.5, 9.5, width - 19, height - 19, 15), 'none', GOLD, 4)
    svg.save()


if __name__ == '__main__':
    draw_all()
