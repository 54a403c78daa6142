"""What is done to a pot, at 15 frames a second. The game plays its sounds at the cues."""

from functools import partial

from kit.palette import GOLD, INK
from machines.floral.bonus.plants import OUTLINED, shaded
from machines.parts.puppet import HIDDEN, Act, Keys, Part, Pose, Puppet, ease_in, ease_out, jump, linear, overshoot
from machines.parts.stage import around

BOX = -95, -95, 95, 45
DENSITY = 1.25
PEST_FRAMES = 33  # as long as the flower takes to grow


def trowel(art):
    art.rr(-4.5, -58, 9, 24, 4.5, art.lin("#ff8fb0 0,#bd1547 1", 1, 0), **OUTLINED)
    art.rr(-2, -36, 4, 10, 1, art.lin(GOLD), **OUTLINED)
    art.path("M-11 -28H11Q12 -10 0 2Q-12 -10 -11 -28Z", art.lin("#ffffff 0,#c8d4ec .5,#7a84b0 .52,#b8c0e0 1", 1, 0), **OUTLINED)


def sack(art):
    art.path("M-11 -22L-8 -15C-24 -2 -22 22 -14 22H14C22 22 24 -2 8 -15L11 -22Z", shaded(art, "#e0b070"), **OUTLINED)
    art.rr(-10, -17, 20, 4, 2, "#bd1547", **OUTLINED)
    art.circle(0, 6, 10, "#fff4dc", **OUTLINED)
    art.leaf(0, 12, 12, 0)


def can(art):
    for ink, width in (INK, 6.5), ("#ffc342", 4):
        art.path("M14 -10C36 -18 36 14 16 10M-14 8L-36 -12", stroke=ink, stroke_width=width, stroke_linecap="round")
    art.path("M-14 -16H14L18 17H-18Z", art.lin("#1f74d1 0,#a8e8ff .3,#4fb8f5 .55,#124589 1", 1, 0), **OUTLINED)
    for y, half in (-18, 16), (14, 20):
        art.rr(-half, y, 2 * half, 4.5, 2, art.lin(GOLD), **OUTLINED)
    art.rose(0, 0, 6, "#ff7fa5", 2)
    with art.at(-38, -14, 1, 42):
        art.ellipse(0, 0, 4, 9, art.lin(GOLD), **OUTLINED)


def atomiser(art):
    art.ellipse(20, -17, 9, 7, shaded(art, "#ff5a8c"), **OUTLINED)
    art.rr(-13, -20, 26, 5, 2, art.lin(GOLD), **OUTLINED)
    art.rr(-4, -21, 8, 12, 2, art.lin(GOLD), **OUTLINED)
    art.gem(0, 3, 15, "#20c0a0")


def mist(art):
    for x, y, r in (0, 0, 17), (-13, 6, 13), (13, -5, 12), (-4, -11, 11), (24, -11, 7):
        art.circle(x, y, r, art.rad("#f0fff8/.9 0,#b8ffe4/.6 .65,#b8ffe4/0 1"))
    art.twinkle(-10, -8, 6)


def thistle(art):
    for turn in -55, 50, 0:
        with art.at(0, 0, 1 if turn else 1.25, turn):
            blade = "M0 2L-8 -8 -3 -9 -10 -19 -3 -18 -5 -27 0 -36 5 -27 3 -18 10 -19 3 -9 8 -8Z"
            art.path(blade, art.lin("#c8c848 0,#4a6420 1"), **OUTLINED)
    art.circle(0, -42, 6, shaded(art, "#b048c0"), **OUTLINED)


def speck(art, colour, tall):
    art.ellipse(0, 0, 2.6, tall, shaded(art, colour), stroke=INK, stroke_width=".5")


def shower(name, colour, tall, flights):
    """Parts and tracks of specks that fall: (first frame, last frame, from, to)."""
    draw = partial(speck, colour=colour, tall=tall)
    parts = [Part(f"{name}{number}", around(6), draw) for number in range(len(flights))]
    tracks = [
        Keys({start - 1: HIDDEN, start: (Pose(*source), jump), end: (Pose(*goal), linear), end + 1: (HIDDEN, jump)})
        for start, end, source, goal in flights
    ]
    return parts, {part.name: track for part, track in zip(parts, tracks)}


def away(x, y):
    return Pose(x, y, wide=0.5, high=0.5, alpha=0)


def scatter(number):
    return number * 7 % 11 * 3 - 15


def planting():
    thrust, heave = (Pose(2, 2, 22), ease_in), (Pose(8, -17, 62), ease_out)
    shaken = {frame: Pose(26, -50 + frame % 4, -112 - 4 * (frame % 4)) for frame in range(19, 30, 2)}
    tracks = {
        "trowel": Keys({0: Pose(16, -24, 10), 2: thrust, 5: heave, 8: thrust, 11: heave, 13: Pose(14, -22, 40), 16: away(34, -30)}),
        "sack": Keys({14: away(48, -40), 17: (Pose(32, -48, -30), overshoot), **shaken, 33: away(50, -44)}),
        "can": Keys({30: away(62, -44), 33: (Pose(48, -48), overshoot), 35: Pose(46, -52, -40), 44: Pose(42, -54, -48), 48: away(60, -50)}),
    }
    parts = []
    for some, more in (
        shower("clod", "#70401e", 2.4, [(3 + i // 4 * 6, 6 + i // 4 * 6, (-2, -4), (-34 + i % 4 * 7, -8 - i % 4 * 7)) for i in range(8)]),
        shower("grain", "#ffe070", 2.4, [(19 + i * 2 // 3, 23 + i * 2 // 3, (7, -38), (scatter(i), 0)) for i in range(15)]),
        shower("drop", "#6fd0ff", 4, [(35 + i // 2, 38 + i // 2, (6, -33), (scatter(i) - 5, -1)) for i in range(18)]),
    ):
        parts, tracks = parts + some, tracks | more
    parts += [Part("trowel", around(60), trowel), Part("sack", around(26), sack), Part("can", around(48), can)]
    return Puppet("Gardener", parts), Act(49, tracks, {"fertilise": 18, "water": 35})


def pest(draw, spray, arrives, leaves):
    """It turns up at the left rim, and is gone once the mist has reached it."""
    aim = Pose(48, -40, -14)
    tracks = {
        "pest": Keys(arrives | {spray + 2 + frame: pose for frame, pose in leaves.items()}),
        "atomiser": Keys({spray - 6: away(64, -30), spray - 2: (aim, overshoot), spray: aim + Pose(wide=1.12, high=0.88), spray + 2: aim, spray + 7: aim, spray + 11: away(64, -34)}),
        "mist": Keys({spray - 1: away(30, -52), spray + 4: (Pose(-22, -24, wide=1.2, high=1.2), ease_out), spray + 12: Pose(-36, -26, wide=1.7, high=1.7, alpha=0)}),
    }
    parts = [Part("pest", around(55), draw, at=(-24, 1)), Part("mist", around(34), mist), Part("atomiser", around(32), atomiser)]
    return Puppet("Pest", parts), Act(PEST_FRAMES, tracks, {"spray": spray})


def pictures():
    weed = pest(
        thistle,
        12,
        {0: Pose(wide=0.1, high=0.1), 4: (Pose(turn=-18), overshoot), 7: Pose(turn=-6), 10: Pose(turn=-24)},
        {0: Pose(turn=-10), 2: Pose(turn=-30, high=1.1), 7: Pose(turn=-80, high=0.6), 11: Pose(turn=-95, high=0.3, alpha=0)},
    )
    bug = pest(
        lambda art: art.icon("bug", 0, -14, 36),
        8,
        {0: away(-40, -24), 3: (Pose(-4), ease_in), 5: Pose(-4, wide=1.15, high=0.85), 7: Pose(-4)},
        {0: Pose(-4, wide=1.15, high=0.85), 4: (Pose(-18, -40, -100), ease_out), 11: (Pose(-40, 16, -300, alpha=0), ease_in)},
    )
    for name, (puppet, act) in ("GamePlanting", planting()), ("GameWeed", weed), ("GameBug", bug):
        yield from puppet.frames(name, BOX, act, density=DENSITY)
