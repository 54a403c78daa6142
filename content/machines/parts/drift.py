"""What moves in a scene beside the reels, so that none stands still: petals, bubbles, sparks, and its lights.

A machine's scene.py names its own, and its Stage takes them.
"""

import math
import random
from dataclasses import dataclass
from typing import Callable

from builder.atlas import Layer
from kit.palette import INK, mix
from machines.parts.stage import around, moved, picture

FPS = 30
REACH = 250  # from the frame to the edge of a long screen


@dataclass(frozen=True)
class Drift:
    """draw(art, colour) paints a piece around 0, 0. Each comes at a time of its own, and is under way for as long as
    the animation takes to go round."""

    draw: Callable
    colours: tuple
    half: int = 12  # of a piece's width
    fall: int = 120  # on its way; below 0 they rise
    sway: int = 18
    turns: float = 0.6
    flaps: int = 0  # of its wings
    pieces: int = 16

    def pictures(self):
        for number, colour in enumerate(self.colours):
            yield picture(f"Drift{number}", around(self.half), lambda art: self.draw(art, colour))

    def layers(self, stage, length):
        """For an animation that goes round in so many frames."""
        chance = random.Random(stage.name)
        left, top, right, bottom = stage.box(stage.border + (34 if "lineButtons" in stage.template else 8))
        for number in range(self.pieces):
            side = number % 2
            x = (left, right)[side] + (-1, 1)[side] * (self.half + REACH * chance.random())
            y = chance.uniform(top - min(self.fall, 0) / 2, bottom - max(self.fall, 0))
            size, first, phase = chance.uniform(0.8, 1.4), chance.randrange(length), chance.random()
            frames = []
            for age in range(1, length):
                way = age / length
                turn = math.tau * (phase + self.turns * way) if self.turns else 0
                wide = size * (0.25 + 0.75 * abs(math.cos(math.pi * self.flaps * way)) if self.flaps else 1)
                matrix = wide * math.cos(turn), wide * math.sin(turn), -size * math.sin(turn), size * math.cos(turn)
                place = x + self.sway * math.sin(math.tau * (phase + 2 * way)), y + self.fall * way
                matrix = (*(round(part, 3) for part in matrix), *(round(part, 1) for part in place))
                frames.append(((first + age) % length, matrix, round(min(1, 3 * math.sin(math.pi * way)), 2)))
            yield Layer(f"Drift{number // 2 % len(self.colours)}", sorted(frames))


@dataclass(frozen=True)
class Lights:
    """They flicker at these places, as the scene is drawn."""

    colour: str
    reach: int
    beats: int  # a second
    places: tuple

    def pictures(self):
        yield picture("SceneLight", around(self.reach), lambda art: art.glow(0, 0, self.reach, self.colour, 0.9), density=0.3)

    def layers(self, stage, length):
        chance = random.Random(stage.name)
        beats = round(self.beats * length / FPS)
        for x, y in self.places:
            x, y = (round(scene * stage.scene_scale + start, 1) for scene, start in zip((x, y), stage.scene_origin))
            phase, other = chance.random(), chance.random()
            flicker = lambda way: 0.35 + 0.2 * math.sin(math.tau * (beats * way + phase)) + 0.15 * math.sin(
                math.tau * (beats // 2 * way + other)
            )
            yield Layer("SceneLight", [(frame, moved(x, y, stage.scene_scale), round(flicker(frame / length), 2)) for frame in range(length + 1)])


def both(*places):
    """On both sides."""
    return tuple((side * x, y) for side in (-1, 1) for x, y in places)


def petal(art, colour):
    art.path("M0 -9C8 -7 9 4 0 9C-7 5 -8 -6 0 -9Z", art.lin(f"{mix(colour, '#ffffff', 0.5)} 0,{colour} 1"), stroke=mix(colour, INK, 0.5), stroke_width="1")


def leaf(art, colour):
    art.leaf(0, 9.5, 18, 0, colour)


def bubble(art, colour):
    art.circle(0, 0, 8, art.rad(f"{colour}/.05 0,{colour}/.2 .7,#fff/.75 1"), stroke="#ffffff", stroke_width=".8")
    art.ellipse(-3, -3.5, 2.4, 1.6, "#ffffff", opacity=".95")


def spark(art, colour):
    art.glow(0, 0, 11, colour, 0.95)
    art.circle(0, 0, 2.3, mix(colour, "#ffffff", 0.7))


def star(art, colour):
    art.twinkle(0, 0, 11, colour)


def confetti(art, colour):
    art.rr(-4, -7, 8, 14, 1.5, art.lin(f"{mix(colour, '#ffffff', 0.4)} 0,{colour} 1"), stroke=mix(colour, INK, 0.5), stroke_width=".8")


def note(art, colour):
    art.glow(0, 0, 13, colour, 0.5)
    art.path("M-3 7V-9L8 -11V4", stroke=colour, stroke_width="2.4", stroke_linejoin="round")
    for x, y in (-6, 7), (5, 4):
        art.ellipse(x, y, 4, 3, colour)


def butterfly(art, colour):
    for side in -1, 1:
        wing = dict(stroke=INK, stroke_width="1.3", stroke_linejoin="round", transform=f"scale({side} 1)")
        art.path("M1 0C3 -14 15 -14 14 -5C14 0 6 2 1 1Z", art.lin(f"{mix(colour, '#ffffff', 0.45)} 0,{colour} 1"), **wing)
        art.path("M1 1C8 1 11 6 8 10C5 13 1 7 1 1Z", art.lin(f"{colour} 0,{mix(colour, INK, 0.3)} 1"), **wing)
    art.rr(-1.2, -6, 2.4, 13, 1.2, INK)


def hovering(draw, *colours, **options):
    return Drift(draw, colours, **{"fall": -26, "sway": 34, "turns": 0} | options)


def rising(draw, *colours, **options):
    return Drift(draw, colours, **{"fall": -190, "turns": 0} | options)
