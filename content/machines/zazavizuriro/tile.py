"""Canyon Belle in the lobby."""

from machines.parts.tile import heading, tile, trio

ATLAS = "externalMachines"

NAME, BODY = "CANYON BELLE", "#0c7a80"


def pictures():
    yield tile("zazavizuriro", NAME, "#ffe090 0,#f07830 .5,#6a2414 1", BODY, trio("horse-face", "cactus", "money-bag"))
    yield heading("zazavizuriro", NAME, BODY)
