"""The texts that are installed with the app, one folder a language."""

import re
import xml.etree.ElementTree as xml
from pathlib import Path

USES = ()

FOLDER = Path(__file__).parent


def checked(path):
    """The file as it is, once every text fills the same tokens as its id."""
    tokens = lambda text: sorted(re.findall(r"\{.*?\}", text))
    for entry in xml.parse(path).getroot():
        if "{" in entry.get("id") and tokens(entry.get("id")) != tokens(entry.text):
            raise ValueError(f"{path.parent.name}: the tokens differ in {entry.get('id')!r}")
    return path.read_bytes()


def files(workshop):
    return {f"locale/{path.relative_to(FOLDER)}": lambda p=path: checked(p) for path in FOLDER.glob("*/*.xlf")}
