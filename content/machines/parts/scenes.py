"""What the scenes of all machines are made of."""

import random

from kit.palette import INK
from machines.parts.stage import WORLD

LEFT, TOP, RIGHT, BOTTOM = WORLD


def plain(colour):
    """By day. A scene's parts take such a function, which gives each of their colours in the scene's own light."""
    return colour


def sky(art, colours):
    art.rr(LEFT, TOP, RIGHT - LEFT, BOTTOM - TOP, 0, art.lin(colours))


def stars(art, count=130, depth=300):
    """They thin out towards the horizon."""
    chance = random.Random(8)
    for _ in range(count):
        place = round(chance.uniform(LEFT, RIGHT)), round(TOP + chance.random() ** 1.5 * depth)
        art.circle(*place, round(chance.uniform(0.5, 1.4), 1), "#fff", opacity=round(chance.uniform(0.3, 0.9), 2))


def vignette(art, colour="#1a021c"):
    art.rr(
        LEFT,
        TOP,
        RIGHT - LEFT,
        BOTTOM - TOP,
        0,
        art.rad(f"{colour}/0 0,{colour}/0 .62,{colour}/.55 1", 0.5, 0.48, 0.72),
    )


def standing(art, x, y, size, puppet, act, frame=0, shadow=40):
    """Someone beside the reels. His shadow, half as wide as told, stays under him: what is wider is made smaller first."""
    art.ellipse(x, y + 2, shadow, shadow * 0.16, INK, opacity=".4")
    with art.at(x, y, size):
        puppet.draw(art, act, frame, without=("ground",))
