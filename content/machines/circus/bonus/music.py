"""The show: a screamer for the band, and the noises of the ring."""

import random
from functools import partial

import numpy as np

from machines.circus.music import BAND, CALLIOPE, DRUMS, GLOCKENSPIEL, PICCOLO, TROMBONE, TRUMPET, TUBA
from machines.parts.arranger import arrange
from sounds.studio import HARP, METAL, PURE, RATE, TIMPANI, WOOD
from sounds.studio import Part, air, centred, effect, mix, room, struck, times

CLARINET, XYLOPHONE = 71, 13
# The game plays some sounds four or five times as loud as they are.
FOURFOLD, FIVEFOLD = -12, -14

TUMBLE = """D6:.5 C#6 C6:.25 C#6 C6 B5   A#5:.5 B5 G5:1   A5:.25 A#5 B5 C6 D6:.5 A5   F#5:.5 A5 D5:1
            C6:.5 B5 A#5:.25 B5 A#5 A5   G#5:.5 A5 F#5:1   G5:.25 A5 B5 C6 D6:.5 B5   G5:.5 D5 G5:1"""
PARADE = """E5:.75 G5:.25 C6:1   E6:.5 D6 C6:1   B5:.75 G5:.25 D5:1   G5:.5 B5 D6:1
            C#6:.5 A5 E5 G5   F#5:.25 G5 A5 B5 C6:.5 A5   G5:.5 B5 D6 B5   A5:.25 B5 C6:.5 D6 -"""
SCREAMER = partial(
    arrange,
    132,
    2,
    "G G D7 D7 D7 D7 G G " * 2 + "C C G G A7 D7 G D7 " * 2,
    [
        (TUBA, -3, "r:.6 -:.4 f:.6"),
        (TROMBONE, -9, "-:.5 c:.3 -:.7 c:.3", -0.3),
        (DRUMS, -13, "36:.5 38:.25 38 36:.5 38"),
    ],
    [
        (CLARINET, 0, 0, f"{TUMBLE} {TUMBLE}"),
        (XYLOPHONE, -4, 8, TUMBLE),
        (TRUMPET, -1, 16, f"{PARADE} {PARADE}"),
        (PICCOLO, -6, 24, PARADE),
    ],
    level=-17,  # the program plays it at half its volume
)


def glide(seconds, pitches, overtones=lambda hertz, number: 1.0 * (number == 1)):
    """A tone that slides through the pitches."""
    t = times(seconds) / seconds
    hertz = np.interp(t, np.linspace(0, 1, len(pitches)), pitches)
    phase = 2 * np.pi * np.cumsum(hertz) / RATE
    tone = sum(overtones(hertz * number, number) * np.sin(number * phase) for number in range(1, 25))
    return centred(tone * np.minimum(t * 14, 1) * np.minimum((1 - t) * 4, 1))


def vowel(seconds, pitches, formants):
    return glide(
        seconds,
        pitches,
        lambda hertz, number: sum(np.exp(-(((hertz - each) / 190) ** 2)) for each in formants) / number**0.6,
    )


def grunt():
    breath = air(0.16, ((0, 1200, 0), (0.5, 1400, 1), (1, 900, 0)), 0.9)
    heave = mix(
        (0, 0.2, breath),
        (0.1, 1, vowel(0.22, (115, 140, 95), (560, 1000))),
        (0.62, 0.8, vowel(0.4, (90, 105, 135), (300, 800))),
    )
    return effect(room(heave, 0.2), -22 + FOURFOLD)


def honk():
    toot = lambda hertz: vowel(0.13, (hertz * 0.85, hertz, hertz * 0.95), (900, 1900, 2800))
    return effect(room(mix((0, 1, toot(370)), (0.15, 1, toot(294))), 0.2), -21)


def whoosh():
    return effect(air(0.24, ((0, 400, 0), (0.7, 1900, 1), (1, 700, 0)), 0.7, pan=(-0.4, 0.2)), -22)


def thud(*more):
    crack = air(0.07, ((0, 2600, 1), (1, 900, 0)), 1.2)
    return effect(
        room(
            mix((0, 1, struck(WOOD, 82, 0.35, bend=0.9)), (0, 0.5, struck(WOOD, 330, 0.1)), (0, 0.5, crack), *more),
            0.25,
        ),
        -18,
    )


def boing():
    return thud((0.02, 0.4, glide(0.55, (160, 330, 220, 380, 270, 420, 330, 450, 400))))


def ding():
    return effect(
        room(mix((0, 1, BAND.ring(METAL, "C6", 1.7)), (0, 0.4, BAND.ring(PURE, "G6", 1.2))), 0.3), -21, fade=0.3
    )


def applause(seconds, hands):
    chance = random.Random(hands)
    claps = [air(0.035, ((0, hertz, 1), (1, hertz, 0)), 0.8, hertz) for hertz in range(1100, 2700, 200)]
    layers = []
    for _ in range(hands):
        at = seconds * chance.random() ** 1.4
        layers.append(
            (
                at,
                chance.uniform(0.3, 1) * (1 - at / seconds) ** 0.6,
                chance.choice(claps) * (chance.uniform(0.4, 1), chance.uniform(0.4, 1)),
            )
        )
    for _ in range(14):
        hertz = chance.uniform(190, 420)
        layers.append(
            (
                chance.uniform(0, 0.5),
                0.07,
                vowel(chance.uniform(0.7, 1.3), (hertz, hertz * 1.35, hertz * 1.3, hertz), (700, 1500)),
            )
        )
    return effect(room(mix(*layers, (0.3, 0.1, glide(0.5, (1700, 2700, 2000, 2900)))), 0.45, 70), -20, fade=0.4)


def drum_roll():
    """As long as the magician digs; a cymbal greets what he finds."""
    roll = Part(DRUMS, -2)
    for stroke in range(34):
        roll.play("38:.15", 1.4 + stroke / 8, 0.35 + stroke / 70)
    return BAND.finish(
        [BAND.part(HARP, 0, "C5:.125 D5 E5 F#5 G#5 A#5 C6 D6 E6:1"), roll.play("49+36:3", 5.9, 0.8)], -20
    )


def played(level, *parts):
    return BAND.finish([BAND.part(instrument, loud, score) for instrument, loud, score in parts], level)


SOUNDS = {
    "GameLoop": SCREAMER,
    "Tok": lambda: effect(room(struck(WOOD, 740, 0.12, bend=0.2), 0.2), -21),
    "ToughManGruntS": grunt,
    "knifewhosh1": whoosh,
    "AxImpactWood": thud,
    "puckup1": lambda: effect(glide(0.4, (500, 1100, 1700, 1900)), -21),
    "DingS": ding,
    "ToughManLowS": partial(played, -21 + FOURFOLD, (TROMBONE, 0, "G3:.5 F#3 F3:1.5")),
    "ToughManMediumS": partial(
        played, -21 + FOURFOLD, (CALLIOPE, 0, "C5:.33 E5 G5:1"), (GLOCKENSPIEL, -5, "C6:.33 E6 G6:1")
    ),
    "ToughManHighS": partial(played, -19 + FOURFOLD, (TRUMPET, 0, "E5+G5:.5 G5+C6:2"), (TIMPANI, -5, "G2:.5 C3:2")),
    "HighStrikerClownS": partial(
        played, -19 + FOURFOLD, (CALLIOPE, 0, "C5:.25 E5 G5 C6 G5 C6 E6+G6:1.5"), (TUBA, -4, "C3:.5 G2 E2 C2:1")
    ),
    "ClownGruntS": honk,
    "ClownHit": boing,
    "wheeltick": lambda: effect(
        mix((0, 1, struck(WOOD, 1250, 0.045)), (0, 0.6, struck(WOOD, 420, 0.06))), -30 + FIVEFOLD
    ),
    "Cheer1": partial(applause, 2.4, 260),
    "Cheer2": partial(applause, 3.6, 460),
    "CircusMasterPickS": drum_roll,
    "GameWin": partial(BAND.fanfare, "C5:.33 C5 C5 E5:1 C5:.33 E5 G5 A5:.5 B5", "E5+C6"),
    "GameLose": partial(played, -20, (TROMBONE, 0, "E4:1 D#4 D4 G3:.5 C4:2"), (TUBA, -4, "C3:1 B2 A#2 G2:.5 C2:2")),
}
