"""What lives in the pond, for a cell of 120. In a win, t runs from 0 to 1."""

import math

from kit.palette import GOLD, INK, mix
from machines.parts import moves
from machines.parts.motifs import enamel
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.symbols import sparkles
from machines.royalribbit import frog, prince

WATER = "#c8fff4 0,#4ad0d8 .45,#1470a0 1"
PINK, LEAF = "#ff6aa8", "#3cb85a"


def pad(art, x, y, size, turn=0, colour=LEAF, high=0.36):
    """A leaf on the water, seen from the side; size is half its width."""
    with art.group(transform=f"translate({x} {y}) scale({size / 50:.3f} {size / 50 * high:.3f}) rotate({turn})"):
        art.circle(0, 12, 52, "#04343c", opacity=".35")
        art.path("M0 0L46 -20A50 50 0 1 1 30 -40Z", art.rad(f"{mix(colour, '#ffffff', 0.45)} 0,{colour} .6,{mix(colour, INK, 0.4)} 1"), stroke=INK, stroke_width="4", stroke_linejoin="round")
        for step in range(1, 9):
            angle = math.radians(-38 + 36 * step)
            line(art, f"M0 0L{43 * math.cos(angle):.0f} {43 * math.sin(angle):.0f}", mix(colour, "#ffffff", 0.5), 2.4, opacity=".7")


def lily(art, x, y, size, colour=PINK, opened=1.0):
    """A water lily, its foot at x, y."""
    with art.at(x, y, size / 50):
        for row, (count, spread, length) in enumerate(((6, 78, 50), (5, 56, 52), (4, 30, 50))):
            for step in range(count):
                turn = (-spread + 2 * spread * step / (count - 1)) * opened
                with art.at(0, 0, 1, turn):
                    art.path(f"M0 0C-17 {-length * 0.3:.0f} -13 {-length * 0.75:.0f} 0 {-length}C13 {-length * 0.75:.0f} 17 {-length * 0.3:.0f} 0 0Z", art.lin(f"{mix(colour, '#ffffff', 0.2 - 0.1 * row)} 0,{mix(colour, '#ffffff', 0.75 - 0.15 * row)} .6,#ffffff 1"), **inked(2))
        for step in range(-2, 3):
            ball(art, 5 * step, -9 - 3 * (step % 2), 4, "#ffd24a", 1)


def suitor(art, t):
    """The frog leaps."""
    pad(art, 0, 42, 58)
    leap = moves.hump(t)
    with art.at(0, 46 + 8 * leap, 0.6 - 0.1 * leap):
        frog.FROG.draw(art, *((frog.LEAP, round(39 * t)) if t else (frog.REST,)))


def heart(art, x, y, size):
    with art.at(x, y, size / 30, 10):
        art.path("M0 -8C-5 -22 -25 -20 -24 -4C-23 10 -8 18 0 26C8 18 23 10 24 -4C25 -20 5 -22 0 -8Z", art.lin("#ffd0e0 0,#ff4a86 .5,#b80c4a 1"), **inked(4))


def heir(art, t):
    """The prince, before the leaf that he sat on: it has grown like a heart. In a win he winks, and others fly from him."""
    leaf = "M0 -38C-8 -62 -60 -62 -60 -14C-60 26 -30 54 0 54S60 26 60 -14C60 -62 8 -62 0 -38Z"
    art.path(leaf, art.rad("#e8ffa8 0,#5ccc5c .6,#1c8a48 1"))
    for x, y in (22, -50), (46, -40), (56, -16), (50, 12), (34, 34):
        line(art, f"M0 -34L{x} {y}M0 -34L{-x} {y}", "#e8ffb8", 2, opacity=".7")
    for colour, width in (INK, 8), (art.lin(GOLD), 4.6):
        line(art, leaf, colour, width)
    with art.clip('<path d="M-70 -90H70V-14H56.5C56.5 24 28 50.5 0 50.5S-56.5 24 -56.5 -14H-70Z"/>'), art.at(0, -3, 0.322):
        prince.bust(art, t)
    for number, (x, size) in enumerate(((36, 17), (50, 13), (28, 12))):
        flown = moves.within(t, 0.25 + 0.15 * number, 0.7 + 0.15 * number)
        if 0 < flown < 1:
            heart(art, x + 5 * math.sin(math.tau * flown), 14 - 62 * flown, size * moves.hump(flown) ** 0.5)


def golden_ball(art, t):
    """It bobs in the splash that it made."""
    lift = 12 * moves.hump(t, 0, 0.5) + 7 * moves.hump(t, 0.5, 1)
    for side in -1, 1:
        for length, lean in (40, 46), (52, 26):
            with art.at(0, 30, 1, side * lean):
                art.path(f"M-9 0C-10 {-length * 0.5:.0f} -4 {-length} 0 {-length - 9 - lift * 0.7:.0f}C4 {-length} 10 {-length * 0.5:.0f} 9 0Z", art.lin(WATER), **inked(2))
    with art.at(0, -10 - lift):
        art.glow(0, 0, 46, "#fff6a0", 0.9)
        art.circle(0, 0, 33, art.rad("#ffffff 0,#fff08a .25,#ffc020 .6,#c8700c 1", 0.38, 0.3, 0.75), **inked(3))
        with art.clip('<circle r="31.5"/>'), art.at(0, 0, 1, 140 * moves.smooth(t)):
            for colour, width in ("#a85c10", 7), ("#fff4b0", 3):
                line(art, "M-34 -12Q0 6 34 -12M-34 14Q0 32 34 14", colour, width)
            for x in -18, 0, 18:
                art.gem(x, 7, 5, "#f0386a", 6)
        art.ellipse(-11, -15, 9, 6, "#fff", opacity=".85")
    art.path("M-56 34Q-42 22 -28 32T0 32T28 32T56 34Q50 52 0 54T-56 34Z", art.lin(WATER), **inked(2.6))
    for x, y, r in (-48, 2, 4), (46, -2, 5), (-36, -24, 3.4), (40, -28, 3.4):
        ball(art, x, y - lift, r, "#8aecf0", 1.4)


def dragonfly(art, t):
    beat = 1 - 0.45 * abs(math.sin(math.tau * 5 * t))
    with art.at(2 * math.sin(math.tau * t), 4, 1, 24 + 8 * math.sin(math.tau * t)):
        for side in -1, 1:
            for turn, length in (74, 60), (108, 52):
                with art.at(0, -18, 1, side * turn), art.group(transform=f"scale({beat:.3f} 1)"):
                    art.path(f"M0 0C-15 {-length * 0.4:.0f} -14 {-length} 0 {-length}S15 {-length * 0.4:.0f} 0 0Z", art.lin("#ffffff/.95 0,#a8f0ff/.9 .5,#5ab0f0/.9 1"), **inked(2))
                    line(art, f"M0 0L0 {-length + 8}M0 {-length * 0.4:.0f}L7 {-length * 0.65:.0f}M0 {-length * 0.4:.0f}L-7 {-length * 0.65:.0f}", "#2a78c0", 1.2)
        for step in range(7):
            ball(art, 0, 52 - 8 * step, 4.6 + 0.35 * step, ("#2a6af0", "#18b0c8")[step % 2], 1.8)
        art.ellipse(0, -14, 10.5, 15, shaded(art, "#2a6af0"), **inked(2.2))
        ball(art, 0, -34, 11, "#18b0c8", 2.2)
        for side in -1, 1:
            art.circle(side * 9, -39, 8, shaded(art, "#f0386a"), **inked(1.8))
            art.circle(side * 9 - 2, -42, 2.4, "#fff")


def bloom(art, t):
    """The lily closes, and opens again."""
    pad(art, 0, 40, 56)
    lily(art, 0, 42, 74, opened=1 - 0.6 * moves.hump(t))
    sparkles(art, t, ((-30, -16, 13), (32, -10, 13), (2, -36, 15)))


def snail(art, t):
    """He looks around."""
    look = 10 * math.sin(math.tau * t)
    art.path("M-56 46Q-50 34 -30 34H26C32 20 28 4 36 -6C48 -16 60 -4 56 10C54 30 50 46 30 48H-50Q-58 50 -56 46Z", shaded(art, "#ffd89a"), **inked(2.8))
    with art.at(44, -6, 1, look):
        for x in -7, 8:
            line(art, f"M{x * 0.6:.0f} 2L{x} -24", INK, 8)
            line(art, f"M{x * 0.6:.0f} 2L{x} -24", "#ffd89a", 4)
            art.circle(x, -26, 7, "#fff", **inked(1.8))
            art.circle(x + 1.5, -25, 3.4, INK)
    art.path("M42 12Q49 17 54 10", stroke=INK, stroke_width="2.4", stroke_linecap="round")
    with art.at(-10, 6, 1, -0.6 * look):
        art.circle(0, 0, 37, art.rad("#f0c8ff 0,#a858e8 .55,#4c1a8a 1", 0.4, 0.3, 0.75), **inked(3))
        coil = "M28 10C14 34 -24 26 -24 -2C-24 -26 12 -30 16 -6C18 10 -6 14 -8 0C-8 -7 2 -8 4 -2"
        line(art, coil, INK, 8)
        line(art, coil, "#ffe07a", 4)
        art.ellipse(-14, -24, 9, 5, "#fff", opacity=".6", transform="rotate(-30 -14 -24)")


def leafed(art, character, colour, t):
    """A letter of candied fruit on a lily pad, with dew."""
    with art.at(0, 0, 1.06, 10 * math.sin(math.tau * t)):
        art.path("M0 0L50 -12A52 47 0 1 1 38 -34Z", art.rad("#c8ff9a 0,#4cc45c .55,#0c6a3c 1"), **inked(3))
        for step in range(1, 9):
            angle = math.radians(-30 + 36 * step)
            line(art, f"M0 0L{45 * math.cos(angle):.0f} {40 * math.sin(angle):.0f}", "#e0ffb0", 2, opacity=".7")
    size = 104 if len(character) == 1 else 90
    layers = (INK, INK, 17, 4), (INK, INK, 17, 0), ("#fffbe0", "#fffbe0", 10, 0), (mix(colour, INK, 0.5), mix(colour, INK, 0.5), 4, 1), (enamel(colour), "none", 0, 0)
    art.arc(0, 0, character, size, 0, "party", layers=layers)
    for x, y, r in (-38, 22, 5.5), (34, 28, 4.5), (-28, -32, 4):
        art.circle(x, y, r, art.rad("#ffffff 0,#a8f4ff .6,#3aa0c8 1", 0.35, 0.3), stroke="#0c6a7c", stroke_width="1")
    if t:
        art.twinkle(-32 + 64 * t, -26 + 12 * math.sin(math.tau * t), 16 * moves.hump(t))


def plate(art, colour):
    """The petals of a great lily around a pool of light."""
    for row, (count, size, tint) in enumerate(((14, 67, PINK), (14, 60, "#ffa8cc"))):
        for step in range(count):
            turn = 360 * (step + row / 2) / count
            with art.group(transform=f"scale(1.06 .9) rotate({turn:.1f})"):
                art.path(f"M0 -20C-17 -30 -14 {-size + 10} 0 {-size}C14 {-size + 10} 17 -30 0 -20Z", art.lin(f"#ffffff 0,{tint} .5,{mix(tint, '#8a0c4a', 0.5)} 1"), **inked(2))
    art.ellipse(0, 0, 50, 44, art.lin(GOLD), **inked(2))
    art.ellipse(0, 0, 45, 39, art.rad(f"#ffffff 0,{colour} .5,{mix(colour, '#04402c', 0.7)} 1"), **inked(1.4))
