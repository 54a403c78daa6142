"""What its music asks for. Its dialogs of free spins are the shared ones."""

from machines.needs import Needs

MACHINE = Needs(pictures=("ui.bg", "ui.btnstart", "ui.btnSkip"))
