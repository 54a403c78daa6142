"""Tiger Temple: flute and hand drums over a drone in C minor, and a hunt for the free spins.

Each is eight bars in three stems, of the length that the program counts on. Any one or two must do without the rest.
"""

from functools import partial

import numpy as np

from machines.parts import tunes, voices
from machines.parts.arranger import backing
from machines.parts.band import Band, reel_stop
from sounds.studio import RATE, WOOD, Part, air, effect, finished, looped, loudness, mix, perform, room, struck

MARIMBA, KALIMBA, SITAR, BASS, CHOIR, HORN, PAN_FLUTE, TAIKO, DRUMS = 12, 108, 104, 35, 52, 60, 75, 116, -8
BAND = Band(up=3, tempo=126, lead=PAN_FLUTE, sparkle=KALIMBA, chords=MARIMBA, bass=BASS, tunes=tunes.BAZAAR)
SKIPPED = 0.05  # seconds at the start of a stem, which the program never plays


def stem(seconds, chords, level, rhythm, tunes=()):
    """rhythm: (instrument, level, pattern[, pan]); tunes: (instrument, level, score)."""
    bars, seconds = chords.split(), seconds - SKIPPED
    parts = [backing(instrument, loud, pattern, bars, 4, *rest) for instrument, loud, pattern, *rest in rhythm]
    parts += [Part(instrument, loud, 0.15).play(score, 0, 0.74) for instrument, loud, score in tunes]
    sound = looped(room(perform(parts, 4 * len(bars) * 60 / seconds, ease=0.007), 0.3, 55, 2), seconds)
    sound[-500:] *= np.linspace(1, 0, 500)[:, None]  # silence may follow
    return finished(np.vstack([np.zeros((round(SKIPPED * RATE), 2)), sound]), level - loudness(sound, None))


CALL = """G5:1.5 Bb5:.5 C6:2   Bb5:.5 G5 F5:1 G5:2   Eb5:1 F5:.5 G5 Ab5:1.5 G5:.5   F5:3 -:1
          C5:.5 Eb5 G5:1 C6:1.5 D6:.5   Eb6:1 D6:.5 C6 G5:2   Ab5:1 G5:.5 F5 Eb5:1 F5   G5:3 -:1"""
HUNT = "C5:.75 C5:.25 G5:1 F5:.5 Eb5 G5:1   C5:.75 C5:.25 Bb5:1 G5:2   Ab5:.75 G5:.25 Ab5:1 C6 Ab5   Bb5:.5 Ab5 G5 F5 D5:2 "
HAND_DRUMS = "64:.75 63:.25 62:.5 63 64 62:.25 62 63:1"
walk = partial(partial, stem, 15.118, "Cm Cm Ab Bb Cm Cm Fm G")
hunt = partial(partial, stem, 11.454, "Cm Cm Ab Bb " * 2)

STEMS = {
    "ReelsBG_L1": walk(-23, [(BASS, -2, "r:1.5 r:1 f:.5 o:1"), (MARIMBA, -4, "x:.5 z y z x z y:.25 z y:.5", -0.35)]),
    "ReelsBG_L2": walk(-24, [(DRUMS, -3, HAND_DRUMS, 0.3), (SITAR, -4, "o:1.5 x:1.5 z:1", -0.2), (CHOIR, -10, "c:4")]),
    "ReelsBG_L3": walk(-25, [], [(PAN_FLUTE, 0, CALL), (KALIMBA, -9, CALL)]),
    "FreeSpinReelsBG_L1": hunt(-24, [(TAIKO, -3, "r:.75 r r:.5 o:1 r:.5 r"), (BASS, -4, "r:.5 r o r r o f o")]),
    "FreeSpinReelsBG_L2": hunt(-25, [(MARIMBA, -3, "x:.5 y z y " * 2, 0.15), (CHOIR, -7, "c:4")]),
    "FreeSpinReelsBG_L3": hunt(-23, [(DRUMS, -9, HAND_DRUMS, -0.3)], [(HORN, 0, HUNT * 2), (PAN_FLUTE, -3, HUNT * 2)]),
}


def rustle(seconds, peak):
    gusts = [air(seconds, ((0, 1500, 0), (peak, hz, 1), (1, 2500, 0)), 0.8, hz, (pan, -pan)) for hz, pan in ((3200, -0.7), (5600, 0.7))]
    return effect(mix((0, 1, gusts[0]), (0.08, 0.7, gusts[1])), -21, fade=0.2)


def log_drum():
    return reel_stop((0, 1, struck(WOOD, 78, 0.3, bend=0.8)), (0, 0.55, struck(WOOD, 311, 0.14)))


VOICES = {
    "rani": (SITAR, "G4:.25 C5 E5:.5 D5:.25 E5 G5:1.5"),
    "tiger": (HORN, "C3+G3:.33 C3+G3 E3+C4:1.5"),
    "elephant": (HORN, "G4:.17 C5 G5:1.2"),
    "monkey": (MARIMBA, "C6:.17 G5 C6 G5 E6 C6 G6:1"),
    "snake": (PAN_FLUTE, "G5:.25 Ab5 G5 F5 G5:1.2"),
    "lotus": (KALIMBA, "C5:.25 E5 G5 C6:1.5"),
}

SOUNDS = BAND.sounds() | STEMS
SOUNDS |= {
    "ReelStop": log_drum,
    "ScreenTransitionIn": partial(rustle, 1.4, 0.7),
    "ScreenTransitionOut": partial(rustle, 1.0, 0.3),
}
SOUNDS |= voices.sounds(BAND, VOICES, KALIMBA, ("10", "J", "Q", "K", "A"))
del SOUNDS["ScatterEnd"]  # its free spins end with the tune of their dialog
