"""What burns around a reel while the player waits for it. A machine names its kind in art.py:

    TRACERS = tracers.Light(STAGE, Scatter=tracers.GOLD, Bonus=tracers.ROSE)

Bullets, diamonds and stars need no line: the program brings them, from drawn/suspense.py.
"""

import math
import random
from dataclasses import dataclass

from builder.atlas import Animation, Layer, Movie
from machines.parts.stage import around, moved, picture

FPS = 30
KINDLING, LOOP = 6, 30  # frames


@dataclass(frozen=True)
class Flame:
    """Its colours, from the inside out."""

    core: str
    body: str
    rim: str


GOLD = Flame("#fff8d0", "#ffc531", "#ff5a14")
ROSE = Flame("#fff0f6", "#ff7ab8", "#f01e78")
ICE = Flame("#f2ffff", "#6fe0ff", "#2a6cff")


def tongue(art, x, y, width, height, fill, lean=0.0):
    """It stands on x, y, and its tip is `lean` aside."""
    w, h = width / 2, height
    left = f"c{-w * 1.7:.1f} {-h * 0.15:.1f} {-w * 0.5:.1f} {-h * 0.55:.1f} {lean:.1f} {-h:.1f}"
    right = f"c{w * 0.2 - lean:.1f} {h * 0.45:.1f} {w * 1.7 - lean:.1f} {h * 0.85:.1f} {-lean:.1f} {h:.1f}"
    art.path(f"M{x:.1f} {y:.1f}{left}{right}Z", fill)


class Light:
    """For the view "BASIC": a frame of light, with flames on its sides and embers within. Each keyword is a `type`,
    whose animation "ReelAnticipationTYPE" loops between its labels "..._start" and "..._end"."""

    MOVIES = ()

    def __init__(self, stage, **flames):
        self.flames = flames
        self.right, self.bottom = (stage.cell_width + stage.gap) / 2 - 1, stage.height / 2 + 1
        self.ANIMATIONS = [self.animation(kind) for kind in flames]

    def pictures(self):
        for kind, flame in self.flames.items():
            box = around(self.right + 30, self.bottom + 30)
            yield picture(f"TracerHalo{kind}", box, lambda art: self.halo(art, flame), density=0.3)
            yield picture(f"TracerFrame{kind}", box, lambda art: self.frame(art, flame), density=1)
            yield picture(f"TracerFlame{kind}", around(14, 30), lambda art: self.flame(art, flame), density=1)
            yield picture(f"TracerEmber{kind}", around(10), lambda art: self.ember(art, flame))

    def outline(self, art, fill="none", **stroke):
        art.rr(-self.right, -self.bottom, 2 * self.right, 2 * self.bottom, 9, fill, **stroke)

    def halo(self, art, flame):
        self.outline(art, art.lin(f"{flame.body}/.5 0,{flame.rim}/.1 .25,{flame.rim}/.1 .75,{flame.body}/.5 1", 1, 0))
        self.outline(art, stroke=flame.rim, stroke_width="24", filter=art.blur(8))

    def frame(self, art, flame):
        self.outline(art, stroke=flame.body, stroke_width="9", filter=art.blur(2.5))
        self.outline(art, stroke=flame.core, stroke_width="3.2")

    @staticmethod
    def flame(art, flame):
        with art.group(filter=art.blur(0.9)):
            tongue(art, 0, 26, 21, 54, art.lin(f"{flame.rim}/.5 0,{flame.rim} .35,{flame.body} .7,{flame.body}/0 1"), 3)
            tongue(art, 0, 24, 12, 36, art.lin(f"{flame.body} 0,{flame.core} .6,{flame.core}/.3 1"), -1)

    @staticmethod
    def ember(art, flame):
        art.glow(0, 0, 10, flame.body, 0.9)
        art.twinkle(0, 0, 8, flame.core)

    def animation(self, kind):
        chance, name = random.Random(kind), f"ReelAnticipation{kind}"
        frames = range(KINDLING + LOOP + 1)
        lit = lambda frame: min(1.0, (frame + 1) / KINDLING)

        def rising(target, x, y, rise, drift, size, lives):
            """Swells and dies on its way up, `lives` times in a loop. Its picture leans the way that it drifts."""
            phase, places = chance.random(), []
            for frame in frames:
                t = (lives * frame / LOOP + phase) % 1
                scale = size * lit(frame) * math.sin(math.pi * t) ** 0.6
                if scale > 0.1:
                    places.append((frame, (math.copysign(scale, drift), 0, 0, scale, x + drift * t, y - rise * t), None))
            return Layer(target + kind, places)

        pulse = lambda frame: 0.82 + 0.18 * math.cos(2 * math.tau * frame / LOOP)
        layers = [Layer(f"TracerHalo{kind}", [(frame, moved(0, 0), lit(frame) * pulse(frame)) for frame in frames])]
        for y in range(round(self.bottom) - 8, 20 - round(self.bottom), -11):
            for side in -1, 1:
                drift, size = side * chance.uniform(2, 16), chance.uniform(0.6, 1.2)
                layers.append(rising("TracerFlame", side * self.right, y, 40, drift, size, chance.choice((2, 3))))
        closing = lambda frame: (1 + 0.2 * (1 - lit(frame)) ** 2, 0, 0, 1, 0, 0)
        layers.append(Layer(f"TracerFrame{kind}", [(frame, closing(frame), lit(frame)) for frame in frames]))
        for _ in range(round(self.bottom / 9)):
            x, y = chance.choice((-1, 1)) * chance.uniform(0.5, 1.3), chance.uniform(-0.4, 1)
            drift, size = chance.uniform(-14, 14), chance.uniform(0.4, 1)
            layers.append(rising("TracerEmber", x * self.right, y * self.bottom, 130, drift, size, 1))
        return Animation(name, FPS, len(frames), layers, {f"{name}_start": KINDLING, f"{name}_end": frames[-1]})


class Fire:
    """For the view "FIRE": the strip outside a reel's right edge, which the program mirrors and fits to its height."""

    WIDTH, HEIGHT, FRAMES, TONGUES = 24, 424, 12, 30
    ANIMATIONS = ()
    MOVIES = (Movie("FireAnticipation", 24, FRAMES),)

    def __init__(self, flame=GOLD):
        self.flame = flame

    def pictures(self):
        box = around(self.WIDTH / 2, self.HEIGHT / 2)
        for frame in range(self.FRAMES):
            yield picture(f"FireAnticipation_{frame}", box, lambda art: self.draw(art, frame / self.FRAMES), density=1)

    def draw(self, art, t):
        flame, edge, foot = self.flame, -self.WIDTH / 2, self.HEIGHT / 2
        glow = art.lin(f"{flame.rim}/.9 0,{flame.rim}/.4 .5,{flame.rim}/0 1", 1, 0)
        art.rr(edge, -foot, self.WIDTH, self.HEIGHT, 10, glow)
        for colour, reach in (flame.rim, 1), (flame.body, 0.72), (flame.core, 0.4):
            chance = random.Random(4)  # the same tongues, one inside the other
            with art.group(filter=art.blur(0.6)):
                for number in range(self.TONGUES):
                    life = (t + chance.random()) % 1
                    size = reach * chance.uniform(0.75, 1) * math.sin(math.pi * life) ** 0.5
                    y = foot - 2 - number * (self.HEIGHT - 76) / (self.TONGUES - 1) - 36 * life
                    tongue(art, edge + 3 + 4 * size, y, 22 * size, 56 * size, colour, (6 + 10 * life) * size)
        art.rr(edge, 3 - foot, 3, self.HEIGHT - 6, 1.5, flame.core)
