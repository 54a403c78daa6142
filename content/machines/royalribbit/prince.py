"""Who the frog was, in the measures of the kit's queens."""

import math

from kit.palette import GOLD, INK, mix
from machines.parts import men
from machines.parts.men import Man
from machines.parts.paint import ball, inked, line

BLUE, RUBY = "#2a5cd8", "#d42a5f"
PRINCE = Man("#f6cba4", hair="#8a4e24", iris="#2f9c54", brow=5)


def doublet(art):
    """With epaulettes, under a cape."""
    hi, lo = mix(BLUE, "#ffffff", 0.4), mix(BLUE, "#14042c", 0.6)
    art.mirrored("M0 86C-100 82 -154 112 -162 240H0Z", art.lin(f"#ff7a9c 0,{RUBY} .35,#6a0830 1"), **inked(4))
    art.path("M-36 62L-38 98L0 140L38 98L36 62Z", men.throat(art, PRINCE), **inked(4))
    art.path("M-40 92C-68 96 -100 104 -114 122C-126 144 -128 190 -126 240H126C128 190 126 144 114 122C100 104 68 96 40 92L0 132Z", art.lin(f"{hi} 0,{BLUE} .4,{lo} 1"), **inked(4))
    art.mirrored("M-84 156C-88 180 -88 210 -84 240", "none", stroke=lo, stroke_width="4", stroke_linecap="round", opacity=".7")
    art.path("M-15 124H15V240H-15Z", art.lin(GOLD), **inked(3))
    for y in 142, 172, 202:
        for colour, width in (INK, 12), ("#ffd35c", 7):
            line(art, f"M-66 {y - 6}Q-38 {y + 4} 0 {y}Q38 {y + 4} 66 {y - 6}", colour, width)
        ball(art, 0, y, 9, RUBY, 2.6)
    art.mirrored("M-36 70C-56 74 -62 86 -60 100L-14 136L0 118C-18 108 -32 92 -36 70Z", art.lin(f"{hi} 0,{BLUE} .6,{lo} 1"), **inked(4))
    art.mirrored("M-38 76C-32 96 -18 110 -2 120", "none", stroke="#ffd35c", stroke_width="6", stroke_linecap="round")
    for side in -1, 1:
        with art.at(side * 98, 122, 0.86, side * 16):
            for x in range(-34, 40, 11):
                line(art, f"M{x} 8V36", INK, 11)
                line(art, f"M{x} 8V36", "#ffc342", 6)
            art.path("M-44 12C-44 -18 -22 -26 0 -26S44 -18 44 12Q0 24 -44 12Z", art.lin(GOLD), **inked(4))


def bust(art, t=0):
    """In a win he leans his head, and winks."""
    doublet(art)
    with art.at(0, 70, 1, -3 + 8 * math.sin(math.tau * t)), art.at(0, -70):
        men.head(art, PRINCE)
        men.eye(art, PRINCE, -1)
        winks = 0.3 < t < 0.62
        men.wink(art, PRINCE) if winks else men.eye(art, PRINCE, 1)
        art.crown(4, -119, 138, RUBY, turn=6)
