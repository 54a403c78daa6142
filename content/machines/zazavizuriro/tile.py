"""Canyon Belle in the lobby."""

from machines.parts.tile import heading, tile
from machines.zazavizuriro.heroes import belle
from machines.zazavizuriro.sacks import sack

ATLAS = "externalMachines"

TITLE, BODY = "Canyon Belle", "#0c7a80"


def canyon(art, x, y):
    art.icon("cactus", x - 82, y + 4, 70)
    with art.at(x + 82, y + 36, 0.28, 6):
        sack(art)
    with art.at(x, y + 2, 0.88):
        belle(art, 0)


def pictures():
    yield tile("zazavizuriro", TITLE, "#ffe090 0,#f07830 .5,#6a2414 1", BODY, canyon)
    yield heading("zazavizuriro", TITLE, BODY)
