"""What the terrace's reels show, for a cell of 120. In a win, t runs from 0 to 1."""

import math

from kit.palette import GOLD, INK
from machines.parts import moves
from machines.parts.motifs import LINED, enamel
from machines.ridurazoz.scene import feather

CHAMPAGNE = "#ffffff 0,#fff4d8 .14,#ecd098 .40,#a8844c .56,#e8cc94 .74,#6a5028 1"


def peacock(art, t):
    """It folds its train, and spreads it wider than before."""
    spread = 1 - 0.7 * moves.hump(t, 0, 0.4) + 0.15 * moves.hump(t, 0.35, 1)
    for size, turns in (80, (-78, 78, -52, 52, -26, 26, 0)), (54, (-66, 66, -40, 40, -14, 14)):
        for turn in turns:
            feather(art, 0, 30, size, round(turn * spread, 1))
    body = "M-7 -8C-7 -24 11 -24 10 -10C9 4 20 14 18 32Q16 50 0 50T-18 32C-18 16 -2 8 -7 -8Z"
    art.path(body, art.lin("#58c8ff 0,#2058e0 .45,#18208c 1"), **LINED)
    art.path("M-6 -15L-18 -10 -6 -7Z", art.lin(GOLD), stroke=INK, stroke_width="1.2", stroke_linejoin="round")
    art.circle(0, -13, 3.4, "#fff4dc")
    art.circle(-0.6, -13, 1.8, INK)
    art.crown(2, -27, 19)


def champagne(art, t):
    art.icon("bottle-with-popping-cork", 0, 0, 112)
    for bubble in range(9 * bool(t)):
        flight = (t + bubble / 9) % 1
        x, y = -26 - flight * (10 + bubble * 17 % 40), -30 - 26 * moves.hump(flight, 0, 0.7) + 50 * flight**3
        art.circle(round(x, 1), round(y, 1), 2.5 + bubble % 3, "#fff4c0", stroke="#c89838")


def roadster(art, t):
    art.path("M2 -12L10 -30 14 -29 9 -12Z", "#c8f0ff", **LINED)
    art.rr(30, -22, 13, 16, 5, "#f0d8a8", **LINED)
    body = "M-66 16V-4Q-64 -13 -48 -13H12Q22 -3 40 -12Q66 -12 72 16Z"
    art.path(body, art.lin(enamel("#e8204c")), **LINED)
    art.path("M-34 -7v11M-27 -7v11M-20 -7v11", stroke="#fff0c8", stroke_width="2", stroke_linecap="round")
    art.rr(-71, -10, 8, 26, 4, art.lin(CHAMPAGNE), **LINED)
    for x in -44, 44:
        art.circle(x, 21, 17, "#2c2438", **LINED)
        art.circle(x, 21, 11, "#fff4dc")
        with art.at(x, 21, 1, round(-360 * t)):
            art.path("M-9 0H9M0 -9V9M-6 -6L6 6M6 -6L-6 6", stroke="#a8844c", stroke_width="1.6")
        art.circle(x, 21, 3.6, art.lin(GOLD), stroke=INK, stroke_width="1")
    wings = "M-68 18C-66 -8 -34 -10 -14 16H22C26 -8 62 -8 70 20C58 -2 34 -2 28 22H-18C-34 -2 -58 -2 -68 18Z"
    art.path(wings, art.lin(CHAMPAGNE), **LINED)


def yacht(art, t):
    white = art.lin("#ffffff 0,#d0d8f0 1")
    with art.group(transform=moves.rock(t).transform()):
        art.path("M18 -28L26 -48 48 -42 24 -37", "#f0264f", **LINED)
        art.path("M-12 -14L4 -30H40L34 -24 38 -14Z", white, **LINED)
        art.path("M-40 6L-16 -16H50L46 -10 54 8Z", white, **LINED)
        art.path("M-24 0L-13 -10H40L43 0ZM-2 -17L6 -25H28V-17Z", art.lin("#58d8f8 0,#1850a8 1"))
        art.path("M-72 0Q-10 8 62 6L58 34H-40Q-60 22 -72 0Z", white, **LINED)
        art.path("M-62 10Q-10 16 60 14", stroke="#d8a838", stroke_width="3.5")
        for x in range(-24, 50, 17):
            art.circle(x, 23, 3, "#1850a8")
    waves = "".join(f"q8 {5 if crest % 2 else -8} 16 0" for crest in range(8))
    art.path(f"M-64 35{waves}q-10 17 -64 17t-64 -17Z", art.lin("#58e8f0 0,#1868c8 1"), **LINED)


def watch(art, t):
    art.circle(0, -46, 10, stroke=INK, stroke_width="7")
    art.circle(0, -46, 10, stroke=art.lin(GOLD), stroke_width="4")
    art.rr(-7, -45, 14, 12, 3, art.lin(GOLD), **LINED)
    with art.at(0, 9):
        art.circle(0, 0, 45, art.lin(GOLD), **LINED)
        art.circle(0, 0, 35, art.rad("#ffffff 0,#fff0d0 .7,#d8b880 1"), stroke=INK, stroke_width="1.4")
        for hour in range(12):
            x, y = round(28 * math.sin(hour * math.tau / 12), 1), round(28 * math.cos(hour * math.tau / 12), 1)
            art.circle(x, y, 1.6, INK) if hour % 3 else art.gem(x, y, 4.5, "#20c8d8", 4)
        for turn, length in (-55 + 360 * t, 18), (60 + 720 * t, 26):
            with art.at(0, 0, 1, round(turn)):
                art.path(f"M0 5L-3.5 -4 0 {-length} 3.5 -4Z", INK)
        art.circle(0, 0, 3, art.lin(GOLD), stroke=INK, stroke_width="1")


def cocktail(art, t):
    """As blue as the peacock, with an olive and one of its feathers."""
    with art.group(transform=moves.sway(t).transform()):
        feather(art, 20, 2, 74, 30)
        art.path("M-47 -34H47L6 12V40H-6V12Z", art.lin("#ffffff/.8 0,#d8f8ff/.55 1"), **LINED)
        art.path("M-37 -22H37L5 11H-5Z", art.lin("#b0fff0 0,#20c8d8 .45,#1850a8 1"), stroke="#0c3c70", stroke_width="1.2")
        art.ellipse(0, -22, 37, 4.6, "#d8fffa", opacity=".85")
        for number in range(5):
            rise = (t + number * 0.2) % 1
            art.circle(-14 + 7 * number, 2 - 20 * rise - abs(number - 2) * 4, 2.3, "#ffffff", opacity=".85")
        art.path("M-30 -48L10 -4", stroke=INK, stroke_width="5", stroke_linecap="round")
        art.path("M-30 -48L10 -4", stroke="#ffe28a", stroke_width="2.4", stroke_linecap="round")
        art.ellipse(-8, -24, 11, 9, art.rad("#e8ffa0 0,#8ac83a .5,#3c6a14 1", 0.38, 0.3, 0.8), transform="rotate(48 -8 -24)", **LINED)
        art.circle(-2, -17.5, 3.2, "#f0264f")
        for colour, width in (INK, 7), ("#ffd65a", 3.6):
            art.path("M-47 -34H47", stroke=colour, stroke_width=width, stroke_linecap="round")
        art.rr(-5.5, 17, 11, 7, 3, art.lin(CHAMPAGNE), **LINED)
        art.ellipse(0, 43, 27, 7, art.lin(CHAMPAGNE), **LINED)
        art.path("M-34 -26L-10 2", stroke="#ffffff", stroke_width="4", stroke_linecap="round", opacity=".7")
