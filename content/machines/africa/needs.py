"""What the game of the crates asks for."""

from machines.needs import Needs

BONUS = Needs(
    pictures=(
        *"DialogBg StartTitle StartCrate StartWarning DialogButton GameCrateIdle GameCrateFront GameCrateOpen GameThicket".split(),
        *"EndCloseButton EndCoinIcon".split(),
        *(f"GameMask{number}" for number in range(9)),
    ),
    frames={"GameCrateOpening": 1},
    labels={
        **{each: ("idle", "idleEnd", "cheer", "cheerEnd", "sigh", "sighEnd") for each in ("Lion", "Dancer")},
        **{each: () for each in ("GameShamanOpen", "GameShamanRun", "Evening", "CoinShower")},
    },
    sounds="GameBoxOpen GameClick GameWin GameLose EndScreen".split(),
)
