"""Raccoon Vault: a strongroom, in steel and bullion."""

from dataclasses import replace
from functools import partial

from kit.palette import GOLD, INK
from machines.goldheist import scene, vault
from machines.goldheist.raccoon import ingot
from machines.goldheist.tile import BODY, TITLE
from machines.parts import cabinet, dialogs, features, machine, motifs, moves, symbols
from machines.parts.paint import ball, inked
from machines.parts.stage import Stage
from machines.parts.symbols import Symbol

STAGE = Stage("goldheist", scene.DRIFT)


def armour(art, stage, look):
    """Riveted steel with a band of warning stripes."""
    middle = stage.border / 2
    cabinet.outline(art, stage, middle, stroke="#34425c", stroke_width=stage.border - 2)
    cabinet.outline(art, stage, middle, stroke=art.lin(vault.STEEL), stroke_width=stage.border - 5)
    cabinet.outline(art, stage, middle, stroke=INK, stroke_width="11")
    cabinet.outline(art, stage, middle, stroke="#ffc83a", stroke_width="8")
    cabinet.outline(art, stage, middle, stroke="#22222e", stroke_width="8", stroke_dasharray="10 10")


def dials(art, stage, look):
    """The knobs of four combinations."""
    for number, (x, y, _) in enumerate(stage.corners(stage.border / 2)):
        art.circle(x, y, 31, art.lin(vault.STEEL), **inked(2.4))
        art.circle(x, y, 25, "#1c2840", **inked(1.4))
        for step in range(24):
            with art.at(x, y, 1, 15 * step):
                art.path(f"M0 -24v{4 if step % 4 else 7}", stroke="#ffffff", stroke_width="1.6")
        with art.at(x, y, 1, (40, -70, 130, -20)[number]):
            art.circle(0, 0, 15.5, art.lin(GOLD), **inked(1.8))
            art.path("M-4 -14L0 -22L4 -14Z", "#ff4a5a", **inked(1))
            for side in -1, 1:
                art.path(f"M{side * 4} -10V10", stroke="#a85c10", stroke_width="2.4")


LOOK = cabinet.Look(
    enamel="#c0cce0 0,#6a7c9c .5,#26324a 1",
    reel="#5a6680 0,#a8b6cc .2,#eef4ff .5,#a8b6cc .8,#5a6680 1",
    plaque="#7a9cc8 0,#34587c .5,#14243c 1",
    title=BODY,
    stone="#ffc83a",
    light="#ffe9a0",
    metal=vault.STEEL,
    ornament=dials,
    inlay=armour,
)
FREE_LOOK = replace(LOOK, reel="#1c0410 0,#5c0c28 .2,#a02440 .5,#5c0c28 .8,#1c0410 1", light="#ff9a8a")


def sign(art):
    """A steel plate on a row of bars."""
    for x in range(-196, 200, 56):
        ingot(art, x - 4, -25, 0.94)
    art.rr(-226, -26, 452, 60, 9, INK, opacity=".5", filter=art.blur(4), transform="translate(0 6)")
    art.rr(-226, -26, 452, 60, 9, art.lin(vault.STEEL), **inked(3))
    art.rr(-215, -18, 430, 44, 5, art.lin("#4a72a8 0,#23406c .5,#12223c 1"), **inked(2))
    for x in -220, 220:
        for y in -20, 28:
            ball(art, x, y, 4, "#ffd24a", 1.3)
    art.logo(0, 3, TITLE.upper(), 46, "#ffffff 0,#fff6b8 .35,#ffcf3a .6,#f0951c 1", "#fff8d0", BODY, bend=0, fit=372)


def crest(art):
    """Of the dialogs: the door of the vault, and what was behind it."""
    for side in -1, 1:
        ingot(art, side * 84 - 4, 6, 1.15)
        ingot(art, side * 132 - 4, 8, 0.95)
    vault.door(art, 0, 52)


pictured = partial(motifs.pictured, STAGE)
letter = partial(motifs.letter, STAGE, lit=motifs.light("#ffd24a"), move=moves.flip, face=vault.cast)

SYMBOLS = {
    "queen": motifs.wild(STAGE, vault.plate, "#ffd24a", "gold", gown="#23406c", eyes="#403848", hair="#1c1824"),
    "plan": pictured(vault.blueprint, "#7ab8ff", moves.still, words="FEATURE", announces=True),
    "key": pictured(vault.key, "#ff9a5a", moves.still, vault.plate, words="SPECIAL", announces=True),
    "Mystery": Symbol(vault.strongbox(STAGE), moves.still, lit=None, frames=16),
    "raccoon": pictured(vault.thief, "#ffe07a", moves.still),
    "bullion": pictured(vault.pyramid, "#ffc04a", moves.swell),
    "diamond": pictured(vault.diamond, "#8ae8ff", moves.still),
    "safe": pictured(vault.safe, "#a8c0e8", moves.still),
    "cash": pictured(vault.cash, "#a8f09a", moves.still),
    "A": letter("A", "#e8304a"),
    "K": letter("K", "#2a7ae8"),
    "Q": letter("Q", "#9a48e0"),
    "J": letter("J", "#1ca05a"),
    "10": letter("10", "#e8701a"),
}

MOVIES = symbols.movies(SYMBOLS) + features.LOCKED_MOVIES
ANIMATIONS = machine.lights(STAGE, 1.5) + [dialogs.animation()]


def pictures():
    yield from machine.pictures(STAGE, SYMBOLS, sign, (LOOK, scene.open_hours), (FREE_LOOK, scene.alarm), scene.BESIDE)
    yield from features.locked_wilds(STAGE, LOOK, SYMBOLS["queen"], SYMBOLS["key"])
    yield from dialogs.pictures(LOOK, crest)
