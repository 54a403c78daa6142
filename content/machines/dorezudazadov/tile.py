"""Tiger Temple in the lobby."""

from machines.dorezudazadov import dwellers
from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

TITLE, BODY = "Tiger Temple", "#0f6b3c"


def temple(art, x, y):
    for side, other in (-1, dwellers.lotus), (1, dwellers.monkey):
        with art.at(x + side * 84, y + 8, 0.54, side * 8):
            other(art, 0)
    with art.at(x, y + 1, 0.84):
        dwellers.tiger(art, 0)


def pictures():
    yield tile("dorezudazadov", TITLE, "#b6ee4a 0,#16a04a .5,#06483a 1", BODY, temple)
    yield heading("dorezudazadov", TITLE, BODY)
