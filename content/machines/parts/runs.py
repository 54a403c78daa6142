"""What the machines share whose free spins are won by a run of symbols: their win tunes, and their dialogs' buttons."""

from dataclasses import replace
from functools import partial

from machines.parts.dialogs import button

# Taking a win jumps to a tune's last chord. From the fourth on, the theme class fixes these seconds.
LAST_CHORDS = 0.3, 0.45, 0.7, 1.167, 1.972, 3.1, 5.065, 6.895, 7.813, 8.625, 10.514, 15.136, 19.236, 25.876, 30.201
BARS = "I IV I V vi IV I V I vi IV I vi IV vi V I IV vi V I vi IV V".split()


def win(band, seconds):
    """As many bars as fit after the upbeat, and the tempo that makes them fit exactly."""
    bars = max(round((seconds * band.tempo / 60 - 1) / 4), 0)
    return replace(band, tempo=(1 + 4 * bars) * 60 / seconds).win(" ".join(BARS[len(BARS) - bars :]))


def sounds(band):
    """Mysteries open one after the other, so the sound begins with its loudest."""
    tunes = {f"Win{number}": partial(win, band, seconds) for number, seconds in enumerate(LAST_CHORDS, 1)}
    return band.sounds() | tunes | {"Mystery": partial(band.run, "G6+D7:.125 B6 G6:.5", -17)}


def buttons(start):
    """Blank: the program writes on them."""
    return button(start, ""), button("BtnSkip", ""), button("BtnShare", "", "blue")
