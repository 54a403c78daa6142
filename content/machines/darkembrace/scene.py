"""The ballroom under the moon, and when it turns red for the free spins."""

import random

from kit.palette import GOLD, INK, mix
from machines.darkembrace import count, finery
from machines.darkembrace.count import BLOOD
from machines.darkembrace.finery import SILVER
from machines.parts import drift
from machines.parts.paint import inked, line
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, TOP, plain, standing, vignette

WIDE = RIGHT - LEFT
FLOOR = 102
LIGHTS = drift.Lights("#ffb04a", 62, 3, ((-404, -3), (548, -5), (-548, 1)))
DRIFT = drift.Drift(drift.petal, ("#c8143a", "#8a1048"))


def moonlight(art):
    ballroom(art, plain, "#0c1040 0,#3a3a9c .5,#8a7ad8 1", "#fffbe8")
    vignette(art, "#06041c")


def red_moon(art):
    ballroom(art, lambda colour: mix(colour, "#7a0c2c", 0.34), "#2a0420 0,#8a0c34 .5,#f0584a 1", "#ff8a6a")
    chance = random.Random(6)
    for _ in range(14):
        finery.bat(art, chance.uniform(LEFT, RIGHT), chance.uniform(-330, 20), chance.uniform(0.4, 1.1))
    vignette(art, "#1c0208")


def ballroom(art, lit, sky, moon):
    art.rr(LEFT, TOP, WIDE, BOTTOM - TOP, 0, art.lin(f"{lit('#4a3c98')} 0,{lit('#2c2468')} .5,{lit('#181240')} 1"))
    for step in range(-13, 14):
        for row in range(9):
            x, y = step * 48 + row % 2 * 24, -370 + row * 56
            art.path(f"M{x} {y - 16}Q{x + 12} {y} {x} {y + 16}Q{x - 12} {y} {x} {y - 16}Z", stroke=lit("#8a7ad8"), stroke_width="1.6", opacity=".35")
    for x in -452, 452:
        window(art, x, lit, sky, moon if x < 0 else None)
    for x in -566, -346, 346, 566:
        column(art, x, lit)
    for side in -1, 1:
        for x, wide in (352, 62), (490, 62):
            left = side * x if side > 0 else side * x - wide
            art.drape(left, -390, wide, 420, lit(BLOOD), int(x), 0)
            art.path(f"M{left} -40Q{left + wide / 2} -28 {left + wide} -40", stroke=art.lin(GOLD), stroke_width="7")
            art.tassel(left + wide / 2, -34, 34)
    balcony(art, lit)
    dancers(art, lit)
    floor(art, lit, moon)
    for x, y, size in (-404, 160, 1.25), (548, 190, 1.5), (-548, 196, 1.5):
        stand(art, x, y, size)


def window(art, x, lit, sky, moon):
    shape = f"M{x - 78} 60V-200Q{x - 78} -290 {x} -340Q{x + 78} -290 {x + 78} -200V60Z"
    art.path(shape, art.lin(SILVER), stroke=INK, stroke_width="17", stroke_linejoin="round")
    art.path(shape, art.lin(sky), **inked(2.4))
    with art.clip(f'<path d="{shape}"/>'):
        for number in range(24):
            art.circle(x - 70 + number * 53 % 140, -300 + number * 37 % 300, 1.4, "#fff", opacity=".9")
        if moon:
            art.glow(x + 8, -176, 130, moon, 0.8)
            art.circle(x + 8, -176, 46, art.rad(f"#ffffff 0,{moon} .7,{mix(moon, '#8a5a6a', 0.4)} 1", 0.4, 0.3, 0.75))
        for tower, high in (-50, 70), (-22, 108), (14, 84), (48, 120):
            art.path(f"M{x + tower - 13} 64V{20 - high}L{x + tower} {-4 - high}L{x + tower + 13} {20 - high}V64Z", lit("#1c1648"))
            art.rr(x + tower - 3, 34 - high, 6, 9, 3, "#ffd27a")
        finery.bat(art, x - 30, -120, 0.5)
        finery.bat(art, x + 36, -232, 0.4)
    line(art, f"M{x} -336V60M{x - 78} -200Q{x} -250 {x + 78} -200M{x - 78} -80H{x + 78}", INK, 9)
    line(art, f"M{x} -336V60M{x - 78} -200Q{x} -250 {x + 78} -200M{x - 78} -80H{x + 78}", lit("#c8c0e8"), 5)


def column(art, x, lit):
    art.path(f"M{x - 17} -400H{x + 17}V{FLOOR + 6}H{x - 17}Z", art.lin(f"{lit('#2c2468')} 0,{lit('#e0d8ff')} .35,{lit('#8a7ad8')} .65,{lit('#241c58')} 1", 1, 0), **inked(2.2))
    for y, half in (-396, 28), (FLOOR - 14, 24), (FLOOR, 29):
        art.rr(x - half, y, 2 * half, 15, 4, art.lin(SILVER), **inked(1.8))


def balcony(art, lit):
    art.rr(LEFT - 9, 60, WIDE + 18, 12, 3, art.lin(SILVER), **inked(1.8))
    for x in range(LEFT, RIGHT, 26):
        art.path(f"M{x} 72Q{x + 9} 84 {x + 3} 92L{x + 5} {FLOOR}H{x - 5}L{x - 3} 92Q{x - 9} 84 {x} 72Z", art.lin(f"{lit('#ffffff')} 0,{lit('#a8a0cc')} 1"), stroke=INK, stroke_width="1")


def dancers(art, lit):
    """Couples in the distance."""
    for number, x in enumerate(range(-590, 600, 84)):
        gown = (BLOOD, "#6a50d8", "#d8a82a")[number % 3]
        with art.at(x, 124, 0.62, 4 * (-1) ** number):
            art.path("M8 -66C-2 -50 -6 -20 -26 4H52C34 -20 28 -50 22 -66Z", art.lin(f"{lit(mix(gown, '#ffffff', 0.25))} 0,{lit(gown)} .5,{lit(mix(gown, INK, 0.5))} 1"), **inked(1.8))
            art.path("M-22 4L-18 -64Q-8 -76 2 -64L0 4Z", lit("#241c48"), **inked(1.8))
            for u, hair in (-8, "#241c48"), (16, "#7a3a2a"):
                art.circle(u, -82, 11, lit("#ffd8c0"), **inked(1.6))
                art.path(f"M{u - 11} -83Q{u} -104 {u + 11} -83Q{u} -92 {u - 11} -83Z", lit(hair), **inked(1.2))
            line(art, "M0 -58L16 -58M-16 -56L-30 -70L-20 -84", lit("#ffd8c0"), 5)


def floor(art, lit, moon):
    art.rr(LEFT - 9, FLOOR + 20, WIDE + 18, BOTTOM - FLOOR, 0, lit("#2a2260"))
    rows = [FLOOR + 20, FLOOR + 36, FLOOR + 62, FLOOR + 102, BOTTOM + 14]
    spread = lambda x, y: x * (0.6 + 0.9 * (y - FLOOR) / (BOTTOM - FLOOR))
    for row, (top, foot) in enumerate(zip(rows, rows[1:])):
        for column_ in range(-14, 14):
            if (column_ + row) % 2:
                left, right = column_ * 64, column_ * 64 + 64
                tile = f"M{spread(left, top):.0f} {top}H{spread(right, top):.0f}L{spread(right, foot):.0f} {foot}H{spread(left, foot):.0f}Z"
                art.path(tile, art.lin(f"{lit('#f0e8ff')} 0,{lit('#a898e0')} 1"))
    art.ellipse(-452, 176, 120, 26, moon, opacity=".4")
    line(art, f"M{LEFT} {FLOOR + 20}H{RIGHT}", INK, 3)


def stand(art, x, y, size):
    with art.at(x, y, size):
        art.ellipse(0, 2, 26, 5, INK, opacity=".5")
        art.path("M-3 0V-70H3V0Z", art.lin(SILVER, 1, 0), **inked(1.6))
        art.path("M-20 2L0 -12L20 2Z", art.lin(SILVER), **inked(1.6))
        with art.at(0, -98, 0.66):
            finery.candelabrum(art, 0)


def the_count(art):
    standing(art, 400, 164, 0.6, count.COUNT, count.WELCOMING)


BESIDE = (the_count,)
