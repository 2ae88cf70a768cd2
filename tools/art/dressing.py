"""What each look of the rooms has for itself: lamps, and what hangs on the walls. The name of a look is that of its tiles. Its doors: doors.py."""
import math
from forge import INK, draw_all, drawing, ellipse, mix, num, outline, polygon, polyline, round_rect
from props import GOLD, IRON, IRON_DARK, WOOD, WOOD_DARK, WOOD_MID, prop, shadow, skull
from garden import tuft
from plants import CREAM, ROSE, SEASONS, blossom

BRONZE, BRONZE_DARK, MOSS = '#7FA08A', '#55756A', '#8DBB62'
WINE, WINE_DARK, GILT = '#9A4A5C', '#6E3044', '#E0B254'
LEAF, LEAF_DARK = '#6FA84E', '#4C8A58'
NIGHT, SILVER, BLUE, PALE_BLUE, BELL = '#2E3C70', '#A8BEDC', '#5C8CB0', '#EAF4FF', '#D4E2FA'
RUST, AMBER, FLAME = '#B4503C', '#E0A040', '#D8702E'


def home(look):
    """the folder of what only this look has"""
    return look + '/' if look in SEASONS else ''


# ---- what grows and hangs on it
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


def maple(svg, x, y, scale=1, colour=FLAME, turn=0):
    """a leaf, turned by so many radians"""
    corners = [(r * scale, i * math.tau / 10 + turn) for i, r in enumerate((17, 7, 15, 6, 12, 5, 12, 6, 15, 7))]
    svg.path(outline([(x + r * math.sin(angle), y - r * math.cos(angle)) for r, angle in corners]), colour, INK, 2.8)
    svg.path(polyline(x, y - 9 * scale, x, y + 9 * scale), 'none', mix(colour, INK, 0.4), 2, 0.8)


def crescent(svg, x, y, r, colour, ink=4):
    svg.form(
        f'M{num(x+r*.3)} {num(y-r)}A{num(r)} {num(r)} 0 1 0 {num(x+r)} {num(y+r*.3)}A{num(r*.86)} {num(r*.86)} 0 0 1 {num(x+r*.3)} {num(y-r)}Z',
        colour,
        r * 0.14,
        r * 0.1,
        ink,
    )


def gourd(svg, x, y, scale, lit=False):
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


# ---- lamps: the flame that the game puts into them begins at y -49 (bowls), -45 (torches) and -29 (lanterns)
@drawing
def common_fire_bowls():
    for look, colour, foot in (('Castle', IRON, IRON_DARK), ('Tavern', '#C98F55', WOOD_DARK)):
        svg = prop('FireBowl' + look, height=150, light='fire 0 -70')
        shadow(svg, 0, 38, 40, 12)
        svg.form('M-8 -26H8L14 30H-14Z', foot, 5, 2, 5)
        svg.form('M-28 28H28L34 42H-34Z', colour, 5, 3, 5)
        svg.form('M-44 -56C-30 -48 30 -48 44 -56C44 -34 26 -20 0 -20C-26 -20 -44 -34 -44 -56Z', colour, 9, 4, 5.5)
        svg.path('M-36 -46C-20 -40 20 -40 36 -46', 'none', '#FFC93F', 4, 0.8)
        svg.form(ellipse(0, -34, 7), GOLD, 3, 2, 4)
        svg.save()


@drawing
def fire_bowl_deep():
    """stones piled up, an old bronze bowl on them"""
    svg = prop('FireBowlDeep', height=150, light='fire 0 -70')
    shadow(svg, 0, 40, 46, 13)
    for x, y, w, h, colour in ((-34, 42, 68, 24, '#5F7274'), (-24, 18, 50, 20, '#71868A'), (-19, -2, 38, 20, '#64787C')):
        svg.form(round_rect(x, y - h, w, h, 6), colour, 5, 3, 5)
    svg.form('M-44 -56C-30 -48 30 -48 44 -56C42 -36 30 -20 0 -20C-30 -20 -42 -36 -44 -56Z', BRONZE, 9, 4, 5.5)
    svg.line('M-30 -40C-12 -32 12 -32 30 -40', 3.5, BRONZE_DARK)
    skull(svg, -1, -18, 0.62)
    moss(svg, -38, 18, 34)
    moss(svg, 8, 42, 30)
    svg.save()


@drawing
def fire_bowl_royal():
    """three lion's feet, a knot, a wide golden dish"""
    svg = prop('FireBowlRoyal', height=150, light='fire 0 -70')
    shadow(svg, 0, 40, 42, 12)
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


@drawing
def fire_bowl_garden():
    """an iron basket on three branches, with ivy"""
    svg = prop('FireBowlGarden', height=150, light='fire 0 -70')
    shadow(svg, 0, 40, 48, 14)
    svg.inked_line('M0 -22L6 30', 15, 8, WOOD_DARK)
    for d in ('M20 -26L-34 38', 'M-20 -26L36 38'):
        svg.inked_line(d, 16, 9, WOOD)
    svg.form('M-42 -56C-30 -50 30 -50 42 -56L26 -18H-26Z', '#3A3550', 0, 0, 5)
    svg.form('M-30 -46L-10 -52L28 -38L24 -30Z', WOOD_MID, 3, 2, 4)
    svg.inked_line('M-27 -50L-17 -20M0 -48V-20M27 -50L17 -20', 9, 4.5, IRON)
    svg.inked_line('M-43 -55C-28 -48 28 -48 43 -55M-25 -19H25', 10, 5, IRON)
    for x, y, scale, colour in ((-28, 30, 0.9, LEAF), (-16, 14, 0.8, LEAF_DARK), (-4, 0, 0.9, LEAF), (26, 26, 0.85, LEAF_DARK)):
        leaf(svg, x, y, scale, colour)
    blossom(svg, -22, 20, ROSE, 1.1)
    blossom(svg, 4, -6, CREAM, 0.95)
    tuft(svg, -40, 44, '#8FC07A')
    tuft(svg, 42, 45, '#8FC07A')
    svg.save()


@drawing
def fire_bowl_moon():
    """a crescent of pale stone on a slender foot"""
    svg = prop('Moon/FireBowlMoon', height=150, light='fire 0 -70')
    shadow(svg, 0, 40, 44, 13)
    svg.form('M-24 26H24L32 43H-32Z', '#6A7494', 4, 2.5, 5)
    svg.form('M-8 -12H8L13 28H-13Z', '#7E88AA', 5, 3, 5)
    svg.form('M-50 -66C-44 -46 -22 -40 0 -40C22 -40 44 -46 50 -66C54 -34 30 -6 0 -6C-30 -6 -54 -34 -50 -66Z', '#C6D2EA', 9, 4, 5.5)
    svg.path(ellipse(-18, -28, 3) + ellipse(0, -23, 3.6) + ellipse(18, -28, 3), NIGHT)
    svg.inked_line('M-14 34C-2 22 -10 8 4 0', 7, 3.4, '#477A96')
    leaf(svg, -12, 26, 0.8, BLUE)
    leaf(svg, 0, 8, 0.75, BLUE)
    bell(svg, -20, 34, 1)
    bell(svg, 10, 10, 0.85)
    tuft(svg, -38, 44, '#8FB4CC')
    tuft(svg, 38, 45, '#8FB4CC')
    svg.save()


@drawing
def fire_bowl_autumn():
    """a hollow pumpkin on a stump"""
    svg = prop('Autumn/FireBowlAutumn', height=150, light='fire 0 -70')
    shadow(svg, 0, 40, 46, 14)
    svg.form('M-30 10C-28 26 -32 32 -40 40C-26 46 -18 38 -6 45C6 38 18 46 40 40C32 32 28 26 30 10Z', WOOD_MID, 7, 3, 5.5)
    svg.line('M-12 20V34M10 20V36', 3.4, WOOD_DARK)
    gourd(svg, 0, 16, 1.42, lit=True)
    svg.path(ellipse(0, -40, 27, 8), '#5A2420', INK, 4.5)
    svg.path(ellipse(0, -38, 20, 5), '#FFB84A')
    maple(svg, -34, 36, 0.9, RUST, 0.5)
    maple(svg, 34, 40, 0.8, AMBER, 2)
    svg.save()


# ---- torches
@drawing
def common_torches():
    for look, colour in (('Castle', IRON_DARK), ('Tavern', WOOD_DARK)):
        svg = prop('Torch' + look, height=128, light='fire 0 -62')
        svg.form('M-12 -44H12L7 14H-7Z', WOOD_MID, 5, 2, 5)
        svg.form('M-19 -48H19L14 -30H-14Z', colour, 4, 2.5, 5)
        svg.form('M-15 -4H15V8H-15Z', colour, 3, 2, 4.5)
        svg.form('M-6 8H6V22H-6Z', colour, 2, 1, 4.5)
        svg.save()


@drawing
def torch_deep():
    svg = prop('TorchDeep', height=128, light='fire 0 -62')
    svg.form('M-10 -2H10L4 30H-4Z', BRONZE_DARK, 3, 2, 4.5)
    skull(svg, -1, 2, 1.05)
    svg.form('M-24 -50C-10 -44 10 -44 24 -50C22 -34 12 -26 0 -26C-12 -26 -22 -34 -24 -50Z', BRONZE, 5, 3, 5)
    moss(svg, -10, 28, 24)
    svg.save()


@drawing
def torch_royal():
    svg = prop('TorchRoyal', height=128, light='fire 0 -62')
    svg.form('M0 -10L22 12L0 38L-22 12Z', WINE, 4, 2.5, 5)
    svg.form(ellipse(0, 12, 8), '#F6C750', 3, 2, 4)
    svg.inked_line('M0 12C-30 10 -34 -16 -14 -22M0 12C30 10 34 -16 14 -22', 11, 5.5, GILT)
    svg.form('M-26 -50C-10 -44 10 -44 26 -50C24 -32 12 -20 0 -20C-12 -20 -24 -32 -26 -50Z', GILT, 5, 3, 5)
    svg.save()


def lantern(name, post, glass):
    """What lights a hedge without burning it: a lantern on a crook that stands before it. The game puts a small flame into its glass."""
    svg = prop(name, height=128, light='fire 0 -44')
    svg.path(ellipse(30, 80, 15, 5), '#0F2433', opacity=0.45)
    svg.inked_line('M30 80V-78C30 -114 0 -116 0 -96', 13, 6.5, post)
    svg.form('M22 78L25 62H35L38 78Z', post, 3, 2, 4)
    svg.path('M-17 -72H17L21 -26H-21Z', glass, INK, 5)
    svg.path('M-12 -68H-3L-8 -30H-16Z', '#FFFFFF', opacity=0.5)
    svg.form('M-25 -68C-22 -82 -10 -88 0 -96C10 -88 22 -82 25 -68Z', post, 5, 3, 5)
    svg.form(round_rect(-25, -29, 50, 11, 4), post, 3, 2, 4.8)
    return svg


@drawing
def torch_garden():
    svg = lantern('TorchGarden', '#5E7A78', '#E8B85A')
    for x, y, scale, colour in ((32, 44, 0.85, LEAF), (27, 22, 0.8, LEAF_DARK), (34, -4, 0.75, LEAF)):
        leaf(svg, x, y, scale, colour)
    blossom(svg, 27, 34, ROSE, 1)
    svg.save()


@drawing
def torch_moon():
    svg = lantern('Moon/TorchMoon', SILVER, '#8EB4E8')
    crescent(svg, 1, -100, 9, SILVER, 4)
    leaf(svg, 33, 40, 0.8, BLUE)
    bell(svg, 26, 26, 0.9)
    bell(svg, 36, 8, 0.8)
    svg.save()


@drawing
def torch_autumn():
    svg = lantern('Autumn/TorchAutumn', '#A8643C', '#E8A848')
    maple(svg, 25, 36, 0.85, AMBER, 1)
    maple(svg, 36, 20, 0.8, FLAME, 3)
    svg.save()


# ---- on the walls
@drawing
def banner():
    svg = prop('Banner', height=190)
    svg.form('M-40 -150H40V-138H-40Z', WOOD, 3, 2, 5)
    svg.form('M-32 -140H32V-36L0 -60L-32 -36Z', '#B8323F', 8, 4, 5.5, inside=lambda svg: svg.path('M-32 -130V-34L0 -58L32 -34V-130', 'none', GOLD, 7))
    svg.form('M0 -122L14 -100L0 -78L-14 -100Z', GOLD, 4, 2.5, 4.5)
    svg.save()


@drawing
def banner_deep():
    """torn and overgrown, with an eye that has faded"""
    svg = prop('Banner_Deep', height=190)
    svg.form('M-42 -150H36L42 -138H-40Z', BRONZE_DARK, 3, 2, 5)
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


@drawing
def banner_royal():
    svg = prop('Banner_Royal', height=190)
    svg.form('M-42 -150H42V-138H-42Z', GILT, 3, 2, 5)
    for x in (-44, 44):
        svg.form(ellipse(x, -144, 8), '#F6C750', 3, 2, 4.5)
    svg.form('M-32 -140H32V-52L0 -34L-32 -52Z', '#5A3A86', 8, 4, 5.5, inside=lambda svg: svg.path('M-32 -130V-50L0 -32L32 -50V-130', 'none', GILT, 7))
    svg.form('M-17 -84L-21 -112L-9 -102L0 -118L9 -102L21 -112L17 -84Z', '#F6C750', 4, 2.5, 4.5)
    svg.path(ellipse(0, -93, 4), '#E0485A', INK, 2.4)
    for x, y in ((-26, -48), (0, -34), (26, -48)):
        svg.form(f'M{x-4} {y}H{x+4}V{y+14}H{x-4}Z', '#F6C750', 2, 1, 3.6)
    svg.save()


def window(name, frame, top, bottom):
    """without its sill, which lies over what hangs in it"""
    svg = prop(name, height=190)
    svg.form('M-34 -40V-108C-34 -150 34 -150 34 -108V-40Z', frame, 6, 3, 5)
    svg.path('M-20 -50V-106C-20 -132 20 -132 20 -106V-50Z', svg.linear('night', top, 1, bottom, 1), INK, 4)
    return svg


@drawing
def wall_window_deep():
    svg = window('Wall_window_Deep', '#71868A', '#C8F0B8', '#3F8A6A')
    svg.inked_line('M0 -126V-92L-6 -74M-20 -88H6', 7, 2.5, IRON_DARK)
    vine = 'M32 -36C22 -62 34 -84 24 -112C20 -128 4 -136 -10 -138'
    svg.inked_line(vine, 7.5, 3.5, '#5E8F50')
    for i, (x, y) in enumerate(((30, -54), (26, -76), (28, -98), (16, -122), (-4, -136))):
        leaf(svg, x, y, 0.7, (LEAF, LEAF_DARK)[i % 2])
    svg.form('M-40 -46H40V-34H-40Z', '#86A09C', 3, 2, 5)
    svg.save()


@drawing
def wall_window_royal():
    svg = window('Wall_window_Royal', '#A98A6E', '#FFD890', '#E07A4A')
    svg.path('M-20 -50V-88H0V-50ZM0 -88V-128C12 -126 20 -118 20 -106V-88Z', '#B8425A', opacity=0.85)
    svg.form(polygon(0, -108, 13, -88, 0, -68, -13, -88), '#7FC8E8', 2, 2, 4)
    svg.line('M0 -126V-108M0 -68V-50M-20 -88H-13M13 -88H20', 5)
    svg.form('M-40 -46H40V-34H-40Z', '#C2A06A', 3, 2, 5)
    svg.save()


@drawing
def wall_spout():
    """a stone lion that spits water into a shell"""
    svg = prop('Wall_spout', height=190)
    svg.form('M-30 -8C-26 14 26 14 30 -8Z', '#7E8A92', 4, 2.5, 5)
    svg.path(ellipse(0, -10, 28, 6), '#5C9CB4', INK, 4)
    svg.line('M0 -56C2 -40 0 -24 0 -12', 9, '#2E5F78')
    svg.line('M0 -56C2 -40 0 -24 0 -12', 5.5, '#A8DCEA')
    svg.form(''.join(ellipse(28 * math.cos(angle), -80 + 28 * math.sin(angle), 13) for angle in [i * 0.785 for i in range(8)]), '#8C9088', 5, 3, 5)
    svg.form(ellipse(0, -78, 25, 24), '#A4A89E', 6, 3, 5)
    svg.path(ellipse(-9, -84, 3.6, 4.4) + ellipse(10, -84, 3.6, 4.4), INK)
    svg.form('M-6 -76H7L4 -69H-3Z', '#7E8A92', 1, 1, 3.4)
    svg.path(ellipse(0, -60, 7, 5.5), '#2A2438', INK, 3)
    moss(svg, -34, -104, 30, '#7FB35A')
    svg.save()


@drawing
def wall_birdhouse():
    svg = prop('Wall_birdhouse', height=190)
    svg.inked_line('M0 -40V4', 13, 6.5, WOOD_MID)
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


@drawing
def moon_banner():
    """with the moon and its light on water; it hangs where other gardens have a birdhouse"""
    svg = prop('Moon/Wall_birdhouse', height=190)
    svg.form('M-38 -150H38V-139H-38Z', SILVER, 3, 2, 4.8)
    svg.form('M-31 -141H31V-40L0 -14L-31 -40Z', NIGHT, 8, 4, 5.5, inside=lambda svg: svg.path('M-31 -130V-41L0 -15L31 -41V-130', 'none', SILVER, 6))
    crescent(svg, -2, -98, 19, PALE_BLUE)
    for x, y in ((14, -120), (18, -78), (-16, -66)):
        svg.path(f'M{x-5} {y}L{x} {y-7}L{x+5} {y}L{x} {y+7}Z', PALE_BLUE)
    svg.line('M-14 -52q7 -5 14 0t14 0M-8 -42q5 -4 9 0t8 0', 3.4, SILVER)
    svg.save()


@drawing
def harvest_wreath():
    """it hangs where other gardens have a birdhouse"""
    svg = prop('Autumn/Wall_birdhouse', height=190)
    svg.inked_line('M0 -140V-114', 7, 3, '#C8503C')
    svg.inked_line(ellipse(0, -78, 32), 26, 16, '#8A5644')
    for i in range(11):
        turn = i * math.tau / 11
        maple(svg, 32 * math.sin(turn), -78 - 32 * math.cos(turn), 1.02, (FLAME, AMBER, RUST)[i % 3], turn)
    svg.form('M-4 -44L-26 -14L-12 -16L-8 -4L2 -40L12 -4L16 -16L28 -14L6 -44Z', '#C8503C', 4, 2.5, 4.6)
    svg.form(ellipse(0, -46, 9, 8), '#E0705A', 3, 2, 4.2)
    svg.save()


VINE = (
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


def trellis(look, bars, colour, vine):
    svg = prop(look + '/Trellis', height=190)
    svg.inked_line(bars, 11, 5.5, colour)
    stems = 'M-28 32C-42 -4 -6 -20 -18 -56C-28 -86 16 -88 4 -122M24 32C42 4 10 -20 28 -50C36 -72 18 -84 24 -104'
    svg.inked_line(stems, 8.5, 4, vine)
    return svg


@drawing
def moon_trellis():
    """an arch with bellflowers"""
    svg = trellis('Moon', 'M-34 32V-96C-34 -146 34 -146 34 -96V32M0 -132V34M-34 -20H34M-34 -64H34', '#7A8CB4', '#477A96')
    for i, (x, y) in enumerate(VINE):
        if i % 2:
            leaf(svg, x, y, 0.72, BLUE)
        else:
            bell(svg, x, y, 1.1)
    svg.save()


@drawing
def autumn_trellis():
    """a rack of branches"""
    svg = trellis('Autumn', 'M0 -140V34M-26 -122V32M26 -122V32M-34 -30H34M-34 -76H34', '#8A5644', '#7A5A3A')
    for x, y in VINE:
        maple(svg, x, y, 0.95, (FLAME, AMBER, RUST)[int(x * 7 + y) % 3], x)
    svg.save()


if __name__ == '__main__':
    draw_all()
