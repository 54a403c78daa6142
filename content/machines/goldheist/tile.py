"""Raccoon Vault in the lobby."""

from machines.goldheist import raccoon, vault
from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

TITLE, BODY = "Raccoon Vault", "#23406c"


def gold(art, x, y):
    with art.at(x - 86, y + 6, 0.6):
        vault.door(art, 0)
    with art.at(x + 84, y + 12, 0.62):
        vault.pyramid(art, 0)
    with art.clip('<path d="M0 0H256V94H0Z"/>'), art.at(x, y + 76, 0.53):
        raccoon.RACCOON.draw(art, raccoon.STANDING, without=("tail",))


def pictures():
    yield tile("goldheist", TITLE, "#fff4b8 0,#e0a82a .35,#4a6a98 .75,#182844 1", BODY, gold)
    yield heading("goldheist", TITLE, BODY)
