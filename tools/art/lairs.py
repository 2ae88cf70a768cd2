"""Furniture of the bosses' halls: it tells who lives there. Origins and feet as in props.py."""
import math, random
from forge import INK, SHADE, draw_all, drawing, ellipse, mix, num, outline, polygon, round_rect
from props import IRON, IRON_DARK, STONE, STONE_MID, WOOD, WOOD_DARK, WOOD_MID, blade, block, candle, flame, placed, prop, shadow
from dressing import GILT, WINE, WINE_DARK
from garden import tuft
from litter import GREEN, LITTER_INK, litter
from plants import CREAM, GARDEN_STONE, GARDEN_STONE_DARK, GARDEN_STONE_MID, ROSE, blossom, foliage, moss

JAM, JAM_DARK = '#D23A4C', '#8E1F3E'
COPPER = '#C67C4E'
CHAR, CHAR_DARK = '#4A4250', '#332C3A'
GLOW = '#FF8A3C'


def jar(svg, x, y, scale, colour, cloth):
    svg.form(round_rect(x - 16 * scale, y - 36 * scale, 32 * scale, 36 * scale, 7 * scale), colour, 5 * scale, 3 * scale, 4.2)
    svg.path(f'M{num(x-9*scale)} {num(y-28*scale)}V{num(y-12*scale)}', 'none', '#FFFFFF', 3.2, 0.5)
    svg.form(
        f'M{num(x-19*scale)} {num(y-32*scale)}C{num(x-18*scale)} {num(y-50*scale)} {num(x+18*scale)} {num(y-50*scale)} {num(x+19*scale)} {num(y-32*scale)}C{num(x+8*scale)} {num(y-28*scale)} {num(x-8*scale)} {num(y-28*scale)} {num(x-19*scale)} {num(y-32*scale)}Z',
        cloth,
        3,
        2,
        4,
    )


# ---- kitchen
@drawing
def jam_vat():
    svg = prop('Jam_vat', 2, 2, height=240)
    shadow(svg, 64, 38, 124, 22)
    for x, y in ((-26, 26), (10, 38), (52, 43), (96, 40), (138, 30)):
        svg.form(ellipse(x, y, 24, 13), STONE_MID, 4, 3, 5)
    for x, scale in ((0, 0.7), (38, 0.8), (82, 0.85), (122, 0.7)):
        flame(svg, x, 28, scale)
    svg.form(
        'M-34 -88C-50 -30 -26 14 64 14C154 14 178 -30 162 -88Z',
        COPPER,
        16,
        7,
        6,
        inside=lambda svg: svg.path('M-60 -40C0 -22 128 -22 190 -40', 'none', '#8A4A38', 5, 0.6),
    )
    svg.form('M6 -78C8 -40 4 -24 14 -20C26 -18 24 -36 28 -52C32 -40 40 -38 42 -52L44 -76Z', JAM, 5, 3, 5)
    svg.form('M124 -80C124 -58 122 -44 132 -42C142 -42 140 -60 144 -82Z', JAM, 4, 3, 5)
    svg.form(ellipse(64, -90, 102, 28), mix(COPPER, '#FFE7A8', 0.3), 0, 4, 6)
    svg.path(ellipse(64, -88, 86, 20), JAM, INK, 4.5)
    svg.path(ellipse(40, -92, 40, 9), '#F0707A', opacity=0.55)
    for x, y, rng in ((20, -86, 8), (52, -80, 11), (92, -92, 9), (118, -84, 7)):
        svg.form(ellipse(x, y, rng, rng * 0.8), '#E8586A', 2, 2, 3.4)
    svg.inked_line('M96 -92L142 -196', 14, 7, WOOD)
    svg.form(ellipse(144, -202, 12), WOOD_MID, 3, 2, 5)
    for x in (-42, 170):
        svg.inked_line(ellipse(x, -66, 10, 16), 12, 5, IRON)
    svg.save()


@drawing
def jam_shelf():
    svg = prop('Jam_shelf', 3, 1, height=200)
    shadow(svg, 128, 42, 186, 14)
    svg.form('M-50 -146H-38V40H-50ZM294 -146H306V40H294Z', WOOD_DARK, 3, 2, 5)
    rng = random.Random(5)
    for y in (-78, -6):
        x = -20
        while x < 280:
            scale = rng.uniform(0.85, 1.15)
            jar(
                svg,
                x,
                y,
                scale,
                rng.choice((JAM, '#E8A03C', '#8A4FA8', JAM_DARK, '#6FA84E')),
                rng.choice(('#F1E2BE', '#7FA8D0', '#E8B0B8', '#F1E2BE')),
            )
            x += 37 + rng.choice((0, 0, 4, 30))
        svg.form(f'M-56 {y-2}H312V{y+12}H-56Z', WOOD, 4, 2.5, 5)
    svg.form('M-54 26H310V42H-54Z', WOOD, 4, 2, 5)
    jar(svg, 20, 28, 1.1, JAM, '#F1E2BE')
    jar(svg, 236, 28, 1.1, JAM_DARK, '#E8B0B8')
    svg.form('M90 -2H166L158 28H98Z', WOOD_MID, 5, 3, 5)
    svg.form(ellipse(128, -2, 40, 11), JAM_DARK, 3, 3, 5)
    svg.save()


@drawing
def stove():
    svg = prop('Stove', 3, 1, height=210)
    shadow(svg, 128, 42, 188, 15)
    svg.form('M180 -110H232V-196H180Z', '#8A6A78', 6, 3, 5.5)
    svg.form('M172 -200H240V-184H172Z', '#A8889A', 3, 2, 5)
    svg.form(
        'M-52 -76H308V42H-52Z',
        '#8A6A78',
        10,
        5,
        5.5,
        inside=lambda svg: svg.path(
            'M-60 -48H320M-60 -20H320M-60 8H320M-10 -76V-48M60 -76V-48M200 -76V-48M270 -76V-48M-30 -48V-20M30 -48V-20M230 -48V-20M290 -48V-20M-10 -20V8M60 -20V8M200 -20V8M270 -20V8M-30 8V42M230 8V42',
            'none',
            '#5E4456',
            3.5,
            0.7,
        ),
    )
    svg.form('M-56 -78L-44 -112H300L312 -78Z', '#B49AA8', 0, 4, 5.5)
    svg.form('M-58 -80H314V-66H-58Z', '#9A7C8C', 4, 2.5, 5)
    svg.form('M78 42V-4C78 -58 178 -58 178 -4V42Z', '#5E4456', 5, 3, 5.5)
    svg.path('M92 42V0C92 -40 164 -40 164 0V42Z', '#7A1F28', INK, 4)
    for x, scale in ((112, 0.7), (144, 0.75), (128, 0.95)):
        flame(svg, x, 38, scale)
    svg.form('M-20 -126H40V-96C40 -84 -20 -84 -20 -96Z', IRON, 7, 4, 5)
    svg.form(ellipse(10, -126, 32, 9), JAM, 0, 2, 4.5)
    svg.line('M-24 -112H-36M44 -112H56', 8)
    svg.form('M96 -110H152L146 -92H102Z', COPPER, 4, 3, 5)
    svg.inked_line('M152 -106L186 -116', 9, 4, COPPER)
    svg.save()


@drawing
def cake():
    svg = prop('Cake', height=170)
    shadow(svg, 0, 38, 50, 14)
    svg.form('M-10 -8H10L20 36H-20Z', STONE, 5, 3, 5)
    svg.form(ellipse(0, -10, 54, 13), mix(STONE, '#FFFFFF', 0.35), 3, 3, 5)
    for y, w, h in ((-14, 44, 34), (-46, 31, 28), (-72, 19, 24)):
        svg.form(f'M{-w} {y-h}V{y}C{-w*.5} {y+9} {w*.5} {y+9} {w} {y}V{y-h}Z', '#F3DCB0', 6, 3, 5)
        q = w / 2.5
        d = f'M{-w} {y-h}' + ''.join(f'q{num(q/4)} {v} {num(q/2)} {v}q{num(q/4)} 0 {num(q/2)} {-v}' for v in (14, 20, 12, 18, 13)) + f'V{y-h-2}Z'
        svg.form(d, JAM, 2, 2, 4)
        svg.form(ellipse(0, y - h, w, w * 0.26), '#E8586A', 0, 2.5, 4.5)
    svg.form(ellipse(0, -104, 10), JAM_DARK, 3, 3, 4.2)
    svg.save()


@drawing
def jam_pool():
    """strawberry jam out of a jar that fell over, with a slice of bread in it: nobody shall take it for blood"""
    svg = litter('Jam_pool', 4, 3)
    rim, jam, light = '#A83A4E', '#DC4A58', '#F58A8C'
    svg.path(
        'M-30 -60C-56 -130 20 -190 90 -186C130 -236 240 -244 300 -206C380 -210 420 -130 390 -76C400 -10 300 20 240 -4C180 34 90 30 60 -2C10 10 -20 -20 -30 -60Z',
        rim,
        mix(rim, LITTER_INK, 0.7),
        6,
    )
    svg.path(
        'M-12 -70C-20 -130 34 -172 96 -170C140 -216 236 -226 292 -190C362 -190 396 -130 372 -84C372 -28 300 -2 238 -20C178 16 96 12 66 -16C22 -8 -6 -34 -12 -70Z',
        jam,
    )
    svg.path('M20 -112C40 -146 84 -152 120 -156M206 -200C250 -208 280 -198 306 -180', 'none', '#FFD9D2', 9, 0.85)
    svg.path('M36 -84C50 -96 70 -96 84 -92M284 -40C310 -44 330 -54 340 -70', 'none', light, 8, 0.8)
    for x, y, turn in (
        (22, -50, 20),
        (70, -122, -30),
        (110, -20, 40),
        (160, -176, 10),
        (226, -42, -20),
        (262, -170, 30),
        (330, -130, -10),
        (318, -76, 24),
    ):
        svg.path(ellipse(0, 0, 4, 6.5), '#FFE2A0', extra=f'transform="translate({x} {y}) rotate({turn})"')  # seeds
    for x, y, r in ((120, -118, 19), (284, -116, 17), (170, -18, 16)):
        svg.form(
            f'M{x-r} {y-r*.5}C{x-r} {y-r*1.2} {x+r} {y-r*1.2} {x+r} {y-r*.5}C{x+r} {y+r*.3} {x+r*.4} {y+r} {x} {y+r}C{x-r*.4} {y+r} {x-r} {y+r*.3} {x-r} {y-r*.5}Z',
            '#E8384A',
            4,
            3,
            3.6,
            ink_colour=LITTER_INK,
        )
        svg.path(f'M{x-r*.7} {y-r*.8}L{x-r*.2} {y-r*1.3}L{x} {y-r*.8}L{x+r*.4} {y-r*1.4}L{x+r*.7} {y-r*.7}L{x} {y-r*.4}Z', '#6C9A50', LITTER_INK, 2.6)
    with svg.moved('translate(206 -104) rotate(-14)'):
        svg.form('M-34 30V-16C-52 -22 -46 -44 -24 -42H24C46 -44 52 -22 34 -16V30Z', '#E8C58A', 6, 4, 4, ink_colour='#6A4030')
        svg.path('M-24 20V-20C-34 -26 -28 -34 -18 -33H18C28 -34 34 -26 24 -20V20Z', '#F6E2B4')
    with svg.moved('translate(356 -24) rotate(68)'):
        jar(svg, 0, 0, 2, '#E8586A', '#F1E2BE')
    svg.save()


# ---- Old Soot's kilns, in the garden --------------------------------------------------------------------------------
def ember(svg, d, w=6):
    svg.line(d, w + 6, '#7A2A28')
    svg.line(d, w, GLOW)
    svg.line(d, w * 0.4, '#FFE08A')


# ---- kiln
@drawing
def charcoal_kiln():
    svg = prop('Charcoal_kiln', 2, 2, height=240)
    shadow(svg, 64, 40, 132, 24)
    svg.form(
        'M-60 40C-54 -60 -10 -148 64 -152C138 -148 182 -60 188 40C130 56 0 56 -60 40Z',
        '#6E5A4C',
        20,
        8,
        6,
        inside=lambda svg: [
            svg.path(f'M{x} {y}q18 -14 38 -4', 'none', '#4A3A38', 5, 0.6)
            for x, y in ((-30, -20), (10, -70), (60, -110), (110, -70), (130, -10), (40, -20), (80, -50), (0, 16), (120, 24))
        ],
    )
    svg.form('M40 -148C40 -164 88 -164 88 -148L82 -136H46Z', CHAR, 4, 3, 5)
    svg.path(ellipse(64, -150, 17, 6), GLOW, INK, 3)
    svg.form('M34 44V0C34 -34 94 -34 94 0V44Z', CHAR_DARK, 4, 3, 5.5)
    svg.path('M44 42V4C44 -22 84 -22 84 4V42Z', '#C8402A')
    for x, scale in ((54, 0.6), (76, 0.6), (64, 0.8)):
        flame(svg, x, 40, scale)
    ember(svg, 'M-22 -8L-8 -22')
    ember(svg, 'M140 -40L152 -26')
    ember(svg, 'M6 -92L18 -104')
    for x, y, w in ((-50, 20, 40), (104, -96, 44), (150, 30, 34)):
        moss(svg, x, y, w)
    svg.save()


@drawing
def burnt_tree():
    svg = prop('Burnt_tree', 1, 2, height=300)
    shadow(svg, 0, 38, 48, 14)
    svg.form(
        'M-32 42C-18 24 -20 -20 -18 -60L-52 -116L-42 -122L-14 -92L-18 -160L-34 -206L-24 -208L-4 -170L8 -232L18 -230L12 -158L46 -196L54 -188L18 -120L22 -60L54 -92L60 -84L22 -30C20 10 20 26 34 42C12 50 -12 50 -32 42Z',
        CHAR,
        12,
        5,
        5.5,
    )
    ember(svg, 'M-4 20L0 -10L-6 -34', 4)
    ember(svg, 'M6 -70L2 -100L8 -120', 4)
    ember(svg, 'M14 10L12 -6', 3.4)
    svg.save()


@drawing
def coal_heap():
    svg = prop('Coal_heap')
    shadow(svg, 0, 36, 62, 16)
    for x, y, rng in ((-30, 26, 20), (32, 24, 21), (0, 30, 22), (-16, 2, 20), (18, 0, 19), (2, -20, 17), (-46, 38, 11), (48, 40, 10)):
        svg.form(
            polygon(
                x - rng,
                y + rng * 0.3,
                x - rng * 0.5,
                y - rng * 0.7,
                x + rng * 0.4,
                y - rng * 0.8,
                x + rng,
                y,
                x + rng * 0.6,
                y + rng * 0.7,
                x - rng * 0.4,
                y + rng * 0.8,
            ),
            CHAR,
            5,
            3.5,
            4.8,
        )
    ember(svg, 'M-12 14L-4 20', 4)
    ember(svg, 'M14 10L22 14', 4)
    ember(svg, 'M0 -6L6 -10', 3.4)
    svg.save()


@drawing
def log_pile():
    svg = prop('Log_pile', 3, 1, height=170)
    shadow(svg, 128, 42, 186, 15)
    for row, (y, xs) in enumerate(((6, (-12, 58, 128, 198, 268)), (-54, (24, 94, 164, 234)), (-112, (60, 130, 196)))):
        for i, x in enumerate(xs):
            burnt = (i + row) % 3 == 1
            svg.form(ellipse(x, y, 35, 34), CHAR if burnt else WOOD_DARK, 5, 3, 5.5)
            svg.form(ellipse(x, y, 25, 24), CHAR_DARK if burnt else '#C79A68', 3, 2, 3.6)
            svg.path(ellipse(x, y, 14, 13) + ellipse(x, y, 5, 5), 'none', GLOW if burnt else '#8A5A3C', 3.2)
    svg.save()


@drawing
def soot():
    svg = litter('garden/Soot', 4, 4)
    rng = random.Random(2)
    cx, cy = 190, -190
    for i in range(18):
        angle, d = i * 2.4, rng.uniform(30, 130)
        svg.path(
            ellipse(cx + d * math.cos(angle), cy + d * 0.8 * math.sin(angle), rng.uniform(60, 96), rng.uniform(44, 70)),
            svg.radial('soot', [(0, '#140E18', 0.34), (0.6, '#140E18', 0.2), (1, '#140E18', 0)]),
        )
    for _ in range(26):
        angle, d = rng.uniform(0, math.tau), rng.uniform(20, 180)
        x, y, size = cx + d * math.cos(angle), cy + d * 0.8 * math.sin(angle), rng.uniform(4, 10)
        svg.path(
            polygon(x - size, y, x, y - size * 0.8, x + size, y + size * 0.3, x, y + size * 0.8),
            rng.choice(('#2A2430', '#3A3440', '#8A4030')),
            GREEN,
            2,
        )
    svg.save()


# ---- the Gardener's quarry ------------------------------------------------------------------------------------------
# ---- quarry
@drawing
def stone_crane():
    svg = prop('Stone_crane', 2, 2, height=330)
    shadow(svg, 64, 40, 126, 20)
    for d in ('M-34 40L52 -236', 'M150 40L74 -236'):
        svg.inked_line(d, 22, 13, WOOD)
    svg.inked_line('M-10 -40H130', 18, 10, WOOD_MID)
    svg.form('M28 -244H100V-222H28Z', WOOD_MID, 5, 3, 5.5)
    svg.form(ellipse(64, -216, 17), IRON, 5, 3, 5)
    svg.path(ellipse(64, -216, 6), INK)
    svg.inked_line('M64 -200V-134', 9, 4.5, '#D9C49A')
    svg.inked_line('M64 -150L26 -118M64 -150L102 -118', 8, 4, '#D9C49A')
    block(svg, 14, -62, 100, 56, GARDEN_STONE, 18)
    svg.line('M64 -120V-62', 4, '#D9C49A')
    block(svg, 20, 42, 88, 40, GARDEN_STONE_MID, 14)
    for x in (-44, 124, 160):
        tuft(svg, x, 44, '#8FC07A')
    svg.save()


@drawing
def hewn_blocks():
    svg = prop('Hewn_blocks', 3, 1, height=170)
    shadow(svg, 128, 42, 188, 15)
    block(svg, -50, 42, 116, 62, GARDEN_STONE, 18)
    block(svg, 74, 42, 108, 58, GARDEN_STONE_MID, 18)
    block(svg, 190, 42, 118, 64, GARDEN_STONE, 18)
    block(svg, -8, -32, 120, 54, mix(GARDEN_STONE, '#FFFFFF', 0.1), 18)
    block(svg, 126, -30, 110, 50, GARDEN_STONE_MID, 18)
    svg.line('M40 -6V30M30 12L50 -2M228 0L252 24M252 0L228 24', 5, GARDEN_STONE_DARK)
    with svg.moved(placed(208, -104, 1, 58)):
        svg.form('M-4 0V62H4V0Z', WOOD, 2, 1, 4)
        svg.form('M-20 -14H20V6H-20Z', IRON_DARK, 4, 2.5, 4.8)
    moss(svg, -46, -40, 44)
    moss(svg, 178, -76, 40)
    blossom(svg, 92, -86, ROSE, 1.2)
    blossom(svg, -30, -48, CREAM, 1.1)
    svg.save()


@drawing
def golem_head():
    svg = prop('Golem_head', 2, 2, height=260)
    shadow(svg, 64, 40, 126, 22)
    svg.form('M-48 42L-58 -30L-30 -110L20 -158L96 -164L156 -120L184 -40L176 42Z', GARDEN_STONE_MID, 18, 7, 6)
    svg.form('M-22 -56L4 -104L62 -112L62 -74L30 -58ZM150 -50L132 -98L74 -110L74 -74L104 -56Z', GARDEN_STONE, 5, 4, 5)
    svg.path('M0 -46L38 -44L32 -24L6 -26ZM136 -44L96 -44L102 -24L128 -26Z', '#1E2C34', INK, 4)
    svg.path(ellipse(21, -35, 7, 6) + ellipse(114, -35, 7, 6), '#7FE0E8')
    svg.form('M54 -60L82 -60L90 -6L46 -6Z', GARDEN_STONE, 6, 3, 5)
    svg.form('M20 10H116V30H20Z', GARDEN_STONE_DARK, 3, 2, 5)
    svg.line('M44 10V30M68 10V30M92 10V30', 4)
    svg.line('M150 -96L166 -60M-34 -10L-18 10L-26 30', 4, GARDEN_STONE_DARK)
    foliage(svg, [(20, -164, 26, 18), (58, -176, 30, 20), (98, -170, 28, 18), (128, -150, 22, 15)], '#5E9F4C')
    for x, y, colour in ((24, -172, ROSE), (60, -186, CREAM), (98, -178, ROSE), (126, -156, CREAM)):
        blossom(svg, x, y, colour, 1.3)
    moss(svg, -50, -20, 44)
    moss(svg, 140, 20, 46)
    svg.save()


@drawing
def watering_can():
    svg = prop('Watering_can', height=150)
    shadow(svg, 0, 38, 62, 16)
    svg.inked_line('M30 8L66 -44', 16, 9, '#7FA8B0')
    svg.form('M54 -60L80 -42L72 -32L48 -48Z', '#9CC4C8', 3, 2, 4.8)
    svg.inked_line('M-26 -44C-70 -50 -70 16 -34 14', 15, 7, '#7FA8B0')
    svg.form(
        'M-34 -46L-38 36C-20 46 26 46 40 36L36 -46Z',
        '#7FA8B0',
        10,
        5,
        5.5,
        inside=lambda svg: svg.path('M-50 -22C-20 -14 20 -14 50 -22M-50 14C-20 22 20 22 50 14', 'none', '#55788A', 5, 0.7),
    )
    svg.form(ellipse(1, -46, 35, 10), '#2E4A5A', 0, 2, 5)
    blossom(svg, 0, -4, ROSE, 2)
    tuft(svg, -46, 44, '#8FC07A', 1.2)
    tuft(svg, 52, 44, '#8FC07A', 1.2)
    svg.save()


@drawing
def chips():
    svg = litter('garden/Chips', 4, 3)
    rng = random.Random(8)
    for _ in range(34):
        angle, d = rng.uniform(0, math.tau), rng.random() ** 0.7
        x, y, size = 190 + d * 190 * math.cos(angle), -120 + d * 120 * math.sin(angle), rng.uniform(6, 17)
        svg.path(ellipse(x + 2, y + size * 0.6, size, size * 0.4), '#0F2433', opacity=0.25)
        svg.form(
            polygon(x - size, y, x - size * 0.3, y - size * 0.7, x + size * 0.7, y - size * 0.5, x + size, y + size * 0.3, x, y + size * 0.7),
            mix(rng.choice((GARDEN_STONE, GARDEN_STONE_MID)), '#557F4C', 0.2),
            2,
            1.5,
            2.8,
            ink_colour=GREEN,
        )
    svg.save()


# ---- the Avatar's temple --------------------------------------------------------------------------------------------
# ---- temple
@drawing
def fire_idol():
    svg = prop('Fire_idol', 1, 2, height=270)
    shadow(svg, 0, 42, 56, 15)
    svg.form('M-46 4H46L52 44H-52Z', '#4A4458', 8, 4, 5.5)
    svg.form('M-50 -6H50V8H-50Z', '#6A6480', 4, 2.5, 5)
    svg.line('M-30 26H30', 5, GLOW)
    svg.form('M-34 -4C-42 -60 -34 -96 -22 -108H22C34 -96 42 -60 34 -4Z', '#5E566E', 13, 5, 5.5)
    svg.form('M-34 -72C-58 -66 -62 -40 -50 -34L-30 -44ZM34 -72C58 -66 62 -40 50 -34L30 -44Z', '#5E566E', 6, 3, 5)
    svg.form('M-26 -104C-34 -140 -24 -164 0 -166C24 -164 34 -140 26 -104C14 -94 -14 -94 -26 -104Z', '#6A6480', 9, 4, 5.5)
    svg.form(
        'M-22 -148C-48 -152 -54 -180 -44 -200C-38 -180 -26 -170 -12 -164ZM22 -148C48 -152 54 -180 44 -200C38 -180 26 -170 12 -164Z',
        '#D9C49A',
        5,
        3,
        5,
    )
    svg.path('M-18 -134L-4 -126L-16 -120ZM18 -134L4 -126L16 -120Z', GLOW, INK, 3)
    svg.line('M-10 -108H10', 5, GLOW)
    svg.form(polygon(0, -84, 14, -62, 0, -40, -14, -62), GLOW, 3, 3, 4.5)
    flame(svg, -52, -40, 0.62)
    flame(svg, 52, -40, 0.62)
    svg.save()


@drawing
def altar():
    svg = prop('Altar', 3, 1, height=170)
    shadow(svg, 128, 42, 186, 15)
    svg.form('M-40 -40H296L284 42H-28Z', '#4A4458', 10, 4, 5.5, inside=lambda svg: svg.path('M60 -40V42M196 -40V42', 'none', '#2E2A3C', 4, 0.7))
    svg.form('M-56 -44L-42 -84H298L312 -44Z', '#7A7490', 0, 4, 5.5)
    svg.form('M-58 -46H314V-26H-58Z', '#6A6480', 5, 3, 5.5)
    svg.form('M100 -88H156L150 -46L128 -30L106 -46Z', '#A8202F', 4, 2.5, 4.8)
    svg.form(ellipse(128, -78, 34, 11), GILT, 4, 3, 5)
    svg.path(ellipse(128, -80, 24, 6), '#7A1F28', INK, 3)
    flame(svg, 128, -80, 0.8)
    for x, h in ((-26, 26), (2, 38), (30, 22), (226, 24), (254, 40), (280, 26)):
        candle(svg, x, -58, h)
    svg.form(polygon(128, -14, 142, 4, 128, 22, 114, 4), GLOW, 3, 2, 4.5)
    svg.line('M-4 -6L20 14M20 -6L-4 14M236 -6L260 14M260 -6L236 14', 5, GLOW)
    svg.save()


@drawing
def rune_stone():
    svg = prop('Rune_stone', height=190)
    shadow(svg, 0, 38, 48, 14)
    svg.form('M-34 42L-28 -96L-4 -138L26 -108L36 42C14 50 -14 50 -34 42Z', '#565068', 12, 5, 5.5)
    for d in ('M0 -112V-74M-12 -92L0 -104L12 -92', 'M-12 -52H14M0 -64V-30', 'M-10 -14L0 -2L12 -14M0 -2V20'):
        svg.line(d, 9, '#7A2A28')
        svg.line(d, 5, GLOW)
    svg.path(ellipse(-34, 42, 8, 5) + ellipse(38, 44, 7, 4), '#565068', INK, 3)
    svg.save()


@drawing
def ritual():
    svg = litter('Ritual', 4, 4)
    cx, cy = 192, -192
    colour = '#9A4A3C'
    svg.path(ellipse(cx, cy, 206), '#241A2C', opacity=0.35)
    svg.path(ellipse(cx, cy, 200) + ellipse(cx, cy, 168), 'none', colour, 7)
    points = [(cx + 168 * math.cos(angle), cy + 168 * math.sin(angle)) for angle in [-math.pi / 2 + i * math.tau * 3 / 7 for i in range(7)]]
    svg.path(outline(points), 'none', colour, 7)
    svg.path(ellipse(cx, cy, 44), '#7A3034', colour, 6)  # painted: a dark one would be a hole
    for i in range(10):
        angle = i * math.tau / 10 + 0.15
        x, y = cx + 184 * math.cos(angle), cy + 184 * math.sin(angle)
        svg.path(f'M{num(x-8)} {num(y-7)}L{num(x+7)} {num(y+8)}M{num(x+6)} {num(y-8)}L{num(x-2)} {num(y+2)}', 'none', colour, 4.5)
    for i in range(7):
        angle = -math.pi / 2 + i * math.tau / 7
        x, y = cx + 168 * math.cos(angle), cy + 168 * math.sin(angle)
        svg.path(ellipse(x, y, 13), '#C86A44', LITTER_INK, 4)
    svg.save()


# ---- the throne room ------------------------------------------------------------------------------------------------
# ---- throne
@drawing
def throne():
    svg = prop('Throne', 2, 2, height=330)
    shadow(svg, 64, 40, 126, 22)
    svg.form('M-54 14H182L190 44H-62Z', STONE_MID, 7, 4, 5.5)
    svg.form('M-40 -12H168L176 16H-48Z', STONE, 6, 4, 5.5)
    svg.path('M24 -12H104L112 44H16Z', '#8A2436', INK, 4)
    svg.form('M-6 -6V-196C-6 -250 24 -264 64 -274C104 -264 134 -250 134 -196V-6Z', WINE_DARK, 14, 6, 6)
    svg.form(
        'M10 -40V-184C10 -226 36 -236 64 -242C92 -236 118 -226 118 -184V-40Z',
        '#B8323F',
        12,
        5,
        5,
        inside=lambda svg: [
            svg.path(ellipse(x, y, 4), '#7A1F30') for x, y in ((40, -190), (88, -190), (64, -160), (40, -130), (88, -130), (64, -100))
        ],
    )
    for x in (-6, 134):
        svg.form(f'M{x-12} -6V-214H{x+12}V-6Z', GILT, 6, 3.5, 5)
        svg.form(ellipse(x, -224, 15), '#F6C750', 4, 3, 5)
    svg.form('M64 -318L80 -284L112 -298L100 -256H28L16 -298L48 -284Z', '#F6C750', 6, 4, 5.5)
    svg.form(polygon(64, -282, 73, -270, 64, -258, 55, -270), '#E0485A', 2, 2, 3.8)
    svg.form('M-2 -62H130V-26H-2Z', '#D9485A', 7, 4, 5.5)
    svg.form('M-4 -28H132V-6H-4Z', GILT, 5, 3, 5)
    for x in (-26, 154):
        svg.form(f'M{x-17} -88H{x+17}V-70H{x-17}Z', GILT, 4, 3, 5)
        svg.form(f'M{x-11} -70H{x+11}V-6H{x-11}Z', WINE, 5, 3, 5)
        svg.form(ellipse(x, -92, 14, 11), '#F6C750', 4, 3, 5)
    svg.save()


@drawing
def guardian():
    svg = prop('Guardian', 1, 2, height=300)
    shadow(svg, 0, 42, 58, 15)
    svg.form('M-46 10H46L52 44H-52Z', STONE_MID, 8, 4, 5.5)
    svg.form('M-50 2H50V14H-50Z', STONE, 4, 2.5, 5)
    svg.form('M40 6H50V-206H40Z', WOOD_DARK, 3, 2, 4.5)
    svg.form('M45 -248L56 -208H34ZM50 -206C78 -204 84 -180 76 -156C68 -166 60 -170 50 -170Z', '#DCE8F5', 5, 3, 5)
    svg.form('M-24 4L-22 -56H-2V4ZM4 4L2 -56H24L26 4Z', GILT, 6, 3.5, 5)
    svg.form('M-32 -50C-38 -84 -34 -114 -26 -122H26C34 -114 38 -84 32 -50C12 -42 -12 -42 -32 -50Z', GILT, 12, 5, 5.5)
    svg.form('M-12 -116H12V-44L0 -34L-12 -44Z', '#8A2436', 4, 2.5, 4.5)
    for x in (-34, 34):
        svg.form(ellipse(x, -108, 17, 15), '#F6C750', 5, 3.5, 5)
        svg.form(ellipse(x * 1.1, -74, 11, 20), GILT, 4, 3, 5)
    svg.form('M-22 -124C-28 -160 -14 -176 0 -178C14 -176 28 -160 22 -124C10 -118 -10 -118 -22 -124Z', '#F6C750', 8, 4, 5.5)
    svg.path('M-14 -152H14V-144H4V-128H-4V-144H-14Z', '#2A1A3C')
    svg.form('M0 -176C-10 -200 -34 -198 -38 -176C-26 -184 -14 -182 -4 -172Z', '#B8323F', 4, 3, 4.8)
    svg.save()


@drawing
def banner_stand():
    svg = prop('Banner_stand', height=260)
    shadow(svg, 0, 40, 40, 12)
    svg.form('M-30 32H30L36 44H-36Z', GILT, 3, 2, 5)
    svg.form('M-5 -210H5V34H-5Z', WOOD_DARK, 3, 2, 4.6)
    svg.form('M-42 -204H42V-192H-42Z', GILT, 3, 2, 5)
    for x, y in ((-44, -198), (44, -198), (0, -220)):
        svg.form(ellipse(x, y, 8), '#F6C750', 3, 2, 4.5)
    svg.form(
        'M-34 -194H34V-58L17 -72L0 -54L-17 -72L-34 -58Z',
        '#8A2436',
        9,
        4,
        5.5,
        inside=lambda svg: svg.path('M-34 -186V-56M34 -186V-56', 'none', GILT, 10),
    )
    svg.form('M-16 -112L-20 -146L-8 -134L0 -152L8 -134L20 -146L16 -112Z', '#F6C750', 4, 2.5, 4.5)
    svg.save()


@drawing
def carpet():
    """from the steps of the throne to the seal"""
    svg = litter('Carpet', 2, 3)
    x0, y0, w, h = -50, -350, 228, 404
    svg.path(round_rect(x0 + 4, y0 + 8, w, h, 6), SHADE, opacity=0.35)
    svg.form(round_rect(x0, y0, w, h, 6), '#4E2438', 0, 2, 4, ink_colour=LITTER_INK)
    svg.path(round_rect(x0 + 18, y0 + 18, w - 36, h - 36, 4), '#6E2A3E', '#A08050', 5)
    svg.path(round_rect(x0 + 34, y0 + 34, w - 68, h - 68, 3), 'none', '#A08050', 2.5, 0.6)
    for i in range(3):
        cx, cy = x0 + w / 2, y0 + 84 + i * 118
        svg.path(polygon(cx - 58, cy, cx, cy - 46, cx + 58, cy, cx, cy + 46), '#4E2438', '#A08050', 4)
        svg.path(polygon(cx - 25, cy, cx, cy - 20, cx + 25, cy, cx, cy + 20), '#6E2A3E', '#A08050', 3)
        svg.path(polygon(cx - 8, cy, cx, cy - 8, cx + 8, cy, cx, cy + 8), '#A08050')
    svg.save()


# ---- the graves of his house, in the garden ---------------------------------------------------------------------------
# ---- graves
@drawing
def tomb():
    svg = prop('Tomb', 3, 1, height=150)
    shadow(svg, 128, 44, 190, 15)
    svg.form('M-50 -14H306L312 44H-56Z', GARDEN_STONE_MID, 11, 4, 5.5)
    svg.form('M-58 -18L-44 -62H300L314 -18Z', GARDEN_STONE, 0, 4, 5.5)
    svg.form('M-60 -20H316V-4H-60Z', mix(GARDEN_STONE, '#FFFFFF', 0.15), 4, 2.5, 5)
    svg.form('M-8 -40C-10 -62 8 -74 26 -72C44 -70 52 -58 50 -42Z', mix(GARDEN_STONE, '#FFFFFF', 0.22), 5, 3, 5)
    svg.form('M46 -40C54 -74 92 -84 130 -78L236 -60C252 -56 254 -44 246 -38Z', mix(GARDEN_STONE, '#FFFFFF', 0.16), 8, 4, 5)
    svg.form('M92 -76L226 -52L224 -44L90 -66Z', '#B9C6DA', 3, 2, 4.2)
    svg.form('M98 -92L90 -54L98 -52L106 -90Z', GILT, 2, 1.5, 4)
    for x in (-22, 64, 150, 236):
        svg.form(round_rect(x, 8, 40, 24, 5), GARDEN_STONE, 4, 2.5, 4.8)
    moss(svg, -56, -22, 52)
    moss(svg, 230, -22, 60)
    moss(svg, 60, 42, 56)
    blossom(svg, 20, -84, ROSE, 1.2)
    blossom(svg, 262, -40, ROSE, 1.2)
    svg.save()


@drawing
def gravestone():
    svg = prop('Gravestone', height=150)
    shadow(svg, 0, 40, 48, 13)
    svg.form('M-36 42V-50C-36 -96 36 -96 36 -50V42Z', GARDEN_STONE, 10, 5, 5.5)
    svg.form('M-15 -30L-19 -60L-8 -50L0 -66L8 -50L19 -60L15 -30Z', GARDEN_STONE_MID, 2, 1.5, 4)
    svg.line('M-20 -6H20M-20 8H20M-14 22H14', 4.5, GARDEN_STONE_DARK)
    svg.line('M20 -76L12 -56L22 -42', 3.5, GARDEN_STONE_DARK)
    moss(svg, -38, 40, 40)
    moss(svg, 8, -72, 30)
    tuft(svg, 40, 44, '#8FC07A')
    svg.save()


@drawing
def grave_sword():
    svg = prop('Grave_sword', height=150)
    shadow(svg, 0, 38, 52, 14)
    with svg.moved(placed(0, -62, 1.15, 184)):
        blade(svg, 84)
    svg.form('M-50 40C-40 14 -10 6 6 8C30 10 46 24 52 40C20 50 -20 50 -50 40Z', '#6E5646', 8, 4, 5.5)
    svg.form('M18 20C14 0 22 -14 36 -14C50 -14 56 0 54 20Z', IRON, 6, 3.5, 5)
    svg.path('M28 2H50V8H28Z', '#2A1A3C')
    tuft(svg, -48, 44, '#8FC07A')
    blossom(svg, -24, 30, ROSE, 1.1)
    svg.save()


@drawing
def dead_tree():
    svg = prop('Dead_tree', 2, 2, height=330)
    shadow(svg, 64, 40, 96, 20)
    svg.form(
        'M26 44C48 22 40 -24 42 -64L-16 -112L-50 -104L-52 -114L-14 -130L-34 -180L-22 -184L8 -122L46 -98L44 -170L14 -226L26 -230L54 -184L72 -262L84 -260L76 -160L126 -214L176 -222L176 -212L134 -198L90 -118L140 -136L146 -126L88 -78C84 -30 86 20 108 44C82 54 52 54 26 44Z',
        '#6A5A64',
        15,
        6,
        5.5,
    )
    svg.form(ellipse(64, -46, 12, 16), '#2E2434', 0, 2, 4.5)
    svg.form('M112 -222C104 -244 118 -256 132 -250L144 -246L134 -240C140 -228 130 -218 112 -222Z', '#3A3448', 4, 3, 4.5)
    svg.path(ellipse(128, -244, 2.4), '#FFD23F')
    svg.form('M-28 -188C-40 -200 -34 -216 -20 -214L-8 -212L-16 -206C-10 -196 -16 -186 -28 -188Z', '#3A3448', 4, 3, 4.5)
    svg.path(ellipse(-20, -208, 2.4), '#FFD23F')
    moss(svg, 20, 36, 46)
    tuft(svg, 110, 46, '#8FC07A')
    svg.save()


@drawing
def withered():
    svg = litter('garden/Withered', 4, 3)
    rng = random.Random(6)
    for _ in range(60):
        angle, d = rng.uniform(0, math.tau), rng.random() ** 0.6
        x, y = 190 + d * 200 * math.cos(angle), -120 + d * 124 * math.sin(angle)
        with svg.moved(f'translate({num(x)} {num(y)}) rotate({num(rng.uniform(0,360))})'):
            svg.path(
                'M-10 0C-6 -8 6 -8 10 0C6 7 -6 7 -10 0Z', mix(rng.choice(('#8A3A4A', '#A8605A', '#7A5A44', '#9A7A4A')), '#557F4C', 0.2), GREEN, 2
            )
    svg.save()


if __name__ == '__main__':
    draw_all()
