"""What the pirates' reels show, for a cell of 120. In a win, t runs from 0 to 1."""

import math

from kit.palette import GOLD, INK
from machines.parts import moves
from machines.parts.motifs import LINED, SILVER, enamel, light
from machines.parts.scenes import plain
from machines.pirates import scene


def pearl(art, x, y, r):
    art.circle(x, y, r, art.rad("#ffffff 0,#f4e4ff .5,#9a8ac8 1", 0.38, 0.3, 0.75), stroke=INK, stroke_width="1.2")


def scallop(art, x, y, size, turn=0, colour="#ffb8c8"):
    with art.at(x, y, size / 40, turn):
        for rib in -3, 3, -2, 2, -1, 1, 0:
            fill = art.lin(f"#ffffff 0,{colour} .45,#8a3a78 1")
            art.path("M0 6L-9 -30Q0 -44 9 -30Z", fill, stroke=INK, stroke_width="1.2", transform=f"rotate({rib * 22})")


def chart(art, t):
    """The trail is walked again, and its end lights up."""
    sheet = "M-50 -36Q-20 -44 4 -37T50 -38L46 -14 52 -6 47 2 50 36Q22 30 -2 37T-50 35L-46 14 -52 6Z"
    art.path(sheet, art.rad("#fff4d0 0,#f0cc88 .65,#b8803c 1", 0.5, 0.45, 0.75), **LINED)
    isle = "M-34 6Q-40 -20 -14 -20Q0 -34 20 -24Q42 -20 36 2Q36 24 10 20Q-8 30 -18 18Q-32 20 -34 6Z"
    art.path(isle, art.lin("#9ad870 0,#3c9a48 1"), stroke="#40b8d0", stroke_width="5", paint_order="stroke")
    for step in range(7):
        if not t or t > step / 12:
            art.circle(-26 + 6 * step, 4 + 8 * math.sin(step * 1.1), 2.1, "#5c2810")
    with art.at(21, -7, 1 + 0.7 * moves.hump(t, 0.5, 1)):
        for colour, width in (INK, 8.5), ("#f0264f", 5):
            art.path("M-8 -8L8 8M8 -8L-8 8", stroke=colour, stroke_width=width, stroke_linecap="round")
    for x in -50, 50:
        art.rr(x - 6, -42, 12, 82, 6, art.lin("#b8803c 0,#fff4d0 .4,#a06a2c 1", 1, 0), **LINED)


def oyster(art, t):
    """It snaps shut, and opens to toss its pearl."""
    with art.group(transform=moves.Pose(high=1 - 0.75 * moves.hump(t, 0, 0.4), pivot=22).transform()):
        scallop(art, 0, 20, 72, colour="#ff9ec8")
    art.path("M-54 20Q0 2 54 20Q46 50 0 52Q-46 50 -54 20Z", art.lin("#ffd0e4 0,#d05898 .5,#6a2068 1"), **LINED)
    art.path("M-34 30L-26 45M-13 34L-10 50M13 34L10 50M34 30L26 45", stroke=INK, stroke_width="1.2", opacity=".5")
    art.ellipse(0, 21, 46, 11, art.rad("#fff0f8 0,#e888b8 1"), stroke=INK, stroke_width="1.2")
    y = 6 - 30 * moves.hump(t, 0.35, 1)
    art.glow(0, y, 36, "#ffffff", 0.9)
    pearl(art, 0, y, 20)


def porthole(art, t):
    """A galleon rides the waves behind it."""
    art.circle(0, 0, 52, art.lin("#ff8a48 0,#ffe3a0 .7"))
    with art.clip('<circle r="52"/>'):
        with art.at(0, 27, 0.68), art.group(transform=moves.rock(t).transform()):
            scene.galleon(art, 0, 0, plain)
        waves = "".join(f"q8 {6 if crest % 2 else -7} 16 0" for crest in range(10))
        art.path(f"M{-56 - 32 * t:.1f} 30{waves}v30h-160Z", art.lin("#2fd0d8 0,#0a4f90 1"), stroke="#d8fff6")
    art.circle(0, 0, 50, stroke=INK, stroke_width="14")
    art.circle(0, 0, 50, stroke=art.lin(GOLD), stroke_width="10.5")
    for bolt in range(10):
        x, y = 50 * math.sin(bolt * math.tau / 10), 50 * math.cos(bolt * math.tau / 10)
        art.circle(round(x, 1), round(y, 1), 2.4, "#fff8d0", stroke="#8a4510")


def compass(art, t):
    for turn in 45, 0:
        with art.at(0, 0, 0.88 if turn else 1, turn):
            art.path("M0 -58L16 -16 58 0 16 16 0 58 -16 16 -58 0 -16 -16Z", art.lin(GOLD), **LINED)
    art.circle(0, 0, 36, art.lin(GOLD), **LINED)
    art.circle(0, 0, 29, art.rad(light("#2050c0")), stroke=INK, stroke_width="1.4")
    art.circle(0, 0, 25, stroke="#fff4dc", stroke_width="4", stroke_dasharray="1.3 8.5")
    with art.at(0, 0, 1, round(35 + 720 * moves.smooth(t))):
        art.path("M0 -30L9 0H-9Z", "#f0264f", **LINED)
        art.path("M0 30L9 0H-9Z", "#fff4dc", **LINED)
    pearl(art, 0, 0, 5)


def anchor(art, t):
    iron = "M0 -30V48M-24 -18H24M-42 16Q-34 48 0 48T42 16M0 -30a10 10 0 1 1 .1 0"
    steel = art.lin(SILVER, 0, 56, 0, -58, ' gradientUnits="userSpaceOnUse"')
    for paint, width in (INK, 15), (steel, 10):
        art.path(iron, stroke=paint, stroke_width=width, stroke_linecap="round")
    for side in -1, 1:
        art.path(f"M{side * 47} 0L{side * 54} 30 {side * 26} 21Z", art.lin(SILVER), **LINED)
    rope = "M8 -40Q32 -22 0 -8T0 16T-2 38"
    art.path(rope, stroke=INK, stroke_width="8", stroke_linecap="round")
    art.path(rope, stroke="#e8c488", stroke_width="5", stroke_linecap="round")
    art.path(rope, stroke="#8a5a2a", stroke_width="5", stroke_dasharray="1.3 4")


def parrot(art, t):
    """The mate, who has seen things; he squawks."""
    squawk = moves.hump(t, 0.1, 0.3) + moves.hump(t, 0.4, 0.6)
    for turn, tall, colour in (-58, 34, "#2fc86c"), (-34, 40, "#ffd23a"), (-10, 36, "#ff5a48"):
        with art.at(-6, -30, 1, turn - 12 * squawk):
            art.path(f"M-7 0Q-10 {-tall * 0.7:.0f} 0 {-tall}Q10 {-tall * 0.7:.0f} 7 0Z", art.lin(f"#ffffff 0,{colour} .4"), **LINED)
    art.path("M-38 51C-46 22 -40 -18 -20 -36C0 -52 32 -46 38 -20C42 4 34 24 34 51Z", art.rad("#ff9a8a 0,#f0284a .5,#a80c3a 1", 0.4, 0.2, 0.85), **LINED)
    for drop, colour in (0, "#ffd23a"), (13, "#2fc86c"), (26, "#2a8af0"):
        art.path(f"M-42 {14 + drop}Q-30 {2 + drop} -8 {10 + drop}Q4 {26 + drop} -2 51H-42Z", art.lin(f"#ffffff 0,{colour} .35"), **LINED)
    with art.at(26, -4, 1, 16 * squawk):
        art.path("M-4 -2C8 -4 18 2 16 14C4 16 -6 8 -6 2Z", "#3a3048", **LINED)
    with art.at(24, -10, 1, -8 * squawk):
        art.path("M-2 -20C22 -26 40 -6 30 20C26 6 14 2 -2 4Z", art.lin("#fffbe0 0,#ffc83a .6,#e07a1c 1"), **LINED)
    art.ellipse(10, -20, 18, 17, art.lin("#ffffff 0,#ffe8e0 1"), **LINED)
    art.circle(12, -22, 8, "#ffe44a", **LINED)
    art.circle(13, -22, 4.4, INK)
    art.circle(11, -24.5, 1.8, "#ffffff")
    art.path("M-4 -10q6 4 12 3M-2 -5q6 4 12 2", stroke="#e88a9a", stroke_width="2", stroke_linecap="round")


def jolly_roger(art, t):
    """It flies."""
    wave = 6 * math.sin(math.tau * 2 * t)
    cloth = f"M-46 -42C-20 {-54 + wave:.1f} 12 {-30 - wave:.1f} 52 {-44 + wave:.1f}L46 -4L52 {34 + wave:.1f}C12 {46 - wave:.1f} -20 {22 + wave:.1f} -46 34Z"
    art.path("M-46 -52V58", stroke=INK, stroke_width="11", stroke_linecap="round")
    art.path("M-46 -52V58", stroke="#e8a04a", stroke_width="6", stroke_linecap="round")
    art.path(cloth, art.lin("#5a4a78 0,#2a2040 .5,#14101c 1"), **LINED)
    with art.at(2, -6, 0.94, wave * 0.6):
        for side in -1, 1:
            for colour, width in (INK, 12), ("#fff6e4", 7.5):
                art.path(f"M{side * -30} 24L{side * 30} -4", stroke=colour, stroke_width=width, stroke_linecap="round")
        art.path("M-22 -8C-24 -36 24 -36 22 -8C22 2 16 6 13 8V19H-13V8C-16 6 -22 2 -22 -8Z", art.lin("#ffffff 0,#ffe8c8 1"), **LINED)
        for side in -1, 1:
            art.ellipse(side * 9, -8, 6, 7, INK)
        art.path("M0 0L-3.5 6H3.5Z", INK)
        art.path("M-5 12V19M5 12V19", stroke=INK, stroke_width="2.4")


def driftwood(art, character, colour, t):
    """A letter painted on a plank's end, with a pearl for a nail."""
    wood = "#e8b070 0,#a8602c .6,#6a3418 1"
    layers = (INK, INK, 25, 5), (INK, INK, 25, 0), ("#54280f", "#54280f", 20, 3), (wood, "#c8844a", 19, 0), ("#ffe8b8", "#ffe8b8", 10, 0)
    layers += (INK, INK, 5, 0.6), (enamel(colour), "none", 0, 0)
    with art.at(0, 0, 1, -7):
        art.arc(0, 0, character, 116 if len(character) == 1 else 104, 0, "party", layers=layers)
    pearl(art, 30 if len(character) == 1 else 50, 36, 10)
