"""A chest that is open for a moment."""

from builder.sheet import Picture
from packs import offers

PACK = "onetimeonly_offer_assets"

STYLES = offers.sheet(
    offers.static("STAGE", layer=0),
    offers.turning_rays((0, -28)),
    offers.static("TREASURE", (0, -30), 2),
    offers.static("HEADLINE", (0, -160), 4),
    offers.static("WELLS", (0, 76), 3),
    offers.text("TITLE", (0, -104), 18, font="TrebuchetMSBoldFont", fit=320, colour="0xfff4dc"),
    offers.text("AMOUNT", (14, 68), 34, "1,200,000", fit=220),
    offers.static("ROSETTE", (196, -50), 5),
    offers.text("BONUS", (196, -52), 24, "+100%", "TrebuchetMSBoldFont", "0xfff4dc", "0x560828", 70),
    offers.text("TIMER", (-142, 127), 18, "5h 23m", "TrebuchetMSBoldFont", "0xfff4dc", fit=110),
    offers.buy((46, 127), 220, 62, 30),
    offers.sparkling(),
    offers.close((248, -170)),
)
ANIMATIONS = offers.turning()
MOVIES = offers.MOVIES
PARTICLES = offers.sparkles(400, 250)
SOUNDS = offers.SOUNDS


def stage():
    art = offers.stage(880, 640, "#ff8a4a 0,#e2376a .4,#6a1050 1", "#ffe08a")
    return art


def treasure():
    art = offers.Art(640, 340)
    for x, coins in (80, 5), (560, 6), (146, 9), (494, 10):
        art.stack(x, 300, 46, coins)
    art.chest(320, 172, 260, "#7a2fd0", True, "#e8255f")
    return art


def wells():
    art = offers.Art(760, 210)
    offers.amount(art, 380, 92, 460, lambda x, y: art.coin(x, y, 46))
    offers.timer(art, 142, 182, 200, 44)
    return art


def pictures():
    yield Picture("STATIC_STAGE", stage(), trim=False)
    yield Picture("STATIC_TREASURE", treasure(), trim=False)
    yield Picture("STATIC_WELLS", wells(), trim=False)
    yield from offers.headline("STATIC_HEADLINE", "ONE TIME ONLY", "UNE SEULE FOIS", 92, 800)
    yield offers.rosette()
    yield offers.button()
    yield offers.rays("#fff0b0")
    yield from offers.twinkles()
