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
CARD = 357, 205  # half of it
PANEL = -74, -178, 414, 356  # for its words
COLOURS = "#0c8a5a", "#c86a10", "#7a38c0"


def reel(art, colour):
    w, h = WIDTH, HEIGHT
    art.rr(-w / 2, -h / 2, w, h, 0, art.lin(f"{mix(colour, INK, 0.75)} 0,{colour} .5,{mix(colour, INK, 0.75)} 1"))
    for row in range(7):
        y = -h / 2 + CELL * row
        art.rr(-w / 2 + 4, y + 2, w - 8, CELL - 4, 9, art.lin(f"{mix(colour, '#ffffff', 0.34)} 0,{mix(colour, '#ffffff', 0.08)} 1"), opacity=".6")
    art.rr(-w / 2, -h / 2, w, h, 0, art.lin(f"{INK}/.7 0,{INK}/0 .18,{INK}/0 .82,{INK}/.7 1"))


def frame(art):
    """Around the reel whose turn it is."""
    for colour, width in (INK, 13), (art.lin(METAL), 9), ("#fffbd0", 2):
        art.rr(-WIDTH / 2 + 3, -HEIGHT / 2 + 3, WIDTH - 6, HEIGHT - 6, 8, stroke=colour, stroke_width=width)


def wish_frame(art):
    """Its clovers stand where no number reaches, and no reel beside."""
    art.rr(-WIDTH / 2 + 1, -CELL / 2 - 1, WIDTH - 2, CELL + 2, 12, stroke=INK, stroke_width="12")
    art.rr(-WIDTH / 2 + 1, -CELL / 2 - 1, WIDTH - 2, CELL + 2, 12, stroke=art.lin(METAL), stroke_width="7.5")
    for side in -1, 1:
        clover(art, 0, side * (CELL / 2 + 1), 9, "#5ce04a")


def wish(art, number):
    """What lies over the prize until the reel has stopped. The word that asks for a swipe stands on its right."""
    art.rr(-WIDTH / 2 + 6, -CELL / 2 + 4, WIDTH - 12, CELL - 8, 9, art.lin("#a86aff 0,#5a1cb8 .5,#2c0a6a 1"), **inked(2))
    art.rr(-WIDTH / 2 + 10, -CELL / 2 + 7, WIDTH - 20, 17, 7, art.lin("#fff/.35 0,#fff/.04 1"))
    art.circle(-42, 0, 20, art.lin(METAL), **inked(2.2))
    art.arc(-42, 0, str(number), 32, 0, "title", layers=((INK, INK, 7, 1), ("#ffffff 0,#fff0a0 1", "none", 0, 0)))


def stars(art):
    """On a wish whose turn has not come."""
    for x, y, r in (-26, 5, 9), (0, -5, 14), (27, 5, 9):
        art.twinkle(x, y, r, "#fff2a0")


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
    """Where two prizes meet, so that it covers none."""
    for y in -CELL / 2, CELL / 2:
        art.path(f"M-40 {y - 9}L0 {y + 1}L40 {y - 9}V{y - 1}L0 {y + 10}L-40 {y - 1}Z", art.lin(METAL), **inked(2.4))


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
    length, frames = 90, []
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
    """The rainbow's end, as large as the window of the reels: the machine's own frame is around it."""
    w, h = CARD
    art.rr(-w, -h, 2 * w, 2 * h, 7, art.lin("#3a9cf0 0,#b0e8ff .5,#f4ffe0 .72"), **inked(2))
    with art.clip(f'<rect x="{1 - w}" y="{1 - h}" width="{2 * w - 2}" height="{2 * h - 2}" rx="6"/>'):
        art.glow(-214, -60, 260, "#fffbe0", 0.9)
        art.rays(-214, -40, 420, 22, "#ffffff", 0.35)
        with art.at(-40, 190), art.group(opacity=".95"):
            charms.bow(art, 290, 78)
        for x, y, size in (-300, -150, 1.1), (-118, -170, 0.7):
            charms.cloud(art, x, y, size)
        art.path(f"M{-w} 92Q-230 44 -90 98T180 84T{w} 96V{h}H{-w}Z", art.lin("#a8f060 0,#3cb84a .4,#0c7a3c 1"), **inked(2.2))
        art.path(f"M{-w} 152Q-240 118 -60 156T{w} 146V{h}H{-w}Z", art.lin("#5cd04a 0,#0c6a34 1"), **inked(2))
        art.ellipse(-214, 170, 104, 15, "#04301c", opacity=".4")
        for x, y, r in (-334, 134, 11), (-306, 182, 14), (-96, 176, 13), (-122, 128, 9), (-338, 190, 9):
            clover(art, x, y, r, "#8af05a", 3, x)
        art.path(f"M{-w} {-h}H{w}V{h}H{-w}Z", art.rad("#04281a/0 0,#04281a/0 .7,#04281a/.55 1", 0.5, 0.5, 0.75))
    art.shadow(PANEL[0], PANEL[1], PANEL[2], PANEL[3], 24, 6, 7, 0.5)
    art.rr(*PANEL, 24, art.lin(METAL), **inked(2))
    x, y, wide, high = PANEL
    art.rr(x + 5, y + 5, wide - 10, high - 10, 20, art.lin("#0e7444 0,#074a2c .4,#03281a 1"), **inked(1.6))
    art.inner_shadow(x + 5, y + 5, wide - 10, high - 10, 20, 8, 0.5)
    for u, v in ((x + 7, y + 7), (x + wide - 7, y + 7), (x + 7, y + high - 7), (x + wide - 7, y + high - 7)):
        art.circle(u, v, 17, art.lin(METAL), **inked(2))
        clover(art, u, v, 12, "#4ce05a")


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
    yield whole("GameWishFrame", around(WIDTH / 2 + 6, CELL / 2 + 13), wish_frame)
    yield whole("GameWishStars", around(44, 20), stars)
    yield whole("GameFlash", around(WIDTH / 2, CELL / 2), lambda art: art.rr(-WIDTH / 2, -CELL / 2, WIDTH, CELL, 10, "#ffffff"))
    yield whole("GameShade", around(16), lambda art: art.rr(-16, -16, 32, 32, 0, "#04140c", opacity=".62"))
    yield whole("GameSwipeArrowDown", around(44, CELL / 2 + 14), arrow)
    yield picture("Finger", (-36, -4, 52, 116), hand)
    yield whole("GameTopPrize", around(WIDTH / 2, CELL / 2), top_prize)
    yield whole("GameGoldBar", around(WIDTH / 2, CELL / 2), gold_bar)
    yield whole("GameTotalWinBox", around(244, 42), total)
    yield picture("CoinParticle", (0, 0, 9 * COIN, 5 * COIN), turning_coin, trim=False)
    yield whole("StartShade", around(16), lambda art: art.rr(-16, -16, 32, 32, 0, "#000000", opacity=".4"))
    yield whole("DialogBg", around(CARD[0] + 3, CARD[1] + 3), card)
    yield cards.button("BlueButton", kind="blue")
    yield cards.button("ShareButton", kind="purple")
    yield whole("EndCoins", around(80, 34), heap)
    yield from cards.coins()
