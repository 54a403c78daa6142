"""What the game of the crossbow asks for."""

from machines.needs import Needs

BONUS = Needs(
    pictures=(
        *"DialogBg DialogShade DialogButton StartSkull StartCrossBow StartAmmo EndCloseButton EndCoinIcon".split(),
        *"GameWall GameMeadow GameTomb GameWell GameMound GameCrossbowLoaded GameBolt GameAmmo".split(),
    ),
    frames={
        "GameCrossbowFire": 2,
        "GameCrossbowReload": 2,
        **{f"GameSkeleton{act}": 2 for act in "Reveal1 Reveal2 Hide0 Hide1 Idle Hit Dodge Laugh".split()},
    },
    labels={"Bones": ("idle", "idleEnd", "cheer", "cheerEnd", "sigh", "sighEnd"), "Air": (), "CoinShower": ()},
    sounds=(
        *"GameLoop GameArrowLoad GameArrowShoot GameWin GameLose GameSkeletonsLaugh EndScreen".split(),
        *(f"GameSkeleton{act}" for act in "Show1 Show3 Hide1 Hide2 Hit Miss".split()),
    ),
)
