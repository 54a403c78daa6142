"""The hostess's greeting. It has no words but the game's name, so it serves every language."""

from builder.sheet import Picture
from gui.paintings import name
from kit import Art
from kit.palette import GOLD, INK

ATLAS = "gui"


def background():
    """The hostess covers its left edge, so its own middle lies to the right."""
    art = Art(960, 600)
    middle = 560
    art.panel(30, 26, 900, 540, 40, 9)
    with art.clip('<rect x="40" y="36" width="880" height="520" rx="30"/>'):
        art.glow(middle, 250, 420, "#ff8f5c", 0.55, 260)
        art.rays(middle, 250, 420, 20, "#ffb070", 0.35)
    art.crown(middle, 122, 140)
    name(art, middle, 246, 84)
    for offset, coins in (-150, 3), (150, 3), (-95, 5), (95, 5):
        art.stack(middle + offset, 420, 36, coins)
    art.chest(middle, 368, 140, opened=True)
    for offset, colour in (-222, "#2f8df0"), (222, "#2fae7a"):
        art.gem(middle + offset, 400, 24, colour)
    for x, y, size in (380, 120, 16), (760, 140, 20), (820, 330, 12):
        art.twinkle(x, y, size)
    art.petals(920, 556, 48, 135)
    art.petals(920, 36, 48, 45)
    return art


def hostess():
    """Her portrait, in an oval frame."""
    art = Art(370, 540)
    x, y, rx, ry = 185, 262, 166, 226
    art.ellipse(x, y + 10, rx + 6, ry + 6, INK, opacity=".6", filter=art.blur(5))
    art.ellipse(x, y, rx, ry, art.rad("#c78bff 0,#6a2cc4 .6,#300f66 1"))
    with art.clip(f'<ellipse cx="{x}" cy="{y}" rx="{rx}" ry="{ry}"/>'):
        art.rays(x, y - 30, 280, 18, "#ffc4dc", 0.4)
        art.queen(x, y - 6, 530)
    art.ellipse(x, y, rx, ry, stroke=INK, stroke_width="16")
    art.ellipse(x, y, rx, ry, stroke=art.lin(GOLD), stroke_width="12")
    art.petals(x, y + ry, 46, 180)
    return art


def pictures():
    yield Picture("dialogs.hostwelcome.Bg", background(), trim=False)
    yield Picture("dialogs.hostwelcome.Host", hostess(), trim=False)
