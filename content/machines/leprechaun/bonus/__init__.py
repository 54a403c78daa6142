"""What the three wishes ask for."""

from machines.needs import Needs

BONUS = Needs(
    pictures=(
        *(f"{part}{wish}" for part in ("WishReel", "GameWish") for wish in (1, 2, 3)),
        *(f"GameNum_{character}" for character in "0123456789,"),
        *"GameReelFrame GameWishFrame GameWishStars GameFlash GameShade GameSwipeArrowDown GameTopPrize GameGoldBar".split(),
        *"GameTotalWinBox CoinParticle StartShade DialogBg BlueButton EndCoins".split(),
    ),
    labels={"Lady": ("idle", "idleEnd", "cheer", "cheerEnd"), "SwipeHand": (), "CoinShower": ()},
    sounds=tuple("GameLoop BonusTick ReelStopAndWin EndScreen".split()),
)
