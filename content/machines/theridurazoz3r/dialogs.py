"""The cards of the bonus spins: an arch of lamps over purple velvet."""

import math

from kit.palette import GOLD, INK
from machines.parts.dialogs import button, laid_out
from machines.parts.paint import inked
from machines.parts.stage import around
from machines.theridurazoz3r import fruits, seven

SHEET = around(290, 220)


def card(art):
    art.glow(0, 0, 290, "#ffe07a", 0.5, 220)
    shape = "M-214 144V-52Q-214 -92 -170 -104Q0 -152 170 -104Q214 -92 214 -52V144Z"
    art.path(shape, INK, stroke=INK, stroke_width="24", stroke_linejoin="round")
    art.path(shape, art.lin(GOLD), stroke=art.lin(GOLD), stroke_width="17", stroke_linejoin="round")
    art.path(shape, art.lin("#b06af0 0,#5a1fa8 .45,#22064c 1"), **inked(2.4))
    with art.clip(f'<path d="{shape}"/>'):
        art.rays(0, 30, 330, 28, "#ffe9a8", 0.28)
    for step in range(29):
        u = -1 + step / 14
        x, y = 215 * math.sin(u * math.pi / 2), -131 + 62 * abs(u) ** 4
        art.glow(x, y, 13, "#fff0a0", 0.8)
        art.circle(x, y, 5, art.rad("#ffffff 0,#ffe27a .6,#f0a02a 1", 0.4, 0.3), stroke="#8a4510", stroke_width="1")


def invitation(art):
    card(art)
    with art.at(-206, 176, 1.02):
        seven.SEVEN.draw(art, seven.WELCOMING)
    with art.at(212, 96, 0.74):
        fruits.bell(art, 0, 0, 1.3, 14)


def bill(art):
    card(art)
    for side in -1, 1:
        art.stack(side * 206, 168, 26, 6)
        art.stack(side * 250, 176, 21, 4)
        with art.at(side * 216, 6, 0.62, side * 12):
            with art.at(0, 56):
                seven.figure(art)


def pictures():
    yield laid_out("ui.FreeSpinsDialogBg", SHEET, invitation)
    yield laid_out("ui.FreeSpinsEndDialogBg", SHEET, bill)
    yield button("ui.btnTapToStart", "")
    yield button("ui.btnSkip", "")
    yield button("BtnShare", "", "blue")
