"""What its dialogs of free spins and its music ask for."""

from machines.needs import Needs

MACHINE = Needs(
    pictures=("EnterFreeSpins", "RetriggerFreeSpinsBg", "WonEndFreeSpins", "BtnTapToStart", "BtnSkip", "BtnShare"),
    sounds=("FreeSpinIntro", "Win15"),  # the last that has a jump point
)
