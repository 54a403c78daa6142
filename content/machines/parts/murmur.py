"""What goes on around a bonus game that has no music: it follows the sound of each pick, and fades until the next."""

import random

from sounds.studio import effect, loudness, mix

SECONDS = 12


def strewn(count, sound):
    """So many sounds at any time, each of which is given a chance to differ."""
    chance = random.Random(count)
    return mix(*((chance.uniform(0, SECONDS), chance.uniform(0.3, 1), sound(chance)) for _ in range(count)))


def followed(pick, around, level, below=11):
    """The murmur is that many decibels softer than the pick."""
    quiet = 10 ** ((loudness(pick) - loudness(around) - below) / 20)
    return effect(mix((0, 1, pick), (0.1, quiet, around)), level, fade=SECONDS / 2)
