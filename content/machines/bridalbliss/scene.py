"""The arbour in the garden, in the afternoon and by lantern light."""

import math
import random

from kit.palette import INK, mix
from machines.bridalbliss import bride, gifts
from machines.bridalbliss.bride import BLUSH, GOLD, PEACH
from machines.parts import drift
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, TOP, plain, vignette
from machines.teafortwo.china import rose

WIDE = RIGHT - LEFT
LAWN = 84
DRIFT = drift.Drift(drift.petal, ("#ffffff", "#ffb0c8"))


def afternoon(art):
    garden(art, plain, "#ffe4c8 0,#fff6e4 .5,#ffffff 1")
    vignette(art, "#7a3a2a")


def lanterns(art):
    garden(art, lambda colour: mix(colour, "#5a1c6a", 0.4), "#3c1c6a 0,#a8488a .5,#ff9a7a 1")
    chance = random.Random(7)
    for _ in range(46):
        x, y, size = chance.uniform(LEFT, RIGHT), chance.uniform(-340, 40), chance.uniform(0.5, 1.2)
        with art.at(x, y, size):
            art.glow(0, 0, 38, "#ffd88a", 0.8)
            art.path("M-10 -13H10L13 12H-13Z", art.lin("#fff6c0 0,#ffb04a 1"), **inked(1.6))
            art.path("M-8 -13Q0 -22 8 -13", stroke=INK, stroke_width="1.8")
    vignette(art, "#1c062c")


def garden(art, lit, sky):
    art.rr(LEFT, TOP, WIDE, BOTTOM - TOP, 0, art.lin(sky))
    art.glow(0, -180, 420, "#fffbe8", 0.6)
    hedge(art, lit)
    art.rr(LEFT - 9, LAWN, WIDE + 18, BOTTOM - LAWN + 9, 0, art.lin(f"{lit('#a8e08a')} 0,{lit('#5cb86a')} .4,{lit('#1c7a4a')} 1"), **inked(2))
    art.path(f"M-190 {LAWN}H190L470 {BOTTOM + 9}H-470Z", art.lin(f"{lit('#fff8ea')} 0,{lit('#f0d0b8')} 1"), **inked(2))
    chance = random.Random(3)
    for _ in range(150):
        x, y = chance.uniform(-520, 520), chance.uniform(LAWN + 12, BOTTOM)
        art.ellipse(x, y, 6, 3.4, lit(chance.choice((PEACH, "#ffffff", BLUSH))), transform=f"rotate({chance.uniform(0, 180):.0f} {x:.0f} {y:.0f})", stroke="#c8705a", stroke_width=".6")
    for x in -452, 452:
        arbour(art, x, lit)
    for x, y, size in (-546, 176, 1), (-590, 222, 1.2), (560, 180, 1), (330, 216, 1.05), (-330, 216, 1.05):
        chair(art, x, y, size, lit)
    table(art, -408, 176, lit)
    art.ellipse(408, 168, 52, 9, INK, opacity=".35")
    with art.at(408, 166, 0.6):
        bride.BRIDE.draw(art, bride.STANDING)
    swags(art, lit)


def hedge(art, lit):
    for x in range(LEFT - 20, RIGHT + 40, 46):
        r = 40 + x * 7 % 22
        art.circle(x, 40, r, art.rad(f"{lit('#c8f0a0')} 0,{lit('#6cc07a')} .7,{lit('#2c8a5a')} 1", 0.4, 0.25), stroke=lit("#2c7a4a"), stroke_width="1.6")
        for step in range(3):
            rose(art, x - 20 + 18 * step, 20 + x * 5 % 17, 5, (PEACH, "#ffffff", BLUSH)[(step + x) % 3])


def arbour(art, x, lit):
    """White lattice under climbing roses."""
    for side in -1, 1:
        u = x + side * 92
        art.rr(u - 15, -210, 30, 300, 4, art.lin(f"{lit('#ffffff')} 0,{lit('#f0dcd0')} 1", 1, 0), **inked(2))
        for step in range(13):
            y = -204 + 23 * step
            line(art, f"M{u - 12} {y}L{u + 12} {y + 22}M{u + 12} {y}L{u - 12} {y + 22}", lit("#e0b8a0"), 2)
    art.path(f"M{x - 107} -206A107 96 0 0 1 {x + 107} -206H{x + 77}A77 66 0 0 0 {x - 77} -206Z", art.lin(f"{lit('#ffffff')} 0,{lit('#f0dcd0')} 1"), **inked(2))
    chance = random.Random(int(x))
    for step in range(26):
        turn = math.pi * step / 25
        u, v = x - 94 * math.cos(turn), -208 - 82 * math.sin(turn)
        rose(art, u + chance.uniform(-8, 8), v + chance.uniform(-8, 8), chance.uniform(9, 14), (PEACH, "#ffffff", BLUSH)[step % 3])
    for side in -1, 1:
        for step in range(9):
            rose(art, x + side * 92 + chance.uniform(-14, 14), -190 + 30 * step, chance.uniform(7, 11), (BLUSH, PEACH, "#ffffff")[step % 3])
    for step in range(5):
        gifts.heart(art, x - 40 + 20 * step, -224 + 34 * math.sin(math.pi * step / 4), 8, (BLUSH, "#ffffff")[step % 2])


def chair(art, x, y, size, lit):
    with art.at(x, y, size):
        art.ellipse(0, 2, 30, 6, INK, opacity=".35")
        for u in -22, 22:
            line(art, f"M{u} 0V-34", INK, 8)
            line(art, f"M{u} 0V-34", lit("#ffffff"), 5)
        art.path("M-26 -34L-22 -86Q0 -98 22 -86L26 -34Z", lit("#ffffff"), **inked(2.2))
        for u in -12, 0, 12:
            line(art, f"M{u} -38L{u * 0.8:.1f} -86", lit("#e8c8b4"), 2.4)
        art.rr(-28, -40, 56, 10, 4, art.lin(f"{lit('#ffffff')} 0,{lit(PEACH)} 1"), **inked(2))
        for side in -1, 1:
            art.path(f"M0 -72C{side * 8} -90 {side * 30} -86 {side * 26} -72C{side * 24} -62 {side * 10} -66 0 -72Z", shaded(art, lit(PEACH)), **inked(1.8))


def table(art, x, y, lit):
    with art.at(x, y):
        art.ellipse(0, 2, 66, 11, INK, opacity=".35")
        art.path("M-56 -56C-60 -30 -58 -16 -64 0Q0 16 64 0C58 -16 60 -30 56 -56Z", art.lin(f"{lit('#ffffff')} 0,{lit('#f0d4c0')} 1"), **inked(2.2))
        for u in -36, -12, 14, 38:
            line(art, f"M{u} -46L{u * 1.15:.1f} 2", lit("#e8c0a8"), 2)
        art.ellipse(0, -56, 57, 10, lit("#ffffff"), **inked(2))
        with art.at(0, -92, 0.72):
            gifts.cake(art, 0)


def swags(art, lit):
    """Tulle between the trees."""
    for number in range(-4, 4):
        x, wide = 160 * number, 160
        art.path(f"M{x} -366Q{x + wide / 2} -270 {x + wide} -366Q{x + wide / 2} -318 {x} -366Z", lit("#ffffff"), opacity=".9", stroke=lit("#e8b8a0"), stroke_width="1.8")
        for step in range(5):
            t = (step + 0.5) / 5
            ball(art, x + wide * t, -366 + 190 * t * (1 - t), 4.4, GOLD, 1)
        rose(art, x, -358, 14, (PEACH, BLUSH)[number % 2])
