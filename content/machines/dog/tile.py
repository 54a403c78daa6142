"""Puppy Patch in the lobby."""

from machines.dog import puppy, scene
from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

TITLE, BODY = "Puppy Patch", "#8a4a18"


def lawn(art, x, y):
    scene.kennel(art, x - 75, y + 40, 0.46)
    scene.hydrant(art, x + 76, y + 38, 0.56)
    with art.at(x, y + 3, 0.6):
        puppy.portrait(art, puppy.IDLE, 68)


def pictures():
    yield tile("dog", TITLE, "#fff4b0 0,#9ad848 .45,#2c7a30 1", BODY, lawn)
    yield heading("dog", TITLE, BODY)
