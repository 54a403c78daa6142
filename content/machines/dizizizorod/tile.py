"""Silver Screen in the lobby."""

from kit.queen import FACES
from machines.dizizizorod.props import DIVA, camera, clapper
from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

TITLE, BODY = "Silver Screen", "#8f1420"


def premiere(art, x, y):
    for side, prop in (-1, camera), (1, clapper):
        with art.at(x + side * 82, y + 8, 0.62, side * 10):
            prop(art, 0)
    art.queen(x, y + 2, 140, face=FACES["dizizizorod"], **DIVA)


def pictures():
    yield tile("dizizizorod", TITLE, "#ffb070 0,#c8202c .45,#4a0a14 1", BODY, premiere)
    yield heading("dizizizorod", TITLE, BODY)
