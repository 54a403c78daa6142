"""A dialog without a row in the gallery would be looked at by no test and no person."""

import re
import unittest
from pathlib import Path

SOURCES = Path(__file__).resolve().parents[3] / "src"

# Those that the gallery can't open, and why.
WITHOUT_ROW = {
    "RenderErrorDialog": "nothing takes it away but the end of the program",
    "VQLogoLoadingDialog": "it is the splash, which only the start can show",
}


def read(folder):
    return "\n".join(path.read_text() for path in folder.rglob("*") if path.suffix in (".h", ".cpp"))


def dialog_classes():
    """Those that are not abstract, and from which no other derives."""
    code = read(SOURCES)
    abstract = re.findall(r"(?m)^class (\w+).*\n(?:(?!}).*\n)*?.*virtual .* = 0;", code)
    declarations = re.findall(r"\b(?:class|struct) (\w+)(?: final)?\s*:\s+([^{;]+)\{", code)
    bases = [(name, set(re.findall(r"\w+", parents))) for name, parents in declarations]
    dialogs = {"DisplayDialog", "NativePanel"}
    while more := {name for name, parents in bases if parents & dialogs} - dialogs:
        dialogs |= more
    return dialogs.difference(abstract, *(parents for _, parents in bases))


class RowsTest(unittest.TestCase):
    def test_every_dialog_class_is_named_by_a_row(self):
        rows = re.sub(r"(?m)^#include.*", "", read(SOURCES / "debug/gallery"))
        named = set(re.findall(r"\w+", rows))
        lacking = {name for name in dialog_classes() if not named & {name, name.removeprefix("VQ")}}
        self.assertEqual(lacking, set(WITHOUT_ROW))


if __name__ == "__main__":
    unittest.main()
