"""The skeleton that the three performers share. They face the player, their feet at 0, 0."""

from dataclasses import dataclass
from functools import partial

from kit.palette import INK, mix
from machines.circus.paint import ball, gilded, inked, line, patterned, star
from machines.parts.puppet import Act, Keys, Part, Pose, Puppet, blink
from machines.parts.stage import around

SKIN = "#ffc9a0"
HIPS = 88  # above the ground
NECK = 102  # above the hips
ARM = 50  # each half of it
HANDLE = 96  # from the hand to the middle of a mallet's head
SIDES = {"left": -1, "right": 1}  # of the screen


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


def mirrored(draw, side, art):
    with art.group(transform=f"scale({side} 1)"):
        draw(art)


def figure(name, costume, at=(0, 0), under_arms=(), over_all=()):
    """Further parts may hang on "ground", which stays where it is."""
    parts = [Part("ground", around(84, 20), lambda art: art.glow(0, 0, 84, INK, 0.75, 17), at=at)]
    for side, sign in SIDES.items():
        parts.append(
            Part(f"{side} leg", (-80, -20, 80, 100), partial(mirrored, costume.leg, sign), "hips", (sign * 20, 0))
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
        parts.append(Part(f"{side} arm", limb, partial(mirrored, costume.upper_arm, sign), "body", shoulder))
        if side == costume.prop_side:
            parts.append(Part("prop", (-48, -32, 48, 132), costume.prop, f"{side} hand", (0, ARM)))
        parts.append(Part(f"{side} hand", limb, partial(mirrored, costume.forearm, sign), f"{side} arm", (0, ARM)))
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
