"""The clown, who starts the wheel. The program places him by the wheel's hub, and makes him smaller."""

from functools import partial

from kit.palette import INK, mix
from machines.circus.paint import CREAM, FPS, LEMON, LILAC, MINT, PINK, RED, SKY, bang, mallet
from machines.parts.faces import cheeks, deep, ears
from machines.parts.figure import act, flesh, stance
from machines.parts.paint import ball, inked, line, patterned, shaded
from machines.parts.people import Person, person
from machines.parts.puppet import HIDDEN, Keys, Part, Pose, ease_in, ease_out, jump
from machines.parts.stage import around

SIZE = 1 / 0.755554
FEET = (120 - 519) * SIZE, (562 - 295) * SIZE
SKIN, WIG, PAINT = "#ffd9bc", "#f0662a", "#fffaf4"


def curls(art, *places):
    for x, y, r in places:
        art.circle(x, y, r, art.rad(f"#ffc08a 0,{WIG} .5,#a82c14 1", 0.5, 0.5, 0.6, 0.36, 0.28), **inked(4))
        line(art, f"M{x - r * 0.5:.0f} {y + r * 0.2:.0f}C{x - r * 0.6:.0f} {y - r * 0.6:.0f} {x + r * 0.5:.0f} {y - r * 0.6:.0f} {x + r * 0.4:.0f} {y:.0f}C{x + r * 0.3:.0f} {y + r * 0.4:.0f} {x - r * 0.1:.0f} {y + r * 0.3:.0f} {x:.0f} {y:.0f}", "#ffd0a0", 2.8, opacity=".8")


def wig(art):
    for side in -1, 1:
        curls(art, (side * 72, -62, 26), (side * 102, -36, 27), (side * 98, 24, 24), (side * 112, -4, 27), (side * 80, 0, 28))


def head(art):
    """A kind face, with little paint on it."""
    ears(art, SKIN)
    face = "M0 -94C-54 -94 -76 -56 -75 -10C-76 28 -64 62 -38 80Q0 98 38 80C64 62 76 28 75 -10C76 -56 54 -94 0 -94Z"
    art.path(face, flesh(art, SKIN), **inked(4))
    with art.clip(f'<path d="{face}"/>'):
        art.mirrored("M80 -20C66 10 62 40 30 92H84Z", deep(SKIN), opacity=".16")
    for side in -1, 1:
        with art.group(transform=f"translate({side * 32} -2) scale({side} 1)"):
            art.path("M-25 4C-27 -26 -12 -40 2 -40S30 -26 28 2C22 20 -16 22 -25 4Z", PAINT)
            art.path("M-20 -33C-10 -46 14 -47 27 -30C14 -38 -6 -38 -18 -28Z", mix(WIG, INK, 0.35), stroke=mix(WIG, INK, 0.35), stroke_width="3", stroke_linejoin="round", transform="rotate(9 0 -36)")
            line(art, "M-14 17Q3 23 19 13", deep(SKIN), 2.6, opacity=".55")
    cheeks(art, 52, 28, 25)
    for side in -1, 1:
        art.circle(side * 53, 30, 14, art.rad("#ff8a9a/.9 0,#ff7a90/.7 .6,#ff7a90/0 1"))
    art.path("M-38 42C-36 32 -18 32 0 37C18 32 36 32 38 42C40 64 20 79 0 79S-40 64 -38 42Z", PAINT)
    mouth = "M-28 46Q0 56 28 46C24 73 -24 73 -28 46Z"
    art.path(mouth, "#8a1038", stroke="#d02850", stroke_width="4.4", stroke_linejoin="round")
    with art.clip(f'<path d="{mouth}"/>'):
        art.path("M-36 40H36V53Q0 63 -36 53Z", "#ffffff")
        art.ellipse(0, 71, 13, 8, "#ff8a9c")
    line(art, "M-34 41Q-31 46 -28 46M34 41Q31 46 28 46", deep(SKIN), 3)
    art.circle(0, 20, 17, art.rad("#ffe0e0 0,#ff5464 .4,#c81438 1", 0.5, 0.5, 0.6, 0.36, 0.28), **inked(3.4))
    art.ellipse(-6, 13, 5, 3.6, "#ffffff", opacity=".8")
    curls(art, (-60, -68, 21), (60, -68, 21), (-34, -84, 22), (34, -84, 22), (0, -87, 23))


def eyes(art):
    """Round and merry."""
    for side in -1, 1:
        with art.group(transform=f"translate({side * 32} -2) scale({side} 1)"):
            white = "M-19 6C-18 -10 -8 -16 2 -16S20 -10 20 3C12 10 -11 12 -19 6Z"
            art.path(white, art.lin("#e4d4e4 0,#ffffff .35"), stroke="#5a2430", stroke_width="1.6")
            with art.clip(f'<path d="{white}"/>'):
                art.circle(0, -2, 13.4, art.rad("#b8ffe4 0,#2a9c84 .55,#0a4a4c 1", 0.5, 0.75, 0.7), stroke="#0c2c34", stroke_width="2.4")
                art.circle(0, -2, 6.6, "#140a1c")
                art.path("M-21 6C-18 -10 -8 -16 2 -16S20 -10 22 3V-6C14 -14 -12 -12 -21 4Z", "#3a0a2c", opacity=".28")
            art.circle(-5 * side, -7, 4.2, "#ffffff")
            art.circle(4 * side, 2, 2.2, "#ffffff", opacity=".8")
            line(art, "M-21 5C-19 -12 -8 -18 2 -18S21 -12 22 1", "#3a1420", 4.4)


def portrait(art, *more):
    """Its middle is at 0, -36."""
    with art.at(0, -36, 0.5):
        for draw in wig, head, eyes, *more:
            draw(art)


def hat(art):
    """A bowler that was his father's, with a daisy."""
    with art.at(14, -94, 0.98, 9):
        art.path("M-50 -6C-54 -72 54 -72 50 -6Q0 8 -50 -6Z", art.lin("#a8f0d8 0,#28b49c .5,#0a5c60 1"), **inked(4.4))
        art.path("M-51 -20Q0 -4 51 -20L51 -4Q0 14 -51 -4Z", shaded(art, LILAC), **inked(3.4))
        art.path("M-80 -14C-66 2 66 2 80 -14C90 -4 80 12 64 14C30 22 -30 22 -64 14C-80 12 -90 -4 -80 -14Z", art.lin("#a8f0d8 0,#28b49c .5,#0a5c60 1"), **inked(4.4))
        line(art, "M-32 -44Q-18 -54 0 -54", "#e8fff6", 4, opacity=".7")
        line(art, "M36 -12C40 -30 38 -44 44 -60", "#1c7a34", 5)
        for turn in range(0, 360, 45):
            with art.at(44, -66, 1, turn):
                art.ellipse(0, -14, 6.4, 10, "#ffffff", **inked(2.4))
        ball(art, 44, -66, 8, LEMON, 2.4)


def leg(art):
    """Wide trousers over shoes of which only he knows the size."""
    art.path("M-12 72H14C20 62 36 60 50 66C60 70 62 80 56 90H-12Q-17 80 -12 72Z", art.lin("#ff9a9a 0,#ee2f55 .5,#8a0a34 1"), **inked(2.3))
    art.path("M-13 85H58Q60 91 54 91H-12Z", "#fff0d8", **inked(1.5))
    art.path("M32 63C44 62 58 70 57 82C44 84 34 76 32 63Z", art.lin(f"#fffbe0 0,{LEMON} .6,#d8902a 1"), **inked(1.7))
    line(art, "M12 68l9 5M9 73l9 5", "#ffffff", 2.4)
    art.path("M-8 62H12V74H-8Z", "#ffffff", **inked(1.8))
    line(art, "M-7 68H11", SKY, 3)
    legs = "M-19 0C-22 26 -18 48 -17 62Q0 70 19 62C24 44 32 22 28 0Z"
    patterned(art, legs, SKY, lambda: line(art, "M-16 0L-13 70M-3 0V70M10 0L8 70M24 0L18 70", CREAM, 5))
    art.path("M-19 56Q0 64 20 56L19 65Q0 73 -18 65Z", shaded(art, mix(SKY, "#ffffff", 0.3)), **inked(1.8))


def seat(art):
    """Open below, where the legs go on."""
    shape = "M-45 -14Q0 0 45 -14C48 2 48 14 43 25Q22 32 3 27L0 20L-3 27Q-22 32 -43 25C-48 14 -48 2 -45 -14Z"
    art.path(shape, SKY)
    with art.clip(f'<path d="{shape}"/>'):
        art.mirrored("M-1 -20V40M12 -20V40M26 -20L24 40M41 -20L36 40", "none", stroke=CREAM, stroke_width="5")
        art.path(shape, art.lin("#500838/.3 0,#500838/0 .5"))
        art.mirrored("M28 -20L30 40H50V-20Z", "#500838", opacity=".2")
    art.mirrored("M45 -14C48 2 48 14 43 25", "none", stroke=INK, stroke_width="2.4", stroke_linecap="round")
    line(art, "M0 28V5", INK, 2.2)


def sleeve(art):
    line(art, "M-7 -4Q0 -9 7 -3M6 20Q1 25 -5 22", "#a81c60", 1.6, opacity=".7")
    with art.at(1, 37, 1, 9):
        art.path("M-5 -6H5V6H-5Z", shaded(art, SKY), stroke=CREAM, stroke_width="1.4", stroke_dasharray="2.6 2")


def jacket(art):
    """Patched, with a waistcoat that has had other owners."""
    trunk = "M-15 -104C-30 -101 -40 -96 -42 -84C-48 -60 -50 -32 -46 -6Q0 10 46 -6C50 -32 48 -60 42 -84C40 -96 30 -101 15 -104Q0 -96 -15 -104Z"
    art.path(trunk, art.lin(f"#fffbe0 0,{LEMON} .45,#d8902a 1"), **inked(2.4))
    with art.clip(f'<path d="{trunk}"/>'):
        for row in range(7):
            for column in range(-2, 3):
                art.circle(column * 13 + row % 2 * 6.5, row * 12 - 70, 2.6, RED, opacity=".75")
    for y, colour in (-52, SKY), (-33, RED), (-14, MINT):
        ball(art, 0, y, 5.6, colour, 1.7)
        line(art, f"M-1.6 {y}h.1M1.6 {y}h.1", INK, 1.6)
    front = "M14 -104C30 -101 40 -96 42 -84C48 -60 51 -32 47 -4Q36 2 24 3C28 -24 32 -64 14 -104Z"
    art.mirrored(front, art.lin(f"#ffb0d0 0,{PINK} .45,#a81c60 1"), **inked(2.3))
    art.mirrored("M14 -104C32 -100 36 -88 34 -76L26 -72L29 -64L21 -52C22 -72 20 -88 14 -104Z", art.lin(f"#c8a0ff 0,{LILAC} .5,#5a2898 1"), **inked(1.8))
    with art.at(36, -22, 1, -8):
        art.path("M-7 -7H7V7H-7Z", shaded(art, MINT), stroke=CREAM, stroke_width="1.4", stroke_dasharray="2.6 2")
    line(art, "M-42 -26Q-34 -23 -27 -25", "#8a1450", 1.8)
    art.path("M-41 -26L-28 -24L-30 -14Q-36 -11 -41 -15Z", shaded(art, mix(PINK, "#ffffff", 0.15)), **inked(1.5))
    ruff(art)


def ruff(art):
    """Of two layers, under his chin."""
    for y, half, deep_, colour in (-92, 40, 15, "#ffffff"), (-99, 32, 13, mix(MINT, "#ffffff", 0.45)):
        loops = "".join(f"q{half / 7:.1f} {deep_ * 0.7:.1f} {half / 3.5:.1f} 0" for _ in range(7))
        art.path(f"M{-half * 0.5:.0f} {y - 10}L{-half} {y}{loops}L{half * 0.5:.0f} {y - 10}Z", art.lin(f"#ffffff 0,{colour} .6,{mix(colour, '#8a5aa8', 0.4)} 1"), **inked(1.9))
        for step in range(1, 7):
            x = -half + step * half / 3.5
            line(art, f"M{x:.1f} {y}L{x * 0.55:.1f} {y - 8}", "#a888b8", 1.3)


def cuff(art):
    art.path("M-10 31Q0 36 10 31L9.4 42Q0 47 -9.4 42Z", art.lin(f"#c8a0ff 0,{LILAC} .5,#5a2898 1"), **inked(1.8))
    ball(art, 3, 38, 2.4, LEMON, 1)


CLOWN = person(
    "Clown",
    Person(
        skin=SKIN, head=head, eyes=eyes, hat=hat, back_hair=wig, body=jacket, hips=seat, leg=leg, sleeve=PINK, shoulder=sleeve, cuff=cuff, glove="#ffffff",
        prop=partial(mallet, colour=RED, band=LEMON), shoulders=39, build=1.3,
    ),
    over_all=[Part("bang", around(76), bang, "ground", (222, -58))],
    at=FEET,
)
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
