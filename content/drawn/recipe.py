"""The drawn assets. Every module in here yields its own from `drawings()`."""

import importlib
from pathlib import Path

USES = ("kit",)


def drawings():
    for path in sorted(Path(__file__).parent.glob("*.py")):
        if path.stem not in ("__init__", "recipe"):
            yield from importlib.import_module(f"drawn.{path.stem}").drawings()


def files(workshop):
    return {f"drawn/{drawing.name}.svg": lambda d=drawing: d.svg().encode() for drawing in drawings()}
