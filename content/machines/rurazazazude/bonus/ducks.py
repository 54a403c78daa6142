"""The rubber ducks of the race, and their captain, as large as the cards show him.

They swim to the right. All are drawn in the captain's measures, and their water line is at 0, 0.
"""

import math
from dataclasses import dataclass

from kit.palette import GOLD as METAL
from kit.palette import INK, mix
from machines.parts.moves import hump
from machines.parts.paint import ball, inked, line
from machines.parts.puppet import HIDDEN, Act, Keys, Part, Pose, Puppet, blink, ease_in, ease_out
from machines.rurazazazude.duck import COLOURS, NAVY

SHADES = "#e0640c", "#c01c6a", "#1450c8", "#0c8a34", "#5420b0"  # of the colours
SMALL = 0.27  # of the captain's size
AMIDSHIPS = -3, 0  # so that a duck's beak and tail are equally far from its middle
BRAID = "#ffd24a"


@dataclass(frozen=True)
class Rubber:
    number: int = 1
    ink: float = 1  # lines are so much thicker on a duck that is shown small

    @property
    def colour(self):
        return COLOURS[self.number - 1]

    @property
    def shade(self):
        return SHADES[self.number - 1]

    def lit(self, art, x=0.36, y=0.24, reach=0.82):
        """By the noon sun."""
        light, tone = mix(self.colour, "#ffffff", 0.88), mix(self.colour, self.shade, 0.34)
        return art.rad(f"{light} 0,{mix(self.colour, '#ffffff', 0.4)} .16,{self.colour} .45,{tone} .72,{mix(tone, self.shade, 0.75)} 1", x, y, reach)

    def line(self, art, d, colour, width, **attr):
        line(art, d, colour, width * self.ink, **attr)

    def gleam(self, art, d, width=5, opacity=".9"):
        line(art, d, "#ffffff", width * min(self.ink, 1.3), opacity=opacity)

    def edge(self, width=3.4):
        return inked(width * self.ink)

    def body(self, art):
        shape = "M-86 -66C-72 -58 -58 -62 -44 -72C-22 -88 26 -92 56 -76C88 -58 92 -20 72 2C56 18 -36 20 -58 2C-80 -14 -90 -40 -86 -66Z"
        art.path(shape, self.lit(art, 0.55, 0.2, 0.85), **self.edge())
        with art.clip(f'<path d="{shape}"/>'):
            art.path("M-90 -30C-60 6 40 12 96 -34V30H-90Z", self.shade, opacity=".28")
            art.path("M-90 -8C-50 12 50 14 96 -12V30H-90Z", "#6ae0ff", opacity=".38")  # what the water throws back
            line(art, "M-80 -58C-76 -40 -70 -26 -58 -14", mix(self.colour, "#ffffff", 0.7), 5, opacity=".75")
        self.line(art, "M-80 -54Q-70 -48 -58 -52M-82 -44Q-72 -37 -62 -40", self.shade, 3, opacity=".7")

    def wing(self, art):
        """It hangs from its shoulder, at 0, 0, to the left."""
        shape = "M10 -15C-12 -28 -50 -21 -68 -6C-77 3 -72 10 -63 8C-70 17 -62 24 -52 20C-56 30 -46 34 -37 29C-14 34 14 25 18 5C20 -4 16 -11 10 -15Z"
        art.path(shape, self.lit(art, 0.6, 0.15, 0.9), **self.edge(3.2))
        self.line(art, "M-61 7Q-44 5 -32 -1M-50 19Q-35 16 -24 8M-35 28Q-21 24 -12 15", self.shade, 2.8, opacity=".75")
        self.gleam(art, "M-36 -16Q-14 -21 4 -12", 4.4, ".8")

    def head(self, art):
        """Around the middle of it."""
        art.circle(0, 0, 52, self.lit(art), **self.edge())
        with art.clip('<circle cx="0" cy="0" r="52"/>'):
            art.path("M-60 10C-44 50 30 58 60 12V60H-60Z", self.shade, opacity=".26")
        art.glow(20, 22, 17, "#ff3a3a", 0.55, 12)
        self.gleam(art, "M-40 -10C-38 -24 -32 -32 -24 -38", 6)
        art.circle(-42, 4, 3.4, "#ffffff", opacity=".85")

    def tuft(self, art):
        art.path("M-12 -47C-24 -66 -8 -82 8 -76C0 -72 0 -64 8 -62C18 -66 22 -58 14 -48Q0 -44 -12 -47Z", self.lit(art, 0.5, 0.1), **self.edge(3))

    def beak(self, art):
        """The lower half, which opens."""
        art.path("M-18 -4C-8 4 22 2 34 -6C34 10 18 20 2 18C-10 16 -18 8 -18 -4Z", art.lin("#f0660c 0,#b83c08 1"), **self.edge(3))
        art.path("M-9 -2C2 4 18 2 26 -3C24 8 14 12 4 11C-4 10 -9 4 -9 -2Z", "#8a1038")
        art.ellipse(8, 8, 9, 4, "#ff7a90")

    def bill(self, art):
        art.path("M-22 -4C-22 -18 -8 -24 6 -20C24 -16 44 -12 47 -4C49 3 36 5 24 4C8 3 -2 10 -14 7C-20 5 -22 2 -22 -4Z", art.lin("#ffd08a 0,#ff9a24 .4,#f0660c .75,#b83c08 1"), **self.edge(3.2))
        self.gleam(art, "M-10 -13Q4 -16 22 -10", 4, ".8")
        line(art, "M8 -12L13 -10", "#8a2c08", 3.4)

    def eyes(self, art):
        for x, wide in (-9, 1), (27, 0.76):
            with art.group(transform=f"translate({x} 0) scale({wide} 1)"):
                art.ellipse(0, 0, 15.5, 19, art.lin("#d8e4f8 0,#ffffff .3"), **self.edge(3))
                art.ellipse(4, 2, 10.4, 13, art.rad("#8ad8ff 0,#2a7ae0 .5,#0c2c7a 1", 0.5, 0.8, 0.75), stroke="#0c1c44", stroke_width="2")
                art.ellipse(4.6, 2, 5, 7, "#14081c")
                art.circle(0.5, -5, 4.2, "#ffffff")
                art.circle(8, 7, 2.2, "#ffffff", opacity=".85")
                line(art, "M-14.8 -5.6C-12.6 -14.6 -7 -19 0 -19S12.6 -14.6 14.8 -5.6", INK, 4.6 + 2 * (self.ink - 1))

    def cap(self, art):
        """A captain's, which sits on the head at 0, 0."""
        art.path("M-55 0C-78 -22 -72 -52 -34 -58C0 -66 40 -62 60 -50C84 -38 74 -14 56 -2Q0 -18 -55 0Z", art.lin("#ffffff 0,#fbfdff .5,#a8bce4 1"), **self.edge())
        line(art, "M-46 -14C-30 -34 34 -38 54 -18M-62 -30C-56 -42 -44 -48 -32 -50", "#8aa0c8", 2.8, opacity=".7")
        art.path("M-55 -2Q0 -20 57 -4L56 14Q0 -4 -54 16Z", art.lin(f"#5a8af0 0,{NAVY} .6,#0a1a4a 1"), **self.edge(3))
        line(art, "M-53 11Q0 -8 55 9", BRAID, 4)
        art.path("M-6 5C20 -3 46 2 57 8C74 14 78 22 70 24C48 20 16 18 -4 20C-12 18 -12 8 -6 5Z", art.lin("#4c5684 0,#1c1c3c .6,#0c0c20 1"), **self.edge(3))
        self.gleam(art, "M8 8Q30 4 50 12", 2.8, ".55")
        art.circle(16, -25, 15, art.lin(METAL), **self.edge(2.8))
        line(art, "M16 -34V-17M10 -29H22M7 -22Q16 -11 25 -22", "#7a3c0c", 3.2)

    def emblem(self, art):
        """The whole duck, without its life."""
        for x, y, draw in (0, 0, self.body), (32, -122, self.tuft), (32, -122, self.head), (76, -102, self.beak), (76, -108, self.bill), (45, -129, self.eyes), (-12, -48, self.wing):
            with art.at(x, y):
                draw(art)


# The captain.

BIG = Rubber()
TILTED = Pose(turn=-9)  # his cap, so that his eyes are free


def brows(art):
    """Of one who feels for the player."""
    line(art, "M-23 6Q-15 -3 -3 -5M19 -6Q26 -5 30 1", "#b0500c", 5)


def coat(art):
    """The collar of his uniform, with what he has won."""
    art.path("M4 -86C24 -72 58 -70 78 -78C86 -62 86 -50 82 -44C60 -34 28 -38 6 -58Z", art.lin(f"#6a9aff 0,#2a52b8 .4,{NAVY} .75,#0c1c54 1"), **inked(3))
    for colour, width in (INK, 7), (BRAID, 3.8):
        line(art, "M8 -60C30 -42 60 -38 82 -46", colour, width)
    for x, y in (34, -60), (56, -57):
        ball(art, x, y, 4.6, BRAID, 1.7)
    art.path("M62 -40L56 -20L64 -24L71 -18L73 -41Z", art.lin("#ff8a94 0,#e82c44 .5,#8a0c2c 1"), **inked(2.2))
    art.circle(65, -14, 11.5, art.lin(METAL), **inked(2.4))
    line(art, "M65 -18V-10M63 -16L65 -18", "#8a4a10", 2.4)


def epaulette(art):
    """At the shoulder of his wing."""
    art.path("M-16 -5L-20 5C-11 15 9 16 18 7L20 -4Z", art.lin("#ffe28a 0,#f39a1c .7,#a8500f 1"), **inked(2.4))  # its fringe
    line(art, "M-11 2L-13 9M-5 4L-7 12M2 5L0 13M9 4L8 12M15 1L14 8", "#8f4a12", 1.8)
    art.path("M-12 -19C0 -25 18 -17 20 -3C12 7 -6 7 -16 -3C-18 -9 -16 -15 -12 -19Z", art.lin(METAL), **inked(2.4))


def water(art):
    """It laps at his breast."""
    crest = "M-112 8C-98 -2 -84 -4 -68 3C-54 10 -40 10 -26 3C-12 -4 4 -3 18 4C32 11 48 9 62 2C76 -5 98 -4 112 8"
    art.path(crest + "C96 28 60 36 0 36S-96 28 -112 8Z", art.lin("#a8f2ff 0,#4ac8f8/.95 .35,#2aa4ec/0 1"))
    line(art, crest, "#ffffff", 3.4)
    line(art, "M-72 15Q-58 9 -44 15M10 19Q26 12 42 18M-22 23Q-12 19 -2 23", "#ffffff", 3, opacity=".7")


CAPTAIN = Puppet(
    "Captain",
    [
        Part("body", (-100, -100, 100, 30), BIG.body, None, (0, 0), (0, 6)),
        Part("coat", (-10, -98, 96, 4), coat, "body"),
        Part("head", (-60, -60, 60, 60), BIG.head, "body", (32, -122), (-6, 44), lag=2),
        Part("beak", (-26, -14, 42, 26), BIG.beak, "head", (44, 20), (-14, -4)),
        Part("bill", (-30, -30, 56, 16), BIG.bill, "head", (44, 14)),
        Part("eyes", (-32, -28, 48, 28), BIG.eyes, "head", (13, -7)),
        Part("brows", (-32, -18, 46, 8), brows, "head", (12, -25), rest=HIDDEN),
        Part("cap", (-84, -72, 88, 34), BIG.cap, "head", (-7, -44), (-4, 6), lag=1, rest=TILTED),
        Part("wing", (-84, -34, 28, 44), BIG.wing, "body", (-12, -48), (6, -2)),
        Part("epaulette", (-26, -32, 28, 22), epaulette, "body", (-12, -48)),
        Part("water", (-118, -12, 118, 38), water),
    ],
)

AFLOAT = {
    "body": lambda t: Pose(y=3 * math.sin(math.tau * t), turn=2.2 * math.sin(math.tau * t + 1)),
    "water": lambda t: Pose(x=4 * math.sin(math.tau * t + 2), wide=0.94, high=1 + 0.08 * math.sin(2 * math.tau * t)),
}
CALL = Act(  # he calls, and waves
    96,
    AFLOAT
    | {
        "body": Keys({0: Pose(), 8: Pose(high=0.93, wide=1.04), 17: (Pose(y=-20, turn=-7, high=1.04), ease_out), 26: (Pose(high=0.94, wide=1.04), ease_in), 36: Pose(), 60: Pose(y=2), 95: Pose()}),
        "head": Keys({0: Pose(), 10: Pose(turn=6), 18: Pose(turn=-9), 28: Pose(turn=4), 44: Pose(turn=-5), 66: Pose(turn=-5), 80: Pose(turn=3), 95: Pose()}),
        "beak": lambda t: Pose(turn=24 * (hump(t, 0.08, 0.24) + hump(t, 0.26, 0.4) + 0.8 * hump(t, 0.5, 0.72))),
        "wing": Keys({0: Pose(), 8: Pose(turn=-14), 15: (Pose(turn=74), ease_out), 20: Pose(turn=40), 25: Pose(turn=78), 31: Pose(turn=44), 38: Pose(turn=80), 45: Pose(turn=46), 52: Pose(turn=84), 59: Pose(turn=48), 66: Pose(turn=80), 82: Pose(turn=-6), 95: Pose()}),
        "cap": Keys({0: TILTED, 16: TILTED, 22: (Pose(y=-17, turn=-18), ease_out), 29: (TILTED, ease_in), 95: TILTED}),
        "eyes": blink(0.9, 0.07),
    },
)
CONSOLE = Act(  # better luck next time
    96,
    AFLOAT
    | {
        "head": Keys({0: Pose(turn=8, y=3), 26: Pose(turn=15, y=7), 40: Pose(turn=11, y=6), 48: Pose(turn=16, y=7), 66: Pose(turn=11, y=5), 95: Pose(turn=8, y=3)}),
        "cap": Pose(turn=-15, y=-4),
        "brows": Keys({0: Pose(), 26: Pose(y=-1.6), 66: Pose(y=1), 95: Pose()}),
        "eyes": lambda t: Pose(y=3, high=0.84 - 0.74 * hump(t, 0.5, 0.58)),
        "wing": Keys({0: Pose(turn=-12), 30: Pose(turn=-18), 60: Pose(turn=-10), 95: Pose(turn=-12)}),
        "beak": Pose(y=-9, high=0.6),
    },
)


# Those in the race. They are shown small and five at a time, and have few parts.


def small(draw, *more):
    def drawn(art):
        with art.at(0, 0, SMALL):
            for each in (draw, *more):
                each(art)

    return drawn


def placed(x, y, draw, turn=0):
    def drawn(art):
        with art.at(x, y, 1, turn):
            draw(art)

    return drawn


def lapping(art):
    """What is under water, and the line of foam around it."""
    art.path("M-27 1C-19 -2 -11 1.5 -3 2S14 -1 26 0C30 6 14 11 0 11S-31 8 -27 1Z", "#3ab4f0", opacity=".62")
    line(art, "M-27 1C-19 -2 -11 1.5 -3 2S14 -1 26 0", "#ffffff", 1.8, opacity=".95")
    line(art, "M-20 9Q0 15 22 7", "#ffffff", 1.3, opacity=".6")


def halo(art):
    """Gold on the water around the player's own."""
    art.glow(3, 3, 46, "#fff08a", 0.95, 18)
    art.ellipse(3, 4, 34, 11, stroke=BRAID, stroke_width="2.8")
    art.ellipse(3, 4, 34, 11, stroke="#fffbe0", stroke_width="1.1")


def racer(number, is_picked=False):
    """With the captain's cap, if the player has picked it."""
    duck = Rubber(number, 2)
    top = [duck.tuft] * (not is_picked)
    name = f"Duck{number}"
    parts = [
        Part("halo", (-52, -20, 54, 24), halo, at=AMIDSHIPS),
        Part("body", (-28, -28, 28, 9), small(duck.body), None, AMIDSHIPS, (0, 2)),
        Part("head", (-18, -24, 31, 17), small(*top, duck.head, placed(44, 20, duck.beak), placed(44, 14, duck.bill)), "body", (8.6, -33), (-1.6, 12), lag=2),
        Part("eyes", (-10, -9, 14, 9), small(duck.eyes), "head", (3.4, -2)),
        Part("cap", (-24, -21, 25, 10), small(duck.cap), "head", (-2, -12), (-1, 1.6), lag=1, rest=TILTED),
        Part("wing", (-23, -10, 9, 13), small(duck.wing), "body", (-3.2, -13), (1.6, -0.5)),
        Part("water", (-32, -6, 32, 13), lapping, at=AMIDSHIPS),
    ]
    return Puppet(name, [part for part in parts if is_picked or part.name not in ("halo", "cap")])


SWIM = {
    "body": lambda t: Pose(y=1.4 * math.sin(math.tau * t), turn=4 * math.sin(math.tau * t + 1)),
    "head": lambda t: Pose(turn=-4 * math.sin(math.tau * t + 0.6)),
    "wing": lambda t: Pose(turn=9 * math.sin(2 * math.tau * t)),
    "eyes": blink(0.6, 0.12),
    "water": lambda t: Pose(x=0.8 * math.sin(math.tau * t), high=1 + 0.1 * math.sin(2 * math.tau * t)),
}
BOUNCE = {
    "body": Keys({0: Pose(), 5: Pose(high=0.84, wide=1.08), 12: (Pose(y=-17, turn=-12, high=1.06), ease_out), 20: (Pose(high=0.9, wide=1.06), ease_in), 29: Pose()}),
    "head": Keys({0: Pose(), 12: Pose(turn=-10), 20: Pose(turn=6), 29: Pose()}),
    "wing": lambda t: Pose(turn=70 * abs(math.sin(3 * math.pi * t))),
    "water": Keys({0: Pose(), 5: Pose(wide=1.1), 12: Pose(wide=0.7, alpha=0.5), 20: (Pose(wide=1.2), ease_in), 29: Pose()}),
}
SHINE = {"halo": lambda t: Pose(wide=1 + 0.06 * math.sin(math.tau * t), high=1 + 0.06 * math.sin(math.tau * t), alpha=0.85 + 0.15 * math.sin(math.tau * t))}
HOP = {"cap": Keys({0: TILTED, 12: Pose(y=-2.4, turn=-9), 16: (Pose(y=-7, turn=-17), ease_out), 22: (TILTED, ease_in), 29: TILTED})}
