"""What stands for the program on its window and in the task bar."""

from builder import raster
from kit import Art
from kit.palette import GOLD, VELVET

USES = ("kit",)

SIZE = 128


def icon():
    art = Art(SIZE, SIZE)
    art.rr(2, 2, SIZE - 4, SIZE - 4, 28, art.lin(GOLD))
    art.rr(8, 8, SIZE - 16, SIZE - 16, 22, art.lin(VELVET))
    art.crown(SIZE / 2, SIZE / 2, 96)
    return raster.picture(art)


def files(workshop):
    return {"icon.png": icon}
