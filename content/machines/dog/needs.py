"""What the game of the mounds asks for."""

from machines.needs import Needs

MACHINE = Needs(pictures=("mask",))
BONUS = Needs(
    pictures=(
        *"DialogBg StartTitle StartPic DialogButton GameMoundClosed0 GameMoundOpen0 EndCloseButton EndCoinIcon".split(),
        *(f"GamePrize{shine}{kind}" for shine in ("", "Glow") for kind in range(5)),
    ),
    labels={
        **{each: ("idle", "idleEnd", "cheer", "cheerEnd", "sigh", "sighEnd") for each in ("Puppy", "Mole")},
        **{each: () for each in ("GameDog", "Yard", "CoinShower")},
    },
    sounds="GameLoopS GamePickStartS GameDigS GamePickEndS GameWinS GameRevealS EndScreenWinS EndScreenLoseS".split(),
)
