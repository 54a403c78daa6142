"""The tray of prize boxes. Most of it gets stretched: the borders that the program cuts stand beside each picture."""

from builder.sheet import Picture
from kit import Art
from kit.palette import GOLD, GOLD_SOFT, INK, KINDS, NIGHT

ATLAS = "gui"

TRAY = "panels.chestsPanel."
TILE = 96, 176

FACES = {  # of a tile, by the state of its box
    "TileBackgroundLocked": "#6a4a9a 0,#3c2368 .5,#22104a 1",
    "TileBackgroundOpenNow": "#5fb4ff 0,#2c62d8 .5,#1a2a8a 1",
    "TileBackgroundOpenNowDisabled": "#8a7da6 0,#5d5079 .5,#40365c 1",
    "TileBackgroundOpen": "#c2f06a 0,#3fb02f .5,#12702a 1",
    "TileBackgroundOpenDisabled": "#93a08a 0,#62735f 0.5,#434f46 1",
}


def border():
    """Borders of 103 (left), 52, 55 and 55 layout units."""
    width, height, edge = 272, 184, 8
    art = Art(width, height)
    for stroke, thick in (INK, edge + 4), (art.lin(GOLD), edge), ("#fff3c4", 1.2):
        art.rr(7, 7, width - 14, height - 14, 12, stroke=stroke, stroke_width=thick)
    for x, y, turn in (16, 16, 135), (width - 16, 16, 225), (16, height - 16, 45), (width - 16, height - 16, 315):
        art.petals(x, y, 34, turn, 3, 90)
    return art


def face(fill):
    """Borders of 18 layout units at the sides, 46 above and below."""
    art = Art(*TILE)
    width, height = TILE
    art.rr(1, 1, width - 2, height - 2, 17, art.lin(fill), stroke=INK, stroke_width="1.6")
    art.glow(width / 2, height * 0.42, width * 0.6, "#fff", 0.3, height * 0.3)
    art.inner_shadow(1, 1, width - 2, height - 2, 17, 7, 0.45)
    art.rr(3, 3, width - 6, height - 6, 15, stroke=art.lin("#fff/.7 0,#fff/.1 .3,#fff/.06 1"), stroke_width="1.6")
    return art


def clock(size):
    art = Art(size, size)
    middle = size / 2
    art.circle(middle, middle, middle - 1, art.lin(GOLD), stroke=INK, stroke_width="1.4")
    art.circle(middle, middle, middle * 0.72, art.rad("#fff 0,#fff4dc .7,#e3c4a4 1"), stroke=INK, stroke_width="1")
    for turn in range(0, 360, 90):
        with art.at(middle, middle, 1, turn):
            art.rr(-0.9, -middle * 0.62, 1.8, middle * 0.16, 0.9, INK)
    return art


def toggle(on):
    art = Art(84, 46)
    art.well(2, 4, 80, 38, fill="#1d7a2c 0,#6fd53c 1" if on else NIGHT)
    art.round(61 if on else 23, 23, 20, "gold" if on else "plum", "check" if on else "close")
    return art


def surfaces():
    velvet, stage, tile, number, timer, sheen = Art(96, 160), Art(64, 64), Art(*TILE), Art(56, 48), Art(64, 48), Art(24, 63)
    velvet.rr(5, 5, 86, 150, 14, velvet.lin("#8a1c56 0,#5d1148 .45,#360a35 1"))
    stage.well(1, 1, 62, 62, 9, "#1f0622 0,#4a1446 1", GOLD_SOFT, 2)
    tile.rim(1, 1, TILE[0] - 2, TILE[1] - 2, 20, 5)
    tile.rr(7, 7, TILE[0] - 14, TILE[1] - 14, 14, tile.lin("#3a1240 0,#220826 .5,#3a1240 1"))
    tile.inner_shadow(7, 7, TILE[0] - 14, TILE[1] - 14, 14, 7, 0.6)
    number.well(1, 1, 54, 46, 15)
    timer.well(1, 1, 62, 46, 18, "#170418 0,#350d38 1")
    sheen.rr(0, 0, 24, 63, 0, sheen.lin("#fff/0 0,#fff/.55 .5,#fff/0 1"))
    yield "chestsPanelBackground", velvet
    yield "chestsPanelStarBox", stage
    yield "boxTrayBorder", border()
    yield "TileBackground", tile
    yield "GemsNumberField", number
    yield "TimerBackground", timer
    yield "sheen", sheen
    for name, fill in FACES.items():
        yield name, face(fill)


def achievements():
    """The panel of achievements below the boxes, and its switch."""
    panel, switch = Art(720, 120), Art(320, 104)
    panel.well(1, 1, 718, 118, 18, "#1f0622 0,#4a1446 1", GOLD_SOFT, 2)
    high, upper, lower, *_ = KINDS["blue"]
    switch.rr(1, 1, 318, 102, 16, switch.lin(f"{upper} 0,{lower} .6,#12397a 1"), stroke=INK, stroke_width="1.6")
    switch.rr(3, 3, 314, 98, 14, stroke=switch.lin(f"{high} 0,{high}/.1 .4,{high}/.1 1"), stroke_width="1.6")
    yield "chestsPanelBox", panel
    yield "blueBox", switch
    yield "toggleOn", toggle(True)
    yield "toggleOff", toggle(False)


def signs():
    mask, hand = Art(150, 140), Art(7, 16)
    mask.rr(1, 1, 148, 138, 16, "#fff")
    hand.rr(1, 1, 5, 14, 2.5, "#c2185b", stroke=INK, stroke_width="1")
    yield "slotTileSheenMask", mask
    yield "ClockIcon", clock(36)
    yield "ClockArrow", hand


def pictures():
    for group in surfaces, achievements, signs:
        for name, art in group():
            yield Picture(TRAY + name, art, trim=False)
    glow, coin = Art(208, 192), Art(40, 40)
    glow.glow(104, 96, 102, "#fff3a0", 0.95, 94)
    glow.rays(104, 96, 95, 14, "#fffbe0", 0.8)
    coin.coin(20, 19.4, 18)
    yield Picture(TRAY + "openBoxGlow", glow, (104, 96), trim=False, density=1)
    yield Picture("dialogs.chestinfo.clock", clock(36), trim=False)
    yield Picture("dialogs.chestinfo.coin", coin, trim=False)
