"""The cave of the hoard: over rivers of fire, and in the blue flames of the free spins."""

import random

from kit.palette import INK, mix
from machines.ashtaria2 import dragon, hoard
from machines.parts import drift
from machines.parts.paint import inked, line
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, TOP, plain, sky, standing, vignette

WIDE = RIGHT - LEFT
FLOOR = 118
DRIFT = drift.rising(drift.spark, "#ff8a3a", "#ffc84a")


def embers(art):
    cave(art, plain, ("#fff6b0", "#ffb02a", "#ff5a14"), "#2a0a1c 0,#5c1420 .3,#a82c1c .55,#f0702a .72")
    vignette(art, "#1c0208")


def blue_fire(art):
    """All that glowed red burns blue."""
    cave(art, lambda colour: mix(colour, "#1c3aa8", 0.36), ("#f0ffff", "#5ae0ff", "#2a6cff"), "#0a0a34 0,#14246c .3,#1c50b0 .55,#4ab8f0 .72")
    vignette(art, "#02041c")


def cave(art, lit, lava, air):
    hollow(art, lit, lava, air)
    gold = lambda colour: mix(colour, lit(colour), 0.4)
    hoard.heap(art, -440, 176, 1.05, gold, 1, 0.9)
    hoard.heap(art, 446, 180, 1.05, gold, 2, 0.8)
    treasures(art, gold)
    sparks(art, lava)


def hollow(art, lit, lava, air):
    """The cave without its gold."""
    sky(art, air)
    art.glow(0, 60, 560, lava[1], 0.7, 260)
    for number, (x, wide, top) in enumerate(((-330, 54, TOP), (342, 60, TOP), (-90, 40, TOP), (120, 44, TOP))):
        fall(art, x, wide, top, lava, number)
    ridge(art, lit, 40, 150, "#7a2028", "#3a0c1c", 5)
    lake(art, lava)
    walls(art, lit, lava)
    floor(art, lit, lava)


def fall(art, x, wide, top, lava, seed):
    """Lava that comes down a wall."""
    art.glow(x, 0, wide * 2.6, lava[1], 0.5, 300)
    art.path(f"M{x - wide * 0.3} {top}C{x - wide * 0.4} {top + 90} {x - wide * 0.6} 10 {x - wide * 0.5} 110H{x + wide * 0.5}C{x + wide * 0.6} 10 {x + wide * 0.4} {top + 90} {x + wide * 0.3} {top}Z", art.lin(f"{lava[2]} 0,{lava[1]} .5,{lava[0]} 1"))
    for number in range(9):
        aside, start = wide * (number * 37 % 70 - 35) / 100, top + 60 + number * 53 % 400 + 17 * seed
        line(art, f"M{x + aside * 0.8:.0f} {start}q{aside * 0.2:.0f} 30 {aside * 0.3:.0f} {50 + number * 23 % 40}", lava[0], 3 + number % 3, opacity=".75")


def ridge(art, lit, base, tall, light, dark, seed):
    chance = random.Random(seed)
    path, x = f"M{LEFT - 9} {BOTTOM}V{base}", LEFT - 9
    while x < RIGHT:
        step = chance.uniform(26, 62)
        path += f"l{step / 2:.0f} {-chance.uniform(20, tall * 0.6):.0f}L{x + step:.0f} {base + chance.uniform(-12, 12):.0f}"
        x += step
    art.path(f"{path}V{BOTTOM}Z", art.lin(f"{lit(light)} 0,{lit(dark)} .4"), **inked(1.6))


def lake(art, lava):
    art.rr(LEFT - 9, 78, WIDE + 18, 60, 0, art.lin(f"{lava[0]} 0,{lava[1]} .4,{lava[2]} 1"))
    for number in range(30):
        x, y = LEFT + number * 83 % WIDE, 84 + number * 13 % 36
        line(art, f"M{x} {y}q16 -5 32 0t32 0", lava[0], 2.6, opacity=".8")


def walls(art, lit, lava):
    """Rock at both sides, and teeth of stone that hang from above."""
    rock = f"{lit('#8a3a3a')} 0,{lit('#4a1824')} .45,{lit('#1c0814')} 1"
    chance = random.Random(17)
    x = LEFT - 9
    while x < RIGHT:
        wide = chance.uniform(34, 74)
        far = abs(x + wide / 2) / RIGHT
        tall = 46 + 160 * far**2 * chance.uniform(0.6, 1.1) + chance.uniform(0, 34)
        art.path(f"M{x - 8:.0f} {TOP - 9}H{x + wide + 8:.0f}L{x + wide * 0.56:.0f} {TOP + tall + 30:.0f}L{x + wide * 0.42:.0f} {TOP + tall + 26:.0f}Z", art.lin(rock), **inked(2))
        line(art, f"M{x + wide * 0.3:.0f} {TOP}L{x + wide * 0.44:.0f} {TOP + tall * 0.8:.0f}", lit("#c86a4a"), 3, opacity=".55")
        x += wide * 0.86
    for side in -1, 1:
        edge = f"M{side * 620} {TOP - 9}H{side * 506}Q{side * 548} -300 {side * 520} -250T{side * 536} -170T{side * 506} -90T{side * 530} -10T{side * 498} 70T{side * 500} 150V{BOTTOM}H{side * 620}Z"
        art.path(edge, art.lin(f"{lit('#4a1824')} 0,{lit('#8a3a3a')} .5,{lit('#2a0c18')} 1"), **inked(2.6))
        for x, y, steps in (572, -330, 7), (556, -150, 6), (590, -60, 6):
            vein, chance = f"M{side * x} {y}", random.Random(x)
            for step in range(steps):
                vein += f"l{chance.uniform(-16, 16):.0f} {chance.uniform(16, 34):.0f}"
                if step % 2:
                    vein += f"l{chance.uniform(8, 18):.0f} {chance.uniform(6, 16):.0f}l{chance.uniform(-18, -8):.0f} {chance.uniform(-12, -4):.0f}"
            for colour, width, alpha in (lava[2], 10, ".35"), (lava[2], 4.6, "1"), (lava[0], 1.6, "1"):
                line(art, vein, colour, width, opacity=alpha)


def floor(art, lit, lava):
    """Slabs of cooled stone, with fire between them."""
    art.rr(LEFT - 9, FLOOR, WIDE + 18, BOTTOM - FLOOR + 9, 0, lava[1])
    chance = random.Random(31)
    for row, (top, foot) in enumerate(((FLOOR + 2, FLOOR + 18), (FLOOR + 21, FLOOR + 46), (FLOOR + 50, FLOOR + 90), (FLOOR + 96, BOTTOM + 12))):
        x, step = LEFT - 40 - 23 * row, 52 + 26 * row
        while x < RIGHT + 40:
            wide = step * chance.uniform(0.8, 1.25)
            notch = chance.uniform(3, 9)
            slab = f"M{x + notch:.0f} {top}H{x + wide - notch:.0f}L{x + wide:.0f} {top + (foot - top) * 0.4:.0f}L{x + wide - notch * 0.6:.0f} {foot}H{x + notch * 0.6:.0f}L{x:.0f} {foot - (foot - top) * 0.4:.0f}Z"
            art.path(slab, art.lin(f"{lit('#a8584a')} 0,{lit('#5c2a30')} .3,{lit('#2a101c')} 1"), stroke=INK, stroke_width="1.6", stroke_linejoin="round")
            x += wide + 5 + row * 2


def treasures(art, lit):
    with art.at(-470, 106, 0.9, -10):
        hoard.shield(art, 0)
    with art.at(-384, 88, 0.9, 8):
        hoard.blade(art)
    art.chest(-420, 126, 76, lit("#8a1c3c"), opened=True)
    with art.at(-500, 158, 0.66, -8):
        hoard.goblet(art, 0)
    art.crown(508, 160, 56, turn=12)


def sparks(art, lava):
    chance = random.Random(8)
    for _ in range(90):
        x, y = chance.uniform(LEFT, RIGHT), chance.uniform(-300, 200)
        art.circle(round(x), round(y), round(chance.uniform(1, 2.8), 1), lava[chance.randrange(2)], opacity=round(chance.uniform(0.5, 1), 2))


def the_dragon(art):
    standing(art, 389, 148, 0.54, dragon.DRAGON, dragon.REST)


BESIDE = (the_dragon,)
