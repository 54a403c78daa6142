"""The texts that are installed with the app: FEATURE/LANGUAGE.xlf, joined into one file a language."""

import re
import xml.etree.ElementTree as xml
from dataclasses import dataclass
from functools import partial
from pathlib import Path

from builder.sources import ContentError

USES = ()

FOLDER = Path(__file__).parent
ENGLISH, FRENCH = "en_US", "fr_FR"


@dataclass
class Entry:
    feature: str
    language: str
    id: str
    text: str

    @property
    def file(self):
        return f"texts/{self.feature}/{self.language}.xlf"


def read(path):
    try:
        return [Entry(path.parent.name, path.stem, e.get("id", ""), e.text or "") for e in xml.parse(path).getroot()]
    except xml.ParseError as error:
        raise ContentError(f"{path}: {error}") from None


def tokens(text):
    return sorted(re.findall(r"\{.*?\}", text))


def joined(entries):
    """The entries by language and id."""
    languages, mistakes = {ENGLISH: {}, FRENCH: {}}, []
    for entry in entries:
        if entry.language not in languages:
            raise ContentError(f"{entry.file} is not named after one of {', '.join(languages)}")
        first = languages[entry.language].setdefault(entry.id, entry)
        if first.text != entry.text:
            mistakes.append(f"{entry.id!r} is {first.text!r} in {first.file} but {entry.text!r} in {entry.file}")
        if "{" in entry.id and tokens(entry.id) != tokens(entry.text):
            mistakes.append(f"the tokens of {entry.id!r} differ in {entry.file}")
        if entry.language == FRENCH and "'" in entry.text:
            mistakes.append(f"the apostrophe of {entry.text!r} in {entry.file} should be a ’")
    untranslated = (entry for entry in languages[ENGLISH].values() if entry.id not in languages[FRENCH])
    mistakes += [f"{entry.id!r} of {entry.file} has no French" for entry in untranslated]
    singulars = (entry for entry in languages[FRENCH].values() if entry.id.endswith(".one"))
    mistakes += [f"{e.id!r} of {e.file} has no English" for e in singulars if e.id not in languages[ENGLISH]]
    if mistakes:
        raise ContentError("\n".join(mistakes))
    return languages


def bound(text):
    """In French a space stands beside some signs, at which no line may break; nor does a number leave what it counts."""
    return re.sub(r" (?=[!?:;%»])|(?<=«) |(?:(?<=\d)|(?<={number})) (?=[a-zà-ÿ])", "\u00a0", text)


def written(entries):
    root = xml.Element("list")
    for entry in entries:
        xml.SubElement(root, "text", id=entry.id).text = bound(entry.text) if entry.language == FRENCH else entry.text
    xml.indent(root, "    ")
    return xml.tostring(root, "UTF-8", xml_declaration=True)


def files(workshop):
    languages = joined(entry for path in sorted(FOLDER.glob("*/*.xlf")) for entry in read(path))
    return {f"locale/{name}/basic.xlf": partial(written, entries.values()) for name, entries in languages.items()}
