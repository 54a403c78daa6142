"""Reads archives and atlases back, for the tests and for content/show."""

import io
import json
import struct
import zlib

import numpy as np
from PIL import Image

from builder import atlas


def uncompress(data):
    """The image of a block-compressed file, and the checksum in its header."""
    size, checksum, count = struct.unpack_from(">3I", data)
    file, blocks = io.BytesIO(data[12:]), []
    while head := file.read(4):
        blocks.append(zlib.decompress(file.read(struct.unpack(">I", head)[0])))
    image = b"".join(blocks)
    if len(image) != size or len(blocks) != count:
        raise ValueError("the header tells another size")
    return image, checksum


class Reader:
    def __init__(self, data):
        self.data, self.at = data, 0

    def take(self, format):
        values = struct.unpack_from(">" + format, self.data, self.at)
        self.at += struct.calcsize(">" + format)
        return values if len(values) > 1 else values[0]

    def text(self, count="H"):
        return self.take(f"{self.take(count)}s").decode()

    def table(self, count, read):
        return [read() for _ in range(self.take(count))]

    def labels(self):
        return dict(self.table("H", lambda: (self.text(), self.take("H"))))

    def atlas(self):
        version, _, records = self.take("3I")
        source = self.text() if version >= 9 else ""
        pages = self.table("H", self.page)
        found = atlas.Atlas(
            pages,
            self.table("H", self.animation),
            self.table("H", self.movie),
            self.table("H", self.font),
            dict(self.table("I", lambda: (self.text(), json.loads(self.text("I"))))),
            source,
        )
        if self.at != records + 12:
            raise ValueError("the records end elsewhere than the header tells")
        for page in pages:
            page.block = self.take(f"{page.block}s")
        return found

    def page(self):
        size, width, height, format = self.take("IHHB")
        pack = self.text()
        return atlas.Page(width, height, size, self.table("H", self.texture), format, pack)

    def texture(self):
        name, scale, *numbers = self.text(), *self.take("7f")
        return atlas.Texture(name, scale, tuple(numbers[:4]), tuple(numbers[4:]))

    def animation(self):
        name, (fps, length) = self.text(), self.take("BH")
        labels = self.labels()
        return atlas.Animation(name, fps, length, self.table("H", self.layer), labels)

    def layer(self):
        kind, options = self.take("BB")
        target = self.text()
        masked = len(self.table("H", lambda: self.take("H"))) if kind == atlas.MASK else 0
        name = self.text() if options & atlas.WITH_ID else ""

        def frame():
            number = self.take("H")
            transform = self.take("6f") if options & atlas.WITH_TRANSFORM else None
            return number, transform, self.take("f") if options & atlas.WITH_ALPHA else None

        return atlas.Layer(target, self.table("H", frame), kind, name, masked)

    def movie(self):
        name, (fps, skip, length) = self.text(), self.take("BHH")
        return atlas.Movie(name, fps, length, skip, self.labels())

    def font(self):
        name, (spacing, size) = self.text(), self.take("2f")
        glyphs = self.table("i", lambda: (self.take("i"), self.take("9f")))
        kerning = self.table("i", lambda: (self.take("ii"), self.take("f")))
        return atlas.Font(name, spacing, size, dict(glyphs), dict(kerning))


def pixels(page):
    """The pixels of a page without GPU blocks."""
    if page.format == atlas.BGRA:
        return np.asarray(Image.open(io.BytesIO(page.block)).convert("RGBA"))[:, :, [3, 0, 1, 2]]
    return np.frombuffer(page.block, np.uint8).reshape(page.height, page.width, 4)
