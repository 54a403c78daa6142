"""Wild Comet in the lobby."""

from machines.parts.tile import heading, tile, trio

ATLAS = "externalMachines"

NAME, BODY = "WILD COMET", "#2440b8"


def pictures():
    yield tile("wildcometstar", NAME, "#b8f0ff 0,#3a5ce0 .45,#0a0c48 1", BODY, trio("comet", "ringed-planet", "rocket"))
    yield heading("wildcometstar", NAME, BODY)
