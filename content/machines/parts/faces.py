"""What a head of one's own is made of, in the measures of the kit's."""

from kit.palette import mix
from machines.parts.figure import flesh
from machines.parts.paint import cord, inked, line

LINES = "#5c1c28"


def deep(skin, amount=0.5):
    """Of its lines and shadows."""
    return mix(skin, "#7a1c2c", amount)


def braid(art, path, colour="#ffb01a", width=3.4):
    cord(art, path, colour, width)
    line(art, path, mix(colour, "#ffffff", 0.6), width * 0.36)


def ears(art, skin, x=72):
    for side in -1, 1:
        with art.group(transform=f"scale({side} 1)"):
            art.path(f"M{x - 6} -14C{x + 16} -26 {x + 20} 16 {x - 4} 26Z", flesh(art, skin), **inked(4))
            line(art, f"M{x + 1} -8Q{x + 10} -4 {x + 2} 12", deep(skin), 2.6, opacity=".6")


def cheeks(art, x=44, y=24, r=25):
    for side in -1, 1:
        art.glow(side * x, y, r, "#ff3040", 0.34, r * 0.72)


def warm(art, skin):
    """A nose, which grows out of the face."""
    return art.lin(f"{skin}/0 0,{mix(skin, '#ffffff', 0.16)} .45,{mix(skin, '#d82c3c', 0.32)} 1")


def brows(art, shape, fill, x, y, is_sad=False, **outline):
    """The right one, for both. In sorrow their inner ends rise."""
    for side in -1, 1:
        with art.group(transform=f"translate({side * x} {y}) scale({side} 1)" + " rotate(17) translate(0 -3)" * is_sad):
            art.path(shape, fill, **outline)


def grin(art, mouth, teeth):
    """Its upper teeth reach down to that height."""
    art.path(mouth, "#7a0c34", stroke=LINES, stroke_width="3.2", stroke_linejoin="round")
    with art.clip(f'<path d="{mouth}"/>'):
        art.path(f"M-34 30H34V{teeth - 2}Q0 {teeth + 7} -34 {teeth}Z", "#fffcf4")
        art.ellipse(0, teeth + 20, 15, 9, "#ff7a90")


def frown(art, y, half, skin):
    line(art, f"M{-half} {y + 7}Q0 {y - 9} {half} {y + 7}", LINES, 4.2)
    line(art, f"M{-half * 0.45:.0f} {y + 12}Q0 {y + 8} {half * 0.45:.0f} {y + 12}", deep(skin), 2.6, opacity=".6")
