"""Crab Cove in the lobby."""

from machines.beach import crab, treasures
from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

TITLE, BODY = "Crab Cove", "#0a6a9a"


def strand(art, x, y):
    for side, thing, size in (-1, treasures.sandcastle, 0.56), (1, treasures.coconut, 0.54):
        with art.at(x + side * 84, y + 6, size, side * 5):
            thing(art, 0)
    with art.at(x, y + 4, 0.62):
        crab.portrait(art, crab.CHEER, 4)


def pictures():
    yield tile("beach", TITLE, "#8ff4ff 0,#20b8e0 .45,#0c5a9a 1", BODY, strand)
    yield heading("beach", TITLE, BODY)
