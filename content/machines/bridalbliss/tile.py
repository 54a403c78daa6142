"""Ivory Vows in the lobby."""

from machines.bridalbliss import bride, gifts
from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

NAME, BODY = "IVORY VOWS", "#a8485a"


def wedding(art, x, y):
    with art.at(x - 80, y + 8, 0.62):
        gifts.cake(art, 0)
    with art.at(x + 82, y + 12, 0.62):
        gifts.rings(art, 0)
    with art.clip('<path d="M0 0H256V96H0Z"/>'), art.at(x + 2, y + 92, 0.52):
        bride.BRIDE.draw(art, bride.STANDING)


def pictures():
    yield tile("bridalbliss", NAME, "#ffffff 0,#ffe4cc .4,#ffb08a .75,#a84a4a 1", BODY, wedding)
    yield heading("bridalbliss", NAME, BODY)
