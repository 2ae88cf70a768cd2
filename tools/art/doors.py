"""The doors of each look: seen from the front in the far and the near wall, at an angle in those beside a room. The way out has a gate."""
import math
from collections import namedtuple
from forge import INK, SHADE, Svg, draw_all, drawing, ellipse, mix, num, polygon, round_rect
from props import GOLD, STONE, STONE_DARK, STONE_MID, prop, shadow, skull
from dressing import (
    AMBER,
    BLUE,
    BRONZE,
    FLAME,
    GILT,
    LEAF,
    LEAF_DARK,
    NIGHT,
    PALE_BLUE,
    RUST,
    SILVER,
    WINE,
    bell,
    crescent,
    gourd,
    home,
    leaf,
    maple,
    moss,
)
from plants import CREAM, ROSE, blossom

Door = namedtuple('Door', 'bars tips bands studs lock kind')  # kind: how the bars end, and what goes with that
DOORS = dict(
    Castle=Door('#7F8CAA', '#DCE8F5', '#4C4769', GOLD, GOLD, 'spear'),
    Deep=Door(BRONZE, '#CFE6C8', '#41544E', '#D8C48A', '#B9A77E', 'hook'),
    Royal=Door(WINE, GILT, GILT, '#FFE9B0', '#F6C750', 'lily'),
    Garden=Door('#D3C2A0', '#F6EBCF', '#8F5C36', '#F2E2C0', '#D98A4A', 'picket'),
    Moon=Door(SILVER, '#EAF4FF', '#56709C', '#EAF4FF', NIGHT, 'moon'),
    Autumn=Door('#8A5644', '#C98A5C', '#5E3C3A', AMBER, '#C8783A', 'branch'),
    Tavern=Door('#8A5634', '#C98F55', '#56607A', GOLD, GOLD, 'spear'),
)
# how much longer each bar is than the door, in turn
LENGTHS = dict(hook=(0, -10, 0), moon=(-26, -14, -4, 0, 0, -4, -14, -26), branch=(0, -16, 2, -8))


# ---- bars, with their foot at y
def bar(svg, x, y, h, door):
    if door.kind == 'picket':
        svg.form(f'M{x-13} {y}V{y-h+20}C{x-13} {y-h+2} {x+13} {y-h+2} {x+13} {y-h+20}V{y}Z', door.bars, 5, 3, 5)
    elif door.kind == 'branch':
        stake(svg, x, y, h, door.bars)
    elif door.kind == 'spear':
        top = y - h
        svg.form(f'M{x-11} {y}V{top+16}L{x} {top}L{x+11} {top+16}V{y}Z', door.bars, 5, 3, 5)
        svg.path(f'M{x-7} {top+19}L{x} {top+6}L{x+7} {top+19}Z', door.tips)
    else:
        top = y - h + 22
        svg.form(f'M{x-8} {y}V{top}H{x+8}V{y}Z', door.bars, 4, 3, 5)
        dict(lily=lily, moon=ball, hook=hook)[door.kind](svg, x, top, door.tips)


def stake(svg, x, y, h, colour):
    """no two are alike"""
    bend, lean = [(4, -5), (-5, 3), (3, 5), (-3, -4)][int(x / 31) % 4]
    middle = num(y - h * 0.5)
    svg.form(
        f'M{x-10} {y}L{num(x-9+bend)} {middle}L{num(x-9+lean)} {y-h+12}L{num(x+lean)} {y-h-4}L{num(x+8+lean)} {y-h+14}L{num(x+10+bend)} {middle}L{x+10} {y}Z',
        colour,
        5,
        3,
        5,
    )


def lily(svg, x, y, colour):
    svg.form(
        f'M{x} {y-24}C{x+9} {y-14} {x+6} {y-6} {x+5} {y-2}C{x+9} {y-12} {x+19} {y-10} {x+16} {y}C{x+14} {y+7} {x+6} {y+6} {x+5} {y+10}'
        f'H{x-5}C{x-6} {y+6} {x-14} {y+7} {x-16} {y}C{x-19} {y-10} {x-9} {y-12} {x-5} {y-2}C{x-6} {y-6} {x-9} {y-14} {x} {y-24}Z',
        colour,
        3,
        2,
        4,
    )


def ball(svg, x, y, colour):
    svg.form(ellipse(x, y - 6, 10.5), colour, 3, 2, 4.5)


def hook(svg, x, y, colour):
    svg.form(f'M{x-8} {y+8}V{y-6}C{x-8} {y-22} {x+14} {y-24} {x+15} {y-8}L{x+5} {y-7}C{x+3} {y-12} {x+7} {y-8} {x+8} {y+8}Z', colour, 3, 2, 4.5)


# ---- locks
def lock(svg, x, y, door):
    if door.kind == 'moon':
        svg.form(ellipse(x, y, 33), door.lock, 7, 4, 5.5)
        crescent(svg, x - 3, y + 1, 18, PALE_BLUE)
        for dx, dy in ((14, -14), (20, 4), (8, -24)):
            svg.path(ellipse(x + dx, y + dy, 2.6), PALE_BLUE)
    elif door.kind == 'branch':
        acorn(svg, x, y)
    elif door.kind == 'hook':
        skull(svg, x, y + 20, 1.5)
    else:
        svg.form(
            f'M{num(x-24)} {num(y-22)}H{num(x+24)}V{num(y+14)}C{num(x+24)} {num(y+32)} {num(x-24)} {num(y+32)} {num(x-24)} {num(y+14)}Z',
            door.lock,
            6,
            3,
            5.5,
        )
        svg.path(ellipse(x, y - 2, 6.5) + f'M{num(x-3)} {num(y)}H{num(x+3)}L{num(x+5)} {num(y+16)}H{num(x-5)}Z', INK)
    if door.kind == 'lily':
        crown = (x - 20, y - 22, x - 26, y - 44, x - 10, y - 34, x, y - 50, x + 10, y - 34, x + 26, y - 44, x + 20, y - 22)
        svg.form(polygon(*crown), '#F6C750', 3, 2, 4.5)


def acorn(svg, x, y):
    svg.form(
        f'M{num(x-20)} {num(y-8)}C{num(x-20)} {num(y+16)} {num(x-7)} {num(y+24)} {num(x)} {num(y+32)}'
        f'C{num(x+7)} {num(y+24)} {num(x+20)} {num(y+16)} {num(x+20)} {num(y-8)}Z',
        AMBER,
        6,
        3,
        5.5,
    )
    svg.form(f'M{num(x-27)} {num(y-6)}C{num(x-26)} {num(y-32)} {num(x+26)} {num(y-32)} {num(x+27)} {num(y-6)}Z', '#7A4A3A', 5, 3, 5.5)
    svg.line(f'M{num(x)} {num(y-26)}L{num(x+5)} {num(y-38)}', 8)
    svg.path(ellipse(x, y + 3, 5) + f'M{num(x-2.5)} {num(y+4)}H{num(x+2.5)}L{num(x+4)} {num(y+17)}H{num(x-4)}Z', INK)


def overgrow(svg, kind, places):
    """ivy, roses and leaves in the gardens, moss in the deep castle"""
    for i, (x, y) in enumerate(places):
        if kind == 'picket':
            leaf(svg, x, y - 6, 1, LEAF)
            leaf(svg, x + 16, y + 12, 0.9, LEAF_DARK)
            leaf(svg, x - 6, y + 16, 0.8, LEAF)
            blossom(svg, x + 12, y - 4, (ROSE, CREAM)[i % 2], 1.15)
        elif kind == 'hook' and i % 4 in (0, 3):
            moss(svg, x - 12, y - 4, 42)
        elif kind == 'moon':
            leaf(svg, x - 6, y - 4, 0.9, BLUE)
            leaf(svg, x + 10, y + 12, 0.8, '#477A96')
            bell(svg, x + 2, y + 14, 0.95 if i % 2 else 1.15)
        elif kind == 'branch':
            maple(svg, x - 6, y + 4, 0.95, (FLAME, AMBER, RUST)[i % 3], i)
            maple(svg, x + 14, y - 8, 0.8, (AMBER, RUST, FLAME)[i % 3], i * 2)


# ---- posts: a garden's gate hangs between two of stone
POSTS = dict(Garden=(STONE_MID, '#8C9496'), Moon=('#6A7494', '#9AA6C6'), Autumn=('#7A6C6C', '#A2948C'))


def post(svg, x, y, h, look):
    colour, top = POSTS[look]
    joints = f'M{x-20} {num(y-h*.36)}H{x+20}M{x-20} {num(y-h*.68)}H{x+20}'
    svg.form(f'M{x-15} {y}V{y-h+14}H{x+15}V{y}Z', colour, 6, 3, 5, inside=lambda svg: svg.path(joints, 'none', mix(colour, INK, 0.45), 3, 0.7))
    svg.form(f'M{x-20} {y-h+16}V{y-h+2}H{x+20}V{y-h+16}Z', top, 4, 2.5, 5)
    y -= h - 2
    if look == 'Garden':
        svg.form(ellipse(x, y - 11, 13), top, 4, 2.5, 5)
        leaf(svg, x - 10, y + 28, 0.9)
        blossom(svg, x + 5, y + 26, ROSE, 1.05)
    elif look == 'Moon':
        crescent(svg, x - 1, y - 14, 15, PALE_BLUE)
        bell(svg, x + 5, y + 30, 0.9)
    else:
        gourd(svg, x, y + 2, 0.62)


# ---- doors: the origin is the door's position
@drawing
def doors():
    for look, door in DOORS.items():
        front_door(look, door, 'Top', 168, bands=(-44, -118))
        front_door(look, door, 'Bottom', 104, bands=(-38,))
        side_door(look, door)


def front_door(look, door, side, h, bands):
    up = h + (44 if look in POSTS else 24)
    svg = Svg(f'props/{home(look)}Exit_{look}_{side}.svg', (-24, -up, 304, up + 32), footprint='2 1')
    svg.path('M-8 -6H264V16H-8Z', SHADE, opacity=0.4)
    lengths = LENGTHS.get(door.kind, (0,))
    for i in range(8):
        bar(svg, 18 + i * 31.4, 6, h + lengths[i % len(lengths)], door)
    for y in bands:
        svg.form(f'M-6 {y-9}H262V{y+9}H-6Z', door.bands, 4, 2.4, 5)
        for i in range(8):
            svg.path(ellipse(18 + i * 31.4, y, 4), door.studs, INK, 2.6)
    if side == 'Top':
        lock(svg, 128, -44, door)
    overgrow(svg, door.kind, [(x, y) for y in bands for x in (8, 62, 196, 240)])
    if look in POSTS:
        post(svg, -2, 8, h + 6, look)
        post(svg, 258, 8, h + 6, look)
    svg.save()


def side_door(look, door):
    """Seen from its end: the flat rail on top of it, with the tips of the bars one behind the other."""
    svg = Svg(f'props/{home(look)}Exit_{look}_Side.svg', (-64, -370, 128, 460), footprint='1 2')
    svg.path('M-27 -250H24V58H-27Z', SHADE, opacity=0.5)
    top = -292 if look in POSTS else -328
    svg.form(round_rect(-17, top, 34, 56 - top, 5), door.bands, 5, 3, 5)
    step = (-22 - top) / 7
    for i in range(8):
        with svg.moved(f'translate({-31*i} {num(top+66+i*step)})'):
            bar(svg, 31 * i, 0, 56, door)   # no two stakes are alike: their place tells them apart
    lock(svg, 0, -104, door)
    overgrow(svg, door.kind, [(-4, top + 92), (-4, 6)])
    svg.save()


# ---- what stands in the wall around a door, also while it is open: piers at both ends of the wall, a worn sill between them
Frame = namedtuple('Frame', 'cap pier sill ring')
FRAMES = dict(
    Castle=Frame('#D2D6EC', '#9EA5CE', '#7F7699', '#FFD65A'),
    Deep=Frame('#C2D8CE', '#8CA8A0', '#788488', '#F0E0A8'),
    Royal=Frame('#F0D49A', '#C08C7C', '#8E7A8C', '#FFE27A'),
    Tavern=Frame('#E0A878', '#B07848', '#A8785A', '#FFD65A'),
)
# View box, footprint, the sill's x, y, w, h, and the piers' x, foot, height. The near wall lies over everybody, and its piers over it.
FRAME_SIDES = dict(
    Top=((-72, -212, 400, 250), '2 1', (0, -22, 256, 40), ((-28, 8, 190), (284, 8, 190))),
    Bottom=((-8, -30, 272, 56), '2 1', (0, -22, 256, 40), ()),
    Bottom_near=((-72, -76, 400, 130), '2 1', None, ((-28, 22, 58), (284, 22, 58))),
    Side=((-48, -456, 96, 530), '1 2', (-24, -250, 48, 314), ((0, -246, 190),)),
    Side_near=((-48, -20, 96, 140), '1 2', None, ((0, 104, 50),)),
)


@drawing
def frames():
    for look in DOORS:
        for side, (view_box, footprint, floor, piers) in FRAME_SIDES.items():
            svg = Svg(f'props/{home(look)}Frame_{look}_{side}.svg', view_box, footprint=footprint)
            if floor:
                sill(svg, *floor, FRAMES[look].sill if look in FRAMES else POSTS[look][1])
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


# ---- the way out
ARCH = [(64 + math.sin(math.radians(a)) * 99, -112 - math.cos(math.radians(a)) * 93) for a in (-88, -66, -46, -28, 28, 46, 66, 88)]


@drawing
def gate():
    svg = prop('ExitGate', 2, 1, height=250, light='portal 64 -90')
    svg.palette = dict(stone=STONE_MID, rim=STONE, line=STONE_DARK, gem='#49D8E8')
    shadow(svg, 64, 44, 110, 14)
    svg.form('M-52 40V-110C-52 -180 0 -222 64 -222C128 -222 180 -180 180 -110V40Z', STONE_MID, 14, 5, 6)
    for degrees in range(-80, 81, 32):
        across, up = math.sin(math.radians(degrees)), math.cos(math.radians(degrees))
        svg.line(f'M{num(64+across*84)} {num(-112-up*78)}L{num(64+across*112)} {num(-112-up*106)}', 4, STONE_DARK)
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
    for name, hang in dict(roses=hang_roses, skulls=hang_skulls, crown=hang_crown, moons=hang_moons, harvest=hang_harvest).items():
        with svg.option(name):
            hang(svg)
    svg.save()


def hang_roses(svg):
    """the garden's gate"""
    for i, (x, y) in enumerate(ARCH + [(-36, -76), (-38, -42), (-36, -8), (164, -60), (166, -20)]):
        leaf(svg, x - 6, y + 10, 1.25, LEAF)
        leaf(svg, x + 12, y - 4, 1.15, LEAF_DARK)
        leaf(svg, x, y - 14, 1, LEAF)
        blossom(svg, x + 2, y + 4, (ROSE, CREAM, ROSE)[i % 3], 1.5 if i % 2 else 1.15)


def hang_skulls(svg):
    """the deep castle's"""
    skull(svg, -36, -112, 1.3)
    skull(svg, 164, -112, 1.3)
    for x, y, w in ((-58, -30, 34), (150, -66, 40), (96, -204, 44), (-8, -196, 40), (-60, 26, 50), (140, 28, 46)):
        moss(svg, x, y, w)


def hang_crown(svg):
    """the royal halls'"""
    svg.form('M24 -214L14 -256L42 -240L64 -268L86 -240L114 -256L104 -214Z', '#F6C750', 6, 3, 5.5)
    for x, y in ((14, -256), (64, -268), (114, -256), (64, -228)):
        svg.form(ellipse(x, y, 6), '#E0485A', 2, 1.5, 3.6)
    for x in (-36, 164):
        svg.form(f'M{x-14} -100H{x+14}V-20L{x} -32L{x-14} -20Z', '#5A3A86', 4, 2.5, 4.8)
        svg.form(polygon(x, -80, x + 8, -66, x, -52, x - 8, -66), '#F6C750', 2, 1.5, 3.6)


def hang_moons(svg):
    """the moon garden's"""
    for i, (x, y) in enumerate(ARCH + [(-36, -60), (-36, -14), (164, -40)]):
        leaf(svg, x - 6, y + 10, 1.15, BLUE)
        leaf(svg, x + 12, y - 6, 1.05, '#477A96')
        bell(svg, x + 2, y + 6, 1.5 if i % 2 else 1.2)
    svg.form(ellipse(64, -232, 36), NIGHT, 7, 4, 5.5)
    crescent(svg, 61, -231, 22, PALE_BLUE, 4.6)
    svg.path(ellipse(80, -248, 3), PALE_BLUE)
    svg.path(ellipse(86, -230, 3), PALE_BLUE)


def hang_harvest(svg):
    """the autumn garden's"""
    for i, (x, y) in enumerate(ARCH + [(-36, -80), (-38, -44), (164, -64), (166, -28)]):
        for j, (dx, dy) in enumerate(((-12, 8), (12, -4), (0, -14), (3, 10))):
            maple(svg, x + dx, y + dy, 1.25, (FLAME, AMBER, RUST)[(i + j) % 3], i + j)
    gourd(svg, 64, -214, 1.1, lit=True)
    gourd(svg, -52, 46, 1)
    gourd(svg, 182, 47, 0.85)


if __name__ == '__main__':
    draw_all()
