"""The lobby's bars, its page selector, the frames and badges of the tiles, and the panel with balance and level."""

from builder.sheet import Picture
from gui.common import surface
from gui.paintings import WIDTH, valance
from kit import Art
from kit.palette import GOLD, GOLD_SOFT, INK, KINDS

ATLAS = "gui"


def bars():
    """Stretched to the screen's width, so nothing on them may be seen to stretch."""
    bottom = Art(64, 112)
    bottom.rr(-10, 5, 84, 112, 0, INK, opacity=".55", filter=bottom.blur(3))
    bottom.rr(-4, 6, 72, 110, 0, bottom.lin("#7d1a58 0,#4a0f45 .4,#22072a 1"))
    bottom.rr(-4, 6, 72, 6, 0, bottom.lin(GOLD), stroke=INK, stroke_width="1.2")
    yield Picture("lobby.HudBgA", bottom, trim=False)
    top = Art(64, 92)
    top.rr(-10, -10, 84, 96, 0, INK, opacity=".55", filter=top.blur(3))
    top.rr(-4, -4, 72, 88, 0, top.lin("#8a1c56 0,#5d1148 .5,#360a35 1"))
    top.rr(-4, 78, 72, 6, 0, top.lin(GOLD), stroke=INK, stroke_width="1.2")
    yield Picture("lobby.HudBgTop", top, trim=False)


def shield():
    """It hangs from the top bar, behind the house's sign."""
    art = Art(348, 128)
    outer, inner = "M6 -6H342L326 100Q174 130 22 100Z", "M14 -8H334L319 94Q174 122 29 94Z"
    art.path(outer, INK, opacity=".55", filter=art.blur(3), transform="translate(0 4)")
    art.path(outer, art.lin(GOLD), stroke=INK, stroke_width="2")
    art.path(inner, art.lin("#7d2ab0 0,#4a1482 .5,#260852 1"), stroke=INK, stroke_width="1.6")
    art.glow(174, 50, 140, "#e0489a", 0.45, 50)
    yield Picture("lobby.HudShield", art, trim=False)


def hangings():
    """Velvet beneath the top bar, where a tablet has the height for it."""
    art = Art(WIDTH, 112)
    valance(art, 26, 5)
    yield Picture("lobby.Valance", art, trim=False)


def pages():
    arrow = Art(72, 68)  # the program writes a number on it
    tip = "M10 12H38L64 32L38 52H10Z"
    arrow.path(tip, INK, opacity=".55", filter=arrow.blur(2.5), stroke=INK, stroke_width="12", transform="translate(0 5)")
    for stroke, width in (INK, 14), (arrow.lin(GOLD), 11), (INK, 4):
        arrow.path(tip, stroke=stroke, stroke_width=width, stroke_linejoin="round")
    hi, top, low, *_ = KINDS["purple"]
    face = arrow.lin(f"{hi} 0,{top} .2,{top} .5,{low} .54,{top} 1")
    arrow.path(tip, face, stroke=face, stroke_width="1.5", stroke_linejoin="round")
    arrow.path("M13 15H37L54 28H13Z", arrow.lin("#fff/.5 0,#fff/.1 1"))
    yield Picture("lobby.ThemeSelectArrowRA", arrow, trim=False)
    for name, kind in ("On", "gold"), ("Off", "plum"):
        art = Art(38, 40)
        art.round(19, 18, 17, kind)
        yield Picture(f"lobby.PageSelectButton{name}A", art, trim=False)
    yield surface("lobby.pageSelectBackground", 64, 48, lambda art: art.well(1, 1, 62, 46, 20))


def tiles():
    """The frame lies on a tile and reaches 4 layout units beyond it; the highlight lies around the frame."""
    frame, highlight, day, advert = Art(96, 98), Art(300, 172), Art(250, 44), Art(52, 30)
    frame.rr(5, 7, 86, 86, 19, stroke=INK, stroke_width="4", opacity=".6", filter=frame.blur(1.4))
    for stroke, width in (INK, 8.4), (frame.lin(GOLD), 5.6):
        frame.rr(5, 4, 86, 86, 18, stroke=stroke, stroke_width=width)
    yield Picture("lobby.tileAssets.tileFrame", frame, trim=False)
    for width, opacity, blur in (16, 0.7, 6), (7, 1, 1):
        highlight.rr(
            17, 17, 266, 138, 24, stroke="#fff8e6", stroke_width=width, opacity=opacity, filter=highlight.blur(blur)
        )
    yield Picture("lobby.tileAssets.highlightBorder", highlight, origin=(150, 86))
    day.ribbon(125, 18, 190, 30, " ", "gold")
    for x, size in (95, 24), (125, 32), (155, 24):
        day.icon("star", x, 17, size, drop=0.8)
    yield Picture("lobby.tileAssets.gameOfTheDay", day, origin=(125, 18))
    advert.badge(26, 14, "AD", 12, "blue")
    yield Picture("lobby.tileAssets.adbadge", advert)
    for name, picture in ("lobby.PrizeIconA", "crown"), ("panels.hud.Notification", "bell"):
        art = Art(30, 32)
        art.picture(picture, 15, 15, 27)
        yield Picture(name, art, trim=False)


def tutorial_arrow():
    art = Art(150, 190)
    arrow = "M75 176L14 104H48V18H102V104H136Z"
    art.path(arrow, INK, opacity=".5", filter=art.blur(4), transform="translate(0 6)")
    art.path(arrow, INK, stroke=INK, stroke_width="16", stroke_linejoin="round")
    art.path(arrow, art.lin(GOLD), stroke=art.lin(GOLD), stroke_width="9", stroke_linejoin="round")
    art.path(arrow, art.lin("#d9ff8a 0,#7fdc3c .4,#23a236 1"), stroke="#0c6128", stroke_width="2")
    art.path("M54 24H96V60H54Z", art.lin("#fff/.6 0,#fff/.1 1"))
    return art


def balance():
    """190 x 53 layout units: coin and balance above, level star and experience below."""
    art = Art(304, 85)
    art.well(22, 3, 280, 38)
    art.coin(24, 22, 20)
    art.well(78, 49, 221, 29)
    art.icon("star", 67, 60, 50)
    yield Picture("panels.hud.BalanceXpElement", art, trim=False, width=190)
    for name, kind in ("XpBarTexture", "green"), ("GhostXpBarTexture", "gold"):
        hi, top, low, *_ = KINDS[kind]
        fill = Art(198, 25)
        fill.rr(0, 2, 198, 21, 10, fill.lin(f"{hi} 0,{top} .3,{low} .9,{top} 1"))
        fill.rr(5, 4, 188, 7, 4, "#fff", opacity=".5")
        yield Picture(f"panels.hud.{name}", fill, trim=False)


def more_coins():
    art = Art(150, 92)
    art.glow(75, 46, 70, "#ffb070", 0.6, 44)
    for x, coins in (44, 4), (104, 3), (76, 6):
        art.stack(x, 76, 25, coins)
    art.round(122, 62, 20, "green", "plus")
    return art


def pictures():
    for group in bars, hangings, shield, pages, tiles, balance:
        yield from group()
    yield Picture("lobby.GetCoinsA", more_coins(), trim=False)
    yield Picture("arrows.TutorialArrowA", tutorial_arrow())
    yield surface("lobby.KeyMeterA", 72, 67, lambda art: art.well(1, 1, 70, 65, 23))
    yield surface("listview.ListItemContainer", 76, 76, lambda art: art.well(1, 1, 74, 74, 18, metal=GOLD_SOFT))
    arrow = Art(58, 60)
    arrow.round(29, 27, 26, "plum", "back")
    yield Picture("dialogs.paytable.ArrowButtonEnabled", arrow, trim=False)
