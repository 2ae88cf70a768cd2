"""Garden furniture: trees, bushes, stone and wood under the open sky. Origins and feet as in props.py."""
import math
from forge import INK, SHADE, draw_all, drawing, ellipse, mix, num
from props import CLAY, GOLD, IRON, WOOD, WOOD_DARK, WOOD_MID, shadow
from garden import WATER, pad, tuft
import props

LEAF, BUSH, ROSE, CREAM, PUMPKIN = '#5E9F4C', '#5A9A4E', '#D98AAE', '#F1E2BE', '#D9762E'
MOSS = '#7FA85A'
GARDEN_STONE = '#8C9496'
GARDEN_STONE_MID = '#6C7680'
GARDEN_STONE_DARK = '#4A5462'
# what leaves and blossoms turn into in the gardens of later acts
SEASONS = dict(
    Moon={
        '#5E9F4C': '#4F8FAE',
        BUSH: '#4F8FAE',
        '#4C8A58': '#4A78A8',
        '#3F7F62': '#3E6C96',
        '#55924C': '#5686A8',
        '#4F8F50': '#46799C',
        '#6F9F62': '#7298B8',
        '#4F9A62': '#5A8CB0',
        '#2C5F4A': '#2C4A6E',
        '#A8708E': '#8480C4',
        '#E4BACC': '#CFCDF2',
        '#F2D0DC': '#D8DCFF',
        '#C9E67A': '#CDEBFF',
        ROSE: '#C4C2F4',
        CREAM: '#EAF4FF',
    },
    Autumn={
        '#5E9F4C': '#D07E34',
        BUSH: '#6C7444',
        '#4C8A58': '#B8503A',
        '#3F7F62': '#6F7A48',
        '#55924C': '#9A4A38',
        '#4F8F50': '#C4602E',
        '#6F9F62': '#CDA03C',
        '#4F9A62': '#B08A3E',
        '#2C5F4A': '#6E3E2A',
        '#A8708E': '#A83E42',
        '#E4BACC': '#E88A5A',
        '#F2D0DC': '#F0A070',
        '#C9E67A': '#FFE07A',
        ROSE: '#C8A0DC',  # asters: whatever is small and golden looks like coins
        CREAM: '#DCC4EA',
    },
)
season = ''  # the garden that is being drawn: '' in the first act, then a key of SEASONS


def seasonal(function):
    """a drawing that stands in the gardens of all acts, each time in other colours"""

    @drawing
    def in_each_garden():
        global season
        for season in ('', *SEASONS):
            function()
        season = ''

    return function


def plant(name, *size, **data):
    return props.prop((season and season + '/') + name, *size, **data)


def in_season(colour):
    return SEASONS.get(season, {}).get(colour, colour)


def foliage(svg, lobes, colour, ink=5.5, lit='#C9E67A'):
    """one crown of many lobes: ink around all, each lobe lit from the upper right"""
    colour, lit = in_season(colour), in_season(lit)
    svg.path(''.join(ellipse(*lobe) for lobe in lobes), INK, INK, ink * 2)
    for x, y, w, h in sorted(lobes, key=lambda lobe: lobe[1]):
        svg.path(ellipse(x, y, w, h), mix(colour, '#1B2F5A', 0.42))
        svg.path(ellipse(x + w * 0.1, y - h * 0.13, w * 0.9, h * 0.84), colour)
        svg.path(ellipse(x + w * 0.26, y - h * 0.34, w * 0.56, h * 0.42), mix(colour, lit, 0.34))
        svg.path(
            f'M{num(x-w*.6)} {num(y+h*.16)}q{num(w*.14)} {num(-h*.2)} {num(w*.32)} {num(-h*.04)}M{num(x-w*.1)} {num(y+h*.4)}q{num(w*.14)} {num(-h*.2)} {num(w*.32)} {num(-h*.04)}M{num(x+w*.36)} {num(y+h*.1)}q{num(w*.14)} {num(-h*.2)} {num(w*.32)} {num(-h*.04)}',
            'none',
            mix(colour, '#1B2F5A', 0.5),
            3.2,
            0.8,
        )


def blossom(svg, x, y, colour, scale=1):
    colour = in_season(colour)
    svg.path(
        ''.join(ellipse(x + 6 * scale * math.cos(angle), y + 5.4 * scale * math.sin(angle), 5 * scale) for angle in (0.3, 1.56, 2.81, 4.07, 5.33)),
        colour,
        INK,
        3,
    )
    svg.path(
        ''.join(ellipse(x + 6 * scale * math.cos(angle), y + 5.4 * scale * math.sin(angle), 4.4 * scale) for angle in (0.3, 1.56, 2.81, 4.07, 5.33)),
        colour,
    )
    svg.path(ellipse(x, y, 3 * scale), GOLD)


def moss(svg, x, y, w):
    svg.path(
        f'M{num(x)} {num(y)}q{num(w*.1)} {num(-w*.3)} {num(w*.3)} {num(-w*.2)}q{num(w*.16)} {num(-w*.28)} {num(w*.36)} {num(-w*.06)}q{num(w*.24)} {num(-w*.08)} {num(w*.34)} {num(w*.26)}q{num(-w*.5)} {num(w*.16)} {num(-w)} 0Z',
        MOSS,
        '#3C5C40',
        2.6,
    )


def toadstool(svg, x, y, scale, colour):
    svg.form(
        f'M{num(x-6*scale)} {num(y-26*scale)}C{num(x-4*scale)} {num(y-12*scale)} {num(x-9*scale)} {num(y-4*scale)} {num(x-8*scale)} {num(y)}H{num(x+8*scale)}C{num(x+9*scale)} {num(y-4*scale)} {num(x+4*scale)} {num(y-12*scale)} {num(x+6*scale)} {num(y-26*scale)}Z',
        CREAM,
        4,
        2,
        4.5,
    )
    svg.form(
        f'M{num(x-24*scale)} {num(y-22*scale)}C{num(x-24*scale)} {num(y-50*scale)} {num(x+24*scale)} {num(y-50*scale)} {num(x+24*scale)} {num(y-22*scale)}C{num(x+10*scale)} {num(y-16*scale)} {num(x-10*scale)} {num(y-16*scale)} {num(x-24*scale)} {num(y-22*scale)}Z',
        colour,
        6,
        3,
        5,
    )
    svg.path(
        ellipse(x - 9 * scale, y - 32 * scale, 4 * scale, 3 * scale)
        + ellipse(x + 6 * scale, y - 38 * scale, 4.6 * scale, 3.4 * scale)
        + ellipse(x + 13 * scale, y - 27 * scale, 3 * scale, 2.4 * scale),
        '#F4E8D0',
    )


def pumpkin(svg, x, y, scale):
    svg.form(
        ellipse(x, y - 20 * scale, 30 * scale, 21 * scale),
        PUMPKIN,
        8 * scale,
        4 * scale,
        5,
        inside=lambda svg: [
            svg.path(f'M{num(x+u*scale)} {num(y-44*scale)}q{num(u*.7*scale)} {num(24*scale)} 0 {num(46*scale)}', 'none', '#8A3A2A', 3, 0.6)
            for u in (-16, -5, 6, 17)
        ],
    )
    svg.form(
        f'M{num(x-4*scale)} {num(y-38*scale)}L{num(x-8*scale)} {num(y-52*scale)}L{num(x+2*scale)} {num(y-53*scale)}L{num(x+5*scale)} {num(y-38*scale)}Z',
        '#6C8F4A',
        2,
        1,
        4,
    )


# ---- bushes
@seasonal
def bush_1():
    svg = plant('Bush_1')
    shadow(svg, 4, 38, 52, 14)
    foliage(svg, [(-26, 16, 28, 24), (28, 14, 28, 25), (0, 22, 30, 22), (-12, -14, 28, 25), (18, -16, 26, 24)], BUSH)
    svg.save()


@seasonal
def bush_2():
    svg = plant('Bush_2')
    shadow(svg, 4, 38, 52, 14)
    foliage(svg, [(-26, 16, 26, 23), (28, 16, 27, 23), (2, 22, 30, 21), (-14, -12, 27, 24), (16, -14, 27, 24), (0, -34, 20, 17)], '#4C8A58')
    for x, y, scale in ((-26, 6, 1.2), (8, -32, 1.1), (26, -6, 1.3), (-6, -8, 1.1), (10, 20, 1.25), (36, 22, 1), (-20, 28, 1)):
        blossom(svg, x, y, ROSE, scale)
    svg.save()


@seasonal
def fern():
    svg = plant('Fern')
    shadow(svg, 2, 38, 48, 12)
    for a, scale in ((-78, 0.9), (78, 0.9), (-54, 1.05), (54, 1.05), (-28, 1.12), (28, 1.12), (0, 1.15)):
        with svg.moved(f'translate(2 36) rotate({a}) scale({scale})'):
            svg.form('M-3 0C-20 -18 -18 -50 0 -78C18 -50 20 -18 3 0Z', in_season('#4F9A62'), 6, 3, 5)
            svg.line('M0 -6V-64M0 -20L-10 -30M0 -20L10 -30M0 -38L-9 -48M0 -38L9 -48', 3, in_season('#2C5F4A'))
    svg.save()


@seasonal
def topiary():
    svg = plant('Topiary', height=150)
    shadow(svg, 2, 40, 38, 12)
    svg.form('M-5 -44H7V10H-5Z', WOOD_MID, 3, 2, 5)
    foliage(svg, [(1, -22, 24, 17), (-9, -66, 26, 24), (13, -66, 26, 24), (2, -86, 25, 22), (1, -56, 26, 18)], LEAF)
    svg.form('M-30 4H32L25 42H-23Z', CLAY, 8, 4, 5.5)
    svg.form('M-35 0H37V14H-35Z', mix(CLAY, '#FFE7A8', 0.22), 4, 2.5, 5)
    svg.save()


@seasonal
def cypress():
    svg = plant('Cypress', 1, 2, height=290)
    shadow(svg, 4, 40, 42, 13)
    svg.form('M-6 6H10V42H-6Z', WOOD_MID, 3, 2, 5)
    foliage(
        svg,
        [
            (2, 10, 32, 22),
            (-8, -18, 30, 28),
            (14, -22, 28, 28),
            (2, -56, 33, 32),
            (-4, -92, 28, 30),
            (8, -96, 26, 28),
            (2, -130, 24, 30),
            (3, -162, 16, 24),
            (4, -186, 9, 18),
        ],
        '#3F7F62',
    )
    svg.save()


@seasonal
def hedge_low():
    svg = plant('Hedge_low', 3, 1, height=110)
    shadow(svg, 132, 42, 186, 15)
    foliage(
        svg, [(-24 + i * 38, 20 + (i % 2) * 3, 31, 22) for i in range(9)] + [(-12 + i * 35, -14 - (i % 3) * 3, 28, 22) for i in range(9)], '#55924C'
    )
    for x, y in ((-20, 4), (38, -20), (84, 12), (140, -16), (196, 6), (250, -18), (272, 16)):
        blossom(svg, x, y, CREAM, 1.05)
    svg.save()


@seasonal
def hedge_long():
    svg = plant('Hedge_long', 1, 3, height=330)
    shadow(svg, 4, 40, 50, 15)
    foliage(svg, [(-18 + (i % 2) * 38, -262 + i * 20, 30, 24) for i in range(15)], '#55924C')
    for x, y in ((-20, -236), (22, -170), (-14, -112), (26, -62), (-22, -20), (14, 14)):
        blossom(svg, x, y, ROSE, 1.1)
    svg.save()


# ---- wood
@drawing
def stump():
    svg = plant('Stump')
    shadow(svg, 4, 38, 54, 14)
    svg.form('M-40 -8C-36 14 -40 22 -54 36C-38 44 -30 36 -16 44C-4 38 10 38 20 45C32 38 42 44 56 36C42 22 38 12 40 -8Z', WOOD_MID, 10, 4, 5.5)
    svg.form(ellipse(0, -10, 40, 19), '#D3A468', 0, 3, 5.5)
    svg.path(ellipse(1, -10, 27, 12), 'none', '#9A6A40', 3)
    svg.path(ellipse(2, -10, 14, 6), 'none', '#9A6A40', 3)
    svg.line('M-20 14V30M10 16V34', 3.5, WOOD_DARK)
    toadstool(svg, 34, 34, 0.62, '#B8524A')
    moss(svg, -50, 34, 30)
    svg.save()


@drawing
def mushrooms():
    svg = plant('Mushrooms')
    shadow(svg, 2, 38, 52, 13)
    toadstool(svg, 22, 22, 1.15, '#A8506A')
    toadstool(svg, -20, 34, 1.45, '#C25A4A')
    toadstool(svg, 30, 42, 0.72, '#C25A4A')
    tuft(svg, 2, 42, '#8FC07A', 1.2)
    svg.save()


@drawing
def pumpkins():
    svg = plant('Pumpkins')
    shadow(svg, 2, 38, 58, 14)
    pumpkin(svg, 24, 18, 0.9)
    pumpkin(svg, -18, 38, 1.1)
    pumpkin(svg, 32, 42, 0.7)
    svg.line('M-44 40C-58 30 -50 14 -62 10', 4, '#4C8A58')
    svg.path(ellipse(-54, 36, 9, 6), '#5E9F4C', INK, 3)
    svg.save()


@drawing
def beehive():
    svg = plant('Beehive')
    shadow(svg, 2, 40, 46, 12)
    svg.form('M-34 24H-24V42H-34ZM24 24H34V42H24Z', WOOD_DARK, 3, 2, 5)
    svg.form('M-46 14H46V28H-46Z', WOOD, 4, 2.5, 5)
    svg.form(
        'M-36 16C-44 -14 -30 -58 0 -60C30 -58 44 -14 36 16Z',
        '#E0B45A',
        11,
        5,
        5.5,
        inside=lambda svg: [svg.path(f'M-46 {y}C-20 {y+9} 20 {y+9} 46 {y}', 'none', '#A86F38', 3.4, 0.8) for y in (-42, -27, -12, 3)],
    )
    svg.path(ellipse(0, 4, 8, 7), '#3A2030', INK, 3)
    svg.save()


@drawing
def log():
    svg = plant('Log', 3, 1, height=100)
    shadow(svg, 130, 42, 184, 14)
    svg.form(
        'M-34 -30H276C296 -28 298 34 276 38H-34Z',
        WOOD_MID,
        14,
        5,
        5.5,
        inside=lambda svg: [svg.path(d, 'none', WOOD_DARK, 3.4, 0.8) for d in ('M10 -12H90', 'M40 10H150', 'M130 -8H230', 'M180 20H270', 'M0 26H60')],
    )
    svg.form('M120 -28L112 -62L132 -66L142 -30Z', WOOD_MID, 4, 2.5, 5)
    svg.form(ellipse(-34, 4, 20, 34), '#D3A468', 0, 3, 5.5)
    svg.path(ellipse(-34, 4, 12, 22), 'none', '#9A6A40', 3)
    svg.path(ellipse(-34, 4, 5, 10), 'none', '#9A6A40', 3)
    moss(svg, 50, -24, 64)
    moss(svg, 196, -26, 50)
    toadstool(svg, 232, -24, 0.66, '#C25A4A')
    toadstool(svg, 254, -22, 0.46, '#C25A4A')
    svg.save()


@drawing
def pumpkin_cart():
    svg = plant('Pumpkin_cart', 2, 2, height=210)
    shadow(svg, 64, 42, 112, 19)
    svg.form('M132 -16L196 26L190 38L126 2Z', WOOD_MID, 4, 2.5, 5)
    pumpkin(svg, 22, -58, 1.05)
    pumpkin(svg, 82, -62, 1.15)
    pumpkin(svg, 54, -44, 1.1)
    pumpkin(svg, 112, -40, 0.85)
    svg.form(
        'M-36 -50L136 -38L126 12L-26 22Z',
        WOOD,
        10,
        4,
        5.5,
        inside=lambda svg: [svg.path(d, 'none', WOOD_DARK, 3.4, 0.7) for d in ('M-40 -28L140 -20', 'M-40 -4L140 0')],
    )
    svg.form('M-44 -56L142 -44L141 -32L-43 -42Z', mix(WOOD, '#FFE7A8', 0.2), 3, 2.5, 5)
    for x, y, scale in ((10, 12, 1),):
        svg.path(ellipse(x, y, 33 * scale), INK)
        svg.form(ellipse(x, y, 31 * scale), WOOD_MID, 6, 3, 4.5)
        svg.form(ellipse(x, y, 20 * scale), '#3A2A30', 0, 0, 4)
        svg.line(f'M{x} {y-22}V{y+22}M{x-20} {y-10}L{x+20} {y+10}M{x-20} {y+10}L{x+20} {y-10}', 7, WOOD)
        svg.form(ellipse(x, y, 7), IRON, 2, 1.5, 4)
    with svg.moved('rotate(64 118 34) translate(118 34) scale(1 .45)'):
        svg.form(ellipse(0, 0, 31), WOOD_MID, 6, 3, 5)
        svg.path(ellipse(0, 0, 19), '#2C2430', INK, 4)
        svg.line('M0 -22V22M-20 -10L20 10', 6, WOOD)
    pumpkin(svg, 172, 44, 0.72)
    svg.save()


@drawing
def trellis():
    """hangs on a hedge"""
    svg = plant('Trellis', height=190)
    bars = 'M-34 -128V30M-12 -134V34M12 -134V34M34 -128V30M-42 -108H42M-42 -66H42M-42 -24H42'
    svg.inked_line(bars, 11, 5.5, '#9A7452')
    vine = 'M-30 32C-44 -6 -6 -22 -20 -58C-30 -88 16 -88 4 -124M26 32C44 4 10 -20 30 -50C40 -72 20 -84 28 -108'
    svg.inked_line(vine, 9, 4.5, '#4C8A58')
    for x, y in (
        (-36, 14),
        (-22, -12),
        (-8, -30),
        (-26, -50),
        (-14, -78),
        (8, -84),
        (-4, -110),
        (36, 10),
        (18, -14),
        (34, -36),
        (22, -62),
        (36, -78),
        (20, -100),
    ):
        svg.path(ellipse(x, y, 9, 6.5), '#5E9F4C', INK, 3)
    for x, y, scale in ((-30, -30, 1.1), (8, -52, 1.2), (-10, -94, 1.15), (32, -18, 1.1), (30, -92, 1.05), (-20, 20, 1), (4, -8, 1)):
        blossom(svg, x, y, ROSE, scale)
    svg.save()


# ---- stone
@drawing
def rocks():
    svg = plant('Rocks')
    shadow(svg, 2, 38, 56, 14)
    svg.form('M-12 -26C4 -44 34 -36 42 -12C50 8 48 24 40 32H-8Z', GARDEN_STONE_MID, 10, 4, 5.5)
    svg.form('M-50 36C-58 12 -46 -10 -24 -14C-2 -16 10 4 8 36C-10 44 -36 44 -50 36Z', GARDEN_STONE, 10, 4, 5.5)
    svg.form('M14 42C12 26 24 18 36 22C48 26 50 38 46 44Z', GARDEN_STONE, 5, 3, 5)
    moss(svg, -44, -2, 36)
    moss(svg, 8, -26, 32)
    tuft(svg, -50, 42, '#8FC07A')
    tuft(svg, 10, 45, '#8FC07A')
    svg.save()


@drawing
def planter():
    svg = plant('Planter')
    shadow(svg, 2, 40, 40, 12)
    foliage(svg, [(-20, -34, 20, 17), (22, -34, 20, 17), (0, -44, 24, 20), (1, -26, 24, 14)], '#4C8A58')
    for x, y, colour in ((-22, -38, ROSE), (4, -54, CREAM), (24, -36, ROSE), (-2, -30, CREAM)):
        blossom(svg, x, y, colour, 1.15)
    svg.form('M-24 30H24L30 44H-30Z', GARDEN_STONE_MID, 4, 2.5, 5)
    svg.form('M-36 -20C-34 12 -16 22 -12 32H12C16 22 34 12 36 -20Z', GARDEN_STONE, 9, 4, 5.5)
    svg.form('M-42 -26H42V-12H-42Z', mix(GARDEN_STONE, '#FFFFFF', 0.2), 4, 2.5, 5)
    svg.line('M-16 0V12M0 2V16M16 0V12', 3.4, GARDEN_STONE_DARK)
    svg.save()


@drawing
def sundial():
    svg = plant('Sundial')
    shadow(svg, 2, 40, 46, 13)
    svg.form('M-38 24H38L44 44H-44Z', GARDEN_STONE_MID, 5, 3, 5.5)
    svg.form('M-16 -20H16L22 26H-22Z', GARDEN_STONE, 8, 3.5, 5.5)
    svg.form(ellipse(0, -26, 46, 20), GARDEN_STONE_MID, 5, 0, 5.5)
    svg.form(ellipse(0, -33, 46, 20), mix(GARDEN_STONE, '#FFFFFF', 0.24), 0, 3, 5.5)
    svg.path(ellipse(0, -33, 33, 13), 'none', GARDEN_STONE_DARK, 3)
    svg.line('M0 -49V-44M0 -22V-17M-36 -33H-31M31 -33H36M-24 -43L-20 -41M24 -43L20 -41', 3.4, GARDEN_STONE_DARK)
    svg.path('M-2 -31L-26 -27L-6 -35Z', SHADE, opacity=0.45)
    svg.form('M-8 -30L22 -66L26 -34Z', GOLD, 5, 3, 5)
    moss(svg, -42, 40, 34)
    svg.save()


@drawing
def birdbath():
    svg = plant('Birdbath')
    shadow(svg, 2, 40, 44, 13)
    svg.form('M-32 28H32L38 44H-38Z', GARDEN_STONE_MID, 5, 3, 5.5)
    svg.form('M-10 -16C-14 4 -18 14 -22 30H22C18 14 14 4 10 -16Z', GARDEN_STONE, 7, 3.5, 5.5)
    svg.form('M-50 -38C-44 -12 -22 -8 0 -8C22 -8 44 -12 50 -38Z', GARDEN_STONE, 8, 3, 5.5)
    svg.form(ellipse(0, -38, 50, 17), mix(GARDEN_STONE, '#FFFFFF', 0.24), 0, 3, 5.5)
    svg.path(ellipse(0, -37, 39, 11.5), WATER, INK, 3.6)
    svg.path('M-20 -38q10 -4 20 0t18 -1', 'none', '#9CCAD6', 3, 0.7)
    svg.form('M20 -50C20 -66 36 -72 46 -62L56 -60L46 -55C44 -46 30 -42 20 -50L6 -52Z', '#7E8FC0', 4, 2.4, 4.5)
    svg.path(ellipse(43, -61, 2.4), INK)
    svg.save()


@drawing
def owl():
    svg = plant('Owl', 1, 2, height=190)
    shadow(svg, 2, 42, 50, 14)
    svg.form('M-44 10H44L48 44H-48Z', GARDEN_STONE_MID, 8, 3, 5.5)
    svg.form('M-36 -30H36V12H-36Z', GARDEN_STONE, 9, 3, 5.5)
    svg.form('M-44 -42H44V-28H-44Z', mix(GARDEN_STONE, '#FFFFFF', 0.22), 4, 2.5, 5)
    svg.form('M-32 -44C-42 -74 -36 -104 -30 -130L-14 -120H14L30 -130C36 -104 42 -74 32 -44Z', GARDEN_STONE, 12, 5, 5.5)
    svg.form('M-34 -92C-44 -76 -42 -56 -30 -46C-22 -60 -24 -80 -34 -92ZM34 -92C44 -76 42 -56 30 -46C22 -60 24 -80 34 -92Z', GARDEN_STONE_MID, 5, 3, 5)
    svg.path(ellipse(-13, -102, 13) + ellipse(13, -102, 13), mix(GARDEN_STONE, '#FFFFFF', 0.3), INK, 4)
    svg.path(ellipse(-12, -102, 5, 6) + ellipse(14, -102, 5, 6), GARDEN_STONE_DARK)
    svg.form('M-5 -94H5L0 -82Z', GOLD, 2, 1.5, 4)
    svg.line('M-12 -74q6 6 12 0q6 6 12 0M-12 -62q6 6 12 0q6 6 12 0', 3.4, GARDEN_STONE_DARK)
    svg.inked_line('M-44 -36C-30 -30 -34 -8 -22 2C-14 10 -20 24 -10 34', 9, 4.5, '#4C8A58')
    for x, y in ((-34, -24), (-22, -8), (-30, 4), (-10, 14), (-18, 28)):
        svg.path(ellipse(x, y, 8, 6), LEAF, INK, 3)
    svg.save()


@drawing
def nymph():
    svg = plant('Nymph', 1, 2, height=240)
    shadow(svg, 2, 42, 54, 15)
    svg.form('M-44 8H44L50 44H-50Z', GARDEN_STONE_MID, 8, 3, 5.5)
    svg.form('M-48 -4H48V12H-48Z', mix(GARDEN_STONE, '#FFFFFF', 0.2), 4, 2.5, 5)
    svg.form('M-26 -4C-34 -40 -18 -64 -20 -96C-22 -116 22 -116 22 -96C22 -66 36 -40 28 -4Z', GARDEN_STONE, 13, 5, 5.5)
    svg.line('M-8 -70C-12 -46 -14 -26 -12 -8M8 -66C10 -44 12 -26 10 -8', 4, GARDEN_STONE_DARK)
    svg.form('M-24 -116C-30 -150 -14 -168 2 -168C20 -168 32 -150 26 -116C16 -106 -12 -106 -24 -116Z', GARDEN_STONE, 9, 4, 5.5)
    svg.form('M-14 -122C-18 -142 -6 -152 6 -150C18 -148 20 -132 16 -120C8 -112 -6 -112 -14 -122Z', mix(GARDEN_STONE, '#FFFFFF', 0.28), 4, 2, 4)
    svg.line('M-5 -132q4 4 8 0M8 -132q4 4 7 0', 3.2, GARDEN_STONE_DARK)
    svg.form('M22 -96C44 -92 46 -72 30 -62L16 -70Z', GARDEN_STONE, 5, 3, 5)
    svg.form('M10 -92H44L38 -58C34 -50 20 -50 16 -58Z', CLAY, 7, 3, 5)
    svg.form(ellipse(27, -92, 17, 6), mix(CLAY, '#FFE7A8', 0.25), 0, 2, 4.5)
    moss(svg, -50, 40, 40)
    moss(svg, 6, 6, 34)
    svg.save()


@drawing
def bench():
    svg = plant('Bench', 3, 1, height=110)
    shadow(svg, 130, 44, 180, 14)
    for x in (-18, 238):
        svg.form(f'M{x-16} 2H{x+18}L{x+26} 44H{x-24}Z', GARDEN_STONE_MID, 7, 3, 5.5)
    svg.form('M-50 -34L-38 -52H294L306 -34Z', mix(GARDEN_STONE, '#FFFFFF', 0.24), 0, 3, 5.5)
    svg.form('M-52 -34H308V-8H-52Z', GARDEN_STONE, 8, 3, 5.5)
    svg.line('M60 -30V-12M196 -30V-12', 3.4, GARDEN_STONE_DARK)
    moss(svg, -48, -30, 52)
    moss(svg, 226, -32, 44)
    svg.form('M96 -52L104 -74L150 -70L156 -48Z', '#B8524A', 4, 2.5, 4.5)
    svg.path('M128 -72L126 -50', 'none', '#F1E2BE', 4)
    svg.save()


@drawing
def fountain():
    svg = plant('Fountain', 2, 2, height=230)
    shadow(svg, 64, 34, 128, 34)
    svg.form('M-54 -32C-54 8 -48 26 64 44C176 26 182 8 182 -32Z', GARDEN_STONE_MID, 12, 4, 5.5)
    svg.line('M-22 0V22M22 8V34M106 8V34M150 0V22', 3.6, GARDEN_STONE_DARK)
    svg.form(ellipse(64, -32, 118, 42), mix(GARDEN_STONE, '#FFFFFF', 0.2), 0, 4, 5.5)
    svg.path(ellipse(64, -30, 97, 31), mix(WATER, '#123A5C', 0.3), INK, 4)
    svg.path(ellipse(64, -24, 90, 24), WATER)
    svg.path('M-10 -26q14 -6 28 0t26 0M90 -16q14 -6 28 0t22 0M16 -8q12 -5 24 0', 'none', '#9CCAD6', 3.4, 0.6)
    pad(svg, 6, -14, 0.8, 1)
    pad(svg, 132, -30, 0.7)
    svg.form('M50 -96C52 -62 46 -44 40 -28H88C82 -44 76 -62 78 -96Z', GARDEN_STONE, 9, 4, 5.5)
    svg.form('M6 -112C14 -88 40 -82 64 -82C88 -82 114 -88 122 -112Z', GARDEN_STONE, 8, 3, 5.5)
    svg.form(ellipse(64, -112, 58, 17), mix(GARDEN_STONE, '#FFFFFF', 0.24), 0, 3, 5.5)
    svg.path(ellipse(64, -111, 45, 11), WATER, INK, 3.6)
    svg.form('M52 -116C54 -134 46 -140 52 -152H76C82 -140 74 -134 76 -116Z', GARDEN_STONE, 5, 3, 5)
    svg.form(ellipse(64, -158, 16, 13), GARDEN_STONE, 5, 3, 5)
    svg.path('M64 -170C50 -196 22 -180 20 -112M64 -170C78 -196 106 -180 108 -112', 'none', '#CFE8EE', 6, 0.75)
    svg.path('M64 -166C56 -184 40 -172 38 -114M64 -166C72 -184 88 -172 90 -114', 'none', '#9CCAD6', 4, 0.7)
    svg.path('M8 -104C2 -84 2 -60 4 -36M120 -104C126 -84 126 -60 124 -36', 'none', '#CFE8EE', 6, 0.7)
    moss(svg, -52, -6, 44)
    moss(svg, 130, 4, 40)
    svg.save()


# ---- trees
def trunk(svg, x, w, top, colour=WOOD_MID):
    svg.form(
        f'M{x-w} 34C{x-w*.5:.0f} 16 {x-w*.55:.0f} -14 {x-w*.7:.0f} {top}H{x+w*.7:.0f}C{x+w*.55:.0f} -14 {x+w*.5:.0f} 16 {x+w} 34C{x+w*.6:.0f} 46 {x+w*.3:.0f} 34 {x} 45C{x-w*.3:.0f} 34 {x-w*.6:.0f} 46 {x-w} 34Z',
        colour,
        10,
        4,
        5.5,
    )


@seasonal
def oak():
    svg = plant('Oak', 2, 2, height=340)
    shadow(svg, 66, 38, 112, 25)
    trunk(svg, 64, 38, -70)
    svg.line('M52 -40V0M74 -30V14', 4, WOOD_DARK)
    svg.form('M34 -80L10 -112L26 -116L56 -84Z', WOOD_MID, 4, 2, 5)
    foliage(
        svg,
        [
            (-22, -112, 50, 42),
            (150, -112, 50, 42),
            (20, -84, 46, 34),
            (108, -84, 48, 34),
            (64, -92, 48, 38),
            (0, -168, 50, 44),
            (130, -168, 50, 44),
            (64, -150, 60, 50),
            (36, -216, 48, 40),
            (96, -216, 48, 40),
            (66, -246, 40, 32),
        ],
        '#4F8F50',
        ink=6,
    )
    svg.save()


@seasonal
def cherry():
    svg = plant('Cherry', 2, 2, height=310)
    shadow(svg, 66, 38, 104, 24)
    trunk(svg, 62, 30, -60, '#7A5560')
    svg.form('M70 -54L108 -98L122 -90L88 -46Z', '#7A5560', 4, 2, 5)
    foliage(
        svg,
        [
            (-14, -104, 46, 36),
            (142, -112, 46, 38),
            (30, -84, 42, 28),
            (98, -82, 42, 28),
            (64, -120, 54, 44),
            (14, -160, 46, 38),
            (118, -166, 46, 38),
            (66, -198, 50, 38),
        ],
        '#A8708E',
        ink=6,
        lit='#F2D0DC',
    )
    for x, y in (
        (-24, -112),
        (24, -90),
        (54, -134),
        (98, -100),
        (138, -126),
        (14, -172),
        (66, -212),
        (112, -180),
        (152, -98),
        (84, -152),
        (-2, -140),
        (36, -196),
    ):
        svg.path(''.join(ellipse(x + u, y + v, 5.5, 4.6) for u, v in ((-6, 1), (6, 1), (0, -5))), in_season('#E4BACC'))
    svg.save()


@seasonal
def willow():
    svg = plant('Willow', 2, 2, height=320)
    shadow(svg, 66, 38, 108, 24)
    trunk(svg, 64, 30, -110, '#7C6A4A')
    colour = in_season('#6F9F62')

    def strands(row):  # from the crown down, the far ones darker
        for x, low in row:
            w = 17
            top = -170 + abs(64 - x) * 0.5
            d = f'M{x-w} {top:.0f}C{x-w-5} {(top+low)/2:.0f} {x-w+2} {low-18} {x} {low}C{x+w-2} {low-18} {x+w+5} {(top+low)/2:.0f} {x+w} {top:.0f}Z'
            svg.form(d, mix(colour, '#1B2F5A', 0.1 if row is near else 0.28), 6, 3, 5)
            svg.line(f'M{x-4} {top+24:.0f}V{low-30}M{x+5} {top+30:.0f}V{low-24}', 3, mix(colour, '#1B2F5A', 0.45))

    near = ((-40, -36), (-12, -56), (140, -58), (168, -34), (16, -84), (112, -86))
    strands(((2, -24), (126, -26), (40, -96), (90, -98)))
    strands(near)
    foliage(
        svg,
        [
            (-18, -142, 40, 30),
            (146, -142, 40, 30),
            (18, -128, 38, 26),
            (110, -128, 38, 26),
            (64, -136, 42, 30),
            (12, -182, 48, 38),
            (116, -182, 48, 38),
            (64, -212, 54, 40),
            (64, -172, 52, 38),
        ],
        colour,
        ink=6,
    )
    svg.save()


if __name__ == '__main__':
    draw_all()
