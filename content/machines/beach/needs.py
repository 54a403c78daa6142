"""What the game of the detectors asks for."""

from machines.needs import Needs

HEAPS = 12

BONUS = Needs(
    pictures=(
        *"DialogBg StartBoxes GameItem GameHole GameHoleEdge GameHeading GameMeter DetectorBeep EndCloseButton EndButton".split(),
        *(f"GamePrize{kind}" for kind in range(5)),
        *(f"Detector{kind}" for kind in range(3)),
    ),
    labels={
        "Crab": ("idle", "idleEnd", "cheer", "cheerEnd", "sigh", "sighEnd"),
        **{f"GameItem{number}": ("waitEnd", "fall") for number in range(HEAPS)},
        "Surf": (),
        "CoinShower": (),
    },
    sounds="GameDetector1 GameDig GameReveal GameLoop EndScreen".split(),
)
