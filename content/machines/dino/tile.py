"""Volcano Valley in the lobby."""

from machines.dino import hatchlings, rex, scene
from machines.parts.scenes import plain
from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

TITLE, BODY = "Volcano Valley", "#8a2c0c"


def crater(art, x, y):
    scene.volcano(art, x, y + 36, 0.42, plain, erupting=True)
    for side, kind in (-1, 3), (1, 0):
        with art.at(x + side * 86, y + 14, 0.66, side * 8):
            hatchlings.hatched(art, kind, glad=True)
    with art.at(x, y + 3, 0.41):
        rex.portrait(art, rex.CHEER, 24)


def pictures():
    yield tile("dino", TITLE, "#f4f48a 0,#7ac83a .4,#0c5a3a 1", BODY, crater)
    yield heading("dino", TITLE, BODY)
