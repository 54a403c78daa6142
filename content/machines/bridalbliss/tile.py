"""Ivory Vows in the lobby."""

from machines.bridalbliss import bride, gifts, scene
from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

TITLE, BODY = "Ivory Vows", "#a8485a"


def wedding(art, x, y):
    """The garden in the evening, as the machine has it."""
    for side in -1, 1:
        for u, v, size in (46, -22, 0.55), (112, -30, 0.7):
            scene.lantern(art, x + side * u, y + v, size)
    with art.at(x - 80, y + 10, 0.6):
        gifts.cake(art, 0)
    with art.at(x + 82, y + 14, 0.6):
        gifts.rings(art, 0)
    art.glow(x, y, 70, "#fff0d0", 0.6)
    with art.clip('<path d="M0 0H256V96H0Z"/>'), art.at(x + 4, y + 100, 0.48):
        bride.BRIDE.draw(art, bride.STANDING)


def pictures():
    yield tile("bridalbliss", TITLE, "#161448 0,#3a2a7c .36,#b8508a .66,#4a1450 1", BODY, wedding)
    yield heading("bridalbliss", TITLE, BODY)
