"""What is built for each machine from its description."""

import json
from functools import partial

from builder import sheet, sources
from machines import package
from machines.description import Machine

USES = ("kit", "sounds")


def tables(machine):
    return json.dumps(machine.for_server()).encode()


def files(workshop):
    made = {}
    for machine in Machine.all():
        made[f"server/machines/{machine.name}.json"] = partial(tables, machine)
        made[f"machines/{machine.name}.xml"] = partial(package.settings, machine)
        mark = package.mark(machine)
        for density in sheet.DENSITIES:
            pack = partial(package.pack, workshop, machine, density)
            made[f"machines/{machine.name}_{density}_large_etc.res"] = sources.Marked(mark, pack)
    return made
