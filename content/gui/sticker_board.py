"""The quest card on which stickers are laid: nine places, and the list beside them."""

from builder.sheet import Picture
from gui.stickers import FACE, SIDE, UNITS
from kit import Art
from kit.palette import GOLD_SOFT, INK

ATLAS = "gui"

BOARD = "stickerapplicator."


def field():
    """250 x 250 layout units: three stickers of 67 across, 9.5 apart."""
    art = Art(400, 400)
    art.rim(3, 3, 394, 392, 30, 8)
    art.rr(12, 12, 376, 374, 21, art.lin("#8a3fd0 0,#5a239c .5,#2d0f5c 1"))
    art.rr(12, 12, 376, 374, 21, art.quilt(44, 0.16))
    art.glow(200, 190, 200, "#ff9ad8", 0.35)
    art.inner_shadow(12, 12, 376, 374, 21, 9, 0.5)
    for x, y, turn in (16, 16, 135), (384, 16, 225), (16, 382, 45), (384, 382, 315):
        art.petals(x, y, 26, turn, 3, 90)
    return art


def empty_place():
    """Where the card wants no sticker: a flower of its ground, which nobody takes for a place."""
    art = Art(SIDE, SIDE)
    x, y, w, h, _ = FACE
    with art.group(opacity=".3"):
        for turn in range(0, 360, 90):
            art.petals(x + w / 2, y + h / 2, 26, turn, 3, 90)
    return art


def room():
    """Where a further sticker of the player's would lie."""
    art = Art(SIDE, SIDE)
    x, y, w, h, r = FACE
    art.rr(x, y, w, h, r, "#fff", opacity=".05")
    art.rr(x + 2, y + 2, w - 4, h - 4, r - 2, stroke="#ffcf7a", stroke_width="2", opacity=".22")
    return art


def covers():
    """They lie over a sticker that is still missing, in its own shape, and under one that is carried."""
    x, y, w, h, r = FACE
    square, circle, shadow, count = Art(SIDE, SIDE), Art(SIDE, SIDE), Art(SIDE, SIDE), Art(SIDE, 44)
    square.rr(x, y, w, h, r, "#fff")
    circle.circle(80, 78, 73, "#fff")
    shadow.rr(x + 6, y + 6, w - 12, h - 12, r, "#16021a", filter=shadow.blur(5))
    count.rr(14, 2, 132, 38, 17, INK, opacity=".86")
    count.rr(15, 3, 130, 36, 16, stroke=count.lin(GOLD_SOFT), stroke_width="2")
    yield "stickers.whiteOverlay", square
    yield "stickers.whiteOverlayAction", circle
    yield "stickers.shadow", shadow
    yield BOARD + "fieldStickerCounterBg", count
    yield BOARD + "empty", empty_place()
    yield BOARD + "room", room()


def cart():
    frame, sign = Art(56, 56), Art(36, 36)
    frame.round(28, 27, 25, "gold")
    sign.icon("shopping-cart", 18, 18, 34, drop=0.8)
    yield "shopCartFrame", frame
    yield "cartIcon", sign


def mask():
    """Fades the list out at its upper and lower end. The program stretches it to the list's width."""
    art = Art(445, 392)
    art.rr(0, 0, 445, 392, 0, art.lin("#fff/0 0,#fff .05,#fff .95,#fff/0 1"))
    return art


def pictures():
    counter = Art(64, 64)  # a round end for a pill of any length, shown half as high
    counter.circle(32, 32, 31, "#3a0d3c", stroke="#ffe9a8", stroke_width="2")
    yield Picture(BOARD + "counterBg", counter, trim=False)
    yield Picture(BOARD + "bgFieldQuests", field(), trim=False)
    yield Picture(BOARD + "StickerListMask", mask(), trim=False, density=0.5)
    for name, art in covers():
        yield Picture(name, art, trim=False, width=UNITS)
    for name, art in cart():
        yield Picture(BOARD + name, art, trim=False)
