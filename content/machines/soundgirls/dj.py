"""The DJ of the house, her feet at 0, 0."""

from dataclasses import replace
from functools import partial

from kit.palette import INK
from kit.queen import Face
from machines.parts.figure import HIPS, act, flesh, sadly, stance
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.people import Person, person
from machines.parts.puppet import Act, Keys, ease_in, ease_out

MAGENTA, CYAN, VIOLET, MINT = "#ff2f9e", "#22d8f0", "#7a3cf0", "#7effb7"
NIGHT, HAIR, IRIS = "#2a1a5c", "#20c4e0", "#8a3cf0"
FACE = Face("#ffd0b0", "laugh", "#f02878", "#b048e0", 3, 1.06, 4, 0.95, marks="none")
TONES = f"#c8ffff 0,{HAIR} .4,#0c5a94 1"


def bob(art):
    art.mirrored("M0 -106C-66 -112 -102 -72 -100 -18C-99 16 -108 40 -114 62Q-86 86 -54 74L0 40Z", art.lin(TONES), **inked(4))
    art.mirrored("M-90 -10C-90 20 -96 42 -98 66M-80 10C-80 34 -82 52 -80 72", "none", stroke="#b8fbff", stroke_width="3.4", stroke_linecap="round", opacity=".6")


def head(art, face=FACE):
    """Her fringe hangs to her brows, with a streak in it."""
    art.head(None, HAIR, face)
    shape = "M0 -110C-58 -114 -94 -74 -90 -14C-88 14 -92 34 -94 50Q-76 50 -72 8C-74 -8 -70 -24 -64 -36L-55 -22L-44 -35L-30 -25L-22 -36L-11 -22L2 -35L14 -23L24 -36L40 -24L48 -35L58 -23L64 -34C70 -24 74 -8 72 8Q76 50 94 50C92 34 88 14 90 -14C94 -74 58 -114 0 -110Z"
    art.path(shape, art.lin(TONES), **inked(4))
    with art.clip(f'<path d="{shape}"/>'):
        art.path("M14 -112C-10 -90 -22 -60 -24 -16H10C4 -64 16 -92 40 -110Z", art.lin(f"#ffb0dc 0,{MAGENTA} 1"), stroke=INK, stroke_width="2.6")
    for d in "M-12 -98C-40 -84 -52 -64 -54 -40", "M-28 -98C-60 -86 -74 -60 -76 -28", "M40 -98C34 -80 34 -60 38 -46", "M54 -92C70 -76 78 -52 78 -24":
        line(art, d, "#e0ffff", 3.6, opacity=".7")


def eyes(art):
    for side in -1, 1:
        art.eye(side, IRIS, None, FACE)


def headphones(art):
    band = "M-92 -12C-102 -146 102 -146 92 -12"
    for colour, width in (INK, 26), (MAGENTA, 18), ("#ffb0dc", 5):
        line(art, band, colour, width)
    for side in -1, 1:
        art.ellipse(side * 90, 6, 24, 39, art.lin(f"#ff9ad0 0,{MAGENTA} .5,#8a0c5c 1"), **inked(4))
        art.ellipse(side * 96, 6, 13, 26, art.lin(f"#d0ffff 0,{CYAN} .5,#0c6a9c 1"), **inked(3))
        line(art, f"M{side * 96} -8V16", "#ffffff", 3, opacity=".8")


def jacket(art):
    """Open over a short top."""
    art.path("M-8 -120V-104Q-27 -100 -32 -90C-33 -66 -25 -44 -24 -16Q0 -8 24 -16C25 -44 33 -66 32 -90Q27 -100 8 -104V-120Z", flesh(art, FACE.skin), **inked(2.2))
    art.path("M-8 -113Q0 -101 8 -113V-106Q0 -97 -8 -106Z", "#c8705a", opacity=".5")
    line(art, "M0 -29V-25", "#c8705a", 1.8, opacity=".8")
    art.path("M-27 -95Q-16 -80 0 -80Q16 -80 27 -95C33 -72 28 -58 25 -46Q0 -38 -25 -46C-28 -58 -33 -72 -27 -95Z", art.lin(f"{VIOLET} 0,{NIGHT} .6,#140a34 1"), **inked(1.8))
    line(art, "M-14 -62H-9L-5 -72L1 -52L6 -68L9 -62H14", MINT, 2.6)
    art.mirrored("M13 -103C25 -100 34 -96 36 -85C39 -66 37 -42 40 -16Q30 -10 21 -14C25 -44 28 -74 13 -103Z", art.lin(f"#ff9ad0 0,{MAGENTA} .4,#8a0c5c 1"), **inked(2.2))
    art.mirrored("M13 -102C28 -74 25 -44 21 -15", "none", stroke="#ffd24a", stroke_width="2.4")
    art.mirrored("M21 -21Q30 -17 40 -23L40 -13Q30 -7 20 -11Z", art.lin(f"{VIOLET} 0,{NIGHT} 1"), **inked(1.6))
    art.mirrored("M9 -107C19 -106 28 -101 31 -93L21 -82Q17 -94 9 -107Z", art.lin(f"{VIOLET} 0,{NIGHT} 1"), **inked(1.8))


def skirt(art):
    """Pleats that shine at their hem."""
    shape = "M-23 -24H23C30 0 44 14 56 30L44 40L30 35L15 44L0 38L-15 44L-30 35L-44 40L-56 30C-44 14 -30 0 -23 -24Z"
    art.path(shape, art.lin(f"{VIOLET} 0,{NIGHT} .6,#140a34 1"), **inked(2.4))
    for x, foot in (-12, -30), (-4, -8), (4, 8), (12, 30):
        line(art, f"M{x} -14Q{x * 1.2:.0f} 10 {foot} {30 if abs(foot) > 9 else 36}", "#b48cff", 2, opacity=".7")
    hem = "M-56 30L-44 40L-30 35L-15 44L0 38L15 44L30 35L44 40L56 30"
    for colour, width in (INK, 7), (CYAN, 3.8):
        line(art, hem, colour, width)
    art.path("M-24 -26Q0 -18 24 -26V-15Q0 -7 -24 -15Z", art.lin(f"#d0ffff 0,{CYAN} .5,#0c6a9c 1"), **inked(1.8))
    art.rr(-7, -25, 14, 13, 3, shaded(art, "#ffd24a"), **inked(1.6))


def boot(art):
    """Laced to the knee, on a thick sole."""
    art.path("M-9 0H10C12 20 11 34 9 46H-8C-11 34 -11 20 -9 0Z", flesh(art, FACE.skin, across=True), **inked(2.2))
    art.path("M-12 40Q0 46 13 40C13 54 11 62 12 68C24 70 33 74 34 84H-13C-15 66 -14 54 -12 40Z", art.lin("#ffffff 0,#f4f0ff .5,#b8a8e0 1"), **inked(2.2))
    art.path("M-14 81H35Q37 90 32 90H-14Z", art.lin(f"#d0ffff 0,{CYAN} 1"), **inked(1.8))
    for y in 50, 58, 66:
        line(art, f"M1 {y}l10 3", MAGENTA, 2.4)
    line(art, "M-11 45Q0 50 12 45", MAGENTA, 2.6)


def patch(art):
    art.path("M-11 3C-13 -12 13 -12 11 3L10 11Q0 16 -10.4 11Z", art.lin(f"#ff9ad0 0,{MAGENTA} 1"))
    ball(art, 0, 9, 5, "#ffd24a", 1.4)


def cuff(art):
    art.path("M-8.6 32Q0 36 8.6 32L7.6 45Q0 49 -7.6 45Z", art.lin(f"{VIOLET} 0,{NIGHT} 1"), **inked(1.8))
    line(art, "M-7 39Q0 42.5 7 39", CYAN, 2)


DJ = person(
    "Dj",
    Person(
        skin=FACE.skin, head=head, sad_head=partial(head, face=replace(FACE, mouth="pout")), eyes=eyes, hat=headphones, back_hair=bob, body=jacket, hips=skirt, leg=boot,
        sleeve=MAGENTA, shoulder=patch, cuff=cuff, shoulders=31, build=1.08,
    ),
)

LISTENING, SCRATCHING = (70, 196), (30, 40)
GROOVE = act(
    96,
    {
        0: stance(LISTENING, SCRATCHING, lean=-2, nod=-6),
        12: stance(LISTENING, (38, 30), lean=2, nod=6, squash=0.05),
        24: stance(LISTENING, (28, 46), lean=-3, nod=-7, x=-3),
        36: stance(LISTENING, (38, 30), lean=2, nod=6, squash=0.05),
        48: stance((150, 178), (28, 46), lean=-3, nod=-8, x=-4),
        60: stance((136, 160), (38, 30), lean=3, nod=6, x=2, squash=0.05),
        72: stance((152, 180), (28, 46), lean=-3, nod=-8, x=-4),
        84: stance((110, 196), (38, 34), lean=2, nod=4, squash=0.04),
        95: stance(LISTENING, SCRATCHING, lean=-2, nod=-6),
    },
)
CHEER = act(
    50,
    {
        0: stance(LISTENING, SCRATCHING, lean=-2, nod=-6),
        6: stance((70, 190), (50, 150), squash=0.12),
        14: (stance((150, 175), (150, 175), nod=-6, y=-24, squash=-0.06, legs=18), ease_out),
        21: (stance((130, 195), (160, 150), lean=5, squash=0.1), ease_in),
        29: (stance((160, 150), (130, 195), lean=-5, y=-20, squash=-0.05, legs=14), ease_out),
        36: (stance((130, 190), (155, 160), lean=5, squash=0.08), ease_in),
        43: stance((90, 196), (60, 150)),
        49: stance(LISTENING, SCRATCHING, lean=-2, nod=-6),
    },
)
SIGH = sadly(act(
    44,
    {
        0: stance(LISTENING, SCRATCHING, lean=-2, nod=-6),
        9: stance((70, 180), (70, 170), nod=-10, squash=-0.03),
        18: stance((70, 196), (70, 196), lean=4, nod=18, squash=0.08),
        32: stance((70, 196), (70, 196), lean=-4, nod=10, squash=0.08),
        43: stance(LISTENING, SCRATCHING, lean=-2, nod=-6),
    },
))  # fmt: skip
REST = Act(1, {name: keys.at(48) for name, keys in GROOVE.tracks.items() if isinstance(keys, Keys)})


def bust(art, act, frame, size):
    """Her upper half: 0, 0 is her waist."""
    with art.at(0, HIPS * size, size):
        DJ.draw(art, act, frame)


