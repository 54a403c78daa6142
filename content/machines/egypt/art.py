"""Lapis Tomb: a chamber of sandstone, gold and lapis."""

from dataclasses import replace
from functools import partial

from kit.palette import GOLD, INK
from machines.egypt import relics, scene
from machines.egypt.cat import CARNELIAN, LAPIS, TURQUOISE
from machines.egypt.tile import BODY, TITLE
from machines.parts import cabinet, machine, motifs, moves, symbols, tracers
from machines.parts.paint import inked
from machines.parts.stage import Stage

STAGE = Stage("egypt", scene.LIGHTS, scene.DRIFT)


def beads(art, stage, look):
    """Tubes of three stones between two wires of gold."""
    middle = stage.border / 2
    cabinet.outline(art, stage, middle, stroke=INK, stroke_width=stage.border - 3)
    for start, colour in enumerate((LAPIS, TURQUOISE, LAPIS, CARNELIAN)):
        for shade, width, dashes in (colour, 10, "13 47"), ("#ffffff", 2.4, "11 49"):
            shine = shade == "#ffffff"
            look_of = dict(stroke=shade, stroke_width=width, stroke_dasharray=dashes, stroke_dashoffset=-15 * start - shine)
            cabinet.outline(art, stage, middle + 2.4 * shine, opacity=".6" if shine else "1", **look_of)
    for distance in 1.4, stage.border - 1.4:
        cabinet.outline(art, stage, distance, stroke="#ffd24a", stroke_width=2.4)


def scarabs(art, stage, look):
    for x, y, _ in stage.corners(stage.border / 2):
        with art.at(x, y, 0.47):
            relics.scarab(art, 0)


LOOK = cabinet.Look(
    enamel="#5a8aff 0,#2440b8 .5,#0c1456 1",
    reel="#050a34 0,#10247c .2,#2648b8 .5,#10247c .8,#050a34 1",
    plaque="#5a8aff 0,#2440b8 .5,#0c1456 1",
    title=BODY,
    stone="#28c8c0",
    light="#ffd98a",
    ornament=scarabs,
    inlay=beads,
)
FREE_LOOK = replace(LOOK, reel="#1c0828 0,#4a1450 .2,#7a2868 .5,#4a1450 .8,#1c0828 1", light="#8af8f0")


def sign(art):
    """A cartouche that flies on the wings of the sun."""
    for side in -1, 1:
        with art.at(side * 150, -14, 1, side * 3):
            relics.feathers(art, side, ((10, 56), (10, 40), (9, 24)), 118)
    art.rr(-182, -35, 364, 66, 33, INK, opacity=".5", filter=art.blur(4), transform="translate(0 6)")
    art.rr(-182, -37, 364, 68, 34, art.lin(GOLD), **inked(2.6))
    art.rr(-178, -33, 356, 60, 30, stroke="#8a4a12", stroke_width="4", stroke_dasharray="3 6")
    art.rr(-173, -28, 346, 50, 25, art.lin("#4a78f0 0,#1c34a8 .5,#0a1250 1"), **inked(2))
    art.path("M-160 -20Q0 -32 160 -20", stroke="#fff", stroke_width="3", opacity=".4", stroke_linecap="round")
    art.logo(0, -3, TITLE.upper(), 46, "#ffffff 0,#fff6b8 .35,#ffd23a .6,#f09a1a 1", "#fff8d0", "#8a3a10", bend=0, fit=300)
    for side in -1, 1:
        art.gem(side * 178, -3, 13, "#e8502a")


pictured = partial(motifs.pictured, STAGE)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#ffc83a"), move=moves.flip, face=relics.inlaid)

SYMBOLS = {
    "queen": motifs.wild(
        STAGE, relics.plate, "#ff9a3a", "blue", gown="#1c9aa8", eyes="#28a0c8", hair="#1c1428", hat=relics.nemes
    ),
    "pyramid": pictured(relics.pyramid, "#ffc84a", moves.still, words="SCATTER", announces=True),
    "statue": pictured(relics.statue, "#5ae0f0", moves.still, words="BONUS", announces=True),
    "cat": pictured(relics.guard, "#ffd98a", moves.still),
    "scarab": pictured(relics.scarab, "#5af0d8", moves.still),
    "eye": pictured(relics.watching_eye, "#8ab0ff", moves.swell),
    "ankh": pictured(relics.ankh, "#ff9a6a", moves.swing),
    "A": letter("A", "#e83a3a"),
    "K": letter("K", "#18b8b0"),
    "Q": letter("Q", "#9a50e8"),
    "J": letter("J", "#38b048"),
    "10": letter("10", "#f08a1a"),
}

TRACERS = tracers.Light(STAGE, Scatter=tracers.GOLD, Bonus=tracers.ICE)
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = machine.lights(STAGE, 2)


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.torchlight), (FREE_LOOK, scene.starlight), scene.BESIDE)
