"""The merchant, and the cook who gives the tips. Both share one build; hat, chest and what they hold tell them apart."""
from forge import INK, Svg, draw_all, drawing, ellipse, round_rect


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
        svg.line('M22 -88C27 -84 35 -84 39 -88', 3.6, '#7A3530')
        svg.form(ellipse(31, -98, 7, 5.6), 'skin', 3, 1.6, 4)
        svg.line('M10 -121L24 -122M34 -122L46 -120', 4.4, 'hair')

    def hat(svg):
        svg.form('M-30 -128C-56 -140 -52 -172 -28 -172C-24 -194 8 -202 22 -186C42 -200 70 -184 62 -160C72 -146 62 -130 50 -128Z', 'apron', 10, 4, 5.5)
        svg.line('M-8 -150C-6 -142 -6 -138 -4 -134M28 -152C28 -144 28 -138 26 -134', 3.4, opacity=0.45)
        svg.form('M-34 -138C-6 -130 30 -130 56 -138L54 -116C28 -122 -6 -122 -32 -114Z', 'apron', 5, 3, 5)

    def hold(svg):
        svg.form('M6 -50L74 -100L79 -92L14 -42Z', 'wood', 2, 2, 4.4)
        svg.form('M70 -98C70 -116 92 -124 101 -109C106 -97 91 -86 77 -87Z', 'steel', 5, 3, 5)
        svg.path('M78 -99C81 -109 93 -112 97 -104C92 -102 86 -97 78 -99Z', '#B8323F')

    svg = Svg(
        'characters/npc-cook.svg',
        (-112, -216, 224, 232),
        dict(skin='#F2B98C', boot='#5E3E34', coat='#4E7FB0', coatDark='#33557E', apron='#F4EBDD', hair='#A4552E', wood='#B9824E', steel='#B4BCCC'),
        kind='biped',
        height='150',
    )
    folk(svg, None, chest, face, hat, hold)


if __name__ == '__main__':
    draw_all()
