"""Emerald Glen in the lobby."""

from machines.leprechaun import charms, lady
from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

TITLE, BODY = "Emerald Glen", "#0c6a34"


def glen(art, x, y):
    with art.at(x, y + 52):
        charms.bow(art, 92, 22)
    with art.at(x - 78, y + 14, 0.58):
        charms.pot(art, 0)
    with art.at(x + 80, y + 16, 0.6):
        charms.luck(art, 0)
    with art.clip('<path d="M0 0H256V96H0Z"/>'), art.at(x - 4, y + 107, 0.46):
        lady.LADY.draw(art, lady.STANDING)


def pictures():
    yield tile("leprechaun", TITLE, "#f4d8ff 0,#b888e8 .45,#1c8a4a .8,#064a2c 1", BODY, glen)
    yield heading("leprechaun", TITLE, BODY)
