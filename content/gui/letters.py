"""Bitmap fonts, for numbers that count and texts that change with every frame."""

import math

from builder.atlas import Font
from builder.sheet import Picture
from kit import Art
from kit.lettering import kerning, measure
from kit.palette import GOLD_TEXT

ATLAS = "gui"
AT_HAND = True

DIGITS = "0123456789"
SIGNS = " \u00a0.,:;/+-%×x$€KMB()"
TEXT = "".join(map(chr, range(33, 127))) + " \u00a0ÀÂÇÈÉÊËÎÏÔŒÙÛÜàâçèéêëîïôœùûü«»’…°€£×"

SIZE = 40  # of the letters on the sheet, in the kit's pixels, and of the em in the font's own units
LINE = 48
MARGIN = 5
WIDTH = 640

FONTS = {  # id: face, characters, outline, whether all digits are equally wide, colour
    "TrebuchetMSFont": ("body", TEXT, 0, False),
    "TrebuchetMSBoldFont": ("label", TEXT, 3.4, False),
    "MentoneMonospace": ("title", DIGITS + SIGNS, 3.4, True),
    "RollupFont": ("title", DIGITS + " .,\u00a0", 3.4, True, GOLD_TEXT),
}


def sheet(name, face, characters, outline, even, fill="#ffffff"):
    """The letters in rows, and where each lies. A line is an em high, with the capitals in its middle."""
    cells, x, y = {}, 0, 0
    for letter in sorted(set(characters)):
        width = math.ceil(measure(letter, SIZE, face)) + 2 * MARGIN
        if x + width > WIDTH:
            x, y = 0, y + LINE + 2 * MARGIN
        cells[letter] = x, y, width
        x += width
    height = y + LINE + 2 * MARGIN
    art, glyphs = Art(WIDTH, height), {}
    widest = max(measure(digit, SIZE, face) for digit in DIGITS)
    for letter, (x, y, width) in cells.items():
        middle = y + MARGIN + LINE / 2
        art.text(x + MARGIN, middle, letter, SIZE, face, fill, outline=outline, anchor="start")
        advance = measure(letter, SIZE, face)
        slack = (widest - advance) / 2 if even and letter in DIGITS else 0
        left, top = slack - MARGIN, (SIZE - LINE) / 2 - MARGIN
        bottom = y + LINE + 2 * MARGIN
        box = left, top, left + width, top + LINE + 2 * MARGIN
        glyphs[ord(letter)] = *box, x / WIDTH, y / height, (x + width) / WIDTH, bottom / height, advance + 2 * slack
    pairs = {} if even else kerning("".join(cells), SIZE, face)
    return Picture(name, art, trim=False), Font(name, SIZE * 1.2, SIZE, glyphs, pairs)


def pictures():
    return [sheet(name, *font)[0] for name, font in FONTS.items()]


def fonts():
    return [sheet(name, *font)[1] for name, font in FONTS.items()]
