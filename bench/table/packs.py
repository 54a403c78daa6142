#!/usr/bin/python3
"""What each machine costs to build, from an empty store, and how large its pack is: packs.py [MACHINE...]"""

import os
import resource
import sys
import tempfile
from contextlib import closing
from pathlib import Path

sys.path.insert(0, str(Path(__file__).resolve().parents[2] / "content"))
os.environ["OPENBLAS_NUM_THREADS"] = "1"

from builder import store  # noqa: E402
from builder.workshop import Workshop  # noqa: E402
from machines import package  # noqa: E402
from machines.description import Machine  # noqa: E402


def processor_seconds():
    used = (resource.getrusage(who) for who in (resource.RUSAGE_SELF, resource.RUSAGE_CHILDREN))
    return sum(each.ru_utime + each.ru_stime for each in used)


def row(what, figure, aim, unit):
    missed = "MISSED" if figure > aim else ""
    print(f"{what:<52} {f'{figure:.1f} {unit}':>10} {f'{aim} {unit}':>10}  {missed}", flush=True)


def main():
    packages, seconds, sizes = store.folder() / "packages", [], []
    packages.mkdir(parents=True, exist_ok=True)
    for machine in Machine.all():
        if sys.argv[1:] and machine.name not in sys.argv[1:]:
            continue
        with tempfile.TemporaryDirectory() as os.environ["VQ_STORE"]:
            Path(os.environ["VQ_STORE"], "packages").symlink_to(packages)
            before = processor_seconds()
            with closing(Workshop(os.cpu_count())) as workshop:  # its processes are counted once they have ended
                sizes.append(len(package.pack(workshop, machine)) / 1e6)
            seconds.append(processor_seconds() - before)
    row("a machine's content, processor time on average", sum(seconds) / len(seconds), 25, "s")
    row("a machine's pack on average", sum(sizes) / len(sizes), 8, "MB")
    row("the largest pack", max(sizes), 12, "MB")


if __name__ == "__main__":
    main()
