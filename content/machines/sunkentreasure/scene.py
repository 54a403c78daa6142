"""The sea bed: where the sun still reaches, and deeper down for the free spins."""

import math
import random

from kit.palette import INK, mix
from machines.parts import drift
from machines.parts.paint import inked, line, shaded
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, plain, sky, standing, vignette
from machines.sunkentreasure import finds, octopus
from machines.sunkentreasure.finds import CORAL, PINK, PURPLE

FLOOR = 112
DRIFT = drift.rising(drift.bubble, "#c0ffff")


def shallows(art):
    sky(art, "#7af0dc 0,#20b8b8 .18,#0c7a90 .42,#0a4a68 .7,#08283e 1")
    rays(art, "#e8fff0", 0.3)
    bed(art, plain)
    shoal(art, -470, -190, 9, "#ffd04a")
    shoal(art, 470, -110, 7, "#ff9ab8")
    vignette(art, "#021c2c")


def depths(art):
    sky(art, "#1c1458 0,#1a0c48 .3,#140838 .6,#0a0420 1")
    rays(art, "#8a7af8", 0.2)
    bed(art, lambda colour: mix(colour, "#1a0c5a", 0.5))
    for x, y, size, colour in (-440, -130, 1.1, "#ff8af0"), (-560, 0, 0.8, "#8af0ff"), (430, -170, 1, "#8affd0"), (552, -60, 1.2, "#ffb07a"), (-380, -270, 0.7, "#c8a0ff"):
        jelly(art, x, y, size, colour)
    chance = random.Random(9)
    for _ in range(90):  # small lights that live down here
        x, y = chance.uniform(LEFT, RIGHT), chance.uniform(-390, 260)
        art.glow(x, y, chance.uniform(4, 9), chance.choice(("#7affea", "#c0a0ff", "#ffb0e0")), 0.9)
    vignette(art, "#04020e")


def rays(art, colour, strength):
    for x, wide, lean in (-420, 90, -150), (-180, 60, -70), (60, 110, 30), (300, 70, 120), (480, 100, 190):
        art.path(f"M{x} -410H{x + wide}L{x + wide * 1.9 + lean} 190H{x - wide * 0.9 + lean}Z", art.lin(f"{colour}/{strength} 0,{colour}/0 1"))


def bed(art, lit):
    for y, height, colour in (20, 66, "#0c6a80"), (62, 50, "#0a5a70"):  # reefs in the distance
        shape = f"M{LEFT} {y}" + "".join(f"Q{LEFT + 60 + i * 120} {y - height * (0.5 + 0.5 * math.sin(i * 2.3 + y)):.0f} {LEFT + 120 + i * 120} {y}" for i in range(11)) + f"V{BOTTOM}H{LEFT}Z"
        art.path(shape, art.lin(f"{lit(colour)} 0,{lit('#08364c')} 1"))
    for x, tall, sway in (-596, 300, 20), (-572, 236, -16), (-352, 210, 14), (352, 190, -14), (584, 300, -20), (600, 220, 12), (-330, 150, -10), (332, 140, 12):
        kelp(art, x, FLOOR + 20, tall, sway, lit)
    with art.at(-430, 76, 1.02, -7):
        finds.hull(art, lit)
    sand(art, lit)
    rock(art, 424, 152, 0.94, lit)
    for x, y, size, turn, colour in (-374, 150, 0.8, 10, CORAL), (-506, 152, 0.8, -18, PINK), (-556, 156, 1.1, -10, PURPLE), (364, 148, 0.72, -12, PINK), (520, 154, 1.2, 8, CORAL), (552, 158, 0.9, 24, PURPLE), (-200, 246, 1.1, -10, PURPLE), (236, 242, 1.2, 14, CORAL), (206, 248, 0.8, -16, PINK):
        finds.branch(art, x, y, size, turn, lit(colour))
    for x, y, size in (-440, 152, 46), (-170, 250, 60), (40, 258, 54):
        coins(art, x, y, size, lit)
    anchor(art, -40, 226, 0.9, lit)
    chance = random.Random(5)
    for x in (-520, -394, 380, 486, 560, -300, 300):
        for number in range(5):
            finds.bubble(art, x + 9 * math.sin(number * 1.7), 40 - number * 74 - chance.uniform(0, 40), chance.uniform(3, 9))


def the_octopus(art):
    standing(art, 392, 138, 0.68, octopus.OCTOPUS, octopus.HUDDLED, shadow=52)


BESIDE = (the_octopus,)


def sand(art, lit):
    crest = f"M{LEFT - 9} {FLOOR + 18}C-480 {FLOOR - 8} -380 {FLOOR + 22} -260 {FLOOR + 20}S60 {FLOOR + 34} 200 {FLOOR + 22}S480 {FLOOR - 2} {RIGHT + 9} {FLOOR + 14}"
    art.path(f"{crest}V{BOTTOM + 9}H{LEFT - 9}Z", art.lin(f"{lit('#fff0b8')} 0,{lit('#d8c08a')} .25,{lit('#4a7a78')} 1"))
    line(art, crest, lit("#fffbe0"), 2.6, opacity=".7")
    for row in range(6):
        for column in range(10):
            x, y = LEFT + column * 130 + row * 57 % 130, FLOOR + 42 + row * 26
            line(art, f"M{x} {y}q18 -7 36 0t36 0", lit("#a89a6a"), 2.2, opacity=".5")


def kelp(art, x, y, tall, sway, lit):
    stem = f"M{x} {y}C{x + sway} {y - tall * 0.3:.0f} {x - sway} {y - tall * 0.7:.0f} {x + sway * 0.6:.0f} {y - tall}"
    line(art, stem, INK, 6.4)
    line(art, stem, lit("#2a9a5a"), 3.8)
    for step in range(1, round(tall / 22)):
        way = step * 22 / tall
        px = x + sway * math.sin(way * math.tau) * 0.42 + sway * 0.2 * way
        with art.at(px, y - tall * way, 1, (58 if step % 2 else -58) + sway):
            art.path("M0 0C-9 -9 -8 -24 0 -34C8 -24 9 -9 0 0Z", art.lin(f"{lit('#b8f07a')} 0,{lit('#2aa060')} 1"), **inked(1.3))


def rock(art, x, y, size, lit):
    with art.at(x, y, size):
        art.path("M-86 4C-84 -18 -66 -22 -52 -34C-30 -46 34 -48 54 -32C72 -24 88 -14 90 4Q0 16 -86 4Z", art.lin(f"{lit('#9ac0c8')} 0,{lit('#4a7a8c')} .5,{lit('#1c3a50')} 1"), **inked(2.4))
        for dx, dy, r in (-54, -12, 6), (-30, -24, 4), (62, -12, 7), (40, -22, 4):
            art.ellipse(dx, dy, r * 1.4, r, lit("#2a5468"), opacity=".6")


def coins(art, x, y, width, lit):
    for dx, dy, r in (-0.6, 0, 9), (0.5, 0, 9), (-0.2, -6, 10), (0.2, 2, 9), (0.75, 5, 8), (-0.85, 5, 8), (0, -12, 9):
        art.coin(x + dx * width * 0.6, y + dy, r)
    art.gem(x + width * 0.3, y - 9, 7, lit("#e8255f"))


def anchor(art, x, y, size, lit):
    shape = "M0 -74V16M-24 -46H24M-44 -14Q-36 22 0 24Q36 22 44 -14"
    with art.at(x, y, size, 24):
        for colour, width in (INK, 17), (lit("#7a9ab0"), 11.5), (lit("#c8e0ec"), 3.4):
            line(art, shape, colour, width)
        art.circle(0, -84, 10, stroke=INK, stroke_width="9")
        art.circle(0, -84, 10, stroke=lit("#7a9ab0"), stroke_width="5")
        for side in -1, 1:
            art.path(f"M{side * 44} -30L{side * 58} -4L{side * 32} -6Z", lit("#7a9ab0"), **inked(2.2))
    finds.branch(art, x - 20, y + 20, 0.5, -20, lit(CORAL))


def shoal(art, x, y, count, colour):
    chance = random.Random(count)
    for _ in range(count):
        with art.at(x + chance.uniform(-90, 90), y + chance.uniform(-50, 50), chance.uniform(0.6, 1), chance.uniform(-8, 8)):
            art.path("M8 0L20 -8V8Z", shaded(art, colour), **inked(1.2))
            art.path("M-14 0Q0 -12 11 0Q0 12 -14 0Z", shaded(art, colour), **inked(1.4))
            art.circle(-7, -1.6, 1.9, INK)


def jelly(art, x, y, size, colour):
    with art.at(x, y, size):
        art.glow(0, 0, 84, colour, 0.7)
        for number in range(7):
            dx = -24 + 8 * number
            line(art, f"M{dx} 4q{8 * (-1) ** number} 22 0 40t0 {34 - abs(dx) * 0.6:.0f}", mix(colour, "#ffffff", 0.3), 2.6, opacity=".7")
        art.path("M-34 6C-36 -34 36 -34 34 6Q26 -2 17 6Q9 -2 0 6Q-9 -2 -17 6Q-26 -2 -34 6Z", art.lin(f"#ffffff/.95 0,{colour}/.85 .6,{colour}/.55 1"), stroke=mix(colour, "#ffffff", 0.5), stroke_width="2.2")
        for dx in -14, 2, 16:
            art.circle(dx, -10, 4, "#fff", opacity=".55")
