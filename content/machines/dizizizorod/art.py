"""Silver Screen: a picture palace in sepia and carpet red."""

import math
from dataclasses import replace
from functools import partial

from kit.palette import GOLD, INK
from machines.dizizizorod import props, scene
from machines.dizizizorod.props import star
from machines.dizizizorod.tile import BODY, TITLE
from machines.parts import cabinet, features, machine, motifs, moves, symbols, tracers
from machines.parts.stage import Stage
from machines.parts.symbols import Symbol

STAGE = Stage("dizizizorod", scene.LIGHTS, scene.DRIFT)


def film(art, stage, look):
    """The frame is a strip of it, whose holes hold the lamps."""
    cabinet.outline(art, stage, stage.border / 2 + 1.5, stroke=art.lin(look.enamel), stroke_width=stage.border - 1)
    for x, y in cabinet.lamp_places(stage):
        art.rr(x - 6.5, y - 6.5, 13, 13, 3, art.lin("#fff4d8 0,#e0b070 1"), stroke=INK, stroke_width="1")


def spools(art, stage, look):
    left, top, right, bottom = stage.box(stage.border / 2 + 8)
    for x in left, right:
        art.circle(x, top, 30, art.lin(motifs.SILVER), stroke=INK, stroke_width="2")
        for hole in range(5):
            art.circle(
                x + 17 * math.sin(hole * math.tau / 5),
                top - 17 * math.cos(hole * math.tau / 5),
                7.5,
                "#3a1c14",
                stroke=INK,
            )
        art.circle(x, top, 4.5, art.lin(GOLD), stroke=INK)
        star(art, x, bottom - 4, 26)


LOOK = cabinet.Look(
    enamel="#4a2c20 0,#24120e .5,#140806 1",
    reel="#14141c 0,#484858 .2,#a0a0b4 .5,#484858 .8,#14141c 1",
    plaque="#fffaf0 0,#ffe8b8 1",
    title=BODY,
    stone="#d01828",
    light="#ffd890",
    ornament=spools,
    inlay=film,
)
FREE_LOOK = replace(
    LOOK, enamel="#f04848 0,#a81020 .5,#58060e 1", reel="#2a0408 0,#741018 .2,#b8303a .5,#741018 .8,#2a0408 1"
)


def sign(art):
    """A marquee."""
    art.rr(-212, -34, 424, 62, 10, art.lin("#f04848 0,#80101c 1"), stroke=INK, stroke_width="2.4")
    art.rr(-199, -22, 398, 38, 4, art.lin(LOOK.plaque), stroke=INK, stroke_width="1.4")
    for x in range(-204, 205, 17):
        for y in -28, 22:
            art.glow(x, y, 8, "#ffd890", 0.8)
            art.circle(x, y, 2.8, "#fffbe6")
    for side in -1, 1:
        star(art, side * 226, -3, 30)
    art.text(0, -3, TITLE.upper(), 40, "label", "#e02838 0,#80101c 1", "#fffaf0", 0, fit=330, spacing=4)


def plate(art, colour):
    """One frame of a film."""
    art.rr(-76, -56, 152, 112, 7, "#24120e", stroke=art.lin(GOLD), stroke_width="2.5")
    art.rr(-58, -50, 116, 100, 7, art.rad(motifs.light(colour), 0.5, 0.4, 0.7))
    for x in -72, 62:
        for y in range(-48, 45, 17):
            art.rr(x, y, 10, 10, 2.5, "#ffe8b8")


def leader(art, figure="?", swept=0.0):
    """The count-down at the head of a film. It fills its cell, so that a stack is one strip."""
    w, h = STAGE.cell_width, STAGE.cell_height
    art.rr(-w / 2, -h / 2, w, h, 0, "#24120e")
    still = 14 - w / 2, 3 - h / 2, w - 28, h - 6, 6
    art.rr(*still, art.rad("#fff0d0 0,#c8a878 .55,#6a4a2c 1", 0.5, 0.45, 0.75))
    with art.clip(features.rounded(*still)):
        if swept:
            x, y = 90 * math.sin(math.tau * swept), -90 * math.cos(math.tau * swept)
            art.path(f"M0 0V-90A90 90 0 {int(swept > 0.5)} 1 {x:.1f} {y:.1f}Z", "#3a2418", opacity=".4")
        art.path("M-60 0H60M0 -50V50", stroke="#3a2418", stroke_width="1.6")
    for r in 34, 41:
        art.circle(0, 0, r, stroke="#fffaf0", stroke_width="3")
    for side in -1, 1:
        for hole in range(6):
            art.rr(side * (w / 2 - 7) - 4, h * (hole + 0.5) / 6 - h / 2 - 4.5, 8, 9, 2, "#ffe8b8")
    art.text(0, 0, figure, 56, "title", "#fffaf0", "#3a2418")


def iris(art, t):
    """The leader opens from its middle, and is gone in the last frame."""
    if (r := 90 * moves.smooth(moves.within(t, 0.1, 0.85))) == 90:
        return
    w, h = STAGE.cell_width, STAGE.cell_height
    hole = f"M{-r:.1f} 0a{r:.1f} {r:.1f} 0 0 0 {2 * r:.1f} 0a{r:.1f} {r:.1f} 0 0 0 {-2 * r:.1f} 0Z" * (r > 0)
    cell = f"M{-w / 2} {-h / 2}h{w}v{h}h{-w}Z"
    with art.clip(f'<path d="{cell}"/>'), art.clip(f'<path clip-rule="evenodd" d="{cell}{hole}"/>'):
        leader(art)
        if r:
            art.circle(0, 0, r, stroke="#fff3b8", stroke_width="14", filter=art.blur(3))


pictured = partial(motifs.pictured, STAGE, size=96)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#ffb040"), move=moves.hop, face=props.marquee)

SYMBOLS = {
    "diva": motifs.wild(STAGE, plate, "#e02838", "gold", **props.DIVA),
    "ticket": pictured(props.tickets, "#ff8fb8", moves.swell, words="FEATURE", announces=True),
    "star": pictured(props.fame, "#a060f0", moves.whirl, plate, words="SPECIAL", announces=True),
    "Mystery": Symbol(iris, moves.still, lit=None, frames=16),
    "camera": pictured(props.camera, "#ffb040", moves.still, plate),
    "trophy": pictured(props.trophy, "#3a8ad8", moves.swell),
    "clapper": pictured(props.clapper, "#38c8a0", moves.swell),
    "popcorn": pictured(props.popcorn, "#f05848", moves.wobble),
    "glasses": pictured(props.glasses, "#b070e8", moves.lunge),
    "A": letter("A", "#e02838"),
    "K": letter("K", "#3a8ad8"),
    "Q": letter("Q", "#b058d8"),
    "J": letter("J", "#30a878"),
    "10": letter("10", "#f08a28"),
}

TRACERS = tracers.Light(STAGE, Scatter=tracers.GOLD)
MOVIES = symbols.movies(SYMBOLS) + features.LOCKED_MOVIES
ANIMATIONS = machine.lights(STAGE, 0.8)


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.hall), (FREE_LOOK, scene.premiere), scene.BESIDE)
    yield from features.locked_wilds(STAGE, LOOK, SYMBOLS["diva"], SYMBOLS["star"])
