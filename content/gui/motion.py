"""Animations of the interface, written as poses over time."""

import math

from builder.atlas import Animation, Layer

FPS = 30


def animation(name, seconds, *layers):
    """A layer is (picture, pose); pose(t) tells where it stands, t going from 0 to 1."""
    length = round(seconds * FPS)
    frames = lambda pose: [(n, *pose(n / (length - 1))) for n in range(length)]
    return Animation(name, FPS, length, [Layer(picture, frames(pose)) for picture, pose in layers])


def at(x=0, y=0, scale=1, turn=0, alpha=1):
    sine, cosine = (scale * f(math.radians(turn)) for f in (math.sin, math.cos))
    return (cosine, sine, -sine, cosine, x, y), alpha


def phase(t, start, end):
    return min(max((t - start) / (end - start), 0), 1)


def swell(t):
    return max(math.sin(math.pi * t), 0)


def twinkle(x, y, delay, size=0.7):
    def pose(t):
        life = phase((t - delay) % 1, 0, 0.45)
        return at(x, y, size * swell(life) + 0.01, 70 * life, swell(life))

    return "common.Twinkle", pose
