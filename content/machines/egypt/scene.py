"""The chamber of the cats: by the light of its torches, and by that of its own signs for the free spins."""

from kit.palette import GOLD, INK, mix
from machines.egypt import cat
from machines.egypt.cat import CARNELIAN, LAPIS, TURQUOISE
from machines.egypt.relics import STONES, column
from machines.parts import drift
from machines.parts.paint import ball, cord, gilded, inked, line, shaded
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


def coffin(art, x, foot, size, stripes=LAPIS):
    """Of a ruler who has slept here for a while, with crook and flail in his hands."""
    gold = "#9a5010 0,#ffc83a .2,#fff2a8 .4,#ffc23a .66,#9a4c10 1"
    case = "M-40 0L-53 -122C-62 -160 -54 -178 -40 -190H40C54 -178 62 -160 53 -122L40 0Z"
    cloth = "M0 -264C-36 -264 -45 -236 -46 -214L-54 -172L-31 -146L-17 -149L-25 -196H25L17 -149L31 -146L54 -172L46 -214C45 -236 36 -264 0 -264Z"
    with art.at(x, foot, size):
        art.ellipse(0, 2, 58, 9, INK, opacity=".45")
        art.path(case, art.lin(gold, 1, 0), **inked(3))
        with art.clip(f'<path d="{case}"/>'):
            for row in range(7):
                y, colour = 4 - 15 * row, STONES[row % 3]
                for step in range(-4, 5):
                    u = 14 * step + 7 * (row % 2)
                    art.path(f"M{u - 7} {y - 18}V{y - 7}Q{u - 6} {y} {u} {y + 2}Q{u + 6} {y} {u + 7} {y - 7}V{y - 18}Z", shaded(art, colour), stroke="#ffe08a", stroke_width="1.7")
            for r, colour in (74, INK), (72, "#ffd24a"), (67, LAPIS), (58, "#ffd24a"), (54, TURQUOISE), (45, "#ffd24a"), (41, CARNELIAN):
                art.ellipse(0, -190, r, r, colour)
            art.rr(-11, -90, 22, 99, 0, art.lin("#fff8d8 0,#ffe0a0 1"), **inked(1.8))
            for number, name in enumerate(("sun", "bird", "water", "eye")):
                with art.at(0, -76 + 22 * number, 0.62):
                    line(art, GLYPHS[name], LAPIS, 3.4)
            art.path(case, art.lin("#5a1c08/.5 0,#fff/.2 .34,#fff/0 .6,#5a1c08/.55 1", 1, 0))
        art.path(case, **inked(3))
        staff = "M-14 -92L-37 -158C-42 -176 -62 -172 -59 -158"
        for colour, width in (INK, 9), ("#ffd24a", 5.6):
            line(art, staff, colour, width)
            line(art, "M14 -92L38 -166", colour, width)
        art.path(staff, stroke=LAPIS, stroke_width="5.6", stroke_dasharray="5 6")
        for end in 50, 57, 64:
            cord(art, f"M38 -166Q{end} -168 {end - 2} -142", "#ffd24a" if end == 57 else CARNELIAN, 3.6)
        for side in -1, 1:
            cord(art, f"M{side * 47} -126L{side * -12} -102", "#ffc83a", 13)
            art.path(f"M{side * 14} -112.6L{side * 7} -109.7", stroke=TURQUOISE, stroke_width="13")
            art.circle(side * -15, -100, 8.6, shaded(art, "#ffc23a"), **inked(2))
        art.rr(-30, -214, 60, 32, 4, "#b8701c")
        art.path(cloth, art.lin("#fff0a0 0,#ffc83a .5,#d8881c 1"), **inked(2.6))
        with art.clip(f'<path d="{cloth}"/>'):
            for step in range(11):
                line(art, f"M-60 {-238 + 11 * step}Q0 {-274 + 11 * step} 60 {-238 + 11 * step}", stripes, 5)
        art.path(cloth, **inked(2.6))
        art.path("M-5 -188H5L7 -158Q0 -152 -7 -158Z", shaded(art, LAPIS), **inked(1.8))
        line(art, "M-5 -178H5M-6 -168H6", "#ffd24a", 2)
        art.path("M-27 -222C-28 -246 28 -246 27 -222C28 -202 14 -183 0 -183S-28 -202 -27 -222Z", art.lin("#ffe8a8 0,#f8bc5a .55,#d08430 1"), **inked(2.2))
        for side in -1, 1:
            line(art, f"M{side * 4} -226Q{side * 12} -233 {side * 23} -227", LAPIS, 3)
            art.path(f"M{side * 4} -216Q{side * 12} -225 {side * 20} -216Q{side * 12} -210 {side * 4} -216Z", "#ffffff", **inked(2))
            line(art, f"M{side * 20} -216L{side * 26} -214", INK, 2.6)
            art.circle(side * 12, -216.5, 3.4, "#5a2c14")
            art.circle(side * 12 - 1, -217.6, 1.1, "#ffffff")
        art.path("M-2.6 -218Q-6 -203 -4 -202Q0 -199 4 -202Q6 -203 2.6 -218", stroke="#a85c1c", stroke_width="1.8")
        art.path("M-8 -194Q-3 -198 0 -196Q3 -198 8 -194Q0 -188 -8 -194Z", "#c8463a", stroke="#7a1c1c", stroke_width="1.2")
        art.path("M-31 -226Q0 -258 31 -226L30 -234Q0 -268 -30 -234Z", art.lin(GOLD), **inked(1.8))
        cord(art, "M0 -247C-7 -256 8 -262 1 -272", "#ffc83a", 5)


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


def the_ruler(art):
    """And what is left of his gold."""
    coffin(art, -420, 150, 0.82)
    hoard(art, -424, 158, 0.42, plain)


def his_cat(art):
    """On her cushion, before another one's coffin."""
    coffin(art, 403, 150, 0.82, CARNELIAN)
    with art.at(412, 158, 0.5):
        art.path("M-62 -16Q0 -26 62 -16Q72 0 62 8Q0 16 -62 8Q-72 0 -62 -16Z", art.lin("#ff7a6a 0,#c82a3a .5,#6a0c2a 1"), **inked(2.2))
        line(art, "M-62 -4Q0 6 62 -4", "#ffd24a", 4)
        for side in -1, 1:
            ball(art, side * 66, -4, 6, "#ffd24a")
        standing(art, 0, -10, 1.2, cat.BAST, cat.IDLE, 20)


BESIDE = the_ruler, his_cat
