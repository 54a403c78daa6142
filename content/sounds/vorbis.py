"""Packs sounds as OGG files, in this process: starting a program for each takes a quarter longer."""

import ctypes

import numpy as np

from builder.native import library, pointer

QUALITY = 0.2
AT_ONCE = 1 << 16  # frames that are handed over
ogg = library("libogg.so.0")
vorbis = library("libvorbis.so.0", vorbis_analysis_buffer=(ctypes.POINTER(pointer), pointer, ctypes.c_int))
encoder = library(
    "libvorbisenc.so.2",
    vorbis_encode_init_vbr=(ctypes.c_int, pointer, ctypes.c_long, ctypes.c_long, ctypes.c_float),
)


class Page(ctypes.Structure):
    _fields_ = [("head", pointer), ("head_size", ctypes.c_long), ("body", pointer), ("body_size", ctypes.c_long)]

    def bytes(self):
        return ctypes.string_at(self.head, self.head_size) + ctypes.string_at(self.body, self.body_size)


def state():
    """Room for any of the libraries' structures."""
    return ctypes.create_string_buffer(1024)


def packed(sound, rate):
    """The file of a sound with a column for each channel."""
    channels = np.ascontiguousarray(sound.T, "f4")
    info, comment, encoding, block, stream, page = *(state() for _ in range(5)), Page()
    packets, out = [state() for _ in range(3)], []

    def take(pages):
        while pages(stream, ctypes.byref(page)):
            out.append(page.bytes())

    def write(samples):
        places = vorbis.vorbis_analysis_buffer(encoding, samples.shape[1])
        for channel, place in zip(samples, places):
            ctypes.memmove(place, channel.ctypes.data, channel.nbytes)
        vorbis.vorbis_analysis_wrote(encoding, samples.shape[1])
        while vorbis.vorbis_analysis_blockout(encoding, block) == 1:
            vorbis.vorbis_analysis(block, None)
            vorbis.vorbis_bitrate_addblock(block)
            while vorbis.vorbis_bitrate_flushpacket(encoding, packets[0]):
                ogg.ogg_stream_packetin(stream, packets[0])
                take(ogg.ogg_stream_pageout)

    vorbis.vorbis_info_init(info)
    if encoder.vorbis_encode_init_vbr(info, len(channels), rate, QUALITY):
        raise ValueError(f"cannot pack {len(channels)} channels at {rate} hertz")
    vorbis.vorbis_comment_init(comment)
    vorbis.vorbis_analysis_init(encoding, info)
    vorbis.vorbis_block_init(encoding, block)
    ogg.ogg_stream_init(stream, 1)
    vorbis.vorbis_analysis_headerout(encoding, comment, *packets)
    for head in packets:
        ogg.ogg_stream_packetin(stream, head)
    take(ogg.ogg_stream_flush)
    for at in range(0, channels.shape[1], AT_ONCE):
        write(channels[:, at : at + AT_ONCE])
    write(channels[:, :0])  # the end
    ogg.ogg_stream_clear(stream)
    for kind, used in ("block", block), ("dsp", encoding), ("comment", comment), ("info", info):
        getattr(vorbis, f"vorbis_{kind}_clear")(used)
    return b"".join(out)
