"""How the heaps wait, and how they fall apart: the flags wave, sand slides and flies, and a hole is left."""

import math
import random

from builder.atlas import Animation, Layer
from kit.palette import INK
from machines.beach import crab
from machines.beach.bonus import detectors, finds, heaps, props
from machines.parts.moves import hump, smooth, within
from machines.parts.paint import inked, line, turned
from machines.parts.puppet import product
from machines.parts.stage import around, moved, picture

FPS = 30
WAIT, FALL = 150, 27  # frames
FOOT = 26  # of a heap, on which it sinks
HOIST = 1.4, -19  # where a flag's cloth hangs on its pole


def pole(art):
    """Of a flag, its foot in the sand."""
    line(art, "M0 8L2 -28", INK, 5.6)
    line(art, "M0 8L2 -28", "#ffe6b8", 2.6)


def cloth(art):
    """From its pole to the right."""
    art.path("M0 -8Q10 -12 15 -6T29 -4Q24 1 27 7Q19 7 14 4T0 8Z", art.lin("#ff9a94 0,#f23c52 .5,#a81438 1"), **inked(2.2))
    for d in "M9 -3.4l7 6.4", "M16.4 -3.6l-7.4 5.6":
        line(art, d, "#fff4dc", 2.4)


def slide(art):
    """Sand that runs off to the right."""
    heaps.inked_lumps(art, [heaps.Lump(0, 4, 24, 17, 0.25), heaps.Lump(15, 8, 19, 11, 0.2)], random.Random(3))


def puff(art):
    art.circle(0, 0, 24, art.rad("#fffbe8 0,#fff0cc/.8 .4,#ffe6b0/0 1"))


def flag(number):
    """It waves, and is thrown aside."""
    (x, y), side = heaps.HEAPS[number].flag, (-1) ** (number + 1)
    poles, cloths = [], []
    for frame in range(WAIT):
        way = math.tau * (4 * frame / WAIT + number * 0.31)
        poles.append((frame, moved(x, y), 1))
        cloths.append((frame, (0.92 + 0.08 * math.cos(way), 0.16 * math.sin(way), 0, 1, x + HOIST[0], y + HOIST[1]), 1))
    for frame in range(FALL):
        t = within(frame, 2, 20)
        pole = turned(x + side * 34 * t, y - 40 * hump(t, 0, 0.75) + 34 * t * t, side * 130 * t)
        alpha = 1 - within(t, 0.75, 1)
        if alpha > 0:
            poles.append((WAIT + frame, pole, alpha))
            cloths.append((WAIT + frame, product(pole, moved(*HOIST)), alpha))
    return Layer("FlagPole", poles), Layer("FlagCloth", cloths)


def sand(number):
    """It stands, shivers and sinks."""
    frames = [(frame, moved(0, 0), 1) for frame in range(WAIT)]
    for frame in range(12):
        sunk = smooth(within(frame, 2, 12))
        wide, high = 1 + 0.24 * sunk, 1 - 0.82 * sunk
        frames.append((WAIT + frame, (wide, 0, 0, high, 1.6 * math.sin(2.4 * frame), FOOT * (1 - high)), 1 - within(frame, 7, 12)))
    return Layer(f"Heap{number}", frames)


def glint(number):
    """Something is down there."""
    start, place = number * 67 % (WAIT - 16), (number * 31 % 48 - 24, 2 - number * 7 % 16)
    return Layer("SandGlint", [(start + age, moved(*place, hump(age / 16)), None) for age in range(1, 16)])


def sliding(side):
    frames = []
    for frame in range(3, 22):
        t = smooth(within(frame, 3, 15))
        size, flat = 0.5 + 0.5 * t, 1 - 0.5 * within(frame, 12, 22)
        alpha = min(within(frame, 2, 5), 1 - within(frame, 14, 22))
        frames.append((WAIT + frame, (side * size, 0, 0, size * flat, side * (8 + 36 * t), 4 + 20 * t), alpha))
    return Layer("SandSlide", frames)


def drifting(number):
    x, first = 24 * number - 36, WAIT + 3 + number * 5 % 4
    return Layer("SandPuff", [(first + age, moved(x * (1 + age / 18), 14 - age, 0.6 + age / 12), 0.75 * hump((age + 1) / 17)) for age in range(16)])


def flying(target, chance, reach, height):
    """Out of the sand, and down again."""
    x, y, spin, size = chance.uniform(-24, 24), chance.uniform(-14, 12), chance.uniform(-300, 300), chance.uniform(0.7, 1.35)
    way, top = x * reach / 24 + chance.uniform(-12, 12), chance.uniform(0.6, 1) * height
    first, life = WAIT + chance.randrange(1, 6), chance.randrange(14, 21)
    frames = []
    for age in range(life):
        t = age / (life - 1)
        place = x + way * t, y - top * 4 * t * (1 - t) + (FOOT - y) * t * t
        frames.append((first + age, turned(*place, spin * t, size, size), 1 - within(t, 0.8, 1)))
    return Layer(target, frames)


def heap(number):
    """It waits until the program plays it on from "fall"."""
    chance = random.Random(number)
    layers = [*flag(number), sand(number), glint(number), *map(sliding, (-1, 1)), *map(drifting, range(4))]
    layers += [flying(f"Clod{clod % 3}", chance, 76, 60) for clod in range(8)]
    layers += [flying("SandGrain", chance, 90, 84) for _ in range(20)]
    return Animation(f"GameItem{number}", FPS, WAIT + FALL, layers, {"waitEnd": WAIT - 1, "fall": WAIT})


def clod(art, seed):
    heaps.clod(art, 0, 0, 6, random.Random(seed), 1.7)


ANIMATIONS = [
    crab.CRAB.living("Crab", FPS, idle=crab.IDLE, cheer=crab.CHEER, sigh=crab.SIGH),
    *(heap(number) for number in range(len(heaps.HEAPS))),
]


def pictures():
    yield picture("GameItem", (-78, 0, 78, 48), heaps.loose)
    for number in range(len(heaps.HEAPS)):
        yield picture(f"Heap{number}", (-76, -52, 76, 46), lambda art: heaps.heap(art, number))
    yield picture("FlagPole", (-5, -34, 8, 12), pole)
    yield picture("FlagCloth", (-4, -16, 34, 14), cloth)
    yield picture("SandSlide", (-30, -20, 42, 20), slide)
    yield picture("SandPuff", around(24), puff, density=0.5)
    for seed in range(3):
        yield picture(f"Clod{seed}", around(12), lambda art: clod(art, seed))
    yield picture("SandGrain", around(4), lambda art: art.circle(0, 0, 2.6, "#fff0bc", stroke="#94502c", stroke_width="1"))
    yield picture("SandGlint", around(13), lambda art: art.twinkle(0, 0, 12))
    yield picture("GameHole", (-74, -10, 74, 44), finds.hole)
    yield picture("GameHoleEdge", (-66, 4, 66, 48), finds.edge)
    for kind in range(len(finds.TREASURES)):
        yield picture(f"GamePrize{kind}", (-70, -100, 70, 24), lambda art: finds.treasure(art, kind))
    for number, colour in enumerate(detectors.COLOURS):
        yield picture(f"Detector{number}", (-42, -124, 70, 24), lambda art: detectors.detector(art, colour))
    yield picture("DetectorBeep", around(38, 20), detectors.beep)
    yield picture("GameHeading", (-280, -28, 280, 54), props.heading)
    yield picture("GameMeter", (-126, -28, 126, 50), props.meter)
    yield from crab.CRAB.pictures()
