"""Who lives in the glasshouse: the gardener, and butterflies."""

import math

from builder.atlas import Animation, Layer
from machines.floral.bonus.plants import OUTLINED, shaded
from machines.floral.gardener import GARDENER
from machines.parts import figure
from machines.parts.stage import around, picture

FPS = 30
WINGS = "#ff9a3a", "#7ab8ff", "#ff7ac0"
FLUTTER = 240  # frames in a round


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
