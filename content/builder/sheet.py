"""Turns modules of pictures into an atlas file.

Each stage is kept in the store: what a module holds, each picture's pixels, and the compressed pages. Modules that
follow each other share a page only while they fit one, so a change costs one module's drawing and a page or two.
"""

import math
import re
import zlib
from dataclasses import dataclass, replace

import numpy as np

from builder import archive, atlas, layout, raster, sources, store

UNIT = 1.6  # the kit's pixels (a screen of 1280 x 720) in a layout unit (a screen of 800 x 450)
GAP = 2
SHARED_AREA = 0.8 * layout.LIMIT**2  # pictures leave gaps between them
LATE_AREA = SHARED_AREA / 4  # the program waits while it reads such a page
ON_DEMAND = "on demand"  # a pack that the program never loads as a whole

# Atlas pixels for one of the kit's.
INSTALLED = {"hdpi": 1, "xhdpi": 2}
DOWNLOADED = 1.5  # for all screens
NOTHING = re.compile("$^")
MAGNIFIED = 0.3  # up to this density, a picture would show what a lossy packing leaves out


@dataclass
class Picture:
    id: str
    art: object  # a drawing of the kit
    origin: tuple = (0, 0)  # the point of the drawing that the program places
    trim: bool = True  # cut off the empty margin; a picture that gets stretched keeps it
    width: float = None  # in layout units, when it is not the drawing's width on a screen
    density: float = math.inf  # the most atlas pixels for one of the kit's: what is soft or moves needs fewer


@dataclass
class Piece:
    """A picture that is drawn and waits for its place. Its pixels are in the store."""

    texture: atlas.Texture
    key: str
    is_lossy: bool

    @property
    def room(self):
        return self.texture.box[2] + GAP, self.texture.box[3] + GAP

    @property
    def is_small_still(self):
        """Many of these show at once, and take one draw call if they share a page. Of a movie, one frame shows."""
        return max(self.room) <= layout.LIMIT / 4 and not re.search(r"_\d+$", self.texture.id)


@dataclass
class Contents:
    """What one module gives to an atlas."""

    name: str
    pieces: list
    animations: list
    movies: list
    fonts: list


def build(workshop, modules, density, metadata=None, first=NOTHING, guests=(), away=NOTHING, late=()):
    """The packed atlas of some modules.

    Its pictures whose ids match `first` share a page, with those of the `guests`: modules of another atlas, from which
    they are `away`. Pages of `late` modules are in memory only while they are drawn.
    """
    own, lent = ([contents(workshop, module, density) for module in group] for group in (modules, guests))
    parts = [without(away, part) for part in own]
    together = [piece for part in own + lent for piece in part.pieces if first.match(piece.texture.id)]
    sources.once_each("picture", ((piece.texture.id, part.name) for part in parts for piece in part.pieces))
    sources.once_each("animation", ((a.id, part.name) for part in parts for a in (*part.animations, *part.movies)))
    rest = [without(first, part) for part in parts]
    at_hand = [part for part, module in zip(rest, modules) if module not in late]
    on_demand = [piece for part, module in zip(rest, modules) if module in late for piece in part.pieces]
    groups = [("", group) for group in [together] * bool(together) + grouped(at_hand)]
    groups += [(ON_DEMAND, group) for group in late_groups(on_demand)]
    found = workshop.each(kept_pages, [group for _, group in groups])
    pages = [replace(page, pack=pack) for (pack, _), group in zip(groups, found) for page in group]
    records = {kind: [r for part in parts for r in getattr(part, kind)] for kind in ("animations", "movies", "fonts")}
    return atlas.Atlas(pages, metadata=metadata or {}, **records).packed()


def without(ids, part):
    return replace(part, pieces=[piece for piece in part.pieces if not ids.match(piece.texture.id)])


def contents(workshop, module, density):
    """A module has pictures(), and may have ANIMATIONS, MOVIES and fonts()."""

    def make():
        pieces = workshop.each(drawn, [order(picture, density) for picture in module.pictures()])
        animations, movies = (list(getattr(module, name, ())) for name in ("ANIMATIONS", "MOVIES"))
        return Contents(module.__name__, pieces, animations, movies, list(getattr(module, "fonts", list)()))

    key = f"contents {module.__name__} {density} {sources.of_module(module.__file__)} {sources.of_module(__file__)}"
    found = workshop.kept(key, make)
    return found if all(store.has(piece.key) for piece in found.pieces) else make()


def order(picture, density):
    """What another process needs to draw a picture: its texture so far, the SVG, the size in pixels, and its options."""
    art = picture.art
    scale = min(density, picture.density, (layout.LIMIT - GAP) / max(art.w, art.h))
    width, height = (max(1, math.ceil(side * scale - 1e-6)) for side in (art.w, art.h))
    offset = -picture.origin[0] * scale, -picture.origin[1] * scale
    texture = atlas.Texture(picture.id, art.w * scale / (picture.width or art.w / UNIT), (), offset)
    return texture, art.svg(), width, height, picture.trim, picture.density > MAGNIFIED


def drawn(order):
    texture, svg, width, height, trim, is_lossy = order
    key = store.digest(f"{width} {height} {trim} {svg} spread")
    return piece(texture, key, lambda: raster.draw(svg, width, height), trim, is_lossy)


def piece(texture, key, draw, trim, is_lossy):
    def make():
        pixels, left, top = trimmed(draw()) if trim else (draw(), 0, 0)
        return zlib.compress(raster.spread(pixels).tobytes(), 1), left, top, pixels.shape[1], pixels.shape[0]

    _, left, top, width, height = store.kept(key, make)
    offset = texture.offset[0] + left, texture.offset[1] + top
    return Piece(replace(texture, box=(0, 0, width, height), offset=offset), key, is_lossy)


def trimmed(pixels):
    """The part that shows, and where it lies."""
    seen = pixels[:, :, 0] > 0
    rows, columns = np.flatnonzero(seen.any(axis=1)), np.flatnonzero(seen.any(axis=0))
    if not len(rows):
        return pixels[:1, :1], 0, 0
    top, left = rows[0], columns[0]
    return pixels[top : rows[-1] + 1, left : columns[-1] + 1], int(left), int(top)


def late_groups(pieces):
    """Small pages, so that little is read for what is drawn. A large picture has one of its own."""
    alike, large, small, used = {}, [], [], math.inf
    for piece in pieces:
        alike.setdefault(piece.key, []).append(piece)
    for same in alike.values():
        area = math.prod(same[0].room)
        if area > LATE_AREA / 4:
            large.append(same)
            continue
        if used + area > LATE_AREA:
            small.append([])
            used = 0
        small[-1] += same
        used += area
    return large + small


def grouped(parts):
    """The pieces that are laid out together."""
    groups, used = [], math.inf
    for part in parts:
        area = sum(math.prod(piece.room) for piece in part.pieces)
        if used + area > SHARED_AREA:
            groups.append([])
            used = 0
        groups[-1] += part.pieces
        used += area
    return groups


def kept_pages(pieces):
    return store.kept(f"pages {pieces} {sources.of_module(__file__)}", lambda: paged(pieces))


def paged(pieces):
    """Pages with the pieces on them, their blocks already compressed."""
    pages = []
    for is_lossy in True, False:
        for pixels, textures in laid_out([piece for piece in pieces if piece.is_lossy == is_lossy]):
            block = archive.Deflated(raster.webp(pixels, is_lossy), level=0)  # packed already, and only wrapped
            height, width = pixels.shape[:2]
            pages.append(atlas.Page(width, height, block, textures, atlas.BGRA))
    return pages


def laid_out(pieces):
    """Pages as (pixels, textures). Equal pictures share a box."""
    alike = {}
    for piece in pieces:
        alike.setdefault(piece.key, []).append(piece)
    stills = {i for i, same in enumerate(alike.values()) if any(piece.is_small_still for piece in same)}
    places, sizes = layout.arrange([same[0].room for same in alike.values()], together=stills)
    sheets = [np.zeros((height, width, 4), np.uint8) for width, height in sizes]
    textures = [[] for _ in sizes]
    for (key, same), (page, x, y) in zip(alike.items(), places):
        width, height = same[0].texture.box[2:]
        pixels = np.frombuffer(zlib.decompress(store.read(key)[0]), np.uint8).reshape(height, width, 4)
        framed = np.pad(pixels, ((1, 1), (1, 1), (0, 0)), "edge")  # a stretched edge blends into itself
        sheets[page][y : y + height + GAP, x : x + width + GAP] = framed
        textures[page] += [replace(piece.texture, box=(x + 1, y + 1, width, height)) for piece in same]
    return zip(sheets, textures)
