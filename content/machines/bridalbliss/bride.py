"""The bride of the ivory arbour. Her feet stand at 0, 0."""

from dataclasses import replace

from kit.palette import GOLD as METAL
from kit.queen import FACES
from machines.parts.figure import act, flesh, stance
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.people import Person, person, womans
from machines.parts.puppet import Act, Keys, ease_in, ease_out
from machines.teafortwo.china import rose

PEACH, BLUSH, GOLD, HAIR = "#ffb48a", "#ff8a9a", "#ffc83a", "#7a3c22"
SATIN = "#ffffff 0,#fff8ea .5,#e8d0bc 1"
SILK = "#ffffff 0,#fffaf2 .4,#f0dcdc .7,#c8a8c8 1"  # in the shade of the evening
FOLD = "#a884b8"
FACE = FACES["bridalbliss"]


def gown(art):
    """Wide, gathered up over rows of lace."""
    shape = "M-21 -24H21C30 -2 62 14 84 50C94 66 100 78 102 88Q0 108 -102 88C-100 78 -94 66 -84 50C-62 14 -30 -2 -21 -24Z"
    art.path(shape, art.lin(SILK), **inked(2.6))
    with art.clip(f'<path d="{shape}"/>'):
        for x, tone in (-78, 0.3), (-52, 0.22), (-26, 0.26), (4, 0.16), (30, 0.26), (56, 0.24), (80, 0.34):
            art.path(f"M{x * 0.2:.0f} -24C{x * 0.5:.0f} 20 {x * 0.9:.0f} 60 {x} 110H{x + 13}C{x * 0.9 + 8:.0f} 60 {x * 0.5 + 5:.0f} 20 {x * 0.2 + 2:.0f} -24Z", FOLD, opacity=tone)
        for y, half in (62, 102), (84, 112):
            loops = "".join(f"q{half / 9:.1f} 13 {half / 4.5:.1f} 0" for _ in range(9))
            art.path(f"M{-half} {y - 9}V{y}{loops}V{y - 9}Q0 {y + 7} {-half} {y - 9}Z", "#ffffff", stroke="#b890b8", stroke_width="1.4")
            line(art, f"M{-half} {y - 8}Q0 {y + 8} {half} {y - 8}", GOLD, 1.8)
    for side in -1, 1:  # the overskirt, held up by a rose
        art.path(f"M{side} -22C{side * 34} -6 {side * 68} 16 {side * 80} 46C{side * 62} 56 {side * 50} 44 {side * 46} 38C{side * 34} 44 {side * 18} 30 0 34Z", art.lin("#ffffff 0,#fff6f0 .55,#e0c4d8 1"), **inked(1.8))
        line(art, f"M{side * 10} -12Q{side * 24} 12 {side * 26} 30M{side * 16} -10Q{side * 44} 12 {side * 58} 38", FOLD, 1.6, opacity=".6")
        rose(art, side * 46, 40, 8, BLUSH)
    rose(art, 0, 36, 9, PEACH)
    art.path("M-22 -28Q0 -20 22 -28V-18Q0 -9 -22 -18Z", art.lin(METAL), **inked(1.6))


def bodice(art):
    art.path("M-8.5 -120V-106Q-28 -101 -33 -92L-29 -76H29L33 -92Q28 -101 8.5 -106V-120Z", flesh(art, FACE.skin), **inked(2.2))
    art.path("M-8 -114Q0 -102 8 -114V-107Q0 -98 -8 -107Z", "#c8705a", opacity=".45")
    shape = "M-30 -80Q-18 -92 0 -78Q18 -92 30 -80C33 -66 31 -52 26 -42Q22 -32 22 -20Q0 -10 -22 -20Q-22 -32 -26 -42C-31 -52 -33 -66 -30 -80Z"
    art.path(shape, art.lin("#c0a0c8 0,#ffffff .3,#fffaf4 .6,#d4b4d0 1", 1, 0), **inked(2.4))
    for side in -1, 1:
        line(art, f"M{side * 16} -82Q{side * 19} -54 {side * 12} -22", FOLD, 1.5, opacity=".6")
        line(art, f"M{side * 4} -68C{side * 18} -66 {side * 18} -52 {side * 8} -52M{side * 4} -46C{side * 14} -46 {side * 14} -34 {side * 6} -34", GOLD, 1.7)
    line(art, "M-30 -79Q-18 -91 0 -77Q18 -91 30 -79", GOLD, 2.6)
    for y in -66, -54, -42, -30:
        ball(art, 0, y, 2.5, "#ffffff", 1)
    for step in range(9):
        x = -15 + 3.75 * step
        ball(art, x, -89 - 0.045 * x * x, 2.6, "#ffffff", 1)
    art.gem(0, -85, 4.4, "#5ac8ff")


def sleeve(art):
    """Off the shoulder."""
    art.path("M-13 14C-18 2 -12 -8 2 -8C15 -7 18 4 13 15Q0 21 -13 14Z", art.lin("#ffffff 0,#fff6f0 .5,#d8b8d4 1"), **inked(2))
    line(art, "M-6 13Q-8 4 -4 -3M5 14Q8 5 5 -3", FOLD, 1.4, opacity=".6")


def glove(art):
    art.path("M-8.4 8Q0 12 8.4 8L6.4 44Q0 47 -6.4 44Z", art.lin("#ffffff 0,#ffffff .6,#dcc0dc 1", 1, 0), stroke="#b890b8", stroke_width="1")
    line(art, "M-8 9Q0 13 8 9", GOLD, 2)


def wreath(art):
    """Roses before the knot of her hair."""
    art.circle(0, -116, 34, art.rad("#d89a70 0,#8a4a2c .55,#4a1c14 1", 0.4, 0.3, 0.7), **inked(4))
    line(art, "M-22 -124Q-2 -142 20 -126M-24 -112Q0 -128 24 -112", "#d8966a", 3, opacity=".8")
    for x, y, r, colour in (-74, -62, 14, PEACH), (74, -62, 14, PEACH), (-54, -84, 16, "#ffffff"), (54, -84, 16, "#ffffff"), (-28, -98, 17, BLUSH), (28, -98, 17, BLUSH), (0, -104, 19, "#ffffff"):
        rose(art, x, y, r, colour)


def bouquet(art):
    """Held in the hand, and a little in front of it."""
    for x in -6, 0, 6:
        line(art, f"M{x} 0L{x * 0.4:.1f} 34", "#3c8a4a", 5)
    art.path("M-9 10H9L12 19Q0 24 -12 19Z", shaded(art, PEACH), **inked(1.6))
    for x, y, r, colour in (-17, -4, 11, PEACH), (17, -4, 11, "#ffffff"), (0, -14, 12, BLUSH), (-8, 5, 10, "#ffffff"), (9, 6, 10, PEACH), (0, -1, 9, BLUSH):
        rose(art, x, y, r, colour)


def veil(art):
    """Tulle from the knot to the ground."""
    shape = "M-24 -92C-58 -66 -76 30 -104 150Q-60 178 0 172Q60 178 104 150C76 30 58 -66 24 -92Q0 -104 -24 -92Z"
    art.path(shape, art.lin("#ffffff/.85 0,#fff4fc/.6 .4,#fff0fc/.75 1"), stroke="#e0c0e0", stroke_width="1.8")
    for x in -70, -42, 42, 70:
        line(art, f"M{x * 0.3:.0f} -80Q{x * 0.8:.0f} 20 {x * 1.2:.0f} 158", "#ffffff", 3, opacity=".6")
    line(art, "M-102 150Q-60 177 0 171Q60 177 102 150", "#ffffff", 4)


BRIDE = person(
    "Bride",
    Person(
        **womans(FACE, HAIR, "#3a98b8"), sad_head=womans(replace(FACE, mouth="pout", brow=-9), HAIR, None)["head"], body=bodice, hips=gown,
        hat=wreath, cuff=glove, shoulder=sleeve, behind=veil, prop=bouquet,
    ),
)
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
REJOICING = act(  # her hands stay beside her
    50,
    {
        0: stance((104, 160), HOLDING),
        6: stance((84, 176), HOLDING, squash=0.1),
        14: (stance((150, 178), (74, -170, 0), nod=-6, y=-30, squash=-0.06), ease_out),
        21: (stance((124, 190), (62, -160, 0), lean=3, squash=0.1), ease_in),
        29: (stance((152, 176), (78, -174, 0), nod=-6, y=-24, squash=-0.05), ease_out),
        36: (stance((120, 190), (62, -166, 0), lean=-3, squash=0.09), ease_in),
        49: stance((104, 160), HOLDING),
    },
)
STANDING = Act(1, {name: keys.at(0) for name, keys in WAVING.tracks.items() if isinstance(keys, Keys)})
