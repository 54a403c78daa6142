"""Wild Comet: outer space in midnight and ice blue."""

import math
from dataclasses import replace

from kit.palette import INK
from machines.wildcometstar import scene
from machines.wildcometstar.tile import BODY, NAME
from machines.parts import cabinet, features, motifs, moves, prizes, symbols, tracers
from machines.parts.stage import Stage
from machines.parts.symbols import Symbol

STAGE = Stage("wildcometstar", title_anchor=-207.5)
READOUTS = (-340, 200), (-80, 140), (132, 200)  # left edge and width of the counters that the program writes
READOUT_MIDDLE = 187


def console(art, stage, look):
    """Fins beside the reels, and a desk with the three counters below them."""
    left, top, right, bottom = stage.box(stage.border)
    for side, x in (-1, left), (1, right):
        fin = f"M{x} {top + 30}l{side * 34} 40v{bottom - top - 70}l{-side * 34} -30Z"
        art.path(fin, art.lin(look.enamel), stroke=art.lin(look.metal), stroke_width="4", stroke_linejoin="round")
    art.panel(-364, bottom + 6, 720, 86, 22, 5, look.plaque, False, look.metal)
    for (x, width), icon in zip(READOUTS, ("coin", "bullseye", "trophy")):
        art.well(x - 7, READOUT_MIDDLE - 22, width + 14, 44, 9, "#0a0208 0,#240810 1", look.metal)
        art.icon(icon, x + 4, READOUT_MIDDLE - 24, 28)


LOOK = cabinet.Look(
    enamel="#58b8ff 0,#2048c8 .5,#0c1868 1",
    reel="#02031c 0,#101c60 .22,#2038a0 .5,#101c60 .78,#02031c 1",
    plaque="#2a48b0 0,#101c60 .5,#060a30 1",
    title=BODY,
    stone="#80e8ff",
    light="#a8ecff",
    metal=motifs.SILVER,
    ornament=console,
)
FREE_LOOK = replace(
    LOOK, enamel="#ff88d0 0,#b82890 .5,#500c58 1", reel="#10021c 0,#3c0c58 .22,#641c88 .5,#3c0c58 .78,#10021c 1"
)


def sign(art):
    with art.at(0, -28):
        art.ellipse(
            0, 4, 286, 34, stroke=art.lin("#80e8ff/0 0,#ffffff .7,#80e8ff 1"), stroke_width="5", transform="rotate(-5)"
        )
        art.glow(0, 0, 300, "#58b8ff", 0.6, 56)
        art.logo(0, 0, NAME, 72, "#ffffff 0,#d8f8ff .42,#58c8ff .56,#c8f0ff 1", "#ffffff", BODY, bend=0.0002, fit=470)
        art.twinkle(262, -30, 26)


def capsule(art, colour, height=56, y=0):
    art.rr(-84, y - height / 2, 168, height, height / 2, art.lin(motifs.light(colour)), stroke=INK, stroke_width="6")
    art.rr(-84, y - height / 2, 168, height, height / 2, stroke=art.lin(motifs.SILVER), stroke_width="3")


def worded(words, colour, emblem, **options):
    def draw(art, t):
        capsule(art, colour)
        with art.at(-56, 0), art.group(transform=moves.whirl(t).transform()):
            art.icon(emblem, 0, 0, 52)
        art.text(24, 0, words, 36, "party", "#ffffff 0,#fff0a0 1", fit=102)
        symbols.sparkles(art, t, ((-70, -20, 12), (10, 22, 10), (72, -18, 13)))

    return Symbol(draw, lit=motifs.light(colour), frames=18, **options)


def queen(art, t):
    capsule(art, "#b048e8")
    with art.clip('<rect x="-90" y="-44" width="90" height="70"/>'):
        art.queen(-50, 1, 104, "#2048c8", "#20c8e8", "#c8d8f8", round(-4 + 9 * math.sin(math.tau * t), 1))
    art.text(28, 0, "WILD", 38, "party", "#ffffff 0,#fff0a0 1", fit=96)


def threesome(draw_one, colour):
    """Three in a row, which jump one after the other."""

    def draw(art, t):
        for place in range(3):
            draw_one(art, 54 * (place - 1), -8 * moves.hump(t, place * 0.25, place * 0.25 + 0.5), place)

    return Symbol(draw, lambda t: moves.Pose(), motifs.light(colour), frames=18)


def bars(count, colour):
    def draw(art, t):
        height = (40, 26, 18)[count - 1]
        for bar in range(count):
            y = (bar - (count - 1) / 2) * (height + 3)
            with art.at(10 * math.sin(math.tau * t) * (-1) ** bar, 0, 0.92):
                capsule(art, colour, height, y)
                art.text(0, y, "BAR", height * 0.9, "title", spacing=9 - height / 8)

    return Symbol(draw, lit=motifs.light(colour), frames=16)


SYMBOLS = {
    "wild": Symbol(queen, lit=motifs.light("#b048e8"), frames=18, announces=True),
    "double": worded("2x WILD", "#ff7a28", "glowing-star"),
    "bonus": worded("BONUS", "#20b868", "flying-saucer", announces=True),
    "comet": threesome(lambda art, x, y, place: art.icon("comet", x, y, 66), "#58c8ff"),
    "sevens": threesome(lambda art, x, y, place: art.letter(x * 0.85, y, "7", 60, "#f0264f", motifs.SILVER), "#ffb040"),
    "planets": threesome(
        lambda art, x, y, place: art.icon(
            ("full-moon", "ringed-planet", "globe-showing-americas")[place], x, y, (44, 72, 44)[place]
        ),
        "#a060f0",
    ),
    "bars3": bars(3, "#e8a828"),
    "bars2": bars(2, "#d838a0"),
    "bars1": bars(1, "#2898e8"),
}

TRACERS = tracers.Light(STAGE, Scatter=tracers.ICE)
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = [
    cabinet.foreground("MachineForegroundA", STAGE, 0.7),
    cabinet.foreground("MachineForegroundFreeA", STAGE, 0.5),
    features.respin_animation(),
]


def pictures():
    yield cabinet.backdrop("machineBg", STAGE, LOOK, scene.orbit)
    yield cabinet.backdrop("machineBgFreeSpin", STAGE, FREE_LOOK, scene.nebula)
    yield cabinet.title(STAGE, sign)
    yield from cabinet.pictures(STAGE, LOOK)
    yield from features.respin_marks(STAGE, LOOK)
    yield from symbols.pictures(STAGE, SYMBOLS)
    yield from prizes.pictures(STAGE, SYMBOLS)
