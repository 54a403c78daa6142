"""Crown of Roses: a palace garden in rose and violet."""

import math
from dataclasses import replace

from kit.palette import GOLD, GOLD_TEXT, INK
from machines.floral import scene
from machines.floral.tile import BODY, TITLE
from machines.parts import cabinet, machine, moves, symbols, tracers
from machines.parts.moves import hump
from machines.parts.paint import inked
from machines.parts.stage import Stage
from machines.parts.symbols import Symbol, sparkles

STAGE = Stage("floral", scene.DRIFT, title_anchor=-300)
LOOK = cabinet.Look(
    enamel="#f4486b 0,#a8124a .5,#5c0730 1",
    reel="#150a3c 0,#3b1f86 .2,#5a34b4 .5,#3b1f86 .8,#150a3c 1",
    plaque="#7d2ab0 0,#4a1482 .5,#260852 1",
    title=BODY,
    stone="#e8255f",
    light="#ffb070",
)
FEAST = replace(
    LOOK,
    enamel="#6fd0ff 0,#2a6ad8 .5,#142a80 1",
    reel="#2a0420 0,#6e1048 .2,#a02066 .5,#6e1048 .8,#2a0420 1",
    light="#9fd8ff",
)
VIOLET = "#ffd9f4 0,#d068e8 .45,#5a24b0 1"
PINK = "#ffe9f4 0,#ff5fa2 .45,#a8186e 1"  # behind what is gold itself


def queen(art, t):
    art.ellipse(0, 4, 50, 54, INK, opacity=".6", filter=art.blur(3))
    art.ellipse(0, 0, 50, 54, art.lin(GOLD), stroke=INK, stroke_width="1.4")
    for pearl in range(28):
        angle = math.tau * (pearl + 2 * t) / 28
        art.circle(
            round(46.5 * math.sin(angle), 1),
            round(-50.5 * math.cos(angle), 1),
            2,
            "#fff8d0",
            stroke="#8a4510",
            stroke_width=".5",
        )
    art.ellipse(0, 0, 43, 47, art.rad("#ffc4dc 0,#d0409a .55,#5a1678 1", 0.5, 0.4, 0.6), stroke=INK, stroke_width="1.6")
    with art.clip('<path d="M-50 -80H50L43 -20V0A43 47 0 0 1 -43 0V-20Z"/>'):
        art.queen(0, 2, 168, "#c21a56", turn=round(-4 + 9 * math.sin(math.tau * t), 1))
    art.ribbon(0, 44, 70, 25, "WILD", "purple", 20)
    sparkles(art, t, ((-24, -48, 11), (22, -44, 13), (-38, 20, 9), (40, 12, 10)))


def palace(art, t):
    """Of white stone, with roofs of ruby; its flags fly."""
    stone = art.lin("#fff4f8 0,#f0c8e0 .6,#a878c0 1")
    for x, wide, top, roof in (-33, 22, -12, 30), (33, 22, -12, 30), (0, 30, -24, 34):
        art.rr(x - wide / 2, top, wide, 40 - top, 2, stone, **inked(2.6))
        art.path(f"M{x - wide / 2 - 6} {top + 2}L{x} {top - roof}L{x + wide / 2 + 6} {top + 2}Z", art.lin("#ff8ab0 0,#e8255f .5,#8a0c48 1"), **inked(2.6))
        wave = 3 * math.sin(math.tau * 2 * t + x)
        art.path(f"M{x} {top - roof + 3}V{top - roof - 11}L{x + 13} {top - roof - 7 + wave:.1f}L{x} {top - roof - 3}", "#ffd24a", **inked(2))
    art.path("M-50 8h8v6h7v-6h8v6h7v-6h8v6h24v-6h8v6h7v-6h8v6h7v-6h8V42H-50Z", stone, **inked(2.6))
    for x in -33, 0, 33:
        art.path(f"M{x - 4} {-1 if x else -8}v-7a4 4 0 0 1 8 0v7Z", "#ffe27a", **inked(1.8))
    art.path("M-12 42V27A12 13 0 0 1 12 27V42Z", art.lin("#ffe27a 0,#ff9a3a 1"), **inked(2.6))
    art.path("M0 15V42M-11 30H11", stroke="#8a3a10", stroke_width="2")


def castle(art, t):
    art.glow(0, -6, 62, "#8fd8ff", 0.75)
    with art.at(0, -3, 0.87):
        palace(art, t)
    art.text(0, 43, "SCATTER", 23, "party", "#ffffff 0,#c8f0ff .45,#5ab8f8 1", "#14205c", fit=108)
    sparkles(art, t, ((-36, -40, 14), (38, -34, 15), (0, -52, 12), (-42, 4, 10), (44, 8, 11)))


def chest(art, t):
    is_open = 0.4 < t < 0.92
    art.glow(0, 0, 60, "#ffd76a", 0.6)
    art.chest(0, -2 if is_open else -8, 82, "#c2185b", opened=is_open)
    art.text(0, 42, "BONUS", 26, "party", GOLD_TEXT, "#6b1238")
    for coin in range(5 * is_open):
        flight = moves.within(t, 0.4, 0.92)
        art.coin((coin - 2) * 19 * flight, -12 - (42 - 5 * abs(coin - 2)) * hump(flight, 0, 1.3), 7)


def rose(art, t):
    art.rose(0, -3, 41, "#f0264f", turn=round(120 * moves.smooth(t)) % 120)
    for petal in range(6 * (t > 0.25)):
        flight = moves.within(t, 0.25, 1)
        angle, reach = math.tau * petal / 6 + flight, 34 + 20 * flight
        with art.at(
            reach * math.cos(angle),
            reach * math.sin(angle),
            1,
            200 * flight + 60 * petal,
            opacity=round(hump(flight), 2),
        ):
            art.ellipse(0, 0, 6.5, 4, art.lin("#ffb0c8 0,#ee2f5b 1"), stroke=INK, stroke_width=".6")


def crown(art, t):
    art.crown(0, 1, 102)
    sparkles(art, t, ((-44, -18, 10), (-22, -32, 10), (0, -40, 13), (22, -32, 10), (44, -18, 10)))


def sapphire(art, t):
    art.gem(0, 0, 43, "#2f8df0", 8, turn=round(90 * moves.smooth(t)) % 45)
    art.twinkle(24, -27, 11 + 14 * hump(t), turn=90 * t)
    sparkles(art, t, ((-28, 20, 11), (-20, -28, 9), (30, 22, 10)))


def ring(art, t):
    """Gold, with an emerald."""
    art.circle(0, 17, 29, stroke=INK, stroke_width="13", opacity=".5", filter=art.blur(2))
    art.circle(0, 14, 29, stroke=INK, stroke_width="14")
    art.circle(0, 14, 29, stroke=art.lin(GOLD), stroke_width="11")
    art.path(
        "M-29 4A31 31 0 0 1 -17 -12M22 35A31 31 0 0 1 2 45",
        stroke="#fffbe0",
        stroke_width="2.4",
        stroke_linecap="round",
        opacity=".8",
    )
    for side in -1, 1:
        art.leaf(side * 10, -17, 27, side * 78, "#ffc342")
        art.gem(side * 23, -11, 5.5, "#ff7fa5", 6)
    art.circle(0, -24, 24, art.lin(GOLD), stroke=INK, stroke_width="1.5")
    art.gem(0, -24, 20, "#20c070", 6)
    sparkles(art, t, ((10, -36, 16), (-28, 26, 9), (28, 4, 9)))


def letter(character, colour):
    """In a win it bows, unless that takes it out of its cell, and a rose opens at its foot."""

    def draw(art, t):
        art.letter(0, -2, character, 106 if len(character) == 1 else 90, colour)
        if (size := hump(t) ** 0.6) > 0.1:
            art.rose(30, 26, round(19 * size, 1), "#ff7fa5", 3, round(140 * t))
        sparkles(art, t, ((-34, -30, 13), (30, -34, 9)))

    return Symbol(draw, moves.nod if len(character) == 1 else moves.swell, VIOLET, frames=20)


SYMBOLS = {
    "queen": Symbol(queen, moves.sway, frames=30),
    "castle": Symbol(castle, moves.hop, "#eaffff 0,#58b8ff .45,#3a34b8 1", announces=True),
    "chest": Symbol(chest, moves.shake, announces=True),
    "rose": Symbol(rose, moves.bloom),
    "crown": Symbol(crown, moves.hop, PINK),
    "sapphire": Symbol(sapphire, moves.flip),
    "ring": Symbol(ring, moves.swing, PINK),
    "A": letter("A", "#ee2f5b"),
    "K": letter("K", "#3f8cf5"),
    "Q": letter("Q", "#a04bf0"),
    "J": letter("J", "#2fb35c"),
    "10": letter("10", "#ff8a2a"),
}

TRACERS = tracers.Light(STAGE, Scatter=tracers.GOLD, Bonus=tracers.ROSE)
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = machine.lights(STAGE, 1.2)


def sign(art):
    cabinet.plaque(art, TITLE.upper(), LOOK)


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.dusk), (FEAST, scene.feast))
