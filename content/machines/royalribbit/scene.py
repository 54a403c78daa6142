"""The pond of the castle on a summer morning, and in the dusk of the free spins."""

import math
import random

from kit.palette import INK, mix
from machines.parts import drift
from machines.parts.paint import inked, line
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, TOP, plain, vignette
from machines.royalribbit import frog, pond

WIDE = RIGHT - LEFT
SHORE = 44
DRIFT = drift.hovering(drift.spark, "#d8ff6a", "#8affb0")


def morning(art):
    lake(art, plain, "#fff07a 0,#d8f49a .45,#8ae0c0 1", "#d8fff0 0,#5ad8c8 .3,#148a9c 1", "#fffbd0")
    vignette(art, "#04342c")


def dusk(art):
    """Fireflies dance over the pond."""
    lake(art, lambda colour: mix(colour, "#6a2a9c", 0.34), "#3c1c7c 0,#c04a9c .5,#ffb08a 1", "#ffc8d8 0,#a85ac0 .35,#3c1c74 1", "#ffd8e8")
    chance = random.Random(9)
    for _ in range(90):
        x, y = chance.uniform(LEFT, RIGHT), chance.uniform(-300, 250)
        size = chance.uniform(1.6, 4)
        art.glow(x, y, 6 * size, "#f0ff7a", 0.9)
        art.circle(x, y, size, "#fffff0")
    vignette(art, "#16042c")


def lake(art, lit, sky, water, sun):
    art.rr(LEFT, TOP, WIDE, BOTTOM - TOP, 0, art.lin(sky))
    art.glow(-420, -170, 260, sun, 0.9)
    art.rays(-420, -170, 700, 22, sun, 0.4)
    art.circle(-420, -170, 42, art.rad(f"#ffffff 0,{sun} 1"))
    hills(art, lit)
    castle(art, 446, 2, 1.1, lit)
    woods(art, lit)
    art.rr(LEFT - 9, SHORE, WIDE + 18, BOTTOM - SHORE + 9, 0, art.lin(water))
    chance = random.Random(4)
    for _ in range(70):
        y = chance.uniform(SHORE + 8, BOTTOM)
        half = (y - SHORE) * 0.16 + 8
        x = chance.uniform(LEFT, RIGHT)
        line(art, f"M{x - half:.0f} {y:.0f}Q{x:.0f} {y - 3:.0f} {x + half:.0f} {y:.0f}", "#ffffff", 1.4 + half / 24, opacity=".5")
    for _ in range(46):
        y = chance.uniform(SHORE + 14, BOTTOM - 20)
        pond.pad(art, chance.uniform(LEFT, RIGHT), y, 9 + (y - SHORE) * 0.13, chance.uniform(0, 300), lit(chance.choice(("#3cb85a", "#6ccc4a", "#2a9c62"))), 0.32)
    for x, y, size, colour in (-470, 96, 20, "#ff6aa8"), (-372, 132, 26, "#ffd8f0"), (506, 88, 20, "#ffb04a"), (352, 118, 24, "#ff6aa8"), (-540, 178, 40, "#ff6aa8"), (556, 190, 42, "#ffd8f0"):
        pond.pad(art, x, y + 2, size * 1.15, 0, lit("#3cb85a"), 0.32)
        pond.lily(art, x, y, size, colour)
    for x, seed in (-416, 3), (-580, 5), (486, 8), (596, 2):
        reeds(art, x, 128 + seed * 3, seed, lit)
    willow(art, -1, lit)
    willow(art, 1, lit)
    with art.at(-392, -30, 0.5):
        pond.dragonfly(art, 0)
    with art.at(528, 20, 0.5, -60):
        pond.dragonfly(art, 0)


def the_ball(art):
    with art.at(-386, 148, 0.62):
        pond.golden_ball(art, 0)


def the_frog(art):
    pond.pad(art, 376, 164, 54, 0, "#4cc45c", 0.32)
    with art.at(376, 166, 0.62):
        frog.FROG.draw(art)


BESIDE = the_ball, the_frog


def hills(art, lit):
    for x, y, half, high, colour in (-632, 50, 260, 150, "#a8dc9a"), (632, 50, 260, 120, "#a8dc9a"), (-400, 50, 230, 80, "#7ac88a"), (430, 50, 240, 74, "#7ac88a"):
        art.path(f"M{x - half} {y}Q{x} {y - 2 * high} {x + half} {y}Z", art.lin(f"{lit(mix(colour, '#ffffff', 0.4))} 0,{lit(colour)} 1"))


def castle(art, x, y, size, lit):
    with art.at(x, y, size):
        for u, wide, high, roof in (-62, 26, 90, "#ff6a9a"), (62, 26, 96, "#ff6a9a"), (-26, 30, 136, "#4a8ae8"), (30, 30, 120, "#4a8ae8"), (2, 34, 176, "#ff6a9a"):
            art.path(f"M{u - wide / 2} 20V{-high}H{u + wide / 2}V20Z", art.lin(f"{lit('#d8c8e8')} 0,{lit('#fffdf4')} .35,{lit('#b8a8d0')} 1", 1, 0), **inked(1.8))
            art.path(f"M{u - wide / 2 - 5} {-high}L{u} {-high - wide * 1.7:.0f}L{u + wide / 2 + 5} {-high}Z", art.lin(f"{lit(mix(roof, '#ffffff', 0.5))} 0,{lit(roof)} .45,{lit(mix(roof, INK, 0.4))} 1", 1, 0), **inked(1.8))
            line(art, f"M{u} {-high - wide * 1.7:.0f}V{-high - wide * 1.7 - 16:.0f}", INK, 2.4)
            art.path(f"M{u} {-high - wide * 1.7 - 16:.0f}l15 5l-15 5Z", "#ffd24a", **inked(1))
            for step in range(int(high / 44)):
                art.path(f"M{u - 4} {-high + 30 + 40 * step}v-9a4 4 0 0 1 8 0v9Z", "#6a4a8a")
        art.path("M-76 26V-24h10v8h10v-8h10v8h10v-8h10v8h10v-8h10v8h10v-8h10v8h10v-8h10v8h10v-8h10v8h10v-8h12V26Z", art.lin(f"{lit('#fffdf4')} 0,{lit('#c8b8dc')} 1"), **inked(1.8))
        art.path("M-13 26V4A13 13 0 0 1 13 4V26Z", lit("#8a4a2a"), **inked(1.8))


def woods(art, lit):
    chance = random.Random(12)
    for x in range(LEFT - 10, RIGHT + 20, 27):
        r = chance.uniform(17, 31)
        colour = chance.choice(("#3cac5a", "#5cc05a", "#2c9466"))
        art.circle(x, SHORE - r * 0.55, r, art.rad(f"{lit(mix(colour, '#ffffff', 0.4))} 0,{lit(colour)} .6,{lit(mix(colour, INK, 0.4))} 1", 0.4, 0.25, 0.8), stroke=lit(mix(colour, INK, 0.6)), stroke_width="1.4")


def reeds(art, x, y, seed, lit):
    chance = random.Random(seed)
    for number in range(9):
        foot, lean, high = x + chance.uniform(-26, 26), chance.uniform(-22, 22), chance.uniform(70, 160)
        green = lit(chance.choice(("#4cb84a", "#2c9450", "#7cc83c")))
        art.path(f"M{foot - 5:.0f} {y}Q{foot - 2:.0f} {y - high * 0.6:.0f} {foot + lean:.0f} {y - high:.0f}Q{foot + 8:.0f} {y - high * 0.5:.0f} {foot + 5:.0f} {y}Z", green, stroke=INK, stroke_width="1.2")
        if number % 3 == 0:
            with art.at(foot + lean * 0.5, y - high, 1, lean * 0.4):
                line(art, f"M0 0V{high:.0f}", lit("#4a9a3c"), 3)
                line(art, "M0 -16V0", lit("#8a5a2a"), 2)
                art.rr(-6, -2, 12, 40, 6, art.lin(f"{lit('#c87a3a')} 0,{lit('#7a3c14')} 1", 1, 0), **inked(1.8))


def willow(art, side, lit):
    """Its branches hang in from the corner."""
    chance = random.Random(3 + side)
    for x in range(330, 640, 11):
        depth = 60 + 210 * ((x - 330) / 310) ** 1.6 + chance.uniform(-26, 26)
        sway = chance.uniform(-12, 12)
        colour = lit(chance.choice(("#7cc83c", "#5cb84a", "#a8dc4a")))
        top = TOP - 6
        line(art, f"M{side * x} {top}Q{side * x + sway:.0f} {top + depth * 0.5:.0f} {side * x + sway * 0.6:.0f} {top + depth:.0f}", mix(colour, INK, 0.35), 2)
        for step in range(int(depth / 15)):
            u, v = side * x + sway * math.sin(math.pi * step * 15 / depth), top + 15 * step
            for turn in 32, -32:
                with art.at(u, v, 1, turn):
                    art.path("M0 0Q-5 9 0 19Q5 9 0 0Z", colour, stroke=mix(colour, INK, 0.5), stroke_width=".7")
