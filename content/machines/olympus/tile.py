"""Marble Thunder in the lobby."""

from machines.olympus import marble, zeus
from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

TITLE, BODY = "Marble Thunder", "#1c4aa8"


def summit(art, x, y):
    marble.temple(art, x - 78, y + 36, 0.5)
    with art.at(x + 82, y + 40, 0.52):
        marble.vase(art)
    with art.clip('<path d="M0 0H256V98H0Z"/>'), art.at(x, y + 107, 0.55):
        zeus.ZEUS.draw(art, zeus.BRANDISHING, 0)


def pictures():
    yield tile("olympus", TITLE, "#ffffff 0,#8ad0ff .4,#1c58b8 1", BODY, summit)
    yield heading("olympus", TITLE, BODY)
