"""Dragon's Hoard in the lobby."""

from machines.ashtaria2 import hoard
from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

TITLE, BODY = "Dragon's Hoard", "#a3231c"


def lair(art, x, y):
    for side, thing, turn in (-1, hoard.shield, -10), (1, hoard.goblet, 8):
        with art.at(x + side * 82, y + 8, 0.6, turn):
            thing(art, 0)
    with art.at(x, y + 1, 0.86):
        hoard.guardian(art, 0)


def pictures():
    yield tile("ashtaria2", TITLE, "#ff9a3a 0,#a83014 .4,#1c1018 1", BODY, lair)
    yield heading("ashtaria2", TITLE, BODY)
