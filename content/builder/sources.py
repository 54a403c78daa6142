"""The modules of the content: finding them by folder, and telling when one has changed."""

import ast
import hashlib
import importlib
from dataclasses import dataclass
from functools import lru_cache
from pathlib import Path

ROOT = Path(__file__).resolve().parent.parent


class ContentError(Exception):
    """A mistake in the content, which its message explains."""


class Marked:
    """Makes a large file, which is left as it is while its mark stays the same."""

    def __init__(self, mark, make):
        self.mark, self.make = mark, make

    def __call__(self):
        return self.make()


@dataclass(frozen=True)
class Alias:
    """A second name for another file of the same recipe."""

    file: str


def modules(folder, having):
    """The modules of a folder that define a name, in the order of the alphabet."""
    names = sorted(path.stem for path in (ROOT / folder).glob("*.py") if path.stem not in ("__init__", "recipe"))
    found = (importlib.import_module(f"{folder}.{name}".replace("/", ".")) for name in names)
    return [module for module in found if hasattr(module, having)]


@lru_cache(maxsize=None)
def named(path):
    """A file with its name. Most modules use the same ones."""
    return f"{path.relative_to(ROOT)}\n".encode() + path.read_bytes()


def fingerprint(paths):
    """Changes with each of the files, and with the pinned packages."""
    digest = hashlib.sha256()
    for path in sorted({ROOT / "package-lock.json", *paths}):
        digest.update(named(path))
    return digest.hexdigest()


def of_folders(names):
    paths = (path for name in names for path in (ROOT / name).rglob("*"))
    return fingerprint(path for path in paths if path.is_file() and "__pycache__" not in path.parts)


def closure(files):
    """Modules, and all that they import from the content."""
    found, waiting = set(), list(files)
    while waiting:
        if (path := waiting.pop()) not in found:
            found.add(path)
            waiting += imported(path)
    return found


@lru_cache(maxsize=None)
def of_module(file):
    """Changes with a module's file, with all that it imports from the content, and with the tables beside those."""
    found = closure([Path(file).resolve()])
    return fingerprint(found | present() & {module.parent / "templates.json" for module in found})


@lru_cache(maxsize=None)
def present():
    """The modules, and the tables that stand beside some."""
    return frozenset(path for kind in ("*.py", "templates.json") for path in ROOT.rglob(kind))


@lru_cache(maxsize=None)
def imported(path):
    names = []
    for node in ast.walk(ast.parse(path.read_bytes())):
        if isinstance(node, ast.Import):
            names += [alias.name for alias in node.names]
        elif isinstance(node, ast.ImportFrom):
            names += [node.module, *(f"{node.module}.{alias.name}" for alias in node.names)]
    places = (ROOT.joinpath(*name.split(".")) for name in names)
    return [file for place in places for file in (place.with_suffix(".py"), place / "__init__.py") if file in present()]


def once_each(kind, named):
    """Refuses an id that stands twice among (id, where it stands)."""
    seen = {}
    for name, place in named:
        if name in seen:
            raise ContentError(f"the {kind} {name!r} stands in {seen[name]} and in {place}")
        seen[name] = place
