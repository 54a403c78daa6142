"""Draws SVG into pixels with librsvg. Pixels are arrays of height x width x (A, R, G, B), 8 bits, straight alpha."""

import base64
import ctypes
import io
import re
import struct
import zlib
from functools import lru_cache

import numpy as np
from PIL import Image

from builder import icons

ARGB32 = 0
FAINT = 4  # alpha below which a colour is mostly rounding
pointer = ctypes.c_void_p

# Filters take and free whole layers all the time: memory that goes back to the system each time costs more than they do.
MMAP_THRESHOLD, TRIM_THRESHOLD = -3, -1
libc = ctypes.CDLL("libc.so.6")
libc.mallopt(MMAP_THRESHOLD, 32 << 20)  # the most that it takes
libc.mallopt(TRIM_THRESHOLD, 1 << 30)


class Rectangle(ctypes.Structure):
    _fields_ = [(name, ctypes.c_double) for name in ("x", "y", "width", "height")]


def library(name, **results):
    lib = ctypes.CDLL(name)
    for function, (result, *arguments) in results.items():
        getattr(lib, function).restype = result
        getattr(lib, function).argtypes = arguments
    return lib


cairo = library(
    "libcairo.so.2",
    cairo_image_surface_create_for_data=(pointer, pointer, ctypes.c_int, ctypes.c_int, ctypes.c_int, ctypes.c_int),
    cairo_create=(pointer, pointer),
    cairo_destroy=(None, pointer),
    cairo_surface_flush=(None, pointer),
    cairo_surface_destroy=(None, pointer),
)
rsvg = library(
    "librsvg-2.so.2",
    rsvg_handle_new_from_data=(pointer, ctypes.c_char_p, ctypes.c_size_t, pointer),
    rsvg_handle_render_document=(ctypes.c_int, pointer, pointer, ctypes.POINTER(Rectangle), pointer),
)
gobject = library("libgobject-2.0.so.0", g_object_unref=(None, pointer))


@lru_cache(maxsize=256)
def bitmap(svg, width, height):
    """The picture as an address that another one may name."""
    return "data:image/png;base64," + base64.b64encode(png(draw(svg, width, height))).decode()


def draw(svg, width, height):
    """The picture stretched to the given size in pixels."""
    if size := re.match(r'<svg[^>]* width="([0-9.]+)"', svg):
        svg = icons.placed(svg, width / float(size[1]), bitmap)
    data = svg.encode()
    handle = rsvg.rsvg_handle_new_from_data(data, len(data), None)
    if not handle:
        raise ValueError("not an SVG: " + svg[:200])
    pixels = np.zeros((height, width, 4), np.uint8)
    surface = cairo.cairo_image_surface_create_for_data(pixels.ctypes.data, ARGB32, width, height, width * 4)
    context = cairo.cairo_create(surface)
    drawn = rsvg.rsvg_handle_render_document(handle, context, Rectangle(0, 0, width, height), None)
    cairo.cairo_surface_flush(surface)
    cairo.cairo_destroy(context)
    cairo.cairo_surface_destroy(surface)
    gobject.g_object_unref(handle)
    if not drawn:
        raise ValueError("librsvg cannot draw: " + svg[:200])
    return straight(pixels[:, :, ::-1])


def straight(pixels):
    """Cairo's pixels carry their alpha; takes it out again."""
    alpha = pixels[:, :, :1].astype(np.uint32)
    colour = (pixels[:, :, 1:].astype(np.uint32) * 255 + alpha // 2) // np.maximum(alpha, 1)
    return np.concatenate([pixels[:, :, :1], np.minimum(colour, 255).astype(np.uint8)], axis=2)


def spread(pixels):
    """Lets transparent pixels take the colour of what lies next to them: the GPU blends neighbours into each other."""
    alpha = pixels[:, :, 0]
    if alpha.min() >= FAINT:
        return pixels
    weight = alpha.astype("f4")[:, :, None]
    return np.dstack([alpha, np.rint(nearby(pixels[:, :, 1:] * weight, weight)).astype(np.uint8)])


def nearby(colour, weight):
    """The colour of each pixel; where it has hardly any, that of the smallest square around it that has one."""
    height, width = weight.shape[:2]
    if height * width > 1:
        edge = (0, height % 2), (0, width % 2), (0, 0)
        halved = lambda values: sum(np.pad(values, edge)[y::2, x::2] for y in (0, 1) for x in (0, 1))
        around = nearby(halved(colour), halved(weight)).repeat(2, 0).repeat(2, 1)[:height, :width]
    else:
        around = np.zeros_like(colour)
    return np.where(weight >= FAINT, colour / np.maximum(weight, 1), around)


def webp(pixels, is_lossy=True):
    """A WebP file; the eye does not find its loss, unless the picture is magnified."""
    out = io.BytesIO()
    picture = Image.fromarray(pixels[:, :, [1, 2, 3, 0]] if pixels[:, :, 0].min() < 255 else pixels[:, :, 1:])
    options = {"quality": 87, "method": 4} if is_lossy else {"lossless": True, "quality": 20, "method": 1}
    picture.save(out, "WEBP", exact=True, **options)
    return out.getvalue()


def png(pixels):
    """A PNG file, to look at."""
    height, width = pixels.shape[:2]
    rows = np.zeros((height, 1 + 4 * width), np.uint8)
    rows[:, 1:] = pixels[:, :, [1, 2, 3, 0]].reshape(height, -1)
    chunk = lambda kind, data: struct.pack(">I", len(data)) + kind + data + struct.pack(">I", zlib.crc32(kind + data))
    head = struct.pack(">IIBBBBB", width, height, 8, 6, 0, 0, 0)
    return (
        b"\x89PNG\r\n\x1a\n"
        + chunk(b"IHDR", head)
        + chunk(b"IDAT", zlib.compress(rows.tobytes(), 3))
        + chunk(b"IEND", b"")
    )
