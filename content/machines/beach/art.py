"""Crab Cove: a beach at noon, in sand and aqua."""

from dataclasses import replace
from functools import partial

from kit.palette import INK
from machines.beach import scene, treasures
from machines.beach.tile import BODY, TITLE
from machines.beach.treasures import star
from machines.parts import cabinet, machine, motifs, moves, symbols, tracers
from machines.parts.paint import inked, line
from machines.parts.stage import Stage

STAGE = Stage("beach", scene.DRIFT)


def bamboo(art, stage, look):
    """Canes along the border, tied at their knots."""
    middle = stage.border / 2
    round_cane = ("#9a6420", 0, -2), ("#d89a3c", 0, -5), ("#f0c45c", 0.8, -8), ("#fff0a8", 2.4, -13)
    cabinet.outline(art, stage, middle, stroke=INK, stroke_width=stage.border + 1)
    for colour, outwards, width in round_cane:
        cabinet.outline(art, stage, middle + outwards, stroke=colour, stroke_width=stage.border + width)
    for colour, dashes, behind in ("#7a4a14", "2.6 51.4", 0), ("#fff6c8", "1.8 52.2", -2.8):
        knots = dict(stroke=colour, stroke_width=stage.border - 1, stroke_dasharray=dashes, stroke_dashoffset=behind)
        cabinet.outline(art, stage, middle, **knots)


def starfish(art, stage, look):
    for number, (x, y, _) in enumerate(stage.corners(stage.border / 2)):
        for step in -1, 0, 1:  # a rope around the joint
            line(art, f"M{x - 13} {y + 9 + step * 6}L{x + 13} {y - 9 + step * 6}", INK, 6.4)
            line(art, f"M{x - 13} {y + 9 + step * 6}L{x + 13} {y - 9 + step * 6}", "#f8ecd0", 3.8)
        star(art, x, y, 25, ("#ff7a4a", "#ff5a9a")[number % 2], number * 31)


LOOK = cabinet.Look(
    enamel="#fff0b0 0,#e8b858 .5,#9a5c20 1",
    reel="#04506e 0,#0e93b4 .2,#28bcd0 .5,#0e93b4 .8,#04506e 1",
    plaque="#ff8a5a 0,#f04a5a .5,#a01a4a 1",
    title=BODY,
    stone="#ff5a7a",
    light="#fff4b0",
    ornament=starfish,
    inlay=bamboo,
)
FREE_LOOK = replace(LOOK, reel="#38104e 0,#7a2878 .2,#b0447e .5,#7a2878 .8,#38104e 1", light="#ffd080")


def sign(art):
    """A surfboard, lying on the frame."""
    with art.at(0, -5, 0.86):
        surfboard(art)


def surfboard(art):
    shape = "M-232 2C-200 -30 -90 -38 20 -37C140 -36 214 -24 236 0C214 24 140 36 20 37C-90 38 -200 32 -232 2Z"
    art.path(shape, INK, opacity=".5", filter=art.blur(4), transform="translate(0 6)")
    art.path(shape, art.lin("#ffffff 0,#e0f8ff .5,#7ac0dc 1"), **inked(3))
    with art.at(0, 0, 0.93):
        art.path(shape, art.lin("#ffb04a 0,#ff6a4a .45,#e02a5a 1"), **inked(1.6))
        with art.clip(f'<path d="{shape}"/>'):
            for x in -196, -178, 178, 196:
                art.path(f"M{x} -50l26 100h10l-26 -100Z", "#ffe88a", opacity=".9")
            art.path("M-240 -26Q0 -50 240 -26V-16Q0 -36 -240 -16Z", "#fff", opacity=".45")
    art.logo(0, -1, TITLE.upper(), 50, "#ffffff 0,#fffbd0 .4,#ffe04a .6,#ffb020 1", "#fff8d8", BODY, bend=0, fit=330)
    for side in -1, 1:
        star(art, side * 206, 12, 22, "#ffc83a", side * 15)


pictured = partial(motifs.pictured, STAGE)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#ffc84a"), move=moves.rock, face=treasures.buoyant)

SYMBOLS = {
    "queen": motifs.wild(STAGE, treasures.plate, "#ff5a7a", "ruby", gown="#ff8a2a", eyes="#20a8a0", hair="#5a2818"),
    "castle": pictured(treasures.sandcastle, "#ffd060", moves.hop, words="SCATTER", announces=True),
    "chest": pictured(treasures.chest, "#30d0e0", moves.shake, words="BONUS", announces=True),
    "crab": pictured(treasures.dancer, "#ffb04a", moves.still),
    "starfish": pictured(treasures.winking_star, "#ff7ab0", moves.swell),
    "fish": pictured(treasures.swimmer, "#4ae0d0", moves.dash),
    "coconut": pictured(treasures.coconut, "#ff9a6a", moves.still),
    "A": letter("A", "#f0384a"),
    "K": letter("K", "#ff8a1a"),
    "Q": letter("Q", "#d048d8"),
    "J": letter("J", "#28b05a"),
    "10": letter("10", "#2878f0"),
}

TRACERS = tracers.Light(STAGE, Scatter=tracers.GOLD, Bonus=tracers.ICE)
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = machine.lights(STAGE, 1.4)


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.noon), (FREE_LOOK, scene.sunset))
