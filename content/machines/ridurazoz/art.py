"""Peacock Terrace: a roof above the city, in champagne and charcoal."""

import math
from copy import copy
from dataclasses import replace
from functools import partial

from kit.palette import INK
from machines.ridurazoz import luxuries, scene
from machines.ridurazoz.luxuries import CHAMPAGNE
from machines.ridurazoz.tile import BODY, TITLE
from machines.parts import cabinet, motifs, moves, prizes, symbols
from machines.parts.stage import Stage
from machines.parts.symbols import Symbol

STAGE = Stage("ridurazoz", scene.LIGHTS, scene.DRIFT)
OVERSIZE = copy(STAGE)  # for the pictures of the symbol that is larger than its cell
OVERSIZE.cell_width, OVERSIZE.cell_height = 190, 150
SUITS = {
    "spade": "M0 -44C14 -22 42 -10 42 12C42 34 14 38 5 22Q8 38 18 44H-18Q-8 38 -5 22C-14 38 -42 34 -42 12C-42 -10 -14 -22 0 -44Z",
    "heart": "M0 44C-14 22 -44 8 -44 -16C-44 -44 -8 -48 0 -20C8 -48 44 -44 44 -16C44 8 14 22 0 44Z",
    "club": "M-11 -4A22 22 0 1 1 11 -4A22 22 0 1 1 5 22Q8 38 18 44H-18Q-8 38 -5 22A22 22 0 1 1 -11 -4Z",
    "diamond": "M0 -46Q16 -20 38 0Q16 20 0 46Q-16 20 -38 0Q-16 -20 0 -46Z",
}


def setbacks(art, stage, look):
    """The frame steps out at both sides, as the towers do."""
    left, _, right, _ = stage.box(stage.border)
    for side, x in (-1, left), (1, right):
        for out, half in (30, 52), (20, 104), (10, 156):
            step = f"M{x} {stage.y - half - out}l{side * out} {out}v{2 * half}l{-side * out} {out}Z"
            art.path(step, art.lin(look.enamel), stroke=INK, stroke_width="6", stroke_linejoin="round")
            art.path(step, stroke=art.lin(CHAMPAGNE), stroke_width="3.4", stroke_linejoin="round")
        art.gem(x + side * 17, stage.y, 13, look.stone, 4, stretch=1.7)


def plumes(art, stage, look):
    for x, y, turn in stage.corners(stage.border / 2):
        for spread in -64, 64, -32, 32, 0:
            scene.feather(art, x, y, 56, turn + spread)
        art.circle(x, y, 13, art.lin(CHAMPAGNE), stroke=INK, stroke_width="1.4")
        art.gem(x, y, 9.5, look.stone)


LOOK = cabinet.Look(
    enamel="#4c4c60 0,#262634 .5,#121218 1",
    reel="#080612 0,#1a1430 .2,#2c2050 .5,#1a1430 .8,#080612 1",
    plaque="#4c4c60 0,#121218 1",
    title=BODY,
    stone="#20c8d8",
    light="#ffe8b8",
    metal=CHAMPAGNE,
    ornament=plumes,
    inlay=setbacks,
)
FREE_LOOK = replace(
    LOOK, enamel="#40d8c8 0,#0c8a88 .5,#06404c 1", reel="#020c14 0,#06303c .2,#0a4c58 .5,#06303c .8,#020c14 1"
)


def sign(art):
    for side in -1, 1:
        for turn in 58, 104, 81:
            scene.feather(art, side * 170, 0, 108, side * turn)
    shape = "M-190 -30H190L216 -2 190 26H-190L-216 -2Z"
    art.path(shape, art.lin(LOOK.plaque), stroke=INK, stroke_width="8", stroke_linejoin="round")
    art.path(shape, stroke=art.lin(CHAMPAGNE), stroke_width="5", stroke_linejoin="round")
    art.text(0, -3, TITLE, 44, "script", "#ffffff 0,#fff0c8 .4,#d8b068 1", "#121218", fit=370)


def plate(art, colour):
    """With cut corners and a sunburst."""
    shape = "M-60 -54H60L75 -39V39L60 54H-60L-75 39V-39Z"
    motifs.shaped(art, shape, colour, CHAMPAGNE)
    with art.clip(f'<path d="{shape}"/>'):
        art.rays(0, 54, 130, 28, "#ffffff", 0.3)


def lozenge(art, colour):
    motifs.shaped(art, "M0 -56L72 0 0 56 -72 0Z", colour, CHAMPAGNE)


def sunrise(art, colour):
    motifs.shaped(art, "M-72 42V24A72 72 0 0 1 72 24V42Z", colour, CHAMPAGNE)


def diadem(art):
    for turn in -44, 44, -22, 22, 0:
        scene.feather(art, 0, -64, 122 - abs(turn) / 2, turn)
    art.path("M-70 -66Q0 -104 70 -66", stroke=art.lin(CHAMPAGNE), stroke_width="16", stroke_linecap="round")
    art.gem(0, -86, 19, "#20c8d8")


def bonus(art, t):
    for step in range(18):
        turn = 20 * (step + 2 * moves.smooth(t))
        reach = 1 / math.hypot(math.sin(math.radians(turn)) / 92, math.cos(math.radians(turn)) / 70)
        scene.feather(art, 0, 0, reach, turn)
    art.circle(0, 0, 38, art.lin(CHAMPAGNE), stroke=INK, stroke_width="2")
    art.gem(0, 0, 33, "#d838a0")
    motifs.caption(art, "BONUS", y=2, size=34)


def suit(name, colour):
    def draw(art, t):
        art.path(SUITS[name], INK, stroke=INK, stroke_width="11", stroke_linejoin="round", transform="translate(0 2)")
        art.path(
            SUITS[name],
            art.rad(motifs.light(colour), 0.38, 0.25, 0.8),
            stroke=art.lin(CHAMPAGNE),
            stroke_width="6",
            stroke_linejoin="round",
        )
        symbols.sparkles(art, t, ((-20, -22, 14), (24, 14, 11)))

    return Symbol(motifs.fitted(STAGE, draw), moves.flip, motifs.light("#d8b068"), frames=18)


pictured = partial(motifs.pictured, STAGE)

SYMBOLS = {
    "hostess": motifs.wild(STAGE, plate, "#e8b848", "blue", gown="#0c8a88", eyes="#7a48c8", hair="#1c1c34", hat=diadem),
    "bonus": Symbol(bonus, lit=None, announces=True),
    "peacock": pictured(luxuries.peacock, "#d848a8", moves.still, plate),
    "champagne": pictured(luxuries.champagne, "#9a78f0", moves.shake, lozenge),
    "car": pictured(luxuries.roadster, "#20b8c8", moves.dash, sunrise),
    "yacht": pictured(luxuries.yacht, "#ff9a48", moves.still),
    "watch": pictured(luxuries.watch, "#7a88f0", moves.swing),
    "spade": suit("spade", "#7a58e0"),
    "heart": suit("heart", "#e8305c"),
    "club": suit("club", "#20b070"),
    "diamond": suit("diamond", "#28a8f0"),
    "cocktail": pictured(luxuries.cocktail, "#80ffe8", moves.still),
}

MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = [
    cabinet.foreground("MachineForegroundA", STAGE, 2.4),
    cabinet.foreground("MachineForegroundFreeA", STAGE, 0.5),
]


def pictures():
    yield cabinet.backdrop("machineBg", STAGE, LOOK, scene.sundown)
    yield cabinet.backdrop("machineBgFreeSpin", STAGE, FREE_LOOK, scene.midnight)
    for number, table in enumerate(scene.BESIDE):
        yield cabinet.bystander(f"machineBystander{number}", STAGE, table)
    yield cabinet.title(STAGE, sign)
    yield from cabinet.pictures(STAGE, LOOK)
    for name, symbol in SYMBOLS.items():
        yield from symbols.pictures(OVERSIZE if name == "bonus" else STAGE, {name: symbol})
    yield from prizes.pictures(STAGE, SYMBOLS)
