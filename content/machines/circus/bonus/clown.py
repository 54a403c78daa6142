"""The clown, who starts the wheel. The program places him by the wheel's hub, and makes him smaller."""

from functools import partial

from kit.palette import INK
from machines.circus.paint import CREAM, FPS, LEMON, LILAC, MINT, PINK, RED, SKY
from machines.parts import figure
from machines.parts.figure import act, stance
from machines.parts.paint import ball, inked, line, patterned, shaded
from machines.parts.puppet import HIDDEN, Keys, Part, Pose, ease_in, ease_out, jump
from machines.parts.stage import around

SIZE = 1 / 0.755554
FEET = (120 - 519) * SIZE, (562 - 295) * SIZE
WIG = "#ff6a2a"


def dotted(art, shape, colour, dots):
    def pattern():
        for row, y in enumerate(range(-104, 90, 19)):
            for x in range(-66 + row % 2 * 11, 70, 22):
                art.circle(x, y, 5, dots)

    patterned(art, shape, colour, pattern)


def frill(art, y, half, r, colour):
    for x in sorted(range(-half, half + 1, round(r * 1.3)), key=abs, reverse=True):
        art.circle(x, y - x * x / (half * 5), r, shaded(art, colour), **inked(1.3))


def leg(art):
    art.path("M-12 70H12C30 58 60 62 60 80Q60 90 44 90H-12Z", shaded(art, RED), **inked())
    art.ellipse(40, 70, 10, 3.5, "#fff", opacity=".55")
    dotted(art, "M-20 -4H24C38 20 30 50 13 68H-11C-22 50 -24 20 -20 -4Z", MINT, CREAM)
    frill(art, 68, 12, 6, CREAM)


def hips(art):
    dotted(art, "M-46 -16H46Q56 8 46 24Q0 34 -46 24Q-56 8 -46 -16Z", MINT, CREAM)


def body(art):
    dotted(art, "M-34 -100H34C46 -70 54 -36 48 -8Q0 6 -48 -8C-54 -36 -46 -70 -34 -100Z", LEMON, PINK)
    for side in -1, 1:
        art.path(f"M{side * 20} -100h{side * 10}l{side * 6} 94h{-side * 11}Z", shaded(art, LILAC), **inked(1.5))
    for y, colour in (-62, SKY), (-36, RED):
        ball(art, 0, y, 8.5, colour)
    frill(art, -90, 39, 11, PINK)
    frill(art, -97, 30, 9, CREAM)


def head(art):
    for side in -1, 1:
        for x, y, r in (34, -62, 15), (44, -22, 13), (50, -42, 17), (36, -40, 14):
            ball(art, side * x, y, r, WIG)
    figure.face(art, "#fff8f0")
    for side in -1, 1:
        art.path(f"M{side * 12} -58l9 21 -9 15 -9 -15Z", SKY)
        line(art, f"M{side * 5} -56q{side * 8} -10 {side * 19} 0", INK, 2)
    art.path(
        "M-25 -19Q-22 -25 -14 -19Q0 -14 14 -19Q22 -25 25 -19C24 10 -24 10 -25 -19Z", shaded(art, RED), **inked(1.3)
    )
    figure.grin(art, -15, 18, 13)
    ball(art, 0, -24, 9, RED)


def eyes(art):
    figure.eyes(art, "#20a880")


def portrait(art):
    head(art)
    with art.at(0, -36):
        eyes(art)


def hat(art):
    with art.at(4, -66, 1, 10):
        patterned(
            art, "M-21 0L0 -48 21 0Q0 8 -21 0Z", LILAC, lambda: line(art, "M-30 -6l60 -14M-30 -24l60 -14", LEMON, 7)
        )
        frill(art, 2, 18, 5, CREAM)
        ball(art, 0, -50, 8, PINK)


def upper_arm(art):
    dotted(art, "M-15 -6Q0 -22 16 -6C24 14 20 40 12 54Q0 62 -12 54C-20 40 -22 14 -15 -6Z", PINK, CREAM)


def forearm(art):
    dotted(art, "M-13 -4Q0 -17 13 -4Q17 18 10 36H-10Q-17 18 -13 -4Z", PINK, CREAM)
    figure.hand(art, "#ffffff")
    frill(art, 36, 12, 5, LEMON)


COSTUME = figure.Costume(
    leg,
    hips,
    body,
    head,
    eyes,
    hat,
    upper_arm,
    forearm,
    partial(figure.mallet, colour=RED, band=LEMON),
    shoulders=40,
)
CLOWN = figure.figure("Clown", COSTUME, FEET, over_all=[Part("bang", around(76), figure.bang, "ground", (222, -58))])
ENLARGED = Pose(wide=SIZE, high=SIZE)

SHOULDERED = 26, 156, 178
REST = stance((40, -20), SHOULDERED)
WAVING = partial(stance, right=(26, 158, 180))
IDLE = act(
    96,
    {
        0: REST,
        10: stance((50, 0), (24, 160, 182), lean=5, nod=8, x=6, squash=0.04),
        20: stance((45, -10), (34, 150, 176), lean=-7, nod=-8, x=-6, squash=-0.02),
        30: WAVING((105, 140), lean=3, nod=-10),
        37: WAVING((112, 195), lean=5),
        44: WAVING((105, 135), lean=2, nod=-10),
        51: WAVING((112, 195), lean=5),
        60: stance((50, 10), SHOULDERED, squash=0.12),
        68: (stance((120, 150), (36, 160, 182), y=-34, squash=-0.06, legs=32), ease_out),
        76: (stance((70, 40), SHOULDERED, squash=0.12), ease_in),
        86: REST,
    },
    ground=ENLARGED,
    bang=HIDDEN,
)
STRUCK = partial(stance, (120, 150), lean=16, nod=6)
SWING = act(
    13,
    {
        0: REST,
        3: stance((80, 60), (165, 205, 262), lean=-16, nod=-8, squash=-0.06),
        4: stance((84, 70), (168, 205, 255), lean=-16, y=-16, legs=14),
        6: (STRUCK((32, 66, 90), squash=0.03), ease_in),
        7: STRUCK((32, 66, 88), squash=0.05),
        9: (STRUCK((50, 105, 140), y=-24, legs=28), ease_out),
        11: stance((60, 20), (30, 150, 172), squash=0.08),
        12: REST,
    },
    {"whoosh": 4, "impact": 6},
    ground=ENLARGED,
    bang=Keys({5: HIDDEN, 6: (Pose(wide=0.8, high=0.8), jump), 7: Pose(), 9: Pose(wide=1.2, high=1.2, alpha=0)}),
)

ANIMATIONS = [CLOWN.animation("ClownIdle", FPS, IDLE)]


def pictures():
    yield from CLOWN.pictures()
    yield from CLOWN.frames("ClownAnim", (-780, -200, -80, 390), SWING, density=1)
