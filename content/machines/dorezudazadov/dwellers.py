"""The temple and who lives there, for a cell of 120. In a win, t runs from 0 to 1."""

import math

from kit.palette import INK, mix
from machines.parts import moves
from machines.parts.paint import inked, line, shaded

ORANGE, CREAM = "#ff8a1c", "#fff6e4"


def eyes(art, x, y, r, iris, shut=0.0):
    for side in -1, 1:
        with art.group(transform=f"translate({side * x} {y}) scale(1 {1 - 0.9 * shut:.2f})"):
            art.ellipse(0, 0, r, r * 1.1, iris, **inked(2.4))
            art.ellipse(0, 0.5, r * 0.5, r * 0.72, INK)
            art.circle(-r * 0.25, -r * 0.4, r * 0.3, "#ffffff")


def tiger(art, t):
    """He roars."""
    roar = moves.hump(t, 0.25, 0.85)
    for side in -1, 1:
        art.circle(side * 36, -36, 17, shaded(art, ORANGE), **inked(3))
        art.circle(side * 36, -35, 8.5, "#ffc0a0", **inked(1.8))
        for y, reach in (-2, 57), (13, 61), (27, 52):  # his whiskers stand out
            art.path(f"M{side * 30} {y - 9}Q{side * 50} {y - 6} {side * reach} {y + 3}Q{side * 46} {y + 9} {side * 28} {y + 9}Z", CREAM, **inked(2.6))
    head = "M-47 -6C-50 -40 -26 -52 0 -52S50 -40 47 -6C48 16 34 34 22 41Q0 51 -22 41C-34 34 -48 16 -47 -6Z"
    art.path(head, art.rad(f"#ffc45a 0,{ORANGE} .55,#d8540c 1", 0.5, 0.35, 0.7), **inked(3))
    with art.clip(f'<path d="{head}"/>'):
        for side in -1, 1:
            art.path(f"M{side * 4} 44C{side * 30} 50 {side * 46} 28 {side * 44} 8C{side * 34} 6 {side * 24} 12 {side * 20} 20Z", CREAM)
            for y, long in (-14, 20), (-1, 17), (12, 13):
                art.path(f"M{side * 52} {y - 6}L{side * (50 - long)} {y + 1}L{side * 52} {y + 5}Z", INK)
            art.ellipse(side * 20, -22, 12, 8, CREAM)
        art.ellipse(0, 44, 17, 14, CREAM)
        for x, wide, foot in (0, 5, -20), (-13, 4, -30), (13, 4, -30):
            art.path(f"M{x - wide} -56L{x * 0.8} {foot}L{x + wide} -56Z", INK)
    eyes(art, 20, -9, 9.5, "#ffe44a", 0.75 * roar)
    if roar > 0.05:
        art.ellipse(0, 32, 13, 4 + 13 * roar, "#8a0c2a", **inked(2.6))
        art.ellipse(0, 34 + 7 * roar, 8, 5 * roar, "#ff7a8a")
        for side in -1, 1:
            art.path(f"M{side * 10} 24H{side * 4}L{side * 7} {24 + 10 * roar:.1f}Z", "#ffffff", **inked(1.4))
    for side in -1, 1:
        art.ellipse(side * 11.5, 20, 13.5, 11, CREAM, **inked(2.4))
        for dx, dy in (8, 18), (14, 21), (10, 25):
            art.circle(side * dx, dy, 1.5, INK)
    art.path("M-11 5Q0 0 11 5Q9 15 0 17Q-9 15 -11 5Z", shaded(art, "#ff6a8a"), **inked(2.4))
    line(art, "M0 17V24", INK, 2.6)


def monkey(art, t):
    """He pulls a face."""
    fur, skin = "#9a5428", "#ffd8a8"
    for side in -1, 1:
        art.circle(side * 43, -4, 15, shaded(art, fur), **inked(3))
        art.circle(side * 43, -3, 8.5, skin, **inked(1.8))
    art.path("M-8 -48Q-14 -62 2 -60Q-2 -54 8 -58Q14 -56 8 -46Z", shaded(art, fur), **inked(2.6))
    art.circle(0, -4, 45, art.rad(f"{mix(fur, '#ffffff', 0.35)} 0,{fur} .6,#5c2a14 1", 0.45, 0.3, 0.75), **inked(3))
    art.path("M0 -22C8 -38 36 -36 36 -12C36 -2 32 4 32 10C34 32 16 40 0 40S-34 32 -32 10C-32 4 -36 -2 -36 -12C-36 -36 -8 -38 0 -22Z", art.rad(f"#fff0d0 0,{skin} .6,#e8a468 1"), **inked(2.2))
    for side in -1, 1:
        art.glow(side * 25, 6, 11, "#ff5a4a", 0.6)
        line(art, f"M{side * 8} -24Q{side * 16} -29 {side * 25} -22", "#5c2a14", 3.6)
    art.ellipse(0, 17, 25, 18, art.lin("#fff8e4/.95 0,#ffe4bc/.5 1"))
    eyes(art, 15, -10, 9, "#ffb83a", moves.hump(t, 0.1, 0.3))
    for side in -1, 1:
        art.ellipse(side * 4.4, 6, 2.4, 1.8, "#7a3418", transform=f"rotate({side * 24} {side * 4.4} 6)")
    with art.clip('<circle cx="0" cy="-4" r="43.6"/>'):
        for colour, width in (INK, 12), ("#c8781a", 7.6), ("#ffe27a", 3.4):  # his festive band
            line(art, "M-50 -21Q0 -58 50 -21", colour, width)
    art.gem(0, -40, 10, "#20c070", 6)
    grin = 5 * math.sin(math.tau * 2 * t) * moves.hump(t)
    art.path(f"M-19 15Q0 {20 + grin:.1f} 19 15Q15 33 0 33T-19 15Z", "#8a1c2a", **inked(2.4))
    art.path(f"M-15 17.5Q0 {21.5 + grin:.1f} 15 17.5L13 22Q0 {26 + grin:.1f} -13 22Z", "#ffffff")


def cobra(art, t):
    """She sways, and shows her tongue."""
    lean, skin = 9 * math.sin(math.tau * t), "#a044d8"
    for y, wide in (44, 44), (31, 35):
        art.ellipse(0, y, wide, 13, art.lin(f"#ecc0ff 0,{skin} .45,#4a1478 1"), **inked(3))
        for x in range(-24, 25, 12):
            art.ellipse(x, y + 5, 4, 2.6, "#ffe27a")
    with art.at(0, 30, 1, lean):
        art.path("M-13 4C-15 -14 -46 -24 -45 -54C-44 -78 -22 -88 0 -88S44 -78 45 -54C46 -24 15 -14 13 4Z", art.rad(f"#e4a8ff 0,{skin} .55,#4a1478 1", 0.5, 0.35, 0.7), **inked(3))
        art.path("M-9 6C-10 -12 -24 -26 -24 -48H24C24 -26 10 -12 9 6Z", art.lin("#fff0a8 0,#ffc83a 1"), **inked(2.2))
        for y, half in (-36, 21), (-25, 17), (-14, 12), (-4, 9):
            line(art, f"M{-half} {y}Q0 {y + 6} {half} {y}", "#c8701c", 2.6)
        for side in -1, 1:
            art.circle(side * 34, -52, 6.5, "#ff8a2a", **inked(2))
        if t:
            line(art, f"M0 -42V{-42 + 18 * abs(math.sin(math.tau * 2 * t)):.0f}l-5 6m5 -6l5 6", "#f0284a", 3.4)
        art.path("M-24 -62C-26 -82 -14 -88 0 -88S26 -82 24 -62C22 -48 10 -40 0 -40S-22 -48 -24 -62Z", art.lin(f"#f0d0ff 0,{skin} .6,#6a249a 1"), **inked(2.8))
        with art.at(0, -64):
            eyes(art, 12, 0, 7, "#ffe44a")
        line(art, "M-11 -49Q0 -44 11 -49", INK, 2.6)


def elephant(art, t):
    """Dressed for a procession; he trumpets."""
    hide = "#9aa8cc"
    lift = moves.hump(t, 0.1, 0.9)
    for side in -1, 1:
        with art.group(transform=f"scale({side} 1) rotate({8 * math.sin(math.tau * 2 * t):.1f} 24 -10)"):
            ear = "M20 -36C60 -60 72 -12 56 14C46 30 28 20 20 4Z"
            art.path(ear, shaded(art, hide), **inked(3))
            art.path(ear, art.lin("#ffd0dc 0,#f08aa8 1"), transform="translate(10 -3) scale(.72)")
    art.path("M-31 -18C-34 -52 34 -52 31 -18C32 4 24 16 15 22H-15C-24 16 -32 4 -31 -18Z", shaded(art, hide), **inked(3))
    for side in -1, 1:
        art.path(f"M{side * 11} 14Q{side * 14} 36 {side * 34} 34Q{side * 25} 26 {side * 24} 10Z", art.lin("#ffffff 0,#ffe4b8 1"), **inked(2.4))
    trunk = f"M0 2C0 26 -3 38 {6 + 8 * lift:.1f} {46 - 12 * lift:.1f}Q{14 + 8 * lift:.1f} {55 - 22 * lift:.1f} {25 + 4 * lift:.1f} {45 - 34 * lift:.1f}"
    line(art, trunk, INK, 25)
    line(art, trunk, hide, 19)
    line(art, "M-6 14Q0 17 6 14M-6 23Q0 26 6 23M-5 32Q1 35 7 31", mix(hide, INK, 0.45), 2.2)
    art.path("M-23 -43Q0 -52 23 -43L0 -4Z", art.lin("#ff5a78 0,#b81448 1"), stroke="#ffd24a", stroke_width="4", stroke_linejoin="round")
    art.gem(0, -30, 8, "#20c070", 6)
    art.crown(0, -53, 42)
    with art.at(0, -10):
        eyes(art, 18, 0, 6.5, "#ffffff", 0.8 * lift)
    for drop in range(6 * bool(t)):
        flight = (t + drop / 6) % 1
        art.circle(28 + 26 * flight, 8 - 70 * moves.hump(flight, 0, 1.3), 2 + 3 * flight, "#a8ecff", stroke="#2878c8")


def temple(art, t):
    """It glows from within."""
    art.glow(0, 4, 62, "#fff0a0", 0.5 + 0.5 * moves.hump(t))
    line(art, "M0 -50V-64", INK, 9)
    line(art, "M0 -50V-64", "#ffe27a", 4.5)
    art.path("M-17 -26C-20 -44 -8 -46 0 -56C8 -46 20 -44 17 -26Z", shaded(art, "#ffc83a"), **inked(2.6))
    for y, half, colour in (-26, 24, "#ff8a2a"), (-10, 36, "#ffc83a"), (6, 47, "#ff8a2a"), (22, 58, "#ffc83a"):
        art.path(f"M{5 - half} {y}H{half - 5}L{half} {y + 16}H{-half}Z", shaded(art, colour), **inked(2.6))
        for x in range(12 - half, half - 8, 12):
            art.circle(x, y + 9, 2.4, "#fff6c8")
    art.path("M-13 38V12A13 14 0 0 1 13 12V38Z", art.lin("#ffffff 0,#ffe27a .5,#ff8a1c 1"), **inked(2.8))


def lotus(art, t):
    """It opens a little further."""
    open_ = 5 * moves.hump(t)
    art.ellipse(0, 36, 54, 17, art.lin("#a8f06a 0,#2ca84a 1"), **inked(2.8))
    for turns, tall, colour in (((-74, 74, -50, 50), 58, "#e8348c"), ((-32, 32), 66, "#ff6ab0"), ((-13, 13), 62, "#ff9cc8"), ((0,), 56, "#ffc8e0")):
        for turn in turns:
            with art.at(0, 34, 1, turn + math.copysign(open_, turn) * bool(turn)):
                art.path(f"M0 4C-19 -10 -18 {-tall * 0.66:.0f} 0 {-tall}C18 {-tall * 0.66:.0f} 19 -10 0 4Z", art.lin(f"#ffffff 0,{colour} .45,{mix(colour, '#8a0c5a', 0.4)} 1"), **inked(2.6))
    if t:
        art.twinkle(0, -8, 26 * moves.hump(t))
