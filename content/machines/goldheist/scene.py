"""The vault: lit for the bank, and under the alarm for the free spins."""

import random

from kit.palette import GOLD, INK, mix
from machines.goldheist import raccoon, vault
from machines.goldheist.vault import DARK_STEEL, STEEL
from machines.parts import drift
from machines.parts.paint import ball, inked, line
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, TOP, plain, standing, vignette

WIDE = RIGHT - LEFT
FLOOR = 108
DRIFT = drift.hovering(drift.star, "#ffe48a")


def open_hours(art):
    strongroom(art, plain, "#fff6d0")
    vignette(art, "#0a1424")


def alarm(art):
    """Red lamps turn, and beams guard the gold."""
    strongroom(art, lambda colour: mix(colour, "#5c0c3c", 0.42), "#ff8a7a")
    for x, y, to_x, to_y in (-600, -260, -300, 160), (-560, 170, -330, -330), (-600, 40, -350, -60), (600, -260, 300, 160), (560, 170, 330, -330), (600, 40, 350, -60):
        for colour, width, alpha in ("#ff2a3a", 13, ".3"), ("#ff4a5a", 4.4, ".9"), ("#ffe0e0", 1.6, "1"):
            line(art, f"M{x} {y}L{to_x} {to_y}", colour, width, opacity=alpha)
    for x in -404, 404:
        art.glow(x, -322, 150, "#ff2a3a", 0.9)
        art.path(f"M{x - 20} -318Q{x - 18} -352 {x} -352T{x + 20} -318Z", art.lin("#ffd0d0 0,#ff3a4a .5,#a80c24 1"), **inked(2.4))
        art.rr(x - 26, -320, 52, 12, 4, art.lin(DARK_STEEL), **inked(2))
    vignette(art, "#24040c")


def strongroom(art, lit, light):
    wall = ",".join(f"{lit(part.split()[0])} {part.split()[1]}" for part in "#dce8f4 0,#a8bcd4 .3,#7890b0 .62,#5a7090 1".split(","))
    art.rr(LEFT, TOP, WIDE, BOTTOM - TOP, 0, art.lin(wall))
    lockers(art, lit)
    for side in -1, 1:
        pillar(art, side * 368, lit)
    art.glow(-474, -70, 220, light, 0.8)
    with art.at(-474, -60):
        art.circle(0, 0, 98, art.lin(STEEL), **inked(3))
        art.circle(0, 0, 86, art.rad(f"#fffbe0 0,#ffd24a .6,{lit('#c8861c')} 1"), **inked(2.4))
        for x, y in (-30, 56), (14, 56), (-8, 32), (36, 32), (14, 8):
            raccoon.ingot(art, x, y, 0.8)
    with art.at(-556, -60), art.group(transform="scale(.36 1)"):
        vault.door(art, 0, 104)
    lamps(art, lit, light)
    floor(art, lit)
    for x, y, rows, size in (452, 150, 4, 0.92), (548, 176, 5, 1.05), (-408, 160, 2, 0.9), (-330, 214, 2, 1), (330, 220, 3, 1):
        bullion(art, x, y, rows, size)


def lockers(art, lit):
    """Deposit boxes from the floor to the ceiling."""
    chance = random.Random(7)
    for row in range(9):
        for column in range(21):
            x, y = LEFT + 4 + column * 57.2, -344 + row * 50
            art.rr(x, y, 53, 46, 4, art.lin(f"{lit('#c0d0e4')} 0,{lit('#8aa0c0')} .5,{lit('#5c7498')} 1"), stroke=lit("#34486a"), stroke_width="1.8")
            art.rr(x + 5, y + 5, 43, 36, 2, stroke=lit("#e4eefa"), stroke_width="1.2", opacity=".6")
            art.rr(x + 15, y + 12, 23, 8, 2, art.lin(GOLD) if chance.random() < 0.9 else INK, stroke=INK, stroke_width=".8")
            art.circle(x + 26.5, y + 31, 4, lit("#2a3a58"), stroke=lit("#e4eefa"), stroke_width="1")


def pillar(art, x, lit):
    art.path(f"M{x - 24} {TOP - 9}H{x + 24}V{FLOOR + 8}H{x - 24}Z", art.lin(f"{lit('#4a5a78')} 0,{lit('#e8f0fc')} .35,{lit('#8a9cb8')} .7,{lit('#34425c')} 1", 1, 0), **inked(2.2))
    for y in range(-380, FLOOR, 46):
        for side in -1, 1:
            ball(art, x + side * 17, y, 3.2, "#dce6f4", 1)
    for y in -300, 70:
        art.rr(x - 30, y, 60, 20, 3, "#ffc83a", **inked(2))
        for step in range(-3, 3):
            with art.clip(f'<rect x="{x - 30}" y="{y}" width="60" height="20" rx="3"/>'):
                art.path(f"M{x + step * 20} {y + 22}l14 -26h10l-14 26Z", "#22222e")


def lamps(art, lit, light):
    art.rr(LEFT - 9, -400, WIDE + 18, 56, 0, art.lin(f"{lit('#34425c')} 0,{lit('#7a8cac')} 1"), **inked(2))
    for x in range(-560, 600, 160):
        art.glow(x, -336, 120, light, 0.8, 90)
        art.rr(x - 44, -352, 88, 15, 7, art.lin(f"#ffffff 0,{light} 1"), **inked(1.8))


def floor(art, lit):
    art.rr(LEFT - 9, FLOOR, WIDE + 18, BOTTOM - FLOOR + 9, 0, art.lin(f"{lit('#e8eef8')} 0,{lit('#a8b4cc')} .2,{lit('#4a5878')} 1"), **inked(2))
    for step in range(-12, 13):
        line(art, f"M{step * 56} {FLOOR}L{step * 128} {BOTTOM + 9}", lit("#5c6c8c"), 2.4, opacity=".7")
    for y in FLOOR + 16, FLOOR + 44, FLOOR + 90, FLOOR + 152:
        line(art, f"M{LEFT} {y}H{RIGHT}", lit("#5c6c8c"), 2.4, opacity=".7")
    art.ellipse(0, 190, 560, 34, "#ffffff", opacity=".18")


def bullion(art, x, y, rows, size):
    art.ellipse(x, y + 16 * size, (rows * 27 + 16) * size, 11 * size, INK, opacity=".4")
    for row in range(rows):
        count = rows - row
        for place in range(count):
            raccoon.ingot(art, x + (place - (count - 1) / 2) * 54 * size - 4, y - row * 29 * size, size)


def sack(art):
    art.ellipse(0, 4, 62, 11, INK, opacity=".5")
    art.path("M-14 -84C-52 -66 -66 -20 -54 2Q0 14 54 2C66 -20 52 -66 14 -84Z", art.lin("#e8d0a0 0,#b8905a .5,#6a4a2a 1"), **inked(2.8))
    art.path("M-14 -84L-28 -108Q-14 -100 0 -108Q14 -100 28 -108L14 -84Z", art.lin("#f0dcb0 0,#a87c48 1"), **inked(2.4))
    line(art, "M-18 -84Q0 -76 18 -84", "#8a2a1c", 7)
    art.coin(0, -34, 22)


def the_sack(art):
    with art.at(-392, 160, 0.7):
        sack(art)


def the_raccoon(art):
    standing(art, 384, 164, 0.7, raccoon.RACCOON, raccoon.JUGGLING, 12)


BESIDE = the_sack, the_raccoon
