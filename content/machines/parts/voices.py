"""What a symbol says when its line is shown."""

from functools import partial

from sounds.studio import RATE, effect, perform, room

# For those that win most often, from the lowest upwards.
PLUCKS = "C4:.25 G4:1", "E4:.25 C5:1", "G4:.25 E5:1", "C5:.25 G5:1", "E5:.25 C6:1"


RINGS = 1.2  # seconds after its last note; then the next line may speak


def voice(band, instrument, score, level=-21):
    part = band.part(instrument, 0, score)
    seconds = max(start + length for start, length, _, _ in part.notes) * 60 / band.tempo + RINGS
    return effect(room(perform([part], band.tempo), 0.35)[: round(seconds * RATE)], level, fade=0.8)


def sounds(band, voices, plucked_on, plucked):
    """voices: {picture: (instrument, score)}. `plucked` are the pictures of the low symbols, the lowest first."""
    voices = voices | {picture: (plucked_on, score, -25) for picture, score in zip(plucked, PLUCKS)}
    return {f"Symbol{picture}": partial(voice, band, *played) for picture, played in voices.items()}
