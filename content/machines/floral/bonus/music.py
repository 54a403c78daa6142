"""The glasshouse: a gavotte on tiptoe, and the gardener's tools."""

import random
from functools import partial

from machines.floral.music import BAND, CHORDS, FLUTE
from sounds.studio import GLASS, HARP, METAL, MUSIC_BOX, PIZZICATO, PURE, WOOD
from sounds.studio import Part, air, effect, loop, mix, perform, room, struck

BASSOON = 70
BARS = "D G A D Bm Em A D"
TUNE = (
    "F#5:.5 A5 D6:1 A5:.5 F#5 A5:1   B5:.5 G5 B5 D6 B5:2   A5:.5 C#6 E6:1 C#6:.5 A5 G5:1   F#5:.5 E5 F#5 A5 D5:2 "
    "D5:.5 F#5 B5:1 F#5:.5 B5 D6:1   E6:.5 D6 B5 G5 E5:2   A5:.5 B5 C#6:1 E6:.5 C#6 A5:1   D6:1 A5 D5 -"
)


def gavotte():
    tempo, bars = 112, BARS.split() * 2
    bass, harp = Part(PIZZICATO, -3, -0.2), Part(HARP, -7, 0.4)
    for number, name in enumerate(bars):
        root, fifth, chord = CHORDS[name]
        bass.play(f"{root}:1 - {fifth} -", 4 * number, 0.7)
        harp.play(f"-:1 {chord} - {chord}", 4 * number, 0.55, up=12)
    box = Part(MUSIC_BOX, 0, 0.1).play(TUNE, 0, 0.7)
    flute = Part(FLUTE, -1, -0.1).play(TUNE, 32, 0.65)
    return loop(room(perform([bass, harp, box, flute], tempo, ease=0.008), 0.35), 4 * len(bars) * 60 / tempo, -23)


def dig():
    """Two thrusts, as the trowel makes them."""
    crunch = air(0.24, ((0, 2600, 0), (0.15, 1500, 1), (1, 500, 0)), 1.2)
    thrust = mix((0, 1, crunch), (0.02, 0.5, struck(WOOD, 110, 0.16, bend=0.5)), (0, 0.08, struck(METAL, 1700, 0.12)))
    return effect(mix((0.08, 1, thrust), (0.48, 0.85, thrust)), -22)


def patter(material, count, seconds, pitches, decay, bend=0.0):
    chance = random.Random(count)
    return mix(
        *(
            (chance.uniform(0, seconds), chance.uniform(0.3, 1), struck(material, chance.uniform(*pitches), decay, bend=bend))
            for _ in range(count)
        )
    )


def fertilise():
    rustle = air(0.85, ((0, 4000, 0), (0.2, 5500, 1), (0.8, 5000, 0.7), (1, 4000, 0)), 0.7)
    return effect(mix((0, 0.4, rustle), (0.05, 0.4, patter(WOOD, 60, 0.8, (1800, 4200), 0.025))), -25)


def water():
    stream = air(0.95, ((0, 1500, 0), (0.2, 2600, 1), (0.8, 3000, 0.8), (1, 2000, 0)), 0.9)
    return effect(room(mix((0, 0.3, stream), (0.05, 0.5, patter(PURE, 34, 0.8, (700, 1900), 0.08, -0.6))), 0.2), -24)


def spray():
    puff = air(0.4, ((0, 4500, 0), (0.08, 7500, 1), (1, 6000, 0)), 0.6, pan=(0.3, -0.3))
    return effect(mix((0, 1, puff), (0.2, 0.04, BAND.ring(GLASS, "G6", 0.4))), -24)


SOUNDS = {
    "GameLoop": gavotte,
    "Dig": dig,
    "Fertilise": fertilise,
    "Water": water,
    "Spray": spray,
    "GoodPick": partial(BAND.run, "C5:.167 E5 G5 C6 E6 G6+C7:1.5", -19),
    "BadPick": lambda: BAND.finish([BAND.part(BASSOON, 0, "G3:.5 F#3 F3 E3:1.75")], -20),
    "EndScreen": partial(BAND.fanfare, "E5:.5 G5:.25 E5 C5:.5 F5 A5 G5", "E5+C6"),
}
