"""All that a machine draws, but for what only some have: see features.py and dialogs.py."""

from machines.parts import cabinet, prizes
from machines.parts import symbols as reels


def pictures(stage, symbols, sign, base_game, free_spins):
    """sign(art) is the title. The last two are a Look and the scene behind it."""
    for name, (look, scene) in {"machineBg": base_game, "machineBgFreeSpin": free_spins}.items():
        yield cabinet.backdrop(name, stage, look, scene)
    yield cabinet.title(stage, sign)
    yield from cabinet.pictures(stage, base_game[0])
    yield from reels.pictures(stage, symbols)
    yield from prizes.pictures(stage, symbols)


def lights(stage, seconds):
    """Of the frame. They go round once in so many seconds, and faster in free spins."""
    return [cabinet.foreground("MachineForegroundA", stage, seconds), cabinet.foreground("MachineForegroundFreeA", stage, 0.5)]
