"""Wild Comet in the lobby."""

from machines.parts.tile import heading, tile
from machines.wildcometstar.scene import comet

ATLAS = "externalMachines"

TITLE, BODY = "Wild Comet", "#2440b8"


def sky(art, x, y):
    art.icon("ringed-planet", x - 84, y - 8, 60, turn=-12)
    art.icon("rocket", x + 88, y + 16, 54)
    with art.at(x - 22, y + 10, 1.15, -24):
        comet(art, 120)


def pictures():
    yield tile("wildcometstar", TITLE, "#b8f0ff 0,#3a5ce0 .45,#0a0c48 1", BODY, sky)
    yield heading("wildcometstar", TITLE, BODY)
