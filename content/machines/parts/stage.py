"""Where things stand on a machine. Its pictures are drawn in design units, around the machine's centre."""

from builder.sheet import UNIT, Picture
from kit import Art
from machines.description import TEMPLATES

# Scenes are drawn for reels 636 wide around SCENE_CENTRE, and fitted to those that they stand behind.
WORLD = (-600, -400, 600, 300)  # left, top, right, bottom
MARGIN = 56  # a machine that its height makes small needs this much more at each side to fill a screen of 21:9
SCENE_CENTRE = (-6, -50.55)
SCENE_WIDTH = 636


def picture(name, box, draw, **options):
    """What draw(art) paints within the box. The program places it by the point 0, 0, unless an `origin` is given."""
    left, top, right, bottom = box
    art, middle = Art((right - left) * UNIT, (bottom - top) * UNIT), (-left * UNIT, -top * UNIT)
    with art.at(*middle, UNIT):
        draw(art)
    return Picture(name, art, **{"origin": middle} | options)


def around(half_width, half_height=None):
    return -half_width, -(half_height or half_width), half_width, half_height or half_width


def moved(x, y, scale=1):
    """The matrix of an animation's layer."""
    return scale, 0, 0, scale, x, y


class Stage:
    """The geometry that a template's theme class fixes."""

    def __init__(self, template, *moving, title_anchor=None):
        """`moving` is what drifts and flickers in its scenes (drift.py). Without an anchor for the title, which is the
        top of the theme's safe zone, it has a safe zone of its own."""
        self.name, self.template, self.moving = template, TEMPLATES[template], moving
        row = self.template
        self.reels, self.rows = row["reels"], row["rows"]
        self.cell_width, self.cell_height = row["cell"]
        self.gap, self.row_gap = row["reelGap"], row["symbolGap"]
        self.width = self.reels * (self.cell_width + self.gap) - self.gap
        self.height = self.rows * (self.cell_height + self.row_gap) - self.row_gap
        self.x, self.y = row["reelOffset"]
        self.left, self.top = self.x - self.width / 2, self.y - self.height / 2
        self.border = 17 if "lineButtons" in row else 24  # the buttons leave no more room
        self.paints_buttons = row.get("lineButtons", {}).get("numberAlone", False)  # the program brings the numbers alone
        self.scene_scale = self.width / SCENE_WIDTH
        self.scene_origin = self.x - SCENE_CENTRE[0] * self.scene_scale, self.y - SCENE_CENTRE[1] * self.scene_scale
        self.margin = MARGIN * (title_anchor is None)
        left, top, right, bottom = WORLD
        shown = left - self.margin, top, right + self.margin, bottom
        self.world = tuple(side * self.scene_scale + self.scene_origin[i % 2] for i, side in enumerate(shown))
        self.title_anchor = title_anchor or round(self.top - self.border - 52)
        self.safe_zone = None
        if title_anchor is None:
            self.safe_zone = (
                self.title_anchor,
                self.title_anchor,
                round(self.top + self.height + 30),
                round(self.width + (120 if "lineButtons" in row else 90)),
            )

    @property
    def window(self):
        """x, y, width and height of the reels."""
        return self.left, self.top, self.width, self.height

    def box(self, margin=0):
        return self.left - margin, self.top - margin, self.left + self.width + margin, self.top + self.height + margin

    def corners(self, margin):
        """Of that box, clockwise from the upper left: x, y, and the way outwards in degrees."""
        left, top, right, bottom = self.box(margin)
        return (left, top, -45), (right, top, 45), (right, bottom, 135), (left, bottom, 225)

    def sides(self, margin):
        """From corner to corner: x and y of both ends, and how far the side is turned from the upper one."""
        left, top, right, bottom = self.box(margin)
        return (
            (left, top, right, top, 0),
            (right, top, right, bottom, 90),
            (right, bottom, left, bottom, 180),
            (left, bottom, left, top, 270),
        )

    def reel_left(self, reel):
        return self.left + reel * (self.cell_width + self.gap)
