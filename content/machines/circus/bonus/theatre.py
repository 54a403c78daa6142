"""The magician's stage, his table and his hats."""

import math
import random

from builder.atlas import Animation, Layer
from kit.palette import GOLD, INK
from machines.circus.paint import FPS, RED, WORLD, hat_front, opening
from machines.parts.moves import hump
from machines.parts.paint import cord, inked, line, shaded, star, turned
from machines.parts.stage import around, picture

LEFT, TOP, RIGHT, BOTTOM = WORLD
HATS = (204, 324), (309, 344), (436, 344), (545, 325)  # their openings


def night(art):
    art.rr(LEFT, TOP, RIGHT - LEFT, BOTTOM - TOP, 0, art.lin("#0e0838 0,#28187c .5,#5a28a0 .72"))
    art.rays(375, 290, 560, 22, "#8868ff", 0.5)
    art.glow(375, 280, 330, "#58d8f0", 0.55, 260)
    for r, width in (196, 3), (208, 1.2):
        art.circle(375, 290, r, stroke="#ffd76a", stroke_width=width, opacity=".6")
    for step in range(16):
        star(
            art,
            375 + 228 * math.sin(step * math.tau / 16),
            290 - 228 * math.cos(step * math.tau / 16),
            9 - step % 2 * 3,
            outline=0.6,
        )
    chance = random.Random(6)
    for _ in range(90):
        art.twinkle(round(chance.uniform(-60, 810)), round(chance.uniform(TOP, 470)), chance.randrange(2, 7))
    for x, y, icon, size in (72, 232, "crescent-moon", 84), (676, 200, "ringed-planet", 92):
        line(art, f"M{x} {TOP}V{y - 20}", "#ffd76a", 1.2, opacity=".7")
        art.glow(x, y, size, "#ffe0a0", 0.4)
        art.icon(icon, x, y, size)


def boards(art):
    art.rr(LEFT, 490, RIGHT - LEFT, BOTTOM - 490, 0, art.lin("#40163c 0,#a04c48 .4,#4a1838 1"))
    line(
        art,
        "".join(f"M{x} 490L{375 + (x - 375) * 1.7:g} {BOTTOM}" for x in range(LEFT, RIGHT, 44)),
        INK,
        1.4,
        opacity=".45",
    )
    art.glow(375, 560, 440, "#ffd090", 0.75, 90)
    for x, icon, size in (52, "crystal-ball", 104), (700, "joker", 84):
        art.glow(x, 534, 70, INK, 0.8, 13)
        art.icon(icon, x, 538 - size / 2, size)


def curtains(art):
    tied = f"M{LEFT} {TOP}H90C80 160 20 320 -50 392C-20 450 -10 520 -8 600Q-140 630 {LEFT} 606Z"
    for side in 1, -1:
        with art.group(transform=f"translate({375 - side * 375} 0) scale({side} 1)"):
            art.path(tied, INK, opacity=".7", filter=art.blur(12), transform="translate(10 8)")
            with art.clip(f'<path d="{tied}"/>'):
                art.drape(LEFT, TOP, 480, 700, "#c81c54", 3, -110)
            art.path(tied, stroke=art.lin(GOLD), stroke_width="5")
            cord(art, f"M{LEFT} 370Q-140 430 -48 392", "#ffc342", 7)
            art.tassel(-52, 396, 74)
    for x in range(LEFT, RIGHT, 165):
        art.path(
            f"M{x} {TOP}h165V52Q{x + 82} 112 {x} 52Z",
            art.lin("#5a0a30 0,#e83068 .75,#8a1040 1"),
            stroke=art.lin(GOLD),
            stroke_width="4",
        )
        line(art, f"M{x + 6} 30Q{x + 82} 84 {x + 159} 30M{x + 6} 4Q{x + 82} 54 {x + 159} 4", "#5a0a30", 3, opacity=".5")
    for x in range(LEFT, RIGHT + 1, 165):
        art.tassel(x, 46, 40)


def stage(art):
    night(art)
    boards(art)
    curtains(art)


def table(art):
    """It hides the magician's legs, wherever he stands. The program lowers it by 21."""
    with art.at(375, -21):
        art.glow(0, 548, 310, INK, 0.85, 30)
        skirt = "M-258 402L-266 530Q0 580 266 530L258 402Z"
        with art.clip(f'<path d="{skirt}"/>'):
            art.drape(-268, 380, 536, 200, "#14a0a0", 4)
        art.path(skirt, **inked())
        cord(art, "M-264 528Q0 577 264 528", "#ffc342", 5)
        for step in range(-3, 3):
            x, y, to_y = step * 86, 446 - 36 * (step / 3) ** 2, 446 - 36 * ((step + 1) / 3) ** 2
            art.path(
                f"M{x} 402V{y:.0f}Q{x + 43} {(y + to_y) / 2 + 66:.0f} {x + 86} {to_y:.0f}V402Z",
                shaded(art, RED),
                stroke="#ffc342",
                stroke_width="3.5",
            )
            star(art, x + 43, (y + to_y) / 2 + 72, 12)
        art.ellipse(0, 402, 262, 40, art.rad("#fff6e6 0,#f8c8dc .7,#d078b0 1"), stroke=INK, stroke_width="7")
        art.ellipse(0, 402, 262, 40, stroke="#ffc342", stroke_width="4")
        for x, y in HATS:
            art.glow(x - 375, y + 70, 48, "#701850", 0.8, 12)


def hat(art):
    with art.at(45, 10):
        opening(art)
    hat_front(art)


def sparkles(length=72):
    """They rise from the hats that are still to be picked."""
    layers = []
    for number in range(4 * len(HATS)):
        x, y = HATS[number % len(HATS)]
        times = ((frame / length + number * 0.31) % 1 for frame in range(length))
        drift = (number * 7 % 5 - 2) * 10
        frames = [
            (frame, turned(x + drift * (0.4 + t), y - 62 * t, 120 * t, hump(t), hump(t)), None)
            for frame, t in enumerate(times)
        ]
        layers.append(Layer("HatSparkle", frames))
    return Animation("HatSparkles", FPS, length, layers)


ANIMATIONS = [sparkles()]


def pictures():
    yield picture("GameBg2", WORLD, stage, trim=False)
    yield picture("Table", (60, 330, 690, 562), table)
    yield picture("Hat", (-5, -6, 95, 86), hat)
    yield picture("CutHat", (-5, -6, 95, 86), hat_front)
    yield picture("HatSparkle", around(12), lambda art: art.twinkle(0, 0, 11, "#fff0a8"))
