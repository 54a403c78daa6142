"""Atlas files: texture pages with named pictures on them, animations, frame movies, bitmap fonts and metadata.

All numbers are big-endian; a text is its byte count (u16) and its UTF-8 bytes. The second word of a file is the CRC-32
of everything after the header's three words. A page block holds, by the page's format:

    NATIVE            width x height pixels, each A, R, G, B with straight alpha, rows from the top
    BGRA              a WebP picture with straight alpha
    COMPRESSED        ETC1 blocks of 4 x 4 pixels, 8 bytes each, row by row
    COMPRESSED_ALPHA  ETC2 blocks with EAC alpha, 16 bytes each, row by row

A metadata value is its JSON text, after its byte count as u32.
"""

import json
import struct
import zlib
from dataclasses import dataclass, field

from builder import archive

VERSION = 9
NATIVE, BGRA, COMPRESSED, COMPRESSED_ALPHA = range(4)
QUAD, MASK, NESTED = range(3)
WITH_ID, WITH_TRANSFORM, WITH_ALPHA = 1, 2, 4


@dataclass
class Texture:
    id: str
    scale: float  # atlas pixels in a layout unit
    box: tuple  # x, y, width, height on the page
    offset: tuple = (0, 0)  # from the picture's origin to the box's upper left corner, in atlas pixels


@dataclass
class Page:
    width: int
    height: int
    block: bytes
    textures: list
    format: int = NATIVE
    pack: str = ""


@dataclass
class Layer:
    """One layer of an animation. Each frame is (number, (a, b, c, d, tx, ty) or None, alpha or None)."""

    target: str  # id of the texture, or of the nested animation
    frames: list
    kind: int = QUAD
    name: str = ""  # a name by which the program finds the layer
    masked: int = 0  # a mask covers this many of the layers after it


@dataclass
class Animation:
    id: str
    fps: int
    length: int
    layers: list  # from back to front; an animation nested here must stand earlier in the file
    labels: dict = field(default_factory=dict)


@dataclass
class Movie:
    """Plays the textures ID_0, ID_1, ..."""

    id: str
    fps: int
    length: int
    skip: int = 1
    labels: dict = field(default_factory=dict)


@dataclass
class Font:
    """A bitmap font on the texture of the same id."""

    id: str
    line_spacing: float
    size: float
    glyphs: dict  # code: (left, top, right, bottom, u left, v top, u right, v bottom, advance)
    kerning: dict = field(default_factory=dict)  # (code before, code): amount


@dataclass
class Atlas:
    pages: list
    animations: list = field(default_factory=list)
    movies: list = field(default_factory=list)
    fonts: list = field(default_factory=list)
    metadata: dict = field(default_factory=dict)
    source: str = ""  # name of the file that tells where each picture came from

    def pack(self):
        """The bytes of the atlas file."""
        records = self.records()
        body = records + b"".join(p.block for p in self.pages)
        return struct.pack(">3I", VERSION, zlib.crc32(body), len(records)) + body

    def packed(self):
        """The block-compressed atlas file, of pages whose blocks are `archive.Deflated`."""
        records = self.records()
        checksum = zlib.crc32(records)
        for p in self.pages:
            checksum = p.block.checksum_after(checksum)
        head = struct.pack(">3I", VERSION, checksum, len(records))
        return archive.join([archive.Deflated(head + records), *(p.block for p in self.pages)], head[4:8])

    def records(self):
        return b"".join(
            [
                text(self.source),
                table("H", self.pages, page),
                table("H", self.animations, animation),
                table("H", self.movies, movie),
                table("H", self.fonts, font),
                table("I", self.metadata.items(), metadata),
            ]
        )


def text(value):
    raw = value.encode()
    return struct.pack(">H", len(raw)) + raw


def table(count, items, pack):
    return struct.pack(">" + count, len(items)) + b"".join(map(pack, items))


def label(item):
    return text(item[0]) + struct.pack(">H", item[1])


def texture(t):
    return text(t.id) + struct.pack(">7f", t.scale, *t.box, *t.offset)


def page(p):
    head = struct.pack(">IHHB", len(p.block), p.width, p.height, p.format)
    return head + text(p.pack) + table("H", p.textures, texture)


def layer(l):
    _, transform, alpha = l.frames[0]
    options = WITH_ID * bool(l.name) | WITH_TRANSFORM * (transform is not None) | WITH_ALPHA * (alpha is not None)
    out = struct.pack(">BB", l.kind, options) + text(l.target)
    if l.kind == MASK:
        out += table("H", range(l.masked), lambda i: struct.pack(">H", i))
    if l.name:
        out += text(l.name)
    return out + table("H", l.frames, lambda f: struct.pack(">H", f[0]) + floats(f[1]) + floats(f[2]))


def floats(value):
    """A transform, an alpha or nothing."""
    values = () if value is None else value if isinstance(value, tuple) else (value,)
    return struct.pack(f">{len(values)}f", *values)


def animation(a):
    head = text(a.id) + struct.pack(">BH", a.fps, a.length)
    return head + table("H", a.labels.items(), label) + table("H", a.layers, layer)


def movie(m):
    return text(m.id) + struct.pack(">BHH", m.fps, m.skip, m.length) + table("H", m.labels.items(), label)


def font(f):
    head = text(f.id) + struct.pack(">2f", f.line_spacing, f.size)
    glyphs = table("i", sorted(f.glyphs.items()), lambda g: struct.pack(">i9f", g[0], *g[1]))
    return head + glyphs + table("i", sorted(f.kerning.items()), lambda k: struct.pack(">iif", *k[0], k[1]))


def metadata(item):
    raw = json.dumps(item[1], ensure_ascii=False).encode()
    return text(item[0]) + struct.pack(">I", len(raw)) + raw
