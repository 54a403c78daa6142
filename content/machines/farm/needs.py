"""What the game of the flock asks for."""

from machines.needs import Needs

BONUS = Needs(
    pictures="DialogBg StartTitle DialogButton GameWinSheep GameItemFloatIcon EndIcon EndCloseButton".split(),
    frames={"GameShears": 11, "GameWolf": 2},
    labels={"GameSheep": (), "Ewe": ("idle", "idleEnd", "cheer", "cheerEnd", "sigh", "sighEnd"), "Sky": (), "CoinShower": ()},
    sounds="GameLoop GameClick GameWin GameLose EndScreen".split(),
)
