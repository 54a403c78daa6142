"""Canyon Belle: a slow ride in A minor, and a hoedown for the free spins."""

import random
from functools import partial

from machines.parts import lifted, tunes
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from sounds.studio import GLASS, METAL, TIMPANI, WOOD, Part, air, effect, loop, mix, perform, room, struck

PIANO, HARMONICA, GUITAR, BASS, FIDDLE, WHISTLE, BANJO, DRUMS = 3, 22, 25, 32, 110, 78, 105, -32
FLUTE, WOODBLOCK = 75, 115
BAND = Band(up=-3, tempo=172, lead=FIDDLE, sparkle=BANJO, chords=PIANO, bass=BASS, tunes=tunes.CRYPT)

RIDE = """A4:.5 E5:3.5   D5:1 E5:.5 G5 D5:2   C5:1.5 D5:.5 C5:1 A4   B4:3 -:1
          A4:.5 E5 A5:3   G5:1 E5:.5 G5 C6:2   A5:1.5 F5:.5 D5:1 F5   E5:3 -:1"""
BASE_GAME = partial(
    arrange,
    112,
    4,
    "Am G F E Am C Dm E " * 2,
    [(BASS, -4, "r:1 - f -"), (GUITAR, -6, "c:.5 c:.25 c " * 4, -0.3, 0.55), (DRUMS, -14, "77:.5 76:.25 76 " * 4, 0.3)],
    [(HARMONICA, -1, 0, RIDE), (WHISTLE, -1, 8, RIDE)],
)

HOEDOWN = """A5:.5 B5 C#6 A5 E6:1 C#6   D6:.5 B5 A5 F#5 D5:1 F#5   E5:.5 G#5 B5 E6 D6 B5 G#5 B5   A5:1 A5:.5 C#6 A5:2"""
FREE_SPINS = partial(
    arrange,
    200,
    4,
    "A D E A " * 6,
    [(BASS, -3, "r:1 - f -"), (BANJO, -6, "x:.5 y z x y z x z", 0.35, 0.65, 12), (DRUMS, -11, "36:1 38:.5 38 36:1 38")],
    [(FIDDLE, 0, 0, f"{HOEDOWN} {HOEDOWN}"), (PIANO, 0, 8, f"{HOEDOWN} " * 4), (FIDDLE, 0, 16, f"{HOEDOWN} {HOEDOWN}")],
    level=-20,
)

RAG = """E5:.5 D#5 E5 A5:1 C#6:.5 B5 A5   F#5:.5 A5:1 F#5:.5 D5:2   G#5:.5 A5 B5 G#5:1 E5:.5 F#5 G#5   A5:.5 C#6:1 E5:.5 A5:2"""
SALOON = partial(
    arrange,
    132,
    4,
    "A D E7 A F#m D E7 A " * 2,
    [(PIANO, -4, "r:1 c f c", -0.2), (BASS, -7, "r:1 - f -"), (DRUMS, -16, "-:1 37 - 37", 0.3)],
    [(PIANO, 0, 0, f"{RAG} {RAG}"), (BANJO, -1, 8, RAG), (HARMONICA, -1, 12, RAG)],
    swing=0.6,
)

# While the wheels turn.
GALLOP = partial(
    arrange,
    160,
    4,
    "Am Am F E",
    [(BASS, -3, "r:1 f r f"), (BANJO, -4, "x:.25 y z y " * 4, 0.3, 0.6, 12), (DRUMS, -9, "77:.5 76:.25 76 " * 4)],
    [],
    level=-24,
)


def spur():
    """A boot comes down on the boards."""
    jingle = [(0.02 + 0.025 * n, 0.16 / (n + 1), struck(METAL, 3100 + 420 * n, 0.2)) for n in range(3)]
    return reel_stop((0, 1, struck(WOOD, 104, 0.18, bend=0.5)), (0, 0.4, struck(WOOD, 430, 0.05)), *jingle)


def clinks(count, seconds, pitch=2600):
    chance = random.Random(count + pitch)
    coin = lambda: struck(METAL, pitch * chance.uniform(0.85, 1.25), 0.16, chance.uniform(-0.5, 0.5))
    return mix(*((seconds * number / count, chance.uniform(0.4, 1), coin()) for number in range(count)))


def thud():
    dust = air(0.3, ((0, 700, 1), (1, 250, 0)), 1.2)
    return effect(mix((0.06, 1, struck(WOOD, 72, 0.3, bend=0.6)), (0.06, 0.3, dust), (0.08, 0.12, clinks(6, 0.16))), -19)


def drum():
    """A stroke for each symbol that pops, and a roll until the sacks drop. A beat is a tenth of a second."""
    strokes = Part(TIMPANI).play("-:1.5 A2:4.5 C3 E3")
    roll = Part(DRUMS, -3)
    for step in range(26):
        roll.play("38:.5", 15 + step / 2, 0.3 + 0.025 * step)
    return effect(room(perform([strokes, roll], 600), 0.3), -18, fade=0.3)


def rolling_coins(step):
    ticks = [(n / 12, 0.5, BAND.ring(GLASS, "C5 D5 E5 G5 A5 C6 D6".split()[step], 0.12)) for n in range(12)]
    return loop(mix((0, 0.5, clinks(20, 1, 2000 + 180 * step)), *ticks), 1, -26)


def peg(number, pan):
    return effect(
        mix((0, 1, struck(WOOD, 820 + 45 * number + 300 * pan, 0.05, pan)), (0, 0.2, struck(METAL, 2400, 0.03, pan))), -29
    )


def call(instrument, score, level=-18):
    return BAND.finish([BAND.part(instrument, 0, score), BAND.part(BANJO, -5, score, pan=0.3)], level)


SACKS = {
    "WildWestDrum": drum,
    "BagFalling": thud,
    "BagCoins": partial(BAND.run, "C6:.125 E6 G6 C7 G6 C7 E7:2", -18),
    "BagFreeSpin": partial(BAND.fanfare, "G4:.25 A4 C5:.5 E5 G5", "E5+C6"),
    "BagBonus": partial(call, WHISTLE, "G5:.5 C6 Eb6:1 D6:.5 Bb5 C6:3"),
    "CoinsStart": lambda: effect(room(clinks(22, 0.9), 0.3), -21, fade=0.2),
    "CoinsEnd": partial(BAND.fanfare, "G5:.33 A5 B5", "E5+C6"),
    **{f"CoinsSpinLoop{step + 1}": partial(rolling_coins, step) for step in range(7)},
    "WWW_Atmosphere": GALLOP,
    **{
        f"freespin_wheels_{side}_0{n}": partial(peg, n, pan)
        for side, pan in (("left", -0.6), ("right", 0.6))
        for n in range(1, 6)
    },
    "FreeSpinStopLeft": partial(BAND.run, "C6:.5 G5:.75 E5:1 C5:2", -23),
    "FreeSpinStopRight": partial(BAND.run, "E6:.5 C6:.75 G5:1 E5:2", -23),
    "WWW_FreeSpinStart": partial(BAND.fanfare, "C5:.5 E5:.25 G5 A5:.5 G5 E5 G5", "E5+C6"),
}

VOICES = {
    "wild": (FIDDLE, "G5:.25 A5 C6:.5 E6+G5:1.5"),
    "west": (WHISTLE, "G5:.5 C6 G6:2"),
    "sheriff": (HARMONICA, "C5:.5 Eb5:.25 E5 G5:.5 C5+E5:2"),
    "belle": (FIDDLE, "E5:.25 G5 A5 G5 E5+C6:2"),
    "horse": (WOODBLOCK, "C5:.5 G5:.25 G5 " * 3),
    "train": (FLUTE, "C5+Eb5+A5:.75 -:.25 C5+Eb5+A5:2"),
    "boot": (PIANO, "C3:.5 E4+G4+C5 G2 E4+G4+C5:1"),
}

SOUNDS = BAND.sounds() | {
    "Ride": BASE_GAME,
    "Saloon": SALOON,
    "Hoedown": FREE_SPINS,
    "ReelStop": spur,
    "WildWestPlay": partial(call, HARMONICA, "E5:.5 G5 A5:1 G5:.5 A5 C6:2.5"),
}
SOUNDS |= {f"bags/{name}": sound for name, sound in SACKS.items()}
SOUNDS |= lifted.sounds(BAND, VOICES, BANJO, ("J", "Q", "K", "A"))
