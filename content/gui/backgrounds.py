"""The backgrounds that the first picture on the screen can do without."""

from builder.sheet import Picture
from gui.paintings import HEIGHT, WIDTH, lobby
from kit import Art

ATLAS = "gui"


def pictures():
    background = Art(WIDTH, HEIGHT)
    lobby(background)
    yield Picture("BgB", background, trim=False)
