"""The chamber of the cats: by the light of its torches, and by that of its own signs for the free spins."""

from kit.palette import GOLD, INK, mix
from machines.egypt import cat
from machines.egypt.cat import CARNELIAN, LAPIS, TURQUOISE
from machines.egypt.relics import STONES, column
from machines.parts import drift
from machines.parts.paint import ball, gilded, inked, line, shaded
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, plain, standing, vignette
from machines.parts.tracers import tongue

GLYPHS = {
    "key": "M0 2V14M-7 5H7M0 2C-9 -6 -5 -14 0 -14S9 -6 0 2",
    "water": "M-11 -5l4 -5l4 5l4 -5l4 5l4 -5M-11 5l4 -5l4 5l4 -5l4 5l4 -5M-11 14l4 -5l4 5l4 -5l4 5l4 -5",
    "eye": "M-12 0Q0 -11 12 0Q0 10 -12 0ZM-2 0a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0M3 8Q6 16 11 12",
    "feather": "M0 14V-4C-8 -8 -5 -16 1 -16S9 -6 0 -4M0 4L7 -2M0 9L7 3",
    "bird": "M-12 4Q-4 -2 -4 -9Q-1 -15 4 -11L8 -9L4 -7Q6 2 -2 7L-12 4M-2 7V14M-2 14H5",
    "sun": "M-8 0a8 8 0 1 0 16 0a8 8 0 1 0 -16 0M-12 14H12",
    "snake": "M-11 10Q-8 2 -3 8T5 6Q8 0 4 -6Q2 -12 8 -12L11 -9",
}
LIGHTS = drift.Lights("#ffb43a", 86, 3, drift.both((492, -199)))
DRIFT = drift.hovering(drift.spark, "#ffe08a")


def torchlight(art):
    chamber(art, plain, "#7a3c14")
    for side in -1, 1:
        art.glow(side * 380, -150, 260, "#ffb84a", 0.5)
    vignette(art, "#2c0c10")


def starlight(art):
    chamber(art, lambda colour: mix(colour, "#2a1c96", 0.5), "#7af8f0", glowing=True)
    art.bokeh(LEFT, -380, RIGHT - LEFT, 560, 46, ("#8af8f0", "#ffe08a"), 5, 9)
    vignette(art, "#04062c")


def wall(art, left, top, right, bottom, lit):
    art.rr(left, top, right - left, bottom - top, 0, art.lin(f"{lit('#b8743a')} 0,{lit('#eab468')} .4,{lit('#d89a50')} .7,{lit('#9a5c2a')} 1"))
    for row in range(int((bottom - top) / 56) + 1):
        y = top + row * 56
        line(art, f"M{left} {y}H{right}", lit("#8a4e22"), 2.4, opacity=".6")
        line(art, f"M{left} {y + 3}H{right}", lit("#ffe0a0"), 1.4, opacity=".5")
        for x in range(int(left) + row % 2 * 55, int(right), 110):
            line(art, f"M{x} {y}v56", lit("#8a4e22"), 2, opacity=".5")


def writing(art, left, right, y, colour, size=1.25, step=42, glowing=False):
    """A band of signs."""
    names = list(GLYPHS)
    for number, x in enumerate(range(int(left), int(right), step)):
        with art.at(x, y, size):
            if glowing:
                art.glow(0, 0, 24, colour, 0.7)
            line(art, GLYPHS[names[(number * 3 + int(abs(y))) % len(names)]], colour, 2.8, opacity=1 if glowing else ".75")


def torch(art, x, y, size=1.0):
    with art.at(x, y, size):
        art.glow(0, -34, 96, "#ffb43a", 0.9)
        for shift, wide, tall, colour in (-10, 26, 56, "#ff5a14"), (10, 26, 60, "#ff6a1a"), (0, 36, 84, "#ff8a1a"), (0, 24, 60, "#ffd03a"), (0, 12, 34, "#fffbd0"):
            tongue(art, shift, 0, wide, tall, colour, shift * 0.4)
        art.path("M-22 -6H22L14 12H-14Z", art.lin(GOLD), **inked(2))
        art.path("M-9 12H9L4 78H-4Z", art.lin("#c8843a 0,#6a3214 1"), **inked(2))
        art.rr(-11, 24, 22, 8, 3, shaded(art, LAPIS), **inked(1.4))


def coffin(art, x, foot, size, lit, stripes=(LAPIS, "#ffd24a")):
    """Someone who has slept here for a while."""
    shape = "M-44 0L-58 -146C-62 -182 -44 -190 -38 -202C-46 -262 46 -262 38 -202C44 -190 62 -182 58 -146L44 0Z"
    with art.at(x, foot, size):
        art.ellipse(0, 2, 62, 9, INK, opacity=".45")
        art.path(shape, art.lin(f"{lit('#fff0a0')} 0,{lit('#ffc23a')} .45,{lit('#a85c14')} 1"), **inked(3))
        with art.clip(f'<path d="{shape}"/>'):
            for number in range(6):
                y = -92 + number * 16
                line(art, f"M-70 {y}Q0 {y + 18} 70 {y}", lit((LAPIS, TURQUOISE, CARNELIAN)[number % 3]), 8)
            for side in -1, 1:
                for step in range(6):
                    line(art, f"M{side * 14} {-246 + step * 13}L{side * 64} {-236 + step * 15}", lit(stripes[0]), 6)
            art.path("M-80 -30H80V10H-80Z", lit(stripes[0]), opacity=".85")
        art.path("M-24 -222C-26 -250 26 -250 24 -222C24 -196 10 -182 0 -182S-24 -196 -24 -222Z", art.lin(f"{lit('#ffe8a0')} 0,{lit('#f0a83a')} 1"), **inked(2))
        for side in -1, 1:
            art.path(f"M{side * 4} -215Q{side * 11} -222 {side * 19} -215Q{side * 11} -209 {side * 4} -215Z", "#fff", **inked(1.8))
            art.circle(side * 11, -215, 2.8, INK)
            line(art, f"M{side * 46} -140L{side * -18} -112", INK, 15)
            line(art, f"M{side * 46} -140L{side * -18} -112", lit("#ffc83a"), 10)
        line(art, "M-7 -198Q0 -194 7 -198", INK, 2.2)
        art.path("M-5 -184H5L7 -160H-7Z", lit(LAPIS), **inked(1.6))
        art.path(shape, **inked(3))


def hoard(art, x, y, size, lit):
    """Gold, as it was left."""
    with art.at(x, y, size):
        art.ellipse(0, 4, 112, 12, INK, opacity=".4")
        art.path("M-108 4C-86 -22 -62 -20 -44 -42C-24 -66 14 -70 34 -46C54 -38 78 -22 106 4Z", art.lin(f"{lit('#ffe88a')} 0,{lit('#f0a020')} .6,{lit('#9a4c10')} 1"), **inked(2.4))
        for number in range(44):
            dx = -94 + number * 37 % 188
            top = 4 - 58 * max(0.0, 1 - abs(dx + 4) / 104)
            art.coin(dx, top + number * 13 % 34 * (4 - top) / 62, 9, squash=0.6)
        for dx, dy, r, colour in (-58, -20, 9, "#e82a4a"), (20, -46, 11, "#2a7af0"), (62, -14, 9, "#20b878"), (-16, -14, 8, "#a04af0"):
            art.gem(dx, dy, r, colour)
        with art.at(-22, -62, 0.9, -14):
            art.path("M-16 -22H16C15 -4 8 2 3 4V16H-3V4C-8 2 -15 -4 -16 -22Z", art.lin(GOLD, 1, 0), **inked(1.8))
            gilded(art, -12, 15, 24, 6, 2)


def chamber(art, lit, signs, glowing=False):
    wall(art, LEFT, -400, RIGHT, 150, lit)
    art.glow(0, -330, 420, "#fff0b0", 0.55, 260)
    art.rr(LEFT, -400, RIGHT - LEFT, 62, 0, art.lin(f"{lit('#2a3ca8')} 0,{lit('#1c2470')} 1"))
    for x in range(LEFT + 14, RIGHT, 36):
        with art.at(x, -369):
            for turn, colour in (-34, CARNELIAN), (34, CARNELIAN), (0, "#ffd24a"):
                art.path("M-5 16Q-8 -8 0 -18Q8 -8 5 16Z", lit(colour), transform=f"rotate({turn} 0 16)", stroke=INK, stroke_width="1")
    gilded(art, LEFT - 5, -340, RIGHT - LEFT + 10, 10, 2)
    for y in -300, -16:
        writing(art, LEFT + 26, RIGHT, y, signs, glowing=glowing)
    writing(art, LEFT + 40, RIGHT, -170, signs, 1.5, 52, glowing)
    floor = f"M{LEFT} 148H{RIGHT}V{BOTTOM}H{LEFT}Z"
    art.path(floor, art.lin(f"{lit('#ffd890')} 0,{lit('#b8702e')} .5,{lit('#5c2c14')} 1"), **inked(2))
    for step in range(-12, 13):
        line(art, f"M{step * 62} 150L{step * 150} {BOTTOM}", lit("#7a4018"), 2.2, opacity=".55")
    for y in 176, 214:
        line(art, f"M{LEFT} {y}H{RIGHT}", lit("#7a4018"), 2.2, opacity=".55")
    for side in -1, 1:
        with art.group(opacity=1):
            column(art, side * 556, -336, 186, 62, tuple(map(lit, STONES)))
        torch(art, side * 492, -168, 0.9)
    gleam = lambda colour: mix(colour, lit(colour), 0.35)  # gold needs little light
    coffin(art, -444, 176, 0.98, gleam)
    coffin(art, 426, 176, 0.98, gleam, (CARNELIAN, "#ffd24a"))
    hoard(art, -456, 216, 0.72, gleam)


def the_cat(art):
    """On her cushion."""
    with art.at(404, 156, 0.6):
        art.path("M-62 -16Q0 -26 62 -16Q72 0 62 8Q0 16 -62 8Q-72 0 -62 -16Z", art.lin("#ff7a6a 0,#c82a3a .5,#6a0c2a 1"), **inked(2.2))
        line(art, "M-62 -4Q0 6 62 -4", "#ffd24a", 4)
        for side in -1, 1:
            ball(art, side * 66, -4, 6, "#ffd24a")
        standing(art, 0, -10, 1.2, cat.BAST, cat.IDLE, 20)


BESIDE = (the_cat,)
