"""What the system's own dialogs show. Most of them can open before the player has logged in."""

from builder.sheet import Picture
from kit import Art

ATLAS = "guiPreload"

TITLE_ICONS = {
    "SettingsContactSupport": ("gold", "envelope"),
    "SettingsFacebookA": ("blue", "people"),
    "SettingsQuestionA": ("purple", "white-question-mark"),
}
EMBLEMS = {
    "Notice": "bell",
    "Error": "hammer-and-wrench",
    "Update": "rocket",
    "Question": "crystal-ball",
    "Waiting": "hourglass-not-done",
    "Coins": "coin",
    "Trophy": "trophy",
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


def pictures():
    for name, (kind, picture) in TITLE_ICONS.items():
        yield Picture(f"settings.{name}", title_icon(kind, picture), trim=False)
    for name, picture in EMBLEMS.items():
        yield Picture(f"dialogs.emblem.{name}", emblem(picture), trim=False)
    yield Picture("dialogs.Well", well(), trim=False)
    yield Picture("dialogs.InputBg", well("#ffffff 0,#fff4dc 1"), trim=False)
