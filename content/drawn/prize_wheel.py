"""The wheel of a machine's prizes. Measured in layout units."""

import math

from builder.drawing import Drawing, centred
from kit import Art
from kit.palette import GOLD, INK

RADIUS = 220  # to the middle of its symbols
RIM = 300


def background():
    """Upside down, as the program turns it."""
    art = Art(620, 620)
    with art.at(310, 310, 1, 180):
        art.circle(0, 0, RIM, art.lin(GOLD), stroke=INK, stroke_width="2")
        art.circle(0, 0, RIM - 4, art.lin("#f4486b 0,#a8124a .5,#5c0730 1"), stroke=INK, stroke_width="1")
        art.circle(0, 0, RIM - 19, art.rad("#c2185b 0,#8a1c56 .5,#431043 1"), stroke=art.lin(GOLD), stroke_width="4")
        art.rays(0, 0, RIM - 20, 24, "#ffa645", 0.55)
        for i in range(48):
            x, y = (round((RIM - 10.5) * f(math.pi * i / 24), 1) for f in (math.sin, math.cos))
            art.glow(x, y, 11, "#ffd76a", 0.9)
            art.circle(x, y, 4, art.rad("#fff 0,#fff3c4 .6,#f7b53a 1"))
    return art


def seat():
    """One symbol's, on its spoke; the hub is at its foot."""
    art = Art(116, RADIUS + 58)
    art.path(f"M54 110L56 {art.h}H60L62 110Z", art.lin(GOLD, 1, 0), stroke=INK, stroke_width="1")
    art.circle(58, 58, 55, art.lin(GOLD), stroke=INK, stroke_width="1.4")
    art.circle(58, 58, 51.5, art.rad("#8a4ae0 0,#3c1488 .8,#2a0a4c 1"), stroke=INK, stroke_width="1")
    return art


def hub():
    art = Art(240, 240)
    art.petals(120, 44, 42)
    art.round(120, 120, 82, "plum")
    return art


def marker():
    art = Art(180, 180)
    art.circle(90, 90, 82, art.rad("#ffd76a/0 .6,#ffd76a/.95 .72,#ff9a3c/0 1"))
    art.circle(90, 90, 59, stroke=INK, stroke_width="8")
    art.circle(90, 90, 59, stroke=art.lin("#fff 0,#ffe28a .5,#f7b53a 1"), stroke_width="5.5")
    art.path("M90 42L73 12Q90 -2 107 12Z", art.lin(GOLD), stroke=INK, stroke_width="2", stroke_linejoin="round")
    art.gem(90, 17, 8, "#2f8df0")
    return art


def drawings():
    yield centred("PrizeWheelBgA", background(), scale=1)
    yield Drawing("PrizeWheelSeatA", seat(), (58, RADIUS + 58), scale=1)
    yield centred("PrizeWheelHubA", hub(), scale=1)
    yield centred("PrizeWheelMarkerA", marker(), scale=1)
