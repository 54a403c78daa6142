"""The pictures of the whole program, in the three atlases that it loads one after the other."""

from builder import archive, sheet
from gui import buttons, common, dialogs, letters, paintings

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
        pictures=[*paintings.lobby_pictures(), *common.pictures(), *glyphs],
        animations=common.ANIMATIONS,
        movies=common.MOVIES,
        fonts=fonts,
    )


ATLASES = {"guiEmbed": start, "guiPreload": preload, "gui": interface}


def files(workshop):
    def atlas(content, density):
        return archive.compress(sheet.build(workshop, density=density, **content()).pack())

    return {
        f"gui/{name}_{density}_large_etc.ztex": lambda c=content, d=density: atlas(c, d)
        for name, content in ATLASES.items()
        for density in sheet.DENSITIES
    }
