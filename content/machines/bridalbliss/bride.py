"""The bride of the ivory arbour. Her feet stand at 0, 0."""

from dataclasses import replace

from kit.palette import INK
from machines.parts import figure
from machines.parts.figure import act, dressed, face, stance
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.puppet import Act, Keys, Part
from machines.teafortwo.china import rose

IVORY, PEACH, BLUSH, GOLD, HAIR = "#fff8ea", "#ffb48a", "#ff8a8a", "#ffc83a", "#7a4428"
SATIN = "#ffffff 0,#fff8ea .5,#e8d0bc 1"


def gown(art):
    """Down to the ground, with three rows of lace."""
    art.path("M-30 -20H30C48 16 66 56 80 92Q0 108 -80 92C-66 56 -48 16 -30 -20Z", art.lin(SATIN), **inked(2.6))
    for y, half in (26, 48), (56, 62), (88, 77):
        loops = f"M{-half} {y}" + "".join(f"q{half / 7:.1f} 11 {2 * half / 7:.1f} 0" for _ in range(7))
        line(art, loops, "#e8b898", 2.6)
        for step in range(8):
            art.circle(-half + 2 * half * step / 7, y, 2.6, PEACH)
    art.path("M-34 -22H34V-11Q0 -3 -34 -11Z", shaded(art, PEACH), **inked(1.8))
    rose(art, 0, -14, 8, BLUSH)


def bodice(art):
    art.path("M-29 -78Q-14 -90 0 -80Q14 -90 29 -78C38 -50 34 -28 32 -8Q0 2 -32 -8C-34 -28 -38 -50 -29 -78Z", art.lin(SATIN), **inked(2.4))
    art.path("M-16 -103H16L28 -80Q14 -90 0 -80Q-14 -90 -28 -80Z", figure.flesh(art, "#ffe4d8"), **inked(1.8))
    for x, y in (-12, -62), (0, -58), (12, -62), (-7, -44), (7, -44), (0, -28):
        ball(art, x, y, 2.4, "#ffffff", 1)
    for step in range(7):
        ball(art, -15 + 5 * step, -95 + 0.36 * (15 - abs(-15 + 5 * step)), 2.4, "#ffffff", 1)


def sleeve(art):
    art.path("M-11 -6Q0 -18 12 -6C18 14 14 40 9 54Q0 59 -9 54C-14 40 -16 14 -11 -6Z", figure.flesh(art, "#ffe4d8", across=True), **inked())
    art.path("M-15 2C-20 -18 20 -18 16 2Q0 12 -15 2Z", art.lin(SATIN), **inked(2))


def curls(art):
    art.path("M-39 -32C-46 -94 46 -94 39 -32Q42 -10 30 4L26 -20H-26L-30 4Q-42 -10 -39 -32Z", shaded(art, HAIR), **inked(2.2))
    face(art, "#ffe4d8", jaw=24)
    art.path("M-34 -38C-36 -80 36 -80 34 -38Q24 -62 -6 -60Q-28 -56 -34 -38Z", shaded(art, HAIR), **inked(1.8))
    art.path("M-11 -14Q0 -9 11 -14Q7 -3 0 -3T-11 -14Z", "#e0486a", **inked(1.6))
    art.path("M-7 -12.5Q0 -9.5 7 -12.5L5 -9.5Q0 -7.5 -5 -9.5Z", "#ffffff")
    art.path("M-2 -27Q2 -23 4 -26", stroke="#d8907a", stroke_width="2.2", stroke_linecap="round")


def eyes(art):
    figure.eyes(art, "#5aa8a0", 0.5)
    for side in -1, 1:
        art.path(f"M{side * 4} -6Q{side * 12} -13 {side * 21} -5L{side * 24} -8", stroke=INK, stroke_width="3", stroke_linecap="round")


def wreath(art):
    art.path("M-36 -56Q0 -78 36 -56", stroke="#4cb06a", stroke_width="7", stroke_linecap="round")
    for x, y, r, colour in (-33, -55, 7, PEACH), (-18, -65, 8, "#ffffff"), (0, -69, 9, BLUSH), (18, -65, 8, "#ffffff"), (33, -55, 7, PEACH):
        rose(art, x, y, r, colour)


def bouquet(art):
    """Held in the hand, and a little in front of it."""
    for x in -6, 0, 6:
        line(art, f"M{x} 0L{x * 0.4:.1f} 34", "#3c8a4a", 5)
    art.path("M-9 10H9L12 19Q0 24 -12 19Z", shaded(art, PEACH), **inked(1.6))
    for x, y, r, colour in (-17, -4, 11, PEACH), (17, -4, 11, "#ffffff"), (0, -14, 12, BLUSH), (-8, 5, 10, "#ffffff"), (9, 6, 10, PEACH), (0, -1, 9, BLUSH):
        rose(art, x, y, r, colour)


def veil(art):
    art.path("M-30 -50C-64 -10 -76 60 -84 128Q0 146 84 128C76 60 64 -10 30 -50Q0 -66 -30 -50Z", "#ffffff", opacity=".62", stroke="#e8c8b8", stroke_width="2")
    line(art, "M-84 126" + "q14 11 28 0" * 6, "#f0c0a8", 3)


COSTUME = replace(
    dressed(IVORY, IVORY, PEACH, HAIR, skin="#ffe4d8", iris="#5aa8a0", hat=wreath, prop=bouquet),
    hips=gown, body=bodice, head=curls, eyes=eyes, upper_arm=sleeve, shoulders=34,
)
WHOLE = figure.figure("Bride", COSTUME)
PARTS = [part if part.name != "hips" else replace(part, box=(-86, -30, 86, 108)) for part in WHOLE.parts.values()]
BRIDE = figure.Puppet("Bride", [PARTS[0], Part("veil", (-90, -72, 90, 146), veil, "body", (0, -104), (0, -30), lag=2), *PARTS[1:]])
HOLDING = (38, -70, 0)
WAVING = act(
    60,
    {
        0: stance((104, 160), HOLDING),
        12: stance((112, 196), HOLDING, lean=3, nod=-5),
        24: stance((104, 150), HOLDING, lean=-2, nod=4),
        36: stance((112, 196), HOLDING, lean=3, nod=-5),
        59: stance((104, 160), HOLDING),
    },
)
STANDING = Act(1, {name: keys.at(0) for name, keys in WAVING.tracks.items() if isinstance(keys, Keys)})
