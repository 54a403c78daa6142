"""Rattlebone Ruins: graves in the fog, in slate and acid green."""

from dataclasses import replace
from functools import partial

from kit.palette import INK
from machines.parts import cabinet, machine, motifs, moves, symbols, tracers
from machines.parts.paint import inked, line, shaded
from machines.parts.stage import Stage
from machines.vodivivavoziz import bones, relics, scene
from machines.vodivivavoziz.tile import BODY, TITLE

STAGE = Stage("vodivivavoziz", scene.DRIFT)
BONE_STEP = 54


def bone_edge(art, stage, look):
    """Bones end to end, on moss."""
    middle = stage.border / 2
    cabinet.outline(art, stage, middle, stroke="#22343c", stroke_width=stage.border - 1)
    cabinet.outline(art, stage, middle, stroke="#5c7a34", stroke_width=stage.border - 4, stroke_dasharray="9 4 15 3 6 5")
    for x, y, to_x, to_y, _ in stage.sides(middle):
        steps = round((abs(to_x - x) + abs(to_y - y)) / BONE_STEP)
        for step in range(steps):
            ends = [(x + (to_x - x) * way, y + (to_y - y) * way) for way in ((step + 0.13) / steps, (step + 0.87) / steps)]
            bones.bone(art, *ends[0], *ends[1], 5.4)


def skulls(art, stage, look):
    for number, (x, y, _) in enumerate(stage.corners(stage.border / 2)):
        for turn in 45, -45:
            with art.at(x, y, 1, turn):
                bones.bone(art, -29, 0, 29, 0, 6)
        with art.at(x, y, 1, (-9, 9, -7, 7)[number]):
            bones.little_skull(art, 0, -2, 22)


LOOK = cabinet.Look(
    enamel="#7a929a 0,#46586a .5,#1c2c38 1",
    reel="#060f16 0,#1a3440 .2,#3c6470 .5,#1a3440 .8,#060f16 1",
    plaque="#b8e05a 0,#5c9a1c .5,#28500c 1",
    title=BODY,
    stone=bones.ACID,
    light="#d0ff7a",
    metal="#ffffff 0,#d8e4ea .14,#9ab0bc .40,#5a7080 .56,#a8bcc8 .74,#3a4c5a 1",
    ornament=skulls,
    inlay=bone_edge,
    button=cabinet.PALE,
)
FREE_LOOK = replace(LOOK, reel="#0c0420 0,#2a1460 .2,#5c3aa8 .5,#2a1460 .8,#0c0420 1", light="#8affe0")


def sign(art):
    """A slab of slate, with moss on it, that two hands hold."""
    shape = "M-212 -20L-196 -32L-120 -28L-60 -34L20 -29L96 -35L190 -29L214 -16L206 14L216 28L120 33L30 30L-70 35L-170 30L-210 33L-204 6Z"
    art.path(shape, INK, opacity=".5", filter=art.blur(4), transform="translate(0 6)")
    art.path(shape, art.lin("#b8ccd4 0,#6a808c .4,#34464f 1"), **inked(3))
    line(art, "M-192 -24L-120 -21L-60 -27L20 -22L96 -28L186 -22", "#e8f4f8", 2, opacity=".7")
    for x, high in (-196, 9), (-150, 12), (-96, 8), (92, 9), (150, 13), (196, 9):
        art.path(f"M{x - 26} -28Q{x - 14} {-34 - high} {x} -31T{x + 26} -27Q{x + 14} {-22 + high * 0.4:.0f} {x + 4} -19T{x - 26} -28Z", shaded(art, "#7aa838"), **inked(1.5))
    for side in -1, 1:
        for finger in range(4):
            y = -13 + finger * 10
            bones.bone(art, side * 226, y + 1, side * 198, y, 5)
    art.logo(0, 1, TITLE.upper(), 44, "#ffffff 0,#f8ffd8 .3,#c8f85a .65,#7ac81c 1", "#f8ffd0", BODY, bend=0, fit=362)


pictured = partial(motifs.pictured, STAGE)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#a8e03a"), move=moves.wobble, face=relics.slimed)

SYMBOLS = {
    "queen": motifs.wild(STAGE, relics.plate, "#9ae05a", "plum", gown="#5a3a8a", eyes="#7ac020", hair="#2c2438"),
    "crypt": pictured(relics.crypt, "#b8f05a", moves.still, words="SCATTER", announces=True),
    "crossbow": pictured(relics.bow_and_bolt, "#ffc88a", moves.still, words="BONUS", announces=True),
    "skeleton": pictured(relics.host, "#c8f07a", moves.still),
    "raven": pictured(relics.raven, "#a8b0ff", moves.still),
    "potion": pictured(relics.potion, "#d0a0ff", moves.shake),
    "lantern": pictured(relics.lantern, "#7ae8d0", moves.swing),
    "A": letter("A", "#e83a4a"),
    "K": letter("K", "#3a8af0"),
    "Q": letter("Q", "#a04ae0"),
    "J": letter("J", "#18a890"),
    "10": letter("10", "#f08a1a"),
}

TRACERS = tracers.Light(STAGE, Scatter=tracers.ICE, Bonus=tracers.GOLD)
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = machine.lights(STAGE, 2)


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.fog), (FREE_LOOK, scene.lights), scene.BESIDE)
