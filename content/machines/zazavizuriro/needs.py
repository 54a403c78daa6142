"""What the sacks and the card game ask for."""

from machines.needs import Needs

MACHINE = Needs(
    pictures=(
        *"BonusSelectSack BonusSelectSackHighlight BonusSelectRays FreeSpinsWagonWheel FreeSpinsAwardBg".split(),
        *(f"{award}Item{look}" for award in ("Coins", "FreeSpins", "Bonus") for look in ("", "Grey")),
        *(f"FreeSpinsWheel{part}" for part in ("Spins", "Mult", "Arrow", "Highlight")),
        *"FreeSpinsTitlesBg SkipShareButton ShareButton RetriggerFreeSpinsBg EndWinShareBg".split(),
    ),
    sounds=(
        "WildWestPlay",
        *(f"bags/{name}" for name in "WildWestDrum BagFalling BagBonus BagCoins BagFreeSpin CoinsStart CoinsEnd".split()),
        *(f"bags/{name}" for name in "WWW_Atmosphere WWW_FreeSpinStart FreeSpinStopLeft FreeSpinStopRight".split()),
        *(f"bags/CoinsSpinLoop{number}" for number in range(1, 8)),
        *(f"bags/freespin_wheels_{side}_0{number}" for side in ("left", "right") for number in range(1, 6)),
    ),
    settings={"FreeSpin/WildFreeSpinsComponent": None},
)

BONUS = Needs(
    pictures=(
        *"GameBg StartChooseBulletsBg StartSceneSpinGun StartSceneSpinGunShadow GameMeter ShotGun".split(),
        *"CylinderBack CylinderTop CylinderBullet".split(),
        *"CardsBack CardSpades CardHearts CardClubs CardDiamonds CardBulletHole".split(),
    ),
    frames={"ShotGunAnim": 2},
    labels={**dict.fromkeys(("Gambler", "Dealer"), ("idle", "idleEnd", "cheer", "cheerEnd")), "CoinShower": ()},
    sounds=(
        *"StartScreen SpinStart SpinStop Ambient DrawGuns CardLand EndScreen".split(),
        *"CardSpinSlow CardSpinMedium CardSpinFast".split(),
        *(f"GunShot{number}" for number in range(1, 6)),
    ),
)
