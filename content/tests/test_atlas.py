"""The files that the builder writes, read back."""

import random
import sys
import unittest
from pathlib import Path

import numpy as np

sys.path.insert(0, str(Path(__file__).resolve().parent.parent))

from builder import archive, reader, sheet  # noqa: E402
from builder.atlas import Atlas, Page, Texture  # noqa: E402
from fixtures.recipe import every_record  # noqa: E402


class AtlasTest(unittest.TestCase):
    def test_layout_of_the_file(self):
        image = Atlas([Page(1, 1, b"ARGB", [Texture("t", 2, (0, 0, 1, 1), (-1, 0))])], source="s").pack()
        expected = (
            "00000009 ******** 0000003b 0001 73"  # version, checksum, length of the records, source
            "0001 00000004 0001 0001 00 0000"  # one page: block size, width, height, format, pack
            "0001 0001 74 40000000 00000000 00000000 3f800000 3f800000 bf800000 00000000"  # one texture
            "0000 0000 0000 00000000 41524742"  # no animations, movies, fonts, metadata; the block
        )
        wanted, found = expected.replace(" ", ""), image.hex()
        self.assertEqual(len(found), len(wanted))
        self.assertEqual(found, "".join(f if w == "*" else w for w, f in zip(wanted, found)))

    def test_every_record_comes_back(self):
        self.assertEqual(reader.Reader(every_record().pack()).atlas(), every_record())

    def test_packed_file_knows_its_content(self):
        image = every_record().pack()
        unpacked, checksum = reader.uncompress(archive.compress(image, block=100))
        self.assertEqual(unpacked, image)
        self.assertEqual(checksum, int.from_bytes(image[4:8], "big"))

    def test_pictures_keep_their_pixels_and_their_place(self):
        dice = random.Random(7)
        pieces = []
        for number in range(200):
            shape = dice.randint(1, 400), dice.randint(1, 400), 4
            drawing = np.random.default_rng(number).integers(0, 255, shape, np.uint8)
            margin = dice.randint(0, 5)
            drawing = np.pad(drawing, ((margin, 0), (2 * margin, 0), (0, 0)))
            pieces.append((str(number), 2, (3, 4), *sheet.trimmed(drawing)))
        found = reader.Reader(sheet.assemble(pieces).pack()).atlas()
        textures = {t.id: (t, reader.pixels(page)) for page in found.pages for t in page.textures}
        for name, scale, origin, pixels, left, top in pieces:
            texture, page = textures[name]
            x, y, width, height = map(int, texture.box)
            self.assertTrue(np.array_equal(page[y : y + height, x : x + width], pixels), name)
            self.assertEqual(texture.scale, scale)
            self.assertEqual(texture.offset, (left - 3, top - 4))


if __name__ == "__main__":
    unittest.main()
