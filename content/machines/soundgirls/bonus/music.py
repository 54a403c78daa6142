"""The DJ's set: nine loops of one length, each with a layer more than the last, and a floor full of people."""

from functools import partial

import numpy as np

from machines.parts.arranger import arrange
from machines.soundgirls.music import BAND, DRUMS, PAD, PIANO, SAW, SQUARE, SYNTH_BASS, VIBES
from sounds.studio import PURE, WOOD, air, effect, loop, mix, room, struck

TEMPO, BARS = 124, "Am F C G"
RIFF = "A4:.5 -:.25 A4 C5:.5 E5 -:.5 D5 C5 A4   C5:.5 -:.25 C5 F5:.5 E5 -:.5 C5 A4:1   G4:.5 -:.25 G4 C5:.5 E5 -:.5 G5 E5 C5   B4:.5 D5 G5 D5 B4:2 "
ANSWER = "-:2 E6:.5 D6 C6 A5   -:2 F6:.5 E6 C6 A5   -:2 E6:.5 G6 E6 C6   -:2 D6:.5 B5 G5 B5 "
SONG = "A5:1.5 C6:.5 E6:1 D6   C6:1.5 A5:.5 F5:1 A5   G5:1.5 C6:.5 E6:1 G6   D6:2 B5:1 G5 "
LAYERS = [
    (DRUMS, -5, "36:1 36 36 36"),
    (DRUMS, -10, "42:.5 46 42 46 42 46 42 46:.25 42"),
    (SYNTH_BASS, -3, "-:.5 r -:.25 r r:.5 -:.5 r -:.25 o r:.5"),
    (DRUMS, -7, "-:1 39 - 39:.75 39:.25"),
    (PIANO, -6, "-:.5 c:.3 -:.45 c:.5 -:.75 c:.3 -:.45 c:.5 -:.25", -0.3),
    (VIBES, 0, 0, RIFF),
    (PAD, -10, "c:4"),
    (SQUARE, -5, 0, ANSWER),
    (SAW, -2, 0, SONG),
]
LEVELS = -24, -24, -23, -23, -22.5, -22, -22, -21.5, -21


def layered(count):
    played = LAYERS[:count]
    tunes = [layer for layer in played if isinstance(layer[2], int)]
    return arrange(TEMPO, 4, BARS, [layer for layer in played if layer not in tunes], tunes, level=LEVELS[count - 1])


def murmur():
    """People, and glasses. The program plays it very softly."""
    voices = [(0.37 * step, 0.8, air(1.6, ((0, 300 + 67 * (step % 5), 0), (0.5, 480 + 90 * (step % 4), 1), (1, 340, 0)), 0.5, seed=step)) for step in range(21)]
    glasses = [(0.9 + 1.7 * step, 0.05, struck(PURE, 2300 + 330 * step, 0.3)) for step in range(4)]
    return loop(mix(*voices, *glasses), 16 * 60 / TEMPO, -13)


def cheers(pitch, seed):
    """A floor that shouts, whistles and claps. The program plays it at less than a third."""
    chance = np.random.default_rng(seed)
    shout = [(0.03 * step, 0.7, air(1.1, ((0, pitch, 0), (0.12, pitch * 1.7, 1), (0.5, pitch * 1.5, 0.7), (1, pitch, 0)), 0.35, seed=seed + step)) for step in range(6)]
    whistle = (0.16, 0.12, struck(PURE, 1900, 0.5, bend=-0.35)), (0.5, 0.1, struck(PURE, 2500, 0.4, bend=0.4))
    claps = [(0.2 + chance.uniform(0, 0.9), 0.2, air(0.05, ((0, 1600, 1), (1, 1200, 0)), 0.8, seed=step)) for step in range(26)]
    return effect(room(mix(*shout, *whistle, *claps), 0.3), -10, fade=0.3)


def skip():
    """The needle slides across the record, and the music stops."""
    slide = air(0.5, ((0, 4800, 0), (0.06, 5200, 1), (0.5, 1600, 0.9), (1, 500, 0)), 0.45)
    return effect(room(mix((0, 1, slide), (0.42, 0.9, struck(WOOD, 96, 0.25, bend=0.5)), (0.05, 0.2, struck(PURE, 900, 0.4, bend=1.2))), 0.2), -18)


SOUNDS = {
    **{f"GameLoop{count}": partial(layered, count + 1) for count in range(len(LAYERS))},
    "GameBgLoop": murmur,
    "GameWin0": partial(cheers, 520, 3),
    "GameWin1": partial(cheers, 640, 40),
    "GameLose": skip,
    "EndScreen": partial(BAND.fanfare, "A4:.5 A4:.25 C5 E5:.5 G5 A5 B5", "E5+C6"),
}
