"""Frog Prince: a pond in lemon and jade."""

from dataclasses import replace
from functools import partial

from kit.palette import GOLD, INK
from machines.parts import cabinet, dialogs, machine, motifs, moves, symbols
from machines.parts.paint import ball, inked, line
from machines.parts.stage import Stage
from machines.royalribbit import frog, pond, scene
from machines.royalribbit.tile import BODY, TITLE

STAGE = Stage("royalribbit", scene.DRIFT)


def braid(art, stage, look):
    """Two stems that wind around each other, and ladybirds on their way."""
    middle = stage.border / 2
    cabinet.outline(art, stage, middle, stroke="#063c28", stroke_width=stage.border - 3)
    for x, y, to_x, to_y, turn in stage.sides(middle):
        length = abs(to_x - x) + abs(to_y - y)
        steps = 2 * round(length / 44)
        size = length / steps
        with art.at(x, y, 1, turn):
            for phase, colour in (1, "#7cc83c"), (-1, "#c8e84a"):
                waves = "M0 0" + "".join(f"Q{size * (step + 0.5):.1f} {11 * phase * (-1) ** step} {size * (step + 1):.1f} 0" for step in range(steps))
                line(art, waves, INK, 8)
                line(art, waves, colour, 5)
            for step in range(1, steps, 3):
                for side in -1, 1:
                    with art.at(size * step, 0, 1, side * 90 + 30):
                        art.path("M0 0Q-7 -9 0 -19Q7 -9 0 0Z", "#4cb84a", stroke=INK, stroke_width="1")
            for step in range(4, steps - 2, 8):
                ladybird(art, size * step, -2)


def ladybird(art, x, y):
    with art.at(x, y, 1, 90):
        ball(art, 0, -8, 4.6, "#2a2234", 1.2)
        art.ellipse(0, 0, 7.5, 8.5, art.rad("#ff9a8a 0,#f0283a .5,#8a0c1c 1", 0.4, 0.3), **inked(1.4))
        line(art, "M0 -8V8", INK, 1.4)
        for side in -1, 1:
            for v in -3, 3:
                art.circle(side * 3.6, v, 1.5, INK)


def lilies(art, stage, look):
    for number, (x, y, _) in enumerate(stage.corners(stage.border / 2)):
        pond.pad(art, x, y + 5, 35, 0, "#3cb85a", 0.62)
        pond.lily(art, x, y + 13, 39, ("#ff6aa8", "#ffb04a")[number % 2])


LOOK = cabinet.Look(
    enamel="#3cb85a 0,#14804a .5,#063c28 1",
    reel="#c8a434 0,#ffe88a .18,#fffce0 .5,#ffe88a .82,#c8a434 1",
    plaque="#5cd088 0,#148a5a .5,#054030 1",
    title=BODY,
    stone="#ff6aa8",
    light="#fff6a0",
    ornament=lilies,
    inlay=braid,
)
FREE_LOOK = replace(LOOK, reel="#6a2a84 0,#e07ab8 .18,#ffe4ec .5,#e07ab8 .82,#6a2a84 1", light="#ffb8e0")


def sign(art):
    """A leaf as long as a boat, with a crown's gold at its rim."""
    shape = "M-238 6C-200 -32 -110 -36 0 -34S200 -32 238 6C200 34 110 36 0 36S-200 34 -238 6Z"
    art.path(shape, INK, opacity=".5", filter=art.blur(5), transform="translate(0 6)")
    art.path(shape, art.lin(GOLD), **inked(3))
    with art.at(0, 0, 0.962):
        art.path(shape, art.lin("#9ce85a 0,#2c9c50 .5,#065038 1"), **inked(2))
        line(art, "M-226 5H226", "#d8ff9a", 2, opacity=".6")
        for side in -1, 1:
            for step in range(8):
                x = side * (24 + 24 * step)
                line(art, f"M{x} 5l{side * 17} {-26 + step * 1.5}M{x} 5l{side * 17} {24 - step * 1.5}", "#d8ff9a", 1.5, opacity=".5")
    for side in -1, 1:
        pond.lily(art, side * 214, 18, 33, "#ff6aa8")
    art.logo(0, 2, TITLE.upper(), 50, "#ffffff 0,#fffbc0 .4,#ffe04a .65,#f0a81c 1", "#fffde0", BODY, bend=0, fit=360)


def crest(art):
    """Of the dialogs: he kneels no longer."""
    for side in -1, 1:
        pond.lily(art, side * 84, 16, 48, "#ff6aa8")
        pond.lily(art, side * 136, 18, 36, "#ffb04a")
    pond.pad(art, 0, 26, 62)
    with art.at(0, 30, 0.45):
        frog.FROG.draw(art)


pictured = partial(motifs.pictured, STAGE)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#9ce85a"), move=moves.still, face=pond.leafed)

SYMBOLS = {
    "queen": motifs.wild(STAGE, pond.plate, "#9cf0b0", "green", gown="#148a5a", eyes="#60a838", hair="#f2dc94"),
    "ball": pictured(pond.golden_ball, "#8af0e8", moves.still, words="BONUS", announces=True),
    "prince": pictured(pond.heir, "#ffb0d0", moves.still),
    "frog": pictured(pond.suitor, "#c8f07a", moves.still),
    "dragonfly": pictured(pond.dragonfly, "#8ad8ff", moves.still),
    "lily": pictured(pond.bloom, "#ffb0d8", moves.still),
    "snail": pictured(pond.snail, "#d8b0ff", moves.still),
    "A": letter("A", "#e8284a"),
    "K": letter("K", "#2a6ae8"),
    "Q": letter("Q", "#a838d8"),
    "J": letter("J", "#f07a14"),
    "10": letter("10", "#0c8ac0"),
}

MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = [*machine.lights(STAGE, 1.6, shade=False), dialogs.animation()]


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.morning), (FREE_LOOK, scene.dusk), scene.BESIDE)
    yield from dialogs.pictures(LOOK, crest)
