"""The knives: how they spin and fly, and what a balloon says to them."""

from functools import partial

from machines.parts.murmur import SECONDS, followed, strewn
from machines.sunkentreasure.music import BAND
from sounds.studio import GLASS, METAL, PURE, WOOD, air, effect, mix, room, struck

SPIN_SECONDS = 3.4  # that the program turns the knife


def bubbles(chance):
    size, pan = chance.uniform(350, 900), chance.uniform(-0.7, 0.7)
    return mix(*((0.06 * step, 1 - 0.1 * step, struck(PURE, size * 1.12**step, 0.07, pan, -0.5)) for step in range(7)))


def deep():
    """Bubbles rise, and the sea rocks the wreck."""
    swell = air(SECONDS, ((0, 260, 0.3), (0.25, 520, 1), (0.5, 280, 0.3), (0.75, 560, 1), (1, 300, 0.3)), 0.6, pan=(-0.4, 0.4))
    return room(mix((0, 0.5, strewn(16, bubbles)), (0, 0.6, swell)), 0.5)


def spin():
    """It ticks past the studs of the wheel, ever slower."""
    ticks, at, step = [], 0.0, 0.045
    while at < SPIN_SECONDS:
        ticks.append((at, 0.5 + 0.5 * min(1, step * 4), struck(METAL, 1900 - 500 * at / SPIN_SECONDS, 0.05)))
        ticks.append((at, 0.4, struck(WOOD, 700, 0.03)))
        at, step = at + step, step * (1.0 if at < 1.1 else 1.085)
    whirl = air(1.6, ((0, 500, 0), (0.15, 1900, 1), (0.7, 1300, 0.7), (1, 500, 0)), 0.5, pan=(-0.4, 0.4))
    return followed(room(mix(*ticks, (0, 0.25, whirl)), 0.15), deep(), -21)


def throw():
    return followed(air(0.16, ((0, 1400, 0), (0.5, 4200, 1), (1, 2600, 0)), 0.6, pan=(0.3, 0)), deep(), -24, below=6)


def pop(pitch):
    """The program plays it threefold."""
    bang = (0, 1, air(0.06, ((0, 3200, 1), (0.2, 5200, 0.8), (1, 1400, 0)), 1.4)), (0, 0.9, struck(PURE, pitch, 0.08, bend=0.6))
    bubbles = ((0.05 + 0.04 * step, 0.25 - 0.04 * step, struck(GLASS, 700 * 1.2**step, 0.06, bend=-0.5)) for step in range(4))
    return effect(mix(*bang, *bubbles), -29)


def hit():
    """Steel in an old plank; it sings for a while."""
    sing = ((0.03 * step, 0.35 - 0.04 * step, struck(METAL, 620 + 14 * (step % 2), 0.12)) for step in range(7))
    return effect(room(mix((0, 1, struck(WOOD, 170, 0.16, bend=0.4)), (0, 0.5, struck(WOOD, 640, 0.05)), *sing), 0.12), -20)


SOUNDS = {
    "StartSpin": spin,
    "GameClick": throw,
    "GamePop1": partial(pop, 300),
    "GamePop2": partial(pop, 390),
    "GameKnifeHit": hit,
    "EndScreen": partial(BAND.fanfare, "G5:.5 A5:.25 B5 D6:.5 B5 A5 G5", "E5+C6"),
}
