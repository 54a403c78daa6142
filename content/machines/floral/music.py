"""Crown of Roses: a waltz in D for the terrace, and a galop for the feast."""

from machines.parts import voices
from machines.parts.band import Band
from sounds.studio import BASS, BRASS, CELESTA, GLOCKENSPIEL, HARP, ORCHESTRA, PIZZICATO, SLOW_STRINGS, STRINGS
from sounds.studio import Part, loop, perform, room

FLUTE, OBOE, VIOLIN = 73, 68, 40
BAND = Band(up=2, tempo=152, lead=BRASS, sparkle=CELESTA, chords=STRINGS, bass=PIZZICATO)

# The bass, its fifth, and the chord above them.
CHORDS = {
    "D": ("D3", "A2", "F#3+A3+D4"),
    "G": ("G2", "D3", "G3+B3+D4"),
    "A": ("A2", "E3", "G3+A3+C#4"),
    "Bm": ("B2", "F#2", "F#3+B3+D4"),
    "Em": ("E3", "B2", "G3+B3+E4"),
    "E": ("E3", "B2", "G#3+B3+D4"),
    "F#": ("F#2", "C#3", "F#3+A#3+C#4"),
    "C": ("C3", "G2", "G3+C4+E4"),
    "Am": ("A2", "E3", "A3+C4+E4"),
}

WALTZ_BARS = """D D G D Em A D A   D D G Em D A D D   Bm F# Bm G Em A E A   D D G Em D A D D
                G G D D Em Em A D  G G C C Am D G A   D D G Em D A D A"""
CALL = "F#5:2 A5:1   D6:2 C#6:.5 D6   B5:1 G5 B5   A5:3"
QUESTION = "G5:1.5 A5:.5 B5:1   A5:1 E5 G5   F#5:1.5 G5:.5 A5:1   E5:2 -:1"
ANSWER = "F#5:2 A5:1   D6:2 F#6:1   E6:1 D6 B5   G5:2 B5:1   A5:1.5 F#5:.5 D5:1   E5:1 G5 C#5   D5:3   -:3"
TRIO = "D5:1 F#5 B5   A#5:2 F#5:1   B5:1.5 C#6:.5 D6:1   B5:3   G5:1 B5 E6   C#6:2 A5:1   B5:1 G#5 E5   A5:1 G5 E5"
GARDEN = """G5:2 B5:1   D6:3   F#5:2 A5:1   C6:3   E5:2 G5:1   B5:2 A5:1   C#6:2 A5:1   D6:3
            G5:2 B5:1   D6:2 E6:1   E6:2 C6:1   G5:3   A5:1 C6 E6   D6:1 C6 A5   G5:2 B5:1   A5:1 C#6 E6"""

GALOP_BARS = "D D G D Em A D A   D D G Em D A D A"
GALLOP = "A5:.5 F#5:.25 A5 D6:.5 A5   F#6:.5 E6:.25 D6 A5:1   B5:.5 G5:.25 B5 D6:.5 B5   A5:.5 F#5 D5:1"
CLIMB = "G5:.25 A5 B5:.5 E6 B5   A5:.25 B5 C#6:.5 E6 G6   F#6:.5 D6 A5 F#5   E5:.5 A5 C#6 -"
HOME = "A5:.5 D6 F#6 D6   E6:.25 F#6 G6:.5 E6 C#6   D6:1 A5:.5 F#5   E5:.25 F#5 G5:.5 A5 C#6"


def waltz():
    tempo, bars = 168, WALTZ_BARS.split()
    bass, plucked, strings, harp = (
        Part(BASS, -4),
        Part(PIZZICATO, -6, -0.3),
        Part(SLOW_STRINGS, -12, 0.2),
        Part(HARP, -8, 0.5),
    )
    for number, name in enumerate(bars):
        root, fifth, chord = CHORDS[name]
        bass.play(f"{fifth if number % 2 and bars[number - 1] == name else root}:1.2", 3 * number, 0.75, up=-12)
        plucked.play(f"-:1 {chord}:.6 -:.4 {chord}:.6", 3 * number, 0.58)
        if number >= 8:
            strings.play(f"{chord}:3", 3 * number, 0.5, up=12)
        if number >= 16:
            low, middle, high = chord.split("+")
            harp.play(f"{low}:.5 {middle} {high}", 3 * number, 0.5, up=12).play(
                f"{low}:.5 {middle} {high}", 3 * number + 1.5, 0.5, up=24
            )
    flute = Part(FLUTE, 0, 0.1).play(f"{CALL} {QUESTION} {ANSWER}", 0, 0.7).play(ANSWER, 72, 0.72)
    oboe = Part(OBOE, -2, -0.15).play(TRIO, 48, 0.7)
    violin = Part(VIOLIN, -1, -0.1).play(GARDEN, 96, 0.68)
    flute.play(ANSWER, 144, 0.74)
    celesta = Part(CELESTA, -8, 0.4).play(ANSWER, 72, 0.5).play(ANSWER, 144, 0.55)
    played = perform([bass, plucked, strings, harp, flute, oboe, violin, celesta], tempo, ease=0.008)
    return loop(room(played, 0.35, 60, 2), 3 * len(bars) * 60 / tempo, -21)


def galop():
    tempo, bars = 138, GALOP_BARS.split() * 2
    bass, strings, drums = Part(BASS, -3), Part(STRINGS, -6, -0.3), Part(ORCHESTRA, -12)
    for number, name in enumerate(bars):
        root, fifth, chord = CHORDS[name]
        bass.play(f"{root}:.6 -:.4 {fifth}:.6", 2 * number, 0.8, up=-12)
        strings.play(f"-:.5 {chord}:.3 -:.7 {chord}:.3", 2 * number, 0.7, up=12)
        drums.play("36:.5 38:.25 38 36:.5 38", 2 * number, 0.55)
    tune = f"{GALLOP} {CLIMB} {GALLOP.rpartition('   ')[0]} G5:.5 B5 E6:1 {HOME}"
    violin = Part(VIOLIN, -1, 0.15).play(tune, 0, 0.75)
    brass = Part(BRASS, -1, -0.1).play(tune, 32, 0.75, up=-12)
    bells = Part(GLOCKENSPIEL, -10, 0.4).play(tune, 32, 0.55)
    drums.play("49:2", 0, 0.6).play("49:2", 32, 0.7)
    return loop(
        room(perform([bass, strings, drums, violin, brass, bells], tempo, ease=0.005), 0.3), 2 * len(bars) * 60 / tempo
    )


VOICES = {
    "queen": (FLUTE, "G5:.25 C6 E6:.5 D6:.25 E6 G6:1.5"),
    "rose": (HARP, "C4:.167 E4 G4 C5 E5 G5 C6 E6 G6:2"),
    "crown": (BRASS, "G4:.33 G4 G4 C5+E5:1.5"),
    "sapphire": (GLOCKENSPIEL, "E6:.25 C6 G6 E6 C7:1.5"),
    "ring": (CELESTA, "C6+E6:.5 D6+F6 E6+G6:1.5"),
    "castle": (BRASS, "C4+G4:.33 C4+G4 C4+G4 E4+C5:1 G4+E5:.5 C5+G5:2", -19),
    "chest": (GLOCKENSPIEL, "C6:.167 E6 G6 E6 G6 C7 G6 C7 E7:2", -19),
}

SOUNDS = BAND.sounds() | {"SpinLoop": waltz, "SpinLoopFreeSpins": galop}
SOUNDS |= voices.sounds(BAND, VOICES, HARP, ("10", "J", "Q", "K", "A"))
