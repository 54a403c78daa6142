"""Puppy Patch: a back yard, in grass green and brown."""

from dataclasses import replace
from functools import partial

from kit.palette import GOLD, INK
from machines.dog import puppy, scene, toys
from machines.dog.tile import BODY, TITLE
from machines.parts import cabinet, machine, motifs, moves, symbols, tracers
from machines.parts.paint import inked
from machines.parts.stage import Stage, picture

STAGE = Stage("dog", scene.DRIFT)


def collar(art, stage, look):
    """Leather all around, sewn at both edges, with studs."""
    middle = stage.border / 2
    cabinet.outline(art, stage, middle, stroke=INK, stroke_width=stage.border + 1)
    for colour, outwards, width in ("#0a5a78", 0, -2), ("#12a8b0", 0.4, -4), ("#5ad8d8", 2.2, -12):
        cabinet.outline(art, stage, middle + outwards, stroke=colour, stroke_width=stage.border + width)
    for edge in 3.4, stage.border - 3.4:
        cabinet.outline(art, stage, edge, stroke="#fff4dc", stroke_width="1.4", stroke_dasharray="5 3.4")


def tags(art, stage, look):
    """Buckled at each joint, with a paw on it."""
    for x, y, _ in stage.corners(stage.border / 2):
        with art.at(x, y, 0.92):
            art.circle(0, 2, 29, INK, opacity=".45", filter=art.blur(3))
            art.circle(0, 0, 27, art.lin(GOLD), **inked(2.2))
            art.circle(0, 0, 21.5, art.lin("#fffbd0 0,#ffc83a .5,#d8841c 1"), **inked(1.4))
            puppy.paw(art, 0, 2, 0.74, "#8a4512")
            art.ellipse(-10, -13, 7, 3.4, "#fff", opacity=".7", transform="rotate(-40 -10 -13)")


LOOK = cabinet.Look(
    enamel="#5ad8d8 0,#12a8b0 .5,#0a5a78 1",
    reel="#b8702c 0,#ffd08a .18,#fff2cc .5,#ffd08a .82,#b8702c 1",
    plaque="#ffd890 0,#d8924a .5,#8a4e1c 1",
    title=BODY,
    stone="#ffc83a",
    light="#f0ffa0",
    ornament=tags,
    inlay=collar,
)
FREE_LOOK = replace(LOOK, reel="#0c1038 0,#24286e .2,#4448a0 .5,#24286e .8,#0c1038 1", light="#ffe08a")


def sign(art):
    with art.at(0, 2, 0.78):
        toys.biscuit(art, TITLE.upper(), BODY)


def doorway(art):
    """What the bonus game shows of the dog: the door of his kennel, its sill at 0, 0. The empty part hides the rest of him."""
    art.path(scene.DOOR, INK, transform=f"scale({scene.HOME})")


pictured = partial(motifs.pictured, STAGE)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#a8e04a"), move=moves.nod, face=toys.sewn)

SYMBOLS = {
    "queen": motifs.wild(STAGE, toys.plate, "#a8e83a", "green", gown="#e8683a", eyes="#4a9a3a", hair="#a85a20", hat=toys.hood),
    "kennel": pictured(toys.home, "#5ad8e8", moves.hop, words="SCATTER", announces=True),
    "dig": pictured(toys.dig, "#ffc85a", moves.still, words="BONUS", announces=True),
    "puppy": pictured(toys.hero, "#a8f04a", moves.still),
    "hydrant": pictured(toys.hydrant, "#ff8a8a", moves.still),
    "duck": pictured(toys.duck, "#fff08a", moves.still),
    "bowl": pictured(toys.bowl, "#7ac8ff", moves.still),
    "A": letter("A", "#e8343a"),
    "K": letter("K", "#5cb81e"),
    "Q": letter("Q", "#a850e0"),
    "J": letter("J", "#f08a1a"),
    "10": letter("10", "#2a86e8"),
}

TRACERS = tracers.Light(STAGE, Scatter=tracers.ICE, Bonus=tracers.GOLD)
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = machine.lights(STAGE, 1.5)


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.afternoon), (FREE_LOOK, scene.moonlight), scene.BESIDE)
    yield picture("mask", (-80, -180, 80, 90), doorway, trim=False, density=0.8)
