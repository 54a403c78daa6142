"""What is built for each machine from its description."""

import json
from functools import partial

from machines.description import Machine

USES = ()


def tables(machine):
    return json.dumps(machine.for_server()).encode()


def files(workshop):
    return {f"server/machines/{machine.name}.json": partial(tables, machine) for machine in Machine.all()}
