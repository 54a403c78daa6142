"""The pictures of people on the local network. Who has none of his own gets the portrait."""

from functools import partial

from builder import raster
from gui.avatars import PORTRAITS, person
from people.friends import FACES

USES = ("kit", "gui/avatars.py")


def picture(draw):
    return raster.picture(draw())


def files(workshop):
    faces = FACES | {"portrait": partial(person, PORTRAITS[0])}
    return {f"people/{name}.png": partial(picture, draw) for name, draw in faces.items()}
