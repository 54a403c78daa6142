"""Canyon Belle: a saloon in leather and turquoise."""

import math
from dataclasses import replace
from functools import partial

from kit.palette import GOLD, INK
from machines.zazavizuriro import scene
from machines.zazavizuriro.tile import BODY, NAME
from machines.parts import cabinet, motifs, moves, symbols
from machines.parts.stage import Stage
from machines.parts.symbols import Symbol

STAGE = Stage("zazavizuriro")
LEATHER = "#c8844a 0,#8a4a22 .5,#54280f 1"


def badge(art, x, y, r, turn=0):
    """A sheriff's star."""
    with art.at(x, y, r / 50, turn):
        point = (
            lambda i: f"{(25 if i % 2 else 46) * math.sin(i * math.pi / 6):.1f} {(25 if i % 2 else 46) * math.cos(i * math.pi / 6):.1f}"
        )
        art.path(
            "M" + "L".join(map(point, range(12))) + "Z",
            art.lin(GOLD),
            stroke=INK,
            stroke_width="2.4",
            stroke_linejoin="round",
        )
        for tip in range(0, 12, 2):
            art.circle(*map(float, point(tip).split()), 6, art.lin(GOLD), stroke=INK, stroke_width="2")
        art.gem(0, 0, 15, "#20c8c0")


def badges(art, stage, look):
    left, top, right, bottom = stage.box(stage.border / 2)
    for x, y in (left, top), (right, top), (right, bottom), (left, bottom):
        badge(art, x, y, 29)


LOOK = cabinet.Look(
    enamel="#58e0d0 0,#109898 .5,#08505c 1",
    reel="#1c0a04 0,#4a2410 .2,#6c3a1a .5,#4a2410 .8,#1c0a04 1",
    plaque=LEATHER,
    title=BODY,
    stone="#20c8c0",
    light="#ffd080",
    ornament=badges,
)
FREE_LOOK = replace(LOOK, enamel=LEATHER, reel="#02181c 0,#084048 .2,#0c6068 .5,#084048 .8,#02181c 1")


def sign(art):
    """Stitched leather between two horns."""
    for side in -1, 1:
        horn = f"M{side * 170} -14Q{side * 250} 4 {side * 286} -44Q{side * 270} 30 {side * 170} 18Z"
        art.path(horn, art.lin("#fffaf0 0,#e0c090 1"), stroke=INK, stroke_width="2", stroke_linejoin="round")
    art.rr(-196, -32, 392, 60, 16, art.lin(LEATHER), stroke=INK, stroke_width="2.4")
    art.rr(-189, -25, 378, 46, 11, stroke="#ffe0b0", stroke_width="1.6", stroke_dasharray="6 4")
    art.logo(0, -3, NAME, 46, body=BODY, bend=0, fit=346)


def plate(art, colour):
    art.rr(-55, -55, 110, 110, 12, art.lin(LEATHER), stroke=INK, stroke_width="2.4")
    art.rr(-51, -51, 102, 102, 9, stroke="#ffe0b0", stroke_width="1.2", stroke_dasharray="4 3")
    art.rr(-47, -47, 94, 94, 7, art.rad(motifs.light(colour), 0.5, 0.4, 0.7), stroke=INK, stroke_width="1.4")


def stetson(art, felt="#fffaf0 0,#d8b888 1"):
    art.path("M-74 -74Q-72 -172 -34 -168Q0 -146 34 -168Q72 -172 74 -74Z", art.lin(felt), stroke=INK, stroke_width="4")
    art.path("M-75 -98Q0 -82 75 -98V-74H-75Z", "#109898", stroke=INK, stroke_width="3")
    art.path(
        "M-160 -116Q-110 -70 0 -82Q110 -70 160 -116Q150 -40 0 -54Q-150 -40 -160 -116Z",
        art.lin(felt),
        stroke=INK,
        stroke_width="4",
        stroke_linejoin="round",
    )
    badge(art, 0, -112, 26)


def belle(art, t):
    plate(art, "#20c8c0")
    with art.clip('<path d="M-60 -70H60V-26L46 -20V47H-46V-20L-60 -26Z"/>'):
        art.queen(0, 8, 158, "#c83820", "#20a8a8", "#e8a838", round(-4 + 9 * math.sin(math.tau * t), 1), stetson)


def west(art, t):
    art.glow(0, 0, 64, "#ffd24a", 0.8)
    badge(art, 0, -6, 52, 60 * moves.smooth(t))
    motifs.caption(art, "WEST", "#58e0d0", 40, 32)


pictured = partial(motifs.pictured, STAGE, size=88)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#f09040"), move=moves.shake, trinket="cactus")

SYMBOLS = {
    "wild": motifs.wild(
        STAGE,
        plate,
        "#f04838",
        "gold",
        gown="#109898",
        eyes="#8a5020",
        hair="#4a1c14",
        hat=partial(stetson, felt="#6a4030 0,#2c1410 1"),
    ),
    "west": Symbol(motifs.fitted(STAGE, west), announces=True),
    "sheriff": pictured("cowboy-hat-face", "#4890e8", moves.nod, plate),
    "belle": Symbol(motifs.fitted(STAGE, belle), lit=motifs.light("#20c8c0")),
    "horse": pictured("horse-face", "#80c848", moves.lunge, plate),
    "train": pictured("locomotive", "#ffc048", moves.dash, plate),
    "boot": pictured("womans-boot", "#ffe0a0", moves.hop, size=98),
    "A": letter("A", "#e83828"),
    "K": letter("K", "#20b8b8"),
    "Q": letter("Q", "#b868e0"),
    "J": letter("J", "#78b838"),
}

MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = [
    cabinet.foreground("MachineForegroundA", STAGE, 1.4),
    cabinet.foreground("MachineForegroundFreeA", STAGE, 0.5),
]


def pictures():
    yield cabinet.backdrop("machineBg", STAGE, LOOK, scene.noon)
    yield cabinet.backdrop("machineBgFreeSpin", STAGE, FREE_LOOK, scene.starlight)
    yield cabinet.title(STAGE, sign)
    yield from cabinet.pictures(STAGE, LOOK)
    yield from symbols.pictures(STAGE, SYMBOLS)
