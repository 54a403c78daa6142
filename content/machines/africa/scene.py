"""The plain at sunset, and around the fire at night for the free spins."""

import math
import random

from kit.palette import INK, mix
from machines.africa import herd, lion
from machines.parts import drift
from machines.parts.paint import inked, line, shaded
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, plain, sky, standing, stars, vignette
from machines.parts.tracers import tongue

GROUND = 84
SHADOW = "#5a1a24"
DRIFT = drift.rising(drift.spark, "#ffb040", "#ff7a2a")


def sunset(art):
    sky(art, "#6a1c52 0,#c83a3a .2,#ff7a2a .38,#ffc04a .54,#fff0a0 .62")
    sun(art, 400, -20, 104)
    for x, y, size in (-420, -250, 1.3), (180, -330, 1), (520, -250, 1.1), (-160, -350, 0.8), (-560, -150, 1):
        streak(art, x, y, size, "#ffb060")
    land(art, plain, SHADOW)
    vignette(art, "#3a0a18")


def night(art):
    sky(art, "#08082c 0,#1c1458 .28,#4a2070 .48,#a83a5a .62")
    stars(art, 260, 380)
    for number in range(60):  # the milky way
        way = number / 59
        art.glow(-620 + 1240 * way, -180 - 200 * way + 24 * math.sin(number * 2.1), 60, "#b8a0ff", 0.12)
    art.glow(-430, -250, 120, "#fff0c0", 0.8)
    art.path("M-446 -282A40 40 0 1 0 -400 -230A33 33 0 1 1 -446 -282Z", "#fff4c8")
    land(art, lambda colour: mix(colour, "#200c4a", 0.55), "#12061e")
    for side in -1, 1:
        art.glow(side * 430, 130, 170, "#ff8a2a", 0.7, 120)
    fire(art, -424, 146, 0.9)
    chance = random.Random(4)
    for _ in range(46):
        x, y = -424 + chance.uniform(-70, 70), chance.uniform(-210, 90)
        art.circle(x, y, chance.uniform(1, 2.4), "#ffd07a", opacity=chance.uniform(0.4, 1))
    vignette(art, "#06020e")


def sun(art, x, y, r):
    art.glow(x, y, r * 3.4, "#fff0a0", 0.9)
    art.circle(x, y, r, art.lin("#fffde0 0,#fff0a0 .4,#ffb83a 1"))
    for row in range(4):  # it swims in the heat
        art.rr(x - r, y + r * (0.3 + 0.18 * row), 2 * r, 2.5 + 1.6 * row, 2, "#ff9a3a", opacity=".5")


def streak(art, x, y, size, colour):
    with art.at(x, y, size):
        art.path("M-120 6Q-70 -8 -30 -2Q0 -18 40 -8Q80 -14 130 4Q60 12 0 8T-120 6Z", colour, opacity=".55")
        art.path("M-60 16Q0 8 90 18Q20 24 -60 16Z", colour, opacity=".4")


def land(art, lit, shadow):
    """Mountain, plain and trees; `shadow` is the colour of what stands against the light."""
    art.path(f"M{LEFT} 40L-470 -30Q-430 -86 -380 -96L-330 -94Q-280 -84 -240 -30L-120 30H{LEFT}Z", art.lin(f"{lit('#c85a4a')} 0,{lit('#ff9a4a')} 1"))
    art.path("M-412 -76Q-396 -92 -380 -96L-330 -94Q-310 -90 -296 -74L-316 -80L-330 -66L-346 -80L-364 -68L-382 -82L-398 -70Z", lit("#fff0e0"), opacity=".9")
    art.path(f"M{LEFT} 52Q-300 14 0 40T{RIGHT} 36V130H{LEFT}Z", art.lin(f"{lit('#e8782a')} 0,{lit('#b8441c')} 1"))
    far = mix(shadow, "#c84a2a", 0.4)
    for x, size in (-592, 0.5), (-300, 0.42), (300, 0.4), (560, 0.46):
        acacia(art, x, 54, size, far)
    for x, size, side in (-480, 0.5, 1), (-440, 0.4, 1), (508, 0.44, -1):
        walker(art, x, 58, size * side, size, far)
    art.path(f"M{LEFT} {GROUND}Q-320 {GROUND - 24} 0 {GROUND}T{RIGHT} {GROUND - 6}V{BOTTOM}H{LEFT}Z", art.lin(f"{lit('#ffc04a')} 0,{lit('#d87a1c')} .35,{lit('#7a2c10')} 1"))
    acacia(art, -536, 96, 1.34, shadow)
    acacia(art, 574, 94, 1.2, shadow)
    chance = random.Random(2)
    for row in range(9):
        y = GROUND + 10 + row * 25
        for _ in range(36):
            x = chance.uniform(LEFT, RIGHT)
            tall = chance.uniform(9, 15) * (1 + row * 0.14)
            line(art, f"M{x:.0f} {y:.0f}q-2 {-tall * 0.6:.0f} -7 {-tall:.0f}M{x + 4:.0f} {y:.0f}q0 {-tall * 0.7:.0f} 2 {-tall * 1.25:.0f}M{x + 8:.0f} {y:.0f}q3 {-tall * 0.6:.0f} 9 {-tall:.0f}", lit(("#ffe08a", "#c8681c", "#8a3a14")[row % 3]), 2.2, opacity=".6")
    if shadow == SHADOW:
        termites(art, -424, 150, 1, lit)
    for x, y, size, colour in (-250, 248, 1, herd.RED), (-196, 262, 0.8, "#e08a1c"), (226, 256, 0.9, "#c8541c"):
        art.ellipse(x, y + 2, 34 * size, 7 * size, INK, opacity=".3")
        herd.drum(art, x, y, size, lit(colour))
    for x, y, size in (-540, 150, 1), (536, 148, 1.1), (0, 250, 1.2), (-380, 240, 1), (390, 246, 1.1):
        grass(art, x, y, size, lit)


def acacia(art, x, y, size, colour):
    """A flat crown against the sun; its foot stands at x, y."""
    with art.at(x, y, size):
        trunk = "M-9 4C-4 -40 -8 -70 -34 -112L-26 -116C-8 -88 -2 -80 2 -66C8 -90 22 -104 44 -120L50 -114C22 -92 10 -66 12 4Z"
        art.path(trunk, colour)
        for cx, cy, wide, high in (-46, -126, 76, 17), (48, -134, 84, 18), (0, -152, 74, 17), (-92, -112, 34, 9), (104, -120, 36, 9):
            art.ellipse(cx, cy, wide, high, colour)
        for number in range(22):
            way = number / 21 * 2 - 1
            art.circle(way * 118, -134 - 26 * math.cos(way * 1.5) + 4 * math.sin(number * 2.3), 9, colour)


def walker(art, x, y, wide, high, colour):
    """A giraffe, far away."""
    with art.group(transform=f"translate({x} {y}) scale({wide} {high})"):
        art.path("M-34 0L-30 -44C-40 -60 -20 -70 0 -70L18 -76L40 -138L36 -150L50 -152L66 -140L62 -134L50 -136L34 -70L28 -48L32 0H25L18 -42H-8L-16 -42L-22 0Z", colour)
        line(art, "M42 -150V-162M48 -151V-162M-34 -60l-8 24", colour, 3)


def termites(art, x, y, size, lit):
    """A hill of theirs, and a bird on it."""
    with art.at(x, y, size):
        art.ellipse(0, 2, 52, 9, INK, opacity=".3")
        art.path("M-46 2C-40 -30 -34 -40 -26 -70C-24 -92 -10 -96 -6 -74C0 -112 22 -112 20 -66C34 -58 36 -20 48 2Q0 12 -46 2Z", art.lin(f"{lit('#ffb05a')} 0,{lit('#c8602c')} .5,{lit('#6a2410')} 1"), **inked(2.4))
        for dx, dy, r in (-16, -54, 4), (10, -74, 4.4), (16, -34, 5), (-24, -20, 5), (0, -14, 4):
            art.ellipse(dx, dy, r, r * 1.3, lit("#5a1c10"))
        line(art, "M-34 -6q6 -24 10 -34M28 -10q-4 -22 -8 -34", lit("#ffd08a"), 2.6, opacity=".5")
        with art.at(9, -104):
            art.path("M-18 2C-14 -12 6 -16 12 -6C16 4 4 10 -8 8L-26 14Z", shaded(art, lit("#2a9ac8")), **inked(1.8))
            art.circle(12, -10, 7.4, shaded(art, lit("#ff8a4a")), **inked(1.8))
            art.path("M18 -12L29 -9L18 -6Z", INK)
            art.circle(14, -11.5, 1.9, INK)


def grass(art, x, y, size, lit):
    with art.at(x, y, size):
        for turn, tall, colour in (-34, 40, "#c8681c"), (-20, 52, "#e89a2a"), (-6, 60, "#ffc85a"), (8, 56, "#e89a2a"), (22, 48, "#ffc85a"), (36, 38, "#c8681c"):
            with art.at(0, 0, 1, turn):
                art.path(f"M-4 0Q-4 {-tall * 0.6:.0f} 0 {-tall}Q4 {-tall * 0.6:.0f} 4 0Z", lit(colour), **inked(1.2))


def fire(art, x, y, size):
    with art.at(x, y, size):
        art.glow(0, -30, 130, "#ffb03a", 0.9)
        for turn in -62, 62, -80, 80:
            with art.at(0, -4, 1, turn):
                art.rr(-8, -42, 16, 74, 6, art.lin("#6a3a1c 0,#c87a3a .4,#4a2010 1", 1, 0), **inked(2.2))
        flames(art)
        for dx in -50, -34, -14, 10, 32, 50:
            art.ellipse(dx, 8 - abs(dx) * 0.1, 12, 8, art.lin("#b8a8a8 0,#5a4a54 1"), **inked(1.8))


def flames(art):
    for shift, wide, tall, colour in (-17, 30, 74, "#ff4a14"), (17, 30, 82, "#ff5a14"), (0, 46, 116, "#ff7a1a"), (-8, 28, 74, "#ffa82a"), (9, 24, 66, "#ffc83a"), (0, 15, 44, "#fffbd0"):
        tongue(art, shift, 0, wide, tall, colour, shift * 0.3)


def the_lion(art):
    with art.group(transform="scale(-1 1)"):
        standing(art, -393, 144, 0.95, lion.LION, lion.IDLE, 96)


BESIDE = (the_lion,)
