from machines.needs import Needs

MACHINE = Needs(
    pictures=("EnterFreeSpins", "RetriggerFreeSpinsBg", "WonEndFreeSpins", "BtnTapToStart", "BtnSkip"),
    sounds=("FreeSpinIntro", "Win15"),  # the last that has a jump point
)
