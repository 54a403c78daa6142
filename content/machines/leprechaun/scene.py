"""The glen at the rainbow's end, and its night of gold."""

import math
import random

from kit.palette import INK, mix
from machines.leprechaun import charms
from machines.leprechaun.lady import GOLD, clover
from machines.parts import drift
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, TOP, plain, vignette

WIDE = RIGHT - LEFT
MEADOW = 66
DRIFT = drift.Drift(drift.leaf, ("#4ac04a", "#a0e04a"), turns=1)


def daylight(art):
    glen(art, plain, "#3aa0f0 0,#a8e4ff .55,#f0ffe0 1")
    vignette(art, "#04281a")


def gold_rush(art):
    """It rains coins out of a violet sky."""
    glen(art, lambda colour: mix(colour, "#4a1c8a", 0.36), "#1c0c5a 0,#7a2a9c .5,#ffb04a 1")
    chance = random.Random(21)
    for _ in range(70):
        art.coin(chance.uniform(LEFT, RIGHT), chance.uniform(-330, 240), chance.uniform(8, 17), chance.uniform(0, 180), chance.uniform(0.25, 1))
    vignette(art, "#12042c")


def glen(art, lit, sky):
    art.rr(LEFT, TOP, WIDE, BOTTOM - TOP, 0, art.lin(sky))
    for x, y, size in (-522, -214, 1.3), (510, -206, 1.2):
        charms.cloud(art, x, y, size)
    with art.at(0, 120), art.group(opacity=".92"):
        charms.bow(art, 468, 84)
    for x, half, high, colour in (-560, 260, 150, "#b078d8"), (560, 280, 170, "#b078d8"), (-330, 260, 100, "#c884d8"), (330, 240, 90, "#c884d8"):
        art.path(f"M{x - half} 90Q{x} {90 - 2 * high} {x + half} 90Z", art.lin(f"{lit(mix(colour, '#ffffff', 0.35))} 0,{lit(colour)} 1"), stroke=lit(mix(colour, INK, 0.4)), stroke_width="2")
    waterfall(art, -520, lit)
    for x, size, seed in (-596, 1.2, 2), (592, 1.3, 3), (504, 0.9, 4):
        oak(art, x, 84, size, seed, lit)
    art.path(f"M{LEFT - 9} {MEADOW}" + "".join("q20 -14 40 0" for _ in range(WIDE // 40 + 1)) + f"V{BOTTOM + 9}H{LEFT - 9}Z", art.lin(f"{lit('#7ce04a')} 0,{lit('#2ca84a')} .3,{lit('#0c5a34')} 1"), **inked(2))
    chance = random.Random(8)
    for _ in range(120):
        y = chance.uniform(MEADOW + 16, BOTTOM)
        clover(art, chance.uniform(LEFT, RIGHT), y, 5 + (y - MEADOW) * 0.045, lit(chance.choice(("#3cd05a", "#8ae84a", "#1ca85a"))), chance.choice((3, 3, 4)), chance.uniform(0, 90))
    for x, y, size, colour in (-470, 118, 0.9, "#ff5a6a"), (-350, 196, 0.7, "#ffb84a"), (470, 128, 1, "#ff5a6a"), (360, 204, 0.8, "#ff8ac0"):
        toadstool(art, x, y, size, lit(colour))


def the_pot(art):
    art.ellipse(-398, 160, 48, 9, INK, opacity=".4")
    with art.at(-398, 128, 0.66):
        charms.pot(art, 0)


def the_harp(art):
    art.ellipse(396, 166, 44, 9, INK, opacity=".4")
    with art.at(390, 166, 0.94):
        harp(art)


BESIDE = the_pot, the_harp


def harp(art):
    """Golden, its foot at 0, 0."""
    neck, back, pillar = "M-36 -128C-22 -154 -2 -112 20 -124C38 -134 44 -116 40 -108", "M40 -108C34 -70 6 -22 -16 -4", "M-36 -128C-50 -90 -46 -40 -16 -4"
    for step in range(9):
        t = (step + 1) / 10
        x, foot = -32 + 68 * t, (-16 + 56 * t, -4 - 100 * t**1.15)
        line(art, f"M{x:.1f} {-128 + 8 * math.sin(math.pi * t):.1f}L{foot[0]:.1f} {foot[1]:.1f}", "#fffbe0", 1.3)
    for path, width in (back, 15), (pillar, 9), (neck, 11):
        line(art, path, INK, width + 5)
    for path, width in (back, 15), (pillar, 9), (neck, 11):
        line(art, path, "#d8880c", width)
        line(art, path, GOLD, width - 4)
        line(art, path, "#fff6c0", width / 5)
    art.circle(-37, -130, 9, art.lin("#fff6b0 0,#f0a81c 1"), **inked(2.2))
    art.path("M-34 -6H8Q14 4 8 6H-34Q-40 4 -34 -6Z", art.lin("#fff6b0 0,#f0a81c .5,#a85c0c 1"), **inked(2.4))
    for x, y, r in (-44, -84, 12), (-43, -60, 9), (24, -62, 9):
        clover(art, x, y, r, "#6ce04a")


def waterfall(art, x, lit):
    art.path(f"M{x - 74} 96L{x - 60} -66Q{x - 20} -92 {x + 34} -70L{x + 62} 96Z", art.lin(f"{lit('#b0b8c8')} 0,{lit('#5c6a84')} 1"), **inked(2.4))
    art.path(f"M{x - 26} -76H{x + 16}L{x + 30} 100H{x - 42}Z", art.lin("#ffffff 0,#a8ecff .3,#4ab8f0 1"), **inked(1.8))
    for step in -20, -8, 6, 18:
        line(art, f"M{x - 4 + step * 0.7} -66L{x - 6 + step * 1.3} 92", "#ffffff", 3, opacity=".8", stroke_dasharray="22 9")
    for u, r in (-50, 15), (-28, 19), (0, 22), (28, 18), (46, 13):
        art.circle(x - 6 + u, 96, r, "#ffffff", opacity=".9")


def oak(art, x, y, size, seed, lit):
    """With a door and a lit window."""
    chance = random.Random(seed)
    with art.at(x, y, size):
        art.path("M-34 20C-20 -10 -24 -60 -30 -100H30C24 -60 20 -10 34 20Z", art.lin(f"{lit('#7a4a2a')} 0,{lit('#c8884a')} .4,{lit('#5a3018')} 1", 1, 0), **inked(2.4))
        for u, v, r in (-46, -116, 40), (0, -144, 50), (46, -116, 40), (-22, -104, 32), (24, -104, 32):
            art.circle(u, v, r, art.rad(f"{lit('#9cf05a')} 0,{lit('#2ca84a')} .65,{lit('#0c6a34')} 1", 0.4, 0.25), **inked(2.2))
        for _ in range(16):
            clover(art, chance.uniform(-66, 66), chance.uniform(-172, -96), 8, lit("#6ce04a"), 3, chance.uniform(0, 90))
        art.path("M-13 18V-16A13 14 0 0 1 13 -16V18Z", shaded(art, lit("#e8503a")), **inked(2))
        ball(art, 7, 0, 2.6, GOLD, 1)
        art.circle(0, -56, 9, "#fff2a0", **inked(2))
        line(art, "M0 -65V-47M-9 -56H9", INK, 2)


def toadstool(art, x, y, size, colour):
    with art.at(x, y, size):
        art.ellipse(0, 2, 24, 5, INK, opacity=".4")
        art.path("M-10 2Q-6 -18 -10 -30H10Q6 -18 10 2Q0 8 -10 2Z", art.lin("#ffffff 0,#e0d0b0 1"), **inked(2))
        art.path("M-32 -24C-32 -62 32 -62 32 -24Q0 -14 -32 -24Z", shaded(art, colour), **inked(2.4))
        for u, v, r in (-16, -34, 5.5), (2, -44, 6.5), (17, -32, 5):
            art.ellipse(u, v, r, r * 0.8, "#ffffff")
