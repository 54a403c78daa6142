"""Ivory Vows: a wedding in the evening, in ivory and roses on the blue of dusk."""

from dataclasses import replace
from functools import partial

from kit.palette import GOLD as METAL
from kit.palette import INK
from machines.bridalbliss import gifts, scene
from machines.bridalbliss.bride import BLUSH, PEACH, SATIN
from machines.bridalbliss.tile import BODY, TITLE
from machines.parts import cabinet, machine, motifs, moves, symbols, tracers
from machines.parts.paint import ball, inked
from machines.parts.stage import Stage
from machines.teafortwo.china import rose

STAGE = Stage("bridalbliss", scene.DRIFT, scene.LIGHTS)


def satin(art, stage, look):
    """A ribbon with a row of pearls."""
    middle = stage.border / 2
    cabinet.outline(art, stage, middle, stroke="#a8604a", stroke_width=stage.border - 1)
    cabinet.outline(art, stage, middle, stroke=art.lin(SATIN), stroke_width=stage.border - 4)
    cabinet.outline(art, stage, middle, stroke=PEACH, stroke_width=stage.border - 14)
    for x, y, to_x, to_y, _ in stage.sides(middle):
        steps = round((abs(to_x - x) + abs(to_y - y)) / 13)
        for step in range(2, steps - 1):
            ball(art, x + (to_x - x) * step / steps, y + (to_y - y) * step / steps, 4.3, "#ffffff", 1)


def bouquets(art, stage, look):
    for x, y, _ in stage.corners(stage.border / 2):
        for u, v, r, colour in (-17, -9, 12, PEACH), (17, -9, 12, "#ffffff"), (-13, 13, 11, "#ffffff"), (14, 13, 11, PEACH), (0, -18, 11, BLUSH), (0, 2, 15, BLUSH):
            rose(art, x + u, y + v, r, colour)


LOOK = cabinet.Look(
    enamel="#ffffff 0,#ffe4d0 .5,#d89078 1",
    reel="#121448 0,#2c3684 .2,#5266bc .5,#2c3684 .8,#121448 1",
    plaque="#ffb0b8 0,#d84a6a .5,#7a1c44 1",
    title=BODY,
    stone=BLUSH,
    light="#ffe0a0",
    ornament=bouquets,
    inlay=satin,
)
FREE_LOOK = replace(LOOK, reel="#3c0a34 0,#8a2468 .2,#cc5494 .5,#8a2468 .8,#3c0a34 1", light="#ffd0a0")


def sign(art):
    """A card with a scalloped edge, and a heart at each end."""
    for x in range(-208, 220, 26):
        for y in -26, 30:
            art.circle(x, y, 14, "#ffffff", **inked(2))
    art.rr(-222, -30, 444, 64, 16, INK, opacity=".4", filter=art.blur(5), transform="translate(0 7)")
    art.rr(-222, -30, 444, 64, 16, art.lin(SATIN), **inked(2))
    art.rr(-212, -22, 424, 48, 12, art.lin("#f07a90 0,#b82c58 .5,#6a1440 1"), stroke=art.lin(METAL), stroke_width="3.4")
    for side in -1, 1:
        gifts.heart(art, side * 214, 2, 23, "#f0385a")
        rose(art, side * 186, 16, 9, "#ffffff")
    art.logo(0, 3, TITLE.upper(), 52, "#ffffff 0,#fffbf4 .45,#ffe4c0 .7,#ffc08a 1", "#ffffff", BODY, bend=0, fit=330)


pictured = partial(motifs.pictured, STAGE)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#ffb8a0"), move=moves.still, face=gifts.laced)

SYMBOLS = {
    "queen": motifs.wild(STAGE, gifts.plate, "#ffd8c0", "ruby", gown="#f0a890", eyes="#e8a8b8", hair="#d8a860"),
    "rings": pictured(gifts.rings, "#fff0b0", moves.still, words="SCATTER", announces=True),
    "present": pictured(gifts.present, "#fff2b0", moves.still, words="BONUS", announces=True),
    "bride": pictured(gifts.lady, "#e0508a", moves.still),
    "cake": pictured(gifts.cake, "#f07aa8", moves.still),
    "bouquet": pictured(gifts.flowers, "#d0f0c0", moves.still),
    "champagne": pictured(gifts.champagne, "#fff0a0", moves.still),
    "A": letter("A", "#e03050"),
    "K": letter("K", "#4a8ad8"),
    "Q": letter("Q", "#a85ac8"),
    "J": letter("J", "#3ca878"),
    "10": letter("10", "#f08a3a"),
}

TRACERS = tracers.Light(STAGE, Scatter=tracers.GOLD, Bonus=tracers.ROSE)
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = machine.lights(STAGE, 2)


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.evening), (FREE_LOOK, scene.lanterns), scene.BESIDE)
