"""The table of pays as one picture. styles.xml puts the amounts into its wells."""

from machines.parts.dialogs import laid_out
from machines.parts.stage import around
from machines.wildcometstar.art import LOOK, SYMBOLS

ROWS = {-74: ("wild", "comet", "sevens"), 50: ("planets", "bars3", "bars2", "bars1")}
PITCH = 164


def table(art):
    for y, names in ROWS.items():
        for place, name in enumerate(names):
            with art.at(PITCH * (place - (len(names) - 1) / 2), y):
                art.panel(-78, -56, 156, 114, 14, 3, LOOK.reel, False, LOOK.metal)
                art.well(-58, 14, 116, 34, 10, "#02031c 0,#0a1040 1", LOOK.metal, 1.5)
                with art.at(0, -20, 0.8):
                    SYMBOLS[name].draw(art, 0)


def exception(art):
    """What the 2x wild does not multiply: it ends a sentence."""
    with art.at(0, 0, 0.55):
        SYMBOLS["bonus"].draw(art, 0)


def pictures():
    yield laid_out("paytable.paytable", around(330, 142), table)
    yield laid_out("paytable.symbolBottomImg_27", around(52, 20), exception)
