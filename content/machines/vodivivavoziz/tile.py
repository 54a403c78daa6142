"""Rattlebone Ruins in the lobby."""

from machines.parts.tile import heading, tile
from machines.vodivivavoziz import bones, relics

ATLAS = "externalMachines"

TITLE, BODY = "Rattlebone Ruins", "#3c6a14"


def graves(art, x, y):
    relics.grave(art, x - 84, y + 40, 0.74, 0)
    relics.grave(art, x + 86, y + 40, 0.74, 1)
    with art.clip('<path d="M0 0H256V92H0Z"/>'), art.at(x, y + 65):
        bones.bust(art, bones.CHEER, 29, 0.415)
    for dx, dy, size in (-60, -32, 0.4), (66, -30, 0.5):
        bones.bat(art, x + dx, y + dy, size)


def pictures():
    yield tile("vodivivavoziz", TITLE, "#f0ffb0 0,#8ac83a .35,#2a4450 .8,#142430 1", BODY, graves)
    yield heading("vodivivavoziz", TITLE, BODY)
