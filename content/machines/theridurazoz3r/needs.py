"""What its dialogs of free spins, its music and its paytable ask for."""

from machines.needs import Needs

MACHINE = Needs(
    pictures=("ui.FreeSpinsDialogBg", "ui.FreeSpinsEndDialogBg", "ui.btnTapToStart", "ui.btnSkip", "BtnShare", "paytable.paytable"),
    sounds=("FreeSpinReelsBG_L1", "FreeSpinsEndDialog"),
    settings={"Sound/RidurAzozSpinMusicComponent": None, "Paytables/Paytable/Indexes": None},
)
