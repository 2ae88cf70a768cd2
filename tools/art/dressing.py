"""What each look of the rooms has for itself: doors, lamps, gates and what hangs on the walls. The name of a look is that of its tiles."""
import math
from forge import INK, SHADE, Svg, ellipse, mix, num, polygon, polyline, round_rect
from props import GOLD, IRON, IRON_DARK, STONE, STONE_DARK, STONE_MID, WOOD, WOOD_DARK, WOOD_MID, prop, shadow, skull
from garden import tuft
from plants import CREAM, ROSE, SEASONS, blossom

BRONZE, BRONZE_DARK, MOSS = '#7FA08A', '#55756A', '#8DBB62'
WINE, WINE_DARK, GILT = '#9A4A5C', '#6E3044', '#E0B254'
LEAF, LEAF_DARK = '#6FA84E', '#4C8A58'
NIGHT, SILVER, BLUE, BELL = '#2E3C70', '#A8BEDC', '#5C8CB0', '#D4E2FA'
RUST, AMBER, FLAME = '#B4503C', '#E0A040', '#D8702E'


def leaf(svg, x, y, scale=1, colour=LEAF):
    svg.path(
        f'M{num(x)} {num(y)}q{num(4*scale)} {num(-16*scale)} {num(16*scale)} {num(-13*scale)}q{num(-2*scale)} {num(14*scale)} {num(-16*scale)} {num(13*scale)}q{num(-5*scale)} {num(10*scale)} {num(-15*scale)} {num(8*scale)}q{num(2*scale)} {num(-10*scale)} {num(15*scale)} {num(-8*scale)}',
        colour,
        INK,
        2.6,
    )


def moss(svg, x, y, w, colour=MOSS):
    svg.path(
        f'M{x} {y}q{num(w*.08)} -11 {num(w*.25)} -8q{num(w*.12)} -9 {num(w*.3)} -3q{num(w*.14)} -6 {num(w*.25)} 2q{num(w*.14)} 0 {num(w*.2)} 9q{num(-w*.12)} 9 {num(-w*.25)} 1q{num(-w*.1)} 16 {num(-w*.22)} 1q{num(-w*.12)} 8 {num(-w*.22)} 0q{num(-w*.16)} 6 {num(-w*.31)} -2Z',
        colour,
        INK,
        2.8,
    )


def bell(svg, x, y, scale=1):
    svg.form(
        f'M{num(x)} {num(y-10*scale)}C{num(x+9*scale)} {num(y-8*scale)} {num(x+6*scale)} {num(y+2*scale)} {num(x+12*scale)} {num(y+8*scale)}L{num(x+5*scale)} {num(y+6*scale)}L{num(x)} {num(y+11*scale)}L{num(x-5*scale)} {num(y+6*scale)}L{num(x-12*scale)} {num(y+8*scale)}C{num(x-6*scale)} {num(y+2*scale)} {num(x-9*scale)} {num(y-8*scale)} {num(x)} {num(y-10*scale)}Z',
        BELL,
        2,
        1.5,
        3.2,
    )


def maple(svg, x, y, scale=1, colour=FLAME, t=0):
    p = [(r * math.sin(a * math.tau / 10 + t), -r * math.cos(a * math.tau / 10 + t)) for a, r in enumerate((17, 7, 15, 6, 12, 5, 12, 6, 15, 7))]
    svg.path(polygon(*[v for a, b in p for v in (x + a * scale, y + b * scale)]), colour, INK, 2.8)
    svg.path(polyline(x, y - 9 * scale, x, y + 9 * scale), 'none', mix(colour, INK, 0.4), 2, 0.8)


def crescent(svg, x, y, r, colour, ink=4):
    svg.form(
        f'M{num(x+r*.3)} {num(y-r)}A{num(r)} {num(r)} 0 1 0 {num(x+r)} {num(y+r*.3)}A{num(r*.86)} {num(r*.86)} 0 0 1 {num(x+r*.3)} {num(y-r)}Z',
        colour,
        r * 0.14,
        r * 0.1,
        ink,
    )


def gourd(svg, x, y, scale, lit=0):
    """a pumpkin with its foot at y; lit: with a face"""
    svg.form(
        ellipse(x, y - 20 * scale, 32 * scale, 21 * scale),
        '#D9762E',
        8 * scale,
        4 * scale,
        5,
        inside=lambda svg: [
            svg.path(f'M{num(x+u*scale)} {num(y-44*scale)}q{num(u*.7*scale)} {num(24*scale)} 0 {num(46*scale)}', 'none', '#8A3A2A', 3, 0.6)
            for u in (-17, -6, 6, 17)
        ],
    )
    if lit:
        svg.path(
            polygon(x - 18 * scale, y - 20 * scale, x - 10 * scale, y - 32 * scale, x - 4 * scale, y - 20 * scale)
            + polygon(x + 4 * scale, y - 20 * scale, x + 10 * scale, y - 32 * scale, x + 18 * scale, y - 20 * scale)
            + f'M{num(x-17*scale)} {num(y-14*scale)}L{num(x-8*scale)} {num(y-10*scale)}L{num(x)} {num(y-14*scale)}L{num(x+8*scale)} {num(y-10*scale)}L{num(x+17*scale)} {num(y-14*scale)}C{num(x+10*scale)} {num(y-1*scale)} {num(x-10*scale)} {num(y-1*scale)} {num(x-17*scale)} {num(y-14*scale)}Z',
            '#FFD65A',
            '#7A2E24',
            3,
        )
    else:
        svg.form(
            f'M{num(x-4*scale)} {num(y-38*scale)}L{num(x-8*scale)} {num(y-52*scale)}L{num(x+2*scale)} {num(y-53*scale)}L{num(x+5*scale)} {num(y-38*scale)}Z',
            '#6C8F4A',
            2,
            1,
            4,
        )


# ---- doors: the origin is the door's position -----------------------------------------------------------------
# bars, their light tips, bands across, studs, lock; how the bars end
DOORS = dict(
    Castle=('#7F8CAA', '#DCE8F5', '#4C4769', GOLD, GOLD, 'spear'),
    Deep=(BRONZE, '#CFE6C8', '#41544E', '#D8C48A', '#B9A77E', 'hook'),
    Royal=(WINE, GILT, GILT, '#FFE9B0', '#F6C750', 'lily'),
    Garden=('#D3C2A0', '#F6EBCF', '#8F5C36', '#F2E2C0', '#D98A4A', 'picket'),
    Moon=(SILVER, '#EAF4FF', '#56709C', '#EAF4FF', NIGHT, 'moon'),
    Autumn=('#8A5644', '#C98A5C', '#5E3C3A', AMBER, '#C8783A', 'branch'),
    Tavern=('#8A5634', '#C98F55', '#56607A', GOLD, GOLD, 'spear'),
)


def bar(svg, x, y, h, bar, tip, end):
    if end == 'picket':
        svg.form(f'M{x-13} {y}V{y-h+20}C{x-13} {y-h+2} {x+13} {y-h+2} {x+13} {y-h+20}V{y}Z', bar, 5, 3, 5)
        return
    if end == 'branch':  # no two stakes are alike
        u, v = [(4, -5), (-5, 3), (3, 5), (-3, -4)][int(x / 31) % 4]
        svg.form(
            f'M{x-10} {y}L{num(x-9+u)} {num(y-h*.5)}L{num(x-9+v)} {y-h+12}L{num(x+v)} {y-h-4}L{num(x+8+v)} {y-h+14}L{num(x+10+u)} {num(y-h*.5)}L{x+10} {y}Z',
            bar,
            5,
            3,
            5,
        )
        return
    top = y - h + (0 if end == 'spear' else 22)
    if end == 'spear':
        svg.form(f'M{x-11} {y}V{top+16}L{x} {top}L{x+11} {top+16}V{y}Z', bar, 5, 3, 5)
        svg.path(f'M{x-7} {top+19}L{x} {top+6}L{x+7} {top+19}Z', tip)
        return
    svg.form(f'M{x-8} {y}V{top}H{x+8}V{y}Z', bar, 4, 3, 5)
    if end == 'lily':
        svg.form(
            f'M{x} {top-24}C{x+9} {top-14} {x+6} {top-6} {x+5} {top-2}C{x+9} {top-12} {x+19} {top-10} {x+16} {top}C{x+14} {top+7} {x+6} {top+6} {x+5} {top+10}H{x-5}C{x-6} {top+6} {x-14} {top+7} {x-16} {top}C{x-19} {top-10} {x-9} {top-12} {x-5} {top-2}C{x-6} {top-6} {x-9} {top-14} {x} {top-24}Z',
            tip,
            3,
            2,
            4,
        )
    elif end == 'moon':
        svg.form(ellipse(x, top - 6, 10.5), tip, 3, 2, 4.5)
    else:
        svg.form(
            f'M{x-8} {top+8}V{top-6}C{x-8} {top-22} {x+14} {top-24} {x+15} {top-8}L{x+5} {top-7}C{x+3} {top-12} {x+7} {top-8} {x+8} {top+8}Z',
            tip,
            3,
            2,
            4.5,
        )


def home(look):
    return look + '/' if look in SEASONS else ''


def door(look):
    main, tip, band, stud, lock, end = DOORS[look]
    for side, h in (('Top', 168), ('Bottom', 104)):
        up = h + (44 if look in POSTS else 24)
        svg = Svg(f'props/{home(look)}Exit_{look}_{side}.svg', (-24, -up, 304, up + 32), footprint='2 1')
        svg.path('M-8 -6H264V16H-8Z', SHADE, opacity=0.4)
        for i in range(8):
            bar(
                svg,
                18 + i * 31.4,
                6,
                h
                + dict(hook=(0, -10, 0), moon=(-26, -14, -4, 0, 0, -4, -14, -26), branch=(0, -16, 2, -8)).get(end, (0,))[
                    i % dict(hook=3, moon=8, branch=4).get(end, 1)
                ],
                main,
                tip,
                end,
            )
        bands = (-44, -118) if side == 'Top' else (-38,)
        for y in bands:
            svg.form(f'M-6 {y-9}H262V{y+9}H-6Z', band, 4, 2.4, 5)
            [svg.path(ellipse(18 + i * 31.4, y, 4), stud, INK, 2.6) for i in range(8)]
        if side == 'Top':
            plate(svg, 128, -44, lock, end)
        grow(svg, end, [(x, y) for y in bands for x in (8, 62, 196, 240)], h)
        if look in POSTS:
            [post(svg, x, 8, h + 6, look) for x in (-2, 258)]
        svg.save()
    side_door(look, main, tip, band, stud, lock, end)


POSTS = dict(Garden=(STONE_MID, '#8C9496'), Moon=('#6A7494', '#9AA6C6'), Autumn=('#7A6C6C', '#A2948C'))  # a garden's gate hangs between two of stone


def post(svg, x, y, h, look):
    colour, top = POSTS[look]
    svg.form(
        f'M{x-15} {y}V{y-h+14}H{x+15}V{y}Z',
        colour,
        6,
        3,
        5,
        inside=lambda svg: svg.path(f'M{x-20} {num(y-h*.36)}H{x+20}M{x-20} {num(y-h*.68)}H{x+20}', 'none', mix(colour, INK, 0.45), 3, 0.7),
    )
    svg.form(f'M{x-20} {y-h+16}V{y-h+2}H{x+20}V{y-h+16}Z', top, 4, 2.5, 5)
    y -= h - 2
    if look == 'Garden':
        svg.form(ellipse(x, y - 11, 13), top, 4, 2.5, 5)
        leaf(svg, x - 10, y + 28, 0.9)
        blossom(svg, x + 5, y + 26, ROSE, 1.05)
    elif look == 'Moon':
        crescent(svg, x - 1, y - 14, 15, '#EAF4FF')
        bell(svg, x + 5, y + 30, 0.9)
    else:
        gourd(svg, x, y + 2, 0.62)


def plate(svg, x, y, lock, end):
    if end == 'moon':
        svg.form(ellipse(x, y, 33), lock, 7, 4, 5.5)
        crescent(svg, x - 3, y + 1, 18, '#EAF4FF')
        [svg.path(ellipse(x + a, y + b, 2.6), '#EAF4FF') for a, b in ((14, -14), (20, 4), (8, -24))]
        return
    if end == 'branch':  # an acorn
        svg.form(
            f'M{num(x-20)} {num(y-8)}C{num(x-20)} {num(y+16)} {num(x-7)} {num(y+24)} {num(x)} {num(y+32)}C{num(x+7)} {num(y+24)} {num(x+20)} {num(y+16)} {num(x+20)} {num(y-8)}Z',
            AMBER,
            6,
            3,
            5.5,
        )
        svg.form(f'M{num(x-27)} {num(y-6)}C{num(x-26)} {num(y-32)} {num(x+26)} {num(y-32)} {num(x+27)} {num(y-6)}Z', '#7A4A3A', 5, 3, 5.5)
        svg.line(f'M{num(x)} {num(y-26)}L{num(x+5)} {num(y-38)}', 8)
        svg.path(ellipse(x, y + 3, 5) + f'M{num(x-2.5)} {num(y+4)}H{num(x+2.5)}L{num(x+4)} {num(y+17)}H{num(x-4)}Z', INK)
        return
    if end == 'hook':
        skull(svg, x, y + 20, 1.5)
        return
    svg.form(
        f'M{num(x-24)} {num(y-22)}H{num(x+24)}V{num(y+14)}C{num(x+24)} {num(y+32)} {num(x-24)} {num(y+32)} {num(x-24)} {num(y+14)}Z', lock, 6, 3, 5.5
    )
    svg.path(ellipse(x, y - 2, 6.5) + f'M{num(x-3)} {num(y)}H{num(x+3)}L{num(x+5)} {num(y+16)}H{num(x-5)}Z', INK)
    if end == 'lily':
        svg.form(
            f'M{num(x-20)} {num(y-22)}L{num(x-26)} {num(y-44)}L{num(x-10)} {num(y-34)}L{num(x)} {num(y-50)}L{num(x+10)} {num(y-34)}L{num(x+26)} {num(y-44)}L{num(x+20)} {num(y-22)}Z',
            '#F6C750',
            3,
            2,
            4.5,
        )


def grow(svg, end, places, h):
    """ivy and roses in the garden, moss in the deep castle"""
    for i, (x, y) in enumerate(places):
        if end == 'picket':
            leaf(svg, x, y - 6, 1, LEAF)
            leaf(svg, x + 16, y + 12, 0.9, LEAF_DARK)
            leaf(svg, x - 6, y + 16, 0.8, LEAF)
            blossom(svg, x + 12, y - 4, (ROSE, CREAM)[i % 2], 1.15)
        elif end == 'hook' and i % 4 in (0, 3):
            moss(svg, x - 12, y - 4, 42)
        elif end == 'moon':
            leaf(svg, x - 6, y - 4, 0.9, BLUE)
            leaf(svg, x + 10, y + 12, 0.8, '#477A96')
            bell(svg, x + 2, y + 14, 0.95 if i % 2 else 1.15)
        elif end == 'branch':
            maple(svg, x - 6, y + 4, 0.95, (FLAME, AMBER, RUST)[i % 3], i)
            maple(svg, x + 14, y - 8, 0.8, (AMBER, RUST, FLAME)[i % 3], i * 2)


def side_door(look, main, tip, band, stud, lock, end):
    """The same bars at an angle: their feet stand on the near side of the wall, their tips lean over to the far one."""
    svg = Svg(f'props/{home(look)}Exit_{look}_Side.svg', (-64, -370, 128, 460), footprint='1 2')
    svg.path('M-34 -252H30V66H-34Z', SHADE, opacity=0.5)
    feet = [-200 + i * 62.5 for i in range(5)]

    def spot(foot, t):
        return -38 + 76 * t, foot - 84 * t

    def beam(t):
        (x, y), (_, z) = spot(feet[0], t), spot(feet[-1], t)
        svg.form(round_rect(x - 6.5, y - 20, 13, z - y + 40, 5), band, 3, 2.4, 4.6)
        for f in feet:
            svg.path(ellipse(x, spot(f, t)[1], 3.6), stud, INK, 2.4)

    for f in feet:
        (a, b), (c, d) = spot(f, 0), spot(f, 1)
        svg.form(
            f'M{num(a-12)} {num(b-12)}L{num(c-22)} {num(d+6)}L{num(c+5)} {num(d-10)}L{num(c-1)} {num(d+27)}L{num(a+10)} {num(b+11)}Z',
            mix(main, tip, 0.3),
            6,
            4,
            5.5,
        )
        if end == 'lily':
            svg.form(ellipse(c, d + 4, 11), tip, 3, 2, 4.5)
        else:
            svg.path(
                f'M{num(c-13)} {num(d+8)}L{num(c+1)} {num(d-2)}L{num(c-3)} {num(d+17)}Z',
                tip if end != 'spear' else '#FFFFFF',
                opacity=0.75 if end != 'spear' else 0.5,
            )
    if look in POSTS:
        post(svg, 16, -248, 96, look)
    beam(0.2)
    beam(0.66)
    x, y = spot(-75, 0.43)
    plate(svg, x, y, lock, end)
    grow(svg, end, [(spot(f, t)[0] - 4, spot(f, t)[1]) for f, t in ((feet[0], 0.66), (feet[1], 0.2), (feet[3], 0.66), (feet[4], 0.2))], 0)
    if look in POSTS:
        post(svg, -20, 68, 92, look)
    svg.save()


# ---- what stands in the wall around a door, also while it is open: piers at both ends of the wall, a worn sill between them
from collections import namedtuple

Frame = namedtuple('Frame', 'cap pier sill ring')
FRAMES = dict(
    Castle=Frame('#D2D6EC', '#9EA5CE', '#7F7699', '#FFD65A'),
    Deep=Frame('#C2D8CE', '#8CA8A0', '#788488', '#F0E0A8'),
    Royal=Frame('#F0D49A', '#C08C7C', '#8E7A8C', '#FFE27A'),
    Tavern=Frame('#E0A878', '#B07848', '#A8785A', '#FFD65A'),
)
FRAME_SIDES = dict(  # view box, footprint, the sill's x, y, w, h, and the piers' x, foot, height
    Top=((-72, -212, 400, 250), '2 1', (0, -22, 256, 40), ((-28, 8, 190), (284, 8, 190))),
    Bottom=((-72, -76, 400, 130), '2 1', (0, -22, 256, 40), ((-28, 22, 58), (284, 22, 58))),
    Side=((-48, -456, 96, 570), '1 2', (-24, -250, 48, 314), ((0, -246, 190), (0, 104, 50))),
)


def frames():
    for look in DOORS:
        for side, (view_box, footprint, floor, piers) in FRAME_SIDES.items():
            svg = Svg(f'props/{home(look)}Frame_{look}_{side}.svg', view_box, footprint=footprint)
            if look in FRAMES:
                sill(svg, *floor, FRAMES[look].sill)
            for x, y, h in piers:
                if look in FRAMES:
                    pier(svg, x, y, 64, h, FRAMES[look])
                else:
                    post(svg, x, y, min(h, 98), look)
            svg.save()


def pier(svg, x, y, w, h, frame):
    """its foot at y; a low one is seen from above, on the near wall"""
    left, right = x - w / 2, x + w / 2
    joints = [f'M{num(left)} {num(y-up)}H{num(right)}' for up in range(44, int(h) - 20, 44)]

    def draw_joints(svg):
        for d in joints:
            svg.path(d, 'none', mix(frame.pier, INK, 0.45), 3, 0.7)

    svg.form(f'M{num(left+4)} {num(y)}V{num(y-h+14)}H{num(right-4)}V{num(y)}Z', frame.pier, 8, 3, 5, inside=draw_joints)
    if h > 90:
        svg.form(round_rect(left - 2, y - 16, w + 4, 16, 4), frame.pier, 4, 2.4, 5)
        svg.form(round_rect(left + 1, y - h * 0.6, w - 2, 18, 5), frame.ring, 5, 3, 4.5)
    svg.form(round_rect(left - 7, y - h, w + 14, 27, 7), frame.cap, 7, 4, 5)


def sill(svg, x, y, w, h, colour):
    """flat stones that many feet have worn, and the holes in which the bars stand"""
    lying = w > h
    for i in range(4):
        left, top, width, height = (x + i * w / 4, y, w / 4, h) if lying else (x, y + i * h / 4, w, h / 4)
        svg.path(round_rect(left + 1.5, top + 1.5, width - 3, height - 3, 8), colour, mix(colour, INK, 0.62), 3.4)
        svg.path(f'M{num(left+9)} {num(top+7)}H{num(left+width-10)}', 'none', mix(colour, '#FFFFFF', 0.3), 3, 0.5)
    holes = (
        [ellipse(18 + i * 31.4, y + h / 2, 7, 5) for i in range(8)] if lying else [ellipse(x + w / 2, y + 34 + i * 62.5, 6, 7.5) for i in range(5)]
    )
    for hole in holes:
        svg.path(hole, mix(colour, INK, 0.72))


# ---- lamps: the flame that the game puts into them begins at y -49 (bowls) and -45 (torches) ------------------------
def bowls():
    for look, colour, c2 in (('Castle', IRON, IRON_DARK), ('Tavern', '#C98F55', WOOD_DARK)):
        svg = prop('FireBowl' + look, height=150, light='fire 0 -70')
        shadow(svg, 0, 38, 40, 12)
        svg.form('M-8 -26H8L14 30H-14Z', c2, 5, 2, 5)
        svg.form('M-28 28H28L34 42H-34Z', colour, 5, 3, 5)
        svg.form('M-44 -56C-30 -48 30 -48 44 -56C44 -34 26 -20 0 -20C-26 -20 -44 -34 -44 -56Z', colour, 9, 4, 5.5)
        svg.path('M-36 -46C-20 -40 20 -40 36 -46', 'none', '#FFC93F', 4, 0.8)
        svg.form(ellipse(0, -34, 7), GOLD, 3, 2, 4)
        svg.save()
    svg = prop('FireBowlDeep', height=150, light='fire 0 -70')
    shadow(svg, 0, 40, 46, 13)  # stones piled up, an old bronze bowl on them
    for x, y, w, h, colour in ((-34, 42, 68, 24, '#5F7274'), (-24, 18, 50, 20, '#71868A'), (-19, -2, 38, 20, '#64787C')):
        svg.form(round_rect(x, y - h, w, h, 6), colour, 5, 3, 5)
    svg.form('M-44 -56C-30 -48 30 -48 44 -56C42 -36 30 -20 0 -20C-30 -20 -42 -36 -44 -56Z', BRONZE, 9, 4, 5.5)
    svg.line('M-30 -40C-12 -32 12 -32 30 -40', 3.5, BRONZE_DARK)
    skull(svg, -1, -18, 0.62)
    moss(svg, -38, 18, 34)
    moss(svg, 8, 42, 30)
    svg.save()
    svg = prop('FireBowlRoyal', height=150, light='fire 0 -70')
    shadow(svg, 0, 40, 42, 12)  # three lion's feet, a knot, a wide golden dish
    for x, b in ((-30, -1), (30, 1)):
        svg.form(
            f'M{x} 42H{x-16*b}C{x-18*b} 24 {x-26*b} 16 {x-30*b} 8L{x-22*b} 0C{x-10*b} 6 {x+4*b} 24 {x+6*b} 34C{x+8*b} 38 {x+6*b} 42 {x} 42Z',
            GILT,
            5,
            3,
            5,
        )
    svg.form('M-8 -24H8L6 10H-6Z', WINE, 3, 2, 5)
    svg.form(ellipse(0, 2, 14, 12), GILT, 5, 3, 5)
    svg.form(ellipse(0, 2, 6, 5.5), '#E0485A', 2, 1.5, 3.4)
    svg.form('M-50 -58C-30 -50 30 -50 50 -58C48 -38 24 -20 0 -20C-24 -20 -48 -38 -50 -58Z', GILT, 9, 4, 5.5)
    for x in (-26, 0, 26):
        svg.form(polygon(x, -46 + abs(x) * -0.06, x + 7, -38, x, -29 - abs(x) * 0.08, x - 7, -38), '#E0485A', 2, 1.5, 3.4)
    svg.save()
    svg = prop('FireBowlGarden', height=150, light='fire 0 -70')
    shadow(svg, 0, 40, 48, 14)  # an iron basket on three branches, with ivy
    svg.line('M0 -22L6 30', 15)
    svg.line('M0 -22L6 30', 8, WOOD_DARK)
    for d in ('M20 -26L-34 38', 'M-20 -26L36 38'):
        svg.line(d, 16)
        svg.line(d, 9, WOOD)
    svg.form('M-42 -56C-30 -50 30 -50 42 -56L26 -18H-26Z', '#3A3550', 0, 0, 5)
    svg.form('M-30 -46L-10 -52L28 -38L24 -30Z', WOOD_MID, 3, 2, 4)
    svg.line('M-27 -50L-17 -20M0 -48V-20M27 -50L17 -20', 9)
    svg.line('M-27 -50L-17 -20M0 -48V-20M27 -50L17 -20', 4.5, IRON)
    svg.line('M-43 -55C-28 -48 28 -48 43 -55M-25 -19H25', 10)
    svg.line('M-43 -55C-28 -48 28 -48 43 -55M-25 -19H25', 5, IRON)
    for x, y, scale, colour in ((-28, 30, 0.9, LEAF), (-16, 14, 0.8, LEAF_DARK), (-4, 0, 0.9, LEAF), (26, 26, 0.85, LEAF_DARK)):
        leaf(svg, x, y, scale, colour)
    blossom(svg, -22, 20, ROSE, 1.1)
    blossom(svg, 4, -6, CREAM, 0.95)
    tuft(svg, -40, 44, '#8FC07A')
    tuft(svg, 42, 45, '#8FC07A')
    svg.save()
    svg = prop('Moon/FireBowlMoon', height=150, light='fire 0 -70')
    shadow(svg, 0, 40, 44, 13)  # a crescent of pale stone on a slender foot
    svg.form('M-24 26H24L32 43H-32Z', '#6A7494', 4, 2.5, 5)
    svg.form('M-8 -12H8L13 28H-13Z', '#7E88AA', 5, 3, 5)
    svg.form('M-50 -66C-44 -46 -22 -40 0 -40C22 -40 44 -46 50 -66C54 -34 30 -6 0 -6C-30 -6 -54 -34 -50 -66Z', '#C6D2EA', 9, 4, 5.5)
    svg.path(ellipse(-18, -28, 3) + ellipse(0, -23, 3.6) + ellipse(18, -28, 3), NIGHT)
    svg.path('M-14 34C-2 22 -10 8 4 0', 'none', INK, 7)
    svg.path('M-14 34C-2 22 -10 8 4 0', 'none', '#477A96', 3.4)
    leaf(svg, -12, 26, 0.8, BLUE)
    leaf(svg, 0, 8, 0.75, BLUE)
    bell(svg, -20, 34, 1)
    bell(svg, 10, 10, 0.85)
    tuft(svg, -38, 44, '#8FB4CC')
    tuft(svg, 38, 45, '#8FB4CC')
    svg.save()
    svg = prop('Autumn/FireBowlAutumn', height=150, light='fire 0 -70')
    shadow(svg, 0, 40, 46, 14)  # a hollow pumpkin on a stump
    svg.form('M-30 10C-28 26 -32 32 -40 40C-26 46 -18 38 -6 45C6 38 18 46 40 40C32 32 28 26 30 10Z', WOOD_MID, 7, 3, 5.5)
    svg.line('M-12 20V34M10 20V36', 3.4, WOOD_DARK)
    gourd(svg, 0, 16, 1.42, 1)
    svg.path(ellipse(0, -40, 27, 8), '#5A2420', INK, 4.5)
    svg.path(ellipse(0, -38, 20, 5), '#FFB84A')
    maple(svg, -34, 36, 0.9, RUST, 0.5)
    maple(svg, 34, 40, 0.8, AMBER, 2)
    svg.save()


def torches():
    for look, colour in (('Castle', IRON_DARK), ('Tavern', WOOD_DARK)):
        svg = prop('Torch' + look, height=128, light='fire 0 -62')
        svg.form('M-12 -44H12L7 14H-7Z', WOOD_MID, 5, 2, 5)
        svg.form('M-19 -48H19L14 -30H-14Z', colour, 4, 2.5, 5)
        svg.form('M-15 -4H15V8H-15Z', colour, 3, 2, 4.5)
        svg.form('M-6 8H6V22H-6Z', colour, 2, 1, 4.5)
        svg.save()
    svg = prop('TorchDeep', height=128, light='fire 0 -62')
    svg.form('M-10 -2H10L4 30H-4Z', BRONZE_DARK, 3, 2, 4.5)
    skull(svg, -1, 2, 1.05)
    svg.form('M-24 -50C-10 -44 10 -44 24 -50C22 -34 12 -26 0 -26C-12 -26 -22 -34 -24 -50Z', BRONZE, 5, 3, 5)
    moss(svg, -10, 28, 24)
    svg.save()
    svg = prop('TorchRoyal', height=128, light='fire 0 -62')
    svg.form('M0 -10L22 12L0 38L-22 12Z', WINE, 4, 2.5, 5)
    svg.form(ellipse(0, 12, 8), '#F6C750', 3, 2, 4)
    svg.line('M0 12C-30 10 -34 -16 -14 -22M0 12C30 10 34 -16 14 -22', 11)
    svg.line('M0 12C-30 10 -34 -16 -14 -22M0 12C30 10 34 -16 14 -22', 5.5, GILT)
    svg.form('M-26 -50C-10 -44 10 -44 26 -50C24 -32 12 -20 0 -20C-12 -20 -24 -32 -26 -50Z', GILT, 5, 3, 5)
    svg.save()
    svg = prop('TorchGarden', height=128, light='fire 0 -62')
    svg.line('M-4 34C6 16 -6 0 0 -28', 16)
    svg.line('M-4 34C6 16 -6 0 0 -28', 8.5, WOOD)
    svg.form('M-22 -52C-8 -46 8 -46 22 -52L13 -24H-13Z', IRON_DARK, 4, 2.5, 5)
    svg.line('M-8 -46L-5 -26M8 -46L5 -26', 3, '#3A4260')
    for x, y, scale, colour in ((4, 22, 0.85, LEAF), (-6, 6, 0.8, LEAF_DARK), (8, -6, 0.75, LEAF)):
        leaf(svg, x, y, scale, colour)
    blossom(svg, -8, 16, ROSE, 1)
    svg.save()
    svg = prop('Moon/TorchMoon', height=128, light='fire 0 -62')
    svg.form('M-8 -30H8L4 28H-4Z', '#56709C', 3, 2, 4.5)
    svg.form('M-28 -56C-22 -40 22 -40 28 -56C30 -32 16 -18 0 -18C-16 -18 -30 -32 -28 -56Z', SILVER, 5, 3, 5)
    svg.form(ellipse(0, 4, 12), NIGHT, 3, 2, 4.5)
    crescent(svg, -1, 4, 7, '#EAF4FF', 2.6)
    leaf(svg, 4, 24, 0.7, BLUE)
    bell(svg, -7, 26, 0.8)
    svg.save()
    svg = prop('Autumn/TorchAutumn', height=128, light='fire 0 -62')
    [svg.line(d, 12) or svg.line(d, 6.5, colour) for d, colour in (('M-12 32L8 -30', WOOD_DARK), ('M12 32L-8 -30', WOOD_MID), ('M0 36V-30', WOOD))]
    svg.form('M-17 -8H17V8H-17Z', '#C8503C', 4, 2.5, 4.8)
    svg.form('M-22 -50H22L15 -26H-15Z', '#5E3C3A', 4, 2.5, 5)
    maple(svg, -14, 14, 0.8, AMBER, 1)
    maple(svg, 14, 10, 0.75, FLAME, 3)
    svg.save()


# ---- on the walls ---------------------------------------------------------------------------------------------
def hangings():
    svg = prop('Banner', height=190)
    svg.form('M-40 -150H40V-138H-40Z', WOOD, 3, 2, 5)
    svg.form('M-32 -140H32V-36L0 -60L-32 -36Z', '#B8323F', 8, 4, 5.5, inside=lambda svg: svg.path('M-32 -130V-34L0 -58L32 -34V-130', 'none', GOLD, 7))
    svg.form('M0 -122L14 -100L0 -78L-14 -100Z', GOLD, 4, 2.5, 4.5)
    svg.save()
    svg = prop('Banner_Deep', height=190)
    svg.form('M-42 -150H36L42 -138H-40Z', BRONZE_DARK, 3, 2, 5)  # torn and overgrown, with an eye that has faded
    svg.form(
        'M-32 -140H32V-70L24 -58L20 -74L10 -38L0 -56L-8 -30L-16 -60L-24 -44L-32 -66Z',
        '#4F7C66',
        8,
        4,
        5.5,
        inside=lambda svg: svg.path('M-24 -140V-50M24 -140V-50', 'none', '#9FBF98', 4, 0.7),
    )
    svg.form('M-20 -102C-10 -116 10 -116 20 -102C10 -88 -10 -88 -20 -102Z', '#D6E2BE', 3, 2, 4.2)
    svg.path(ellipse(0, -102, 6.5), '#2A3A38')
    svg.line('M14 -134L18 -120M-20 -84L-14 -74', 3)
    moss(svg, -40, -142, 36)
    svg.save()
    svg = prop('Banner_Royal', height=190)
    svg.form('M-42 -150H42V-138H-42Z', GILT, 3, 2, 5)
    [svg.form(ellipse(x, -144, 8), '#F6C750', 3, 2, 4.5) for x in (-44, 44)]
    svg.form('M-32 -140H32V-52L0 -34L-32 -52Z', '#5A3A86', 8, 4, 5.5, inside=lambda svg: svg.path('M-32 -130V-50L0 -32L32 -50V-130', 'none', GILT, 7))
    svg.form('M-17 -84L-21 -112L-9 -102L0 -118L9 -102L21 -112L17 -84Z', '#F6C750', 4, 2.5, 4.5)
    svg.path(ellipse(0, -93, 4), '#E0485A', INK, 2.4)
    [svg.form(f'M{x-4} {y}H{x+4}V{y+14}H{x-4}Z', '#F6C750', 2, 1, 3.6) for x, y in ((-26, -48), (0, -34), (26, -48))]
    svg.save()

    def window(name, frame, sill, top, bottom):
        svg = prop(name, height=190)
        svg.form('M-34 -40V-108C-34 -150 34 -150 34 -108V-40Z', frame, 6, 3, 5)
        svg.path('M-20 -50V-106C-20 -132 20 -132 20 -106V-50Z', svg.linear('night', top, 1, bottom, 1), INK, 4)
        return svg, lambda: (svg.form('M-40 -46H40V-34H-40Z', sill, 3, 2, 5), svg.save())

    svg, end = window('Wall_window_Deep', '#71868A', '#86A09C', '#C8F0B8', '#3F8A6A')
    svg.line('M0 -126V-92L-6 -74M-20 -88H6', 7)
    svg.line('M0 -126V-92L-6 -74M-20 -88H6', 2.5, IRON_DARK)
    vine = 'M32 -36C22 -62 34 -84 24 -112C20 -128 4 -136 -10 -138'
    svg.line(vine, 7.5)
    svg.line(vine, 3.5, '#5E8F50')
    [leaf(svg, x, y, 0.7, (LEAF, LEAF_DARK)[k % 2]) for k, (x, y) in enumerate(((30, -54), (26, -76), (28, -98), (16, -122), (-4, -136)))]
    end()
    svg, end = window('Wall_window_Royal', '#A98A6E', '#C2A06A', '#FFD890', '#E07A4A')
    svg.path('M-20 -50V-88H0V-50ZM0 -88V-128C12 -126 20 -118 20 -106V-88Z', '#B8425A', opacity=0.85)
    svg.form(polygon(0, -108, 13, -88, 0, -68, -13, -88), '#7FC8E8', 2, 2, 4)
    svg.line('M0 -126V-108M0 -68V-50M-20 -88H-13M13 -88H20', 5)
    end()
    svg = prop('Wall_spout', height=190)  # a stone lion that spits water into a shell
    svg.form('M-30 -8C-26 14 26 14 30 -8Z', '#7E8A92', 4, 2.5, 5)
    svg.path(ellipse(0, -10, 28, 6), '#5C9CB4', INK, 4)
    svg.line('M0 -56C2 -40 0 -24 0 -12', 9, '#2E5F78')
    svg.line('M0 -56C2 -40 0 -24 0 -12', 5.5, '#A8DCEA')
    svg.form(''.join(ellipse(28 * math.cos(a), -80 + 28 * math.sin(a), 13) for a in [i * 0.785 for i in range(8)]), '#8C9088', 5, 3, 5)
    svg.form(ellipse(0, -78, 25, 24), '#A4A89E', 6, 3, 5)
    svg.path(ellipse(-9, -84, 3.6, 4.4) + ellipse(10, -84, 3.6, 4.4), INK)
    svg.form('M-6 -76H7L4 -69H-3Z', '#7E8A92', 1, 1, 3.4)
    svg.path(ellipse(0, -60, 7, 5.5), '#2A2438', INK, 3)
    moss(svg, -34, -104, 30, '#7FB35A')
    svg.save()
    svg = prop('Wall_birdhouse', height=190)
    svg.line('M0 -40V4', 13)
    svg.line('M0 -40V4', 6.5, WOOD_MID)
    svg.form('M-24 -96H24V-40H-24Z', '#D9B48A', 6, 3, 5)
    svg.form('M-38 -88L0 -128L38 -88L28 -82L0 -110L-28 -82Z', '#C8586A', 4, 2.5, 5)
    svg.path(ellipse(0, -74, 10), '#3A2438', INK, 4)
    svg.line('M0 -54H14', 6.5)
    svg.form(ellipse(13, -62, 9, 8), '#5C9BC9', 3, 2, 3.8)
    svg.form('M20 -64L28 -61L20 -58Z', GOLD, 0, 0, 3)
    svg.path(ellipse(15, -65, 1.8), INK)
    leaf(svg, -20, -4, 0.9, LEAF)
    leaf(svg, 16, 0, 0.8, LEAF_DARK)
    svg.save()
    svg = prop('Moon/Wall_birdhouse', height=190)
    svg.form('M-38 -150H38V-139H-38Z', SILVER, 3, 2, 4.8)
    svg.form(
        'M-31 -141H31V-40L0 -14L-31 -40Z', NIGHT, 8, 4, 5.5, inside=lambda svg: svg.path('M-31 -130V-41L0 -15L31 -41V-130', 'none', SILVER, 6)
    )  # a banner with the moon and its light on water
    crescent(svg, -2, -98, 19, '#EAF4FF')
    [svg.path(f'M{x-5} {y}L{x} {y-7}L{x+5} {y}L{x} {y+7}Z', '#EAF4FF') for x, y in ((14, -120), (18, -78), (-16, -66))]
    svg.line('M-14 -52q7 -5 14 0t14 0M-8 -42q5 -4 9 0t8 0', 3.4, SILVER)
    svg.save()
    svg = prop('Autumn/Wall_birdhouse', height=190)
    svg.line('M0 -140V-114', 7)
    svg.line('M0 -140V-114', 3, '#C8503C')  # a wreath of the harvest
    svg.path(ellipse(0, -78, 32), 'none', INK, 26)
    svg.path(ellipse(0, -78, 32), 'none', '#8A5644', 16)
    for i in range(11):
        a = i * math.tau / 11
        maple(svg, 32 * math.sin(a), -78 - 32 * math.cos(a), 1.02, (FLAME, AMBER, RUST)[i % 3], a)
    svg.form('M-4 -44L-26 -14L-12 -16L-8 -4L2 -40L12 -4L16 -16L28 -14L6 -44Z', '#C8503C', 4, 2.5, 4.6)
    svg.form(ellipse(0, -46, 9, 8), '#E0705A', 3, 2, 4.2)
    svg.save()
    for look, colour, vine, put in (
        ('Moon', '#7A8CB4', '#477A96', lambda svg, x, y, scale: bell(svg, x, y, scale * 1.1)),
        ('Autumn', '#8A5644', '#7A5A3A', lambda svg, x, y, scale: maple(svg, x, y, scale * 0.95, (FLAME, AMBER, RUST)[int(x * 7 + y) % 3], x)),
    ):
        svg = prop(look + '/Trellis', height=190)
        bars = (
            'M0 -140V34M-26 -122V32M26 -122V32M-34 -30H34M-34 -76H34'
            if look == 'Autumn'
            else 'M-34 32V-96C-34 -146 34 -146 34 -96V32M0 -132V34M-34 -20H34M-34 -64H34'
        )  # an arch, and a rack of branches
        svg.line(bars, 11)
        svg.line(bars, 5.5, colour)
        d = 'M-28 32C-42 -4 -6 -20 -18 -56C-28 -86 16 -88 4 -122M24 32C42 4 10 -20 28 -50C36 -72 18 -84 24 -104'
        svg.line(d, 8.5)
        svg.line(d, 4, vine)
        for k, (x, y) in enumerate(
            (
                (-34, 14),
                (-20, -12),
                (-8, -32),
                (-24, -50),
                (-12, -78),
                (8, -88),
                (-2, -112),
                (34, 8),
                (18, -14),
                (32, -38),
                (22, -62),
                (32, -82),
                (18, -100),
                (-26, -96),
            )
        ):
            leaf(svg, x, y, 0.72, BLUE) if look == 'Moon' and k % 2 else put(svg, x, y, 1)
        svg.save()


# ---- the way out ------------------------------------------------------------------------------------------------
def gate():
    svg = prop('ExitGate', 2, 1, height=250, light='portal 64 -90')
    svg.palette = dict(stone=STONE_MID, rim=STONE, line=STONE_DARK, gem='#49D8E8')
    shadow(svg, 64, 44, 110, 14)
    svg.form('M-52 40V-110C-52 -180 0 -222 64 -222C128 -222 180 -180 180 -110V40Z', STONE_MID, 14, 5, 6)
    for a in range(-80, 81, 32):
        r = math.radians(a)
        svg.line(f'M{num(64+math.sin(r)*84)} {num(-112-math.cos(r)*78)}L{num(64+math.sin(r)*112)} {num(-112-math.cos(r)*106)}', 4, STONE_DARK)
    svg.line('M-50 -60H-22M-50 -10H-22M150 -60H178M150 -10H178', 4, STONE_DARK)
    svg.path('M-20 40V-108C-20 -160 16 -192 64 -192C112 -192 148 -160 148 -108V40Z', '#20104A', INK, 5.5)
    with svg.option('lit'):
        svg.path(
            'M-14 36V-108C-14 -156 20 -186 64 -186C108 -186 142 -156 142 -108V36Z',
            svg.radial('portal', [(0, '#F4FFFF', 1), (0.3, '#7DF0FF', 0.95), (0.65, '#5A6BF0', 0.9), (1, '#3A1F8A', 0.85)], 0.5, 0.55, 0.62),
        )
        svg.line('M64 -92C50 -104 74 -128 94 -110C120 -84 86 -40 48 -56C4 -78 22 -146 72 -152', 6, '#FFFFFF', 0.75)
        svg.line('M70 -78C96 -70 116 -110 100 -134M40 -64C30 -40 50 -16 84 -22', 5, '#C9F6FF', 0.6)
    svg.form('M-64 24H192V46H-64Z', STONE, 5, 3, 5.5)
    svg.form('M46 -236H82L76 -196H52Z', STONE, 5, 3, 5)
    svg.form(ellipse(64, -216, 9), '#49D8E8', 3, 2, 4.5)
    arch = [(64 + math.sin(math.radians(a)) * 99, -112 - math.cos(math.radians(a)) * 93) for a in (-88, -66, -46, -28, 28, 46, 66, 88)]
    with svg.option('roses'):  # the garden's
        for k, (x, y) in enumerate(arch + [(-36, -76), (-38, -42), (-36, -8), (164, -60), (166, -20)]):
            leaf(svg, x - 6, y + 10, 1.25, LEAF)
            leaf(svg, x + 12, y - 4, 1.15, LEAF_DARK)
            leaf(svg, x, y - 14, 1, LEAF)
            blossom(svg, x + 2, y + 4, (ROSE, CREAM, ROSE)[k % 3], 1.5 if k % 2 else 1.15)
    with svg.option('skulls'):  # the deep castle's
        for x, k in ((-36, 1.3), (164, 1.3)):
            skull(svg, x, -112, k)
        for x, y, w in ((-58, -30, 34), (150, -66, 40), (96, -204, 44), (-8, -196, 40), (-60, 26, 50), (140, 28, 46)):
            moss(svg, x, y, w)
    with svg.option('crown'):  # the royal halls'
        svg.form('M24 -214L14 -256L42 -240L64 -268L86 -240L114 -256L104 -214Z', '#F6C750', 6, 3, 5.5)
        [svg.form(ellipse(x, y, 6), '#E0485A', 2, 1.5, 3.6) for x, y in ((14, -256), (64, -268), (114, -256), (64, -228))]
        for x in (-36, 164):
            svg.form(f'M{x-14} -100H{x+14}V-20L{x} -32L{x-14} -20Z', '#5A3A86', 4, 2.5, 4.8)
            svg.form(polygon(x, -80, x + 8, -66, x, -52, x - 8, -66), '#F6C750', 2, 1.5, 3.6)
    with svg.option('moons'):  # the gardens of later acts
        for k, (x, y) in enumerate(arch + [(-36, -60), (-36, -14), (164, -40)]):
            leaf(svg, x - 6, y + 10, 1.15, BLUE)
            leaf(svg, x + 12, y - 6, 1.05, '#477A96')
            bell(svg, x + 2, y + 6, 1.5 if k % 2 else 1.2)
        svg.form(ellipse(64, -232, 36), NIGHT, 7, 4, 5.5)
        crescent(svg, 61, -231, 22, '#EAF4FF', 4.6)
        [svg.path(ellipse(x, y, 3), '#EAF4FF') for x, y in ((80, -248), (86, -230))]
    with svg.option('harvest'):
        for k, (x, y) in enumerate(arch + [(-36, -80), (-38, -44), (164, -64), (166, -28)]):
            [
                maple(svg, x + a, y + b, 1.25, (FLAME, AMBER, RUST)[(k + i) % 3], k + i)
                for i, (a, b) in enumerate(((-12, 8), (12, -4), (0, -14), (3, 10)))
            ]
        gourd(svg, 64, -214, 1.1, 1)
        gourd(svg, -52, 46, 1)
        gourd(svg, 182, 47, 0.85)
    svg.save()


if __name__ == '__main__':
    for look in DOORS:
        door(look)
    frames()
    bowls()
    torches()
    hangings()
    gate()
