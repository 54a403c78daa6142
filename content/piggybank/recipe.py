"""The pictures of the player's piggy bank, which the server names and the program downloads."""

from functools import partial

from builder import raster, sources
from gui.piggy import pieces, whole

USES = ("kit", "gui/piggy.py")

SIZE = 480, 440


def picture(draw):
    return raster.picture(draw())


def files(workshop):
    drawing = sources.of_module(__file__)
    pictures = {"piggy": partial(whole, SIZE), "piggy_broken": partial(pieces, SIZE, coins=True)}
    return {
        f"externalassets/{name}.png": partial(workshop.kept, f"{drawing} {name}", partial(picture, draw))
        for name, draw in pictures.items()
    }
