"""Furniture of the rooms beside the way (treasure, shop, shrine, rest), which are others in each act. Origins and feet as in props.py."""
import random
from forge import INK, draw_all, drawing, ellipse, mix, num, polygon
from props import CLAY, GOLD, IRON_DARK, WOOD, WOOD_DARK, WOOD_MID, flame, legs, prop, shadow, skull
from dressing import GILT, WINE, WINE_DARK, leaf
from garden import tuft
from plants import CREAM, GARDEN_STONE_DARK, GARDEN_STONE_MID, ROSE, blossom, foliage, moss, pumpkin


# ---- the garden: sheds, stalls and stones under the sky ---------------------------------------------------------------
# ---- garden
@drawing
def standing_stone():
    svg = prop('Standing_stone', 1, 2, height=230)
    shadow(svg, 0, 40, 54, 15)
    svg.form('M-42 42L-46 -60L-30 -140L4 -168L36 -138L44 -40L40 42C14 50 -14 50 -42 42Z', GARDEN_STONE_MID, 14, 5, 6)
    svg.path('M2 -96a16 16 0 1 1 -14 16a26 26 0 1 0 26 -30', 'none', '#2E3A48', 9)
    svg.path('M2 -96a16 16 0 1 1 -14 16a26 26 0 1 0 26 -30', 'none', '#9CE0D0', 4.5)
    svg.line('M-20 -20H20M-14 -4H14', 5, GARDEN_STONE_DARK)
    moss(svg, -46, -8, 40)
    moss(svg, 0, -152, 40)
    tuft(svg, -46, 44, '#8FC07A', 1.2)
    tuft(svg, 44, 45, '#8FC07A')
    svg.save()


@drawing
def market_stall():
    svg = prop('Market_stall', 3, 1, height=240)
    shadow(svg, 128, 42, 188, 15)
    for x in (-48, 292):
        svg.form(f'M{x} -150H{x+12}V38H{x}Z', WOOD_DARK, 3, 2, 5)
    svg.form('M-44 -22L-34 -52H290L300 -22Z', mix(WOOD, '#FFE7A8', 0.2), 0, 3, 5.5)
    for x, colour in (
        (-8, '#D9762E'),
        (24, '#D9762E'),
        (8, '#E08A3C'),
        (84, '#C8404E'),
        (108, '#C8404E'),
        (96, '#D8586A'),
        (168, '#8DBB62'),
        (194, '#8DBB62'),
        (180, '#A6CC78'),
    ):
        svg.form(ellipse(x, -44 if colour not in ('#E08A3C', '#D8586A', '#A6CC78') else -58, 14, 12), colour, 3, 2, 4)
    svg.form('M226 -48H272V-80H226Z', WOOD_MID, 4, 2, 4.5)
    for x, petals in ((236, ROSE), (252, CREAM), (266, ROSE)):
        blossom(svg, x, -84, petals, 1.3)
    svg.form('M-50 -24H306V40H-50Z', WOOD, 7, 3, 5.5, inside=lambda svg: svg.path('M40 -24V40M130 -24V40M220 -24V40', 'none', WOOD_DARK, 3, 0.6))
    svg.form('M-56 -170L-40 -208H296L312 -170Z', '#F1E2BE', 0, 3, 5.5)
    for i in range(9):  # the awning
        x = -56 + i * 40.9
        colour = ('#C8404E', '#F1E2BE')[i % 2]
        svg.form(f'M{num(x)} -172H{num(x+40.9)}V-142C{num(x+34)} -126 {num(x+7)} -126 {num(x)} -142Z', colour, 4, 2, 4.5)
        if i % 2 == 0:
            left, right = x + 9 if i else x + 16, x + 43 if i < 8 else x + 26
            svg.path(f'M{num(x+2)} -172L{num(left)} -205H{num(right)}L{num(x+39)} -172Z', colour)
    svg.save()


@drawing
def potting_bench():
    svg = prop('Potting_bench', 3, 1, height=170)
    shadow(svg, 128, 42, 186, 14)
    legs(svg, (-40, 282), -10)
    svg.form('M-50 -28L-38 -58H294L306 -28Z', mix(WOOD, '#FFE7A8', 0.2), 0, 3, 5.5)
    svg.form('M-52 -30H308V-10H-52Z', WOOD_MID, 5, 2, 5.5)
    for x, scale in ((-10, 1), (52, 0.85), (250, 1.05)):
        svg.form(f'M{x-22*scale} {-74*scale+20}H{x+22*scale}L{x+16*scale} -36H{x-16*scale}Z', CLAY, 5, 3, 4.8)
        foliage(
            svg,
            [
                (x - 10 * scale, -70 * scale + 6, 15 * scale, 14 * scale),
                (x + 11 * scale, -72 * scale + 6, 15 * scale, 14 * scale),
                (x, -86 * scale + 6, 15 * scale, 14 * scale),
            ],
            '#5E9F4C',
            4.5,
        )
        blossom(svg, x + 2, -84 * scale + 6, ROSE if scale != 0.85 else CREAM, 1.2)
    svg.form('M104 -44C108 -74 168 -74 178 -44Z', '#6E5646', 5, 3, 5)
    svg.inked_line('M150 -66L186 -112', 10, 5, WOOD)
    svg.form('M-30 6H60L54 40H-24Z', WOOD, 5, 3, 5)
    svg.form('M150 4C150 -6 222 -6 222 4L214 40H158Z', '#7FA8B0', 6, 3, 5)
    pumpkin(svg, 112, 42, 0.8)
    svg.save()


@drawing
def hammock():
    svg = prop('Hammock', 3, 1, height=190)
    shadow(svg, 128, 42, 180, 13)
    for x, d in ((-34, 1), (290, -1)):
        svg.form(f'M{x-11} 42V-130L{x} -146L{x+11} -130V42Z', WOOD_MID, 5, 3, 5.5)
        leaf(svg, x + 6 * d, -90, 1.1)
        leaf(svg, x - 8 * d, -30, 1)
    svg.inked_line('M-24 -112L20 -84M280 -112L236 -84', 7, 3.5, '#D9C49A')
    svg.form(
        'M14 -92C60 -20 196 -20 242 -92L250 -70C210 14 46 14 6 -70Z',
        '#7FA8D0',
        9,
        4,
        5.5,
        inside=lambda svg: [svg.path(f'M{x} -100C{x+8} -60 {x+8} -20 {x} 20', 'none', '#F1E2BE', 9) for x in (50, 110, 170, 226)],
    )
    svg.form('M30 -84C40 -104 84 -92 88 -70C76 -56 48 -58 30 -84Z', '#E8B0B8', 5, 3, 4.8)
    svg.save()


# ---- the deep castle: bones, crystals, brews ----------------------------------------------------------------------------
CRYSTAL, CRYSTAL_DARK = '#7FE0B4', '#3E9A84'


def shard(svg, x, y, w, h, turn, colour=CRYSTAL):
    with svg.moved(f'translate({x} {y}) rotate({turn})'):
        svg.form(f'M{-w} 0L{-w*1.1} {-h*.7}L0 {-h}L{w*1.1} {-h*.66}L{w} 0Z', colour, w * 0.5, 3, 5)
        svg.path(f'M{-w*.2} -4V{-h*.7}L0 {-h+6}L{-w} {-h*.68}L{-w*.9} -4Z', '#E4FFF0', opacity=0.35)


# ---- deep
@drawing
def crystals():
    svg = prop('Crystals', height=150)
    shadow(svg, 0, 38, 54, 14)
    shard(svg, -22, 34, 12, 62, -26, CRYSTAL_DARK)
    shard(svg, 24, 34, 12, 66, 24, CRYSTAL_DARK)
    shard(svg, 0, 38, 17, 104, -3)
    shard(svg, -34, 42, 9, 36, -34)
    shard(svg, 36, 42, 9, 32, 38)
    svg.form(polygon(-52, 44, -40, 30, -16, 34, 4, 30, 30, 34, 50, 44, 20, 50, -26, 50), '#56676E', 4, 3, 5)
    svg.save()


@drawing
def crystal_spire():
    svg = prop('Crystal_spire', 1, 2, height=270)
    shadow(svg, 0, 40, 58, 15)
    shard(svg, -26, 34, 15, 110, -17, CRYSTAL_DARK)
    shard(svg, 28, 34, 14, 124, 16, CRYSTAL_DARK)
    shard(svg, 0, 38, 24, 216, 2)
    shard(svg, -38, 42, 11, 50, -36)
    shard(svg, 40, 42, 10, 46, 36)
    svg.form(polygon(-58, 44, -44, 28, -16, 34, 6, 28, 34, 32, 58, 44, 20, 52, -28, 52), '#56676E', 5, 3, 5.5)
    svg.save()


@drawing
def ribs():
    svg = prop('Ribs', 3, 1, height=200)
    shadow(svg, 128, 42, 190, 15)
    bone, bone_dark = '#E2D6B8', '#A8987E'
    for i in range(5):
        x = 10 + i * 50
        h = 128 - abs(i - 1.5) * 16
        svg.inked_line(f'M{x} 34C{x-34} {-h*.5} {x-20} {-h} {x+30} {-h}', 21, 11, bone_dark if i % 2 else bone)
    svg.inked_line('M-10 36C80 22 200 24 306 40', 24, 13, bone)
    for x, y in ((30, 31), (80, 28), (130, 27), (180, 29), (230, 32), (272, 36)):
        svg.path(ellipse(x, y, 8, 9), bone_dark, INK, 3)
    svg.form('M-56 40C-66 6 -46 -26 -8 -24C24 -22 34 0 30 22L14 30L8 44H-30Z', bone, 9, 5, 5.5)
    svg.path(ellipse(-16, 2, 11, 12), '#2A1838')
    svg.path(ellipse(-14, 4, 4, 4), CRYSTAL)
    svg.line('M-46 26V40M-34 30V42M-22 30V42', 4)
    svg.save()


@drawing
def alchemy():
    svg = prop('Alchemy', 3, 1, height=190)
    shadow(svg, 128, 42, 184, 14)
    legs(svg, (-40, 282), -6)
    svg.form('M-50 -24L-38 -56H294L306 -24Z', '#7A7490', 0, 3, 5.5)
    svg.form('M-52 -26H308V-4H-52Z', '#56506A', 5, 2, 5.5)

    def flask(x, scale, colour):
        svg.form(
            f'M{num(x-7*scale)} {num(-104*scale+24)}H{num(x+7*scale)}V{num(-80*scale+24)}L{num(x+26*scale)} {num(-38*scale+2)}C{num(x+26*scale)} {num(-30*scale)} {num(x-26*scale)} {num(-30*scale)} {num(x-26*scale)} {num(-38*scale+2)}L{num(x-7*scale)} {num(-80*scale+24)}Z',
            '#C8DCE0',
            3,
            2,
            4.8,
        )
        svg.path(
            f'M{num(x-20*scale)} {num(-50*scale+6)}H{num(x+20*scale)}L{num(x+25*scale)} {num(-38*scale+1)}C{num(x+24*scale)} {num(-31*scale)} {num(x-24*scale)} {num(-31*scale)} {num(x-25*scale)} {num(-38*scale+1)}Z',
            colour,
        )
        svg.path(ellipse(x + 4 * scale, -44 * scale + 4, 4, 4) + ellipse(x - 7 * scale, -40 * scale + 2, 3, 3), '#FFFFFF', opacity=0.6)

    flask(-4, 1.05, '#7FE07A')
    flask(52, 0.85, '#C04FE8')
    flask(244, 1.1, '#FF8A3C')
    svg.inked_line('M244 -96C244 -138 160 -138 150 -92', 10, 5, '#A8C8D0')
    svg.form('M116 -88H184C186 -56 172 -40 150 -40C128 -40 114 -56 116 -88Z', IRON_DARK, 7, 3, 5)
    svg.path(ellipse(150, -88, 32, 8), '#7FE07A', INK, 4)
    skull(svg, 96, -34, 1)
    svg.form('M-30 20H36V38H-30ZM-22 4H30V20H-22Z', '#8A5566', 3, 2, 4.5)
    svg.save()


@drawing
def bedrolls():
    svg = prop('Bedrolls', 3, 1, height=120)
    shadow(svg, 128, 42, 184, 13)
    for x, colour, d in ((-46, '#55648E', '#7F8CAA'), (146, '#7A4A62', '#A87088')):
        svg.form(
            f'M{x} 8C{x} -14 {x+20} -22 {x+44} -20H{x+130}C{x+152} -18 {x+156} 34 {x+136} 38H{x+10}C{x-2} 34 {x} 20 {x} 8Z',
            colour,
            9,
            4,
            5.5,
            inside=lambda svg, x=x, d=d: svg.path(f'M{x+62} -30V50M{x+84} -30V50', 'none', d, 9),
        )
        svg.form(f'M{x+4} -8C{x+8} -26 {x+46} -28 {x+50} -10C{x+50} 10 {x+10} 12 {x+4} -8Z', '#E6DCC8', 5, 3, 5)
    svg.form('M106 -14H136V26H106Z', WOOD_MID, 4, 2, 5)
    svg.form('M118 -44H126V-14H118Z', '#F6EBCF', 2, 1, 4)
    flame(svg, 122, -46, 0.45)
    svg.save()


# ---- the royal halls: velvet, glass and gold -----------------------------------------------------------------------------
# ---- royal
@drawing
def vitrine():
    svg = prop('Vitrine', height=190)
    shadow(svg, 0, 40, 48, 14)
    svg.form('M-38 -6H38L44 42H-44Z', WOOD_DARK, 7, 4, 5.5)
    svg.form('M-46 -16H46V0H-46Z', WOOD_MID, 4, 2.5, 5)
    # an old helmet, dull and rusty: nobody shall take it for a treasure
    rusty = mix(IRON_DARK, '#7A5648', 0.3)
    svg.form('M-27 -18V-72C-27 -104 27 -104 27 -72V-18L0 -12Z', rusty, 7, 4, 5)
    svg.path('M-23 -68H23V-58H-23Z', INK)
    svg.line('M0 -94V-16', 6, mix(rusty, INK, 0.35))
    svg.path(''.join(ellipse(x, y, 2.6) for x in (-16, -9, 9, 16) for y in (-44, -34)), INK)
    svg.path('M-42 -16V-122H42V-16Z', '#9FC3D6', INK, 5, 0.26)
    svg.path('M-36 -58L12 -118H30L-36 -36ZM-6 -20L38 -76V-62L6 -20Z', '#FFFFFF', opacity=0.26)
    svg.line('M-42 -16V-122H42V-16', 5)
    svg.form('M-47 -132H47V-120H-47Z', WOOD_MID, 3, 2, 5)
    svg.save()


@drawing
def gilded_vase():
    svg = prop('Gilded_vase', height=150)
    shadow(svg, 0, 38, 44, 13)
    foliage(svg, [(-18, -74, 22, 18), (20, -76, 22, 18), (0, -92, 24, 20)], '#4C8A58', 4.8)
    for x, y, colour in ((-20, -80, '#C8404E'), (4, -100, CREAM), (24, -82, '#C8404E'), (0, -72, '#C8404E')):
        blossom(svg, x, y, colour, 1.35)
    svg.form('M-16 28H16L24 42H-24Z', GILT, 4, 2.5, 5)
    svg.form(
        'M-18 -62C-14 -44 -40 -38 -38 -8C-36 18 -18 28 -12 30H12C18 28 36 18 38 -8C40 -38 14 -44 18 -62Z',
        '#5A3A86',
        11,
        5,
        5.5,
        inside=lambda svg: svg.path('M-50 -16C-16 -6 16 -6 50 -16M-50 6C-16 16 16 16 50 6', 'none', GILT, 5),
    )
    svg.form('M-24 -68H24V-56H-24Z', GILT, 3, 2, 4.8)
    svg.save()


@drawing
def sofa():
    svg = prop('Sofa', 3, 1, height=170)
    shadow(svg, 128, 42, 186, 15)
    for x in (-30, 74, 166, 270):
        svg.form(f'M{x} 24H{x+14}L{x+10} 44H{x+3}Z', GILT, 2, 1.5, 4.5)
    svg.form('M-30 -6V-80C-10 -108 60 -116 90 -104C110 -122 146 -122 166 -104C196 -116 266 -108 286 -80V-6Z', WINE_DARK, 9, 5, 6)
    svg.form(
        'M-14 -10V-72C10 -92 60 -98 90 -88C112 -104 144 -104 166 -88C196 -98 246 -92 270 -72V-10Z',
        '#A8384E',
        9,
        4,
        5,
        inside=lambda svg: [
            svg.path(ellipse(x, y, 4), '#6A1F30')
            for x, y in ((20, -62), (74, -66), (128, -74), (182, -66), (236, -62), (47, -36), (101, -40), (155, -40), (209, -36))
        ],
    )
    svg.form('M-26 -22H282V26H-26Z', '#C24A5E', 9, 4, 5.5, inside=lambda svg: svg.path('M76 -22V30M180 -22V30', 'none', WINE_DARK, 4, 0.7))
    for x in (-38, 294):
        svg.form(f'M{x-18} 30V-34C{x-20} -58 {x+20} -58 {x+18} -34V30Z', WINE, 7, 4, 5.5)
        svg.form(ellipse(x, -38, 11), GILT, 3, 2, 4.5)
    svg.form('M18 -52L62 -44L54 -6L12 -14Z', '#5A3A86', 5, 3, 4.8)
    svg.save()


@drawing
def wine_rack():
    svg = prop('Wine_rack', 3, 1, height=200)
    shadow(svg, 128, 42, 186, 14)
    svg.form('M-50 -140H306V40H-50Z', WOOD_DARK, 8, 3, 5.5)
    rng = random.Random(3)
    for row in range(4):
        for i in range(8):
            x, y = -28 + i * 44.5, -112 + row * 42
            svg.path(ellipse(x, y, 18, 16), '#2A1A28', INK, 3)
            if rng.random() < 0.85:
                svg.form(ellipse(x, y, 12), rng.choice(('#4F7A52', '#6A3048', '#3E5A48', '#7A3A3A')), 3, 2, 3.6)
                svg.path(ellipse(x, y, 4.5), rng.choice((GOLD, '#C8404E')))
    svg.form('M-56 -152H312V-138H-56Z', GILT, 3, 2, 5)
    svg.form('M-56 28H312V42H-56Z', GILT, 3, 2, 5)
    svg.form('M96 -184C96 -196 110 -194 110 -184V-176C118 -172 120 -168 120 -152H86C86 -168 88 -172 96 -176Z', '#4F7A52', 4, 2, 4.5)
    svg.form('M150 -186H178L174 -168C170 -162 168 -162 167 -160V-152H161V-160C160 -162 158 -162 154 -168Z', GILT, 3, 2, 4.2)
    svg.save()


@drawing
def wardrobe():
    svg = prop('Wardrobe', 3, 1, height=210)
    shadow(svg, 128, 42, 184, 14)
    for x in (-44, 290):
        svg.form(f'M{x} -150H{x+10}V36H{x}Z', GILT, 3, 2, 5)
    svg.form('M-50 -152H306V-140H-50Z', GILT, 3, 2, 5)
    for x, colour, d in (
        (-8, '#5A3A86', GILT),
        (56, '#B8323F', '#F1E2BE'),
        (120, '#2F7F8A', GILT),
        (184, '#E6DCC8', '#C8404E'),
        (248, '#7A4A62', GILT),
    ):
        svg.line(f'M{x} -142V-130', 5)
        svg.form(
            f'M{x-20} -126C{x-10} -134 {x+10} -134 {x+20} -126L{x+32} -96L{x+20} -88L{x+17} -70L{x+32} 8H{x-32}L{x-17} -70L{x-20} -88L{x-32} -96Z',
            colour,
            8,
            4,
            5.2,
            inside=lambda svg, x=x, d=d: svg.path(f'M{x-18} -74H{x+18}M{x-36} -2H{x+36}', 'none', d, 7),
        )
    svg.form('M-52 26H308V42H-52Z', WINE_DARK, 4, 2, 5)
    for x, colour in ((20, WOOD_MID), (60, WOOD_MID), (170, '#B8323F'), (208, '#B8323F')):
        svg.form(f'M{x} 26V14C{x+10} 8 {x+26} 18 {x+30} 26Z', colour, 3, 2, 4.2)
    svg.save()


@drawing
def harp():
    svg = prop('Harp', height=190)
    shadow(svg, 0, 40, 50, 14)
    svg.form('M-40 30H40L46 43H-46Z', WINE, 4, 2.5, 5)
    for i in range(1, 7):
        svg.line(f'M{-24+i*9} {-92+i*3-(i%2)*2}L{-24+i*9} {18-i*9}', 2.6, '#FFF3D8')
    svg.path('M-30 30V-104C-30 -130 4 -128 14 -108C22 -92 40 -96 44 -108', 'none', INK, 18)
    svg.inked_line('M-30 28C0 26 40 -30 44 -104', 20, 11, GILT)
    svg.path('M-30 30V-104C-30 -130 4 -128 14 -108C22 -92 40 -96 44 -108', 'none', '#F6C750', 9)
    svg.form(ellipse(-30, -120, 10), '#F6C750', 3, 2, 4.5)
    svg.save()


if __name__ == '__main__':
    draw_all()
