"""What lies in the sand, and the holes that it leaves. A treasure stands on 0, 0."""

import math
import random

from kit.palette import GOLD, INK
from machines.beach.bonus.heaps import Lump, inked_lumps
from machines.parts.paint import gilded, inked, line, shaded


def shell(art):
    """Open, with a pearl."""
    rim = [(41 * math.sin(math.radians(turn)), -8 - 50 * math.cos(math.radians(turn))) for turn in range(-78, 79, 26)]
    fan = "M0 -2L" + f"{rim[0][0]:.1f} {rim[0][1]:.1f}" + "".join(f"A10 10 0 0 1 {x:.1f} {y:.1f}" for x, y in rim[1:]) + "Z"
    art.path(fan, art.rad("#fff0ff 0,#f0b0ff .4,#b458ec .8,#7a2cc0 1", 0.5, 0.95, 0.98), **inked(2.6))
    for x, y in rim[1:-1]:
        line(art, f"M{x * 0.16:.1f} -10L{x * 0.9:.1f} {y + 4:.1f}", "#7a2cc0", 2.2, opacity=".8")
        line(art, f"M{x * 0.2 + 2.4:.1f} -14L{x * 0.86 + 2.6:.1f} {y + 6:.1f}", "#fff4ff", 1.6, opacity=".6")
    art.path("M-31 -36Q-22 -50 -8 -53", stroke="#ffffff", stroke_width="3.6", stroke_linecap="round", opacity=".8")
    art.path("M-36 -9Q0 -20 36 -9Q30 10 0 10T-36 -9Z", shaded(art, "#c878f4"), **inked(2.4))
    art.path("M-30 -8Q0 -16 30 -8Q16 -2 0 -2T-30 -8Z", "#5a1c8a")
    art.circle(0, -13, 10, art.rad("#ffffff 0,#fbf0ff .5,#b8a0e0 1", 0.38, 0.3, 0.75), **inked(1.8))


def pearls(art):
    """A string of them in a box of mother of pearl."""
    art.path("M-36 -12H36L30 10H-30Z", art.lin("#ffe0f0 0,#ff9ec8 .45,#b8407e 1"), **inked(2.4))
    art.ellipse(0, -12, 36, 10, "#7a1c54", **inked(2.2))
    string = [(-25, -17, 8), (-14, -23, 9), (24, -17, 8), (13, -23, 9), (0, -27, 10), (-9, -13, 9.4), (9, -13, 9.4), (27, -6, 7.6), (33, 3, 7), (29, 11, 6.4)]
    for x, y, r in string:
        art.circle(x, y, r, art.rad("#ffffff 0,#fdf2ff .5,#b8a0d8 1", 0.38, 0.3, 0.75), **inked(1.7))
        art.circle(x - r * 0.3, y - r * 0.35, r * 0.24, "#fff")
    gilded(art, -34, -3, 50, 6, 3)


def goblet(art):
    art.path("M-26 -62H26C26 -32 13 -22 6 -19V-2H-6V-19C-13 -22 -26 -32 -26 -62Z", art.lin(GOLD, 1, 0), **inked(2.4))
    art.ellipse(0, -62, 26, 6, art.lin("#a8500f 0,#6a1430 1"), **inked(2.2))
    for side in -1, 1:
        line(art, f"M{side * 25} -54Q{side * 43} -54 {side * 36} -40T{side * 17} -32", INK, 7.4)
        line(art, f"M{side * 25} -54Q{side * 43} -54 {side * 36} -40T{side * 17} -32", "#ffc342", 3.6)
    gilded(art, -23, -4, 46, 10, 4)
    gilded(art, -9, -20, 18, 7, 3)
    for x, y, colour in (-14, -46, "#e8255f"), (0, -43, "#2f8df0"), (14, -46, "#20c070"):
        art.gem(x, y, 7, colour)
    line(art, "M-19 -57V-48", "#ffffff", 3, opacity=".8")


def crown(art):
    art.crown(0, -28, 92)


def hoard(art):
    art.chest(0, -24, 84, "#1a9ab8", opened=True)


TREASURES = shell, pearls, goblet, crown, hoard


def treasure(art, kind):
    with art.clip('<path d="M-80 -110H80V0H46A46 14 0 0 0 -46 0H-80Z"/>'):  # light would be grey in the hole
        art.glow(0, -26, 68, "#fff2a8", 0.95)
        art.rays(0, -26, 66, 14, "#fffbe0", 0.75, 9 * kind)
    with art.clip('<path d="M-80 -110H80V12H-80Z"/>'):
        TREASURES[kind](art)
    for x, y, r in (-39, -50, 9), (40, -56, 12), (8, -74, 8):
        art.twinkle(x, y, r)


def hole(art):
    """What is left of a heap."""
    inked_lumps(art, [Lump(-40, 17, 22, 17), Lump(38, 17, 24, 19), Lump(2, 11, 30, 8)], random.Random(5))
    art.ellipse(0, 17, 46, 14, art.lin("#3a1024 0,#7a3a2c .6,#b8743c 1"), **inked(2.2))
    art.ellipse(0, 13, 37, 8, INK, opacity=".55")


def edge(art):
    """Its near edge, before the treasure."""
    inked_lumps(art, [Lump(-32, 27, 24, 12), Lump(34, 27, 22, 13), Lump(0, 31, 27, 12)], random.Random(8))
