"""The tiles of machines that have no folder of their own yet. The server announces them as coming soon."""

from machines.parts.tile import tile

ATLAS = "externalMachines"


def frog(art, x, y):
    for side in -1, 1:
        art.icon("lotus", x + side * 70, y + 18, 56)
    art.icon("frog", x, y + 10, 84)
    art.crown(x, y - 28, 46)


# template: name, sky from top to bottom, body of the title, scene
MACHINES = {
    "royalribbit": ("FROG PRINCE", "#ffe95c 0,#3fbc6a .5,#07505a 1", "#1a7a3a", frog),
}
LIKE = {}  # the built machine beside which the lobby lists it, if not the first


def pictures():
    for template, look in MACHINES.items():
        yield tile(template, *look)
        yield tile(template, *look, coming_soon=True)
