"""What the start and end cards of the bonus games share. The card places a picture by its middle, so none is trimmed."""

import math
import random

from builder.atlas import Animation, Layer
from machines.parts.stage import around, picture

FPS = 30
SHOWER_FRAMES, SHOWER_COINS = 75, 26


def whole(name, box, draw):
    return picture(name, box, draw, trim=False)


def button(name, half_width=84, kind="green"):
    """Blank: the program writes on it."""
    return whole(name, around(half_width + 8, 34), lambda art: art.button(-half_width, -23, 2 * half_width, 50, "", kind))


def close_button():
    return whole("EndCloseButton", around(28), lambda art: art.round(0, 0, 20, "ruby", "close"))


def verdicts():
    """The ribbons on which a game tells how it has ended."""
    for name, kind in ("VerdictWon", "green"), ("VerdictLost", "ruby"):
        yield whole(name, around(256, 66), lambda art: art.ribbon(0, -3, 400, 78, "", kind))


def coins():
    """The pictures of coin_shower()."""
    yield picture("ShowerCoin", around(16), lambda art: art.coin(0, 0, 13))
    yield picture("ShowerGlint", around(14), lambda art: art.twinkle(0, 0, 13))


def coin_shower():
    """Coins leap from below the card, turn over and fall; it plays once over an end card."""
    chance, layers = random.Random(7), []
    for number in range(SHOWER_COINS):
        side = (-1) ** number
        start, life = chance.randrange(26), chance.randrange(40, 48)
        x, reach, height = side * chance.uniform(60, 260), side * chance.uniform(-40, 150), chance.uniform(300, 430)
        spin, size = chance.uniform(2, 4), chance.uniform(0.8, 1.3)
        frames = []
        for age in range(life):
            way = age / life
            wide = math.cos(math.tau * spin * way)
            wide = size * (wide if abs(wide) > 0.12 else 0.12)
            place = x + reach * way, 240 - height * 4 * way * (1 - way)
            frames.append((start + age, (wide, 0, 0, size, *place), 1 if way < 0.85 else (1 - way) / 0.15))
        layers.append(Layer("ShowerCoin", frames))
    for number in range(12):
        start, x, y = 6 + 5 * number, chance.uniform(-300, 300), chance.uniform(-170, 150)
        sizes = [math.sin(math.pi * age / 14) for age in range(1, 14)]
        layers.append(Layer("ShowerGlint", [(start + age, (s, 0, 0, s, x, y), None) for age, s in enumerate(sizes)]))
    return Animation("CoinShower", FPS, SHOWER_FRAMES + 2, layers)
