"""The pool with its five lanes of 638 by 77, the board above it, and the flags at its corners."""

import math
import random
from functools import partial

from builder.atlas import Animation, Layer
from builder.sheet import DOWNLOADED, UNIT
from kit.palette import GOLD as METAL
from kit.palette import INK
from machines.parts.paint import ball, inked, line
from machines.parts.stage import picture
from machines.rurazazazude.bonus import ducks
from machines.rurazazazude.bonus.water import DEPTH, LANE, LENGTH
from machines.rurazazazude.duck import COLOURS, NAVY

FAR, NEAR = -DEPTH / 2, DEPTH / 2
END = LENGTH / 2
FINISH = END - 38  # from where the water is chequered
WALL = 9.5  # of it is seen above the water, on the far side
MOSAIC = "#2a6ae0", "#4ab8f0", "#1c4cb0"


def edge(art):
    """Of stone, around the water."""
    w, h = LENGTH, DEPTH
    art.shadow(-END - 24, FAR - 14, w + 48, h + 44, 18, 9, 8, 0.45)
    art.rr(-END - 24, FAR - 14, w + 48, h + 46, 18, art.lin("#b8c4dc 0,#7a8cb4 1"), **inked(2.6))
    art.rr(-END - 24, FAR - 14, w + 48, h + 37, 18, art.lin("#ffffff 0,#f0f6ff .5,#d8e4f6 1"), **inked(1.6))
    for x in range(round(-END) - 12, round(END) + 20, 24):  # its slabs
        line(art, f"M{x} {FAR - 13}V{FAR - 2}M{x} {NEAR + 4}V{NEAR + 31}", "#a8b8d4", 1.6)
    for side in -1, 1:
        for lane in range(6):
            line(art, f"M{side * (END + 2)} {FAR + LANE * lane}H{side * (END + 23)}", "#a8b8d4", 1.6)
    chance = random.Random(2)
    for x in range(round(-END) - 2, round(END) - 4, 11):
        art.rr(x, NEAR + 7, 9.6, 6, 1, MOSAIC[chance.randrange(3)])
    art.rr(-END - 4, FAR - 3, w + 8, h + 7, 6, INK)
    art.rr(-END, FAR, w, WALL, 0, "#e8f4ff")
    for row in range(2):
        for x in range(round(-END), round(END), 8):
            art.rr(x + 0.5, FAR + 0.4 + 4.2 * row, 7, 3.6, 0.6, MOSAIC[chance.randrange(3)], opacity=".9")
    for lane in range(5):
        with art.at(-END - 12, FAR + LANE * (lane + 0.5)):
            art.circle(0, 2, 12.5, INK, opacity=".35")
            ball(art, 0, 0, 12.4, COLOURS[lane], 2)
            art.arc(0, 0.4, str(lane + 1), 18, 0, "title", layers=((INK, INK, 4.6, 0), ("#ffffff", "none", 0, 0)))


def finish(art):
    """Chequers that float on all lanes, behind a line of gold."""
    size = 12.8
    rows = math.ceil(DEPTH / size)
    art.rr(FINISH, FAR, 2, DEPTH, 0, INK)
    for row in range(rows):
        for column in range(3):
            fill = "#ffffff 0,#dceaff 1" if (row + column) % 2 else "#343c6c 0,#161c40 1"
            art.rr(FINISH + size * column, FAR + size * row, size + 0.2, size + 0.2, 0, art.lin(fill))
    art.rr(FINISH - 5, FAR, 5, DEPTH, 0, art.lin(METAL, 1, 0), stroke=INK, stroke_width="1.4")
    art.rr(FINISH - 17, FAR, 12, DEPTH, 0, art.lin("#ffffff/0 0,#ffffff/.5 1", 1, 0))


def board(art):
    """What is written on it, the program brings."""
    art.shadow(-186, -266, 372, 60, 14, 6, 6, 0.5)
    for x in -150, 150:
        art.rr(x - 6, -211, 12, 18, 3, art.lin("#ffffff 0,#a8b8d4 1", 1, 0), **inked(1.8))
    art.rr(-186, -267, 372, 59, 15, art.lin(METAL), **inked(2.2))
    art.rr(-180.5, -261.5, 361, 48, 10.5, art.lin("#3c7af0 0,#1c48b0 .5,#0c2468 1"), **inked(1.8))
    art.rr(-177, -259, 354, 17, 8, art.lin("#ffffff/.34 0,#ffffff/.04 1"))


# Flags at both far corners, which fly outwards: the start is on the left, the finish on the right.
FLAG = 56, 38
FLUTTERS = 8
POLES = -337, 337


def pole(art, x):
    line(art, f"M{x} -197V-262", INK, 7.4)
    line(art, f"M{x} -197V-262", "#ffffff", 4)
    line(art, f"M{x + 1} -197V-262", "#a8b8d4", 1.4)
    ball(art, x, -263, 4.6, "#ffd24a", 1.6)
    art.ellipse(x, -196, 8, 3.6, art.lin(METAL), **inked(1.6))


def cloth(number, u, v):
    """Where a point of a flag is, to the right of its pole. u and v run from 0 to 1."""
    wave = 4.4 * u**0.7 * math.sin(math.tau * (1.15 * u - number / FLUTTERS))
    return FLAG[0] * u * (0.97 + 0.03 * math.cos(math.tau * (u - number / FLUTTERS))), FLAG[1] * v + wave


def patch(number, left, top, right, bottom):
    steps = [left + (right - left) * step / 4 for step in range(5)]
    edge = [cloth(number, u, top) for u in steps] + [cloth(number, u, bottom) for u in reversed(steps)]
    return "M" + "L".join(f"{x:.1f} {y:.1f}" for x, y in edge) + "Z"


def flag(art, number, is_finish):
    art.path(patch(number, 0, 0, 1, 1), "#ffffff" if is_finish else NAVY, **inked(4))
    if is_finish:
        for row in range(4):
            for column in range(6):
                if (row + column) % 2 == 0:
                    art.path(patch(number, column / 6, row / 4, (column + 1) / 6, (row + 1) / 4), "#1c2048")
    else:
        for top in 0, 0.84:
            art.path(patch(number, 0, top, 1, top + 0.16), "#ffffff")
        x, y = cloth(number, 0.46, 0.5)
        with art.group(transform=f"translate({x:.1f} {y + 8:.1f}) scale(-.12 .12)"):  # it is mirrored, as its flag is
            ducks.Rubber(1, 3).emblem(art)
    for step in range(8):  # light on the folds
        left, right = step / 8, (step + 1) / 8
        slope = math.cos(math.tau * (1.15 * (left + right) / 2 - number / FLUTTERS))
        art.path(patch(number, left, 0, right, 1), "#ffffff" if slope < 0 else INK, opacity=f"{abs(slope) * 0.24:.2f}")
    art.path(patch(number, 0, 0, 1, 1), **inked(2))


def flags():
    layers = []
    for x, side, name in zip(POLES, (-1, 1), ("StartFlag", "FinishFlag")):
        for number in range(FLUTTERS):
            place = side, 0, 0, 1, x + 2 * side, -258
            layers.append(Layer(f"{name}{number}", [(3 * number + step, place, None) for step in range(3)]))
    return Animation("Flags", 30, 3 * FLUTTERS, layers)


ANIMATIONS = [flags()]


def painted(art):
    edge(art)
    board(art)
    for x in POLES:
        pole(art, x)


def pictures():
    side, up, down = (pixels / (UNIT * DOWNLOADED) for pixels in (113, 245, 114))  # whole ones, so that no seam shows
    yield picture("GameBg", (-END - side, FAR + WALL - up, END + side, FAR + WALL), painted)
    yield picture("NearEdge", (-END - side, NEAR, END + side, NEAR + down), painted)
    yield picture("LeftEdge", (-END - side, FAR + WALL, -END, NEAR), painted)
    yield picture("RightEdge", (END, FAR + WALL, END + side, NEAR), painted)
    yield picture("FinishLine", (FINISH - 18, FAR + WALL, END, NEAR), finish)
    for number in range(FLUTTERS):
        yield picture(f"StartFlag{number}", (-3, -9, 62, 48), partial(flag, number=number, is_finish=False))
        yield picture(f"FinishFlag{number}", (-3, -9, 62, 48), partial(flag, number=number, is_finish=True))
