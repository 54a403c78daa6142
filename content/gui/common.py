"""The pieces that screens are put together from: surfaces to stretch, money, light."""

import math

from builder.atlas import Animation, Layer
from builder.sheet import Picture
from kit import Art
from kit.palette import GOLD_SOFT, INK

ATLAS = "gui"
AT_HAND = True

CARD = "#9a55e0 0,#5a259c .5,#2d0f5c 1"


def surface(name, width, height, draw):
    """A picture that gets stretched."""
    art = Art(width, height)
    draw(art)
    return Picture(name, art, trim=False)


def surfaces():
    """Nine-slices: the card stretches from corners of 25 layout units, the well from half its height."""
    card, well = Art(128, 132), Art(64, 64)
    card.panel(12, 6, 104, 104, 26, 5, CARD, quilt=False, metal=GOLD_SOFT)
    well.well(1, 1, 62, 62, 20)
    yield Picture("common.Card", card, trim=False)
    yield Picture("common.Well", well, trim=False)


def arrow():
    """Of a drop-down list."""
    art = Art(40, 42)
    art.round(20, 19, 18, "plum")
    with art.at(20, 20.5, 1, 180):
        art.glyph("up", 0, 0, 20)
    yield Picture("scrollbars.ArrowButtonDown", art, trim=False)


def money():
    """Placed by their middle."""
    middle = dict(origin=(40, 40))
    for name, draw in {
        "common.Coin": lambda art: art.coin(40, 40, 34),
        "common.Star": lambda art: art.icon("star", 40, 40, 76),
        "common.Crown": lambda art: art.crown(40, 42, 72),
        "panels.hud.key": lambda art: art.icon("key", 40, 40, 76),
        "shop.Coin": lambda art: art.coin(40, 40, 34),
        "shop.Gem": lambda art: art.chip(40, 40, 34),
    }.items():
        art = Art(80, 80)
        draw(art)
        yield Picture(name, art, **middle)


def light():
    """Placed by their middle. Glow and rays are white: the program tints them, on velvet orange or pink."""
    glow, rays, twinkle = Art(200, 200), Art(512, 512), Art(64, 64)
    glow.glow(100, 100, 100, "#fff", 1)
    rays.rays(256, 256, 256, 20, "#fff", 0.9)
    twinkle.twinkle(32, 32, 30)
    for name, art in {"Glow": glow, "Rays": rays, "Twinkle": twinkle}.items():
        yield Picture(f"common.{name}", art, origin=(art.w / 2, art.h / 2))
    ring = Art(96, 96)
    for i in range(10):
        turn = 2 * math.pi * i / 10
        x, y, part = 48 + 36 * math.sin(turn), 48 - 36 * math.cos(turn), (i + 1) / 10
        ring.circle(round(x, 1), round(y + 1, 1), round(3 + 5.5 * part, 1), INK, opacity=f"{0.2 + 0.5 * part:.1f}")
        pearl = ring.rad("#fff 0,#ffeebc .35,#f5a93a .8,#a8560f 1", 0.5, 0.5, 0.55, 0.38, 0.3)
        ring.circle(round(x, 1), round(y, 1), round(2.4 + 5.2 * part, 1), pearl, opacity=f"{0.25 + 0.75 * part:.2f}")
    yield Picture("common.SpinnerRing", ring, origin=(48, 48))


def pictures():
    for group in surfaces, arrow, money, light:
        yield from group()


def turned(degrees):
    """The transform of a layer that turns about its origin."""
    sine, cosine = math.sin(math.radians(degrees)), math.cos(math.radians(degrees))
    return cosine, sine, -sine, cosine, 0, 0


ANIMATIONS = [
    Animation(
        "common.Spinner",
        30,
        30,
        [
            Layer("common.Crown", [(n, (0.5, 0, 0, 0.5, 0, 0), None) for n in range(30)]),
            Layer("common.SpinnerRing", [(n, turned(12 * n), None) for n in range(30)]),
        ],
    )
]
