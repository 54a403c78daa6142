"""What brings luck, for a cell of 120. In a win, t runs from 0 to 1."""

import math

from kit.palette import INK, mix
from machines.leprechaun import lady
from machines.leprechaun.lady import EMERALD, GOLD, clover
from machines.parts import figure, moves
from machines.parts.motifs import enamel
from machines.parts.paint import inked, line, shaded
from machines.parts.symbols import sparkles

RAINBOW = "#ff3a4a", "#ff9a2a", "#ffe03a", "#4ad86a", "#3aa8ff", "#a85af0"


def bow(art, r, width, colours=RAINBOW):
    """Half a circle above 0, 0."""
    outer = r + width / 2
    line(art, f"M{-r} 0A{r} {r} 0 0 1 {r} 0", INK, width + 6)
    each = width / len(colours)
    for number, colour in enumerate(colours):
        at = outer - each * (number + 0.5)
        art.path(f"M{-at:.1f} 0A{at:.1f} {at:.1f} 0 0 1 {at:.1f} 0", stroke=colour, stroke_width=f"{each + 0.8:.1f}")


def cloud(art, x, y, size):
    with art.at(x, y, size):
        art.path("M-26 12C-44 10 -40 -12 -24 -10C-22 -28 4 -30 10 -14C28 -18 36 8 18 12Z", art.lin("#ffffff 0,#c8e0f4 1"), **inked(2.6))


def hostess(art, t):
    """Down to her lucky collar."""
    with art.clip('<path d="M-64 -90H64V57H-64Z"/>'), art.at(-2, 109 + 20 * moves.hump(t), 0.52):
        lady.LADY.draw(art, *((figure.CHEER, round(49 * t)) if t else (lady.STANDING,)))
    for step in range(7):
        clover(art, -51 + 17 * step, 52 - 3 * (step % 2), 12, ("#6cf05a", "#2cb84a")[step % 2])


def pot(art, t, lift=0.0):
    """Coins leap out of it."""
    for number in range(5 * bool(t)):
        way = (t * 2 + number / 5) % 1
        art.coin((number - 2) * 22 * way, -16 - 110 * way * (1 - way) * 1.6, 9, 360 * way, abs(math.cos(7 * way + number)) + 0.15)
    for x, y, r in (-26, -22, 11), (-9, -27, 12), (10, -27, 12), (27, -21, 11), (0, -36, 11), (-18, -34, 9), (19, -34, 9):
        art.coin(x, y - lift, r, x, 0.9)
    art.path("M-46 -16C-60 6 -50 46 -26 50H26C50 46 60 6 46 -16Z", art.lin("#6a7484 0,#2c3240 .5,#12141c 1"), **inked(3))
    art.path("M-52 -20Q0 -6 52 -20Q56 -10 50 -6Q0 8 -50 -6Q-56 -10 -52 -20Z", art.lin("#a0acc0 0,#3c4454 1"), **inked(2.6))
    art.path("M-38 6Q-40 26 -28 38", stroke="#b8c4d8", stroke_width="6", stroke_linecap="round", opacity=".8")
    clover(art, 4, 20, 17, "#5ce04a")
    for side in -1, 1:
        art.path(f"M{side * 30} 48L{side * 36} 57H{side * 22}L{side * 18} 49Z", "#2c3240", **inked(2))


def arch(art, t):
    """A rainbow between two clouds; a light runs along it."""
    with art.at(0, 28):
        bow(art, 42, 36)
        if t:
            turn = math.pi * (1 - moves.smooth(t))
            art.twinkle(42 * math.cos(turn), -42 * math.sin(turn), 30)
    for side in -1, 1:
        cloud(art, side * 41, 24 - 3 * math.sin(math.tau * t + side), 0.84)


def horseshoe(art, t):
    """It holds a heart, which beats."""
    with art.at(0, 2, 1, 10 * math.sin(math.tau * 2 * t) * moves.hump(t)):
        shape = "M-33 40C-60 8 -44 -44 0 -44S60 8 33 40"
        for colour, width in (INK, 33), ("#c87a10", 27), (GOLD, 22), ("#fff0a0", 4.5):
            line(art, shape, colour, width)
        for x, y in (-43, 12), (-40, -16), (-21, -37), (21, -37), (40, -16), (43, 12):
            art.circle(x, y, 3.8, "#7a4408", stroke="#fff0a0", stroke_width="1")
        for side in -1, 1:
            art.rr(side * 32 - 16, 36, 32, 13, 4, shaded(art, GOLD), **inked(2.4))
        with art.at(0, 6, 1 + 0.16 * abs(math.sin(math.tau * 2 * t))):
            art.path("M0 30C-10 16 -29 8 -29 -9C-29 -27 -6 -29 0 -13C6 -29 29 -27 29 -9C29 8 10 16 0 30Z", shaded(art, "#f0284a"), **inked(3))
            art.ellipse(-15, -11, 5.5, 7, "#fff", opacity=".75", transform="rotate(30 -15 -11)")
    sparkles(art, t, ((-34, -26, 14), (36, -6, 14), (0, -44, 16)))


def luck(art, t):
    """The clover turns once."""
    clover(art, 0, -4, 49, "#3cd05a", 4, 360 * moves.smooth(t))
    for x, y, r in (-30, -28, 4.4), (-21, -36, 2.6), (27, 18, 3.6):  # dew
        art.circle(x, y, r, art.rad("#ffffff 0,#d8ffe8 .5,#7ae0a0 1", 0.35, 0.3), stroke="#1c8a4a", stroke_width=".8")


def top_hat(art, t):
    """It is lifted, for there is a coin below."""
    lift = 22 * moves.hump(t)
    if t:
        art.glow(0, 36, 44, "#fff2a0", moves.hump(t), 24)
        art.coin(0, 36, 17, 40 * t, 0.6)
    with art.at(0, 30 - lift, 1, -12 * moves.hump(t)):
        art.path("M-34 -2L-40 -66Q0 -80 40 -66L34 -2Z", shaded(art, EMERALD), **inked(3))
        art.ellipse(0, -67, 39.5, 8, shaded(art, "#5ce08a"), **inked(2))
        art.path("M-36 -24Q0 -13 36 -24L34 -2Q0 8 -34 -2Z", "#1c2a28", **inked(2))
        art.rr(-13, -26, 26, 24, 4, stroke=INK, stroke_width="9")
        art.rr(-13, -26, 26, 24, 4, stroke=GOLD, stroke_width="5")
        art.path("M-60 -4Q0 18 60 -4Q66 8 52 12Q0 30 -52 12Q-66 8 -60 -4Z", shaded(art, EMERALD), **inked(3))


def illuminated(art, character, colour, t):
    """The initial of an old book: a round hand in enamel, with a wide rim of gold."""
    size = {"Q": 98, "10": 92}.get(character, 108)
    gold = "#fffbe0 0,#ffe07a .4,#f0a01c .75,#b8641c 1"
    layers = (INK, INK, 33, 5), (INK, INK, 33, 0), ("#8a4a12", "#8a4a12", 27, 3.5), (gold, "#ffd24a", 26, 0), ("#fff6c0", "#fff6c0", 19, -0.8)
    layers += (mix(colour, INK, 0.55), mix(colour, INK, 0.55), 16, 0.6), (colour, colour, 12, 0), (enamel(colour), "none", 0, 0)
    with art.at(0, -1, 1, 8 * math.sin(math.tau * t)):
        art.arc(0, -4 if character == "Q" else 0, character, size, 0, "uncial", layers=layers)
    if t:
        art.twinkle(-34 + 68 * t, -26 + 12 * math.sin(math.tau * t), 17 * moves.hump(t))


def plate(art, colour):
    """A door in a tree, under its rainbow."""
    art.path("M-60 50V-8A60 56 0 0 1 60 -8V50Z", INK, stroke=INK, stroke_width="11", stroke_linejoin="round")
    for number, tint in enumerate(RAINBOW):
        inset = 3.4 * number
        art.path(f"M{-60 + inset} 50V-8A{60 - inset} {56 - inset} 0 0 1 {60 - inset} -8V50Z", tint)
    art.path("M-40 50V-8A40 36 0 0 1 40 -8V50Z", art.rad(f"#ffffff 0,{colour} .5,{mix(colour, '#04301c', 0.7)} 1"), **inked(1.6))
    for side in -1, 1:
        clover(art, side * 50, 40, 13, "#6ce04a")
