"""Silver Screen in the lobby."""

from kit.queen import FACES
from machines.dizizizorod.props import DIVA, clapper
from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

NAME, BODY = "SILVER SCREEN", "#8f1420"


def premiere(art, x, y):
    art.icon("movie-camera", x - 80, y + 4, 68, turn=-8)
    with art.at(x + 82, y + 8, 0.62, 12):
        clapper(art, 0)
    art.queen(x, y + 2, 140, face=FACES["dizizizorod"], **DIVA)


def pictures():
    yield tile("dizizizorod", NAME, "#ffb070 0,#c8202c .45,#4a0a14 1", BODY, premiere)
    yield heading("dizizizorod", NAME, BODY)
