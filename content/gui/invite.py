"""What the friend pickers and the invitation show beside their texts."""

from builder.sheet import Picture
from kit import Art
from kit.palette import INK, KINDS

ATLAS = "gui"


def cross(kind, size):
    art = Art(size, size + 2)
    art.round(size / 2, size / 2, size / 2 - 1, kind)
    art.glyph("close", size / 2, size / 2 - 0.5, size * 0.5)
    return art


def arrow():
    """Points at the button to its left."""
    art = Art(40, 34)
    art.path(
        "M4 16L20 3V11H36V21H20V29Z",
        art.lin("{} 0,{} .5,{} 1".format(*KINDS["gold"][:3])),
        stroke=INK,
        stroke_width="2.4",
        stroke_linejoin="round",
    )
    return art


def check_box():
    art = Art(44, 44)
    art.well(3, 3, 38, 38, 10)
    return art


def check_mark():
    art = Art(44, 44)
    art.glyph("check", 22, 21, 30, KINDS["green"][4], KINDS["green"][0], 6)
    return art


def friends():
    art = Art(320, 190)
    art.glow(160, 96, 150, "#ff9a3c", 0.5, 92)
    art.rays(160, 96, 94, 16, "#ffd76a", 0.25)
    art.picture("people", 160, 98, 150)
    for x, y, size in (34, 48, 12), (284, 40, 15), (160, 18, 10):
        art.twinkle(x, y, size)
    return art


def pictures():
    yield Picture("invite.Remove", cross("ruby", 42), trim=False)
    yield Picture("invite.Reset", cross("plum", 36), trim=False)
    yield Picture("invite.Arrow", arrow(), trim=False)
    yield Picture("invite.CheckBox", check_box(), trim=False)
    yield Picture("invite.CheckMark", check_mark(), trim=False)
    yield Picture("invite.Friends", friends(), trim=False)
