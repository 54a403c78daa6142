"""The hostess's voice, as Debian's synthesiser Festival speaks it. It knows American English only."""

import json
import subprocess
import tempfile
from pathlib import Path

import numpy as np

from sounds import vorbis
from sounds.studio import RATE, loudness, rounded, sox

VOICE = "cmu_us_slt_arctic_hts"
OWN_RATE = 32_000
PACE = 0.92  # of her own
BREATH = RATE // 20  # before and after a line, in samples
LEVEL = -14.5
# The synthesiser mumbles: its consonants are given the loudness that they have in a human voice.
DICTION = "equalizer 300 0.8q -3 equalizer 3500 0.7q 7 treble 3 8000".split()
# The program plays voices at one and a half times their loudness, and what the packing adds must not be cut either.
KNEE, MOST = 0.4, 0.6


def speak(lines, semitones=0.0):
    """OGG files for {name: text}, all spoken in one run: the voice takes longer to load than to say a line."""
    faster = 2 ** (semitones / 12)  # a recording that runs faster is higher, so she speaks the more slowly
    with tempfile.TemporaryDirectory() as folder:
        steps = [f"(voice_{VOICE})", f'(set! hts_engine_params (cons (list "-r" {PACE / faster}) hts_engine_params))']
        for name, text in lines.items():
            steps.append(f"(utt.save.wave (utt.synth (Utterance Text {json.dumps(text)})) {json.dumps(name)} 'riff)")
        script = "\n".join(steps).encode("ascii")
        subprocess.run(["festival", "--pipe"], check=True, capture_output=True, input=script, cwd=folder)
        return {name: finished(recorded(Path(folder, name), faster)) for name in lines}


def recorded(path, faster):
    """Clear, without the hum below a voice, and without the silence around it."""
    raw = ["-t", "f32", "-r", str(RATE), "-c", "2", "-"]
    command = ["sox", "-R", "-V1", "-t", "wav", path, *raw, "gain", "-9", "speed", str(faster), "highpass", "90"]
    taken = subprocess.run([*command, *DICTION], check=True, capture_output=True).stdout
    sound = np.frombuffer(taken, "<f4").reshape(-1, 2).astype(float)
    heard = np.flatnonzero(np.abs(sound).max(axis=1) > np.abs(sound).max() / 300)
    return sound[max(heard[0] - BREATH, 0) : heard[-1] + BREATH]


def finished(sound):
    """All lines are equally loud. Their peaks are rounded off."""
    sound = rounded(sound[:, :1] * 10 ** ((LEVEL - loudness(sound)) / 20), KNEE, MOST)
    return vorbis.packed(sox(sound, "rate", str(OWN_RATE)), OWN_RATE)
