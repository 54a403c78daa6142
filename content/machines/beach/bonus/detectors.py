"""The three metal detectors."""

import random

from kit.palette import INK, mix
from machines.beach.bonus.heaps import Lump, inked_lumps
from machines.parts.paint import inked, line, shaded

COLOURS = "#ff4a5e", "#ffb41e", "#8a5af0"
SCREEN = "#e4ffa0 0,#58d048 .6,#1a8a3a 1"


def detector(art, colour):
    """Its coil lies around 0, 0, and its handle is up to the right."""
    art.ellipse(0, 0, 31, 12, stroke=INK, stroke_width="13")
    art.ellipse(0, 0, 31, 12, stroke=art.lin(f"{mix(colour, '#ffffff', 0.7)} 0,{colour} .4,{colour} .7,{mix(colour, '#50083c', 0.5)} 1"), stroke_width="8.4")
    art.path("M-27 -5Q0 -17 27 -5", stroke="#ffffff", stroke_width="2", stroke_linecap="round", opacity=".75")
    line(art, "M-27 1H27", INK, 8)
    line(art, "M-27 1H27", "#5a6a90", 4)
    rod = "M0 -1L10 -26 34 -92"
    line(art, rod, INK, 9.4)
    line(art, rod, "#b8c8dc", 5.6)
    line(art, "M-1 -3L8.6 -27 32.4 -92", "#ffffff", 1.8)
    for x, y in (7, -18), (10, -26):  # the cable's clips
        line(art, f"M{x - 5} {y - 1.6:.1f}L{x + 5} {y + 1.6:.1f}", INK, 5)
    with art.at(27, -74, 1, 20):
        art.rr(-14, -17, 28, 34, 8, shaded(art, colour), **inked(2.4))
        art.rr(-9, -12, 18, 13, 3, art.lin(SCREEN), **inked(1.6))
        line(art, "M-6 -4l3 -4 3 3 4 -5", "#0c5a28", 1.6)
        for x, light in (-5, "#ffffff"), (5, "#ffe04a"):
            art.circle(x, 8, 3.2, light, **inked(1.3))
    line(art, "M34 -93Q38 -106 26 -108", INK, 13)
    line(art, "M34 -93Q38 -106 26 -108", "#3a4672", 8.6)
    line(art, "M33 -99Q33 -105 27 -106", "#8a9ccc", 2)
    line(art, "M36 -92L47 -112", INK, 9)
    line(art, "M36 -92L47 -112", "#b8c8dc", 5.2)
    art.path("M35 -118Q49 -104 62 -112L57 -101Q45 -97 34 -108Z", shaded(art, colour), **inked(2.4))


def waiting(art, x, colour):
    """In its box on the card, which the program writes a number on."""
    with art.at(x, 0):
        art.well(-65, -65, 130, 130, 24, "#2aa8dc 0,#8ae8f0 .5,#f4fff0 .62")
        with art.clip('<rect x="-62" y="-62" width="124" height="124" rx="21"/>'):
            ground = "M-70 20Q-40 12 -8 20T70 16V70H-70Z"
            art.path(ground, "#ffffff", opacity=".9", transform="translate(0 -4)")
            art.path(ground, art.lin("#fff0b8 0,#f4c47a .45,#d08a4c 1"), stroke="#94502c", stroke_width="1.2")
            inked_lumps(art, [Lump(34, 34, 26, 26), Lump(50, 42, 22, 16)], random.Random(2))
            art.ellipse(-14, 46, 42, 12, art.rad("#7a3c28/.7 0,#7a3c28/.5 .6,#7a3c28/0 1"))
        art.inner_shadow(-63, -63, 126, 126, 22, 6, 0.4)
        with art.at(-15, 36, 0.8):
            detector(art, colour)


def boxes(art):
    for x, colour in zip((-145, 0, 145), COLOURS):
        waiting(art, x, colour)


def beep(art):
    """What it hears."""
    art.ellipse(0, 0, 30, 12, stroke="#fffbe0", stroke_width="3.4")
    art.ellipse(0, 0, 30, 12, stroke="#7affc0", stroke_width="7", opacity=".45")
