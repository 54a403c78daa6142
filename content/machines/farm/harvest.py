"""What the hill yields, for a cell of 120. In a win, t runs from 0 to 1."""

import math

from kit.palette import INK, mix
from machines.farm import ewe, scene
from machines.parts import moves
from machines.parts.motifs import enamel
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.scenes import plain


def ewe_herself(art, t):
    with art.at(-2, 8, 0.72):
        ewe.portrait(art, ewe.CHEER, round(t * (ewe.CHEER.length - 1)))


def hen(art, t):
    """She flaps."""
    scene.hen(art, -2, 50 - 12 * moves.hump(t, 0.1, 0.7), 1.08, plain, 34 * abs(math.sin(3 * math.tau * t)))


def sunflower(art, t):
    with art.at(0, 0, 1, 360 / 13 * 2 * moves.smooth(t)):
        scene.sunflower(art, 0, 0, 1.62, stalk=0)


def apple(art, t):
    """Red, with a worm who comes out to greet."""
    out = moves.hump(t, 0.15, 0.9)
    art.path("M0 -22C-16 -40 -52 -34 -50 4C-48 38 -24 52 -8 48Q0 45 8 48C24 52 48 38 50 4C52 -34 16 -40 0 -22Z", art.rad("#ffb0a0 0,#f0343a .4,#a80c2a .9", 0.36, 0.3, 0.8), **inked(3))
    line(art, "M0 -22Q-2 -38 8 -50", INK, 9)
    line(art, "M0 -22Q-2 -38 8 -50", "#8a5a2a", 4.6)
    art.leaf(4, -34, 42, 62, "#58c83a")
    art.ellipse(-27, -10, 7, 14, "#fff", opacity=".65", transform="rotate(22 -27 -10)")
    art.ellipse(20, 8, 11, 9, "#5a0c1c", **inked(1.8))
    if out > 0.05:
        for colour, width in (INK, 17), ("#b8e84a", 12):
            line(art, f"M20 8Q{24 + 12 * out:.0f} {6 - 18 * out:.0f} {24 + 18 * out:.0f} {2 - 26 * out:.0f}", colour, width)
        ball(art, 24 + 18 * out, 2 - 26 * out, 9, "#b8e84a", 2)
        for side in -1, 1:
            art.circle(24 + 18 * out + side * 3.4, -26 * out, 1.8, INK)


def barn(art, t):
    art.glow(0, 0, 60, "#fff0b0", 0.75 + 0.25 * moves.hump(t))
    scene.barn(art, 0, 38, 0.5, plain)


def shears(art, opening, colour="#e8343a"):
    """Around their pivot; the blades point up."""
    for side in -1, 1:
        with art.at(0, 0, 1, side * opening):
            blade(art, side, colour)
    ball(art, 0, 2, 5, "#ffd24a", 1.6)


def blade(art, side, colour="#e8343a"):
    """Of the shears, with its handle."""
    art.path(f"M{side * -3} 4L{side * 3} -52Q{side * 14} -30 {side * 9} 4Z", art.lin("#ffffff 0,#c8dcec .5,#6a8ab0 1"), **inked(2))
    line(art, f"M{side * 4} 2C{side * 4} 20 {side * 22} 18 {side * 20} 34C{side * 18} 46 {side * 2} 44 {side * 4} 30", INK, 12)
    line(art, f"M{side * 4} 2C{side * 4} 20 {side * 22} 18 {side * 20} 34C{side * 18} 46 {side * 2} 44 {side * 4} 30", colour, 7)


def wool(art, t):
    """A basket of it, and shears that can hardly wait."""
    art.glow(0, -4, 60, "#fffbe0", 0.8)
    with art.at(0, -26, 0.74, 16):
        shears(art, 10 + 12 * abs(math.sin(2.5 * math.tau * t)))
    basket(art)


def basket(art):
    """Full of wool."""
    for x, y, r in (-26, -2, 17), (26, -2, 17), (0, -10, 20):
        ewe.fleece(art, x, y, r, r * 0.85, 9)
    art.path("M-46 2H46L36 44H-36Z", art.lin("#ffe09a 0,#d8963a .5,#8a4e18 1"), **inked(2.6))
    for row in range(3):
        for column in range(-3, 4):
            line(art, f"M{column * 12 - 4} {12 + row * 11}h8", ("#8a4e18", "#fff0b8")[(row + column) % 2], 4)
    line(art, "M-48 3H48", INK, 9)
    line(art, "M-47 3H47", "#f0b45a", 5)


def painted(art, character, colour, t):
    """A letter with a long brush, on white boards, and an ear of wheat."""
    size = {"J": 88, "Q": 96, "10": 84}.get(character, 102)
    white = "#ffffff 0,#fff4e0 .5,#d8bc98 1"
    layers = (INK, INK, 26, 5), (INK, INK, 26, 0), ("#a87848", "#a87848", 20, 3.5), (white, "#fff8ec", 19, 0)
    layers += (mix(colour, INK, 0.5), mix(colour, INK, 0.5), 5, 1), (enamel(colour), "none", 0, 0)
    art.arc(0, -11 if character in "JQ" else -3, character, size, 0, "script", layers=layers)
    wheat(art, 40 if len(character) == 1 else 50, 54, 0.62, 16 + 8 * math.sin(2 * math.tau * t))


def wheat(art, x, y, size, turn=0.0):
    with art.at(x, y, size, turn):
        line(art, "M0 0V-54", INK, 5)
        line(art, "M0 0V-54", "#e0a030", 2.6)
        for row in range(5):
            for side in -1, 1:
                with art.at(side * 5, -22 - row * 10, 1, side * 32):
                    art.path("M0 5Q-7 -4 0 -15Q7 -4 0 5Z", art.lin("#fff6b0 0,#ffc83a .5,#c87a1a 1"), **inked(1.5))
        art.path("M0 -60Q-7 -69 0 -82Q7 -69 0 -60Z", art.lin("#fff6b0 0,#ffc83a .5,#c87a1a 1"), **inked(1.5))


def straw_hat(art):
    """With the best of the field on its band."""
    art.ellipse(0, -70, 142, 42, art.lin("#fff4b8 0,#ffd05a .5,#c8841c 1"), **inked(4.4))
    art.path("M-74 -78C-78 -150 -40 -166 0 -166S78 -150 74 -78Q0 -50 -74 -78Z", art.lin("#fffbd8 0,#ffd864 .5,#d8962a 1"), **inked(4.4))
    for y in -146, -130, -114:
        line(art, f"M{-60 + (y + 114) * 0.5:.0f} {y}Q0 {y + 18} {60 - (y + 114) * 0.5:.0f} {y}", "#c8841c", 3, opacity=".7")
    art.path("M-76 -96Q0 -66 76 -96L75 -74Q0 -46 -75 -74Z", shaded(art, "#e8343a"), **inked(3.4))
    for x, y, size in (-52, -78, 0.85), (-20, -66, 0.7), (54, -80, 0.9):
        scene.sunflower(art, x, y, size, stalk=0)


def plate(art, colour):
    """A wheel of the hay cart, in a wreath of wheat."""
    for step in range(20):
        with art.at(0, 0, 1, 18 * step):
            art.path("M-3 -50Q-13 -58 -5 -68Q4 -60 3 -50Z", art.lin("#fff6b0 0,#ffc83a .5,#c87a1a 1"), **inked(1.4))
    art.circle(0, 0, 52, art.lin("#e8a860 0,#a85c24 .5,#6a3010 1"), **inked(2.6))
    art.circle(0, 0, 43, art.rad(f"#fffbe0 0,{colour} .6,{mix(colour, '#5a1008', 0.55)} 1", 0.5, 0.4, 0.65), **inked(2))
    for step in range(8):
        with art.at(0, 0, 1, 45 * step):
            art.circle(0, -47.5, 2.4, "#ffe08a", **inked(0.8))
