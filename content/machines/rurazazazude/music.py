"""Duckling Deck: the ship's band in C, with a clarinet and a trombone, and a gallop for the free spins."""

from functools import partial

from machines.parts import voices
from machines.parts.arranger import arrange, backing
from machines.parts.band import Band, reel_stop
from sounds.studio import PURE, WOOD, Part, air, effect, perform, room, struck

XYLOPHONE, BANJO, BASS, PIZZICATO, TRUMPET, TROMBONE, TUBA, CLARINET, PICCOLO, DRUMS = 13, 105, 32, 45, 56, 57, 58, 71, 72, -8
BAND = Band(up=0, tempo=164, lead=CLARINET, sparkle=XYLOPHONE, chords=BANJO, bass=TUBA)

VERSE = """G5:.5 A5 G5 E5 C5:1 E5   D5:.5 E5 D5 C5 A4:2   C5:.5 F5 A5 F5 D5:1 F5   G5:.5 F5 D5 B4 G4:2
           G5:.5 A5 G5 E5 C5:1 E5   D5:.5 E5 G5 A5 C6:2   A5:.5 C6 A5 F5 G5 E5 D5 B4   C5:1 G5 C5:2 """
REFRAIN = """C6:1.5 A5:.5 F5:1 A5   G5:1.5 E5:.5 C5:2   A5:.5 A5 G5 F5 E5:1 A5   D5:.5 E5 F5 F#5 G5:2
             C6:1.5 A5:.5 F5:1 A5   G5:.5 A5 C6 E6 D6:1 C6   A5:.5 C6 A5 F5 D5 F5 B5 D6   C6:1 G5 C6:2 """
BASE_GAME = partial(
    arrange,
    138,
    4,
    "C Am F G7 C Am F C " * 2 + "F C Am G7 F C Dm C " * 2,
    [
        (TUBA, -2, "r:.8 -:.2 f:.8 -:.2 r:.8 -:.2 f:.8 -:.2"),
        (BANJO, -9, "-:1 c:.4 -:.6 -:1 c:.4 -:.6", -0.35),
        (DRUMS, -10, "36+51:1 38+51:.667 51:.333 36+51:1 38+51:.667 51:.333"),
    ],
    [(CLARINET, 0, 0, VERSE * 2), (TROMBONE, -1, 16, REFRAIN), (CLARINET, -1, 24, REFRAIN), (XYLOPHONE, -5, 24, REFRAIN)],
    swing=0.62,
)

GALLOP = """C5:.25 C5 C5:.5 C5:.25 C5 C5:.5 C5:.25 C5 F5:.5 G5 A5   F5:.25 F5 F5:.5 F5:.25 F5 A5:.5 C6:.5 A5 F5 A5
            D5:.25 D5 D5:.5 D5:.25 D5 F5:.5 B5:.5 G5 D5 F5   E5:.5 G5 C6 G5 C6:1 C5 """
FREE_SPINS = partial(
    arrange,
    150,
    4,
    "C F G7 C " * 6,
    [
        (TUBA, -2, "r:.5 -:.5 f:.5 -:.5 r:.5 -:.5 f:.5 -:.5"),
        (BANJO, -8, "-:.5 c:.3 -:.2 " * 4, -0.3),
        (DRUMS, -8, "36:.5 38:.25 38 " * 4),
    ],
    [(TRUMPET, -2, 0, GALLOP * 2), (PICCOLO, -4, 8, GALLOP * 2), (TROMBONE, -2, 8, GALLOP * 2), (TRUMPET, -2, 16, GALLOP * 2)],
    level=-20,
)


def quack():
    """One that is squeezed, and splashes."""
    squeeze = (0, 1, struck(PURE, 640, 0.09, bend=0.6)), (0.05, 0.7, struck(PURE, 540, 0.1, bend=-0.5)), (0, 0.5, struck(WOOD, 110, 0.1, bend=0.4))
    return reel_stop(*squeeze, (0.02, 0.12, air(0.16, ((0, 1800, 0), (0.2, 3600, 1), (1, 1500, 0)), 0.7)))


def rescue():
    """The ring wins free spins. The band plays on while their dialog waits, which has no sound of its own."""
    bars = "C F G7 C C Am F G7 C Am F C".split()
    call = Part(TRUMPET, -5).play("G5:.25 G5 G5:.5 C6 G5 C6:1.5", 0, 0.8)
    rhythm = [
        backing(TUBA, -4, "r:.5 -:.5 f:.5 -:.5 r:.5 -:.5 f:.5 -:.5", bars, 4),
        backing(BANJO, -9, "-:.5 c:.3 -:.2 " * 4, bars, 4, -0.3),
        backing(DRUMS, -11, "36:1 38 36 38:.5 38", bars, 4),
        Part(CLARINET, -5).play(VERSE, 16, 0.6),
    ]
    return effect(room(perform([call, *rhythm], 150), 0.35), -19, fade=6)


VOICES = {
    "queen": (CLARINET, "G5:.25 C6 E6:.5 D6:.25 E6 G6:1.5"),
    "liner": (TROMBONE, "C4+G4:.5 - C4+G4:1.5", -20),
    "helm": (BANJO, "C5:.125 E5 G5 C6 E6 C6 G5 C6:1"),
    "anchor": (TUBA, "C4:.25 G3 E3 C3:1"),
    "drink": (XYLOPHONE, "E6:.125 G6 A6 C7 A6 C7:1"),
    "duck": (CLARINET, "C6:.125 B5 C6 - C6 B5 C6 - E6:.25 G6:1.5", -19),
}

SOUNDS = BAND.sounds() | {"SpinLoop": BASE_GAME, "SpinLoopFreeSpins": FREE_SPINS, "ReelStop": quack}
SOUNDS["Symbolring"] = rescue
SOUNDS |= voices.sounds(BAND, VOICES, PIZZICATO, ("10", "J", "Q", "K", "A"))
