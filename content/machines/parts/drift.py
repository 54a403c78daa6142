"""What moves in a scene beside the reels, so that none stands still: petals, bubbles, sparks, and its lights."""

import math
import random
from dataclasses import dataclass
from typing import Callable

from builder.atlas import Layer
from kit.palette import INK, mix
from machines.parts.stage import around, moved, picture

REACH = 250  # from the frame to the edge of a long screen


@dataclass(frozen=True)
class Drift:
    """draw(art, colour) paints a piece around 0, 0. Each lives for one round of the frame's lights."""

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
    """They flicker at these places of the scene, as drawn in scene.py."""

    colour: str
    reach: int
    beats: int  # a second
    places: tuple

    def picture(self):
        return picture("SceneLight", around(self.reach), lambda art: art.glow(0, 0, self.reach, self.colour, 0.9), density=0.3)

    def layers(self, stage, length, fps):
        chance = random.Random(stage.name)
        beats = round(self.beats * length / fps)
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
    art.leaf(0, 8, 20, 0, colour)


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


DRIFTS = {
    "africa": rising(spark, "#ffb040", "#ff7a2a"),
    "ashtaria": hovering(spark, "#ffc85a", "#ff8ad0"),
    "ashtaria2": rising(spark, "#ff8a3a", "#ffc84a"),
    "beach": rising(bubble, "#8af0ff"),
    "bridalbliss": Drift(petal, ("#ffffff", "#ffb0c8")),
    "circus": Drift(confetti, ("#ff5a9a", "#ffd23a", "#4ad8e0", "#a86af0"), turns=1.6),
    "darkembrace": Drift(petal, ("#c8143a", "#8a1048")),
    "dino": rising(spark, "#ff9a3a", "#ffd84a"),
    "dizizizorod": hovering(star, "#fff0c0"),
    "dog": hovering(butterfly, "#ffb02a", "#5ab8ff", half=17, sway=44, flaps=22, pieces=8),
    "dorezudazadov": Drift(leaf, ("#5ab83a", "#c8a82a")),
    "egypt": hovering(spark, "#ffe08a"),
    "farm": hovering(butterfly, "#ffffff", "#ffd23a", half=17, sway=44, flaps=22, pieces=8),
    "floral": Drift(petal, ("#ff5a86", "#ffa0c0")),
    "goldheist": hovering(star, "#ffe48a"),
    "leprechaun": Drift(leaf, ("#4ac04a", "#a0e04a"), turns=1),
    "olympus": rising(star, "#ffffff", "#fff0a0"),
    "pirates": rising(bubble, "#a0f0ff"),
    "ridurazoz": rising(bubble, "#ffe08a"),
    "royalribbit": hovering(spark, "#d8ff6a", "#8affb0"),
    "rurazazazude": rising(bubble, "#ffc0f0", "#a0f0ff"),
    "soundgirls": rising(note, "#ff7af4", "#6afffd", half=15, sway=26),
    "sunkentreasure": rising(bubble, "#c0ffff"),
    "teafortwo": Drift(petal, ("#ffc0d8", "#ffffff")),
    "theridurazoz3r": hovering(star, "#ffe060", "#ff9ae0"),
    "vodivivavoziz": hovering(spark, "#8affc0", "#b08aff"),
    "wildcometstar": Drift(star, ("#c0f0ff", "#ffffff"), fall=150, sway=0, turns=0.3),
    "zazavizuriro": hovering(spark, "#ffe0a0"),
}

LIGHTS = {
    "ashtaria": Lights("#ffd27a", 40, 1, both((574, -262), (481, -226), (388, -244), (582, -157), (485, -147), (388, -205))),
    "darkembrace": Lights("#ffb04a", 62, 3, ((-404, -3), (548, -5), (-548, 1))),
    "dino": Lights("#ff8a2a", 96, 1, ((440, -146), (-446, -194))),
    "dizizizorod": Lights("#ffd890", 54, 1, both((500, -262), (500, -132), (500, -2))),
    "dorezudazadov": Lights("#ffa030", 76, 3, both((392, 36))),
    "egypt": Lights("#ffb43a", 86, 3, both((492, -199))),
    "ridurazoz": Lights("#ffe0a0", 26, 1, both((518, -266), (432, -274), (343, -317))),
    "soundgirls": Lights("#ffffff", 90, 2, both((428, -214))),
    "theridurazoz3r": Lights("#fff0a8", 130, 1, both((446, -222))),
}


def pictures(stage):
    yield from DRIFTS[stage.name].pictures()
    if stage.name in LIGHTS:
        yield LIGHTS[stage.name].picture()


def layers(stage, length, fps):
    """For an animation that goes round in so many frames."""
    if stage.name in LIGHTS:
        yield from LIGHTS[stage.name].layers(stage, length, fps)
    yield from DRIFTS[stage.name].layers(stage, length)
