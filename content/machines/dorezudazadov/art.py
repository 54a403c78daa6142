"""Tiger Temple: a jungle in dark green and orange."""

from dataclasses import replace
from functools import partial

from kit.palette import GOLD, INK
from machines.dorezudazadov import scene
from machines.dorezudazadov.tile import BODY, NAME
from machines.parts import cabinet, motifs, moves, prizes, symbols, tracers
from machines.parts.stage import Stage

STAGE = Stage("dorezudazadov")


def foliage(art, stage, look):
    left, top, right, bottom = stage.box(stage.border / 2)
    for x, y, turn in (left, top, -45), (right, top, 45), (right, bottom, 135), (left, bottom, 225):
        for spread, size in (-125, 74), (125, 74), (-70, 54), (70, 54), (-30, 50), (30, 50), (0, 58):
            art.leaf(x, y, size, turn + spread, "#2fa04a" if size > 55 else "#6cc84c", 0.7)
        art.circle(x, y, 17, art.lin(GOLD), stroke=INK, stroke_width="1.5")
        art.gem(x, y, 13, look.stone, 6)


LOOK = cabinet.Look(
    enamel="#ffa040 0,#d85a14 .5,#7a2408 1",
    reel="#03160e 0,#0a3c26 .2,#125a38 .5,#0a3c26 .8,#03160e 1",
    plaque="#d8b878 0,#8a6a3c .5,#4a3820 1",
    title=BODY,
    stone="#ff8a1c",
    light="#ffe070",
    ornament=foliage,
)
FREE_LOOK = replace(
    LOOK, enamel="#5cd880 0,#148a4a .5,#064028 1", reel="#1c0408 0,#54101a .2,#7c2018 .5,#54101a .8,#1c0408 1"
)


def sign(art):
    """The lintel of a gate, in steps."""
    for half, top in (120, -44), (180, -36), (236, -26):
        art.rr(-half, top, 2 * half, 26 - top, 5, art.lin(LOOK.plaque), stroke=INK, stroke_width="2")
    for side in -1, 1:
        for turn in 50, 80, 110:
            art.leaf(side * 226, 2, 62, side * turn, "#3fae4a", 0.6)
        art.icon("lotus", side * 232, -2, 58)
    art.logo(0, -5, NAME, 52, "#fff6c0 0,#ffc040 .4,#ff8a1c .6,#e04a10 1", body=BODY, bend=0, fit=390)


def plate(art, colour):
    """A niche with a pointed arch."""
    arch = "M-51 54V-22Q-51 -44 -22 -48Q-6 -50 0 -58Q6 -50 22 -48Q51 -44 51 -22V54Z"
    art.path(arch, art.rad(motifs.light(colour), 0.5, 0.45, 0.7), stroke=INK, stroke_width="8", stroke_linejoin="round")
    art.path(arch, stroke=art.lin(GOLD), stroke_width="5", stroke_linejoin="round")


def turban(art):
    art.leaf(0, -110, 104, 12, "#38c878", 0.5)
    for side in -1, 1:
        fold = f"M{side * 100} -44Q{side * 120} -150 0 -152Q{side * -50} -140 {side * -14} -70Q{side * 50} -84 {side * 100} -44Z"
        art.path(fold, art.lin("#ffc060 0,#f06a14 1"), stroke=INK, stroke_width="4")
        art.path(
            f"M{side * 96} -76Q{side * 60} -112 0 -98M{side * 84} -112Q{side * 50} -136 0 -122",
            stroke="#a83c0c",
            stroke_width="4",
        )
    art.circle(0, -96, 27, art.lin(GOLD), stroke=INK, stroke_width="3")
    art.gem(0, -96, 20, "#20c070", 6)


pictured = partial(motifs.pictured, STAGE, size=92)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#6cc84c"), move=moves.wobble, trinket="herb")

SYMBOLS = {
    "rani": motifs.wild(STAGE, plate, "#e04aa0", "gold", gown="#108a54", eyes="#b8701c", hair="#241028", hat=turban),
    "temple": pictured("hindu-temple", "#ffd24a", moves.bloom, size=104, words="BONUS", announces=True),
    "tiger": pictured("tiger-face", "#28b0d8", moves.lunge, plate, size=100),
    "elephant": pictured("elephant", "#ff8a2a", moves.hop, plate),
    "monkey": pictured("monkey-face", "#a060f0", moves.shake, plate),
    "snake": pictured("snake", "#ffd24a", moves.sway),
    "lotus": pictured("lotus", "#ff8fc8", moves.bloom),
    "A": letter("A", "#ff7a1c"),
    "K": letter("K", "#e8305c"),
    "Q": letter("Q", "#b058f0"),
    "J": letter("J", "#38a8f0"),
    "10": letter("10", "#a8d030"),
}

TRACERS = tracers.Fire()
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = [
    cabinet.foreground("MachineForegroundA", STAGE, 2),
    cabinet.foreground("MachineForegroundFreeA", STAGE, 0.5),
]


def pictures():
    yield cabinet.backdrop("machineBg", STAGE, LOOK, scene.morning)
    yield cabinet.backdrop("machineBgFreeSpin", STAGE, FREE_LOOK, scene.torchlight)
    yield cabinet.title(STAGE, sign)
    yield from cabinet.pictures(STAGE, LOOK)
    yield from symbols.pictures(STAGE, SYMBOLS)
    yield from prizes.pictures(STAGE, SYMBOLS)
