"""The round stickers of achievements. On five kinds the program writes a number; the others show what was done."""

from builder.sheet import Picture
from gui.sticker_things import form
from gui.stickers import SHARP, SIDE, SMALL, UNITS
from kit import Art
from kit.palette import GOLD, INK, KINDS, mix

ATLAS = "gui"
AT_HAND = True

TEAL, ORANGE = ("#b8fff4", "#1fb8b0", "#0a6a78"), ("#fff0b0", "#ff9a2a", "#b8420f")
GREEN, RUBY, PURPLE, BLUE = (KINDS[kind][:3] for kind in ("green", "ruby", "purple", "blue"))

KINDS_OF = {  # colours, and the small sign on the upper edge
    "Spin": (GREEN, "spin"),
    "WinStreak": (GREEN, "star"),
    "WinCount": (GREEN, "trophy"),
    "LoseStreak": (RUBY, "cloud"),
    "Bet": (TEAL, "coin"),
    "WinCumulative": (ORANGE, None),
    "Win": (PURPLE, None),
    "WinBonus": (BLUE, None),
    "WinBig": (ORANGE, None),
    "WinDoubleUp": (PURPLE, None),
    "DoubleUpUse": (RUBY, None),
    "WinBetMultiple": (TEAL, None),
}


def medal(art, colours, mark):
    high, upper, lower = colours
    deep = mix(lower, INK, 0.5)
    art.circle(80, 82, 72, INK, opacity=".5", filter=art.blur(4))
    art.circle(80, 78, 72, art.lin(GOLD), stroke=INK, stroke_width="3")
    art.circle(80, 78, 62, art.lin(f"{upper} 0,{lower} .6,{deep} 1"), stroke=INK, stroke_width="2.5")
    art.glow(80, 74, 56, high, 0.6)
    art.path("M32 66A50 50 0 0 1 128 66Q80 44 32 66Z", "#fff", opacity=".28")
    if mark:
        art.circle(80, 22, 20, art.lin(GOLD), stroke=INK, stroke_width="2.5")
        art.circle(80, 22, 15.5, art.lin(f"{lower} 0,{deep} 1"))
        if mark == "spin":
            art.glyph("spin", 80, 22, 22)
        else:
            art.picture(mark, 80, 22, 27)


def won_coins(art):
    for x, coins in (-28, 3), (28, 4), (0, 6):
        art.stack(x, 30, 22, coins)


def one_win(art):
    art.icon("trophy", 0, 0, 90)


def bonus(art):
    art.icon("wrapped-gift", 0, 0, 84)
    art.twinkle(30, -30, 15)


def big(art):
    art.rays(0, 0, 58, 12, "#fff", 0.7)
    art.crown(0, 4, 88)


def double(art):
    art.coin(-14, -10, 25, -10)
    art.coin(16, 6, 25, 10)
    art.text(0, 34, "x2", 34, "title", "#fff 0,#ffe9a8 1")


def cards(art):
    for x, turn, suit in (-18, -16, "spade-suit"), (18, 14, "heart-suit"):
        with art.at(x, 0, 1, turn):
            form(art, "M-20 -34H20Q26 -34 26 -28V28Q26 34 20 34H-20Q-26 34 -26 28V-28Q-26 -34 -20 -34Z", "#fff 0,#f6e6ee 1", 2.5)
            art.icon(suit, 0, 0, 40, outline=0)


def five_bets(art):
    art.chips(0, 38, 34, 2)
    art.text(0, -6, "x5", 58, "title", "#fff 0,#ffe9a8 1", "#06404a")


SYMBOLS = {"coins": won_coins, "win": one_win, "bonus": bonus, "big": big, "double": double, "cards": cards, "x5": five_bets}


def signs():
    """What stands on, below and around an achievement while it is under way."""
    tick, label, fill, frame = Art(52, 48), Art(96, 30), Art(90, 14), Art(96, 20)
    tick.round(26, 23, 21, "green", "check")
    label.rr(1, 1, 94, 28, 10, INK)
    fill.rr(0, 0, 90, 14, 6, fill.lin("#d9ff8a 0,#7fdc3c .3,#23a236 .9,#7fdc3c 1"))
    frame.rr(2, 2, 92, 16, 8, stroke="#fff", stroke_width="4")
    yield "AchievementTick", tick, (26, 23)
    yield "LabelBg", label, (0, 0)
    yield "ProgressIndicator", fill, (45, 7)
    yield "ProgressIndicatorOutline", frame, (48, 10)
    shadow, glow = Art(136, 136), Art(168, 168)
    shadow.circle(68, 72, 50, INK, opacity=".7", filter=shadow.blur(6))
    for width, blur in (14, 7), (5, 2):
        glow.circle(84, 82, 49, stroke="#fff3a0", stroke_width=width, filter=glow.blur(blur))
    yield "OutlineDropshadow", shadow, (68, 68)
    yield "stickerGlow", glow, (84, 84)


def particles():
    ray, sparkle, colour = Art(72, 400), Art(100, 100), Art(100, 100)
    ray.path("M36 0L72 400H0Z", ray.lin("#fff3a0/.95 0,#ffb03a/.7 .5,#ff6f5a/0 1"), filter=ray.blur(2))
    sparkle.twinkle(50, 50, 17)  # many fly at once
    colour.glow(50, 50, 44, "#ff6fd0", 0.9)
    colour.twinkle(50, 50, 46, "#ffe28a")
    for name, art in ("BurstRay", ray), ("Sparkle", sparkle), ("SparkleColor", colour):
        yield Picture(f"particles.{name}", art, trim=False, density=1)


def both_sizes(name, draw):
    art = Art(SIDE, SIDE)
    draw(art)
    yield Picture(f"stickers.{name}", art, trim=False, width=UNITS, density=SHARP)
    yield Picture(f"stickers.small.{name}", art, trim=False, width=SMALL, density=0.67)


def pictures():
    for kind, (colours, mark) in KINDS_OF.items():
        yield from both_sizes(f"Achievement{kind}", lambda art: medal(art, colours, mark))
    for name, draw in SYMBOLS.items():

        def symbol(art):
            with art.at(80, 78):
                draw(art)

        yield from both_sizes(f"Symbol_{name}", symbol)
    for name, art, origin in signs():
        yield Picture(f"stickers.{name}", art, origin, trim=False)
    yield from particles()
