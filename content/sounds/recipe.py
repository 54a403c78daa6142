"""The sounds and the music that the program carries with it, each under the name that it asks for."""

from inspect import getsource

from sounds import coins, interface, music, reels, studio, wins

USES = ()


def files(workshop):
    made = {}
    for module in (interface, coins, reels, wins, music):
        source = getsource(studio) + getsource(module)  # a change renders its own module again
        for name, render in module.ALL.items():
            made[f"sounds/{name}.ogg"] = lambda k=name + source, r=render: workshop.kept(k, r)
    return made
