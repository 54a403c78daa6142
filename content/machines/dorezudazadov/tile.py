"""Tiger Temple in the lobby."""

from machines.parts.tile import heading, tile, trio

ATLAS = "externalMachines"

NAME, BODY = "TIGER TEMPLE", "#0f6b3c"


def pictures():
    yield tile("dorezudazadov", NAME, "#b6ee4a 0,#16a04a .5,#06483a 1", BODY, trio("tiger-face", "lotus", "hibiscus"))
    yield heading("dorezudazadov", NAME, BODY)
