"""The beach at its best hour: the sea, the surf on the wet sand, and what people have left lying about."""

import math
import random

from builder.atlas import Animation, Layer
from kit.palette import INK
from machines.beach import scene
from machines.beach.bonus.heaps import DARK, PALE
from machines.beach.bonus.props import BREEZE, LOOP, PROPS, frond
from machines.parts.cards import whole
from machines.parts.moves import hump
from machines.parts.paint import inked, turned
from machines.parts.stage import around, moved, picture

FPS = 30
WORLD = LEFT, TOP, RIGHT, BOTTOM = -560, -340, 560, 440  # its middle is as far down as the program lowers it
HORIZON, SHORE = -236, -148
WET = 31  # how far the waves run up
DEEP = 38  # a wave, from its edge back into the sea


def waterline(down=0, more=0):
    return "M" + "L".join(f"{x} {SHORE + 3.5 * math.sin(x / 95 + 0.6) + 1.5 * math.sin(x / 41) + down + more * math.sin(x / 23):.1f}" for x in range(LEFT - 20, RIGHT + 41, 20))


def sky(art):
    """Only a high screen shows it."""
    art.rr(LEFT, TOP, RIGHT - LEFT, 130, 0, art.lin("#1a86dc 0,#5cc4f4 .5,#ffe9c0 1"))
    art.glow(-150, -240, 330, "#fff4c8", 0.95, 150)
    for x, y, size in (-400, -270, 0.5), (230, -272, 0.5), (470, -262, 0.4), (-250, -258, 0.28), (60, -262, 0.24):
        scene.cloud(art, x, y, size, "#ffffff", "#ffd8c0")
    for x, width, height in (LEFT - 40, 300, 64), (300, 330, 58):
        hill = f"M{x} {HORIZON + 4}Q{x + width * 0.3} {HORIZON - height * 1.5:g} {x + width * 0.62:g} {HORIZON - height * 0.5:g}T{x + width} {HORIZON + 4}Z"
        art.path(hill, art.lin("#58b078 0,#2a7f8a 1"), **inked(1.2))


def sea(art):
    art.rr(LEFT, HORIZON, RIGHT - LEFT, 130, 0, art.lin("#0a62ac 0,#0d8cc0 .28,#1cbcca .6,#86f0dc .86"))
    art.glow(-150, HORIZON + 8, 240, "#fff2b8", 0.8, 66)
    chance = random.Random(3)
    for row in range(11):  # crests, higher and wider towards the beach
        y, near = HORIZON + 7 + row * 6.4 + row * row * 0.16, row / 10
        x = LEFT - chance.uniform(0, 60)
        while x < RIGHT:
            length, high = chance.uniform(24, 64) * (0.5 + near), 1.2 + 2.6 * near
            for colour, down, over, under, strength in ("#eafff8", 0, -1.6, -0.4, 0.35 + 0.35 * near), ("#06589c", 1.5, 1.1, 0.2, 0.3 - 0.15 * near):
                middle, end = x + length / 2, x + length
                art.path(f"M{x:.0f} {y + down:.1f}Q{middle:.0f} {y + down + high * over:.1f} {end:.0f} {y + down:.1f}Q{middle:.0f} {y + down + high * under:.1f} {x:.0f} {y + down:.1f}Z", colour, opacity=f"{strength:.2f}")
            x = end + chance.uniform(20, 120)


def ripples(art, chance):
    """Of the wind, in drifts."""
    for _ in range(70):
        x, y, length = chance.uniform(LEFT, RIGHT), chance.uniform(-98, BOTTOM), chance.uniform(34, 72)
        for row in range(chance.randint(2, 4)):
            left, top, step = x + row * chance.uniform(-9, 9) - length / 2, y + 7 * row, length / 4
            for down, colour, strength in (2.6, "#fff0c4", 0.5), (0, "#a05a38", 0.3):
                over = f"M{left:.0f} {top + down:.1f}q{step:.1f} -4 {2 * step:.1f} 0t{2 * step:.1f} -1"
                art.path(f"{over}q{-step:.1f} 2.4 {-2 * step:.1f} -1t{-2 * step:.1f} 1Z", colour, opacity=strength)


def footprint(art, x, y, turn, side):
    with art.group(transform=f"translate({x:.0f} {y:.0f}) rotate({turn}) scale({0.62 * side} .62)"):
        for down, colour, strength in (2.2, PALE, 0.7), (0, "#a05a3a", 0.6):
            art.path(f"M-6 {18 + down}c-4 -10 2 -16 -1 -24c-3 -12 15 -14 16 -2c1 8 -4 14 -3 22c1 10 -9 12 -12 4Z", colour, opacity=strength)
            for u, v, r in (-7, -17, 3.4), (-2, -21, 3), (3, -21.5, 2.6), (7, -19, 2.3), (10, -15.5, 2):
                art.circle(u, v + down, r, colour, opacity=strength)


def sand(art):
    chance = random.Random(11)
    art.path(f"{waterline(-4)}V{BOTTOM}H{LEFT - 20}Z", "#d8fff0", opacity=".8")
    art.path(f"{waterline()}V{BOTTOM}H{LEFT - 20}Z", art.lin("#a8704c 0,#c48a58 .05,#e8ae70 .11,#f2ba70 .4,#e09a5a .7,#a8584c 1"))
    for _ in range(46):  # the wet part mirrors the sky
        place = chance.uniform(LEFT, RIGHT), SHORE + chance.uniform(6, 24)
        art.ellipse(*place, chance.uniform(16, 52), chance.uniform(1.2, 2.6), chance.choice(("#d8fff4", "#ffe6c8")), opacity=".4")
    art.path(waterline(WET + 2.5, 3), stroke="#ffe6ac", stroke_width="2.6", opacity=".8")
    art.path(waterline(WET, 3), stroke=DARK, stroke_width="2.4", opacity=".45")
    art.glow(0, 10, 480, "#ffe2a0", 0.6, 200)
    ripples(art, chance)
    for _ in range(1000):
        place = round(chance.uniform(LEFT, RIGHT)), round(chance.uniform(SHORE + WET, BOTTOM))
        art.circle(*place, round(chance.uniform(0.5, 1.4), 1), chance.choice((DARK, DARK, PALE)), opacity=".5")
    for step in range(12):  # someone has walked up to the water
        way, side = step / 11, step % 2 * 2 - 1
        footprint(art, -186 + 420 * way - 5 * side, 232 - 190 * way - 40 * math.sin(math.pi * way) + 6 * side, 52, side)


def shade(art):
    """Of palms that stand outside the picture."""
    with art.clip(f'<path d="{waterline(2)}V{BOTTOM}H{LEFT - 20}Z"/>'), art.group(opacity=".3"):
        for side, x, y, turns in (1, -490, -140, (8, 34, 62)), (-1, 496, -140, (10, 36, 66)):
            for turn in turns:
                with art.group(transform=f"translate({x} {y}) scale({side} 1) rotate({turn})"):
                    art.path(frond(230, 50, 62), "#6a2048")


def beach(art):
    sky(art)
    sea(art)
    sand(art)
    shade(art)
    art.rr(LEFT, TOP, RIGHT - LEFT, BOTTOM - TOP, 0, art.rad("#4a0c3c/0 0,#4a0c3c/0 .62,#4a0c3c/.5 1", 0.5, 0.45, 0.68))


def wave(art, seed):
    """A sheet of water that runs up the sand, with lace along its edge."""
    chance, arcs, x = random.Random(seed), [], LEFT - 10
    while x < RIGHT + 10:
        length = chance.uniform(16, 50)
        arcs.append((x, 5 * math.sin(x / 70 + seed), length, 3 + length * 0.2))
        x += length
    lace = f"M{arcs[0][0]} {arcs[0][1]:.1f}" + "".join(f"Q{x + length / 2:.1f} {y + 1.6 * deep:.1f} {end:.1f} {to:.1f}" for (x, y, length, deep), (end, to, *_) in zip(arcs, arcs[1:]))
    art.path(lace, stroke="#7a4030", stroke_width="4", opacity=".35", transform="translate(0 2.4)")
    art.path(f"{lace}V{-DEEP}H{LEFT - 10}Z", art.lin("#5ce4e0/0 0,#6aeae0/.95 .2,#b8fff0/.9 1"))
    art.path(lace, stroke="#ffffff", stroke_width="5", stroke_linejoin="round")
    art.path(lace, stroke="#ffffff", stroke_width="2.4", opacity=".75", transform="translate(7 -10)")
    for _ in range(330):
        x, y, length, deep = chance.choice(arcs)
        t = chance.random()
        place = x + length * t, y + deep * 3.2 * t * (1 - t) - chance.expovariate(0.2)
        art.ellipse(*place, round(chance.uniform(1, 3.4), 1), round(chance.uniform(0.8, 2), 1), "#ffffff", opacity=".85")


def surge(number):
    """Of two waves one runs up while the other one drains away."""
    for frame in range(LOOP):
        t = (2 * frame / LOOP + number / 2) % 1
        up = math.sin(math.pi * t ** 0.75)
        way = 6 * math.sin(math.tau * t)
        yield frame, ((-1) ** number, 0, 0, 0.55 + 0.45 * up, way, SHORE - 6 + (WET - 3) * up), round(min(1, 1.5 * hump(t) ** 0.7), 3)


def wing(art):
    """Of a gull, to the right."""
    art.path("M0 -2C6 -15 20 -19 40 -9C28 -8 14 -2 1 6Z", art.lin("#ffffff 0,#e4eef8 .5,#a8bcd4 1"), **inked(1.7))
    art.path("M29 -13.4L40 -9C34 -9 30 -8.4 26 -7Z", "#4a5478", **inked(1))


def gull(art):
    art.path("M-13 3C-10 -5 4 -7 12 -3C20 -5 22 2 15 4C6 9 -8 8 -20 5Z", art.lin("#ffffff 0,#f0f6fc .5,#b0c4d8 1"), **inked(1.7))
    art.path("M18.6 -0.6L26 2 18 3.4Z", "#ffb02a", **inked(1))
    art.circle(15, -0.8, 1.2, INK)


def surf():
    """The sea glitters, waves run up the sand, and a gull flies over."""
    layers = []
    for number in range(18):
        x, y, start = -560 + number * 67, HORIZON + 12 + number * 29 % 62, number * 37 % (LOOP - 20)
        layers.append(Layer("SeaGlint", [(start + age, moved(x, y, math.sin(math.pi * age / 18)), None) for age in range(1, 18)]))
    layers += [Layer(f"Wave{number}", list(surge(number))) for number in range(2)]
    far, body, near = [], [], []
    for frame in range(LOOP):
        x, y = -640 + 1280 * frame / LOOP, -156 + 6 * math.sin(math.tau * frame / LOOP * 2)
        beat = 6 - 26 * math.sin(math.tau * frame / 24)
        far.append((frame, turned(x + 1, y, beat, 0.62, 0.62), None))
        body.append((frame, moved(x, y, 0.7), None))
        near.append((frame, turned(x, y, -beat, -0.7, 0.7), None))
    layers += [Layer("GullWing", far), Layer("Gull", body), Layer("GullWing", near)]
    layers += PROPS.animation("Props", FPS, BREEZE).layers
    return Animation("Surf", FPS, LOOP, layers)


ANIMATIONS = [surf()]


def pictures():
    yield whole("bonusBg", WORLD, beach)
    for number in range(2):
        yield picture(f"Wave{number}", (LEFT, -DEEP, RIGHT, 20), lambda art: wave(art, number))
    yield picture("SeaGlint", around(10), lambda art: art.twinkle(0, 0, 9))
    yield picture("GullWing", around(44, 24), wing)
    yield picture("Gull", around(30, 14), gull)
    yield from PROPS.pictures()
