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

from builder import icons, sources, store
from builder.native import library, pointer

ARGB32 = 0
FAINT = 4  # alpha below which a colour is mostly rounding

# Filters take and free whole layers all the time: memory that goes back to the system each time costs more than they do.
MMAP_THRESHOLD, TRIM_THRESHOLD = -3, -1
libc = library("libc.so.6")
libc.mallopt(MMAP_THRESHOLD, 32 << 20)  # the most that it takes
libc.mallopt(TRIM_THRESHOLD, 1 << 30)


class Rectangle(ctypes.Structure):
    _fields_ = [(name, ctypes.c_double) for name in ("x", "y", "width", "height")]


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
    """The picture as an address that another one may name. The frames of a movement are drawn by several processes."""
    key = f"bitmap {width} {height} {sources.of_module(__file__)} {svg}"
    picture = store.kept(key, lambda: png(draw(svg, width, height)))
    return "data:image/png;base64," + base64.b64encode(picture).decode()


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
    out = np.empty(pixels.shape, np.uint8)
    alpha = out[:, :, 0] = pixels[:, :, 0]
    more = 255 / np.maximum(alpha, 1, dtype="f4")
    for colour in 1, 2, 3:
        out[:, :, colour] = np.minimum(pixels[:, :, colour] * more + 0.5, 255)
    return out


def spread(pixels):
    """Lets transparent pixels take the colour of what lies next to them: the GPU blends neighbours into each other."""
    alpha = pixels[:, :, 0]
    if alpha.min() >= FAINT:
        return pixels
    weight = alpha.astype("f4")
    around = nearby(halved(np.stack([weight, *(pixels[:, :, colour] * weight for colour in (1, 2, 3))])))
    out, (rows, columns) = pixels.copy(), np.nonzero(alpha < FAINT)
    out[rows, columns, 1:] = np.rint(around[:, rows // 2, columns // 2]).T
    return out


def halved(planes):
    """The sums of squares of four."""
    height, width = planes.shape[1:]
    planes = np.pad(planes, ((0, 0), (0, height % 2), (0, width % 2)))
    rows = planes[:, ::2] + planes[:, 1::2]
    return rows[:, :, ::2] + rows[:, :, 1::2]


def nearby(planes):
    """The colour of each pixel; where it has hardly any, that of the smallest square around it that has one.

    The planes are the weights, and the colours times those.
    """
    height, width = planes.shape[1:]
    around = np.zeros_like(planes[1:])
    if height * width > 1:
        around = nearby(halved(planes)).repeat(2, 1).repeat(2, 2)[:, :height, :width]
    return np.where(planes[0] >= FAINT, planes[1:] / np.maximum(planes[0], 1), around)


def webp(pixels, is_lossy=True):
    """A WebP file; the eye does not find its loss, unless the picture is magnified."""
    out = io.BytesIO()
    picture = Image.fromarray(pixels[:, :, [1, 2, 3, 0]] if pixels[:, :, 0].min() < 255 else pixels[:, :, 1:])
    options = {"quality": 85, "method": 2} if is_lossy else {"lossless": True, "quality": 20, "method": 1}
    picture.save(out, "WEBP", exact=True, **options)
    return out.getvalue()


def picture(art):
    """A drawing of the kit as a PNG file, at its own size."""
    return png(draw(art.svg(), art.w, art.h))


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
