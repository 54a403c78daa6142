"""Marble Thunder: white stone and azure, over the clouds."""

import random
from dataclasses import replace
from functools import partial

from kit.palette import GOLD, INK
from machines.olympus import marble, scene, zeus
from machines.olympus.tile import BODY, TITLE
from machines.parts import cabinet, machine, motifs, moves, symbols, tracers
from machines.parts.paint import ball, inked, line
from machines.parts.stage import Stage

STAGE = Stage("olympus", scene.DRIFT)


def meander(art, stage, look):
    """The key that never ends, in gold on azure."""
    middle = stage.border / 2
    cabinet.outline(art, stage, middle, stroke="#0c2470", stroke_width=stage.border - 2)
    cabinet.outline(art, stage, middle + 0.6, stroke="#1c5cd0", stroke_width=stage.border - 4)
    for x, y, to_x, to_y, turn in stage.sides(middle):
        length = abs(to_x - x) + abs(to_y - y)
        steps = round(length / 18)
        with art.at(x, y, 1, turn):
            size = length / steps
            path = "M0 4" + "".join(f"h{size * 0.1:.2f}v-8h{size * 0.7:.2f}v5.4h{-size * 0.38:.2f}M{(n + 0.8) * size:.2f} -4V4H{(n + 1) * size:.2f}" for n in range(steps))
            line(art, path, "#0c2470", 3.6)
            line(art, path, "#ffe07a", 1.9)


def veins(art, stage, look):
    """Of the stone that the reels are cut from."""
    chance = random.Random(5)
    left, top, right, bottom = stage.box()
    with art.clip(f'<rect x="{left}" y="{top}" width="{right - left}" height="{bottom - top}"/>'):
        for _ in range(15):
            x, y = chance.uniform(left, right), chance.uniform(top - 40, bottom)
            way = f"M{x:.0f} {y:.0f}" + "".join(f"l{chance.uniform(4, 30):.0f} {chance.uniform(8, 30):.0f}" for _ in range(6))
            line(art, way, "#5a74b8", 5, opacity=".12")
            line(art, way, "#5a74b8", 1.3, opacity=".4")


def medals(art, stage, look):
    if look is LOOK:
        veins(art, stage, look)
    for x, y, outwards in stage.corners(stage.border / 2):
        for turn in -80, -48, 48, 80, 0:
            art.leaf(x, y, 46, outwards + turn, "#f0b82a" if turn else "#ffd65a")
        art.circle(x, y, 18, art.lin(GOLD), **inked(2))
        art.circle(x, y, 14, art.lin("#7ac4ff 0,#1c6ae0 .6,#0c2c8a 1"), **inked(1.4))
        with art.at(x, y):
            zeus.bolt(art, 0.25, 12)


LOOK = cabinet.Look(
    enamel="#7ac4ff 0,#1c6ae0 .5,#0c2c8a 1",
    reel="#b0bee4 0,#e8eefc .2,#ffffff .5,#e8eefc .8,#b0bee4 1",
    plaque="#7ac4ff 0,#1c6ae0 .5,#0c2c8a 1",
    title=BODY,
    stone="#2a8af0",
    light="#fff6c8",
    ornament=medals,
    inlay=meander,
)
FREE_LOOK = replace(LOOK, reel="#180a3c 0,#3c1f86 .2,#6a44c4 .5,#3c1f86 .8,#180a3c 1", light="#c8a8ff")


def sign(art):
    """The gable of a temple."""
    gable = "M-224 6L-214 -14L-8 -41Q0 -44 8 -41L214 -14L224 6Z"
    art.path(gable, INK, opacity=".5", filter=art.blur(4), transform="translate(0 6)")
    art.path(gable, art.lin(marble.MARBLE), **inked(2.8))
    art.path("M-176 -9L0 -34L176 -9Z", art.lin("#7ac4ff 0,#1c6ae0 1"), **inked(1.8))
    art.rr(-228, -12, 456, 46, 5, art.lin(marble.MARBLE), **inked(2.8))
    art.rr(-220, -6, 440, 34, 3, art.lin("#3a94f0 0,#1c58c8 .5,#0c2c8a 1"), **inked(1.6))
    for side in -1, 1:
        branch(art, side)
        ball(art, side * 226, -16, 8, "#ffd24a", 2)
    art.logo(0, 8, TITLE.upper(), 45, "#ffffff 0,#fffbe0 .4,#ffe27a .6,#f0a82a 1", "#ffffff", BODY, bend=0, fit=372)
    with art.at(0, -26, 0.38):
        zeus.bolt(art, 1, 12)


def branch(art, side):
    for step in range(5):
        art.leaf(side * (20 + step * 24), -21 + step * 2.8, 19, side * 72, "#ffd24a")


pictured = partial(motifs.pictured, STAGE)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#ffe27a"), move=moves.swell, face=marble.chiselled)

SYMBOLS = {
    "queen": motifs.wild(
        STAGE, marble.plate, "#5ab4ff", "gold", gown="#e8ecff", eyes="#2a78d8", hair="#d8a848", hat=marble.diadem
    ),
    "temple": pictured(marble.house, "#ffe48a", moves.still, words="SCATTER", announces=True),
    "vase": pictured(marble.vase_of_gifts, "#8ad8ff", moves.still, words="BONUS", announces=True),
    "zeus": pictured(zeus.thunderer, "#fff0a0", moves.still),
    "helmet": pictured(marble.helmet, "#ff9aa8", moves.nod),
    "lyre": pictured(marble.lyre, "#ffe07a", moves.still),
    "grapes": pictured(marble.grapes, "#d8a0ff", moves.still),
    "A": letter("A", "#e8304a"),
    "K": letter("K", "#1c8ae8"),
    "Q": letter("Q", "#a048e0"),
    "J": letter("J", "#28a858"),
    "10": letter("10", "#f08a1a"),
}

TRACERS = tracers.Light(STAGE, Scatter=tracers.ICE, Bonus=tracers.GOLD)
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = machine.lights(STAGE, 1.8)


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.noon), (FREE_LOOK, scene.storm), scene.BESIDE)
