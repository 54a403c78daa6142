"""Amber Savanna in the lobby."""

from machines.africa import herd, lion
from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

TITLE, BODY = "Amber Savanna", "#9a3410"


def rock(art, x, y):
    with art.at(x - 84, y + 2, 0.5):
        herd.giraffe(art, 0.1)
    with art.at(x + 84, y + 4, 0.56):
        herd.elephant(art, 0.4)
    with art.at(x - 6, y + 5, 0.6):
        lion.portrait(art, lion.IDLE, 98)


def pictures():
    yield tile("africa", TITLE, "#ffe07a 0,#ff8a2a .45,#8a1c2a 1", BODY, rock)
    yield heading("africa", TITLE, BODY)
