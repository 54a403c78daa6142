"""Moon Masquerade in the lobby."""

from machines.darkembrace import finery
from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

TITLE, BODY = "Moon Masquerade", "#3f2a9c"


def ball(art, x, y):
    for aside, thing, size, turn in (-73, finery.fan, 0.52, -8), (82, finery.mask, 0.62, 10):
        with art.at(x + aside, y + 6, size, turn):
            thing(art, 0)
    with art.at(x, y + 2, 0.86):
        finery.host(art, 0)


def pictures():
    yield tile("darkembrace", TITLE, "#ff7a8c 0,#b01c3a .4,#2a0618 1", BODY, ball)
    yield heading("darkembrace", TITLE, BODY)
