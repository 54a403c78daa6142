"""Asset packs: what the server names and the program downloads while it runs, such as the dialog of an offer.

A module has the pack's id as PACK. It may have pictures(), like one of gui/; STYLES, the sheet from which the program
builds a screen; PARTICLES, the settings of emitters by name; SOUNDS, a function for each "ENGINE/name"; and LINES, what
the hostess says, by name.
"""

import json
import re
from functools import partial

from builder import archive, sheet, sources, store
from sounds import voice

USES = ("kit", "gui/letters.py", "sounds/voice.py")

ENGINES = ("musicEngine", "sfxEngine", "voiceOverSoundEngine")


def metadata(module):
    emitters = getattr(module, "PARTICLES", {})
    found = {f"{name}.particleSettings": json.dumps(settings) for name, settings in emitters.items()}
    return {**found, "styles": module.STYLES} if hasattr(module, "STYLES") else found


def sounds(workshop, module):
    for name, sound in workshop.sounds(module, "SOUNDS").items() if hasattr(module, "SOUNDS") else ():
        if name.partition("/")[0] not in ENGINES:
            raise sources.ContentError(f"the sound {name!r} of {module.__name__} names none of {', '.join(ENGINES)}")
        yield f"{module.PACK}/sounds/{name}.somesfx", sound


def said(order):
    """Costly, and alike for all sizes of screen."""
    return store.kept(f"said {order} {sources.of_module(voice.__file__)}", lambda: voice.speak(*order))


def lines(workshop, module):
    if hasattr(module, "LINES"):
        [spoken] = workshop.each(said, [(module.LINES, getattr(module, "SEMITONES", 0))])
        for name, sound in spoken.items():
            yield f"{module.PACK}/sounds/voiceOverSoundEngine/{name}.somesfx", sound


def pack(workshop, module, density, name):
    drawn = [module] if hasattr(module, "pictures") else []
    atlas = sheet.build(workshop, drawn, sheet.INSTALLED[density], metadata(module))
    heard = dict(sounds(workshop, module)) | dict(lines(workshop, module))
    return archive.resource_pack({f"{module.PACK}/{name}.ztex": atlas, **heard})


def files(workshop):
    modules, made = sources.modules("packs", having="PACK"), {}
    sources.once_each("pack", ((module.PACK, module.__name__) for module in modules))
    for module in modules:
        if not re.fullmatch(r"[A-Za-z0-9_-]+", module.PACK):
            raise sources.ContentError(f"the id of {module.__name__} is no plain word")
        for density in sheet.INSTALLED:
            name = f"{module.PACK}_{density}_large_etc"
            made[f"genericBuilder/{module.PACK}/{name}.res"] = partial(pack, workshop, module, density, name)
    return made
