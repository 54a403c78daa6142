"""The frog of the pond, his feet at 0, 0."""

from kit.palette import INK
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.puppet import SIDES, Act, Keys, Part, Pose, Puppet, blink, ease_in, ease_out, mirrored
from machines.parts.stage import around

JADE, BELLY = "#3cc05a", "#f4ffc0"


def hind(art):
    """The right thigh and its foot."""
    art.path("M-10 -6C6 -48 48 -44 52 -14C54 2 34 8 16 6Z", shaded(art, JADE), **inked(2.8))
    art.path("M6 4C20 -4 44 -4 66 6L60 10L68 15L56 15L58 21L44 16L30 20Q10 18 6 4Z", shaded(art, JADE), **inked(2.4))
    for x, y, r in (24, -28, 5), (38, -18, 4):
        art.circle(x, y, r, "#1c8a3c", opacity=".6")


def body(art):
    shape = "M0 -92C-36 -92 -50 -52 -50 -30C-50 0 -28 8 0 8S50 0 50 -30C50 -52 36 -92 0 -92Z"
    art.path(shape, shaded(art, JADE), **inked(3))
    art.path("M0 -74C-24 -74 -34 -44 -34 -26C-34 -4 -18 2 0 2S34 -4 34 -26C34 -44 24 -74 0 -74Z", shaded(art, BELLY), **inked(1.8))
    for y, half in (-44, 30), (-28, 34), (-12, 31):
        line(art, f"M{-half} {y}Q0 {y + 9} {half} {y}", "#b8d870", 2.4)


def front(art):
    """The right arm."""
    for colour, width in (INK, 19), (JADE, 13):
        line(art, "M0 0C16 14 12 34 6 50", colour, width)
    for x in -8, 5, 18:
        line(art, f"M6 50L{x} 61", INK, 10)
        line(art, f"M6 50L{x} 61", JADE, 5.5)
        ball(art, x, 62, 4.6, JADE, 1.6)


def head(art):
    for side in -1, 1:
        art.circle(side * 31, -40, 22, shaded(art, JADE), **inked(3))
    shape = "M0 -48C-44 -48 -66 -24 -66 -2C-66 22 -36 32 0 32S66 22 66 -2C66 -24 44 -48 0 -48Z"
    art.path(shape, shaded(art, JADE), **inked(3))
    for side in -1, 1:
        art.circle(side * 31, -40, 18.5, shaded(art, JADE))
        art.glow(side * 46, 4, 14, "#ff7a8a", 0.7, 10)
        art.circle(side * 7, -15, 2.6, "#1c6a2c")
    art.path("M-46 2Q0 24 46 2Q32 24 0 24T-46 2Z", "#7a1430", **inked(2))
    art.path("M-22 17Q0 10 22 17Q12 24 0 24T-22 17Z", "#ff8a9a")
    line(art, "M-52 -2Q-48 2 -44 3M52 -2Q48 2 44 3", INK, 3)
    art.ellipse(-18, -34, 13, 5, "#fff", opacity=".5")


def eyes(art):
    for side in -1, 1:
        art.circle(side * 31, 0, 14, "#ffffff", **inked(2))
        art.circle(side * 30, 1, 9.5, "#ffb82a")
        art.ellipse(side * 30, 1, 6.5, 5, INK)
        art.circle(side * 30 - 3.5, -4, 3.2, "#fff")


def crown(art):
    art.crown(0, -20, 44, "#d42a5f")


def parts():
    yield Part("ground", around(84, 15), lambda art: art.glow(0, 4, 82, INK, 0.7, 12))
    for side, sign in SIDES.items():
        box = (-18, -52, 74, 28) if sign > 0 else (-74, -52, 18, 28)
        yield Part(f"{side} leg", box, mirrored(hind, sign), "ground", (sign * 20, -12))
    yield Part("body", (-58, -100, 58, 16), body, "ground", (0, -10), (0, 6))
    for side, sign in SIDES.items():
        yield Part(f"{side} arm", (-34, -14, 34, 74), mirrored(front, sign), "body", (sign * 34, -56))
    yield Part("head", (-74, -70, 74, 40), head, "body", (0, -104), (0, 24), lag=1)
    yield Part("eyes", around(50, 18), eyes, "head", (0, -42))
    yield Part("crown", (-40, -60, 40, 12), crown, "head", (0, -42), lag=2)


FROG = Puppet("Frog", list(parts()))
LEAP = Act(
    40,
    {
        "ground": Pose(),
        "body": Keys({0: Pose(), 7: Pose(high=0.82, wide=1.1), 16: (Pose(y=-34, high=1.12, wide=0.94), ease_out), 25: (Pose(high=0.84, wide=1.1), ease_in), 32: Pose(high=1.04), 39: Pose()}),
        "left leg": Keys({0: Pose(), 7: Pose(high=0.9), 16: (Pose(y=-30, turn=34, x=4), ease_out), 25: (Pose(), ease_in), 39: Pose()}),
        "right leg": Keys({0: Pose(), 7: Pose(high=0.9), 16: (Pose(y=-30, turn=-34, x=-4), ease_out), 25: (Pose(), ease_in), 39: Pose()}),
        "left arm": Keys({0: Pose(), 16: Pose(turn=70), 25: Pose(), 39: Pose()}),
        "right arm": Keys({0: Pose(), 16: Pose(turn=-70), 25: Pose(), 39: Pose()}),
        "crown": Keys({0: Pose(), 16: Pose(y=-6), 20: Pose(y=-16), 27: (Pose(), ease_in), 39: Pose()}),
        "eyes": blink(0.8, 0.12),
    },
)
REST = Act(1)
