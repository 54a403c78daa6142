"""Golden Sevens: a cabinet as of old, in purple and gold."""

from dataclasses import replace

from kit.palette import GOLD, INK
from machines.parts import cabinet, machine, motifs, moves, symbols, tracers
from machines.parts.paint import ball, inked, line
from machines.parts.stage import Stage
from machines.parts.symbols import Symbol
from machines.theridurazoz3r import fruits, scene
from machines.theridurazoz3r.tile import BODY, TITLE

STAGE = Stage("theridurazoz3r", scene.LIGHTS, scene.DRIFT, title_anchor=-208.98)
STAGE.border = 17  # its desk leaves no more room
STAGE.safe_zone = -208.98, -208.98, 246, 800  # wider than the theme's, for the paytable's button beside it
READOUTS = (-340, 200), (-80, 140), (132, 200)  # left edge and width of the counters that the program writes
READOUT_MIDDLE = 187


def pilaster(art, x, top, bottom, look):
    """Between two reels: a row of lamps in velvet."""
    art.rr(x - 24, top, 48, bottom - top, 0, art.lin("#2a0a5c 0,#8a3cd8 .4,#2a0a5c 1", 1, 0))
    for side in -1, 1:
        art.rr(x + side * 19 - 3, top, 6, bottom - top, 1, art.lin(GOLD, 1, 0), stroke=INK, stroke_width=".8")
    for step in range(7):
        y = top + (bottom - top) * (step + 0.5) / 7
        art.glow(x, y, 17, "#fff0a0", 0.7)
        art.circle(x, y, 9.5, art.lin(GOLD), **inked(1.4))
        art.circle(x, y, 6.4, art.rad("#ffffff 0,#fff2b8 .5,#ffb83a 1", 0.4, 0.3), stroke="#8a4510", stroke_width="1")


def lever(art):
    """At the right: every cabinet has one. It stands above the paytable's button."""
    with art.at(STAGE.left + STAGE.width + STAGE.border, -72, 0.74):
        art.rr(4, -10, 22, 76, 6, art.lin(GOLD), **inked(2.4))
        art.circle(26, 28, 19, art.lin(motifs.SILVER), **inked(2.4))
        for colour, width in (INK, 16), ("#dce6f4", 10), ("#ffffff", 3):
            line(art, "M26 28Q58 -10 50 -72", colour, width)
        ball(art, 49, -88, 22, "#ff2a3a", 3)
        art.ellipse(42, -97, 7, 5, "#fff", opacity=".85")


def desk(art, stage, look):
    """Lamps between the reels, scrolls on the corners, and a console with the three counters."""
    for reel in range(1, stage.reels):
        pilaster(art, stage.reel_left(reel) - stage.gap / 2, stage.top, stage.top + stage.height, look)
    for x, y, turn in stage.corners(stage.border / 2)[:2]:
        art.petals(x, y, 40, turn, gem="#f0264f")
    lever(art)
    edge = stage.box(stage.border)[3]
    art.panel(-366, edge + 3, 726, 80, 20, 5, look.plaque, False, look.metal)
    for (x, width), words in zip(READOUTS, ("coin", "chips", "crown")):
        art.well(x - 7, READOUT_MIDDLE - 21, width + 14, 42, 8, "#0a0208 0,#240810 1", look.metal)
        if words == "coin":
            art.coin(x + 3, READOUT_MIDDLE - 20, 13)
        elif words == "chips":
            art.chip(x + 3, READOUT_MIDDLE - 20, 13)
        else:
            art.crown(x + 3, READOUT_MIDDLE - 22, 30)
    for x in -104, 96:
        art.gem(x, READOUT_MIDDLE, 9, "#f0264f", 6)
    for x in range(-340, 341, 20):
        ball(art, x, edge + 73, 2.6, "#ffe27a", 0.8)


LOOK = cabinet.Look(
    enamel="#b06af0 0,#6a22b8 .5,#2c0860 1",
    reel="#b8a8d0 0,#f4ecff .2,#ffffff .5,#f4ecff .8,#b8a8d0 1",
    plaque="#a05af0 0,#5a1fa8 .5,#2a0860 1",
    title=BODY,
    stone="#f0264f",
    light="#ffe07a",
    ornament=desk,
)
FREE_LOOK = replace(LOOK, enamel="#ff6a8a 0,#c01c4a .5,#5c0424 1", reel="#c8861c 0,#ffdf7a .2,#fff6c8 .5,#ffdf7a .8,#c8861c 1", light="#ffffff")


def sign(art):
    """An arch of lamps."""
    arch = "M-250 22Q-250 -30 -190 -36Q0 -62 190 -36Q250 -30 250 22Z"
    art.path(arch, INK, opacity=".5", filter=art.blur(5), transform="translate(0 5)")
    art.path(arch, art.lin(GOLD), **inked(3))
    art.path("M-238 16Q-238 -22 -186 -27Q0 -51 186 -27Q238 -22 238 16Z", art.lin("#a05af0 0,#5a1fa8 .5,#2a0860 1"), **inked(2))
    for step in range(25):
        u = -1 + step / 12
        x, y = 232 * u, -41 + 30 * u**6 + 10 * u * u
        art.glow(x, y, 11, "#fff0a0", 0.8)
        art.circle(x, y, 4, art.rad("#ffffff 0,#ffe27a .6,#f0a02a 1", 0.4, 0.3), stroke="#8a4510", stroke_width=".9")
    art.logo(0, -8, TITLE.upper(), 47, "#ffffff 0,#fff6b8 .35,#ffcf3a .6,#f0951c 1", "#fff8d0", BODY, bend=0.00018, fit=400)


def cell(draw, colour, move=moves.still, announces=False):
    """Fitted to a wide cell."""

    def drawn(art, t):
        with art.at(0, 0, 0.7):
            draw(art, t)
            symbols.sparkles(art, t, ((-84, -34, 17), (80, -28, 18), (-60, 38, 15), (92, 34, 15)))

    return Symbol(drawn, move, motifs.light(colour), frames=18, announces=announces)


SYMBOLS = {
    "queen": motifs.wild(STAGE, fruits.plate, "#b86af8", "purple", gown="#8a28c8", eyes="#d8a828", hair="#2c1430"),
    "bonus": cell(fruits.bonus, "#ff7ac0", announces=True),
    "seven": cell(fruits.lucky, "#ffc83a"),
    "gems": cell(fruits.gems, "#e0a0ff"),
    "bells": cell(fruits.bells, "#ffb04a"),
    "cherries": cell(fruits.cherries, "#a8f08a", moves.swell),
    "lemons": cell(fruits.lemons, "#8ad8ff"),
    "bar": cell(fruits.bar, "#c890ff", moves.swell),
}

TRACERS = tracers.Light(STAGE, Scatter=tracers.ROSE)
MOVIES = symbols.movies(SYMBOLS)
ANIMATIONS = machine.lights(STAGE, 0.9)


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.evening), (FREE_LOOK, scene.jackpot), scene.BESIDE)
