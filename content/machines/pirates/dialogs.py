"""The cards of the free spins: a sail's worth of deep water, bound with rope. styles.xml places their words."""

from kit.palette import INK
from machines.parts import runs
from machines.parts.dialogs import laid_out
from machines.parts.features import rounded
from machines.parts.stage import around
from machines.pirates.art import LOOK
from machines.pirates.treasures import chart, jolly_roger, parrot, pearl, scallop

SHEET = around(310, 205)
PANEL = -215, -122, 430, 262


def board(art, x, y, w, h):
    art.shadow(x, y, w, h, 24, 8, 9, 0.7)
    art.rr(x, y, w, h, 24, art.lin(LOOK.plaque), stroke=INK, stroke_width="2.5")
    sea = x + 15, y + 15, w - 30, h - 30, 14
    art.rr(*sea, art.rad("#1a9cc8 0,#0c4688 .55,#04183c 1", 0.5, 0.45, 0.7))
    with art.clip(rounded(*sea)):
        art.rays(0, y + h / 2, w * 0.6, 20, LOOK.light, 0.35)
        for depth, colour in (52, "#0f6fa8"), (36, "#0a4f90"):
            waves = "".join(f"q15 {8 if crest % 2 else -10} 30 0" for crest in range(20))
            art.path(f"M{x - depth} {y + h - depth}{waves}v60h-600Z", colour, stroke="#8fe8f0", opacity=".7")
    art.rr(*sea, stroke=INK, stroke_width="10")
    art.rr(*sea, stroke="#e8c488", stroke_width="7")
    art.rr(*sea, stroke="#8a5a2a", stroke_width="7", stroke_dasharray="1.8 5.5")


def card(art, crest):
    x, y, w, h = PANEL
    art.glow(0, 0, 310, LOOK.light, 0.5, 205)
    board(art, *PANEL)
    for side in -1, 1:
        scallop(art, side * (w / 2 - 12), y + 12, 38, side * 45)
        pearl(art, side * (w / 2 - 12), y + 12, 10)
    crest(art, y)


def mate(art, x, y, size):
    """The parrot on his perch."""
    with art.at(x, y, size):
        parrot(art, 0)
        art.rr(-50, 45, 96, 15, 7, art.lin("#ffc88a 0,#b8702c .5,#5c2c10 1"), stroke=INK, stroke_width="2.4")


def departure(art, top):
    for side in -1, 1:
        with art.at(side * 82, top - 22, 0.72, side * 14):
            jolly_roger(art, 0)
    with art.at(0, top - 22):
        chart(art, 0)
    mate(art, -218, 70, 1.3)
    art.icon("anchor", 216, 84, 118, turn=16)


def booty(art, top):
    for side in -1, 1:
        art.stack(side * 78, top + 12, 19, 4)
        art.stack(side * 218, 132, 24, 6)
        art.stack(side * 250, 140, 19, 3)
        for x, y, r in (112, top + 6, 11), (130, top + 10, 8), (232, 146, 10):
            pearl(art, side * x, y, r)
    art.chest(0, top - 20, 104, "#0f7fa8", opened=True)


def banner(art):
    art.glow(0, 0, 300, LOOK.light, 0.5, 110)
    board(art, -225, -68, 450, 136)
    mate(art, -232, -8, 1.1)
    with art.at(232, 0, 1, 12):
        chart(art, 0)


def pictures():
    yield laid_out("EnterFreeSpins", SHEET, lambda art: card(art, departure))
    yield laid_out("WonEndFreeSpins", SHEET, lambda art: card(art, booty))
    yield laid_out("RetriggerFreeSpinsBg", around(305, 112), banner)
    yield from runs.buttons("BtnTapToStart")
