"""The six style sheets, joined from the rows of all features."""

import copy
import re
import xml.etree.ElementTree as xml
from functools import partial
from pathlib import Path

from builder.sources import ContentError
from kit.palette import CREAM, INK, KINDS

USES = ("kit/palette.py",)

FOLDER = Path(__file__).resolve().parent
SOURCES = FOLDER.parents[1] / "src"
THEME = "theme"
SHEETS = {  # a feature's file: the global sheet, and the theme's
    "texts.xml": ("globalTextStyles.xml", "textStyles.xml"),
    "buttons.xml": ("globalButtonStyles.xml", "buttonStyles.xml"),
    "objects.xml": ("globalUIObjectStyles.xml", "uiObjectStyles.xml"),
}

# "gold" is for a text, "gold-ink" for the outline of one that stands on gold.
COLORS = {
    "cream": CREAM,
    "ink": INK,
    "accent": "#ffcf7a",
    "muted": "#d9c6cf",
    **{name: shades[1] for name, shades in KINDS.items()},
    **{f"{name}-light": shades[0] for name, shades in KINDS.items()},
    **{f"{name}-ink": shades[4] for name, shades in KINDS.items()},
}
OUTLINE = 0.085  # of the font's size
OUTLINE_DROP = 0.7  # of the outline's thickness
SHADE = "0.75"  # ink that the surface shines through, which gives its own dark colour
PLAIN_SIZE = 20

PARTS = {"background", "label", "innerbox", "iconBox", "iconUI", "iconTextOrder"}
ATTRIBUTES = set(
    """id ignoreSize attachLeft attachTop attachRight attachBottom attachCenterH attachCenterV width height x y scale
    visible alpha setOffset setFixedSize gap fillMode padLeft padTop padRight padBottom length angle thickness
    color inactiveColor font fontSize setTextAlignH multiline lineWidth leading fitWidth fitModeScale fitModeScaleXWidth
    text sliceBounds isReversed
    topWithLogo topWithNoLogo bottom scaleAdjustment verticalAdjustment titleOffsetPositionV titleScale""".split()
)
BITMAP_FONTS = ("BINARYBITMAP_", "BITMAPTEXT2D_")  # registered while the program runs
THEME_FONTS = {"TrebuchetMSFont", "TrebuchetMSBoldFont", "AAdigitFont"}


def known_fonts():
    return THEME_FONTS | set(re.findall(r'"(\w+)"', (SOURCES / "main/ui/FontCore.cpp").read_text()))


def color(value):
    if value in COLORS:
        return "0x" + COLORS[value][1:]
    if not re.fullmatch("0x[0-9a-fA-F]{6}", value):
        raise ContentError(f"unknown colour {value!r}")
    return value


def add_outline(node):
    """A hard glow all round, and the same once more a little lower, for thickness."""
    name, _, given = node.attrib.pop("outline").partition(" ")
    width = float(given) if given else OUTLINE * float(node.get("fontSize", PLAIN_SIZE))
    blur, drop = f"{width * 1.3:.3g}", f"{width * OUTLINE_DROP:.3g}"
    add = partial(xml.SubElement, node, "filter", color="ink" if name == "shade" else name)
    alpha = SHADE if name == "shade" else "1"
    add(type="glow", alpha=alpha, blurX=blur, blurY=blur, strength="12", quality="2")
    add(type="dropShadow", alpha=alpha, blurX="0", blurY="0", strength="1", quality="1", angle="90", distance=drop)


def expand(row, fonts):
    """Turns the builder's shorthands into what the program reads, and refuses what that would silently ignore."""
    for node in list(row.iter()):
        if node.tag == "filter":
            continue
        if node.tag not in ({"element"} if node is row else PARTS):
            raise ContentError(f"unknown node <{node.tag}>")
        if node is not row and node.tag != "background":
            node.set("id", node.tag)
        if "outline" in node.attrib:
            add_outline(node)
        if unknown := node.attrib.keys() - ATTRIBUTES:
            raise ContentError(f"unknown attribute {min(unknown)!r}")
        font = node.get("font")
        if font and font not in fonts and not font.startswith(BITMAP_FONTS):
            raise ContentError(f"unknown font {font!r}")
    for node in row.iter():
        for name in {"color", "inactiveColor"} & node.attrib.keys():
            node.set(name, color(node.get(name)))


def join(paths):
    """One sheet with the rows of these files."""
    sheet, homes, fonts = xml.Element("styles"), {}, known_fonts()
    for path in paths:
        home = f"styles/{path.parent.name}/{path.name}"
        try:
            for row in xml.parse(path).getroot():
                expand(row, fonts)
                for name in row.get("id", "").split() or [None]:
                    if name is None:
                        raise ContentError("a row has no id")
                    if name in homes:
                        raise ContentError(f"{name} stands in {homes[name]} already")
                    homes[name] = home
                    sheet.append(copy.deepcopy(row))
                    sheet[-1].set("id", name)
        except (ContentError, xml.ParseError) as error:
            raise ContentError(f"{home}: {error}") from None
    xml.indent(sheet)
    return xml.tostring(sheet, encoding="utf-8")


def files(workshop):
    if strays := [path for path in FOLDER.glob("*/*.xml") if path.name not in SHEETS]:
        raise ContentError(f"styles/{strays[0].relative_to(FOLDER)} is none of {', '.join(SHEETS)}")
    made = {}
    for file, (shared, own) in SHEETS.items():
        paths = sorted(FOLDER.glob(f"*/{file}"))
        made[f"styles/{shared}"] = partial(join, [path for path in paths if path.parent.name != THEME])
        made[f"styles/{own}"] = partial(join, [path for path in paths if path.parent.name == THEME])
    return made
