"""What the game of the vases asks for."""

from machines.needs import Needs

BONUS = Needs(
    pictures="DialogBg StartLover StartCyclops GameItem EndButton EndCloseButton EndCoinIcon".split(),
    labels={
        "GameLover": ("RESULT_VIEW",),
        "GameCyclops": ("EMERGE", "ZEUS_START", "DEATH", "EYE_FALL"),
        "GameZeus": (),
        "GameZeusGood": ("GOODPICK_END",),
        "GameZeusBad": ("BADPICK_END",),
        "CoinShower": (),
    },
    sounds="GameLoop GoodPick BadPick ZeusBadPick CyclopsDeath CyclopsDeathEnd EndScreen".split(),
)
