"""Coral Wreck: the sea bed around a galleon, in deep teal and coral."""

import math
from dataclasses import replace
from functools import partial

from kit.palette import INK
from machines.parts import cabinet, machine, motifs, moves, symbols, tracers
from machines.parts.paint import inked, line
from machines.parts.stage import Stage
from machines.sunkentreasure import finds, scene
from machines.sunkentreasure.finds import BRASS, CORAL, PINK, PURPLE
from machines.sunkentreasure.tile import BODY, TITLE

STAGE = Stage("sunkentreasure", scene.DRIFT)


def pipes(art, stage, look):
    """Brass, green with age, with a flange at every length."""
    middle = stage.border / 2
    cabinet.outline(art, stage, middle, stroke=INK, stroke_width=stage.border + 1)
    for colour, outwards, width in ("#5a2c10", 0, -2), ("#b87428", 0.6, -4), ("#e8b048", 1.6, -8), ("#fff0b0", 3.2, -13.6):
        cabinet.outline(art, stage, middle + outwards, stroke=colour, stroke_width=stage.border + width)
    for colour, dashes, behind in ("#1cb89a", "14 47", 0), ("#7ae8c8", "5 56", -4):
        cabinet.outline(art, stage, middle - 2, stroke=colour, stroke_width="4", stroke_dasharray=dashes, stroke_dashoffset=behind, opacity=".7")
    for x, y, to_x, to_y, _ in stage.sides(middle):
        length = math.dist((x, y), (to_x, to_y))
        for number in range(1, steps := round(length / 78)):
            way = number / steps
            with art.at(x + (to_x - x) * way, y + (to_y - y) * way, 1, 0 if to_y == y else 90):
                art.rr(-6, -stage.border / 2 - 1.5, 12, stage.border + 3, 3, art.lin(BRASS), **inked(1.6))
                for dy in -5, 5:
                    art.circle(0, dy, 1.7, "#5a2c10")


def reef(art, stage, look):
    """Corals on each joint, around a valve."""
    for x, y, outwards in stage.corners(stage.border / 2):
        for turn, size, colour in (-58, 0.74, PURPLE), (58, 0.74, PURPLE), (-26, 0.84, PINK), (28, 0.84, CORAL):
            finds.branch(art, x, y, size, outwards + turn, colour)
        art.circle(x, y, 19, art.lin(BRASS), **inked(2.2))
        for spoke in range(0, 180, 60):
            with art.at(x, y, 1, spoke):
                line(art, "M-13 0H13", "#5a2c10", 3.4)
        art.circle(x, y, 13, stroke="#ffe8a0", stroke_width="3")
        art.circle(x, y, 5, "#ff5a4a", **inked(1.4))


LOOK = cabinet.Look(
    enamel="#7ae8d8 0,#18a8a0 .5,#0a4a5a 1",
    reel="#021a24 0,#064250 .2,#0c6a70 .5,#064250 .8,#021a24 1",
    plaque="#ff9a7a 0,#f0504a .5,#8a1c4a 1",
    title=BODY,
    stone="#ff7a5a",
    light="#a0ffe8",
    ornament=reef,
    inlay=pipes,
)
FREE_LOOK = replace(LOOK, reel="#0a0424 0,#241058 .2,#402088 .5,#241058 .8,#0a0424 1", light="#d0a0ff")


def sign(art):
    """The name board of the ship, which broke off with a piece of its rail."""
    with art.at(0, 3, 0.8):
        for x, size, turn, colour in (-206, 0.9, -30, PINK), (206, 0.9, 30, CORAL), (-176, 0.8, -6, PURPLE), (180, 0.74, 4, PINK):
            finds.branch(art, x, -14, size, turn, colour)
        board = "M-222 -16L-204 -32L-96 -35L96 -35L206 -31L224 -14L212 2L222 20L200 32L110 30L92 36L-94 33L-204 34L-226 18L-210 4Z"
        art.path(board, INK, opacity=".5", filter=art.blur(4), transform="translate(0 6)")
        art.path(board, art.lin("#d8a06a 0,#8a5230 .45,#3a2024 1"), **inked(3))
        with art.clip(f'<path d="{board}"/>'):
            for y in -14, 8, 22:
                line(art, f"M-230 {y}Q0 {y + 4} 230 {y - 2}", "#3a1c1c", 2.4, opacity=".7")
            for x, y, r in (-190, 24, 16), (-150, 32, 14), (188, -26, 15), (160, 33, 13):
                art.circle(x, y, r, "#1cb88a", opacity=".55")
        art.path(board, stroke=art.lin(BRASS), stroke_width="4", transform="scale(.955 .84)")
        art.logo(0, -1, TITLE.upper(), 49, "#ffffff 0,#e0fff6 .35,#7af0d8 .6,#1cb0a8 1", "#eafffa", BODY, bend=0, fit=370)


pictured = partial(motifs.pictured, STAGE)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#3ad0c0"), move=moves.rock, face=finds.overgrown)

SYMBOLS = {
    "queen": motifs.wild(STAGE, finds.plate, "#3ad8d0", "purple", gown="#ff6a5a", eyes="#f0a02a", hair="#1c9a8a", hat=finds.diadem),
    "wreck": pictured(finds.wreck, "#a0f0d8", moves.still, words="SCATTER", announces=True),
    "target": pictured(finds.target, "#ffb06a", moves.still, words="BONUS", announces=True),
    "octopus": pictured(finds.captain, "#ffd04a", moves.still),
    "seahorse": pictured(finds.seahorse, "#ff9ad0", moves.still),
    "diver": pictured(finds.diver, "#5ae8f0", moves.wobble),
    "puffer": pictured(finds.puffer, "#a8f07a", moves.still),
    "A": letter("A", "#f0384a"),
    "K": letter("K", "#f09a1a"),
    "Q": letter("Q", "#b04ae8"),
    "J": letter("J", "#28b45a"),
    "10": letter("10", "#2a86f0"),
}

TRACERS = tracers.Light(STAGE, Scatter=tracers.ICE, Bonus=tracers.ROSE)
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = machine.lights(STAGE, 1.9)


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.shallows), (FREE_LOOK, scene.depths), scene.BESIDE)
