"""The puppy of the yard. He sits with his paws at 0, 0, and looks at the player."""

import math

from kit.palette import GOLD, INK
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.puppet import SIDES, Act, Keys, Part, Pose, Puppet, blink, ease_in, ease_out, mirrored, wag
from machines.parts.stage import around

COAT, CREAM, EAR, COLLAR = "#f0a850", "#fff4de", "#9a5426", "#12a8b0"


def tail(art):
    for colour, width in (INK, 17), (COAT, 12):
        line(art, "M0 0C22 2 34 -12 30 -32", colour, width)
    line(art, "M31 -22L30 -32", CREAM, 11)


def body(art):
    for side in -1, 1:  # haunches, and the feet before them
        art.ellipse(side * 27, -18, 19, 21, shaded(art, COAT), **inked(2.4))
        art.ellipse(side * 35, -4, 18, 10, art.lin("#ffffff 0,#f8dcb8 1"), **inked(2.2))
        line(art, f"M{side * 42} -8v7M{side * 35} -9v8", INK, 1.7, opacity=".7")
    art.path("M-26 0C-38 -20 -32 -58 -17 -72H17C32 -58 38 -20 26 0Q0 6 -26 0Z", shaded(art, COAT), **inked(2.6))
    art.path("M-15 -70Q0 -76 15 -70C23 -46 17 -16 0 -8C-17 -16 -23 -46 -15 -70Z", art.lin(f"#ffffff 0,{CREAM} .5,#f0cc9c 1"))
    line(art, "M-6 -40l4 5l4 -5M-2 -28l4 5l4 -5", "#e0b080", 2)


def leg(art):
    art.path("M-9 -6C-4 -12 8 -10 9 -2L10 36C14 48 -14 48 -10 36Z", art.lin(f"{COAT} 0,{COAT} .45,{CREAM} .6,#f4d4ac 1"), **inked(2.4))
    line(art, "M-4 38v6M3 38v6", INK, 1.7, opacity=".7")


def collar(art):
    art.path("M-22 -7Q0 5 22 -7L23 3Q0 17 -23 3Z", shaded(art, COLLAR), **inked(2))
    for x in -14, 14:
        ball(art, x, 1.5, 2.3, "#ffe07a", 0.9)
    art.circle(0, 17, 8.5, art.lin(GOLD), **inked(1.8))
    paw(art, 0, 18, 0.27, "#8a4a12")


def paw(art, x, y, size, fill):
    """A print."""
    with art.at(x, y, size):
        art.path("M0 -4C10 -4 18 8 14 15C9 22 4 15 0 15S-9 22 -14 15C-18 8 -10 -4 0 -4Z", fill)
        for dx, dy, turn in (-15, -6, -24), (-6, -15, -8), (6, -15, 8), (15, -6, 24):
            art.ellipse(dx, dy, 4.6, 6.6, fill, transform=f"rotate({turn} {dx} {dy})")


def head(art):
    art.path("M-39 -2C-44 -38 -20 -46 0 -46S44 -38 39 -2C37 18 20 28 0 28S-37 18 -39 -2Z", shaded(art, COAT), **inked(2.6))
    art.path("M-6 -44Q0 -47 6 -44C10 -28 9 -14 13 -4H-13C-9 -14 -10 -28 -6 -44Z", CREAM)
    art.path("M12 -30C26 -34 36 -24 34 -8C28 2 14 0 10 -8Z", EAR, opacity=".85")
    art.ellipse(-14, -36, 13, 5, "#fff", opacity=".35", transform="rotate(-14 -14 -36)")
    art.path("M-24 12C-24 -4 -10 -8 0 -8S24 -4 24 12C22 26 10 29 0 29S-22 26 -24 12Z", art.lin(f"#ffffff 0,{CREAM} .5,#f0cc9c 1"), **inked(1.8))
    for side in -1, 1:
        art.glow(side * 29, 8, 11, "#ff5a4a", 0.5, 8)
        for x, y in (13, 11), (17, 15), (10, 17):
            art.circle(side * x, y, 1.1, "#b07a4a")


def mouth(art):
    art.path("M-11 0Q0 5 11 0Q10 17 0 17T-11 0Z", "#7a0c24", **inked(1.8))
    art.path("M-6 8Q0 4 6 8L5 17Q0 26 -5 17Z", art.lin("#ffa0b0 0,#f0506a 1"), **inked(1.4))


def nose(art):
    line(art, "M0 5v4M-12 10Q-6 15 0 9Q6 15 12 10", INK, 2.4)
    art.path("M-9 -4Q0 -8 9 -4Q8 5 0 7T-9 -4Z", art.lin("#6a4a5a 0,#2a1420 1"), **inked(1.6))
    art.ellipse(-3, -3, 3, 1.5, "#fff", opacity=".8")


def eye(art):
    art.ellipse(0, 0, 8.4, 9.8, art.lin("#3a1a10 0,#7a4420 1"), **inked(2))
    art.ellipse(0, 1, 5.2, 6.4, "#1c0a10")
    art.circle(-2.6, -3.6, 3.2, "#fff")
    art.circle(3, 3.4, 1.7, "#fff", opacity=".85")


def ear(art):
    """The right one hangs down from its root."""
    art.path("M-7 -5C4 -15 22 -8 26 12C29 30 25 46 14 47C3 47 2 30 -3 18Z", shaded(art, EAR), **inked(2.5))
    line(art, "M12 4Q19 16 16 34", "#c88050", 3, opacity=".7")


def parts():
    yield Part("ground", around(66, 13), lambda art: art.glow(0, 0, 64, "#1c3a08", 0.75, 11))
    yield Part("tail", (-14, -46, 46, 14), tail, "body", (28, -14), lag=1)
    yield Part("body", (-60, -82, 60, 12), body, "ground")
    for side, sign in SIDES.items():
        yield Part(f"{side} leg", around(18, 52), leg, "body", (sign * 12, -44))
    yield Part("collar", (-28, -14, 28, 30), collar, "body", (0, -68), lag=2)
    yield Part("head", (-48, -52, 48, 34), head, "body", (0, -98), (0, 24))
    yield Part("mouth", around(16, 30), mouth, "head", (0, 12))
    yield Part("nose", around(18, 20), nose, "head", (0, 1))
    for side, sign in SIDES.items():
        yield Part(f"{side} eye", around(13), eye, "head", (sign * 17, -12))
        yield Part(f"{side} ear", around(34, 52), mirrored(ear, sign), "head", (sign * 29, -33), lag=3)


PUPPY = Puppet("Puppy", list(parts()))


def flap(side, degrees, times):
    """An ear flies up, and falls."""
    return lambda t: Pose(turn=-side * degrees * abs(math.sin(math.pi * times * t)))


def shut(when, lasting=0.06):
    return {f"{side} eye": blink(when, lasting) for side in SIDES}


IDLE = Act(
    110,
    {
        "body": lambda t: Pose(high=1 + 0.014 * math.sin(math.tau * 3 * t)),
        "tail": wag(16, 9),
        "head": Keys({0: Pose(), 14: Pose(turn=-13, y=1), 40: Pose(turn=-13, y=1), 52: Pose(turn=10), 72: Pose(turn=10, y=-2), 84: Pose(y=4), 92: Pose(y=-2), 109: Pose()}),
        "mouth": Keys({0: Pose(high=0.1), 52: Pose(high=0.1), 60: Pose(), 78: Pose(), 86: Pose(high=0.1), 109: Pose(high=0.1)}),
        "right ear": Keys({0: Pose(), 16: Pose(), 20: Pose(turn=-34), 30: Pose(turn=-30), 38: Pose(), 109: Pose()}),
        "left leg": Keys({0: Pose(), 54: Pose(), 60: Pose(turn=34, y=-6), 66: Pose(turn=20, y=-4), 72: Pose(turn=34, y=-6), 82: Pose(), 109: Pose()}),
        **shut(0.42),
    },
)
CHEER = Act(
    48,
    {
        "body": Keys(
            {
                0: Pose(),
                5: Pose(wide=1.1, high=0.84),
                14: (Pose(y=-40, turn=-6, wide=0.95, high=1.08), ease_out),
                21: (Pose(wide=1.1, high=0.86), ease_in),
                29: (Pose(y=-32, turn=6, wide=0.95, high=1.06), ease_out),
                36: (Pose(wide=1.08, high=0.9), ease_in),
                47: Pose(),
            }
        ),
        "tail": wag(34, 9),
        "head": wag(9, 2),
        "left ear": flap(-1, 62, 2),
        "right ear": flap(1, 62, 2),
        "left leg": Keys({0: Pose(), 12: Pose(turn=62, y=-6), 32: Pose(turn=62, y=-6), 47: Pose()}),
        "right leg": Keys({0: Pose(), 12: Pose(turn=-62, y=-6), 32: Pose(turn=-62, y=-6), 47: Pose()}),
    },
)
SIGH = Act(
    44,
    {
        "head": Keys({0: Pose(), 10: Pose(y=12, turn=12), 32: Pose(y=12, turn=12), 43: Pose()}),
        "mouth": Keys({0: Pose(high=0.1), 43: Pose(high=0.1)}),
        "tail": Keys({0: Pose(), 10: Pose(turn=60), 32: Pose(turn=60), 43: Pose()}),
        **shut(0.5, 0.3),
    },
)
REST = Act(1)


def portrait(art, act=REST, frame=0):
    """Around his middle, about 140 high."""
    with art.at(0, 68):
        PUPPY.draw(art, act, frame)
