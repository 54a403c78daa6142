"""Porcelain Parlour: a tea room in mint and white."""

from functools import partial

from kit.palette import GOLD as METAL
from kit.palette import INK
from machines.parts import cabinet, machine, motifs, moves, symbols, tracers
from machines.parts.paint import inked
from machines.parts.stage import Stage
from machines.teafortwo import scene, treats
from machines.teafortwo.china import MINT, PINK, PORCELAIN, rose
from machines.teafortwo.tile import BODY, TITLE

STAGE = Stage("teafortwo", scene.DRIFT)


def glaze(art, stage, look):
    """White porcelain with a mint band, on which roses climb."""
    middle = stage.border / 2
    cabinet.outline(art, stage, middle, stroke="#3c6a70", stroke_width=stage.border - 1)
    cabinet.outline(art, stage, middle, stroke="#ffffff", stroke_width=stage.border - 4)
    cabinet.outline(art, stage, middle, stroke=MINT, stroke_width=stage.border - 13)
    cabinet.outline(art, stage, middle, stroke="#ffffff", stroke_width="1.6", stroke_dasharray="2 5")
    for x, y, to_x, to_y, _ in stage.sides(middle):
        steps = round((abs(to_x - x) + abs(to_y - y)) / 58)
        for step in range(1, steps):
            rose(art, x + (to_x - x) * step / steps, y + (to_y - y) * step / steps, 6.4, (PINK, "#ff5a8a")[step % 2])


def cups(art, stage, look):
    for number, (x, y, _) in enumerate(stage.corners(stage.border / 2)):
        with art.at(x, y, 0.62):
            treats.doily(art, 40)
            rose(art, 0, 0, 24, "#ff6a9a" if number % 2 else "#ff9cc0")


LOOK = cabinet.Look(
    enamel="#ffffff 0,#c8f4e4 .5,#5cb8a4 1",
    reel="#2c8a7c 0,#9cecd4 .18,#f0fff8 .5,#9cecd4 .82,#2c8a7c 1",
    plaque="#b8fff0 0,#3cb8a0 .5,#0c5a58 1",
    title=BODY,
    stone="#ff6a9a",
    light="#ffffff",
    ornament=cups,
    inlay=glaze,
)


def sign(art):
    """A long serving plate."""
    shape = "M-232 0C-232 -30 -196 -36 -160 -34Q0 -44 160 -34C196 -36 232 -30 232 0S196 36 160 34Q0 44 -160 34C-196 36 -232 30 -232 0Z"
    art.path(shape, INK, opacity=".5", filter=art.blur(5), transform="translate(0 6)")
    art.path(shape, art.lin(METAL), **inked(3))
    with art.at(0, 0, 0.968):
        art.path(shape, art.lin(PORCELAIN), **inked(1.6))
    with art.at(0, 0, 0.9):
        art.path(shape, art.lin("#7ae8cc 0,#2ca890 .5,#0c6a64 1"), **inked(1.6))
    for side in -1, 1:
        for x, y, r in (200, 0, 13), (182, -17, 8), (182, 17, 8):
            rose(art, side * x, y, r)
    art.logo(0, 2, TITLE.upper(), 42, "#ffffff 0,#fffdf4 .5,#ffe0ec .75,#ffb0cc 1", "#ffffff", BODY, bend=0, fit=338)


pictured = partial(motifs.pictured, STAGE)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#ffb0cc"), move=moves.still, face=treats.iced)

SYMBOLS = {
    "queen": motifs.wild(STAGE, treats.plate, "#a8f4dc", "green", gown="#2ca890", eyes="#b888c0", hair="#c8a878"),
    "cloche": pictured(treats.cloche, "#fff2a0", moves.still, words="BONUS", announces=True),
    "teapot": pictured(treats.hostess, "#ffd0e0", moves.still),
    "stand": pictured(treats.stand, "#ffe0a0", moves.still),
    "cup": pictured(treats.cup, "#ffb8d0", moves.still),
    "macarons": pictured(treats.macarons, "#d0c0ff", moves.still),
    "A": letter("A", "#e8305a"),
    "K": letter("K", "#2a8ae0"),
    "Q": letter("Q", "#a850d8"),
    "J": letter("J", "#12a07a"),
    "10": letter("10", "#f0801c"),
}

TRACERS = tracers.Light(STAGE, Bonus=tracers.GOLD)
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = machine.lights(STAGE, 2.4)


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.parlour), beside=scene.BESIDE)
