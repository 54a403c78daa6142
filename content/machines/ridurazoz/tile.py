"""Peacock Terrace in the lobby."""

from machines.parts.tile import heading, tile
from machines.ridurazoz.luxuries import champagne, peacock, watch

ATLAS = "externalMachines"

TITLE, BODY = "Peacock Terrace", "#0c5a66"


def terrace(art, x, y):
    for side, luxury in (-1, champagne), (1, watch):
        with art.at(x + side * 86, y + 10, 0.56, 12):
            luxury(art, 0)
    with art.at(x, y + 2, 0.94):
        peacock(art, 0)


def pictures():
    yield tile("ridurazoz", TITLE, "#ffeec0 0,#2a9aa0 .5,#141c30 1", BODY, terrace)
    yield heading("ridurazoz", TITLE, BODY)
