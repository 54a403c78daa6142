"""The valley in the crater: in its morning mist, and on the night when the mountain speaks for the free spins."""

import math
import random

from kit.palette import INK, mix
from machines.dino import hatchlings
from machines.dino.rex import IDLE, REX
from machines.parts import drift
from machines.parts.paint import inked, line
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, plain, sky, standing, stars, vignette

LAVA = "#fffbc0 0,#ffd03a .3,#ff7a1a .65,#d82a0c 1"
LIGHTS = drift.Lights("#ff8a2a", 96, 1, ((440, -146), (-446, -194)))
DRIFT = drift.rising(drift.spark, "#ff9a3a", "#ffd84a")


def morning(art):
    sky(art, "#0c6a6e 0,#2aa488 .2,#9ad87a .38,#f4f4a0 .5")
    art.glow(60, -60, 420, "#fffbd0", 0.8, 200)
    valley(art, plain)
    vignette(art, "#0a3016")


def night(art):
    sky(art, "#180a34 0,#4a1450 .18,#b02a44 .36,#ff7a2a .52")
    stars(art, 90, 160)
    art.glow(-440, -190, 330, "#ff8a2a", 0.9)
    art.glow(470, -110, 240, "#ff6a1a", 0.8)
    valley(art, lambda colour: mix(colour, "#4a0c3a", 0.45), erupting=True)
    chance = random.Random(4)
    for _ in range(80):
        art.circle(chance.uniform(LEFT, RIGHT), chance.uniform(-380, 160), chance.uniform(1, 2.6), "#ffc04a", opacity=round(chance.uniform(0.4, 1), 2))
    vignette(art, "#1c0420")


def volcano(art, x, y, size, lit, erupting=False, smoke=True):
    """Its foot stands at x, y, and it is 230 high."""
    with art.at(x, y, size):
        if smoke and not erupting:
            for dx, dy, r in (0, -246, 34), (14, -276, 46), (44, -304, 58), (92, -322, 66), (150, -330, 60), (204, -326, 44):
                art.glow(dx, dy, r, "#fff4dc", 0.85)
        if erupting:
            art.glow(0, -240, 130, "#ffb02a", 1)
            for dx, height in (-34, 90), (36, 100), (-14, 150), (12, 170):
                art.path(f"M-14 -222Q{dx * 0.4:g} {-240 - height} {dx * 2.4:g} {-226 - height * 0.62:g}Q{dx * 0.9:g} {-226 - height * 0.5:g} 14 -222Z", art.lin(LAVA, 0, 0, 0, 1), opacity=".95")
        slope = "M-200 0C-130 -50 -80 -140 -46 -224Q-24 -212 0 -218T46 -224C80 -140 130 -50 200 0Z"
        art.path(slope, art.lin(f"{lit('#e08a4a')} 0,{lit('#a84a24')} .4,{lit('#6a3a28')} 1"), **inked(1.6))
        art.path("M46 -224C80 -140 130 -50 200 0H60C50 -80 40 -140 10 -218Z", INK, opacity=".2")
        art.ellipse(0, -221, 46, 8, art.lin("#fff2a0 0,#ff8a1a 1"), **inked(1.4))
        for d in "M-20 -218C-30 -170 -64 -150 -62 -100C-62 -70 -90 -60 -92 -30L-78 -30C-74 -56 -46 -66 -44 -98C-42 -140 -8 -160 -4 -216Z", "M14 -218C12 -170 44 -150 40 -110C38 -84 66 -70 70 -44L82 -46C82 -76 58 -88 60 -112C62 -150 36 -170 32 -220Z":
            art.path(d, art.lin(LAVA), stroke="#6a1408", stroke_width="1.4")


def frond(art, x, y, length, turn, colour, mirrored=False):
    """A fern leaf that grows upwards from x, y and bends to the right."""
    leaflets = ""
    for step in range(12):
        t = step / 11
        px, py, wide = 34 * t * t, -100 * t, 30 * math.sin(math.pi * (0.12 + 0.83 * t))
        for side in -1, 1:
            leaflets += f"M{px:.0f} {py:.0f}q{side * wide * 0.5:.1f} -7 {side * wide:.1f} 9q{-side * wide * 0.6:.1f} 2 {-side * wide:.1f} -3Z"
    shape = f"translate({x:.1f} {y:.1f}) rotate({turn:.1f}) scale({(-1 if mirrored else 1) * length / 100:.3f} {length / 100:.3f})"
    with art.group(transform=shape):
        art.path(leaflets, art.lin(f"{mix(colour, '#f4ff8a', 0.55)} 0,{colour} .5,{mix(colour, '#062a1c', 0.5)} 1"), stroke="#0c3f1a", stroke_width=".9", stroke_linejoin="round")
        line(art, "M0 0Q4 -60 34 -102", "#0c3f1a", 2)


def tree_fern(art, side, lit):
    x = side * 546
    trunk = f"M{x} 230C{x - side * 8} 60 {x + side * 6} -70 {x + side * 20} -196L{x + side * 40} -198C{x + side * 34} -70 {x + side * 30} 60 {x + side * 44} 230Z"
    art.path(trunk, art.lin(f"{lit('#a8683a')} 0,{lit('#5c2e18')} 1"), **inked(2))
    with art.clip(f'<path d="{trunk}"/>'):
        for row in range(22):
            y = 220 - row * 20
            line(art, f"M{x - 60} {y}" + "q8 12 16 0" * 12, lit("#3a1a10"), 2.2, opacity=".6")
    top = x + side * 30, -196
    for number, turn in enumerate((104, 82, 60, 36, 12)):
        for way in 1, -1:
            frond(art, *top, 136 - 12 * (number % 2), way * turn, lit(("#3a9a34", "#5cb838", "#8ad840")[number % 3]), way < 0)


def canopy(art, y, wide, tall, colours, seed):
    """The tops of the jungle."""
    chance, x, shape = random.Random(seed), LEFT - 20, f"M{LEFT - 20} {BOTTOM}V{y}"
    while x < RIGHT + 20:
        step = wide * chance.uniform(0.6, 1.3)
        shape += f"q{step / 2:.0f} {-tall * chance.uniform(0.8, 1.8):.0f} {step:.0f} {chance.choice((-4, 0, 4))}"
        x += step
    art.path(f"{shape}V{BOTTOM}Z", art.lin(colours), stroke="#0c2f1a", stroke_width="1", stroke_opacity=".5")


def grazer(art, x, y, size, colour, mirrored=False):
    """A long-neck, far away."""
    body = (
        "M-66 -121C-58 -131 -43 -128 -39 -114C-34 -90 -26 -70 -4 -67C26 -72 52 -60 62 -40C78 -26 96 -24 116 -16C94 -8 72 -12 62 -18"
        "L60 4H44L42 -20C26 -14 10 -14 -2 -20L-4 4H-20L-22 -30C-40 -50 -48 -80 -54 -104C-58 -102 -72 -104 -75 -111Q-73 -118 -66 -121Z"
    )
    with art.group(transform=f"translate({x} {y}) scale({-size if mirrored else size} {size})"):
        art.path(body, art.lin(f"{mix(colour, '#ffffff', 0.4)} 0,{colour} .5,{mix(colour, '#0c3a3a', 0.4)} 1"), **inked(2))
        for dx, dy, r in (10, -56, 5), (26, -52, 6), (42, -42, 5), (-14, -54, 4):
            art.circle(dx, dy, r, mix(colour, "#0c3a5a", 0.35), opacity=".7")
        art.circle(-58, -118, 2.6, INK)
        line(art, "M-73 -111Q-66 -106 -60 -108", INK, 1.6)


def glider(art, x, y, size, colour):
    with art.at(x, y, size):
        art.path("M-50 -14Q-26 -22 -6 -4L0 -12L6 -4Q26 -22 50 -14Q26 -6 10 8L0 22L-10 8Q-26 -6 -50 -14Z", colour, **inked(1.6))
        art.path("M-3 -12L14 -26L4 -8Z", colour, **inked(1.2))


def nest(art, x, y, size, kinds=(1, None, 3)):
    """None is an egg that is still closed."""
    with art.at(x, y, size):
        art.ellipse(0, 40, 104, 15, INK, opacity=".35")
        for place, kind in enumerate(kinds):
            with art.at((place - 1) * 56, -8 * (place == 1), 0.94, (place - 1) * 9):
                hatchlings.egg(art) if kind is None else hatchlings.hatched(art, kind)
        chance = random.Random(5)
        art.path("M-106 20Q0 44 106 20Q98 52 56 54H-56Q-98 52 -106 20Z", art.lin("#e8b858 0,#9a5a20 1"), **inked(2))
        for _ in range(46):
            way = chance.uniform(-1, 1)
            dx, dy = way * 94, 36 - 9 * way * way + chance.uniform(-5, 10)
            line(art, f"M{dx:.0f} {dy:.0f}l{chance.uniform(-24, 24):.0f} {chance.uniform(-7, 7):.0f}", chance.choice(("#fff0a8", "#f0c060", "#8a4a18")), 3)


def valley(art, lit, erupting=False):
    volcano(art, 440, 44, 0.8, lit, erupting)
    volcano(art, -446, 56, 1.06, lit, erupting)
    canopy(art, 10, 70, 26, f"{lit('#a8d87a')} 0,{lit('#5ca85c')} .3", 3)
    glider(art, 398, -236, 0.5, lit("#8a5ac8"))
    grazer(art, 452, 74, 0.85, lit("#5aa8c8"))
    grazer(art, -420, 66, 0.62, lit("#6ab0b8"), mirrored=True)
    canopy(art, 62, 90, 34, f"{lit('#8ad04a')} 0,{lit('#2f8a3a')} .3", 5)
    canopy(art, 112, 120, 30, f"{lit('#5cb83a')} 0,{lit('#1c6a34')} .3", 8)
    for side in -1, 1:
        tree_fern(art, side, lit)
    ground = f"M{LEFT - 9} 160C-460 140 -330 168 -180 176S200 176 330 164S520 142 {RIGHT + 9} 158V{BOTTOM + 9}H{LEFT - 9}Z"
    art.path(ground, art.lin(f"{lit('#d8a050')} 0,{lit('#8a4a20')} .5,{lit('#4a2010')} 1"), **inked(1.6))
    for i in range(60):
        x = LEFT + i * 83 % (RIGHT - LEFT)
        line(art, f"M{x} {184 + i * 7 % 12}q-1 -8 -5 -13m7 13q0 -10 2 -16m2 16q2 -8 7 -12", lit("#6ac83a"), 3)
    for side in -1, 1:
        for number, turn in enumerate((-58, -26, 4, 34)):
            frond(art, side * 598, 268, 150 - number % 2 * 26, side * turn, lit(("#4ab034", "#86d83c")[number % 2]), side < 0)


def the_king(art):
    standing(art, 371, 158, 0.9, REX, IDLE, 62)


def the_hatchlings(art):
    nest(art, -413, 124, 0.56)


BESIDE = the_hatchlings, the_king
