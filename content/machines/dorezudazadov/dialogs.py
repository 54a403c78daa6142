"""The stone tablet on which the temple tells of its free spins. The program writes the words."""

from kit.palette import GOLD, INK
from machines.dorezudazadov import dwellers
from machines.dorezudazadov.art import LOOK
from machines.parts.dialogs import button, laid_out
from machines.parts.stage import around


def tablet(art):
    art.glow(0, 0, 300, LOOK.light, 0.55, 215)
    for side in -1, 1:
        for turn, size in (20, 80), (150, 70), (55, 74), (120, 66), (88, 62):
            art.leaf(side * 200, 0.9 * (turn - 80), size, side * turn, "#5cbc4c" if size > 68 else "#1f8c44", 0.7)
    for half, top in (110, -146), (170, -130):
        art.rr(-half, top, 2 * half, 40, 5, art.lin(LOOK.plaque), stroke=INK, stroke_width="2")
    art.rr(-220, -114, 440, 258, 14, art.lin(LOOK.plaque), stroke=INK, stroke_width="3")
    art.panel(-204, -98, 408, 226, 12, 5, "#f07a1c 0,#b03c0c .5,#5a1804 1", False)
    with art.clip('<rect x="-198" y="-92" width="396" height="214" rx="8"/>'):
        art.rays(0, 10, 250, 20, LOOK.light, 0.45)
        for side in -1, 1:
            for y in range(-84, 120, 38):
                stripe = f"M{side * 200} {y}q{-side * 30} -2 {-side * (56 + y % 3 * 9)} 20q{side * 30} -8 {side * 76} 0Z"
                art.path(stripe, INK, opacity=".55")
    for side in -1, 1:
        art.icon("lotus", side * 204, 128, 66)
        art.circle(side * 206, -100, 14, art.lin(GOLD), stroke=INK, stroke_width="1.5")
        art.gem(side * 206, -100, 10.5, "#20c070", 6)
    with art.at(0, -142, 1.1):
        dwellers.tiger(art, 0)


def temples(art):
    for side in -1, 1:
        with art.at(side * 112, 8, 0.54):
            dwellers.temple(art, 0)


def pictures():
    yield laid_out("ui.DialogBg", around(300, 215), tablet)
    yield laid_out("ui.FreeSpinsWinText", around(160, 46), temples)
    yield button("ui.buttonGreenRightBg", "")
