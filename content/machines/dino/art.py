"""Volcano Valley: a crater full of jungle, in lime and rust."""

from dataclasses import replace
from functools import partial

from kit.palette import INK
from machines.dino import finds, scene
from machines.dino.tile import BODY, TITLE
from machines.parts import cabinet, machine, motifs, moves, symbols, tracers
from machines.parts.paint import inked, line
from machines.parts.stage import Stage

STAGE = Stage("dino", scene.LIGHTS, scene.DRIFT)
BONE_LENGTH = 52


def bone(art, x, y, turn, length):
    half = length / 2 - 6
    shape = f"M{-half} -3.6H{half}a5 5 0 1 1 6 3.6a5 5 0 1 1 -6 3.6H{-half}a5 5 0 1 1 -6 -3.6a5 5 0 1 1 6 -3.6Z"
    with art.at(x, y, 1, turn):
        art.path(shape, art.lin("#fffdf0 0,#f8e4b4 .5,#b88a50 1"), **inked(1.6))


def bones(art, stage, look):
    """A fence of them, in a bed of earth."""
    cabinet.outline(art, stage, stage.border / 2, stroke="#5a2410", stroke_width=stage.border - 3)
    left, top, right, bottom = stage.box(stage.border / 2)
    for (x, y), (to_x, to_y) in ((left, top), (right, top)), ((left, bottom), (right, bottom)), ((left, top), (left, bottom)), ((right, top), (right, bottom)):
        count = round(max(to_x - x, to_y - y) / BONE_LENGTH)
        for number in range(count):
            way = (number + 0.5) / count
            place = x + (to_x - x) * way, y + (to_y - y) * way
            bone(art, *place, 90 * (to_x == x), max(to_x - x, to_y - y) / count - 1)


def ferns(art, stage, look):
    """A tuft on each joint, around a stone of amber."""
    for x, y, outwards in stage.corners(stage.border / 2):
        for turn, length in (-78, 46), (78, 46), (-40, 52), (40, 52), (0, 56):
            scene.frond(art, x, y, length, outwards + turn, "#5cc02e" if turn else "#a0e040", turn < 0)
        art.gem(x, y, 14, look.stone, 7)


def pebble(art, width, height):
    """Of lava, which has cooled."""
    x, y = width / 2, height / 2
    shape = f"M{-x} {-y * 0.3:.1f}L{-x * 0.7:.1f} {-y}L{x * 0.6:.1f} {1 - y}L{x} {-y * 0.4:.1f}L{x * 0.9:.1f} {y * 0.7:.1f}L{x * 0.4:.1f} {y}L{-x * 0.6:.1f} {y - 0.6:.1f}Z"
    art.path(shape, INK, opacity=".4", transform="translate(0 1.6)")
    art.path(shape, art.lin("#d88a5a 0,#7c3a24 .2,#4c2018 .75,#341410 1"), **inked(1.4))
    line(art, f"M{-x * 0.74:.1f} {2 - y}L{x * 0.56:.1f} {3 - y}", "#ffd8a0", 1.2, opacity=".6")


LOOK = cabinet.Look(
    enamel="#f08a4a 0,#b8481c .5,#5a1c0c 1",
    reel="#8a2408 0,#d8501c .2,#ff9a54 .5,#d8501c .8,#8a2408 1",
    plaque="#b4e84a 0,#5cb02a .5,#1c6a2a 1",
    title=BODY,
    stone="#ffa61a",
    light="#f0ff9a",
    ornament=ferns,
    plate=pebble,
    inlay=bones,
)
FREE_LOOK = replace(LOOK, reel="#0c1c28 0,#144a50 .2,#1c7468 .5,#144a50 .8,#0c1c28 1", light="#ffb04a")


def sign(art):
    """A slab of lava rock, grown over from both ends."""
    with art.at(0, -2, 0.9):
        for side in -1, 1:
            for turn, length in (40, 62), (74, 74), (104, 66), (134, 50):
                scene.frond(art, side * 196, 4, length, side * turn, "#58b82e" if length < 70 else "#92dc3c", side < 0)
        slab = "M-222 -12L-206 -32L-150 -37L-118 -33L-30 -41L30 -38L96 -42L150 -35L208 -33L224 -8L216 20L196 32L120 31L70 36L-20 32L-90 37L-140 31L-204 32L-218 14Z"
        art.path(slab, INK, opacity=".55", filter=art.blur(4), transform="translate(0 6)")
        art.path(slab, art.lin("#e8a070 0,#a8542c .4,#5c2414 1"), **inked(3))
        with art.clip(f'<path d="{slab}"/>'):
            art.path("M-230 -60H230V-30Q0 -20 -230 -30Z", "#ffe0b0", opacity=".45")
            for d in "M-186 -40l10 18l-8 12l12 16", "M178 40l-10 -16l10 -12l-6 -12", "M-90 40l6 -12l-8 -8", "M100 -44l-6 12l8 8":
                line(art, d, "#ff9a2a", 5, opacity=".6")
                line(art, d, "#ffe48a", 2)
        art.logo(0, -1, TITLE.upper(), 50, "#ffffff 0,#f8ffb0 .35,#c4f03a .6,#6cc01a 1", "#f8ffd0", BODY, bend=0, fit=378)


pictured = partial(motifs.pictured, STAGE)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#a8e03a"), move=moves.hop, face=finds.hewn)

SYMBOLS = {
    "queen": motifs.wild(
        STAGE, finds.plate, "#ffa02a", "green", gown="#b8501c", eyes="#5aa020", hair="#c8481c", hat=finds.headdress
    ),
    "volcano": pictured(finds.volcano, "#ffa03a", moves.shake, words="SCATTER", announces=True),
    "egg": pictured(finds.egg, "#ffe04a", moves.still, words="BONUS", announces=True),
    "rex": pictured(finds.king, "#c8f04a", moves.still),
    "threehorn": pictured(finds.three_horn, "#5ad0f0", moves.nod),
    "amber": pictured(finds.amber, "#ffd04a", moves.swell),
    "ammonite": pictured(finds.ammonite, "#ff9ae0", moves.still),
    "A": letter("A", "#e8343a"),
    "K": letter("K", "#7cc81e"),
    "Q": letter("Q", "#9a50e0"),
    "J": letter("J", "#18a89a"),
    "10": letter("10", "#3a78e8"),
}

TRACERS = tracers.Light(STAGE, Scatter=tracers.GOLD, Bonus=tracers.ROSE)
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = machine.lights(STAGE, 1.6)


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.morning), (FREE_LOOK, scene.night), scene.BESIDE)
