"""The tooltip and the scroll bar. Measured in layout units, since the program slices and places them by numbers."""

from builder.drawing import Drawing
from kit import Art
from kit.palette import CREAM, GOLD, GOLD_SOFT, INK, KINDS

BUBBLE = "#4a1450"  # flat, so that the arrow joins it on any side
BUBBLE_EDGE = "#f7b53a"


def bubble():
    """Its right slice is only 5 wide, and so are its corners."""
    art = Art(48, 44)
    art.rr(0, 0, 48, 44, 5, INK)
    art.rr(1.6, 1.6, 44.8, 40.8, 3.6, BUBBLE, stroke=BUBBLE_EDGE, stroke_width="1.6")
    return art


def bubble_arrow():
    """Points up. Its foot covers the bubble's edge."""
    art = Art(24, 16)
    art.path("M1.5 10.4L12 .9 22.5 10.4Z", INK, stroke=INK, stroke_width="1.6", stroke_linejoin="round")
    art.path("M2 11.6L12 2.4 22 11.6V15H2Z", BUBBLE)
    art.path("M1 11.6H2.4L12 2.6 21.6 11.6H23", stroke=BUBBLE_EDGE, stroke_width="1.6", stroke_linejoin="round")
    return art


def track():
    art = Art(26, 40)
    art.rr(0.6, 0.6, 24.8, 38.8, 8, art.lin("#1f0722 0,#431043 1", 1, 0), stroke="#b5651b", stroke_width="1.2")
    return art


def scrubber():
    art = Art(22, 40)
    art.rr(1, 0.6, 20, 38.8, 8, art.lin(GOLD_SOFT), stroke=INK, stroke_width="1.2")
    art.rr(3.2, 2.8, 15.6, 34.4, 6, art.lin("#e6b5ff 0,#a860ee .3,#6a2cc4 1", 1, 0), stroke=INK, stroke_width=".7")
    return art


def grip():
    art = Art(10, 12)
    for y in 1, 5, 9:
        art.rr(0.5, y + 0.8, 9, 1.8, 0.9, KINDS["purple"][3])
        art.rr(0.5, y, 9, 1.8, 0.9, CREAM)
    return art


def arrow(kind, sunk=0):
    """Lit from the side like the scrubber, since the lower one is this one upside down."""
    high, upper, lower, _, ink = KINDS[kind]
    art = Art(22, 20)
    art.rr(1, 0.6, 20, 18.8, 6, art.lin(GOLD, 1, 0), stroke=INK, stroke_width="1.2")
    art.rr(2.8, 2.4, 16.4, 15.2, 4.4, art.lin(f"{high} 0,{upper} .3,{lower} 1", 1, 0))
    art.path(f"M11 {6.4 - sunk}l4.4 6h-8.8Z", CREAM, stroke=ink, stroke_width="1", stroke_linejoin="round")
    return art


def drawings():
    states = {"up": arrow("plum"), "over": arrow("purple"), "down": arrow("gold", 0.8), "disabled": arrow("off")}
    yield Drawing("MouseTipA.bg", bubble(), scale=1)
    yield Drawing("MouseTipA.arrow", bubble_arrow(), (12, 0), scale=1)
    yield Drawing("ScrollerA.scrollBarArrow", states, scale=1)
    yield Drawing("ScrollerA.scrollBarBg", track(), scale=1)
    yield Drawing("ScrollerA.scrollBarScroller", scrubber(), scale=1)
    yield Drawing("ScrollerA.scrollGrabber", grip(), scale=1)
