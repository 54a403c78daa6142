"""People of the bonus games, on one skeleton. They face the player, their feet at 0, 0.

    MERCHANT = figure("Merchant", dressed("#3f8cf5", "#3a5a8c", "#6a3418", hair="#b8441c", hat=turban))
    ANIMATIONS = [onlooker(MERCHANT, "Merchant")]
"""

import math
from dataclasses import dataclass, replace
from functools import partial

from kit.palette import INK, mix
from machines.parts.paint import ball, gilded, inked, line, patterned, rounded, shaded, star
from machines.parts.puppet import SIDES, Act, Keys, Part, Pose, Puppet, blink, ease_in, ease_out, mirrored
from machines.parts.stage import around

SKIN = "#ffc9a0"
HIPS = 88  # above the ground
NECK = 102  # above the hips
ARM = 50  # each half of it
HANDLE = 96  # from the hand to the middle of a mallet's head


@dataclass(frozen=True)
class Costume:
    """Drawings of the right side; limbs hang down from their joints."""

    leg: object
    hips: object
    body: object
    head: object
    eyes: object
    hat: object  # or whatever else on the head follows it late
    upper_arm: object
    forearm: object
    prop: object
    shoulders: int  # half their width
    prop_side: str = "right"


def figure(name, costume, at=(0, 0), under_arms=(), over_all=()):
    """Further parts may hang on "ground", which stays where it is."""
    parts = [Part("ground", around(84, 20), lambda art: art.glow(0, 0, 84, INK, 0.75, 17), at=at)]
    for side, sign in SIDES.items():
        parts.append(
            Part(f"{side} leg", (-80, -20, 80, 100), mirrored(costume.leg, sign), "hips", (sign * 20, 0))
        )
    parts += [
        Part("hips", around(70, 55), costume.hips, "ground", (0, -HIPS), (0, HIPS)),
        Part("body", (-95, -150, 95, 40), costume.body, "hips"),
        Part("head", (-78, -95, 78, 30), costume.head, "body", (0, -NECK), lag=2),
        Part("eyes", around(30, 16), costume.eyes, "head", (0, -36)),
        Part("hat", (-65, -135, 65, 15), costume.hat, "head", pivot=(0, -30), lag=2),
        *under_arms,
    ]
    for side, sign in SIDES.items():
        limb = -36, -30, 36, 80
        shoulder = sign * costume.shoulders, -86
        parts.append(Part(f"{side} arm", limb, mirrored(costume.upper_arm, sign), "body", shoulder))
        if side == costume.prop_side:
            parts.append(Part("prop", (-48, -32, 48, 132), costume.prop, f"{side} hand", (0, ARM)))
        parts.append(Part(f"{side} hand", limb, mirrored(costume.forearm, sign), f"{side} arm", (0, ARM)))
    return Puppet(name, [*parts, *over_all])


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


def flesh(art, colour=SKIN, across=False):
    stops = f"{mix(colour, '#ffffff', 0.4)} 0,{colour} .5,{mix(colour, '#b8483c', 0.45)} 1"
    return art.lin(stops, 1, 0) if across else art.lin(stops)


def face(art, colour=SKIN, jaw=30):
    """From the neck upwards."""
    for side in -1, 1:
        art.ellipse(side * 33, -30, 7, 9, flesh(art, colour), **inked())
    art.path(
        f"M-32 -38C-34 -82 34 -82 32 -38C{jaw + 6} -8 18 6 0 6S{-jaw - 6} -8 -32 -38Z", flesh(art, colour), **inked()
    )
    art.ellipse(-9, -61, 12, 5, "#fff", opacity=".5")
    for side in -1, 1:
        art.glow(side * 21, -21, 12, "#ff4868", 0.6, 9)


def eyes(art, iris, gaze=1.5):
    for side in -1, 1:
        art.ellipse(side * 12, 0, 7.5, 8.5, "#fff", **inked(1.3))
        art.circle(side * 12 + gaze, 1, 4.8, iris)
        art.circle(side * 12 + gaze, 1, 2.7, INK)
        art.circle(side * 12 + gaze - 1.7, -1.5, 1.6, "#fff")


def grin(art, y, half, depth):
    mouth = f"M{-half} {y}Q0 {y + 4} {half} {y}Q{half * 0.7} {y + depth} 0 {y + depth}T{-half} {y}Z"
    art.path(mouth, "#7a0c34", **inked(1.4))
    with art.clip(f'<path d="{mouth}"/>'):
        art.rr(-half, y, 2 * half, depth * 0.45, 0, "#fff")
        art.ellipse(0, y + depth, half * 0.5, depth * 0.3, "#ff6a8a")


def hand(art, colour, r=14):
    art.ellipse(-r * 0.85, ARM - 4, r * 0.42, r * 0.6, flesh(art, colour), **inked(1.6))
    art.rr(-r, ARM - r * 0.8, 2 * r, r * 1.9, r * 0.75, flesh(art, colour), **inked())
    line(
        art,
        "".join(f"M{x * r:.1f} {ARM + r * 0.3:.1f}v{r * 0.65:.1f}" for x in (-0.4, 0.05, 0.5)),
        INK,
        1.3,
        opacity=".6",
    )


def mallet(art, colour, band):
    handle = f"M-5 -20H5V{HANDLE}H-5Z"
    patterned(
        art, handle, "#fff6e6", lambda: line(art, "".join(f"M-8 {y}l16 10" for y in range(-24, HANDLE, 16)), colour, 6)
    )
    ball(art, 0, -22, 7, "#ffc342")
    top = HANDLE - 24
    barrel = f"M-31 {top + 3}Q0 {top - 5} 31 {top + 3}v42Q0 {top + 53} -31 {top + 45}Z"
    patterned(art, barrel, colour, lambda: art.rr(-13, top - 5, 26, 60, 0, band))
    for x in -35, 26:
        gilded(art, x, top, 9, 48, 4)
    star(art, 0, HANDLE, 12, turn=180)


def bang(art):
    """Where a mallet lands."""
    art.glow(0, 0, 70, "#ffe070", 0.9)
    art.rays(0, 0, 70, 12, "#ffffff", 1)
    for x, y, r in (-50, -26, 12), (48, -34, 14), (-24, -54, 8), (58, 6, 8), (-60, 8, 7):
        star(art, x, y, r, turn=x)


def dressed(shirt, trousers, shoes, hair, skin=SKIN, iris="#4a8a5a", hat=None, apron=None, prop=None, beard=None, **more):
    """Ready clothes for a figure in a few colours. hat(art) stands on the head's top, around (0, -66); prop(art) hangs
    down from the hand."""

    def nothing(art):
        pass

    def leg(art):
        art.path("M-12 70H12C30 60 52 62 52 80Q52 90 38 90H-12Z", shaded(art, shoes), **inked())
        art.path("M-20 -4H23C30 20 24 50 15 70H-13C-20 50 -24 20 -20 -4Z", rounded(art, trousers), **inked())

    def hips(art):
        art.path("M-42 -16H42Q50 8 40 22Q0 32 -40 22Q-50 8 -42 -16Z", rounded(art, trousers), **inked())

    def body(art):
        art.path("M-34 -100H34C46 -70 52 -36 46 -8Q0 6 -46 -8C-52 -36 -46 -70 -34 -100Z", rounded(art, shirt), **inked())
        if apron:
            art.path("M-24 -66H24L34 -6Q0 6 -34 -6Z", shaded(art, apron), **inked(1.6))
            for side in -1, 1:
                line(art, f"M{side * 22} -66L{side * 26} -98", apron, 7)
                ball(art, side * 21, -61, 3.6, "#ffd24a", 1)
            art.path("M-15 -38H15V-22Q0 -12 -15 -22Z", shaded(art, mix(apron, "#ffffff", 0.15)), **inked(1.3))

    def head(art):
        art.path("M-38 -34C-44 -92 44 -92 38 -34L34 -8H-34Z", shaded(art, hair), **inked())
        face(art, skin)
        art.path("M-33 -40C-34 -78 34 -78 33 -40Q18 -60 -4 -60Q-24 -58 -33 -40Z", shaded(art, hair), **inked(1.6))
        if beard:
            art.path("M-33 -30C-36 10 -14 26 0 28C14 26 36 10 33 -30Q22 -16 12 -20H-12Q-22 -16 -33 -30Z", shaded(art, beard), **inked(1.6))
        grin(art, -15, 13, 10)
        ball(art, 0, -25, 6.5, mix(skin, "#e8505a", 0.35), 1.3)

    def upper_arm(art):
        art.path("M-14 -6Q0 -20 15 -6C22 14 18 40 11 54Q0 60 -11 54C-18 40 -20 14 -14 -6Z", rounded(art, shirt), **inked())

    def forearm(art):
        art.path("M-11 -4Q0 -15 11 -4Q14 18 9 38H-9Q-14 18 -11 -4Z", flesh(art, skin, across=True), **inked())
        hand(art, skin, 12)

    return Costume(
        leg, hips, body, head, partial(eyes, iris=iris), hat or nothing, upper_arm, forearm, prop or nothing, 40, **more
    )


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


def onlooker(puppet, name, fps=30):
    """Who idles on a stage, cheers prizes and sighs at strikes."""
    return puppet.living(name, fps, idle=IDLE, cheer=CHEER, sigh=SIGH)
