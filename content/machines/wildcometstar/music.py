"""Wild Comet: synthesizers in F sharp minor, twice as driven in the free spins."""

from dataclasses import replace
from functools import partial

from machines.parts import tunes, voices
from machines.parts.arranger import arrange
from machines.parts.band import WINS, Band, reel_stop
from sounds.studio import METAL, PURE, struck

SYNTH_BASS, SQUARE, SAW, PAD, CRYSTAL, DRUMS = 38, 80, 81, 90, 98, -24
# The win tunes begin with a respin, and anew when it lands. So their first bar is a call, which has faded by then.
CALL = {"call": ("-", "C3:.5 C3 - -", "C5:.5 Eb5 G5 Bb5 C6 -:1.5")}
TUNES = replace(tunes.CLUB, bars=tunes.CLUB.bars | CALL)
BAND = Band(up=6, tempo=160, lead=SAW, sparkle=CRYSTAL, chords=PAD, bass=SYNTH_BASS, tunes=TUNES)

ORBIT = """F#5:3 C#6:1   A5:3 F#5:1   E5:1.5 A5 C#6:1   B5:4   C#6:3 F#6:1   E6:1.5 D6 A5:1   C#6:1.5 B5 A5:1   G#5:4"""
FLYBY = """C#6:1.5 A5:.5 F#5:2   D6:1.5 A5:.5 F#5:2   E6:1 C#6 A5 C#6   B5:1.5 G#5:2.5
           A5:.5 C#6 F#6:3   F#6:1 E6 D6 A5   C#6:1.5 E6 A5:1   G#5:2 B5"""
CHORDS = "F#m D A E F#m D A E "
BASE_GAME = partial(
    arrange,
    116,
    4,
    CHORDS * 2,
    [
        (SYNTH_BASS, -4, "r:.5 " * 8),
        (SQUARE, -12, "x:.25 y z y " * 4, 0.4, 0.6, 12),
        (PAD, -9, "c:4", -0.3),
        (DRUMS, -11, "36:.5 42 38 42 36 36 38 42"),
    ],
)

FREE_SPINS = partial(
    arrange,
    150,
    4,
    CHORDS * 2,
    [
        (SYNTH_BASS, -3, "r:.25 r o r " * 4),
        (CRYSTAL, -9, "z:.75 y x:.5 " * 2, 0.4, 0.6, 24),
        (PAD, -9, "c:4", -0.3),
        (DRUMS, -8, "36:.5 46 36+38 46 " * 2),
    ],
    [(SAW, -1, 0, ORBIT), (SQUARE, -2, 8, ORBIT), (SAW, -5, 8, ORBIT)],
    level=-20,
)


def docking():
    return reel_stop((0, 1, struck(PURE, 92, 0.2, bend=2.5)), (0, 0.25, struck(METAL, 740, 0.09)))


VOICES = {
    "wild": (SAW, "C5:.25 G5 C6 E6:1.5"),
    "comet": (CRYSTAL, "C7:.17 G6 E6 C6 G5 C6:1.5"),
    "sevens": (SQUARE, "G5:.33 G5 G5 C6:1"),
    "planets": (PAD, "C5+G5:.75 E5+C6:1.5"),
}

SOUNDS = BAND.sounds()
SOUNDS |= {f"Win{n}": partial(BAND.win, " ".join(["call", *WINS[n - 1].split()[1:]])) for n in range(2, len(WINS) + 1)}
SOUNDS |= {
    "Orbit": partial(BASE_GAME, [(CRYSTAL, 0, 0, ORBIT), (SAW, -3, 8, ORBIT)]),
    "Flyby": partial(BASE_GAME, [(SAW, -3, 0, FLYBY), (CRYSTAL, 0, 8, FLYBY)]),
    "Nebula": FREE_SPINS,
    "Respin": BAND.spin_start,
    "ReelStop": docking,
}
SOUNDS |= voices.sounds(BAND, VOICES, SQUARE, ("bars1", "bars2", "bars3"))
del SOUNDS["ScatterEnd"]  # its free spins end with the tune of their dialog
