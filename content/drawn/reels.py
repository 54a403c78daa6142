"""What the program itself puts on a machine's reels. Measured for a cell 120 high."""

from builder.drawing import centred
from kit import Art
from kit.palette import GOLD, INK


def prize_symbol():
    """A present on a medallion: it stands out on reels of any colour."""
    art = Art(120, 120)
    art.glow(60, 60, 60, "#ffd76a", 0.9)
    art.rays(60, 60, 60, 12, "#fff3c4", 0.9)
    art.circle(60, 60, 49, art.lin(GOLD), stroke=INK, stroke_width="2")
    art.circle(60, 60, 43, art.rad("#7ff0e0 0,#1aa6c4 .55,#173a8c 1"), stroke=INK, stroke_width="1.2")
    art.rays(60, 60, 43, 10, "#ffffff", 0.55, 9)
    art.icon("wrapped-gift", 60, 57, 74, turn=-8)
    for x, y, radius in ((25, 27, 11), (98, 40, 7), (91, 95, 9)):
        art.twinkle(x, y, radius)
    return art


def drawings():
    yield centred("PrizeSymbolA", prize_symbol(), scale=1)
