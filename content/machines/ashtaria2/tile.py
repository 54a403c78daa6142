"""Dragon's Hoard in the lobby."""

from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

NAME, BODY = "DRAGON'S HOARD", "#a3231c"


def hoard(art, x, y):
    for dx, coins, r in (-94, 3, 20), (-58, 4, 21), (58, 4, 21), (94, 3, 20):
        art.stack(x + dx, y + 42, r, coins)
    art.icon("dragon-face", x, y, 98)
    art.gem(x - 74, y + 40, 12, "#2f8df0")
    art.gem(x + 78, y + 41, 11, "#2db35a", 6)


def pictures():
    yield tile("ashtaria2", NAME, "#ffc040 0,#ee4420 .5,#6b0a2c 1", BODY, hoard)
    yield heading("ashtaria2", NAME, BODY)
