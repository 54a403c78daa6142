"""What the machines share whose free spins are won by a run of symbols: their win tunes, and their dialogs' buttons."""

from dataclasses import replace
from functools import partial

from machines.parts.dialogs import button

# Taking a win jumps to a tune's last chord. From the fourth on, the theme class fixes these seconds.
LAST_CHORDS = 0.3, 0.45, 0.7, 1.167, 1.972, 3.1, 5.065, 6.895, 7.813, 8.625, 10.514, 15.136
BARS = "I vi IV V I IV vi V I vi IV V".split()


def win(band, seconds):
    """As many bars as fit after the upbeat, and the tempo that makes them fit exactly."""
    bars = max(round((seconds * band.tempo / 60 - 1) / 4), 0)
    return replace(band, tempo=(1 + 4 * bars) * 60 / seconds).win(" ".join(BARS[len(BARS) - bars :]))


def sounds(band, voices):
    """voices: {picture: (instrument, score in C)}"""

    def voice(instrument, score):
        return band.finish([band.part(instrument, 0, score)], -22)

    return {
        **band.sounds(),
        **{f"Win{number}": partial(win, band, seconds) for number, seconds in enumerate(LAST_CHORDS, 1)},
        **{f"Symbol{picture}": partial(voice, *played) for picture, played in voices.items()},
        "Mystery": band.feature_sounds()["Mystery"],
    }


def plucks(instrument):
    """The letters' voices: they win most often, so two notes will do."""
    notes = {"10": "C4:.25 G4:1", "J": "E4:.25 C5:1", "Q": "G4:.25 E5:1", "K": "C5:.25 G5:1", "A": "E5:.25 C6:1"}
    return {letter: (instrument, score) for letter, score in notes.items()}


def buttons(start):
    """Blank: the program writes on them."""
    return button(start, ""), button("BtnShare", "", "blue"), button("BtnSkip", "")
