"""The sounds and the music that the program carries with it, each under the name that it asks for, and the lobby's."""

from functools import partial

from builder import sources
from sounds import lobby_tracks

USES = ()


def files(workshop):
    modules = sources.modules("sounds", having="ALL")
    sources.once_each("sound", ((name, module.__name__) for module in modules for name in module.ALL))
    score = sources.of_module(lobby_tracks.__file__)
    downloaded = {
        f"externalassets/audio/lobby/{name}.ogg": partial(workshop.kept, name + score, render)
        for name, render in lobby_tracks.TRACKS.items()
    }
    return downloaded | {
        f"sounds/{name}.ogg": partial(workshop.kept, name + sources.of_module(module.__file__), render)
        for module in modules
        for name, render in module.ALL.items()
    }
