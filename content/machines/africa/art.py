"""Amber Savanna: a plain at sunset, as bright as its name."""

from dataclasses import replace
from functools import partial

from kit.palette import INK, mix
from machines.africa import herd, scene
from machines.africa.herd import BEADS, CREAM, OCHRE, RED, TEAL
from machines.africa.tile import BODY, NAME
from machines.parts import cabinet, machine, motifs, moves, symbols, tracers
from machines.parts.paint import inked, line, shaded
from machines.parts.stage import Stage

STAGE = Stage("africa", scene.DRIFT)
STITCH = 15


def beadwork(art, stage, look):
    """Rows of triangles in red, cream and black."""
    middle = stage.border / 2
    cabinet.outline(art, stage, middle, stroke="#3a100c", stroke_width=stage.border - 2)
    for x, y, to_x, to_y, turn in stage.sides(middle):
        length = abs(to_x - x) + abs(to_y - y)
        steps = round(length / STITCH)
        for number in range(steps):
            way = (number + 0.5) / steps
            with art.at(x + (to_x - x) * way, y + (to_y - y) * way, 1, turn):
                half = length / steps / 2
                art.path(f"M{-half:.2f} 5.8L0 -5.8L{half:.2f} 5.8Z", art.lin(f"{mix(BEADS[number % 2 * 2], '#ffffff', 0.35)} 0,{BEADS[number % 2 * 2]} 1"))
                art.circle(half, -2.6, 2, CREAM)
    for edge in 2, stage.border - 2:
        cabinet.outline(art, stage, edge, stroke="#ffd08a", stroke_width="2")


def shields(art, stage, look):
    """One on each joint, before two spears."""
    for number, (x, y, outwards) in enumerate(stage.corners(stage.border / 2)):
        with art.at(x, y, 0.82, outwards):
            for turn in -42, 42:
                with art.at(0, 0, 1, turn):
                    line(art, "M0 26V-40", INK, 6)
                    line(art, "M0 26V-40", "#d89a50", 3.4)
                    art.path("M-7 -38L0 -60L7 -38Q0 -32 -7 -38Z", art.lin("#ffffff 0,#a8b8c8 1", 1, 0), **inked(1.8))
            hide = "M0 -36C20 -26 24 16 0 36C-24 16 -20 -26 0 -36Z"
            art.path(hide, shaded(art, (RED, TEAL)[number % 2]), **inked(2.4))
            with art.clip(f'<path d="{hide}"/>'):
                for dy in -18, 18:
                    art.path(f"M-26 {dy + 7}L0 {dy - 7}L26 {dy + 7}V{dy + 14}L0 {dy}L-26 {dy + 14}Z", CREAM)
            art.ellipse(0, 0, 7.4, 10, OCHRE, **inked(1.8))
            line(art, "M0 -34V34", INK, 1.6, opacity=".5")


LOOK = cabinet.Look(
    enamel="#ffb05a 0,#c8541c .5,#5a1c10 1",
    reel="#b85a10 0,#f0a02a .2,#ffd468 .5,#f0a02a .8,#b85a10 1",
    plaque="#ffb83a 0,#e0601c .5,#8a1c18 1",
    title=BODY,
    stone="#ffb02a",
    light="#ffd88a",
    ornament=shields,
    inlay=beadwork,
)
FREE_LOOK = replace(LOOK, reel="#0a0824 0,#24185a .2,#44307c .5,#24185a .8,#0a0824 1", light="#ffa04a")


def sign(art):
    """A carved board between the tusks of an old bull."""
    with art.at(0, 4, 0.78):
        for side in -1, 1:
            art.path(f"M{side * 196} 20C{side * 262} 24 {side * 282} -22 {side * 258} -56C{side * 254} -26 {side * 232} -14 {side * 196} -14Z", art.lin("#ffffff 0,#fff0cc .5,#d8a464 1"), **inked(3))
            for x in 206, 216:
                line(art, f"M{side * x} {-13 - (x - 206) * 0.1:.0f}V{20}", RED, 5)
        board = "M-204 -26L-150 -33L0 -37L150 -33L204 -26L212 2L200 29L140 33L0 37L-140 33L-200 29L-212 2Z"
        art.path(board, INK, opacity=".5", filter=art.blur(4), transform="translate(0 6)")
        art.path(board, art.lin("#e89a4a 0,#a84c1c .5,#5a200c 1"), **inked(3))
        with art.clip(f'<path d="{board}"/>'):
            for step in range(-14, 15):
                for y, way in (-40, 1), (40, -1):
                    art.path(f"M{step * 16 - 8} {y}l8 {13 * way}l8 {-13 * way}Z", (OCHRE, CREAM)[step % 2])
        art.path(board, **inked(3))
        art.logo(0, -1, NAME, 46, "#ffffff 0,#fff6c0 .35,#ffd04a .6,#ff8a1a 1", "#fff6d0", BODY, bend=0, fit=372)


pictured = partial(motifs.pictured, STAGE)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#ffa83a"), move=moves.bloom, face=herd.painted)

SYMBOLS = {
    "queen": motifs.wild(STAGE, herd.plate, "#ffb83a", "ruby", gown="#1ca890", eyes="#c8781c", hair="#2a1418", hat=herd.wrap),
    "drums": pictured(herd.drums, "#ffe08a", moves.still, words="SCATTER", announces=True),
    "crate": pictured(herd.crate, "#7ae8c8", moves.still, words="BONUS", announces=True),
    "lion": pictured(herd.king, "#ffd04a", moves.still),
    "elephant": pictured(herd.elephant, "#a8c8ff", moves.still),
    "giraffe": pictured(herd.giraffe, "#c8f07a", moves.still),
    "zebra": pictured(herd.zebra, "#ff9ac0", moves.still),
    "A": letter("A", "#e8343a"),
    "K": letter("K", "#2a62e0"),
    "Q": letter("Q", "#b04ae0"),
    "J": letter("J", "#1ca88a"),
    "10": letter("10", "#5a4038"),
}

TRACERS = tracers.Light(STAGE, Scatter=tracers.GOLD, Bonus=tracers.ICE)
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = machine.lights(STAGE, 1.7)


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.sunset), (FREE_LOOK, scene.night))
