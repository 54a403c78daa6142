"""The texts: a text without French would stay English in silence."""

import re
import sys
import unittest
from pathlib import Path

sys.path.insert(0, str(Path(__file__).resolve().parent.parent))

from texts import recipe  # noqa: E402

SOURCES = recipe.FOLDER.parents[1] / "src"

# What translates one of its arguments, and which.
TRANSLATORS = {
    r"local|translated|LobbyTip::open|createTitle": 0,
    r"(?:localString->|local\.|texts\.|strings\.)load\w*": 0,
    r"initTitleDialog|splitMessage": 1,
}
PIECE = re.compile(r'"(?:[^"\\]|\\.)*"|[^"]', re.DOTALL)
LITERAL = r'"(?:[^"\\\n]|\\.)*"'
PLAYERS_FOLDERS = "main", "machine", "bonus"


def argument(code, start, number):
    """The literals of one argument of the call whose bracket has opened before `start`; neighbours are joined."""
    depth, texts, previous = 0, [], ""
    for match in PIECE.finditer(code, start):
        piece = match[0]
        depth += (piece in "([{") - (piece in ")]}")
        number -= piece == "," and depth == 0
        if depth < 0 or number < 0:
            break
        if piece == "+" and number == depth == 0:
            return []  # an id that is put together shows only when the program runs
        if piece.startswith('"') and number == depth == 0:
            texts.append((texts.pop() if previous.startswith('"') else "") + piece[1:-1].replace('\\"', '"'))
        previous = piece.strip() or previous
    return texts


def asked_for(code):
    calls = ((call, n) for name, n in TRANSLATORS.items() for call in re.finditer(rf"\b(?:{name})\(", code))
    return {text for call, number in calls for text in argument(code, call.end(), number)}


def sentences(code):
    """Literals that read as speech, wherever they stand (a table, a constant), unless they are logged or thrown."""
    code = re.sub(rf"(?:Log::\w+\(|throw )(?:{LITERAL}|[^;])*;", "", code)
    texts = (argument(found, 0, 0)[0] for found in re.findall(rf"(?:{LITERAL}\s*)+", code))
    return {text for text in texts if re.fullmatch(r"[A-Z]\S* .* [a-z]+[.?]", text)}


def spoken_in(path):
    code = re.sub(r"(?m)^\s*//.*", "", path.read_text())
    folders = path.relative_to(SOURCES).parts
    if folders[0] == "platform":
        return set()  # a part of the system, with texts of its own
    is_for_players = folders[0] in PLAYERS_FOLDERS and "debug" not in folders
    return asked_for(code) | (sentences(code) if is_for_players else set())


class TextsTest(unittest.TestCase):
    def test_ids_are_found_in_a_call(self):
        code = 'initTitleDialog(row(2, {local(a ? "A, (" : "B" \n "b"), text("no")}), "C", f("no"));'
        self.assertEqual(asked_for(code), {"A, (", "Bb", "C"})

    def test_what_the_code_asks_for_has_french(self):
        french = {entry.id for path in recipe.FOLDER.glob(f"*/{recipe.FRENCH}.xlf") for entry in recipe.read(path)}
        french.add("ApplicationName")  # the program adds it
        lacking = [
            f"{path.relative_to(SOURCES)}: {text}"
            for path in sorted(SOURCES.rglob("*"))
            if path.suffix in (".h", ".cpp")
            for text in spoken_in(path) - french
            if re.search("[A-Za-z]", re.sub(r"\{.*?\}", "", text))
        ]
        if lacking:
            self.fail("\n".join(["No French for", *lacking]))


if __name__ == "__main__":
    unittest.main()
