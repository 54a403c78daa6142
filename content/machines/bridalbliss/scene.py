"""The garden of the wedding: an evening by lantern light, and a night of lanterns that rise."""

import math
import random

from kit.palette import GOLD as METAL
from kit.palette import INK, mix
from machines.bridalbliss import bride, gifts
from machines.bridalbliss.bride import BLUSH, GOLD, PEACH
from machines.parts import drift
from machines.parts.paint import ball, inked, line
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, TOP, plain, standing, stars, vignette
from machines.teafortwo.china import rose

WIDE = RIGHT - LEFT
LAWN = 84
GLOW = "#ffc868"
ROSES = PEACH, "#fff4ea", BLUSH
HANGING = (364, -250, 1.05), (414, -330, 0.8), (468, -262, 1.2), (526, -318, 0.95), (556, -236, 1.15)  # lanterns, on both sides
DRIFT = drift.Drift(drift.petal, ("#ffffff", "#ffb0c8"))
LIGHTS = drift.Lights(GLOW, 46, 1, drift.both(*((x, y + 24 * size) for x, y, size in HANGING)))


def evening(art):
    garden(art, plain, "#161448 0,#3a2a7c .3,#a44c8c .5,#ff9a78 .64")
    vignette(art, "#0c0628")


def lanterns(art):
    garden(art, lambda colour: mix(colour, "#5a1450", 0.3), "#24083c 0,#6c1c60 .4,#d84a6a .66,#ffb06a .78")
    chance = random.Random(7)
    for _ in range(40):
        x, y, size = chance.uniform(LEFT, RIGHT), chance.uniform(-360, 0), chance.uniform(0.5, 1.1)
        with art.at(x, y, size):
            art.glow(0, 0, 46, GLOW, 0.7)
            art.path("M-11 -14Q0 -20 11 -14L14 12Q0 17 -14 12Z", art.lin("#ff9a4a 0,#ffd88a .6,#fffbd8 1"), stroke="#8a3020", stroke_width="1.4")
    vignette(art, "#1c0428")


def garden(art, lit, sky):
    art.rr(LEFT, TOP, WIDE, BOTTOM - TOP, 0, art.lin(sky))
    stars(art, 110, 300)
    art.glow(0, 40, 680, "#ffc890", 0.8, 210)
    woods(art, lit)
    hedge(art, lit)
    art.rr(LEFT - 9, LAWN, WIDE + 18, BOTTOM - LAWN + 9, 0, art.lin(f"{lit('#4a9a5c')} 0,{lit('#1c6a50')} .4,{lit('#0c3440')} 1"), **inked(2))
    for x, y, r in (-430, 190, 200), (430, 190, 200), (0, 150, 260):
        art.glow(x, y, r, "#ffe08a", 0.42, r * 0.4)
    art.path(f"M-150 {LAWN + 1}H150L350 {BOTTOM + 9}H-350Z", art.lin(f"{lit('#ffe8cc')} 0,{lit('#c89ab0')} 1"), **inked(2))
    chance = random.Random(3)
    for _ in range(130):
        x, y = chance.uniform(-560, 560), chance.uniform(LAWN + 14, BOTTOM)
        art.ellipse(x, y, 6, 3.4, lit(chance.choice((PEACH, "#ffffff", BLUSH))), transform=f"rotate({chance.uniform(0, 180):.0f} {x:.0f} {y:.0f})", stroke="#7a3050", stroke_width=".6")
    for side in -1, 1:
        arbour(art, side * 470, lit)
        for x, y, size in (366, 238, 1.15), (520, 226, 1.05), (552, 262, 1.3):
            candle(art, side * x, y, size)
    for x in -412, 412:
        art.glow(x, 100, 120, "#fff0d0", 0.55, 150)
    bulbs(art)
    for side in -1, 1:
        for x, y, size in HANGING:
            lantern(art, side * x, y, size)


def woods(art, lit):
    """Dark against the last light, with small lamps among the leaves."""
    chance = random.Random(11)
    for x in range(LEFT - 20, RIGHT + 60, 74):
        high = 80 + abs(x) * 0.2 + chance.uniform(0, 46)
        tone = art.lin(f"{lit('#4a3a7c')} 0,{lit('#2a2a5c')} 1")
        art.path(f"M{x - 70} 90C{x - 74} {30 - high * 0.5:.0f} {x - 34} {40 - high:.0f} {x} {36 - high:.0f}S{x + 74} {30 - high * 0.5:.0f} {x + 70} 90Z", tone)
        for _ in range(5):
            u, v = x + chance.uniform(-40, 40), 50 - chance.uniform(0.2, 0.9) * high
            art.glow(u, v, 9, GLOW, 0.8)
            art.circle(u, v, 1.7, "#fff6d0")


def hedge(art, lit):
    for x in range(LEFT - 20, RIGHT + 40, 46):
        r = 40 + x * 7 % 22
        art.circle(x, 52, r, art.rad(f"{lit('#6cb07a')} 0,{lit('#2a7058')} .6,{lit('#123c44')} 1", 0.5, 0.15), stroke=lit("#0c2c38"), stroke_width="1.6")
        for step in range(3):
            rose(art, x - 20 + 18 * step, 30 + x * 5 % 17, 5, lit(ROSES[(step + x) % 3]))


def arbour(art, x, lit):
    """White lattice under climbing roses."""
    for side in -1, 1:
        u = x + side * 92
        art.rr(u - 15, -210, 30, 306, 4, art.lin(f"{lit('#fff6e8')} 0,{lit('#d8b8d0')} 1", 1, 0), **inked(2))
        for step in range(13):
            y = -204 + 23 * step
            line(art, f"M{u - 12} {y}L{u + 12} {y + 22}M{u + 12} {y}L{u - 12} {y + 22}", lit("#a87aa0"), 2)
    art.path(f"M{x - 107} -206A107 96 0 0 1 {x + 107} -206H{x + 77}A77 66 0 0 0 {x - 77} -206Z", art.lin(f"{lit('#fff6e8')} 0,{lit('#d8b8d0')} 1"), **inked(2))
    chance = random.Random(int(x))
    for step in range(26):
        turn = math.pi * step / 25
        u, v = x - 94 * math.cos(turn), -208 - 82 * math.sin(turn)
        rose(art, u + chance.uniform(-8, 8), v + chance.uniform(-8, 8), chance.uniform(9, 14), ROSES[step % 3])
    for side in -1, 1:
        for step in range(9):
            rose(art, x + side * 92 + chance.uniform(-14, 14), -190 + 30 * step, chance.uniform(7, 11), ROSES[(step + 2) % 3])


def lantern(art, x, y, size):
    """Of brass and glass, on its cord."""
    with art.at(x, y, size):
        line(art, f"M0 {(TOP - y) / size:.0f}V-8", "#2a1440", 2)
        art.glow(0, 24, 62, GLOW, 0.75)
        art.circle(0, -6, 5, stroke=INK, stroke_width="4.4")
        art.circle(0, -6, 5, stroke=GOLD, stroke_width="2.2")
        art.path("M-15 10L-7 0H7L15 10Z", art.lin(METAL), **inked(1.8))
        art.path("M-13 10H13L15 42H-15Z", art.lin("#fff8d0 0,#ffd070 .5,#ff9a3a 1"), **inked(1.8))
        art.path("M0 35C-7 30 -4 23 0 17C4 23 7 30 0 35Z", "#ffffff")
        line(art, "M0 10V42M-13.6 22H13.6", "#8a4a18", 1.6, opacity=".75")
        art.rr(-17, 41, 34, 6, 2.5, art.lin(METAL), **inked(1.6))


def bulbs(art):
    """On cords from the trees to the arbour."""
    for side in -1, 1:
        for start, end, sag in (130, 380, 66), (380, 620, 74):
            cord = f"M{side * start} {TOP + 4}Q{side * (start + end) / 2} {TOP + 2 * sag} {side * end} {TOP + 4}"
            line(art, cord, "#2a1440", 2)
            for step in range(1, 8):
                t = step / 8
                x, y = side * (start + (end - start) * t), TOP + 8 + 4 * sag * t * (1 - t)
                art.glow(x, y, 17, GLOW, 0.8)
                ball(art, x, y, 4.6, "#fff0b0", 1)


def candle(art, x, y, size):
    """In a glass on the grass."""
    with art.at(x, y, size):
        art.glow(0, -12, 34, GLOW, 0.7)
        art.path("M-8 -20H8L6 0Q0 3 -6 0Z", "#fff6e0", opacity=".5", **inked(1.4))
        art.rr(-4, -10, 8, 10, 2, "#fffaf0")
        art.path("M0 -10C-4 -13 -2 -17 0 -21C2 -17 4 -13 0 -10Z", "#ffb83a")


def the_cake(art):
    with art.at(-412, 196):
        art.ellipse(0, 2, 66, 11, INK, opacity=".35")
        art.path("M-56 -56C-60 -30 -58 -16 -64 0Q0 16 64 0C58 -16 60 -30 56 -56Z", art.lin("#ffffff 0,#e0c0d4 1"), **inked(2.2))
        for u in -36, -12, 14, 38:
            line(art, f"M{u} -46L{u * 1.15:.1f} 2", "#b890b8", 2)
        art.ellipse(0, -56, 57, 10, "#ffffff", **inked(2))
        with art.at(0, -96, 0.8):
            gifts.cake(art, 0)


def the_bride(art):
    standing(art, 403, 196, 0.64, bride.BRIDE, bride.STANDING, shadow=60)


BESIDE = the_cake, the_bride
