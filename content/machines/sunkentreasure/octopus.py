"""The octopus of the wreck, whose arms touch the ground at 0, 0."""

import math

from kit.palette import GOLD, INK, mix
from machines.parts.paint import inked, line, shaded
from machines.parts.puppet import Act, Keys, Part, Pose, Puppet, blink, ease_in, ease_out
from machines.parts.stage import around

SKIN, BELLY, SPOT = "#ff6a5a", "#ffd0b0", "#ffa04a"
# Where each arm grows, and how it hangs; from back to front.
BACK = ((-34, 78), (34, -78), (-26, 48), (26, -48))
FRONT = ((-20, 24), (20, -24), (-8, 6), (8, -6))
ARMS = len(BACK) + len(FRONT)


def limb(art, dark, ends):
    """One colour at the joint; `ends` are how light and how dark it is at its ends."""
    colour = mix(SKIN, "#8a1050", dark)
    return art.lin(f"{mix(colour, '#ffffff', ends[0])} 0,{colour} .5,{mix(colour, '#7a0c4a', ends[1])} 1")


def arm(art, dark, side):
    sides = "M-13 -6C-14 14 -11 34 -9 46", "M13 -6C14 14 11 34 9 46"
    art.path(f"{sides[0]}Q0 54 9 46C11 34 14 14 13 -6Q0 -14 -13 -6Z", limb(art, dark, (0.25, 0)))
    for side_line in sides:  # no line crosses a joint
        art.path(side_line, **inked(2.4))
    for y, r in (8, 4.2), (20, 3.8), (32, 3.4):
        art.circle(-side * 5, y, r, BELLY, **inked(1.1))


def tip(art, dark, side):
    """It curls outwards."""
    curl = "M-9 -2C-10 14 -8 28 4 34C18 40 30 28 24 16C20 8 10 10 12 18C14 22 18 20 18 17C14 28 4 24 5 12C5 6 8 0 9 -2"
    with art.group(transform=f"scale({side} 1)"):
        art.path(f"{curl}Q0 -12 -9 -2Z", limb(art, dark, (0, 0.3)))
        art.path(curl, **inked(2.3))
        for x, y, r in (-3, 5, 2.9), (-2, 14, 2.6), (2, 24, 2.4):
            art.circle(x, y, r, BELLY, **inked(1))


def head(art):
    art.path("M-46 6C-64 -44 -44 -96 0 -96S64 -44 46 6C40 26 -40 26 -46 6Z", limb(art, 0, (0.45, 0.45)), **inked(2.8))
    for x, y, r in (-30, -62, 8), (-16, -78, 5.5), (-38, -42, 5), (30, -66, 7), (40, -46, 5), (18, -82, 4):
        art.ellipse(x, y, r, r * 0.85, SPOT, opacity=".85")
    art.ellipse(-18, -72, 17, 8, "#fff", opacity=".4", transform="rotate(-28 -18 -72)")
    for side in -1, 1:
        art.glow(side * 34, -4, 12, "#ff2a6a", 0.6, 9)


def eye(art):
    art.ellipse(0, 0, 14.5, 17, art.lin("#ffffff 0,#f0e4f8 1"), **inked(2.2))
    art.circle(1, 2, 10, art.rad("#ffe04a 0,#e08a1c 1"), **inked(1.2))
    art.circle(1, 2, 6.2, INK)
    art.circle(-2.6, -3, 3.6, "#fff")
    art.circle(4, 6, 1.6, "#fff", opacity=".8")


def mouth(art):
    art.path("M-15 -2Q0 6 15 -2Q13 16 0 16T-15 -2Z", "#7a0c34", **inked(2))
    art.ellipse(0, 12, 7, 4, "#ff8a9a")


def cap(art):
    """A captain's; it was left on board."""
    art.path("M-31 -2C-40 -20 -30 -34 0 -34S40 -20 31 -2Q0 8 -31 -2Z", art.lin("#ffffff 0,#f4ecff .5,#b8b0d8 1"), **inked(2.4))
    art.path("M-32 -6Q0 4 32 -6L33 4Q0 15 -33 4Z", shaded(art, "#1c3a7a"), **inked(2))
    art.path("M-26 7Q0 18 26 7Q22 20 0 21T-26 7Z", art.lin("#3a4a6a 0,#141c34 1"), **inked(2))
    art.circle(0, -10, 8, art.lin(GOLD), **inked(1.6))
    line(art, "M0 -15V-6M-4 -9Q0 -3 4 -9M-2.6 -13H2.6", "#8a4512", 1.8)


def parts():
    yield Part("ground", around(80, 14), lambda art: art.glow(0, 0, 78, "#02141c", 0.8, 12))
    arms = [(number, *each) for number, each in enumerate((*BACK, *FRONT))]

    def jointed(number, x, turn):
        side, dark = (1 if x > 0 else -1), 0.3 if number < len(BACK) else 0.0
        yield Part(f"arm{number}", around(17, 60), lambda art: arm(art, dark, side), "head", (x, 4 if dark else 10), lag=1)
        yield Part(f"tip{number}", around(36, 46), lambda art: tip(art, dark, side), f"arm{number}", (0, 45), lag=3)

    for each in arms:
        yield from jointed(*each)
    yield Part("head", around(62, 104), head, "ground", (0, -74), (0, 10))
    for side, sign in ("left", -1), ("right", 1):
        yield Part(f"{side} eye", around(18, 20), eye, "head", (sign * 18, -32))
    yield Part("mouth", around(19, 20), mouth, "head", (0, -9))
    yield Part("cap", around(44, 38), cap, "head", (12, -90), (0, 4), lag=2)


OCTOPUS = Puppet("Octopus", list(parts()))
HANGS = [turn for _, turn in (*BACK, *FRONT)]


def waving(number, degrees=11, times=2, lift=0.0):
    """An arm that sways around its rest; `lift` brings it nearer to straight up."""
    rest, side = HANGS[number], 1 if HANGS[number] > 0 else -1

    def pose(t):
        raised = lift(t) if callable(lift) else lift
        up = rest + (side * (128 - 14 * (number // 2)) - rest) * raised
        return Pose(turn=up + degrees * math.sin(math.tau * (times * t + number * 0.19)))

    return pose


def curling(number, degrees=18, times=2):
    side = 1 if HANGS[number] > 0 else -1
    return lambda t: Pose(turn=-side * 24 + degrees * math.sin(math.tau * (times * t + number * 0.19 - 0.16)))


def arms(degrees=11, times=2, lifts=None):
    tracks = {f"arm{number}": waving(number, degrees, times, (lifts or {}).get(number, 0.0)) for number in range(ARMS)}
    return tracks | {f"tip{number}": curling(number, 1.6 * degrees, times) for number in range(ARMS)}


def up(start, end):
    """Raised between two moments, softly."""
    return lambda t: max(0.0, min(1.0, (t - start) / 0.12, (end - t) / 0.12))


SMILE = Pose(high=0.5)
IDLE = Act(
    120,
    {
        **arms(10, 2, {2: up(0.05, 0.45), 3: up(0.5, 0.95)}),
        "head": lambda t: Pose(x=3 * math.sin(math.tau * t), y=3 * math.sin(math.tau * 2 * t), turn=5 * math.sin(math.tau * t)),
        "mouth": Keys({0: SMILE, 60: SMILE, 68: Pose(), 88: Pose(), 96: SMILE, 119: SMILE}),
        **{f"{side} eye": blink(0.3, 0.06) for side in ("left", "right")},
    },
)
CHEER = Act(
    50,
    {
        **arms(16, 4, {number: up(0.04, 0.96) for number in range(6)}),
        "head": Keys(
            {
                0: Pose(),
                5: Pose(wide=1.08, high=0.88),
                14: (Pose(y=-34, turn=-7, wide=0.95, high=1.08), ease_out),
                21: (Pose(wide=1.08, high=0.9), ease_in),
                29: (Pose(y=-28, turn=7, wide=0.95, high=1.06), ease_out),
                37: (Pose(wide=1.06, high=0.92), ease_in),
                49: Pose(),
            }
        ),
        "cap": Keys({0: Pose(), 16: Pose(y=-20, turn=14), 24: Pose(), 31: Pose(y=-16, turn=-12), 38: Pose(), 49: Pose()}),
    },
)
SIGH = Act(44, {**arms(5, 1), "head": Keys({0: Pose(), 12: Pose(y=10, wide=1.06, high=0.9), 32: Pose(y=10, wide=1.06, high=0.9), 43: Pose()}), "mouth": Pose(high=-0.4, y=6)})
REST = Act(1, {**arms(0), "mouth": SMILE})
HUDDLED = Act(
    1,
    {
        **{f"arm{number}": Pose(turn=0.75 * turn) for number, turn in enumerate(HANGS)},
        **{f"tip{number}": Pose(turn=-60 if turn > 0 else 60) for number, turn in enumerate(HANGS)},
        "mouth": SMILE,
    },
)


def portrait(art, act=IDLE, frame=12):
    """Around his middle, about 170 wide."""
    with art.at(0, 82):
        OCTOPUS.draw(art, act, frame)
