"""The sale behind a button beside the reels: the button with its twelve pictures and their light, and its dialog."""

from builder.sheet import Picture
from kit import Art
from kit.languages import translated
from kit.palette import INK

ATLAS = "gui"

SIZE = 112, 92  # 70 x 57.5 layout units
MIDDLE, GROUND = 56, 80

# From the smallest: piles as (distance from the middle, their foot, how many), and what stands behind them.
PILES = (
    ([(-15, 0, 2), (16, 0, 3)], None),
    ([(-28, -2, 3), (28, -2, 4), (0, 2, 6)], None),
    ([(-33, 0, 3), (33, 0, 4)], "bag"),
    ([(-36, -2, 5), (36, -2, 6), (0, 3, 2)], "bag"),
    ([(-37, 0, 3), (37, 0, 4)], "chest"),
    ([(-38, -4, 6), (38, -4, 7)], "crown"),
)


def background():
    """A velvet medallion, with a plate at its foot for the countdown."""
    art = Art(128, 136)
    art.shadow(8, 6, 112, 104, 30, 5, 5, 0.55)
    art.rim(8, 6, 112, 104, 30, 5)
    art.rr(14, 12, 100, 92, 24, art.rad("#ff6fa5 0,#c2185b .45,#5a0a48 1", 0.5, 0.45, 0.7))
    with art.clip('<rect x="14" y="12" width="100" height="92" rx="24"/>'):
        art.rays(64, 56, 84, 16, "#ffd9a0", 0.42, 5)
    art.inner_shadow(14, 12, 100, 92, 24, 7, 0.5)
    art.rr(15.5, 13.5, 97, 89, 23, stroke=art.lin("#fff/.7 0,#fff/.1 .3,#fff/.05 1"), stroke_width="1.6")
    art.well(4, 100, 120, 32, 16)
    return art


def speech_bubble(word):
    art = Art(120, 56)
    shape = "M18 4H102Q114 4 114 16V28Q114 40 102 40H70L58 52L50 40H18Q6 40 6 28V16Q6 4 18 4Z"
    art.path(shape, INK, opacity=".5", filter=art.blur(3), transform="translate(0 3)")
    art.path(shape, art.lin("#fffbe0 0,#ffe28a .5,#ffb72e 1"), stroke=INK, stroke_width="2.4", stroke_linejoin="round")
    art.text(60, 22, word, 26, "party", "#c2185b", "#fffbe0", 1.2, fit=94, deep=0)
    return Picture("offerbuttonsale.speech_bubble", art, trim=False)


def pile(kind, size):
    """One size of pile; chips lie on the same stage as coins."""
    art = Art(*SIZE)
    lie, one = (art.stack, art.coin) if kind == "coins" else (art.chips, art.chip)
    piles, behind = PILES[size]
    if behind == "bag" and kind == "coins":
        art.icon("money-bag", MIDDLE, GROUND - 35, 62 + 6 * (size - 2))
    elif behind == "bag":
        for turn, x, y in (-16, -17, -34), (14, 18, -36), (0, 0, -50):
            art.chip(MIDDLE + x, GROUND + y, 19 + size - 2, turn)
    elif behind:
        velvet = {"coins": "#7a2fd0", "chips": "#1f5fd0"}[kind]
        art.chest(MIDDLE, GROUND - 32, 66, velvet, True, "#e8255f", kind[:-1])
    if behind == "crown":
        art.crown(MIDDLE, GROUND - 58, 40)
    for x, foot, count in piles:
        lie(MIDDLE + x, GROUND - 4 + foot, 15 if behind else 18, count)
    one(MIDDLE + 14, GROUND + 1, 9, 14)
    art.twinkle(92, 18, 7 + size)
    return art


def light(kind, size):
    """What pulses behind a pile."""
    art = Art(*SIZE)
    colour = "#ffe27a" if kind == "coins" else "#8fdcff"
    art.glow(MIDDLE, 46, 54, colour, 0.85 + 0.03 * size, 44)
    art.rays(MIDDLE, 46, 55, 10 + 2 * size, "#fff", 0.7, 9 * size)
    return art


def halo():
    art = Art(520, 180)
    art.glow(260, 90, 250, "#ff9a3c", 0.8, 84)
    art.glow(260, 90, 150, "#ffe27a", 0.7, 50)
    return art


def bar():
    """Behind the countdown."""
    art = Art(260, 48)
    art.well(2, 2, 256, 44)
    return art


def header(kind):
    def picture(words):
        art = Art(620, 190)
        art.glow(310, 100, 300, "#ff8f5c", 0.5, 92)
        draw = art.stack if kind == "coins" else art.chips
        for side in -1, 1:
            for x, count in (262, 3), (222, 6):
                draw(310 + side * x, 168, 25, count)
        if kind == "coins":
            art.coin(310, 46, 38)
        else:
            art.chip(310, 46, 38)
        art.logo(310, 122, words, 66, bend=0.00022, fit=350)
        for x, y, r in (92, 66, 16), (534, 50, 20), (420, 30, 10):
            art.twinkle(x, y, r)
        return Picture(f"offerbuttonsale.header_{'coins' if kind == 'coins' else 'gems'}", art, trim=False)

    return picture


def pictures():
    yield Picture("offerbuttonsale.background", background(), trim=False)
    yield from translated(speech_bubble, "SALE!", fr_FR="PROMO !")
    for kind in "coins", "chips":
        for size in range(len(PILES)):
            yield Picture(f"offerbuttonsale.{kind}_{size}", light(kind, size), trim=False, density=1)
            yield Picture(f"offerbuttonsale.{kind}_{size}_no_fx", pile(kind, size), trim=False)
    yield Picture("offerbuttonsale.halo", halo(), trim=False, density=0.5)
    yield Picture("offerbuttonsale.bar", bar(), trim=False)
    yield from translated(header("coins"), "COIN DEAL", fr_FR="OFFRE DE PIÈCES")
    yield from translated(header("chips"), "CHIP DEAL", fr_FR="OFFRE DE JETONS")
