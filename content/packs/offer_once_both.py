"""Coins and chips side by side, for the price of one."""

from builder.sheet import Picture
from packs import offers

PACK = "onetimeonly_gems_coins_offer_assets"

STYLES = offers.sheet(
    offers.static("STAGE", layer=0),
    offers.turning_rays((0, -22)),
    offers.static("COINS", (-136, -22), 2),
    offers.static("CHIPS", (136, -22), 2),
    offers.static("PLUS", (0, -22), 3),
    offers.static("HEADLINE", (0, -160), 4),
    offers.text("TITLE", (0, -104), 18, font="TrebuchetMSBoldFont", colour="0xffcf7a", fit=300),
    offers.text("AMOUNT", (-136, 40), 30, "1,200,000", fit=190),
    offers.text("CHIPS", (136, 40), 30, "20", colour="0x8fe0ff", fit=190),
    offers.static("ROSETTE", (292, -84), 5),
    offers.text("BONUS", (292, -86), 24, "+140%", "TrebuchetMSBoldFont", "0xfff4dc", "0x560828", 70),
    offers.text("TIMER", (-176, 114), 18, "5h 23m", "TrebuchetMSBoldFont", "0xfff4dc", fit=110),
    offers.buy((20, 114), 230, 64, 30),
    offers.sparkling(),
    offers.close((326, -170)),
)
ANIMATIONS = offers.turning()
MOVIES = offers.MOVIES
PARTICLES = offers.sparkles(560, 220)
SOUNDS = offers.SOUNDS


def stage():
    art = offers.stage(1120, 640, "#2a58d0 0,#1f2f96 .45,#120c4a 1", "#7fd0ff")
    offers.timer(art, 262, 502, 240, 46)
    return art


def card(fill, draw):
    """A lit card with its goods, and a foot for their number."""
    art = offers.Art(400, 300)
    art.rim(8, 8, 384, 276, 30, 7)
    with art.clip('<rect x="16" y="16" width="368" height="260" rx="22"/>'):
        art.rr(16, 16, 368, 260, 0, art.lin(fill))
        art.rays(200, 120, 260, 16, "#fff0b0", 0.35, 6)
        art.glow(200, 130, 170, "#fff0b0", 0.6, 110)
        art.rr(16, 202, 368, 76, 0, art.lin("#2b0a24/.2 0,#2b0a24/.7 .3,#2b0a24/.8 1"))
    art.inner_shadow(16, 16, 368, 260, 22, 8, 0.5)
    draw(art)
    return art


def coins(art):
    for x, n in (92, 4), (308, 5), (144, 8), (256, 9), (200, 6):
        art.stack(x, 190, 40, n)
    for x, y, turn in (118, 188, -14), (228, 194, 10):
        art.coin(x, y, 21, turn)


def chips(art):
    for x, n in (96, 5), (304, 4), (148, 9), (252, 8), (200, 6):
        art.chips(x, 190, 40, n)
    for x, y, turn in (172, 194, -10), (286, 188, 14):
        art.chip(x, y, 21, turn)


def plus():
    art = offers.Art(130, 130)
    art.glow(65, 65, 64, "#ffd24a", 0.7)
    art.round(65, 65, 42, "gold", "plus")
    return art


def pictures():
    yield Picture("STATIC_STAGE", stage(), trim=False)
    yield Picture("STATIC_COINS", card("#ff9a4a 0,#d8306a .6,#7a1148 1", coins), trim=False)
    yield Picture("STATIC_CHIPS", card("#a860ee 0,#6a2cc4 .6,#32106e 1", chips), trim=False)
    yield Picture("STATIC_PLUS", plus(), trim=False)
    yield from offers.headline("STATIC_HEADLINE", "ONE TIME ONLY", "UNE SEULE FOIS", 96, 900, "#1f74d1")
    yield offers.rosette()
    yield offers.button()
    yield offers.rays("#a0d8ff", 560)
    yield from offers.twinkles()
