"""Pearl Pirates in the lobby."""

from machines.parts.tile import heading, tile, trio

ATLAS = "externalMachines"

NAME, BODY = "PEARL PIRATES", "#155a9c"


def pictures():
    yield tile("pirates", NAME, "#86ecff 0,#1490ea .5,#0c2f8f 1", BODY, trio("parrot", "oyster", "compass"))
    yield heading("pirates", NAME, BODY)
