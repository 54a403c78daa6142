"""Outer space above an icy moon, and inside a nebula for the free spins."""

import random

from kit.palette import INK, mix
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, TOP, sky, stars, vignette


def orbit(art):
    sky(art, "#02031c 0,#0a1458 .45,#1c48a8 .8")
    space(art, ("#2a60f0", "#20c8e8"), "#b8ecff")


def nebula(art):
    sky(art, "#14021c 0,#4a0c68 .45,#c03890 .8")
    space(art, ("#ff48b0", "#ffa040"), "#ffd0f0")


def space(art, clouds, ice):
    chance = random.Random(5)
    for i in range(16):
        art.glow(chance.uniform(LEFT, RIGHT), chance.uniform(TOP, 100), chance.uniform(120, 240), clouds[i % 2], 0.25)
    stars(art, 420, 620)
    for _ in range(22):
        art.twinkle(chance.uniform(LEFT, RIGHT), chance.uniform(TOP, 120), chance.uniform(4, 11))
    art.icon("ringed-planet", -430, -150, 150, outline=0)
    art.icon("flying-saucer", 440, -20, 70, turn=-14)
    art.icon("satellite", -440, 20, 56)
    with art.at(410, -190, 1, -38):
        art.path("M0 -17Q120 -30 300 0Q120 30 0 17Z", art.lin(f"#ffffff 0,{ice}/.6 .25,{clouds[1]}/0 1", 1, 0))
        art.circle(0, 0, 30, ice, filter=art.blur(12))
        art.circle(0, 0, 17, art.rad(f"#ffffff 0,{ice} 1"))
    art.ellipse(0, 520, 1010, 440, stroke=ice, stroke_width="26", opacity=".6", filter=art.blur(14))
    art.ellipse(0, 520, 1000, 432, art.lin(f"{ice} 0,{mix(clouds[0], ice, 0.3)} .07,{mix(clouds[0], INK, 0.7)} .26"))
    for _ in range(26):
        x, y, r = chance.uniform(LEFT, RIGHT), chance.uniform(185, BOTTOM), chance.uniform(12, 34)
        art.ellipse(x, y, r, r / 3.4, art.lin(f"{INK}/.5 0,{ice}/.25 1"), stroke=ice, stroke_opacity=".4")
    for side in -1, 1:
        for x, height, lean in (500, 110, 14), (432, 70, -20), (466, 140, -3), (536, 66, 28):
            with art.at(side * x, 196, height / 100, side * lean):
                art.path(
                    "M-13 0V-76L0 -100 13 -76V0Z",
                    art.lin(f"#ffffff 0,{ice} .48,{clouds[0]} .52,{mix(clouds[0], INK, 0.5)} 1", 1, 0),
                    stroke=INK,
                    stroke_width="1.4",
                )
    vignette(art, "#02031c")
