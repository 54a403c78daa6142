"""Who lives in the glasshouse: the gardener, and butterflies."""

import math

from builder.atlas import Animation, Layer
from machines.floral import scene
from machines.floral.bonus.plants import OUTLINED, shaded
from machines.parts import figure
from machines.parts.paint import inked, line, shaded as lit
from machines.parts.stage import around, picture

FPS = 30
WINGS = "#ff9a3a", "#7ab8ff", "#ff7ac0"
FLUTTER = 240  # frames in a round


def straw_hat(art):
    with art.at(0, -62, 1, -5):
        art.ellipse(0, 2, 56, 13, lit(art, "#f0c45a"), **inked())
        art.path("M-31 2C-32 -36 32 -36 31 2Q0 11 -31 2Z", lit(art, "#f8d67a"), **inked())
        art.path("M-31 -7Q0 2 31 -7V2Q0 11 -31 2Z", lit(art, "#e8255f"), **inked(1.4))
        line(art, "M-20 -22Q0 -28 20 -22M-48 4Q-40 9 -30 10M48 4Q40 9 30 10", "#b07a20", 1.6, opacity=".7")
        art.rose(24, -6, 9, scene.REDS[0], 2)


def rose_in_hand(art):
    line(art, "M0 -8V34", "#1f6b40", 4)
    art.leaf(0, 14, 18, 60, scene.GREENS[0])
    art.rose(0, 42, 14, scene.REDS[1], 0)


GARDENER = figure.figure(
    "Gardener",
    figure.dressed(
        "#fff0dc", "#3f6ac0", "#6a3418", "#e8e0d8", hat=straw_hat, apron="#3a9a52", beard="#f4eee8", prop=rose_in_hand
    ),
)


def wing(art, colour):
    """The right ones, from the body outwards."""
    for path in "M0 0C6 -24 34 -28 34 -12C34 0 14 4 0 0Z", "M0 1C16 2 28 10 22 20C14 28 4 14 0 1Z":
        art.path(path, shaded(art, colour), **OUTLINED)
    for x, y, r in (24, -15, 3), (16, 13, 2.4):
        art.circle(x, y, r, "#fff8e0")


def butterflies():
    """Each flies a loop of its own above the pots."""
    layers = []
    for number, (x, y, wide, high) in enumerate(((210, 20, 150, 46), (520, 150, 130, 60), (400, 270, 280, 36))):
        wings, body = ([], []), []
        for frame in range(FLUTTER + 1):
            way = math.tau * frame / FLUTTER
            at = x + wide * math.sin(way + number * 2), y + high * math.sin(2 * way + number)
            lean = 0.35 * math.cos(way + number * 2)
            cos, sin = math.cos(lean) * 0.7, math.sin(lean) * 0.7
            beat = 0.25 + 0.75 * abs(math.cos(math.tau * (frame * 15 / FLUTTER + number / 3)))
            for side, track in zip((-1, 1), wings):
                track.append((frame, (side * beat * cos, side * beat * sin, -sin, cos, *at), None))
            body.append((frame, (cos, sin, -sin, cos, *at), None))
        layers += [Layer(f"Wing{number}", track) for track in wings] + [Layer("Butterfly", body)]
    return Animation("Butterflies", FPS, FLUTTER + 1, layers)


ANIMATIONS = [figure.onlooker(GARDENER, "Gardener"), butterflies()]


def pictures():
    yield from GARDENER.pictures()
    for number, colour in enumerate(WINGS):
        yield picture(f"Wing{number}", around(38, 32), lambda art: wing(art, colour))
    yield picture("Butterfly", around(6, 18), lambda art: art.ellipse(0, 2, 2.6, 12, "#3a1a2c"))
