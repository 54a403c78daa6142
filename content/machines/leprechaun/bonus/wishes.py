"""Three reels of prizes, which cover the middle reels of the machine: 143 wide, with seven rows of 60."""

import math

from builder.atlas import Animation, Layer
from kit.palette import GOLD as METAL
from kit.palette import INK, mix
from machines.leprechaun import charms, lady
from machines.leprechaun.lady import EMERALD, GOLD, clover
from machines.parts import cards, figure
from machines.parts.cards import whole
from machines.parts.paint import inked, line, shaded
from machines.parts.stage import around, moved, picture

FPS = 30
WIDTH, HEIGHT, CELL = 143, 420, 60
COIN, TURN = 60, 41
COLOURS = "#0c8a5a", "#c86a10", "#7a38c0"


def reel(art, colour):
    w, h = WIDTH, HEIGHT
    art.rr(-w / 2, -h / 2, w, h, 0, art.lin(f"{mix(colour, INK, 0.75)} 0,{colour} .5,{mix(colour, INK, 0.75)} 1"))
    for row in range(7):
        y = -h / 2 + CELL * row
        art.rr(-w / 2 + 4, y + 2, w - 8, CELL - 4, 9, art.lin(f"{mix(colour, '#ffffff', 0.34)} 0,{mix(colour, '#ffffff', 0.08)} 1"), opacity=".6")
        clover(art, -w / 2 + 14, y + 30, 8, mix(colour, "#ffffff", 0.4))
        clover(art, w / 2 - 14, y + 30, 8, mix(colour, "#ffffff", 0.4))
    art.rr(-w / 2, -h / 2, w, h, 0, art.lin(f"{INK}/.7 0,{INK}/0 .18,{INK}/0 .82,{INK}/.7 1"))


def frame(art):
    """Around the reel whose turn it is."""
    for colour, width in (INK, 13), (art.lin(METAL), 9), ("#fffbd0", 2):
        art.rr(-WIDTH / 2 + 3, -HEIGHT / 2 + 3, WIDTH - 6, HEIGHT - 6, 8, stroke=colour, stroke_width=width)


def wish_frame(art):
    art.rr(-WIDTH / 2 + 1, -CELL / 2 - 1, WIDTH - 2, CELL + 2, 12, stroke=INK, stroke_width="12")
    art.rr(-WIDTH / 2 + 1, -CELL / 2 - 1, WIDTH - 2, CELL + 2, 12, stroke=art.lin(METAL), stroke_width="7.5")
    for side in -1, 1:
        clover(art, side * (WIDTH / 2 - 3), 0, 15, "#5ce04a")


def wish(art, number):
    """What lies over the prize until the reel has stopped."""
    art.rr(-WIDTH / 2 + 6, -CELL / 2 + 4, WIDTH - 12, CELL - 8, 9, art.lin("#a86aff 0,#5a1cb8 .5,#2c0a6a 1"), **inked(2))
    for x, y, r in (-48, -10, 8), (48, -10, 8), (-38, 14, 6), (40, 13, 6), (-22, -16, 5), (24, 16, 5):
        art.twinkle(x, y, r)
    art.circle(0, 0, 22, art.lin(METAL), **inked(2.2))
    art.arc(0, 0, str(number), 36, 0, "title", layers=((INK, INK, 7, 1), ("#ffffff 0,#fff0a0 1", "none", 0, 0)))


def digit(art, character):
    layers = ("#3a1c04", "#3a1c04", 8, 1.6), ("#3a1c04", "#3a1c04", 8, 0), ("#ffffff 0,#fff6b0 .4,#ffc83a 1", "none", 0, 0)
    art.arc(0, 0, character, 48, 0, "title", layers=layers)


def top_prize(art):
    art.rr(-WIDTH / 2 + 5, -CELL / 2 + 3, WIDTH - 10, CELL - 6, 9, art.lin("#ffffff 0,#ff8a9a .2,#e01c4a .6,#8a0428 1"), **inked(2))
    with art.clip(f'<rect x="{-WIDTH / 2 + 6}" y="{-CELL / 2 + 4}" width="{WIDTH - 12}" height="{CELL - 8}" rx="8"/>'):
        art.rays(0, 0, 90, 16, "#fff2a0", 0.8)


def gold_bar(art):
    art.rr(-WIDTH / 2 + 5, -CELL / 2 + 3, WIDTH - 10, CELL - 6, 9, art.lin("#fff6b0 0,#f0b020 .5,#a85c0c 1"), **inked(2))
    art.rr(-WIDTH / 2 + 10, -CELL / 2 + 8, WIDTH - 20, CELL - 16, 6, stroke="#fff6b0", stroke_width="2")


def arrow(art):
    for y in -20, 6:
        art.path(f"M-34 {y}L0 {y + 26}L34 {y}V{y + 14}L0 {y + 40}L-34 {y + 14}Z", art.lin(METAL), **inked(2.6))


def hand(art):
    """Its finger points at 0, 0."""
    for colour, width in (INK, 23), ("#ffe0cc", 17):
        line(art, "M0 10V52", colour, width)
    art.path("M-10 44Q-26 40 -30 52L-14 80Q-8 92 10 92H30Q44 90 44 74V56Q42 46 32 48Q28 40 18 43Q10 38 8 44Z", shaded(art, "#ffe0cc"), **inked(3))
    line(art, "M0 12V50", "#ffe0cc", 15)
    art.path("M-12 88H42L46 112H-16Z", shaded(art, EMERALD), **inked(2.8))
    art.path("M-14 88H44V97H-14Z", shaded(art, GOLD), **inked(2))


def swiping():
    """From the upper part of the reel down, and once more after a while."""
    length, frames = 100, []
    for frame_ in range(60):
        t = frame_ / 59
        frames.append((frame_, moved(14, -120 + 190 * t * t * (3 - 2 * t)), min(1, 5 * t, 5 * (1 - t))))
    return Animation("SwipeHand", FPS, length, [Layer("Finger", frames)])


def total(art):
    art.shadow(-220, -32, 440, 64, 20, 6, 6, 0.5)
    art.rr(-220, -32, 440, 64, 20, art.lin(METAL), **inked(2.6))
    art.rr(-212, -25, 424, 50, 15, art.lin("#0c6a3c 0,#043420 1"), **inked(1.8))
    art.well(-42, -20, 246, 40)
    for side in -1, 1:
        clover(art, side * 220, 0, 19, "#5ce04a")


def card(art):
    """A page of oak, with the rainbow's end."""
    art.panel(-326, -192, 652, 364, 24, 8, "#b8743a 0,#7a4218 .5,#4a240c 1", quilt=False)
    art.rr(-306, -172, 612, 324, 14, art.lin("#7ad0ff 0,#c8f4d8 .55,#4cc06a .58,#0c6a3c 1"), **inked(2.4))
    with art.clip('<rect x="-305" y="-171" width="610" height="322" rx="13"/>'):
        with art.at(-208, 130):
            charms.bow(art, 210, 54)
        art.path("M-310 80Q-200 52 -90 84T150 74T310 90V160H-310Z", art.lin("#6ce04a 0,#0c7a3c 1"), **inked(2))
        for x, y in (-290, 112), (-116, 120), (280, 116), (236, 138), (-70, 142):
            clover(art, x, y, 10, "#8af05a", 3, x)
        art.rr(-104, -160, 396, 300, 18, "#04301c", opacity=".58")
    for side in -1, 1:
        for y in -180, 160:
            art.circle(side * 314, y, 21, art.lin(METAL), **inked(2))
            clover(art, side * 314, y, 15, "#4ce05a")


def turning_coin(art):
    """A whole turn in 41 pictures. The largest wish throws them three times as large as they are here."""
    for frame_ in range(TURN):
        x, y = COIN * (frame_ % 9 + 0.5), COIN * (frame_ // 9 + 0.5)
        turn = math.tau * frame_ / TURN
        face, rim = abs(math.cos(turn)), 3 * math.sin(2 * turn) / max(abs(math.cos(turn)), 0.5)
        r = COIN / 2 - 4
        for step in range(5):
            art.ellipse(x - rim * (0.5 - step / 4), y, max(r * face, 2.5), r, "#b8701c", stroke="#6b2d0a", stroke_width="1.4")
        art.coin(x + rim / 2, y, r, squash=max(face, 0.08))


def heap(art):
    for x, count in (-52, 2), (52, 2), (-27, 3), (27, 3), (0, 4):
        art.stack(x, 12, 14, count)


ANIMATIONS = [
    lady.LADY.living("Lady", FPS, idle=lady.WELCOME, cheer=figure.CHEER),
    swiping(),
    cards.coin_shower(),
]


def pictures():
    yield from lady.LADY.pictures()
    for number, colour in enumerate(COLOURS, 1):
        yield whole(f"WishReel{number}", around(WIDTH / 2, HEIGHT / 2), lambda art: reel(art, colour))
        yield whole(f"GameWish{number}", around(WIDTH / 2, CELL / 2), lambda art: wish(art, number))
    for character in "0123456789":
        yield whole(f"GameNum_{character}", around(15, 25), lambda art: digit(art, character))
    yield whole("GameNum_,", around(9, 32), lambda art: digit(art, ","))
    yield whole("GameReelFrame", around(WIDTH / 2 + 5, HEIGHT / 2 + 5), frame)
    yield whole("GameWishFrame", around(WIDTH / 2 + 14, CELL / 2 + 9), wish_frame)
    yield whole("GameFlash", around(WIDTH / 2, CELL / 2), lambda art: art.rr(-WIDTH / 2, -CELL / 2, WIDTH, CELL, 10, "#ffffff"))
    yield whole("GameShade", around(16), lambda art: art.rr(-16, -16, 32, 32, 0, "#04140c", opacity=".62"))
    yield whole("GameSwipeArrowDown", around(38, 50), arrow)
    yield picture("Finger", (-36, -4, 52, 116), hand)
    yield whole("GameTopPrize", around(WIDTH / 2, CELL / 2), top_prize)
    yield whole("GameGoldBar", around(WIDTH / 2, CELL / 2), gold_bar)
    yield whole("GameTotalWinBox", around(244, 42), total)
    yield picture("CoinParticle", (0, 0, 9 * COIN, 5 * COIN), turning_coin, trim=False)
    yield whole("StartShade", around(16), lambda art: art.rr(-16, -16, 32, 32, 0, "#000000", opacity=".4"))
    yield whole("DialogBg", around(344, 214), card)
    yield cards.button("BlueButton", kind="blue")
    yield cards.button("ShareButton", kind="purple")
    yield whole("EndCoins", around(80, 34), heap)
    yield from cards.coins()
