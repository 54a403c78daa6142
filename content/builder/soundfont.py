"""Takes one instrument out of a sound font. The synthesiser reads its file at once, since the recordings are unpacked."""

import ctypes
import struct
from concurrent.futures import ThreadPoolExecutor
from tempfile import TemporaryFile

import numpy as np

from builder.native import library, pointer

INSTRUMENT, RECORDING = 41, 53  # what a zone plays
SILENCE = np.zeros(46, "<i2")  # behind each recording
ONE_CHANNEL = 1
READ = 0x10  # how a file is opened
ORDER = "phdr pbag pmod pgen inst ibag imod igen shdr".split()
ZONES = dict(bag=[("gen", "<u2"), ("mod", "<u2")], gen=[("kind", "<u2"), ("value", "<u2")], mod=[("all", "V10")])
TABLES = {
    "phdr": [("name", "V20"), ("program", "<u2"), ("bank", "<u2"), ("zone", "<u2"), ("rest", "V12")],
    "inst": [("name", "V20"), ("zone", "<u2")],
    "shdr": [("name", "V20"), *((field, "<u4") for field in ("start", "end", "loop", "loop_end"))]
    + [("tune", "V6"), ("link", "<u2"), ("kind", "<u2")],
    **{level + name: fields for level in "pi" for name, fields in ZONES.items()},
}


class About(ctypes.Structure):
    """What the library tells of a sound."""

    _fields_ = [("frames", ctypes.c_int64), *((name, ctypes.c_int) for name in "rate channels format parts seeks".split())]


sndfile = library(
    "libsndfile.so.1",
    sf_open_fd=(pointer, ctypes.c_int, ctypes.c_int, ctypes.POINTER(About), ctypes.c_int),
    sf_readf_short=(ctypes.c_int64, pointer, pointer, ctypes.c_int64),
    sf_close=(ctypes.c_int, pointer),
)


def alone(font, bank, program):
    """A font that holds nothing else."""
    recordings, tables = opened(font)
    presets = tables["phdr"][:-1]
    preset = chosen(tables, "phdr", "p", np.flatnonzero((presets["bank"] == bank) & (presets["program"] == program)))
    instruments = chosen(tables, "inst", "i", renumbered(preset["pgen"], INSTRUMENT))
    heads = tables["shdr"][[*renumbered(instruments["igen"], RECORDING), -1]]
    with ThreadPoolExecutor() as threads:  # whoever wants this instrument is waiting
        sounds = list(threads.map(unpacked, [recordings[head["start"] : head["end"]] for head in heads[:-1]]))
    samples, length = [], 0
    for head, sound in zip(heads, sounds):
        head["start"], head["end"] = length, length + len(sound)
        head["loop"] += length
        head["loop_end"] += length
        head["link"], head["kind"] = 0, ONE_CHANNEL
        samples += sound, SILENCE
        length += len(sound) + len(SILENCE)
    found = preset | instruments | {"shdr": heads}
    return chunk(
        "RIFF",
        b"sfbk",
        chunk("LIST", b"INFO", chunk("ifil", struct.pack("<HH", 2, 1))),
        chunk("LIST", b"sdta", chunk("smpl", np.concatenate(samples).tobytes())),
        chunk("LIST", b"pdta", *(chunk(name, found[name].tobytes()) for name in ORDER)),
    )


def chunk(name, *data):
    return name.encode() + struct.pack("<I", sum(map(len, data))) + b"".join(data)


def opened(font):
    """The packed recordings, and the tables by their names."""

    def content(at):
        return font[at + 8 : at + 8 + struct.unpack_from("<I", font, at + 4)[0]]

    recordings = content(at := font.index(b"smpl"))
    at, tables = font.index(b"phdr", at + len(recordings)), {}
    while at < len(font):
        name, data = font[at : at + 4].decode(), content(at)
        tables[name] = np.frombuffer(data, TABLES[name])
        at += 8 + len(data)
    return recordings, tables


def chosen(tables, heads, level, numbers):
    """Some presets or instruments, with their zones, and what those hold. Each table ends with an entry of its own."""
    zones, starts = within(tables[heads]["zone"], numbers)
    found = {heads: tables[heads][[*numbers, -1]], level + "bag": tables[level + "bag"][[*zones, -1]]}
    found[heads]["zone"] = starts
    for name in "gen", "mod":
        held, found[level + "bag"][name] = within(tables[level + "bag"][name], zones)
        found[level + name] = tables[level + name][[*held, -1]]
    return found


def within(starts, numbers):
    """What belongs to some entries of a table that tells where each begins, and where they will begin by themselves."""
    spans = [np.arange(starts[number], starts[number + 1]) for number in numbers]
    return np.concatenate(spans), np.cumsum([0, *map(len, spans)])


def renumbered(generators, kind):
    """What the zones play. They now name it by its place in this list."""
    playing = generators["kind"] == kind
    played, generators["value"][playing] = np.unique(generators["value"][playing], return_inverse=True)
    return played


def unpacked(recording):
    """Some lie beside zero, which would click."""
    with TemporaryFile(buffering=0) as file:
        file.write(recording)
        file.seek(0)
        about = About()
        if not (sound := sndfile.sf_open_fd(file.fileno(), READ, about, False)):
            raise ValueError("a recording of the sound font is damaged")
        samples = np.zeros(about.frames, "<i2")
        sndfile.sf_readf_short(sound, samples.ctypes.data, about.frames)
        sndfile.sf_close(sound)
    return (samples - samples.mean()).round().clip(-(2**15), 2**15 - 1).astype("<i2")
