"""Cards under a peacock's fan: the welcome to the high-limit room, and the start and the end of the bonus spins."""

from kit.languages import translated
from kit.palette import INK
from machines.parts.dialogs import button, laid_out
from machines.parts.stage import around
from machines.ridurazoz import scene
from machines.ridurazoz.art import CHAMPAGNE, LOOK

SHEET = around(290, 220)


def card(art, companion=None):
    art.glow(0, 0, 290, LOOK.light, 0.45, 220)
    for turn in 80, 64, 48, 32, 16, 0:
        for side in (-1, 1) if turn else (0,):
            scene.feather(art, 0, -70, 140 + turn * 0.5, side * turn)
    shape = "M-196 -96H196L224 -68V116L196 144H-196L-224 116V-68Z"
    art.path(shape, art.rad("#14707c 0,#1c2c40 .6,#121218 1", 0.5, 0.5, 0.7), stroke=INK, stroke_width="11")
    with art.clip(f'<path d="{shape}"/>'):
        art.rays(0, 144, 330, 40, LOOK.light, 0.25)
    art.path(shape, stroke=art.lin(CHAMPAGNE), stroke_width="7", stroke_linejoin="round")
    art.path(shape, stroke=LOOK.light, stroke_width="1.3", transform="translate(0 2.4) scale(.945 .9)")
    art.circle(0, -98, 19, art.lin(CHAMPAGNE), stroke=INK, stroke_width="1.5")
    art.gem(0, -98, 14.5, LOOK.stone)
    for side in (-1, 1) * bool(companion):
        with art.at(side * 214, 100):
            companion(art, side)


def glasses(art, side):
    art.icon("clinking-glasses", 0, 0, 92, turn=side * 12)


def winnings(art, side):
    for x, height in (-22, 4), (22, 7), (0, 2):
        art.stack(side * x, 44 + (x == 0) * 10, 24, height)
    art.coin(side * 30, 46, 17, side * 14)


def welcome(art, title):
    card(art)
    art.text(0, -44, title, 50, "script", "#ffffff 0,#fff0c8 .4,#d8b068 1", "#121218", fit=360)
    for side, word in (-1, "MIN"), (1, "MAX"):
        art.text(side * 102 + 14, 24, word, 24, "title", LOOK.light)
        art.coin(side * 102 - 36, 24, 13)
        art.well(side * 102 - 92, 46, 184, 56, 12, "#06060c 0,#1c1c2c 1", CHAMPAGNE)


def welcome_card(title):
    """At half its size, since the program doubles it."""
    return laid_out("highLimitDialogBg", SHEET, lambda art: welcome(art, title), width=SHEET[2])


def pictures():
    yield laid_out("ui.FreeSpinsDialogBg", SHEET, lambda art: card(art, glasses))
    yield laid_out("ui.FreeSpinsEndDialogBg", SHEET, lambda art: card(art, winnings))
    yield from translated(welcome_card, "High Limit", fr_FR="Grosses mises")
    yield button("ui.btnTapToStart", "")
    yield button("ui.btnSkip", "")
    yield button("BtnShare", "", "blue")
