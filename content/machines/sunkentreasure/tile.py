"""Coral Wreck in the lobby."""

from machines.parts.tile import heading, tile
from machines.sunkentreasure import finds, octopus

ATLAS = "externalMachines"

TITLE, BODY = "Coral Wreck", "#0a5a78"


def deck(art, x, y):
    with art.at(x - 78, y + 12, 0.42, -8):
        finds.hull(art)
    finds.branch(art, x + 66, y + 38, 0.8, -6, finds.PINK)
    finds.branch(art, x + 92, y + 40, 1, 10, finds.CORAL)
    with art.at(x + 4, y + 7, 0.46):
        octopus.portrait(art, octopus.IDLE, 74)


def pictures():
    yield tile("sunkentreasure", TITLE, "#b0fff0 0,#18a8a8 .45,#0a3a5a 1", BODY, deck)
    yield heading("sunkentreasure", TITLE, BODY)
