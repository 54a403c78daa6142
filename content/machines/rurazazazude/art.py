"""Duckling Deck: a liner's pool, in navy and yellow."""

from dataclasses import replace
from functools import partial

from kit.palette import GOLD, INK
from machines.parts import cabinet, machine, motifs, moves, symbols, tracers
from machines.parts.paint import inked, line
from machines.parts.stage import Stage
from machines.rurazazazude import deck, duck, scene
from machines.rurazazazude.deck import RED
from machines.rurazazazude.duck import NAVY
from machines.rurazazazude.tile import BODY, TITLE

STAGE = Stage("rurazazazude", scene.DRIFT)


def rope(art, stage, look):
    """A white hull plate with a thick rope on it."""
    middle = stage.border / 2
    cabinet.outline(art, stage, middle, stroke="#0a1c4c", stroke_width=stage.border - 1)
    cabinet.outline(art, stage, middle, stroke="#ffffff", stroke_width=stage.border - 5)
    cabinet.outline(art, stage, middle, stroke=INK, stroke_width="15")
    cabinet.outline(art, stage, middle, stroke=art.lin("#fff6c0 0,#ffd24a .5,#d88a1c 1"), stroke_width="11")
    for x, y, to_x, to_y, turn in stage.sides(middle):
        length = abs(to_x - x) + abs(to_y - y)
        with art.at(x, y, 1, turn):
            line(art, "".join(f"M{step} 5.5C{step + 3} 3 {step + 7} -3 {step + 10} -5.5" for step in range(6, int(length) - 8, 11)), "#8a4a10", 2.2)


def rings(art, stage, look):
    for x, y, _ in stage.corners(stage.border / 2):
        with art.at(x, y, 0.6, 45):
            deck.ring(art, 0)
        with art.at(x, y, 0.3):
            deck.anchor(art, 0)


LOOK = cabinet.Look(
    enamel="#4a8af0 0,#143a8c .5,#081c4c 1",
    reel="#0c6a5a 0,#24b090 .2,#84f0cc .5,#24b090 .8,#0c6a5a 1",
    plaque="#4a90f0 0,#143a8c .5,#081c4c 1",
    title=BODY,
    stone=RED,
    light="#ffe98a",
    ornament=rings,
    inlay=rope,
)
FREE_LOOK = replace(LOOK, reel="#1c0438 0,#6a1c84 .2,#e05aa8 .5,#6a1c84 .8,#1c0438 1", light="#ffb8e8")


def sign(art):
    """The ship's bow plate, between two ducks."""
    shape = "M-222 -28H222L208 22Q0 46 -208 22Z"
    art.path(shape, INK, opacity=".5", filter=art.blur(5), transform="translate(0 6)")
    art.path(shape, art.lin("#ffffff 0,#d0e0f4 1"), **inked(3))
    with art.at(0, 0, 0.955):
        art.path(shape, art.lin("#4a90f0 0,#143a8c .55,#081c4c 1"), stroke=art.lin(GOLD), stroke_width="3.4")
    for side in -1, 1:
        with art.group(transform=f"translate({side * 214} 12) scale({-side * 0.98} .98)"):
            duck.CAPTAIN.draw(art)
    art.logo(0, -1, TITLE.upper(), 45, "#ffffff 0,#fffbc0 .35,#ffe03a .62,#ffa81c 1", "#fffde0", BODY, bend=0, fit=340)


pictured = partial(motifs.pictured, STAGE)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#a8e0ff"), move=moves.still, face=deck.pennant)

SYMBOLS = {
    "queen": motifs.wild(STAGE, deck.plate, "#8ad8ff", "blue", gown=NAVY, eyes="#2888c8", hair="#d89a4a"),
    "ring": pictured(deck.ring, "#ffd0c0", moves.still, words="FEATURE", announces=True),
    "duck": pictured(deck.swimmer, "#fff0a0", moves.still, words="DUCK", announces=True),
    "liner": pictured(deck.liner, "#c8e8ff", moves.still),
    "helm": pictured(deck.helm, "#ffd8a0", moves.still),
    "anchor": pictured(deck.anchor, "#ffe98a", moves.still),
    "drink": pictured(deck.drink, "#ffc0d0", moves.still),
    "A": letter("A", "#e02c44"),
    "K": letter("K", "#1c6ae0"),
    "Q": letter("Q", "#8a3cd0"),
    "J": letter("J", "#12a068"),
    "10": letter("10", "#f0801c"),
}

TRACERS = tracers.Light(STAGE, Scatter=tracers.GOLD, Bonus=tracers.ICE)
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = machine.lights(STAGE, 1.3)


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.noon), (FREE_LOOK, scene.gala), scene.BESIDE)
