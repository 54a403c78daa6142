"""What the game of the merchants asks for."""

from machines.needs import Needs

FIGURES = "Genie", *(f"Merchant{number}" for number in range(5))
BONUS = Needs(
    pictures=(
        *"StartBg StartBag StartSkull StartButton GameFrame GameSack GameSkull GameLives GameTotal GameLifeTick".split(),
        *"EndTitle EndCloseButton EndCoinIcon EndButton".split(),
        *(f"{kind}{number}" for kind in ("GameBg", "GamePrize") for number in range(5)),
    ),
    labels={**{each: ("idle", "idleEnd", "cheer", "cheerEnd", "sigh", "sighEnd") for each in FIGURES}, "Night": (), "CoinShower": ()},
    sounds="GameWin GameLose EndScreen".split(),
)
