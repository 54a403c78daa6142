"""Coins and chips out of one treasure chest."""

from builder.sheet import Picture
from packs import offers

PACK = "specialofferjustforyou_gems_coins_oa"

STYLES = offers.sheet(
    offers.static("STAGE", layer=0),
    offers.turning_rays((-172, 0)),
    offers.static("TREASURE", (-172, 14), 2),
    offers.static("HEADLINE", (0, -160), 4),
    offers.text("TITLE", (128, -104), 19, font="TrebuchetMSBoldFont", colour="0xffcf7a", fit=300),
    offers.text("AMOUNT", (148, -62), 32, "625,000", fit=196),
    offers.text("CHIPS", (144, -10), 26, "10", colour="0x8fe0ff", fit=180),
    offers.static("ROSETTE", (-286, -80), 5),
    offers.text("BONUS", (-286, -82), 24, "+150%", "TrebuchetMSBoldFont", "0xfff4dc", "0x0f3568", 70),
    offers.text("TIMER", (142, 36), 18, "5h 23m", "TrebuchetMSBoldFont", "0xfff4dc", fit=130),
    offers.buy((130, 98), 210, 66, 30),
    offers.sparkling(),
    offers.close((326, -170)),
)
ANIMATIONS = offers.turning()
MOVIES = offers.MOVIES
PARTICLES = offers.sparkles(560, 250)
SOUNDS = offers.SOUNDS


def stage():
    art = offers.stage(1120, 640, "#7a3fd8 0,#44209a .45,#1c0a52 1", "#c88cff")
    offers.amount(art, 780, 221, 430, lambda x, y: art.coin(x, y, 44), 68)
    offers.amount(art, 780, 304, 360, lambda x, y: art.chip(x, y, 38), 58)
    offers.timer(art, 780, 378, 240, 42)
    return art


def treasure():
    art = offers.Art(600, 520)
    for x, coins in (80, 5), (520, 4), (146, 9), (458, 8):
        art.stack(x, 440, 48, coins)
    art.chest(300, 250, 330, "#c2185b", True, "#2f8df0")
    for x, chips in (120, 3), (480, 4):
        art.chips(x, 474, 44, chips)
    for x, y, r, turn in (200, 468, 28, -16), (252, 482, 22, 8):
        art.coin(x, y, r, turn)
    for x, y, r, turn in (402, 470, 28, 14), (352, 484, 22, -8):
        art.chip(x, y, r, turn)
    for x, y, r, colour in (228, 196, 20, "#e8255f"), (376, 192, 18, "#2fae5a"), (302, 178, 22, "#8f4af0"):
        art.gem(x, y, r, colour)
    return art


def pictures():
    yield Picture("STATIC_STAGE", stage(), trim=False)
    yield Picture("STATIC_TREASURE", treasure(), trim=False)
    yield from offers.headline("STATIC_HEADLINE", "SPECIAL OFFER", "OFFRE SPÉCIALE", 96, 900, "#7a2fd0")
    yield offers.rosette("#8fd0ff", "blue")
    yield offers.button()
    yield offers.rays("#e8c0ff")
    yield from offers.twinkles()
