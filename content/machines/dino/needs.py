"""What the game of the eggs asks for."""

from machines.needs import Needs

BONUS = Needs(
    pictures=(
        *"DialogBg StartIcon GameBg GameEgg GameEggCracked GameEggGlow EndCloseButton EndButton".split(),
        *(f"GameDino{glow}{kind}" for glow in ("", "Glow") for kind in range(5)),
    ),
    labels={"Rex": ("idle", "idleEnd", "cheer", "cheerEnd", "sigh", "sighEnd"), "Crater": (), "CoinShower": ()},
    sounds="GameOpen GameWin EndScreen".split(),
)
