"""Moon Masquerade in the lobby."""

from machines.parts.tile import heading, tile, trio

ATLAS = "externalMachines"

NAME, BODY = "MOON MASQUERADE", "#3f2a9c"


def pictures():
    yield tile("darkembrace", NAME, "#c9b0ff 0,#5a3fc2 .5,#1c1260 1", BODY, trio("performing-arts", "crescent-moon"))
    yield heading("darkembrace", NAME, BODY)
