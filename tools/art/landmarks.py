"""What stands in the middle of a room and tells what happened there. Fights go around it. Origins and feet as in props.py."""
import math, random
from forge import INK, draw_all, drawing, ellipse, mix, num
from props import GOLD, IRON, IRON_DARK, STONE, STONE_DARK, WOOD, WOOD_DARK, WOOD_MID, candle, placed, prop, shadow, skull

BONE, BONE_DARK = '#E4D6B2', '#B09C82'
STRAW = ('#C9A860', '#B08E4C', '#DABE7C')
ROPE = '#C8AE7E'
GILT, GILT_DARK = '#E0B254', '#A87838'


@drawing
def dry_well():
    """its roof has come down, the bucket came back empty, and somebody lives in it"""
    svg = prop('Dry_well', 2, 2, height=270)
    shadow(svg, 64, 34, 132, 26)
    for x in (-22, 136):
        svg.form(f'M{x} -214H{x+16}V-20H{x}Z', WOOD_MID, 4, 2.5, 5)
    svg.inked_line('M-30 -150H160', 20, 12, WOOD)
    svg.inked_line('M160 -150V-122H180', 10, 5, IRON)
    svg.form('M34 -164H94V-136H34Z', ROPE, 5, 3, 5, inside=lambda svg: svg.line('M46 -170V-130M58 -170V-130M70 -170V-130M82 -170V-130', 3.4, '#8E7650'))
    svg.inked_line('M64 -138C62 -116 70 -104 64 -84', 9, 4.5, ROPE)
    svg.form(
        'M-58 -186L-2 -246L74 -246L58 -226L70 -214L48 -204L56 -186Z',
        '#8A5560',
        8,
        4,
        5.5,
        inside=lambda svg: svg.path('M-60 -206H80M-60 -226H80', 'none', '#5E3848', 4),
    )
    svg.inked_line('M66 -240L150 -206', 16, 9, WOOD_DARK)
    svg.form(
        'M-44 -52V6C-30 52 158 52 172 6V-52Z',
        STONE,
        16,
        6,
        6,
        inside=lambda svg: svg.path(
            'M-50 -20C-20 16 148 16 178 -20M-50 6C-20 42 148 42 178 6M-14 -30V0M34 -16V12M88 -16V12M136 -28V0M10 6V40M62 12V46M114 8V42M-30 -4V24M158 -4V24',
            'none',
            STONE_DARK,
            4,
            0.7,
        ),
    )
    svg.form(ellipse(64, -54, 110, 40), mix(STONE, '#FFFFFF', 0.3), 5, 4, 6)
    svg.line('M-24 -62L-2 -60M22 -86L30 -76M106 -86L98 -76M152 -62L130 -60M6 -26L18 -34M122 -26L110 -34', 4, STONE_DARK)
    svg.path(ellipse(64, -54, 80, 26), '#1A1226', INK, 5)
    svg.path(ellipse(44, -50, 8, 6) + ellipse(74, -50, 8, 6), '#FFD95A')
    svg.path(ellipse(46, -50, 2.4, 5) + ellipse(76, -50, 2.4, 5), '#1A1226')
    with svg.moved(placed(132, 38, 1, 74)):
        svg.inked_line('M-20 -42C-14 -74 14 -74 20 -42', 8, 4, IRON)
        svg.form('M-24 -42H24L18 6H-18Z', WOOD, 7, 4, 5)
        svg.line('M-22 -28H22M-19 -6H19', 6, IRON_DARK)
        svg.form(ellipse(0, -42, 24, 8), '#3A2632', 0, 2, 4.5)
    svg.save()


@drawing
def gilded_king():
    """he had it made in his lifetime, a little taller; a pigeon has moved into the crown"""
    svg = prop('Gilded_king', 2, 2, height=290)
    shadow(svg, 64, 34, 134, 26)
    for x, y, w, h, colour in ((-48, 46, 224, 34, '#6E4656'), (-28, 14, 184, 30, '#83586A'), (-6, -14, 140, 44, '#6E4656')):
        svg.form(f'M{x} {y-h}L{x+9} {y-h-15}H{x+w-9}L{x+w} {y-h}Z', mix(colour, '#FFE0D0', 0.3), 0, 3, 5.5)
        svg.form(f'M{x} {y-h}H{x+w}V{y}H{x}Z', colour, 9, 4, 5.5)
    svg.form('M22 -48H106V-24H22Z', GOLD, 4, 2.5, 4.5)
    svg.line('M34 -36H94', 4, GILT_DARK)
    with svg.moved('translate(64 -72)'):
        svg.form('M-34 -118C-62 -84 -58 -30 -54 2H54C58 -30 62 -84 34 -118Z', GILT_DARK, 10, 4, 5.5)  # his cloak
        svg.form('M-26 2L-22 -52H-3V2ZM3 2V-52H22L26 2Z', GILT, 6, 3.5, 5)
        svg.form('M-33 -44C-36 -80 -34 -108 -26 -118H26C34 -108 36 -80 33 -44C12 -36 -12 -36 -33 -44Z', GILT, 12, 5, 5.5)
        svg.form('M-33 -60H33V-48H-33Z', GOLD, 3, 2, 4.5)
        for x in (-36, 36):
            svg.form(ellipse(x, -104, 18, 16), GOLD, 5, 3.5, 5)
        svg.form('M-4 -66H4V-2L0 6L-4 -2Z', mix(GOLD, '#FFFFFF', 0.45), 2, 1.5, 4.5)  # both hands rest on his sword
        svg.form('M-19 -72H19V-64H-19Z', GOLD, 2, 1.5, 4.2)
        svg.form('M-40 -98C-46 -76 -26 -70 -6 -72L-4 -86C-18 -86 -26 -90 -26 -100ZM40 -98C46 -76 26 -70 6 -72L4 -86C18 -86 26 -90 26 -100Z', GILT, 4, 3, 5)
        svg.form('M-22 -116C-28 -148 -16 -164 0 -164C16 -164 28 -148 22 -116C14 -96 -14 -96 -22 -116Z', GOLD, 8, 4, 5.5)
        svg.line('M-11 -138H-5M5 -138H11', 4.4, INK)
        svg.form('M-18 -124C-8 -130 8 -130 18 -124C16 -104 8 -94 0 -90C-8 -94 -16 -104 -18 -124Z', GILT_DARK, 5, 3, 4.5)
        svg.form('M4 -170C0 -196 14 -206 24 -197L35 -191L25 -187C28 -174 18 -162 4 -164Z', '#A4A8C4', 5, 2.5, 4.5)
        svg.path(ellipse(18, -192, 2.6), INK)
        svg.form('M-27 -148L-32 -184L-16 -170L0 -182L16 -170L32 -184L27 -148C10 -142 -10 -142 -27 -148Z', GILT, 5, 3, 5)
        svg.path(ellipse(0, -157, 5), '#E0485A', INK, 3)
    svg.save()


@drawing
def chandelier():
    """it has fallen, and three of its candles have not noticed"""
    svg = prop('Chandelier', 2, 2, height=230)
    shadow(svg, 64, 22, 142, 34)
    svg.path('M-70 26L-44 8L-52 -6M196 30L170 14L184 2M60 62L70 44L88 52', 'none', INK, 4, 0.5)
    ring = [(64 + 118 * math.cos(angle), -26 + 52 * math.sin(angle)) for angle in (math.tau * k / 8 + 0.2 for k in range(8))]
    back, front = [place for place in ring if place[1] < -26], [place for place in ring if place[1] >= -26]

    def arm(x, y, burns):
        svg.form(f'M{num(x-15)} {num(y-8)}H{num(x+15)}L{num(x+8)} {num(y+6)}H{num(x-8)}Z', IRON, 3, 2, 4.5)
        if burns:
            candle(svg, round(x), round(y - 8), 26)
        else:
            svg.form(f'M{num(x-7)} {num(y-24)}L{num(x+3)} {num(y-28)}L{num(x+7)} {num(y-22)}V{num(y-8)}H{num(x-7)}Z', '#D8CCB4', 3, 2, 4.2)

    with svg.moved('rotate(-11 64 0)'):
        for place in back:
            arm(*place, burns=place == back[0])
        svg.inked_line(ellipse(64, -26, 118, 52), 21, 12, IRON_DARK)
        for x, y in ring[:4]:
            svg.inked_line(f'M{num(x)} {num(y)}L{num(128-x)} {num(-52-y)}', 13, 6, IRON)
        svg.form('M40 -34C40 -66 88 -66 88 -34L80 -14H48Z', IRON, 8, 4, 5.5)
        svg.form('M52 -58H76V-112L70 -122H58L52 -112Z', IRON_DARK, 5, 3, 5)
        svg.inked_line(ellipse(64, -84, 52, 20), 15, 8, IRON)
        for x, burns in ((14, False), (114, True)):
            arm(x, -82, burns)
        for k in range(7):  # the chain that gave way lies over it
            x, y = 66 + k * 17, -132 + k * k * 3.6
            with svg.moved(placed(num(x), num(y), 1, 10 + k * 11)):
                svg.inked_line(ellipse(0, 0, 11, 6.5), 8, 3.6, IRON)
        for index, place in enumerate(front):
            arm(*place, burns=index == 2)
    svg.save()


@drawing
def bone_nest():
    """somebody large sleeps here, and eats in bed"""
    svg = prop('Bone_nest', 2, 2, height=240)
    rng = random.Random(11)
    shadow(svg, 64, 34, 140, 28)
    # the ribs of its largest dinner
    for x, height, lean in ((-34, 128, 18), (-4, 176, 20), (40, 204, 12), (88, 204, -12), (132, 176, -20), (162, 128, -18)):
        svg.inked_line(f'M{x} -40C{x-lean*2} {-height*.55:.0f} {x-lean*1.8:.0f} {-height*.8:.0f} {x+lean*.3:.0f} {-height}', 21, 12, BONE)
    svg.form('M-66 10C-76 -50 -20 -84 64 -84C148 -84 204 -50 194 10C180 54 -52 54 -66 10Z', '#8E7044', 14, 5, 6)
    svg.path(ellipse(64, -36, 94, 32), '#5A4434', INK, 5)
    for _ in range(90):
        angle, far = rng.uniform(0, math.tau), rng.uniform(0.82, 1.12)
        x, y = 64 + 112 * far * math.cos(angle), -20 + 48 * far * math.sin(angle)
        turn = angle + math.pi / 2 + rng.uniform(-0.5, 0.5)
        dx, dy = 26 * math.cos(turn), 15 * math.sin(turn)
        svg.path(f'M{num(x-dx)} {num(y-dy)}Q{num(x)} {num(y-8)} {num(x+dx)} {num(y+dy)}', 'none', rng.choice(STRAW), 5)
    for x, y, turn in ((20, -38, 16), (92, -30, -24), (-24, 32, 12), (150, 34, -14)):
        with svg.moved(placed(x, y, 1, turn)):
            svg.inked_line('M-26 0H26', 14, 7, BONE)
            for end in (-28, 28):
                svg.form(ellipse(end, -5, 7) + ellipse(end, 5, 7), BONE, 2, 1.5, 3.6)
    skull(svg, 60, -22, 1.5)
    skull(svg, 18, 44, 1.15)
    skull(svg, 116, 40, 1.3, -1)
    with svg.moved(placed(166, 22, 1, 20)):  # whoever came before the hero
        svg.form('M-28 -46C-10 -54 10 -54 28 -46C30 -10 18 18 0 30C-18 18 -30 -10 -28 -46Z', '#7C6A92', 8, 4, 5)
        svg.line('M0 -50V26M-26 -16H26', 6, BONE_DARK)
    svg.save()


if __name__ == '__main__':
    draw_all()
