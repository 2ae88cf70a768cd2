#!/usr/bin/python3
"""Draws Tarnwick Sans: ./build.py. Needs Debian's python3-fonttools and python3-booleanoperations;
python3-pil as well for specimen.png."""
import sys
from pathlib import Path

from fontTools.agl import UV2AGL
from fontTools.feaLib.builder import addOpenTypeFeaturesFromString
from fontTools.fontBuilder import FontBuilder
from fontTools.pens.cu2quPen import Cu2QuPen
from fontTools.pens.ttGlyphPen import TTGlyphPen
from fontTools.ttLib import newTable
from fontTools.ttLib.tables._k_e_r_n import KernTable_format_0

sys.dont_write_bytecode = True

import figures, letters  # noqa: E401,E402,F401  With what they import they fill GLYPHS.
from face import FACES
from outline import box, extremes, move, reverse, soften, tidy
from parts import GLYPHS
from spacing import FIGURE_WIDTH, kerning, place

HERE = Path(__file__).resolve().parents[2] / "content" / "art" / "font"
SCALE = 2                       # font units per unit of the drawings
ASCENT, DESCENT = 975, 275      # capitals stand in the middle of the line
VERSION = "1.000"


def glyph_name(char):
    return UV2AGL.get(ord(char), f"uni{ord(char):04X}")


def compiled(contours):
    pen = TTGlyphPen(None)
    quadratic = Cu2QuPen(pen, max_err=.7, reverse_direction=True)

    def point(p):
        return round(p.real * SCALE), round(p.imag * SCALE)

    for contour in contours:
        contour = tidy(contour, 1.6)
        quadratic.moveTo(point(contour[0][0]))
        for piece in (part for whole in contour for part in extremes(whole)):
            if len(piece) == 4:
                quadratic.curveTo(*map(point, piece[1:]))
            elif point(piece[0]) != point(piece[1]):
                quadratic.lineTo(point(piece[1]))
        quadratic.closePath()
    return pen.glyph()


def build(f):
    placed = {}
    for char, draw in GLYPHS.items():
        contours = draw(f)
        shift, advance = place(char, contours, f)
        placed[char] = move(contours, shift), advance
    space = f.space
    blanks = {" ": space, "\u00a0": space, "\u202f": space // 2, "\u2009": space // 2, "\u2007": FIGURE_WIDTH}

    missing = [soften(box(60, 0, 500, f.CAP), f.R), reverse(soften(box(130, 70, 430, f.CAP - 70), 0, 30))]
    glyphs, metrics, cmap = {".notdef": compiled(missing)}, {".notdef": (560 * SCALE, 0)}, {}
    for char, (contours, advance) in sorted(placed.items()):
        name = glyph_name(char)
        glyphs[name] = compiled(contours)
        metrics[name] = advance * SCALE, 0
        cmap[ord(char)] = name
    for char, advance in blanks.items():
        name = glyph_name(char) if char != "\u00a0" else "uni00A0"
        glyphs[name] = compiled([])
        metrics[name] = advance * SCALE, 0
        cmap[ord(char)] = name

    font = FontBuilder(1000 * SCALE, isTTF=True)
    font.setupGlyphOrder(list(glyphs))
    font.setupCharacterMap(cmap)
    font.setupGlyf(glyphs)
    table = font.font["glyf"]
    font.setupHorizontalMetrics({n: (a, getattr(table[n], "xMin", 0)) for n, (a, _) in metrics.items()})
    up, down = ASCENT * SCALE, DESCENT * SCALE
    font.setupHorizontalHeader(ascent=up, descent=-down, lineGap=0)
    font.setupNameTable({
        "copyright": "Drawn for Tarnwick", "familyName": f"Tarnwick Sans {f.name}", "styleName": "Regular",
        "uniqueFontIdentifier": f"TarnwickSans-{f.name} {VERSION}", "fullName": f"Tarnwick Sans {f.name}",
        "psName": f"TarnwickSans-{f.name}", "version": f"Version {VERSION}",
        "typographicFamily": "Tarnwick Sans", "typographicSubfamily": f.name})
    font.setupOS2(version=4, usWeightClass=f.weight, sTypoAscender=up, sTypoDescender=-down, sTypoLineGap=0, usWinAscent=up,
                  usWinDescent=down,
                  sxHeight=f.X * SCALE, sCapHeight=f.CAP * SCALE, achVendID="TRNW", fsType=0, fsSelection=0x40 | 0x80,
                  ulUnicodeRange1=1 | 2 | 1 << 9 | 1 << 31, ulCodePageRange1=1 | 4)
    font.setupPost(underlinePosition=-130 * SCALE, underlineThickness=90 * SCALE)

    pairs = kerning(placed, f)
    lines = [f"pos [{' '.join(map(glyph_name, a))}] [{' '.join(map(glyph_name, b))}] {v * SCALE};" for a, b, v in pairs]
    addOpenTypeFeaturesFromString(font.font,
                                  "languagesystem DFLT dflt;\nlanguagesystem latn dflt;\nlanguagesystem cyrl dflt;\n"
                                  "feature kern {\n" + "\n".join(lines) + "\n} kern;")
    flat = {}
    for a, b, v in pairs:
        for x in a:
            for y in b:
                if (x < "\u0400") == (y < "\u0400") or not (x.isalpha() and y.isalpha()):
                    flat[glyph_name(x), glyph_name(y)] = v * SCALE
    old = KernTable_format_0()
    old.version, old.coverage, old.tupleIndex, old.apple = 0, 1, None, False
    old.kernTable = dict(sorted(flat.items(), key=lambda item: -abs(item[1]))[:10900])
    font.font["kern"] = newTable("kern")
    font.font["kern"].version, font.font["kern"].kernTables = 0, [old]

    gasp = font.font["gasp"] = newTable("gasp")
    gasp.version, gasp.gaspRange = 1, {0xFFFF: 0x000A}
    font.font["head"].created = font.font["head"].modified = 3_800_000_000   # the same file from the same drawings
    font.font.recalcTimestamp = False
    path = HERE / f"TarnwickSans-{f.name}.ttf"
    font.save(path)
    print(f"{path.name}: {len(cmap)} characters, {len(pairs)} class pairs, {len(flat)} pairs, {path.stat().st_size // 1024} KiB")


if __name__ == "__main__":
    for face in FACES:
        build(face)
    if "--fonts-only" not in sys.argv:
        import specimen
        specimen.draw(HERE)
