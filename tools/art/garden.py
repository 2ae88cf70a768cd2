"""The garden's ground and hedges: lawn, paths, flower beds, ponds, cliffs. 128 px = 1 unit."""
import math, random, re
from forge import INK, Svg, ellipse, mix, num, outline, round_rect, rounded, smooth

SOIL, WATER = '#54493F', '#2E6F8F'
# what grows in the garden of each act, and the light on it; sunk: how far the stones of its paths have gone into the lawn
GROWS = dict(
    Garden=dict(
        lit='#B9E07A',
        patches=('#7FA85A', '#2F5A48'),
        under='#12301E',
        leaves=('#5E8F50', '#4C7E55', '#6C9A58'),
        petals=('#D9B8CE', '#D8CC92', '#B6C4E2'),
        turned=('#A9CC6A', '#4F8A4C'),
        blooms=('#D9A9C0', '#DCD3A8'),
        water=WATER,
    ),
    Moon=dict(
        sunk=0.2,
        lit='#A8D4EE',
        patches=('#7C9CB4', '#2A4460'),
        under='#142A44',
        leaves=('#54849A', '#486E8E', '#6A94A4'),
        petals=('#D6E2F6', '#B4B8EA', '#E6E4F2'),
        turned=('#A4C8DC', '#4A7EA4'),
        blooms=('#DCE8FA', '#B8B4EE'),
        water='#2B4A70',
    ),
    Autumn=dict(
        lit='#FFD67A',
        patches=('#A8884A', '#5A4634'),
        under='#3E1E1C',
        leaves=('#A8683A', '#8E5038', '#A88A48'),
        petals=('#E0A85A', '#C8704E', '#D8C48A'),
        turned=('#DDB04C', '#8C9A4C'),
        blooms=('#F0C45A', '#E8E0C0'),
        water='#3E6A78',
    ),
)


def tile(look, folder, name, alt):
    """a page for one tile; alt: which of those that may lie in the same place"""
    return Svg(f"tiles/{look['name']}/{folder}/{name}" + (f'_alt{alt}' if alt else '') + '.svg', (0, 0, 128, 128))


def blob(rng, x, y, w, h, count=10, jitter=0.16):
    """a soft patch with an uneven rim"""

    def at(angle):
        return x + w * (1 + rng.uniform(-jitter, jitter)) * math.cos(angle), y + h * (1 + rng.uniform(-jitter, jitter)) * math.sin(angle)

    return smooth([at(math.tau * i / count) for i in range(count)])


def tuft(svg, x, y, colour, scale=1):
    svg.path(
        f'M{num(x-3*scale)} {num(y)}q{num(-2*scale)} {num(-7*scale)} {num(-6*scale)} {num(-10*scale)}M{num(x)} {num(y)}q{num(scale)} {num(-9*scale)} {num(-scale)} {num(-15*scale)}M{num(x+3*scale)} {num(y)}q{num(2*scale)} {num(-7*scale)} {num(7*scale)} {num(-11*scale)}',
        'none',
        colour,
        3.4,
    )


def flower(svg, x, y, colour, scale=1):
    svg.path(
        ''.join(ellipse(x + 5 * scale * math.cos(angle), y + 4 * scale * math.sin(angle), 3.6 * scale) for angle in (0, 1.26, 2.51, 3.77, 5.03)),
        colour,
    )
    svg.path(ellipse(x, y, 2.4 * scale), '#C98A3C')


def lawn(look, number):
    """calm grass; two tiles have a stone, the others a patch of something that grows"""
    rng = random.Random(f'lawn{number}')
    grass = look['joint']
    svg = Svg(f'tiles/{look["name"]}/Floor_{number}.svg', (0, 0, 384, 384), units='3 3')
    svg.path('M0 0H384V384H0Z', grass)
    for _ in range(4):
        w = rng.uniform(44, 84)
        svg.path(blob(rng, rng.uniform(100, 284), rng.uniform(100, 284), w, w * 0.6), mix(grass, rng.choice(look['patches']), 0.16), opacity=0.7)
    places = [(x * 77 + rng.uniform(12, 60), y * 77 + rng.uniform(22, 66)) for x in range(5) for y in range(5)]
    rng.shuffle(places)
    for i, (x, y) in enumerate(places[:13]):
        if i < 8:
            tuft(svg, x, y, mix(grass, look['moss'], 0.34) if i % 2 else mix(grass, '#1E4038', 0.4), rng.uniform(0.8, 1.15))
        elif i < 11:
            svg.path(''.join(ellipse(x + u, y + v, 5, 4) for u, v in ((-5, 0), (5, 0), (0, -5))), mix(grass, look['moss'], 0.2))  # clover
        elif number % 2:
            flower(svg, x, y, mix(rng.choice(look['petals']), grass, 0.25), 0.9)
    x, y = rng.uniform(70, 310), rng.uniform(70, 310)
    for i in range(9 if number % 5 else 0):
        u, v = x + rng.uniform(-44, 44), y + rng.uniform(-26, 26)
        if number % 2:
            tuft(svg, u, v, mix(grass, look['moss'], rng.uniform(0.1, 0.36)), rng.uniform(1.1, 1.7))
        else:
            svg.path(ellipse(u - 4, v + 3, 4, 3) + ellipse(u + 4, v + 4, 4, 3), mix(grass, look['moss'], 0.24))
            flower(svg, u, v, mix('#E8E4D0', grass, 0.3), 0.8)
    if number % 5 == 0:
        x, y = rng.uniform(90, 290), rng.uniform(90, 290)
        svg.path(blob(rng, x, y + 7, 34, 19), mix(grass, '#1E3038', 0.5))
        svg.path(blob(random.Random(number), x, y, 31, 19), mix(look['floor'], grass, 0.35))
        svg.path(f'M{num(x-6)} {num(y-12)}q18 -3 25 8', 'none', '#B9BDB4', 3, 0.5)
        tuft(svg, x - 28, y + 14, mix(grass, look['moss'], 0.3))
        tuft(svg, x + 22, y + 20, mix(grass, look['moss'], 0.3), 0.8)
    svg.save()


# ---- patches: paths and beds. A tile lies between four cells; bit 1, 2, 4, 8: the lower left, lower right, upper left, upper right
# one belongs to the patch. Its rim crosses a tile's edge always at the same place, so any two tiles join.
RIM = 0.38


class Patch:
    def __init__(self, mask, seed):
        self.cells = [mask >> i & 1 for i in range(4)]
        self.phase = random.Random(seed).uniform(0, 6)

    def __call__(self, x, y):
        """above 0 inside"""
        x, y = x / 128, 1 - y / 128
        lower_left, lower_right, upper_left, upper_right = self.cells
        height = lower_left * (1 - x) * (1 - y) + lower_right * x * (1 - y) + upper_left * (1 - x) * y + upper_right * x * y
        return height - RIM + 0.07 * math.sin(math.pi * x) * math.sin(math.pi * y) * math.sin(9 * x + 7 * y + self.phase)

    def along(self, at, edge, upright):
        """moves a place on an edge to where the patch is: both tiles of the edge say the same"""
        low, high = [self(edge, end) > 0 if upright else self(end, edge) > 0 for end in (0, 128)]
        return min(at, 124 * (1 - RIM)) if low and not high else max(at, 128 - 124 * (1 - RIM)) if high and not low else at

    def rim(self):
        """points around the patch, seen from a place inside; whether each lies within the page"""
        corners = [corner for corner, inside in zip(((0, 128), (128, 128), (0, 0), (128, 0)), self.cells) if inside]
        cx, cy = [sum(corner[i] for corner in corners) / len(corners) for i in (0, 1)]
        if len(corners) == 3:
            cx, cy = next(corner for corner in corners if (128 - corner[0], 128 - corner[1]) not in corners)
        crossing = 128 * (1 - RIM)  # where the rim may cross an edge
        ends = [(x, y) for x in (0, 128) for y in (0, 128)]
        ends += [end for v in (0, 128) for u in (crossing, 128 - crossing) for end in ((u, v), (v, u))]
        angles = [i * math.tau / 64 for i in range(64)] + [math.atan2(y - cy, x - cx) % math.tau for x, y in ends if (x, y) != (cx, cy)]
        points = [self.last_inside(cx, cy, angle) for angle in sorted(angles)]
        return points + [(cx, cy)] if len(corners) == 1 else points

    def last_inside(self, x, y, angle):
        """how far one can go from x, y on the patch and on the page"""
        dx, dy = math.cos(angle), math.sin(angle)
        steps = 0
        while steps < 190:
            u, v = x + dx * (steps + 1), y + dy * (steps + 1)
            if not (-0.01 <= u <= 128.01 and -0.01 <= v <= 128.01 and self(u, v) > 0):
                break
            steps += 1
        return tuple(0 if end < 1.6 else 128 if end > 126.4 else end for end in (x + dx * steps, y + dy * steps))


def between(a, b, share):
    return a[0] + (b[0] - a[0]) * share, a[1] + (b[1] - a[1]) * share


def nearer(polygon, here, there):
    """what of a polygon lies nearer to here than to there"""

    def side(point):  # above 0: there
        return sum((point[i] - (here[i] + there[i]) / 2) * (there[i] - here[i]) for i in (0, 1))

    left = []
    for a, b in zip(polygon, polygon[1:] + polygon[:1]):
        if side(a) <= 0:
            left.append(a)
        if side(a) * side(b) < 0:
            left.append(between(a, b, side(a) / (side(a) - side(b))))
    return left


def cells(sites):
    """the ground nearest to each site: a polygon, cut by the middle lines to all others"""
    for x, y in sites:
        polygon = [(x - 90, y - 90), (x + 90, y - 90), (x + 90, y + 90), (x - 90, y + 90)]
        for u, v in sites:
            if (u, v) != (x, y) and abs(u - x) + abs(v - y) <= 240:
                polygon = nearer(polygon, (x, y), (u, v))
        yield polygon


SHARED = [(0, 0, 5, -6), (64, 0, -6, 8), (0, 64, 8, 5)]  # stones that reach over a tile's edge: where they lie, and how far beside it


def path(look, mask, alt):
    """flat stones in earth, with grass between them"""
    grass = look['joint']
    svg = tile(look, 'paths', mask, alt)
    rng = random.Random(f'path{mask}{alt}')
    patch = Patch(mask, f'{mask}{alt}')
    sites = []
    there = []  # whether a stone lies at that site
    for x, y, dx, dy in SHARED:
        for u in (x,) if x else (0, 128):
            for v in (y,) if y else (0, 128):
                sites.append((u + dx, v + dy))
                there.append(patch(u, v) > 0)
    shared = len(sites)
    turn = rng.uniform(0, math.tau)
    sites += [(64 + 20 * math.cos(turn + a) + rng.uniform(-4, 4), 64 + 20 * math.sin(turn + a) + rng.uniform(-4, 4)) for a in (0, 2.1, 4.2)]
    there += [patch(*site) > 0.12 for site in sites[shared:]]
    with svg.clipped('M0 0H128V128H0Z', 'page'):
        rim = patch.rim()
        svg.path(outline(rim), mix(mix(SOIL, look['floorB'], 0.35), grass, 0.3))
        for i, cell in enumerate(cells(sites)):
            if there[i]:
                chance = random.Random(f'{mask}{alt}{i}' if i >= shared else 8 if i < 4 else i // 2)
                stone(svg, look, patch, cell, chance, i, shared)
        for x, y in rim[::4]:
            if 3 < x < 125 and 9 < y < 125:
                tuft(svg, x, y + 5, mix(grass, look['moss'], rng.uniform(0.05, 0.3)), rng.uniform(0.7, 1))
    svg.save()


def stone(svg, look, patch, cell, rng, number, shared):
    """a stone of a path, a little smaller than its cell. The first four lie at the tile's corners, then two on each pair of edges"""
    cx, cy = [sum(corner[i] for corner in cell) / len(cell) for i in (0, 1)]

    def inwards(corner):
        share = 4.2 / max(8, math.dist(corner, (cx, cy)))
        while number >= shared and share < 0.5 and patch(*between(corner, (cx, cy), share)) < 0.03:
            share += 0.04
        x, y = between(corner, (cx, cy), share)
        if number < 6:
            x = patch.along(x, round(cy / 128) * 128, upright=False)
        if number < 4 or 6 <= number < shared:
            y = patch.along(y, round(cx / 128) * 128, upright=True)
        return x, y

    corners = [inwards(corner) for corner in cell]
    colour = mix(mix(look['floor'], look['floorB'], rng.random()), look['joint'], 0.22 + look.get('sunk', 0) + rng.random() * 0.16)
    d = rounded(corners, 11)
    svg.path(d, mix(colour, '#1E2430', 0.4), extra='transform="translate(0 3)"')
    svg.path(d, colour)
    svg.path(f'M{num(cx-8)} {num(min(y for _,y in corners)+6)}q14 -2 20 6', 'none', '#D8DCCB', 2.6, 0.28)


def bedding_plant(svg, x, y, scale, colour):
    svg.path(ellipse(x, y + 3, 13 * scale, 8 * scale), mix(colour, '#16263A', 0.55))
    leaves = ((-7, -1), (7, -1), (0, -6), (0, 2))
    svg.path(''.join(ellipse(x + u * scale, y + v * scale, 7 * scale, 5.4 * scale) for u, v in leaves), colour)
    svg.path(f'M{num(x-3)} {num(y-8*scale)}q6 -4 10 1', 'none', '#A9D07A', 2.4, 0.5)


def bed(look, mask, alt):
    """dark soil full of plants, with a row of small stones around it"""
    grass = look['joint']
    svg = tile(look, 'beds', mask, alt)
    rng = random.Random(f'bed{mask}{alt}')
    patch = Patch(mask, mask)
    with svg.clipped('M0 0H128V128H0Z', 'page'):
        rim = patch.rim()
        d = outline(rim)
        svg.path(d, mix(SOIL, '#2A1C30', 0.45))
        for row in range(7):
            for i in range(6):
                shared = row % 2 and i in (0, 5)  # it reaches over the tile's edge
                chance = random.Random(row) if shared else rng
                x = (0 if i == 0 else 128) if shared else i * 25.6 + (0 if row % 2 else 12.8) + chance.uniform(-4, 4)
                y = row * 18.3 + 10 + chance.uniform(-3, 3)
                if x > 130 or patch(min(x, 128), min(y, 128)) < 0.1:
                    continue
                colour = mix(chance.choice(look['leaves']), grass, 0.2)
                scale = chance.uniform(0.85, 1.15)
                bedding_plant(svg, x, y, scale, colour)
                if not shared and row and rng.random() < 0.3:
                    left = x + rng.uniform(-4, 4)
                    petals = look['petals'][0 if rng.random() < 0.7 else 1]
                    flower(svg, left, y - 6 * scale, mix(petals, grass, 0.3), 0.95)
        for x, y in rim[::3]:
            if 2 < x < 126 and 2 < y < 126:
                svg.path(ellipse(x, y + 2.5, 8, 6), '#26303A')
                svg.path(ellipse(x, y, 7.4, 5.4), mix(look['floor'], grass, rng.uniform(0.1, 0.35)))
                svg.path(f'M{num(x-2)} {num(y-3)}q4 -1 6 2', 'none', '#D8DCCB', 2, 0.4)
    svg.save()


# ---- hedges: the walls -------------------------------------------------------------------------------------
def leaves(svg, look, x, y, w, h, colour, light=0.5, marked=True):
    """a clump; marked: with single leaves on it"""
    svg.path(ellipse(x, y + 4, w, h), mix(colour, '#0F2433', 0.55))
    svg.path(ellipse(x, y, w, h * 0.94), colour)
    svg.path(f'M{num(x-w*.3)} {num(y-h*.55)}q{num(w*.5)} {num(-h*.25)} {num(w*.95)} {num(h*.3)}', 'none', look['lit'], 3, light)
    if not marked:
        return
    svg.path(
        f'M{num(x-w*.5)} {num(y+h*.2)}q{num(w*.2)} {num(-h*.2)} {num(w*.42)} {num(-h*.02)}M{num(x+w*.05)} {num(y+h*.42)}q{num(w*.2)} {num(-h*.2)} {num(w*.42)} {num(-h*.02)}',
        'none',
        mix(colour, '#0F2433', 0.4),
        2.4,
        0.7,
    )


def hedge_face(svg, look, x, w, base, h, variant):
    """leaves over a low wall; clumps that cross a column's edge are the same in all columns"""
    svg.path(f'M{x} {base-h}H{x+w}V{base}H{x}Z', mix(look['capB'], '#10283A', 0.72))
    rows, foot = 6, 26
    for row in range(rows):
        deep = 0.62 - 0.4 * row / rows
        for column in range(-1, 3):
            for i in (2, 0, 3, 1):
                shared = i == 0
                rng = random.Random(f'{row}{i}{0 if shared else (variant or 0)*2+column%2}')
                cx = column * 128 + i * 32 + (row % 2) * 16 - (16 if shared and row % 2 else 0) + rng.uniform(-6, 6)
                cy = base - foot - 4 - (h - foot) * row / rows + rng.uniform(-9, 9)
                if cx + 26 < x or cx - 26 > x + w:
                    continue
                rx, ry = rng.uniform(17, 30), rng.uniform(14, 23)
                colour = mix(mix(look['cap'], look['capB'], rng.random()), '#1B3F4A', deep)
                leaves(svg, look, cx, cy, rx, ry, colour, 0.12 + 0.3 * row / rows)
                if not shared and variant and rng.random() < 0.3:
                    flower(svg, cx + 4, cy - 4, mix(look['blooms'][variant - 1], '#2A4A4A', 0.1 + deep * 0.3), 1.2)
    for column in range(-1, 3):
        for i, (start, length) in enumerate(((0, 46), (46, 38), (84, 44))):
            left = column * 128 + start
            if left + length > x and left < x + w:
                colour = mix(look['plinth'], look['brickB'], (i * 0.37) % 1)
                svg.path(round_rect(left + 1.5, base - foot, length - 3, foot + 4, 7), colour, INK, 3)
                svg.path(f'M{left+9} {base-foot+5}h{length-20}', 'none', '#C9CDD6', 2.6, 0.4)


def foliage():
    """the clumps on top of one cell, row by row: it joins itself on all sides"""
    rng, rows = random.Random(4), 6
    step = 128 / rows
    places = [(column, row) for row in range(rows) for column in range(rows)]
    clumps = [((column + row % 2 / 2 + 0.5) * step + rng.uniform(-6, 6), (row + 0.5) * step + rng.uniform(-6, 6)) for column, row in places]
    return [(x, y, rng.uniform(13, 19), rng.random()) for x, y in clumps]


FOLIAGE = foliage()


def hedge_top(svg, look, x, y, w, h):
    """leaves that depend only on where in its cell a place lies, so that no two pieces of a hedge have a seam between them"""
    svg.tops = [*getattr(svg, 'tops', []), (x, y, x + w, y + h)]  # its rim asks where it is
    svg.path(f'M{x} {y}H{x+w}V{y+h}H{x}Z', mix(look['capB'], look['under'], 0.26))
    clumps = [(u + left, v + top, r, share) for left in range(-128, 384, 128) for top in range(-128, 384, 128) for u, v, r, share in FOLIAGE]
    for cx, cy, r, share in sorted(clumps, key=lambda one: one[1]):
        if x - 20 < cx < x + w + 20 and y - 20 < cy < y + h + 24:
            leaves(svg, look, cx, cy, r, r * 0.84, mix(mix(look['cap'], look['capB'], share), look['under'], 0.14), 0.4, marked=r > 16)


def hedge_rim(svg, look, d):
    """Clumps along the edge of a hedge's top, so that it is no ribbon. d: straight lines from M on with H and V. They meet at the edges of a cell."""
    lines, x, y = [], 0, 0
    for kind, numbers in re.findall(r'([MHV])([\d. ]+)', d):
        at = [float(number) for number in numbers.split()]
        u, v = at if kind == 'M' else (at[0], y) if kind == 'H' else (x, at[0])
        if kind != 'M':
            lines.append((x, y, u, v))
        x, y = u, v
    svg.path(d, 'none', INK, 5, cap='butt')
    clumps = []

    def add(x, y, ways, number):
        found = [
            way for way in ways if any(left <= x + 16 * way[0] <= right and top <= y + 13 * way[1] <= bottom for left, top, right, bottom in svg.tops)
        ]
        if len(found) == 1:  # the side on which the hedge is
            clumps.append((x + 16 * found[0][0], y + 13 * found[0][1], number, found[0]))

    for x, y, u, v in lines:
        low, high = sorted((x, u) if y == v else (y, v))
        for at in range(math.ceil(low / 32) * 32, int(high) + 1, 32):
            add(*((at, y) if y == v else (x, at)), ((0, -1), (0, 1)) if y == v else ((-1, 0), (1, 0)), at % 128)
    for (_, _, x, y), (u, v, _, _) in zip(lines, lines[1:]):
        if (x, y) == (u, v):
            add(x, y, ((-1, -1), (1, -1), (-1, 1), (1, 1)), 0)
    svg.path(''.join(ellipse(x - 4 * way[0], y - 4 * way[1], 18.5, 16) for x, y, _, way in clumps), INK)
    for x, y, at, _ in sorted(clumps, key=lambda one: one[1]):
        share = random.Random(at).random()
        leaves(svg, look, x, y, 17.5, 15, mix(mix(look['cap'], look['capB'], share), look['under'], 0.08), 0.45)


def block_top(svg, look, w, h):
    """of a hedge that stands free: clumps hang over its rim, so that none of it is straight, and flowers grow within"""
    rim = []
    for x in range(0, w + 1, 32):
        for y in range(0, h + 1, 32):
            if x in (0, w) or y in (0, h):
                rng = random.Random(f'{x%128}{y%128}')
                is_corner = x in (0, w) and y in (0, h)
                inwards = 18 if is_corner else 12
                u = x + (inwards if x == 0 else -inwards if x == w else rng.uniform(-5, 5))
                v = y + (inwards if y == 0 else -inwards if y == h else rng.uniform(-5, 5))
                rim.append((u, v, 26 if is_corner else rng.uniform(19, 24), rng.random()))
    svg.path(''.join(ellipse(x, y + 1, r + 5, r * 0.92 + 5) for x, y, r, _ in rim), INK)
    with svg.clipped(round_rect(6, 6, w - 12, h - 12, 20), 'inner'):
        svg.path(f'M0 0H{w}V{h}H0Z', mix(look['capB'], look['under'], 0.4))
        with svg.group('id="cell"'):
            for x, y, r, share in FOLIAGE:
                colour = mix(mix(look['cap'], look['capB'], share), '#1B3F4A', 0.3 + 0.12 * (share * 7 % 1))  # as on its face
                leaves(svg, look, x, y, r, r * 0.84, colour, 0.3, marked=r > 16)
            for i, (x, y, _, share) in enumerate(FOLIAGE[4::5]):  # single leaves that turned earlier, or not yet
                with svg.moved(f'translate({num(x)} {num(y)}) rotate({num(share*180)})'):
                    svg.path('M-8 0C-4 -7 4 -7 8 0C4 7 -4 7 -8 0Z', mix(look['turned'][i % 2], look['under'], 0.12))
                    svg.path('M-6 0H6', 'none', look['under'], 1.8, 0.5)
        for x, y in [(x, y) for y in range(-128, h, 128) for x in range(-128, w, 128) if x or y]:
            svg.write(f'<use href="#cell" x="{x}" y="{y}"/>')
    for x, y, r, share in sorted(rim, key=lambda one: one[1]):
        leaves(svg, look, x, y, r, r * 0.84, mix(mix(look['cap'], look['capB'], share), look['under'], 0.16), 0.4)
    for x, y, petals in ((52, 74, 0), (68, 87, 0), (64, 330, 1), (316, 296, 0), (330, 306, 0)):
        flower(svg, x, y, mix(look['petals'][petals], look['capB'], 0.25), 1.15)


def block_ends(svg, look, w, h):
    """where the face of a hedge that stands free ends: clumps that grow out to the sides, the lower the darker"""
    for side in (-1, 1):
        with svg.clipped(f'M{-40 if side < 0 else w/2} 0H{w/2 if side < 0 else w+40}V{h+9}H{-40 if side < 0 else w/2}Z', f'end{side}'):
            places = [(12, 10, 23), (11, 44, 21), (13, 76, 23), (11, 108, 20), (13, 138, 21)]
            places = [(x if side < 0 else w - x, y, r) for x, y, r in places]
            with svg.clipped(f'M-40 -40H4V{h}H-40ZM{w-4} -40H{w+40}V{h}H{w-4}Z', f'out{side}'):
                for x, y, r in places:
                    svg.path(ellipse(x, y + 1, r + 5, r * 0.92 + 5), INK)
            for i, (x, y, r) in reversed(list(enumerate(places))):
                colour = mix(mix(look['cap'], look['capB'], i * 0.37 % 1), '#1B3F4A', 0.22 + 0.12 * i)
                leaves(svg, look, x, y, r, r * 0.86, colour, 0.34 - 0.05 * i)


# ---- ponds and cliffs --------------------------------------------------------------------------------------
def basin(shut, inset, r, top=0):
    """points around the hole: inset from the closed sides, corners of radius r, open sides reach over the page"""
    left, right, above, below = shut
    x0, x1 = inset if left else -40, 128 - inset if right else 168
    y0, y1 = inset + top if above else -40, 128 - inset if below else 168
    points = []
    for cx, cy, first, rounded in (
        (x1 - r, y0 + r, -90, right and above),
        (x1 - r, y1 - r, 0, right and below),
        (x0 + r, y1 - r, 90, left and below),
        (x0 + r, y0 + r, 180, left and above),
    ):
        if rounded:
            angles = [math.radians(first + turn) for turn in range(0, 91, 10)]
            points += [(cx + r * math.cos(angle), cy + r * math.sin(angle)) for angle in angles]
        else:
            points.append((cx + (r if first in (-90, 0) else -r), cy + (r if first in (0, 90) else -r)))
    return points


def along(rim, step):
    """places on the outline within the page, evenly from edge to edge"""
    runs = [[]]
    for a, b in zip(rim, rim[1:] + rim[:1]):
        for i in range(24):
            x, y = between(a, b, i / 24)
            if -0.5 <= x <= 128.5 and -0.5 <= y <= 128.5:
                runs[-1].append((x, y))
            elif runs[-1]:
                runs.append([])
    if len(runs) > 1 and runs[-1] and math.dist(runs[-1][-1], runs[0][0] if runs[0] else (999, 0)) < 9:
        runs[0] = runs.pop() + runs[0]
    for run in runs:
        if len(run) < 2:
            continue
        way = [0]
        for a, b in zip(run, run[1:]):
            way.append(way[-1] + math.dist(a, b))
        count = max(1, round(way[-1] / step))
        for i in range(count):
            yield run[next(at for at, length in enumerate(way) if length >= (i + 0.5) * way[-1] / count)]


def reed(svg, x, y, scale, colour='#5E8F50'):
    for dx, h, b in ((-9, 34, -9), (-3, 52, -3), (4, 46, 5), (10, 30, 11)):
        svg.path(f'M{num(x+dx*scale)} {num(y)}q{num(b*.2*scale)} {num(-h*.6*scale)} {num(b*scale)} {num(-h*scale)}', 'none', INK, 7, 0.55)
        svg.path(f'M{num(x+dx*scale)} {num(y)}q{num(b*.2*scale)} {num(-h*.6*scale)} {num(b*scale)} {num(-h*scale)}', 'none', colour, 3.6)
    svg.path(round_rect(x - 12 * scale, y - 63 * scale, 9 * scale, 22 * scale, 5), '#8A5C3E', INK, 3)


def pad(svg, x, y, scale, bloom=0):
    svg.path(ellipse(x, y + 4 * scale, 21 * scale, 13 * scale), '#123444', opacity=0.6)
    svg.path(
        f'M{num(x)} {num(y)}L{num(x+19*scale)} {num(y-5*scale)}A{num(20*scale)} {num(12*scale)} 0 1 1 {num(x+14*scale)} {num(y-9*scale)}Z',
        '#5C9A5E',
        '#1E4A44',
        3,
    )
    svg.path(f'M{num(x)} {num(y)}L{num(x-13*scale)} {num(y-4*scale)}M{num(x)} {num(y)}L{num(x-5*scale)} {num(y+8*scale)}', 'none', '#3E7A50', 2.4)
    if bloom:
        svg.path(
            ''.join(f'M{num(x-2)} {num(y-3)}q{u} -9 {v} -15q8 6 {-v*.4:.0f} 15Z' for u, v in ((-12, -12), (-4, -3), (4, 7))),
            '#E4C6DA',
            '#6A3A66',
            2.4,
        )
        svg.path(ellipse(x, y - 6, 3, 2.4), '#E0B45A')


def pond(look, name, shut, alt):
    left, _, above, below = shut
    grass, water = look['joint'], look['water']
    svg = tile(look, 'pits', name, alt)
    with svg.clipped('M0 0H128V128H0Z', 'page'):
        rng = random.Random(f'{name}{alt}')
        svg.path(outline(basin(shut, 2, 56)), mix(grass, '#1E3038', 0.4))
        svg.path(outline(basin(shut, 16, 44)), '#1B3443')  # wet grass, the bank
        svg.path(outline(basin(shut, 19, 44, 14)), mix(water, '#8FC0CC', 0.14))
        svg.path(outline(basin(shut, 27, 42, 14)), water)
        svg.path(outline(basin(shut, 46, 40, 8)), mix(water, '#123A5C', 0.26))
        for x, y, w in (
            ((34, 52, 24), (84, 84, 30), (58, 108, 16)),
            ((80, 48, 26), (38, 98, 20)),
            ((80, 48, 26), (38, 92, 28)),
            ((58, 70, 22),),
            ((40, 84, 30), (92, 58, 18)),
        )[alt]:
            svg.path(f'M{x-w} {y}q{w*.5} -7 {w} 0t{w*.9} 0', 'none', '#9CCAD6', 3, 0.42)
            svg.path(f'M{x-w*.3} {y+9}q{w*.3} -4 {w*.7} 0', 'none', '#9CCAD6', 2.4, 0.28)
        if alt in (1, 2):
            x, y = rng.uniform(46, 70), rng.uniform(66, 82)
            pad(svg, x, y, 1, alt == 1)
            pad(svg, x + rng.uniform(24, 32), y + rng.uniform(6, 18), 0.8)
            pad(svg, x + rng.uniform(10, 28), y - rng.uniform(14, 20), 0.62)
        bank(svg, look, rng, basin(shut, 14, 46))
        if above and alt in (0, 4):
            reed(svg, rng.uniform(44, 84), 66, 0.95)
        if alt in (2, 4) and (left or below):
            reed(svg, 40 if left else 84, 112 if not below else 102, 0.95)
    svg.save()


def bank(svg, look, rng, rim):
    """a row of round stones: one can't fall in here"""
    grass = look['joint']
    for x, y in along(rim, 31):
        w, h = rng.uniform(13.5, 17), rng.uniform(9.5, 12)
        colour = mix(mix(look['floor'], look['floorB'], rng.random()), grass, 0.1 + rng.random() * 0.2)
        svg.path(ellipse(x, y + 3, w, h), '#1D2A38')
        svg.path(ellipse(x, y, w - 1.5, h - 1), colour)
        svg.path(f'M{num(x-w*.1)} {num(y-h*.6)}q{num(w*.5)} 0 {num(w*.72)} {num(h*.6)}', 'none', '#D8DCCB', 2.6, 0.45)
        if rng.random() < 0.3:
            svg.path(f'M{num(x-w*.8)} {num(y+2)}q4 -9 9 -5q5 -7 9 1q-6 7 -18 4Z', mix(grass, look['moss'], 0.25))


# the ledges of a cliff, from the lowest up: how far down the far wall each ends, and its share of darkness
LEDGES = ((105, 0.88), (87, 0.74), (69, 0.52), (50, 0.26))


def cliff(look, name, shut, alt):
    """the ground falls away in ledges, each darker than the one above it, down to where no light comes"""
    left, right, above, below = shut
    void, rock = look['void'], mix(look['brick'], '#C08A5C', 0.55)
    svg = tile(look, 'cliffs', name, alt)
    rng = random.Random(f'cliff{name}{alt}')
    inner = outline(basin(shut, 15, 40))
    with svg.clipped('M0 0H128V128H0Z', 'page'):
        svg.path(outline(basin(shut, 2, 50)), mix(look['joint'], '#1E3038', 0.4))
        with svg.clipped(inner, 'in'):
            svg.path('M-9 -9H137V137H-9Z', void)
            if above:
                for depth, dark in LEDGES:
                    ledge(svg, rng, depth, mix(rock, void, dark))
                ledge(svg, rng, 32, '#9A6840')
            for is_shut, x, way in ((left, 15, 1), (right, 113, -1)):  # rock that is seen from the side
                for wide, dark in ((34, 0.84), (23, 0.66), (11, 0.4)) if is_shut else ():
                    top = (20, 20 + wide * 2.4) if above else (-30, -30)
                    rim = broken([(x, top[0]), (x + way * wide, top[1]), (x + way * wide, 160), (x, 160)], rng)
                    svg.path(outline(rim), mix(rock, void, dark), mix(void, INK, 0.4), 3)
            if below:
                svg.path('M-9 60H137V128H-9Z', svg.linear('glow', look['deep'], 0, look['deep'], 0.6, between=[(0.4, look['deep'], 0.12)]))
        svg.path(inner, 'none', INK, 4)
        bank(svg, look, rng, basin(shut, 12, 46))
    svg.save()


def ledge(svg, rng, depth, colour):
    """a layer of the far wall, with cracks and light on its edge"""
    edge = broken([(-9, depth), (137, depth), (137, -9), (-9, -9)], rng)
    svg.path(outline(edge), colour)
    for x in (rng.uniform(18, 46), rng.uniform(60, 80), rng.uniform(92, 112)):
        svg.path(
            f'M{num(x)} {depth-3}l{num(rng.uniform(-4,4))} {num(-rng.uniform(6,9))}l{num(rng.uniform(-4,4))} -6', 'none', mix(colour, INK, 0.6), 3
        )
    svg.path(outline(edge), 'none', mix(colour, '#F0C89A', 0.34), 5, extra='transform="translate(0 -3)"')
    svg.path(outline(edge), 'none', mix(colour, INK, 0.8), 4)


def broken(rim, rng):
    """an uneven rim, which crosses the page's edges where the even one did"""

    def off(at):
        return min(1, max(0, min(at, 128 - at)) / 12) * rng.uniform(-4.5, 4.5)

    points = []
    for a, b in zip(rim, rim[1:] + rim[:1]):
        steps = max(1, round(math.dist(a, b) / 12))
        edges = [(edge - a[i]) / (b[i] - a[i]) for i in (0, 1) for edge in (0, 128) if min(a[i], b[i]) < edge < max(a[i], b[i])]
        points += [between(a, b, share) for share in sorted([i / steps for i in range(steps)] + edges)]
    return [(x + off(y), y + off(x)) for x, y in points]


def glint(look):
    """a ripple in the light, which the game moves"""
    svg = Svg(f'tiles/{look["name"]}/Glint.svg', (-40, -16, 80, 32))
    svg.path('M-30 -2q15 -8 30 0t28 0', 'none', '#D4EEF2', 3.6)
    svg.path('M-14 8q10 -5 20 0t14 0', 'none', '#D4EEF2', 2.8, 0.7)
    svg.save()


def ground(look, pits):
    glint(look)
    for i in range(9):
        lawn(look, i)
    for alt in (0, 1):
        for mask in range(1, 16):
            path(look, mask, alt)
            bed(look, mask, alt)
    for name, opened in pits.items():
        shut = [side not in opened for side in 'lrud']
        for alt in range(5):
            pond(look, name, shut, alt)
        for alt in (0, 1):
            cliff(look, name, shut, alt)
