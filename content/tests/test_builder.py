"""The files that the builder writes, read back; its store; what it refuses."""

import importlib
import os
import random
import shutil
import subprocess
import sys
import tempfile
import time
import unittest
import zlib
from concurrent.futures import ThreadPoolExecutor
from contextlib import nullcontext
from pathlib import Path
from unittest import mock

import numpy as np

sys.path.insert(0, str(Path(__file__).resolve().parent.parent))

from builder import archive, reader, sheet, sources, store  # noqa: E402
from builder.atlas import Atlas, Page, Texture  # noqa: E402
from fixtures.recipe import every_record  # noqa: E402
from sounds import studio, synthesiser, voice  # noqa: E402
from texts.recipe import Entry, bound, joined  # noqa: E402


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
        drawings, pieces = {}, []
        for name in map(str, range(200)):
            shape = dice.randint(1, 400), dice.randint(1, 400), 4
            drawing, margin = np.random.default_rng(int(name)).integers(4, 9, shape, np.uint8), dice.randint(0, 5)
            drawings[name] = drawing, margin
            padded = np.pad(drawing, ((margin, 0), (2 * margin, 0), (0, 0)))
            pieces.append(sheet.piece(Texture(name, 2, (), (-3, -4)), name, lambda: padded, trim=True, is_lossy=False))
        image, checksum = reader.uncompress(Atlas(sheet.paged(pieces)).packed())
        self.assertEqual(checksum, zlib.crc32(image[12:]))
        pages = [(page.textures, reader.pixels(page)) for page in reader.Reader(image).atlas().pages]
        textures = {texture.id: (texture, pixels) for on_it, pixels in pages for texture in on_it}
        for name, (drawing, margin) in drawings.items():
            texture, page = textures[name]
            x, y, width, height = map(int, texture.box)
            self.assertTrue(np.array_equal(page[y : y + height, x : x + width], drawing), name)
            self.assertEqual(texture.offset, (2 * margin - 3, margin - 4))

    def test_a_lossy_page_has_no_dark_rims(self):
        disc = np.hypot(*np.mgrid[-50:50, -50:50]) < 40
        pixels = np.zeros((100, 100, 4), np.uint8)
        pixels[disc] = 255, 230, 40, 60
        [page] = sheet.paged([sheet.piece(Texture("disc", 1, ()), "disc", lambda: pixels, trim=False, is_lossy=True)])
        image, _ = reader.uncompress(Atlas([page]).packed())
        seen = reader.pixels(reader.Reader(image).atlas().pages[0])[1:101, 1:101].astype(int)
        self.assertTrue(np.array_equal(seen[:, :, 0], pixels[:, :, 0]), "alpha is exact")
        self.assertLess(np.abs(seen[:, :, 1:] - (230, 40, 60)).max(), 16)


class StoreTest(unittest.TestCase):
    def test_one_of_many_builds_makes_a_thing(self):
        made = []
        slowly = lambda: made.append(time.sleep(0.05)) or "thing"
        with ThreadPoolExecutor(8) as builds:
            self.assertEqual(list(builds.map(lambda _: store.kept("wanted by all", slowly), range(8))), ["thing"] * 8)
        self.assertEqual(len(made), 1)

    def test_what_was_not_used_for_two_weeks_is_forgotten(self):
        with tempfile.TemporaryDirectory() as folder, mock.patch.dict(os.environ, VQ_STORE=folder):
            for name in "old", "new":
                store.write(Path(folder, "kept", name), b"")
                store.write(Path(folder, "packages", name, "icons", "crown"), b"")
            for group in "kept", "packages":
                os.utime(Path(folder, group, "old"), (0, 0))
            store.tidy()
            self.assertEqual({path.name for path in Path(folder).glob("*/*")}, {"new"})

    def test_a_module_depends_on_what_it_imports(self):
        found = {str(path.relative_to(sources.ROOT)) for path in sources.imported(sources.ROOT / "gui/backgrounds.py")}
        self.assertLessEqual({"gui/paintings.py", "kit/__init__.py", "builder/sheet.py"}, found)
        self.assertNotIn("gui/shop.py", found)

    def test_a_recipe_names_what_its_own_draws_on_and_no_more(self):
        for recipe in sources.ROOT.glob("*/recipe.py"):
            folder = recipe.parent.name
            found = {path for path in sources.closure(recipe.parent.rglob("*.py")) if path.read_bytes()}
            found = {path for path in found if path.relative_to(sources.ROOT).parts[0] not in (folder, "builder")}
            uses = [sources.ROOT / use for use in importlib.import_module(f"{folder}.recipe").USES]
            named = [sources.closure([use]) if use.is_file() else set(use.rglob("*.py")) for use in uses]
            with self.subTest(folder):
                self.assertEqual(found - set().union(*named), set())
                self.assertEqual([use for use, files in zip(uses, named) if not found & files], [])


class BuildTest(unittest.TestCase):
    def test_a_file_may_move_to_another_recipe(self):
        with tempfile.TemporaryDirectory() as name:
            folder = Path(name)
            shutil.copytree(sources.ROOT / "builder", folder / "builder")
            for file in "build", "package-lock.json":
                shutil.copy(sources.ROOT / file, folder)
            nothing = "from unittest import mock\nWorkshop = mock.Mock()\n"  # the real one fetches faces
            (folder / "builder/workshop.py").write_text(nothing)

            def built(**recipes):
                for recipe, file in recipes.items():
                    code = f"USES = ()\n\ndef files(workshop):\n    return {{{file!r}: {recipe!r}.encode}}\n"
                    store.write(folder / recipe / "recipe.py", code.encode())
                subprocess.run([folder / "build", folder / "out", "-j1"], check=True, stdout=subprocess.DEVNULL)
                return {path.name: path.read_text() for path in Path(folder, "out").iterdir()}

            self.assertEqual(built(later="crown"), {"crown": "later"})
            self.assertEqual(built(early="crown", later="rose"), {"crown": "early", "rose": "later"})
            shutil.rmtree(folder / "later")
            self.assertEqual(built(), {"crown": "early"})


class SynthesiserTest(unittest.TestCase):
    def test_an_instrument_sounds_alike_whatever_was_played_before(self):
        with tempfile.TemporaryDirectory() as folder, mock.patch.dict(os.environ, VQ_INSTRUMENTS=folder):
            a4 = [(0, 69, 90), (1, 69, 0)]
            first = synthesiser.play(studio.STRINGS, 0, a4, 9)
            synthesiser.play(studio.STRINGS, 0.5, [(0, 69, 120)], 0.2)  # still rings
            again = synthesiser.play(studio.STRINGS, 0, a4, 9)
        self.assertLess(len(first), 4 * studio.RATE, "it ends once it has rung out")
        self.assertTrue(np.array_equal(first, again))
        loudest = np.abs(np.fft.rfft(first[: studio.RATE, 0])).argmax()
        self.assertAlmostEqual(loudest, 440, delta=4)


class VoiceTest(unittest.TestCase):
    def test_lines_are_alike_in_each_build_and_leave_room_for_the_voice_engine(self):
        lines = {"hello": 'Say "hello"!', "coins": "Coins."}
        spoken = voice.speak(lines)
        self.assertEqual(spoken, voice.speak(lines))
        for name, sound in spoken.items():
            with self.subTest(name), tempfile.NamedTemporaryFile(suffix=".ogg") as file:
                file.write(sound)
                file.flush()
                command = ["sox", "-V1", file.name, "-t", "f32", "-"]
                heard = np.frombuffer(subprocess.run(command, check=True, capture_output=True).stdout, "<f4")
                self.assertGreater(len(heard), voice.OWN_RATE / 3)
                self.assertLess(np.abs(heard).max(), 1 / 1.5)


class TextsTest(unittest.TestCase):
    def test_mistakes_are_refused(self):
        for entries, complaint in [
            ([("a", "fr_FR", "Spin", "Jouer"), ("b", "fr_FR", "Spin", "Jouer")], None),
            ([("a", "fr_FR", "Spin", "Jouer"), ("b", "fr_FR", "Spin", "Tourner")], "a/fr_FR.xlf .*/b/fr_FR.xlf"),
            ([("a", "en_US", "IDS_SPIN", "Spin")], "no French"),
            ([("a", "fr_FR", "{n} spins", "{m} tours")], "tokens"),
            ([("a", "fr_FR", "{n} spins.one", "{n} tour")], "no English"),
            ([("a", "fr_FR", "Friends", "Liste d'amis")], "apostrophe"),
        ]:
            outcome = self.assertRaisesRegex(sources.ContentError, complaint) if complaint else nullcontext()
            with self.subTest(entries), outcome:
                joined([Entry(*entry) for entry in entries])

    def test_no_line_breaks_beside_a_french_sign(self):
        self.assertEqual(bound("Prêt ? « Oui » : 5 %"), "Prêt\u00a0? «\u00a0Oui\u00a0»\u00a0: 5\u00a0%")
        self.assertEqual(bound("Ces 3 lots pour {number} pièces"), "Ces 3\u00a0lots pour {number}\u00a0pièces")


if __name__ == "__main__":
    with tempfile.TemporaryDirectory() as os.environ["VQ_STORE"]:
        unittest.main()
