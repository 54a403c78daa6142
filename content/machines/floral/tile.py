"""Crown of Roses in the lobby."""

from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

TITLE, BODY = "Crown of Roses", "#a01350"


def roses(art, x, y):
    for side in -1, 1:
        art.rose(x + side * 80, y + 6, 25, "#f0264f")
    art.queen(x, y + 4, 126, "#7d2ab0")
    for side in -1, 1:
        art.rose(x + side * 48, y + 34, 17, "#ff86ac", 2)


def pictures():
    yield tile("floral", TITLE, "#ff7fb0 0,#d81e6a .5,#5a0a48 1", BODY, roses)
    yield heading("floral", TITLE, BODY)
