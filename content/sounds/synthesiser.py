"""The instruments, as a synthesiser plays them."""

import ctypes
import os
from functools import lru_cache
from pathlib import Path

import numpy as np

from builder import soundfont, sources, store
from builder.native import library, pointer

RATE = 44_100
SOUNDFONT = Path("/usr/share/sounds/sf3/MuseScore_General_Lite.sf3")
DRUMS = 128  # their bank
BLOCK = 64  # samples that it computes at once
STEP = 64 * BLOCK  # after each, the end listens whether anything still rings
PAN = 10  # the number of a controller
WIDTH = 110  # of the stage: how far the controller moves for a pan of 1

fluid = library(
    "libfluidsynth.so.3",
    new_fluid_settings=(pointer,),
    fluid_settings_setnum=(ctypes.c_int, pointer, ctypes.c_char_p, ctypes.c_double),
    fluid_settings_setint=(ctypes.c_int, pointer, ctypes.c_char_p, ctypes.c_int),
    new_fluid_synth=(pointer, pointer),
    delete_fluid_synth=(None, pointer),
    fluid_synth_sfload=(ctypes.c_int, pointer, ctypes.c_char_p, ctypes.c_int),
    fluid_synth_program_select=(ctypes.c_int, pointer, *[ctypes.c_int] * 4),
    fluid_synth_cc=(ctypes.c_int, pointer, *[ctypes.c_int] * 3),
    fluid_synth_noteon=(ctypes.c_int, pointer, *[ctypes.c_int] * 3),
    fluid_synth_get_active_voice_count=(ctypes.c_int, pointer),
    fluid_synth_write_float=(ctypes.c_int, pointer, ctypes.c_int, *[pointer, ctypes.c_int, ctypes.c_int] * 2),
)


@lru_cache(maxsize=None)
def settings():
    found = fluid.new_fluid_settings()
    for name, value in ("gain", 0.5), ("sample-rate", RATE):
        fluid.fluid_settings_setnum(found, f"synth.{name}".encode(), value)
    for name in "reverb.active", "chorus.active":
        fluid.fluid_settings_setint(found, f"synth.{name}".encode(), 0)
    return found


@lru_cache(maxsize=None)
def keeper():
    """It never plays. What it has loaded stays in memory for the others."""
    return fluid.new_fluid_synth(settings())


@lru_cache(maxsize=None)
def font(bank, program):
    """The file of an instrument, which is unpacked once for all builds."""
    version = store.digest(f"{SOUNDFONT} {sources.of_module(soundfont.__file__)}")[:16]
    path = Path(os.environ["VQ_INSTRUMENTS"], version, f"{bank}.{program}.sf2")
    with store.locked(path):
        if not path.exists():
            store.write(path, soundfont.alone(SOUNDFONT.read_bytes(), bank, program))
    if fluid.fluid_synth_sfload(keeper(), bytes(path), 0) < 0:
        raise OSError(f"cannot load {path}")
    return bytes(path)


def play(instrument, pan, notes, seconds):
    """Plays (second, key, velocity) on one instrument, or below 0 a set of drums. Velocity 0 ends a note.

    It ends after `seconds`, or once all has rung out.
    """
    bank, program = DRUMS * (instrument < 0), abs(instrument)
    path, synth = font(bank, program), fluid.new_fluid_synth(settings())  # one that has played begins notes differently
    fluid.fluid_synth_program_select(synth, 0, fluid.fluid_synth_sfload(synth, path, 0), bank, program)
    fluid.fluid_synth_cc(synth, 0, PAN, max(0, min(127, round(64 + pan * WIDTH))))
    blocks = int(seconds * RATE / BLOCK) + 1
    out, done = np.zeros((blocks * BLOCK, 2), "f4"), 0

    def advance(to):
        nonlocal done
        place = out.ctypes.data
        fluid.fluid_synth_write_float(synth, to - done, place, 2 * done, 2, place, 2 * done + 1, 2)
        done = to

    for second, key, velocity in sorted(notes, key=lambda note: (note[0], note[2])):  # first what ends
        advance(int(second * RATE / BLOCK) * BLOCK)
        fluid.fluid_synth_noteon(synth, 0, key, velocity)
    while done < len(out) and fluid.fluid_synth_get_active_voice_count(synth):
        advance(min(done + STEP, len(out)))
    fluid.delete_fluid_synth(synth)
    return out[:done]
