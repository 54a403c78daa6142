"""Harvest Hill in the lobby."""

from machines.farm import ewe, scene
from machines.parts.scenes import plain
from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

TITLE, BODY = "Harvest Hill", "#a8281c"


def yard(art, x, y):
    scene.barn(art, x - 74, y + 36, 0.39, plain)
    scene.sunflower(art, x + 92, y - 2, 0.62, plain, 60)
    scene.hen(art, x + 62, y + 38, 0.5, plain)
    with art.at(x - 2, y + 2, 0.58):
        ewe.portrait(art)


def pictures():
    yield tile("farm", TITLE, "#8ad8ff 0,#ffe88a .5,#3a8a2a 1", BODY, yard)
    yield heading("farm", TITLE, BODY)
