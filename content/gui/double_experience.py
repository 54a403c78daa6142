"""What tells of double experience. Shown twice as large; the program writes its texts and buttons over the lower half."""

from builder.sheet import Picture
from kit import Art
from kit.languages import translated
from kit.palette import INK

ATLAS = "gui"

WIDTH, HEIGHT = 800, 560  # shown on 500 x 350 layout units


def scene(colour, light):
    art = Art(WIDTH, HEIGHT)
    art.shadow(24, 40, WIDTH - 48, HEIGHT - 80, 44, 10, 10, 0.6)
    art.rim(20, 36, WIDTH - 40, HEIGHT - 76, 46, 10)
    box = 31, 47, WIDTH - 62, HEIGHT - 98
    with art.clip(f'<rect x="31" y="47" width="{WIDTH - 62}" height="{HEIGHT - 98}" rx="35"/>'):
        art.rr(*box, 0, art.lin(colour))
        art.rays(WIDTH / 2, 200, 620, 20, light, 0.35, 4)
        art.glow(WIDTH / 2, 200, 330, light, 0.7, 190)
        art.bokeh(31, 47, WIDTH - 62, 260, 18)
        art.rr(31, 300, WIDTH - 62, 220, 0, art.lin(f"{INK}/0 0,{INK}/.6 .4,{INK}/.75 1"))
    art.inner_shadow(*box, 35, 12, 0.5)
    return art


def stars(art, x, y, size):
    """Two stars of experience, one burning behind the other."""
    art.glow(x, y, size * 1.1, "#ff8a2a", 0.9)
    for dx, dy, k, turn in (size * 0.32, -size * 0.08, 0.82, 14), (-size * 0.2, size * 0.06, 1, -8):
        art.icon("star", x + dx, y + dy, size * k, turn=turn)
    art.text(x - size * 0.2, y + size * 0.1, "x2", size * 0.36, "title", "#fff 0,#ffe9a8 1", "#8f2a08")


def heading(art, words):
    art.cheer(WIDTH / 2, 94, words, 66, fit=600)


def offer(words):
    art = scene("#e0489a 0,#8a1c8a .45,#2c0a5a 1", "#ffc08a")
    stars(art, WIDTH / 2, 226, 212)
    for side in -1, 1:
        art.petals(WIDTH / 2 + side * 230, 236, 96, side * 62)
    heading(art, words)
    return Picture("dialogs.DoubleXP.DoubleXPBuyV2A", art, trim=False, width=250, density=1)


def start(words):
    art = scene("#7a4af0 0,#4a1ca0 .45,#1c0850 1", "#ff9ad8")
    for x, y, coins in (150, 300, 6), (216, 314, 3), (660, 300, 5), (594, 314, 4):
        art.stack(x, y, 42, coins)
    stars(art, WIDTH / 2, 226, 212)
    heading(art, words)
    return Picture("dialogs.DoubleXP.DoubleXpStartupA", art, trim=False, width=250, density=1)


def success(words):
    art = scene("#2fb0f0 0,#1f5fd0 .45,#0f1f6a 1", "#fff3c4")
    stars(art, WIDTH / 2, 226, 212)
    for x, y, r in (150, 190, 26), (236, 130, 16), (650, 180, 28), (570, 124, 15):
        art.twinkle(x, y, r)
    heading(art, words)
    return Picture("dialogs.DoubleXP.DoubleXpSuccessA", art, trim=False, width=250, density=1)


def great_win(words):
    art = scene("#ffb03a 0,#e2376a .45,#6a1060 1", "#fff3c4")
    stars(art, WIDTH / 2, 226, 212)
    for x, y, r, turn in (150, 200, 34, -20), (212, 268, 26, 14), (650, 196, 32, 18), (586, 262, 27, -12):
        art.coin(x, y, r, turn, 0.9)
    heading(art, words)
    return Picture("dialogs.DoubleXP.DoubleXpGreatWinA", art, trim=False, width=250, density=1)


def pictures():
    yield from translated(offer, "DOUBLE XP", fr_FR="XP DOUBLÉE")
    yield from translated(start, "DOUBLE XP", fr_FR="XP DOUBLÉE")
    yield from translated(success, "DOUBLE XP", fr_FR="XP DOUBLÉE")
    yield from translated(great_win, "GREAT WIN!", fr_FR="BRAVO !")
