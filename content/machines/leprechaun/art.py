"""Emerald Glen: the rainbow's end, in emerald and gold on heather."""

from dataclasses import replace
from functools import partial

from kit.palette import GOLD as METAL
from kit.palette import INK
from machines.leprechaun import charms, scene
from machines.leprechaun.lady import EMERALD, clover
from machines.leprechaun.tile import BODY, TITLE
from machines.parts import cabinet, machine, motifs, moves, symbols, tracers
from machines.parts.paint import inked, line
from machines.parts.stage import Stage

STAGE = Stage("leprechaun", scene.DRIFT)


def knots(art, stage, look):
    """Two gold ribbons in a plait without an end."""
    middle = stage.border / 2
    cabinet.outline(art, stage, middle, stroke="#04301c", stroke_width=stage.border - 2)
    cabinet.outline(art, stage, middle, stroke="#0c6a3c", stroke_width=stage.border - 6)
    for x, y, to_x, to_y, turn in stage.sides(middle):
        length = abs(to_x - x) + abs(to_y - y)
        steps = 2 * round(length / 52)
        size = length / steps
        with art.at(x, y, 1, turn):
            for step in range(steps):  # the upper ribbon changes from crossing to crossing
                for side in (-1, 1) if step % 2 else (1, -1):
                    arc = f"M{size * step:.1f} {side * -7.5}C{size * (step + 0.45):.1f} {side * -7.5} {size * (step + 0.55):.1f} {side * 7.5} {size * (step + 1):.1f} {side * 7.5}"
                    line(art, arc, INK, 8)
                    line(art, arc, art.lin(METAL) if side * (-1) ** step > 0 else "#ffe27a", 5)


def clovers(art, stage, look):
    for number, (x, y, _) in enumerate(stage.corners(stage.border / 2)):
        art.circle(x, y, 31, art.lin(METAL), **inked(2.4))
        art.circle(x, y, 24, "#0c5a34", **inked(1.4))
        clover(art, x, y, 23, "#4ce05a", 4, 90 * number)


LOOK = cabinet.Look(
    enamel="#5ce08a 0,#0c8a4a .5,#043c24 1",
    reel="#5a2c8a 0,#9c64cc .2,#d4a8f4 .5,#9c64cc .8,#5a2c8a 1",
    plaque="#4cd080 0,#0c7a44 .5,#033420 1",
    title=BODY,
    stone="#ff8a3a",
    light="#fff2a0",
    ornament=clovers,
    inlay=knots,
)
FREE_LOOK = replace(LOOK, reel="#080a34 0,#1c2470 .2,#3a4cb8 .5,#1c2470 .8,#080a34 1", light="#ffd8a0")


def sign(art):
    """A board of oak under its own rainbow."""
    with art.at(0, 22, 1):
        art.path("M-206 0A206 62 0 0 1 206 0", stroke=INK, stroke_width="34")
        for number, colour in enumerate(charms.RAINBOW):
            inset = 4.7 * number - 11.7
            art.path(f"M{-206 + inset} 0A{206 - inset} {62 - inset} 0 0 1 {206 - inset} 0", stroke=colour, stroke_width="5.4")
    shape = "M-212 -16Q-106 -27 0 -22T212 -16L220 8L210 34Q106 25 0 32T-210 34L-220 8Z"
    art.path(shape, INK, opacity=".5", filter=art.blur(5), transform="translate(0 6)")
    art.path(shape, art.lin("#e0a05a 0,#a8642c .5,#5c2c10 1"), **inked(3))
    for y in -6, 8, 22:
        line(art, f"M-206 {y}Q-90 {y - 6} 0 {y}T206 {y - 2}", "#7a4218", 1.8, opacity=".7")
    for side in -1, 1:
        clover(art, side * 206, 6, 25, "#4ce05a", 4, side * 12)
    art.logo(0, 5, TITLE.upper(), 47, "#ffffff 0,#fffbc0 .35,#ffdc3a .62,#f09c1c 1", "#fffbe0", BODY, bend=0, fit=344)


pictured = partial(motifs.pictured, STAGE)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#ffe27a"), move=moves.still, face=charms.illuminated)

SYMBOLS = {
    "queen": motifs.wild(STAGE, charms.plate, "#8af0a8", "green", gown=EMERALD, eyes="#38a050", hair="#c8481c"),
    "rainbow": pictured(charms.arch, "#c8f0ff", moves.still, words="SCATTER", announces=True),
    "pot": pictured(charms.pot, "#ffe07a", moves.still, words="BONUS", announces=True),
    "lady": pictured(charms.hostess, "#ffe27a", moves.still),
    "hat": pictured(charms.top_hat, "#fff0a0", moves.still),
    "clover": pictured(charms.luck, "#fff6b0", moves.still),
    "horseshoe": pictured(charms.horseshoe, "#ffe9a0", moves.still),
    "A": letter("A", "#d8243c"),
    "K": letter("K", "#2a6ae0"),
    "Q": letter("Q", "#d8248c"),
    "J": letter("J", "#0c9a5a"),
    "10": letter("10", "#e87a1c"),
}

TRACERS = tracers.Light(STAGE, Scatter=tracers.ICE, Bonus=tracers.GOLD)
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = machine.lights(STAGE, 1.5)


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.daylight), (FREE_LOOK, scene.gold_rush), scene.BESIDE)
