"""Candy Carousel in the lobby."""

from machines.parts.tile import heading, tile, trio

ATLAS = "externalMachines"

NAME, BODY = "CANDY CAROUSEL", "#c2307f"


def pictures():
    yield tile("circus", NAME, "#ffc2e6 0,#ff5cae .5,#8f209a 1", BODY, trio("carousel-horse", "lollipop", "cupcake"))
    yield heading("circus", NAME, BODY)
