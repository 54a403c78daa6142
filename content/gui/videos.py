"""What is shown where a video brings coins."""

from builder.sheet import Picture
from gui.buttons import film
from kit import Art
from kit.palette import INK

ATLAS = "gui"

GROUND = "#380c37"
SCREEN = "#bff2ff 0,#5fc0ff .35,#2f6fe0 .7,#1a2f9c 1"


def clapper():
    """For a tile of the shop."""
    art = Art(200, 184)
    art.glow(100, 92, 92, "#8fd8ff", 0.55)
    film(art, 100, 84, 124)
    for x, y, coins in (52, 164, 3), (148, 166, 4):
        art.stack(x, y, 28, coins)
    art.coin(100, 164, 19, 8)
    art.twinkle(164, 36, 14)
    art.twinkle(36, 52, 10)
    return art


def cinema(width, height):
    """A small stage between its curtains; the words below it say what the film brings."""
    art = Art(width, height)
    middle = width / 2
    art.glow(middle, height / 2, width * 0.5, "#ff8fb8", 0.4, height * 0.5)
    art.panel(middle - 150, 12, 300, 168, 18, 7, SCREEN, quilt=False)
    art.rays(middle, 96, 120, 16, "#ffffff", 0.25, 4)
    for side in -1, 1:
        x = middle - 142 if side < 0 else middle + 142 - 46
        art.drape(x, 20, 46, 152, seed=5 + side, folds=3)
    art.path(f"M{middle - 142} 20H{middle + 142}V34Q{middle} 62 {middle - 142} 34Z", art.lin("#d8346e 0,#8a1240 1"))
    art.round(middle, 100, 38, "gold")
    art.path(
        f"M{middle - 10} 82L{middle + 20} 100L{middle - 10} 118Z",
        "#fffbe6",
        stroke=INK,
        stroke_width="5",
        stroke_linejoin="round",
        paint_order="stroke",
    )
    return art


def question():
    art = cinema(400, 226)
    for x, y, coins in (52, 206, 4), (94, 214, 2), (350, 206, 5), (306, 214, 2):
        art.stack(x, y, 28, coins)
    art.icon("popcorn", 200, 184, 74)
    art.twinkle(52, 40, 14)
    art.twinkle(356, 60, 11)
    return art


def reward():
    art = Art(400, 230)
    art.glow(200, 120, 180, "#ffb03a", 0.55, 90)
    film(art, 200, 84, 128)
    for x, y, coins in (84, 184, 5), (136, 192, 7), (264, 192, 6), (316, 184, 4), (200, 196, 5):
        art.stack(x, y, 34, coins)
    for x, y, r, turn in (48, 190, 17, -20), (354, 190, 17, 16), (110, 118, 16, -30), (296, 108, 18, 24):
        art.coin(x, y, r, turn)
    art.twinkle(130, 44, 15)
    art.twinkle(286, 40, 12)
    return art


def shades():
    """Over the edge of a list behind which there are more rows: these fade into the ground of the well."""
    for name, fill in ("Top", f"{GROUND}/1 0,{GROUND}/0 1"), ("Bottom", f"{GROUND}/0 0,{GROUND}/1 1"):
        art = Art(16, 28)
        art.rr(0, 0, 16, 28, 0, art.lin(fill))
        yield Picture(f"dialogs.acknowledge.Scroll{name}Grad", art, trim=False)


def pictures():
    yield Picture("shop.tabPageExtras.Clapper", clapper(), trim=False)
    yield Picture("dialogs.video.Cinema", question())
    yield Picture("dialogs.video.Reward", reward())
    yield from shades()
