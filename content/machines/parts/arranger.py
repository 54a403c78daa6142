"""Loops from a lead sheet: chord names, a tune, and for each instrument the pattern that it plays in every bar."""

from sounds.studio import Part, loop, perform, pitch, room

QUALITIES = {"": (0, 4, 7), "m": (0, 3, 7), "7": (0, 4, 10), "m7": (0, 3, 10), "6": (0, 4, 9), "M7": (0, 4, 11)}
LOWEST_ROOT = pitch("E2")


def voicing(name):
    """The keys that a pattern's letters stand for: the root and the fifth in the bass, the chord and its three notes."""
    split = 2 if name[1:2] in ("#", "b") else 1
    root = LOWEST_ROOT + (pitch(name[:split] + "3") - LOWEST_ROOT) % 12
    notes = sorted(pitch("A3") + (root + step - pitch("A3")) % 12 for step in QUALITIES[name[split:]])
    return {"r": [root], "f": [root + 7], "o": [root + 12], "c": notes, "x": notes[:1], "y": notes[1:2], "z": notes[2:]}


def backing(instrument, level, pattern, bars, beats, pan=0.0, force=0.65, up=0):
    """pattern is a score for one bar whose notes are the letters of voicing(), or the numbers of drums."""
    part = Part(instrument, level, pan)
    for number, name in enumerate(bars):
        keys = {letter: "+".join(map(str, notes)) for letter, notes in voicing(name).items()}
        score = " ".join(keys.get(token[0], token[0]) + token[1:] for token in pattern.split())
        part.play(score, number * beats, force, up)
    return part


def arrange(tempo, beats, chords, rhythm, tunes, swing=0.5, level=-21.0):
    """rhythm: (instrument, level, pattern[, pan[, force[, up]]]); tunes: (instrument, level, first bar, score)."""
    bars = chords.split()
    parts = [backing(instrument, loud, pattern, bars, beats, *rest) for instrument, loud, pattern, *rest in rhythm]
    for number, (instrument, loud, bar, score) in enumerate(tunes):
        parts.append(Part(instrument, loud, 0.15 * (-1) ** number).play(score, bar * beats, 0.74))
    return loop(room(perform(parts, tempo, swing, 0.007), 0.3, 55, 2), beats * len(bars) * 60 / tempo, level)
