"""What the system's own dialogs show. Most of them can open before the player has logged in."""

from builder.sheet import Picture
from kit import Art

ATLAS = "guiPreload"

SCREEN = "#a860ee 0,#5a22b0 .5,#32087a 1"
TITLE_ICONS = {
    "SettingsContactSupport": ("gold", "envelope"),
    "SettingsFacebookA": ("blue", "people"),
    "SettingsQuestionA": ("purple", "white-question-mark"),
    "SettingsNewsA": ("ruby", "newspaper"),
}
EMBLEMS = {
    "Notice": "bell",
    "Error": "hammer-and-wrench",
    "Update": "rocket",
    "Question": "crystal-ball",
    "Waiting": "hourglass-not-done",
    "Coins": "coin",
    "Trophy": "trophy",
    "Key": "key",
    "Star": "glowing-star",
    "Gift": "wrapped-gift",
}


def title_icon(kind, picture):
    art = Art(100, 104)
    art.round(50, 49, 46, kind, icon=picture)
    return art


def emblem(picture):
    """A medallion between two palmettes, which sits on a dialog's upper edge."""
    art = Art(230, 124)
    for side in -1, 1:
        art.petals(115 + side * 54, 60, 52, side * 90, spread=110)
    art.round(115, 58, 54, "ruby", icon=picture)
    art.twinkle(152, 20, 13)
    return art


def well(fill=None):
    """Holds a page, or what the player writes; stretched from corners of 14 layout units."""
    art = Art(72, 72)
    if fill:
        art.well(1, 1, 70, 70, 14, fill=fill)
    else:
        art.well(1, 1, 70, 70, 20)
    return art


def halo(width, height):
    art = Art(width, height)
    art.glow(width / 2, height / 2, width / 2, "#ff6fa5", 0.5, height / 2)
    return art


def missing_coins():
    art = halo(300, 190)
    for x, y, coins in (92, 152, 4), (150, 162, 7):
        art.stack(x, y, 36, coins)
    art.icon("magnifying-glass-tilted-left", 200, 96, 124)
    art.twinkle(70, 66, 14)
    return art


def letter():
    art = halo(300, 190)
    art.icon("love-letter", 150, 98, 164, turn=-8)
    art.twinkle(236, 44, 14)
    art.twinkle(58, 140, 10)
    return art


def devices():
    """One purse on a tablet and on a phone."""
    art = halo(420, 400)
    with art.group(transform="rotate(-7 180 160)"):
        art.panel(30, 56, 300, 206, 26, 8, SCREEN)
        art.chest(180, 160, 170, opened=True)
    with art.group(transform="rotate(9 320 260)"):
        art.panel(256, 156, 124, 208, 24, 7, SCREEN)
        art.crown(318, 228, 78)
        art.stack(318, 322, 30, 4)
    for x, y, size, turn in (92, 316, 26, -20), (156, 344, 20, 15), (208, 312, 16, 40):
        art.coin(x, y, size, turn)
    art.twinkle(352, 70, 20)
    art.twinkle(40, 296, 12)
    return art


def pictures():
    yield Picture("dialogs.support.Coins", missing_coins(), trim=False)
    yield Picture("dialogs.support.Letter", letter(), trim=False)
    yield Picture("dialogs.Devices", devices(), trim=False)
    for name, (kind, picture) in TITLE_ICONS.items():
        yield Picture(f"settings.{name}", title_icon(kind, picture), trim=False)
    for name, picture in EMBLEMS.items():
        yield Picture(f"dialogs.emblem.{name}", emblem(picture), trim=False)
    yield Picture("dialogs.Well", well(), trim=False)
    yield Picture("dialogs.InputBg", well("#ffffff 0,#fff4dc 1"), trim=False)
