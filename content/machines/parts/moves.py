"""How symbols move. A move takes the time within its loop, from 0 to 1, and gives a pose; it starts and ends at rest."""

import math
from dataclasses import dataclass


@dataclass(frozen=True)
class Pose:
    x: float = 0
    y: float = 0
    wide: float = 1
    high: float = 1
    turn: float = 0  # degrees
    pivot: float = 0  # how far below the middle it turns and stretches

    def transform(self):
        return (
            f"translate({self.x:.2f} {self.y + self.pivot:.2f}) rotate({self.turn:.2f}) "
            f"scale({self.wide:.3f} {self.high:.3f}) translate(0 {-self.pivot})"
        )


def within(t, start, end):
    """How far a stretch of the loop has come."""
    return min(max((t - start) / (end - start), 0), 1)


def smooth(t):
    return t * t * (3 - 2 * t)


def hump(t, start=0, end=1):
    """Up from 0 to 1, and down again."""
    return math.sin(math.pi * within(t, start, end))


def still(t):
    return Pose()


def swell(t):
    size = 1 + 0.12 * hump(t) ** 2
    return Pose(wide=size, high=size)


def bloom(t):
    size = 1 - 0.1 * hump(t, 0, 0.25) + 0.2 * hump(t, 0.2, 1)
    return Pose(wide=size, high=size)


def hop(t):
    """Crouches, jumps, and lands with a squash."""
    squash = 0.16 * hump(t, 0, 0.22) + 0.13 * hump(t, 0.68, 0.9) - 0.1 * hump(t, 0.2, 0.45)
    tilt = 7 * math.sin(math.tau * within(t, 0.2, 0.72))
    return Pose(y=-15 * hump(t, 0.2, 0.72), wide=1 + squash, high=1 - squash, turn=tilt, pivot=40)


def swing(t):
    """Hangs from its top, and dies away."""
    return Pose(turn=20 * math.sin(2 * math.tau * t) * (1 - t), wide=swell(t).wide, high=swell(t).high, pivot=-40)


def sway(t):
    return Pose(turn=5 * math.sin(math.tau * t), wide=swell(t).wide, high=swell(t).high, pivot=45)


def flip(t):
    """To one side and to the other, like a card that is shown. It never turns its edge: all winners would at once."""
    turn = 0.75 * math.sin(math.tau * smooth(within(t, 0, 0.85)))
    size = 1 + 0.14 * hump(t, 0, 0.85)
    return Pose(y=-5 * hump(t, 0, 0.85), wide=size * math.cos(turn), high=size, turn=-6 * turn)


def shake(t):
    return Pose(turn=6 * math.sin(4 * math.tau * t) * hump(t, 0, 0.4), wide=swell(t).wide, high=swell(t).high, pivot=30)


def pop(t):
    """What a symbol does that lands and may start a feature."""
    size = 1 + 0.26 * math.sin(1.5 * math.tau * t) * (1 - t) ** 1.5
    return Pose(wide=size, high=size)


def nod(t):
    """Two quick pecks."""
    return Pose(turn=-16 * (hump(t, 0.05, 0.35) + hump(t, 0.4, 0.7)), wide=swell(t).wide, high=swell(t).high, pivot=40)


def lunge(t):
    """Draws back, springs at the player and trembles there."""
    size = 1 - 0.14 * hump(t, 0, 0.3) + 0.28 * hump(t, 0.25, 1) ** 0.6
    return Pose(x=2.5 * math.sin(8 * math.tau * t) * hump(t, 0.35, 0.85), wide=size, high=size)


def whirl(t):
    return Pose(turn=360 * smooth(t), wide=swell(t).wide, high=swell(t).high)


def rock(t):
    """As on waves."""
    return Pose(y=-6 * math.sin(2 * math.tau * t), turn=12 * math.sin(math.tau * t), pivot=30)


def dash(t):
    """Backs up, shoots ahead to the left and comes home."""
    x = 10 * hump(t, 0, 0.35) - 20 * hump(t, 0.3, 1)
    return Pose(x=x, wide=1 + 0.14 * hump(t, 0.3, 0.6), turn=5 * hump(t, 0.3, 0.7), pivot=25)


def wobble(t):
    give = 0.16 * math.sin(3 * math.tau * t) * (1 - t)
    return Pose(wide=swell(t).wide + give, high=swell(t).high - give, pivot=40)
