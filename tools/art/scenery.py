"""Skies, hills, castles, houses and gardens, from which scenes.py composes its pictures."""
import math, random
from forge import INK, LIGHT, SHADE, ellipse, mix, num, round_rect
from props import GOLD, IRON_DARK, WOOD_MID, flame
from stage import HEIGHT, WIDTH, alive, light, only_alive


def flock(x, y, scale, speed=46, colour='#2A2150'):
    """a few birds that come by now and then"""
    return [
        dict(sprite='scenery/bird', frames=6, at=(x + scale * u, y + scale * v), size=scale * size, color=colour, drift=speed)
        for u, v, size in ((0, 0, 0.8), (-58, -26, 0.62), (-84, 22, 0.7))
    ]


STARS = dict(effect='scenery.stars', at=(1200, 230))


def sky(svg, *stops, h=HEIGHT, w=WIDTH):
    svg.path(f'M0 0H{w}V{h}H0Z', svg.linear('sky', stops[0][1], 1, stops[-1][1], 1, between=[(a, b, 1) for a, b in stops[1:-1]]))


def stars(svg, rng, count, lowest, w=WIDTH, colour='#FFFFFF'):
    svg.path(
        ''.join(ellipse(rng.uniform(0, w), rng.uniform(0, lowest) ** 1, r, r) for r in (rng.choice([1.6, 2.2, 3]) for _ in range(count))),
        colour,
        opacity=0.8,
    )


def drifting(svg, x, y, scale, colour, opacity, speed=6):
    with alive(
        svg, dict(sprite='scenery/cloud', at=(x, y), size=scale / 2, color=colour + '%02X' % round(opacity * 255), drift=round(speed * scale / 2, 1))
    ):
        cloud(svg, x, y, scale, colour, opacity)


def cloud(svg, x, y, scale, colour, opacity=1):
    svg.path(
        ellipse(x, y, 70 * scale, 26 * scale)
        + ellipse(x - 52 * scale, y + 10 * scale, 56 * scale, 20 * scale)
        + ellipse(x + 60 * scale, y + 8 * scale, 66 * scale, 20 * scale)
        + ellipse(x + 10 * scale, y - 16 * scale, 44 * scale, 26 * scale),
        colour,
        opacity=opacity,
    )


def disc(svg, x, y, r, colour, glow):
    """the moon"""
    sun(svg, x, y, r, colour, glow)
    svg.path(
        ellipse(x - r * 0.2, y - r * 0.1, r * 0.16) + ellipse(x + r * 0.3, y + r * 0.25, r * 0.11) + ellipse(x + r * 0.05, y + r * 0.45, r * 0.08),
        glow,
        opacity=0.5,
    )


def sun(svg, x, y, r, colour, glow):
    svg.path(ellipse(x, y, r * 3), svg.radial('sun', [(0, glow, 0.75), (0.33, glow, 0.42), (0.62, glow, 0.12), (1, glow, 0)]))
    svg.path(ellipse(x, y, r), colour)


def ridge(svg, rng, y, height, step, colour, opacity=1, w=WIDTH, h=HEIGHT, peaks=False):
    d = f'M0 {h}V{num(y)}'
    x = 0
    last_y = y
    while x < w:
        next_x = x + rng.uniform(0.7, 1.3) * step
        next_y = y + rng.uniform(-height, height)
        d += (
            f'L{num((x+next_x)/2)} {num(min(last_y,next_y)-height*.8)}L{num(next_x)} {num(next_y)}'
            if peaks
            else f'Q{num((x+next_x)/2)} {num((last_y+next_y)/2-height*.8)} {num(next_x)} {num(next_y)}'
        )
        x = next_x
        last_y = next_y
    svg.path(d + f'V{h}Z', colour, opacity=opacity)


def pine(svg, x, y, h, colour, ink=None, light=None):
    w = h * 0.3
    d = f'M{num(x)} {num(y-h)}'
    for i in (1, 2, 3):
        d += f'L{num(x+w*i/3)} {num(y-h+h*.3*i)}L{num(x+w*(i/3-.18))} {num(y-h+h*.3*i-4)}'
    d += f'L{num(x+w*.1)} {num(y-h*.08)}V{num(y)}H{num(x-w*.1)}V{num(y-h*.08)}'
    for i in (3, 2, 1):
        d += f'L{num(x-w*(i/3-.18))} {num(y-h+h*.3*i-4)}L{num(x-w*i/3)} {num(y-h+h*.3*i)}'
    if ink:
        svg.form(d + 'Z', colour, h * 0.05, h * 0.022, ink, light_colour=light or LIGHT)
    else:
        svg.path(d + 'Z', colour)


def window(svg, x, y, w=16, h=30, colour='#FFD86A', glow=True):
    if glow:
        svg.path(ellipse(x, y - h * 0.4, w * 2.2, h * 1.6), svg.radial('win', [(0, '#FFC24A', 0.55), (1, '#FFC24A', 0)]))
    svg.path(f'M{num(x-w/2)} {num(y)}V{num(y-h+w/2)}A{num(w/2)} {num(w/2)} 0 0 1 {num(x+w/2)} {num(y-h+w/2)}V{num(y)}Z', colour, '#2A2350', 3.5)
    svg.path(f'M{num(x-w/2)} {num(y-h*.45)}H{num(x+w/2)}', 'none', '#2A2350', 2.4)


TOWER_INK = '#241C48'


def tower(svg, x, y, w, h, roof=None, stone='#7A82B4', roof_colour='#C23B54', windows=2, ink=4.5, flag=None):
    """round tower, foot middle at x, y"""
    svg.form(
        f'M{num(x-w/2)} {num(y)}V{num(y-h)}H{num(x+w/2)}V{num(y)}Z',
        stone,
        w * 0.16,
        w * 0.06,
        ink,
        ink_colour=TOWER_INK,
        inside=lambda svg: svg.path(
            ''.join(
                f'M{num(x+w*a)} {num(y-h*b)}h{num(w*.16)}v{num(w*.09)}h{num(-w*.16)}Z'
                for a, b in ((-0.36, 0.2), (0.1, 0.32), (-0.2, 0.52), (0.22, 0.7), (-0.4, 0.78), (0.02, 0.12))
            ),
            mix(stone, '#2A2350', 0.3),
            opacity=0.6,
        ),
    )
    crown_width = w * 1.22
    crown_height = w * 0.3
    svg.form(
        f'M{num(x-crown_width/2)} {num(y-h)}V{num(y-h-crown_height)}H{num(x+crown_width/2)}V{num(y-h)}L{num(x+w*.42)} {num(y-h+w*.12)}H{num(x-w*.42)}Z',
        mix(stone, '#FFFFFF', 0.14),
        w * 0.07,
        w * 0.04,
        ink,
        ink_colour=TOWER_INK,
    )
    if roof:
        if flag:
            svg.path(f'M{num(x)} {num(y-h-crown_height-roof)}V{num(y-h-crown_height-roof-w*.7)}', 'none', TOWER_INK, 4.5)
        if flag:
            with alive(svg, dict(sprite='scenery/flag', frames=8, at=(x, y - h - crown_height - roof - w * 0.7), size=w / 84, color=flag)):
                svg.path(
                    f'M{num(x)} {num(y-h-crown_height-roof-w*.7)}Q{num(x+w*.3)} {num(y-h-crown_height-roof-w*.82)} {num(x+w*.62)} {num(y-h-crown_height-roof-w*.6)}L{num(x+w*.36)} {num(y-h-crown_height-roof-w*.5)}L{num(x+w*.6)} {num(y-h-crown_height-roof-w*.3)}Q{num(x+w*.3)} {num(y-h-crown_height-roof-w*.42)} {num(x)} {num(y-h-crown_height-roof-w*.3)}Z',
                    flag,
                    TOWER_INK,
                    3.5,
                )
        svg.form(
            f'M{num(x-crown_width*.56)} {num(y-h-crown_height)}Q{num(x-w*.2)} {num(y-h-crown_height-roof*.5)} {num(x)} {num(y-h-crown_height-roof)}Q{num(x+w*.2)} {num(y-h-crown_height-roof*.5)} {num(x+crown_width*.56)} {num(y-h-crown_height)}Q{num(x)} {num(y-h-crown_height+w*.16)} {num(x-crown_width*.56)} {num(y-h-crown_height)}Z',
            roof_colour,
            w * 0.15,
            w * 0.06,
            ink,
            ink_colour=TOWER_INK,
        )
    else:
        for i in range(4):
            svg.form(
                round_rect(x - crown_width / 2 + i * crown_width * 0.27, y - h - crown_height - w * 0.2, crown_width * 0.19, w * 0.24, 2),
                mix(stone, '#FFFFFF', 0.14),
                w * 0.04,
                w * 0.03,
                ink * 0.9,
                ink_colour=TOWER_INK,
            )
    for i in range(windows):
        window(svg, x + (w * 0.06 if i % 2 else -w * 0.04), y - h * (0.38 + 0.34 * i), w * 0.2, w * 0.38)


def curtain(svg, x0, x1, y, h, stone='#6D75A2', ink=4.5):
    svg.form(f'M{x0} {y}V{y-h}H{x1}V{y}Z', stone, 14, 4, ink, ink_colour=TOWER_INK)
    count = int((x1 - x0) / 44)
    for i in range(count):
        u = x0 + (x1 - x0 - 26) * i / (count - 1)
        svg.form(round_rect(u, y - h - 20, 26, 26, 2), mix(stone, '#FFFFFF', 0.1), 4, 2.4, ink * 0.85, ink_colour=TOWER_INK)
    rng = random.Random(x0)
    svg.path(
        ''.join(
            f'M{num(a)} {num(b)}h30v14h-30Z'
            for a, b in ((rng.uniform(x0 + 10, x1 - 44), rng.uniform(y - h + 14, y - 24)) for _ in range(int((x1 - x0) * h / 9000)))
        ),
        mix(stone, '#2A2350', 0.3),
        opacity=0.5,
    )


def torch_post(svg, x, y, scale=1):
    with svg.moved(f'translate({x} {y}) scale({scale})'):
        with alive(svg, light(x, y - 150 * scale, 210 * scale)):
            svg.path(ellipse(0, -150, 190), svg.radial('t', [(0, '#FF9A3C', 0.6), (0.4, '#FF9A3C', 0.2), (1, '#FF9A3C', 0)]))
        svg.form('M-7 -120H7V0H-7Z', WOOD_MID, 3, 2, 5)
        svg.form('M-18 -136H18L12 -108H-12Z', IRON_DARK, 4, 2.4, 5)
        with alive(
            svg,
            dict(sprite='scenery/flame-fire', frames=8, at=(x, y - 130 * scale), size=0.8 * scale),
            dict(effect='scenery.sparks', at=(x, y - 150 * scale), size=scale),
        ):
            flame(svg, 0, -134, 0.9)


def tufts(svg, places, colour):
    svg.path(
        ''.join(
            f'M{num(x)} {num(y)}q{num(-2*scale)} {num(-12*scale)} {num(-9*scale)} {num(-17*scale)}M{num(x+4*scale)} {num(y)}q0 {num(-14*scale)} {num(2*scale)} {num(-24*scale)}M{num(x+8*scale)} {num(y)}q{num(3*scale)} {num(-12*scale)} {num(12*scale)} {num(-16*scale)}'
            for x, y, scale in places
        ),
        'none',
        colour,
        5,
    )


CASTLE_LIGHTS = (
    (4, -232, 150, 0.8),
    (4, -40, 110, 0.7),
    (-120, -210, 70, 0.6),
    (130, -210, 70, 0.6),
    (-84, -330, 60, 0.6),
    (96, -300, 60, 0.6),
    (226, -300, 50, 0.6),
    (-210, -310, 50, 0.6),
)


def castle(svg, cx, y, scale=1):
    """the castle of the game, its gate at cx, y"""
    svg.home = (cx, y, scale)
    with svg.moved(f'translate({cx} {y}) scale({scale})'):
        tower(svg, -210, -120, 70, 300, 110, '#666EA0', '#8A3A78', 2)
        tower(svg, 226, -120, 64, 250, 96, '#666EA0', '#8A3A78', 2)
        tower(svg, -84, -130, 84, 420, 150, '#727AAE', '#C23B54', 2, flag='#F6C750')
        tower(svg, 96, -130, 76, 340, 124, '#727AAE', '#C23B54', 2, flag='#F6C750')
        svg.form('M-170 -60V-300H180V-60Z', '#7A82B4', 24, 6, 5, ink_colour=TOWER_INK)
        for i in range(8):
            svg.form(round_rect(-176 + i * 47, -324, 30, 30, 2), '#8C93BC', 5, 3, 4.4, ink_colour=TOWER_INK)
        svg.form('M-60 -300L4 -372L68 -300Z', '#C23B54', 10, 5, 5, ink_colour=TOWER_INK)
        for x in (-120, -70, 80, 130):
            window(svg, x, -190, 24, 52)
        svg.path(ellipse(4, -232, 40), svg.radial('win', [(0, '#FFC24A', 0.6), (1, '#FFC24A', 0)]))
        svg.form(ellipse(4, -232, 27), '#FFD86A', 0, 0, 5, ink_colour=TOWER_INK)
        svg.path('M4 -259V-205M-23 -232H31M-15 -251L23 -213M23 -251L-15 -213', 'none', TOWER_INK, 4)
        curtain(svg, -330, -70, 0, 130)
        curtain(svg, 78, 340, 0, 130)
        tower(svg, -336, 6, 92, 190, None, '#7A82B4', windows=1)
        tower(svg, 344, 6, 92, 190, None, '#7A82B4', windows=1)
        tower(svg, -78, 8, 74, 190, 92, '#8089BC', '#C23B54', 1)
        tower(svg, 86, 8, 74, 190, 92, '#8089BC', '#C23B54', 1)
        svg.form('M-44 8V-120H52V8Z', '#6D75A2', 8, 3, 5, ink_colour=TOWER_INK)
        svg.path('M-30 10V-52C-30 -104 38 -104 38 -52V10Z', '#FFB85A', TOWER_INK, 6)
        svg.path('M-30 10V-52C-30 -104 38 -104 38 -52V10Z', svg.linear('g', '#3A1B4A', 0.75, '#FFD86A', 0.1))
        svg.path('M-14 -84V-36M4 -90V-36M22 -84V-36M-30 -58H38', 'none', TOWER_INK, 5)
        for x in (-52, 60):
            svg.form(f'M{x-9} -104H{x+9}V-40L{x} -52L{x-9} -40Z', '#E0443F', 3, 2, 3.6, ink_colour=TOWER_INK)
        only_alive(svg, *(light(x, y, r, 0.5, opacity=opacity) for x, y, r, opacity in CASTLE_LIGHTS))
    svg.home = (0, 0, 1)


def leafball(svg, x, y, r, colour, light, ink=4.5, ink_colour='#16323A'):
    d = ''
    lobes = 9
    for i in range(lobes):
        angle = math.tau * i / lobes
        b = math.tau * (i + 1) / lobes
        middle = (angle + b) / 2
        d += (
            f'M{num(x+r*math.cos(angle))} {num(y+r*.9*math.sin(angle))}' if i == 0 else ''
        ) + f'Q{num(x+r*1.34*math.cos(middle))} {num(y+r*1.22*math.sin(middle))} {num(x+r*math.cos(b))} {num(y+r*.9*math.sin(b))}'
    svg.form(d + 'Z', colour, r * 0.24, r * 0.1, ink, ink_colour=ink_colour, light_colour=light, light_opacity=0.6)
    svg.path(
        ''.join(
            f'M{num(x+r*u)} {num(y+r*v)}q{num(r*.1)} {num(-r*.16)} {num(r*.3)} {num(-r*.1)}'
            for u, v in ((-0.5, -0.3), (0.05, -0.5), (0.3, -0.05), (-0.2, 0.15), (-0.6, 0.25), (0.1, 0.5))
        ),
        'none',
        light,
        max(2.5, r * 0.07),
        0.6,
    )


def hedge(svg, x0, x1, y, h, colour='#3F8A58', top='#62AE62', ink=4.5):
    svg.form(round_rect(x0, y - h, x1 - x0, h, 10), colour, h * 0.16, 0, ink, ink_colour='#16323A')
    count = max(2, int((x1 - x0) / (h * 0.62)))
    d = f'M{num(x0-4)} {num(y-h*.72)}'
    w = (x1 - x0 + 8) / count
    for i in range(count):
        d += f'Q{num(x0-4+w*(i+.5))} {num(y-h*.52)} {num(x0-4+w*(i+1))} {num(y-h*.72)}'
    d += f'V{num(y-h)}'
    for i in range(count - 1, -1, -1):
        d += f'Q{num(x0-4+w*(i+.5))} {num(y-h*1.28)} {num(x0-4+w*i)} {num(y-h)}'
    svg.form(d + 'Z', top, 0, h * 0.05, ink, ink_colour='#16323A')


def roses(svg, rng, x0, x1, y0, y1, count, colours=('#FF6A7E', '#FFD0DA', '#FFE27A')):
    places = [(rng.uniform(x0, x1), rng.uniform(y0, y1), rng.choice(colours)) for _ in range(count)]
    for colour in colours:
        same = [(x, y) for x, y, own in places if own == colour]
        if same:
            svg.path(''.join(f'M{x-9:.0f} {y:.0f}a9 9 0 1 1 18 0a9 9 0 1 1 -18 0Z' for x, y in same), colour, '#16323A', 3)
            svg.path(''.join(f'M{x-4:.0f} {y:.0f}a4 4 0 0 1 8 0a3 3 0 0 1 -5 1' for x, y in same), 'none', mix(colour, '#7A1F38', 0.45), 2.4)


def cypress(svg, x, y, h, colour='#2F7260', ink=4.5):
    svg.form(
        f'M{x} {y-h}C{num(x+h*.16)} {num(y-h*.72)} {num(x+h*.17)} {num(y-h*.2)} {num(x+h*.08)} {y}H{num(x-h*.08)}C{num(x-h*.17)} {num(y-h*.2)} {num(x-h*.16)} {num(y-h*.72)} {x} {y-h}Z',
        colour,
        h * 0.05,
        h * 0.022,
        ink,
        ink_colour='#16323A',
        light_colour='#A8E08A',
    )


def lamp(svg, x, y, scale=1):
    with svg.moved(f'translate({x} {y}) scale({scale})'):
        with alive(
            svg, light(x, y - 196 * scale, 200 * scale, 0.18, '#FFF0B0'), light(x, y - 192 * scale, 54 * scale, 0.25, '#FFB03A', 'p-soft', 0.6)
        ):
            svg.path(ellipse(0, -196, 180), svg.radial('t', [(0, '#FFD86A', 0.6), (0.4, '#FFC24A', 0.2), (1, '#FFC24A', 0)]))
        svg.form('M-6 -170H6V0H-6Z', '#4A4270', 3, 2, 5)
        svg.form('M-18 -12H18V0H-18Z', '#5A5286', 3, 2, 5)
        svg.form('M-18 -212H18L24 -172H-24Z', '#FFE9A0', 0, 0, 5)
        svg.line('M0 -212V-172', 4)
        svg.form('M-26 -210L0 -238L26 -210Z', '#4A4270', 3, 2, 5)
        svg.form('M-26 -176H26V-166H-26Z', '#4A4270', 2, 1, 4.6)


def pavilion(svg, x, y, scale=1):
    ink = '#1F2A48'
    marble = '#F0E8DC'
    with svg.moved(f'translate({x} {y}) scale({scale})'):
        for i, (w, h) in enumerate(((250, 0), (226, 22), (200, 44))):
            svg.form(round_rect(-w, -h - 24, w * 2, 26, 5), mix('#B9B2C8', '#FFFFFF', 0.1 * i), 5, 3, 5, ink_colour=ink)
        svg.path('M-150 -70V-330H150V-70Z', '#5A78A8')
        svg.path('M-150 -70V-330H150V-70Z', svg.linear('pv', '#1F2A58', 0.5, '#FFD08A', 0.55))
        svg.form('M-30 -70V-116H30V-70Z', '#D9CFE0', 5, 3, 4.6, ink_colour=ink)
        svg.form('M-16 -116C-26 -150 -20 -190 0 -206C20 -190 26 -150 16 -116Z', marble, 6, 3, 4.6, ink_colour=ink)
        for u in (-170, -84, 84, 170):
            svg.form(f'M{u-17} -78V-320H{u+17}V-78Z', marble, 6, 3, 5, ink_colour=ink)
            svg.form(round_rect(u - 25, -88, 50, 18, 4), marble, 3, 2, 4.6, ink_colour=ink)
            svg.form(round_rect(u - 25, -334, 50, 18, 4), marble, 3, 2, 4.6, ink_colour=ink)
            svg.line(f'M{u-5} -312V-92M{u+6} -312V-92', 2.6, '#C9BECF')
        svg.form(round_rect(-212, -372, 424, 42, 6), marble, 7, 4, 5, ink_colour=ink)
        svg.form(
            'M-196 -372C-190 -470 -100 -520 0 -520C100 -520 190 -470 196 -372Z',
            '#3FA39A',
            22,
            8,
            5,
            ink_colour=ink,
            inside=lambda svg: svg.path(
                'M-110 -372C-104 -460 -60 -510 0 -520M-36 -372C-34 -460 -16 -510 0 -520M36 -372C34 -460 16 -510 0 -520M110 -372C104 -460 60 -510 0 -520',
                'none',
                '#2A6A78',
                4,
            ),
        )
        svg.form(ellipse(0, -536, 18), GOLD, 4, 3, 5, ink_colour=ink)
        for u in range(-180, 181, 60):
            svg.path(f'M{u-30} -330Q{u} -296 {u+30} -330', 'none', '#4FA864', 8)
            svg.path(ellipse(u, -312, 9), '#FF7A8E', ink, 3)


def fireflies(svg, rng, count, colour='#FFF6B0', y0=620, y1=1180):
    places = [(rng.uniform(60, 2340), rng.uniform(y0, y1)) for _ in range(count)]
    svg.path(''.join(ellipse(round(x), round(y), 10) for x, y in places), colour, opacity=0.18)
    svg.path(''.join(ellipse(round(x), round(y), 3.4) for x, y in places), colour)


def house(svg, x, y, w, h, roof, wall='#A98A86', beam='#4A2F3E', roof_colour='#6A3A66', floors=2, door=False, ink=5, gable=True):
    outline_ink = '#1B1430'
    svg.form(f'M{x} {y}V{y-h}H{x+w}V{y}Z', wall, w * 0.07, w * 0.03, ink, ink_colour=outline_ink)
    floor_height = h / floors

    def beams(d, width=14):
        svg.path(d, 'none', outline_ink, width + 7)
        svg.path(d, 'none', beam, width)

    for i in range(floors):
        top = y - floor_height * (i + 1)
        columns = max(2, round(w / 130))
        column = w / columns
        for j in range(columns):
            u = x + column * j
            if not (door and i == 0):
                if (i + j) % 2 or i == 0:
                    window(svg, u + column / 2, top + floor_height * 0.84, column * 0.42, floor_height * 0.56, glow=True)
                else:
                    beams(f'M{num(u+12)} {num(top+floor_height-8)}L{num(u+column-12)} {num(top+14)}', 9)
        beams(''.join(f'M{num(x+column*j)} {num(top+4)}V{num(top+floor_height)}' for j in range(columns + 1)), 12)
        beams(f'M{x-6} {num(top)}H{x+w+6}', 15)
    if gable:
        svg.form(f'M{x-26} {y-h}L{num(x+w/2)} {y-h-roof}L{x+w+26} {y-h}Z', wall, w * 0.05, w * 0.03, ink, ink_colour=outline_ink)
        window(svg, x + w / 2, y - h - roof * 0.16, w * 0.13, roof * 0.3)
        beams(f'M{num(x+w*.26)} {num(y-h-6)}L{num(x+w*.5)} {num(y-h-roof*.62)}L{num(x+w*.74)} {num(y-h-6)}', 9)
        svg.form(
            f'M{x-52} {y-h+10}L{num(x+w/2)} {y-h-roof-34}L{x+w+52} {y-h+10}L{x+w+22} {y-h+16}L{num(x+w/2)} {y-h-roof+12}L{x-22} {y-h+16}Z',
            roof_colour,
            7,
            4,
            ink,
            ink_colour=outline_ink,
        )
    else:
        svg.form(
            f'M{x-34} {y-h+12}L{num(x+w*.12)} {y-h-roof}H{num(x+w*.88)}L{x+w+34} {y-h+12}Z',
            roof_colour,
            w * 0.05,
            w * 0.025,
            ink,
            ink_colour=outline_ink,
            inside=lambda svg: svg.path(
                ''.join(f'M{x-40} {num(y-h-roof*v)}H{x+w+40}' for v in (0.24, 0.5, 0.76))
                + ''.join(
                    f'M{num(x-20+i*46+(23 if r%2 else 0))} {num(y-h-roof*(.24*r))}v{num(-roof*.24)}' for r in range(4) for i in range(int(w / 46) + 2)
                ),
                'none',
                mix(roof_colour, '#1B1430', 0.4),
                4,
                0.6,
            ),
        )


def garland(svg, x0, y0, x1, y1, sag, count, colours=('#FFD86A', '#FF8A5E', '#7FE0C0')):
    def point(share):
        return x0 + (x1 - x0) * share, y0 + (y1 - y0) * share + sag * 4 * share * (1 - share)

    svg.path('M' + 'L'.join(f'{num(a)} {num(b)}' for a, b in (point(i / 16) for i in range(17))), 'none', '#1B1430', 4)
    for i in range(1, count):
        x, y = point(i / count)
        colour = colours[i % len(colours)]
        with alive(svg, light(x, y + 18, 52, 0.8, colour, 'p-soft', 0.4)):
            svg.path(ellipse(x, y + 18, 44), svg.radial('gl' + str(i % len(colours)), [(0, colour, 0.55), (1, colour, 0)]))
        svg.path(ellipse(x, y + 17, 11, 13), colour, '#1B1430', 3.6)


def board(svg, x, y, w, h, wood='#8A5634', cork='#B98A5E', notes=1, seed=4):
    """a notice board; the mission lists of the game lie on it"""
    rng = random.Random(seed)
    svg.path(round_rect(x - 10, y + 16, w + 30, h + 20, 16), '#120A24', opacity=0.35)
    svg.form(round_rect(x, y, w, h, 14), wood, 12, 5, 7)
    svg.path(round_rect(x + 34, y + 34, w - 68, h - 68, 6), cork, INK, 5)
    svg.path(
        ''.join(ellipse(rng.uniform(x + 46, x + w - 46), rng.uniform(y + 46, y + h - 46), rng.uniform(2, 4)) for _ in range(150)),
        mix(cork, '#3A1C1C', 0.4),
        opacity=0.5,
    )
    for u, v in ((x + 17, y + 17), (x + w - 17, y + 17), (x + 17, y + h - 17), (x + w - 17, y + h - 17)):
        svg.form(ellipse(u, v, 9), GOLD, 3, 2, 4.4)
    for u, v, a, b, r, colour in (
        (0.09, 0.12, 150, 190, -5, '#D9402F'),
        (0.3, 0.08, 130, 160, 4, '#3F8BE6'),
        (0.62, 0.1, 150, 170, -3, '#4CB944'),
        (0.8, 0.13, 150, 190, 6, '#D9402F'),
        (0.08, 0.6, 140, 170, 5, '#F0A030'),
        (0.8, 0.6, 150, 180, -4, '#3F8BE6'),
        (0.47, 0.14, 140, 180, 2, '#F0A030'),
    )[: 7 * notes]:
        with svg.moved(f'translate({num(x+w*u)} {num(y+h*v)}) rotate({r})'):
            svg.form(f'M0 0H{a}V{b-18}L{a-18} {b}H0Z', '#F6E6BC', 6, 3, 4.6)
            svg.path(''.join(f'M18 {i}H{a-22-(i*7)%34}' for i in range(b // 2, b - 16, 20)), 'none', '#C59A5E', 5)
            svg.path(ellipse(a / 2, b * 0.27, b * 0.13), colour, INK, 3.6)
            svg.path(ellipse(a / 2, 4, 8), '#E0443F', INK, 3.4)


def bricks(svg, rng, y0, y1, colour, mortar, light, w=WIDTH):
    svg.path(f'M0 {y0}H{w}V{y1}H0Z', mortar)
    y = y0
    tones = {}
    while y < y1:
        h = 62
        x = -rng.uniform(0, 90)
        while x < w:
            length = rng.uniform(96, 170)
            tone = rng.choice([0, 0, 1, 2])
            tones.setdefault(tone, '')
            tones[tone] += round_rect(round(x + 3), y + 3, round(length - 6), h - 6, 9)
            x += length
        y += h
    for tone, d in tones.items():
        svg.path(d, mix(colour, [mortar, light, mortar][tone], [0, 0.16, 0.22][tone]))
        svg.path(d, 'none', light, 2.4, 0.22)


def planks(svg, rng, y0, y1, colour, dark, w=WIDTH):
    svg.path(f'M0 {y0}H{w}V{y1}H0Z', colour)
    d = ''
    gaps = ''
    for i, y in enumerate((0, 0.16, 0.36, 0.62, 1)):
        row = y0 + (y1 - y0) * y
        d += f'M0 {row:.0f}H{w}'
        if i < 4:
            for x in range(int(rng.uniform(-200, 0)), w, int(260 * (1 + i * 0.4))):
                gaps += f'M{x+rng.uniform(-40,40):.0f} {row:.0f}V{y0+(y1-y0)*(0,.16,.36,.62,1)[i+1]:.0f}'
    svg.path(d + gaps, 'none', dark, 6, 0.7)
    svg.path(f'M0 {y0}H{w}V{y1}H0Z', svg.linear('fl', SHADE, 0.5, SHADE, 0))


def vignette(svg):
    svg.path(f'M0 0H{WIDTH}V{HEIGHT}H0Z', svg.radial('vg', [(0, '#120A24', 0), (0.6, '#120A24', 0.1), (1, '#120A24', 0.6)], 0.5, 0.46, 0.66))


def arch_window(svg, x, y, w, h, glass):
    svg.form(f'M{x-w/2-22} {y}V{y-h+w/2}A{w/2+22} {w/2+22} 0 0 1 {x+w/2+22} {y-h+w/2}V{y}Z', '#8C93BC', 10, 5, 6)
    svg.path(f'M{x-w/2} {y}V{y-h+w/2}A{w/2} {w/2} 0 0 1 {x+w/2} {y-h+w/2}V{y}Z', svg.linear('gl', glass[0], 1, glass[1], 1), INK, 6)
    svg.path(f'M{x} {y}V{y-h}M{x-w/2} {y-h*.36}H{x+w/2}M{x-w/2} {y-h*.66}H{x+w/2}', 'none', INK, 7)
    svg.form(round_rect(x - w / 2 - 36, y - 8, w + 72, 28, 6), '#A5ACD0', 6, 4, 5.5)


def glow(svg, x, y, r, colour='#FF9A3C', opacity=0.6):
    svg.path(ellipse(x, y, r), svg.radial('t' + colour[1:], [(0, colour, opacity), (0.4, colour, opacity * 0.34), (1, colour, 0)]))
