"""What the bazaar has to sell, for a cell of 120. In a win, t runs from 0 to 1."""

import math

from kit.palette import GOLD, INK, mix
from machines.ashtaria import genie
from machines.ashtaria.genie import PLUM, SAFFRON, TEAL
from machines.parts import moves
from machines.parts.paint import ball, inked, line, patterned, shaded

ROSE, CREAM = "#ff5a8a", "#fff0d0"


def spirit(art, t):
    """The genie, who ends in a curl. He grants it."""
    with art.at(0, 97.6, 0.468):
        genie.IN_A_CELL.draw(art, genie.WISH, round(t * (genie.WISH.length - 1)), without=("ground",))


def star8(art, x, y, r, fill, turn=0.0, **attr):
    """Two squares, one upon the other."""
    points = []
    for corner in range(16):
        angle, far = math.radians(22.5 * corner + turn), r if corner % 2 == 0 else r * 0.765
        points.append(f"{x + far * math.sin(angle):.1f} {y - far * math.cos(angle):.1f}")
    art.path(f"M{'L'.join(points)}Z", fill, **attr)


def lantern(art, x, y, size, colour, turn=0.0, lit=1.0):
    """It hangs from x, y."""
    with art.at(x, y, size, turn):
        art.glow(0, 44, 74, colour, 0.85 * lit)
        line(art, "M0 -4V10", INK, 4.6)
        line(art, "M0 -4V10", "#ffd24a", 2.2)
        art.path("M-13 22Q-10 8 0 6Q10 8 13 22Z", art.lin(GOLD), **inked(2))
        shape = "M-15 22H15C34 34 34 56 13 72H-13C-34 56 -34 34 -15 22Z"
        art.path(shape, art.rad(f"#fffff0 0,{mix(colour, '#ffffff', 0.45)} .35,{colour} .75,{mix(colour, '#3a0a2a', 0.5)} 1", 0.5, 0.5, 0.62), **inked(2.4))
        with art.clip(f'<path d="{shape}"/>'):
            for bend in -22, -8, 8, 22:
                art.path(f"M{bend * 0.5} 20Q{bend * 1.5} 47 {bend * 0.5} 74", stroke="#b86414", stroke_width="2.6", fill="none")
            for dy in 34, 60:
                art.path(f"M-36 {dy}Q0 {dy + 7} 36 {dy}", stroke="#b86414", stroke_width="2.2", fill="none")
            star8(art, 0, 48, 8, "#fffbe0")
        art.path("M-14 71H14L9 81H-9Z", art.lin(GOLD), **inked(2))
        ball(art, 0, 85, 4, "#ffd24a", 1.4)
        line(art, "M0 89V101M-3 89l-2 10M3 89l2 10", colour, 2.6)


def lamps(art, t):
    """Three, in a breeze."""
    art.glow(0, 0, 60, "#ffe08a", 0.8)
    for x, y, size, colour, late in (-32, -50, 0.74, TEAL, 0.3), (33, -54, 0.78, ROSE, 0.6), (0, -57, 1, SAFFRON, 0):
        lantern(art, x, y, size, colour, 9 * math.sin(math.tau * (t + late)) if t else 0, 0.8 + 0.4 * moves.hump(t, late * 0.5, late * 0.5 + 0.5))


def sack(art, t, colour="#d89a58"):
    """Something in it wants to be found."""
    kick = 5 * math.sin(5 * math.tau * t) * (1 - t)
    with art.group(transform=f"translate(0 40) skewX({kick:.1f}) translate(0 -40)"):
        art.path("M-20 -22C-32 -34 -34 -46 -24 -48C-16 -44 -10 -52 0 -48C10 -52 16 -44 24 -48C34 -46 32 -34 20 -22Z", shaded(art, colour), **inked(2.6))
        art.path("M-20 -20C-50 -6 -56 34 -40 46Q0 56 40 46C56 34 50 -6 20 -20Z", shaded(art, colour), **inked(2.8))
        for d in "M-16 -14C-30 4 -34 20 -32 36", "M14 -14C26 2 30 16 30 30", "M-2 -14Q-6 0 -4 12":
            line(art, d, mix(colour, "#4a1c10", 0.5), 2.6, opacity=".6")
        line(art, "M-22 -20Q0 -12 22 -20", INK, 10)
        line(art, "M-22 -20Q0 -12 22 -20", PLUM, 6)
        line(art, "M8 -15Q16 -4 12 8M10 -15Q22 -8 24 4", INK, 6)
        line(art, "M8 -15Q16 -4 12 8M10 -15Q22 -8 24 4", "#c8408a", 3)
        star8(art, -4, 22, 15, art.lin(GOLD), **inked(2))
        star8(art, -4, 22, 8, PLUM)


def bargain(art, t):
    art.glow(0, 0, 60, "#ffe08a", 0.8)
    with art.at(0, -2, 0.86):
        sack(art, t, TEAL)
    for number, (x, turn) in enumerate(((-30, -1), (0, 1), (30, 1))):
        if rise := moves.hump(t, 0.1 + 0.12 * number, 0.6 + 0.12 * number):
            art.coin(x + turn * 10 * t, -30 - 26 * rise, 8)


def camel(art, t):
    """He chews, and thinks little of it."""
    chew, nod = 3 * math.sin(5 * math.tau * t), 5 * math.sin(math.tau * t)
    fur = "#f0b870"
    with art.at(8, 46, 1, nod):
        neck = "M-6 -34C-14 -16 -14 6 -24 16H30C34 -12 28 -38 16 -52Z"
        art.path(neck, shaded(art, fur), **inked(2.8))
        art.path("M-12 -6Q8 4 30 -8L31 4Q8 16 -15 6Z", shaded(art, PLUM), **inked(2))
        for x in -6, 8, 22:
            ball(art, x, 3 - 0.012 * (x - 8) ** 2, 4, "#ffd24a", 1.4)
            line(art, f"M{x} 8v9", ROSE, 4.6)
        with art.at(14, -68, 1, 24 + 14 * math.sin(3 * math.tau * t)):
            art.path("M-6 8C-11 -4 -4 -16 2 -20C9 -12 9 2 5 9Z", shaded(art, fur), **inked(2.2))
        art.path("M22 -60C24 -80 2 -90 -14 -80C-26 -76 -32 -66 -44 -62C-60 -58 -62 -40 -50 -34C-36 -28 -22 -34 -10 -34C6 -30 22 -40 22 -60Z", shaded(art, fur), **inked(2.8))
        art.path("M-14 -82C-12 -94 2 -98 10 -90C18 -92 24 -82 18 -74Q0 -86 -14 -82Z", shaded(art, "#a8643a"), **inked(2.2))
        art.path(f"M-58 -46C-62 -34 -52 -24 -42 -26C-32 -24 -24 -30 -22 {-36 + chew * 0.4:.1f}Q-40 -40 -58 -46Z", shaded(art, "#ffe0b0"), **inked(2.4))
        line(art, f"M-56 -44Q-40 {-36 + chew:.1f} -24 -38", INK, 2.4)
        art.ellipse(-51, -54, 3, 4.4, "#7a3a1c", transform="rotate(30 -51 -54)")
        line(art, "M-34 -64L-22 -36M-26 -50Q2 -46 20 -62", INK, 7.4)
        line(art, "M-34 -64L-22 -36M-26 -50Q2 -46 20 -62", TEAL, 4.4)
        art.gem(-28, -50, 6, "#e8255f")
        art.path("M-18 -66C-16 -78 2 -78 4 -66C0 -58 -14 -58 -18 -66Z", "#fff", **inked(1.8))
        art.circle(-8, -65, 5, INK)
        art.circle(-10, -67, 1.9, "#fff")
        art.path("M-20 -66C-18 -80 4 -80 6 -66Q-7 -74 -20 -66Z", shaded(art, fur), **inked(2))
        line(art, "M-18 -68l-6 -3M-14 -72l-5 -5", INK, 2.2)


def carpet(art, t):
    """It waves, and does without the ground."""
    wave = lambda x: 9 * math.sin(math.tau * (t + (x + 60) / 120)) - 3 * math.sin(math.tau * t)
    steps = range(-54, 55, 6)
    edge = lambda dx, dy: " ".join(f"{x + dx} {wave(x) + dy:.1f}" for x in steps)
    back = lambda dx, dy: " ".join(f"{x + dx} {wave(x) + dy:.1f}" for x in reversed(steps))
    with art.at(0, -2 - 6 * moves.hump(t), 1, -9):
        art.ellipse(0, 50, 46, 6, INK, opacity=".25")
        for side in -1, 1:
            for number in range(7):
                y = -24 + number * 8 + wave(54 * side)
                line(art, f"M{side * 54 + 12 - number * 4} {y:.1f}l{side * 9} 3", "#ffd24a", 3.4)
        art.path(f"M{edge(12, -26)}L{back(-12, 26)}Z", shaded(art, PLUM), **inked(2.8))
        art.path(f"M{edge(9.6, -20)}L{back(-9.6, 20)}Z", art.lin("#ffe08a 0,#ffb01a .5,#d8681c 1"), **inked(1.6))
        art.path(f"M{edge(6.4, -14)}L{back(-6.4, 14)}Z", shaded(art, TEAL), **inked(1.6))
        for x in -36, 0, 36:
            star8(art, x, wave(x), 12 if x == 0 else 9, "#fff0c0", 12, **inked(1.4))
            star8(art, x, wave(x), 5.5, "#e8255f")
    for number, (x, y) in enumerate(((-40, -40), (42, -34), (6, -50))):
        art.twinkle(x, y, 9 * moves.hump(t, 0.15 * number, 0.5 + 0.2 * number) + 0.01)


def spices(art, t):
    """Three heaps in copper, and a scent that can be seen."""
    for number, (x, colour) in enumerate(((-30, "#f0a01a"), (30, "#c8341c"), (0, "#ffd02a"))):
        y = 8 if x else 20
        for swirl in range(2):
            if scent := moves.hump(t, 0.1 * number, 0.8 + 0.1 * number):
                line(art, f"M{x - 6 + 12 * swirl} {y - 30}q{9 * (-1) ** swirl} {-10 * scent:.0f} 0 {-18 * scent:.0f}t0 {-16 * scent:.0f}", mix(colour, "#ffffff", 0.5), 3.4, opacity=f"{0.9 * scent:.2f}")
        with art.at(x, y, 1, 5 * math.sin(2 * math.tau * t + number) * (t > 0)):
            art.path("M-27 -4Q-16 -34 0 -40Q16 -34 27 -4Z", art.lin(f"{mix(colour, '#ffffff', 0.45)} 0,{colour} .5,{mix(colour, '#4a0c10', 0.4)} 1"), **inked(2.4))
            for dx, dy in (-8, -16), (6, -22), (12, -10), (-2, -30), (-15, -8):
                art.circle(dx, dy, 1.7, mix(colour, "#ffffff", 0.6))
            art.path("M-31 -6H31C31 14 18 24 0 24S-31 14 -31 -6Z", art.lin("#ffd8a0 0,#e0843a .4,#8a3a18 1"), **inked(2.6))
            line(art, "M-30 -5H30", "#ffe8c0", 3.4)
            for dx in -16, 0, 16:
                art.path(f"M{dx - 5} 8l5 -7l5 7l-5 7Z", TEAL if dx else ROSE, **inked(1))


def vase(art, colour):
    """It stands at 0, 0, and is 70 high."""
    shape = "M-10 0L-11 -4C-7 -12 -23 -24 -23 -41C-23 -53 -9 -54 -8 -60L-13 -68H13L8 -60C9 -54 23 -53 23 -41C23 -24 7 -12 11 -4L10 0Z"
    patterned(art, shape, colour, lambda: [art.rr(-30, y, 60, high, 0, band) for y, high, band in ((-70, 11, "#ffd24a"), (-50, 4, "#ffd24a"), (-44, 16, CREAM), (-7, 9, "#ffd24a"))])
    for x, small in (-15, PLUM), (0, colour), (15, PLUM):
        art.path(f"M{x - 5} -36l5 -7l5 7l-5 7Z", small, **inked(0.9))
    art.ellipse(0, -68, 13, 3.6, mix(colour, INK, 0.6), **inked(1.8))
    line(art, "M-18 -44Q-19 -32 -12 -24", "#ffffff", 2.2, opacity=".8")


def chased(art, character, colour, t):
    """Of stained glass in a brass frame, with a light inside."""
    size = 106 if len(character) == 1 else 96
    dark = mix(colour, INK, 0.5)
    glass = f"{mix(colour, '#ffffff', 0.35)} 0,#fffbd0 .42,{mix(colour, '#ffe8a0', 0.55)} .58,{colour} .9"
    layers = (INK, INK, 32, 5), (INK, INK, 32, 0), ("#8a4512", "#8a4512", 26, 3.5), (GOLD, "#ffc83a", 25, 0), ("#fff0a8", "#fff0a8", 17, -1)
    layers += (dark, dark, 14, 0.6), (colour, colour, 10, 0), (glass, "none", 0, 0)
    art.glow(0, 0, 64, colour, 0.5 + 0.4 * moves.hump(t))
    with art.at(0, -1, 1, 4 * math.sin(math.tau * t)):
        art.arc(0, 0, character, size, 0, "bazaar", layers=layers)


def plate(art, colour):
    """A window with eight corners."""
    star8(art, 0, 0, 64, art.lin(GOLD), **inked(3))
    star8(art, 0, 0, 56, shaded(art, PLUM), **inked(2))
    for corner in range(8):
        angle = math.tau * corner / 8
        ball(art, 51 * math.sin(angle), -51 * math.cos(angle), 3.6, "#ffd24a", 1.2)
    art.circle(0, 0, 43, art.lin(GOLD), **inked(2))
    art.circle(0, 0, 38.5, art.rad(f"#fffbe0 0,{colour} .55,{mix(colour, '#3a0430', 0.6)} 1", 0.5, 0.4, 0.65), **inked(1.6))


def veil(art):
    """Of plum silk, under a band of coins."""
    for side in -1, 1:
        art.path(f"M0 -132C{side * 70} -136 {side * 112} -84 {side * 108} -10C{side * 108} 50 {side * 132} 90 {side * 124} 150C{side * 104} 120 {side * 84} 60 {side * 84} -20C{side * 84} -70 {side * 50} -96 0 -100Z", art.lin("#f07ac8 0,#a82a8a .5,#5a1058 1"), **inked(4))
        line(art, f"M{side * 58} -110C{side * 96} -60 {side * 92} 20 {side * 112} 96", "#ffb0e0", 4, opacity=".6")
    line(art, "M-80 -58Q0 -116 80 -58", INK, 20)
    line(art, "M-80 -58Q0 -116 80 -58", "#ffc83a", 13)
    for number in range(9):
        x = -68 + 17 * number
        art.circle(x, -78 + 0.0052 * x * x, 9, art.lin(GOLD), **inked(2.4))
        art.circle(x, -78 + 0.0052 * x * x, 4.4, "#fff0a0")
    art.path("M0 -152C-18 -134 -22 -112 0 -94C22 -112 18 -134 0 -152Z", art.lin(GOLD), **inked(3.4))
    art.gem(0, -118, 13, TEAL)
