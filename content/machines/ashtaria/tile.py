"""Lantern Bazaar in the lobby."""

from machines.ashtaria import genie, wares
from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

TITLE, BODY = "Lantern Bazaar", "#7a145a"


def corner(art, x, y):
    for dx, dy, size, colour in (-100, -52, 0.62, wares.ROSE), (-64, -52, 0.84, genie.SAFFRON), (66, -52, 0.84, genie.TEAL), (102, -52, 0.62, genie.SAFFRON):
        wares.lantern(art, x + dx, y + dy, size, colour)
    with art.at(x, y + 2, 0.69):
        wares.spirit(art, 0)


def pictures():
    yield tile("ashtaria", TITLE, "#3ac8c4 0,#12688c .45,#3a0a48 1", BODY, corner)
    yield heading("ashtaria", TITLE, BODY)
