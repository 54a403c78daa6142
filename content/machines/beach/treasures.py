"""What lies on the beach, for a cell of 120. In a win, t runs from 0 to 1."""

import math

from kit.palette import GOLD, INK, mix
from machines.beach import crab, scene
from machines.parts import moves
from machines.parts.motifs import enamel
from machines.parts.paint import inked, line, shaded
from machines.parts.puppet import Act, Keys, Pose, ease_in, ease_out
from machines.parts.scenes import plain


def raised(side):
    """A claw that he keeps up, and so within his cell."""
    return lambda t: Pose(turn=-side * (38 + 5 * math.sin(2 * math.tau * t)))


DANCE = Act(
    45,
    {
        "shell": Keys(
            {
                0: Pose(),
                6: Pose(wide=1.04, high=0.9),
                14: (Pose(y=-12, turn=-4), ease_out),
                21: (Pose(wide=1.04, high=0.9), ease_in),
                29: (Pose(y=-12, turn=4), ease_out),
                36: (Pose(wide=1.03, high=0.93), ease_in),
                44: Pose(),
            }
        ),
        **crab.scuttle(4),
        **crab.claws(raised(-1), raised(1), 3),
    },
)


def dancer(art, t):
    """The crab, who cheers."""
    with art.at(0, 16, 0.76):
        crab.portrait(art, DANCE, round(t * (DANCE.length - 1)))


def star(art, x, y, r, colour="#ff9a3a", turn=0):
    """A starfish."""
    with art.at(x, y, r / 50, turn):
        points = []
        for arm in range(5):
            angle = math.radians(72 * arm - 90)
            tip, side = (50 * math.cos(angle), 50 * math.sin(angle)), math.radians(72 * arm - 54)
            points.append((tip, (21 * math.cos(side), 21 * math.sin(side))))
        start = points[-1][1]
        shape = f"M{start[0]:.1f} {start[1]:.1f}" + "".join(
            f"Q{tip[0] * 1.12 - notch[0] * 0.35:.1f} {tip[1] * 1.12 - notch[1] * 0.35:.1f} {tip[0]:.1f} {tip[1]:.1f}"
            f"Q{tip[0] * 0.95 + notch[0] * 0.5:.1f} {tip[1] * 0.95 + notch[1] * 0.5:.1f} {notch[0]:.1f} {notch[1]:.1f}"
            for tip, notch in points
        )
        light = f"{mix(colour, '#ffffff', 0.65)} 0,{colour} .55,{mix(colour, '#8a1030', 0.5)} 1"
        art.path(f"{shape}Z", art.rad(light, 0.5, 0.45, 0.6), stroke=INK, stroke_width="3", stroke_linejoin="round")
        for arm in range(5):
            angle = math.radians(72 * arm - 90)
            for step in 12, 22, 32, 41:
                art.circle(step * math.cos(angle), step * math.sin(angle), 3.6 - step * 0.04, "#fff4d0", opacity=".9")


def winking_star(art, t):
    star(art, 0, 4, 56, turn=72 * moves.smooth(t))
    for side in -1, 1:
        art.ellipse(side * 10, -1, 6.5, 7.5 * (1 - 0.85 * moves.hump(t, 0.3, 0.6) * (side > 0)), "#fff", **inked(1.6))
        art.circle(side * 10, 0, 3.2 * (1 - moves.hump(t, 0.3, 0.6) * (side > 0)), INK)
    line(art, "M-9 13Q0 21 9 13", INK, 2.6)


def sandcastle(art, t):
    art.glow(0, 4, 58, "#fff0b0", 0.8)
    with art.at(0, 20, 0.84, 2 * math.sin(math.tau * t)):
        scene.castle(art, 0, 0, plain)
    art.path("M-58 42Q-34 25 0 27T58 42Q30 52 0 52T-58 42Z", shaded(art, "#f8d080"), **inked(1.8))


def chest(art, t):
    """It comes out of the sand."""
    is_open = 0.35 < t < 0.95
    art.glow(0, -4, 60, "#ffe07a", 0.8)
    art.chest(0, -6 if is_open else -10, 82, "#1a9ab8", opened=is_open)
    art.path("M-60 34Q-40 14 -14 24T30 20T60 34Q30 48 0 47T-60 34Z", shaded(art, "#f8d080"), **inked(1.8))


def buoyant(art, character, colour, t):
    """A letter as an air mattress: a white rim, two colours of ribs, and a valve."""
    size = 102 if len(character) == 1 else 92
    rim = "#ffffff 0,#e8f8ff .5,#8ac8e0 1"
    layers = (INK, INK, 25, 5), (INK, INK, 25, 0), ("#5a9ab8", "#5a9ab8", 19, 3), (rim, "#ffffff", 18, 0)
    layers += (mix(colour, INK, 0.45), mix(colour, INK, 0.45), 4, 0.8), (enamel(colour), "none", 0, 0)
    with art.at(0, -1, 1, 4 * math.sin(math.tau * t)):
        art.arc(0, 0, character, size, 0, "party", layers=layers)
    star(art, 30 if len(character) == 1 else 50, 32, 15, "#ffb02a", 20)


def clownfish(art, t):
    """It swims to the left, and blows a bubble."""
    beat = 1 - 0.25 * math.sin(2 * math.tau * t) ** 2
    with art.group(transform=f"translate(34 2) scale({beat:.3f} 1)"):
        art.path("M-4 0C8 -24 26 -32 34 -26C28 -12 28 12 34 26C26 32 8 24 -4 0Z", shaded(art, "#ff8a20"), **inked(2.6))
    for d in "M-18 -30Q4 -56 30 -34L20 -18Z", "M-4 28Q10 50 26 36L18 18Z":
        art.path(d, shaded(art, "#ff7a10"), **inked(2.6))
    body = "M-56 2C-46 -36 10 -46 40 -4Q44 2 40 8C10 46 -46 38 -56 2Z"
    art.path(body, shaded(art, "#ff9a2a"), **inked(2.6))
    with art.clip(f'<path d="{body}"/>'):
        for x, width in (-24, 13), (10, 13), (34, 8):
            for colour, more in (INK, 5), ("#ffffff", 0):
                art.path(f"M{x} -50Q{x + 12} 0 {x} 50", stroke=colour, stroke_width=width + more)
        art.path("M-60 4Q-10 -52 44 -4V-60H-60Z", "#fff", opacity=".3")
    art.path(body, **inked(2.6))
    art.path("M-8 4Q10 -6 14 8Q12 22 -6 16Z", shaded(art, "#ffb04a"), **inked(2))
    art.circle(-40, -6, 8.5, "#fff", **inked(1.8))
    art.circle(-42, -5, 4.6, INK)
    art.circle(-43.5, -7, 1.6, "#fff")
    line(art, "M-54 9Q-46 14 -42 9", INK, 2.4)
    for x, y, r in (-62, -22, 6), (-54, -38, 4):
        art.circle(x, y - 14 * moves.hump(t), r, "#d8fffc", fill_opacity=".5", stroke="#ffffff", stroke_width="1.6")


def swimmer(art, t):
    with art.at(-3, 2, 0.88):
        clownfish(art, t)


def coconut(art, t):
    """A drink in half a shell, whose umbrella turns."""
    line(art, "M12 -6L26 -56L42 -60", INK, 10)
    line(art, "M12 -6L26 -56L42 -60", "#ff5a8a", 6)
    with art.at(-16, -22, 1, -14 + 12 * math.sin(2 * math.tau * t) * (1 - t)):
        line(art, "M0 22V-28", "#8a5a2a", 3.4)
        for rib in range(6):
            left, right = -36 + 12 * rib, -24 + 12 * rib
            colour = ("#30c8e0", "#fff8e8")[rib % 2]
            art.path(f"M0 -36L{left} -8Q{left + 6} -13 {right} -8Z", shaded(art, colour), **inked(1.6))
    art.path("M-50 -8C-52 30 -28 50 0 50S52 30 50 -8Z", shaded(art, "#a8683a"), **inked(2.8))
    for x in range(-36, 40, 12):
        line(art, f"M{x} {14 + abs(x) * 0.1:.0f}q3 10 {-x * 0.12:.0f} 20", "#6a3418", 2, opacity=".7")
    art.ellipse(0, -8, 50, 13, "#fff8ec", **inked(2.4))
    art.ellipse(0, -7, 40, 8.5, art.lin("#fff0a0 0,#ffb83a 1"), stroke="#e08a2a", stroke_width="1")
    star(art, 33, 2, 14, "#ff5a8a", 18)


def plate(art, colour):
    """A swimming ring behind what is special."""
    for step in range(12):
        turn = math.radians(30 * step)
        to = math.radians(30 * step + 30)
        wedge = f"M{42 * math.cos(turn):.1f} {42 * math.sin(turn):.1f}L{59 * math.cos(turn):.1f} {59 * math.sin(turn):.1f}A59 59 0 0 1 {59 * math.cos(to):.1f} {59 * math.sin(to):.1f}L{42 * math.cos(to):.1f} {42 * math.sin(to):.1f}A42 42 0 0 0 {42 * math.cos(turn):.1f} {42 * math.sin(turn):.1f}Z"
        art.path(wedge, (colour, "#ffffff")[step // 2 % 2])
    art.circle(0, 0, 43, art.rad("#c8fff8 0,#38d0e0 .6,#0c7ab0 1", 0.5, 0.4, 0.6))
    art.circle(0, 0, 51, stroke=art.lin("#fff/.55 0,#fff/0 .4,#300828/.35 1"), stroke_width="17")
    for r in 42.5, 59.5:
        art.circle(0, 0, r, stroke=INK, stroke_width="3")
    art.circle(0, 0, 57, stroke=art.lin(GOLD), stroke_width="2", opacity=".8")
