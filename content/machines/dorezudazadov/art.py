"""Tiger Temple: a jungle in dark green and orange."""

from dataclasses import replace
from functools import partial

from kit.lettering import FONT
from kit.palette import GOLD, INK
from machines.dorezudazadov import dwellers, scene
from machines.dorezudazadov.tile import BODY, TITLE
from machines.parts import cabinet, machine, motifs, moves, symbols, tracers
from machines.parts.stage import Stage

STAGE = Stage("dorezudazadov", scene.LIGHTS, scene.DRIFT)


def masonry(art, stage, look):
    """Blocks of stone between two pillars, up which creepers climb."""
    middle, width = stage.border / 2 + 2, stage.border + 2
    cabinet.outline(art, stage, middle, stroke=art.lin(look.plaque), stroke_width=width)
    cabinet.outline(art, stage, middle, stroke="#3a2c18", stroke_width=width, stroke_dasharray="2 52")
    cabinet.outline(art, stage, middle, stroke=art.lin(look.enamel), stroke_width="9")
    left, top, right, bottom = stage.box(stage.border)
    for side, x in (-1, left + 4), (1, right - 4):
        drum = art.lin("#6a5430 0,#f0d898 .35,#b89458 .7,#54401c 1", 1, 0)
        for course in range(9):
            y, half = top + course * (bottom - top) / 9, 20 + 4 * (course % 4 == 0)
            art.rr(x - half, y, 2 * half, (bottom - top) / 9, 6, drum, stroke=INK, stroke_width="1.6")
            art.path(f"M{x} {y + 10}l11 18 -11 18 -11 -18Z", art.lin(look.enamel), stroke="#54401c", stroke_width="1.6")
        for turn in range(7):
            y = top + 50 + turn * 62
            art.path(f"M{x - side * 20} {y}q{side * 30} 4 {side * 44} 26", stroke="#1f6b30", stroke_width="4")
            art.leaf(x + side * 20, y + 22, 30, side * (60 + 50 * (turn % 2)), ("#3fae4a", "#6cc84c")[turn % 2])


def foliage(art, stage, look):
    for x, y, turn in stage.corners(stage.border / 2):
        for spread, size in (-125, 74), (125, 74), (-70, 54), (70, 54), (-30, 50), (30, 50), (0, 58):
            art.leaf(x, y, size, turn + spread, "#2fa04a" if size > 55 else "#6cc84c", 0.7)
        art.circle(x, y, 17, art.lin(GOLD), stroke=INK, stroke_width="1.5")
        art.gem(x, y, 13, look.stone, 6)


LOOK = cabinet.Look(
    enamel="#ffa040 0,#d85a14 .5,#7a2408 1",
    reel="#044030 0,#0c8a5c .2,#3cd494 .5,#0c8a5c .8,#044030 1",
    plaque="#d8b878 0,#8a6a3c .5,#4a3820 1",
    title=BODY,
    stone="#ff8a1c",
    light="#ffe070",
    ornament=foliage,
    inlay=masonry,
)
FREE_LOOK = replace(
    LOOK, enamel="#5cd880 0,#148a4a .5,#064028 1", reel="#1c0408 0,#54101a .2,#7c2018 .5,#54101a .8,#1c0408 1"
)


def sign(art):
    """The lintel of a gate, in steps."""
    for half, top in (120, -44), (180, -36), (236, -26):
        art.rr(-half, top, 2 * half, 26 - top, 5, art.lin(LOOK.plaque), stroke=INK, stroke_width="2")
    for side in -1, 1:
        for turn in 50, 80, 110:
            art.leaf(side * 226, 2, 62, side * turn, "#3fae4a", 0.6)
        art.icon("lotus", side * 232, -2, 58)
    art.logo(0, -5, TITLE.upper(), 52, "#fff6c0 0,#ffc040 .4,#ff8a1c .6,#e04a10 1", body=BODY, bend=0, fit=390)


def plate(art, colour):
    """A niche with a pointed arch."""
    motifs.shaped(art, "M-51 52V-22Q-51 -42 -22 -46Q-6 -48 0 -54Q6 -48 22 -46Q51 -42 51 -22V52Z", colour)


def smaller(figure):
    """For one whose top would stand out of its cell."""

    def draw(art, t):
        with art.at(0, 4, 0.9):
            figure(art, t)

    return draw


def striped(art, character, colour, t):
    """A letter in a tiger's coat."""
    size, y = {"10": (82, -2), "J": (86, -13), "Q": (92, -5)}.get(character, (100, -2))
    art.text(0, y, character, size, "script", "#ffd86a", INK, 11)
    for ink, width in ("#ffd86a", 8.5), (INK, 5):
        art.text(0, y, character, size, "script", ink, ink, width, deep=0)
    art.text(0, y, character, size, "script", motifs.enamel(colour), colour, 3.6, deep=0)
    word = f'<text y="{size * 0.35 + y}" font-family="{FONT["script"][0]}" font-size="{size}" text-anchor="middle">'
    with art.clip(f"{word}{character}</text>"):
        art.path("".join(f"M-60 {low}q60 -22 120 -30q-60 16 -120 35Z" for low in range(-22, 70, 15)), INK, opacity=".55")


def turban(art):
    art.leaf(0, -110, 104, 12, "#38c878", 0.5)
    for side in -1, 1:
        fold = f"M{side * 100} -44Q{side * 120} -150 0 -152Q{side * -50} -140 {side * -14} -70Q{side * 50} -84 {side * 100} -44Z"
        art.path(fold, art.lin("#ffc060 0,#f06a14 1"), stroke=INK, stroke_width="4")
        art.path(
            f"M{side * 96} -76Q{side * 60} -112 0 -98M{side * 84} -112Q{side * 50} -136 0 -122",
            stroke="#a83c0c",
            stroke_width="4",
        )
    art.circle(0, -96, 27, art.lin(GOLD), stroke=INK, stroke_width="3")
    art.gem(0, -96, 20, "#20c070", 6)


pictured = partial(motifs.pictured, STAGE, size=92)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#6cc84c"), move=moves.wobble, face=striped)

SYMBOLS = {
    "rani": motifs.wild(STAGE, plate, "#e04aa0", "gold", gown="#108a54", eyes="#b8701c", hair="#241028", hat=turban),
    "temple": pictured(smaller(dwellers.temple), "#ffd24a", moves.still, words="BONUS", announces=True),
    "tiger": pictured(dwellers.tiger, "#28b0d8", moves.lunge),
    "elephant": pictured(smaller(dwellers.elephant), "#ff8a2a", moves.still),
    "monkey": pictured(dwellers.monkey, "#58c8f0", moves.wobble),
    "snake": pictured(dwellers.cobra, "#ffd24a", moves.still),
    "lotus": pictured(dwellers.lotus, "#ff8fc8", moves.still),
    "A": letter("A", "#ff7a1c"),
    "K": letter("K", "#e8305c"),
    "Q": letter("Q", "#b058f0"),
    "J": letter("J", "#38a8f0"),
    "10": letter("10", "#a8d030"),
}

TRACERS = tracers.Fire()
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = machine.lights(STAGE, 2, shade=False)  # its leaves would slide under it


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.morning), (FREE_LOOK, scene.torchlight))
