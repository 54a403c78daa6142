"""Dragon's Hoard: a cave of black rock, lit by what burns in its cracks."""

import random
from dataclasses import replace
from functools import partial

from kit.palette import GOLD, INK
from machines.ashtaria2 import dragon, hoard, scene
from machines.ashtaria2.tile import BODY, TITLE
from machines.parts import cabinet, machine, motifs, moves, symbols, tracers
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.stage import Stage

STAGE = Stage("ashtaria2", scene.DRIFT)


def cracks(art, stage, look):
    """Black rock, and the fire that shows in it."""
    middle = stage.border / 2
    cabinet.outline(art, stage, middle, stroke="#0c080e", stroke_width=stage.border - 1)
    cabinet.outline(art, stage, middle, stroke="#3a3038", stroke_width=stage.border - 4)
    chance = random.Random(4)
    for x, y, to_x, to_y, turn in stage.sides(middle):
        length = abs(to_x - x) + abs(to_y - y)
        way, along = "M0 0", 0
        while along < length - 14:
            along += chance.uniform(7, 14)
            way += f"L{along:.1f} {chance.uniform(-5, 5):.1f}"
        with art.at(x, y, 1, turn):
            for colour, width, alpha in (look.light, 8, ".45"), (look.light, 3.4, "1"), ("#fffbe0", 1.2, "1"):
                line(art, way, colour, width, opacity=alpha)


def seams(art, stage, look):
    """Between the reels it glows as well."""
    for reel in range(1, stage.reels):
        x = stage.reel_left(reel) - stage.gap / 2
        art.rr(x - 13, stage.top, 26, stage.height, 0, art.lin(f"{look.light}/0 0,{look.light}/.55 .5,{look.light}/0 1", 1, 0))
        art.rr(x - 2, stage.top, 4, stage.height, 0, art.lin(f"{look.light} 0,#fffbe0 .5,{look.light} 1", 1, 0))


def claws(art, stage, look):
    """They hold the frame at its corners."""
    seams(art, stage, look)
    for x, y, turn in stage.corners(stage.border / 2):
        with art.at(x, y, 1, turn):
            for lean in -46, 46, 0:
                with art.at(0, -6, 1, lean):
                    art.path("M-8 4C-11 -14 -6 -30 3 -42C9 -28 11 -10 8 4Z", art.lin("#ffffff 0,#fff0c8 .4,#c88a3a 1"), **inked(1.8))
            art.circle(0, 0, 17, shaded(art, dragon.EMBER), **inked(2.2))
        art.circle(x, y, 12.5, art.lin(GOLD), **inked(1.4))
        art.gem(x, y, 10, "#ff3a2a")


LOOK = cabinet.Look(
    enamel="#5a4a52 0,#2a2028 .5,#0c080e 1",
    reel="#08060c 0,#1c181f .2,#3c343c .5,#1c181f .8,#08060c 1",
    plaque="#ff8a4a 0,#d8301c .5,#6a0c1c 1",
    title=BODY,
    stone="#ff3a2a",
    light="#ff7a1a",
    ornament=claws,
    inlay=cracks,
    button=cabinet.PALE,
)
FREE_LOOK = replace(LOOK, light="#3ac8ff")


def sign(art):
    """Black iron between two wings."""
    for side in -1, 1:
        with art.group(transform=f"translate({side * 176} 22) scale({side * 0.62} .56)"):
            dragon.wing(art)
    shape = "M-204 -22L-186 -32H186L204 -22L196 30H-196Z"
    art.path(shape, INK, opacity=".5", filter=art.blur(4), transform="translate(0 6)")
    art.path(shape, art.lin(GOLD), **inked(2.8))
    art.path("M-194 -18L-182 -26H182L194 -18L187 24H-187Z", art.lin("#7a3a34 0,#3a161c .5,#1c060e 1"), **inked(2))
    line(art, "M-186 -14L-180 -21H180L186 -14", "#ff9a4a", 2)
    for side in -1, 1:
        for y in -14, 16:
            ball(art, side * 178, y, 4.5, "#ffd24a", 1.4)
    art.logo(0, -1, TITLE.upper(), 44, "#ffffff 0,#fff6b0 .35,#ffc02a .6,#ff6a14 1", "#fff3c4", BODY, bend=0, fit=330)


pictured = partial(motifs.pictured, STAGE)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#ff9a2a"), move=moves.shake, face=hoard.forged)

SYMBOLS = {
    "queen": motifs.wild(STAGE, hoard.plate, "#ffb03a", "ruby", gown="#e85a1c", eyes="#e85820", hair="#b8301c"),
    "orb": pictured(hoard.orb, "#ffc04a", moves.still, words="SCATTER", announces=True),
    "pile": pictured(hoard.pile, "#ff8aa0", moves.still, words="BONUS", announces=True),
    "dragon": pictured(hoard.guardian, "#ffd06a", moves.still),
    "sword": pictured(hoard.sword, "#8ac8ff", moves.still),
    "shield": pictured(hoard.shield, "#ffb07a", moves.swell),
    "goblet": pictured(hoard.goblet, "#ffe07a", moves.shake),
    "A": letter("A", "#f0283a"),
    "K": letter("K", "#ff9a1a"),
    "Q": letter("Q", "#b84af0"),
    "J": letter("J", "#2ab85a"),
    "10": letter("10", "#2a8af0"),
}

TRACERS = tracers.Light(STAGE, Scatter=tracers.GOLD, Bonus=tracers.ROSE)
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = machine.lights(STAGE, 1.6)


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.embers), (FREE_LOOK, scene.blue_fire), scene.BESIDE)
