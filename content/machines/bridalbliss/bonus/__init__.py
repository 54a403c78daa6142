"""What the heap of presents asks for."""

from machines.needs import Needs

BONUS = Needs(
    pictures=(
        *(f"Present{paper}" for paper in range(1, 5)),
        *(f"CakeSlice{slice_}" for slice_ in range(6)),
        *"GameHeading GiftCake GiftTag CakePlate CakePointer StartShade CardBg CardButton".split(),
    ),
    labels={"Bride": ("idle", "idleEnd", "cheer", "cheerEnd"), "CoinShower": ()},
    sounds=(
        *"BB_Atmosphere BB_TotalWin BB_GiftPick BB_GiftCake BB_GiftMultiplier BB_GiftCollect".split(),
        *"BB_CakePick BB_CakeSlice BB_BonusGameEnd".split(),
        *(f"BB_CakeSpin{tick}" for tick in range(1, 9)),
    ),
)
