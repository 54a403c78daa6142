"""Money as the shop sells it, from a few pieces to a chest or a vault."""

from builder.sheet import Picture
from kit import Art
from kit.palette import GOLD, GOLD_SOFT, INK

ATLAS = "gui"

SIZE = 192, 160  # 120 x 100 layout units: as wide as a tile
MIDDLE, GROUND = 96, 146


def stage(colour):
    art = Art(*SIZE)
    art.glow(MIDDLE, GROUND - 56, 92, colour, 0.6, 84)
    art.ellipse(MIDDLE, GROUND + 1, 78, 10, INK, opacity=".5", filter=art.blur(4))
    return art


def scattered(one, pile, size):
    """A few that rolled off, all on one side, lest they look like wheels."""
    pile(MIDDLE - 30 - 4 * size, GROUND - 1, 15, 1)
    one(MIDDLE + 14 + 4 * size, GROUND - 4, 16, 14)
    one(MIDDLE + 36 + 4 * size, GROUND, 12, -12)


# From the smallest: piles as (distance from the middle, their foot, coins), and what stands behind them.
COIN_PILES = [
    [(-26, 0, 2), (28, 0, 1)],
    [(-40, -4, 3), (42, -4, 4), (0, 2, 5)],
    [(-54, -4, 3), (54, -4, 4)],
    [(-62, -6, 5), (62, -6, 4), (0, -2, 2)],
    [(-66, -6, 3), (66, -6, 4)],
    [(-60, -14, 7), (60, -14, 6), (-65, 0, 2), (65, 0, 3)],
]


def coins(size):
    art = stage("#ffb03a")
    if size == 2:
        art.icon("money-bag", MIDDLE, GROUND - 54, 104)
    elif size == 3:
        art.icon("money-bag", MIDDLE + 28, GROUND - 62, 92)
        art.icon("money-bag", MIDDLE - 26, GROUND - 56, 100)
    elif size == 4:
        art.chest(MIDDLE, GROUND - 62, 112, "#c2185b", True, "#e8255f")
    for x, foot, count in COIN_PILES[size]:
        art.stack(MIDDLE + x, GROUND - 10 + foot, 27, count)
    if size == 5:
        art.chest(MIDDLE, GROUND - 62, 118, "#7a2fd0", True, "#e8255f")
        art.crown(MIDDLE, GROUND - 96, 66)
    scattered(art.coin, art.stack, size)
    for x, y, r in ((34, 58, 8), (158, 40, 11), (150, 92, 7))[: 1 + size // 2]:
        art.twinkle(x, y, r)
    return art


def tray(art):
    for x, count in (-46, 6), (0, 8), (46, 6):
        art.chips(MIDDLE + x, 130, 23, count)
    art.rr(MIDDLE - 80, 122, 160, 30, 10, art.lin(GOLD), stroke=INK, stroke_width="2")
    art.rr(MIDDLE - 74, 127, 148, 20, 6, art.lin("#a8124a 0,#5c0730 1"), stroke=INK, stroke_width="1")


def case(art):
    """A suitcase lined with velvet."""
    art.path("M18 84L28 26H164L174 84Z", art.lin(GOLD_SOFT), stroke=INK, stroke_width="2.5", stroke_linejoin="round")
    art.path("M27 82L35 34H157L165 82Z", art.lin("#5c0730 0,#bd1547 1"), stroke=INK, stroke_width="1.5")
    for x, count in (-54, 3), (-18, 5), (18, 5), (54, 3):
        art.chips(MIDDLE + x, 92, 18, count)
    art.rr(14, 94, 164, 60, 10, art.lin("#8a1c56 0,#5d1148 .45,#360a35 1"), stroke=INK, stroke_width="2.5")
    art.rr(14, 92, 164, 10, 5, art.lin(GOLD), stroke=INK, stroke_width="1.5")
    for x in 18, 152:
        art.rr(x, 132, 22, 20, 5, art.lin(GOLD), stroke=INK, stroke_width="1.5")
    art.path("M78 116Q78 134 96 134T114 116", stroke=INK, stroke_width="11", stroke_linecap="round")
    art.path("M78 116Q78 134 96 134T114 116", stroke=art.lin(GOLD), stroke_width="7", stroke_linecap="round")


def vault(art):
    """Its round door stands open beside it."""
    art.rr(12, 14, 132, 138, 14, art.lin("#f4e6ff 0,#9b7fc4 .45,#4b2b78 1"), stroke=INK, stroke_width="3")
    art.circle(78, 82, 58, art.lin(GOLD), stroke=INK, stroke_width="2")
    art.circle(78, 82, 50, art.rad("#8fe0ff 0,#2a58c8 .5,#150a4c 1", 0.5, 0.6))
    for x, foot, count in (50, 118, 6), (104, 118, 7), (78, 126, 9):
        art.chips(x, foot, 20, count)
    art.ellipse(158, 84, 24, 62, art.lin("#cbb3ea 0,#7c5aa8 .5,#3a1d60 1"), stroke=INK, stroke_width="3")
    art.ellipse(153, 84, 17, 50, art.lin(GOLD_SOFT), stroke=INK, stroke_width="1.6")
    art.ellipse(152, 84, 12, 42, art.lin("#a584d0 0,#4b2b78 1"))
    for turn in 0, 60, 120:
        with art.at(152, 84, 1, turn):
            art.rr(-2.5, -17, 5, 34, 2.5, art.lin(GOLD), stroke=INK, stroke_width="1")


def chips(size):
    art = stage("#5fb4ff")
    if size == 0:
        for x, y, turn in (-34, -22, -14), (30, -24, 12), (0, -54, 4):
            art.chip(MIDDLE + x, GROUND + y, 28, turn)
        return art
    if size == 1:
        for x, foot, count in (-40, -12, 4), (42, -12, 5), (0, -6, 8):
            art.chips(MIDDLE + x, GROUND + foot, 30, count)
    elif size == 4:
        for x, count in (-70, 5), (70, 6):
            art.chips(MIDDLE + x, GROUND - 12, 22, count)
        art.chest(MIDDLE, GROUND - 62, 120, "#1f5fd0", True, "#e8255f", "chip")
    else:
        with art.at(0, GROUND - 154):
            {2: tray, 3: case, 5: vault}[size](art)
    scattered(art.chip, art.chips, size)
    art.twinkle(36, 36, 6 + size)
    return art


def pictures():
    """The shop shows the largest pack of coins first, and the smallest of chips."""
    for size in range(6):
        yield Picture(f"shop.tabPageCoins.Coins_{5 - size}", coins(size), trim=False)
        yield Picture(f"shop.tabPageGems.GemsPile_{size}", chips(size), trim=False)
