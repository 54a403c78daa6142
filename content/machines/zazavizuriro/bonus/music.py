"""The card game: a showdown in the wind, and its guns."""

from functools import partial

from machines.parts.arranger import arrange
from machines.zazavizuriro.music import BAND, BASS, DRUMS, GUITAR, WHISTLE, call
from sounds.studio import METAL, PURE, WOOD, air, effect, mix, room, struck

TRUMPET = 56
DUEL = """A4:1.5 C5:.5 E5:2   D5:.5 C5 D5:1 B4:2   A4:1 C5:.5 F5 A5:2   G#5:1 F5:.5 E5:2.5"""
SHOWDOWN = partial(
    arrange,
    126,
    4,
    "Am G F E " * 3,
    [(BASS, -3, "r:1.5 r:.5 f:1 r"), (GUITAR, -5, "c:.5 c:.25 c " * 4, -0.3), (DRUMS, -12, "36:.5 38:.25 38 38:.5 54 " * 2)],
    [(WHISTLE, -1, 0, DUEL), (TRUMPET, -1, 8, DUEL)],
    level=-24,
)


def click(pitch):
    return mix((0, 1, struck(METAL, pitch, 0.04)), (0, 0.7, struck(WOOD, pitch / 3, 0.04)))


def gunshot(number):
    """The canyon answers; every other bullet whines away."""
    crack = air(0.12, ((0, 3200 + 300 * number, 1), (1, 1200, 0)), 2, number)
    boom = air(0.5, ((0, 500, 1), (0.25, 200, 0.35), (1, 90, 0)), 1.3, number)
    bang = mix((0, 1, crack), (0, 0.9, boom), (0, 0.8, struck(PURE, 62 + 4 * number, 0.25, bend=2)))
    whine = air(0.5, ((0, 4200, 0), (0.1, 3800, 1), (1, 1300 + 100 * number, 0)), 0.04, number, (0, 0.7))
    return effect(room(mix((0, 1, bang), (0.24, 0.14, bang), (0.07, 0.12 * (number % 2), whine)), 0.35, 90), -17, fade=0.2)


def ratchet():
    """It slows down as the gun does."""
    return effect(mix(*((1.7 * (1 - (1 - n / 30) ** 0.5), 1 - n / 60, click(2300 - 20 * n)) for n in range(30))), -22)


def draw_guns():
    leather = air(0.25, ((0, 700, 0), (0.5, 1800, 1), (1, 3000, 0)), 0.8)
    cocks = [(at, 1, click(pitch)) for at, pitch in ((0.3, 1700), (0.37, 2400), (0.5, 1600), (0.57, 2300))]
    return effect(room(mix((0, 0.4, leather), *cocks), 0.2), -20)


def flutter(flaps):
    flap = lambda n: air(0.5 / flaps + 0.05, ((0, 1400, 0), (0.4, 2400 + 160 * n, 1), (1, 1800, 0)), 0.7, n)
    return effect(mix(*((0.7 * n / flaps, 1 - 0.5 * n / flaps, flap(n)) for n in range(flaps))), -27)


def card_land():
    return effect(mix((0, 1, air(0.05, ((0, 2600, 1), (1, 1500, 0)), 1.2)), (0, 0.6, struck(WOOD, 240, 0.07))), -25)


SOUNDS = {
    "StartScreen": partial(call, TRUMPET, "G4:.5 C5 Eb5:1 G5:1.5 F5:.5 G5:3"),
    "SpinStart": ratchet,
    "SpinStop": partial(BAND.landing, "C5+G5+C6"),
    "Ambient": SHOWDOWN,
    "DrawGuns": draw_guns,
    **{f"GunShot{number}": partial(gunshot, number) for number in range(1, 6)},
    **{f"CardSpin{speed}": partial(flutter, flaps) for speed, flaps in (("Slow", 2), ("Medium", 4), ("Fast", 8))},
    "CardLand": card_land,
    "EndScreen": partial(BAND.fanfare, "E5:.5 G5:.25 A5 G5:.5 E5 D5 G5", "E5+C6"),
}
