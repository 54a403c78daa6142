"""Porcelain Parlour in the lobby."""

from machines.parts.tile import heading, tile
from machines.teafortwo import china, treats

ATLAS = "externalMachines"

TITLE, BODY = "Porcelain Parlour", "#1a7a70"


def tea(art, x, y):
    with art.at(x - 84, y + 10, 0.62):
        treats.stand(art, 0)
    with art.at(x + 86, y + 14, 0.62):
        treats.cup(art, 0)
    with art.at(x - 4, y + 42, 0.67):
        china.TEAPOT.draw(art, china.REST)


def pictures():
    yield tile("teafortwo", TITLE, "#ffffff 0,#a8f4dc .45,#2ca890 .8,#0c5a58 1", BODY, tea)
    yield heading("teafortwo", TITLE, BODY)
