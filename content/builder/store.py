"""What was made before, shared by all checkouts of a user. Any number of builds may use it at once."""

import fcntl
import hashlib
import os
import pickle
import shutil
import threading
import time
from contextlib import contextmanager
from pathlib import Path

DAY = 24 * 3600
KEPT_DAYS = 14


def folder():
    cache = Path(os.environ.get("XDG_CACHE_HOME") or Path.home() / ".cache")
    return Path(os.environ.get("VQ_STORE") or cache / "velvetqueens-content")


def digest(key):
    return hashlib.sha256(key.encode()).hexdigest()


def kept(key, make):
    """What make() gave for this key: a text that names all that the result depends on.

    Of the builds that want it at the same time, one makes it and the others wait.
    """
    if not has(key):
        with locked(place(key)):
            if not has(key):
                write(place(key), pickle.dumps(make()))
    return read(key)


def place(key):
    return folder() / "kept" / digest(key)


def has(key):
    """Asking counts as a use."""
    try:
        os.utime(place(key))
        return True
    except FileNotFoundError:
        return False


def read(key):
    return pickle.loads(place(key).read_bytes())


@contextmanager
def locked(path):
    path.parent.mkdir(parents=True, exist_ok=True)
    with open(path.with_name(path.name + ".lock"), "w") as lock:
        fcntl.flock(lock, fcntl.LOCK_EX)
        yield


def write(path, data):
    """Writes a file whole or not at all, so that a build can be stopped at any time."""
    path.parent.mkdir(parents=True, exist_ok=True)
    part = path.with_name(f".{path.name}.{os.getpid()}.{threading.get_ident()}")
    part.write_bytes(data)
    part.replace(path)


def tidy():
    """Once a day, forgets what no build has asked for lately."""
    mark, now = folder() / "tidied", time.time()
    with locked(mark):
        if mark.exists() and mark.stat().st_mtime > now - DAY:
            return
        mark.touch()
        for path in (*folder().glob("kept/*"), *folder().glob("packages/*")):
            try:
                if path.stat().st_mtime < now - KEPT_DAYS * DAY:
                    shutil.rmtree(path) if path.is_dir() else path.unlink()
            except FileNotFoundError:
                pass  # another build has just given it its final name
