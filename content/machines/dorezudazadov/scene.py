"""A temple in the jungle: in the morning mist, and by torchlight for the free spins."""

import math
import random

from kit.palette import GOLD, INK, mix
from machines.parts import drift
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, TOP, plain, sky, stars, vignette

LIGHTS = drift.Lights("#ffa030", 76, 3, drift.both((392, 36)))
DRIFT = drift.Drift(drift.leaf, ("#5ab83a", "#c8a82a"))


def morning(art):
    sky(art, "#0a4a3a 0,#2f9a5a .25,#b8e070 .5,#fff0a0 .66")
    art.rays(-380, -380, 620, 22, "#fffbd0", 0.35, 4)
    jungle(art, plain)


def torchlight(art):
    sky(art, "#1c0628 0,#6a1438 .3,#e0501c .56,#ffb040 .68")
    stars(art, 70, 200)
    jungle(art, lambda colour: mix(colour, "#3a0a24", 0.55))
    art.bokeh(LEFT, -280, RIGHT - LEFT, 440, 90, ("#ffe060", "#ff9030"), 4, 6)


def jungle(art, lit):
    chance = random.Random(4)
    for depth, colour in enumerate(("#7cc070", "#3f9a5c")):
        for x in range(LEFT, RIGHT + 40, 40):
            art.circle(x + 17 * depth, round(-10 + 60 * depth + chance.uniform(-26, 26)), 42, lit(colour))
        art.rr(LEFT, 60 * depth, RIGHT - LEFT, BOTTOM, 0, lit(colour))
        if depth == 0:
            for side in -1, 1:
                tower(art, side * 415, lit)
    for step in range(5):
        stone = art.lin(f"{lit('#d8b878')} 0,{lit('#8a6a3c')} .3,{lit('#5a4428')} 1")
        art.rr(LEFT, 132 + 34 * step, RIGHT - LEFT, 34, 0, stone, stroke=INK, stroke_width="1.2")
        art.path(
            "".join(f"M{x + 45 * (step % 2)} {132 + 34 * step}v34" for x in range(LEFT, RIGHT, 90)),
            stroke=INK,
            opacity=".5",
        )
    greens = [lit(colour) for colour in ("#0f5a34", "#1f8040", "#35a048", "#5cbc4c")]
    for side in -1, 1:
        torch(art, side * 392)
        for vine in range(5):
            x, length = side * (372 + vine * 48), chance.uniform(150, 260)
            art.path(f"M{x} {TOP}q{side * 16} {length / 2:.0f} 0 {length:.0f}", stroke=greens[0], stroke_width="3")
            for i in range(int(length / 24)):
                art.leaf(x + side * 5, TOP + 24 * (i + 1), 24, 180 + 50 * (-1) ** i, greens[1 + i % 3])
        for i in range(22):
            art.leaf(
                side * chance.uniform(470, 610),
                chance.uniform(130, 240),
                chance.uniform(100, 170),
                -side * chance.uniform(-30, 50),
                greens[i * 4 // 22],
                0.62,
            )
        art.icon("hibiscus", side * 478, 110, 54, turn=side * 20)
        art.icon("lotus", side * 428, 160, 56)
    for x in range(LEFT, RIGHT + 1, 34):
        art.leaf(x, TOP - 10, chance.uniform(70, 120), 180 + chance.uniform(-35, 35), greens[x % 3], 0.7)
    art.icon("butterfly", 440, -130, 34, turn=20)
    vignette(art, "#02180e")


def tower(art, x, lit):
    stone = art.lin(f"{lit('#f0d898')} 0,{lit('#a89058')} .5,{lit('#6a7a48')} 1", 1, 0)
    for storey in range(8):
        half = 62 * math.cos(storey / 8 * 1.38)
        y = 20 - 27 * storey
        art.rr(x - half, y - 27, 2 * half, 60 if storey == 0 else 27, 3, stone, stroke=lit("#4a5a30"), stroke_width="1")
        art.rr(x - half - 5, y - 30, 2 * half + 10, 6, 3, stone, stroke=lit("#4a5a30"), stroke_width="1")
        for niche in range(-(storey < 5), 1 + (storey < 5)):
            art.rr(x + niche * half * 0.6 - 4, y - 19, 8, 16, 4, lit("#3a4a2c"), opacity=".7")
    art.path(f"M{x - 9} -198Q{x} -206 {x} -232Q{x} -206 {x + 9} -198Z", art.lin(GOLD))


def torch(art, x):
    art.glow(x, 40, 80, "#ffa030", 0.7)
    art.rr(x - 6, 74, 12, 66, 3, art.lin(GOLD, 1, 0), stroke=INK, stroke_width="1.2")
    art.icon("fire", x, 40, 58, outline=0, drop=0)
    art.path(f"M{x - 26} 60H{x + 26}Q{x + 22} 82 {x} 82T{x - 26} 60Z", art.lin(GOLD), stroke=INK, stroke_width="1.4")
