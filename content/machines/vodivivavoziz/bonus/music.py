"""Hide and seek among the graves: a sneaking march, and what bones, strings and bolts have to say."""

from functools import partial

from machines.parts.arranger import arrange
from machines.vodivivavoziz.music import BAND, BASS, CLARINET, DRUMS, HARPSICHORD, XYLOPHONE
from sounds.studio import METAL, PIZZICATO, PURE, WOOD, air, effect, hertz, mix, room, struck

SNEAK = """G4:.5 - Bb4 - D5 C#5 D5:1   Eb5:.5 - D5 C5 Bb4 C5 D5:1   C5:.5 - Eb5 - G5 F5 Eb5:1   D5:.5 C5 A4 F#4 G4:2
           G5:.5 - D5 Eb5 D5 C#5 D5:1   Bb5:.5 - G5 A5 G5 F#5 G5:1   Eb5:.5 G5 C6 Bb5 A5 G5 F#5 A5   G5:1 D5 G5:2 """
LOOP = partial(
    arrange,
    126,
    4,
    "Gm Cm Cm D7 Gm Gm Cm D7 " * 2,
    [
        (BASS, -3, "r:1 - f:.5 r -:1"),
        (HARPSICHORD, -9, "-:1 c:.4 -:1.6 c:.4 -:.6", -0.3),
        (DRUMS, -14, "76:.5 - 77 76 - 77 76:.25 76 77:.5"),
    ],
    [(PIZZICATO, 0, 0, SNEAK), (XYLOPHONE, -3, 8, SNEAK), (CLARINET, -4, 8, SNEAK)],
    level=-23,
)


def bones(*knocks, level=-21, more=()):
    return effect(room(mix(*((at, loud, struck(WOOD, pitch, 0.09)) for at, loud, pitch in knocks), *more), 0.2), level)


def appearing(low):
    """Up, with a rattle."""
    rise = [(0.045 * step, 0.9, low * 1.16**step) for step in range(6)]
    return bones(*rise, more=[(0, 0.25, air(0.3, ((0, 500, 0), (0.6, 1800, 1), (1, 2400, 0)), 0.7))])


def hiding(high):
    return bones(*((0.045 * step, 0.8 - 0.06 * step, high * 0.86**step) for step in range(6)), level=-23)


def hit():
    """He falls apart."""
    fall = [(0.03 + 0.05 * step + 0.004 * step * step, 1 - 0.07 * step, 460 + 97 * (step * 5 % 7)) for step in range(12)]
    return bones(*fall, level=-18, more=[(0, 1, struck(WOOD, 130, 0.2, bend=0.5)), (0, 0.4, struck(METAL, 700, 0.1))])


def laughter(voices, length=7):
    """Hollow, and not meant badly."""
    laughs = []
    for voice in range(voices):
        base = hertz("G4") * (1, 0.75, 1.26, 0.9)[voice]
        for step in range(length):
            at = 0.07 * voice + 0.13 * step
            laughs.append((at, 0.6, struck(PURE, base * 0.965**step, 0.11, bend=0.5)))
            laughs.append((at, 0.4, struck(WOOD, 600 + 60 * voice, 0.05)))
    return effect(room(mix(*laughs), 0.4), -19)


def shot():
    string = (0, 1, struck(WOOD, 190, 0.16, bend=0.7)), (0, 0.4, struck(METAL, 320, 0.12))
    return effect(mix(*string, (0.02, 0.8, air(0.25, ((0, 1400, 0), (0.15, 4200, 1), (1, 2200, 0)), 0.5))), -15)


def loaded():
    clicks = ((0, 0.5, 420), (0.12, 0.5, 470), (0.24, 0.6, 530), (0.42, 1, 300))
    return effect(mix(*((at, loud, struck(METAL, pitch, 0.07)) for at, loud, pitch in clicks), (0.42, 0.8, struck(WOOD, 210, 0.1))), -16)


SOUNDS = {
    "GameLoop": LOOP,
    "GameArrowLoad": loaded,
    "GameArrowShoot": shot,
    "GameSkeletonShow1": partial(appearing, 340),
    "GameSkeletonShow3": partial(appearing, 430),
    "GameSkeletonHide1": partial(hiding, 760),
    "GameSkeletonHide2": partial(hiding, 940),
    "GameSkeletonHit": hit,
    "GameSkeletonMiss": partial(laughter, 1, 5),
    "GameSkeletonsLaugh": partial(laughter, 4, 9),
    "GameWin": partial(BAND.fanfare, "C5:.25 Eb5 G5 C6 D6:.5 B5", "E5+C6"),
    "GameLose": partial(BAND.run, "C6:.25 B5 Bb5 A5 Ab5 G5:1", -18),
    "EndScreen": partial(BAND.fanfare, "C5:.75 G5:.25 Ab5:.5 G5 F5 B5", "E5+C6"),
}
