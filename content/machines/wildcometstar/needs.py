"""What its paytable asks for."""

from machines.needs import Needs

MACHINE = Needs(pictures=("paytable.paytable",), settings={"Paytables/Paytable/Indexes": None})
