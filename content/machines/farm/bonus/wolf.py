"""The one in sheep's clothing. He takes the shears, and that is the end of the shearing. His feet stand at 0, 0."""

import math

from kit.palette import INK, mix
from machines.farm import ewe, harvest
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.puppet import HIDDEN, Act, Keys, Part, Pose, Puppet, blink, ease_in, ease_out, mirrored, wag
from machines.parts.stage import around

FUR, PALE, CLAW = "#7d80a4", "#f2eefa", "#fffbe8"


def tail(art):
    """From its root at 0, 0 to the right."""
    art.path("M-4 6C18 18 34 2 34 -16C34 -28 44 -38 58 -42C52 -30 66 -14 56 6C46 28 12 34 -6 20Z", shaded(art, FUR), **inked(2.4))
    art.path("M34 -18C34 -28 44 -38 58 -42C53 -32 62 -22 60 -10L51 -14L48 -4L41 -12L36 -6Q34 -12 34 -18Z", PALE, **inked(1.8))


def leg(art):
    """The right one."""
    art.path("M-12 -34C-14 -16 -9 -14 -8 -4L-9 2H14C20 2 22 -6 14 -9L10 -10C12 -18 18 -26 14 -38Z", shaded(art, mix(FUR, INK, 0.08)), **inked(2.4))
    for x in 4, 10:
        line(art, f"M{x} -3V1", INK, 1.6)


def cape(art):
    """What he has come in."""
    ewe.fleece(art, 0, -52, 43, 36, 14)


def body(art):
    art.path("M-25 -8C-34 -34 -30 -64 -16 -70H16C30 -64 34 -34 25 -8C16 2 -16 2 -25 -8Z", shaded(art, FUR), **inked(2.4))
    art.path("M-14 -2C-22 -22 -18 -46 -9 -56L-5 -50L0 -58L5 -50L9 -56C18 -46 22 -22 14 -2Q0 4 -14 -2Z", art.lin(f"#ffffff 0,{PALE} .5,#bcb4d8 1"), **inked(1.6))
    art.ellipse(0, -13, 1.8, 2.6, "#8a80a8")


def ruff(art):
    ewe.fleece(art, 0, 0, 30, 10, 13)
    with art.at(0, 8, 0.92):
        ewe.bell(art)


def sleeve(art):
    """The right arm: from the shoulder at 0, 0 outwards and up."""
    for colour, width in (INK, 18), (FUR, 13.4):
        line(art, "M0 0Q16 14 26 2T34 -22", colour, width)


def arm(art):
    """With an open paw."""
    sleeve(art)
    for x, y, turn in (25, -33, -24), (34, -37, 0), (43, -33, 24):
        with art.at(x, y, 1, turn):
            art.path("M-3.6 3Q-3 -6 0 -11Q3 -6 3.6 3Z", CLAW, **inked(1.4))
    art.path("M21 -27C19 -41 49 -41 47 -27C47 -17 21 -17 21 -27Z", shaded(art, FUR), **inked(2.2))
    for x in 30, 38:
        line(art, f"M{x} -37V-32", INK, 1.5)


def fist(art):
    """Around the shears."""
    art.path("M-12 -2C-13 -15 13 -15 12 -2C13 10 -13 10 -12 -2Z", shaded(art, FUR), **inked(2.2))
    for x in -4, 4:
        line(art, f"M{x} -11V-2", INK, 1.6)


def shears(side):
    def drawn(art):
        with art.at(0, 0, 0.66):
            harvest.blade(art, side)
            if side > 0:
                ball(art, 0, 2, 5, "#ffd24a", 1.6)

    return drawn


def jaw(art):
    """Hangs from 0, 0."""
    art.path("M-19 -4C-17 14 -9 22 0 22S17 14 19 -4Z", art.lin("#5a0a26 0,#a81c3a 1"), **inked(2.2))
    art.path("M-10 12Q0 4 10 12Q7 20 0 20T-10 12Z", "#ff7a8a")
    for x in -12, 12:
        art.path(f"M{x - 3} 13L{x * 0.95:.0f} 5L{x + 3} 11Z", "#fff", **inked(0.9))


def head(art):
    for side in -1, 1:
        art.path(f"M{side * 7} -26C{side * 12} -40 {side * 25} -51 {side * 32} -56C{side * 38} -42 {side * 38} -26 {side * 32} -12Z", shaded(art, FUR), **inked(2.4))
        art.path(f"M{side * 17} -28Q{side * 22} -38 {side * 29} -45Q{side * 32} -32 {side * 28} -20Z", "#ff9ab4", stroke="#a85a84", stroke_width="1")
    art.path("M0 -38C24 -40 34 -24 36 -8L48 -2L38 4L43 13L31 14Q20 24 0 24T-31 14L-43 13L-38 4L-48 -2L-36 -8C-34 -24 -24 -40 0 -38Z", shaded(art, FUR), **inked(2.4))
    art.path("M-33 12L-40 11L-35 4L-41 -1L-32 -4Q-30 2 -20 0Q-10 -8 0 -8T20 0Q30 2 32 -4L41 -1L35 4L40 11L33 12Q20 22 0 22T-33 12Z", PALE)
    art.path("M-13 -36Q0 -39 13 -36Q7 -24 7 -10H-7Q-7 -24 -13 -36Z", mix(FUR, INK, 0.35), opacity=".7")


def muzzle(art):
    """Over the jaw."""
    art.path("M-22 6C-25 -4 -13 -10 -10 -18H10C13 -10 25 -4 22 6C17 12 8 9.6 0 7.6C-8 9.6 -17 12 -22 6Z", art.lin(f"#ffffff 0,{PALE} .5,#c8c0e0 1"), **inked(2.2))
    for x, long in (-15, 9), (-7, 6), (7, 6), (15, 9):
        art.path(f"M{x - 3.4} 7.6L{x} {7.6 + long}L{x + 3.4} 7.6Z", "#fff", **inked(1))
    line(art, "M-27 0Q-25 8 -17 8.8Q-6 9.4 0 6Q6 9.4 17 8.8Q25 8 27 0", INK, 2.4)
    art.path("M-11 -17C-11 -24 11 -24 11 -17C11 -11 3 -7 0 -7S-11 -11 -11 -17Z", INK)
    art.ellipse(-3, -18.4, 3.6, 1.7, "#b8a8d0")
    line(art, "M0 -8V5", INK, 1.8)
    for side in -1, 1:
        for x, y in (9, -1), (14, 2):
            art.circle(side * x, y, 0.9, "#8a80a8")


def eyes(art):
    for side in -1, 1:
        art.path(f"M{side * 4} 5C{side * 5} -4 {side * 14} -9 {side * 22} -8C{side * 22} 2 {side * 14} 9 {side * 4} 5Z", art.rad("#fffbc0 0,#ffe03a .6,#f0a01a 1"), **inked(1.8))
        art.ellipse(side * 12, -1, 2.6, 4.6, INK)
        art.circle(side * 12 - 1, -3, 1.2, "#fff")


def brows(art):
    for side in -1, 1:
        art.path(f"M{side * 2} 2L{side * 24} -11L{side * 25} -4L{side * 5} 6Z", mix(FUR, INK, 0.75))


def wig(art):
    ewe.fleece(art, 0, 0, 15, 8, 8)


def heap(art):
    """The fleece that he hides in: two eyes look out."""
    ewe.fleece(art, 0, -34, 50, 32)


def lurking(art):
    art.path("M-22 2C-22 -12 22 -12 22 2C22 12 -22 12 -22 2Z", "#3a2450", **inked(2))
    for side in -1, 1:
        art.path(f"M{side * 3} 4C{side * 5} -2 {side * 11} -5 {side * 17} -5C{side * 17} 3 {side * 10} 8 {side * 3} 4Z", "#ffe03a")
        art.ellipse(side * 10, 0, 1.6, 3, INK)


WOLF = Puppet(
    "Wolf",
    [
        Part("ground", around(66, 13), lambda art: art.glow(0, 0, 62, "#12401c", 0.75, 11)),
        Part("tail", (-12, -48, 72, 36), tail, "body", (18, -14), lag=2),
        Part("cape", (-58, -100, 58, -4), cape, "body"),
        Part("leftLeg", (-26, -44, 18, 6), mirrored(leg, -1), "ground", (-14, 0), (0, -30)),
        Part("rightLeg", (-18, -44, 26, 6), leg, "ground", (14, 0), (0, -30)),
        Part("body", (-38, -76, 38, 6), body, "ground", (0, -19)),
        Part("left", (-58, -56, 16, 22), mirrored(arm, -1), "body", (-22, -55)),
        Part("right", (-16, -56, 58, 22), arm, "body", (22, -55)),
        Part("holding", (-16, -40, 52, 22), sleeve, "body", (22, -55), rest=HIDDEN),
        Part("blade", (-22, -40, 12, 36), shears(-1), "holding", (35, -26)),
        Part("otherBlade", (-12, -40, 22, 36), shears(1), "holding", (35, -26)),
        Part("fist", around(16), fist, "holding", (35, -20)),
        Part("ruff", around(46, 36), ruff, "body", (0, -65)),
        Part("head", (-54, -64, 54, 30), head, "body", (0, -88), (0, 20), lag=1),
        Part("jaw", (-24, -8, 24, 26), jaw, "head", (0, 11)),
        Part("muzzle", (-34, -28, 34, 22), muzzle, "head", (0, 4)),
        Part("eyes", (-28, -14, 28, 12), eyes, "head", (0, -19)),
        Part("brows", (-30, -16, 30, 10), brows, "head", (0, -25)),
        Part("wig", around(24, 16), wig, "head", (0, -40)),
        Part("heap", (-64, -84, 64, 8), heap, "ground", rest=HIDDEN),
        Part("lurking", around(26, 14), lurking, "heap", (4, -38), rest=HIDDEN),
    ],
)


def leaping(side):
    return Keys({4: HIDDEN, 5: Pose(high=0.7), 7: (Pose(y=-26, turn=-24 * side), ease_out), 9: (Pose(), ease_in)})


def clawing(side):
    return Keys({5: Pose(turn=50 * side), 7: Pose(turn=-16 * side), 9: Pose(turn=8 * side), 11: Pose(turn=-8 * side), 13: Pose()})


# He leaps out of the fleece; the program goes on with "cheer".
UNVEIL = Act(
    14,
    {
        "heap": Keys({0: Pose(wide=1.08, high=0.9), 1: Pose(wide=0.96, high=1.06), 2: Pose(), 4: Pose(wide=1.14, high=0.8), 5: (Pose(wide=1.3, high=1.2), ease_out), 6: Pose(y=-10, wide=1.7, high=1.5, alpha=0)}),
        "lurking": Keys({0: HIDDEN, 1: Pose(high=0.3), 2: Pose(), 3: Pose(x=-5), 4: Pose(x=5), 5: HIDDEN}),
        "body": Keys({4: HIDDEN, 5: Pose(y=8, wide=0.8, high=0.6), 7: (Pose(y=-30, wide=0.92, high=1.14), ease_out), 9: (Pose(y=3, wide=1.1, high=0.86), ease_in), 11: Pose(wide=0.97, high=1.05), 13: Pose()}),
        "leftLeg": leaping(-1),
        "rightLeg": leaping(1),
        "left": clawing(-1),
        "right": clawing(1),
        "head": Keys({8: Pose(y=-3), 10: Pose(y=4, turn=-6), 12: Pose(turn=4), 13: Pose()}),
        "jaw": Keys({8: Pose(high=0.5), 10: Pose(high=1.25), 12: Pose(high=1.15), 13: Pose()}),
    },
)


def snips(*frames):
    """The shears close at these, for each of the blades."""
    return {
        name: Keys({0: Pose(turn=side * 16), **{at + late: Pose(turn=side * turn) for at in frames for late, turn in ((-3, 24), (0, 4), (3, 16))}})
        for name, side in (("blade", -1), ("otherBlade", 1))
    }


def laugh(t):
    """Six times: ha!"""
    return abs(math.sin(6 * math.pi * t)) if t < 1 else 0


AWAY = Pose(turn=118)  # an arm behind the back

# He shows what he has taken, and hops for joy.
SHOW = Act(
    72,
    {
        "right": Keys({0: Pose(), 7: (AWAY, ease_in), 8: HIDDEN}),
        "holding": Keys({7: HIDDEN, 8: AWAY, 18: (Pose(turn=-12), ease_out), 24: Pose(), 71: Pose()}),
        **snips(26, 33, 40, 54, 62),
        "left": Keys({0: Pose(), 10: Pose(turn=-34), 30: Pose(turn=-34), 40: Pose(turn=10), 48: Pose(turn=-10), 56: Pose(turn=10), 71: Pose(turn=-34)}),
        "body": Keys(
            {
                14: Pose(),
                20: Pose(wide=0.97, high=1.05),
                28: Pose(),
                36: Pose(wide=1.08, high=0.88),
                43: (Pose(y=-20, wide=0.95, high=1.07), ease_out),
                50: (Pose(wide=1.08, high=0.9), ease_in),
                57: (Pose(y=-16, wide=0.96, high=1.06), ease_out),
                64: (Pose(wide=1.06, high=0.92), ease_in),
                71: Pose(),
            }
        ),
        **{name: Keys({36: Pose(), 43: (Pose(y=-17, turn=turn), ease_out), 50: (Pose(), ease_in), 57: (Pose(y=-13, turn=turn), ease_out), 64: (Pose(), ease_in)}) for name, turn in (("leftLeg", 18), ("rightLeg", -18))},
        "head": Keys({0: Pose(), 8: Pose(turn=7), 20: Pose(turn=-5), 34: Pose(), 50: Pose(turn=-6), 64: Pose(turn=6), 71: Pose()}),
        "brows": Keys({6: Pose(), 16: Pose(y=-4), 30: Pose(y=-4), 36: Pose()}),
        "tail": wag(15, 3),
    },
    {"cheer": 0, "hop": 31, "cheerEnd": 71},
)
GLOAT = Act(
    96,
    {
        "right": HIDDEN,
        "holding": lambda t: Pose(turn=5 * math.sin(math.tau * t)),
        **snips(16, 23, 30, 84),
        "left": lambda t: Pose(turn=-34 + 6 * math.sin(math.tau * 2 * t)),
        "body": lambda t: Pose(turn=2.5 * math.sin(math.tau * t), high=1 + 0.02 * math.sin(math.tau * 2 * t)),
        "head": lambda t: Pose(y=-4 * laugh((t - 0.42) / 0.4) if t > 0.42 else 0, turn=6 * math.sin(math.tau * t)),
        "jaw": lambda t: Pose(high=0.75 + 0.45 * (laugh((t - 0.42) / 0.4) if t > 0.42 else 0)),
        "eyes": blink(0.3, 0.08),
        "tail": wag(13, 2),
    },
    {"idle": 0, "idleEnd": 95},
)
# He has been left over, and gives himself up.
SULK = Act(
    84,
    {
        "left": wag(3, 12, 0.25),
        "right": wag(3, 12),
        "head": lambda t: Pose(y=6, turn=8 * math.sin(math.tau * t)),
        "jaw": Pose(y=-4, high=0.3),
        "brows": lambda t: Pose(y=-5 + math.sin(math.tau * t), high=-0.7),
        "eyes": blink(0.6, 0.08),
        "body": lambda t: Pose(high=0.96 + 0.02 * math.sin(math.tau * 2 * t)),
        "tail": lambda t: Pose(turn=34 + 4 * math.sin(math.tau * t)),
    },
    {"sigh": 0, "sighEnd": 83},
)

ANIMATIONS = [WOLF.animation("Wolf", 30, GLOAT, SHOW, SULK)]


def pictures():
    yield from WOLF.pictures()
    yield from WOLF.frames("GameWolf", (-96, -216, 96, 16), UNVEIL, density=1)
