"""Reels, wheels, and the suspense before they stop."""

from sounds.studio import CHOIR, GLASS, HARP, METAL, STRINGS, TIMPANI, WOOD
from sounds.studio import Part, air, effect, loop, mix, note, perform, room, struck


def reel_stop():
    thud = struck(WOOD, 105, 0.2, bend=0.5)
    latch = mix((0, 1, struck(WOOD, 620, 0.06)), (0.018, 0.5, struck(METAL, 1500, 0.05)))
    return effect(mix((0, 1, thud), (0, 0.5, latch), (0, 0.5, air(0.05, ((0, 900, 1), (1, 300, 0))))), -19)


def reel_whir():
    """Symbols that run past the pawl, over the rush of the drums. It lies above most of the music, and well under it
    in loudness, since it is heard at twice its volume in every spin."""
    pawl = [(i / 20, 0.2 + 0.06 * (i % 3), struck(WOOD, 700 + 130 * (i * 7 % 10), 0.04)) for i in range(20)]
    rush = air(1.5, ((0, 2200, 0), (1 / 3, 2200, 1), (2 / 3, 2200, 1), (1, 2200, 0)), 1.1)
    return loop(mix(*pawl, (0, 0.5, rush)), 1, -34)


def wheel_stop():
    ticks = [(0.09 * i + 0.014 * i * i, 0.7, struck(WOOD, 700 - 20 * i, 0.07)) for i in range(5)]
    return effect(
        room(mix(*ticks, (0.78, 1, struck(WOOD, 120, 0.3, bend=0.4)), (0.78, 0.4, note(GLASS, "C6", 0.7))), 0.25)
    )


def tick(number):
    """No two of them quite alike. They are loud, as are the gears, since the game plays them at a third of their
    volume."""
    return effect(
        mix((0, 1, struck(WOOD, 760 + 23 * (number * 7 % 10), 0.06)), (0.002, 0.3, struck(METAL, 2100, 0.03))), -17
    )


def gear(number):
    teeth = [(0.022 * i, 0.8, struck(METAL, 640 + 35 * number + 60 * (i % 2), 0.05)) for i in range(4)]
    return effect(mix(*teeth, (0.02, 0.8, struck(WOOD, 210 + 12 * number, 0.12))), -17)


def flip():
    return effect(
        mix((0, 0.8, air(0.2, ((0, 600, 0), (0.5, 2400, 1), (1, 900, 0)))), (0.17, 0.6, struck(WOOD, 520, 0.08))), -20
    )


def wheel_grows():
    rush = air(0.8, ((0, 200, 0), (0.8, 1800, 1), (1, 2400, 0)), 0.6)
    rise = perform([Part(HARP).play("F3:.125 A3 C4 F4 A4 C5 F5 A5 C6:1")], 100)
    return effect(room(mix((0, 0.2, rush), (0.1, 1, rise)), 0.3))


def suspense(level, length=6):
    """A tremolo that climbs until something happens."""
    steps = ("F4+A4+C5", "G4+Bb4+D5", "A4+C5+E5", "Bb4+D5+F5", "C5+E5+G5", "D5+F5+A5")
    strings, drum = Part(STRINGS), Part(TIMPANI, -6)
    for beat in range(length):
        force = 0.4 + 0.5 * beat / length
        strings.play(f"{steps[beat]}:.125 " + f"{steps[beat]} " * 7, beat, force)
        drum.play("F2:.125" + " F2" * 7, beat, force)
    return effect(room(perform([strings, drum], 100), 0.3), level, fade=0.4)


def suspense_ends():
    chord = perform([Part(STRINGS).play("F4+A4+C5+F5:1", 0, 0.9), Part(TIMPANI, -4).play("F2:1", 0, 0.9)], 120)
    return effect(room(mix((0, 1, chord), (0, 0.2, note(GLASS, "F6", 1))), 0.35), fade=0.3)


def flash():
    burst = air(0.5, ((0, 6000, 1), (1, 900, 0)), 0.8, pan=(-0.3, 0.3))
    voices = perform([Part(CHOIR).play("F4+C5+F5:1.5", 0, 0.8)], 120)
    return effect(room(mix((0, 0.3, burst), (0, 1, voices)), 0.35), fade=0.3)


ALL = {
    "ReelStopS": reel_stop,
    "NoMusicReelLoopS": reel_whir,
    "WheelGrowS": wheel_grows,
    "WheelStopS": wheel_stop,
    "PrizeReelRotateS": flip,
    **{f"WheelSpinTick{i}S": lambda i=i: tick(i) for i in range(1, 11)},
    **{f"PrizeReelSpinTick{i}S": lambda i=i: tick(i + 3) for i in range(1, 11)},
    **{f"PrizeReelSpinGears{i}S": lambda i=i: gear(i) for i in range(1, 8)},
    "BonusAnticipationProlongedS": lambda: suspense(-18),
    "StackedAnticipationProlongedS": lambda: suspense(-19, 5),
    "StackedAnticipationEndS": suspense_ends,
    "StackedSymbolFinalFlashS": flash,
}
