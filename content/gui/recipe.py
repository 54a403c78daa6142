"""The pictures of the whole program, in the atlases that it loads one after the other."""

from builder import archive, sheet
from gui import buttons, common, dialogs, letters, lobby, paintings, shop, tiles

USES = ("kit",)


def start():
    """What the first picture on the screen needs."""
    return dict(pictures=paintings.start_pictures())


def preload():
    """What a dialog needs before the player has logged in."""
    return dict(pictures=[*dialogs.pictures(), *buttons.pictures()])


def interface():
    glyphs, fonts = letters.sheets()
    return dict(
        pictures=[*paintings.lobby_pictures(), *common.pictures(), *lobby.pictures(), *shop.pictures(), *glyphs],
        animations=common.ANIMATIONS,
        movies=common.MOVIES,
        fonts=fonts,
    )


def machines():
    """What comes with new machines, so it is downloaded."""
    return dict(pictures=tiles.pictures())


ATLASES = {
    "guiEmbed": (start, sheet.DENSITIES),
    "guiPreload": (preload, sheet.DENSITIES),
    "gui": (interface, sheet.DENSITIES),
    "externalMachines": (machines, ["xhdpi"]),  # the program asks for no other
}


def files(workshop):
    def atlas(content, density):
        return archive.compress(sheet.build(workshop, density=density, **content()).pack())

    return {
        f"gui/{name}_{density}_large_etc.ztex": lambda c=content, d=density: atlas(c, d)
        for name, (content, densities) in ATLASES.items()
        for density in densities
    }
