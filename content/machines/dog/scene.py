"""The back yard: in the afternoon, and by moonlight for the free spins."""

import math
import random

from kit.palette import INK, mix
from machines.dog import puppy
from machines.parts import drift
from machines.parts.paint import ball, inked, line, rounded, shaded
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, plain, sky, standing, stars, vignette

FENCE_TOP, LAWN = -128, 92
PLANK = 36
SOIL, ROOF, WALL = "#9a5a2a", "#e8503a", "#38b8c8"
DOOR = "M-28 0V-46A28 31 0 0 1 28 -46V0Z"  # of the kennel
HOME = 1.5  # its size in the bonus game
DRIFT = drift.hovering(drift.butterfly, "#ffb02a", "#5ab8ff", half=17, sway=44, flaps=22, pieces=8)


def afternoon(art):
    sky(art, "#58c0e8 0,#b0ecec .3,#fff4c0 .48")
    art.glow(0, -330, 420, "#fffbe0", 0.9)
    for x, y, size in (-190, -304, 0.36), (200, -308, 0.42):
        cloud(art, x, y, size)
    yard(art, plain)
    vignette(art, "#1c3a0a")


def moonlight(art):
    sky(art, "#0c1450 0,#2c3a90 .25,#6a6ac0 .45")
    stars(art, 120, 230)
    art.glow(120, -336, 210, "#fff4c0", 0.9)
    art.circle(120, -336, 46, art.lin("#fffbe0 0,#ffe49a 1"))
    art.circle(104, -346, 8, "#f0c878", opacity=".5")
    art.circle(136, -322, 11, "#f0c878", opacity=".5")
    yard(art, lambda colour: mix(colour, "#0c2468", 0.48))
    for side in -1, 1:
        bulbs(art, side)
    chance = random.Random(5)
    for _ in range(34):  # fireflies
        x, y = chance.choice((-1, 1)) * chance.uniform(330, 590), chance.uniform(-120, 280)
        art.glow(x, y, chance.uniform(9, 17), "#e8ff7a", 0.8)
        art.circle(x, y, 1.8, "#fffff0")
    vignette(art, "#08042a")


def cloud(art, x, y, size):
    with art.at(x, y, size):
        art.path("M-64 26A22 22 0 0 1 -56 -14A36 36 0 0 1 14 -26A29 29 0 0 1 58 -8A18 18 0 0 1 66 26Z", art.lin("#ffffff 0,#ffffff .5,#d0ecf0 1"))


def yard(art, lit):
    for x, y, wide, high, colour in (
        (-560, -250, 190, 150, "#3f9a38"), (560, -260, 190, 150, "#3f9a38"), (-330, -190, 150, 90, "#6cc048"),
        (330, -180, 150, 90, "#6cc048"), (-90, -152, 150, 60, "#4aa83e"), (110, -150, 150, 60, "#58b444"),
    ):  # fmt: skip
        crown(art, x, y, wide, high, lit(colour))
    for side in -1, 1:
        washing(art, side, lit)
    fence(art, lit)
    lawn(art, lit)
    tyre(art, 424, -268, lit)
    kennel(art, -424, 142, 0.8, lit)
    mound(art, -538, 150, 0.74, lit)
    spade(art, -530, 142, 0.8, 14, lit)
    hydrant(art, 540, 136, 0.78, lit)
    for side in -1, 1:  # what only a high screen shows
        mound(art, side * 300, 232 + side * 12, 0.86, lit)
    bone(art, 150, 224, 62, -16, lit)
    rubber_ball(art, -150, 236, 19, lit)


def crown(art, x, y, wide, high, colour):
    """Of a tree."""
    count = 15
    points = [(x + wide * math.cos(math.tau * i / count), y + high * math.sin(math.tau * i / count)) for i in range(count)]
    r = math.pi * (wide + high) / count * 0.62
    shape = f"M{points[0][0]:.1f} {points[0][1]:.1f}" + "".join(f"A{r:.1f} {r:.1f} 0 0 1 {px:.1f} {py:.1f}" for px, py in (*points[1:], points[0])) + "Z"
    art.path(shape, art.lin(f"{mix(colour, '#f0ffa0', 0.4)} 0,{colour} .5,{mix(colour, '#0a3028', 0.5)} 1"), **inked(1.8))
    chance = random.Random(int(x))
    with art.clip(f'<path d="{shape}"/>'):
        for _ in range(round(wide * high / 420)):  # clumps of leaves that catch the light
            angle, far = chance.uniform(0, math.tau), chance.uniform(0, 0.95) ** 0.5
            px, py, r = x + wide * far * math.cos(angle), y + high * far * math.sin(angle), chance.uniform(12, 24)
            light = 0.32 - 0.3 * (py - y + high) / (2 * high)
            clump = f"M{px - r:.0f} {py:.0f}a{r * 0.5:.0f} {r * 0.5:.0f} 0 0 1 {r:.0f} {-r * 0.3:.0f}a{r * 0.5:.0f} {r * 0.5:.0f} 0 0 1 {r:.0f} {r * 0.3:.0f}"
            line(art, clump, mix(colour, "#f4ffa8", light + 0.14), 3, opacity=".75")


def fence(art, lit):
    shades = "#c88a4a", "#b87838", "#d09454", "#c08040"
    for number in range(round((RIGHT - LEFT) / PLANK) + 1):
        x = LEFT + number * PLANK - 6
        top = FENCE_TOP + (number * 7 % 5) * 2
        colour = lit(shades[number % 4])
        art.path(f"M{x} {LAWN + 12}V{top + 14}Q{x} {top} {x + PLANK / 2 - 1} {top - 7}Q{x + PLANK - 2} {top} {x + PLANK - 2} {top + 14}V{LAWN + 12}Z", rounded(art, colour), **inked(1.6))
        grain = lit("#7a4418")
        line(art, f"M{x + 9} {top + 40}q5 50 -1 96M{x + 22} {top + 22}q-4 60 2 130", grain, 1.6, opacity=".45")
        if number % 5 == 2:
            art.ellipse(x + 16, top + 88, 5, 7, lit("#6a3814"), stroke=grain, stroke_width="1.4")
        for y in FENCE_TOP + 34, LAWN - 34:
            art.circle(x + PLANK / 2 - 1, y, 2, lit("#5a3010"))


def lawn(art, lit):
    art.path(f"M{LEFT} {LAWN + 3}Q0 {LAWN - 12} {RIGHT} {LAWN + 3}V{BOTTOM}H{LEFT}Z", art.lin(f"{lit('#c8f068')} 0,{lit('#7acc38')} .25,{lit('#3a9426')} 1"))
    with art.clip(f'<rect x="{LEFT}" y="{LAWN - 6}" width="{RIGHT - LEFT}" height="{BOTTOM - LAWN + 6}"/>'):
        for stripe in range(-8, 9):  # as it was mown
            x = stripe * 108
            art.path(f"M{x * 0.8:.0f} {LAWN - 12}L{(x + 54) * 0.8:.0f} {LAWN - 12}L{(x + 54) * 1.4:.0f} {BOTTOM}H{x * 1.4:.0f}Z", lit("#e8ff90"), opacity=".22")
    chance = random.Random(3)
    for _ in range(150):
        x, y = chance.uniform(LEFT, RIGHT), chance.uniform(LAWN + 10, BOTTOM)
        line(art, f"M{x:.0f} {y:.0f}l-3 -8M{x + 3:.0f} {y:.0f}v-11M{x + 6:.0f} {y:.0f}l4 -7", lit("#2c7a1c"), 1.9, opacity=".5")
    for _ in range(34):
        x, y = chance.uniform(LEFT, RIGHT), chance.uniform(LAWN + 26, BOTTOM - 10)
        for petal in range(6):
            turn = math.tau * petal / 6
            art.circle(x + 3.6 * math.cos(turn), y + 2.6 * math.sin(turn), 2.1, lit("#ffffff"))
        art.circle(x, y, 2, lit("#ffc82a"))
    for x in range(round(LEFT), round(RIGHT), 17):  # along the fence
        line(art, f"M{x} {LAWN + 9}l-4 -15M{x + 5} {LAWN + 9}l1 -20M{x + 10} {LAWN + 9}l6 -14", lit("#4aa02c"), 3)


def washing(art, side, lit):
    """Socks and a blanket on a line from the tree to the fence."""
    x, end = side * 610, side * 330
    line(art, f"M{end} -206V0", INK, 9)
    line(art, f"M{end} -206V0", lit("#e0a868"), 5.4)
    line(art, f"M{x} -226Q{(x + end) / 2} -176 {end} -200", lit("#fff8e0"), 2.4)
    for way, colour, kind in (0.16, "#ff6a7a", "sock"), (0.28, "#ffd24a", "sock"), (0.52, "#5ab0f8", "blanket"), (0.8, "#ff9a3a", "sock"):
        px = (1 - way) ** 2 * x + 2 * way * (1 - way) * (x + end) / 2 + way**2 * end
        py = -((1 - way) ** 2 * 226 + 2 * way * (1 - way) * 176 + way**2 * 200)
        with art.at(px, py, 1.1, side * 3):
            if kind == "sock":
                art.path("M-8 0H8V24Q8 30 20 31Q24 40 14 41H0Q-8 40 -8 30Z", shaded(art, lit(colour)), **inked(1.6))
                art.rr(-8, 0, 16, 6, 1, lit("#fff8ec"), **inked(1))
            else:
                art.path("M-28 0H28V50Q14 44 0 50T-28 50Z", shaded(art, lit(colour)), **inked(1.6))
                for dx, dy in (-14, 16), (12, 16), (0, 34):
                    puppy.paw(art, dx, dy, 0.3, lit("#fff8ec"))
            for dx in (-22, 22) if kind == "blanket" else (0,):
                art.rr(dx - 2, -6, 4, 11, 1.5, lit("#d8a060"), **inked(0.8))


def tyre(art, x, y, lit):
    """A swing, on a rope from the tree."""
    line(art, f"M{x + 6} {y - 170}L{x} {y + 104}", INK, 6)
    line(art, f"M{x + 6} {y - 170}L{x} {y + 104}", lit("#e8c080"), 3.6, stroke_dasharray="7 3")
    with art.at(x, y + 146, 1, 4):
        art.circle(0, 0, 33, stroke=INK, stroke_width="25")
        art.circle(0, 0, 33, stroke=art.lin(f"{lit('#7a7488')} 0,{lit('#3a3448')} .6,{lit('#1e1828')} 1"), stroke_width="20")
        art.circle(0, 0, 40, stroke=lit("#8a8498"), stroke_width="3", stroke_dasharray="6 5", opacity=".7")
        art.path("M-27 -19A33 33 0 0 1 8 -32", stroke="#fff", stroke_width="4", stroke_linecap="round", opacity=".4")


def kennel(art, x, y, size, lit=plain, inhabited=True):
    """Its foot stands at x, y."""
    with art.at(x, y, size):
        art.ellipse(0, 2, 104, 13, INK, opacity=".3")
        art.path("M-72 0V-76L0 -138L72 -76V0Z", art.lin(f"{lit(mix(WALL, '#ffffff', 0.4))} 0,{lit(WALL)} .5,{lit(mix(WALL, '#102050', 0.4))} 1"), **inked(2.6))
        for dy in range(-14, -120, -15):
            half = 72 if dy > -76 else 72 * (138 + dy) / 62
            line(art, f"M{-half + 3:.0f} {dy}H{half - 3:.0f}", lit("#167a90"), 1.8, opacity=".55")
        art.path("M-36 0V-48A36 38 0 0 1 36 -48V0Z", lit("#fff4dc"), **inked(2.2))
        art.path(DOOR, art.lin(f"{lit('#3a1c10')} 0,{lit('#8a5020')} 1"), **inked(1.6))
        if inhabited:
            for dx in -9, 9:
                art.ellipse(dx, -38, 4.4, 5.4, "#fffbe0")
                art.circle(dx + 1, -37, 2.5, INK)
        for colour, width in (INK, 21), (lit(ROOF), 15.5):
            line(art, "M-92 -62L0 -142L92 -62", colour, width)
        line(art, "M-84 -72L0 -146L84 -72", lit("#ff9a78"), 3.4, opacity=".9")
        for side in -1, 1:
            for step in range(5):
                px, py = side * (84 - step * 18), -68 - step * 15.6
                line(art, f"M{px} {py - 7}l{side * 5} 12", lit("#9a2418"), 2.2)
        bone(art, 0, -100, 46, 0, lit)


def hydrant(art, x, y, size, lit=plain):
    """Its foot stands at x, y."""
    red = f"{lit('#a81420')} 0,{lit('#ff7a68')} .28,{lit('#f0323a')} .55,{lit('#7a0c20')} 1"
    with art.at(x, y, size):
        art.ellipse(0, 2, 40, 7, INK, opacity=".3")
        art.rr(-29, -12, 58, 14, 4, art.lin(red, 1, 0), **inked(2.2))
        art.rr(-20, -66, 40, 58, 4, art.lin(red, 1, 0), **inked(2.4))
        for side in -1, 1:
            art.rr(side * 26 - 8, -52, 16, 20, 4, art.lin(red), **inked(2.2))
            art.rr(side * 34 - 3, -50, 6, 16, 2, lit("#ffd24a"), **inked(1.4))
        ball(art, 0, -42, 10, lit("#ffd24a"), 2)
        art.path("M-6 -45L0 -48L6 -45V-39L0 -36L-6 -39Z", lit("#b86a14"))
        art.rr(-26, -74, 52, 11, 4, art.lin(red, 1, 0), **inked(2.2))
        art.path("M-20 -74Q-18 -96 0 -96T20 -74Z", art.lin(red, 1, 0), **inked(2.4))
        art.rr(-6, -104, 12, 11, 3, lit("#ffd24a"), **inked(1.8))
        art.ellipse(-9, -84, 4, 7, "#fff", opacity=".55", transform="rotate(24 -9 -84)")


def mound(art, x, y, size, lit=plain):
    """Fresh earth; its foot lies at x, y."""
    with art.at(x, y, size):
        art.ellipse(0, 4, 66, 11, INK, opacity=".28")
        art.path("M-60 6C-54 -14 -36 -16 -26 -26C-14 -38 14 -38 24 -26C36 -18 54 -12 60 6Q30 14 0 14T-60 6Z", art.lin(f"{lit('#d8985a')} 0,{lit(SOIL)} .5,{lit('#5a2c10')} 1"), **inked(2.2))
        for dx, dy, r in (-34, 0, 5), (-12, -14, 6), (16, -8, 5), (34, 2, 4), (-2, 4, 4), (12, -24, 3.6):
            art.ellipse(dx, dy, r, r * 0.7, lit("#e8b47a"), opacity=".8")
        for dx, dy in (-66, 8), (64, 9), (-50, 13), (48, 14):
            art.ellipse(dx, dy, 5, 3.4, lit("#8a4c20"), **inked(1.1))


def spade(art, x, y, size, turn, lit=plain):
    """It sticks in the ground at x, y."""
    with art.at(x, y, size, turn):
        line(art, "M0 -20V-92", INK, 9)
        line(art, "M0 -20V-92", lit("#e0a050"), 5.4)
        for colour, width in (INK, 9), (lit("#ff6a4a"), 5.4):
            line(art, "M-12 -104H12Q12 -92 0 -92T-12 -104", colour, width)
        art.path("M-17 -34H17V-8Q12 8 0 12Q-12 8 -17 -8Z", art.lin(f"{lit('#ffffff')} 0,{lit('#a8bccc')} .5,{lit('#5a6c88')} 1", 1, 0), **inked(2.2))


def bone(art, x, y, length, turn, lit=plain):
    """Along its middle."""
    half, r = length / 2 - length * 0.13, length * 0.12
    shape = f"M{-half} {-r * 0.72}H{half}a{r} {r} 0 1 1 {r * 1.16} {r * 0.72}a{r} {r} 0 1 1 {-r * 1.16} {r * 0.72}H{-half}a{r} {r} 0 1 1 {-r * 1.16} {-r * 0.72}a{r} {r} 0 1 1 {r * 1.16} {-r * 0.72}Z"
    with art.at(x, y, 1, turn):
        art.path(shape, art.lin(f"{lit('#ffffff')} 0,{lit('#fff2d4')} .5,{lit('#d8a870')} 1"), **inked(max(1.4, length / 30)))


def rubber_ball(art, x, y, r, lit=plain):
    colour = lit("#f03a4a")
    ball(art, x, y, r, colour, 2)
    with art.clip(f'<circle cx="{x}" cy="{y}" r="{r - 1}"/>'):
        line(art, f"M{x - r} {y + r * 0.3}Q{x} {y - r * 0.5} {x + r} {y + r * 0.1}", lit("#fff8ec"), r * 0.4)
    art.ellipse(x - r * 0.35, y - r * 0.5, r * 0.26, r * 0.16, "#fff", opacity=".85")


def bulbs(art, side):
    """From the tree to the middle of the fence."""
    line(art, f"M{side * 620} -150Q{side * 470} -70 {side * 330} -150", "#1c1038", 2.4)
    for number in range(8):
        way = (number + 0.5) / 8
        x = side * ((1 - way) ** 2 * 620 + 2 * way * (1 - way) * 470 + way**2 * 330)
        y = -((1 - way) ** 2 * 150 + 2 * way * (1 - way) * 70 + way**2 * 150) + 8
        colour = ("#ffd24a", "#ff7a8a", "#7af0d0", "#ffa040")[number % 4]
        art.glow(x, y, 30, colour, 0.95)
        art.ellipse(x, y, 5.6, 7.4, art.rad(f"#ffffff 0,{colour} 1"), **inked(1))


def the_puppy(art):
    standing(art, 406, 148, 0.95, puppy.PUPPY, puppy.IDLE, 24)


BESIDE = (the_puppy,)
