"""The ruins in the fog, and at the hour of the lights for the free spins."""

import random

from kit.palette import INK, mix
from machines.parts import drift
from machines.parts.paint import inked, line
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, plain, sky, standing, stars, vignette
from machines.vodivivavoziz import bones, relics
from machines.vodivivavoziz.bones import ACID

WIDE = RIGHT - LEFT
DRIFT = drift.hovering(drift.spark, "#8affc0", "#b08aff")


def fog(art):
    ruins(art, plain, "#16242e 0,#2c4450 .25,#5c7c7c .5,#a8c8a0 .66", "#d8f8b8", ACID)
    vignette(art, "#060e14")


def lights(art):
    """The fog turns violet, and everywhere dance little flames."""
    ruins(art, lambda colour: mix(colour, "#5a2a98", 0.42), "#140a30 0,#341a6c .25,#6a3aa8 .5,#c88ae0 .66", "#f0c8ff", "#7affe0")
    chance = random.Random(4)
    for number in range(26):
        x, y, r = chance.uniform(LEFT, RIGHT), chance.uniform(-110, 200), chance.uniform(5, 10)
        art.glow(x, y, 4 * r, ("#7affe0", ACID)[number % 2], 0.8)
        art.path(f"M{x:.0f} {y + r:.0f}q{-r:.0f} 0 {-r * 0.8:.0f} {-r:.0f}q{r * 0.2:.0f} {-r * 0.8:.0f} {r * 0.9:.0f} {-r * 1.8:.0f}q0 {r:.0f} {r * 0.7:.0f} {r * 1.5:.0f}q{r * 0.2:.0f} {r * 1.3:.0f} {-r * 0.8:.0f} {r * 1.3:.0f}Z", "#f0fff8")
    vignette(art, "#0a041c")


def ruins(art, lit, air, moon, light):
    sky(art, air)
    stars(art, 60, 160)
    art.glow(-404, -196, 190, moon, 0.85)
    art.circle(-404, -196, 54, art.rad(f"#ffffff 0,{moon} .7,{mix(moon, '#5a7a6a', 0.4)} 1", 0.42, 0.38, 0.7))
    for x, y, r in (-420, -208, 11), (-386, -176, 15), (-396, -222, 7):
        art.circle(x, y, r, mix(moon, "#5a7a6a", 0.4), opacity=".5")
    castle(art, 420, 70, 1.1, lit, light)
    castle(art, -520, 84, 0.78, lit, light)
    mist(art, 20, moon, 1, 0.5)
    hill(art, 74, "#4c6a68", "#22383c", lit, 3)
    for x, size, side in (-548, 1.15, 1), (552, 1.2, -1), (-300, 0.5, -1), (300, 0.5, 1):
        tree(art, x, 148, size, side, lit)
    mist(art, 96, moon, 2, 0.55)
    hill(art, 128, "#5a7a4a", "#1c3028", lit, 9)
    wall(art, lit)
    for x, y, size, kind in (-458, 160, 0.8, 1), (-420, 172, 0.95, 0), (488, 178, 0.95, 2), (-560, 210, 1.2, 2), (566, 214, 1.2, 1), (-250, 220, 1, 0), (-60, 236, 1.1, 2), (150, 226, 1, 1), (300, 240, 1.1, 0):
        relics.grave(art, x, y, size, kind, lit)
    with art.at(-386, 148, 0.56):
        relics.lantern(art, 0)
    with art.at(-414, 78, 0.5):
        relics.raven(art, 0)
    for x, y, size in (-250, -250, 0.9), (-320, -150, 0.6), (330, -290, 1), (430, -240, 0.7), (510, -150, 0.9):
        bones.bat(art, x, y, size, lit("#14202a"))
    mist(art, 190, moon, 3, 0.4)


def the_skeleton(art):
    standing(art, 405, 164, 0.6, bones.BONES_MAN, bones.IDLE, 52)


BESIDE = (the_skeleton,)


def castle(art, x, y, size, lit, light):
    """What is left of one."""
    with art.at(x, y, size):
        stone = f"{lit('#7a929a')} 0,{lit('#465c68')} .5,{lit('#2c3e4a')} 1"
        art.path("M-130 40V-70L-112 -82V-66H-96V-84H-80V-58L-40 -40V-170L-30 -190L-18 -176V-160H-4V-182H12V-160H26V-200L40 -186V-60L70 -84V-66H86V-88L104 -70V-20L130 -10V40Z", art.lin(stone), **inked(2.2))
        for wx, wy, w, h in (-6, -134, 18, 34), (-100, -42, 16, 28), (74, -40, 18, 30), (-8, -74, 20, 34):
            art.glow(wx + w / 2, wy + h / 2, 34, light, 0.7)
            art.path(f"M{wx} {wy + h}V{wy + w / 2}A{w / 2} {w / 2} 0 0 1 {wx + w} {wy + w / 2}V{wy + h}Z", art.lin(f"#ffffff 0,{light} 1"), **inked(1.8))
        for bx, by in (-120, 0), (-70, -20), (-28, -100), (16, -40), (50, 0), (100, 10), (-30, -20), (18, -150):
            line(art, f"M{bx} {by}h16M{bx + 8} {by + 9}h14", lit("#2c3e4a"), 2.2, opacity=".8")


def hill(art, y, light, dark, lit, seed):
    chance = random.Random(seed)
    path = f"M{LEFT - 9} {BOTTOM + 9}V{y}"
    for step in range(8):
        path += f"q{WIDE / 16:.0f} {chance.uniform(-26, 18):.0f} {WIDE / 8 + 3:.0f} {chance.uniform(-8, 8):.0f}"
    art.path(f"{path}V{BOTTOM + 9}Z", art.lin(f"{lit(light)} 0,{lit(dark)} .6"), **inked(1.6))
    for number in range(46):
        x = LEFT + number * 61 % WIDE
        line(art, f"M{x} {y + 22 + number * 29 % 120}q-3 -8 -7 -12M{x + 3} {y + 22 + number * 29 % 120}q1 -9 5 -14", lit("#8ab04a"), 2.4, opacity=".8")


def mist(art, y, colour, seed, strength):
    chance = random.Random(seed)
    for _ in range(15):
        art.glow(round(chance.uniform(LEFT, RIGHT)), round(y + chance.uniform(-24, 24)), round(chance.uniform(120, 260)), mix(colour, "#ffffff", 0.3), strength, round(chance.uniform(16, 38)))


def tree(art, x, y, size, side, lit):
    """Dead for a hundred years."""
    bark = lit("#2c2a38")
    with art.group(transform=f"translate({x} {y}) scale({side * size:g} {size:g})"):
        art.path("M-30 70C-14 40 -16 -20 -22 -70C-26 -110 -10 -150 -4 -190L6 -188C4 -150 10 -120 10 -80C12 -30 14 40 34 70Z", art.lin(f"{lit('#5c5668')} 0,{bark} 1", 1, 0), **inked(2.4))
        for branch, width in (
            ("M2 -110C30 -130 46 -130 74 -172M44 -134Q66 -132 84 -140M60 -150Q62 -170 56 -186", 9),
            ("M0 -150C-26 -170 -40 -176 -56 -210M-30 -172Q-50 -170 -64 -176", 7),
            ("M6 -66C30 -74 44 -66 66 -86M44 -73Q56 -66 70 -66", 7),
            ("M0 -186Q4 -206 -6 -226M2 -186Q14 -204 22 -222", 6),
        ):
            line(art, branch, INK, width + 4)
            line(art, branch, bark, width)
        art.path("M-8 -46C-14 -60 6 -66 6 -50C6 -36 -4 -34 -8 -46Z", "#0c0c14", **inked(1.6))


def wall(art, lit):
    """Broken, at both sides of the reels."""
    stone = f"{lit('#94a8b0')} 0,{lit('#5a6c7a')} .5,{lit('#32424e')} 1"
    for side in -1, 1:
        for row in range(3):
            y, reach = 150 - 22 * row, 600 - row * 16
            for column in range(7 - 2 * row):
                x = side * (reach - 12 - column * 40 + (row % 2) * 12)
                art.rr(min(x, x - side * 38), y - 22, 38, 21, 4, art.lin(stone), **inked(1.8))
        art.path(f"M{side * 620} 156H{side * 330}Q{side * 360} 142 {side * 390} 152T{side * 470} 150T{side * 540} 150T{side * 620} 148Z", lit("#6a8a44"), **inked(1.4))
