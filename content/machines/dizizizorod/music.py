"""Silver Screen: a rag in B flat from the pit, and a big band for the premiere."""

from functools import partial

from machines.parts import runs, voices
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from sounds.studio import METAL, WOOD, struck

PIANO, XYLOPHONE, BANJO, TUBA, BASS, TRUMPET, BRASS, CLARINET, DRUMS = 3, 13, 105, 58, 32, 59, 61, 71, -32
BAND = Band(up=-2, tempo=180, lead=TRUMPET, sparkle=XYLOPHONE, chords=PIANO, bass=TUBA)

RAG = """D5:.5 F5 G5 F5:1 D5:.5 Bb5:1   B5:.5 G5 D5 F5:1 G5:.5 B5:1   C6:.5 G5 E5 Bb5:1 G5:.5 E5:1   F5:.5 A5 C6 Eb6:1.5 -:1
         D6:.5 Bb5 F5 D6:1 C6:.5 Bb5:1   G5:.5 Bb5 Eb6 G5:1 Bb5:.5 C6:1   A5:.5 C6 F5 A5:1 G5:.5 A5:1   Bb5:1 F5 Bb5 -"""
TRIO = """G5:.5 Bb5 Eb6 G5:1 Bb5:.5 Eb6:1   F5:.5 Ab5 D6 F5:1 Ab5:.5 D6:1   D6:.5 C6 Bb5 Ab5:1 F5:.5 D5:1   Eb5:.5 G5 Bb5 G5:1.5 -:1
          C6:.5 Eb6 C6 Ab5:1 C6:.5 Eb6:1   Bb5:.5 Eb6 Bb5 G5:1 Bb5:.5 Eb6:1   A5:.5 C6 Eb6 C6:1 A5:.5 F5:1   Bb5:.5 D6 F6 D6:1.5 -:1"""
BASE_GAME = partial(
    arrange,
    164,
    4,
    "Bb G7 C7 F7 Bb Eb F7 Bb " * 2 + "Eb Bb7 Bb7 Eb Ab Eb F7 Bb7 " * 2 + "Bb G7 C7 F7 Bb Eb F7 Bb ",
    [(TUBA, -5, "r:.7 -:1.3 f:.7"), (BANJO, -8, "-:1 c:.5 -:1.5 c:.5", -0.35), (DRUMS, -16, "36:1 76 36 77:.5 76")],
    [
        (PIANO, 0, 0, RAG),
        (CLARINET, -1, 8, RAG),
        (XYLOPHONE, -3, 16, TRIO),
        (PIANO, -1, 24, TRIO),
        (CLARINET, -4, 24, TRIO),
        (PIANO, -1, 32, RAG),
        (XYLOPHONE, -6, 32, RAG),
    ],
    swing=0.57,
)

SHOUT = """Bb5:1.5 G5:.5 - Bb5:1.5   G5:.5 F5 D5 F5:1.5 -:1   Eb5:.5 G5 Bb5 C6:1.5 Bb5:1   A5:.5 C6:1 A5:.5 F5:2
           D6:1.5 Bb5:.5 - D6:1.5   B5:.5 D6 B5 G5:1.5 -:1   C6:.5 Bb5 G5 Eb5 F5 A5 C6:1   Bb5:.5 - - Bb5:1.5 -:1"""
FREE_SPINS = partial(
    arrange,
    188,
    4,
    "Bb6 Gm7 Cm7 F7 Bb6 G7 Cm7 Bb6 " * 3,
    [(BASS, -3, "r:1 f o f"), (PIANO, -8, "c:.7 -:.8 c:.5", -0.3), (DRUMS, -11, "51:1 51+44:.5 51 51:1 51+38:.5 51")],
    [(BRASS, 0, 0, SHOUT), (CLARINET, -1, 8, SHOUT), (BRASS, 0, 16, SHOUT), (TRUMPET, -4, 16, SHOUT)],
    swing=0.64,
    level=-20,
)

# The pit vamps behind the closed curtain.
OVERTURE = partial(
    arrange,
    188,
    4,
    "Bb6 Gm7 Cm7 F7",
    [(BASS, -3, "r:1 - f -"), (PIANO, -7, "-:1 c:.5 -:1.5 c:.5"), (DRUMS, -13, "42:1 44:.5 42 42:1 44:.5 42")],
    [(BRASS, -1, 0, "F5:.33 F5 F5 Bb5:2 -:1   G5:.33 G5 G5 D6:2 -:1   Eb6:1.5 C6:.5 G5:2   A5:1 C6 F5 -")],
    swing=0.64,
)


def clapper():
    """A clapperboard, and the projector's claw."""
    clap = (0, 0.7, struck(WOOD, 930, 0.04)), (0.012, 0.5, struck(WOOD, 700, 0.06))
    return reel_stop(*clap, (0, 0.8, struck(WOOD, 117, 0.15, bend=0.3)), (0.06, 0.1, struck(METAL, 2400, 0.03)))


VOICES = {
    "diva": (CLARINET, "E5:.17 F5 F#5 G5:.75 A5:.25 C6:1.5"),
    "ticket": (BRASS, "G4:.33 G4 G4 C5+E5:1 E5+G5:2"),
    "camera": (XYLOPHONE, "C6:.17 G5 C6 G5 C6 G5 E6:1"),
    "trophy": (TRUMPET, "G4:.5 C5:.25 E5 G5:1.5"),
    "clapper": (XYLOPHONE, "G5:.5 G5 C6:1"),
    "popcorn": (XYLOPHONE, "E5:.2 C6 G5 E6 A5 G6:.8"),
    "glasses": (CLARINET, "D#5:.25 E5:.5 C5:1"),
}
SOUNDS = runs.sounds(BAND) | {
    "SpinLoop": BASE_GAME,
    "SpinLoopFreeSpins": FREE_SPINS,
    "FreeSpinIntro": OVERTURE,
    "ReelStop": clapper,
}
SOUNDS |= voices.sounds(BAND, VOICES, PIANO, ("10", "J", "Q", "K", "A"))
