"""The lucky seven who owns the cabinet, his shoes at 0, 0."""

from kit.palette import GOLD, INK
from machines.parts.paint import inked, line, shaded
from machines.parts.puppet import SIDES, Act, Part, Pose, Puppet, mirrored
from machines.parts.stage import around

RED = "#ff2a3a"
SHAPE = "M-48 -92Q-50 -122 -38 -122H46Q58 -122 56 -106L54 -92Q52 -84 46 -74Q20 -32 16 -4Q14 8 0 8H-16Q-30 8 -26 -8Q-18 -44 6 -78H-32Q-46 -78 -48 -92Z"


def figure(art, fill=None):
    """The number itself, around 0, -56."""
    art.path(SHAPE, INK, stroke=INK, stroke_width="19", stroke_linejoin="round")
    art.path(SHAPE, art.lin(GOLD), stroke=art.lin(GOLD), stroke_width="12", stroke_linejoin="round")
    art.path(SHAPE, fill or art.lin("#ffb0a8 0,#ff4a4a .3,#e0102c .6,#8a0420 1"), **inked(2.6))
    art.path("M-38 -110Q-38 -116 -30 -116H38Q46 -116 46 -110Q0 -102 -38 -110Z", "#fff", opacity=".6")
    line(art, "M34 -70Q12 -38 6 -10", "#ffffff", 4.5, opacity=".45")


def eyes(art):
    for side in -1, 1:
        art.ellipse(side * 15, 0, 12.5, 16, "#ffffff", **inked(2.4))
        art.ellipse(side * 13, 3, 5.6, 8.6, INK)
        art.circle(side * 13 - 2, -1, 2.6, "#fff")


def mouth(art):
    art.path("M-17 -5Q0 3 17 -9Q16 13 0 13T-17 -5Z", "#5c0414", **inked(2.2))
    art.path("M-9 9Q0 3 10 7Q6 13 0 13T-9 9Z", "#ff8a8a")


def arm(art):
    """The right one, hanging down, with its glove."""
    for colour, width in (INK, 10), ("#3a1c5c", 5.5):
        line(art, "M0 0Q16 14 8 36", colour, width)
    art.path("M-6 36Q8 28 22 36L20 44H-4Z", shaded(art, "#ffffff"), **inked(1.8))
    art.ellipse(8, 54, 14, 13, shaded(art, "#ffffff"), **inked(2.4))
    line(art, "M2 58v6M8 59v7M14 58v6", INK, 1.8)


def leg(art):
    for colour, width in (INK, 11), ("#3a1c5c", 6.5):
        line(art, "M0 0V24", colour, width)
    art.path("M-12 38C-14 24 0 20 10 22C24 22 32 30 32 38Z", shaded(art, "#ffc83a"), **inked(2.4))


def topper(art):
    art.path("M-22 -4L-19 -36Q0 -44 20 -36L23 -4Q0 6 -22 -4Z", shaded(art, "#6a2cb8"), **inked(2.4))
    art.path("M-22 -13Q0 -4 23 -13L23 -3Q0 6 -22 -4Z", art.lin(GOLD), **inked(1.6))
    art.path("M-40 2Q0 -14 40 2Q20 12 0 10T-40 2Z", shaded(art, "#6a2cb8"), **inked(2.4))


def parts():
    yield Part("ground", around(60, 12), lambda art: art.glow(0, 0, 58, INK, 0.7, 10))
    for side, sign in SIDES.items():
        yield Part(f"{side} leg", (-40, -8, 40, 44), mirrored(leg, sign), "body", (-6 + sign * 13, 4))
    yield Part("body", (-66, -142, 70, 24), figure, "ground", (0, -44), (0, 40))
    yield Part("mouth", around(22, 18), mouth, "body", (18, -70))
    yield Part("eyes", around(32, 20), eyes, "body", (2, -98))
    yield Part("hat", (-46, -48, 46, 16), topper, "body", (0, -124), lag=2)
    for side, (x, y) in {"left": (-42, -84), "right": (36, -50)}.items():
        yield Part(f"{side} arm", (-30, -10, 30, 72), mirrored(arm, SIDES[side]), "body", (x, y))


SEVEN = Puppet("Seven", list(parts()))


WELCOMING = Act(1, {"left arm": Pose(turn=30), "right arm": Pose(turn=-150)})

