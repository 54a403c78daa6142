"""Amber Savanna: a plain at sunset, as bright as its name."""

import math
from dataclasses import replace
from functools import partial

from kit.palette import INK, mix
from machines.africa import herd, scene
from machines.africa.herd import BEADS, CREAM, OCHRE, RED, TEAL
from machines.africa.tile import BODY, TITLE
from machines.parts import cabinet, machine, motifs, moves, symbols, tracers
from machines.parts.paint import ball, inked, line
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


def baskets(art, stage, look):
    """Coiled of grass, seen from above; beside the columns of numbers."""
    for number, (x, y, _) in enumerate(stage.corners(stage.border / 2)):
        colour = (RED, TEAL)[number % 2]
        with art.at(x - 9 * math.copysign(1, x), y + 8 * math.copysign(1, y + 30), 0.9):
            art.circle(0, 2.5, 30, INK, opacity=".45")
            art.circle(0, 0, 29, art.lin("#fff0b8 0,#f0bc5c .5,#a8641c 1"), **inked(2.4))
            for ring, (r, width) in enumerate(((24, 5), (14.5, 5))):
                steps = 12 - 4 * ring
                for step in range(steps):
                    with art.at(0, 0, 1, 360 / steps * step):
                        half = math.pi * r / steps
                        art.path(f"M{-half:.1f} {2 - r}L0 {-r - width:.1f}L{half:.1f} {2 - r}Q0 {-r - 1} {-half:.1f} {2 - r}Z", (colour, "#3a1420")[ring])
            for r in 26, 21.6, 17.2, 12.8:
                art.circle(0, 0, r, stroke="#7a3c14", stroke_width="1", opacity=".55")
            ball(art, 0, 0, 8, look.stone, 2)


def bead(art, width, height):
    """Of dark wood, with a ring of brass at each end."""
    x, y = width / 2, height / 2
    art.rr(-x, 1.6 - y, width, height, y, INK, opacity=".4")
    art.rr(-x, -y, width, height, y * 0.8, art.lin("#e8a060 0,#8a3c1c .18,#5a2014 .75,#3a1210 1"), **inked(1.4))
    for side in -1, 1:
        line(art, f"M{side * (x - 2.6)} {4.4 - y}Q{side * (x - 1.6)} 0 {side * (x - 2.6)} {y - 4.4}", OCHRE, 1.5)


LOOK = cabinet.Look(
    enamel="#ffb05a 0,#c8541c .5,#5a1c10 1",
    reel="#b85a10 0,#f0a02a .2,#ffd468 .5,#f0a02a .8,#b85a10 1",
    plaque="#ffb83a 0,#e0601c .5,#8a1c18 1",
    title=BODY,
    stone="#ffb02a",
    light="#ffd88a",
    ornament=baskets,
    plate=bead,
    inlay=beadwork,
)
FREE_LOOK = replace(LOOK, reel="#0a0824 0,#24185a .2,#44307c .5,#24185a .8,#0a0824 1", light="#ffa04a")


def sign(art):
    """A carved board between strings of amber."""
    with art.at(0, 4, 0.78):
        for side in -1, 1:
            string = [(side * x, y, r) for x, y, r in ((212, 8, 17), (238, 3, 15), (259, -9, 13), (273, -26, 11), (279, -44, 9))]
            line(art, "M" + "L".join(f"{x} {y}" for x, y, _ in string), INK, 5)
            for x, y, r in reversed(string):
                ball(art, x, y, r, "#f59a1c", 2.6)
                art.ellipse(x - r * 0.25, y - r * 0.5, r * 0.4, r * 0.2, "#fffbe0", opacity=".8")
        board = "M-204 -26L-150 -33L0 -37L150 -33L204 -26L212 2L200 29L140 33L0 37L-140 33L-200 29L-212 2Z"
        art.path(board, INK, opacity=".5", filter=art.blur(4), transform="translate(0 6)")
        art.path(board, art.lin("#e89a4a 0,#a84c1c .5,#5a200c 1"), **inked(3))
        with art.clip(f'<path d="{board}"/>'):
            for step in range(-14, 15):
                for y, way in (-40, 1), (40, -1):
                    art.path(f"M{step * 16 - 8} {y}l8 {13 * way}l8 {-13 * way}Z", (OCHRE, CREAM)[step % 2])
        art.path(board, **inked(3))
        art.logo(0, -1, TITLE.upper(), 46, "#ffffff 0,#fff6c0 .35,#ffd04a .6,#ff8a1a 1", "#fff6d0", BODY, bend=0, fit=372)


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
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.sunset), (FREE_LOOK, scene.night), scene.BESIDE)
