"""The hill at harvest time: in the morning, and at the feast under a great moon for the free spins."""

import math
import random

from builder.atlas import Layer
from kit.palette import INK, mix
from machines.farm import ewe
from machines.parts import drift
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, plain, sky, standing, stars, vignette

BARN, STRAW = "#d83a2a", "#ffd060"
MILL, MILL_SIZE = (452, 30), 1.02
DRIFT = drift.hovering(drift.butterfly, "#ffffff", "#ffd23a", half=17, sway=44, flaps=22, pieces=8)


def morning(art):
    sky(art, "#2a9af0 0,#7accfa .25,#d8f4ff .45,#fff6d0 .55")
    art.glow(-250, -340, 300, "#fffbe0", 0.95)
    for x, y, size in (436, -204, 0.85), (-440, -202, 0.9), (250, -306, 0.4):
        cloud(art, x, y, size, "#ffffff")
    hill(art, plain)
    vignette(art, "#1c4a1a")


def by_night(colour):
    return mix(colour, "#4a1c6a", 0.42)


def feast(art):
    sky(art, "#140c44 0,#33227a .25,#8a3f8a .42,#ff9a5a .56")
    stars(art, 130, 230)
    art.glow(440, -230, 200, "#fff0b0", 0.9)
    art.circle(440, -230, 60, art.lin("#fffbe0 0,#ffd88a 1"))
    for x, y, r in (420, -246, 11), (460, -214, 14), (450, -258, 7):
        art.circle(x, y, r, "#f0b060", opacity=".45")
    hill(art, by_night)
    for side in -1, 1:
        bulbs(art, side)
    vignette(art, "#180430")


def cloud(art, x, y, size, colour):
    with art.at(x, y, size):
        art.path("M-64 26A22 22 0 0 1 -56 -14A36 36 0 0 1 14 -26A29 29 0 0 1 58 -8A18 18 0 0 1 66 26Z", art.lin(f"{colour} 0,{colour} .5,#c8e4f4 1"))


def field(art, crest, lit, light, dark, rows, bend):
    """A hill with its furrows; crest is a path from left to right."""
    shape = f"{crest}V{BOTTOM + 9}H{LEFT - 9}Z"
    art.path(shape, art.lin(f"{lit(light)} 0,{lit(dark)} .6"), **inked(1.4))
    with art.clip(f'<path d="{shape}"/>'):
        for number in range(-rows, rows + 1):
            x = number * 1300 / rows / 2
            line(art, f"M{x * 0.55 + bend:.0f} -80Q{x * 0.9 + bend:.0f} 60 {x * 1.7:.0f} 320", lit(dark), 5, opacity=".5")


def barn(art, x, y, size, lit):
    """Its foot stands at x, y."""
    wall = f"{lit('#ff7a5a')} 0,{lit(BARN)} .4,{lit('#8a1a1c')} 1"
    with art.at(x, y, size):
        art.ellipse(0, 2, 110, 10, INK, opacity=".3")
        art.path("M-84 0V-92L-58 -136L0 -162L58 -136L84 -92V0Z", art.lin(wall), **inked(2.4))
        for dx in range(-72, 80, 16):
            line(art, f"M{dx} 0V{-92 - max(0, 58 - abs(dx)) * 1.05:.0f}", lit("#8a1a1c"), 2, opacity=".6")
        roof = "M-94 -86L-62 -140L0 -170L62 -140L94 -86"
        for colour, width in (INK, 15), (lit("#fff6e8"), 10):
            line(art, roof, colour, width)
        art.rr(-32, -76, 64, 76, 2, lit("#a8202a"), stroke=lit("#fff6e8"), stroke_width="5")
        line(art, "M-30 -74L30 -2M30 -74L-30 -2M0 -74V-2", lit("#fff6e8"), 4.5)
        art.rr(-17, -126, 34, 28, 2, art.lin("#ffe88a 0,#f0a02a 1"), stroke=lit("#fff6e8"), stroke_width="4")
        line(art, "M0 -126V-98M-17 -112H17", lit("#fff6e8"), 3)
        line(art, "M0 -170V-196M-16 -190H16", INK, 3.4)
        art.path("M-14 -196Q-4 -212 6 -200L14 -206L10 -192H-8Z", lit("#ffc83a"), **inked(1.6))


def windmill(art, x, y, size, lit):
    with art.at(x, y, size):
        for side in -1, 1:
            line(art, f"M{side * 30} 0L{side * 7} -190", lit("#8a6a5a"), 5)
        for step in range(5):
            half, above = 27 - step * 4.6, -18 - step * 36
            line(art, f"M{-half:.0f} {above}H{half:.0f}M{-half:.0f} {above}L{half - 4:.0f} {above - 36}M{half:.0f} {above}L{4 - half:.0f} {above - 36}", lit("#a8887a"), 2.6)
        art.path("M0 -198L52 -214V-182Z", lit("#e8404a"), **inked(1.6))


def sails(art, lit=plain):
    """Of the windmill. They turn, so they are no part of the backdrop."""
    for blade in range(12):
        with art.at(0, 0, 1, 30 * blade):
            art.path("M-4 -8L-10 -50H10L4 -8Z", art.lin(f"{lit('#ffffff')} 0,{lit('#b8c8d8')} 1"), **inked(1.5))
    ball(art, 0, 0, 9, "#e8404a")


def turning(stage, sails, length):
    """Through a quarter of a turn."""
    x, y = MILL[0], MILL[1] - 198 * MILL_SIZE
    place = x * stage.scene_scale + stage.scene_origin[0], y * stage.scene_scale + stage.scene_origin[1]
    frames = []
    for frame in range(length + 1):
        turn, size = math.tau / 4 * frame / length, MILL_SIZE * stage.scene_scale
        wide, high = size * math.cos(turn), size * math.sin(turn)
        frames.append((frame, (wide, high, -high, wide, *place), None))
    return Layer(sails, frames)


def bale(art, x, y, size, lit):
    """Of straw."""
    with art.at(x, y, size):
        art.ellipse(0, 3, 60, 9, INK, opacity=".35")
        art.path("M-52 -6V-52Q-52 -72 -30 -72H30V0H-40Q-52 0 -52 -6Z", art.lin(f"{lit('#fff0a8')} 0,{lit(STRAW)} .4,{lit('#b8741c')} 1"), **inked(2.2))
        art.ellipse(30, -36, 25, 36, art.rad(f"{lit('#fff0a8')} 0,{lit('#f0b040')} .8,{lit('#c07a1c')} 1"), **inked(2.2))
        for r in 0.75, 0.5, 0.25:
            art.ellipse(30, -36, 25 * r, 36 * r, stroke=lit("#b8741c"), stroke_width="2.4")
        for dx in -30, -8:
            line(art, f"M{dx} -71V-1", lit("#e8404a"), 4)


def sunflower(art, x, y, size, lit=plain, stalk=90):
    with art.at(x, y, size):
        if stalk:
            line(art, f"M0 0Q-8 {stalk / 2:.0f} 0 {stalk}", lit("#2a7a2a"), 6)
            art.leaf(-2, stalk * 0.6, 34, -62, lit("#4ab83a"))
            art.leaf(0, stalk * 0.75, 34, 62, lit("#4ab83a"))
        for ring, (length, colour) in enumerate(((33, "#f09a1a"), (30, "#ffd23a"))):
            for petal in range(13):
                with art.at(0, 0, 1, petal * 360 / 13 + ring * 14):
                    art.path(f"M-6 -9Q-8 -22 0 {-length}Q8 -22 6 -9Z", art.lin(f"{mix(lit(colour), '#ffffff', 0.35)} 0,{lit(colour)} 1"), **inked(1.1))
        art.circle(0, 0, 13, art.rad(f"{lit('#a85a24')} 0,{lit('#5a2410')} 1"), **inked(1.6))
        for dot in range(12):
            art.circle(8.5 * math.cos(dot * 2.4) * (dot / 12) ** 0.5, 8.5 * math.sin(dot * 2.4) * (dot / 12) ** 0.5, 1.4, lit("#ffb85a"))


def fence(art, y, lit):
    for rail in -34, -14:
        art.rr(LEFT - 9, y + rail, RIGHT - LEFT + 18, 8, 2, art.lin(f"{lit('#ffffff')} 0,{lit('#d8ccc0')} 1"), **inked(1.4))
    for x in range(LEFT + 16, RIGHT, 58):
        art.path(f"M{x - 7} {y + 6}V{y - 42}L{x} {y - 52}L{x + 7} {y - 42}V{y + 6}Z", art.lin(f"{lit('#ffffff')} 0,{lit('#d8ccc0')} 1"), **inked(1.6))


def bulbs(art, side):
    """Lamps from the barn to the frame."""
    for (x0, y0), (x1, y1), (x2, y2) in (((620, -190), (480, -90), (330, -200)), ((620, -60), (500, 20), (340, -70))):
        line(art, f"M{side * x0} {y0}Q{side * x1} {y1} {side * x2} {y2}", "#2a1030", 2.4)
        for step in range(1, 8):
            t = step / 8
            x = side * ((1 - t) ** 2 * x0 + 2 * t * (1 - t) * x1 + t * t * x2)
            y = (1 - t) ** 2 * y0 + 2 * t * (1 - t) * y1 + t * t * y2 + 7
            colour = ("#ffd24a", "#ff7a6a", "#8af08a")[step % 3]
            art.glow(x, y, 26, colour, 0.95)
            ball(art, x, y, 6, colour, 1.2)


def hill(art, lit):
    chance = random.Random(6)
    field(art, f"M{LEFT - 9} 0C-420 -60 -260 -30 -60 10S340 -50 {RIGHT + 9} -6", lit, "#c8e87a", "#7ab84a", 9, -200)
    for x in range(LEFT + 8, RIGHT, 44):
        art.circle(x, -10 + 22 * math.sin(x * 0.011), chance.uniform(9, 19), lit("#5a9a3a"))
    windmill(art, *MILL, MILL_SIZE, lit)
    field(art, f"M{LEFT - 9} 62C-380 10 -200 40 0 60S380 10 {RIGHT + 9} 48", lit, "#ffe07a", "#e0a030", 13, 100)
    barn(art, -446, 84, 1.14, lit)
    field(art, f"M{LEFT - 9} 118C-420 96 -160 110 60 122S420 92 {RIGHT + 9} 112", lit, "#8ad84a", "#2f8a34", 7, 0)
    fence(art, 150, lit)
    art.path(f"M{LEFT - 9} 160Q0 138 {RIGHT + 9} 160V{BOTTOM + 9}H{LEFT - 9}Z", art.lin(f"{lit('#7acc3a')} 0,{lit('#1f6a2a')} .8"), **inked(1.4))
    for x, y, size in (540, 92, 1), (388, 110, 0.8), (-560, 100, 0.95), (506, 130, 0.75):
        sunflower(art, x, y, size, lit)
    for _ in range(50):
        x, y = chance.uniform(LEFT, RIGHT), chance.uniform(174, 290)
        line(art, f"M{x:.0f} {y:.0f}q-1 -8 -5 -13m7 13q0 -10 2 -16", lit("#a8e85a"), 2.6)


def hen(art, x, y, size, lit=plain, wing=0.0):
    """Her feet at x, y; she looks to the right."""
    with art.at(x, y, size):
        for dx in -8, 10:
            line(art, f"M{dx} -16V-2M{dx - 7} 0L{dx} -4L{dx + 8} 0", "#f09a1a", 4)
        for turn, colour in (-70, "#e8502a"), (-48, "#a82a1c"), (-28, "#ffb03a"):
            with art.at(-34, -44, 1, turn):
                art.path("M-9 6Q-14 -30 0 -44Q14 -30 9 6Z", shaded(art, lit(colour)), **inked(2))
        art.path("M-44 -48C-40 -20 -24 -10 2 -10C34 -10 44 -34 38 -62C38 -84 14 -90 8 -70C0 -52 -30 -66 -44 -48Z", art.lin(f"{lit('#ffffff')} 0,{lit('#ffe4c0')} .55,{lit('#d08a4a')} 1"), **inked(2.6))
        with art.at(-4, -42, 1, -wing):
            art.path("M10 -8C14 12 -4 22 -24 10L-16 6L-26 0L-14 -4C-8 -12 4 -14 10 -8Z", art.lin(f"{lit('#ffe8c8')} 0,{lit('#d8884a')} 1"), **inked(2))
        art.path("M14 -84C10 -98 20 -98 22 -90C24 -102 34 -100 32 -90C40 -96 44 -86 36 -80Z", shaded(art, lit("#f0343a")), **inked(2))
        art.path("M38 -68L54 -62L38 -56Z", shaded(art, "#ffb02a"), **inked(2))
        art.path("M34 -54Q44 -50 38 -42Q30 -42 32 -54Z", shaded(art, lit("#f0343a")), **inked(1.6))
        art.circle(26, -70, 6, "#fff", **inked(1.6))
        art.circle(28, -69, 3.2, INK)


def the_ewe(art):
    standing(art, 386, 152, 0.88, ewe.EWE, ewe.GRAZE, 72)


def the_hen(art):
    bale(art, -424, 156, 0.8, plain)
    hen(art, -428, 98, 0.56)


BESIDE = the_hen, the_ewe
