"""The count who gives the ball, his feet at 0, 0. He means no harm."""

from dataclasses import replace

from kit.palette import GOLD, INK
from machines.parts.figure import act, dressed, face, figure, stance
from machines.parts.paint import ball, inked, line, rounded, shaded
from machines.parts.puppet import Act, Keys, Part, Pose, Puppet, ease_in, ease_out

BLOOD, INDIGO, PALE, HAIR = "#c80c30", "#2c2a84", "#dcd4f0", "#1c1830"


def head(art):
    art.path("M-39 -30C-48 -96 48 -96 39 -30L34 -12H-34Z", shaded(art, HAIR), **inked(2.2))
    for side in -1, 1:
        art.path(f"M{side * 32} -34L{side * 50} -52L{side * 40} -18Z", shaded(art, PALE), **inked(1.8))
    face(art, PALE, jaw=20)
    art.path("M-36 -38C-40 -88 40 -88 36 -38Q26 -62 12 -64L0 -50L-12 -64Q-26 -62 -36 -38Z", shaded(art, HAIR), **inked(1.8))
    line(art, "M-24 -74Q-10 -82 4 -79", "#7a78c8", 3, opacity=".8")
    line(art, "M-2 -24Q2 -20 4 -24", "#8a6a9a", 2.2)
    art.path("M-13 -13Q0 -5 13 -13Q8 -2 0 -2T-13 -13Z", "#5c0418", **inked(1.6))
    for side in -1, 1:
        art.path(f"M{side * 8} -12L{side * 6.5} -3L{side * 4} -10Z", "#ffffff", **inked(0.8))


def gaze(art):
    """Behind his mask."""
    mask = "M-33 -6C-24 -18 -8 -13 0 -7C8 -13 24 -18 33 -6C32 8 20 14 10 9Q0 2 -10 9C-20 14 -32 8 -33 -6Z"
    art.path(mask, art.lin("#5a58c8 0,#2c2a84 .5,#14124c 1"), **inked(2))
    art.path(mask, stroke="#ffd24a", stroke_width="1.6", transform="scale(.93 .86)")
    for side in -1, 1:
        art.ellipse(side * 13, -1, 7.4, 6.6, "#fff", **inked(1.4))
        art.circle(side * 13 + 1, -0.6, 4.4, "#e01838")
        art.circle(side * 13 + 1, -0.6, 2.3, INK)
        art.circle(side * 13 - 0.6, -2.4, 1.4, "#fff")


def waistcoat(art):
    art.path("M-34 -100H34C46 -70 52 -36 46 -8Q0 6 -46 -8C-52 -36 -46 -70 -34 -100Z", rounded(art, HAIR), **inked())
    art.path("M-20 -101H20L24 -6Q0 2 -24 -6Z", shaded(art, BLOOD), **inked(1.6))
    art.path("M-15 -102L0 -70L15 -102L9 -106H-9Z", shaded(art, "#ffffff"), **inked(1.6))
    art.path("M-3 -88Q-16 -98 -17 -84Q-16 -72 -3 -80ZM3 -88Q16 -98 17 -84Q16 -72 3 -80Z", shaded(art, INDIGO), **inked(1.4))
    ball(art, 0, -84, 4, "#ffd24a", 1.2)
    for y in -58, -42, -26:
        ball(art, 0, y, 3, "#ffd24a", 1)
    for side in -1, 1:
        line(art, f"M{side * 20} -98L{side * 25} -10", "#5a58c8", 2.4)


def cape(art):
    """Black without, red within."""
    art.path("M-30 -4C-70 40 -84 110 -92 176Q-62 168 -46 178Q-22 166 0 178Q22 166 46 178Q62 168 92 176C84 110 70 40 30 -4Z", art.lin("#e8284a 0,#a80c2c .5,#4a0418 1"), **inked(2.8))
    for side in -1, 1:
        for x, foot in (18, 46), (26, 70):
            line(art, f"M{side * x} 20Q{side * (x + foot) * 0.55:.0f} 90 {side * foot} 166", "#5c0418", 2.6, opacity=".7")
        art.path(f"M{side * 14} 2C{side * 26} -14 {side * 44} -46 {side * 58} -56C{side * 62} -30 {side * 52} 2 {side * 34} 12Z", art.lin("#e8284a 0,#8a0c28 1"), **inked(2.4))
    art.path("M-13 0Q0 8 13 0L10 9Q0 14 -10 9Z", art.lin(GOLD), **inked(1.4))


BASE = figure(
    "Count",
    replace(
        dressed(HAIR, "#2a2648", "#14121c", hair=HAIR, skin=PALE),
        body=waistcoat,
        head=head,
        eyes=gaze,
    ),
)
parts = list(BASE.parts.values())
COUNT = Puppet("Count", [parts[0], Part("cape", (-100, -64, 100, 186), cape, "body", (0, -96), lag=1), *parts[1:]])

POISED = (40, 74), (16, 14)
WALTZ = act(
    72,
    {
        0: stance(*POISED),
        12: stance((60, 110), (40, 66), lean=-5, nod=5, x=-6, squash=0.03),
        24: stance((96, 150), (20, 20), lean=5, nod=-7, x=2, squash=-0.03, legs=6),
        36: stance((40, 74), (60, 110), lean=5, nod=-5, x=6, squash=0.03),
        48: stance((20, 20), (96, 150), lean=-5, nod=7, x=-2, squash=-0.03, legs=6),
        60: stance((40, 66), (60, 100), lean=-2, nod=2, squash=0.02),
        71: stance(*POISED),
    },
    cape=Keys({0: Pose(), 18: Pose(turn=7, wide=1.1), 36: Pose(), 54: Pose(turn=-7, wide=1.1), 71: Pose()}),
)
BOW = act(
    40,
    {
        0: stance(*POISED),
        10: stance((110, 100), (40, 150), lean=4, nod=4, squash=0.06),
        18: (stance((120, 110), (40, 150), lean=3, nod=14, squash=0.14), ease_in),
        28: (stance((150, 170), (150, 170), nod=-8, y=-14, squash=-0.05), ease_out),
        39: stance(*POISED),
    },
    cape=Keys({0: Pose(), 18: Pose(wide=1.08), 28: Pose(wide=1.3, high=0.94), 39: Pose()}),
)
REST = Act(1, {name: keys.at(0) for name, keys in WALTZ.tracks.items() if isinstance(keys, Keys)})


def bust(art, act_, frame, size):
    """His upper half: 0, 0 is his waist."""
    with art.at(0, 88 * size, size):
        COUNT.draw(art, act_, frame)
