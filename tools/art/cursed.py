"""Cursed things that an assignment wants smashed: stone and bone with a violet light in them, so that they are seen from the door."""
import math, random
from forge import INK, SHADE, draw_all, drawing, ellipse, mix, outline, polyline
from props import IRON, IRON_DARK, STONE, STONE_DARK, STONE_MID, WOOD_DARK, prop, shadow, skull

GLOW, CORE, ROCK, DUSK = '#B04BEA', '#F3D2FF', '#6E6690', '#5A4F78'


def lit(svg, d, w=3):
    svg.path(d, GLOW, INK, w)


@drawing
def idol():
    """whispers behind its hand"""
    svg = prop('Cursed_idol', height=160, light='magic 0 -70')
    shadow(svg, 2, 42, 56, 15)
    svg.form('M-50 12L-44 -6H44L50 12V42H-50Z', mix(ROCK, '#1D1228', 0.25), 8, 4, 5.5)
    lit(svg, 'M-30 20L-22 14L-14 20L-22 30ZM-6 20L2 14L10 20L2 30ZM18 20L26 14L34 20L26 30Z', 2.6)
    svg.form('M-38 -4C-46 -30 -42 -52 -30 -62H30C42 -52 46 -30 38 -4Z', ROCK, 11, 5, 5.5)
    svg.line('M-14 -40C-18 -28 -16 -16 -10 -8M20 -36C22 -26 18 -16 14 -8', 3.4, mix(ROCK, INK, 0.5))
    svg.form('M-40 -104L-52 -160L-8 -134ZM42 -104L56 -160L12 -134Z', mix(ROCK, '#FFFFFF', 0.15), 5, 3, 5.5)
    svg.form('M-46 -66C-50 -112 -34 -140 2 -142C38 -140 52 -112 46 -66C30 -48 -30 -48 -46 -66Z', ROCK, 13, 6, 6)
    svg.form(
        'M-38 -112C-20 -124 -4 -118 4 -104C14 -118 30 -124 44 -112L40 -102C26 -106 14 -100 4 -92C-6 -100 -20 -106 -34 -102Z',
        mix(ROCK, '#FFFFFF', 0.2),
        3,
        2,
        4.5,
    )
    lit(svg, ellipse(-16, -92, 11, 9) + ellipse(25, -92, 11, 9))
    svg.path(ellipse(-14, -92, 4.4, 5.6) + ellipse(27, -92, 4.4, 5.6), CORE)
    lit(svg, ellipse(8, -67, 9, 7))
    svg.path(ellipse(8, -66, 4, 3), CORE)
    svg.form(
        'M42 -20C52 -34 48 -52 36 -60L22 -78C16 -84 8 -78 14 -70L20 -62C10 -60 10 -50 18 -46C16 -38 22 -32 30 -24Z',
        mix(ROCK, '#FFFFFF', 0.14),
        6,
        3,
        5,
    )
    svg.line('M22 -60L34 -56M20 -48L32 -46', 3)
    svg.line('M-38 -84L-28 -74L-34 -64M-8 -136L-2 -126L-10 -118', 3, GLOW)
    svg.save()


@drawing
def totem():
    """three skulls on a pole, the lowest one with horns"""
    svg = prop('Cursed_totem', height=190, light='magic 0 -90')
    shadow(svg, 0, 42, 48, 14)
    svg.form('M-30 24L-14 6H16L32 24L28 42H-28Z', mix(ROCK, INK, 0.2), 7, 3, 5.5)
    svg.form('M-9 -168H9V16H-9Z', WOOD_DARK, 5, 3, 5)
    for a, colour in ((-1, '#C23B4E'), (1, '#7A5CC8')):
        svg.form(f'M{a*6} -158C{a*22} -170 {a*40} -168 {a*50} -152C{a*38} -146 {a*20} -144 {a*6} -150Z', colour, 4, 2.4, 4.6)
        svg.line(f'M{a*8} -154L{a*42} -154', 2.6)
    svg.form('M-22 -30C-48 -34 -54 -54 -48 -72C-42 -58 -34 -52 -18 -52ZM22 -30C48 -34 54 -54 48 -72C42 -58 34 -52 18 -52Z', '#B9A98E', 5, 3, 5)
    for y, scale in ((-4, 1.55), (-62, 1.3), (-112, 1.12)):
        skull(svg, 0, y, scale)
        lit(svg, ellipse(-5 * scale, y - 16 * scale, 5.4 * scale, 6.2 * scale) + ellipse(9 * scale, y - 16 * scale, 5.4 * scale, 6.2 * scale), 2.6)
        svg.path(ellipse(-5 * scale, y - 16 * scale, 2.2 * scale, 2.8 * scale) + ellipse(9 * scale, y - 16 * scale, 2.2 * scale, 2.8 * scale), CORE)
    for y, w in ((0, 20), (-56, 17)):
        svg.form(f'M{-w} {y-3}H{w}V{y+7}H{-w}Z', '#A3263C', 3, 1.6, 4)
        svg.line(f'M{w-6} {y+6}L{w+4} {y+20}M{w-12} {y+6}L{w-9} {y+22}', 4, '#A3263C')
    svg.save()


def rest(name, seed, colours):
    """sherds on the floor, in some of them the light goes out"""
    rng = random.Random(seed)
    svg = prop(name, height=60)
    svg.path(ellipse(0, 24, 58, 28), SHADE, opacity=0.18)
    places = [(rng.uniform(0.2, 1) * 48 * math.cos(i * 2.4), 20 + rng.uniform(0.2, 1) * 24 * math.sin(i * 2.4)) for i in range(9)]
    for x, y in sorted(places, key=lambda place: place[1]):
        r, turn = rng.uniform(11, 19), rng.uniform(0, 6)

        def corner(angle):
            return x + r * rng.uniform(0.75, 1.1) * math.cos(angle), y + 0.68 * r * rng.uniform(0.75, 1.1) * math.sin(angle)

        corners = [corner(turn + i * 1.257) for i in range(5)]
        svg.form(outline(corners), mix(rng.choice(colours), DUSK, 0.2), 3, 1.8, 3.6)
        if rng.random() < 0.35:
            svg.path(polyline(*corners[0], x, y, *corners[3]), 'none', GLOW, 2.6, 0.6)
    svg.save()


@drawing
def brazier():
    """nobody has lit it for years"""
    svg = prop('Cold_brazier', height=170)
    shadow(svg, 0, 42, 50, 14)
    svg.form('M-40 42L-28 16H28L40 42Z', STONE_MID, 6, 3, 5.5)
    svg.form('M-14 -40H14L20 20H-20Z', STONE, 8, 4, 5.5)
    svg.line('M-16 -8H16', 4, STONE_DARK)
    svg.path('M-42 -90C-32 -114 -8 -120 6 -114C22 -120 38 -110 44 -90Z', '#3A3444', INK, 5)
    svg.form(ellipse(-18, -102, 12, 9), '#4A4456', 3, 2, 4)
    svg.form(ellipse(8, -107, 13, 9), '#524B60', 3, 2, 4)
    svg.form(ellipse(29, -100, 11, 8), '#443E50', 3, 2, 4)
    with svg.option('lit'):
        svg.path('M-42 -90C-32 -114 -8 -120 6 -114C22 -120 38 -110 44 -90Z', '#D9401E', INK, 5)
        svg.path(ellipse(-18, -102, 12, 9) + ellipse(29, -100, 11, 8), '#FF8A2B', INK, 3.4)
        svg.path(ellipse(8, -107, 13, 9), '#FFC93F', INK, 3.4)
    svg.form('M-50 -88H50L32 -42H-32Z', IRON, 9, 4, 5.5)
    svg.form('M-56 -96H56V-82H-56Z', IRON_DARK, 4, 2.4, 5)
    svg.path(ellipse(-24, -66, 4) + ellipse(0, -62, 4) + ellipse(24, -66, 4), INK, opacity=0.55)
    with svg.option('lit'):
        svg.path(ellipse(-24, -66, 4) + ellipse(0, -62, 4) + ellipse(24, -66, 4), '#FFC93F')
    svg.save()


@drawing
def pieces():
    rest('Broken_idol', 3, (ROCK, mix(ROCK, '#FFFFFF', 0.15)))
    rest('Broken_totem', 5, ('#D9CBAA', '#C9B792', WOOD_DARK))


if __name__ == '__main__':
    draw_all()
