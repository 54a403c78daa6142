"""What the game of the records asks for."""

from machines.needs import Needs

BONUS = Needs(
    pictures=(
        *"StartBg GameBg GameBooth GameItem GameShade GameLives GameLifeStrike".split(),
        *(f"GameCover{cover}" for cover in range(5)),
        *"EndBg EndCloseButton EndCoinIcon EndButton".split(),
    ),
    labels={
        "Dj": ("idle", "idleEnd", "cheer", "cheerEnd", "sigh", "sighEnd"),
        "Lights": (),
        "Pulse": (),
        "CoinShower": (),
    },
    sounds=(*"GameBgLoop GameWin0 GameWin1 GameLose EndScreen".split(), *(f"GameLoop{loop}" for loop in range(9))),
)
