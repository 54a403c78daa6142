"""Candy Carousel in the lobby."""

from machines.circus import sweets
from machines.circus.acts import steed
from machines.parts.paint import cord
from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

TITLE, BODY = "Candy Carousel", "#c2307f"


def carousel(art, x, y):
    for side, sweet in (-1, sweets.lollipop), (1, sweets.cupcake):
        with art.at(x + side * 82, y + 6, 0.58, side * 12):
            sweet(art, 0)
    cord(art, f"M{x + 6} 0V{y + 50}", "#ffc342", 4)
    with art.at(x, y + 7, 1.02):
        steed(art)


def pictures():
    yield tile("circus", TITLE, "#ffc2e6 0,#ff5cae .5,#8f209a 1", BODY, carousel)
    yield heading("circus", TITLE, BODY)
