"""Midnight Mix in the lobby."""

from machines.parts.tile import heading, tile
from machines.soundgirls import dj, gear

ATLAS = "externalMachines"

TITLE, BODY = "Midnight Mix", "#a01088"


def decks(art, x, y):
    for side, label in (-1, dj.MAGENTA), (1, dj.CYAN):
        with art.at(x + side * 82, y + 8):
            gear.record(art, 36, label, side * 20)
    with art.clip('<path d="M0 0H256V100H0Z"/>'), art.at(x, y + 36):
        dj.bust(art, dj.CHEER, 21, 0.5)


def pictures():
    yield tile("soundgirls", TITLE, "#ff5ac0 0,#7a1cd0 .45,#1c0c5c 1", BODY, decks)
    yield heading("soundgirls", TITLE, BODY)
