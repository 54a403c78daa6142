"""Outer space above an icy moon, and inside a nebula for the free spins."""

import math
import random

from kit.palette import INK, mix
from machines.parts import drift
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, TOP, sky, stars, vignette

DRIFT = drift.Drift(drift.star, ("#c0f0ff", "#ffffff"), fall=150, sway=0, turns=0.3)


def orbit(art):
    sky(art, "#02031c 0,#0a1458 .45,#1c48a8 .8")
    space(art, ("#2a60f0", "#20c8e8"), "#b8ecff")


def nebula(art):
    sky(art, "#14021c 0,#4a0c68 .45,#c03890 .8")
    space(art, ("#ff48b0", "#ffa040"), "#ffd0f0")


def comet(art, length, t=0):
    """Its head is at 0, 0, and its tail to the right flickers with t."""
    art.glow(0, 0, 40, "#80e8ff", 0.9)
    for half, reach, colour in (27, 1, "#2a78f8"), (20, 0.8, "#58d8ff"), (12, 0.55, "#ffffff"):
        tips = [length * reach * (size + 0.08 * math.sin(math.tau * (2 * t + size * 3))) for size in (0.72, 0.95, 0.66)]
        edge = f"{tips[0]:.1f} {-half * 0.8:.1f}L{tips[0] * 0.7:.1f} {-half * 0.35:.1f} {tips[1]:.1f} 0"
        edge += f" {tips[2] * 0.7:.1f} {half * 0.35:.1f} {tips[2]:.1f} {half * 0.8:.1f}"
        tail = f"M0 {-half}L{edge} 0 {half}A{half} {half} 0 0 1 0 {-half}Z"
        art.path(tail, art.lin(f"{colour} .45,{colour}/.55 1", 1, 0), stroke=INK, stroke_width=1.6 * (reach == 1))
    art.gem(0, 0, 21, "#80e8ff", 7, turn=round(-360 / 7 * t))
    for spark in range(4):
        flight = (t + spark / 4) % 1
        art.twinkle(30 + (length - 40) * flight, 19 * (-1) ** spark, 9 - 6 * flight)


def crystal(art, ice, deep):
    """100 high, standing on 0, 0."""
    facets = art.lin(f"#ffffff 0,{ice} .48,{deep} .52,{mix(deep, INK, 0.5)} 1", 1, 0)
    art.path("M-13 0V-76L0 -100 13 -76V0Z", facets, stroke=INK, stroke_width="1.6", stroke_linejoin="round")


def ridge(art, chance, foot, height, fill):
    peaks = "".join(f"L{x} {foot - chance.uniform(0.2, 1) * height:.0f}" for x in range(LEFT, RIGHT + 30, 30))
    art.path(f"M{LEFT} {BOTTOM}{peaks}V{BOTTOM}Z", art.lin(fill), stroke="#ffffff", stroke_opacity=".35")


def space(art, clouds, ice):
    chance = random.Random(5)
    for i in range(22):
        x, y = chance.uniform(LEFT, RIGHT), chance.uniform(TOP, 100)
        art.glow(x, y, chance.uniform(120, 240), (*clouds, "#b048e8")[i % 3], 0.36)
    stars(art, 520, 620)
    for _ in range(26):
        art.twinkle(chance.uniform(LEFT, RIGHT), chance.uniform(TOP, 120), chance.uniform(4, 11))
    art.icon("ringed-planet", -425, -140, 124, outline=0)
    art.icon("full-moon", -250, -335, 44, outline=0)
    art.icon("globe-showing-americas", 520, -60, 56, outline=0)
    art.icon("satellite", -520, -50, 48)
    art.icon("flying-saucer", 270, -340, 54, turn=-14)
    with art.at(385, -160, 0.9, -32):
        comet(art, 260)
    ridge(art, chance, 90, 90, f"{mix(clouds[0], ice, 0.5)} 0,{mix(clouds[0], INK, 0.4)} .4")
    ridge(art, chance, 122, 56, f"{ice} 0,{mix(clouds[0], INK, 0.2)} .3")
    art.ellipse(0, 540, 1400, 436, art.lin(f"{ice} 0,{mix(clouds[0], ice, 0.3)} .06,{mix(clouds[0], INK, 0.6)} .24"))
    for _ in range(34):
        x, y, r = chance.uniform(LEFT, RIGHT), chance.uniform(150, BOTTOM), chance.uniform(12, 34)
        art.ellipse(x, y, r, r / 3.4, art.lin(f"{INK}/.5 0,{ice}/.25 1"), stroke=ice, stroke_opacity=".4")
    art.ellipse(-408, 134, 44, 9, INK, opacity=".4")
    art.icon("rocket", -408, 70, 112, turn=-45)
    for x, y, size in (415, 172, 0.95), (-500, 196, 1.2), (530, 190, 1.3), (-300, 272, 0.6), (270, 276, 0.66), (20, 268, 0.4):
        art.glow(x, y - 30 * size, 90 * size, clouds[1], 0.6)
        for lean, height in (-44, 0.5), (40, 0.6), (-20, 0.8), (18, 0.72), (-2, 1):
            with art.at(x + lean * size * 0.4, y, size * height, lean):
                crystal(art, ice, clouds[0])
    vignette(art, "#02031c")
