"""The room behind the lobby. The first picture on the screen can do without it."""

from builder.sheet import Picture
from gui.paintings import HEIGHT, WIDTH
from kit import Art

ATLAS = "gui"

CURTAIN = 80  # as much as a television shows of one


def room():
    """Calm behind the machines' tiles."""
    art = Art(WIDTH, HEIGHT)
    art.rr(0, 0, WIDTH, HEIGHT, 0, art.rad("#a02468 0,#5d1450 .5,#26082f 1", 0.5, 0.42, 0.75))
    art.rr(0, 0, WIDTH, HEIGHT, 0, art.quilt(72, 0.08))
    art.glow(640, 340, 640, "#ff9a5c", 0.32, 340)
    art.bokeh(60, 90, 1160, 520, 30, seed=9, big=22)
    return art


def curtain(x, seed, sway):
    art = Art(CURTAIN, HEIGHT)
    art.drape(x, 0, 92, HEIGHT + 20, "#a3164f", seed, sway)
    return art


def pictures():
    yield Picture("BgB", room(), trim=False)
    yield Picture("BgCurtainLeft", curtain(-20, 2, -8), trim=False)
    yield Picture("BgCurtainRight", curtain(8, 6, 8), (CURTAIN, 0), trim=False)
