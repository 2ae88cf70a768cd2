"""The way from door to door in a castle: paved, overgrown, or under a long carpet. 128 px = 1 unit.
As with a garden's paths, a tile lies between four cells; bit 1, 2, 4, 8: the lower left, lower right, upper left, upper right one belongs to the way."""
import random
from forge import Svg, mix, num, polygon, round_rect

REACH = 76  # from the middle of a cell to the rim


def shape(mask, reach):
    """all that lies within reach of the cells of the way; smaller reaches lie inside as bands of even width"""
    on = [mask >> i & 1 for i in range(4)]
    d = ''
    for i, (x, y) in enumerate(((0, 128), (128, 128), (0, 0), (128, 0))):
        if not on[i]:
            continue
        w, h = 128 if on[i ^ 1] else reach, 128 if on[i ^ 2] else reach
        for a, b in ((w, reach), (reach, h)):
            d += f'M{num(0 if x==0 else 128-a)} {num(0 if y==0 else 128-b)}h{num(a)}v{num(b)}h{num(-a)}Z'
    return 'M0 0H128V128H0Z' if mask == 15 else d


def within(svg, d, draw):
    with svg.clipped(d, svg.new_id('w')):
        draw()


def paved(svg, look, mask, wild):
    """small stones between kerbs; those that cross a tile's edge look the same on both sides"""
    dark = mix(look['joint'], '#0E0620', 0.12)
    kerb = mix(look['floor'], look['trim'], 0.5)
    svg.path(shape(mask, REACH + 5), look['joint'], opacity=0.55)
    svg.path(shape(mask, REACH), dark)

    def kerbs():
        for x in range(-32, 129, 64):
            for y in range(-32, 129, 64):
                rng = random.Random(f'kerb{x%128}{y%128}')
                colour = mix(kerb, dark, rng.uniform(0, 0.22))
                if wild and rng.random() < 0.16:
                    continue
                svg.path(round_rect(x + 2, y + 2, 60, 60, 5), colour)
                svg.path(f'M{x+6} {y+5}H{x+56}M{x+58} {y+6}V{y+54}', 'none', '#FFFFFF', 2.4, 0.13)

    within(svg, shape(mask, REACH - 2), kerbs)
    svg.path(shape(mask, REACH - 15), dark)

    def stones():
        for row in range(4):
            for i in range(-1, 4):
                x, y = i * 32 + (row % 2) * 16, row * 32
                rng = random.Random(f'sett{x%128}{y}')
                colour = mix(mix(look['floor'], look['brick'], 0.25), dark, 0.12 + rng.uniform(0, 0.2))
                chance = rng.random()
                if wild and chance < 0.1:
                    svg.path(round_rect(x + 1.8, y + 1.8, 28.4, 28.4, 9), mix(mix(look['joint'], '#4A3A28', 0.4), colour, 0.25))
                    continue
                svg.path(round_rect(x + 1.8, y + 1.8, 28.4, 28.4, 7), colour)
                svg.path(f'M{x+7} {y+5.5}H{x+23}', 'none', '#FFFFFF', 2.4, 0.14)
                svg.path(f'M{x+7} {y+27}H{x+23}', 'none', '#0E0620', 2.4, 0.2)
                if wild and chance > 0.72:
                    svg.path(f'M{x+2} {y+29}q3 -10 9 -6q5 -9 11 -2q6 -3 7 8Z', mix(look['moss'], look['joint'], 0.35))

    within(svg, shape(mask, REACH - 18), stones)


def carpet(svg, look, mask):
    gold = mix(look['trim'], look['floorB'], 0.42)
    wine = mix('#5E2440', look['joint'], 0.3)
    red = mix('#742A48', look['joint'], 0.12)
    svg.path(shape(mask, REACH + 4), '#0E0620', opacity=0.3)
    svg.path(shape(mask, REACH), gold)
    svg.path(shape(mask, REACH - 6), wine)
    svg.path(shape(mask, REACH - 19), gold)
    svg.path(shape(mask, REACH - 22.5), red)

    def pattern():
        for i, (x, y) in enumerate(((0, 128), (128, 128), (0, 0), (128, 0))):
            if not mask >> i & 1:
                continue
            svg.path(polygon(x - 34, y, x, y - 34, x + 34, y, x, y + 34), wine, gold, 3)
            svg.path(polygon(x - 13, y, x, y - 13, x + 13, y, x, y + 13), gold)

    within(svg, shape(mask, REACH - 26), pattern)
    within(svg, shape(mask, REACH), lambda: svg.path('M-20 70L70 -20H96L-20 96Z', '#FFFFFF', opacity=0.03))


def way(look):
    for mask in range(1, 16):
        svg = Svg(f'tiles/{look["name"]}/paths/{mask}.svg', (0, 0, 128, 128))
        within(svg, 'M0 0H128V128H0Z', lambda: carpet(svg, look, mask) if look['name'] == 'Royal' else paved(svg, look, mask, look['name'] == 'Deep'))
        svg.save()
