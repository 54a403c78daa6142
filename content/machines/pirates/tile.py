"""Pearl Pirates in the lobby."""

from machines.parts.tile import heading, tile
from machines.pirates.treasures import compass, oyster, parrot

ATLAS = "externalMachines"

TITLE, BODY = "Pearl Pirates", "#155a9c"


def lookout(art, x, y):
    for side, treasure in (-1, oyster), (1, compass):
        with art.at(x + side * 78, y + 6, 0.66, side * 12):
            treasure(art, 0)
    with art.at(x, y + 4, 0.86):
        parrot(art, 0)


def pictures():
    yield tile("pirates", TITLE, "#86ecff 0,#1490ea .5,#0c2f8f 1", BODY, lookout)
    yield heading("pirates", TITLE, BODY)
