"""A picture palace: its hall, and its front on the night of the premiere for the free spins."""

import random

from kit.palette import GOLD, INK
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, TOP, sky, stars, vignette


def hall(art):
    sky(art, "#2a140c 0,#6a3c1c .4,#3a1c10 1")
    art.rays(0, -60, 760, 40, "#ffd890", 0.4)
    for side in -1, 1:
        art.drape(side * 400 - 62, TOP, 124, 560, "#b01420", 7 + side, side * 34, folds=6)
        art.tassel(side * 420, -20, 48)
        for storey in -190, -30:
            box(art, side * 540, storey)
    for x in range(LEFT, RIGHT, 100):
        swag = f"M{x} {TOP}h100v70q-50 56 -100 0Z"
        art.path(swag, art.rad("#e04838 0,#a01020 .6,#50060e 1", 0.5, 0.2, 0.9), stroke=art.lin(GOLD), stroke_width="4")
        art.tassel(x, TOP + 70, 36)
    art.rr(LEFT, 150, RIGHT - LEFT, BOTTOM - 150, 0, art.lin("#5a2810 0,#1c0a08 1"))
    for row in range(3):
        size = 58 + 12 * row
        for x in range(LEFT - 30 * row, RIGHT, size + 5):
            y = 150 + 44 * row - 46 * (abs(x + size / 2) / RIGHT) ** 2
            art.rr(
                x, y, size, 110, size * 0.36, art.lin("#e04838 0,#98101c .25,#3a0410 .7"), stroke=INK, stroke_width="2"
            )
            art.rr(x + size / 2 - 7, y + 10, 14, 7, 3, art.lin(GOLD))
    vignette(art)


def box(art, x, y):
    art.rr(
        x - 50,
        y - 80,
        100,
        110,
        46,
        art.rad("#ffc060 0,#7a3010 .5,#1c0808 1", 0.5, 0.6, 0.7),
        stroke=art.lin(GOLD),
        stroke_width="4",
    )
    art.path(f"M{x - 60} {y}h120q0 50 -60 56q-60 -6 -60 -56Z", art.lin(GOLD), stroke=INK, stroke_width="2")
    art.petals(x, y + 34, 24, gem="#d01828")


def premiere(art):
    sky(art, "#0a0820 0,#2a1850 .4,#8a3860 .7")
    stars(art)
    chance = random.Random(2)
    for x, lean in (-470, 14), (-400, -16), (400, 18), (480, -12):
        with art.at(x, 150, 1, lean):
            art.path("M-6 0L-60 -580H60L6 0Z", art.lin("#fff0c0/0 0,#fff0c0/.6 1"))
    for x in range(LEFT, RIGHT, 46):
        top = chance.randrange(-70, 40)
        art.rr(x, top, 42, 220, 0, art.lin("#2c1a40 0,#140a24 1"))
        for _ in range(9):
            art.rr(
                x + 6 + 11 * chance.randrange(3), top + 10 + 15 * chance.randrange(7), 6, 8, 1, "#ffd890", opacity=".8"
            )
    art.rr(LEFT, 140, RIGHT - LEFT, BOTTOM - 140, 0, art.lin("#3a2030 0,#140a14 1"))
    art.path(
        f"M-390 140H390L600 {BOTTOM}H-600Z", art.lin("#e02838 0,#80101c 1"), stroke=art.lin(GOLD), stroke_width="4"
    )
    for side in -1, 1:
        art.path(
            f"M{side * 385} 88q{side * 36} 56 {side * 72} 22q{side * 44} 70 {side * 88} 28",
            stroke="#c01828",
            stroke_width="6",
        )
        for x, y, size in (385, 80, 1), (457, 100, 1.15), (545, 126, 1.3):
            with art.at(side * x, y, size):
                art.rr(-3.5, 0, 7, 68, 2, art.lin(GOLD, 1, 0), stroke=INK, stroke_width="1")
                art.ellipse(0, 68, 15, 5, art.lin(GOLD), stroke=INK, stroke_width="1")
                art.circle(0, 0, 8, art.lin(GOLD), stroke=INK, stroke_width="1")
        for x, y in (420, 20), (500, 50), (570, 0):
            art.twinkle(side * x, y + side * 12, 22)
    vignette(art)
