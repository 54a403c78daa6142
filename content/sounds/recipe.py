"""The sounds and the music that the program carries with it, each under the name that it asks for, and the lobby's."""

from functools import partial

from builder import sources
from sounds import lobby_tracks

USES = ()


def files(workshop):
    modules = sources.modules("sounds", having="ALL")
    sources.once_each("sound", ((name, module.__name__) for module in modules for name in module.ALL))
    downloaded = {
        f"externalassets/audio/lobby/{name}.ogg": partial(workshop.sound, lobby_tracks, "TRACKS", name)
        for name in lobby_tracks.TRACKS
    }
    return downloaded | {
        f"sounds/{name}.ogg": partial(workshop.sound, module, "ALL", name) for module in modules for name in module.ALL
    }
