"""What the three stages ask for."""

from machines.needs import Needs

BONUS = Needs(
    pictures=(
        *"StartBg StartClown StartStrong StartButton EndBgA SkipButtonA GameBg1 GameBg2 Plaque".split(),
        *"HighStrikePuck HighStrikeClown ScoreHammerGlow".split(),
        *"Wheel WheelStand WheelRim WheelPointer WheelStars WheelLight WheelHat WheelHatGlow".split(),
        *"Table Hat CutHat".split(),
    ),
    frames={"HighStrike": 4, "HighStrikeGong": 2, "StrongMan": 37, "ClownAnim": 8, "MasterDig": 2},
    labels={
        **dict.fromkeys("Audience Confetti TapHere HighStrikeLamps WheelLamps HatSparkles".split(), ()),
        **dict.fromkeys("StrongManIdle ClownIdle MasterIdle".split(), ()),
        **dict.fromkeys("MasterFish MasterChicken MasterPigeon MasterRabbit".split(), ("shown",)),
        "StrongMan": ("home",),
    },
    sounds=(
        *"GameLoop GameWin GameLose Tok knifewhosh1 wheeltick Cheer1 Cheer2 CircusMasterPickS".split(),
        *"ToughManGruntS ToughManLowS ToughManMediumS ToughManHighS AxImpactWood puckup1 DingS".split(),
        *"HighStrikerClownS ClownGruntS ClownHit".split(),
    ),
)
