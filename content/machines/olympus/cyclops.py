"""Who hides where nobody looked for him. In a vase he shows himself from the waist up; later he sits at its foot."""

import math

from kit.palette import INK, mix
from machines.parts.paint import ball, inked, line
from machines.parts.people import STRONG, Person, person
from machines.parts.puppet import SIDES, Puppet

SKIN, DARK, HAIR, LEATHER = "#a8bc62", "#4a6434", "#5a2c22", "#a8602c"


def hide(art, x2=0, y2=1):
    return art.lin(f"{mix(SKIN, '#ffffc8', 0.5)} 0,{SKIN} .45,{mix(SKIN, DARK, 0.75)} 1", x2, y2)


def tufts(art):
    """Of hair that has never seen a comb."""
    shape = "M-72 34"
    for step in range(13):
        turn, far = math.radians(196 + 16.4 * step), 117 + 9 * math.sin(step * 2.4)
        tip, valley = turn + 0.06, turn + 0.2
        shape += f"Q{100 * math.cos(turn - 0.12):.0f} {104 * math.sin(turn - 0.12) - 12:.0f} {far * math.cos(tip):.0f} {far * math.sin(tip) - 8:.0f}"
        shape += f"Q{106 * math.cos(tip + 0.1):.0f} {106 * math.sin(tip + 0.1) - 8:.0f} {90 * math.cos(valley):.0f} {90 * math.sin(valley) - 8:.0f}"
    art.path(f"{shape}L72 34Z", art.lin(f"{mix(HAIR, '#ff9a5a', 0.4)} 0,{HAIR} .5,{mix(HAIR, INK, 0.6)} 1"), **inked(4.4))


def head(art):
    """His one eye lies over its closed lid."""
    for side in -1, 1:
        with art.group(transform=f"scale({side} 1)"):
            art.path("M-68 -12C-84 -34 -112 -34 -108 -14C-106 4 -88 22 -68 20Z", hide(art), **inked(4))
            art.path("M-74 -6C-84 -20 -98 -20 -97 -12C-94 0 -84 8 -74 8Z", "#7a4a3a", opacity=".55")
            art.circle(-98, 14, 8, stroke=INK, stroke_width="7.5")
            art.circle(-98, 14, 8, stroke="#ffc83a", stroke_width="4")
    art.path("M0 -94C-56 -94 -78 -60 -76 -14C-84 20 -80 62 -52 80Q-24 94 0 94T52 80C80 62 84 20 76 -14C78 -60 56 -94 0 -94Z", hide(art), **inked(4.4))
    for side in -1, 1:
        art.glow(side * 52, 34, 25, "#e8603a", 0.45, 18)
        line(art, f"M{side * 40} 18Q{side * 52} 26 {side * 62} 20", DARK, 3, opacity=".6")
    for x, y, r in (-48, -66, 4), (-34, -76, 3), (58, -46, 3.4), (-60, 4, 3):
        art.circle(x, y, r, DARK, opacity=".45")
    art.ellipse(0, -20, 50, 42, mix(SKIN, DARK, 0.55), opacity=".8")
    art.ellipse(0, -20, 44, 37, hide(art), **inked(3))
    line(art, "M-43 -16Q0 16 43 -16", INK, 5)
    line(art, "M-26 -1L-32 8M0 4V13M26 -1L32 8", INK, 3.6)
    jaw = "M-50 50C-30 40 30 40 50 50C46 76 22 82 0 82S-46 76 -50 50Z"
    art.path(jaw, art.lin("#4a0a20 0,#8a1c34 1"), **inked(3.6))
    with art.clip(f'<path d="{jaw}"/>'):
        art.ellipse(0, 84, 28, 14, "#e8607a")
        for x in -22, -7, 8, 22:
            art.rr(x - 6.5, 38, 13, 15, 4, art.lin("#ffffff 0,#e8dcb0 1"), **inked(1.8))
    for side in -1, 1:
        art.path(f"M{side * 46} 70C{side * 44} 52 {side * 40} 42 {side * 34} 34C{side * 28} 46 {side * 26} 58 {side * 27} 72Q{side * 37} 80 {side * 46} 70Z", art.lin("#ffffff 0,#fff0c4 .5,#c8a868 1"), **inked(2.8))
    art.path("M-25 32C-30 18 -16 12 -10 16Q0 8 10 16C16 12 30 18 25 32C20 42 8 38 0 40C-8 38 -20 42 -25 32Z", art.lin(f"{mix(SKIN, '#ffb08a', 0.6)} 0,{mix(SKIN, '#c85a3a', 0.5)} 1"), **inked(3.2))
    for side in -1, 1:
        art.ellipse(side * 10, 34, 5, 3.4, "#5a2030")
    art.ellipse(-6, 20, 6, 3, "#ffffff", opacity=".5")


def eye(art):
    art.ellipse(0, -19, 43, 36, art.lin("#d8c8b0 0,#ffffff .35,#fff6e0 1"), **inked(3.6))
    for way in "M-39 -20L-28 -18L-25 -23", "M38 -14L27 -14L24 -9M30 -2L21 -4", "M-32 -2L-23 -6":
        line(art, way, "#e0605a", 1.8, opacity=".8")
    art.circle(0, -18, 25, art.rad("#fff27a 0,#ffa01a .5,#a8320c 1", 0.5, 0.7, 0.7), stroke="#3a1010", stroke_width="3.6")
    for step in range(16):
        turn = math.tau * step / 16
        line(art, f"M{14 * math.cos(turn):.1f} {14 * math.sin(turn) - 18:.1f}L{21 * math.cos(turn):.1f} {21 * math.sin(turn) - 18:.1f}", "#7a2008", 2, opacity=".5")
    art.circle(0, -18, 11.5, "#1c0814")
    art.circle(-9, -28, 7.6, "#ffffff")
    art.circle(10, -10, 3.6, "#ffffff", opacity=".8")
    art.path("M-47 -18C-42 -64 42 -64 47 -18C30 -42 -30 -42 -47 -18Z", hide(art), **inked(3.4))


def brow(art):
    """One, for one eye."""
    shape = "M-60 -50Q-68 -58 -66 -70Q-56 -66 -50 -66Q-48 -78 -38 -82Q-34 -74 -26 -72Q-20 -84 -8 -84Q-4 -76 0 -74Q4 -76 8 -84Q20 -84 26 -72Q34 -74 38 -82Q48 -78 50 -66Q56 -66 66 -70Q70 -60 60 -50C38 -64 18 -58 0 -49C-18 -58 -38 -64 -60 -50Z"
    art.path(shape, art.lin(f"{mix(HAIR, '#ff9a5a', 0.3)} 0,{mix(HAIR, INK, 0.4)} 1"), **inked(3.6))


def chest(art):
    shape = "M-16 -108C-38 -106 -52 -98 -54 -82C-54 -62 -46 -50 -40 -36C-34 -22 -32 -10 -30 0Q0 12 30 0C32 -10 34 -22 40 -36C46 -50 54 -62 54 -82C52 -98 38 -106 16 -108Z"
    art.path(shape, hide(art), **inked(2.6))
    line(art, "M-46 -66Q-22 -50 0 -62Q22 -50 46 -66M0 -84V-60M0 -52V-12M-24 -40Q-12 -34 -6 -38M24 -40Q12 -34 6 -38M-22 -24Q-12 -18 -6 -22M22 -24Q12 -18 6 -22", DARK, 2.2, opacity=".65")
    for x, y in (-8, -74), (8, -76), (-3, -68), (4, -62), (0, -80):
        line(art, f"M{x} {y}l{-2 if x < 0 else 2} 6", HAIR, 2)
    with art.clip(f'<path d="{shape}"/>'):
        for colour, width in (INK, 17), (LEATHER, 12.5), (mix(LEATHER, "#ffffff", 0.35), 2):
            line(art, "M-50 -100Q-6 -50 44 -4", colour, width)
    art.path(shape, **inked(2.6))
    for x, y in (-34, -83), (-12, -58), (12, -35):
        ball(art, x, y, 4.4, "#ffd24a", 1.5)


def hips(art):
    """In fur, as he sits."""
    art.path("M-34 -14H34C48 -4 52 14 46 26L34 20L26 30L14 22L2 32L-10 22L-22 30L-32 20L-46 26C-52 14 -48 -4 -34 -14Z", art.lin("#e0a058 0,#a8602c .5,#5c2e18 1"), **inked(2.6))
    for x, y in (-28, 4), (-8, 0), (14, 6), (32, 2), (0, 14):
        art.ellipse(x, y, 5, 3.6, "#5c2e18", opacity=".6")


def sole(art):
    """A leg that points at the player."""
    art.path("M-16 -14C-18 -28 18 -30 20 -12L18 10H-14Z", hide(art), **inked(2.4))
    art.path("M-15 6C-20 -18 22 -20 21 4C20 18 16 28 3 28S-12 20 -15 6Z", art.lin(f"{mix(SKIN, '#ffd0a0', 0.6)} 0,{mix(SKIN, '#c87a4a', 0.4)} 1"), **inked(2.4))
    art.path("M-8 14Q3 8 14 14Q12 23 3 23T-8 14Z", "#b86a4a", opacity=".4")
    for x, y, r in (-13, -11, 6.6), (-3, -16, 5.2), (6, -16.5, 4.8), (14, -13.5, 4.4), (20, -8, 4):
        art.circle(x, y, r, hide(art), **inked(2))


def wristband(art):
    art.path("M-8 24Q0 28 8 24L7 40Q0 44 -7 40Z", art.lin(f"{mix(LEATHER, '#ffffff', 0.3)} 0,{LEATHER} .5,{mix(LEATHER, INK, 0.5)} 1"), **inked(1.8))
    ball(art, 0, 33, 3, "#ffd24a", 1.2)


def soot(art):
    """What a bolt leaves on a face."""
    for x, y, wide, high in (-46, 8, 24, 17), (50, -44, 22, 18), (34, 58, 26, 14), (-30, -72, 30, 14):
        art.glow(x, y, wide, INK, 0.85, high)


def brute():
    """His legs lie before him, and not under him."""
    made = person(
        "Cyclops",
        Person(
            skin=SKIN, head=head, eyes=eye, back_hair=tufts, hat=brow, body=chest, hips=hips, leg=sole, cuff=wristband, locks=soot,
            shoulders=46, build=1.24, **STRONG,
        ),
    )  # fmt: skip
    legs = [made.parts.pop(f"{side} leg") for side in SIDES]
    return Puppet(made.name, [*made.parts.values(), *legs])


CYCLOPS = brute()
