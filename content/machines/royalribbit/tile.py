"""Frog Prince in the lobby."""

from machines.parts.tile import heading, tile
from machines.royalribbit import frog, pond

ATLAS = "externalMachines"

TITLE, BODY = "Frog Prince", "#1a7a3a"


def throne(art, x, y):
    for side, colour in (-1, "#ff6aa8"), (1, "#ffb04a"):
        pond.lily(art, x + side * 78, y + 36, 58, colour)
    pond.pad(art, x, y + 34, 60)
    with art.at(x, y + 38, 0.43):
        frog.FROG.draw(art)


def pictures():
    yield tile("royalribbit", TITLE, "#ffe95c 0,#3fbc6a .5,#07505a 1", BODY, throne)
    yield heading("royalribbit", TITLE, BODY)
