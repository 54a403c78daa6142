"""Jingles: what is won, reached and opened."""

from sounds.studio import (
    BRASS,
    BRUSHES,
    CELESTA,
    CHOIR,
    GLASS,
    GLOCKENSPIEL,
    HARP,
    METAL,
    ORCHESTRA,
    PIZZICATO,
    PURE,
    STRINGS,
)
from sounds.studio import TIMPANI, VIBRAPHONE, WOOD
from sounds.studio import Part, air, effect, hertz, loop, mix, note, perform, room, struck


def bonus_win():
    """The bell on top of the machine, and a chord that stands up under it. The game halves its volume."""
    strokes = [(i / 15, 1 - i / 40, struck(METAL, hertz("C6") * (1 + 0.003 * (i % 2)), 0.5)) for i in range(22)]
    chord = perform(
        [
            Part(BRASS).play("F4+A4+C5:.5 F4+A4+C5:.5 A4+C5+F5:2.5", 0, 0.8),
            Part(STRINGS, -5).play("-:1 F4+C5+F5+A5:3", 0, 0.7),
            Part(TIMPANI, -5).play("F2:.5 F2 F2:2", 0, 0.7),
        ],
        140,
    )
    return effect(room(mix((0, 0.12, mix(*strokes)), (0.05, 1, chord)), 0.35), -13, fade=0.3)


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
    """Soft, since the game plays it five times as loud."""
    rush = air(0.9, ((0, 300, 0), (0.85, 5000, 1), (1, 6000, 0)), 0.5, pan=(-0.5, 0.5))
    harp = perform([Part(HARP).play("F4:.125 G4 A4 C5 D5 F5 G5 A5 C6 D6 F6 A6:1")], 110)
    return effect(room(mix((0, 0.15, rush), (0.05, 1, harp)), 0.3), -30)


def sparkle(score, tempo=150, below=None, level=-18, glint=False):
    """A run of harp and celesta; `below` is a chord that carries its end. The hostess may speak with it: a
    `glint` at its beginning lies above her voice."""
    parts = [Part(HARP).play(score), Part(CELESTA, -5, 0.3).play(score, 0, 0.6, up=12)]
    if below:
        beats = sum(1 for _ in score.split()) / 4
        parts.append(Part(STRINGS, -8).play(f"{below}:2", beats, 0.7))
    sound = perform(parts, tempo)
    if glint:
        strikes = enumerate((("F8", 0.3), ("C9", -0.3), ("F9", 0.3)))
        sound = mix((0, 1, sound), *((0.035 * i, 0.25, note(PURE, name, 0.35, pan)) for i, (name, pan) in strikes))
    return effect(room(sound, 0.35), level, fade=0.3)


def cheer(seconds):
    """A salon that applauds, with a chord for its delight."""
    hands = Part(126).play(f"C4:{2 * seconds}", 0, 0.9)
    voices = Part(CHOIR, -5).play(f"-:.5 A4+C5+F5:{2 * seconds - 1}", 0, 0.8)
    return effect(room(perform([hands, voices], 120), 0.25), -19, fade=0.5)


def fireworks():
    """Rockets and their stars, far enough away to talk."""
    shots = []
    for i, (at, pan) in enumerate(((0, -0.5), (0.9, 0.4), (1.5, -0.1), (2.4, 0.6), (3.1, -0.6))):
        shots.append((at, 0.25, air(0.5, ((0, 900, 0), (0.8, 2600, 1), (1, 3000, 0)), 0.2, i, (pan, pan))))
        shots.append((at + 0.5, 1, air(0.7, ((0, 500, 0.2), (0.02, 400, 1), (1, 120, 0)), 1, i + 9, (pan, pan))))
        shots.append((at + 0.7, 0.25, air(0.9, ((0, 7000, 1), (1, 4000, 0)), 0.5, i + 20, (pan, pan))))
    return loop(room(mix(*shots), 0.5, 90), 4, -24)


def excited(number):
    """Fewer cards, faster hearts."""
    tempo = 96 + 14 * number
    plucked, bass, brushes = Part(PIZZICATO), Part(TIMPANI, -5), Part(BRUSHES, -9)
    chords = ("F4 A4 C5 A4", "G4 Bb4 D5 Bb4", "A4 C5 E5 C5", "G4 Bb4 C5 E5")
    for bar, chord in enumerate(chords):
        plucked.play(f"{' '.join(f'{n}:.5' for n in chord.split() * 2)}", 4 * bar, 0.6, up=number - 1)
        bass.play("F2:1.5 F2:.5 C3:2", 4 * bar, 0.6, up=number - 1)
        brushes.play("38:.5 38 40 38 38 38 40 38", 4 * bar, 0.5)
    return loop(room(perform([plucked, bass, brushes], tempo), 0.25), 16 * 60 / tempo, -22)


def feast(tempo, melody):
    """The music of great moments, eight bars long."""
    lead, low = Part(VIBRAPHONE, 0, 0.2), Part(BRASS, -5)
    strings, drum = Part(STRINGS, -5, -0.2), Part(TIMPANI, -8)
    lead.play(melody, 0, 0.8)
    for bar, (root, chord) in enumerate(
        (("F2", "A3+C4+F4"), ("Bb2", "Bb3+D4+F4"), ("C3", "Bb3+E4+G4"), ("F2", "A3+C4+F4")) * 2
    ):
        low.play(f"{chord}:.5 - {chord}:1 {chord}:2", 4 * bar, 0.6)
        strings.play(f"{chord}:4", 4 * bar, 0.6, up=12)
        drum.play(f"{root}:2 {root}:1 {root}:.5 {root}", 4 * bar, 0.6)
    return room(perform([lead, low, strings, drum], tempo), 0.35)


def box_lands():
    """It falls for half a second. Then its hinges ring, and the lid flies open."""
    fall = air(0.5, ((0, 3800, 0.3), (0.85, 1500, 1), (1, 900, 0)), 0.5, pan=(-0.3, 0.1))
    hinges = mix((0, 1, struck(WOOD, 780, 0.12)), (0, 0.8, struck(METAL, 2300, 0.12)))
    floor = mix((0, 1, struck(WOOD, 120, 0.3, bend=0.5)), (0, 1, hinges))
    lid = mix(*((0.04 * i, 1, note(GLASS, name, 0.7)) for i, name in enumerate(("F7", "C8", "F8"))))
    return effect(room(mix((0, 0.5, fall), (0.48, 1, floor), (0.7, 0.2, lid)), 0.3), -17)


CHEST = """F5:.5 A5 C6 A5 F6:2   D6:.5 Bb5 F5 Bb5 D6:2   C6:.5 Bb5 G5 E5 G5:1 Bb5   A5:3 C6:1
           F6:.5 C6 A5 C6 F6:1 A6   G6:.5 F6 D6 Bb5 D6:2   E6:.5 D6 C6 Bb5 G5:1 C6   F5:3 -:1"""
QUEST = """C6:1 F5:.5 A5 C6:1 F6   D6:1.5 C6:.5 Bb5:2   E6:1 C6:.5 D6 E6:1 G6   F6:3 -:1
           A6:1 F6:.5 G6 A6:1 C6   Bb5:1.5 D6:.5 F6:2   G6:1 E6:.5 D6 C6:1 E6   F6:3 -:1"""

ALL = {
    "BonusWinS": bonus_win,
    "WinSymbolPrizeS": symbol_prize,
    "LevelUpS": level_up,
    "LevelUpDingS": ding,
    "RiseS": rise,
    "AchievementSignalS": lambda: sparkle("C5:.25 F5 A5 C6 F6:2", below="A4+C5+F5"),
    "ArpeggioS": lambda: sparkle("F4:.25 A4 C5 F5 A5 C6 F6 A6:2"),
    "CometWoosh": lambda: effect(
        room(air(1.1, ((0, 3500, 0), (0.4, 2500, 1), (1, 300, 0)), 0.5, pan=(-0.8, 0.8)), 0.4)
    ),
    "CoinFountainCheerS": lambda: cheer(3),
    "Cheer2ShortS": lambda: cheer(1.5),
    "FireworksLoopS": fireworks,
    "TrophyArriveS": lambda: effect(
        room(mix((0, 1, note(METAL, "F5", 0.6)), (0.04, 0.6, note(GLASS, "C7", 0.8))), 0.3)
    ),
    "CollectionEmitS": lambda: sparkle("F5:.125 A5 C6 D6 F6:1", 110),
    # The daily reward's table, line by line.
    "ResultS": lambda: sparkle("F4+A4+C5:.25 F5+A5:1.5"),
    "Field1S": lambda: effect(room(note(GLASS, "C6", 0.4), 0.2)),
    "Field2S": lambda: effect(room(mix((0, 1, note(GLASS, "F6", 0.5)), (0.03, 0.4, note(GLASS, "A6", 0.5))), 0.2)),
    "TotalFieldS": lambda: sparkle("C5+F5:.25 F5+A5 A5+C6 C6+F6:2", below="F4+A4+C5"),
    # Boxes.
    "ChestOpenS": lambda: loop(feast(116, CHEST), 32 * 60 / 116, -21),
    "BoxAwardedS": lambda: sparkle("F4:.25 C5 F5 A5:1.5", below="F4+A4+C5", glint=True),
    "BoxFlyToTrayS": lambda: effect(air(0.5, ((0, 700, 0), (0.5, 3000, 1), (1, 1200, 0)), 0.5, pan=(-0.3, 0.6)), -21),
    "BoxLandOpenS": box_lands,
    "BoxOpenEarlyS": lambda: sparkle("A4:.25 C5 F5 A5 C6:1.5", 170, glint=True),
    "BoxDispensePrizeS": lambda: effect(
        room(mix((0, 0.7, struck(WOOD, 330, 0.1)), (0.04, 1, note(GLASS, "C6", 0.6))), 0.25)
    ),
    "StartBakeS": lambda: effect(
        mix((0, 1, struck(WOOD, 180, 0.2)), (0.1, 0.5, air(0.6, ((0, 500, 0), (0.3, 900, 1), (1, 400, 0)))))
    ),
    "RevealCommonS": lambda: sparkle("F5:.25 A5:1", glint=True),
    "RevealRareS": lambda: sparkle("F5:.25 A5 C6 F6:1.5", below="F4+A4+C5", glint=True),
    "RevealEpicS": lambda: sparkle("F4:.25 A4 C5 F5 A5 C6 F6 A6+C7:2", below="F4+A4+C5+F5", glint=True),
    # Stickers on a quest's card.
    "QuestCompletedMasterS": lambda: effect(feast(124, QUEST), -16, fade=1),
    "CardCompleteS": lambda: sparkle("C5:.25 F5 A5 C6 A5 C6 F6:2", below="A4+C5+F5"),
    "PrizePickUpS": lambda: effect(mix((0, 1, note(WOOD, "C5", 0.08)), (0.03, 0.6, note(GLASS, "C6", 0.2))), -21),
    "RemovePrizeS": lambda: effect(mix((0, 1, note(WOOD, "F5", 0.08)), (0.05, 0.8, note(WOOD, "C5", 0.1))), -21),
    "BackToInventoryS": lambda: effect(air(0.25, ((0, 2200, 0), (0.4, 1400, 1), (1, 500, 0)), 0.5), -22),
    "WrongPrizeS": lambda: effect(mix((0, 1, note(WOOD, "Bb3", 0.2)), (0, 1, note(WOOD, "A3", 0.2))), -20),
    "PlaceCommonS": lambda: effect(mix((0, 1, note(WOOD, "F4", 0.1)), (0.01, 0.5, note(GLASS, "F5", 0.4)))),
    "PlaceRareS": lambda: effect(
        room(
            mix(
                (0, 1, note(WOOD, "F4", 0.1)), (0.01, 0.6, note(GLASS, "A5", 0.6)), (0.07, 0.6, note(GLASS, "C6", 0.7))
            ),
            0.2,
        )
    ),
    "PlaceEpicS": lambda: sparkle("F5:.125 A5 C6 F6:1.5", 110, below="F4+A4+C5"),
    "PlaceAchievementS": lambda: sparkle("C5:.125 F5 A5 C6 F6 A6:1.5", 110, below="A4+C5+F5"),
    # Double or nothing.
    "EnterDoubleUpS": lambda: sparkle("F4:.25 G4 A4 Bb4 C5 D5 E5 F5:1.5", 170),
    **{f"Excite{i}S": lambda i=i: excited(i) for i in range(1, 5)},
    # Soft, since the game plays it three times as loud.
    "TurnCardS": lambda: effect(
        mix((0, 1, air(0.12, ((0, 2500, 0), (0.5, 4000, 1), (1, 1500, 0)))), (0.1, 0.7, struck(WOOD, 700, 0.05))), -27
    ),
    "LoseS": lambda: effect(
        room(
            perform([Part(PIZZICATO).play("C5:.5 A4 F4 D4:1"), Part(STRINGS, -8).play("-:1.5 D4+F4+Ab4:1.5")], 120), 0.3
        ),
        fade=0.3,
    ),
}
