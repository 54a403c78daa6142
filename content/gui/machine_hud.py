"""The machine's screen: its main button, the bet selector with its grid, the bands over the bar, the loading screen."""

import math

from builder.atlas import Animation, Layer
from builder.sheet import Picture
from kit import Art
from kit.palette import GOLD, GOLD_SOFT, INK, KINDS, VELVET

ATLAS = "gui"
AT_HAND = True

HUD = "panels.machine.hud."
BETS = HUD + "betselector."
BUTTON = (256, 104)  # 160 x 65 layout units, with its shadow
FACE = (5, 2, 246, 94)
RADIUS = 34
CELL = (208, 80)  # 130 x 50
GRID = (3 * CELL[0] + 56, 4 * CELL[1] + 56)
JACKPOT_HEAD = 112


def main_button(name, kind, state="up"):
    art = Art(*BUTTON)
    x, y, w, h = FACE
    art.shadow(x + 3, y, w - 6, h - 2, RADIUS, 4, 2.5, 0.6)
    art.rim(x, y, w, h, RADIUS, 7)
    with art.clip(f'<rect x="{x + 5}" y="{y + 5}" width="{w - 10}" height="{h - 10}" rx="{RADIUS - 5}"/>'):
        art.button(x + 3, y + 3, w - 6, h - 6, kind=kind, state=state, r=RADIUS - 3)
    for side in x + 4, x + w - 4:
        art.gem(side + (3 if side < w / 2 else -3), y + h / 2, 9.5, "#2f8df0" if kind == "ruby" else "#e8255f")
    return Picture(HUD + name, art, trim=False)


def button_glow(name, colour):
    art = Art(BUTTON[0] + 48, BUTTON[1] + 48)
    x, y, w, h = FACE
    art.rr(x + 24, y + 24, w, h, RADIUS, stroke=colour, stroke_width=12, filter=art.blur(7))
    art.rr(x + 31, y + 31, w - 14, h - 14, RADIUS - 7, art.lin("#fff/.5 0,#fff/.15 1"))
    art.twinkle(x + 48, y + 32, 20)
    art.twinkle(x + w + 2, y + h + 12, 14)
    return Picture(HUD + name, art, trim=False, density=1)


def main_buttons():
    yield main_button("GreenButton", "green")
    yield main_button("BlueButton", "blue")
    yield main_button("GreyButton", "plum", "off")
    yield main_button("StopButtonOn", "ruby")
    yield main_button("StopButtonOff", "ruby", "down")
    yield button_glow("GreenButtonGlow", "#f4ffb0")
    yield button_glow("BlueButtonGlow", KINDS["blue"][0])
    plate = Art(*BUTTON)  # only its upper end shows, over the button
    plate.well(16, 5, BUTTON[0] - 32, 70, 18)
    yield Picture(HUD + "GamePaysBg", plate, trim=False)


def bands():
    """Stretched to the screen's width."""
    labels = Art(32, 30)
    labels.rr(0, 0, 32, 30, 0, labels.lin(f"{INK}/.35 0,{INK}/0 1"))
    yield Picture(HUD + "MachineHUDBottomTopBg", labels, trim=False)
    quilt = Art(1440, 98)
    quilt.rr(0, 0, 1440, 98, 0, quilt.quilt(44, 0.11))
    yield Picture(HUD + "BarQuilt", quilt, trim=False, density=1)
    spins = Art(1280, 57.6)
    spins.rr(-4, 3, 1288, 60, 0, spins.lin("#f4486b 0,#bd1547 .45,#720a34 1"))
    spins.rr(-4, 3, 1288, 60, 0, spins.quilt(28, 0.16))
    spins.glow(640, 32, 380, "#ff9a3c", 0.55, ry=40)
    for y in 1, 52:
        spins.rr(-4, y, 1288, 5, 0, spins.lin(GOLD), stroke=INK, stroke_width="1.2")
    for x, y, r in (70, 30, 12), (150, 38, 7), (235, 24, 9), (300, 40, 6):
        spins.twinkle(x, y, r)
        spins.twinkle(1280 - x, y, r)
    yield Picture(HUD + "FreeSpinRepeatI", spins, trim=False, density=1)
    lines = Art(112, 32)
    lines.well(1, 1, 110, 30)
    yield Picture(HUD + "LinesPlate", lines, trim=False)


def popout(name, head, fill):
    width, height = GRID[0], GRID[1] + head
    art = Art(width, height)
    art.shadow(12, 6, width - 24, height - 20, 30, 5, 4, 0.65)
    art.rim(8, 6, width - 16, height - 14, 32, 7)
    art.rr(16, 14, width - 32, height - 30, 24, art.lin(fill))
    art.rr(16, 14, width - 32, height - 30, 24, art.quilt())
    if head:
        art.glow(width / 2, head * 0.55, width * 0.42, "#ff9a3c", 0.5, ry=head * 0.5)
    art.inner_shadow(16, 14, width - 32, height - 30, 24, 9, 0.55)
    for x in 22, width - 22:
        for y in 20, height - 22:
            art.circle(x, y, 12, art.lin(GOLD), stroke=INK, stroke_width="1.4")
            art.gem(x, y, 8.5)
    return Picture(BETS + name, art, trim=False)


def cell(name, fill):
    art = Art(*CELL)
    art.well(5, 5, CELL[0] - 10, CELL[1] - 10, 18, fill, "#c98bb8/.7 0,#5c2160/.7 1", 2)
    return Picture(BETS + name, art, trim=False)


def cell_frame(name, metal, light):
    art = Art(*CELL)
    box = 6, 6, CELL[0] - 12, CELL[1] - 12, 17
    art.rr(*box, art.rad(f"{light}/.75 0,{light}/.3 1"))
    art.rr(*box, stroke=light, stroke_width=6, filter=art.blur(2))
    art.rr(*box, stroke=INK, stroke_width=7)
    art.rr(*box, stroke=art.lin(metal), stroke_width=4.6)
    art.twinkle(20, 10, 10)
    return Picture(BETS + name, art, trim=False)


def bet_selector():
    well = Art(112, 54)
    well.well(1, 1, 110, 52, 14)
    yield Picture("buttons.BET_WELL.STD", well, trim=False)
    yield popout("NonJackpotBG", 0, VELVET)
    yield popout("JackpotBG", JACKPOT_HEAD, "#6a2cc4 0,#3c1488 .45,#22084f 1")
    yield cell("BetBg", "#2a0a2c 0,#431043 1")
    yield cell("betSelectJackpotEligableBetBg", "#6e2c08 0,#b5651b 1")
    yield cell_frame("NonJackpotBetFrame", GOLD, "#f4486b")
    yield cell_frame("JackpotBetFrame", GOLD, "#ffb53a")
    yield cell_frame("NotEnoughJackpotBetFrame", "#fff 0,#cdb7c4 .5,#8c7089 1", "#a860ee")
    title, tick = Art(380, 84), Art(34, 30)
    title.logo(190, 36, "JACKPOT", 54, bend=0.0003, fit=330)
    yield Picture(BETS + "RainbowJackpotTitle", title, trim=False)
    for colour, width in (KINDS["green"][4], 10), (KINDS["green"][1], 5.5):
        tick.path("M7 16l7 7 13-15", stroke=colour, stroke_width=width, stroke_linecap="round", stroke_linejoin="round")
    yield Picture(BETS + "GreenTick", tick, trim=False)


def loading_screen():
    rays = Art(720, 720)
    rays.glow(360, 360, 350, "#f4486b", 0.55)
    rays.rays(360, 360, 355, 18, "#ff9a3c", 0.6)
    yield Picture("panels.machine.LoadingRays", rays, origin=(360, 360), density=0.5)
    frame = Art(336, 208)  # around a tile of 256 x 127
    frame.shadow(28, 28, 280, 152, 26, 8, 8, 0.7)
    frame.rim(28, 28.5, 280, 151, 26, 10)
    for x in 35, 301:
        for y in 35, 173:
            frame.circle(x, y, 10, frame.lin(GOLD), stroke=INK, stroke_width="1.4")
            frame.gem(x, y, 7)
    yield Picture("panels.machine.LoadingFrame", frame, trim=False)
    yield from loading_bar(320, 28)


def loading_bar(width, height):
    """Its fill is cut off where the download has got to, and there a spark flies."""
    middle = width / 2 + 8, height / 2 + 8
    well, fill, spark = Art(width + 16, height + 16), Art(width + 16, height + 16), Art(72, 72)
    well.shadow(8, 8, width, height, height / 2, 3, 3, 0.5)
    well.well(8, 8, width, height)
    fill.rr(12, 12, width - 8, height - 8, height / 2 - 4, fill.lin("#fff0a8 0,#ffc342 .35,#f4486b .7,#bd1547 1"))
    fill.rr(18, 13.5, width - 20, 5, 2.5, "#fff", opacity=".55")
    spark.glow(36, 36, 34, "#ffd76a", 0.9)
    spark.twinkle(36, 36, 28)
    yield Picture("panels.machine.LoadingBar", well, origin=middle)
    yield Picture("panels.machine.LoadingBarFill", fill, origin=middle)
    yield Picture("panels.machine.LoadingBarSpark", spark, origin=(36, 36))


def padlock():
    body, shackle = Art(36, 30), Art(28, 30)
    body.rr(3, 2, 30, 24, 6, body.lin(GOLD_SOFT), stroke=INK, stroke_width="2")
    body.gloss(4, 3, 28, 22, 5)
    body.path("M18 9a3.4 3.4 0 0 1 2 6l1 5h-6l1-5a3.4 3.4 0 0 1 2-6z", INK)
    for colour, width in (INK, 8), ("#f3e6f0", 4.4):
        shackle.path("M5 26V13a9 9 0 0 1 18 0v5", stroke=colour, stroke_width=width, stroke_linecap="round")
    yield Picture(HUD + "PadlockBody", body, origin=(18, 12))
    yield Picture(HUD + "PadlockShackle", shackle, origin=(14, 27))


def padlock_frames(lifts):
    """It rattles, springs open, and closes again."""
    for n in range(72):
        turn = 0.22 * math.sin(n * 1.3) if n < 12 else 0
        lift = 4.5 * max(0, min(1, (n - 12) / 4, (60 - n) / 6)) if lifts else 0
        yield n, (math.cos(turn), math.sin(turn), -math.sin(turn), math.cos(turn), 0, -lift), None


ANIMATIONS = [
    Animation(
        "UnlockingHomePadlockAnim",
        30,
        72,
        [
            Layer(HUD + "PadlockShackle", list(padlock_frames(True))),
            Layer(HUD + "PadlockBody", list(padlock_frames(False))),
        ],
        {"lockopen": 12},
    )
]


def pictures():
    for group in main_buttons, bands, bet_selector, loading_screen, padlock:
        yield from group()
