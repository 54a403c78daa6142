"""The crab of the cove, his feet at 0, 0."""

import math

from kit.palette import INK
from machines.parts.paint import inked, line, shaded
from machines.parts.puppet import SIDES, Act, Keys, Part, Pose, Puppet, blink, ease_in, ease_out, mirrored, wag
from machines.parts.stage import around

RED = "#ff5238"


def leg(art):
    """Out and down, from the shell's edge."""
    for colour, width in (INK, 11), (RED, 7):
        art.path("M0 0Q20 -12 27 4L31 23", stroke=colour, stroke_width=width, stroke_linecap="round", stroke_linejoin="round")
    line(art, "M4 -3Q18 -9 24 2", "#ffb090", 2, opacity=".8")


def shell(art):
    art.path("M-56 2C-62 -34 -30 -46 0 -46S62 -34 56 2C48 28 24 34 0 34S-48 28 -56 2Z", shaded(art, RED), **inked(2.4))
    art.path("M-40 10Q0 24 40 10Q32 30 0 31Q-32 30 -40 10Z", "#ffd8a8", opacity=".85")
    art.ellipse(-18, -31, 21, 7, "#fff", opacity=".45")
    for x, y, r in (-42, -14, 4.5), (-33, -25, 3), (43, -12, 4), (34, -24, 3), (22, -34, 2.4):
        art.circle(x, y, r, "#ffb26a", opacity=".9")
    for side in -1, 1:
        art.glow(side * 34, 6, 13, "#ff2848", 0.6, 9)
    art.path("M-19 -2Q0 4 19 -2Q14 18 0 18T-19 -2Z", "#7a0c24", **inked(1.5))
    art.ellipse(0, 14, 8, 4, "#ff7a8a")


def eye(art):
    for colour, width in (INK, 9), (RED, 5.5):
        art.path("M0 4V-14", stroke=colour, stroke_width=width, stroke_linecap="round")
    art.circle(0, -23, 12.5, "#fff", **inked(1.8))
    art.circle(1, -21, 7.4, "#1a6a8a")
    art.circle(1, -21, 4.4, INK)
    art.circle(-1.6, -24.5, 2.6, "#fff")


def arm(art):
    for colour, width in (INK, 15), (RED, 10.5):
        art.path("M0 0Q20 2 24 -20", stroke=colour, stroke_width=width, stroke_linecap="round")
    line(art, "M6 -2Q16 -3 19 -15", "#ffb090", 2.4, opacity=".8")


def claw(art):
    """The lower half, which holds still."""
    art.path("M-10 4C-20 -14 -8 -40 10 -46Q4 -32 6 -20Q16 -24 26 -22C22 -2 8 14 -10 4Z", shaded(art, RED), **inked(2.2))
    art.ellipse(-6, -16, 4, 9, "#fff", opacity=".45", transform="rotate(14)")


def pincer(art):
    art.path("M0 2C-4 -18 8 -32 26 -34C36 -22 34 -4 20 4Q22 -8 16 -14Q8 -10 0 2Z", shaded(art, RED), **inked(2.2))


def parts():
    yield Part("ground", around(80, 14), lambda art: art.glow(0, 0, 78, "#7a3a10", 0.6, 11))
    for side, sign in SIDES.items():
        for number, (x, y) in enumerate(((40, 2), (46, -8), (46, -18))):
            yield Part(f"{side} leg{number}", around(40, 32), mirrored(leg, sign), "shell", (sign * x, y + 4))
    for side, sign in SIDES.items():
        yield Part(f"{side} eye", (-16, -42, 16, 10), eye, "shell", (sign * 17, -38), lag=1)
    yield Part("shell", around(66, 52), shell, "ground", (0, -36), (0, 34))
    for side, sign in SIDES.items():
        yield Part(f"{side} arm", around(38, 34), mirrored(arm, sign), "shell", (sign * 48, -12))
        hand = f"{side} claw"
        yield Part(f"{side} pincer", around(46), mirrored(pincer, sign), hand, (sign * 4, -8))
        yield Part(hand, around(46, 54), mirrored(claw, sign), f"{side} arm", (sign * 25, -24), lag=1)


CRAB = Puppet("Crab", list(parts()))


def snip(speed, phase=0.0, wide=26):
    """Opens and shuts."""
    return lambda t: Pose(turn=wide * max(0.0, math.sin(math.tau * (speed * t + phase))))


def scuttle(steps):
    legs = {}
    for side, sign in SIDES.items():
        for number in range(3):
            legs[f"{side} leg{number}"] = wag(sign * 9 * (-1) ** number, steps)
    return legs


def claws(left, right, speed):
    return {
        "left arm": left,
        "right arm": right,
        "left pincer": lambda t: Pose(turn=-snip(speed)(t).turn),
        "right pincer": snip(speed, 0.3),
    }


def eyes(when):
    return {"left eye": blink(when, 0.08), "right eye": blink(when, 0.08)}


IDLE = Act(
    96,
    {
        "shell": Keys({0: Pose(), 16: Pose(-13, -2, -3), 32: Pose(-13, 0, 2), 56: Pose(13, -2, 3), 72: Pose(13, 0, -2), 95: Pose()}),
        **scuttle(6),
        **claws(wag(7, 2), wag(-7, 2), 3),
        **eyes(0.6),
    },
)
CHEER = Act(
    48,
    {
        "shell": Keys(
            {
                0: Pose(),
                5: Pose(wide=1.1, high=0.84),
                13: (Pose(y=-40, turn=-7, wide=0.95, high=1.06), ease_out),
                20: (Pose(wide=1.1, high=0.86), ease_in),
                28: (Pose(y=-32, turn=7, wide=0.95, high=1.06), ease_out),
                35: (Pose(wide=1.08, high=0.9), ease_in),
                47: Pose(),
            }
        ),
        **scuttle(5),
        **claws(Keys({0: Pose(), 10: Pose(turn=34), 36: Pose(turn=34), 47: Pose()}), Keys({0: Pose(), 10: Pose(turn=-34), 36: Pose(turn=-34), 47: Pose()}), 6),
    },
)
SIGH = Act(
    40,
    {
        "shell": Keys({0: Pose(), 10: Pose(y=2, wide=1.07, high=0.86), 28: Pose(y=2, wide=1.07, high=0.86), 39: Pose()}),
        **claws(Keys({0: Pose(), 10: Pose(turn=-26), 28: Pose(turn=-26), 39: Pose()}), Keys({0: Pose(), 10: Pose(turn=26), 28: Pose(turn=26), 39: Pose()}), 0),
        **eyes(0.5),
    },
)
REST = Act(1)


def portrait(art, act=REST, frame=0):
    """Around his middle, about 150 wide."""
    with art.at(0, 42):
        CRAB.draw(art, act, frame)
