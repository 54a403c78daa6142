"""What all of the show is painted with. Places count from the upper left of the ring, as the stages' do."""

import math

from builder.atlas import Animation, Layer
from kit.palette import GOLD, INK, mix
from machines.parts.stage import moved

MIDDLE = 375, 333  # of the screen
WORLD = -285, -62, 1035, 728  # all that a screen can show
PINK, CREAM, MINT, LEMON, LILAC, RED, SKY = "#ff5c9c", "#fff6e6", "#48d4c0", "#ffd24a", "#a068f0", "#ee2f55", "#48a8f8"
SWEETS = PINK, LEMON, MINT, LILAC, SKY
FPS = 30


def inked(width=2):
    return dict(stroke=INK, stroke_width=width, stroke_linejoin="round")


def shaded(art, colour):
    """Lit from above."""
    return art.lin(f"{mix(colour, '#ffffff', 0.5)} 0,{colour} .45,{mix(colour, '#500838', 0.4)} 1")


def rounded(art, colour):
    """An upright cylinder."""
    dark = mix(colour, "#500838", 0.42)
    return art.lin(f"{mix(colour, dark, 0.5)} 0,{mix(colour, '#ffffff', 0.42)} .3,{colour} .58,{dark} 1", 1, 0)


def ball(art, x, y, r, colour, outline=1.6):
    fill = art.rad(f"{mix(colour, '#ffffff', 0.75)} 0,{colour} .45,{mix(colour, '#500838', 0.5)} 1", 0.38, 0.3, 0.75)
    art.circle(x, y, r, fill, **inked(outline))


def line(art, d, colour=INK, width=2.5, **attr):
    art.path(d, stroke=colour, stroke_width=width, stroke_linecap="round", stroke_linejoin="round", **attr)


def cord(art, d, colour, width):
    line(art, d, INK, width + 3.4)
    line(art, d, colour, width)


def star(art, x, y, r, fill=None, outline=1.4, turn=0):
    corners = ((r * (0.48 if i % 2 else 1), math.radians(36 * i + turn)) for i in range(10))
    points = " ".join(f"{x + far * math.sin(angle):.1f} {y - far * math.cos(angle):.1f}" for far, angle in corners)
    art.path(f"M{points}Z", fill or shaded(art, LEMON), **inked(outline))


def patterned(art, shape, base, pattern, shade="#500838/.3 0,#fff/.22 .3,#fff/0 .55,#500838/.45 1"):
    """A rounded thing in a cloth that pattern() paints."""
    art.path(shape, base)
    with art.clip(f'<path d="{shape}"/>'):
        pattern()
    art.path(shape, art.lin(shade, 1, 0), **inked())


def socket(art, x, y):
    art.circle(x, y, 4, art.rad("#ffe0b0 0,#e08a3a .7,#8a3a12 1", 0.5, 0.35), stroke="#5c1a10", stroke_width=".8")


def lamp(art):
    art.glow(0, 0, 14, "#ffe9a0", 0.9)
    art.circle(0, 0, 4.2, art.rad("#fff 0,#fff6c8 .6,#ffc84a 1", 0.5, 0.35))


def lit(art, x, y):
    with art.at(x, y):
        lamp(art)


def chase(places, length, phases=3, laps=1):
    """The layers of lamps that light one after the other."""
    for number, (x, y) in enumerate(places):
        shine = (math.cos(math.tau * (laps * frame / length - number / phases)) for frame in range(length))
        yield Layer("Lamp", [(frame, moved(x, y), round(now, 2)) for frame, now in enumerate(shine) if now > 0.05])


def lamps(name, places, length=30, phases=3):
    return Animation(name, FPS, length, list(chase(places, length, phases)))


def turned(x, y, degrees, wide=1, high=1):
    """The matrix of a layer."""
    cos, sin = math.cos(math.radians(degrees)), math.sin(math.radians(degrees))
    return cos * wide, sin * wide, -sin * high, cos * high, x, y


def gilded(art, x, y, w, h, r):
    art.rr(x, y, w, h, r, art.lin(GOLD), **inked(1.5))
