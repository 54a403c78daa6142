"""Crab Cove in the lobby."""

from machines.beach import crab
from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

TITLE, BODY = "Crab Cove", "#0a6a9a"


def strand(art, x, y):
    art.icon("beach-with-umbrella", x - 82, y + 8, 58, turn=-8)
    art.icon("tropical-drink", x + 80, y + 6, 58, turn=10)
    with art.at(x, y + 4, 0.62):
        crab.portrait(art, crab.CHEER, 4)


def pictures():
    yield tile("beach", TITLE, "#8ff4ff 0,#20b8e0 .45,#0c5a9a 1", BODY, strand)
    yield heading("beach", TITLE, BODY)
