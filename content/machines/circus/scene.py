"""A fairground of sweets: by day, and lit up at night for the free spins."""

import math
import random

from kit.palette import GOLD, INK, mix
from machines.parts import drift
from machines.parts.scenes import LEFT, RIGHT, TOP, plain, sky, stars, vignette

SWEETS = "#ff5c9c", "#ffd24a", "#58d8c8", "#a878f0"
DRIFT = drift.Drift(drift.confetti, ("#ff5a9a", "#ffd23a", "#4ad8e0", "#a86af0"), turns=1.6)


def day(art):
    sky(art, "#58b8f0 0,#b8e4ff .35,#ffd8ec .62")
    chance = random.Random(3)
    for _ in range(14):
        x, y = chance.uniform(LEFT, RIGHT), chance.uniform(-300, 20)
        for dx, r in (-28, 20), (0, 30), (30, 22):
            art.circle(x + dx, y, r, art.lin("#ffffff 0,#ffc8e4 1"), opacity=".8")
    fair(art, plain)


def night(art):
    sky(art, "#180838 0,#4a1880 .35,#d848a8 .66")
    stars(art)
    fair(art, lambda colour: mix(colour, "#40106a", 0.42))
    art.bokeh(LEFT, -300, RIGHT - LEFT, 440, 90, SWEETS, 9, 13)


def fair(art, lit):
    wheel(art, -455, -60, 118, lit)
    tent(art, 455, 110, lit)
    for x, y, colour in (-330, 250, "#8fe0a8"), (400, 262, "#8fe0a8"), (0, 300, "#58c890"):
        art.ellipse(
            x,
            y,
            620 - abs(x) / 2,
            160,
            art.lin(f"{lit(colour)} 0,{lit('#1c8a68')} .5"),
            stroke=lit("#d8ffe0"),
            stroke_width="3",
        )
    for stripe, x in enumerate(range(LEFT, RIGHT, 60)):  # the awning
        cloth = ("#ff7fb0", "#c82878") if stripe % 2 else ("#fffaf0", "#f0d0b8")
        art.path(
            f"M{x} {TOP}h60v92a30 26 0 0 1 -60 0Z",
            art.lin(f"{lit(cloth[1])} .3,{lit(cloth[0])} 1"),
            stroke=art.lin(GOLD),
            stroke_width="2.5",
        )
    for side in -1, 1:
        for i, (x, y) in enumerate(((400, -215), (436, -238), (452, -196))):
            art.path(f"M{side * x} {y + 22}Q{side * 420} {y + 70} {side * 428} -110", stroke="#fff", opacity=".7")
            art.ellipse(
                side * x,
                y,
                19,
                23,
                art.rad(
                    f"#ffffff 0,{SWEETS[(i + side) % 4]} .45,{mix(SWEETS[(i + side) % 4], INK, 0.4)} 1", 0.35, 0.28, 0.8
                ),
            )
        for icon, x, y, size in ("lollipop", 530, 96, 110), ("cupcake", 462, 128, 70), ("candy", 408, 146, 46):
            art.icon(icon, side * x, y, size, turn=45 if icon == "lollipop" else 0)
    vignette(art, "#3a0838")


def wheel(art, x, y, r, lit):
    art.path(f"M{x - 60} 130L{x} {y} {x + 60} 130", stroke=lit("#f8e8f0"), stroke_width="7")
    for ring in r, r * 0.6:
        art.circle(x, y, ring, stroke=lit("#ff8fc0"), stroke_width="4")
    for car in range(12):
        u, v = x + r * math.sin(car * math.tau / 12), y + r * math.cos(car * math.tau / 12)
        art.path(f"M{x} {y}L{u:.1f} {v:.1f}", stroke=lit("#fff0f8"), stroke_width="2")
        art.path(f"M{u - 13:.1f} {v + 4:.1f}h26q0 20 -13 20t-13 -20Z", SWEETS[car % 4], stroke=INK, stroke_width="1")
        art.glow(u, v, 11, "#fff0b0", 0.9)
    art.circle(x, y, 12, art.lin(GOLD), stroke=INK)


def tent(art, x, y, lit):
    for stripe in range(-4, 4):
        colour = lit("#ff5c9c" if stripe % 2 else "#fffaf0")
        art.rr(x + stripe * 24, y - 90, 24, 100, 0, colour, stroke=INK, stroke_width=".6")
        art.path(
            f"M{x} {y - 190}Q{x + stripe * 8} {y - 125} {x + stripe * 28} {y - 90}q14 18 28 0Q{x + stripe * 8 + 8} {y - 125} {x} {y - 190}Z",
            colour,
            stroke=INK,
            stroke_width="1",
        )
    art.path(
        f"M{x - 26} {y + 10}Q{x - 4} {y - 30} {x} {y - 70}Q{x + 4} {y - 30} {x + 26} {y + 10}Z",
        art.lin("#5a1048 0,#ffd070 1"),
    )
    art.path(f"M{x} {y - 190}v-26l24 8 -24 8", SWEETS[1], stroke=INK, stroke_width="1.2")
