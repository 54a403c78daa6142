"""What its leaves and its dialogs of free spins ask for."""

from machines.needs import Needs

MACHINE = Needs(
    pictures=("ui.DialogBg", "ui.FreeSpinsWinText", "ui.buttonGreenRightBg"),
    frames={"Leaves": 85},
    sounds=(
        *(f"{piece}ReelsBG_L{stem}" for piece in ("", "FreeSpin") for stem in (1, 2, 3)),
        *("FreeSpinsEndDialog", "ScreenTransitionIn", "ScreenTransitionOut"),
    ),
    settings=dict.fromkeys(("Foreground/DorezudAzadovForegroundComponent", "Sound/DorezudAzadovSpinMusicComponent")),
)
