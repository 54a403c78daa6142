"""Midnight Mix: a club, in neon magenta and cyan."""

from dataclasses import replace
from functools import partial

from kit.palette import INK
from machines.parts import cabinet, machine, motifs, moves, symbols, tracers
from machines.parts.paint import inked
from machines.parts.stage import Stage
from machines.soundgirls import gear, scene
from machines.soundgirls.dj import CYAN, MAGENTA
from machines.soundgirls.tile import BODY, TITLE

STAGE = Stage("soundgirls", scene.LIGHTS, scene.DRIFT)


def tubes(art, stage, look):
    """Two neon tubes on black glass, held by clips."""
    middle = stage.border / 2
    cabinet.outline(art, stage, middle, stroke="#120828", stroke_width=stage.border - 1)
    for distance, colour in (middle + 4.2, MAGENTA), (middle - 4.2, CYAN):
        for width, shade, alpha in (8, colour, ".35"), (4.4, colour, "1"), (1.6, "#ffffff", ".95"):
            cabinet.outline(art, stage, distance, stroke=shade, stroke_width=width, opacity=alpha)
    clips = dict(stroke="#b8b0e8", stroke_width=stage.border - 1, stroke_dasharray="3.5 50.5")
    cabinet.outline(art, stage, middle, **clips)


def woofers(art, stage, look):
    for number, (x, y, _) in enumerate(stage.corners(stage.border / 2)):
        colour, other = (MAGENTA, CYAN)[number % 2], (CYAN, MAGENTA)[number % 2]
        art.glow(x, y, 42, colour, 0.7)
        art.circle(x, y, 25, art.lin(gear.STEEL), **inked(2.2))
        art.circle(x, y, 20.5, "#120828", **inked(1.2))
        art.circle(x, y, 18.5, stroke=colour, stroke_width="3.4")
        art.circle(x, y, 18.5, stroke="#ffffff", stroke_width="1")
        art.circle(x, y, 15, art.rad("#1c1240 0,#3a2c74 .6,#7a68c8 1"), **inked(1))
        art.circle(x, y, 6, art.rad(f"#ffffff 0,{other} 1", 0.4, 0.3, 0.7), **inked(1.2))


LOOK = cabinet.Look(
    enamel="#4a2c9c 0,#24125c .5,#120828 1",
    reel="#0a0430 0,#24106c .2,#4a22ac .5,#24106c .8,#0a0430 1",
    plaque="#ff6ac8 0,#c01c9c .5,#5c0c74 1",
    title=BODY,
    stone=CYAN,
    light="#ff8ae0",
    metal=gear.STEEL,
    ornament=woofers,
    inlay=tubes,
)
FREE_LOOK = replace(LOOK, reel="#3a0418 0,#84143c .2,#c83a4a .5,#84143c .8,#3a0418 1", light="#ffc86a")


def sign(art):
    """Neon letters between two equalisers, on black glass."""
    shape = "M-214 -30H214Q228 -30 228 -16V20Q228 32 214 32H-214Q-228 32 -228 20V-16Q-228 -30 -214 -30Z"
    art.path(shape, INK, opacity=".5", filter=art.blur(5), transform="translate(0 6)")
    art.path(shape, art.lin("#3a1c84 0,#1a0c44 .5,#0c0424 1"), **inked(3))
    gear.tube(art, "M-208 -24H208Q222 -24 222 -12V16Q222 26 208 26H-208Q-222 26 -222 16V-12Q-222 -24 -208 -24Z", CYAN, 4)
    for side in -1, 1:
        for number, high in enumerate((12, 24, 34, 20, 10)):
            art.rr(side * (207 - number * 8) - 3, 18 - high, 6, high, 2, (MAGENTA, "#ff8ad8", "#ffffff", CYAN, "#1c8ad0")[number])
    art.logo(0, 0, TITLE.upper(), 44, "#ffffff 0,#ffe0f8 .4,#ff8ad8 .7,#ff3ab0 1", "#ffffff", BODY, bend=0, fit=316)


pictured = partial(motifs.pictured, STAGE)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#c83af0"), move=moves.swell, face=gear.glowing)

SYMBOLS = {
    "queen": motifs.wild(STAGE, gear.plate, "#ff4ab0", "purple", gown="#18a8c8", eyes="#20c8e8", hair="#7a28c8"),
    "ball": pictured(gear.hanging_ball, "#ff9ae8", moves.still, words="SCATTER", announces=True),
    "deck": pictured(gear.deck, "#5ae8ff", moves.still, words="BONUS", announces=True),
    "dj": pictured(gear.portrait, "#ffa0dc", moves.still),
    "headphones": pictured(gear.cans, "#b890ff", moves.still),
    "microphone": pictured(gear.microphone, "#6ae8ff", moves.still),
    "cocktail": pictured(gear.cocktail, "#a0ffd0", moves.still),
    "A": letter("A", "#ff2a6a"),
    "K": letter("K", "#20d8ff"),
    "Q": letter("Q", "#ff4af0"),
    "J": letter("J", "#50f08a"),
    "10": letter("10", "#ffb02a"),
}

TRACERS = tracers.Light(STAGE, Scatter=tracers.ROSE, Bonus=tracers.ICE)
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = machine.lights(STAGE, 0.95)


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.midnight), (FREE_LOOK, scene.last_hour), scene.BESIDE)
