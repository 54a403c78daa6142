"""Canyon Belle: a saloon in leather and turquoise."""

from dataclasses import replace
from functools import partial

from kit.palette import INK
from machines.zazavizuriro import heroes, props, scene
from machines.zazavizuriro.props import LEATHER, badge, stetson
from machines.zazavizuriro.tile import BODY, TITLE
from machines.parts import cabinet, machine, motifs, moves, symbols
from machines.parts.stage import Stage, around, picture
from machines.parts.symbols import Symbol

STAGE = Stage("zazavizuriro", scene.DRIFT)


def badges(art, stage, look):
    for x, y, _ in stage.corners(stage.border / 2):
        badge(art, x, y, 29)


def weave(art, stage, look):
    """A saddle blanket's diamonds between the lamps."""
    places = list(cabinet.lamp_places(stage))
    for number, ((x, y), (next_x, next_y)) in enumerate(zip(places, places[1:] + places[:1])):
        if x == next_x or y == next_y:
            with art.at((x + next_x) / 2, (y + next_y) / 2, 1, 90 * (x == next_x)):
                art.path("M-10 0L0 -6.5 10 0 0 6.5Z", ("#d82838", "#f0a020")[number % 2], stroke="#fff2cb", stroke_width="1.2")
                art.path("M-4 0L0 -2.6 4 0 0 2.6Z", INK)


LOOK = cabinet.Look(
    enamel="#58e0d0 0,#109898 .5,#08505c 1",
    reel="#1c0a04 0,#4a2410 .2,#6c3a1a .5,#4a2410 .8,#1c0a04 1",
    plaque=LEATHER,
    title=BODY,
    stone="#20c8c0",
    light="#ffd080",
    ornament=badges,
    inlay=weave,
)
FREE_LOOK = replace(LOOK, enamel=LEATHER, reel="#02181c 0,#084048 .2,#0c6068 .5,#084048 .8,#02181c 1")


def sign(art):
    """Stitched leather between two horns."""
    for side in -1, 1:
        horn = f"M{side * 170} -14Q{side * 250} 4 {side * 292} -30Q{side * 270} 34 {side * 170} 18Z"
        art.path(horn, art.lin("#fffaf0 0,#e0c090 1"), stroke=INK, stroke_width="2", stroke_linejoin="round")
    art.rr(-196, -32, 392, 60, 16, art.lin(LEATHER), stroke=INK, stroke_width="2.4")
    art.rr(-189, -25, 378, 46, 11, stroke="#ffe0b0", stroke_width="1.6", stroke_dasharray="6 4")
    art.logo(0, -3, TITLE.upper(), 46, body=BODY, bend=0, fit=346)


def plate(art, colour):
    art.rr(-55, -55, 110, 110, 12, art.lin(LEATHER), stroke=INK, stroke_width="2.4")
    art.rr(-51, -51, 102, 102, 9, stroke="#ffe0b0", stroke_width="1.2", stroke_dasharray="4 3")
    art.rr(-47, -47, 94, 94, 7, art.rad(motifs.light(colour), 0.5, 0.4, 0.7), stroke=INK, stroke_width="1.4")


def hero(figure, colour):
    def draw(art, t):
        plate(art, colour)
        motifs.flare(art, t)
        with art.clip('<path d="M-60 -70H60V-26L46 -20V47H-46V-20L-60 -26Z"/>'):
            figure(art, t)

    return Symbol(motifs.fitted(STAGE, draw), lit=motifs.light(colour))


def mixed(*names):
    """Only the paytable shows it: a fan of the symbols that pay in any mix."""

    def draw(art, t):
        step = 76 / (len(names) - 1)
        for number, name in enumerate(names):
            x = number * step - 38
            with art.at(x * 0.9, abs(x) / 4 - 20, 0.6, x / 4):
                SYMBOLS[name].draw(art, 0)
        art.ribbon(0, 46, 100, 36, "MIX", "ruby", 32)

    return Symbol(draw, lit=None, frames=1)


def boot(art, t):
    with art.at(-9, 51, 0.5):
        props.boot(art, spur=360 * t)


def stallion(art, t):
    art.circle(2, 2, 47, art.rad(motifs.light("#58b038")))
    props.rope(art, "M2 -47a49 49 0 0 0 0 98a49 49 0 0 0 0 -98", 6)
    with art.at(-1, 1, 0.98):
        props.stallion(art, heroes.wave(2 * t))


def west(art, t):
    art.glow(0, 0, 64, "#ffd24a", 0.8)
    badge(art, 0, -6, 52, 60 * moves.smooth(t))
    motifs.caption(art, "WEST", "#58e0d0", 40, 32)


pictured = partial(motifs.pictured, STAGE)


def letter(character, colour, suit, tilt):
    """A playing card that has been shot at. It needs no movie: the program rocks its still picture."""

    def draw(art, t):
        with art.at(0, 0, 1, tilt):
            art.shadow(-39, -50, 78, 100, 8, 3, 2, 0.7)
            art.rr(-39, -50, 78, 100, 8, art.rad(props.PAPER, r=0.8), **props.inked())
            art.rr(-34, -45, 68, 90, 5, stroke=colour, stroke_width="1.6")
            art.text(0, -2, character, 62, "title", motifs.enamel(colour), outline=3.4)
            props.pip(art, suit, -24, -35, 15)
            props.pip(art, suit, 24, 35, 15)
            art.circle(23, -35, 5, INK, stroke="#a86830", stroke_width="3", stroke_dasharray="3 1.4")

    return Symbol(motifs.fitted(STAGE, draw), lit=motifs.light(colour), frames=1)


DARK_HAT = partial(stetson, felt="#6a4030 0,#2c1410 1")
WILD = motifs.wild(STAGE, plate, "#f04838", "gold", gown="#109898", eyes="#8a5020", hair="#4a1c14", hat=DARK_HAT)


def wild(art, t):
    """Rows have no gap here: at full size her ribbon would hang into the window from above it."""
    with art.at(0, -2.5, 0.94):
        WILD.draw(art, t)


SYMBOLS = {
    "wild": replace(WILD, draw=wild, announces=True),
    "west": Symbol(motifs.fitted(STAGE, west), announces=True),
    "sheriff": hero(heroes.sheriff, heroes.SHERIFF_SKY),
    "belle": hero(heroes.belle, heroes.BELLE_SKY),
    "horse": pictured(stallion, "#80c848", moves.lunge),
    "train": pictured(props.locomotive, "#ffc048", moves.shake),
    "boot": pictured(boot, "#e87898", moves.hop),
    "A": letter("A", "#e83828", "Hearts", -5),
    "K": letter("K", "#10a0a8", "Spades", 4),
    "Q": letter("Q", "#a848d8", "Diamonds", -3),
    "J": letter("J", "#58a028", "Clubs", 6),
    "heroes": mixed("sheriff", "belle"),
    "mixed": mixed("horse", "boot", "train"),
}

MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = machine.lights(STAGE, 1.4, shade=False)


def lifted_cell(art):
    """What a winning symbol stands on while it is zoomed."""
    symbols.lit_cell(art, STAGE, motifs.light("#f8a840"), 0)


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.noon), (FREE_LOOK, scene.starlight))
    yield picture("reelBgWithBorder", around(STAGE.cell_width * 0.6), lifted_cell, density=1)
