"""Where things stand on a machine. Its pictures are drawn in design units, around the machine's centre."""

from contextlib import contextmanager

from builder.sheet import UNIT, Picture
from kit import Art
from machines.description import TEMPLATES

WORLD = (-600, -380, 600, 300)  # left, top, right, bottom: all that a screen from 4:3 to 21:9 can show


@contextmanager
def canvas(box):
    """A drawing of what lies in the box."""
    left, top, right, bottom = box
    art = Art((right - left) * UNIT, (bottom - top) * UNIT)
    with art.at(-left * UNIT, -top * UNIT, UNIT):
        yield art


def picture(name, box, draw, **options):
    """What draw(art) paints within the box. The program places it by the point 0, 0."""
    with canvas(box) as art:
        draw(art)
    return Picture(name, art, origin=(-box[0] * UNIT, -box[1] * UNIT), **options)


def around(half_width, half_height=None):
    return -half_width, -(half_height or half_width), half_width, half_height or half_width


def moved(x, y, scale=1):
    """The matrix of an animation's layer."""
    return scale, 0, 0, scale, x, y


class Stage:
    """The geometry that a template's theme class fixes."""

    def __init__(self, template):
        self.template = row = TEMPLATES[template]
        self.reels, self.rows = row["reels"], row["rows"]
        self.cell_width, self.cell_height = row["cell"]
        self.gap, self.row_gap = row["reelGap"], row["symbolGap"]
        self.width = self.reels * (self.cell_width + self.gap) - self.gap
        self.height = self.rows * (self.cell_height + self.row_gap) - self.row_gap
        self.x, self.y = row["reelOffset"]
        self.left, self.top = self.x - self.width / 2, self.y - self.height / 2

    @property
    def window(self):
        """x, y, width and height of the reels."""
        return self.left, self.top, self.width, self.height

    def box(self, margin=0):
        return self.left - margin, self.top - margin, self.left + self.width + margin, self.top + self.height + margin

    def reel_left(self, reel):
        return self.left + reel * (self.cell_width + self.gap)
