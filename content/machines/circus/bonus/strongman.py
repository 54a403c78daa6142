"""The strongman, who swings his mallet with one hand and flexes the other."""

from functools import partial

from kit.palette import GOLD
from machines.circus.paint import CREAM, FPS, RED, SKY
from machines.parts import figure
from machines.parts.figure import SKIN, act, flesh, stance
from machines.parts.paint import gilded, inked, line, patterned, rounded, shaded, star
from machines.parts.puppet import HIDDEN, Keys, Part, Pose, ease_in, ease_out, jump, overshoot
from machines.parts.stage import around

HAIR = "#4a1c28"


def leg(art):
    art.path("M-16 0H19Q24 28 13 46L11 66H-7L-9 46Q-18 26 -16 0Z", flesh(art, across=True), **inked())
    art.path("M-10 54H14L13 72Q34 74 34 88H-10Z", rounded(art, "#6a2cc4"), **inked())
    gilded(art, -12, 50, 28, 8, 3)
    line(art, "M2 63h8M2 69h8", "#ffd24a", 1.8)


def striped(art, shape, top, bottom):
    bands = "".join(f"M-80 {y}Q0 {y + 14} 80 {y}" for y in range(top, bottom, 22))
    patterned(art, shape, CREAM, lambda: line(art, bands, RED, 11))


def hips(art):
    striped(art, "M-36 -10H36L43 22Q24 32 4 26L0 20 -4 26Q-24 32 -43 22Z", 6, 40)


def body(art):
    art.path(
        "M-18 -112H18Q30 -100 58 -96C70 -60 46 -36 35 4H-35C-46 -36 -70 -60 -58 -96Q-30 -100 -18 -112Z",
        flesh(art),
        **inked(),
    )
    line(art, "M0 -88v20M-26 -92q12 -2 20 3M26 -92q-12 -2 -20 3", "#b8604c", 2)
    striped(
        art,
        "M-44 -99L-32 -102C-28 -52 28 -52 32 -102L44 -99Q44 -66 54 -54Q42 -28 35 4H-35Q-42 -28 -54 -54Q-44 -66 -44 -99Z",
        -98,
        10,
    )
    art.rr(-39, -13, 78, 19, 6, shaded(art, "#4a2068"), **inked())
    art.ellipse(0, -4, 19, 15, art.lin(GOLD), **inked())
    star(art, 0, -4, 10, shaded(art, SKY))


def head(art):
    figure.face(art, jaw=36)
    line(art, "M0 -70q-10 -14 3 -16q9 1 3 8", HAIR, 4)
    line(art, "M-23 -51q8 -5 18 2M23 -51q-8 -5 -18 2", HAIR, 5)
    figure.grin(art, -14, 14, 14)


def moustache(art):
    curl = "M0 -24C10 -30 18 -20 30 -22C40 -24 40 -32 35 -35C50 -36 50 -12 30 -11C16 -10 6 -13 0 -18Z"
    art.mirrored(curl, shaded(art, HAIR), **inked(1.5))
    art.ellipse(0, -26, 8, 6.5, flesh(art, "#ffa888"), **inked(1.5))


def upper_arm(art):
    art.path(
        "M-19 -6C-16 -26 20 -26 23 -2C34 14 30 36 13 54Q0 62 -12 54C-24 36 -22 14 -19 -6Z",
        flesh(art, across=True),
        **inked(),
    )
    line(art, "M21 4Q8 14 -6 10", "#b8604c", 2)
    star(art, 3, 30, 8, "#3f8cf5", 0.8)


def forearm(art):
    art.path("M-13 -4Q0 -18 14 -4C22 10 15 28 11 42H-11C-15 28 -19 10 -13 -4Z", flesh(art, across=True), **inked())
    art.rr(-14, 26, 28, 13, 4, shaded(art, "#6a2cc4"), **inked(1.6))
    for x in -7, 0, 7:
        art.circle(x, 32.5, 2, "#ffd24a")
    figure.hand(art, SKIN, 15)


COSTUME = figure.Costume(
    leg,
    hips,
    body,
    head,
    partial(figure.eyes, iris="#3f8cf5"),
    moustache,
    upper_arm,
    forearm,
    partial(figure.mallet, colour=SKY, band=CREAM),
    shoulders=56,
)
BANG = Part("bang", around(76), figure.bang, "ground", (242, -58))
STRONGMAN = figure.figure("Strong", COSTUME, (10, -25), over_all=[BANG])

SHOULDERED = 30, 150, 188
REST = stance((42, -35), SHOULDERED)
FLEXED = partial(stance, right=(34, 154, 193), lean=4, nod=-8)
IDLE = act(
    120,
    {
        0: REST,
        20: stance((45, -35), (33, 152, 191), squash=-0.02, nod=3),
        40: REST,
        54: (FLEXED((92, 165)), overshoot),
        62: FLEXED((100, 218), squash=0.03),
        70: FLEXED((92, 175)),
        78: FLEXED((102, 222), squash=0.035),
        92: FLEXED((98, 212)),
        108: REST,
    },
    bang=HIDDEN,
)

CROUCHED = stance((50, -10), SHOULDERED, squash=0.1)
IN_THE_AIR = stance((100, 130), (50, 160, 195), y=-38, squash=-0.05, legs=20), ease_out
STRUCK = partial(stance, (110, 150), lean=16, nod=6)
SWING = act(
    68,
    {
        0: REST,
        2: CROUCHED,
        7: IN_THE_AIR,
        12: (CROUCHED, ease_in),
        17: stance((60, 20), (110, 170, 205), lean=-4),
        26: stance((80, 60), (165, 205, 262), lean=-17, nod=-8, squash=-0.06),
        29: stance((84, 70), (170, 212, 275), lean=-20, nod=-8, squash=-0.07),
        35: (STRUCK((32, 66, 90), squash=0.03), ease_in),
        38: (STRUCK((40, 78, 108), y=-9), ease_out),
        42: STRUCK((34, 70, 96), squash=0.02),
        49: stance((100, 220), (36, 140, 175), nod=-12),
        53: CROUCHED,
        58: IN_THE_AIR,
        64: (CROUCHED, ease_in),
        67: REST,
    },
    {"whoosh": 29, "impact": 35, "home": 53},
    bang=Keys(
        {
            34: HIDDEN,
            35: (Pose(wide=0.6, high=0.6), jump),
            39: (Pose(wide=1.1, high=1.1), ease_out),
            44: Pose(wide=1.3, high=1.3, alpha=0),
        }
    ),
)

ANIMATIONS = [STRONGMAN.animation("StrongManIdle", FPS, IDLE), STRONGMAN.animation("StrongMan", FPS, SWING)]


def pictures():
    yield from STRONGMAN.pictures()
