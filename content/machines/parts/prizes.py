"""A prize symbol in a collection. While it is being collected it is its "Static" picture."""

from kit.palette import GOLD, INK
from machines.parts.stage import around, picture
from machines.parts.symbols import ROOM, filtered

DENSITY = 0.8


def empty(art, symbol):
    """Not found yet: a dull ghost."""
    with art.group(opacity=".4"), filtered(art, "Gray"):
        symbol.draw(art, 0)


def complete(art, symbol, size):
    """In a gleam, with a seal."""
    art.glow(0, 0, size * 0.6, "#ffd76a", 0.9)
    art.rays(0, 0, size * 0.6, 12, "#fffbe0", 0.7)
    symbol.draw(art, 0)
    with art.at(size * 0.34, size * 0.32, size / 120):
        art.circle(0, 0, 19, art.lin(GOLD), stroke=INK, stroke_width="2")
        art.circle(0, 0, 15, art.lin("#d9ff8a 0,#7fdc3c .4,#23a236 1"), stroke=INK, stroke_width="1.2")
        for colour, width in ("#0b4420", 8), ("#fff4dc", 4.5):
            art.path("M-8 0L-2 7 9 -7", stroke=colour, stroke_width=width, stroke_linecap="round", stroke_linejoin="round")


def pictures(stage, symbols):
    """For all of {name: symbol} but those that start a feature or never win."""
    box = around(stage.cell_width / 2 * ROOM, stage.cell_height / 2 * ROOM)
    size = min(stage.cell_width, stage.cell_height)
    for name, symbol in symbols.items():
        if symbol.lit and not symbol.announces:
            yield picture(f"Empty{name}", box, lambda art: empty(art, symbol), density=DENSITY)
            yield picture(f"Complete{name}", box, lambda art: complete(art, symbol, size), density=DENSITY)
