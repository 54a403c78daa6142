"""All that a machine draws, but for what only some have: see features.py and dialogs.py."""

from machines.parts import cabinet, prizes
from machines.parts import symbols as reels


def pictures(stage, symbols, sign, base_game, free_spins=None, beside=()):
    """sign(art) is the title. base_game and free_spins are a Look and the scene behind it; `beside` draw those who stand
    there, at most one a side."""
    yield cabinet.backdrop("machineBg", stage, *base_game)
    if free_spins:
        yield cabinet.backdrop("machineBgFreeSpin", stage, *free_spins)
    for number, draw in enumerate(beside):
        yield cabinet.bystander(f"machineBystander{number}", stage, draw)
    yield cabinet.title(stage, sign)
    yield from cabinet.pictures(stage, base_game[0])
    yield from reels.pictures(stage, symbols)
    yield from prizes.pictures(stage, symbols)


def lights(stage, seconds, shade=True):
    """Of the frame. They go round once in so many seconds, and faster in free spins. What zooms or sweeps over the frame
    would slide under its shade."""
    paces = {"MachineForegroundA": seconds, "MachineForegroundFreeA": 0.5}
    return [cabinet.foreground(name, stage, pace, shade) for name, pace in paces.items()]
