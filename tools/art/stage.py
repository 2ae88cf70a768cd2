"""What scenes are made with: other drawings put into them, and layers between which something lives."""
import colorsys, json, re
import xml.etree.ElementTree as ET
from contextlib import contextmanager
from forge import Svg, read, write

WIDTH, HEIGHT = 2400, 1200
REFERENCE = re.compile(r'(?:url\(#|href="#)([^")]+)')


# ---- other drawings
def stamp(svg, file, transform, on='', off='', parts=None, palette=None, pose=None):
    """puts another source into this one; on and off switch optional groups, pose has a transform for parts that don't rest"""
    root = ET.fromstring(re.sub(r' xmlns="[^"]+"', '', read(file)))
    recolour(root, palette or {})
    show(root, on.split(), off.split())
    for child in list(root):
        id = child.get('id')
        if pose and pose.get(id):
            child.set('transform', pose[id])
        if parts is not None and child.tag != 'defs' and id not in parts:
            root.remove(child)
    prefix = svg.new_id('i') + '_'  # so that no two drawings share an id

    def source(element):
        return re.sub(r'(url\(#|href="#|id=")', r'\g<1>' + prefix, ET.tostring(element, encoding='unicode')).strip()

    for defs in root.findall('defs'):
        svg.defs += [source(definition) for definition in defs]
    with svg.moved(transform):
        svg.body += [source(child) for child in root if child.tag != 'defs']


def recolour(root, palette):
    names = dict(reversed(pair.split(':')) for pair in root.get('data-palette', '').split())
    for element in root.iter():
        for attribute in ('fill', 'stroke', 'stop-color'):
            name = names.get(element.get(attribute))
            if name in palette:
                element.set(attribute, palette[name])


def show(element, on, off):
    """leaves out what is hidden, and what only the game needs to know"""
    for child in list(element):
        option = child.get('data-opt')
        if option in off or (child.get('display') == 'none' and option not in on):
            element.remove(child)
            continue
        for attribute in [name for name in child.attrib if name == 'display' or name.startswith('data-')]:
            del child.attrib[attribute]
        show(child, on, off)


# ---- scenes that live: scenery.json
FORMAT = {
    'scene': 'its pieces from far to near, on a page of 2400 x 1200; tools/art/scenes.py writes them',
    'sprite, figure, effect': 'what is seen: a drawing, a figure that plays its clip idle, or a loop of effects.json',
    'frames': 'the drawing is a row of so many, sprite-0 and on, 12 a second',
    'at, size, mirrored': 'its point 0, 0 on the page, its scale, and whether it looks to the left',
    'near': 'how far it follows the pointer: 0 the sky, 1 the ground',
    'drift': 'units per second to the right; what leaves the page comes back at its other side',
    'breath': 'the share of its strength that comes and goes',
    'color, add': 'multiplied with the drawing; true: added to the picture as light',
}
SCENERY = {}  # scene -> its pieces


def scene(name):
    return Svg(f'scenes/{name}.svg', (0, 0, WIDTH, HEIGHT))


class Living(Svg):
    """a scene that the game shows as layers, from far to near, with what moves between them; the still picture has all of it"""

    def __init__(self, name):
        super().__init__(f'scenes/{name}.svg', (0, 0, WIDTH, HEIGHT))
        self.name = name
        self.layers = []  # name, its first line in body, its page
        self.still = []  # first and last lines of what is drawn for the still picture only
        self.pieces = []
        self.home = (0, 0, 1)  # x, y and scale of the group in which pieces are placed

    def layer(self, name, near, left=0, top=0, right=WIDTH, foot=HEIGHT):
        """what is drawn from here on; near: how far it follows the pointer"""
        self.near = near
        self.layers.append((name, len(self.body), (left, top, right - left, foot - top)))
        self.piece(sprite=f'scenes/{self.name}-{name}', at=((left + right) / 2, (top + foot) / 2))

    def piece(self, at, size=1, **fields):
        """fields: those of FORMAT"""
        x, y, scale = self.home
        fields.update(at=[round(x + scale * at[0]), round(y + scale * at[1])], size=round(scale * size, 3), near=self.near)
        self.pieces.append({name: value for name, value in fields.items() if value and (name, value) != ('size', 1)})

    def save(self):
        super().save()
        self.save_layers()

    def save_layers(self):
        ends = [first for _, first, _ in self.layers[1:]] + [len(self.body)]
        for (name, first, page), end in zip(self.layers, ends):
            layer = Svg(f'scenes/{self.name}-{name}.svg', page)
            layer.body = [self.body[i] for i in range(first, end) if not any(start <= i < stop for start, stop in self.still)]
            layer.defs = self.used('\n'.join(layer.body))
            layer.save()
        SCENERY[self.name] = self.pieces

    def used(self, text):
        """the definitions that a text needs, and those that they need"""
        definitions = {re.search('id="([^"]+)"', definition)[1]: definition for definition in self.defs}
        needed, new = set(), set(REFERENCE.findall(text))
        while new:
            needed |= new
            new = {inner for id in new for inner in REFERENCE.findall(definitions[id])} - needed
        return [definition for id, definition in definitions.items() if id in needed]


class Relit(Living):
    """a scene in another light: all but its sky, which is painted in its own colours; own has those that the light doesn't tell"""

    LAMPS = 1

    def __init__(self, name, own):
        super().__init__(name)
        self.own = own

    def layer(self, name, *place, **edges):
        if len(self.layers) == 1:
            self.sky = len(self.body), len(self.defs)
        super().layer(name, *place, **edges)

    def piece(self, at, size=1, **fields):
        if len(self.layers) > 1 and 'color' in fields:
            share = self.LAMPS if fields.get('add') else 1
            fields['color'] = opaque(self.seen(fields['color'][:7]), share * int(fields['color'][7:] or 'FF', 16) / 255)
        super().piece(at, size, **fields)

    def save(self):
        for lines, first in zip((self.body, self.defs), self.sky):
            lines[first:] = [re.sub('#[0-9A-F]{6}', lambda found: self.seen(found[0]), line) for line in lines[first:]]
        self.save_layers()  # nobody asks for a still picture

    def seen(self, painted):
        return self.own.get(painted) or self.lit(painted)


class Morning(Relit):
    SUN, LIFT, LAMPS = (1, 0.86, 0.6), (0.6, 0.58, 0.95), 0.35

    def lit(self, colour):
        """darkness lifts, most in what is red, and the sun adds its own light where something is bright enough to show it"""
        parts = shares(colour)
        light = 0.3 * sum(parts) / 3
        return colour_of(part + (sun - part) * light for part, sun in zip((part**lift for part, lift in zip(parts, self.LIFT)), self.SUN))


class Autumn(Relit):
    """what was green has turned, and the more of blue it had, the redder"""

    GREEN, LEAVES = (0.2, 0.52), (0.125, 0.04)

    def lit(self, colour):
        hue, light, strength = colorsys.rgb_to_hls(*shares(colour))
        (first, last), (gold, red) = self.GREEN, self.LEAVES
        if not first < hue < last:
            return colour
        return colour_of(colorsys.hls_to_rgb(gold + (red - gold) * (hue - first) / (last - first), light * 1.05, min(1, strength * 2)))


def shares(colour):
    return [int(colour[i : i + 2], 16) / 255 for i in (1, 3, 5)]


def colour_of(parts):
    return '#' + ''.join('%02X' % round(255 * part) for part in parts)


@contextmanager
def alive(svg, *pieces):
    """what is drawn within is for the still picture only: in the game the pieces take its place"""
    first = len(svg.body)
    yield
    if isinstance(svg, Living):
        svg.still.append((first, len(svg.body)))
        for piece in pieces:
            svg.piece(**piece)


def only_alive(svg, *pieces):
    """something that the still picture doesn't have"""
    with alive(svg, *pieces):
        pass


def opaque(colour, opacity):
    """#RRGGBBAA"""
    return colour + '%02X' % round(255 * opacity)


def light(x, y, r, breath=0.25, colour='#FFFFFF', sprite='glow-fire', opacity=1):
    size = r / (62 if sprite == 'p-soft' else 256)
    return dict(sprite='scenery/' + sprite, at=(x, y), size=size, color=opaque(colour, opacity), breath=breath, add=True)


def write_scenery():
    def line(value):
        return json.dumps(value, separators=(',', ':'))

    about = ',\n'.join(f'  {json.dumps(name)}: {json.dumps(text)}' for name, text in FORMAT.items())
    scenes = ',\n'.join(f' "{name}": [\n' + ',\n'.join('  ' + line(piece) for piece in pieces) + ']' for name, pieces in SCENERY.items())
    write('../scenery.json', f'{{\n"format": {{\n{about}\n}},\n"scenes": {{\n{scenes}\n}}}}\n')
