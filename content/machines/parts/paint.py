"""What figures and their things are painted with."""

import math

from kit.palette import GOLD, INK, mix

LEMON = "#ffd24a"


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


def turned(x, y, degrees, wide=1, high=1):
    """The matrix of a layer."""
    cos, sin = math.cos(math.radians(degrees)), math.sin(math.radians(degrees))
    return cos * wide, sin * wide, -sin * high, cos * high, x, y


def gilded(art, x, y, w, h, r):
    art.rr(x, y, w, h, r, art.lin(GOLD), **inked(1.5))
