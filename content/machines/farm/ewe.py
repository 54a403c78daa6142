"""The flock of the hill. Their feet stand at 0, 0, and they look to the right."""

import math

from kit.palette import INK, mix
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.puppet import Act, Keys, Part, Pose, Puppet, blink, ease_in, ease_out, wag
from machines.parts.stage import around

WOOL = "#ffffff 0,#fff6e4 .45,#d8bca8 1"
FACE, LEG = "#5a4260", "#4a3450"


def fleece(art, x, y, wide, high, curls=13):
    """A cloud of wool."""
    points = [(x + wide * math.cos(math.tau * i / curls), y + high * math.sin(math.tau * i / curls)) for i in range(curls)]
    r = math.pi * (wide + high) / curls * 0.62
    shape = f"M{points[0][0]:.1f} {points[0][1]:.1f}" + "".join(f"A{r:.1f} {r:.1f} 0 0 1 {px:.1f} {py:.1f}" for px, py in (*points[1:], points[0])) + "Z"
    art.path(shape, art.lin(WOOL), **inked(2.6))
    for number in range(7 * (wide > 30)):
        angle, far = number * 2.4, 0.22 + 0.09 * number
        cx, cy = x + wide * far * math.cos(angle), y + high * far * math.sin(angle)
        line(art, f"M{cx - 7:.0f} {cy:.0f}q1 -8 8 -7q7 2 4 8q-4 4 -6 -1", "#d8b8a0", 2)


def leg(art, colour=LEG):
    art.path("M-6 -6H6L5 30H-5Z", shaded(art, colour), **inked(2))
    art.path("M-6 26H6L8 36H-7Z", "#2a1a30", **inked(1.6))


def head(art):
    for side in -1, 1:
        art.path(f"M{side * 12} -16C{side * 26} -28 {side * 40} -16 {side * 36} -6C{side * 26} -2 {side * 16} -6 {side * 12} -10Z", shaded(art, FACE), **inked(2))
        art.path(f"M{side * 18} -14Q{side * 28} -18 {side * 32} -9Q{side * 24} -7 {side * 18} -10Z", "#ff9ab0")
    art.path("M-18 -20C-20 -38 20 -38 18 -20C19 0 16 24 0 25S-19 0 -18 -20Z", shaded(art, FACE), **inked(2.4))
    art.ellipse(0, 16, 11, 8, mix(FACE, "#ffc8c0", 0.55), **inked(1.4))
    for side in -1, 1:
        art.circle(side * 4, 14, 1.6, INK)
    line(art, "M-5 20Q0 24 5 20", INK, 1.8)
    fleece(art, 0, -30, 15, 9, 8)


def eyes(art):
    for side in -1, 1:
        art.circle(side * 9, 0, 6.8, "#fff", **inked(1.4))
        art.circle(side * 9 + 1, 1, 4, INK)
        art.circle(side * 9 - 0.6, -1.4, 1.6, "#fff")


def bell(art):
    line(art, "M-14 -6Q0 4 14 -6", "#e8343a", 5)
    art.path("M-8 0Q-7 -8 0 -8T8 0L10 8H-10Z", art.lin("#fffbc0 0,#ffc83a .5,#b86a14 1"), **inked(1.8))
    ball(art, 0, 10, 3, "#b86a14", 1.2)


def flock(name):
    parts = [Part("ground", around(74, 13), lambda art: art.glow(0, 0, 70, "#1c3a10", 0.7, 11))]
    for number, (x, colour) in enumerate(((-20, "#33243c"), (34, "#33243c"), (-34, LEG), (20, LEG))):
        parts.append(Part(f"leg{number}", around(12, 40), lambda art, colour=colour: leg(art, colour), "fleece", (x, 26)))
    return Puppet(
        name,
        [
            *parts,
            Part("tail", around(20), lambda art: fleece(art, 0, 0, 9, 8, 7), "fleece", (-58, -8)),
            Part("fleece", around(76, 56), lambda art: fleece(art, 0, 0, 52, 34), "ground", (0, -62), (0, 62)),
            Part("bell", around(18, 16), bell, "head", (-3, 31), (0, -8), lag=3),
            Part("head", (-44, -54, 44, 30), head, "fleece", (46, -22), (-6, 6)),
            Part("eyes", around(18, 10), eyes, "head", (0, -12)),
        ],
    )


EWE = flock("Ewe")


GRAZE = Act(
    90,
    {
        "head": Keys({0: Pose(), 16: Pose(6, 34, 26), 26: Pose(3, 36, 20), 34: Pose(8, 34, 28), 44: Pose(3, 36, 20), 56: Pose(), 70: Pose(turn=-9), 89: Pose()}),
        "tail": wag(24, 6),
        "fleece": lambda t: Pose(high=1 + 0.025 * math.sin(math.tau * 2 * t)),
        "eyes": blink(0.72, 0.07),
    },
)
CHEER = Act(
    48,
    {
        "fleece": Keys(
            {
                0: Pose(),
                5: Pose(wide=1.1, high=0.84),
                14: (Pose(y=-32, turn=-8, wide=0.95, high=1.06), ease_out),
                21: (Pose(wide=1.1, high=0.86), ease_in),
                30: (Pose(y=-24, turn=7, wide=0.95, high=1.05), ease_out),
                37: (Pose(wide=1.06, high=0.92), ease_in),
                47: Pose(),
            }
        ),
        "head": wag(14, 2),
        "tail": wag(36, 8),
        **{f"leg{number}": wag(22 * (-1) ** number, 3) for number in range(4)},
    },
)
SIGH = Act(
    40,
    {
        "head": Keys({0: Pose(), 10: Pose(2, 14, 18), 28: Pose(2, 14, 18), 39: Pose()}),
        "fleece": wag(3, 5),
        "eyes": Keys({0: Pose(), 6: Pose(wide=1.15, high=1.25), 30: Pose(wide=1.15, high=1.25), 39: Pose()}),
    },
)
REST = Act(1)


def portrait(art, act=REST, frame=0):
    """Around her middle, about 160 wide."""
    with art.at(-4, 62):
        EWE.draw(art, act, frame)
