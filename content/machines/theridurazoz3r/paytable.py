"""The table of pays as one picture. styles.xml puts the amounts into its wells."""

from kit.palette import GOLD
from machines.parts.dialogs import laid_out
from machines.parts.stage import around
from machines.theridurazoz3r.art import LOOK, SYMBOLS

ROWS = {-74: ("queen", "seven", "gems"), 50: ("bells", "cherries", "lemons", "bar")}
PITCH = 164


def table(art):
    for y, names in ROWS.items():
        for place, name in enumerate(names):
            with art.at(PITCH * (place - (len(names) - 1) / 2), y):
                art.panel(-78, -56, 156, 114, 14, 3, LOOK.reel, False, GOLD)
                art.well(-58, 14, 116, 34, 10, "#1c0438 0,#3a0c6c 1", GOLD, 1.5)
                with art.at(0, -20, 0.72):
                    SYMBOLS[name].draw(art, 0)


def pictures():
    yield laid_out("paytable.paytable", around(330, 142), table)
