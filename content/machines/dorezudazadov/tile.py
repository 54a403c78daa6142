"""Tiger Temple in the lobby."""

from machines.dorezudazadov import dwellers
from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

TITLE, BODY = "Tiger Temple", "#0f6b3c"


def temple(art, x, y):
    for side, flower in (-1, "lotus"), (1, "hibiscus"):
        art.icon(flower, x + side * 78, y + 8, 62, turn=side * 12)
    with art.at(x, y + 1, 0.84):
        dwellers.tiger(art, 0)


def pictures():
    yield tile("dorezudazadov", TITLE, "#b6ee4a 0,#16a04a .5,#06483a 1", BODY, temple)
    yield heading("dorezudazadov", TITLE, BODY)
