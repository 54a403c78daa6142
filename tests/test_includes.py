"""Keeps what ARCHITECTURE.md says of the features' views, and finds code that the program never reaches."""

import itertools
import re
import unittest
from pathlib import Path

ROOT = Path(__file__).resolve().parents[1]
CODE = {path.relative_to(ROOT / "src").as_posix(): path.read_text()
        for path in (ROOT / "src").rglob("*") if path.suffix in (".h", ".cpp")}
INCLUDES = {file: re.findall(r'(?m)^#include "([^"]+)"', code) for file, code in CODE.items()}

# These names are given. No machine, screen or platform of today needs them.
UNUSED = """
    backup/IOSBackupManager
    com/plim/nx/applecloud/NxAppleCloud
    com/plim/nx/info/NxInfoIOS
    machine/fountain/RequestDialogMachinePrizeSymbolLoader
    main/benefit/UpgradeTypesEnum
    main/leaderboard/views/TierSubpage
    main/offers/VideoButtonUI
    main/providers/DebugProvider
    main/ui/dialogs/buycredit/BuyCreditDialogI
    main/ui/panels/lobby/machineselector/tiles/WebTileViewScaleHelper
    zel/cache/loader/ByteCacheLoader
    zel/cache/loader/ResourceByteCacheLoader
    zel/draw/DebugGraph
    zel/draw/DrawDebug
    zel/errors/NotInitialisedError
    zel/font/CacheItem
    zel/font/FontManager
    zel/font/FontRequest
    zel/gpustage/s2d/Freeze2d
    zel/gpustage/s2d/QuadTile2d
    zel/gpustage/texture/source/ColorDisplaySource
    zel/gpustage/texture/source/FillDisplaySource
    zel/helper/ClassHelpers
    zel/helper/DictionaryHelper
    zel/helper/MatrixHelper
    zel/helper/RectHelper
    zel/math/Polar
    zel/string/StringUtils
"""


# Only tests call the first. The name of the second is given.
UNCALLED = {"seedRandom", "getLeaderBoardTypeByName"}


def features():
    """What the table in ARCHITECTURE.md names, each with the rows that do. A short name lies beside the one before."""
    folders = {}
    for row, names in re.findall(r"(?m)^\| ([^|]+) \| ([^|]+) \|", (ROOT / "ARCHITECTURE.md").read_text()):
        beside = ROOT / "src"
        for name in re.findall(r"`([^`]+)`", names):
            folder = next((path for path in (beside / name, ROOT / "src" / name, ROOT / name) if path.exists()), None)
            assert folder, f"ARCHITECTURE.md names {name}, which is not there"
            beside = folder.parent
            folders.setdefault(folder, set()).add(row)
    return folders


class IncludesTest(unittest.TestCase):
    maxDiff = None

    def test_no_feature_reaches_into_the_views_of_another(self):
        folders = features()

        def rows(file):
            path = ROOT / "src" / file
            return next((folders[place] for place in (path, *path.parents) if place in folders), set())

        # The gallery shows everything, the app controller and the screens place what the features give them, and the
        # facade opens the dialogs.
        free = re.compile(r"debug/|main/app/(Rt)?AppMain|main/ui/panels/|main/Dialog|main/ui/dialogs/\w+Dialogs\.cpp")
        view = re.compile(r"(?!zel/|platform/|rigwork/)(.*/views/.*|.*(Dialog|UI|View|Panel)\.h)")
        reaching = []
        for file in itertools.filterfalse(free.match, INCLUDES):
            for included in filter(view.fullmatch, INCLUDES[file]):
                theirs = rows(included)
                if not theirs & rows(file) and not any(row.startswith("for all: ") for row in theirs):
                    reaching.append(f"{file} includes {included}, of \"{', '.join(theirs) or 'no row'}\"")
        self.assertEqual(reaching, [], "Go through an event, a model or an operation of that feature, such as "
                                       "Dialog::open...(). What several features show belongs in main/ui/components. "
                                       "A new folder needs a row in ARCHITECTURE.md.")

    def test_somebody_calls_each_function(self):
        """Also those that a table names by a declaration, without a header."""
        head = re.compile(r"(?m)^[a-zA-Z][^\n(=/]*[ &*](\w+)\(")  # of a declaration or definition outside of classes
        called = {word for code in CODE.values() for word in re.findall(r"\w+", head.sub("", re.sub("//.*", "", code)))}
        functions = {name for code in CODE.values() for name in head.findall(code)}
        self.assertEqual(functions - called, UNCALLED, "Call it, or delete it with its declaration.")

    def test_what_the_program_never_reaches_is_announced(self):
        includes = {}
        for file, included in INCLUDES.items():
            unit = includes.setdefault(Path(file).with_suffix(""), set())
            unit.update(Path(path).with_suffix("") for path in included)
        reached, found = set(), {unit for unit in includes if f"{unit}.h" not in CODE}
        while found:
            reached |= found
            found = set().union(*(includes.get(unit, ()) for unit in found)) - reached
        self.assertEqual({str(unit) for unit in includes.keys() - reached}, set(UNUSED.split()),
                         "Delete what nobody needs any more. If its name is given, add it to UNUSED; and take out of "
                         "there what is used now.")


if __name__ == "__main__":
    unittest.main()
