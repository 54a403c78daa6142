"""The prize boxes: closed, opened and asleep. All stand on the same line, and are placed by the middle of the closed one."""

from builder.sheet import Picture
from gui.buttons import faded
from kit import Art
from kit.palette import GOLD, INK

ATLAS = "gui"

WIDTH, HEIGHT = 192, 176  # 120 x 110 layout units
HEADROOM = 54  # for a lid that stands open
SIZE = 172

SILVER = "#fff 0,#f2ecff .14,#c3bfdc .40,#7d78a4 .56,#b5b0d2 .74,#4f4a74 1"
ICE = "#fff 0,#dff6ff .14,#9ad4f8 .40,#4a86c8 .56,#8fd0fa .74,#2a4c8a 1"

BOXES = {  # velvet, metal, stone
    "free": ("#0fa39a", GOLD, "#ffd24a"),
    "daily": ("#e8732a", GOLD, "#e8255f"),
    "silver": ("#5a5fc8", SILVER, "#8fc8ff"),
    "gold": ("#d01848", GOLD, "#ffd24a"),
    "emerald": ("#0f9a4a", GOLD, "#2fe07a"),
    "platinum": ("#7a2fd0", SILVER, "#e86aff"),
    "diamond": ("#1a7fe0", ICE, "#bff2ff"),
}
ASLEEP = "silver", "gold", "platinum", "diamond"


def emblem(art, kind, x, y):
    """What tells one box from another even when it is small; it lies on the lid."""
    if kind in ("silver", "gold"):
        art.icon("star", x, y, 46)
    elif kind == "emerald":
        art.circle(x, y, 22, art.lin(GOLD), stroke=INK, stroke_width="1.6")
        art.circle(x, y, 18, art.lin("#fffbe0 0,#ffd24a 1"))
        art.icon("four-leaf-clover", x, y, 40)
    elif kind == "platinum":
        art.crown(x, y + 2, 56, "#d42a5f")
    elif kind == "diamond":
        art.gem(x, y, 24, "#7fe0ff", 8)
        art.twinkle(x + 18, y - 15, 15)
    elif kind == "daily":
        art.icon("sun", x, y, 46)
    else:
        art.icon("ribbon", x, y - 4, 54)


def box(kind, opened=False):
    velvet, metal, stone = BOXES[kind]
    top = HEADROOM if opened else 0
    art = Art(WIDTH + 2 * 8 * opened, HEIGHT + top)
    middle, edge = art.w / 2, top + 74
    if opened:
        art.glow(middle, edge - 40, 100, "#fff0a0", 0.7, 84)
    art.chest(middle, edge, SIZE, velvet, opened, stone, metal=metal)
    if opened:
        for x, y, r in (-58, -62, 17), (50, -80, 21), (8, -104, 12):
            art.twinkle(middle + x, edge + y, r)
    else:
        emblem(art, kind, middle, edge - 37)
    return art, (middle, top + HEIGHT / 2)


def outline():
    """A rim of light around any closed box."""
    art = Art(WIDTH, HEIGHT)
    with art.at(WIDTH / 2, 74, SIZE / 100):
        shape = "M-50 -5L-49 -14Q-47 -40 0 -40T49 -14L50 6L46 7L40 46Q39 51 34 51H-34Q-39 51 -40 46L-46 7L-50 6Z"
        art.path(shape, "#ffe9a8", stroke="#ffe9a8", stroke_width="5", filter=art.blur(2.4))
        art.path(shape, "#fff", stroke="#fff4dc", stroke_width="3.4", stroke_linejoin="round")
    return art


def backlight():
    art = Art(256, 224)
    art.glow(128, 112, 126, "#ff9a5a", 0.75, 110)
    art.rays(128, 112, 111, 16, "#ffe9a8", 0.6)
    art.glow(128, 112, 60, "#fff3c4", 0.7)
    return art


def shine():
    """Sweeps over the button of the tray."""
    art = Art(128, 96)
    art.rr(26, 12, 92, 72, 14, art.lin("#fff/0 0,#fff/.9 .5,#fff/0 1", 1, 0.25), filter=art.blur(2))
    return art


def pictures():
    for kind in BOXES:
        for name, opened in (kind, False), (f"{kind}Opened", True):
            art, origin = box(kind, opened)
            yield Picture(f"chests.{name}", art, origin, trim=False)
    for kind in ASLEEP:
        velvet, metal, stone = BOXES[kind]
        art = Art(WIDTH, HEIGHT)
        with faded(art):
            art.chest(WIDTH / 2, 74, SIZE, velvet, False, stone, metal=metal)
            emblem(art, kind, WIDTH / 2, 37)
        yield Picture(f"chests.{kind}Disabled", art, (WIDTH / 2, HEIGHT / 2), trim=False, density=1)
    yield Picture("chests.stroke", outline(), (WIDTH / 2, HEIGHT / 2), trim=False, density=1)
    yield Picture("chests.glow", backlight(), (128, 112), trim=False, density=1)
    yield Picture("chests.buttonShine", shine(), trim=False, density=1)
