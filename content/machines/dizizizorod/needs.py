"""What its curtain, its film and its dialogs of free spins ask for."""

from machines.needs import Needs

MACHINE = Needs(
    pictures=("PopUpBgnd", "BtnStart", "BtnSkip", "BtnShare"),
    frames={"Curtain": 20, "FilmStart": 1},
    sounds=("FreeSpinIntro", "Win15"),  # the last that has a jump point
    # Only the shut curtain ends its free spins.
    settings=dict.fromkeys(("Foreground/DiziZizorodForegroundComponent", "FreeSpin/DiziZizorodReelsComponent")),
)
