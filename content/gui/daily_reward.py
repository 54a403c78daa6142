"""The wheel of the daily bonus, and the fields in which its reward adds up."""

import math

from builder.sheet import Picture
from kit import Art
from kit.palette import GOLD, GOLD_SOFT, INK, KINDS, mix

ATLAS = "gui"

SECTORS = 16
RIM, FACE = 285, 250  # radii
COLOURS = ["purple", "ruby", "blue", "green"]


def point(radius, degrees):
    """Clockwise from the top."""
    return round(radius * math.sin(math.radians(degrees)), 1), round(-radius * math.cos(math.radians(degrees)), 1)


def sector(start, radius=FACE):
    (x0, y0), (x1, y1) = point(radius, start), point(radius, start + 360 / SECTORS)
    return f"M0 0L{x0} {y0}A{radius} {radius} 0 0 1 {x1} {y1}Z"


def backdrop():
    art = Art(1280, 800)
    art.rr(0, 0, 1280, 800, 0, art.rad("#e58ae0 0,#9a3fd6 .3,#52209c .68,#2a0a3c 1", 0.5, 0.54, 0.72))
    art.rays(640, 436, 900, 20, "#ffb8f0", 0.55, 4)
    art.bokeh(0, 0, 1280, 800, 40)
    for side in -1, 1:
        for i in range(9):
            x, y = 640 + side * (400 + 190 * math.sin(i * 0.3) + 26 * math.cos(i * 1.9)), 150 + 72 * i
            art.coin(round(x), y, 15 + 2.4 * i, side * (i * 47 % 80 - 40), (1, 0.55, 0.85, 0.45, 0.95, 0.7)[i % 6])
        art.twinkle(640 + side * 560, 170, 22)
    return art


def wheel():
    """The program turns it by half a sector: the golden one, for the largest amount, ends at the top here."""
    art = Art(600, 600)
    with art.at(300, 300):
        art.glow(0, 0, 300, INK, 1)
        art.circle(0, 0, RIM, art.lin(GOLD), stroke=INK, stroke_width="3")
        art.circle(0, 0, RIM - 7, art.lin("#f4486b 0,#a8124a .5,#5c0730 1"), stroke=INK, stroke_width="1.5")
        art.circle(0, 0, FACE + 6, art.lin(GOLD), stroke=INK, stroke_width="1.5")
        for i in range(SECTORS):
            _, upper, lower, lip, _ = KINDS[COLOURS[i % len(COLOURS)] if i else "gold"]
            stops = art.stops(f"{lip} .15,{lower} .55,{upper} 1")
            shade = art.define(f'<radialGradient id="@" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="{FACE}">{stops}</radialGradient>')
            art.path(sector((i - 1) * 360 / SECTORS), f"url(#{shade})", stroke="#ffe28a", stroke_width="2.5")
        art.circle(0, 0, FACE, art.rad(f"{INK}/0 .9,{INK}/.5 1"), stroke=INK, stroke_width="1.5")
        for i in range(2 * SECTORS):
            x, y = point((RIM + FACE) / 2, i * 180 / SECTORS)
            art.glow(x, y, 17, "#ffd76a", 0.9)
            art.circle(x, y, 6.5, art.rad("#fff 0,#fff3c4 .6,#f7b53a 1"), stroke="#8f4a12", stroke_width="1")
        with art.at(0, 0, 1, -180 / SECTORS):
            art.round(0, 0, 66, "ruby")
            art.crown(0, -3, 86)
    return art


def wedge():
    """A frame of light around the sector at the top, and the pointer above it. Its middle is that of the wheel."""
    art = Art(200, 620)
    with art.at(100, 310):
        (x0, y0), (x1, y1) = point(72, -180 / SECTORS), point(FACE, -180 / SECTORS)
        frame = f"M{x0} {y0}L{x1} {y1}A{FACE} {FACE} 0 0 1 {-x1} {y1}L{-x0} {y0}Z"
        art.path(frame, stroke="#ffd76a", stroke_width="16", filter=art.blur(7))
        art.path(frame, art.lin("#fff/.3 0,#fff/.05 1"), stroke="#fffbe0", stroke_width="5", stroke_linejoin="round")
        pointer = "M0 -232L-27 -280Q0 -304 27 -280Z"
        art.path(pointer, INK, stroke=INK, stroke_width="12", stroke_linejoin="round")
        art.path(pointer, art.lin(GOLD), stroke=art.lin(GOLD_SOFT), stroke_width="7", stroke_linejoin="round")
        art.gem(0, -273, 14, "#2f8df0")
    return art


def header():
    art = Art(620, 128)
    art.well(220, 66, 180, 52, 20)
    art.ribbon(310, 46, 500, 72, "")
    return art


def starburst():
    art = Art(520, 520)
    art.glow(260, 260, 200, "#ff5f9e", 0.8)
    art.rays(260, 260, 260, 16, "#ffa645", 1)
    art.glow(260, 260, 110, "#fff3c4", 0.8)
    return art


def fields():
    art = Art(1060, 280)
    for column in range(3):
        x = 530 + (column - 1) * 336
        art.panel(x - 156, 30, 312, 220, 26, 5)
        art.well(x - 122, 146, 256, 56)
        art.coin(x - 114, 173, 30)
    for x, coins in (-34, 2), (34, 3), (0, 4):
        art.stack(194 + x, 126 + 4 * (x == 0), 20, coins)
    return art


def total():
    art = Art(560, 150)
    art.petals(92, 77, 66, -80)
    art.petals(468, 77, 66, 80)
    art.panel(110, 33, 340, 84, 40, 7, f"#5a0a3c 0,#8f1250 .5,{mix('#5a0a3c', INK, 0.3)} 1", quilt=False)
    return art


def pictures():
    for name, art, options in (
        ("dailycoinsbg", backdrop(), dict(density=1)),
        ("Wheel", wheel(), dict(width=750)),  # these two are shown at half their size
        ("Wedge", wedge(), dict(width=250)),
        ("DailyCoinsBonusHeader", header(), {}),
        ("starburst", starburst(), dict(density=1, width=480)),
        ("CoinsFields", fields(), dict(density=1.5)),
        ("CoinsFieldTotal", total(), {}),
    ):
        yield Picture(f"dialogs.dailyreward.{name}", art, (art.w / 2, art.h / 2), trim=False, **options)
