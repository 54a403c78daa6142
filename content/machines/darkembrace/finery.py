"""What the guests bring to the ball, for a cell of 120. In a win, t runs from 0 to 1."""

import math

from kit.palette import INK, mix
from machines.darkembrace import count
from machines.darkembrace.count import BLOOD
from machines.parts import moves
from machines.parts.motifs import enamel
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.tracers import tongue

SILVER = "#ffffff 0,#e8e4f8 .2,#a8a0cc .55,#dcd4f4 .75,#5a5288 1"


def host(art, t):
    """The count bows."""
    with art.clip('<path d="M-82 -82H82V57H-82Z"/>'), art.at(0, 79):
        count.bust(art, t, 0.68)
    art.rr(-50, 50, 100, 10, 5, art.lin(SILVER), **inked(2.2))  # behind a balustrade
    for side in -1, 1:
        ball(art, side * 50, 55, 7, BLOOD, 2)


def mask(art, t):
    """On a stick, with plumes."""
    lift = 4 * moves.hump(t)
    line(art, "M34 0L46 54", INK, 9)
    line(art, "M34 0L46 54", "#ffd24a", 5)
    with art.at(0, -lift, 1, 5 * math.sin(math.tau * 2 * t)):
        for turn, length, colour in (-62, 46, BLOOD), (-36, 56, "#6a50d8"), (-10, 60, BLOOD), (16, 56, "#6a50d8"), (42, 46, BLOOD):
            with art.at(4, -14, 1, turn):
                art.path(f"M0 0C-13 {-length * 0.4:.0f} -9 {-length * 0.8:.0f} 2 {-length}C13 {-length * 0.8:.0f} 12 {-length * 0.35:.0f} 0 0Z", shaded(art, colour), **inked(1.8))
                line(art, f"M0 -6Q1 {-length * 0.5:.0f} 2 {-length + 8}", "#ffffff", 1.4, opacity=".6")
        shape = "M-58 -12C-44 -34 -14 -26 0 -14C14 -26 44 -34 58 -12C60 14 38 30 18 22C8 18 4 12 0 12S-8 18 -18 22C-38 30 -60 14 -58 -12Z"
        art.path(shape, art.lin("#ffffff 0,#d8d0f4 .5,#8a80c0 1"), **inked(3))
        art.path(shape, stroke="#ffd24a", stroke_width="3", transform="scale(.92 .86)")
        for side in -1, 1:
            art.path(f"M{side * 13} 0C{side * 20} -14 {side * 38} -14 {side * 44} -2C{side * 38} 10 {side * 22} 12 {side * 13} 0Z", "#14102c", **inked(2))
            art.gem(side * 50, -14, 5, "#f0284a", 6)
        art.gem(0, -14, 9, "#f0284a", 8)


def violin(art, t):
    """The bow goes up and down."""
    stroke = 16 * math.sin(math.tau * 3 * t) * moves.hump(t)
    with art.at(-4, 4, 1, -32):
        art.rr(-5, -60, 10, 52, 3, shaded(art, "#3a2018"), **inked(2.2))
        art.path("M-6 -58C-14 -70 8 -74 8 -64C8 -58 0 -58 0 -62", stroke=INK, stroke_width="8", stroke_linecap="round")
        art.path("M-6 -58C-14 -70 8 -74 8 -64C8 -58 0 -58 0 -62", stroke="#a85a2a", stroke_width="4", stroke_linecap="round")
        body = "M0 -26C-22 -28 -30 -14 -25 -4C-22 4 -18 6 -20 14C-34 20 -36 52 0 54S34 20 20 14C18 6 22 4 25 -4C30 -14 22 -28 0 -26Z"
        art.path(body, art.lin("#ffb06a 0,#d8601c .4,#7a200c 1"), **inked(3))
        art.path(body, stroke="#ffe0a8", stroke_width="1.6", transform="translate(0 2) scale(.88 .92)")
        for side in -1, 1:
            line(art, f"M{side * 12} 10Q{side * 17} 18 {side * 12} 26Q{side * 8} 32 {side * 12} 36", "#2a0c08", 2.8)
        for x in -3, -1, 1, 3:
            line(art, f"M{x} -56L{x * 1.3:.1f} 38", "#fff4d8", 1)
        art.rr(-9, 34, 18, 12, 3, "#2a1410", **inked(1.4))
    with art.at(8 + stroke, 12 - stroke * 0.5, 1, 58):
        line(art, "M0 -62V56", INK, 7)
        line(art, "M0 -62V56", "#c87a3a", 3.4)
        line(art, "M6 -58V52", "#ffffff", 2.4)


def candelabrum(art, t):
    art.path("M-8 -18H8L5 36H-5Z", art.lin(SILVER, 1, 0), **inked(2.2))
    art.path("M-28 52C-28 40 -8 44 -6 34H6C8 44 28 40 28 52Z", art.lin(SILVER), **inked(2.6))
    for colour, width in (INK, 12), ("#b8b0d8", 7), ("#ffffff", 2):
        line(art, "M-42 -8C-42 16 -14 20 0 8C14 20 42 16 42 -8", colour, width)
    ball(art, 0, 4, 8, BLOOD, 2)
    for number, (x, y) in enumerate(((-42, -10), (0, -20), (42, -10))):
        art.path(f"M{x - 13} {y}H{x + 13}L{x + 7} {y + 9}H{x - 7}Z", art.lin(SILVER), **inked(1.8))
        art.rr(x - 6, y - 22, 12, 23, 2, shaded(art, "#fff4dc"), **inked(1.8))
        lean = 5 * math.sin(math.tau * (3 * t + number * 0.3))
        art.glow(x, y - 34, 26, "#ffb04a", 0.85)
        tongue(art, x, y - 20, 11, 27 + 5 * moves.hump((2 * t + number / 3) % 1), "#ff8a1a", lean)
        tongue(art, x, y - 21, 6, 16, "#fff6c0", lean * 0.5)


def fan(art, t):
    """It closes a little, and opens."""
    wide = 1 - 0.55 * moves.hump(t, 0, 0.5)
    for rib in range(-5, 6):
        with art.at(0, 44, 1, 15 * rib * wide):
            art.path("M-3 0L-13 -88Q0 -98 13 -88L3 0Z", art.lin(f"#ffffff 0,{(BLOOD, '#6a50d8')[rib % 2]} .25,{mix((BLOOD, '#6a50d8')[rib % 2], INK, 0.5)} 1"), **inked(1.8))
            art.path("M-9 -66L-12 -86Q0 -95 12 -86L9 -66Q0 -74 -9 -66Z", "#ffe27a", opacity=".85")
            line(art, "M0 0V-86", "#ffd24a", 2)
    ball(art, 0, 44, 7, "#ffd24a", 2)
    line(art, "M0 50Q8 58 0 64", BLOOD, 4)


def moonrise(art, t):
    """A mask before the full moon; bats fly out of it."""
    art.glow(0, -4, 62, "#ffd8e8", 0.85)
    art.circle(0, -6, 43, art.rad("#ffffff 0,#fff0c8 .6,#e8a868 1", 0.4, 0.3, 0.75), **inked(2.8))
    for x, y, r in (-18, -24, 7), (18, -18, 5), (-24, 4, 5):
        art.circle(x, y, r, "#d89a58", opacity=".5")
    for number in range(4):
        flight = (t + number / 4) % 1
        if t:
            bat(art, 66 * math.cos(number * 1.7 + 2 * flight) * flight, -6 - 58 * math.sin(number * 1.7 + 2 * flight) * flight, 0.36 + 0.2 * flight)
    with art.at(0, 8, 0.74):
        mask(art, t)


def bat(art, x, y, size, colour="#1c1434"):
    with art.at(x, y, size):
        art.path("M0 4Q-6 -8 -12 -4Q-26 -18 -44 -10Q-34 -4 -34 6Q-24 0 -18 8Q-8 4 0 12Q8 4 18 8Q24 0 34 6Q34 -4 44 -10Q26 -18 12 -4Q6 -8 0 4Z", colour)


def jewelled(art, character, colour, t):
    """A slender letter of dark enamel, in silver as wide as a frame."""
    size = {"10": 100, "Q": 110}.get(character, 118)
    layers = (INK, INK, 31, 5), (INK, INK, 31, 0), ("#4a4078", "#4a4078", 25, 3.5), (SILVER, "#d8d0f4", 24, 0), ("#ffffff", "#ffffff", 16, -0.8)
    layers += (mix(colour, INK, 0.65), mix(colour, INK, 0.65), 13, 0.6), (colour, colour, 9.5, 0), (enamel(colour), "none", 0, 0)
    art.arc(0, -5 if character == "Q" else -1, character, size, 0, "didone", layers=layers)
    if t:
        art.twinkle(-34 + 68 * t, -28 + 10 * math.sin(math.tau * t), 16 * moves.hump(t))


def plate(art, colour):
    """A mirror in a pointed frame."""
    shape = "M-54 50V-18Q-54 -52 0 -64Q54 -52 54 -18V50Z"
    art.path(shape, INK, stroke=INK, stroke_width="13", stroke_linejoin="round")
    art.path(shape, art.lin(SILVER), stroke=art.lin(SILVER), stroke_width="7", stroke_linejoin="round")
    with art.at(0, -2, 0.87):
        art.path(shape, art.rad(f"#ffffff 0,{colour} .5,{mix(colour, '#140828', 0.75)} 1", 0.5, 0.45, 0.7), **inked(2))
    for x, y in (-54, 46), (54, 46), (-52, -20), (52, -20), (0, -62):
        art.gem(x, y, 7, "#f0284a", 6)

