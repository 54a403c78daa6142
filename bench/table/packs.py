#!/usr/bin/python3
"""What each machine costs to build, from an empty store, and how large its pack is: packs.py [MACHINE...]"""

import os
import resource
import sys
import tempfile
from concurrent.futures import ProcessPoolExecutor
from contextlib import closing
from pathlib import Path

sys.path.insert(0, str(Path(__file__).resolve().parents[2] / "content"))

from builder import store  # noqa: E402
from builder.workshop import Workshop  # noqa: E402
from machines import package  # noqa: E402
from machines.description import Machine  # noqa: E402


def pack_size(machine):
    """In a process of its own, which is as small as the builder when that starts its pool."""
    packages = store.folder() / "packages"
    packages.mkdir(parents=True, exist_ok=True)
    with tempfile.TemporaryDirectory() as os.environ["VQ_STORE"]:
        Path(os.environ["VQ_STORE"], "packages").symlink_to(packages)
        with closing(Workshop(os.cpu_count())) as workshop:
            return len(package.pack(workshop, machine)) / 1e6


def processor_seconds():
    used = resource.getrusage(resource.RUSAGE_CHILDREN)
    return used.ru_utime + used.ru_stime


def row(what, figure, aim, unit):
    missed = "MISSED" if figure > aim else ""
    print(f"{what:<52} {f'{figure:.1f} {unit}':>10} {f'{aim} {unit}':>10}  {missed}", flush=True)


def main():
    sizes = []
    for machine in Machine.all():
        if sys.argv[1:] and machine.name not in sys.argv[1:]:
            continue
        with ProcessPoolExecutor(1) as alone:
            sizes.append(alone.submit(pack_size, machine).result())
    row("a machine's content, processor time on average", processor_seconds() / len(sizes), 25, "s")
    row("a machine's pack on average", sum(sizes) / len(sizes), 8, "MB")
    row("the largest pack", max(sizes), 12, "MB")


if __name__ == "__main__":
    main()
