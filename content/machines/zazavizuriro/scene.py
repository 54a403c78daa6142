"""A canyon with its saloon: at high sun, and under the stars for the free spins."""

import random

from kit.palette import INK, mix
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, sky, stars, vignette


def noon(art):
    sky(art, "#1890b0 0,#58d0d0 .3,#ffe8a0 .55,#ffb060 .68")
    art.glow(-410, -200, 190, "#fffbe0", 0.95)
    canyon(art, lambda colour: colour)
    art.icon("eagle", 420, -230, 46, outline=0)


def starlight(art):
    sky(art, "#080828 0,#281860 .35,#c04868 .62,#ff9048 .7")
    stars(art, 220, 340)
    art.icon("full-moon", -410, -210, 84, outline=0)
    canyon(art, lambda colour: mix(colour, "#281048", 0.55))


def mesas(art, lit, gap=0):
    """Two ranges. They leave `gap` free on both sides of the middle."""
    chance = random.Random(2)
    for foot, height, colour in (70, 190, "#e8a080"), (100, 130, "#d06838"):
        for x in range(LEFT - 40 + foot % 60, RIGHT, 190):
            top, width = foot - height * chance.uniform(0.6, 1.1), chance.uniform(50, 90)
            if -gap - width < x < gap and gap:
                continue
            art.path(
                f"M{x - 60} {foot}l52 -46 6 {top - foot + 46:.0f}h{width:.0f}l8 {foot - top - 50:.0f} 56 50Z",
                art.lin(f"{lit(colour)} 0,{lit(mix(colour, '#6a2414', 0.5))} 1", 1, 0.3),
            )
            art.path(
                f"M{x} {top + 14:.0f}h{width - 4:.0f}m0 20h{-width * 0.6:.0f}",
                stroke=lit("#ffd0a0"),
                stroke_width="3",
                opacity=".5",
            )


def canyon(art, lit):
    mesas(art, lit)
    art.rr(LEFT, 68, RIGHT - LEFT, BOTTOM - 68, 0, art.lin(f"{lit('#f0b868')} 0,{lit('#a85828')} 1"))
    house(art, 462, 150, lit)
    for x, y, size in (-460, 70, 190), (-560, 120, 130), (-380, 146, 76), (570, 160, 100):
        art.icon("cactus", x, y, size)
    art.icon("wheel", 378, 152, 56)
    vignette(art, "#2a0c04")


def house(art, x, y, lit, name="SALOON", paint="#20a8a8"):
    art.path(
        f"M{x - 92} {y}v-190h46v-26h92v26h46v190Z",
        art.lin(f"{lit('#b87840')} 0,{lit('#6a3818')} 1"),
        stroke=INK,
        stroke_width="2",
    )
    art.path("".join(f"M{x - 92} {y - 14 * plank}h184" for plank in range(1, 14)), stroke=INK, opacity=".3")
    art.rr(x - 62, y - 186, 124, 32, 4, lit(paint), stroke=INK, stroke_width="2")
    art.text(x, y - 170, name, 23, "title", fit=110)
    for dx in -62, -14, 34:
        art.rr(x + dx, y - 140, 28, 36, 2, art.lin("#fff0b0 0,#ffa840 1"), stroke=INK, stroke_width="2")
    art.rr(x - 26, y - 74, 52, 74, 2, art.lin("#ffd070 0,#8a3810 1"), stroke=INK, stroke_width="2")
    art.path(
        f"M{x - 26} {y - 50}q26 -12 26 -2t26 2v34h-52Z M{x} {y - 52}v36", lit(paint), stroke=INK, stroke_width="1.6"
    )
    art.rr(x - 102, y - 94, 204, 12, 2, lit("#7a4420"), stroke=INK, stroke_width="2")
