"""What the game of the knives asks for."""

from machines.needs import Needs

BONUS = Needs(
    pictures=(
        *"DialogBg StartTitle StartWheel StartKnife StartKnifeShadow GameBg GameAmmo".split(),
        *"EndTitle EndCloseButton EndButton".split(),
        *(f"GameBalloon{colour}" for colour in range(7)),
    ),
    frames={"GameKnife": 7},
    labels={"Octopus": ("idle", "idleEnd", "cheer", "cheerEnd", "sigh", "sighEnd"), "Reef": (), "Balloons": (), "CoinShower": ()},
    sounds="StartSpin GameClick GamePop1 GamePop2 GameKnifeHit EndScreen".split(),
)
