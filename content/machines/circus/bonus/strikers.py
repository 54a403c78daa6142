"""The four high strikers. A puck rests at 0, 0 and rings the bell at -300."""

import math
from functools import partial

from kit.palette import GOLD, INK, mix
from machines.circus.bonus import clown
from machines.circus.paint import CREAM, LEMON, LILAC, MINT, PINK, RED, SKY, lamps, mallet, socket
from machines.parts.moves import hump
from machines.parts.paint import ball, gilded, inked, line, patterned, rounded, shaded, star
from machines.parts.stage import around, picture

BELL = -326
BELL_SIZE = 1 / 0.46611  # the program makes it smaller
BELL_FRAMES = 12
LAMPS = [(side * (29 + step), -14 - step * 34) for step in range(9) for side in (-1, 1)]
SCALE = "#58d8c8", "#8fe060", "#ffe050", "#ffb030", "#ff7838", "#f0304f"


def tower(art, colour):
    art.glow(0, 78, 84, INK, 0.8, 18)
    board = "M-36 20L-46 -296A48 48 0 1 1 46 -296L36 20Z"
    art.path(board, INK, opacity=".55", filter=art.blur(5), transform="translate(0 5)")
    art.path(board, rounded(art, colour), stroke=INK, stroke_width="8", stroke_linejoin="round")
    art.path(board, stroke=art.lin(GOLD, 1, 0.3), stroke_width="5", stroke_linejoin="round")
    art.circle(0, BELL + 10, 36, art.rad(f"#fff 0,{mix(colour, '#ffffff', 0.5)} 1"), **inked(1))
    art.rays(0, BELL + 10, 36, 12, colour, 1)
    for step, heat in enumerate(SCALE):
        art.rr(-19, -44 - step * 47, 38, 47, 3, rounded(art, heat), **inked(1.2))
        line(art, "".join(f"M{x} {-20 - step * 47}h7" for x in (-17, 10)), INK, 1.4, opacity=".55")
    art.rr(-4, -304, 8, 320, 4, rounded(art, "#c8d0ec"), **inked(1.3))
    for x, y in LAMPS:
        socket(art, x, y)
    stripes = lambda: line(art, "".join(f"M{x} 10L{x * 1.25} 90" for x in range(-48, 50, 24)), colour, 13)
    patterned(art, "M-48 18H48L58 72Q0 88 -58 72Z", CREAM, stripes)
    gilded(art, -52, 12, 104, 10, 4)
    art.path("M-36 62v10a36 10 0 0 0 72 0v-10Z", art.lin(GOLD, 1, 0), **inked())
    art.ellipse(0, 62, 36, 10, art.lin(GOLD), **inked(1.4))
    art.path("M-27 60C-29 36 29 36 27 60Q0 72 -27 60Z", shaded(art, RED), **inked())
    art.ellipse(-7, 48, 11, 3.5, "#fff", opacity=".6")


def puck(art):
    art.glow(0, 0, 28, "#fff0a0", 0.6)
    ball(art, 0, 0, 14, RED, 2)
    star(art, 0, 0, 9, outline=0.8)


def bell(art, t):
    with art.at(0, 0, BELL_SIZE), art.at(0, BELL):
        if 0 < t < 1:
            art.glow(0, 0, 72, "#ffe070", round(hump(t) ** 0.5, 2))
            art.rays(0, 0, 44 + 30 * t, 12, "#fffbe0", 1 - t * t, 30 * t)
            art.circle(0, 0, 32 + 38 * t, stroke="#fff4c0", stroke_width=round(5 * (1 - t), 1))
        with art.at(0, -24, 1 + 0.2 * hump(t, 0, 0.4), 26 * math.sin(2.5 * math.tau * t) * (1 - t)):
            ball(art, 0, 46, 6, "#d9801f")
            art.path(
                "M0 0C18 0 17 24 20 32L27 42Q0 50 -27 42L-20 32C-17 24 -18 0 0 0Z", rounded(art, "#ffc342"), **inked()
            )
            line(art, "M-19 33Q0 38 19 33", "#8a4510", 1.6)
            ball(art, 0, -2, 5, RED)


def clown_sign(art):
    """Around its words."""
    art.glow(0, -30, 120, "#ffd070", 0.8)
    art.rays(0, -62, 90, 14, "#fff4c0", 0.9)
    art.panel(-78, -33, 156, 66, 16, 4, quilt=False)
    with art.at(0, -34, 0.88):
        clown.portrait(art)


def hit_counter(art):
    """The number stands on the drum, at -34, 34."""
    with art.at(14, 78, 0.8, 215):
        art.glow(0, 80, 70, "#ffe070", 0.7)
        mallet(art, SKY, CREAM)
    art.glow(-34, 34, 76, LEMON, 0.6)
    art.circle(-34, 34, 49, art.lin(GOLD), **inked())
    art.circle(-34, 34, 42, art.rad("#c02c78 0,#4a0c40 1"), **inked(1.4))


ANIMATIONS = [lamps("HighStrikeLamps", LAMPS, 36, 9)]


def pictures():
    for look, colour in enumerate((PINK, MINT, LILAC, SKY)):
        yield picture(f"HighStrike_{look}", (-86, -375, 86, 100), partial(tower, colour=colour))
    yield picture("HighStrikePuck", around(28), puck)
    box = tuple(side * BELL_SIZE for side in (-76, BELL - 76, 76, BELL + 76))
    for frame in range(BELL_FRAMES):
        yield picture(f"HighStrikeGong_{frame}", box, partial(bell, t=frame / (BELL_FRAMES - 1)), density=0.7)
    yield picture("HighStrikeClown", (-122, -154, 122, 92), clown_sign)
    yield picture("ScoreHammerGlow", (-112, -50, 120, 112), hit_counter)
