"""What the duck race asks for."""

from machines.needs import Needs

ACTS = "idle", "idleEnd", "cheer", "cheerEnd"
BONUS = Needs(
    pictures=("GameBg", "NearEdge", "LeftEdge", "RightEdge", "FinishLine", "CardBg", "CardButton"),
    labels={
        **{f"{kind}{number}": ACTS for kind in ("Duck", "DuckHat") for number in range(1, 6)},
        "Captain": ("cheer", "cheerEnd", "sigh", "sighEnd"),
        "Steward": ("idle", "idleEnd", "start", "startEnd"),
        "CupQueen": ACTS,
        "Bathers": ACTS,
        "Sparkle": (),
        "Flags": (),
        "Wake": (),
        "Splash": (),
        "CoinShower": (),
    },
    frames={"Water": 1, "Rope": 10},
    sounds=tuple("BackgroundWaiting BackgroundRacing DuckSplash1 GunShot Cheer1 GameWin GameLose".split()),
)
