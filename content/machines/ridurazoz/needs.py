"""What its dialogs of free spins and its music ask for."""

from machines.needs import Needs

MACHINE = Needs(
    pictures=("ui.FreeSpinsDialogBg", "ui.FreeSpinsEndDialogBg", "ui.btnTapToStart", "ui.btnSkip", "BtnShare"),
    sounds=("FreeSpinReelsBG_L1", "FreeSpinsEndDialog"),
    settings={"Sound/RidurAzozSpinMusicComponent": None},
)
