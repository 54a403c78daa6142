"""Turns drawings into an atlas."""

import math
from dataclasses import dataclass

import numpy as np

from builder import atlas, layout

UNIT = 1.6  # the kit's pixels (a screen of 1280 x 720) in a layout unit (a screen of 800 x 450)
DENSITIES = {"hdpi": 1, "xhdpi": 2}  # atlas pixels for one of the kit's
GAP = 2


@dataclass
class Picture:
    id: str
    art: object  # a drawing of the kit
    origin: tuple = (0, 0)  # the point of the drawing that the program places
    trim: bool = True  # cut off the empty margin; a picture that gets stretched keeps it
    width: float = None  # in layout units, when it is not the drawing's width on a screen


def build(workshop, pictures, density, **records):
    """An atlas of the pictures for one density of screen."""
    pictures = list(pictures)
    largest = lambda art: (layout.LIMIT - GAP) / max(art.w, art.h)
    scales = [min(DENSITIES[density], largest(picture.art)) for picture in pictures]
    size = lambda side, scale: max(1, math.ceil(side * scale - 1e-6))
    drawings = workshop.draw(
        [(p.art.svg(), size(p.art.w, scale), size(p.art.h, scale)) for p, scale in zip(pictures, scales)]
    )
    cuts = [trimmed(pixels) if p.trim else (pixels, 0, 0) for p, pixels in zip(pictures, drawings)]
    units = [p.width or p.art.w / UNIT for p in pictures]
    return assemble(
        [
            (p.id, p.art.w * scale / width, (p.origin[0] * scale, p.origin[1] * scale), *cut)
            for p, scale, width, cut in zip(pictures, scales, units, cuts)
        ],
        **records,
    )


def assemble(pieces, **records):
    """Lays (id, pixels in a layout unit, origin, pixels, x, y) out on pages."""
    places, sizes = layout.arrange([(p[3].shape[1] + GAP, p[3].shape[0] + GAP) for p in pieces], layout.LIMIT)
    sheets = [np.zeros((height, width, 4), np.uint8) for width, height in sizes]
    textures = [[] for _ in sizes]
    for (name, scale, origin, pixels, left, top), (page, x, y) in zip(pieces, places):
        height, width = pixels.shape[:2]
        framed = np.pad(pixels, ((1, 1), (1, 1), (0, 0)), "edge")  # a stretched edge blends into itself
        sheets[page][y : y + height + GAP, x : x + width + GAP] = framed
        offset = left - origin[0], top - origin[1]
        textures[page].append(atlas.Texture(name, scale, (x + 1, y + 1, width, height), offset))
    pages = [atlas.Page(s.shape[1], s.shape[0], s.tobytes(), t) for s, t in zip(sheets, textures)]
    return atlas.Atlas(pages, **records)


def trimmed(pixels):
    """The part that shows, and where it lies."""
    seen = pixels[:, :, 0] > 0
    rows, columns = np.flatnonzero(seen.any(axis=1)), np.flatnonzero(seen.any(axis=0))
    if not len(rows):
        return pixels[:1, :1], 0, 0
    top, left = rows[0], columns[0]
    return pixels[top : rows[-1] + 1, left : columns[-1] + 1], int(left), int(top)
