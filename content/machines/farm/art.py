"""Harvest Hill: straw, barn red and a sky without rain."""

import math
from dataclasses import replace
from functools import partial

from kit.palette import INK, mix
from machines.farm import harvest, scene
from machines.farm.tile import BODY, TITLE
from machines.parts import cabinet, machine, motifs, moves, symbols, tracers
from machines.parts.paint import inked, line
from machines.parts.stage import Stage, around, picture

STAGE = Stage("farm", scene.DRIFT)


def plait(art, stage, look):
    """Of straw, around the whole window."""
    middle = stage.border / 2
    cabinet.outline(art, stage, middle, stroke="#6a3010", stroke_width=stage.border - 2)
    for x, y, to_x, to_y, turn in stage.sides(middle):
        length = abs(to_x - x) + abs(to_y - y)
        steps = round(length / 11)
        for number in range(steps):
            way = (number + 0.5) / steps
            with art.at(x + (to_x - x) * way, y + (to_y - y) * way, 1, turn + 90):
                for side in -1, 1:
                    art.path(f"M0 6Q{side * 9} 3 {side * 7} -9Q{side * -1} -6 0 6Z", art.lin("#fff8c0 0,#ffcf50 .5,#c8801c 1"), stroke="#6a3010", stroke_width="1.1")


def flowers(art, stage, look):
    """Beside the columns of numbers."""
    for x, y, outwards in stage.corners(stage.border / 2):
        x, y = x - 13 * math.copysign(1, x), y + 11 * math.copysign(1, y)
        for turn in -70, 70, 0:
            art.leaf(x, y, 40, (0 if abs(outwards) < 90 else 180) + turn, "#58b83a")
        scene.sunflower(art, x, y, 0.8, stalk=0)


def board(art, width, height):
    """Of dark wood, on two nails."""
    shape = f"M{-width / 2} {-height / 2 + 1}L{width / 2 - 1} {-height / 2}L{width / 2} {height / 2 - 1}L{1 - width / 2} {height / 2}Z"
    art.path(shape, INK, opacity=".4", transform="translate(0 1.6)")
    art.path(shape, art.lin("#a06a3c 0,#5a341c .16,#442614 .8,#2c160a 1"), **inked(1.3))
    line(art, f"M{3 - width / 2} -4q{width / 3} 2.4 {width - 6} 0M{3 - width / 2} 4.4q{width / 2} -2 {width - 6} .6", "#241008", 0.9, opacity=".5")
    for side in -1, 1:
        art.circle(side * (width / 2 - 3.6), 0, 1.4, "#f0c078", stroke="#3c1c0c", stroke_width=".7")


LOOK = cabinet.Look(
    enamel="#ffe08a 0,#d8963a .5,#8a4e18 1",
    reel="#06200e 0,#14521e .2,#2a7a2e .5,#14521e .8,#06200e 1",
    plaque="#ff7a5a 0,#d83a2a .5,#8a1a1c 1",
    title=BODY,
    stone="#ffc83a",
    light="#fff0a0",
    ornament=flowers,
    inlay=plait,
    button_size=(36, 22),
    plate=board,
)
FREE_LOOK = replace(LOOK, reel="#0c1440 0,#24307c .2,#4450a8 .5,#24307c .8,#0c1440 1", light="#ffd08a")


def sign(art):
    """Two boards from the barn's door, between ears of wheat."""
    for top, height, tilt, colour in (-35, 34, -0.5, "#e04030"), (-3, 34, 0.6, "#c82c28"):
        with art.at(0, top + height / 2, 1, tilt):
            shape = f"M-206 {-height / 2}L200 {-height / 2 + 1}L210 -4L202 {height / 2}L-200 {height / 2 - 1}L-212 3Z"
            art.path(shape, INK, opacity=".5", filter=art.blur(3), transform="translate(0 5)")
            art.path(shape, art.lin(f"{mix(colour, '#ffffff', 0.35)} 0,{colour} .4,{mix(colour, '#400818', 0.45)} 1"), **inked(2.6))
            for y, x in (-6, -180), (5, -40), (-7, 70):
                line(art, f"M{x} {y}q40 4 90 0", "#7a1418", 1.8, opacity=".6")
            for x in -192, 192:
                art.circle(x, 0, 4, "#ffd88a", **inked(1.2))
    art.logo(0, -3, TITLE.upper(), 47, "#ffffff 0,#fffbd8 .4,#ffe27a .6,#f0a82a 1", "#fffbe8", "#7a3a10", bend=0, fit=350)
    for side in -1, 1:
        harvest.wheat(art, side * 214, 32, 0.8, side * 28)
        harvest.wheat(art, side * 206, 34, 0.7, side * 6)


pictured = partial(motifs.pictured, STAGE)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#ffd24a"), move=moves.sway, face=harvest.painted)

SYMBOLS = {
    "queen": motifs.wild(
        STAGE, harvest.plate, "#7ad0ff", "ruby", gown="#3a8ad8", eyes="#3a8a4a", hair="#e8a03a", hat=harvest.straw_hat
    ),
    "barn": pictured(harvest.barn, "#ffd24a", moves.wobble, words="SCATTER", announces=True),
    "wool": pictured(harvest.wool, "#8ae8ff", moves.still, words="BONUS", announces=True),
    "ewe": pictured(harvest.ewe_herself, "#b8f07a", moves.still),
    "hen": pictured(harvest.hen, "#ffc87a", moves.still),
    "sunflower": pictured(harvest.sunflower, "#fff07a", moves.bloom),
    "apple": pictured(harvest.apple, "#ff9a8a", moves.still),
    "A": letter("A", "#3a9ae8"),
    "K": letter("K", "#3ab04a"),
    "Q": letter("Q", "#b850d0"),
    "J": letter("J", "#f08a1a"),
    "10": letter("10", "#18a8a0"),
}

TRACERS = tracers.Light(STAGE, Scatter=tracers.GOLD, Bonus=tracers.ICE)
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = machine.lights(STAGE, 1.5)
for sails, animation in zip(("Sails", "SailsByNight"), ANIMATIONS):
    animation.layers.insert(0, scene.turning(STAGE, sails, animation.length - 1))


def pictures():
    yield picture("Sails", around(53), scene.sails)
    yield picture("SailsByNight", around(53), lambda art: scene.sails(art, scene.by_night))
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.morning), (FREE_LOOK, scene.feast), scene.BESIDE)
