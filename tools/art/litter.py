"""Small things that lie on a floor and stop nobody. They keep to the colours of the floor, so that feet and shots stand out.
The folder says where a thing may lie: Open, Walls (beside one) or Corners (hung into the upper left corner of a room)."""
import math, random
from forge import SHADE, Svg, draw_all, drawing, ellipse, mix, num, outline, polygon, round_rect, rounded
from tiles import LOOKS

LITTER_INK = '#352C52'
BONE = '#A9A0A4'
STRAW = ('#97875F', '#84754F', '#A99A70')
GREEN = '#24402F'  # the thin lines of what lies on a lawn


def litter(name, w=1, h=1):
    return Svg(f'litter/{name}.svg', (-64, 64 - 128 * h, 128 * w, 128 * h))


def straw(svg, rng, x, y, rx, ry, count):
    svg.path(ellipse(x, y, rx, ry), SHADE, opacity=0.2)
    for _ in range(count):
        angle, d = rng.uniform(0, math.tau), rng.random() ** 0.6
        u, v, turn = x + math.cos(angle) * d * rx, y + math.sin(angle) * d * ry, rng.uniform(-0.7, 0.7) + (math.pi if rng.random() < 0.5 else 0)
        scale = rng.uniform(12, 24)
        svg.path(
            f'M{num(u-math.cos(turn)*scale)} {num(v-math.sin(turn)*scale)}Q{num(u)} {num(v-rng.uniform(-5,5))} {num(u+math.cos(turn)*scale)} {num(v+math.sin(turn)*scale)}',
            'none',
            rng.choice(STRAW),
            4,
        )


def bone(svg, x, y, scale, turn):
    with svg.moved(f'translate({x} {y}) rotate({turn}) scale({scale})'):
        svg.form('M-20 -4C-24 -14 -36 -8 -32 0C-36 8 -24 14 -20 4H20C24 14 36 8 32 0C36 -8 24 -14 20 -4Z', BONE, 2, 1, 4, ink_colour=LITTER_INK)


def glowcap(svg, x, y, scale, cap, stem, spots, ink):
    """a mushroom that shines"""
    svg.form(f'M{num(x-3*scale)} {num(y-10*scale)}V{num(y)}H{num(x+3*scale)}V{num(y-10*scale)}Z', stem, 1, 1, 3, ink_colour=ink)
    rim, top = num(y - 8 * scale), num(y - 24 * scale)
    d = f'M{num(x-14*scale)} {rim}C{num(x-12*scale)} {top} {num(x+12*scale)} {top} {num(x+14*scale)} {rim}Z'
    svg.form(d, cap, 3, 1.5, 3, ink_colour=ink)
    svg.path(ellipse(x - 4 * scale, y - 14 * scale, 3 * scale, 2 * scale) + ellipse(x + 5 * scale, y - 12 * scale, 2.4 * scale, 1.8 * scale), spots)


def stones(name, look, places):
    svg = litter(name)
    for x, y, w, share in places:
        svg.path(ellipse(x, y + w * 0.45, w * 1.15, w * 0.4), SHADE, opacity=0.28)
        svg.form(
            f'M{num(x-w)} {num(y+w*.4)}L{num(x-w*.7)} {num(y-w*.5)}L{num(x+w*.2)} {num(y-w*.8)}L{num(x+w)} {num(y-w*.2)}L{num(x+w*.8)} {num(y+w*.5)}Z',
            mix(look['brick'], look['floor'], share),
            3,
            1.5,
            3.2,
            ink_colour=LITTER_INK,
        )
    svg.save()


def crack(name, look, rays):
    svg = litter(name)
    dark, light = mix(look['floor'], '#0E0620', 0.46), mix(look['floor'], '#FFFFFF', 0.2)
    for d in rays:
        svg.path(d, 'none', light, 2.5, 0.4, extra='transform="translate(2 3)"')
        svg.path(d, 'none', dark, 3.6, 0.85)
    svg.save()


def rug(name, cells, colour, band, trim):
    svg = litter(name, cells, 3)
    x0, y0, w, h = -40, -296, 128 * cells - 48, 336
    for y in range(y0 + 8, y0 + h - 4, 14):
        svg.path(f'M{x0-12} {y}h14M{x0+w-2} {y}h14', 'none', trim, 4, 0.8)
    svg.path(round_rect(x0 + 3, y0 + 6, w, h, 6), SHADE, opacity=0.35)
    svg.form(round_rect(x0, y0, w, h, 6), band, 0, 2, 4, ink_colour=LITTER_INK)
    svg.path(round_rect(x0 + 16, y0 + 16, w - 32, h - 32, 4), colour, trim, 5)
    svg.path(round_rect(x0 + 34, y0 + 34, w - 68, h - 68, 3), 'none', trim, 2.5, 0.6)
    cx, cy = x0 + w / 2, y0 + h / 2
    svg.path(polygon(cx - 118, cy, cx, cy - 84, cx + 118, cy, cx, cy + 84), band, trim, 4)
    svg.path(polygon(cx - 66, cy, cx, cy - 48, cx + 66, cy, cx, cy + 48), colour, trim, 3)
    svg.path(polygon(cx - 22, cy, cx, cy - 16, cx + 22, cy, cx, cy + 16), trim)
    for u in (-1, 1):
        for v in (-1, 1):
            a, b = cx + u * (w / 2 - 66), cy + v * (h / 2 - 60)
            svg.path(polygon(a - 20, b, a, b - 15, a + 20, b, a, b + 15), band, trim, 3)
    svg.path(f'M{x0+w*.16} {y0+h}L{x0+w*.3} {y0}H{x0+w*.42}L{x0+w*.28} {y0+h}Z', '#FFFFFF', opacity=0.035)
    svg.save()


# ---- castle
CASTLE = LOOKS['Castle']


CASTLE_CRACK = mix(CASTLE['floor'], '#0E0620', 0.46)


castle_rng = random.Random(5)


@drawing
def pebbles():
    stones('Walls/Pebbles_1', CASTLE, ((-26, 14, 15, 0.5), (8, 24, 10, 0.7), (2, -2, 18, 0.35), (34, 10, 8, 0.6), (-44, 30, 6, 0.3)))
    stones('Walls/Pebbles_2', CASTLE, ((-10, 8, 20, 0.45), (22, 20, 12, 0.7), (-36, 22, 8, 0.6), (14, -14, 8, 0.5)))


@drawing
def straw_heap():
    svg = litter('Walls/Straw')
    straw(svg, castle_rng, 0, 8, 40, 22, 26)
    svg.save()


@drawing
def bones():
    svg = litter('Walls/Bones')
    svg.path(ellipse(2, 18, 42, 13), SHADE, opacity=0.25)
    bone(svg, -10, 6, 0.8, -24)
    bone(svg, 10, 18, 0.9, 16)
    bone(svg, 26, -4, 0.55, 60)
    svg.save()


@drawing
def boards():
    svg = litter('Walls/Boards')
    svg.path(ellipse(0, 16, 48, 14), SHADE, opacity=0.25)
    for x, y, turn, w in ((-8, 10, -14, 40), (12, 4, 22, 32)):
        with svg.moved(f'translate({x} {y}) rotate({turn})'):
            svg.form(f'M{-w} -8L{w-8} -8L{w} 0L{w-10} 8H{-w+6}L{-w-4} 2Z', '#7F6458', 3, 2, 3.6, ink_colour=LITTER_INK)
            svg.path(f'M{-w+8} 0H{w-14}', 'none', '#5E463F', 2.5)
    svg.save()


@drawing
def moss():
    svg = litter('Walls/Moss')
    for x, y, colour in ((-30, 10, '#5F8264'), (-2, 24, '#6C8E68')):
        svg.path(f'M{x} {y}q4 -13 11 -6q6 -15 14 -5q9 -11 14 2q10 -5 12 9Z', colour, LITTER_INK, 2.5, 0.9)
    svg.save()


def pool(name, water, rim):
    """It lies deeper than the floor and has the sky in it: dark it would look like a pit, and round like a thing to pick up."""
    svg = litter(name)
    shape = 'M-54 3C-54 -7 -36 -10 -24 -8C-14 -18 8 -18 16 -11C28 -15 54 -11 54 0C54 9 36 9 26 8C18 17 -2 18 -10 11C-24 16 -54 13 -54 3Z'
    svg.path(shape + ellipse(-40, 22, 9, 4) + ellipse(44, -20, 7, 3), water)
    with svg.clipped(shape, svg.new_id('p')):
        svg.path(shape, 'none', rim, 5, 0.6)
        svg.path('M-60 15H60', 'none', mix(water, '#FFFFFF', 0.25), 12, 0.5)
        svg.path('M-30 1H-6M2 1H8M4 -6H28', 'none', mix(water, '#FFFFFF', 0.5), 2.6, 0.8)
    svg.save()


@drawing
def puddle():
    pool('Open/Puddle', mix(CASTLE['floor'], '#A8B8E8', 0.4), mix(CASTLE['floor'], '#0E0620', 0.2))


@drawing
def drain():
    svg = litter('Open/Drain')
    svg.form(round_rect(-38, -34, 76, 68, 8), mix(CASTLE['floor'], '#FFFFFF', 0.08), 3, 2, 3.6, ink_colour=LITTER_INK)
    svg.path(round_rect(-27, -24, 54, 48, 4), '#221A38', LITTER_INK, 3.6)
    svg.path('M-16 -22V22M-5 -22V22M6 -22V22M17 -22V22', 'none', '#666E90', 5, cap='butt')
    svg.path('M-25 0H25', 'none', '#7A82A4', 5, cap='butt')
    svg.save()


@drawing
def scratches():
    svg = litter('Open/Scratches')
    for i, x in enumerate((-20, 0, 20)):
        svg.path(f'M{x-18} {-30+i*3}Q{x+2} {-6+i*2} {x+10} {30-i*4}Q{x-6} {-2+i*2} {x-18} {-30+i*3}Z', CASTLE_CRACK, CASTLE_CRACK, 2, 0.8)
    svg.save()


@drawing
def cracks():
    crack(
        'Open/Crack_1',
        CASTLE,
        (
            'M-4 2L-22 -12L-30 -30L-48 -38',
            'M-4 2L16 -10L22 -30L40 -46',
            'M-4 2L4 22L-6 38L2 54',
            'M16 -10L38 -4L52 6',
            'M-22 -12L-44 -4L-54 10',
            'M4 22L26 30',
        ),
    )
    crack('Open/Crack_2', CASTLE, ('M-50 16L-28 8L-14 16L6 2L24 8L50 -8', 'M-14 16L-10 36L-20 50', 'M6 2L0 -18L10 -36', 'M24 8L34 26'))


@drawing
def cobweb():
    svg = Svg('litter/Corners/Cobweb.svg', (-136, -328, 128, 128))
    with svg.moved('translate(-64 -256)'):
        silver = '#C3C6E0'
        svg.path('M-64 -64L40 -52M-64 -64L14 -10M-64 -64L-22 22M-64 -64L-54 44', 'none', silver, 2.6, 0.5)
        for i in (0.34, 0.6, 0.86):
            points = [(-64 + (x + 64) * i, -64 + (y + 64) * i) for x, y in ((40, -52), (14, -10), (-22, 22), (-54, 44))]
            svg.path(
                f'M{num(points[0][0])} {num(points[0][1])}'
                + ''.join(f'Q{num((a[0]+b[0])/2-9*i)} {num((a[1]+b[1])/2-9*i)} {num(b[0])} {num(b[1])}' for a, b in zip(points, points[1:])),
                'none',
                silver,
                2.4,
                0.5,
            )
    svg.save()


@drawing
def rugs():
    rug('Rug_1', 4, '#66405F', '#4C3658', '#9A8468')
    rug('Rug_2', 5, '#465082', '#39406C', '#8E8CA6')
    rug('royal/Rug_2', 5, '#66466E', '#4A3054', '#B8985E')


@drawing
def crest():
    svg = litter('Crest', 4, 4)
    cx, cy, light = 192, -192, mix(CASTLE['floor'], '#FFFFFF', 0.2)
    svg.path(ellipse(cx, cy, 232), mix(CASTLE['floor'], CASTLE['joint'], 0.45), CASTLE_CRACK, 5)
    svg.path(ellipse(cx, cy, 216), CASTLE['floorB'], CASTLE_CRACK, 4)
    svg.path(ellipse(cx, cy, 158), mix(CASTLE['floorB'], CASTLE['joint'], 0.3), CASTLE_CRACK, 4)
    for i in range(16):
        angle = i * math.tau / 16
        svg.line(
            f'M{num(cx+162*math.cos(angle))} {num(cy+162*math.sin(angle))}L{num(cx+212*math.cos(angle))} {num(cy+212*math.sin(angle))}',
            4,
            CASTLE_CRACK,
        )
    for i in range(8):
        angle, b, c = [i * math.tau / 8 + d for d in (0, math.tau / 16, -math.tau / 16)]
        R = 150 if i % 2 == 0 else 104
        for d, colour in ((b, mix(CASTLE['floor'], CASTLE['joint'], 0.15)), (c, mix(CASTLE['floor'], '#FFFFFF', 0.1))):
            svg.path(
                polygon(cx, cy, cx + R * math.cos(angle), cy + R * math.sin(angle), cx + 44 * math.cos(d), cy + 44 * math.sin(d)),
                colour,
                CASTLE_CRACK,
                3,
            )
    svg.path(ellipse(cx, cy, 20), CASTLE['joint'], CASTLE_CRACK, 4)
    svg.path(f'M{cx-216} {cy}A216 216 0 0 1 {cx} {cy-216}', 'none', light, 3, 0.35)
    for d in ('M254 -364L240 -340L254 -326L236 -304', 'M84 -84L98 -106L92 -124L114 -142'):
        svg.line(d, 4, CASTLE_CRACK)
    svg.save()


@drawing
def straw_bed():
    svg = litter('Straw_bed', 2, 2)
    straw(svg, castle_rng, 64, -60, 92, 66, 120)
    bone(svg, 100, -40, 0.8, -20)
    bone(svg, 30, -84, 0.7, 40)
    svg.save()


# ---- garden: on the lawn: what falls from trees, grows by itself, or was lost by somebody
GARDEN = LOOKS['Garden']


LAWN = GARDEN['joint']


garden_rng = random.Random(9)


def shadow(svg, x, y, w, h):
    svg.path(ellipse(x, y, w, h), '#0F2433', opacity=0.22)


def leaf(svg, x, y, turn, scale, colour):
    with svg.moved(f'translate({num(x)} {num(y)}) rotate({num(turn)}) scale({scale} {num(scale*.8)})'):
        svg.form('M-17 0C-9 -12 9 -12 17 0C9 12 -9 12 -17 0Z', colour, 2, 1.5, 3, ink_colour=GREEN)
        svg.path('M-24 1L11 0', 'none', mix(colour, '#2A3020', 0.5), 2.4)


def twig(svg, d, colour='#7C6250'):
    svg.path(d, 'none', GREEN, 8, 0.8)
    svg.path(d, 'none', colour, 4.2)


def mushroom(svg, x, y, scale, colour):
    svg.form(
        f'M{num(x-4*scale)} {num(y-10*scale)}L{num(x-5*scale)} {num(y)}H{num(x+5*scale)}L{num(x+4*scale)} {num(y-10*scale)}Z',
        '#CFC6A8',
        1,
        1,
        3,
        ink_colour=GREEN,
    )
    svg.form(
        f'M{num(x-14*scale)} {num(y-8*scale)}C{num(x-13*scale)} {num(y-25*scale)} {num(x+13*scale)} {num(y-25*scale)} {num(x+14*scale)} {num(y-8*scale)}Z',
        colour,
        3,
        1.5,
        3,
        ink_colour=GREEN,
    )


@drawing
def plazas():
    """where ways meet around a well; it lies where a castle has its crest"""
    for folder in ('garden', 'moon', 'autumn'):
        look, rng = LOOKS[folder.capitalize()], random.Random(3)
        svg = litter(f'{folder}/Crest', 4, 4)
        svg.path(ellipse(192, -192, 226), mix(look['joint'], '#1E2430', 0.18), opacity=0.7)
        for far, near, count in ((230, 178, 20), (170, 120, 14), (112, 62, 9), (54, 0, 3)):
            for i in range(count):
                start, end = (math.tau * (i + part) / count for part in (0.5 * (count % 2), 0.5 * (count % 2) + 1))
                gap = 4 / max(near, 30)
                out = far - rng.uniform(0, 9)
                angles = [start + gap + (end - start - 2 * gap) * part / 3 for part in range(4)]
                corners = [(192 + out * math.cos(a), -192 + out * math.sin(a)) for a in angles]
                corners += [(192 + (near + 3) * math.cos(a), -192 + (near + 3) * math.sin(a)) for a in (angles[::-1] if near else angles[1:2])]
                colour = mix(mix(look['floor'], look['floorB'], rng.random()), look['joint'], 0.22 + look.get('sunk', 0) + rng.random() * 0.16)
                d = rounded(corners, 8)
                svg.path(d, mix(colour, '#1E2430', 0.4), extra='transform="translate(0 3)"')
                svg.path(d, colour)
        svg.save()


FALLEN_LEAVES = [mix(colour, LAWN, 0.3) for colour in ('#C98A4A', '#B8704A', '#A89A4A', '#8FA05A')]


@drawing
def fallen_leaves():
    for number, count in ((1, 3), (2, 5)):
        svg = litter(f'garden/Open/Leaves_{number}')
        for _ in range(count):
            x, y = garden_rng.uniform(-40, 40), garden_rng.uniform(-26, 34)
            shadow(svg, x + 2, y + 5, 15, 7)
            leaf(svg, x, y, garden_rng.uniform(0, 360), garden_rng.uniform(0.7, 1), garden_rng.choice(FALLEN_LEAVES))
        svg.save()


@drawing
def twigs():
    svg = litter('garden/Open/Twigs')
    shadow(svg, 0, 12, 44, 9)
    twig(svg, 'M-42 16L-8 4L40 -12M-8 4L4 -16M14 -3L30 10')
    twig(svg, 'M-26 30L18 24')
    leaf(svg, 6, -20, -40, 0.6, FALLEN_LEAVES[3])
    svg.save()


@drawing
def daisies():
    svg = litter('garden/Open/Daisies')
    for x, y, scale in ((-24, 6, 1.3), (-2, -12, 1.1), (18, 10, 1.4), (-6, 24, 1.2), (34, -6, 1)):
        svg.path(f'M{num(x)} {num(y)}q-2 8 -3 12', 'none', mix(LAWN, '#9BD06A', 0.3), 3)
        svg.path(
            ''.join(
                ellipse(x + 6 * scale * math.cos(angle), y + 4.6 * scale * math.sin(angle), 3.4 * scale) for angle in (0, 1.05, 2.1, 3.14, 4.2, 5.2)
            ),
            mix('#F2EEDC', LAWN, 0.14),
        )
        svg.path(ellipse(x, y, 3 * scale), '#D9AE4A')
    svg.save()


@drawing
def mushroom_ring():
    svg = litter('garden/Open/Mushroom_ring')
    for i in range(8):
        angle = i * math.tau / 8 + 0.2
        x, y = 46 * math.cos(angle), 30 * math.sin(angle)
        shadow(svg, x + 2, y + 2, 12, 4)
        mushroom(svg, x, y + 2, garden_rng.uniform(0.6, 0.95), mix('#B8665A', LAWN, 0.22))
    svg.save()


@drawing
def feather():
    svg = litter('garden/Open/Feather')
    shadow(svg, 2, 10, 34, 7)
    svg.form('M-36 16C-20 -12 16 -22 38 -14C30 6 0 18 -30 18Z', mix('#C3D0DE', LAWN, 0.2), 3, 2, 3, ink_colour=GREEN)
    svg.path('M-44 22L28 -9M-6 5L-2 -9M8 0L14 -13', 'none', '#6E8296', 2.6)
    svg.save()


@drawing
def garden_puddle():
    pool('garden/Open/Puddle', mix(LAWN, '#9CC8D0', 0.42), mix(LAWN, GREEN, 0.5))


@drawing
def mushrooms():
    svg = litter('garden/Walls/Mushrooms')
    shadow(svg, 2, 26, 36, 9)
    mushroom(svg, -16, 22, 1.3, mix('#B8665A', LAWN, 0.12))
    mushroom(svg, 14, 26, 1, mix('#C9925A', LAWN, 0.12))
    mushroom(svg, 30, 18, 0.7, mix('#B8665A', LAWN, 0.12))
    svg.save()


@drawing
def garden_petals():
    svg = litter('garden/Walls/Petals')
    for _ in range(16):
        x, y = garden_rng.uniform(-46, 46), garden_rng.uniform(-24, 30)
        with svg.moved(f'translate({num(x)} {num(y)}) rotate({num(garden_rng.uniform(0,180))})'):
            svg.path(ellipse(0, 0, 6.5, 4), mix(garden_rng.choice(('#E0A2BE', '#EBC6D4', '#D989AA')), LAWN, 0.2), GREEN, 1.6, 0.9)
    svg.save()


@drawing
def pot():
    svg = litter('garden/Walls/Pot')
    shadow(svg, 2, 24, 40, 10)
    svg.form('M-34 -6L14 -18L28 12L-20 26C-40 22 -42 4 -34 -6Z', mix('#B87250', LAWN, 0.1), 5, 2, 3.6, ink_colour=GREEN)
    svg.path(ellipse(21, -3, 9, 16), '#4A3430', GREEN, 3, extra='transform="rotate(-18 21 -3)"')
    svg.path(ellipse(38, 16, 14, 7), '#5A4638')
    svg.path(ellipse(46, 20, 6, 3), '#5A4638')
    svg.save()


@drawing
def snail():
    svg = litter('garden/Walls/Snail')
    shadow(svg, 0, 18, 30, 7)
    svg.form('M-30 18C-20 12 8 12 20 8C22 -2 34 -4 34 6C34 16 20 20 8 20H-28Z', mix('#C9B07A', LAWN, 0.15), 2, 1.5, 3.2, ink_colour=GREEN)
    svg.form(ellipse(-4, 2, 17, 15), mix('#A8705A', LAWN, 0.1), 4, 2, 3.4, ink_colour=GREEN)
    svg.path('M-4 2a5 5 0 1 1 7 5a11 10 0 1 1 2 -15', 'none', '#6A4438', 3)
    svg.path('M27 -2L24 -14M32 -1L35 -13', 'none', GREEN, 3)
    svg.save()


@drawing
def molehill():
    svg = litter('garden/Walls/Molehill')
    shadow(svg, 0, 22, 44, 12)
    svg.form('M-40 22C-34 2 -14 -12 4 -10C24 -10 36 6 42 22C20 30 -20 30 -40 22Z', '#6E5642', 6, 3, 3.6, ink_colour=GREEN)
    svg.path(ellipse(-14, 10, 4, 3) + ellipse(8, 2, 5, 3.4) + ellipse(22, 14, 4, 3) + ellipse(-2, 18, 5, 3.2), '#4A3A34')
    svg.path('M-36 24l-4 -12M40 24l5 -11M30 27l2 -9', 'none', mix(LAWN, '#9BD06A', 0.35), 3.4)
    svg.save()


@drawing
def acorns():
    svg = litter('garden/Walls/Acorns')
    for x, y, turn in ((-18, 8, -30), (8, 18, 20), (14, -8, 70)):
        shadow(svg, x + 2, y + 8, 12, 5)
        with svg.moved(f'translate({x} {y}) rotate({turn})'):
            svg.form('M-9 -2C-9 12 -3 16 0 19C3 16 9 12 9 -2Z', mix('#B08A4A', LAWN, 0.1), 2, 1.5, 3, ink_colour=GREEN)
            svg.form('M-12 -1C-12 -12 12 -12 12 -1Z', mix('#7A5A44', LAWN, 0.1), 1, 1, 3, ink_colour=GREEN)
            svg.path('M0 -10L2 -16', 'none', GREEN, 3)
    svg.save()


# ---- moon: the garden at night: what shines by itself, and what opens when nobody looks
MOON = LOOKS['Moon']


MOON_LAWN = MOON['joint']


rng = random.Random(12)


MOON_INK = '#263A5A'


@drawing
def bellflowers():
    svg = litter('moon/Open/Bellflowers')
    for x, y, scale in ((-26, 12, 1.2), (-2, -8, 1), (22, 14, 1.25), (4, 28, 0.9)):
        svg.path(f'M{x} {y+14}q-8 -16 2 -24q8 -2 10 6', 'none', mix(MOON_LAWN, '#A4CCE0', 0.3), 3.2)
        svg.form(
            f'M{num(x+10-7*scale)} {num(y+8*scale)}C{num(x+10-6*scale)} {num(y-6*scale)} {num(x+10+6*scale)} {num(y-6*scale)} {num(x+10+7*scale)} {num(y+8*scale)}L{num(x+10)} {num(y+5*scale)}Z',
            mix('#C4CCF2', MOON_LAWN, 0.2),
            2,
            1.2,
            2.6,
            ink_colour=MOON_INK,
        )
    svg.save()


@drawing
def moonstones():
    svg = litter('moon/Open/Moonstones')
    for x, y, scale in ((-24, 14, 1.1), (4, 2, 0.8), (24, 20, 1.3), (-4, 28, 0.6)):
        svg.path(ellipse(x, y, 24 * scale, 14 * scale), '#A8D0FF', opacity=0.12)
        svg.form(ellipse(x, y, 11 * scale, 8 * scale), mix('#B8CCEC', MOON_LAWN, 0.15), 2.5, 1.5, 3, ink_colour=MOON_INK)
    svg.save()


@drawing
def ripples():
    svg = litter('moon/Open/Ripples')
    svg.path(ellipse(0, 4, 50, 26), '#6C8ABA', mix('#6C8ABA', MOON_INK, 0.5), 3.4)
    svg.path(ellipse(-8, -2, 15, 9), '#EAF2FF', opacity=0.9)
    svg.path(ellipse(-2, -4, 12, 7.5), '#6C8ABA')
    svg.path('M-34 10q10 5 20 0M14 16q10 4 20 -2', 'none', '#D0E2FA', 3, 0.7)
    svg.save()


@drawing
def moon_glowcaps():
    svg = litter('moon/Walls/Glowcaps')
    for x, y, scale in ((-22, 20, 1.2), (8, 26, 1), (26, 12, 0.8)):
        svg.path(ellipse(x, y, 28 * scale, 17 * scale), '#8FC0FF', opacity=0.16)
        glowcap(svg, x, y, scale, '#7C9CD8', '#B4C4DA', '#DCEAFF', MOON_INK)
    svg.save()


# ---- autumn: the last garden: nobody sweeps any more
AUTUMN = LOOKS['Autumn']


AUTUMN_LAWN = AUTUMN['joint']


autumn_rng = random.Random(15)


AUTUMN_INK = '#42302A'


MAPLE_LEAVES = [mix(colour, AUTUMN_LAWN, 0.26) for colour in ('#D8702E', '#C8503C', '#E0A040', '#B8843A')]


def maple_leaf(svg, x, y, scale, turn):
    colour = autumn_rng.choice(MAPLE_LEAVES)
    points = [
        (reach * math.sin(a * math.tau / 10), -reach * 0.8 * math.cos(a * math.tau / 10))
        for a, reach in enumerate((16, 7, 15, 6, 12, 4, 12, 6, 15, 7))
    ]
    svg.path(ellipse(x + 2, y + 4, 13 * scale, 6 * scale), '#1E1420', opacity=0.2)
    with svg.moved(f'translate({num(x)} {num(y)}) rotate({num(turn)}) scale({num(scale)})'):
        svg.path(outline(points), colour, AUTUMN_INK, 2.4)
        svg.path('M0 -9V13', 'none', mix(colour, AUTUMN_INK, 0.5), 2)


@drawing
def maple_leaves():
    for number, count in ((1, 4), (2, 8), (3, 13)):
        svg = litter(f'autumn/Open/Maple_{number}')
        for _ in range(count):
            maple_leaf(svg, autumn_rng.uniform(-46, 46), autumn_rng.uniform(-30, 38), autumn_rng.uniform(0.62, 1.05), autumn_rng.uniform(0, 360))
        svg.save()


@drawing
def leaf_heap():
    svg = litter('autumn/Walls/Leaf_heap')
    svg.path(ellipse(0, 26, 52, 13), '#1E1420', opacity=0.25)
    for row in range(6):
        for i in range(8 - row):
            maple_leaf(
                svg,
                (i - (7 - row) / 2) * 12 + autumn_rng.uniform(-4, 4),
                26 - row * 8 + autumn_rng.uniform(-3, 3),
                autumn_rng.uniform(0.8, 1.05),
                autumn_rng.uniform(0, 360),
            )
    svg.save()


@drawing
def rake():
    svg = litter('autumn/Walls/Rake')
    svg.path(ellipse(2, 20, 52, 8), '#1E1420', opacity=0.22)
    svg.line('M-46 24L30 -6', 8, AUTUMN_INK)
    svg.line('M-46 24L30 -6', 4.4, '#96745A')
    svg.line('M22 -24L40 14', 9, AUTUMN_INK)
    svg.line('M22 -24L40 14', 5, '#7A5C4C')
    for i in range(4):
        svg.line(f'M{num(24+i*4)} {num(-20+i*8.6)}l13 -5', 4.6, AUTUMN_INK)
    for x, y in ((-10, 24), (48, 4), (16, 30)):
        maple_leaf(svg, x, y, 0.8, x * 7)
    svg.save()


# ---- deep: the deep castle: what grows without the sun
@drawing
def deep_glowcaps():
    svg = litter('deep/Walls/Glowcaps')
    for x, y, scale in ((-22, 20, 1.2), (8, 26, 1), (24, 10, 0.8)):
        svg.path(ellipse(x, y, 26 * scale, 16 * scale), '#7FE0A0', opacity=0.14)
        glowcap(svg, x, y, scale, '#6FB89A', '#A8C0B0', '#D0F4D0', LITTER_INK)
    svg.save()


@drawing
def slime():
    svg = litter('deep/Open/Slime')
    svg.path(
        'M-42 4C-44 -16 -14 -20 -2 -12C12 -24 40 -16 42 2C46 18 22 22 6 16C0 30 -10 34 -14 22C-30 26 -42 18 -42 4Z', '#587E5A', LITTER_INK, 3, 0.9
    )
    svg.path(ellipse(-20, 0, 6, 4) + ellipse(12, -2, 9, 5) + ellipse(28, 6, 4, 3), '#8AB07A', opacity=0.7)
    svg.save()


@drawing
def roots():
    svg = litter('deep/Open/Roots')
    d = 'M-54 10C-30 2 -20 18 0 8S30 -10 54 -2M-8 12C-2 24 10 26 16 34M14 2C18 -12 30 -18 34 -28'
    svg.path(d, 'none', LITTER_INK, 11, 0.8)
    svg.path(d, 'none', '#6A5E4C', 6.5)
    svg.save()


# ---- royal: the royal halls: what was left behind after a feast
@drawing
def royal_petals():
    svg = litter('royal/Open/Petals')
    rng = random.Random(4)
    for _ in range(12):
        x, y = rng.uniform(-46, 46), rng.uniform(-30, 34)
        with svg.moved(f'translate({num(x)} {num(y)}) rotate({num(rng.uniform(0,180))})'):
            svg.path('M-7 0C-5 -7 5 -7 7 0C4 5 -4 5 -7 0Z', rng.choice(('#A8485C', '#8E3C54', '#BC6470')), LITTER_INK, 1.8, 0.9)
    svg.save()


@drawing
def broken_plate():
    """nobody picks it up"""
    svg = litter('royal/Walls/Plate')
    svg.path(ellipse(0, 14, 44, 15), SHADE, opacity=0.26)
    for x, y, turn, wide in ((-15, 8, 205, 118), (16, 2, -30, 96), (6, 24, 88, 62)):
        inner, outer = (f'{num(r*math.cos(math.radians(wide)))} {num(r*math.sin(math.radians(wide)))}' for r in (13, 25))
        with svg.moved(f'translate({x} {y}) scale(1 .62) rotate({turn})'):
            svg.form(f'M0 0L25 0A25 25 0 0 1 {outer}L-3 5Z', '#A89C9C', 2, 1.2, 3.4, ink_colour=LITTER_INK)
            svg.path(f'M13 0A13 13 0 0 1 {inner}', 'none', '#7E6470', 2.6)
    svg.save()


@drawing
def cards():
    svg = litter('royal/Walls/Cards')
    for x, y, turn, colour in ((-20, 10, -24, '#B0485A'), (4, 0, 14, '#3E3450'), (18, 20, 50, '#B0485A')):
        with svg.moved(f'translate({x} {y}) rotate({turn}) scale(1 .8)'):
            svg.path(round_rect(-11, -15, 24, 33, 4), SHADE, opacity=0.35)
            svg.form(round_rect(-12, -17, 24, 33, 4), '#CDC2B8', 1.5, 1, 3, ink_colour=LITTER_INK)
            svg.path(polygon(0, -8, 6, 0, 0, 8, -6, 0), colour)
    svg.save()


if __name__ == '__main__':
    draw_all()
