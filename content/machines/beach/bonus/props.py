"""What people have left on the beach, and the signs that tell how the search goes."""

import math
import random

from kit.palette import INK, mix
from machines.beach import scene, treasures
from machines.beach.bonus.heaps import Lump, clod, grass, inked_lumps
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.puppet import Act, Part, Pose, Puppet
from machines.parts.scenes import plain
from machines.parts.stage import around

LOOP = 240  # frames
CANE = "#7a4a14 0,#fff2b4 .22,#e8b44c .5,#b87a2a .74,#6a3c10 1"  # bamboo, lit from above


def frond(length, droop, reach, count=15):
    """A palm's leaf from 0, 0 to the right, as one path."""
    rib = lambda t: (length * t, droop * t * t - 18 * math.sin(math.pi * t))
    leaves = []
    for i in range(1, count + 1):
        t = i / (count + 0.5)
        (x, y), (u, v) = rib(t), rib(t + 0.03)
        way, far = math.atan2(v - y, u - x), reach * math.sin(math.pi * (0.12 + 0.8 * t)) ** 0.6
        for side in 1, -1:
            outer, inner = way + side * (1.15 - 0.55 * t), way + side * (0.62 - 0.36 * t)
            tip = x + far * math.cos(outer), y + far * math.sin(outer) + far * 0.12
            leaves.append(
                f"M{x:.1f} {y:.1f}Q{x + far * 0.5 * math.cos(inner):.1f} {y + far * 0.5 * math.sin(inner):.1f} {tip[0]:.1f} {tip[1]:.1f}"
                f"Q{x + far * 0.42 * math.cos(outer):.1f} {y + far * 0.42 * math.sin(outer):.1f} {x - 3 * math.cos(way):.1f} {y - 3 * math.sin(way):.1f}Z"
            )
    return "".join(leaves)


def parasol(art):
    art.ellipse(26, 4, 58, 11, INK, opacity=".28")
    scene.parasol(art, 0, 0, 0.78, -7, ("#ff4a5a", "#fff8e8"), plain)
    clod(art, -5, 1, 5, random.Random(1))
    clod(art, 6, 2, 4, random.Random(2))


def towel(art):
    """Spread on the sand, with a pair of sunglasses."""
    art.path("M-58 -20L46 -27 62 21 -50 30Z", INK, opacity=".3", transform="translate(2 5)")
    edge = "M-58 -20Q-20 -27 4 -23T46 -27L62 21Q20 21 4 26T-50 30Z"
    art.path(edge, "#fff8ec", **inked(2.2))
    with art.clip(f'<path d="{edge}"/>'):
        for x, colour in (-52, "#20a8c8"), (-24, "#ffb03a"), (4, "#20a8c8"), (32, "#ffb03a"):
            art.path(f"M{x} -40h15l9 80h-15Z", colour)
        art.path("M-70 4Q0 -6 70 0V40H-70Z", "#50103c", opacity=".16")
        art.path("M-56 -16Q-20 -23 4 -19T46 -23", stroke="#ffffff", stroke_width="2.4", opacity=".8")
    art.path(edge, **inked(2.2))
    with art.at(4, 2, 0.9, -8):
        line(art, "M-14 -3Q0 -9 14 -3", INK, 3)
        for x in -9, 9:
            art.ellipse(x, 0, 7.6, 5.8, art.lin("#5a3a9a 0,#2a0a44 1"), **inked(1.6))
            line(art, f"M{x - 4} -1.6l3 -1.6", "#ffffff", 1.6)


def boards(art):
    art.ellipse(16, 4, 46, 9, INK, opacity=".28")
    scene.board(art, -13, -20, 0.56, -7, "#ff5a8a", "#ffe04a", plain)
    scene.board(art, 15, -18, 0.52, 8, "#30c8d8", "#ffffff", plain)
    for x, y, r in (-22, 2, 5), (-8, 4, 4), (10, 3, 5), (24, 4, 4):
        clod(art, x, y, r, random.Random(x))


def castle(art):
    art.ellipse(6, 20, 66, 13, INK, opacity=".3")
    scene.castle(art, 0, 0, lambda colour: "#2aa8dc" if colour == "#ff4a6a" else colour)  # a red flag means a treasure
    inked_lumps(art, [Lump(-42, 19, 17, 11), Lump(40, 19, 20, 12), Lump(-22, 21, 13, 6), Lump(20, 21, 14, 6)], random.Random(9))


def bucket(art):
    art.ellipse(5, 20, 28, 8, INK, opacity=".3")
    line(art, "M-19 -17Q0 -52 19 -17", INK, 6)
    line(art, "M-19 -17Q0 -52 19 -17", "#ffffff", 2.8)
    art.path("M-21 -17H21L15 19Q0 24 -15 19Z", art.lin("#ffe88a 0,#ffc02a .45,#e07a1a 1"), **inked(2.2))
    art.ellipse(0, -17, 21, 6, "#e08a1a", **inked(2))
    art.path("M-17 -17Q-8 -27 2 -23T17 -17Q0 -11 -17 -17Z", art.lin("#fff6d0 0,#e8ae68 1"), **inked(1.6))
    treasures.star(art, 0, 3, 10, "#ff5a6a", 8)
    line(art, "M-14 -9L-11 12", "#ffffff", 2.6, opacity=".7")


def beach_ball(art):
    art.ellipse(5, 21, 24, 7, INK, opacity=".3")
    ball(art, 0, 0, 22, "#ffffff", 2.2)
    for d, colour in ("M-4 -18C-16 -14 -22 -2 -17 14Q-8 0 -4 -18Z", "#ff4a5a"), ("M-2 -18C6 -8 8 8 2 22Q18 20 21 4Q14 -14 -2 -18Z", "#28b0e0"), ("M-6 6Q-4 16 0 22Q-12 22 -16 15Z", "#ffc02a"):
        art.path(d, shaded(art, colour), stroke=INK, stroke_width="1.2")
    art.circle(0, 0, 22, **inked(2.2))
    art.ellipse(-8, -11, 6, 3.4, "#ffffff", opacity=".8", transform="rotate(-30 -8 -11)")


def coconut(art):
    """Half of one, with a drink in it."""
    art.ellipse(8, 27, 36, 9, INK, opacity=".3")
    with art.at(0, 0, 0.56):
        treasures.coconut(art, 0)


def sandals(art):
    for x, y, turn in (-17, 0, -14), (15, 4, 12):
        with art.at(x, y, 1, turn):
            sole = "M-8 24C-14 10 -8 4 -11 -8C-14 -28 13 -30 12 -9C11 4 9 10 8 23C6 32 -5 32 -8 24Z"
            art.path(sole, INK, opacity=".35", transform="translate(3 5)")
            art.path(sole, art.lin("#7af0e0 0,#20b8c0 .6,#0c7a90 1"), **inked(2.2))
            for colour, width in (INK, 7), ("#ff5a8a", 4):
                art.path("M-10 4Q-6 -10 1 -14Q8 -9 10 4", stroke=colour, stroke_width=width, stroke_linecap="round")
            line(art, "M-5 -19Q0 -23 5 -20", "#ffffff", 2.2, opacity=".8")


def tuft(art):
    """Of the dunes."""
    for x, size in (-26, 0.9), (24, 1), (0, 1.3):
        with art.at(x, 0, size):
            grass(art)
    inked_lumps(art, [Lump(-22, 6, 26, 12), Lump(24, 6, 26, 13), Lump(0, 10, 28, 11)], random.Random(4))


def sails(art):
    scene.boat(art, 0, 0, 0.62, plain)
    art.path("M-22 7Q0 12 30 7Q10 17 -22 7Z", "#ffffff", opacity=".75")


def palm(art):
    """Its foot at 0, 0; it leans to the left."""
    trunk = "M-13 2C-9 -80 -12 -160 -32 -222L-16 -230C6 -170 12 -90 15 2Z"
    art.path(trunk, art.lin("#f0c088 0,#b87444 .5,#7a4028 1", 1, 0), **inked(2.4))
    with art.clip(f'<path d="{trunk}"/>'):
        for ring in range(15):
            line(art, f"M-60 {-4 - ring * 15}q40 10 90 -4", "#6a3420", 2.2, opacity=".6")
    for turn, droop, colour in (184, -60, "#1a7a44"), (-4, 60, "#1a7a44"), (-142, -40, "#2f9a4e"), (-40, 40, "#2f9a4e"), (-92, 14, "#4ab858"), (150, -50, "#5cc85c"), (30, 50, "#5cc85c"):
        with art.at(-25, -228, 0.86, turn):
            leaf = frond(150, droop, 56, 9)
            art.path(leaf, INK, **inked(4.4))
            art.path(leaf, art.lin(f"{mix(colour, '#e8ff9a', 0.5)} 0,{colour} .5,{mix(colour, '#06261c', 0.5)} 1"))
    for x, y in (-32, -220), (-18, -217), (-25, -209):
        ball(art, x, y, 9, "#9a5a34", 1.8)
    inked_lumps(art, [Lump(-14, 2, 20, 12), Lump(16, 3, 22, 13), Lump(0, 7, 20, 8)], random.Random(6))


def sign(art, width, posts):
    """A painted board on two posts, for the program to write on."""
    half = width / 2
    for side in -1, 1:
        x = side * (half - 24) - 5
        art.rr(x, 0, 10, posts, 3, art.lin("#6a3c10 0,#f0c46a .35,#b87a2a .65,#5a2c10 1", 1, 0), **inked(2))
    art.path(f"M{-half} -17L{half - 4} -21 {half + 3} 0 {half - 2} 20 {4 - half} 22 {-half - 4} 2Z", INK, opacity=".35", transform="translate(0 5)")
    art.path(f"M{-half} -19L{half - 4} -22 {half + 4} 0 {half - 2} 21 {4 - half} 23 {-half - 5} 2Z", art.lin(CANE), **inked(2.4))
    art.path(f"M{5 - half} -14L{half - 8} -17 {half - 2} 0 {half - 6} 16 {8 - half} 18 {1 - half} 2Z", art.lin("#1a88b4 0,#0e5c94 .5,#0a3c70 1"), stroke="#3a1c20", stroke_width="1.6")
    line(art, f"M{3 - half} 1L{half - 3} 0", "#062c54", 1.6, opacity=".5")
    line(art, f"M{9 - half} -11L{half - 12} -14", "#9af0ff", 1.6, opacity=".55")
    for side in -1, 1:
        for y in -9, 10:
            art.circle(side * (half - 12), y, 2.4, "#ffe8a0", **inked(1))


def heading(art):
    """It stands in the shallow water."""
    for side in -1, 1:
        art.ellipse(side * 228, 45, 17, 3.6, "#eafff8", opacity=".8")
    sign(art, 508, 44)
    treasures.star(art, -256, -4, 15, "#ff7a4a", 10)
    treasures.star(art, 256, -2, 15, "#ff5a9a", -12)


def meter(art):
    for x in -93, 93:
        art.ellipse(x + 4, 42, 16, 5, INK, opacity=".3")
    sign(art, 234, 42)
    for x in -101, -86, 86, 100:
        clod(art, x, 42, 4, random.Random(x))


# Around the middle of the screen. Those at x beyond 400 show on long screens only, and those below 225 on high ones.
PROPS = Puppet(
    "Props",
    [
        Part("sails", around(40, 50), sails, at=(291, -180)),
        Part("far sails", around(40, 50), sails, at=(-446, -196)),
        Part("boards", (-40, -116, 66, 16), boards, at=(346, -50)),
        Part("towel", around(68, 38), towel, at=(-352, -54), rest=Pose(wide=0.8, high=0.8)),
        Part("parasol", (-96, -156, 100, 18), parasol, at=(-350, -76), rest=Pose(wide=0.78, high=0.78)),
        Part("castle", (-70, -102, 74, 36), castle, at=(312, 34)),
        Part("bucket", around(36, 42), bucket, at=(376, 40), rest=Pose(wide=0.9, high=0.9)),
        Part("ball", around(32), beach_ball, at=(-440, 60)),
        Part("coconut", around(50, 44), coconut, at=(446, 124)),
        Part("sandals", around(36, 38), sandals, at=(24, 259)),
        Part("tuft", (-54, -52, 54, 28), tuft, at=(-340, 278)),
        Part("left palm", (-200, -380, 150, 18), palm, at=(-558, 30)),
        Part("right palm", (-200, -380, 150, 18), palm, at=(478, -6)),
    ],
)
BREEZE = Act(
    LOOP,
    {
        "sails": lambda t: Pose(x=-5 * math.sin(math.tau * t), y=1.6 * math.sin(3 * math.tau * t), turn=3 * math.sin(2 * math.tau * t)),
        "far sails": lambda t: Pose(x=12 * math.sin(math.tau * t), y=1.2 * math.sin(3 * math.tau * t + 1), turn=3 * math.sin(2 * math.tau * t + 1), wide=0.6, high=0.6),
        "parasol": lambda t: Pose(turn=1.2 * math.sin(2 * math.tau * t), wide=0.78, high=0.78),
        "left palm": lambda t: Pose(turn=1.2 * math.sin(math.tau * t)),
        "right palm": lambda t: Pose(turn=1.2 * math.sin(math.tau * t + 1)),
    },
)
