"""The stars that a player gives the game."""

from builder.sheet import Picture
from gui.hud import star
from kit import Art
from kit.palette import GOLD_SOFT, INK

ATLAS = "gui"


def one_of_five(kind):
    art = Art(92, 92)
    with art.at(46, 48):
        star(art, kind)
    return art


def arrow():
    """From the word above to the last star, at its lower right."""
    art = Art(48, 44)
    bow = "M5 8C22 5 33 14 35 32M22 24L36 36L43 19"
    for stroke, width in (INK, 9), (art.lin(GOLD_SOFT), 5):
        art.path(bow, stroke=stroke, stroke_width=width, stroke_linecap="round", stroke_linejoin="round")
    return art


def pictures():
    yield Picture("dialogs.rateapp.star", one_of_five("gold"), trim=False)
    yield Picture("dialogs.rateapp.stardull", one_of_five("plum"), trim=False)
    yield Picture("dialogs.rateapp.arrow", arrow(), trim=False)
