"""The two containers that files travel in."""

import ctypes
import struct
import zlib

from builder.native import library

BLOCK = 16 << 20  # a whole page
LEVEL = 4  # of the packing: higher ones take twice the time for a twentieth less

libz = library("libz.so.1", crc32_combine=(ctypes.c_ulong, ctypes.c_ulong, ctypes.c_ulong, ctypes.c_long))


class Deflated:
    """A stretch of a block-compressed file, which can be kept and joined with others as it is."""

    def __init__(self, data, block=BLOCK, level=LEVEL):
        self.size, self.checksum = len(data), zlib.crc32(data)
        self.blocks = [zlib.compress(data[at : at + block], level) for at in range(0, len(data), block)]

    def __len__(self):
        return self.size

    def checksum_after(self, before):
        """The CRC-32 of what went before and of this stretch."""
        return libz.crc32_combine(before, self.checksum, self.size)


def join(stretches, second_word):
    """A block-compressed file. It repeats the second word of its image, by which an unpacked copy is known."""
    blocks = [block for stretch in stretches for block in stretch.blocks]
    head = struct.pack(">I4sI", sum(map(len, stretches)), second_word, len(blocks))
    return head + b"".join(struct.pack(">I", len(block)) + block for block in blocks)


def compress(image, block=BLOCK):
    return join([Deflated(image, block)], image[4:8])


def resource_pack(files):
    """A resource pack: a download that unpacks into a folder. files: path in the pack -> content."""
    out = b""
    for path, data in files.items():
        folder, _, name = path.rpartition("/")
        texts = b"".join(struct.pack(">H", len(t.encode())) + t.encode() for t in (name, folder))
        head = texts + struct.pack(">iI", len(data), zlib.crc32(data))
        out += struct.pack(">I", len(head)) + head + data
    return struct.pack(">I", len(out)) + out
