"""What the recipes work with: faces, colour icons, a pool of processes, and a store of what was made before."""

import hashlib
import io
import os
import shutil
import subprocess
import tempfile
from concurrent.futures import ProcessPoolExecutor
from pathlib import Path

import numpy as np

from builder import raster

SOURCE = Path(__file__).resolve().parent.parent
DEBIAN_FACES = (
    "/usr/share/fonts/truetype/quicksand/Quicksand-Bold.ttf",
    "/usr/share/fonts/truetype/leckerli-one/LeckerliOne-Regular.ttf",
)
PACKAGED_FACES = ("lilita-one", "titan-one", "luckiest-guy")


class Workshop:
    def __init__(self, folder, jobs):
        self.folder, self.faces = folder, folder / "faces"
        (self.folder / "kept").mkdir(parents=True, exist_ok=True)
        self.install()
        # Anew each time: the folder may have been moved, and texts whose faces are not found are left out silently.
        (self.faces / "fonts.conf").write_text(
            '<?xml version="1.0"?><!DOCTYPE fontconfig SYSTEM "fonts.dtd">\n'
            f"<fontconfig><dir>{self.faces}</dir><cachedir>{self.faces}/cache</cachedir></fontconfig>\n"
        )
        os.environ["VQ_ICONS"] = str(self.package("@iconify-json/fluent-emoji/icons.json"))
        os.environ["VQ_FACES"] = str(self.faces)
        os.environ["FONTCONFIG_FILE"] = str(self.faces / "fonts.conf")  # just the kit's faces, whatever is installed
        self.pool = ProcessPoolExecutor(jobs)
        self.pool.submit(int).result()  # start the processes before there are threads to copy

    def close(self):
        self.pool.shutdown()

    def install(self):
        """Fetches the pinned packages when their list has changed, and lays out the kit's faces."""
        lock, done = (SOURCE / "package-lock.json").read_bytes(), self.folder / "installed"
        if done.exists() and done.read_bytes() == lock:
            return
        for name in ("package.json", "package-lock.json", ".npmrc"):
            shutil.copy(SOURCE / name, self.folder)
        subprocess.run(["npm", "ci", "--silent"], check=True, cwd=self.folder)
        self.faces.mkdir(exist_ok=True)
        for path in DEBIAN_FACES:
            shutil.copy(path, self.faces)
        for name in PACKAGED_FACES:
            write(self.faces / f"{name}.ttf", self.face(name))
        write(done, lock)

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

    def kept(self, key, make):
        """What make() gave the last time for this key: a text that names all that the result depends on."""
        return kept(self.folder / "kept", key, make)

    def draw(self, pictures):
        """Pixels for each (svg, width, height), drawn side by side."""
        return list(self.pool.map(drawn, [(self.folder / "kept", *picture) for picture in pictures]))


def drawn(picture):
    folder, svg, width, height = picture

    def make():
        file = io.BytesIO()
        np.save(file, raster.draw(svg, width, height))
        return file.getvalue()

    return np.load(io.BytesIO(kept(folder, f"{width} {height} {svg}", make)))


def kept(folder, key, make):
    path = folder / hashlib.sha256(key.encode()).hexdigest()
    if path.exists():
        os.utime(path)
        return path.read_bytes()
    data = make()
    write(path, data)
    return data


def write(path, data):
    """Writes a file whole or not at all, so that a build can be stopped at any time."""
    path.parent.mkdir(parents=True, exist_ok=True)
    part = path.with_name(f".{path.name}.{os.getpid()}")
    part.write_bytes(data)
    part.replace(path)
