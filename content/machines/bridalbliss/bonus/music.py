"""The presents: strings that wait, paper that tears, and a wheel of cake."""

from functools import partial

from machines.bridalbliss.music import BAND, BASS, CELESTA, FLUTE, HARP, STRINGS, VIOLIN, VOWS
from machines.parts.arranger import arrange
from sounds.studio import GLASS, METAL, WOOD, air, effect, mix, room, struck

WAITING = partial(
    arrange,
    104,
    4,
    "Ab Db Ab Eb7 Ab Db Eb7 Ab " * 2,
    [(BASS, -5, "r:2 f"), (HARP, -5, "x:.5 z y z x z y z", -0.3), (STRINGS, -14, "c:4", 0.3)],
    [(CELESTA, 0, 0, VOWS), (VIOLIN, -3, 8, VOWS), (FLUTE, -7, 8, VOWS)],
    level=-21,
)


def tearing():
    rip = [(0.045 * step, 0.8, air(0.06, ((0, 2600 + 300 * (step % 3), 0.6), (0.3, 5200, 1), (1, 3000, 0)), 0.8, seed=step)) for step in range(7)]
    return effect(room(mix(*rip, (0.3, 0.4, struck(GLASS, 1661, 0.3))), 0.15), -21)


def ringing(*notes, level=-20):
    return effect(room(mix(*((0.08 * step, 0.7, struck(GLASS, pitch, 0.7)) for step, pitch in enumerate(notes))), 0.25), level)


def tick(number):
    return effect(mix((0, 1, struck(WOOD, 520 + 40 * number, 0.03)), (0, 0.3, struck(METAL, 1300 + 90 * number, 0.03))), -25)


def cut():
    """A knife through icing."""
    return effect(room(mix((0, 0.6, air(0.5, ((0, 1500, 0), (0.4, 4200, 1), (1, 2200, 0)), 0.5)), (0.42, 1, struck(METAL, 1240, 0.5)), (0.44, 0.5, struck(GLASS, 830, 0.4))), 0.2), -20)


SOUNDS = {
    "BB_Atmosphere": WAITING,
    "BB_TotalWin": partial(ringing, 831, 1047, 1245, 1661),
    "BB_GiftPick": tearing,
    "BB_GiftCake": partial(ringing, 1661, 1245, 1661, 2093),
    "BB_GiftMultiplier": partial(ringing, 831, 1245, 1661, 2489, 3322),
    "BB_GiftCollect": partial(ringing, 1661, 1245, 1047, 831),
    "BB_CakePick": partial(ringing, 1245, 1661, 2093),
    "BB_CakeSlice": cut,
    "BB_BonusGameEnd": partial(BAND.fanfare, "G5:.5 G5:.25 G5 C6:1 G5:.5 E6", "E6+G6"),
    **{f"BB_CakeSpin{number}": partial(tick, number) for number in range(1, 9)},
}
