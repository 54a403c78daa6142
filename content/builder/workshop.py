"""What the recipes work with: faces, colour icons, a pool of processes, and the store of what was made before."""

import importlib
import json
import os
import shutil
import signal
import subprocess
import tempfile
from concurrent.futures import ProcessPoolExecutor
from pathlib import Path

from builder import sources, store
from builder.native import library

DEBIAN_FACES = (
    "/usr/share/fonts/truetype/quicksand/Quicksand-Bold.ttf",
    "/usr/share/fonts/truetype/leckerli-one/LeckerliOne-Regular.ttf",
)
PACKAGED_FACES = {
    "lilita-one": 400,
    "titan-one": 400,
    "luckiest-guy": 400,
    "cinzel": 900,
    "alfa-slab-one": 400,
    "abril-fatface": 400,
    "righteous": 400,
    "bubblegum-sans": 400,
    "rammetto-one": 400,
}

libc = library("libc.so.6")
WHEN_PARENT_ENDS = 1


def rendered(order):
    """A sound, of (module, its table of functions, name)."""
    module, table, name = order
    score = importlib.import_module(module)
    return store.kept(name + sources.of_module(score.__file__), getattr(score, table)[name])


class Workshop:
    kept = staticmethod(store.kept)

    def __init__(self, jobs):
        wanted = store.digest(f"{sources.fingerprint([])} {DEBIAN_FACES} {PACKAGED_FACES}")
        self.folder = store.folder() / "packages" / wanted[:16]
        self.faces, self.icons = self.folder / "faces", self.folder / "icons"
        with store.locked(self.folder):
            if not (self.folder / "installed").exists():
                self.install()
        os.utime(self.folder)  # a use, for store.tidy()
        os.environ["VQ_ICONS"] = str(self.icons)
        os.environ["VQ_FACES"] = str(self.faces)
        os.environ["VQ_INSTRUMENTS"] = str(self.folder / "instruments")
        os.environ["FONTCONFIG_FILE"] = str(self.faces / "fonts.conf")  # just the kit's faces, whatever is installed
        self.steps = []
        # A build that is killed would leave them waiting for ever, with its lock in their hands.
        self.pool = ProcessPoolExecutor(jobs, initializer=libc.prctl, initargs=(WHEN_PARENT_ENDS, signal.SIGKILL))
        self.pool.submit(int).result()  # start the processes before there are threads to copy

    def close(self):
        self.pool.shutdown(cancel_futures=True)

    def install(self):
        """Fetches the pinned packages, and lays out the kit's faces and icons."""
        print("content: fetching faces and icons", flush=True)
        self.icons.mkdir(parents=True, exist_ok=True)
        for name in ("package.json", "package-lock.json", ".npmrc"):
            shutil.copy(sources.ROOT / name, self.folder)
        fetch = "setpriv --pdeathsig KILL npm ci --loglevel=error"  # it must not meet the npm of the next build
        if subprocess.run(fetch.split(), stdout=subprocess.DEVNULL, cwd=self.folder).returncode:
            raise sources.ContentError("npm could not fetch the faces and icons: it needs the internet this once")
        for name, weight in PACKAGED_FACES.items():
            store.write(self.faces / f"{name}.ttf", self.face(name, weight))
        for path in DEBIAN_FACES:
            shutil.copy(path, self.faces)
        (self.faces / "fonts.conf").write_text(
            '<?xml version="1.0"?><!DOCTYPE fontconfig SYSTEM "fonts.dtd">\n'
            '<fontconfig><dir prefix="relative">.</dir><cachedir prefix="xdg">fontconfig</cachedir></fontconfig>\n'
        )
        # A file for each: reading all of them for the sake of one takes a second.
        icons = json.loads(self.package("@iconify-json/fluent-emoji/icons.json").read_bytes())["icons"]
        for name, icon in icons.items():
            (self.icons / name).write_text(icon["body"])
        (self.folder / "installed").touch()

    def package(self, path):
        return self.folder / "node_modules" / path

    def face(self, name, weight=400, subset="latin"):
        """A packaged web font as a TrueType file."""
        packed = self.package(f"@fontsource/{name}/files/{name}-{subset}-{weight}-normal.woff2")
        with tempfile.TemporaryDirectory() as folder:
            copy = Path(folder, "face.woff2")
            shutil.copy(packed, copy)
            subprocess.run(["woff2_decompress", copy], check=True, capture_output=True)
            return copy.with_suffix(".ttf").read_bytes()

    def sound(self, module, table, name):
        """What the function of that name in a module's table makes."""
        return self.each(rendered, [(module.__name__, table, name)])[0]

    def sounds(self, module, table):
        """What all of them make, by their names."""
        names = getattr(module, table)
        return dict(zip(names, self.each(rendered, [(module.__name__, table, name) for name in names])))

    def each(self, function, items):
        """function(item) for each item, side by side in other processes."""
        steps = [self.pool.submit(function, item) for item in items]
        self.steps += steps
        return [step.result() for step in steps]
