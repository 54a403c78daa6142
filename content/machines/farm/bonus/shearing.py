"""What the shears do to a sheep. Its feet stand at 0, 0."""

import math
import random

from builder.atlas import Animation, Layer
from kit.palette import INK, mix
from machines.farm import ewe, harvest
from machines.parts.moves import hump
from machines.parts.paint import inked, line, turned
from machines.parts.stage import around, picture

FPS = 30
SKIN = "#ffc9b4"
SHEAR_FRAMES = 24  # at 15 a second; the program changes the sheep ten before their end
FLYING, SHORN = 74, 28  # frames of the wool: it bursts when the sheep changes
BACK = -60


def stubbly(art, x, y, wide, high, nubs=30):
    """Round, and soft to the touch."""
    points = [(x + wide * math.cos(math.tau * i / nubs), y + high * math.sin(math.tau * i / nubs)) for i in range(nubs)]
    shape = f"M{points[0][0]:.1f} {points[0][1]:.1f}" + "".join(f"A6.4 6.4 0 0 1 {px:.1f} {py:.1f}" for px, py in (*points[1:], points[0])) + "Z"
    art.path(shape, art.lin(f"#fff0e4 0,{SKIN} .4,#ee9f96 .8,#c0707c 1"))
    with art.clip(f'<path d="{shape}"/>'):
        for row in range(4):  # where the shears went
            line(art, f"M{x - wide} {y - high + 12 + row * 15}Q{x} {y - high - 2 + row * 15} {x + wide} {y - high + 14 + row * 15}", "#ffffff", 5, opacity=".3")
        for number in range(90):
            far, turn = (number / 90) ** 0.5 * 0.95, number * 2.4
            dx, dy = x + wide * far * math.cos(turn), y + high * far * math.sin(turn)
            line(art, f"M{dx:.1f} {dy:.1f}q1.6 0.6 1.4 2.8", ("#ffffff", "#fff4ea", "#d8807e")[number % 3], 1.3, opacity=(0.9, 0.7, 0.6)[number % 3])
    art.path(shape, **inked(2.6))


def shorn(art):
    """Light, a little shy, and proud of what was left."""
    art.glow(0, 0, 66, "#12401c", 0.75, 11)
    with art.at(-46, -8, 0.8):
        for dx, dy, r in (-18, 0, 13), (17, 1, 12), (-1, -7, 15):
            ewe.fleece(art, dx, dy, r, r * 0.75, 9)
    for x, colour in (-14, "#33243c"), (26, "#33243c"), (-27, ewe.LEG), (14, ewe.LEG):
        with art.at(x, -36):
            ewe.leg(art, colour)
            ewe.fleece(art, 0, 14, 6.6, 4.6, 7)
    ewe.fleece(art, -47, -68, 9, 8, 7)
    stubbly(art, -2, -57, 43, 29)
    with art.at(-11, -57, 1, -8):
        art.path("M0 15C-9 12 -22 2 -20 -6A7 7 0 0 1 -10 -14A7 7 0 0 1 0 -9A7 7 0 0 1 10 -14A7 7 0 0 1 20 -6C22 2 9 12 0 15Z", art.lin(ewe.WOOL), **inked(2))
        line(art, "M-13 -4q1 -6 6 -4q4 4 -1 6M5 -4q3 -5 7 -1q1 5 -4 4M-3 6q3 -4 6 0", "#d8b8a0", 1.8)
    with art.at(42, -88, 1, 4):
        with art.at(-3, 31):
            ewe.bell(art)
        ewe.head(art)
        with art.at(0, -12):
            ewe.eyes(art)
        for side in -1, 1:
            art.ellipse(side * 12, 3, 5.4, 3.4, "#ff5a78", opacity=".62")
        art.ellipse(0, 16, 11, 8, mix(ewe.FACE, "#ffc8c0", 0.6), **inked(1.4))
        for side in -1, 1:
            art.circle(side * 4, 13, 1.6, INK)
        art.path("M-6 17Q0 25 6 17Z", "#a8243c", **inked(1.4))


def shears(art, frame):
    """They run along the back, and leave."""
    t = frame / SHEAR_FRAMES
    along, away = min(t / 0.56, 1), max(t - 0.6, 0) / 0.4
    with art.at(-44 + 92 * along, -4 - 26 * hump(along) + 5 * math.sin(math.tau * 4 * t) - 40 * away, 0.86 * (1 - away * away), 66 - 200 * away):
        harvest.shears(art, 6 + 17 * abs(math.sin(math.tau * 3 * t)))


def tuft(art, number):
    """Lighter than the fleece that it was."""
    count, r = (7, 6)[number], (9, 6.6)[number]
    points = [(r * math.cos(math.tau * i / count), 0.8 * r * math.sin(math.tau * i / count)) for i in range(count + 1)]
    curl = f"{r * 0.58:.1f}"
    art.path(f"M{points[0][0]:.1f} 0" + "".join(f"A{curl} {curl} 0 0 1 {x:.1f} {y:.1f}" for x, y in points[1:]) + "Z", art.lin(ewe.WOOL), **inked(1.5))
    line(art, "M-4 1q1 -5 5 -4q4 2 1 5", "#e4c8b4", 1.6)


def wool():
    """It trickles under the shears, then all of it flies, and falls."""
    chance, layers = random.Random(5), []
    for number in range(26):
        bursts = number > 8
        start = SHORN + number % 3 if bursts else 2 + 3 * number
        life = chance.randrange(30, 44) if bursts else 18
        side = (-1) ** number
        x = chance.uniform(4, 44) * side if bursts else -44 + 10 * number
        reach = side * chance.uniform(20, 84) if bursts else side * 16
        rise, spin, size = (chance.uniform(30, 84) if bursts else 20), chance.uniform(-260, 260), chance.uniform(0.8, 1.7 if bursts else 1.1)
        ground = chance.uniform(-4, 6)
        height = BACK + chance.uniform(-16, 16)
        frames = []
        for age in range(life):
            way = age / life
            thrown = 1 - (1 - way) ** 2
            y = height + (ground - height) * way * way - rise * 4 * way * (1 - way)
            grown = size * min(1, 0.4 + way * 5)
            frames.append((start + age, turned(x + reach * thrown, y, spin * way, grown, grown), round(min(1, 4 * (1 - way)), 2)))
        layers.append(Layer(f"Tuft{number % 2}", frames))
    return Animation("Wool", FPS, FLYING, layers, {"clipped": 0, "shorn": SHORN})


ANIMATIONS = [ewe.EWE.animation("GameSheep", FPS, ewe.GRAZE), ewe.EWE.living("Ewe", FPS, idle=ewe.GRAZE, cheer=ewe.CHEER, sigh=ewe.SIGH), wool()]


def pictures():
    yield from ewe.EWE.pictures()
    yield picture("GameWinSheep", (-84, -140, 96, 18), shorn)
    yield picture("GameItemFloatIcon", around(30), lambda art: art.coin(0, 0, 26))
    for number in range(2):
        yield picture(f"Tuft{number}", around(17, 15), lambda art: tuft(art, number))
    for frame in range(SHEAR_FRAMES):
        yield picture(f"GameShears_{frame}", (-100, -120, 110, 60), lambda art: shears(art, frame), density=0.8)
