"""The two containers that files travel in."""

import struct
import zlib

BLOCK = 1 << 20  # a block is inflated within one frame


def compress(image, block=BLOCK):
    """A block-compressed file. It repeats the second word of the image, by which an unpacked copy is known."""
    parts = [zlib.compress(image[at : at + block], 6) for at in range(0, len(image), block)]
    head = struct.pack(">I4sI", len(image), image[4:8], len(parts))
    return head + b"".join(struct.pack(">I", len(part)) + part for part in parts)


def resource_pack(files):
    """A resource pack: a download that unpacks into a folder. files: path in the pack -> content."""
    out = b""
    for path, data in files.items():
        folder, _, name = path.rpartition("/")
        texts = b"".join(struct.pack(">H", len(t.encode())) + t.encode() for t in (name, folder))
        head = texts + struct.pack(">iI", len(data), zlib.crc32(data))
        out += struct.pack(">I", len(head)) + head + data
    return struct.pack(">I", len(out)) + out
