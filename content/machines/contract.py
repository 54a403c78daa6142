"""What the program asks of every machine, by the features that its description and its settings give it."""

import re

from machines.description import MYSTERY
from machines.needs import Needs

LOCKED_WILDS = "SymbolLockedWild", "SymbolLockedWildWin", "SymbolSpecialLockedWild", "SymbolSpecialLockedWildWin"
EXPANDING_SYMBOLS = 3, 4


def is_on(settings, path):
    return settings.findtext(path, "").strip().lower() == "true"


def pictures(machine, settings):
    yield "machineBg"
    if not is_on(settings, "GeneralSettings/disableReelMask"):
        yield "machineMask"
    yield from (kind + symbol["picture"] for symbol in machine.data["symbols"] for kind in ("Static", "Shadow", "Gray"))
    if "lineButtons" in machine.template:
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
    """As Needs.unmet()."""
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
