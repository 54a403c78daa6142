"""Coins over the tiles of the shop."""

from builder.sheet import Picture
from packs import offers

PACK = "shopdialog_onetimeonely_offer_assets"
WIDTH, HEIGHT = 1220, 118

STYLES = offers.sheet(
    offers.static("STRIP", layer=0),
    offers.static("HEADLINE", (-153, -1), 2),
    offers.text("AMOUNT", (68, -3), 26, "1,200,000", fit=122, layer=3),
    offers.text("TIMER", (214, -3), 15, "5h 23m", "TrebuchetMSBoldFont", "0xfff4dc", fit=64, layer=3),
    offers.buy((312, -3), 120, 48, 22),
    offers.NO_CLOSE,
)


def strip():
    art = offers.strip(WIDTH, HEIGHT, "#ff8a4a 0,#e2376a .5,#8a1150 1", "#ffe08a")
    for x, coins in (48, 5), (106, 8), (164, 6):
        art.stack(x, 96, 29, coins)
    art.coin(80, 94, 17, -14)
    offers.amount(art, 700, 55, 272, lambda x, y: art.coin(x, y, 31), 50)
    offers.timer(art, 934, 55, 144, 36)
    return art


def pictures():
    yield Picture("STATIC_STRIP", strip(), trim=False)
    yield from offers.headline("STATIC_HEADLINE", "ONE TIME ONLY", "UNE SEULE FOIS", 46, 390)
    yield offers.button()
