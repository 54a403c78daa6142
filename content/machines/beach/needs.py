"""What the game of the detectors asks for."""

from machines.needs import Needs

BONUS = Needs(
    pictures=(
        *"DialogBg StartBoxes GameItem EndCloseButton EndButton".split(),
        *(f"GamePrize{kind}" for kind in range(5)),
    ),
    labels={"Crab": ("idle", "idleEnd", "cheer", "cheerEnd", "sigh", "sighEnd"), "Surf": (), "CoinShower": ()},
    sounds="GameDetector1 GameDig GameReveal GameLoop EndScreen".split(),
)
