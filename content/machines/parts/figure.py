"""The skeleton of all people, and what they do. They face the player, their feet at 0, 0.

    WAVE = act(30, {0: stance(HANGING, HANGING), 14: stance(HANGING, (105, 160), nod=-8), 29: stance(HANGING, HANGING)})
    ANIMATIONS = [onlooker(MERCHANT, "Merchant")]
"""

import math
from dataclasses import replace
from functools import partial

from kit.palette import mix
from machines.parts.puppet import HIDDEN, SIDES, Act, Keys, Pose, blink, ease_in, ease_out

HIPS = 88  # above the ground
NECK = 102  # above the hips
ARM = 50  # each half of it


def stance(left, right, lean=0, nod=0, x=0, y=0, squash=0, legs=0):
    """Arms are (upper arm, forearm[, prop]), each by where it points: 0 down, 90 outwards, 180 up."""
    poses = {
        "hips": Pose(x, y, wide=1 + squash, high=1 - squash),
        "body": Pose(turn=lean),
        "head": Pose(turn=nod),
    }
    for (side, sign), angles in zip(SIDES.items(), (left, right)):
        poses[f"{side} leg"] = Pose(turn=-sign * legs)
        before = lean
        for joint, angle in zip((f"{side} arm", f"{side} hand", "prop"), angles):
            poses[joint], before = Pose(turn=-sign * angle - before), -sign * angle
    return poses


def act(length, stances, cues=None, **more):
    """stances: {frame: stance, or (stance, the easing that leads to it)}. `more` are further tracks."""
    keys = {frame: key if isinstance(key, tuple) else (key,) for frame, key in stances.items()}
    tracks = {
        name: Keys({frame: (poses[name], *ease) if ease else poses[name] for frame, (poses, *ease) in keys.items()})
        for name in keys[0][0]
    }
    return Act(length, tracks | {"eyes": blink(0.6, 7 / max(length, 40))} | more, cues or {})


def bearing(act, side, frame):
    """How far a forearm is turned, clockwise from where it hangs."""
    return sum(act.pose(joint, frame).turn for joint in ("body", f"{side} arm", f"{side} hand"))


def upright(act, side="right", swing=0.0):
    """The same act with what is held in that hand always upright. What hangs there swings behind it."""

    def prop(t):
        frame = t * (act.length - 1)
        now = bearing(act, side, frame)
        return Pose(turn=swing * (bearing(act, side, frame - 4) - now) - now)

    return replace(act, tracks=act.tracks | {"prop": prop})


def thumbs_up(act, *sides):
    """The same act with the back of an empty hand towards the player, where its forearm points inwards."""

    def hand(t, side):
        frame = t * (act.length - 1)
        inwards = SIDES[side] * math.sin(math.radians(bearing(act, side, frame)))
        return replace(act.pose(f"{side} hand", frame), wide=-1 if inwards > 0.5 else 1)

    return replace(act, tracks=act.tracks | {f"{side} hand": partial(hand, side=side) for side in sides})


def flesh(art, colour, across=False):
    stops = f"{mix(colour, '#ffffff', 0.4)} 0,{colour} .5,{mix(colour, '#b8483c', 0.45)} 1"
    return art.lin(stops, 1, 0) if across else art.lin(stops)


HANGING = 12, 6
IDLE = act(
    90,
    {
        0: stance(HANGING, HANGING),
        16: stance((18, 20), (16, 12), lean=3, nod=5, x=3, squash=0.03),
        32: stance((14, 8), (22, 26), lean=-3, nod=-7, x=-3, squash=-0.02),
        44: stance((14, 8), (100, 160), lean=-4, nod=-8, x=-3),
        51: stance((14, 8), (108, 195), lean=-4, nod=-8, x=-3),
        58: stance((14, 8), (100, 160), lean=-4, nod=-8, x=-3),
        72: stance((20, 20), (16, 10), lean=2, nod=4, squash=0.03),
        89: stance(HANGING, HANGING),
    },
)
CHEER = act(
    50,
    {
        0: stance(HANGING, HANGING),
        6: stance((30, 60), (30, 60), squash=0.14),
        14: (stance((150, 175), (150, 175), nod=-8, y=-42, squash=-0.08, legs=26), ease_out),
        21: (stance((140, 165), (140, 165), squash=0.14), ease_in),
        29: (stance((155, 180), (155, 180), nod=-8, y=-34, squash=-0.08, legs=22), ease_out),
        36: (stance((120, 150), (120, 150), squash=0.12), ease_in),
        49: stance(HANGING, HANGING),
    },
)
SIGH = act(
    44,
    {
        0: stance(HANGING, HANGING),
        8: stance((40, 150), (40, 150), lean=-3, nod=-10, squash=-0.04),
        18: stance((6, 0), (6, 0), lean=7, nod=22, squash=0.1),
        32: stance((6, 0), (6, 0), lean=6, nod=16, squash=0.08),
        43: stance(HANGING, HANGING),
    },
)


def sadly(act):
    """The same sigh, of one with a "sad head"."""
    shown = Keys({3: HIDDEN, 8: Pose(), act.length - 10: Pose(), act.length - 5: HIDDEN})
    return replace(act, tracks=act.tracks | {"sad head": shown})


def onlooker(puppet, name, fps=30):
    """Who idles on a stage, cheers prizes and sighs at strikes."""
    return puppet.living(name, fps, idle=IDLE, cheer=CHEER, sigh=sadly(SIGH))
