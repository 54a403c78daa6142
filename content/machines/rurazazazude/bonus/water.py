"""The water of the pool with the light that its waves gather, floating ropes, and what ducks stir up.

The program lays pieces of water and of rope side by side, each a film of its own.
"""

import math
import random
from functools import partial

from builder.atlas import Animation, Layer
from kit.palette import INK, mix
from machines.parts.moves import hump
from machines.parts.paint import inked, line
from machines.parts.stage import around, moved, picture
from machines.rurazazazude.deck import RED, YELLOW

FPS = 30
LENGTH, LANE = 638, 77
DEPTH = 5 * LANE
PIECE = LENGTH / 3  # of the pool and of a rope: it fits its own edges
NET = PIECE, DEPTH / 2  # of light, which repeats
SLANT = 0.62  # the water is seen from the side as much as from above
COLUMNS, ROWS = 5, 7  # of its cells
RIPPLES = 36  # frames


def cell(seed, others):
    """The corners of what is nearer to the seed than to any other."""
    x, y = seed
    corners = [(x - 300, y - 300), (x + 300, y - 300), (x + 300, y + 300), (x - 300, y + 300)]
    for u, v in others:
        side = lambda corner: (corner[0] - (x + u) / 2) * (u - x) + (corner[1] - (y + v) / 2) * (v - y)
        kept = []
        for start, end in zip(corners, corners[1:] + corners[:1]):
            a, b = side(start), side(end)
            if a <= 0:
                kept.append(start)
            if a * b < 0:
                kept.append(tuple(p + (q - p) * a / (a - b) for p, q in zip(start, end)))
        corners = kept
    return corners


def bright_net(time, seed, line):
    """Light between round cells, which drift. It fits its own edges, and time 1 is time 0."""
    chance, (wide, high) = random.Random(seed), (NET[0], NET[1] / SLANT)
    seeds = []
    for row in range(ROWS):
        for column in range(COLUMNS):
            reach, turn = chance.uniform(5, 10), math.tau * (chance.random() + chance.choice((-1, 1)) * time)
            x = (column + row % 2 / 2 + chance.uniform(-0.3, 0.3)) * wide / COLUMNS
            y = (row + chance.uniform(-0.3, 0.3)) * high / ROWS
            seeds.append((x + reach * math.cos(turn), y + reach * math.sin(turn)))
    around = [(x + a * wide, y + b * high) for x, y in seeds for a in (-1, 0, 1) for b in (-1, 0, 1)]
    holes = ""
    for seed in around:
        if not (-70 < seed[0] < wide + 70 and -70 < seed[1] < high + 70):
            continue
        corners = cell(seed, sorted(around, key=lambda other: math.dist(seed, other))[1:16])
        middle = [sum(values) / len(corners) for values in zip(*corners)]
        corners = [tuple(m + (c - m) * (1 - line) for c, m in zip(corner, middle)) for corner in corners]
        points = [tuple((p + q) / 2 for p, q in zip(a, b)) for a, b in zip(corners, corners[1:] + corners[:1])]
        holes += f"M{points[-1][0]:.1f} {points[-1][1] * SLANT:.1f}"
        holes += "".join(f"Q{c[0]:.1f} {c[1] * SLANT:.1f} {p[0]:.1f} {p[1] * SLANT:.1f}" for c, p in zip(corners, points)) + "Z"
    return holes


def water(art, number):
    """All that is seen in a third of the pool. 0, 0 is its upper left corner."""
    art.rr(0, 0, PIECE, DEPTH, 0, art.lin("#7aeaff 0,#3cc0f4 .35,#1c9aea .7,#1478d0 1"))
    for lane in range(5):  # the line on the floor, as the waves bend it
        y = LANE * (lane + 0.5) + 14
        bend = lambda x: y + 2.4 * math.sin(math.tau * (x / PIECE * 2 + lane / 3 + number / RIPPLES))
        floor = "M" + " ".join(f"{x} {bend(x):.1f}" for x in range(-7, round(PIECE) + 15, 7))
        art.path(floor, stroke="#0c4ca8", stroke_width="9", opacity=".22", stroke_linejoin="round")
    w, h = NET
    for seed, thick, strength in (3, 0.02, 0.16), (8, 0.028, 0.32):  # on the floor, and on the waves
        holes = bright_net(number / RIPPLES, seed, thick)
        for y in 0, h:
            with art.at(0, y), art.clip(f'<rect x="0" y="0" width="{w}" height="{h}"/>'):
                art.path(f"M-100 -100H{w + 100:g}V{h + 100:g}H-100Z" + holes, "#f0ffff", fill_rule="evenodd", opacity=strength)
    art.rr(0, 0, PIECE, 22, 0, art.lin("#0a3a8c/.5 0,#0a3a8c/0 1"))  # in the shade of the far edge


def glint(art):
    """The sun on a small wave."""
    art.path("M-22 0Q-10 -5 0 -4Q12 -5 22 0Q10 2.4 0 2.6Q-12 2.4 -22 0Z", "#ffffff")
    art.glow(0, -1, 24, "#ffffff", 0.5, 9)


def shine(art):
    """A breath of wind, far larger than a duck."""
    art.glow(0, 0, 130, "#ffffff", 0.55, 60)


FLOATS = 8  # on a piece of rope
WAVES = 12  # frames
CORKS = RED, "#ffffff", YELLOW, "#ffffff"


def cork(art, x, y, colour, turn):
    """A float on the rope, with its foot in the water."""
    with art.at(x, y, 0.86, turn):
        art.ellipse(1, 7.4, 11, 3, "#0a3a8c", opacity=".35")
        art.rr(-8, -6.5, 16, 13, 5.4, art.lin(f"{mix(colour, '#ffffff', 0.75)} 0,{colour} .45,{mix(colour, '#2a0a54', 0.42)} 1"), **inked(1.6))
        line(art, "M-4.4 -3.6H3", "#ffffff", 2, opacity=".85")
        line(art, "M-8.6 6.4Q0 9.6 8.6 6.4", "#ffffff", 1.5, opacity=".8")


def rope(art, number):
    """0, 0 is its left end."""
    wave = lambda x: 1.9 * math.sin(math.tau * (x / PIECE * 2 - number / WAVES))
    points = " ".join(f"{x} {wave(x):.2f}" for x in range(-4, round(PIECE) + 9, 4))
    line(art, "M" + points, INK, 4)
    line(art, "M" + points, "#ffe9a0", 1.9)
    for step in range(FLOATS):
        x = PIECE * (step + 0.5) / FLOATS
        cork(art, x, wave(x) - 0.6, CORKS[step // 2], 1.8 * (wave(x + 9) - wave(x - 9)))


# What ducks stir up. They swim to the right, and their water line is at 0, 0.
WAKES = 8  # frames


def wake(art, number):
    """Foam that spreads behind a breast, with spray over it."""
    t = number / WAKES
    for side, tone in (-1, 0.75), (1, 1):  # the arms of the bow wave
        crest = lambda way: (24 - 92 * way, side * (3 + 11 * way**0.8) + 1.5 * way * math.sin(math.tau * (2 * way + t)))
        steps = [step / 12 for step in range(13)]
        outer = [crest(way) for way in steps]
        inner = [(x, y - side * 5 * math.sin(math.pi * way**0.7)) for way, (x, y) in reversed(list(zip(steps, outer)))]
        shape = "M" + "L".join(f"{x:.1f} {y:.1f}" for x, y in outer + inner) + "Z"
        art.path(shape, art.lin(f"#ffffff/0 0,#ffffff/{0.9 * tone:g} .7", 1, 0))
    chance = random.Random(3)
    for _ in range(18):  # churned by the feet
        way, drift = (chance.random() + t) % 1, chance.uniform(-1, 1)
        art.ellipse(-14 - 62 * way, drift * (3 + 6 * way), 7.5 * (1 - way) + 1.4, 4 * (1 - way) + 1, "#ffffff", opacity=f"{0.9 - 0.65 * way:.2f}")
    for _ in range(9):  # thrown up
        way, reach, height = (chance.random() + t) % 1, chance.uniform(10, 34), chance.uniform(12, 27)
        x, y = -16 - reach * way, 2 - height * 4 * way * (1 - way)
        art.circle(x, y, 1.2 + 1.5 * (1 - way), "#ffffff", stroke="#3aa0e0", stroke_width=".6")
    for x, y, r in (24, 1, 4.6), (29, 2.4, 3.8), (20, 4, 4.4), (33, 3.6, 2.6):  # before the breast
        art.ellipse(x, y, r * (1.1 + 0.15 * math.sin(math.tau * (t + x / 9))), r * 0.62, "#ffffff", opacity=".95")


def ripple(art):
    art.ellipse(0, 0, 44, 13, stroke="#ffffff", stroke_width="2.8", opacity=".7")
    art.path("M-30 3Q0 13 30 3", stroke="#ffffff", stroke_width="2.2", stroke_linecap="round", opacity=".5")


def drop(art):
    art.path("M0 -9C5 -2 7 2 7 5A7 7 0 0 1 -7 5C-7 2 -5 -2 0 -9Z", art.lin("#ffffff 0,#c8f6ff .5,#4ab8ec 1"), stroke="#1470c0", stroke_width="1.2")
    art.ellipse(-2.4, 3, 1.6, 3, "#ffffff")


def crown(art):
    """Of a splash: foam that bursts upwards."""
    puffs = (-22, -3, 6.5), (22, -3, 6.5), (-13, -9, 8), (13, -9, 8), (-3, -15, 8.5), (6, -4, 8.5), (-7, -2, 8.5)
    for x, y, r in puffs:
        art.circle(x, y, r + 1.3, "#3aa0e0", opacity=".45")
    for x, y, r in puffs:
        art.circle(x, y, r, art.rad("#ffffff 0,#ffffff .6,#c8f0ff 1", 0.45, 0.35, 0.7))


def splash():
    """Once, from 0, 0."""
    length, chance = 24, random.Random(4)
    rise = [(frame / 10, frame) for frame in range(11)]
    foam = [(frame, moved(0, 2 + 4 * t, 0.7 + 0.6 * t), round(0.92 * (1 - t * t), 2)) for t, frame in rise]
    layers = [Layer("SplashCrown", foam)]
    for number in range(14):
        reach, height, size = (-1) ** number * chance.uniform(12, 62), chance.uniform(22, 62), chance.uniform(0.32, 0.62)
        first, frames = chance.randrange(3), []
        for age in range(1, length - 4):
            t = age / (length - 4)
            x, y = reach * (0.3 + 0.7 * t), -height * 4 * t * (1 - t) + 8 * t
            turn = math.atan2(0.7 * reach, height * 4 * (1 - 2 * t) - 8)  # it points where it flies
            cos, sin = size * math.cos(turn), size * math.sin(turn)
            frames.append((first + age, tuple(round(value, 3) for value in (cos, sin, -sin, cos, x, y)), round(min(1, 3 * (1 - t)), 2)))
        layers.append(Layer("SplashDrop", frames))
    return Animation("Splash", FPS, length + 1, layers)


def sparkle():
    """The sun wanders over the waves, around the middle of the pool."""
    loop, chance = 144, random.Random(21)
    wander = [(frame, moved(190 * math.sin(math.tau * frame / loop), 90 * math.sin(2 * math.tau * frame / loop + 1)), 0.5) for frame in range(loop)]
    layers = [Layer("Shine", wander)]
    for _ in range(26):
        first, x, y, size = chance.randrange(loop), chance.uniform(-290, 260), chance.uniform(-170, 180), chance.uniform(0.5, 1)
        frames = [((first + age) % loop, moved(x + age * 0.25, y, size), round(0.75 * hump(age / 26), 2)) for age in range(1, 26)]
        layers.append(Layer("Glint", sorted(frames)))
    return Animation("Sparkle", FPS, loop, layers)


def wash():
    return Animation("Wake", FPS, 2 * WAKES, [Layer(f"Wake{number}", [(2 * number + half, None, None) for half in range(2)]) for number in range(WAKES)])


ANIMATIONS = [sparkle(), wash(), splash()]


def pictures():
    for number in range(RIPPLES):
        yield picture(f"Water_{number}", (0, 0, PIECE, DEPTH), partial(water, number=number), trim=False, density=15 / 22)  # whole pixels
    yield picture("Shine", around(130, 60), shine, density=0.2)
    yield picture("Glint", around(24, 9), glint)
    for number in range(WAVES):
        yield picture(f"Rope_{number}", (-2, -12, PIECE + 2, 13), partial(rope, number=number))
    for number in range(WAKES):
        yield picture(f"Wake{number}", (-90, -32, 40, 22), partial(wake, number=number))
    yield picture("Ripple", around(48, 16), ripple, trim=False)
    yield picture("SplashCrown", around(38, 36), crown)
    yield picture("SplashDrop", around(9, 14), drop)
