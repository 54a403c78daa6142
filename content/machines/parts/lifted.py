"""Voices for a machine whose winning symbols are lifted. The program starts each voice with the lifting and again when
they are up, so it keeps silent until then."""

from functools import partial

from machines.parts import voices

LIFTING = 0.3  # seconds, with those by which bows and breath come early


def sounds(band, *cast):
    rest = f"-:{LIFTING * band.tempo / 60:.2f}"
    spoken = ((name, *voice.args) for name, voice in voices.sounds(band, *cast).items())
    return {
        name: partial(voices.voice, band, instrument, f"{rest} {score}", *level)
        for name, _, instrument, score, *level in spoken
    }
