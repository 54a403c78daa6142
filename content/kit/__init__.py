"""The drawing kit of Velvet Queens Dovadu.

Every picture of the game is an SVG made from the few surfaces in here. Light always falls from above: a surface is
bright at the top, deep at the bottom, has a thin rim light on its upper edge and a soft shadow below.

    art = Art(320, 120)
    art.button(20, 20, 280, 76, "PLAY", "green")

Measures are those of a screen of 1280 x 720. Boxes are x, y, w, h from the top left; icons, coins, gems, badges and
texts are placed by their centre (a text by the middle of its capitals).
"""

from kit.canvas import Canvas
from kit.lettering import Lettering
from kit.machine import MachineParts
from kit.pictures import Pictures
from kit.queen import Queens
from kit.scenery import Scenery
from kit.surfaces import Surfaces


class Art(Canvas, Lettering, Pictures, Surfaces, MachineParts, Scenery, Queens):
    """One picture, drawn with everything that the kit has."""
