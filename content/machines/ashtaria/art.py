"""Lantern Bazaar: a market at the blue hour, hung with raspberry silk."""

from dataclasses import replace
from functools import partial

from kit.palette import GOLD, INK
from machines.ashtaria import scene, wares
from machines.ashtaria.genie import PLUM, SAFFRON, TEAL
from machines.ashtaria.tile import BODY, TITLE
from machines.parts import cabinet, machine, motifs, moves, symbols, tracers
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.stage import Stage

STAGE = Stage("ashtaria", scene.LIGHTS, scene.DRIFT)
TILE = 17


def tiles(art, stage, look):
    """Stars and crosses of glazed clay."""
    middle = stage.border / 2
    cabinet.outline(art, stage, middle, stroke="#3a0a38", stroke_width=stage.border - 1)
    for x, y, to_x, to_y, _ in stage.sides(middle):
        steps = round((abs(to_x - x) + abs(to_y - y)) / TILE)
        for number in range(steps):
            way = (number + 0.5) / steps
            px, py = x + (to_x - x) * way, y + (to_y - y) * way
            colour = (SAFFRON, TEAL)[number % 2]
            wares.star8(art, px, py, 7.4, shaded(art, colour), **inked(1.1))
            wares.star8(art, px, py, 3.2, "#fff4d0", 22.5)
    for edge in 1.4, stage.border - 1.4:
        cabinet.outline(art, stage, edge, stroke="#ffd24a", stroke_width="2.2")


def medallions(art, stage, look):
    """On each joint, with a tassel."""
    for x, y, _ in stage.corners(stage.border / 2):
        if y < stage.y:
            for dx, colour in (-5, "#ff5a8a"), (5, "#ffb01a"), (0, "#ff8a4a"):
                line(art, f"M{x + dx * 0.4} {y + 20}L{x + dx} {y + 46}", INK, 7)
                line(art, f"M{x + dx * 0.4} {y + 20}L{x + dx} {y + 46}", colour, 4.4)
            ball(art, x, y + 25, 6, "#ffd24a", 1.8)
        wares.star8(art, x, y + 2, 30, INK, opacity=".4", filter=art.blur(3))
        wares.star8(art, x, y, 28, art.lin(GOLD), **inked(2.4))
        wares.star8(art, x, y, 21, shaded(art, PLUM), 22.5, **inked(1.6))
        art.gem(x, y, 11, look.stone)


LOOK = cabinet.Look(
    enamel="#ffb84a 0,#c8541c .5,#5a1030 1",
    reel="#8a0c40 0,#d42864 .2,#ff6c94 .5,#d42864 .8,#8a0c40 1",
    plaque="#ffc04a 0,#e0701c .5,#8a1c3a 1",
    title=BODY,
    stone="#1cc8b8",
    light="#ffd07a",
    ornament=medallions,
    inlay=tiles,
    button=cabinet.PALE,
)
FREE_LOOK = replace(LOOK, reel="#180434 0,#44127a .2,#7430b4 .5,#44127a .8,#180434 1", light="#ffc06a")


def sign(art):
    """An awning between two lanterns."""
    with art.at(0, 3, 0.82):
        for side, colour in (-1, "#ff5a8a"), (1, TEAL):
            line(art, f"M{side * 190} -26Q{side * 226} -46 {side * 244} -30", INK, 9)
            line(art, f"M{side * 190} -26Q{side * 226} -46 {side * 244} -30", "#ffc83a", 5)
            wares.lantern(art, side * 244, -26, 0.66, colour)
        cloth = "M-196 -37Q0 -46 196 -37L212 22" + "".join(f"q{-13.25:g} 22 {-26.5:g} 0" for _ in range(16)) + "Z"
        art.path(cloth, INK, opacity=".5", filter=art.blur(4), transform="translate(0 6)")
        art.path(cloth, art.lin("#d8408a 0,#8a1c6a .5,#4a0a48 1"), **inked(3))
        with art.clip(f'<path d="{cloth}"/>'):
            for stripe in range(-8, 8, 2):
                art.path(f"M{stripe * 24.5} -50H{(stripe + 1) * 24.5}L{(stripe + 1) * 26.5} 50H{stripe * 26.5}Z", art.lin("#ffd87a 0,#ffa81a .5,#c8601c 1"), opacity=".9")
            art.path("M-220 -50H220V-30Q0 -40 -220 -30Z", "#fff", opacity=".3")
        art.path(cloth, **inked(3))
        line(art, "M-200 -36Q0 -46 200 -36", INK, 10)
        line(art, "M-200 -36Q0 -46 200 -36", "#ffd24a", 6)
        art.logo(0, -2, TITLE.upper(), 47, "#ffffff 0,#fff6c0 .35,#ffd84a .6,#ff9a1a 1", "#fff6d0", BODY, bend=0, fit=366)


pictured = partial(motifs.pictured, STAGE)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#e05ab0"), move=moves.swing, face=wares.chased)

SYMBOLS = {
    "queen": motifs.wild(STAGE, wares.plate, "#ff9a3a", "blue", gown="#12a89a", eyes="#8a4ac8", hair="#2a1030", hat=wares.veil),
    "lamps": pictured(wares.lamps, "#ffc04a", moves.still, words="SCATTER", announces=True),
    "sack": pictured(wares.bargain, "#8af0d8", moves.still, words="BONUS", announces=True),
    "genie": pictured(wares.spirit, "#ffd06a", moves.still),
    "camel": pictured(wares.camel, "#ff8ac0", moves.still),
    "carpet": pictured(wares.carpet, "#7ae8e0", moves.still),
    "spices": pictured(wares.spices, "#c8a0ff", moves.still),
    "A": letter("A", "#f0384a"),
    "K": letter("K", "#f0921a"),
    "Q": letter("Q", "#9a50f0"),
    "J": letter("J", "#18a88a"),
    "10": letter("10", "#2a86f0"),
}

TRACERS = tracers.Light(STAGE, Scatter=tracers.GOLD, Bonus=tracers.ROSE)
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = machine.lights(STAGE, 1.3)


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.evening), (FREE_LOOK, scene.festival), scene.BESIDE)
