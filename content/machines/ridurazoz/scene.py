"""A roof terrace above the city: at sundown, and at midnight for the free spins."""

import math
import random

from kit.palette import GOLD, INK, mix
from machines.parts import drift
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, sky, stars, vignette

LIGHTS = drift.Lights("#ffe0a0", 26, 1, drift.both((518, -266), (432, -274), (343, -317)))
DRIFT = drift.rising(drift.bubble, "#ffe08a")


def sundown(art):
    sky(art, "#141030 0,#3c2860 .2,#c0607c .38,#ffb070 .5,#ffe8b8 .62")
    stars(art, 60, 150)
    art.glow(-420, -110, 220, "#fff0c8", 0.9)
    art.circle(-420, -110, 44, art.lin("#fffdf0 0,#ffd890 1"))
    for x, y, width in (-470, -175, 150), (-380, -150, 110), (440, -140, 170), (540, -190, 120):
        art.rr(x - width / 2, y, width, 9, 4.5, art.lin("#ffe0c0/.8 0,#f08890/.5 1"))
    airship(art, 425, -205)
    city(art, "#a05c78", "#241c40")


def midnight(art):
    sky(art, "#04101c 0,#083848 .4,#149090 .68")
    stars(art, 160, 340)
    art.icon("crescent-moon", 420, -230, 64, outline=0)
    city(art, "#0c5060", "#081c2c")
    art.bokeh(LEFT, -300, RIGHT - LEFT, 460, 70, ("#ffe8a0", "#80ffe8"), 6, 10)


def airship(art, x, y):
    with art.at(x, y, 1, -6):
        art.path("M30 0L54 -22V22Z", "#0c8a88", stroke=INK, stroke_linejoin="round")
        art.rr(-16, 14, 28, 11, 4, "#241c40", stroke=INK)
        art.ellipse(0, 0, 50, 18, art.lin("#fffaf0 0,#ecd098 .5,#8a6858 1"), stroke=INK, stroke_width="1.2")
        art.path("M-50 0Q0 -16 50 0Q0 14 -50 0", stroke="#a8844c", stroke_width=".9")
        art.path("M-11 21H9", stroke="#ffe0a0", stroke_width="3", stroke_dasharray="3 2.5")


def city(art, far, near):
    chance = random.Random(6)
    for colour, step, highest in (far, 38, -130), (near, 58, -70):
        for x in range(LEFT - 10, RIGHT, step):
            top, width = chance.randrange(highest, highest + 120), step - 5
            crown = f"M{x} 160V{top}h6v-12h6v-12l{width / 2 - 12} -22 {width / 2 - 12} 22v12h6v12h6V160Z"
            art.path(crown, art.lin(f"{colour} 0,{mix(colour, '#ffb070', 0.3)} 1"))
            for _ in range(26 * (colour == near)):
                art.rr(
                    x + 7 + 11 * chance.randrange(4),
                    top + 8 + 13 * chance.randrange(13),
                    5,
                    7,
                    1,
                    "#ffe0a0",
                    opacity=".85",
                )
    for x in range(LEFT, RIGHT, 60):  # the railing's fans
        ribs = "".join(
            f"M{x + 30} 150l{30 * math.cos(i * math.pi / 6):.1f} {-52 * math.sin(i * math.pi / 6):.1f}"
            for i in range(1, 6)
        )
        art.path(ribs + f"M{x} 150a30 52 0 0 1 60 0", stroke="#e8c878", stroke_width="1.8")
    art.rr(LEFT, 90, RIGHT - LEFT, 7, 0, art.lin(GOLD), stroke=INK, stroke_width="1")
    art.rr(LEFT, 150, RIGHT - LEFT, BOTTOM - 150, 0, art.lin("#4a3458 0,#18122c 1"))
    art.path(
        "".join(f"M{x} 150l150 150M{x} 150l-150 150" for x in range(LEFT - 150, RIGHT + 151, 75)),
        stroke="#e8c878",
        opacity=".25",
    )
    for side in -1, 1:
        art.path(f"M{side * 600} -300Q{side * 440} -210 {side * 250} -400", stroke=INK, stroke_width="1.5")
        for i in range(1, 10):
            t = i / 10
            x, y = (
                600 * (1 - t) ** 2 + 880 * t * (1 - t) + 250 * t * t,
                -300 * (1 - t) ** 2 - 420 * t * (1 - t) - 400 * t * t,
            )
            art.glow(side * x, y + 6, 20, "#ffe0a0", 0.8)
            art.circle(side * x, y + 6, 4.5, "#fffbe6")
        for turn in -40, 40, -20, 20, 0:
            feather(art, side * 468, 120, 170 - abs(turn), turn * 0.7)
        vase = f"M{side * 468 - 20} 104h40l-10 14q24 30 0 62h-20q-24 -32 0 -62Z"
        art.path(vase, art.lin(GOLD, 1, 0.3), stroke=INK, stroke_width="1.6")
    vignette(art, "#080a14")


def table(x, drink):
    def draw(art):
        art.path(f"M{x - 4} 122h8v56l16 8h-40l16 -8Z", art.lin(GOLD, 1, 0), stroke=INK, stroke_width="1.2")
        art.ellipse(x, 122, 34, 8, art.lin("#fffaf0 0,#d8b880 1"), stroke=INK, stroke_width="1.4")
        art.icon(drink, x, 98, 52)

    return draw


BESIDE = table(-398, "clinking-glasses"), table(398, "tropical-drink")


def feather(art, x, y, size, turn):
    with art.at(x, y, size / 100, turn):
        art.path(
            "M0 0C-6 -40 -20 -66 -13 -86Q0 -110 13 -86C20 -66 6 -40 0 0Z",
            art.lin("#58d890 0,#0c8a80 .5,#0a3c50 1"),
            stroke=INK,
            stroke_width=".9",
        )
        for r, colour in (11, "#e8b848"), (8, "#20c8d8"), (4.6, "#1c2890"):
            art.ellipse(0, -76 - r / 3, r * 0.85, r, colour)
