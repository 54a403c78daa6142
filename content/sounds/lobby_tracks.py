"""The lobby's further music, which the program downloads and plays in turn: a waltz, a bossa nova and a nocturne."""

from sounds.music import CHORDS
from sounds.studio import BASS, BRUSHES, CELESTA, ELECTRIC_PIANO, HARP, JAZZ_GUITAR, MUSIC_BOX, PIZZICATO
from sounds.studio import SLOW_STRINGS, VIBRAPHONE, WARM_PAD, Part, loop, perform, room


def bars(changes, beats):
    """The first beat of each bar, with its root, its fifth and its voices."""
    return [(beats * number, *CHORDS[name]) for number, name in enumerate(changes.split())]


def finished(parts, tempo, beats):
    return loop(room(perform(parts, tempo, ease=0.01), 0.35, 60, 2.5), beats * 60 / tempo)


def waltz():
    tune = """A5:2 G5:1   F5:1 E5 C5   D5:2 F5:1   A5:3   Bb5:2 A5:1   G5:1 F5 D5   E5:1.5 D5:.5 E5:1   G5:3
              E5:2 G5:1   C6:1 B5 G5   A5:1.5 F#5:.5 Eb5:1   C5:3   D5:1 F5 A5   G5:1.5 E5:.5 D5:1   F5:3   -:3"""
    box, vibes, strings = Part(MUSIC_BOX, -1, 0.25), Part(VIBRAPHONE, -1, -0.1), Part(SLOW_STRINGS, -11, 0.3)
    plucked, bass = Part(PIZZICATO, -7, -0.3), Part(BASS, -4)
    for start, root, fifth, voices in bars("F F Dm Dm Gm Gm C C Am Am D D Gm C F C " * 2, 3):
        bass.play(f"{fifth if start % 2 else root}:1.4", start, 0.7)
        plucked.play(f"-:1 {voices} {voices}", start, 0.45)
        if start >= 48:
            strings.play(f"{voices}:3", start, 0.5)
    box.play(tune, 0, 0.7)
    vibes.play(tune, 48, 0.68)
    return finished([box, vibes, strings, plucked, bass], 132, 96)


def bossa():
    tune = """-:.5 A4:1 C5:.5 E5:1.5 D5:.5   C5:1.5 A4:2.5   -:.5 Bb4:1 D5:.5 F5:1.5 E5:.5   D5:1.5 Bb4:2.5
              -:.5 C5:1 E5:.5 G5:1.5 E5:.5   F#5:1.5 Eb5:1 C5:1.5   D5:1.5 F5:1 A5:1.5   G5:3 -:1
              A5:1.5 F5:1 D5:1.5   F5:1.5 Db5:1 Bb4:1.5   E5:1.5 C5:1 B4:1.5   A4:.5 C5:1 E5:2.5
              D5:1.5 F5:1 A5:1.5   G5:1.5 E5:1 D5:1.5   C5:4   -:4"""
    guitar, bass, drums = Part(JAZZ_GUITAR, -5, -0.3), Part(BASS, -4), Part(BRUSHES, -13, 0.1)
    piano, vibes = Part(ELECTRIC_PIANO, 0, 0.2), Part(VIBRAPHONE, -1, 0.3)
    for start, root, fifth, voices in bars("F Dm Gm C Am D Gm C Bb Bbm Am Dm Gm C F C " * 2, 4):
        for beat in (0.5, 2, 3) if start % 8 else (0, 1.5, 3):
            guitar.play(f"{voices}:.8", start + beat, 0.5)
            drums.play("37", start + beat, 0.4)
        bass.play(f"{root}:1.5 {fifth}:.5 {fifth}:1.5 {root}:.5", start, 0.68)
        drums.play("42:.5" + " 42" * 7, start, 0.3)
    piano.play(tune, 0, 0.7)
    vibes.play(tune, 64, 0.68)
    return finished([guitar, bass, drums, piano, vibes], 124, 128)


def nocturne():
    tune = """A5:3 E5:1   F5:2 D5:1 C5   D5:3 A5:1   G5:2 E5   E5:3 G5:1   A5:2 F5:1 D5   Db5:2 F5:1 G5   E5:4
              F5:1 A5 C6:2   D6:2 A5:1 F5   Bb5:2 A5:1 F5   G5:1 E5 D5:2   C5:1 E5 A5:2   F5:2 D5   E5:2 G5:1 E5   E5:3 -:1"""
    harp, pad, celesta, bass = Part(HARP, -4, -0.25), Part(WARM_PAD, -12), Part(CELESTA, 0, 0.3), Part(BASS, -7)
    for start, root, _, voices in bars("Dm Bb Gm C Am Dm Bbm C F Bb Gm C Am Bb C Am", 4):
        notes = voices.split("+")
        harp.play(f"{root}:.5 {' '.join(notes + notes[-2::-1])}", start, 0.55)
        pad.play(f"{voices}:4", start, 0.5)
        bass.play(f"{root}:3.5", start, 0.55)
    celesta.play(tune, 0, 0.65)
    return finished([harp, pad, celesta, bass], 72, 64)


TRACKS = {"waltz": waltz, "bossa": bossa, "nocturne": nocturne}
