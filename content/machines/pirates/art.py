"""Pearl Pirates: a lagoon in sea blue and silver."""

from dataclasses import replace
from functools import partial

from kit.palette import GOLD, INK
from machines.pirates import scene, treasures
from machines.pirates.tile import BODY, TITLE
from machines.pirates.treasures import pearl, scallop
from machines.parts import cabinet, features, machine, motifs, moves, symbols, tracers
from machines.parts.stage import Stage
from machines.parts.symbols import Symbol

STAGE = Stage("pirates", scene.DRIFT)


def timber(art, stage, look):
    """Planks, with a rope around them."""
    middle = stage.border / 2 + 1
    cabinet.outline(art, stage, middle, stroke=art.lin("#c8844a 0,#8a4a22 .5,#54280f 1"), stroke_width=stage.border - 4)
    for distance, dashes in (middle - 5, "70 14 30 9"), (middle + 5, "40 11 90 16"):
        cabinet.outline(art, stage, distance, stroke="#3a1a08", stroke_dasharray=dashes, opacity=".6")
    cabinet.outline(art, stage, middle, stroke="#3a1a08", stroke_width=stage.border - 4, stroke_dasharray="1.5 107")
    cabinet.outline(art, stage, stage.border + 2, stroke=INK, stroke_width="11")
    cabinet.outline(art, stage, stage.border + 2, stroke="#e8c488", stroke_width="8")
    cabinet.outline(art, stage, stage.border + 2, stroke="#8a5a2a", stroke_width="8", stroke_dasharray="2 6")


def shells(art, stage, look):
    for x, y, turn in stage.corners(stage.border / 2):
        scallop(art, x, y, 40, turn)
        pearl(art, x, y, 11)


LOOK = cabinet.Look(
    enamel="#4fe0d8 0,#0f8fa8 .5,#084a70 1",
    reel="#04184c 0,#0c54ac .2,#2494e8 .5,#0c54ac .8,#04184c 1",
    plaque="#c8844a 0,#8a4a22 .5,#54280f 1",
    title=BODY,
    stone="#19b8c8",
    light="#a0fff0",
    metal=motifs.SILVER,
    ornament=shells,
    inlay=timber,
)
FREE_LOOK = replace(
    LOOK, enamel="#c08aff 0,#6a34c8 .5,#2c1470 1", reel="#031a20 0,#08484c .2,#0e6e6a .5,#08484c .8,#031a20 1"
)


def sign(art):
    """A plank from a wreck."""
    plank = "M-205 -26L200 -30 188 -14 210 -4 194 8 204 24 -200 28 -186 12 -212 2 -192 -10Z"
    art.path(plank, art.lin(LOOK.plaque), stroke=INK, stroke_width="2.4", stroke_linejoin="round")
    art.path("M-190 -11H186M-184 11H192", stroke="#3a1a08", stroke_width="1.2", opacity=".6")
    for side in -1, 1:
        art.icon("anchor", side * 214, 0, 58, turn=side * 18)
    art.logo(0, -2, TITLE.upper(), 44, "#ffffff 0,#e8f8ff .42,#a0d8f8 .58,#d8c0ff 1", "#ffffff", BODY, bend=0.0001, fit=350)


def plate(art, colour):
    """Bound with rope."""
    art.rr(-69, -52, 138, 104, 18, art.rad(motifs.light(colour), 0.5, 0.4, 0.7), stroke=INK, stroke_width="9")
    art.rr(-69, -52, 138, 104, 18, stroke="#e8c488", stroke_width="6")
    art.rr(-69, -52, 138, 104, 18, stroke="#8a5a2a", stroke_width="6", stroke_dasharray="1.6 5")


def tricorn(art):
    brim = "M-150 -62Q-120 -150 -62 -132Q0 -196 62 -132Q120 -150 150 -62Q70 -100 0 -66Q-70 -100 -150 -62Z"
    art.path(brim, art.lin("#3a4a8c 0,#141c48 1"), stroke=INK, stroke_width="16", stroke_linejoin="round")
    art.path(brim, art.lin("#3a4a8c 0,#141c48 1"), stroke=art.lin(GOLD), stroke_width="8", stroke_linejoin="round")
    art.icon("skull-and-crossbones", 0, -118, 72)


def tide(art, t):
    """A shell on deep water, which runs out and leaves nothing."""
    w, h = STAGE.cell_width, STAGE.cell_height
    ebb = moves.smooth(moves.within(t, 0.1, 0.85))
    if ebb == 1:
        return
    with art.clip(features.rounded(-w / 2, -h / 2, w, h, 9)):
        waves = "".join(f"q11 {9 if crest % 2 else -9} 22 0" for crest in range(10))
        water = f"M{-w / 2 - 44 * ebb - 2:.1f} {(h + 22) * ebb - h / 2 - 8:.1f}{waves}v{h + 20}h-220Z"
        art.path(water, art.lin("#8ff4f0 0,#22b4d8 .35,#3a3cb0 1"), stroke="#eafffc", stroke_width="5")
        for x, y, r in (-52, 24, 6), (-44, -22, 4), (-56, -4, 2.5), (50, -18, 6.5), (55, 14, 3), (45, 33, 4):
            art.circle(x, y + h * ebb, r, "#ffffff", stroke="#eafffc", stroke_width="1.2", fill_opacity=".25")
    with art.group(opacity=round(1 - ebb, 2)):
        art.rr(1.5 - w / 2, 1.5 - h / 2, w - 3, h - 3, 8, stroke=art.lin(motifs.SILVER), stroke_width="3")
    if (gone := moves.within(t, 0.15, 0.55)) < 1:
        with art.at(0, 0, 1 + 0.25 * gone, opacity=round(1 - gone, 2)):
            scallop(art, 0, 29, 62, colour="#c8a0ff")
            art.text(0, 0, "?", 48, "title", "#ffffff 0,#ffe88f 1", "#4a1268")
    symbols.sparkles(art, moves.within(t, 0.2, 0.85), motifs.CORNER_GLINTS)


pictured = partial(motifs.pictured, STAGE)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#2fc8e0"), move=moves.rock, face=treasures.driftwood)

SYMBOLS = {
    "captain": motifs.wild(
        STAGE, plate, "#ff5a78", "ruby", gown="#1a5ab0", eyes="#2f9ad8", hair="#b8441c", hat=tricorn
    ),
    "map": pictured(treasures.chart, "#ffc04a", moves.wobble, words="FEATURE", announces=True),
    "flag": pictured(treasures.jolly_roger, "#ffb02a", moves.still, plate, words="SPECIAL", announces=True),
    "Mystery": Symbol(tide, moves.still, lit=None, frames=16),
    "parrot": pictured(treasures.parrot, "#58d8f0", moves.still, plate),
    "oyster": pictured(treasures.oyster, "#c070f0", moves.still),
    "ship": pictured(treasures.porthole, "#ffa040", moves.swell),
    "compass": pictured(treasures.compass, "#58b8ff", moves.swell),
    "anchor": pictured(treasures.anchor, "#38d8c0", moves.swing),
    "A": letter("A", "#ee2f5b"),
    "K": letter("K", "#ff9a2a"),
    "Q": letter("Q", "#c05af0"),
    "J": letter("J", "#2fc86c"),
    "10": letter("10", "#28c8e0"),
}

TRACERS = tracers.Fire()
MOVIES = symbols.movies(SYMBOLS) + features.LOCKED_MOVIES
ANIMATIONS = machine.lights(STAGE, 1.6)


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.afternoon), (FREE_LOOK, scene.moonlight), scene.BESIDE)
    yield from features.locked_wilds(STAGE, LOOK, SYMBOLS["captain"], SYMBOLS["flag"])
