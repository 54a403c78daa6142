"""What is built for each machine from its description."""

import json
from functools import partial

from builder import sheet, sources
from machines import package
from machines.description import Machine
from machines.fixture import Fixture

USES = ("kit", "gui/letters.py", "sounds/studio.py", "styles/recipe.py")


def tables(machine):
    """They list it in the catalogue, and the lobby leaves out what has no tile."""
    tiles = {each.id for tile in sources.modules(f"machines/{machine.name}", having="ATLAS") for each in tile.pictures()}
    machine.demand(f"machine.{machine.name}.LobbyTile" in tiles, "it has no tile")
    return json.dumps(machine.for_server()).encode()


def files(workshop):
    made = {}
    for machine in Machine.all():
        made[f"server/machines/{machine.name}.json"] = partial(tables, machine)
        made[f"machines/{machine.name}.xml"] = partial(package.settings, machine)
        pack = sources.Marked(package.mark(machine), partial(package.pack, workshop, machine))
        name, *others = (f"machines/{machine.name}_{density}_large_etc.res" for density in sheet.INSTALLED)
        made |= {name: pack} | dict.fromkeys(others, sources.Alias(name))
    fixture = Fixture()
    made["fixtures/machines/fixture.xml"] = partial(package.settings, fixture)
    pack = sources.Marked(package.mark(fixture), partial(package.pack, workshop, fixture))
    made["fixtures/machines/fixture_hdpi_large_etc.res"] = pack
    return made
