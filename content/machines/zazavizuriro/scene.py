"""A canyon with its saloon: at high sun, and under the stars for the free spins."""

import random

from kit.palette import INK, mix
from machines.parts import drift
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, plain, sky, stars, vignette

DRIFT = drift.hovering(drift.spark, "#ffe0a0")


def noon(art):
    sky(art, "#1890b0 0,#58d0d0 .3,#ffe8a0 .55,#ffb060 .68")
    art.rays(-410, -170, 330, 16, "#fffbe0", 0.45)
    art.glow(-410, -170, 150, "#fffbe0", 0.95)
    art.circle(-410, -170, 32, art.lin("#fffdf0 0,#ffe070 1"))
    clouds(art, "#ffffff 0,#ffe0c8 1")
    canyon(art, plain)
    art.icon("eagle", 412, -190, 46, outline=0)


def starlight(art):
    sky(art, "#080828 0,#281860 .35,#c04868 .62,#ff9048 .7")
    stars(art, 220, 340)
    art.icon("full-moon", -410, -210, 84, outline=0)
    clouds(art, "#684898/.8 0,#e07878/.8 1")
    canyon(art, lambda colour: mix(colour, "#281048", 0.55))


def clouds(art, colours):
    for x, y, size in (-462, -112, 1), (440, -132, 0.9), (545, -215, 0.7), (-560, -220, 0.6):
        with art.at(x, y, size):
            art.path(
                "M-70 0a14 14 0 0 1 16 -18a24 24 0 0 1 42 -14a20 20 0 0 1 36 8a17 17 0 0 1 28 10a10 10 0 0 1 16 14Z",
                art.lin(colours),
            )


def ground(art, lit):
    """Sand, with stones and tufts that grow as they come nearer."""
    art.rr(LEFT, 68, RIGHT - LEFT, BOTTOM - 68, 0, art.lin(f"{lit('#f0b868')} 0,{lit('#a85828')} 1"))
    chance = random.Random(5)
    for y in range(78, BOTTOM, 3):
        with art.at(round(chance.uniform(LEFT, RIGHT)), y, (y - 30) / 130):
            art.ellipse(4, 1, 22, 3, INK, opacity=".18")
            if y % 2:
                art.path("M-13 0l4 -10 11 -3 10 6 2 7Z", art.lin(f"{lit('#f0a878')} 0,{lit('#8a4024')} 1"), stroke=INK)
            else:
                art.path(
                    "M-3 0l-9 -13M-1 0l-3 -19M1 0l5 -17M3 0l10 -10",
                    stroke=lit("#6a9030"),
                    stroke_width="2.6",
                    stroke_linecap="round",
                )


def fence(art, lit):
    wood = dict(fill=art.lin(f"{lit('#d89858')} 0,{lit('#6a3818')} 1"), stroke=INK, stroke_width="1.6")
    for x in range(LEFT + 20, -320, 62):
        art.rr(x, 98, 11, 62, 3, **wood)
    for y in 108, 132:
        art.rr(LEFT, y, 280, 9, 2, **wood)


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
    ground(art, lit)
    with art.at(424, 146, 0.8):
        house(art, 0, 0, lit)
    for x, y, size in (-440, 56, 170), (-560, 80, 110), (560, 110, 120):
        art.icon("cactus", x, y, size)
    fence(art, lit)
    art.icon("wheel", 378, 140, 46)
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
        art.path(f"M{x + dx + 14} {y - 140}v36m-14 -20h28", stroke=lit("#6a3818"), stroke_width="2")
    art.rr(x - 26, y - 74, 52, 74, 2, art.lin("#ffd070 0,#8a3810 1"), stroke=INK, stroke_width="2")
    art.path(f"M{x - 26} {y - 50}q26 -12 26 -2t26 2v34h-52Z M{x} {y - 52}v36", lit(paint), stroke=INK, stroke_width="1.6")
    for dx in -94, -50, 43, 87:
        art.rr(x + dx, y - 84, 7, 84, 1, lit("#d89858"), stroke=INK, stroke_width="1.4")
    for stripe in range(10):
        cloth = lit("#fff2cb" if stripe % 2 else "#d82838")
        art.path(f"M{x - 100 + 20 * stripe} {y - 98}h20v14a10 8 0 0 1 -20 0Z", cloth, stroke=INK, stroke_width="1.4")
