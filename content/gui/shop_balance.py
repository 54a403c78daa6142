"""The shop's strip of balances, with the free box that fills up every hour."""

from builder.sheet import Picture
from gui.buttons import faded
from kit import Art
from kit.palette import GOLD_SOFT, INK, KINDS, NIGHT

ATLAS = "gui"

FIELD = 80  # 50 layout units, stretched from corners of 21


def strip():
    """Stretches in its middle only."""
    art = Art(1640, 70)
    art.rr(-6, 0, 1652, 70, 0, art.lin("#240726 0,#3d0f40 .5,#240726 1"))
    art.rr(-6, 0, 1652, 70, 0, art.quilt(35, 0.14))
    for x in 0, 1640:
        art.glow(x, 35, 420, "#ff6fa5", 0.3, 60)
    for y in 0, 66:
        art.rr(-6, y, 1652, 4, 0, art.lin(GOLD_SOFT), stroke=INK, stroke_width="1")
    return art


def field(fill, metal=GOLD_SOFT, light=False):
    art = Art(FIELD, FIELD)
    art.well(2, 2, FIELD - 4, FIELD - 4, 30, fill, metal, 3.5)
    if light:
        art.gloss(5, 5, FIELD - 10, FIELD - 10, 26, 0.4)
    return art


def free_box():
    art = Art(80, 80)
    art.chest(40, 38, 70, "#0fa39a", stone="#ffd24a")
    return art


def pictures():
    hi, top, low, *_ = KINDS["green"]
    ready = f"{hi} 0,{top} .25,{low} 1"
    off = Art(80, 80)
    with faded(off):
        off.chest(40, 38, 70, "#0fa39a", stone="#ffd24a")
    mask, glow = Art(FIELD, FIELD), Art(320, 64)
    mask.rr(5, 5, FIELD - 10, FIELD - 10, 27, "#fff")
    glow.rr(0, 0, 320, 64, 0, glow.lin("#fff/0 0,#fff/.75 .5,#fff/0 1"))
    yield Picture("shop.balancebar.BackGround", strip(), trim=False, density=0.5)
    for name, art in {
        "BalanceContainer": field(NIGHT),
        "FreeChestsBalanceContainer": field("#3b1a52 0,#57307a 1"),
        "FreeChestsBalanceContainerHilight": field(ready, "#fffbe0 0,#ffe28a .4,#f39a1c 1", True),
        "FreeChestsContainerMask": mask,
        "WhiteGlow": glow,
        "FreeChest": free_box(),
        "FreeChestDisabled": off,
    }.items():
        yield Picture(f"shop.balancebar.{name}", art, trim=False)
