"""What the game of the flock asks for."""

from machines.needs import Needs

BONUS = Needs(
    pictures="DialogBg StartTitle DialogButton GameHeading GameWinSheep GameItemFloatIcon EndIcon EndCloseButton".split(),
    frames={"GameShears": 11, "GameWolf": 2},
    labels={
        "Ewe": ("idle", "idleEnd", "cheer", "cheerEnd", "sigh", "sighEnd"),
        "Wolf": ("idle", "idleEnd", "cheer", "hop", "cheerEnd", "sigh", "sighEnd"),
        **{name: () for name in ("GameSheep", "Sky", "Meadow", "CoinShower")},
        "Wool": ("clipped", "shorn"),
    },
    sounds="GameLoop GameClick GameWin GameLose EndScreen".split(),
)
