"""What the tea party asks for."""

from machines.needs import Needs

ACTS = "idle", "idleEnd", "cheer", "cheerEnd", "sigh", "sighEnd"
BONUS = Needs(
    pictures=(
        *"PlateBig PlateSmall GameCover0 GameCover1".split(),
        *(f"GamePrize{treat}" for treat in range(4)),
        *"StartShade DialogBg ButtonBg EndCoinsMany EndCoinsFew".split(),
    ),
    labels={"Teapot": ACTS, "Sugar": ACTS, "Sparkles": (), "CoinShower": ()},
    sounds=tuple("Atmosphere BadPick GoodPick PlusPick2 RevealRemaining GameWin GameLose".split()),
)
