"""A figure of a few parts that hang on each other, and the acts that it plays.

    CLOWN = Puppet("Clown", [
        Part("body", around(30, 50), body, at=(0, -50), pivot=(0, 50)),
        Part("head", around(28), head, parent="body", at=(0, -70), pivot=(0, 22), lag=2),
    ])
    KICK = Act(20, {"body": Keys({0: Pose(), 8: Pose(turn=-20), 12: (Pose(turn=15), overshoot), 19: Pose()})}, {"hit": 12})

Layered: yield from CLOWN.pictures(), and put CLOWN.animation("Clown", 30, IDLE, KICK) into ANIMATIONS.
As a frame list: yield from CLOWN.frames("ClownKick", around(90), KICK). Lengths are layout units, turns degrees.
"""

import math
from dataclasses import dataclass, field, replace

from builder.atlas import Animation, Layer
from builder.sources import ContentError
from machines.parts.moves import hump, smooth, within
from machines.parts.stage import picture

IDENTITY = 1, 0, 0, 1, 0, 0


@dataclass(frozen=True)
class Pose:
    """How far a part is from its rest."""

    x: float = 0
    y: float = 0
    turn: float = 0
    wide: float = 1
    high: float = 1
    alpha: float = 1  # of all that hangs on it, too

    def towards(self, other, t):
        return Pose(*(a + (b - a) * t for a, b in zip(vars(self).values(), vars(other).values())))

    def __add__(self, other):
        moved = self.x + other.x, self.y + other.y, self.turn + other.turn
        return Pose(*moved, self.wide * other.wide, self.high * other.high, self.alpha * other.alpha)


HIDDEN = Pose(alpha=0)


@dataclass(frozen=True)
class Part:
    name: str
    box: tuple  # what draw(art) paints, around the part's own 0, 0
    draw: object
    parent: str = None
    at: tuple = (0, 0)  # where its 0, 0 rests, in its parent's drawing
    pivot: tuple = (0, 0)  # about which it turns and stretches, in its own
    lag: int = 0  # frames by which it follows its parent's turns late: 2 for heads and props
    rest: Pose = Pose()  # where no act moves it


@dataclass(frozen=True)
class Act:
    """A track gives a part's pose for a time from 0 (the first frame) to 1 (the last), or is one pose."""

    length: int
    tracks: dict = field(default_factory=dict)
    cues: dict = field(default_factory=dict)  # label: frame

    def pose(self, name, frame):
        track = self.tracks.get(name, Pose())
        if isinstance(track, Keys):
            return track.at(frame)
        return track(within(frame, 0, max(self.length - 1, 1))) if callable(track) else track


def linear(t):
    return t


def ease_in(t):
    return t * t


def ease_out(t):
    return 1 - (1 - t) ** 2


def overshoot(t):
    return 1 + 2.7 * (t - 1) ** 3 + 1.7 * (t - 1) ** 2


def jump(t):
    return float(t >= 1)


class Keys:
    """A track of key poses: {frame: pose}, or {frame: (pose, the easing that leads to it)}."""

    def __init__(self, poses):
        self.keys = [(frame, *(key if isinstance(key, tuple) else (key, smooth))) for frame, key in sorted(poses.items())]

    def at(self, frame):
        for (start, before, _), (end, after, ease) in zip(self.keys, self.keys[1:]):
            if frame < end:
                return before.towards(after, ease(within(frame, start, end)))
        return self.keys[-1][1]


# Stock moves. Each starts and ends at rest.


def blink(when=0.5, lasting=0.12):
    return lambda t: Pose(high=1 - 0.9 * hump(t, when - lasting / 2, when + lasting / 2))


def wag(degrees, times=1, phase=0.0):
    """To and fro."""
    return lambda t: Pose(turn=degrees * math.sin(math.tau * (times * t + phase)))


def shake(degrees=8, times=4):
    """To and fro, more and then less."""
    return lambda t: Pose(turn=degrees * math.sin(times * math.tau * t) * hump(t))


def during(start, end, move):
    """A move within a stretch of its act."""
    return lambda t: move(within(t, start, end))


SIDES = {"left": -1, "right": 1}  # of the screen


def mirrored(draw, sign):
    """A limb for either side, of the drawing of the right one."""

    def drawn(art):
        with art.group(transform=f"scale({sign} 1)"):
            draw(art)

    return drawn


def product(outer, inner):
    a, b, c, d, x, y = outer
    e, f, g, h, u, v = inner
    return a * e + c * f, b * e + d * f, a * g + c * h, b * g + d * h, a * u + c * v + x, b * u + d * v + y


class Puppet:
    def __init__(self, name, parts):
        """The parts stand from back to front."""
        self.name, self.parts = name, {part.name: part for part in parts}

    def placed(self, part, act, frame):
        """The matrix and the alpha of a part."""
        pose = act.pose(part.name, frame) if part.name in act.tracks else part.rest
        outer, alpha, turn = IDENTITY, 1, pose.turn
        if part.parent:
            outer, alpha = self.placed(self.parts[part.parent], act, frame)
            turn += act.pose(part.parent, max(frame - part.lag, 0)).turn - act.pose(part.parent, frame).turn
        cos, sin = math.cos(math.radians(turn)), math.sin(math.radians(turn))
        x, y = part.at[0] + part.pivot[0] + pose.x, part.at[1] + part.pivot[1] + pose.y
        own = cos * pose.wide, sin * pose.wide, -sin * pose.high, cos * pose.high, x, y
        matrix = product(outer, product(own, (1, 0, 0, 1, -part.pivot[0], -part.pivot[1])))
        return tuple(round(value, 3) + 0.0 for value in matrix), round(min(max(alpha * pose.alpha, 0), 1), 3)

    def check(self, act):
        if unknown := act.tracks.keys() - self.parts.keys():
            raise ContentError(f"the puppet {self.name} has no {', '.join(sorted(unknown))}")
        cues = list(act.cues.values())
        if len(set(cues)) < len(cues) or not all(0 <= cue < act.length for cue in cues):
            raise ContentError(f"each cue of the puppet {self.name} needs a frame of its own: {act.cues}")

    def pictures(self, **options):
        """Those of its layered animations."""
        for part in self.parts.values():
            yield picture(f"{self.name}.{part.name}", part.box, part.draw, **options)

    def animation(self, name, fps, *acts):
        """The acts one after the other, their cues as labels."""
        moments, labels = [], {}
        for act in acts:
            self.check(act)
            labels |= {label: len(moments) + frame for label, frame in act.cues.items()}
            moments += [(act, frame) for frame in range(act.length)]
        layers = []
        for part in self.parts.values():
            frames = [(number, *self.placed(part, *moment)) for number, moment in enumerate(moments)]
            if shown := [frame for frame in frames if frame[2] > 0]:
                layers.append(Layer(f"{self.name}.{part.name}", shown))
        return Animation(name, fps, len(moments), layers, labels)

    def living(self, name, fps, **acts):
        """What a Figure plays in the program: each act from a label with its name to the same with "End"."""
        return self.animation(
            name, fps, *(replace(act, cues={each: 0, f"{each}End": act.length - 1}) for each, act in acts.items())
        )

    def draw(self, art, act=Act(1), frame=0, without=()):
        """One moment of it, into another drawing."""
        for part in (part for name, part in self.parts.items() if name not in without):
            matrix, alpha = self.placed(part, act, frame)
            if alpha > 0 and matrix[0] * matrix[3] != matrix[1] * matrix[2]:
                with art.group(transform=f"matrix({' '.join(f'{value:g}' for value in matrix)})", opacity=alpha):
                    part.draw(art)

    def frames(self, name, box, act, **options):
        """The frame list NAME_0, NAME_1, ... Equal frames share their place in the atlas."""
        self.check(act)
        for frame in range(act.length):
            yield picture(f"{name}_{frame}", box, lambda art: self.draw(art, act, frame), **options)
