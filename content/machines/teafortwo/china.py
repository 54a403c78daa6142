"""The teapot who asks to tea, and her friend the sugar bowl: both with their feet at 0, 0."""

import math
from functools import partial

from kit.palette import INK, mix
from machines.parts.moves import within
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.puppet import Act, Keys, Part, Pose, Puppet, blink, during, ease_in, ease_out, mirrored, shake
from machines.parts.stage import around

MINT, PINK, GOLD = "#5cd0b0", "#ff9cc0", "#ffc83a"
PORCELAIN = "#ffffff 0,#fdfaf4 .45,#d8e4e4 .8,#a8bcc4 1"
BELLY = "M0 -104C-46 -104 -64 -80 -64 -54C-64 -22 -34 -8 0 -8S64 -22 64 -54C64 -80 46 -104 0 -104Z"


def rose(art, x, y, r, colour="#ff6a9a"):
    for turn in 60, 180, 300:
        art.leaf(x + r * 1.1 * math.cos(math.radians(turn)), y + r * 1.1 * math.sin(math.radians(turn)), r * 1.2, turn, "#4cb87a")
    art.circle(x, y, r, shaded(art, colour), stroke=mix(colour, INK, 0.55), stroke_width="1.2")
    for size, lean in (0.62, 0), (0.3, 0.5):
        art.path(f"M{x - r * size:.1f} {y}A{r * size:.1f} {r * size:.1f} 0 1 1 {x + r * size * lean:.1f} {y + r * size:.1f}", stroke=mix(colour, "#7a0c3a", 0.6), stroke_width="1.3", stroke_linecap="round")


def belly(art, band, roses):
    for side in -1, 1:
        art.path(f"M{side * 18} -12L{side * 40} -12L{side * 46} 2H{side * 24}Z", shaded(art, GOLD), **inked(2.2))
    art.path(BELLY, art.lin(PORCELAIN), **inked(3))
    with art.clip(f'<path d="{BELLY}"/>'):
        art.path("M-70 -34Q0 -14 70 -34V0H-70Z", art.lin(f"{mix(band, '#ffffff', 0.4)} 0,{band} .5,{mix(band, INK, 0.35)} 1"))
        line(art, "M-70 -35Q0 -15 70 -35", GOLD, 4)
        for x in -46, -16, 16, 46:
            art.circle(x, -16 + abs(x) * -0.12, 3.4, "#ffffff")
        art.path("M-70 -96Q0 -84 70 -96V-110H-70Z", band)
        line(art, "M-70 -95Q0 -83 70 -95", GOLD, 3)
    art.ellipse(-34, -76, 8, 13, "#ffffff", opacity=".95", transform="rotate(24 -34 -76)")
    for side in -1, 1:
        art.glow(side * 34, -46, 14, "#ff7aa0", 0.9, 10)
        rose(art, side * 52, -62, 7, roses)
    art.path("M-15 -48Q0 -32 15 -48Q9 -32 0 -32T-15 -48Z", "#8a1c3c", **inked(2))
    art.path("M-7 -38Q0 -42 7 -38Q4 -33 0 -33T-7 -38Z", "#ff8a9c")


def eyes(art):
    for side in -1, 1:
        art.ellipse(side * 17, 0, 9, 11, "#ffffff", **inked(2))
        art.circle(side * 16, 1.5, 6, "#3c8a6a")
        art.circle(side * 16, 2, 3.8, INK)
        art.circle(side * 16 - 2, -2, 2.2, "#fff")
        for turn in -34, -6, 22:
            angle = math.radians(turn * side - 90)
            line(art, f"M{side * 17 + 8 * math.cos(angle):.1f} {11 * math.sin(angle):.1f}L{side * 17 + 13 * math.cos(angle):.1f} {16 * math.sin(angle):.1f}", INK, 2)


def lid(art, band, knob):
    art.path("M-40 0C-36 -24 36 -24 40 0Q0 12 -40 0Z", art.lin(PORCELAIN), **inked(2.6))
    art.path("M-33 -8C-26 -22 26 -22 33 -8Q0 2 -33 -8Z", band, opacity=".85")
    art.path("M-42 -1Q0 12 42 -1L42 4Q0 17 -42 4Z", shaded(art, GOLD), **inked(1.8))
    if knob == "bow":
        for side in -1, 1:
            art.path(f"M0 -24C{side * 12} -42 {side * 26} -36 {side * 24} -24C{side * 24} -14 {side * 10} -16 0 -24Z", shaded(art, PINK), **inked(2))
    ball(art, 0, -24, 8, GOLD, 2.2)


def spout(art):
    art.path("M-14 16C22 14 12 -18 28 -42L46 -38C40 -12 40 26 -8 34Z", art.lin(PORCELAIN), **inked(2.8))
    art.path("M26 -46L50 -40L46 -33L24 -39Z", shaded(art, GOLD), **inked(1.8))


def handle(art):
    for colour, width in (INK, 18), ("#f4f4f0", 12), (MINT, 4):
        line(art, "M10 -22C-46 -34 -48 30 8 22", colour, width)
    ball(art, -26, -12, 5, GOLD, 1.6)


def ear(art):
    for colour, width in (INK, 15), ("#f4f4f0", 9.5), (PINK, 3.4):
        line(art, "M-6 -14C26 -24 28 18 -6 12", colour, width)


def puff(art):
    art.path("M-4 10C-22 10 -22 -10 -6 -10C-4 -26 20 -24 18 -8C32 -6 28 12 14 10Z", "#ffffff", opacity=".85", stroke="#b8d8d8", stroke_width="1.4")


def cube(art):
    art.path("M-9 -6L2 -11L11 -5V6L0 12L-9 6Z", art.lin("#ffffff 0,#d8e8f4 1"), **inked(1.8))
    line(art, "M-9 -6L0 0L11 -5M0 0V12", "#8aa8c0", 1.4)


def ground():
    return Part("ground", around(84, 15), lambda art: art.glow(0, 2, 78, INK, 0.7, 11))


def pot_parts():
    yield ground()
    yield Part("handle", (-48, -44, 24, 40), handle, "body", (-56, -58))
    yield Part("puff", around(34, 30), puff, "spout", (46, -62))
    yield Part("spout", (-20, -56, 58, 42), spout, "body", (56, -54))
    yield Part("lid", (-48, -48, 48, 16), partial(lid, band=MINT, knob="ball"), "body", (0, -100))
    yield Part("body", (-72, -112, 72, 8), partial(belly, band=MINT, roses="#ff6a9a"), "ground", (0, 0))
    yield Part("eyes", around(38, 24), eyes, "body", (0, -66))


def bowl_parts():
    yield ground()
    yield Part("puff", around(16), cube, "body", (0, -112))
    yield Part("left ear", (-32, -32, 14, 26), mirrored(ear, -1), "body", (-62, -58))
    yield Part("right ear", (-14, -32, 32, 26), ear, "body", (62, -58))
    yield Part("lid", (-48, -48, 48, 16), partial(lid, band=PINK, knob="bow"), "body", (0, -100))
    yield Part("body", (-72, -112, 72, 8), partial(belly, band=PINK, roses="#8a8af0"), "ground", (0, 0))
    yield Part("eyes", around(38, 24), eyes, "body", (0, -66))


TEAPOT, SUGAR = Puppet("Teapot", list(pot_parts())), Puppet("Sugar", list(bowl_parts()))


def rising(start, end, height, size=1.0):
    """Steam, or a lump of sugar that leaps."""

    def move(t):
        way = within(t, start, end)
        return Pose(y=-height * way, x=5 * math.sin(9 * way), wide=size * (0.5 + way * 0.8), high=size * (0.5 + way * 0.8), alpha=math.sin(math.pi * way) ** 0.6)

    return move


def leaping(start, end, height):
    def move(t):
        way = within(t, start, end)
        return Pose(y=22 - 4 * height * way * (1 - way), turn=360 * way, alpha=float(0 < way < 1))

    return move


def idle(extra):
    return Act(
        90,
        {
            "body": lambda t: Pose(turn=3 * math.sin(math.tau * t), high=1 + 0.02 * math.sin(2 * math.tau * t), wide=1 - 0.012 * math.sin(2 * math.tau * t)),
            "lid": during(0.5, 0.72, lambda t: Pose(y=-5 * abs(math.sin(3 * math.pi * t)), turn=4 * math.sin(math.tau * 2 * t))),
            "eyes": blink(0.3, 0.06),
            "puff": extra,
        },
    )


def cheer(lean, extra):
    return Act(
        45,
        {
            "body": Keys({0: Pose(), 6: Pose(high=0.84, wide=1.1), 14: (Pose(y=-30, turn=lean, high=1.08, wide=0.95), ease_out), 24: Pose(turn=lean), 32: Pose(turn=-lean / 3), 44: Pose()}),
            "lid": Keys({0: Pose(), 8: Pose(), 15: (Pose(y=-34, turn=-18), ease_out), 23: (Pose(), ease_in), 27: Pose(y=-9), 31: Pose(), 44: Pose()}),
            "eyes": Keys({0: Pose(), 8: Pose(high=1.12, wide=1.06), 36: Pose(high=1.12, wide=1.06), 44: Pose()}),
            "puff": extra,
        },
    )


SIGH = Act(
    45,
    {
        "body": Keys({0: Pose(), 14: Pose(high=0.88, wide=1.06, turn=-4), 32: Pose(high=0.88, wide=1.06, turn=4), 44: Pose()}),
        "lid": during(0.1, 0.8, shake(5, 3)),
        "eyes": Keys({0: Pose(), 10: Pose(high=0.35), 34: Pose(high=0.35), 44: Pose()}),
        "puff": Pose(alpha=0),
    },
)
STEAMING, CHEERING = idle(rising(0.1, 0.85, 40)), cheer(16, rising(0.3, 0.95, 64, 1.2))
WAITING, LEAPING = idle(leaping(0.52, 0.72, 16)), cheer(-10, leaping(0.28, 0.62, 26))
REST = Act(1, {"puff": Pose(alpha=0)})
