"""Short sounds. Whatever has a pitch keeps to F major, the salon's key, so that it fits whatever music plays."""

import random

import numpy as np

from sounds.studio import (
    BRASS,
    CELESTA,
    CHOIR,
    GLASS,
    GLOCKENSPIEL,
    HARP,
    METAL,
    ORCHESTRA,
    PURE,
    STRINGS,
    TIMPANI,
    WOOD,
)
from sounds.studio import Part, air, effect, finished, hertz, looped, loudness, mix, perform, room, struck

LOOP = -24.0  # what goes on and on is softer than what happens once


def note(material, name, decay, pan=0.0):
    return struck(material, hertz(name), decay, pan)


# The interface: dry and short, wood and glass.


def button_click():
    return effect(
        mix(
            (0, 1, note(WOOD, "C6", 0.09)),
            (0, 0.3, note(GLASS, "C7", 0.12)),
            (0, 0.5, air(0.02, ((0, 5000, 1), (1, 2500, 0)))),
        ),
        -22,
    )


def cancel_click():
    return effect(mix((0, 1, note(WOOD, "A5", 0.1)), (0.055, 0.9, note(WOOD, "F5", 0.13))), -22)


def slide_open():
    rush = air(0.34, ((0, 400, 0), (0.6, 2200, 1), (1, 4500, 0)), 0.6, pan=(-0.4, 0.3))
    return effect(mix((0, 0.6, rush), (0.16, 0.22, note(GLASS, "C6", 0.4)), (0.23, 0.26, note(GLASS, "F6", 0.5))), -22)


def slide_close():
    rush = air(0.3, ((0, 3500, 0), (0.3, 2200, 1), (1, 350, 0)), 0.6, pan=(0.3, -0.4))
    return effect(mix((0, 0.6, rush), (0.14, 0.26, note(WOOD, "F5", 0.16))), -23)


def alert():
    chime = mix((0, 1, note(GLASS, "C6", 0.9, -0.2)), (0.13, 1, note(GLASS, "F6", 1.2, 0.2)))
    return effect(room(chime, 0.3))


def refused():
    knock = mix(*((at, 1, struck(WOOD, hertz(name), 0.22, bend=0.3)) for at, name in ((0, "C4"), (0.13, "A3"))))
    return effect(mix((0, 1, knock), (0, 0.3, air(0.25, ((0, 300, 1), (1, 150, 0))))))


def key_turned():
    """A key in a lock: three small wards, then the bolt."""
    wards = [(0.05 * i, 0.5, struck(METAL, 1900 + 250 * i, 0.05)) for i in range(3)]
    return effect(mix(*wards, (0.2, 1, struck(WOOD, 330, 0.14, bend=0.3)), (0.2, 0.5, struck(METAL, 1300, 0.2))))


def unlocked():
    chain = mix(*((0.04 * i, 0.5, struck(METAL, 1500 + 180 * (i % 4), 0.08)) for i in range(5)))
    harp = perform([Part(HARP).play("F4:.25 A4 C5 F5 A5 C6 F6:2"), Part(CELESTA, -6).play("-:1.5 F6+A6:2")], 150)
    return effect(room(mix((0, 0.2, chain), (0.15, 1, harp)), 0.4))


# Coins.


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
    return going_on(mix((0, 1, coins_poured(seconds, 30)), (0.8, 0.8, coins_poured(seconds, 20))), seconds)


def coin_count_up():
    """Eight ticks, up and down a chord."""
    names = "F6 A6 C7 A6 F6 C7 A6 C7".split()
    return going_on(mix(*((i / 16, 1, note(PURE, name, 0.1, 0.2 * (-1) ** i)) for i, name in enumerate(names))), 0.5)


def going_on(sound, seconds, level=LOOP):
    sound = looped(sound, seconds)
    return finished(sound, level - loudness(sound, None))


# The reels.


def reel_stop():
    thud = struck(WOOD, 105, 0.2, bend=0.5)
    latch = mix((0, 1, struck(WOOD, 620, 0.06)), (0.018, 0.5, struck(METAL, 1500, 0.05)))
    return effect(mix((0, 1, thud), (0, 0.5, latch), (0, 0.5, air(0.05, ((0, 900, 1), (1, 300, 0))))), -20)


def reel_whir():
    """Symbols that run past the pawl, over the rush of the drums."""
    pawl = [(i / 20, 0.5 + 0.2 * (i % 2), struck(WOOD, 480 + 40 * (i % 4), 0.05)) for i in range(20)]
    rush = air(1.5, ((0, 420, 0), (1 / 3, 420, 1), (2 / 3, 420, 1), (1, 420, 0)), 0.8)
    return going_on(mix(*pawl, (0, 0.4, rush)), 1, -27)


def wheel_stop():
    ticks = [(0.09 * i + 0.014 * i * i, 0.7, struck(WOOD, 700 - 20 * i, 0.07)) for i in range(5)]
    return effect(
        room(mix(*ticks, (0.78, 1, struck(WOOD, 120, 0.3, bend=0.4)), (0.78, 0.4, note(GLASS, "C6", 0.7))), 0.25)
    )


# Wins.


def bonus_win():
    """The bell on top of the machine, and a chord that stands up under it."""
    strokes = [(i / 15, 1 - i / 40, struck(METAL, hertz("C6") * (1 + 0.003 * (i % 2)), 0.5)) for i in range(22)]
    chord = perform(
        [
            Part(BRASS).play("F4+A4+C5:.5 F4+A4+C5:.5 A4+C5+F5:2.5", 0, 0.8),
            Part(STRINGS, -5).play("-:1 F4+C5+F5+A5:3", 0, 0.7),
            Part(TIMPANI, -5).play("F2:.5 F2 F2:2", 0, 0.7),
        ],
        140,
    )
    return effect(room(mix((0, 0.12, mix(*strokes)), (0.05, 1, chord)), 0.35), fade=0.3)


def symbol_prize():
    parts = [
        Part(HARP).play("C5:.25 F5 A5 C6 F6 A6:2"),
        Part(GLOCKENSPIEL, -8).play("-:1 F6:.5 C7:2"),
        Part(STRINGS, -9).play("-:1 A4+C5+F5:2"),
    ]
    return effect(room(perform(parts, 130), 0.4), fade=0.3)


def level_up():
    """A small fanfare: the queen enters."""
    parts = [
        Part(BRASS).play("C5:.33 C5 C5:.34 F5:1 C5:.5 F5 A5+F5+C5:3", 0, 0.85),
        Part(STRINGS, -4).play("-:1 F4+A4+C5:2 F4+A4+C5+F5:3", 0, 0.75),
        Part(CHOIR, -8).play("-:3 F4+A4+C5+F5:3", 0, 0.8),
        Part(TIMPANI, -3).play("C3:.33 C3 C3:.34 F2:2 F2:2", 0, 0.8),
        Part(HARP, -4, 0.4).play("F4:.125 A4 C5 D5 F5 A5 C6 D6 F6:2", 2, 0.8),
        Part(ORCHESTRA, -9).play("-:3 49:3", 0, 0.7),
    ]
    return effect(room(perform(parts, 140), 0.35), -17, fade=0.5)


def ding():
    return effect(room(mix((0, 1, note(GLASS, "F6", 1.4)), (0, 0.5, note(GLASS, "C7", 1))), 0.3))


def rise():
    rush = air(0.9, ((0, 300, 0), (0.85, 5000, 1), (1, 6000, 0)), 0.5, pan=(-0.5, 0.5))
    harp = perform([Part(HARP).play("F4:.125 G4 A4 C5 D5 F5 G5 A5 C6 D6 F6 A6:1")], 110)
    return effect(room(mix((0, 0.15, rush), (0.05, 1, harp)), 0.3))


ALL = {
    "LobbyButtonClick": button_click,
    "LobbyCancelClick": cancel_click,
    "LobbyMenuSlideOpen": slide_open,
    "LobbyMenuSlideClose": slide_close,
    "LobbyRequestsAlertS": alert,
    "LobbyMachineLockedS": refused,
    "LobbyLockDecrementS": key_turned,
    "LobbyMachineUnlockS": unlocked,
    **{f"CoinClink{i + 1}S": lambda i=i: effect(clink(i)) for i in range(6)},
    "GotCoinS": got_coin,
    "CoinStackS": coin_stack,
    "CoinsOneShotS": lambda: effect(room(coins_poured(), 0.2)),
    "CoinEmitS": coin_emit,
    "CoinCountUpS": coin_count_up,
    "ReelStopS": reel_stop,
    "NoMusicReelLoopS": reel_whir,
    "WheelStopS": wheel_stop,
    "BonusWinS": bonus_win,
    "WinSymbolPrizeS": symbol_prize,
    "LevelUpS": level_up,
    "LevelUpDingS": ding,
    "RiseS": rise,
}
