"""The pages that the server shows in the program's web view, and in a browser: LANGUAGE/NAME.md.

A blank line ends a paragraph. One that starts with "# " is a heading, one with "> " stands large in the middle, and
[words](address) is a link. They come out in the few tags that the web view knows.
"""

import html
import re
from functools import partial
from pathlib import Path

from kit.palette import CREAM

USES = ("kit/palette.py",)

FOLDER = Path(__file__).parent
GROUND, HEADING, LINK = "#360a35", "#ffcf7a", "#6cd8ee"
LABEL_FACE = "TrebuchetMSBoldFont"
GAP = '<p><font size="-7">&nbsp;</font></p>'
FOR_BROWSERS = f"body {{ max-width: 44em; margin: 2em auto; font-family: sans-serif; background: {GROUND}; color: {CREAM} }} p {{ margin: 0 }}"


def paragraph(source):
    text = html.escape(" ".join(source.split()), quote=False)
    text = re.sub(r"\[(.*?)\]\((.*?)\)", rf'<a href="\2"><font color="{LINK}"><u>\1</u></font></a>', text)
    if text.startswith("# "):
        return f'<p><font face="{LABEL_FACE}" size="+4" color="{HEADING}">{text[2:]}</font></p>'
    if text.startswith("&gt; "):
        return f'<p align="center"><font face="{LABEL_FACE}" size="+8" color="{HEADING}">{text[5:]}</font></p>{GAP}'
    return f"<p>{text}</p>{GAP}"


def page(path):
    body = "\n".join(paragraph(source) for source in path.read_text(encoding="utf-8").strip().split("\n\n"))
    head = f'<meta charset="utf-8"><title>Velvet Queens</title><style>{FOR_BROWSERS}</style>'
    return f"<!DOCTYPE html>\n<html><head>{head}</head>\n<body>\n{body}\n</body></html>\n".encode()


def files(workshop):
    return {f"pages/{path.parent.name}/{path.stem}.html": partial(page, path) for path in FOLDER.glob("*/*.md")}
