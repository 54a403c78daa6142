"""Who has dug here before: a mole with a miner's lamp. The earth at his waist lies at 0, 0."""

import math

from kit.palette import INK
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.puppet import SIDES, Act, Keys, Part, Pose, Puppet, blink, ease_out, mirrored, wag
from machines.parts.stage import around

FUR, PINK, HELMET = "#6a5478", "#ff9ab0", "#ffc82a"


def body(art):
    art.path("M-36 34C-44 -40 -26 -74 0 -74S44 -40 36 34Z", shaded(art, FUR), **inked(2.6))
    art.path("M-19 34C-24 -12 -14 -40 0 -40S24 -12 19 34Z", "#c8b0cc", opacity=".75")


def head(art):
    art.path("M-34 2C-38 -36 -18 -46 0 -46S38 -36 34 2C28 22 -28 22 -34 2Z", shaded(art, FUR), **inked(2.6))
    art.path("M-20 6C-20 -6 -10 -10 0 -10S20 -6 20 6C16 20 -16 20 -20 6Z", "#e4d0dc", **inked(1.6))
    ball(art, 0, -7, 9, PINK, 2)
    line(art, "M-8 9Q0 15 8 9", INK, 2.2)
    art.rr(-4, 11, 8, 7, 1.5, "#fff", **inked(1.1))
    for side in -1, 1:
        line(art, f"M{side * 17} 3l{side * 16} -4M{side * 17} 8l{side * 16} 2", "#4a3858", 1.6)


def glasses(art):
    for side in -1, 1:
        art.circle(side * 13, 0, 11, art.lin("#f0ffff 0,#a8e4f0 1"), **inked(3))
        art.circle(side * 13 + 1, 1.5, 3.6, INK)
        art.path(f"M{side * 13 - 7} -3Q{side * 13 - 4} -8 {side * 13 + 1} -8", stroke="#fff", stroke_width="2.4", stroke_linecap="round")
    line(art, "M-3 -2Q0 -5 3 -2", INK, 3)


def helmet(art):
    art.path("M-37 -2C-38 -38 38 -38 37 -2Q0 -14 -37 -2Z", shaded(art, HELMET), **inked(2.6))
    line(art, "M-42 0Q0 -14 42 0", INK, 8)
    line(art, "M-42 0Q0 -14 42 0", "#ffe27a", 4.4)
    art.glow(0, -18, 24, "#ffffd0", 0.9)
    art.circle(0, -18, 10, art.rad("#ffffff 0,#fffbb0 .6,#f0c040 1"), **inked(2.4))


def arm(art):
    """With a broad hand to dig."""
    for colour, width in (INK, 20), (FUR, 15):
        line(art, "M0 0Q16 4 20 -14", colour, width)
    art.path("M8 -18C6 -34 34 -36 36 -20C36 -8 12 -6 8 -18Z", shaded(art, PINK), **inked(2.2))
    for x, y in (9, -28), (16, -34), (24, -35), (32, -30):
        line(art, f"M{x} {y}l{(x - 20) * 0.3:.0f} -7", INK, 6)
        line(art, f"M{x} {y}l{(x - 20) * 0.3:.0f} -7", "#fff4e8", 3.4)


def pit(art):
    art.ellipse(0, 10, 62, 15, art.lin("#2a1208 0,#6a3818 1"), **inked(2))


def rim(art):
    """In front of him."""
    art.path("M-74 20C-62 2 -48 10 -36 18C-20 26 20 26 36 18C48 10 62 2 74 20C70 38 34 42 0 42S-70 38 -74 20Z", art.lin("#d8985a 0,#9a5a2a .5,#5a2c10 1"), **inked(2.4))
    for x, y, r in (-52, 22, 5), (-28, 32, 4), (6, 34, 5), (40, 28, 5), (58, 22, 4):
        art.ellipse(x, y, r, r * 0.7, "#e8b47a", opacity=".8")


def parts():
    yield Part("pit", around(66, 30), pit)
    yield Part("body", (-50, -82, 50, 38), body, "pit", pivot=(0, 14))
    yield Part("head", around(44, 52), head, "body", (0, -76), (0, 18), lag=1)
    yield Part("glasses", around(30, 16), glasses, "head", (0, -17))
    yield Part("helmet", around(50, 44), helmet, "head", (0, -29), (0, 8), lag=1)
    for side, sign in SIDES.items():
        yield Part(f"{side} arm", around(48, 48), mirrored(arm, sign), "body", (sign * 30, -34))
    yield Part("rim", (-80, -2, 80, 46), rim, "pit")


MOLE = Puppet("Mole", list(parts()))


IDLE = Act(
    100,
    {
        "body": lambda t: Pose(y=2 * math.sin(math.tau * 2 * t)),
        "head": Keys({0: Pose(), 14: Pose(turn=-14), 36: Pose(turn=-14), 50: Pose(turn=13), 74: Pose(turn=13, y=2), 99: Pose()}),
        "right arm": Keys({0: Pose(), 54: Pose(), 60: Pose(turn=-30), 64: Pose(turn=-14), 68: Pose(turn=-30), 80: Pose(), 99: Pose()}),
        "glasses": Keys({0: Pose(), 60: Pose(), 64: Pose(y=-4), 70: Pose(), 99: Pose()}),
        "left arm": wag(6, 3),
    },
)
CHEER = Act(
    46,
    {
        "body": Keys({0: Pose(), 5: Pose(y=12), 12: (Pose(y=-18), ease_out), 20: Pose(y=4), 27: (Pose(y=-14), ease_out), 35: Pose(y=3), 45: Pose()}),
        "left arm": Keys({0: Pose(), 9: Pose(turn=16, y=-10), 15: Pose(turn=-26, y=-10), 21: Pose(turn=16, y=-10), 27: Pose(turn=-26, y=-10), 33: Pose(turn=16, y=-10), 45: Pose()}),
        "right arm": Keys({0: Pose(), 9: Pose(turn=-16, y=-10), 15: Pose(turn=26, y=-10), 21: Pose(turn=-16, y=-10), 27: Pose(turn=26, y=-10), 33: Pose(turn=-16, y=-10), 45: Pose()}),
        "helmet": Keys({0: Pose(), 13: Pose(y=-18, turn=12), 20: Pose(), 28: Pose(y=-12, turn=-10), 35: Pose(), 45: Pose()}),
        "head": wag(8, 2),
    },
)
SIGH = Act(40, {"body": Keys({0: Pose(), 10: Pose(y=14), 28: Pose(y=14), 39: Pose()}), "glasses": blink(0.5, 0.2)})
