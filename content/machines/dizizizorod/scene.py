"""A picture palace: its hall, and its front on the night of the premiere for the free spins."""

import random

from kit.palette import GOLD, INK
from machines.parts import drift
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, TOP, sky, stars, vignette

LIGHTS = drift.Lights("#ffd890", 54, 1, drift.both((500, -262), (500, -132), (500, -2)))
DRIFT = drift.hovering(drift.star, "#fff0c0")


def hall(art):
    sky(art, "#2a140c 0,#6a3c1c .4,#3a1c10 1")
    art.rays(0, -60, 760, 40, "#ffd890", 0.4)
    for side in -1, 1:
        for x, storey in (438, -185), (438, -55), (562, -215), (562, -85):
            box(art, side * x, storey)
        with art.at(side * 500, 0):
            pilaster(art)
        with art.group(transform=f"scale({side} 1)"):
            curtain(art)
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


def pilaster(art):
    art.rr(-9, TOP, 18, 560, 0, art.lin("#6a3c1c 0,#f0c878 .4,#54280f 1", 1, 0), stroke=INK)
    for y in -250, -120, 10:
        art.glow(0, y - 12, 54, "#ffd890", 0.8)
        art.petals(0, y, 24, gem="#d01828")


def curtain(art):
    """The right one, tied back."""
    hem = "M420 -400C416 -260 396 -120 366 -50C380 20 386 90 386 160"
    edge = hem + "H300V-400Z"
    art.path(edge, INK, opacity=".7", filter=art.blur(7), transform="translate(8 4)")
    with art.clip(f'<path d="{edge}"/>'):
        art.drape(300, TOP, 124, 560, "#c01424", 7, folds=7)
    art.path(hem, stroke=art.lin(GOLD), stroke_width="4")
    art.tassel(366, -54, 50)


def tripod(art):
    for colour, width in (INK, 9), ("#c8844a", 6):
        art.path("M-34 120L0 10 34 120M0 10V124", stroke=colour, stroke_width=width, stroke_linejoin="round")


def projector(art):
    with art.at(-412, 78):
        art.path("M36 -2L200 -150V10L36 12Z", art.lin("#fff0c0/.75 0,#fff0c0/0 1", 1, 0))
        tripod(art)
        art.icon("film-projector", 0, -14, 96)


def spotlight(art):
    with art.at(412, 78):
        tripod(art)
        with art.at(0, -6, 1, 32):
            art.path("M-26 -22L-240 -80V80L-26 22Z", art.lin("#fff0c0/0 0,#fff0c0/.75 1", 1, 0))
            art.rr(-26, -24, 58, 48, 14, art.lin(GOLD), stroke=INK, stroke_width="2")
            art.path("M8 -17V17M16 -16V16M24 -13V13", stroke="#8f4a12", stroke_width="2.4")
            art.ellipse(-25, 0, 11, 27, art.rad("#ffffff 0,#fff0b0 1"), stroke=INK, stroke_width="2")
            art.twinkle(-27, 0, 24)


BESIDE = projector, spotlight


def box(art, x, y):
    """With a couple in it."""
    with art.at(x, y, 0.82):
        glow = art.rad("#ffd070 0,#b04818 .55,#3a0c0c 1", 0.5, 0.6, 0.7)
        art.rr(-50, -84, 100, 114, 46, glow, stroke=art.lin(GOLD), stroke_width="4")
        for side in -1, 1:
            art.path(f"M0 -82Q{side * 48} -80 {side * 48} -36V-8Q{side * 36} -62 0 -82Z", "#a01020", stroke=INK)
            art.ellipse(side * 17, 2, 18, 20, "#3a0c18")
            art.circle(side * 15, -27, 10.5, "#3a0c18")
        art.path("M-30 -33h30v-4h-6v-16h-18v16h-6Z", "#3a0c18")
        art.leaf(19, -33, 24, 24, "#fff0f4", 0.5)
        art.path("M-60 0h120q0 46 -60 52q-60 -6 -60 -52Z", art.lin("#d02838 0,#6a0814 1"), stroke=INK, stroke_width="2")
        art.path("M-57 8q19 24 38 0q19 24 38 0q19 24 38 0", stroke="#ffc342", stroke_width="3")
        art.rr(-63, -4, 126, 10, 5, art.lin(GOLD), stroke=INK, stroke_width="1.5")
        art.petals(0, 46, 20, 180, gem="#d01828")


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
