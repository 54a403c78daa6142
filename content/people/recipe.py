"""The picture that a social account has on the local server."""

from builder import raster
from gui.avatars import PORTRAITS, SIZE, person

USES = ("kit", "gui")


def portrait():
    return raster.png(raster.draw(person(PORTRAITS[0]).svg(), SIZE, SIZE))


def files(workshop):
    return {"people/portrait.png": portrait}
