"""The sheriff and the belle: a portrait in a cell, and from hat to boots when their stack grows tall."""

import math

from kit.palette import GOLD, INK, mix
from kit.queen import FACES
from machines.parts import features, men, people
from machines.parts.men import Man
from machines.parts.stage import Stage, around
from machines.parts.symbols import ROOM, sparkles
from machines.zazavizuriro import props
from machines.zazavizuriro.props import LEATHER, RED, badge, cord, inked, stetson

STAGE = Stage("zazavizuriro")
SHERIFF_SKY, BELLE_SKY = "#4890e8", "#20c8c0"
SIZE = 158 / 470  # both are drawn in the measures of the kit's queen
TAN, SKIN, GOWN = "#f0b080", "#ffd9bf", "#c83820"
SHERIFF = Man(TAN, "#6a3418", "#2878c8", "cropped", "moustache", "laugh")
LINE = inked(4)


def wave(t):
    return math.sin(math.tau * t)


def sheriffs_head(art, t):
    men.head(art, SHERIFF)
    men.eye(art, SHERIFF, -1)
    men.wink(art, SHERIFF) if 0.4 < t < 0.62 else men.eye(art, SHERIFF, 1)
    with art.at(0, 10 - 14 * max(wave(t), 0)):
        stetson(art, "#c8844a 0,#6a3818 1")


def sheriffs_legs(art, t):
    for side in -1, 1:
        with art.group(transform=f"scale({side} 1)"):
            with art.at(84, 900, 0.78, -10 * max(side * wave(2 * t), 0)):
                props.boot(art, spur=120 * t)
            art.path(
                "M100 470L146 500 126 520 156 560 132 574 158 620 132 630 152 680 126 684 138 740 100 740Z", "#e8c078", **LINE
            )
            art.path("M0 430H94C124 540 128 660 110 770H28C36 680 30 600 0 540Z", art.lin("#5890d8 0,#284888 1", 1, 0.4), **LINE)
            art.path("M40 450H96C124 540 128 660 110 770H44C60 660 70 540 40 450Z", art.lin(LEATHER, 1, 0.6), **LINE)
    art.rr(-102, 412, 204, 46, 8, "#54280f", **LINE)
    for x in -84, -64, 52, 72:
        art.rr(x, 418, 12, 34, 5, art.lin(GOLD), **inked(2))
    art.ellipse(0, 435, 40, 31, art.lin(GOLD), **LINE)
    art.gem(0, 435, 16, "#20c8c0")


def knuckles(art, x, y, turn):
    with art.at(x, y, 2.6, turn), art.at(0, -55):
        people.fist(art, TAN)


def sheriff(art, t, whole=False):
    shirt = "#fff0d8"
    with art.at(0, 6, SIZE):
        if whole:
            sheriffs_legs(art, t)
            cord(art, "M-112 160L-152 300 -96 396", shirt, 50, 4)
            cord(art, "M112 160L146 300", shirt, 50, 4)
        art.path("M-30 80L-108 108Q-134 120 -128 190L-94 414H94L128 190Q134 120 108 108L30 80Z", shirt, **LINE)
        art.mirrored("M-46 88L-104 108Q-96 190 -122 226L-98 424 -40 440 -12 300Z", art.lin("#5c4880 0,#281838 1"), **LINE)
        art.path("M-54 72Q0 104 54 72L62 102Q30 160 0 196Q-30 160 -62 102Z", art.lin(f"#ff6858 0,{RED} .6"), **LINE)
        for x, y in (-30, 112), (0, 126), (30, 112), (-12, 152), (14, 150):
            art.circle(x, y, 4.5, "#fff0d8")
        with art.at(0, 70, 1, 5 * wave(t)), art.at(0, -70):
            sheriffs_head(art, t)
        if whole:
            badge(art, -70, 236, 38)
            knuckles(art, -92, 410, 24)
            cord(art, "M146 300L84 330", shirt, 46, 4)
            with art.at(56, 322, 0.95, 360 * t), art.at(-26, -36):
                props.revolver(art)
            knuckles(art, 62, 332, -66)


def skirt(art, t):
    for side in -1, 1:
        with art.group(transform=f"scale({side} 1)"), art.at(58, 900 - 30 * max(side * wave(t), 0), 0.72):
            art.rr(-32, -300, 54, 130, 10, SKIN, **LINE)
            props.boot(art, "#fff0d8", 120 * t)
    for top, hem, half, colour in (
        (560, 720, 168, "#fff4dc"),
        (470, 660, 158, GOWN),
        (400, 560, 128, "#20b8b0"),
        (350, 500, 112, GOWN),
    ):
        swing, step = 16 * wave(t) * (hem - 350) / 350, half / 3
        scallops = f"q{-step / 2} 34 {-step} 0" * 6
        cloth = art.lin(
            f"{mix(colour, INK, 0.4)} 0,{mix(colour, '#ffffff', 0.25)} .35,{colour} .65,{mix(colour, INK, 0.45)} 1", 1, 0
        )
        art.path(
            f"M{-half / 2} {top}H{half / 2}Q{half} {top + 50} {half + swing} {hem}{scallops}Q{-half} {top + 50} {-half / 2} {top}Z",
            cloth,
            **LINE,
        )
        folds = "".join(f"M{n * step * 0.6} {top + 50}L{n * step + swing} {hem}" for n in range(-2, 3))
        art.path(folds, stroke=INK, stroke_width="3", opacity=".25")
    art.path("M-92 226H92L58 366Q0 392 -58 366Z", art.lin("#6a1c3c 0,#30102c 1"), **LINE)
    art.path("M-20 270L18 294 -16 318 14 342M20 270L-18 294 16 318 -14 342", stroke="#ffd76a", stroke_width="4")
    for side in -1, 1:
        cord(art, f"M{side * 114} 226L{side * 150} 310 {side * 84} 372", SKIN, 34, 4)
        art.circle(side * 78, 374, 22, "#fff4dc", **LINE)
    art.rr(-64, 356, 128, 26, 10, art.lin(LEATHER), **LINE)
    props.horseshoe(art, 0, 370, 50)


def belle(art, t, whole=False):
    with art.at(0, 8, SIZE):
        if whole:
            skirt(art, t)
        art.queen(0, 0, 470, GOWN, "#20a8a8", "#e8a838", round(-4 + 9 * wave(t), 1), stetson, FACES["zazavizuriro"])
        if whole:
            art.path("M-142 222Q0 240 142 222V240" + "q-17.75 30 -35.5 0" * 8 + "Z", "#fff4dc", **LINE)
            with art.at(0, 570, 1, 9 * wave(t)):
                props.rope(art, "M-78 -190Q-170 -110 -172 0A172 44 0 0 0 172 0Q172 -18 132 -28", 10)


HEROES = {3: (sheriff, SHERIFF_SKY), 4: (belle, BELLE_SKY)}


def panel(art, figure, colour, height, t):
    """From the top of the first cell downwards."""
    w, top = STAGE.cell_width - 8, 4 - STAGE.cell_height / 2
    shape = -w / 2, top, w, height - 8, 13
    art.rr(*shape, art.lin(f"{colour} 0,{mix(colour, '#ffffff', 0.6)} .45,#ffe090 .72,#f07830 1"), stroke=INK, stroke_width="8")
    with art.clip(features.rounded(*shape)):
        art.rays(0, 20, 280, 16, "#fffbe0", 0.7, 22.5 * t)
        art.path("M-64 290V230l14 -6 4 -40h22l6 70h60l5 -46h20v82Z", mix("#d06838", colour, 0.15))
        art.rr(-64, 284, 128, 50, 0, art.lin("#f0b868 0,#a85828 1"))
        art.ellipse(0, 309, 52, 7, INK, opacity=".35")
        with art.at(0, 6):
            figure(art, t, whole=True)
    art.rr(*shape, stroke=art.lin(GOLD), stroke_width="5")
    for y in top + 3, top + height - 11:
        for side in -1, 1:
            badge(art, side * (w / 2 - 3), y, 9)
    sparkles(art, t, [(side * 46, top + y * height, 12) for y in (0.3, 0.85, 0.55) for side in (-1, 1)])


MOVIES = features.tall_movies(STAGE, HEROES)


def pictures():
    cell = STAGE.cell_height
    left, top, right, bottom = around(cell / 2 * ROOM)
    for symbol_id, (figure, colour) in HEROES.items():
        for length in range(2, STAGE.rows + 1):
            box, name = (left, top, right, bottom + cell * (length - 1)), features.tall_name(symbol_id, length)
            grown = lambda t: cell * (1 + (length - 1) * math.sin(math.pi / 2 * min(t + 0.15, 1)))
            growing = lambda art, t: panel(art, figure, colour, grown(t), 0)
            dancing = lambda art, t: panel(art, figure, colour, cell * length, t)
            yield from features.frames(name, features.GROWTH_FRAMES, box, growing, features.TALL_DENSITY)
            yield from features.frames(f"{name}_loop", features.TALL_FRAMES, box, dancing, 1)
