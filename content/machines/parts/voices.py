"""What a symbol says when its line is shown."""

from functools import partial

# For those that win most often, from the lowest upwards.
PLUCKS = "C4:.25 G4:1", "E4:.25 C5:1", "G4:.25 E5:1", "C5:.25 G5:1", "E5:.25 C6:1"


def voice(band, instrument, score, level=-21):
    return band.finish([band.part(instrument, 0, score)], level)


def sounds(band, voices, plucked_on, plucked):
    """voices: {picture: (instrument, score)}. `plucked` are the pictures of the low symbols, the lowest first."""
    voices = voices | {picture: (plucked_on, score, -25) for picture, score in zip(plucked, PLUCKS)}
    return {f"Symbol{picture}": partial(voice, band, *played) for picture, played in voices.items()}
