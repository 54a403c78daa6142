"""The instruments: a synthesiser that each process loads once."""

import ctypes
from functools import lru_cache

import numpy as np

RATE = 44_100
SOUNDFONT = "/usr/share/sounds/sf3/MuseScore_General_Lite.sf3"
BLOCK = 64  # samples that it computes at once
PAN, DRUMS = 10, 9  # the number of a controller, and of a channel
WIDTH = 110  # of the stage: how far the controller moves for a pan of 1


@lru_cache(maxsize=None)
def library():
    lib = ctypes.CDLL("libfluidsynth.so.3")
    lib.new_fluid_settings.restype = lib.new_fluid_synth.restype = ctypes.c_void_p
    return lib


@lru_cache(maxsize=None)
def loaded():
    lib, settings = library(), ctypes.c_void_p(library().new_fluid_settings())
    for name, value in ("gain", 0.5), ("sample-rate", RATE):
        lib.fluid_settings_setnum(settings, f"synth.{name}".encode(), ctypes.c_double(value))
    for name, value in ("reverb.active", 0), ("chorus.active", 0), ("dynamic-sample-loading", 1):
        lib.fluid_settings_setint(settings, f"synth.{name}".encode(), value)
    synth = ctypes.c_void_p(lib.new_fluid_synth(settings))
    if lib.fluid_synth_sfload(synth, SOUNDFONT.encode(), 1) < 0:
        raise OSError(f"cannot load {SOUNDFONT}")
    return synth


def play(instrument, pan, notes, seconds):
    """Plays (second, key, velocity) on one instrument, or below 0 a set of drums. Velocity 0 ends a note."""
    lib, synth, channel = library(), loaded(), DRUMS if instrument < 0 else 0
    lib.fluid_synth_system_reset(synth)
    lib.fluid_synth_cc(synth, channel, PAN, max(0, min(127, round(64 + pan * WIDTH))))
    lib.fluid_synth_program_change(synth, channel, abs(instrument))
    blocks = int(seconds * RATE / BLOCK) + 1
    out, done = np.zeros((blocks * BLOCK, 2), "f4"), 0

    def advance(to):
        nonlocal done
        place = out.ctypes.data_as(ctypes.c_void_p)
        lib.fluid_synth_write_float(synth, to - done, place, 2 * done, 2, place, 2 * done + 1, 2)
        done = to

    for second, key, velocity in sorted(notes, key=lambda note: (note[0], note[2])):  # first what ends
        advance(int(second * RATE / BLOCK) * BLOCK)
        lib.fluid_synth_noteon(synth, channel, key, velocity)
    advance(len(out))
    return out.astype(float)
