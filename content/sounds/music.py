"""Music: the salon in the evening."""

from sounds.studio import BASS, BRUSHES, CELESTA, ELECTRIC_PIANO, HARP, JAZZ_GUITAR, MUSIC_BOX, PIZZICATO
from sounds.studio import SLOW_STRINGS, VIBRAPHONE, WARM_PAD, Part, loop, perform, room

# Root, fifth, and what the right hand takes.
CHORDS = {
    "F": ("F2", "C3", "A3+C4+E4+G4"),
    "Dm": ("D2", "A2", "F3+A3+C4+E4"),
    "Gm": ("G2", "D3", "F3+A3+Bb3+D4"),
    "C": ("C3", "G2", "E3+A3+Bb3+D4"),
    "Am": ("A2", "E2", "G3+B3+C4+E4"),
    "D": ("D2", "A2", "F#3+A3+C4+Eb4"),
    "Cm": ("C3", "G2", "Eb3+G3+Bb3+D4"),
    "F7": ("F2", "C3", "Eb3+G3+A3+D4"),
    "Bb": ("Bb2", "F2", "A3+C4+D4+F4"),
    "Bbm": ("Bb2", "F2", "G3+Bb3+Db4+F4"),
}

# One bar a word; a stroke divides a bar.
THEME = "F Dm Gm C Am D Gm C"
THEME_ON = "F Dm Gm C Am/D Gm/C F Cm/F7"
BRIDGE = "Bb Bbm Am Dm Gm Bbm Am/D Gm/C"
THEME_HOME = "F Dm Gm C Am/D Gm/C F Gm/C"

OPENING = """-:1 C5:.5 D5 G5:1.5 E5:.5   F5:.5 E5 C5:1 A4:2   -:1 Bb4:.5 C5 F5:1.5 D5:.5   E5:.5 D5 Bb4:1 A4:2"""
FIRST = """-:.5 G4 C5 D5 E5:1.5 G5:.5   F#5:1 Eb5:.5 C5 A4:2   Bb4:1 D5:.5 F5 A5:1.5 G5:.5   E5:3 -:1"""
SECOND = """-:.5 E5 G5 A5 F#5:1 Eb5   D5:.5 F5 A5:1 G5:.5 E5 D5:1   C5:2.5 A4:1.5   -:2 C5:.5 D5 Eb5:1"""
MIDDLE = """D5:1.5 C5:.5 A4:2   Db5:1.5 Bb4:.5 G4:2   C5:1.5 B4:.5 G4:2   -:1 A4:.5 C5 E5:1 F5
            D5:1.5 Bb4:.5 A4:2   F5:1.5 Db5:.5 Bb4:2   C5:1 E5 Eb5 C5   Bb4:.5 D5 F5:1 E5:2"""
HOME = """-:.5 E5 G5 A5 F#5:1 Eb5   D5:.5 F5 A5:1 G5:.5 E5 D5:1   C5:3 -:1   -:4"""


def lobby():
    """32 bars of slow swing: vibraphone, electric piano, bass and brushes, with a guitar in the bridge."""
    tempo = 88
    piano, bass, drums = Part(ELECTRIC_PIANO, -6, -0.3), Part(BASS, -4), Part(BRUSHES, -13, 0.1)
    strings, harp = Part(SLOW_STRINGS, -11, 0.3), Part(HARP, -9, 0.5)
    vibes, guitar, celesta = Part(VIBRAPHONE, 0, 0.2), Part(JAZZ_GUITAR, -1, -0.15), Part(CELESTA, -9, 0.5)

    bars = [bar.split("/") for section in (THEME, THEME_ON, BRIDGE, THEME_HOME) for bar in section.split()]
    for number, bar in enumerate(bars):
        start, length = 4 * number, 4 / len(bar)
        following = CHORDS[bars[(number + 1) % len(bars)][0]]
        for i, name in enumerate(bar):
            root, fifth, voices = CHORDS[name]
            at = start + i * length
            if len(bar) == 1:
                piano.play(f"{voices}:{'1.5' if number % 2 else '2.5'}", at, 0.5)
                piano.play(f"{voices}:.5", at + (2.5 if number % 2 else 3.5), 0.38)
                bass.play(f"{root}:1.8 -:.2 {fifth}:1.4", at, 0.72)
                bass.play(f"{following[0]}:.4", at + 3.5, 0.5)
            else:
                piano.play(f"{voices}:1.5", at, 0.48)
                bass.play(f"{root}:1.2 -:.3 {fifth}:.4", at, 0.7)
            if number >= 16:
                strings.play(f"{voices}:{length}", at, 0.5)
        drums.play("40:2 40", start, 0.5).play("-:1 38 - 38", start, 0.42).play("-:1 44 - 44", start, 0.4)
        drums.play("51:1 51:.5 51 51:1 51:.5 51", start, 0.3)

    vibes.play(OPENING, 0, 0.66).play(FIRST, 16, 0.66)
    vibes.play(OPENING, 32, 0.7).play(SECOND, 48, 0.7)
    guitar.play(MIDDLE, 64, 0.72)
    vibes.play(OPENING, 96, 0.7).play(HOME, 112, 0.68)
    celesta.play(OPENING, 96, 0.4, up=12)
    harp.play("F4:.25 A4 C5 Eb5 G5 A5 D6 F6", 4 * 15 + 2, 0.45)
    harp.play("E4:.25 G4 Bb4 D5 E5 A5 D6 E6", 4 * 23 + 2, 0.45)
    harp.play("E4:.25 G4 A4 C5 D5 G5 A5 C6", 4 * 31 + 2, 0.45)

    played = perform([piano, bass, drums, strings, harp, vibes, guitar, celesta], tempo, swing=0.62, ease=0.012)
    return loop(room(played, 0.35, 60, 2.5), 4 * len(bars) * 60 / tempo)


def machine_loading():
    """Curtain up: eight light bars that may be cut off at any time."""
    tempo = 112
    bells, plucked = Part(MUSIC_BOX, 0, 0.2), Part(PIZZICATO, -5, -0.2)
    pad, bass = Part(WARM_PAD, -12), Part(BASS, -4)
    bars = "F Dm Gm C Am Dm Gm C".split()
    for number, name in enumerate(bars):
        root, fifth, voices = CHORDS[name]
        low, *_, high = notes = voices.split("+")
        plucked.play(f"-:.5 {notes[1]} {notes[2]} {high} - {notes[2]} {high} {notes[1]}", 4 * number, 0.6)
        pad.play(f"{voices}:4", 4 * number, 0.5)
        bass.play(f"{root}:1.5 {root}:.5 {fifth}:1.5 {fifth}:.5", 4 * number, 0.65)
    bells.play("C6:1 A5:.5 C6 G5:2   F5:.5 A5 C6 E6 D6:2   D6:1 Bb5:.5 D6 A5:2   G5:.5 Bb5 D6 F6 E6:2", 0, 0.7)
    bells.play("E6:1 C6:.5 E6 B5:2   A5:.5 C6 E6 G6 F6:2   F6:1 D6:.5 Bb5 A5:2   G5:.5 A5 Bb5 D6 E6:2", 16, 0.7)
    played = perform([bells, plucked, pad, bass], tempo, ease=0.006)
    return loop(room(played, 0.35), 4 * len(bars) * 60 / tempo)


ALL = {"LobbyMusicLoopS": lobby, "MachineLoadingS": machine_loading}
