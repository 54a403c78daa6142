"""What the duck race asks for."""

from machines.needs import Needs

ACTS = "idle", "idleEnd", "cheer", "cheerEnd"
BONUS = Needs(
    pictures=("GameBg", "CardBg", "CardButton"),
    labels={
        **{f"{kind}{number}": ACTS for kind in ("Duck", "DuckHat") for number in range(1, 6)},
        "Captain": ("cheer", "cheerEnd", "sigh", "sighEnd"),
        "Wake": (),
        "CoinShower": (),
    },
    sounds=tuple("BackgroundWaiting BackgroundRacing DuckSplash1 GunShot Cheer1 GameWin GameLose".split()),
)
