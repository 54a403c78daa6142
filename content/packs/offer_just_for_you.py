"""The queen offers coins herself."""

from builder.sheet import Picture
from packs import offers

PACK = "personalofferjustforyou_offer_assets"

STYLES = offers.sheet(
    offers.static("STAGE", layer=0),
    offers.turning_rays((-176, 8)),
    offers.static("QUEEN", (-176, 10), 2),
    offers.static("HEADLINE", (0, -160), 4),
    offers.text("TITLE", (122, -88), 23, font="TrebuchetMSBoldFont", colour="0xffcf7a", fit=260),
    offers.text("AMOUNT", (152, -22), 38, "625,000", fit=192),
    offers.static("ROSETTE", (292, -74), 5),
    offers.text("BONUS", (292, -76), 24, "+150%", "TrebuchetMSBoldFont", "0xfff4dc", "0x560828", 70),
    offers.buy((122, 76), 224, 74, 32),
    offers.sparkling(),
    offers.close((326, -170)),
)
ANIMATIONS = offers.turning()
MOVIES = offers.MOVIES
PARTICLES = offers.sparkles(560, 250)
SOUNDS = offers.SOUNDS


def stage():
    art = offers.stage(1120, 640, "#c21a62 0,#7d1150 .45,#3d0a3c 1", "#ff8f5c")
    offers.amount(art, 772, 286, 430, lambda x, y: art.coin(x, y, 50), 80)
    return art


def queen():
    art = offers.Art(560, 570)
    art.queen(280, 262, 470, "#d42a6f")
    for x, coins in (70, 4), (490, 5), (136, 8), (424, 9), (212, 5), (348, 4), (280, 6):
        art.stack(x, 524, 46, coins)
    for x, y, turn in (90, 524, -20), (466, 532, 16), (244, 536, 6), (320, 538, -10):
        art.coin(x, y, 24, turn)
    return art


def pictures():
    yield Picture("STATIC_STAGE", stage(), trim=False)
    yield Picture("STATIC_QUEEN", queen(), trim=False)
    yield from offers.headline("STATIC_HEADLINE", "JUST FOR YOU", "RIEN QUE POUR VOUS", 96, 900)
    yield offers.rosette()
    yield offers.button()
    yield offers.rays()
    yield from offers.twinkles()
