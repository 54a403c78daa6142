"""What the game of the five gems asks for."""

from machines.needs import Needs

BONUS = Needs(
    pictures=(
        *"StartBg StartHeader GameBg GameBadGlow EndBg EndCloseButton EndCoinIcon EndButton".split(),
        *(f"GamePrize{gem}" for gem in range(5)),
    ),
    frames={f"GameSpider{act}": 2 for act in ("Idle", "Win", "Reset", "Lose")},
    labels={"Dragon": ("idle", "idleEnd", "cheer", "cheerEnd", "sigh", "sighEnd"), "Air": (), "CoinShower": ()},
    sounds="GameLoop GameWin GameLose EndScreen".split(),
)
