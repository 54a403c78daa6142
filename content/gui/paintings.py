"""The pictures that fill a screen: the queen's salon, and the splash before the game."""

import random

from builder.sheet import Picture
from kit import Art
from kit.palette import GOLD, GOLD_SOFT, GOLD_TEXT, INK, mix

ATLAS = "guiEmbed"

WIDTH, HEIGHT = 1280, 720
BAY = 160  # the room goes on this far at both sides, for the longest phones


def arch(art, x, y, w, h, fill, edge=10):
    """An alcove with a round top in a gold frame; x, y = middle of its foot."""
    r = w / 2
    shape = f"M{x - r} {y}V{y - h + r}A{r} {r} 0 0 1 {x + r} {y - h + r}V{y}Z"
    art.path(shape, "none", stroke=INK, stroke_width=2 * edge + 12, opacity=".45")
    art.path(shape, "none", stroke=INK, stroke_width=2 * edge + 4)
    art.path(shape, "none", stroke=art.lin(GOLD), stroke_width=2 * edge)
    art.path(shape, "none", stroke=art.lin("#fffbe0/.9 0,#fffbe0/.1 1"), stroke_width=2 * edge - 3, opacity=".35")
    art.path(shape, "none", stroke=art.lin("#8f4a12 0,#ffd35c .4,#b5651b 1"), stroke_width=edge * 0.9)
    art.path(shape, fill, stroke=INK, stroke_width="3")
    return shape


def column(art, x, y, w, h):
    """A gold-footed column of dark marble."""
    marble = "#2a0a34 0,#8a3a86 .28,#c06ab0 .36,#6a2468 .55,#2a0a34 1"
    art.rr(x - w / 2, y - h, w, h, 2, art.lin(marble, 1, 0), stroke=INK, stroke_width="2")
    for i in (0.2, 0.5, 0.8):
        art.rr(x - w / 2 + w * i - 1.5, y - h, 3, h, 1, "#1c0320", opacity=".35")
    for top, wide, tall in ((y - h - 10, 1.5, 20), (y - h - 20, 1.8, 12), (y - 14, 1.4, 14), (y - 4, 1.8, 16)):
        art.rr(x - w * wide / 2, top, w * wide, tall, 4, art.lin(GOLD), stroke=INK, stroke_width="2")


def valance(art, y, drops, colour="#b01a52"):
    """Velvet hung in swags along the top, on both sides of the middle."""
    w = 256
    lo, hi = mix(colour, "#1a021c", 0.7), mix(colour, "#ff9db8", 0.35)
    for i in range(drops):
        x = WIDTH / 2 + (i - drops / 2) * w
        art.path(f"M{x} -10V{y}Q{x + w / 2} {y + 92} {x + w} {y}V-10Z", INK, opacity=".5", transform="translate(0 9)")
        art.path(
            f"M{x} -10V{y}Q{x + w / 2} {y + 84} {x + w} {y}V-10Z", art.lin(f"{lo} 0,{colour} .55,{hi} .8,{colour} 1")
        )
        for k in (0.25, 0.5, 0.75, 1):
            art.path(
                f"M{x + 8} {-6 + y * k * 0.5}Q{x + w / 2} {y * k + 80 * k} {x + w - 8} {-6 + y * k * 0.5}",
                "none",
                stroke=lo if k < 1 else "none",
                stroke_width="5",
                opacity=".5",
            )
        fringe = f"M{x} {y}Q{x + w / 2} {y + 84} {x + w} {y}"
        art.path(fringe, "none", stroke=INK, stroke_width="11")
        art.path(fringe, "none", stroke=art.lin(GOLD_SOFT), stroke_width="7")
        art.path(
            fringe,
            "none",
            stroke="#8a4510",
            stroke_width="9",
            stroke_dasharray="1.6 5",
            opacity=".6",
            transform="translate(0 5)",
        )
    for i in range(1, drops):
        x = WIDTH / 2 + (i - drops / 2) * w
        art.petals(x, y + 6, 30, 180)
        art.tassel(x, y + 14, 56)


def floor(art, y):
    """Polished tiles that mirror the light."""
    art.rr(-BAY, y, WIDTH + 2 * BAY, HEIGHT - y, 0, art.lin("#7a1c58 0,#4a0f45 .4,#1d0626 1"))
    for i in range(-16, 17):
        art.path(
            f"M{640 + i * 60} {y}L{640 + i * 260} {HEIGHT}", "none", stroke="#ffb0d4", stroke_width="1.4", opacity=".16"
        )
    for i in range(1, 7):
        v = y + (HEIGHT - y) * (i / 6) ** 1.7
        art.path(f"M{-BAY} {v:.1f}H{WIDTH + BAY}", "none", stroke="#ffb0d4", stroke_width="1.4", opacity=".14")
    art.glow(640, y + 8, 620, "#ffb070", 0.5, 90)
    art.rr(-BAY, y - 5, WIDTH + 2 * BAY, 7, 0, art.lin(GOLD), stroke=INK, stroke_width="1.4")


def sconce(art, x, y, size=1):
    """Three candles on the wall."""
    with art.at(x, y, size):
        art.glow(0, -30, 120, "#ffc070", 0.6)
        art.path(
            "M0 40C-14 30 -8 16 0 10M0 18C-30 26 -34 6 -30 -2M0 18C30 26 34 6 30 -2",
            "none",
            stroke=INK,
            stroke_width="10",
            stroke_linecap="round",
        )
        art.path(
            "M0 40C-14 30 -8 16 0 10M0 18C-30 26 -34 6 -30 -2M0 18C30 26 34 6 30 -2",
            "none",
            stroke=art.lin(GOLD_SOFT),
            stroke_width="6",
            stroke_linecap="round",
        )
        for u, v in ((-30, -2), (30, -2), (0, 10)):
            art.rr(u - 10, v - 4, 20, 7, 3, art.lin(GOLD), stroke=INK, stroke_width="1.6")
            art.rr(u - 5, v - 30, 10, 27, 3, art.lin("#fff6e0 0,#f0c9a8 1"), stroke=INK, stroke_width="1.6")
            art.glow(u, v - 40, 26, "#fff0b0", 1)
            art.path(
                f"M{u} {v - 56}C{u + 9} {v - 42} {u + 7} {v - 32} {u} {v - 31}C{u - 7} {v - 32} {u - 9} {v - 42} "
                f"{u} {v - 56}Z",
                art.lin("#fffbe0 0,#ffd35c .5,#ff8a2e 1"),
            )


def window(art, x, y):
    """The night over the city."""
    inside = arch(art, x, y, 160, 400, art.lin("#140a44 0,#4a2aa8 .5,#d05ab8 .85,#ff9ab0 1"), 7)
    with art.clip(f'<path d="{inside}"/>'):
        if x < WIDTH / 2:
            art.glow(x + 28, y - 316, 70, "#ffe9c0", 0.7)
            art.circle(x + 28, y - 316, 22, art.rad("#fffbe6 0,#ffe9b0 .7,#f5c98a 1", 0.5, 0.5, 0.5, 0.35, 0.3))
        dice = random.Random(x)
        for _ in range(26):
            art.circle(
                x + dice.uniform(-76, 76), y - dice.uniform(120, 380), dice.uniform(0.7, 1.9), "#fff6d8", opacity=".8"
            )
        for depth, colour in ((96, "#7a3aa8"), (54, "#4a1a78")):
            roofs, at = f"M{x - 90} {y}V{y - depth}", x - 90
            while at < x + 90:
                wide, tall = dice.uniform(14, 26), dice.uniform(0.55, 1.35) * depth
                roofs += f"H{at:.1f}V{y - tall:.1f}" + (
                    f"l{wide / 2:.1f} -{wide * 0.8:.1f}l{wide / 2:.1f} {wide * 0.8:.1f}"
                )
                at += wide
            art.path(roofs + f"V{y}Z", colour)
            for _ in range(14):
                art.rr(x + dice.uniform(-74, 74), y - dice.uniform(6, depth * 0.5), 3, 5, 1, "#ffd98a", opacity=".85")


def salon(art):
    """The room behind everything: an alcove between columns, windows, candles, curtains."""
    art.rr(-BAY, 0, WIDTH + 2 * BAY, HEIGHT, 0, art.rad("#b02a6c 0,#6d1656 .5,#2a0930 1", 0.5, 0.42, 0.72))
    art.rr(-BAY, 0, WIDTH + 2 * BAY, HEIGHT, 0, art.quilt(64, 0.12))
    for x in (268, 1012):
        window(art, x, 560)
    floor(art, 560)
    art.glow(640, 300, 520, "#ff8f5c", 0.5, 380)
    inside = arch(art, 640, 562, 420, 500, art.rad("#ffe2a0 0,#ff8a5c .3,#c2246a .62,#5a0f52 1", 0.5, 0.48, 0.62), 12)
    with art.clip(f'<path d="{inside}"/>'):
        art.rays(640, 300, 420, 22, "#fff0c0", 0.45, 4)
    for x in (398, 882):
        column(art, x, 566, 44, 430)
    for x in (-76, 138, 1142, 1356):
        sconce(art, x, 330, 0.85)
    art.drape(-30, 30, 112, 720, "#a3164f", 2, -14)
    art.drape(1198, 30, 112, 720, "#a3164f", 6, 14)
    art.drape(-BAY - 20, 30, 70, 720, "#8a1246", 4, -8)
    art.drape(WIDTH + BAY - 50, 30, 70, 720, "#8a1246", 8, 8)
    valance(art, 44, 7)
    art.bokeh(60, 120, 1160, 460, 26, seed=9, big=16)


def name(art, x, y, size):
    """The game's name as its sign."""
    k = size / 100
    family = "Leckerli One"
    layers = (
        (INK, 34, 9),
        (INK, 34, 0),
        ("#8f0f4c", 24, 6),
        ("#e01f6c", 24, 0),
        ("#ff86b4", 18, -2),
        (INK, 11, 2),
        ("#fff3c4", 4, -1),
    )
    line = f'x="{x}" font-family="{family}" font-size="{size}" text-anchor="middle" stroke-linejoin="round"'
    for colour, width, dy in layers:
        art.add(
            f'<text {line} y="{y + dy * k:.1f}" fill="{colour}" stroke="{colour}" '
            f'stroke-width="{width * k:.1f}">Velvet Queens</text>'
        )
    face = art.lin(GOLD_TEXT, 0, y, 0, y - size * 0.72, ' gradientUnits="userSpaceOnUse"')
    art.add(f'<text {line} y="{y}" fill="{face}">Velvet Queens</text>')


def splash(art):
    """What the player sees while the game loads; bar and status line stand at 577 to 630, in the middle."""
    salon(art)
    art.queen(640, 243, 430)
    art.rr(-BAY, 430, WIDTH + 2 * BAY, 290, 0, art.lin("#1d0626/0 0,#1d0626/.82 .45,#1d0626/.94 1"))
    for side in (-1, 1):
        art.stack(640 + side * 470, 640, 40, 5)
        art.stack(640 + side * 392, 656, 38, 3)
        art.stack(640 + side * 545, 662, 40, 3)
        art.coin(640 + side * 330, 652, 20, side * 24)
        art.rose(640 + side * 440, 668, 40, "#f0264f", 3)
        art.rose(640 + side * 505, 690, 30, "#ff86ac", 2)
        art.rose(640 + side * 372, 694, 26, "#ff86ac", 2)
    art.gem(1000, 640, 24, "#2f8df0", 8, 8)
    art.gem(286, 646, 22, "#2db35a", 6)
    name(art, 640, 488, 124)
    art.ribbon(640, 533, 230, 36, "DOVADU", "purple", 24)
    for x, y, r in ((318, 420, 20), (968, 396, 26), (860, 512, 15), (700, 90, 16)):
        art.twinkle(x, y, r)


def pictures():
    background, wide = Art(WIDTH, HEIGHT), Art(WIDTH + 2 * BAY, HEIGHT)
    salon(background)
    yield Picture("BgA", background, trim=False)
    with wide.at(BAY, 0):
        splash(wide)
    yield Picture("SplashScreen", wide, trim=False, width=3200)  # the program counts 1440 units from top to bottom
