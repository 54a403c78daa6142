"""Text in the faces of the house, fitted to its box."""

import math
import os
from functools import lru_cache

from fontTools.ttLib import TTFont

from kit.palette import CREAM, GOLD_TEXT, INK, mix

FONT = {  # role: family, file, capital height in em
    "title": ("Titan One", "titan-one.ttf", 0.72),  # machine titles, win numbers
    "label": ("Lilita One", "lilita-one.ttf", 0.70),  # buttons, tabs, counters
    "party": ("Luckiest Guy", "luckiest-guy.ttf", 0.70),  # BIG WIN, badges that shout
    "script": ("Leckerli One", "LeckerliOne-Regular.ttf", 0.70),
    "body": ("Quicksand", "Quicksand-Bold.ttf", 0.70),  # sentences
    # Hands in which single machines write.
    "roman": ("Cinzel", "cinzel.ttf", 0.70),
    "slab": ("Alfa Slab One", "alfa-slab-one.ttf", 0.78),
    "didone": ("Abril Fatface", "abril-fatface.ttf", 0.70),
    "uncial": ("Righteous", "righteous.ttf", 0.70),
    "bazaar": ("Bubblegum Sans", "bubblegum-sans.ttf", 0.68),
    "carved": ("Rammetto One", "rammetto-one.ttf", 0.79),
}


@lru_cache
def face(file):
    """Characters, their advance widths and the em square of a font."""
    font = TTFont(os.path.join(os.environ["VQ_FACES"], file))
    return font.getBestCmap(), font["hmtx"], font["head"].unitsPerEm


def measure(text, size, font="label", spacing=0):
    """The width of a text on one line."""
    characters, advances, em = face(FONT[font][1])
    return sum(advances[characters.get(ord(c), ".notdef")][0] for c in text) * size / em + spacing * len(text)


def kerning(text, size, font="label"):
    """What the face adds between two letters, for each pair of a text that it kerns: {(code, code): width}."""
    file = TTFont(os.path.join(os.environ["VQ_FACES"], FONT[font][1]))
    names, em, pairs = (
        {glyph: code for code, glyph in file.getBestCmap().items() if chr(code) in text},
        file["head"].unitsPerEm,
        {},
    )
    lookups = file["GPOS"].table.LookupList.Lookup
    subtables = [getattr(table, "ExtSubTable", table) for lookup in lookups for table in lookup.SubTable]
    for table in (t for t in subtables if t.LookupType == 2):
        for left in names.keys() & set(table.Coverage.glyphs):
            for right in names:
                value = kern(table, left, right)
                if value:
                    pairs.setdefault((names[left], names[right]), value * size / em)
    return pairs


def kern(table, left, right):
    """The change of the left letter's width in one table of pairs."""
    if table.Format == 1:
        records = table.PairSet[table.Coverage.glyphs.index(left)].PairValueRecord
        value = next((r.Value1 for r in records if r.SecondGlyph == right), None)
    else:
        row = table.Class1Record[table.ClassDef1.classDefs.get(left, 0)]
        value = row.Class2Record[table.ClassDef2.classDefs.get(right, 0)].Value1
    return getattr(value, "XAdvance", 0)


class Lettering:
    """Texts with their outlines, titles on an arch."""

    def text(
        self,
        x,
        y,
        s,
        size=24,
        font="label",
        fill=CREAM,
        ink=INK,
        outline=None,
        anchor="middle",
        fit=None,
        deep=None,
        spacing=0,
    ):
        """Text with a round outline and a little thickness below. fit = the width it must stay within."""
        if fit:
            w = measure(s, size, font, spacing)
            size = size * min(1, fit / w)
        family, _, cap = FONT[font]
        base = y + size * cap / 2
        o = max(1.5, size * 0.085) if outline is None else outline
        deep = (size * 0.06 if deep is None else deep) if o else 0
        if "," in fill:
            fill = self.lin(fill, 0, base, 0, base - size * cap, ' gradientUnits="userSpaceOnUse"')
        sp = f' letter-spacing="{spacing}"' if spacing else ""
        s = s.replace("&", "&amp;").replace("<", "&lt;")
        t = lambda dy, more: (
            f'<text x="{x:g}" y="{base+dy:.2f}" font-family="{family}" font-size="{size:.2f}" '
            f'font-weight="{700 if font == "body" else 400}" text-anchor="{anchor}"{sp} {more}>{s}</text>'
        )
        if o:
            st = f'fill="{ink}" stroke="{ink}" stroke-width="{2*o:.2f}" stroke-linejoin="round"'
            if deep:
                self.add(t(deep, st))
            self.add(t(0, st))
        self.add(t(0, f'fill="{fill}"'))
        return size

    def arc(self, x, y, s, size, bend=0.00035, font="title", spacing=0, layers=None, fit=None):
        """A title on a gentle arch, letter by letter. layers: (fill, stroke, width, dy) from back to front."""
        w = measure(s, size, font, spacing)
        if fit and w > fit:
            size, w = size * fit / w, fit
        family, _, cap = FONT[font]
        for fill, stroke, sw, dy in layers:
            at = x - w / 2
            if "," in fill:
                fill = self.lin(fill, 0, size * cap / 2, 0, -size * cap / 2, ' gradientUnits="userSpaceOnUse"')
            for c in s:
                cw = measure(c, size, font, spacing)
                m = at + cw / 2 - x
                st = f' stroke="{stroke}" stroke-width="{sw:g}" stroke-linejoin="round"' if sw else ""
                self.add(
                    f'<text transform="translate({x+m:.2f} {y+bend*m*m+dy:.2f}) '
                    f'rotate({math.degrees(math.atan(2*bend*m)):.2f})" y="{size*cap/2:.2f}" '
                    f'font-family="{family}" font-size="{size:.2f}" text-anchor="middle" '
                    f'fill="{fill}"{st}>{c.replace("&", "&amp;")}</text>'
                )
                at += cw

    def logo(self, x, y, s, size, fill=GOLD_TEXT, edge="#fff3c4", body="#a01350", ink=INK, **kw):
        """A machine title: thick dark base, coloured body, bright edge, gradient face."""
        k = size / 60
        self.arc(
            x,
            y,
            s,
            size,
            layers=[
                (ink, ink, 20 * k, 5 * k),
                (ink, ink, 20 * k, 0),
                (body, body, 13 * k, 3.5 * k),
                (mix(body, "#ffffff", 0.25), mix(body, "#ffffff", 0.25), 13 * k, 0),
                (ink, ink, 5 * k, 1.5 * k),
                (edge, edge, 1.6 * k, -0.5 * k),
                (fill, "none", 0, 0.6 * k),
            ],
            **kw,
        )

    def cheer(self, x, y, s, size, body="#e01f5c", **kw):
        """What a win shouts: gold letters in a thick enamel body."""
        k, deep, light = size / 190, mix(body, INK, 0.55), mix(body, "#ffffff", 0.42)
        rims = (INK, 46, 16), (INK, 46, 0), (deep, 30, 12), (body, 30, 0), (light, 24, -2), ("#8f3a08", 14, 4)
        layers = [(colour, colour, width * k, drop * k) for colour, width, drop in (*rims, ("#fff3c4", 9, -1))]
        self.arc(x, y, s, size, 0.00016, "party", 2, [*layers, (GOLD_TEXT, "none", 0, k)], **kw)
