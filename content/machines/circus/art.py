"""Candy Carousel: a big top in pink and cream stripes."""

import math
from dataclasses import replace
from functools import partial

from kit.palette import GOLD, INK
from machines.circus import acts, scene, sweets
from machines.circus.paint import peppermint
from machines.circus.tile import BODY, TITLE
from machines.parts import cabinet, machine, motifs, moves, symbols, tracers
from machines.parts.stage import Stage
from machines.parts.symbols import Symbol

STAGE = Stage("circus", scene.DRIFT, title_anchor=-402)


def rock(art, stage, look):
    """Sticks of rock between the reels, dark so that gold stars show on them, and a peppermint on each corner."""
    rock = art.lin("#5a0830 0,#d83880 .4,#6a0c3c 1", 1, 0)
    for reel in range(1, stage.reels):
        art.rr(stage.reel_left(reel) - stage.gap + 1.5, stage.top, stage.gap - 3, stage.height, 1, rock, stroke=INK)
    left, top, right, bottom = stage.box(stage.border / 2)
    for x, y in (left + 4, top - 6), (right - 4, top - 6), (right, bottom + 6), (left, bottom + 6):
        peppermint(art, x, y, 17)


def candy_cane(art, stage, look):
    """White twists around the enamel."""
    left, top, right, bottom = stage.box(stage.border - 1)
    twists = "".join(
        f"M{x} {top}l{top - bottom} {bottom - top}" for x in range(round(left), round(right + bottom - top), 27)
    )
    cabinet.outline(art, stage, stage.border / 2 + 1, stroke=art.lin(look.enamel), stroke_width=stage.border - 2)
    with art.clip(f'<rect x="{left}" y="{top}" width="{right - left}" height="{bottom - top}" rx="{stage.border}"/>'):
        art.path(twists, stroke="#fffaf0", stroke_width="8")
    cabinet.outline(art, stage, stage.border * 0.7, stroke="#fff", stroke_width="2", opacity=".5")
    cabinet.outline(art, stage, 1.5, stroke=art.lin(GOLD), stroke_width="3")


LOOK = cabinet.Look(
    enamel="#ffb0d4 0,#ff5c9c .5,#c82878 1",
    reel="#02303c 0,#046478 .2,#0690a0 .5,#046478 .8,#02303c 1",
    plaque="#fffaf0 0,#ffd0e4 1",
    title=BODY,
    stone="#58d8c8",
    light="#ffd0e8",
    ornament=rock,
    inlay=candy_cane,
)
FREE_LOOK = replace(
    LOOK, enamel="#a0f8e8 0,#30b8b0 .5,#147080 1", reel="#2c0630 0,#6a1468 .2,#94248c .5,#6a1468 .8,#2c0630 1"
)


def sign(art):
    """As far from the symbols that zoom over the frame as a wide screen lets it."""
    with art.at(0, -11.5, 0.76):
        sweet(art)


def sweet(art):
    """The name on a sweet in its wrapper."""
    for side in -1, 1:
        art.path(
            f"M{side * 180} -6l{side * 58} -28q{-side * 10} 28 0 56Z",
            art.lin("#a0f8e8 0,#30b8b0 1"),
            stroke=INK,
            stroke_width="2",
            stroke_linejoin="round",
        )
    art.rr(-200, -34, 400, 56, 28, art.lin(LOOK.plaque), stroke=INK, stroke_width="2.4")
    with art.clip('<rect x="-198" y="-32" width="396" height="52" rx="26"/>'):
        art.path("".join(f"M{x} 24l26 -60h18l-26 60Z" for x in range(-230, 200, 40)), "#ff7fb0")
    art.logo(0, -6, TITLE.upper(), 44, "#ffffff 0,#fff4c8 .5,#ffd24a 1", body=BODY, font="party", bend=0, fit=350)


def plate(art, colour):
    """A rosette."""
    for pleat in range(18):
        art.circle(
            48 * math.sin(pleat * math.tau / 18),
            48 * math.cos(pleat * math.tau / 18),
            9.5,
            "#fffaf0" if pleat % 2 else colour,
            stroke=INK,
        )
    art.circle(0, 0, 48, art.rad(motifs.light(colour), 0.5, 0.4, 0.7), stroke=art.lin(GOLD), stroke_width="3.5")


def top_hat(art):
    with art.at(14, -84, 1, 10):
        art.path(
            "M-62 0L-72 -92Q0 -108 72 -92L62 0Z",
            art.lin("#5a2878 0,#a050d0 .35,#38104c 1", 1, 0),
            stroke=INK,
            stroke_width="4",
        )
        art.path("M-63 -8L-66 -34Q0 -24 66 -34L63 -8Z", art.lin(GOLD), stroke=INK, stroke_width="3")
        art.path(
            "M-108 -4Q0 -22 108 -4Q60 22 0 22T-108 -4Z",
            "#5a2878",
            stroke=INK,
            stroke_width="4",
            stroke_linejoin="round",
        )
        peppermint(art, 40, -24, 22)


pictured = partial(motifs.pictured, STAGE)

SYMBOLS = {
    "ringmistress": motifs.wild(
        STAGE, plate, "#58d8c8", "ruby", gown="#e82868", eyes="#8a48d8", hair="#f078b0", hat=top_hat
    ),
    "tent": pictured(acts.big_top, "#58b8ff", moves.wobble, words="SCATTER", announces=True),
    "hat": Symbol(acts.magic_hat, moves.hop, motifs.light("#ffd24a"), announces=True),
    "horse": Symbol(acts.horse, moves.still, motifs.light("#ffd24a")),
    "clown": pictured(acts.clown_face, "#ffd24a", moves.shake, acts.burst),
    "lion": pictured(acts.lion, "#60d060", moves.lunge, acts.hoop),
    "seal": Symbol(acts.seal, moves.still, motifs.light("#ff8a48")),
    # Their light is cool: a warm one turns to mud on these reels.
    "cupcake": pictured(sweets.cupcake, "#90d8ff", moves.hop),
    "lollipop": pictured(sweets.lollipop, "#80f0e8", moves.swing),
    "doughnut": pictured(sweets.doughnut, "#90f8c8", moves.whirl),
    "cone": pictured(sweets.cone, "#48c8f8", moves.sway),
    "candy": pictured(sweets.candy, "#70e0ff", moves.wobble),
}

TRACERS = tracers.Light(STAGE, Scatter=tracers.ICE, Bonus=tracers.GOLD)
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = machine.lights(STAGE, 0.9, shade=False)


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.day), (FREE_LOOK, scene.night))
