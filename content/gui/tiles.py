"""The tiles of machines that have no folder of their own yet. The server announces them as coming soon."""

from machines.parts.tile import tile, trio

ATLAS = "externalMachines"

# template: name, sky from top to bottom, body of the title, scene
MACHINES = {
}
LIKE = {}  # the built machine beside which the lobby lists it, if not the first


def pictures():
    for template, look in MACHINES.items():
        yield tile(template, *look)
        yield tile(template, *look, coming_soon=True)
