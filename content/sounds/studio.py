"""The sound studio: instruments that play from scores, materials that ring, a room, and the last touch.

A sound is an array of samples in two columns, left and right.
"""

import random
import subprocess
from functools import lru_cache

import numpy as np

from sounds import synthesiser, vorbis
from sounds.synthesiser import RATE

RINGING = 4.5  # seconds after the last note
BLOCK = 1024  # samples that are measured at once
AT_ONCE, ECHO = 73_728, 57_344  # samples that are given their echo at once, and those in which it dies away
MOST_LOST = 5  # decibels of an effect that a small speaker may leave out
ATTACK = RATE // 1000

# Instruments, by General MIDI's numbers; below 0 stand sets of drums.
ELECTRIC_PIANO, CELESTA, GLOCKENSPIEL, MUSIC_BOX, VIBRAPHONE, JAZZ_GUITAR, BASS = 4, 8, 9, 10, 11, 26, 32
PIZZICATO, HARP, TIMPANI, STRINGS, SLOW_STRINGS, CHOIR, BRASS, WARM_PAD = 45, 46, 47, 48, 49, 52, 61, 89
BRUSHES, ORCHESTRA = -40, -48

SHRILL = {GLOCKENSPIEL: 5000}  # hertz, from which an instrument is softened
# Bows and breath speak late, so their players begin early: by that many seconds.
EARLY = {21: 0.02, 40: 0.04, 41: 0.05, 42: 0.07, 73: 0.03, 75: 0.04, 110: 0.04}

SEMITONES = {"C": 0, "D": 2, "E": 4, "F": 5, "G": 7, "A": 9, "B": 11}


def pitch(name):
    """The key of "C4", "Eb5" or "F#3"; numbers, such as a drum's, stay as they are."""
    if name.isdigit():
        return int(name)
    return 12 * (int(name[-1]) + 1) + SEMITONES[name[0]] + name.count("#") - name.count("b")


def hertz(name):
    return 440 * 2 ** ((pitch(name) - 69) / 12)


class Part:
    """One instrument's notes: (start, length, key, force), in beats and from 0 to 1. `level` is its loudness among the
    others, in decibels."""

    def __init__(self, instrument, level=0.0, pan=0.0):
        self.instrument, self.level, self.pan = instrument, level, pan
        self.notes = []

    def play(self, score, start=0.0, force=0.7, up=0):
        """Adds "C5:1.5 D5:.5 - E5+G5:2": a length holds for what follows, + makes chords, - is a rest."""
        length = 1.0
        for token in score.split():
            names, _, given = token.partition(":")
            length = float(given or length)
            if names != "-":
                self.notes += [(start, length, pitch(name) + up, force) for name in names.split("+")]
            start += length
        return self


def perform(parts, tempo, swing=0.5, ease=0.0):
    """What the instruments play. `swing` moves the second half of each beat, `ease` (seconds) loosens the timing."""
    layers = []
    for number, part in enumerate(parts):
        sound = synthesised(part, tempo, swing, ease, random.Random(number))
        layers.append((0, 10 ** ((part.level - loudness(sound, 3) - 20) / 20), sound))
    return steadied(mix(*layers))


def synthesised(part, tempo, swing, ease, chance):
    beat_seconds, notes, end = 60 / tempo, [], 0
    for start, length, key, force in part.notes:
        beat, within = divmod(start, 1)
        bent = within * swing / 0.5 if within < 0.5 else 1 - (1 - within) * (1 - swing) / 0.5
        on = max((beat + bent) * beat_seconds + ease * chance.random() - EARLY.get(part.instrument, 0), 0)
        off = on + length * 0.97 * beat_seconds
        velocity = int(np.clip(force * 127 * chance.uniform(0.94, 1.06), 1, 127))
        notes += [(on, key, velocity), (off, key, 0)]
        end = max(end, off)
    sound = synthesiser.play(part.instrument, part.pan, notes, end + RINGING)
    return filtered(sound, 0, SHRILL[part.instrument]) if part.instrument in SHRILL else sound


def blocks(sound):
    """The last one is filled up with silence."""
    found = np.zeros((-(-len(sound) // BLOCK), BLOCK, 2), "f4")
    found.reshape(-1, 2)[: len(sound)] = sound
    return found


def steadied(sound):
    """Without what is too low to be heard: some recordings drift, which would cost loudness."""
    means = np.pad(blocks(sound).mean(axis=1), ((1, 1), (0, 0)))
    drift = (means[:-2] + 2 * means[1:-1] + means[2:]) / 4
    at, middles = np.arange(len(sound)), (np.arange(len(drift)) + 0.5) * BLOCK
    return sound - np.stack([np.interp(at, middles, side).astype("f4") for side in drift.T], axis=1)


def filtered(sound, lowest, highest=None):
    """What lies below the one frequency is taken out, what lies above the other is softened."""
    frames = -(-len(sound) // RATE) * RATE  # a length that is transformed quickly
    hz = np.abs(np.fft.fftfreq(frames, 1 / RATE))
    kept = hz**4 / (hz**4 + lowest**4 + 1e-9)
    if highest:
        kept = kept / np.sqrt(1 + (hz / highest) ** 4)
    both = np.ascontiguousarray(sound, "f4").view("c8")[:, 0]  # two real sounds as a complex one
    return np.fft.ifft(np.fft.fft(both, frames) * kept)[: len(sound)].astype("c8").view("f4").reshape(-1, 2)


# What rings: (pitch, loudness, decay) of each partial, beside the lowest.
METAL = ((1, 1, 1), (2.76, 0.6, 0.7), (5.4, 0.4, 0.45), (8.93, 0.25, 0.3))
GLASS = ((1, 1, 1), (2.32, 0.35, 0.5), (4.25, 0.2, 0.3))
WOOD = ((1, 1, 1), (2.57, 0.4, 0.4), (4.9, 0.2, 0.2))
PURE = ((1, 1, 1), (2, 0.2, 0.5))


def times(seconds):
    return np.arange(int(seconds * RATE)) / RATE


def centred(mono, pan=0.0):
    return np.stack([mono * min(1 - pan, 1), mono * min(1 + pan, 1)], axis=1)


def struck(material, frequency, decay, pan=0.0, bend=0.0):
    """Something that is hit and rings out: `decay` seconds until it is 60 dB down. `bend` lets it fall in pitch."""
    t = times(decay)
    phase = 2 * np.pi * frequency * (t + bend * decay / 20 * (1 - np.exp(-t * 20 / decay)))
    ring = sum(a * np.sin(phase * f) * np.exp(-6.9 * t / (decay * d)) for f, a, d in material if f * frequency < 18_000)
    return centred(ring * np.minimum(t / 0.0007, 1), pan)


def note(material, name, decay, pan=0.0):
    return struck(material, hertz(name), decay, pan)


def air(seconds, curve, width=0.5, seed=1, pan=(0.0, 0.0)):
    """Noise whose pitch and loudness follow (position, hertz, loudness) points; `width` in octaves."""
    chance = np.random.default_rng(seed)
    size, length = 1024, int(seconds * RATE)
    out = np.zeros(length + 2 * size)
    where, pitches, volumes = zip(*curve)
    octaves = np.log2(np.fft.rfftfreq(size, 1 / RATE) + 1)
    for start in range(0, length + size, size // 2):  # the middle of the first and the last grain are the ends
        at = start / length
        shape = np.exp(-(((octaves - np.interp(at, where, np.log2(pitches))) / width) ** 2))
        shape *= np.interp(at, where, volumes) / np.sqrt((shape**2).sum())
        grain = np.fft.irfft(np.fft.rfft(chance.standard_normal(size)) * shape) * np.hanning(size)
        out[start : start + size] += 4 * grain
    out = out[size // 2 :][:length]
    side = np.linspace(*pan, length)
    return np.stack([out * np.minimum(1 - side, 1), out * np.minimum(1 + side, 1)], axis=1)


def mix(*layers):
    """Layers of (start in seconds, loudness, sound)."""
    out = np.zeros((max(int(start * RATE) + len(sound) for start, _, sound in layers), 2), "f4")
    for start, loudness, sound in layers:
        first = int(start * RATE)
        out[first : first + len(sound)] += loudness * sound
    return out


def sox(sound, *effects):
    raw = ["-t", "f32", "-r", str(RATE), "-c", str(sound.shape[1]), "-"]
    command = ["sox", "-R", "-V1", *raw, "-t", "f32", "-", *effects]
    made = subprocess.run(command, check=True, capture_output=True, input=sound.astype("<f4").tobytes()).stdout
    return np.frombuffer(made, "<f4").reshape(-1, sound.shape[1])


@lru_cache(maxsize=None)
def echo(size):
    """What a click leaves in the salon, left and right, as spectra. Velvet on the walls: the highs die first."""
    click = np.zeros((ECHO, 2), "f4")
    click[0, 0] = 1
    return np.fft.rfft(sox(click, "reverb", "-w", "45", "70", str(size), "100", "12", "0").T, AT_ONCE + ECHO)


def room(sound, amount=0.3, size=50, tail=1.5):
    """The salon around it."""
    both, wet = sound.sum(axis=1), np.zeros((2, len(sound) + AT_ONCE + ECHO), "f4")
    for first in range(0, len(sound), AT_ONCE):
        heard = np.fft.rfft(both[first : first + AT_ONCE], AT_ONCE + ECHO)
        wet[:, first : first + AT_ONCE + ECHO] += np.fft.irfft(heard * echo(size))
    return mix((0, 1, sound), (0, amount, wet.T[: len(sound) + int(tail * RATE)]))


def looped(sound, seconds):
    """What rings on after the end is heard over the beginning, so that the loop has no seam."""
    length = round(seconds * RATE)
    out = np.zeros((length, 2), "f4")
    for first in range(0, len(sound), length):
        part = sound[first : first + length]
        out[: len(part)] += part
    return out


def power(sound):
    """Of each block, as the ear weighs it (ITU-R BS.1770)."""
    hz = np.abs(np.fft.fftfreq(BLOCK, 1 / RATE))
    lows = (hz / 38) ** 4 / ((1 - (hz / 38) ** 2) ** 2 + (2 * hz / 38) ** 2)
    highs = (1 + (1.585 * hz / 1500) ** 2) / (1 + (hz / 1500) ** 2)
    both = np.fft.fft(blocks(sound).view("c8")[:, :, 0])
    return (both.real**2 + both.imag**2) @ (lows * highs) / BLOCK**2


def loudness(sound, window=0.2):
    """Decibels of the loudest moment as long as the window; None takes all."""
    powers = power(sound)
    if window is not None:
        count = round(window * RATE / BLOCK)
        powers = np.convolve(powers, np.ones(count) / count)
    return 10 * np.log10((powers.mean() if window is None else powers.max()) + 1e-12) - 0.7


def evened(sound):
    """A loop in which no note jumps out: what is 3 dB above the average, or more, grows only a third as fast."""
    powers = power(sound)
    count, width = len(powers), min(9, len(powers))

    def smoothed(curve):
        return np.convolve(np.tile(curve, 3), np.ones(width) / width, "same")[count : 2 * count]

    above = np.maximum(10 * np.log10(smoothed(powers) / powers.mean() + 1e-12) - 3, 0)
    gain = 10 ** (-smoothed(above) * 2 / 3 / 20)
    middles = (np.arange(count) + 0.5) * BLOCK
    return sound * np.interp(np.arange(len(sound)), middles, gain, period=len(sound))[:, None]


def carried(sound):
    """A phone plays no bass, and a thud would be lost there: what is above the bass is raised until it carries it."""
    upper = filtered(sound, 400)
    lost = loudness(sound) - loudness(upper)
    upper[:ATTACK] *= np.linspace(0, 1, ATTACK)[:, None]  # what is filtered begins before the sound does
    return sound + upper * (10 ** ((lost - MOST_LOST) / 20) - 1) if lost > MOST_LOST else sound


def effect(sound, level=-18.0, fade=0.02):
    """A finished effect: as loud as all others, without the silence behind it."""
    sound = carried(sound)
    heard = np.flatnonzero(np.abs(sound) > max(sound.max(), -sound.min()) / 1000)  # of both channels, in turn
    sound = sound[: heard[-1] // 2 + 1].copy()
    frames = min(int(fade * RATE), len(sound))
    sound[-frames:] *= np.linspace(1, 0, frames)[:, None]
    return finished(sound, level - loudness(sound))


def loop(sound, seconds, level=-20.0):
    """What goes on and on: music, or at -24 an effect."""
    sound = evened(looped(sound, seconds))
    return finished(sound, level - loudness(sound, None))


def rounded(sound, knee, most):
    """Peaks that would be cut are rounded off from the knee on, and some room is left for what the packing adds."""
    loud = np.abs(sound) > knee
    peaks, room_left = sound[loud], most - knee
    sound[loud] = np.sign(peaks) * (knee + room_left * np.tanh((np.abs(peaks) - knee) / room_left))
    return sound


def finished(sound, gain):
    """An OGG file, with one channel if both are alike."""
    sound = rounded(sound * 10 ** (gain / 20), 0.6, 0.85)
    is_mono = np.abs(sound[:, 0] - sound[:, 1]).max() < 1e-4
    return vorbis.packed(sound[:, :1] if is_mono else sound, RATE)
