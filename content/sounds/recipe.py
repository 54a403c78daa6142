"""The sounds and the music that the program carries with it, each under the name that it asks for."""

from functools import partial

from builder import sources

USES = ()


def files(workshop):
    modules = sources.modules("sounds", having="ALL")
    sources.once_each("sound", ((name, module.__name__) for module in modules for name in module.ALL))
    return {
        f"sounds/{name}.ogg": partial(workshop.kept, name + sources.of_module(module.__file__), render)
        for module in modules
        for name, render in module.ALL.items()
    }
