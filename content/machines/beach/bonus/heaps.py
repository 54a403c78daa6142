"""The heaps of sand in which the treasures lie: no two are alike."""

import math
import random
from dataclasses import dataclass

from kit.palette import INK
from machines.beach.treasures import star
from machines.parts.paint import inked, line, shaded

SAND = "#fffbe2 0,#ffe8ac .28,#f6c070 .62,#cf8848 1"
SHADE = "#5a2040"
DARK, PALE = "#8a4a28", "#fff6dc"  # grains


def rounded(points):
    """A closed shape without corners."""
    middles = [((a + c) / 2, (b + d) / 2) for (a, b), (c, d) in zip(points, points[1:] + points[:1])]
    curves = (f"Q{x:.1f} {y:.1f} {u:.1f} {v:.1f}" for (x, y), (u, v) in zip(points, middles))
    return f"M{middles[-1][0]:.1f} {middles[-1][1]:.1f}{''.join(curves)}Z"


def way(points):
    return "M" + "L".join(f"{x:.1f} {y:.1f}" for x, y in points)


@dataclass
class Lump:
    """A spadeful: x and foot are the middle of its lower edge."""

    x: float
    foot: float
    wide: float  # half of it
    high: float
    lean: float = 0
    steep: float = 1.2
    is_turned_out: bool = False  # of a bucket

    def height(self, t):
        """From -1 at its left end to 1 at the right."""
        if not self.is_turned_out:
            return math.cos(math.pi / 2 * (t - self.lean * (1 - t * t))) ** self.steep
        tooth = 0.14 * (math.sin(2.5 * math.tau * t + 0.6) > 0)
        return min((1 - abs(t)) * 4.2, 0.86 + tooth)

    def edges(self, chance):
        """The upper one from left to right, and the lower one back. Crumbs stick out of both."""
        steps = round(self.wide / 2)
        upper = []
        for i in range(steps + 1):
            t = 2 * i / steps - 1
            crumb = chance.uniform(0.8, 3.2) if i % 2 else chance.uniform(-1.8, 0.4)
            upper.append((self.x + t * (self.wide + crumb), self.foot - self.high * self.height(t) - crumb))
        steps = round(self.wide / 3)
        lower = []
        for i in range(1, steps):
            t = 1 - 2 * i / steps
            crumb = chance.uniform(0.4, 3.4) if i % 2 else chance.uniform(-2.4, 0)
            lower.append((self.x + t * self.wide, self.foot + (3 + self.wide * 0.14) * math.sqrt(1 - t * t) + crumb))
        return upper, lower

    def paint(self, art, upper, lower, chance):
        shape = rounded(upper + lower)
        art.path(shape, art.lin(SAND), stroke="#94502c", stroke_width="1.2")
        with art.clip(f'<path d="{shape}"/>'):
            side = art.rad("#a04a34/.55 0,#a04a34/.3 .6,#a04a34/0 1")
            art.ellipse(self.x + self.wide * 0.95, self.foot + 2, self.wide * 0.85, self.high * 0.95, side)
            below = art.rad("#7a3434/.6 0,#7a3434/.35 .6,#7a3434/0 1")
            art.ellipse(self.x, self.foot + self.wide * 0.13 + 8, self.wide * 1.1, 13, below)
            turn = len(upper) * 2 // 3  # of the light
            broad = min(3.8, 1 + self.high * 0.07)
            for part, dx, colour, width in (upper[2:turn], 0.7, "#fffef6", broad), (upper[turn:-3], -0.4, "#fff0c4", 0.6 * broad):
                line(art, way([(x + dx, y + 1.6 + broad / 2) for x, y in part]), colour, width, opacity=".85")
            for _ in range(round(self.wide * self.high / 22)):
                x = self.x + chance.uniform(-self.wide, self.wide)
                y = self.foot + chance.uniform(4 - self.high, 10)
                art.circle(x, y, round(chance.uniform(0.5, 1.15), 2), chance.choice((DARK, "#b06a3a", PALE)), opacity=".65")
            for _ in range(round(self.wide / 13)):  # dents
                x = self.x + chance.uniform(-0.55, 0.55) * self.wide
                y, size = self.foot + chance.uniform(-self.high / 2, 2), chance.uniform(4, 7)
                for down, colour, part in (0, "#a8623a", 1), (2.2, PALE, 0.7):
                    line(art, f"M{x - size * part:.1f} {y + down:.1f}q{size * part:.1f} {size * 0.5:.1f} {2 * size * part:.1f} -1", colour, 1.3, opacity=".55")


def inked_lumps(art, lumps, chance):
    """From back to front, with one outline around them all."""
    edges = [lump.edges(chance) for lump in lumps]
    for upper, lower in edges:
        art.path(rounded(upper + lower), INK, **inked(5))
    for lump, (upper, lower) in zip(lumps, edges):
        lump.paint(art, upper, lower, chance)


def clod(art, x, y, r, chance, outline=1.4):
    corners = []
    for i in range(7):
        turn, far = math.tau * i / 7 + chance.uniform(-0.2, 0.2), chance.uniform(0.85, 1.2)
        corners.append((x + 1.25 * r * far * math.cos(turn), y + r * far * math.sin(turn) * (0.8 if i < 4 else 1)))
    art.ellipse(x, y + r * 0.9, r * 1.5, r * 0.5, SHADE, opacity=".35")
    art.path(rounded(corners), art.lin("#fff3c4 0,#f0b868 .55,#b87038 1"), **inked(outline))


def loose(art):
    """The sand around a heap, which stays when that is gone."""
    chance = random.Random(4)
    art.ellipse(0, 28, 68, 15, art.rad(f"{SHADE}/.6 0,{SHADE}/.45 .7,{SHADE}/0 1"))
    ring = []
    for i in range(34):
        turn, far = math.tau * i / 34, chance.uniform(0.86, 1) if i % 2 else chance.uniform(1, 1.12)
        ring.append((62 * far * math.cos(turn), 26 + 12 * far * math.sin(turn)))
    art.path(rounded(ring), art.lin("#e0a464 0,#f0bc78 .6,#ffdf9e 1"), stroke="#a8623a", stroke_width="1.2")
    for _ in range(60):
        turn, far = chance.uniform(0, math.tau), chance.uniform(0.75, 1.16)
        place = 62 * far * math.cos(turn), 26 + 12 * far * math.sin(turn)
        art.circle(*place, round(chance.uniform(0.6, 1.3), 2), chance.choice((DARK, PALE)), opacity=".7")
    for degrees in 14, 38, 72, 121, 150, 171:
        turn, far = math.radians(degrees), chance.uniform(0.96, 1.1)
        clod(art, 62 * far * math.cos(turn), 27 + 12 * far * math.sin(turn), chance.uniform(2, 4), chance)


# What sticks in the sand, its foot at 0, 0.


def scallop(art):
    rim = [(15 * math.sin(math.radians(turn)), 2 - 19 * math.cos(math.radians(turn))) for turn in range(-75, 76, 30)]
    fan = "M0 4L" + f"{rim[0][0]:.1f} {rim[0][1]:.1f}" + "".join(f"A4.4 4.4 0 0 1 {x:.1f} {y:.1f}" for x, y in rim[1:]) + "Z"
    art.path(fan, shaded(art, "#ff9ac0"), **inked(2))
    for x, y in rim[1:-1]:
        line(art, f"M{x * 0.15:.1f} 0L{x * 0.85:.1f} {y + 3:.1f}", "#a83468", 1.3, opacity=".7")


def whorl(art):
    """A sea snail's house."""
    art.path("M-15 3C-17 -8 -8 -15 2 -14C10 -13 17 -5 21 4Q10 7 0 6T-15 3Z", shaded(art, "#b8a0f0"), **inked(2))
    line(art, "M-4 -13Q-9 -4 -6 5M5 -13Q2 -4 5 5M12 -9Q10 -2 13 5", "#5a3c9a", 1.5, opacity=".7")
    art.path("M-15 3C-16 -4 -12 -9 -8 -8C-5 -5 -7 3 -11 4Z", "#4a2468", **inked(1.4))
    line(art, "M-3 -10.5Q3 -12 8 -8", "#ffffff", 2, opacity=".7")
    for x in -15, -4, 8, 20:
        clod(art, x, 5, 2.6, random.Random(x))


def grass(art):
    for x, lean, high, colour in (-9, -17, 22, "#2f9a4a"), (9, 18, 21, "#2f9a4a"), (-5, -8, 33, "#52c04e"), (5, 9, 31, "#52c04e"), (0, 1, 37, "#8ae05a"):
        blade = f"M{x - 4} 4C{x - 5} {-high * 0.4:.0f} {x + lean * 0.5:.0f} {-high * 0.8:.0f} {x + lean} {-high}C{x + lean * 0.6 + 5:.0f} {-high * 0.6:.0f} {x + 5} {-high * 0.3:.0f} {x + 4} 4Z"
        art.path(blade, shaded(art, colour), **inked(1.8))


def pebbles(art):
    for x, y, r, colour in (-8, -3, 8, "#8aa8c8"), (8, -1, 6.4, "#c89a9a"), (1, 3, 5, "#b8c8d8"):
        art.ellipse(x, y, r * 1.25, r, shaded(art, colour), **inked(1.8))
        art.ellipse(x - r * 0.35, y - r * 0.45, r * 0.5, r * 0.22, "#fff", opacity=".65")


def driftwood(art):
    art.path("M-5 5L-9 -26 -17 -36 -12 -40 -6 -32 -3 -44 3 -43 2 -24 6 5Z", art.lin("#fff0d8 0,#c8a080 .4,#7a5444 1", 1, 0), **inked(2))
    line(art, "M-3 -4L-4 -22M1 -10L0 -34", "#6a4438", 1.2, opacity=".7")


def weed(art):
    for d in "M-2 3C-10 -6 2 -12 -6 -20S-2 -30 -8 -35", "M3 3C12 -4 2 -12 10 -18S8 -26 14 -30":
        line(art, d, INK, 8)
        line(art, d, "#2a9a6a", 4.6)
        line(art, d, "#8af0a0", 1.4, opacity=".8")


def bottle(art):
    """With a message in it."""
    with art.at(0, 2, 0.9, -24):
        art.path("M-9 4V-16Q-9 -22 -4 -24V-34H4V-24Q9 -22 9 -16V4Z", art.lin("#eafff4 0,#7ae0c0 .5,#1f8a78 1", 1, 0), **inked(2))
        art.path("M-5 4V-14H5V4Z", art.lin("#fff8e0 0,#e0b878 1"), stroke="#8a5a30", stroke_width="1")
        art.rr(-4, -41, 8, 9, 2, shaded(art, "#c88a50"), **inked(1.6))
        line(art, "M-6 -2V-15", "#ffffff", 1.8, opacity=".8")
    inked_lumps(art, [Lump(4, 6, 16, 9)], random.Random(2))


def coral(art):
    d = "M0 4V-16M0 -4Q-12 -6 -12 -20M-12 -12Q-19 -13 -20 -22M0 -10Q11 -12 12 -26M12 -17Q19 -18 20 -26M0 -14Q-4 -22 -2 -32"
    line(art, d, INK, 8.4)
    line(art, d, "#ff6a6a", 5)
    line(art, d, "#ffc0a8", 1.5, opacity=".8")


def feather(art):
    with art.at(0, 2, 1, 24):
        art.path("M0 0C-11 -12 -9 -32 2 -44C10 -32 9 -12 0 0Z", art.lin("#ffffff 0,#e8f0ff .5,#9ab0d8 1"), **inked(1.8))
        line(art, "M0 4Q-1 -20 2 -40M0 -14L-6 -19M0 -22L-5 -28M0 -16L6 -22M1 -25L5 -31", "#6a80b0", 1.2)


def sea_star(art):
    star(art, 0, -9, 16, "#ff7a3a", 12)


def spade(art):
    """A child's, with its blade in the sand."""
    with art.at(0, 0, 1, 16):
        line(art, "M0 4V-34", INK, 8)
        line(art, "M0 4V-34", "#ffd24a", 4.6)
        art.path("M-9 -46H9Q11 -36 4 -32H-4Q-11 -36 -9 -46ZM-4 -42V-38H4V-42Z", shaded(art, "#ff5a6a"), fill_rule="evenodd", **inked(1.8))


@dataclass
class Heap:
    lumps: list  # from back to front
    flag: tuple  # where it stands
    behind: list = ()  # (what, x, y, size)
    before: list = ()


HEAPS = [
    Heap([Lump(2, 16, 44, 54, steep=1.3), Lump(-32, 20, 26, 26), Lump(30, 21, 26, 20)], (6, -34), before=[(scallop, 44, 24, 0.95)]),
    Heap([Lump(-16, 14, 38, 46), Lump(22, 16, 36, 38, 0.1), Lump(2, 22, 30, 18)], (-13, -28), before=[(sea_star, -40, 24, 0.9)]),
    Heap([Lump(10, 15, 46, 52, 0.18, 1.4), Lump(-28, 20, 30, 22)], (18, -32), [(grass, -38, 6, 0.9)], [(pebbles, 38, 26, 0.8)]),
    Heap([Lump(-22, 16, 32, 30), Lump(18, 17, 25, 50, is_turned_out=True), Lump(-2, 22, 28, 15)], (18, -30), [(spade, -26, -8, 0.8)]),
    Heap([Lump(-8, 15, 48, 48, -0.15), Lump(34, 20, 24, 28), Lump(-30, 22, 24, 16)], (-14, -28), before=[(whorl, 8, 27, 0.9)]),
    Heap([Lump(22, 14, 34, 34), Lump(-12, 16, 44, 52, 0.06, 1.5), Lump(34, 22, 22, 14)], (-8, -32), [(driftwood, 40, -4, 0.85)]),
    Heap([Lump(-26, 15, 32, 38), Lump(28, 15, 30, 32), Lump(0, 19, 38, 40, steep=1.5)], (3, -18), [(weed, -43, 2, 0.85)], [(scallop, -32, 27, 0.72)]),
    Heap([Lump(8, 14, 50, 46, -0.1), Lump(-34, 20, 24, 30, 0.1)], (6, -28), before=[(bottle, 36, 20, 0.95)]),
    Heap([Lump(0, 15, 52, 44, 0.12, 1.1), Lump(28, 21, 28, 24), Lump(-22, 22, 30, 18)], (6, -26), [(coral, -36, 0, 0.8)]),
    Heap([Lump(24, 15, 34, 34), Lump(-18, 17, 25, 48, is_turned_out=True), Lump(8, 22, 30, 15)], (-18, -28), before=[(pebbles, -44, 25, 0.85)]),
    Heap([Lump(-10, 15, 46, 52, -0.2, 1.4), Lump(30, 20, 28, 24), Lump(4, 23, 22, 12)], (-18, -32), [(feather, 34, 2, 0.8)]),
    Heap([Lump(16, 14, 42, 44, 0.15), Lump(-20, 17, 38, 40), Lump(14, 22, 30, 18)], (-16, -20), [(grass, -42, 8, 0.7)], [(sea_star, 42, 24, 0.86)]),
]


def heap(art, number):
    def put(finds):
        for what, x, y, size in finds:
            with art.at(x, y, size):
                what(art)

    put(HEAPS[number].behind)
    inked_lumps(art, HEAPS[number].lumps, random.Random(number))
    put(HEAPS[number].before)
