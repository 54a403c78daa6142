"""The rubber ducks of the pool deck, seen from the side. They swim to the right; their water line is at 0, 0."""

import math

from kit.palette import INK, mix
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.puppet import Act, Keys, Part, Pose, Puppet, ease_in, ease_out

COLOURS = "#ffd82a", "#ff7ab8", "#4ac0ff", "#7ce04a", "#b07af0"
ORANGE, NAVY = "#ff8a1c", "#1c3a8a"


def body(art, colour):
    shape = "M-27 -16C-24 -14 -20 -14 -14 -16C-4 -20 16 -18 20 -6C23 6 14 13 0 13C-18 13 -25 2 -27 -16Z"
    art.path(shape, shaded(art, colour), **inked(2))
    art.path("M-22 4Q-4 13 18 5Q12 12 0 12Q-16 12 -22 4Z", mix(colour, "#a83a1c", 0.35), opacity=".6")


def wing(art, colour):
    art.path("M-13 -8C-4 -13 10 -10 8 -2C6 6 -8 6 -14 0Q-10 0 -10 -2Q-14 -3 -13 -8Z", shaded(art, mix(colour, "#ffffff", 0.15)), **inked(1.7))


def head(art, colour):
    art.path("M12 -14C19 -17 28 -15 30 -11C27 -6 18 -6 12 -8Z", shaded(art, ORANGE), **inked(1.6))
    line(art, "M14 -11.5Q22 -11 28 -11.5", INK, 1.2)
    art.circle(2, -14, 14.5, shaded(art, colour), **inked(2))
    art.path("M-2 -28Q0 -34 6 -32Q4 -30 5 -27Z", shaded(art, colour), **inked(1.5))
    art.ellipse(-2, -21, 5, 3.2, "#fff", opacity=".7", transform="rotate(-24 -2 -21)")
    art.glow(6, -7, 6, "#ff6a4a", 0.6, 4)


def eye(art):
    art.ellipse(0, 0, 4.4, 5.2, "#fff", **inked(1.3))
    art.circle(1, 0.6, 2.8, INK)
    art.circle(0, -0.8, 1.1, "#fff")


def cap(art):
    """Of a captain."""
    art.path("M-13 0C-18 -11 18 -14 15 -2Q2 3 -13 0Z", art.lin("#ffffff 0,#c8d8f0 1"), **inked(1.7))
    art.path("M-12.5 -1Q2 3 14.5 -2.5L15 2Q2 7 -12 3Z", NAVY, **inked(1.4))
    art.path("M8 2Q18 1 21 5Q14 8 8 5.5Z", "#1a1a2c", **inked(1.4))
    ball(art, 3, -5, 2.8, "#ffd24a", 1)


def parts(colour, hat):
    yield Part("body", (-32, -26, 28, 18), lambda art: body(art, colour), None, (0, 0), (0, 4))
    yield Part("head", (-18, -38, 36, 6), lambda art: head(art, colour), "body", (9, -12), (0, 0), lag=2)
    yield Part("eye", (-7, -8, 7, 8), eye, "head", (7, -17))
    if hat:
        yield Part("cap", (-20, -18, 26, 12), cap, "head", (2, -26), (0, 0), lag=1)
    yield Part("wing", (-20, -16, 14, 10), lambda art: wing(art, colour), "body", (-4, 0), (-10, -3))


def bird(number, hat=False):
    return Puppet(f"Duck{number}", list(parts(COLOURS[number - 1], hat)))


BOUNCE = Act(
    30,
    {
        "body": Keys({0: Pose(), 5: Pose(high=0.84, wide=1.08), 12: (Pose(y=-19, turn=-12, high=1.06), ease_out), 20: (Pose(y=0, high=0.9, wide=1.06), ease_in), 29: Pose()}),
        "head": Keys({0: Pose(), 12: Pose(turn=-10), 20: Pose(turn=6), 29: Pose()}),
        "wing": lambda t: Pose(turn=-46 * abs(math.sin(3 * math.pi * t))),
        "cap": Keys({0: Pose(), 12: Pose(y=-3), 16: (Pose(y=-9, turn=-8), ease_out), 22: (Pose(), ease_in), 29: Pose()}),
    },
)
CAPTAIN = bird(1, hat=True)
