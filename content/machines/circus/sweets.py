"""What is sold around the carousel, for a cell of 120."""

import math
import random

from kit.palette import INK, mix
from machines.parts.paint import ball, inked, line, shaded

PINK, MINT, LEMON, LILAC = "#ff5c9c", "#30c8b8", "#ffd24a", "#a878f0"
THICK = inked(3)


def sprinkles(art, places):
    for number, (x, y) in enumerate(places):
        with art.at(x, y, 1, number * 67 % 180):
            art.rr(-5, -2, 10, 4, 2, (LEMON, "#ffffff", MINT, LILAC)[number % 4], stroke=INK, stroke_width=".8")


def doughnut(art, t):
    art.circle(0, 0, 52, art.rad("#ffe0a0 0,#f0a850 .6,#b8641c 1", 0.45, 0.35, 0.65), **THICK)
    edge = "".join(f"Q{50 * math.cos(a + 0.26):.1f} {50 * math.sin(a + 0.26):.1f} {42 * math.cos(a + 0.52):.1f} {42 * math.sin(a + 0.52):.1f}" for a in (math.tau * n / 12 for n in range(12)))
    art.path(f"M42 0{edge}Z", shaded(art, PINK), **inked(2.4))
    art.path("M-34 -12C-28 -30 -10 -38 6 -37", stroke="#ffffff", stroke_width="6", stroke_linecap="round", opacity=".65")
    chance = random.Random(3)
    sprinkles(art, [(30 * math.cos(a) * chance.uniform(0.85, 1.1), 30 * math.sin(a) * chance.uniform(0.85, 1.1)) for a in (math.tau * n / 13 for n in range(13))])
    art.circle(0, 0, 14, "#e89a48", **inked(2.4))
    art.circle(0, 1.5, 10, "#065a6c", **inked(1.8))


def cupcake(art, t):
    cup = "M-38 8H38L28 52Q0 58 -28 52Z"
    art.path(cup, shaded(art, MINT), **THICK)
    for x in -24, -8, 8, 24:
        line(art, f"M{x} 12L{x * 0.74:.0f} 52", "#ffffff", 5, opacity=".85")
    art.path(cup, **THICK)
    for y, half, colour in (6, 48, "#ff7fb4"), (-13, 37, "#ff9cc6"), (-30, 24, "#ffc0dc"):
        art.path(f"M{-half} {y + 4}C{-half - 7} {y - 16} {half + 7} {y - 16} {half} {y + 4}C{half + 4} {y + 15} {-half - 4} {y + 15} {-half} {y + 4}Z", art.lin(f"#ffffff 0,{colour} .55,{mix(colour, '#a0205c', 0.45)} 1"), **THICK)
    sprinkles(art, ((-30, 6), (-10, 11), (14, 8), (33, 3), (-20, -12), (4, -9), (23, -14)))
    ball(art, 0, -45, 11, "#f0284a", 2.6)
    line(art, "M1 -55Q4 -62 12 -62", INK, 3)


def cone(art, t):
    waffle = "M-27 2H27L0 60Z"
    art.path(waffle, art.lin("#ffd890 0,#f0a040 .6,#b8641c 1"), **THICK)
    with art.clip(f'<path d="{waffle}"/>'):
        for x in range(-70, 71, 14):
            line(art, f"M{x} 0l34 60M{x} 0l-34 60", "#a85a1c", 2.2)
    art.path(waffle, **THICK)
    for x, y, r, colour in (-17, -8, 22, "#fff0d0"), (17, -8, 22, PINK), (0, -31, 22, MINT):
        art.circle(x, y, r, art.rad(f"#ffffff 0,{colour} .5,{mix(colour, '#5a1048', 0.35)} 1", 0.38, 0.28, 0.8), **THICK)
    art.path("M-33 2q8 12 14 2q6 12 13 1q6 11 13 0q7 11 13 -1q7 9 13 -3", stroke=INK, stroke_width="7", stroke_linecap="round", stroke_linejoin="round")
    art.path("M-33 2q8 12 14 2q6 12 13 1q6 11 13 0q7 11 13 -1q7 9 13 -3", stroke="#ffd0e4", stroke_width="3", stroke_linecap="round", stroke_linejoin="round")
    ball(art, 0, -54, 8, "#f0284a", 2.4)


def lollipop(art, t):
    line(art, "M4 26L14 60", INK, 11)
    line(art, "M4 26L14 60", "#ffffff", 6)
    art.circle(0, -12, 44, "#ffffff", **THICK)
    with art.clip('<circle cy="-12" r="42.5"/>'), art.at(0, -12):
        for number in range(8):
            with art.at(0, 0, 1, 45 * number):
                art.path("M0 0C10 -14 8 -34 -6 -50L22 -52C30 -32 24 -10 0 0Z", (PINK, LEMON, MINT, LILAC)[number % 4])
    art.circle(0, -12, 44, **THICK)
    art.path("M-30 -24C-24 -38 -12 -45 2 -45", stroke="#ffffff", stroke_width="6", stroke_linecap="round", opacity=".8")


def candy(art, t):
    for side in -1, 1:
        art.path(f"M{side * 22} 0L{side * 58} -25Q{side * 49} -12 {side * 56} 0Q{side * 49} 12 {side * 58} 25Z", shaded(art, LEMON), **THICK)
        for y in -10, 0, 10:
            line(art, f"M{side * 32} {y * 0.4:.0f}L{side * 47} {y}", "#d8801c", 2.4)
    art.circle(0, 0, 33, shaded(art, PINK), **THICK)
    with art.clip('<circle r="31.5"/>'):
        for x in -34, -10, 14:
            art.path(f"M{x} -40Q{x + 26} 0 {x} 40H{x + 11}Q{x + 37} 0 {x + 11} -40Z", "#ffffff", opacity=".92")
    art.circle(0, 0, 33, **THICK)
    art.path("M-21 -10C-17 -20 -8 -25 2 -25", stroke="#ffffff", stroke_width="5", stroke_linecap="round", opacity=".85")
