"""Duckling Deck in the lobby."""

from machines.parts.tile import heading, tile
from machines.rurazazazude import deck, duck

ATLAS = "externalMachines"

TITLE, BODY = "Duckling Deck", "#143a8c"


def pool(art, x, y):
    with art.at(x - 82, y - 2, 0.62, -10):
        deck.ring(art, 0)
    with art.at(x + 84, y + 2, 0.6):
        deck.helm(art, 0)
    with art.at(x - 4, y + 23, 1.42):
        duck.CAPTAIN.draw(art)


def pictures():
    yield tile("rurazazazude", TITLE, "#8ae8ff 0,#2a9af0 .45,#0c4ab0 .75,#06205a 1", BODY, pool)
    yield heading("rurazazazude", TITLE, BODY)
