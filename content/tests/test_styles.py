"""The style sheets: what the builder refuses, and that the code knows every row."""

import re
import sys
import tempfile
import unittest
import xml.etree.ElementTree as xml
from pathlib import Path

sys.path.insert(0, str(Path(__file__).resolve().parent.parent))

from builder.sources import ContentError  # noqa: E402
from styles import recipe  # noqa: E402


def joined(*features):
    with tempfile.TemporaryDirectory() as folder:
        paths = [Path(folder, f"{number}.xml") for number in range(len(features))]
        for path, rows in zip(paths, features):
            path.write_text(f"<styles>{rows}</styles>")
        return xml.fromstring(recipe.join(paths))


class BuilderTest(unittest.TestCase):
    def test_shorthands_become_what_the_program_reads(self):
        sheet = joined('<element id="A B"><label color="cream" outline="ink"/></element>')
        self.assertEqual([row.get("id") for row in sheet], ["A", "B"])
        self.assertEqual(sheet[1][0].attrib, {"id": "label", "color": "0xfff4dc"})
        self.assertEqual([f.get("color") for f in sheet[1][0]], ["0x2b0a24"] * 2)

    def test_mistakes_are_refused(self):
        for features, complaint in [
            (['<element id="A"/>', '<element id="B A"/>'], "1.xml: A stands in .*0.xml"),
            (['<element id="A" font="trebuchetMSBoldFont"/>'], "unknown font"),
            (['<element id="A" color="#fff"/>'], "unknown colour"),
            (['<element id="A" fontsize="9"/>'], "unknown attribute"),
            (['<element id="A"><innerBox/></element>'], "unknown node"),
            (["<element/>"], "no id"),
        ]:
            with self.subTest(features), self.assertRaisesRegex(ContentError, complaint):
                joined(*features)


class RowsTest(unittest.TestCase):
    """A row whose id the code never forms would fail silently."""

    def test_the_code_knows_every_id(self):
        code = "\n".join(path.read_text() for path in recipe.SOURCES.rglob("*") if path.suffix in (".h", ".cpp"))
        words = {word for text in re.findall(r'"([\w.:-]+)"', code) for word in text.split("-")}
        stems = tuple(word for word in words if word.endswith("_") and word.count("_") > 2)

        def is_known(word):
            if "::" in word:
                package, name = word.split("::")
                return (recipe.SOURCES / package.replace(".", "/") / f"{name}.h").exists()
            return word in words or word.startswith(stems) or word.rpartition("_")[0] in words

        sheets = recipe.files(None).values()
        ids = {row.get("id") for make in sheets for row in xml.fromstring(make())}
        self.assertEqual([name for name in sorted(ids) if not all(map(is_known, name.split("-")))], [])


if __name__ == "__main__":
    unittest.main()
