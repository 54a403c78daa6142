"""Keeps what ARCHITECTURE.md says of the features' views, and finds code that the program never reaches."""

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


def feature(path):
    return path.removeprefix("main/").split("/")[0]


def features():
    """Each is a row of the table in ARCHITECTURE.md, with the names of its folders."""
    rows = re.findall(r"(?m)^\| [^|]+ \| ([^|]+) \|", (ROOT / "ARCHITECTURE.md").read_text())
    return [{feature(folder) for folder in re.findall(r"`([^`]+)`", row)} for row in rows]


class IncludesTest(unittest.TestCase):
    def test_no_feature_reaches_into_the_views_of_another(self):
        # The gallery shows everything, and the screens place what the features give them.
        files = [file for file in INCLUDES if re.match(r"(?!debug/|main/ui/panels/|main/Dialog)\w+/", file)]
        views = re.compile(r"main/(?!ui/)\w+/(.*/views/.*|views/.*|.*(Dialog|UI|View|Panel)\.h)")
        together = features()
        reaching = [f"{file} includes {view}" for file in files for view in filter(views.fullmatch, INCLUDES[file])
                    if feature(file) != feature(view)
                    and not any({feature(file), feature(view)} <= row for row in together)]
        self.assertEqual(reaching, [], "Go through an event, a model or an operation of that feature, such as "
                                       "Dialog::open...(). What several features show belongs in main/ui/components.")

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
