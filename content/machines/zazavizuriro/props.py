"""The things of the West that several of the machine's pictures share."""

import math

from kit.palette import GOLD, INK, mix
from machines.parts import moves

LEATHER = "#c8844a 0,#8a4a22 .5,#54280f 1"
TIMBER = "#d89858 0,#9a5a2a .45,#5c2e12 1"
TURQUOISE = "#58e0d0 0,#109898 .5,#08505c 1"
STEEL = "#ffffff 0,#d8e4f4 .2,#8494b8 .5,#4a5078 .62,#a8b8d8 .85,#505880 1"
PAPER = "#fff6dc 0,#f6dca4 .6,#d8a860 1"
RED, BLACK = "#d82838", "#30183c"

SUITS = {
    "Spades": (BLACK, "M0 -20C-8 -8 -19 -4 -19 6C-19 15 -7 17 -2 9Q-3 17 -8 20H8Q3 17 2 9C7 17 19 15 19 6C19 -4 8 -8 0 -20Z"),
    "Hearts": (RED, "M0 20C-8 9 -19 2 -19 -8C-19 -20 -4 -22 0 -10C4 -22 19 -20 19 -8C19 2 8 9 0 20Z"),
    "Clubs": (BLACK, "M-7 -4A10 10 0 1 1 7 -4A10 10 0 1 1 2 10Q3 17 8 20H-8Q-3 17 -2 10A10 10 0 1 1 -7 -4Z"),
    "Diamonds": (RED, "M0 -21Q7 -9 17 0Q7 9 0 21Q-7 9 -17 0Q-7 -9 0 -21Z"),
}


def inked(width=2):
    return dict(stroke=INK, stroke_width=width, stroke_linejoin="round", stroke_linecap="round")


def cord(art, d, colour, width, outline=2):
    """A rope, an arm or a bent bar."""
    art.path(d, **inked(width + 2 * outline))
    art.path(d, stroke=colour, stroke_width=width, stroke_linecap="round", stroke_linejoin="round")


def rope(art, d, width=7):
    cord(art, d, "#e8c078", width, width / 5)
    art.path(d, stroke="#8a5020", stroke_width=width, stroke_dasharray=f"{width / 4} {width * 0.75}")


def badge(art, x, y, r, turn=0):
    """A sheriff's star."""
    with art.at(x, y, r / 50, turn):
        point = (
            lambda i: f"{(25 if i % 2 else 46) * math.sin(i * math.pi / 6):.1f} {(25 if i % 2 else 46) * math.cos(i * math.pi / 6):.1f}"
        )
        art.path(
            "M" + "L".join(map(point, range(12))) + "Z",
            art.lin(GOLD),
            stroke=INK,
            stroke_width="2.4",
            stroke_linejoin="round",
        )
        for tip in range(0, 12, 2):
            art.circle(*map(float, point(tip).split()), 6, art.lin(GOLD), stroke=INK, stroke_width="2")
        art.gem(0, 0, 15, "#20c8c0")


def stetson(art, felt="#fffaf0 0,#d8b888 1"):
    art.path("M-74 -74Q-72 -172 -34 -168Q0 -146 34 -168Q72 -172 74 -74Z", art.lin(felt), stroke=INK, stroke_width="4")
    art.path("M-75 -98Q0 -82 75 -98V-74H-75Z", "#109898", stroke=INK, stroke_width="3")
    art.path(
        "M-160 -116Q-110 -70 0 -82Q110 -70 160 -116Q150 -40 0 -54Q-150 -40 -160 -116Z",
        art.lin(felt),
        stroke=INK,
        stroke_width="4",
        stroke_linejoin="round",
    )
    badge(art, 0, -112, 26)


def boot(art, leather="#c8642c", spur=0):
    """It stands on 0, 0, is 200 high, and points to the right."""
    hide = art.lin(f"{mix(leather, '#ffffff', 0.35)} 0,{leather} .45,{mix(leather, INK, 0.5)} 1", 1, 0.5)
    art.path("M-44 -30H-4L-8 0H-36Z", "#4a2414", **inked(5))
    art.path("M-42 -92H30C36 -56 70 -46 112 -34Q126 -14 104 -2H36Q14 -24 -46 -26Q-52 -56 -42 -92Z", hide, **inked(5))
    art.path("M-6 -24Q20 -20 36 -4H106", stroke="#4a2414", stroke_width="9", stroke_linecap="round")
    art.path("M-52 -196Q-26 -204 -6 -180Q16 -204 42 -196L30 -84Q-6 -62 -42 -84Z", art.lin(TURQUOISE, 1, 0.4), **inked(5))
    with art.at(-6, -130):
        art.mirrored("M0 44Q-28 20 -26 -36M0 44Q-14 10 -12 -14", "none", stroke="#fff2cb", stroke_width="4")
        art.gem(0, -22, 10, RED, 4)
    art.path("M84 -42L112 -34Q126 -14 104 -6H90Q96 -26 84 -42Z", art.lin(GOLD), **inked(4))
    cord(art, "M38 -64Q0 -36 -62 -48", "#ffc342", 7, 3)
    badge(art, -72, -48, 24, spur)


def revolver(art):
    """It points to the left. Its cylinder lies on 0, 0, its muzzle at -140, -10."""
    steel, line = art.lin(STEEL), inked(2.4)
    cord(art, "M8 22Q6 50 28 48Q44 46 44 26", "#ffc342", 4.5)
    cord(art, "M30 24Q32 34 24 40", "#8494b8", 4)
    art.path("M34 -16Q44 -24 46 -38L60 -42 58 -32Q54 -18 50 -4Z", steel, **line)
    art.path("M-134 -18L-130 -29Q-118 -29 -116 -18Z", art.lin(GOLD), **line)
    art.rr(-112, -4, 84, 13, 6, steel, **line)
    art.rr(-140, -20, 112, 19, 3, steel, **line)
    art.rr(-142, -22, 8, 23, 3, art.lin(GOLD), **line)
    art.path("M-36 -26H28Q46 -22 54 -4L70 8 48 34 40 26H-20Q-36 24 -36 10Z", art.lin(GOLD), **line)
    art.path("M66 4C90 22 98 56 102 84Q80 96 58 88C60 62 58 44 44 30Z", art.lin("#fffdf0 0,#f0dcb0 .6,#b88c58 1", 1, 0.3), **line)
    art.path("M58 84Q80 92 102 80L103 89Q80 101 57 93Z", art.lin(GOLD), **line)
    art.gem(75, 50, 9, "#20c8c0")
    art.rr(-25, -21, 50, 42, 7, steel, **line)
    for y in -14, -2, 10:
        art.rr(-25, y, 30, 5.5, 3, "#30305c", opacity=".75")
    art.path("M32 -12q12 2 8 12t8 10", stroke="#8a4510", stroke_width="1.6")
    art.path("M-128 -16H-42", stroke="#fff", stroke_width="2", stroke_linecap="round")


def pip(art, suit, x, y, size, **attr):
    colour, shape = SUITS[suit]
    with art.at(x, y, size / 40):
        art.path(shape, art.lin(f"{mix(colour, '#ffffff', 0.25)} 0,{colour} .6"), **attr)


def card(art, suit=None):
    """100 x 140 around 0, 0; without a suit, its back."""
    art.rr(-50, -70, 100, 140, 9, art.lin("#fffdf4 0,#f6e4bc 1"), **inked(2.4))
    if not suit:
        art.rr(-43, -63, 86, 126, 5, art.rad("#f05848 0,#b81c34 .7,#780c2c 1", r=0.7))
        art.rr(-43, -63, 86, 126, 5, art.quilt(15, 0.3))
        art.rr(-38, -58, 76, 116, 3, stroke="#ffd76a", stroke_width="1.6")
        art.circle(0, 0, 31, art.lin(TURQUOISE), stroke="#ffd76a", stroke_width="2")
        return badge(art, 0, 0, 26)
    art.rr(-44, -64, 88, 128, 5, stroke="#d8a860", stroke_width="1.2")
    pip(art, suit, 0, 0, 66)
    for turn in 0, 180:
        with art.at(0, 0, 1, turn):
            art.text(-32, -50, "A", 22, "title", SUITS[suit][0], outline=0)
            pip(art, suit, -32, -32, 14)


def horseshoe(art, x, y, size, turn=0):
    with art.at(x, y, size / 60, turn):
        shape = "M-26 -28H-10V-22C-24 6 -10 16 0 16S24 6 10 -22V-28H26V-20C40 14 18 30 0 30S-40 14 -26 -20Z"
        art.path(shape, art.lin(GOLD), **inked())
        for nail_x, nail_y in (21, -12), (22, 4), (13, 19):
            for side in -1, 1:
                art.circle(side * nail_x, nail_y, 1.8, INK)


def stallion(art, toss=0):
    """Head and neck, about 100 high around 0, 0. He looks to the left; his mane flies by `toss`, from -1 to 1."""
    coat, mane, line = art.lin("#ffffff 0,#fff4e4 .55,#d8b8a8 1", 1, 1), art.lin("#ffb040 0,#e05820 1"), inked(2.2)
    with art.at(4, -34, 1, -7 * toss), art.at(-4, 34):
        locks = "Q30 -52 46 -34Q40 -34 38 -30Q54 -26 57 -6Q51 -12 47 -10Q60 2 56 22Q53 14 49 14Q57 28 49 44L24 20Z"
        art.path("M0 -38" + locks, mane, **line)
        art.path("M16 -39Q36 -30 44 -18M34 -14Q46 -4 49 8", stroke="#ffe0a0", stroke_width="1.6", stroke_linecap="round")
    art.path("M-10 -32Q-16 -46 -9 -54Q0 -46 0 -34Z", "#e8d0c0", **line)
    head = "M40 44C44 8 34 -30 4 -36C-8 -38 -17 -30 -23 -20L-46 9C-55 20 -49 33 -37 32Q-28 32 -21 22Q-6 24 2 13"
    art.path(head + "C2 26 -4 36 -10 46Q16 58 40 44Z", coat, **line)
    art.path("M2 13Q10 4 8 -6Q20 14 4 48L-8 45Q2 30 2 13Z", "#a07890", opacity=".3")
    art.path("M2 13Q9 5 8 -5", **inked(1.6))
    art.path("M-41 3L-46 9C-55 20 -49 33 -37 32Q-29 32 -24 26Q-26 10 -41 3Z", art.lin("#f8c8c0 0,#c88890 1"), **line)
    art.ellipse(-43, 17, 2.4, 3.6, INK)
    art.path("M-44 28Q-36 29 -31 23", **inked(1.6))
    art.path("M3 -32Q2 -50 13 -55Q19 -42 14 -29Z", coat, **line)
    art.path("M8 -34Q8 -44 12 -48Q14 -41 12 -33Z", "#e89898")
    art.path("M4 -37Q-20 -44 -30 -18Q-23 -24 -18 -24L-19 -19Q-4 -24 4 -37Z", mane, **inked(1.8))
    art.ellipse(-13, -10, 5, 5.6, INK)
    art.circle(-14.6, -12, 1.9, "#fff")
    art.path("M-20 -12Q-14 -19 -6 -14", **inked(1.8))
    cord(art, "M-37 -1Q-24 6 -20 21M-25 9L8 -26M-23 12Q0 44 39 22", RED, 3.4, 1.1)
    art.circle(-24, 10, 5.5, art.lin(GOLD), **inked(1.2))
    art.gem(-24, 10, 3.4, "#20c8c0")


def locomotive(art, t=0):
    """About 110 wide around 0, 0. It heads to the left, and from t = 0 to 1 its wheels turn once."""
    brass, red, line = art.lin(GOLD), art.lin(f"#ff7058 0,{RED} .5,#901828 1"), inked(2)
    ages = [(puff / 5 + t) % 1 for puff in range(5)]
    puffs = [(-26 + 54 * age, -42 - 6 * moves.hump(age), 1 + 8 * moves.hump(age)) for age in ages]
    for outline, colour in (1.6, INK), (0, "#fffaf0"):
        for x, y, r in puffs:
            art.circle(x, y, r + outline, colour)
    art.path("M-33 -4V-16L-43 -32V-39H-13V-32L-23 -16V-4Z", red, **line)
    art.rr(-45, -41, 34, 8, 3, brass, **line)
    art.path("M-9 -4V-14A8 8 0 0 1 7 -14V-4Z", brass, **line)
    art.path("M-36 -4V-14L-50 -19V-3Z", brass, **line)
    art.ellipse(-50, -11, 3.5, 8, "#fffbe0", **inked(1.6))
    art.rr(-46, -8, 72, 32, 13, art.lin("#d0fff8 0,#48e0d0 .25,#10a0a0 .7,#086070 1"), **line)
    for x in -34, -14, 6:
        art.rr(x, -9, 5, 34, 2, brass, **inked(1.2))
    art.rr(18, -24, 33, 50, 2, red, **line)
    art.path("M25 -2V-11A9.5 7 0 0 1 44 -11V-2Z", art.lin("#fffbe0 0,#ffc048 1"), **inked(1.6))
    art.path("M12 -23Q12 -31 20 -32Q35 -36 50 -32Q57 -31 57 -23Z", brass, **line)
    art.rr(-44, 22, 97, 7, 2, brass, **line)
    art.path("M-40 27L-57 49H-33V27Z", red, **line)
    art.path("M-39 33L-48 48M-36 33L-40 48", stroke="#ffd76a", stroke_width="1.6")
    for x, r in (-21, 10), (3, 14), (34, 18):
        with art.at(x, 50 - r, 1, -360 * t):
            art.circle(0, 0, r, brass, **line)
            art.circle(0, 0, r - 3.5, RED, **inked(1))
            for spoke in range(4):
                with art.at(0, 0, 1, 45 * spoke):
                    art.path(f"M{4 - r} 0H{r - 4}", stroke="#fff2cb", stroke_width="1.5")
            art.circle(0, 0, 3, brass, **inked(1))
    with art.at(6 * math.sin(math.tau * t), 6 * math.cos(math.tau * t)):
        cord(art, "M3 36L34 32", "#e8f0ff", 3, 1.2)


def planks(art, x, y, w, h, width, colour="#9a5a2a"):
    """Boards that lie one above the other."""
    for number in range(math.ceil(h / width)):
        top, tone = y + number * width, mix(colour, ("#ffc080", INK)[number % 2], 0.04 + number * 7 % 4 * 0.035)
        board = f"{mix(tone, '#ffe0b0', 0.3)} 0,{tone} .14,{mix(tone, INK, 0.3)} 1"
        art.rr(x, top, w, min(width, y + h - top), 1, art.lin(board), stroke=INK, stroke_width="1.2")
        grain = "".join(
            f"M{at} {top + width * (0.3 + at % 5 / 10):.0f}q30 -4 {50 + at % 30} 0"
            for at in range(int(x) + 8 + number * 53 % 70, int(x + w) - 80, 131)
        )
        art.path(grain, stroke=INK, opacity=".22")


def poster(art, w, h):
    """Paper with torn edges, nailed up around 0, 0."""
    x, y = w / 2, h / 2
    edge = (
        f"M{-x} {-y}H{x * 0.4}l6 8 5 -8H{x}V{-y * 0.2}l-9 5 9 6V{y - 16}l-16 16H{-x * 0.3}l-5 -9 -7 9H{-x}V{y * 0.4}l8 -6 -8 -5Z"
    )
    art.path(edge, INK, opacity=".5", filter=art.blur(3), transform="translate(0 4)")
    art.path(edge, art.rad(PAPER, r=0.75), **inked(1.6))
    for side in -1, 1:
        art.circle(side * (x - 10), 10 - y, 3.6, art.lin(STEEL), **inked(1))
