"""Wild Comet: outer space in midnight and ice blue."""

import math
from dataclasses import replace

from kit.palette import INK
from kit.queen import FACES
from machines.wildcometstar import scene
from machines.wildcometstar.tile import BODY, TITLE
from machines.parts import cabinet, features, machine, motifs, moves, symbols, tracers
from machines.parts.stage import Stage
from machines.parts.symbols import Symbol

STAGE = Stage("wildcometstar", scene.DRIFT, title_anchor=-207.5)
STAGE.safe_zone = -207.5, -207.5, 250, 800  # wider than the theme's, for the paytable's button beside it
READOUTS = (-340, 200), (-80, 140), (132, 200)  # left edge and width of the counters that the program writes
READOUT_MIDDLE = 187


def tube(art, x, top, bottom, look):
    """Between two reels: a column of plasma in a casing."""
    art.rr(x - 23, top, 46, bottom - top, 0, art.lin("#060a30 0,#34509c .25,#16246c .7,#060a30 1", 1, 0))
    art.glow(x, (top + bottom) / 2, 34, look.stone, 0.7, (bottom - top) * 0.6)
    core = art.lin(f"#1838b8 0,{look.stone} .3,#ffffff .5,{look.stone} .7,#1838b8 1", 1, 0)
    art.rr(x - 10, top + 10, 20, bottom - top - 20, 10, core, stroke=INK, stroke_width="1.5")
    art.path(f"M{x} {top + 16}" + "l5 11 -10 11 5 0" * 8, stroke="#ffffff", stroke_width="1.6", stroke_linejoin="round")
    for y, height in (top - 4, 22), (top + STAGE.height / 3, 8), (bottom - STAGE.height / 3 - 8, 8), (bottom - 18, 22):
        art.rr(x - 18, y, 36, height, 4, art.lin(look.metal), stroke=INK, stroke_width="1.4")


def console(art, stage, look):
    """Tubes between the reels, beacons on the corners, and a desk with the three counters."""
    for reel in range(1, stage.reels):
        tube(art, stage.reel_left(reel) - stage.gap / 2, stage.top, stage.top + stage.height, look)
    for x, y, turn in stage.corners(stage.border / 2):
        with art.at(x, y, 1, turn):
            for spread, size in (-60, 0.7), (60, 0.7), (0, 1):
                with art.at(0, 0, size * 0.44, spread):
                    scene.crystal(art, "#b8ecff", "#2a60f0")
        art.circle(x, y, 14, art.lin(look.metal), stroke=INK, stroke_width="1.5")
        art.gem(x, y, 10, look.stone, 6)
    bottom = stage.box(stage.border)[3]
    art.panel(-364, bottom + 6, 720, 86, 22, 5, look.plaque, False, look.metal)
    for (x, width), icon in zip(READOUTS, ("coin", "bullseye", "trophy")):
        art.well(x - 7, READOUT_MIDDLE - 22, width + 14, 44, 9, "#0a0208 0,#240810 1", look.metal)
        art.coin(x + 4, READOUT_MIDDLE - 22, 13) if icon == "coin" else art.icon(icon, x + 4, READOUT_MIDDLE - 24, 28)
    for x in -110, 96:
        for y, colour in (174, "#ff5a78"), (188, "#ffd24a"), (202, "#58f0a0"):
            art.glow(x, y, 13, colour, 0.7)
            art.rr(x - 9, y - 3.5, 18, 7, 3.5, art.lin(motifs.enamel(colour)), stroke=INK, stroke_width="1")
    art.path("M-330 221H324", stroke=look.stone, stroke_width="2.5", stroke_dasharray="22 6", opacity=".7")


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
        art.logo(0, 0, TITLE.upper(), 72, "#ffffff 0,#d8f8ff .42,#58c8ff .56,#c8f0ff 1", "#ffffff", BODY, bend=0.0002, fit=470)
        art.twinkle(262, -30, 26)


def capsule(art, colour, height=56, y=0):
    art.rr(-84, y - height / 2, 168, height, height / 2, art.lin(motifs.light(colour)), stroke=INK, stroke_width="6")
    art.rr(-84, y - height / 2, 168, height, height / 2, stroke=art.lin(motifs.SILVER), stroke_width="3")


def worded(words, colour, shape, emblem, move, **options):
    def draw(art, t):
        motifs.shaped(art, shape, colour, motifs.SILVER)
        with art.at(-54, 0), art.group(transform=move(t).transform()):
            art.icon(emblem, 0, 0, 56)
        art.text(22, 0, words, 36, "party", "#ffffff 0,#fff0a0 1", fit=100)
        symbols.sparkles(art, t, ((-70, -20, 12), (10, 22, 10), (72, -18, 13)))

    return Symbol(draw, lit=motifs.light(colour), frames=18, **options)


def comet(art, t):
    with art.at(-56, 3, 1, -5):
        scene.comet(art, 142, t)


def queen(art, t):
    capsule(art, "#b048e8")
    with art.clip('<rect x="-90" y="-44" width="90" height="70"/>'):
        art.queen(-50, 1, 104, "#2048c8", "#20c8e8", "#c8d8f8", round(-4 + 9 * math.sin(math.tau * t), 1), face=FACES["wildcometstar"])
    art.text(28, 0, "WILD", 38, "party", "#ffffff 0,#fff0a0 1", fit=96)


def threesome(draw_one, colour):
    """Three in a row, which jump one after the other."""

    def draw(art, t):
        for place in range(3):
            draw_one(art, 54 * (place - 1), -8 * moves.hump(t, place * 0.25, place * 0.25 + 0.5), place)

    return Symbol(draw, lambda t: moves.Pose(), motifs.light(colour), frames=18)


def bars(count, colour):
    """One is pointed, two lean, three are stacked like a pyramid."""
    height = (42, 26, 18)[count - 1]
    h = height / 2

    def shape(bar):
        if count == 1:
            return f"M-78 0L-58 {-h}H58L78 0 58 {h}H-58Z"
        half, lean = (66, 8) if count == 2 else (46 + 15 * bar, 0)
        return f"M{lean - half} {-h}H{half + lean}L{half - lean + 6 * (not lean)} {h}H{-half - lean - 6 * (not lean)}Z"

    def draw(art, t):
        for bar in range(count):
            y = (bar - (count - 1) / 2) * (height + 3)
            with art.at(10 * math.sin(math.tau * t) * (-1) ** bar, y):
                art.path(shape(bar), INK, stroke=INK, stroke_width="6", stroke_linejoin="round")
                face = art.lin(motifs.enamel(colour))
                art.path(shape(bar), face, stroke=art.lin(motifs.SILVER), stroke_width="2.4", stroke_linejoin="round")
                art.text(0, -0.5, "BAR", height * 0.85, "title", spacing=9 - height / 8)

    return Symbol(draw, lit=motifs.light("#3858e0"), frames=16)


BURST = (
    "M-88 0L-72 -12 -78 -28 -48 -24 -30 -31 0 -25 30 -31 48 -24 78 -28 74 -12"
    " 88 0 74 12 78 28 48 24 30 31 0 25 -30 31 -48 24 -78 28 -72 12Z"
)
SAUCER = "M-88 0Q-70 -29 0 -29T88 0Q70 29 0 29T-88 0Z"

SYMBOLS = {
    "wild": Symbol(queen, lit=motifs.light("#b048e8"), frames=18, announces=True),
    "double": worded("2x WILD", "#ff7a28", BURST, "glowing-star", moves.whirl),
    "bonus": worded("BONUS", "#20b868", SAUCER, "flying-saucer", moves.rock, announces=True),
    "comet": Symbol(comet, moves.dash, motifs.light("#7a38d8"), frames=18),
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
ANIMATIONS = machine.lights(STAGE, 0.7) + [
    features.respin_animation(),
]


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.orbit), (FREE_LOOK, scene.nebula))
    yield from features.respin_marks(STAGE, LOOK)
