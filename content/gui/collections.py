"""The prize collections of the machines: what stands around them, the box of a complete set, and what comes out of it."""

import math

from builder.atlas import Animation, Layer
from builder.sheet import Picture
from gui.buttons import faded
from gui.motion import at, phase, swell
from kit import Art
from kit.palette import GOLD, GOLD_SOFT, INK, KINDS

ATLAS = "gui"

DIALOG = "dialogs.collections."
REWARDS = "dialogs.rewardprizes."
BOXES = "prize.views.rewards."

BOX = 250
AWARD = 224, 176  # shown larger, around its middle
FPS = 30
REVEAL = 84  # from here on the box opens
LENGTH = 146


def prize(art, x, y, size):
    """A present on a medallion, as on the reels."""
    with art.at(x, y, size / 100):
        art.circle(0, 3, 49, INK, opacity=".5", filter=art.blur(2.5))
        art.circle(0, 0, 49, art.lin(GOLD), stroke=INK, stroke_width="2.4")
        art.circle(0, 0, 41, art.rad("#7ff0e0 0,#1aa6c4 .55,#173a8c 1"), stroke=INK, stroke_width="1.6")
        art.rays(0, 0, 41, 10, "#ffffff", 0.5, 9)
        art.icon("wrapped-gift", 0, -3, 72, turn=-8)


def heading():
    art = Art(104, 100)
    prize(art, 52, 49, 88)
    for x, y, r in (14, 18, 12), (92, 30, 9), (84, 88, 10):
        art.twinkle(x, y, r)
    return art


def tier(is_reached):
    art = Art(36, 36)
    if is_reached:
        art.glow(18, 18, 18, "#ffb03a", 0.7)
        art.crown(18, 18, 32)
    else:
        with art.group(opacity=".5"), faded(art):
            art.crown(18, 18, 32)
    return art


def crate(art, x, y, size):
    """An open case of planks, full of presents; x, y = middle of its upper edge."""
    planks = "#f0b878 0,#c47c3c .5,#8a4a1c 1"
    with art.at(x, y, size / 100):
        art.ellipse(0, 56, 56, 8, INK, opacity=".55", filter=art.blur(3))
        art.glow(0, -8, 62, "#ffd76a", 0.9, 40)
        art.path("M-50 2L-40 -14H40L50 2Z", "#4a2410", stroke=INK, stroke_width="2", stroke_linejoin="round")
        for u, v, side, turn in (-27, -15, 40, -14), (28, -14, 38, 12), (0, -21, 46, 3):
            art.icon("wrapped-gift", u, v, side, turn=turn)
        for row in range(3):
            art.rr(-50, 2 + 18 * row, 100, 17, 3, art.lin(planks), stroke=INK, stroke_width="1.8")
        for side in -1, 1:
            art.rr(side * 45 - 8, -1, 16, 59, 4, art.lin(GOLD), stroke=INK, stroke_width="1.8")
            for v in 8, 48:
                art.circle(side * 45, v, 2.4, "#8f4a12")


def buy_box():
    """Beside the crate there is room for words and a button."""
    art = Art(330, 88)
    art.shadow(6, 6, 318, 72, 22, 4, 3, 0.5)
    art.rim(5, 5, 320, 74, 24, 4, GOLD_SOFT)
    art.rr(9, 9, 312, 66, 20, art.lin("#9a55e0 0,#5a259c .5,#2d0f5c 1"))
    art.rr(9, 9, 312, 66, 20, art.quilt(28, 0.14))
    art.inner_shadow(9, 9, 312, 66, 20, 6, 0.45)
    crate(art, 50, 34, 66)
    return art


def case():
    art = Art(230, 176)
    crate(art, 115, 72, 160)
    for x, y, r in (26, 30, 14), (204, 24, 17), (188, 66, 9):
        art.twinkle(x, y, r)
    return art


def star_of_experience(art, x, y, size, turn=0):
    art.glow(x, y, size * 0.72, "#ff8a2a", 0.9)
    art.icon("star", x, y, size, turn=turn)


def coins(art):
    for x, y, n in (56, 140, 4), (168, 140, 5), (112, 150, 7):
        art.stack(x, y, 34, n)
    art.coin(112, 62, 34, -12)
    art.coin(52, 76, 20, 14, 0.8)
    art.coin(172, 66, 22, -18, 0.85)


def double_experience(art):
    star_of_experience(art, 138, 70, 104, 14)
    star_of_experience(art, 92, 90, 128, -8)
    art.text(92, 96, "x2", 46, "title", "#fff 0,#ffe9a8 1", "#8f2a08")


def level_coins(art):
    for x, n in (44, 3), (182, 6):
        art.stack(x, 152, 32, n)
    star_of_experience(art, 108, 78, 124)
    arrow = "M108 46L138 80H121V112H95V80H78Z"
    high, upper, lower, lip, ink = KINDS["green"]
    art.path(arrow, ink, stroke=ink, stroke_width="11", stroke_linejoin="round")
    art.path(arrow, art.lin(f"{high} 0,{upper} .4,{lower} 1"), stroke=lip, stroke_width="2", stroke_linejoin="round")


def prizes(art):
    prize(art, 56, 100, 84)
    prize(art, 168, 100, 84)
    prize(art, 112, 78, 112)


def deal(art):
    art.chest(106, 92, 150, "#d01848", True, "#2f8df0")
    with art.at(176, 128, 1, 10):
        art.circle(0, 2, 36, INK, opacity=".5", filter=art.blur(3))
        art.circle(0, 0, 35, art.lin(GOLD), stroke=INK, stroke_width="2")
        art.circle(0, 0, 29, art.lin("#ffb0b8 0,#f4486b .3,#bd1547 1"), stroke=INK, stroke_width="1.4")
        art.text(0, 2, "%", 42, "title", "#fff 0,#ffe9a8 1", "#560828")


def experience(art):
    for x, y, size, turn in (46, 122, 62, -16), (180, 118, 66, 14), (112, 82, 136, 0):
        star_of_experience(art, x, y, size, turn)


AWARDS = {
    "AwardCoinsA": coins,
    "AwardDoubleXpA": double_experience,
    "AwardMoreLevelUpCoinsA": level_coins,
    "AwardPrizeSymbolsA": prizes,
    "AwardSuperDealA": deal,
    "AwardXpAddedA": experience,
}


def award(draw):
    art = Art(*AWARD)
    middle = AWARD[0] / 2, AWARD[1] / 2
    art.glow(*middle, 106, "#ffd76a", 0.55, 86)
    draw(art)
    for x, y, r in (20, 34, 14), (206, 28, 17), (212, 148, 10):
        art.twinkle(x, y, r)
    return art, middle


def box(velvet, stone, opened):
    """Placed by the middle of its foot."""
    width, height = 340, 320
    art = Art(width, height)
    middle, edge = width / 2, height - 0.52 * BOX - 16
    art.chest(middle, edge, BOX, velvet, opened, stone)
    if not opened:
        prize(art, middle, edge - 0.24 * BOX, 62)
    return art, (middle, edge + 0.5 * BOX)


def glow():
    """Five of these turn over each other."""
    art = Art(520, 520)
    art.glow(260, 260, 250, "#ffc26a", 0.5)
    art.rays(260, 260, 258, 7, "#ffe9c0", 0.9, 4, 0.55)
    return art


def pictures():
    yield Picture(DIALOG + "PrizesDialogHeading", heading(), trim=False)
    yield Picture(DIALOG + "TierActive", tier(True), trim=False)
    yield Picture(DIALOG + "TierInActive", tier(False), trim=False)
    yield Picture(DIALOG + "BuyBox", buy_box(), trim=False)
    yield Picture(DIALOG + "Crate", case(), trim=False)
    for name, draw in AWARDS.items():
        yield Picture(REWARDS + name, *award(draw), trim=False, width=238)
    yield Picture(BOXES + "FxGlowA", glow(), (260, 260), trim=False, density=0.35)
    for name, velvet, stone in ("Purple", "#7a2fd0", "#ffd24a"), ("Gold", "#f0a01c", "#e8255f"):
        yield Picture(f"{BOXES}{name}Closed", *box(velvet, stone, False))
        yield Picture(f"{BOXES}{name}Opened", *box(velvet, stone, True))


def stand(y=0, width=1, height=1, turn=0, alpha=1):
    """Stretched from its foot, and leaning on it."""
    sine, cosine = math.sin(math.radians(turn)), math.cos(math.radians(turn))
    return (width * cosine, width * sine, -height * sine, height * cosine, 0, y), alpha


def waiting(n):
    """It falls in, and then hops now and again."""
    if n < 9:
        return stand(-330 * (1 - (n / 8) ** 2), 0.94, 1.06, alpha=min(1, (n + 1) / 3))
    landing = phase(n, 9, 17)
    if landing < 1:
        squash = 0.16 * math.cos(landing * math.pi * 1.5) * (1 - landing)
        return stand(0, 1 + squash, 1 - squash)
    for start in 28, 56:
        t = phase(n, start, start + 18)
        if 0 < t < 1:
            return stand(-22 * swell(t), 1 - 0.03 * swell(t), 1 + 0.04 * swell(t), 5 * math.sin(4 * math.pi * t) * (1 - t))
    return stand()


def opening(n):
    """It ducks, springs open, and comes to rest."""
    t = n - REVEAL
    if t < 8:
        squash = 0.2 * math.sin(t / 8 * math.pi / 2)
        return stand(0, 1 + squash, 1 - squash)
    settle = phase(t, 8, 30)
    spring = 0.2 * math.cos(settle * math.pi * 3) * (1 - settle) ** 2
    return stand(-34 * swell(phase(t, 8, 18)), 1 - spring, 1 + spring)


def reward_box(name, leaves, labels):
    """With `leaves`, the empty box makes room for what was in it."""

    def gone(n):
        return 1 - phase(n, REVEAL + 40, REVEAL + 54) if leaves else 1

    def beam(n):
        grown = phase(n, REVEAL + 8, REVEAL + 18)
        flicker = 1 + 0.05 * math.sin(n * 0.9)
        return (0.58 * grown + 0.01, 0, 0, (0.9 * grown + 0.01) * flicker, 0, -118), grown * gone(n)

    def spark(i):
        angle, far, start = math.pi * (1.12 + 0.76 * i / 13), 230 + 60 * (i % 3), REVEAL + 8 + i % 4
        for n in range(start, start + 26):
            life = (n - start) / 25
            way = 1 - (1 - life) ** 2
            x, y = far * way * math.cos(angle), -120 + far * way * math.sin(angle) + 90 * life**2
            transform, alpha = at(x, y, 0.55 * swell(0.1 + 0.9 * life) + 0.02, 160 * life, 1 - life**2)
            yield n, transform, alpha

    first, opened = range(REVEAL + 8), range(REVEAL + 8, LENGTH)
    closed = [(n, *(waiting(n) if n <= REVEAL else opening(n))) for n in first]
    lights = [(n, *beam(n)) for n in opened]
    case_ = [(n, opening(n)[0], gone(n)) for n in opened]
    layers = [
        Layer("dialogs.chestOpen.chestOpenGlow", lights),
        Layer(f"{BOXES}{name}Closed", closed),
        Layer(f"{BOXES}{name}Opened", case_),
        *(Layer("dialogs.chestOpen.particleStar", list(spark(i))) for i in range(14)),
    ]
    return Animation(f"{BOXES}{name}RewardA", FPS, LENGTH, layers, {"glow1": 9, "tapOpen": 19, "pause": 82, **labels})


ANIMATIONS = [
    reward_box("Purple", True, {"award": REVEAL + 12, "coins": REVEAL + 24, "button": REVEAL + 56}),
    reward_box("Gold", False, {"coins": REVEAL + 16, "continue": LENGTH - 2}),
]
