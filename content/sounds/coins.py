"""Coins and gems."""

import random

import numpy as np

from sounds.studio import GLASS, METAL, PURE, WOOD, effect, loop, mix, note, room, struck


def clink(number, pan=0.0):
    """Two edges that meet; each number has a pitch of its own."""
    pitch = 2300 * 2 ** (number * 3 / 24)
    return mix((0, 1, struck(METAL, pitch, 0.3, pan)), (0.012, 0.6, struck(METAL, pitch * 1.19, 0.22, pan)))


def got_coin():
    return effect(mix((0, 0.8, note(PURE, "C6", 0.12)), (0.07, 1, note(PURE, "F6", 0.55)), (0.07, 0.3, clink(4))))


def coin_stack():
    """Faster and higher, until the stack is full."""
    starts = np.cumsum([0.11 * 0.9**i for i in range(14)])
    coins = [(at, 0.6 + 0.03 * i, clink(i * 0.7, 0.3 * (-1) ** i)) for i, at in enumerate(starts)]
    return effect(room(mix(*coins, (starts[-1] + 0.08, 0.9, note(GLASS, "F6", 0.8))), 0.25))


def coins_poured(seconds=0.9, count=16):
    chance = random.Random(5)
    at = sorted(seconds * chance.random() ** 1.3 for _ in range(count))
    return mix(*((t, chance.uniform(0.3, 1), clink(chance.uniform(0, 6), chance.uniform(-0.6, 0.6))) for t in at))


def coin_emit():
    seconds = 1.6
    return loop(mix((0, 1, coins_poured(seconds, 30)), (0.8, 0.8, coins_poured(seconds, 20))), seconds, -24)


def coin_count_up():
    """Eight ticks, up and down a chord. Their edge is heard above the tune of the win, which plays with them."""
    names, edged = "F6 A6 C7 A6 F6 C7 A6 C7".split(), (*PURE, (4, 1.4, 1))
    return loop(mix(*((i / 16, 1, note(edged, name, 0.1, 0.2 * (-1) ** i)) for i, name in enumerate(names))), 0.5, -17)


def off_the_wall(number):
    return effect(mix((0, 0.5, clink(number - 2)), (0, 1, struck(WOOD, 300 + 40 * number, 0.09))), -20)


def gem():
    return effect(room(mix((0, 1, note(GLASS, "C7", 0.7)), (0.05, 0.7, note(GLASS, "F7", 0.6))), 0.3))


ALL = {
    **{f"CoinClink{i + 1}S": lambda i=i: effect(clink(i)) for i in range(6)},
    **{f"CoinWallClink{i + 1}S": lambda i=i: off_the_wall(i) for i in range(4)},
    "GotCoinS": got_coin,
    "CoinStackS": coin_stack,
    "CoinsOneShotS": lambda: effect(room(coins_poured(), 0.2)),
    "CoinEmitS": coin_emit,
    "CoinCountUpS": coin_count_up,
    "GemSingleS": gem,
}
