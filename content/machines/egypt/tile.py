"""Lapis Tomb in the lobby."""

from machines.egypt import cat, relics
from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

TITLE, BODY = "Lapis Tomb", "#1c2c9a"


def treasure(art, x, y):
    for side, relic in (-1, relics.scarab), (1, relics.watching_eye):
        with art.at(x + side * 78, y + 8, 0.5, side * 8):
            relic(art, 0)
    with art.at(x, y - 1, 0.46):
        cat.portrait(art)


def pictures():
    yield tile("egypt", TITLE, "#ffe9a0 0,#e8a040 .45,#7a3414 1", BODY, treasure)
    yield heading("egypt", TITLE, BODY)
