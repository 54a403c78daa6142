"""What the pot game asks for."""

from machines.needs import Needs

BONUS = Needs(
    pictures=(
        *"StartBg StartHeader StartPlayButton GameBoard GameItem FlowerBad".split(),
        *"EndBg EndCloseButton EndSkipButton".split(),
        *(f"Flower{kind}_{stage}" for kind in range(12) for stage in (0, 1, 2, 3, "Good")),
    ),
    frames={"GamePlanting": 37, "GameWeed": 14, "GameBug": 10},
    labels={
        "Gardener": ("idle", "idleEnd", "cheer", "cheerEnd", "sigh", "sighEnd"),
        "Butterflies": (),
        "CoinShower": (),
    },
    sounds="GameLoop Dig Fertilise Water Spray GoodPick BadPick EndScreen".split(),
)
