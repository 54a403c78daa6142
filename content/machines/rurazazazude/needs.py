"""What its dialogs of free spins ask for."""

from machines.needs import Needs

MACHINE = Needs(pictures=("ui.DialogBg", "ui.buttonBg"))
