"""Who lives in the rooms and has a word for whom passes by. All share one build; hat, chest and what they hold tell them apart."""
from forge import INK, Svg, draw_all, drawing, ellipse, round_rect


def resident(name, **palette):
    palette = dict(skin='#F2B98C', boot='#5E3E34', **palette)
    return Svg(f'characters/npc-{name}.svg', (-112, -216, 224, 232), palette, kind='biped', height='150')


def folk(svg, back, chest, face, hat, hold):
    """each of these draws its part of a figure, or is None"""
    if back:
        with svg.part('pack', (-20, -60), 'torso'):
            back(svg)
    with svg.part('legBack', (14, -26)):
        svg.form('M4 -30H26V-10C34 -9 37 -5 36 1H5Z', 'boot', 4, 1.6, 4.4)
    with svg.part('legFront', (-12, -26)):
        svg.form('M-26 -30H-1V-10C9 -9 12 -5 11 1H-26Z', 'boot', 4, 2, 4.4)
    with svg.part('torso', (0, -34)):
        chest(svg)
    with svg.part('armBack', (26, -70), 'torso'):
        svg.form('M22 -76C36 -76 46 -64 48 -52L36 -44C26 -48 18 -62 22 -76Z', 'coatDark', 5, 0, 5)
        svg.form(ellipse(46, -44, 9, 8.5), 'skin', 3, 1.6, 4.2)
    with svg.part('head', (6, -78), 'torso'):
        svg.form('M-30 -104C-30 -130 -10 -144 14 -144C40 -144 54 -128 54 -104C54 -86 38 -74 14 -74C-12 -74 -30 -86 -30 -104Z', 'skin', 7, 0, 5)
        svg.path(ellipse(18, -108, 4.8, 6.6) + ellipse(40, -108, 4.6, 6.4), '#2A1830')
        svg.path(ellipse(19.5, -110.5, 1.8, 2.2) + ellipse(41.5, -110.5, 1.8, 2.2), '#FFFFFF')
        svg.path(ellipse(6, -96, 6, 4) + ellipse(48, -96, 4.5, 4), '#E8735A', opacity=0.5)
        face(svg)
        hat(svg)
    with svg.part('armFront', (-20, -70), 'torso'):
        if hold:
            hold(svg)
        svg.form('M-36 -74C-24 -86 -4 -80 0 -66L10 -54L2 -40C-16 -40 -32 -50 -38 -60C-42 -66 -40 -70 -36 -74Z', 'coat', 7, 3.4, 5)
        svg.form(ellipse(10, -45, 9.5, 9), 'skin', 3, 2, 4.4)
    svg.save()


ROUND = 'M-28 -80C-8 -88 20 -88 34 -80C48 -58 48 -34 40 -18C16 -10 -16 -10 -36 -18C-42 -40 -40 -62 -28 -80Z'


def smile(svg):
    svg.line('M22 -88C27 -84 35 -84 39 -88', 3.6, '#7A3530')
    svg.form(ellipse(31, -98, 7, 5.6), 'skin', 3, 1.6, 4)


@drawing
def merchant():
    def back(svg):
        svg.form('M-72 -96C-70 -116 -20 -120 -14 -98L-10 -24C-30 -14 -62 -18 -70 -30Z', 'pack', 10, 4, 5.5)
        svg.form('M-78 -112C-78 -124 -16 -128 -14 -114C-14 -102 -76 -98 -78 -112Z', 'shirt', 5, 3, 5)
        svg.form('M-58 -70H-34V-44H-58Z', 'coatDark', 4, 2, 4.4)
        svg.line('M-66 -82C-50 -76 -30 -76 -14 -82', 4)
        svg.form(ellipse(-72, -40, 8, 10), 'gold', 3, 2, 4)

    def chest(svg):
        svg.form(
            'M-28 -80C-8 -88 20 -88 34 -80C48 -58 48 -34 40 -18C16 -10 -16 -10 -36 -18C-42 -40 -40 -62 -28 -80Z',
            'coat',
            11,
            4.5,
            5.5,
            inside=lambda svg: svg.path('M8 -90H34C44 -60 44 -30 36 -8H14C4 -36 2 -64 8 -90Z', 'shirt'),
        )
        svg.form('M-40 -42C-12 -34 18 -34 44 -42L43 -31C18 -23 -14 -23 -39 -31Z', 'coatDark', 3, 1.6, 4)
        svg.form(round_rect(14, -43, 16, 15, 4), 'gold', 3, 2, 4)

    def face(svg):
        svg.form(
            'M-32 -108C-22 -104 -12 -98 -4 -92C8 -98 20 -96 28 -90C36 -96 48 -98 55 -104C60 -72 42 -42 22 -36C-8 -40 -34 -66 -32 -108Z',
            'beard',
            9,
            4,
            5,
        )
        svg.line('M8 -68C10 -58 14 -52 18 -48M32 -70C32 -60 30 -54 28 -50', 3, opacity=0.45)
        svg.form(ellipse(31, -97, 9, 7), 'skin', 3, 2, 4.2)
        svg.line('M8 -120L24 -118M34 -118L48 -121', 5, 'beard')
        svg.line('M20 -82C24 -79 32 -79 36 -82', 3.6, '#7A3530')

    def hat(svg):
        svg.form('M-38 -120C-40 -152 -14 -172 12 -170C44 -168 62 -146 58 -120C30 -132 -10 -132 -38 -120Z', 'hat', 10, 5, 5.5)
        svg.line('M-20 -162C0 -150 20 -146 50 -148M-34 -142C-10 -134 20 -134 54 -138', 3.4, opacity=0.5)
        svg.form('M20 -160L31 -148L20 -134L9 -148Z', 'gold', 4, 2.4, 4.2)

    svg = Svg(
        'characters/npc-merchant.svg',
        (-112, -192, 224, 208),
        dict(
            coat='#C9762E',
            coatDark='#8A4A24',
            shirt='#F1E2BE',
            skin='#F2B98C',
            beard='#E9E2D6',
            hat='#7B45B8',
            gold='#F6C750',
            pack='#7A5A3E',
            boot='#5E3E34',
        ),
        kind='biped',
        height='150',
    )
    folk(svg, back, chest, face, hat, None)


@drawing
def cook():
    def chest(svg):
        svg.form('M-30 -80C-8 -88 22 -88 36 -80C56 -56 54 -30 46 -14C18 -6 -20 -6 -42 -14C-50 -38 -46 -62 -30 -80Z', 'coat', 11, 4.5, 5.5)
        svg.form('M2 -72H32C40 -56 42 -34 38 -14C26 -10 8 -10 -2 -12C-6 -34 -4 -56 2 -72Z', 'apron', 7, 3, 4.6)
        svg.line('M6 -44H34', 3.4, opacity=0.5)
        svg.line('M-40 -50C-26 -46 -12 -46 -2 -48M40 -48L50 -50', 4.4, 'apron')

    def face(svg):
        svg.form('M-36 -116C-46 -100 -40 -82 -28 -80C-22 -90 -24 -104 -16 -116Z', 'hair', 5, 3, 4.8)
        svg.form(ellipse(-40, -92, 12, 12), 'hair', 5, 3, 4.8)
        smile(svg)
        svg.line('M10 -121L24 -122M34 -122L46 -120', 4.4, 'hair')

    def hat(svg):
        svg.form('M-30 -128C-56 -140 -52 -172 -28 -172C-24 -194 8 -202 22 -186C42 -200 70 -184 62 -160C72 -146 62 -130 50 -128Z', 'apron', 10, 4, 5.5)
        svg.line('M-8 -150C-6 -142 -6 -138 -4 -134M28 -152C28 -144 28 -138 26 -134', 3.4, opacity=0.45)
        svg.form('M-34 -138C-6 -130 30 -130 56 -138L54 -116C28 -122 -6 -122 -32 -114Z', 'apron', 5, 3, 5)

    def hold(svg):
        svg.form('M6 -50L74 -100L79 -92L14 -42Z', 'wood', 2, 2, 4.4)
        svg.form('M70 -98C70 -116 92 -124 101 -109C106 -97 91 -86 77 -87Z', 'steel', 5, 3, 5)
        svg.path('M78 -99C81 -109 93 -112 97 -104C92 -102 86 -97 78 -99Z', '#B8323F')

    folk(
        resident('cook', coat='#4E7FB0', coatDark='#33557E', apron='#F4EBDD', hair='#A4552E', wood='#B9824E', steel='#B4BCCC'),
        None,
        chest,
        face,
        hat,
        hold,
    )


@drawing
def beekeeper():
    def back(svg):  # a skep on the back
        svg.form('M-86 -34C-92 -74 -78 -104 -52 -104C-28 -104 -14 -78 -18 -30C-38 -22 -66 -24 -86 -34Z', 'straw', 10, 4, 5.5)
        svg.line('M-84 -58C-62 -50 -40 -50 -20 -56M-80 -80C-62 -72 -40 -72 -22 -78', 3.6, opacity=0.5)
        svg.form(ellipse(-54, -44, 9, 7), '#3A2418', 0, 0, 4)

    def chest(svg):
        svg.form(ROUND, 'coat', 11, 4.5, 5.5)
        svg.line('M6 -84C8 -60 8 -40 4 -16', 3.4, opacity=0.5)
        svg.path(ellipse(14, -62, 3.4) + ellipse(14, -46, 3.4) + ellipse(13, -30, 3.4), 'coatDark')
        svg.form('M-40 -42C-12 -34 18 -34 44 -42L43 -32C18 -24 -14 -24 -39 -32Z', 'leather', 3, 1.6, 4)

    def face(svg):
        svg.form('M4 -94C14 -100 26 -98 30 -92C36 -98 46 -98 52 -92C46 -82 36 -84 30 -88C22 -82 10 -84 4 -94Z', 'hair', 4, 2, 4.2)
        svg.form(ellipse(31, -100, 7, 5.6), 'skin', 3, 1.6, 4)
        svg.line('M10 -120L24 -120M34 -120L46 -121', 4.6, 'hair')

    def hat(svg):
        svg.path('M-46 -132C-52 -100 -40 -78 -20 -72L14 -70L50 -74C66 -88 66 -112 60 -132Z', '#F4F0E0', opacity=0.2)
        svg.line('M-44 -130C-50 -100 -38 -80 -20 -72M60 -130C66 -110 62 -88 48 -74', 3, '#F4F0E0', 0.55)
        svg.line('M-30 -126L-26 -80M-44 -104L-24 -100M-36 -86L-20 -88', 2.2, '#F4F0E0', 0.4)
        svg.form('M-28 -134C-30 -164 -8 -176 14 -176C36 -176 54 -162 50 -134Z', 'straw', 9, 4, 5.5)
        svg.form('M-70 -126C-50 -146 66 -150 92 -130C70 -114 -44 -108 -70 -126Z', 'straw', 7, 3.4, 5.5)
        svg.line('M-28 -142C-4 -136 28 -138 50 -144', 6, 'leather')

    def hold(svg):  # the smoker
        svg.form('M8 -66L38 -72L44 -40L12 -36Z', 'steel', 6, 3, 4.8)
        svg.form('M34 -74L62 -92L66 -84L42 -64Z', 'steel', 3, 2, 4.4)
        svg.form('M2 -62L12 -64L16 -38L4 -38Z', 'leather', 3, 2, 4.2)
        svg.path(ellipse(70, -98, 7, 6) + ellipse(82, -110, 9, 8) + ellipse(78, -128, 7, 6), '#F4F0E0', opacity=0.5)

    folk(
        resident('beekeeper', coat='#EFE4C4', coatDark='#C4B48C', straw='#E2B655', hair='#8C8A96', leather='#8A5A3C', steel='#98A6B8'),
        back,
        chest,
        face,
        hat,
        hold,
    )


@drawing
def lamplighter():
    def back(svg):  # oil can and wicks
        svg.form('M-70 -86H-28L-24 -30H-72Z', 'steel', 8, 3.5, 5)
        svg.form('M-60 -98H-38V-84H-60Z', 'steel', 4, 2, 4.6)
        svg.line('M-70 -62H-27', 4, opacity=0.5)

    def chest(svg):
        svg.form(
            'M-30 -82C-8 -90 22 -90 36 -82C48 -56 50 -28 44 -4C30 -12 20 -2 8 -8C-6 0 -20 -10 -40 -4C-44 -32 -42 -62 -30 -82Z', 'coat', 11, 4.5, 5.5
        )
        svg.line('M10 -84C14 -58 12 -32 8 -10', 3.4, opacity=0.5)
        svg.form('M-40 -44C-12 -36 18 -36 46 -44L45 -34C18 -26 -14 -26 -41 -34Z', 'leather', 3, 1.6, 4)
        svg.form(round_rect(12, -45, 14, 14, 3), 'gold', 3, 2, 4)

    def face(svg):
        svg.form(
            'M2 -94C10 -104 24 -102 31 -94C38 -102 50 -102 58 -92C62 -86 58 -80 52 -84C44 -80 36 -84 31 -88C24 -82 14 -80 8 -84C0 -80 -4 -88 2 -94Z',
            'hair',
            4,
            2.4,
            4.4,
        )
        svg.form(ellipse(32, -101, 8.5, 6.6), 'skin', 3, 2, 4.2)
        svg.line('M8 -120L24 -117M34 -117L48 -121', 5, 'hair')

    def hat(svg):  # a peaked cap of iron with a candle on it
        svg.form('M-36 -116C-40 -148 -18 -166 12 -166C42 -166 58 -146 56 -118C28 -130 -8 -130 -36 -116Z', 'steel', 9, 4, 5.5)
        svg.form('M-42 -112C-12 -130 36 -130 66 -114L62 -106C32 -118 -8 -118 -38 -104Z', 'leather', 4, 2.4, 4.8)
        svg.form(round_rect(6, -186, 14, 26, 3), '#F4EBDD', 4, 2, 4.4)
        svg.path('M13 -214C22 -202 23 -190 13 -186C3 -190 4 -202 13 -214Z', '#FFB43A')
        svg.path('M13 -204C18 -196 17 -190 13 -188C9 -190 8 -196 13 -204Z', '#FFF6C8')

    def hold(svg):  # a lantern
        svg.line('M12 -46L48 -58', 6, 'leather')
        svg.line('M48 -60V-50', 4)
        svg.form('M34 -50H62L58 -42H38Z', 'steel', 3, 2, 4.4)
        svg.form('M36 -42H60V-14H36Z', '#FFD84A', 0, 0, 4.6, inside=lambda svg: svg.path(ellipse(48, -26, 8, 11), '#FFF6C8'))
        svg.line('M48 -42V-14', 3)
        svg.form('M33 -14H63V-7H33Z', 'steel', 2, 1.6, 4.4)

    folk(
        resident('lamplighter', coat='#4F7A5E', coatDark='#33523F', leather='#7A4E36', steel='#8C96A8', gold='#F6C750', hair='#C8662E'),
        back,
        chest,
        face,
        hat,
        hold,
    )


@drawing
def jester():
    def chest(svg):
        svg.form(ROUND, 'coat', 11, 4.5, 5.5, inside=lambda svg: svg.path('M4 -92H50V0H-2C4 -30 6 -60 4 -92Z', 'other'))
        svg.form('M-36 -78L-20 -62L-4 -74L8 -58L22 -74L36 -62L42 -80C20 -92 -14 -92 -36 -78Z', 'gold', 4, 2.4, 4.6)
        svg.path(ellipse(6, -48, 4) + ellipse(6, -32, 4), 'gold', INK, 2.6)

    def face(svg):
        smile(svg)
        svg.path('M40 -102L44 -92L36 -92Z', 'other', opacity=0.8)
        svg.line('M10 -122L22 -125M36 -125L47 -121', 4, '#5A2A3A')

    def hat(svg):
        svg.form(
            'M-30 -120C-40 -160 -76 -168 -94 -132C-104 -136 -104 -120 -92 -118C-78 -136 -60 -132 -52 -104C-46 -96 -34 -104 -30 -120Z',
            'coat',
            7,
            3.4,
            5.4,
        )
        svg.form('M44 -126C52 -170 92 -172 102 -134C112 -132 108 -118 98 -120C90 -140 74 -140 64 -112C58 -106 50 -112 44 -126Z', 'other', 7, 3.4, 5.4)
        svg.form(
            'M-36 -114C-34 -160 -6 -200 20 -204C24 -176 58 -160 58 -116C28 -128 -8 -128 -36 -114Z',
            'coat',
            9,
            4,
            5.5,
            inside=lambda svg: svg.path('M12 -220C20 -180 14 -150 14 -100H80V-220Z', 'other'),
        )
        svg.form('M-38 -112C-10 -128 32 -128 60 -114L56 -106C30 -118 -8 -118 -34 -104Z', 'gold', 3, 2, 4.6)
        for x, y in ((-93, -122), (101, -124), (20, -206)):
            svg.form(ellipse(x, y, 8), 'gold', 3, 2, 4.2)

    def hold(svg):  # a stick with a small head of himself
        svg.form('M10 -50L70 -76L73 -68L14 -40Z', 'wood', 2, 2, 4.4)
        svg.form(ellipse(82, -78, 14, 14), 'skin', 4, 2, 4.6)
        svg.form('M68 -82C64 -102 74 -110 80 -96C86 -112 100 -104 96 -84C88 -90 76 -90 68 -82Z', 'other', 4, 2, 4.4)
        svg.path(ellipse(80, -76, 2.4, 3) + ellipse(90, -76, 2.4, 3), '#2A1830')

    folk(resident('jester', coat='#C23A56', coatDark='#7E2440', other='#E8B23C', gold='#FFE08A', wood='#B9824E'), None, chest, face, hat, hold)


if __name__ == '__main__':
    draw_all()
