"""The wishes: a harp that never rests, a reel's ticks, and a pot that fills."""

from functools import partial

from machines.leprechaun.music import AIR, BAND, BASS, CELESTA, HARP, STRINGS, WHISTLE
from machines.parts.arranger import arrange
from sounds.studio import GLASS, METAL, WOOD, effect, mix, room, struck

WONDER = partial(
    arrange,
    132,
    3,
    "G G C G C G D7 D7 G G C G C G D7 G ",
    [(BASS, -4, "r:1 f f"), (HARP, -5, "x:.25 y z y x y z y x y z y", -0.3), (STRINGS, -15, "c:3", 0.3)],
    [(CELESTA, 0, 0, AIR), (WHISTLE, -7, 8, " ".join(AIR.split()[len(AIR.split()) // 2 :]))],
    level=-17,  # the program plays it at half its volume
)


def tick():
    return effect(mix((0, 1, struck(WOOD, 620, 0.03)), (0, 0.3, struck(METAL, 1500, 0.03))), -26)


def shower():
    """Coins on coins."""
    falling = [(0.05 * step + 0.013 * (step * 7 % 5), 0.6 - 0.02 * step, struck(METAL, 1100 + 170 * (step * 5 % 7), 0.14)) for step in range(18)]
    chord = [(0.02 * step, 0.5, struck(GLASS, pitch, 0.9)) for step, pitch in enumerate((784, 988, 1175, 1568))]
    return effect(room(mix((0, 0.9, struck(WOOD, 98, 0.2, bend=0.5)), *falling, *chord), 0.25), -20)


SOUNDS = {
    "GameLoop": WONDER,
    "BonusTick": tick,
    "ReelStopAndWin": shower,
    "EndScreen": partial(BAND.fanfare, "G5:.5 G5:.25 A5 B5:.5 D6 E6 F#6", "G5+D6"),
}
