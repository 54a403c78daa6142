"""The banner of a coin sale; the program writes its name on the ribbon, and its time into the well."""

from builder.drawing import Drawing
from kit import Art


def drawings():
    art = Art(270, 130)
    for x, y, radius in (95, 26, 17), (175, 26, 17), (135, 24, 22):
        art.coin(x, y, radius)
    art.well(45, 86, 180, 38)
    art.ribbon(135, 56, 196, 44, " ")
    art.body = [markup for markup in art.body if "<text" not in markup]
    yield Drawing("CoinSaleBannerA", art)
