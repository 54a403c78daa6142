"""The cards of the start and the end: a window of bamboo canes, with the sea behind it."""

import random

from kit.palette import INK
from machines.beach.bonus import detectors
from machines.beach.bonus.props import CANE
from machines.beach.treasures import star
from machines.parts import cards
from machines.parts.cards import whole
from machines.parts.paint import inked, line
from machines.parts.stage import around

LEFT, TOP, RIGHT, BOTTOM = -318, -184, 318, 164  # the middles of the canes


def cane(art, length):
    """It lies, its middle at 0, 0."""
    art.rr(-length / 2, -9, length, 18, 8, art.lin(CANE), **inked(2.2))
    for knot in range(round(length / 74)):
        x = -length / 2 + 34 + knot * 74
        line(art, f"M{x} -8.4V8.4", "#6a3c10", 3.4)
        line(art, f"M{x + 3} -6.4V6", "#fff6cc", 1.6, opacity=".8")


def rope(art, x, y):
    """Around a joint."""
    for turn in 45, -45:
        with art.at(x, y, 1, turn):
            for step in -7, 0, 7:
                line(art, f"M-15 {step}H15", INK, 8)
                line(art, f"M-14 {step}H14", "#f6e6c4", 4.8)


def view(art):
    """Darker than what is written on it."""
    art.rr(LEFT, TOP, RIGHT - LEFT, BOTTOM - TOP, 8, art.lin("#1c9cc8 0,#0c6ea6 .5,#083e74 1"))
    with art.clip(f'<rect x="{LEFT}" y="{TOP}" width="{RIGHT - LEFT}" height="{BOTTOM - TOP}"/>'):
        art.glow(0, -70, 330, "#7ff4f0", 0.6, 200)
        art.rays(0, -190, 420, 20, "#d8fffa", 0.26)
        chance = random.Random(6)
        for _ in range(46):
            x, y, r = chance.uniform(LEFT, RIGHT), chance.uniform(TOP, 120), chance.uniform(1.6, 5.5)
            art.circle(round(x), round(y), round(r, 1), "#d8fffa", fill_opacity=".14", stroke="#d8fffa", stroke_width="1", stroke_opacity=".5")
        for y, colour, strength in (86, "#38d0e0", 0.5), (112, "#6ae8e0", 0.5):
            art.path(f"M-340 {y}" + "".join(f"q15 {-9 if i % 2 else 7} 30 0" for i in range(23)) + "V180H-340Z", colour, opacity=strength)
        ground = "M-340 136Q-230 108 -90 128T150 122T340 138V190H-340Z"
        art.path(ground, "#ffffff", opacity=".8", transform="translate(0 -5)")
        art.path(ground, art.lin("#fff0b8 0,#f4c47a .5,#d89050 1"), **inked(1.6))
        for _ in range(160):
            art.circle(chance.uniform(LEFT, RIGHT), chance.uniform(134, 165), chance.uniform(0.6, 1.3), "#9a5c30", opacity=".5")


def card(art):
    art.shadow(LEFT - 8, TOP - 8, RIGHT - LEFT + 16, BOTTOM - TOP + 16, 18, 9, 8, 0.5)
    view(art)
    art.inner_shadow(LEFT, TOP, RIGHT - LEFT, BOTTOM - TOP, 8, 16, 0.5)
    for x in LEFT, RIGHT:
        with art.at(x, (TOP + BOTTOM) / 2, 1, 90):
            cane(art, BOTTOM - TOP + 44)
    for y in TOP, BOTTOM:
        with art.at(0, y):
            cane(art, RIGHT - LEFT + 50)
    for x in LEFT, RIGHT:
        for y in TOP, BOTTOM:
            rope(art, x, y)
    star(art, LEFT - 2, TOP - 2, 30, "#ff7a4a", 12)
    star(art, RIGHT + 2, TOP - 2, 30, "#ff5a9a", -14)


def pictures():
    yield whole("DialogBg", around(372, 232), card)
    yield whole("StartBoxes", around(220, 74), detectors.boxes)
    yield cards.close_button()
    yield cards.button("EndButton")
    yield cards.button("ShareButton", kind="blue")
    yield from cards.coins()


ANIMATIONS = [cards.coin_shower()]
