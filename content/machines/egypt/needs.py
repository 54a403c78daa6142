"""What the game of the statues asks for."""

from machines.needs import Needs

BONUS = Needs(
    pictures=(
        *"DialogBg StartTitle StartCat StartButton GameBg GameLifeCat GameLifeCatLost GameItem".split(),
        *(f"GameJewel{kind}" for kind in range(1, 5)),
        *"EndTitleWin EndTitleLose EndCloseButton EndCoinIcon EndButton".split(),
    ),
    frames={"GameItemWin": 18, "GameItemLose": 32, "GameSmokeAnim": 2, "GameCatAnim": 2},
    labels={"Bast": ("idle", "idleEnd", "cheer", "cheerEnd", "sigh", "sighEnd"), "Torches": (), "CoinShower": ()},
    sounds="GameLoop VaseRocking VaseOpenGood VaseOpenBad CatEmerge JewelLand EndScreen".split(),
)
