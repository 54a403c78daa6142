"""The leaves that sweep over the screen. The program holds them at COVERED, and sends them on from PARTING."""

import math
import random

from builder.atlas import Animation, Layer
from machines.parts.moves import smooth, within
from machines.parts.stage import around, picture

COVERED, PARTING, GONE = 40, 56, 84  # frames
ENLARGED = 2.6  # by the program
GREENS = "#14703c", "#1f8c44", "#35a848", "#62c24c"
HALF_WIDTH, HALF_HEIGHT = 760, 460  # of the widest and the tallest screen


def pictures():
    for number, green in enumerate(GREENS):
        yield picture(f"Leaf{number}", around(105, 160), lambda art: art.leaf(0, 130, 245, 0, green, 0.95), density=1)
    yield picture("LeafBlossom", around(60), lambda art: art.icon("hibiscus", 0, 0, 104), density=1)
    yield picture("LeafShade", around(8), lambda art: art.rr(-9, -9, 18, 18, 0, "#06301c"), trim=False)


def placed(x, y, turn=0.0, size=1.0):
    cos, sin = (size * f(math.radians(turn)) / ENLARGED for f in (math.cos, math.sin))
    return cos, sin, -sin, cos, x / ENLARGED, y / ENLARGED


def blown(name, x, y, chance):
    """It whirls in from its own side, the outer ones first, and leaves the same way."""
    side, inward = math.copysign(1, x), 1 - abs(x) / HALF_WIDTH
    turn, size = -side * chance.uniform(50, 130), chance.uniform(1, 1.35)
    first, spin, lift = 14 * inward + chance.uniform(0, 4), chance.uniform(-140, 140), chance.uniform(-260, 120)
    leaving = PARTING + 9 * (1 - inward)
    frames = []
    for frame in range(GONE):
        away = (1 - within(frame, first, first + 22)) ** 2 + within(frame, leaving, leaving + 18) ** 2
        if away < 1:
            reach = side * (HALF_WIDTH + 240) - x
            frames.append((frame, placed(x + reach * away, y + lift * away, turn + spin * away, size), None))
    return Layer(name, frames)


def animation():
    chance = random.Random(3)
    spots = [
        (x + chance.uniform(-40, 40), y + chance.uniform(-35, 35))
        for x in range(-675, 676, 150)
        for y in range(-400, HALF_HEIGHT, 135)
    ]
    chance.shuffle(spots)
    leaves = [blown(f"Leaf{len(GREENS) * n // len(spots)}", *spot, chance) for n, spot in enumerate(spots)]
    blossoms = [blown("LeafBlossom", *spot, chance) for spot in spots[:12]]
    dark = {frame: smooth(within(frame, 18, 36)) - smooth(within(frame, PARTING, PARTING + 9)) for frame in range(GONE)}
    shade = Layer("LeafShade", [(n, placed(0, 0, size=HALF_WIDTH / 7), alpha) for n, alpha in dark.items() if alpha > 0])
    return Animation("Leaves", 30, GONE + 1, [shade, *leaves, *blossoms])


ANIMATIONS = [animation()]
