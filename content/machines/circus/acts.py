"""The symbols that are acts of the show. Each stands before a thing of its own, in a cell of 120."""

import math

from kit.palette import GOLD, INK
from machines.circus.bonus import clown
from machines.circus.paint import CREAM, LEMON, LILAC, MINT, PINK, RED, SKY, hat_front, opening, sea_lion
from machines.parts import motifs, moves
from machines.parts.moves import hump
from machines.parts.paint import ball, cord, inked, line, patterned, shaded, star
from machines.parts.symbols import sparkles


def steed(art):
    art.path("M31 -11C48 -24 54 -6 47 4Q44 12 51 18C36 20 38 2 32 -2Z", shaded(art, PINK), **inked(1.5))
    for leg, colour in (
        ("M-12 12L-24 23 -17 32", "#dcc8f0"),
        ("M19 10L17 25 26 36", "#dcc8f0"),
        ("M-16 8L-34 6 -39 19", "#fff"),
        ("M27 6L32 21 42 30", "#fff"),
    ):
        cord(art, leg, colour, 6)
        ball(art, *map(float, leg.split()[-2:]), 4.6, "#ffc342", 1.3)
    for x, y, r in (0, -21, 7), (-5, -30, 8), (-12, -38, 8), (-21, -43, 7):
        ball(art, x, y, r, PINK, 1.3)
    body = "M-22 -6C-20 -16 -22 -22 -27 -23L-37 -15Q-48 -13 -48 -23L-36 -40 -35 -50 -27 -42C-12 -42 -7 -26 0 -15C12 -13 22 -18 30 -12C42 -2 36 14 24 16C12 19 -4 19 -14 16C-24 12 -25 2 -22 -6Z"
    art.path(body, art.lin("#ffffff 0,#fff6fa .6,#d0b0e8 1"), **inked(1.7))
    art.path("M-4 -16Q6 -10 19 -16Q22 6 7 6T-4 -16Z", shaded(art, RED), stroke="#ffc342", stroke_width="2.4")
    star(art, 7.5, -4, 5.5, outline=0.6)
    line(art, "M-42 -29L-35 -18Q-20 -12 -4 -14M-22 -2Q-12 2 -4 -8", "#f0a020", 2)
    art.ellipse(-32, -32, 2.4, 3, INK)
    art.circle(-44, -21, 1.2, INK)


def horse(art, t):
    """It gallops up and down its pole, under the carousel's canopy."""
    art.rr(-53, -44, 106, 100, 12, art.rad(motifs.light(SKY), 0.5, 0.5, 0.75), stroke=INK, stroke_width="6")
    art.rr(-53, -44, 106, 100, 12, stroke=art.lin(GOLD), stroke_width="3.5")
    art.rays(0, 6, 54, 14, "#ffffff", 0.6, 360 / 14 * t)
    cord(art, "M6 -44V54", "#ffc342", 4)
    for stripe in range(-3, 3):
        x = stripe * 19
        art.path(
            f"M{stripe * 14} -59h14L{x + 19} -45a9.5 8 0 0 1 -19 0Z",
            shaded(art, (PINK, CREAM)[stripe % 2]),
            **inked(1.2),
        )
    with art.at(1, 12 - 5 * math.sin(2 * math.tau * t), 1, 9 * math.sin(math.tau * t)):
        steed(art)
    sparkles(art, t, motifs.CORNER_GLINTS)


def burst(art, colour):
    spikes = ((42 if i % 2 else 59, math.tau * i / 20) for i in range(20))
    points = " ".join(f"{r * math.sin(angle):.1f} {-r * math.cos(angle):.1f}" for r, angle in spikes)
    art.path(f"M{points}Z", stroke=INK, stroke_width="6", stroke_linejoin="round")
    art.path(
        f"M{points}Z",
        art.rad(motifs.light(colour), 0.5, 0.4, 0.7),
        stroke="#fff4c8",
        stroke_width="3",
        stroke_linejoin="round",
    )


def clown_face(art, t):
    """The one who starts the wheel."""
    with art.at(0, 46, 0.78):
        clown.portrait(art, clown.hat)


def lion(art, t):
    """He leaps through the hoop, and is proud of it."""
    for ring, count, r, colour in (0, 14, 35, "#a8501c"), (1, 12, 28, "#c8681c"):
        for step in range(count):
            angle = math.tau * (step + ring / 2) / count
            art.circle(r * math.sin(angle), -r * math.cos(angle), 13, shaded(art, colour), **inked(2.6))
    for side in -1, 1:
        art.circle(side * 24, -24, 9, shaded(art, "#ffb43a"), **inked(2.4))
    art.path("M-29 -8C-30 -32 30 -32 29 -8C30 12 18 26 0 28C-18 26 -30 12 -29 -8Z", art.rad("#ffe48a 0,#ffb43a .6,#e07a1c 1", 0.5, 0.35, 0.7), **inked(2.6))
    for side in -1, 1:
        art.ellipse(side * 12, -7, 6, 7, INK)
        art.circle(side * 12 - 2, -10, 2.2, "#ffffff")
        art.ellipse(side * 8, 12, 9.5, 7.5, "#fff6e4", **inked(2))
    art.path("M-8 1Q0 -3 8 1Q6 8 0 9Q-6 8 -8 1Z", "#c83a5a", **inked(2))


def hoop(art, colour):
    """On fire."""
    for turn in range(0, 360, 24):
        with art.at(0, 2, 1, turn):
            art.path("M-10 -42Q-11 -53 3 -59Q0 -51 10 -42Z", art.lin("#ff4020 0,#ffe040 1"), **inked(1.2))
    art.circle(0, 2, 44, art.rad(motifs.light(colour), 0.5, 0.4, 0.7), stroke=INK, stroke_width="8")
    art.circle(0, 2, 44, stroke=art.lin(GOLD), stroke_width="5")


def seal(art, t):
    """On its drum, it keeps a ball in the air."""
    art.glow(0, 0, 64, MINT, 0.8)
    patterned(art, "M-38 28H38L46 52Q0 62 -46 52Z", CREAM, lambda: art.path("M-48 58" + "l12 -30 12 30" * 4, MINT))
    art.ellipse(0, 28, 40, 7, art.lin(GOLD), **inked(1.5))
    with art.group(transform=moves.nod(t).transform()):
        sea_lion(art)
    with art.at(-22, -37 - 12 * hump(t, 0.2, 0.9), 1, 360 * t):
        ball(art, 0, 0, 16, RED)
        star(art, 0, 0, 10, outline=0.8)
    sparkles(art, t, motifs.CORNER_GLINTS)


def big_top(art, t):
    """A drum roll inside, and its flag waves."""
    with art.at(0, 6, 1.04):
        line(art, "M0 -44V-62", INK, 3)
        wave = 5 * math.sin(math.tau * 2 * t)
        art.path(f"M1 -62Q10 {-66 - wave:.1f} 24 {-57 + wave:.1f}Q12 {-52 - wave:.1f} 1 -50Z", shaded(art, LEMON), **inked(1.8))
        art.path("M-40 -6H40V40H-40Z", shaded(art, CREAM), **inked(2.6))
        for x in -40, -8, 24:
            art.path(f"M{x} -6h16V40h-16Z", art.lin("#ff9cc4 0,#f03a80 .5,#a01858 1"))
        art.path("M-17 40C-15 24 -8 12 0 4C8 12 15 24 17 40Z", art.lin("#3a0c50 0,#ffb040 1"), **inked(2.2))
        for side in -1, 1:
            art.path(f"M0 3C{side * 2} 16 {side * 8} 28 {side * 19} 40H{side * 25}C{side * 22} 22 {side * 12} 8 0 3Z", shaded(art, LEMON), **inked(1.6))
        art.path("M-40 -6H40V40H-40Z", stroke=INK, stroke_width="2.6", stroke_linejoin="round")
        for stripe in range(-3, 4):
            left, right = stripe * 14.6 - 7.3, stripe * 14.6 + 7.3
            colour = PINK if stripe % 2 else CREAM
            art.path(f"M0 -46Q{left * 0.45:.1f} -26 {left:.1f} -9Q{stripe * 14.6:.1f} 5 {right:.1f} -9Q{right * 0.45:.1f} -26 0 -46Z", shaded(art, colour), **inked(1.8))
        ball(art, 0, -46, 4.6, LEMON)


def magic_hat(art, t):
    art.glow(0, -4, 66, LEMON, 0.95)
    art.rays(0, -12, 62, 12, "#fff4c0", 0.9, 30 * t)
    with art.at(0, -8, 1.05):
        opening(art)
        art.icon("rabbit-face", 0, -20 - 10 * hump(t), 60, turn=round(12 * math.sin(2 * math.tau * t)))
        with art.group(transform="scale(1 .8) translate(-45 -8)"):
            hat_front(art)
    for x, y, colour in (-42, -34, PINK), (43, -38, LILAC):
        star(art, x, y - 8 * hump(t), 10, shaded(art, colour), turn=144 * t)
    motifs.caption(art, "BONUS")
