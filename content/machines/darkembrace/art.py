"""Moon Masquerade: a ball of masks, in indigo and blood red."""

from dataclasses import replace
from functools import partial

from kit.palette import INK
from machines.darkembrace import finery, scene
from machines.darkembrace.count import BLOOD
from machines.darkembrace.tile import BODY, TITLE
from machines.parts import cabinet, machine, motifs, moves, symbols, tracers
from machines.parts.paint import ball, inked, line
from machines.parts.stage import Stage

STAGE = Stage("darkembrace", scene.LIGHTS, scene.DRIFT)


def lace(art, stage, look):
    """Of silver, on red velvet."""
    middle = stage.border / 2
    cabinet.outline(art, stage, middle, stroke="#8a0c28", stroke_width=stage.border - 3)
    cabinet.outline(art, stage, middle + 6, stroke="#ff6a7a", stroke_width="1.4", opacity=".7")
    for x, y, to_x, to_y, turn in stage.sides(middle):
        length = abs(to_x - x) + abs(to_y - y)
        steps = round(length / 22)
        size = length / steps
        with art.at(x, y, 1, turn):
            loops = "".join(f"M{size * step:.1f} 8C{size * (step + 0.1):.1f} -12 {size * (step + 0.9):.1f} -12 {size * (step + 1):.1f} 8" for step in range(steps))
            line(art, loops, INK, 3.6)
            line(art, loops, "#f0ecff", 2)
            for step in range(steps):
                art.circle(size * (step + 0.5), 0, 2.3, "#ffffff", stroke=INK, stroke_width=".8")


def moons(art, stage, look):
    for x, y, turn in stage.corners(stage.border / 2):
        art.glow(x, y, 42, "#d8c8ff", 0.6)
        with art.at(x, y, 1, turn):
            for side in -1, 1:
                wing = f"M0 -2C{side * 14} -22 {side * 34} -26 {side * 50} -14C{side * 40} -12 {side * 38} -4 {side * 38} 2C{side * 30} -2 {side * 24} 2 {side * 22} 9C{side * 14} 4 {side * 6} 8 0 14Z"
                art.path(wing, art.lin("#4a48b8 0,#1c1858 1"), **inked(2))
        art.circle(x, y, 17, art.lin(finery.SILVER), **inked(2))
        art.circle(x, y, 13, "#1c1858", **inked(1))
        art.path(f"M{x + 4} {y - 10}A10.5 10.5 0 1 0 {x + 4} {y + 10}A12 12 0 0 1 {x + 4} {y - 10}Z", art.lin("#ffffff 0,#fff0a8 1"))
        ball(art, x + 6, y, 3.4, "#f0284a", 1)


LOOK = cabinet.Look(
    enamel="#e8284a 0,#8a0c28 .5,#3a0414 1",
    reel="#2a040c 0,#74081c .2,#c02440 .5,#74081c .8,#2a040c 1",
    plaque="#6a58d8 0,#2c2a84 .5,#14124c 1",
    title=BODY,
    stone="#f0284a",
    light="#d8c8ff",
    metal=finery.SILVER,
    ornament=moons,
    inlay=lace,
)
FREE_LOOK = replace(LOOK, reel="#08062c 0,#1e1a68 .2,#3c34a8 .5,#1e1a68 .8,#08062c 1", light="#ff9a9a")


def sign(art):
    """A banner of velvet between two masks."""
    shape = "M-224 -20Q-112 -38 0 -28T224 -20L210 6L224 32Q112 20 0 30T-224 32L-210 6Z"
    art.path(shape, INK, opacity=".5", filter=art.blur(5), transform="translate(0 6)")
    art.path(shape, art.lin(finery.SILVER), **inked(3))
    with art.at(0, 0, 0.965):
        art.path(shape, art.lin(f"#ff5a72 0,{BLOOD} .45,#5c0418 1"), **inked(2))
    for side in -1, 1:
        with art.group(transform=f"translate({side * 224} 2) scale({side * 0.5} .5)"):
            finery.mask(art, 0)
    art.logo(0, 3, TITLE.upper(), 43, "#ffffff 0,#f4f0ff .4,#c8b8ff .7,#9a8af0 1", "#ffffff", BODY, bend=0, fit=362)


pictured = partial(motifs.pictured, STAGE)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#c8a0ff"), move=moves.swell, face=finery.jewelled)

SYMBOLS = {
    "queen": motifs.wild(STAGE, finery.plate, "#e8506a", "ruby", gown="#8a0c28", eyes="#58286a", hair="#14101c"),
    "moon": pictured(finery.moonrise, "#ffb0c0", moves.still, words="BONUS", announces=True),
    "count": pictured(finery.host, "#a898ff", moves.still),
    "mask": pictured(finery.mask, "#ff8aa0", moves.still),
    "violin": pictured(finery.violin, "#ffc07a", moves.still),
    "candles": pictured(finery.candelabrum, "#b8a8ff", moves.still),
    "fan": pictured(finery.fan, "#ffa0c8", moves.still),
    "A": letter("A", "#c80c30"),
    "K": letter("K", "#2a50d8"),
    "Q": letter("Q", "#9a38c8"),
    "J": letter("J", "#0c8a6a"),
    "10": letter("10", "#c8781a"),
}

TRACERS = tracers.Fire(tracers.ROSE)
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = machine.lights(STAGE, 2.2)


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.moonlight), (FREE_LOOK, scene.red_moon), scene.BESIDE)
