"""A palace terrace: at dusk, and under fireworks for the free spins."""

import math
import random

from kit.palette import GOLD, INK
from machines.parts import drift
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, TOP, sky, stars, vignette

GREENS = "#2f8a4a", "#1f6b40", "#3fae4a"
REDS = "#ff7fa5", "#ee2f5b", "#d41f4f", "#ff9dba"
DRIFT = drift.Drift(drift.petal, ("#ff5a86", "#ffa0c0"))


def dusk(art, aside=0):
    """The columns may stand further `aside`."""
    sky(art, "#1d0c48 0,#5a2080 .25,#b8407f .52,#f0787e .68,#ffc07a .82")
    stars(art)
    art.glow(-385, -258, 110, "#fff0d0", 0.5)
    art.circle(-385, -258, 20, art.lin("#fffdf0 0,#ffe3b0 1"))
    garden(art, "#93397c 0,#d9708a 1", (("#6b2a72", "#4a1a5c"), ("#43174f", "#2b0d3a")), aside)


def feast(art):
    sky(art, "#080a38 0,#16207a .35,#3a3cb0 .6,#9a56c8 .82")
    stars(art)
    bursts = (
        (-415, -250, 70, "#ffd76a"),
        (420, -200, 62, "#ff8fc8"),
        (-270, -325, 46, "#8fe4ff"),
        (300, -322, 52, "#ffd76a"),
    )
    for burst in (
        *bursts,
        (-555, -90, 55, "#ff8fc8"),
        (560, -290, 60, "#8fe4ff"),
        (-405, -95, 34, "#b8ff9a"),
        (405, -70, 30, "#ffd76a"),
    ):
        firework(art, *burst)
    garden(art, "#1c1c6a 0,#4a38a0 1", (("#252a7a", "#171a58"), ("#16164a", "#0c0c30")))


def firework(art, x, y, r, colour):
    art.glow(x, y, r * 1.3, colour, 0.35)
    for ray in range(22):
        angle, reach = math.tau * ray / 22, r * (1 if ray % 2 else 0.68)
        dx, dy = math.cos(angle) * reach, math.sin(angle) * reach
        trail = f"M{x + dx * 0.3:.1f} {y + dy * 0.3:.1f}Q{x + dx * 0.8:.1f} {y + dy * 0.8 - 3:.1f} {x + dx:.1f} {y + dy + 4:.1f}"
        art.path(trail, stroke=colour, stroke_width="1.5", stroke_linecap="round", opacity=".8")
        art.circle(round(x + dx, 1), round(y + dy + 4, 1), 2, "#fffbe6")


def garden(art, towers, hedges, aside=0):
    for side in -1, 1:
        palace(art, side, towers)
    for row, (light, dark) in enumerate(hedges):
        y = 70 + 42 * row
        for i in range(35):
            art.circle(LEFT + i * 36 + row * 16, y + i * 43 % 18, 30, art.lin(f"{light} 0,{dark} 1"))
        art.rr(LEFT, y + 16, RIGHT - LEFT, BOTTOM - y, 0, dark)
    floor(art)
    for side in -1, 1:
        column(art, side * (452 + aside))
        art.drape(side * (500 + aside) - 28, TOP, 56, 620, "#b3154f", 4 + side, side * 12, folds=3)
        bush(art, side)
    art.bokeh(LEFT, -260, RIGHT - LEFT, 420, 46, seed=5, big=14)
    vignette(art)


def palace(art, side, colours):
    for i in range(9):
        x, top = side * (345 + i * 31) - 12, -10 - (i * 53 + 40 * side) % 85
        art.path(f"M{x} 120V{top}h24V120Z M{x - 4} {top}l16 -46 16 46Z", art.lin(colours), opacity=".85")
        art.path(f"M{x + 12} {top - 46}v-12l10 3.5 -10 3.5", "#ffb0c8", opacity=".7")
        for storey in 0, 1:
            art.rr(x + 9.5, top + 14 + 30 * storey, 5, 11, 2.5, "#ffe2a0", opacity=0.9 - 0.4 * ((i + storey) % 2))


def floor(art):
    """Marble slabs that run towards the reels."""
    far = 160
    art.rr(LEFT, far, RIGHT - LEFT, BOTTOM - far, 0, art.lin("#7a2a66 0,#4a1548 .4,#2b0a2e 1"))
    joints = "".join(f"M{i * 62} {far}L{i * 118} {BOTTOM}" for i in range(-10, 11))
    joints += "".join(f"M{LEFT} {far + step}H{RIGHT}" for step in (14, 36, 68, 112))
    art.path(joints, stroke="#ffb0c8", stroke_width="1", opacity=".18")
    art.rr(LEFT, far - 3, RIGHT - LEFT, 4, 0, art.lin(GOLD), opacity=".8")


def column(art, x):
    art.rr(x - 16, TOP, 32, 580, 2, art.lin("#5a2150 0,#e8a0a8 .28,#ffe0cc .42,#c2708e .7,#4a1848 1", 1, 0))
    for flute in range(4):
        art.rr(x - 10.5 + flute * 6, -215, 1.6, 390, 1, "#6b2a5c", opacity=".35")
    for y, width in (-234, 42), (-225, 36):
        art.rr(x - width / 2, y, width, 9, 4, art.lin(GOLD), stroke=INK, stroke_width="1")
    for turn in range(5):  # a rambler rose climbs it
        y, across = -170 + turn * 58, 12 if turn % 2 else -12
        art.path(
            f"M{x - 17} {y + 12 - across}Q{x} {y + 20} {x + 17} {y + 12 + across}", stroke=GREENS[1], stroke_width="2.4"
        )
        art.leaf(x + across, y + 20, 19, across * 9, GREENS[turn % 3])
        art.rose(x + across, y + 18, 9, REDS[turn % 4], 2, turn * 40)


def bush(art, side):
    chance = random.Random(3 + side)
    height = lambda reach: 92 * math.sin(math.pi * min((reach - 335) / 330, 0.62))
    for i in range(90):
        reach = chance.uniform(355, 610)
        y = 205 - chance.random() * height(reach)
        art.leaf(side * reach, y, chance.uniform(24, 34), chance.uniform(-85, 85), GREENS[i % 3])
    for row, lift in enumerate((0.95, 0.55, 0.15)):
        for i, reach in enumerate(range(392 - 12 * row, 610, 44)):
            y = 192 - lift * height(reach) + chance.uniform(-5, 5)
            art.rose(side * reach, round(y, 1), round(chance.uniform(16, 21) + row), REDS[(i + row) % 4], 2, reach)
