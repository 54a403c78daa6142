"""What the program asks of a machine's package: of every machine what its features need, and of one with a `needs.py`
of its own also the MACHINE and BONUS that stand there, one for each half."""

import re
from dataclasses import dataclass, field

from machines.description import MYSTERY

LOCKED_WILDS = "SymbolLockedWild", "SymbolLockedWildWin", "SymbolSpecialLockedWild", "SymbolSpecialLockedWildWin"
EXPANDING_SYMBOLS = 3, 4


@dataclass(frozen=True)
class Needs:
    pictures: tuple = ()
    frames: dict = field(default_factory=dict)  # frame list or animation: the fewest frames that its cues need
    labels: dict = field(default_factory=dict)  # animation: its labels
    sounds: tuple = ()
    settings: dict = field(default_factory=dict)  # path in the machine's XML: its text, or None for any

    def unmet(self, contents, sounds, settings):
        """What is lacking, given the modules' contents, the sounds' names and the root of the XML."""
        drawn = {piece.texture.id for part in contents for piece in part.pieces}
        played = {each.id: each for part in contents for each in (*part.animations, *part.movies)}
        yield from (f"picture {name}" for name in self.pictures if name not in drawn)
        for name, count in self.frames.items():
            if not (played[name].length >= count if name in played else {f"{name}_{n}" for n in range(count)} <= drawn):
                yield f"{count} frames of {name}"
        for name, labels in self.labels.items():
            if name not in played:
                yield f"animation {name}"
            else:
                yield from (f"label {label} in {name}" for label in labels if label not in played[name].labels)
        yield from (f"sound {name}" for name in self.sounds if name not in sounds)
        for path, text in self.settings.items():
            if settings.find(path) is None or text not in (None, settings.findtext(path).strip()):
                yield f"setting {path}" + f" = {text}" * (text is not None)


def is_on(settings, path):
    return settings.findtext(path, "").strip().lower() == "true"


def pictures(machine, settings):
    yield "machineBg"
    if not is_on(settings, "GeneralSettings/disableReelMask"):
        yield "machineMask"
    yield from (kind + symbol["picture"] for symbol in machine.data["symbols"] for kind in ("Static", "Shadow", "Gray"))
    prizes = [each["picture"] for each in machine.data["symbols"] if each["id"] in machine.data.get("prize_symbols", ())]
    yield from (kind + name for name in prizes for kind in ("Empty", "Complete"))
    if "lineButtons" in machine.template and "numberAlone" not in machine.template["lineButtons"]:
        yield from (f"activeLineButton{line + 1}" for line in range(machine.template["lines"]))
    if is_on(settings, "HighLimit/IsHighLimit"):
        yield "highLimitDialogBg"


def movies(machine):
    if machine.has("lockedWilds"):
        yield from LOCKED_WILDS
    if any(symbol["id"] == MYSTERY for symbol in machine.symbols):
        yield "SymbolMystery"
    if machine.has("expanding"):
        for length in range(2, machine.template["rows"] + 1):
            yield from (f"Symbol{each}_{length}tall{end}" for each in EXPANDING_SYMBOLS for end in ("", "_loop"))


def tunes(settings, sounds):
    """The program reads the win tunes up to the first that is missing."""
    last = max((int(found[1]) for name in sounds if (found := re.fullmatch(r"Win(\d+)", name))), default=1)
    yield from (f"Win{number}" for number in range(1, last + 1))
    if is_on(settings, "Sound/*/freespinsIntroSound"):
        yield "FreeSpinIntro"


def paths(machine):
    yield "Reels/ReelDynamics"
    yield "Sound/*"  # a player of its music
    yield "AnticipationManager/Groups/*"  # without one the reels stop in silence, and never early
    yield "NiceReelStops/stops"
    yield from (f"Symbols/Symbol[SrvId='{prize}']" for prize in machine.data.get("prize_symbols", ()))
    if machine.tuning.get("freeSpinReels"):
        yield "FreeSpin/ReplaceReels/Symbols"
    if "respin" in machine.data:
        yield from ("Respin/ReelDynamics", "Respin/RespinTime")


def unmet(machine, contents, sounds, settings):
    """What it lacks of all that its description and its settings call for."""
    needs = Needs(
        pictures=tuple(pictures(machine, settings)),
        labels=dict.fromkeys(movies(machine), ()),
        sounds=tuple(tunes(settings, sounds)),
        settings=dict.fromkeys(paths(machine)),
    )
    yield from needs.unmet(contents, sounds, settings)
    for section in settings:
        if any(float(each.findtext("Speed", "0")) <= 0 for each in section.iter("ReelDynamics")):
            yield f"a Speed above 0 in {section.tag}"
