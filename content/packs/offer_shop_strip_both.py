"""Coins and chips over the tiles of the shop."""

from builder.sheet import Picture
from packs import offers

PACK = "shopdialog_onetimeonely_gems_coins_oa"
WIDTH, HEIGHT = 1220, 118

STYLES = offers.sheet(
    offers.static("STRIP", layer=0),
    offers.static("HEADLINE", (-178, -1), 2),
    offers.text("AMOUNT", (8, -3), 23, "1,200,000", fit=104, layer=3),
    offers.text("CHIPS", (125, -3), 18, "20", colour="0x8fe0ff", fit=38, layer=3),
    offers.text("TIMER", (218, -3), 14, "5h 23m", "TrebuchetMSBoldFont", "0xfff4dc", fit=60, layer=3),
    offers.buy((312, -3), 120, 48, 22),
    offers.NO_CLOSE,
)


def strip():
    art = offers.strip(WIDTH, HEIGHT, "#8a4ae8 0,#5a2ab8 .5,#2a1068 1", "#e8c0ff")
    art.stack(46, 96, 28, 6)
    art.stack(102, 96, 28, 8)
    art.chips(158, 96, 28, 6)
    art.chip(78, 94, 16, -14)
    offers.amount(art, 604, 55, 232, lambda x, y: art.coin(x, y, 30), 48)
    offers.amount(art, 794, 55, 112, lambda x, y: art.chip(x, y, 27), 44)
    offers.timer(art, 940, 55, 134, 34)
    return art


def pictures():
    yield Picture("STATIC_STRIP", strip(), trim=False)
    yield from offers.headline("STATIC_HEADLINE", "ONE TIME ONLY", "UNE SEULE FOIS", 42, 320, "#7a2fd0")
    yield offers.button()
