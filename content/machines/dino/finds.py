"""What the valley's people collect, for a cell of 120. In a win, t runs from 0 to 1."""

import math

from kit.palette import GOLD, INK, mix
from machines.dino import hatchlings, rex, scene
from machines.parts import moves
from machines.parts.motifs import enamel
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.scenes import plain

BONE = "#ffffff 0,#fff4d4 .45,#d8b078 1"


def king(art, t):
    """She roars."""
    with art.at(2, 5, 0.64):
        rex.portrait(art, rex.CHEER, round(t * (rex.CHEER.length - 1)))


def volcano(art, t):
    """Against the night that it makes."""
    art.circle(0, -6, 53, art.rad("#ffd23a 0,#b82a6a .45,#2a1058 1", 0.5, 0.3, 0.75), stroke=art.lin(BONE), stroke_width="5")
    art.glow(0, -26, 48, "#ff9a2a", 0.7 + 0.3 * moves.hump(t))
    with art.group(transform="translate(0 36) scale(0.3 0.27)"):
        scene.volcano(art, 0, 0, 1, plain, erupting=True)
    for x, height in (-34, 26), (30, 34), (-10, 44), (14, 18):
        rise = moves.hump(t, 0.1, 0.9)
        ball(art, x * (0.6 + 0.7 * t), -26 - height * rise, 4 + 2 * rise, "#ff7a1a", 1.4)


def egg(art, t):
    """It trembles, and a small king looks out."""
    art.glow(0, -4, 60, "#ffe07a", 0.85)
    with art.at(0, -8, 1.02, 5 * math.sin(4 * math.tau * t) * moves.hump(t, 0, 0.35)):
        if 0.35 < t < 0.95:
            hatchlings.hatched(art, 4, glad=True)
        else:
            hatchlings.egg(art, "#ffe9a0", "#f0503a")


def three_horn(art, t):
    """A grown one, who tosses his horns."""
    frill = "M-38 16C-62 0 -64 -26 -52 -32C-54 -46 -40 -54 -30 -50C-26 -62 -8 -64 0 -56C8 -64 26 -62 30 -50C40 -54 54 -46 52 -32C64 -26 62 0 38 16Z"
    art.path(frill, shaded(art, "#28b8d8"), **inked(2.8))
    for x, y, r in (-44, -20, 6), (-34, -38, 6), (-14, -48, 6), (14, -48, 6), (34, -38, 6), (44, -20, 6):
        art.circle(x, y, r, art.rad("#fff0a0 0,#ff9a2a 1"), **inked(1.3))
    face = "M-34 -12C-38 -34 -18 -42 0 -42S38 -34 34 -12C34 10 22 20 15 34C11 46 5 50 0 50S-11 46 -15 34C-22 20 -34 10 -34 -12Z"
    art.path(face, shaded(art, "#3a88e8"), **inked(2.8))
    art.ellipse(-8, -33, 15, 5, "#fff", opacity=".45")
    art.path("M-15 30Q0 20 15 30C12 46 6 50 0 50S-12 46 -15 30Z", shaded(art, "#ffc24a"), **inked(2))
    for side in -1, 1:
        tip = -62 - 4 * moves.hump(t)
        art.path(f"M{side * 10} -22C{side * 18} -44 {side * 30} -54 {side * 40} {tip:.1f}C{side * 42} -44 {side * 38} -26 {side * 27} -16Z", art.lin(BONE), **inked(2.4))
        art.ellipse(side * 17, -5, 8.5, 9.5 * (1 - 0.9 * moves.hump(t, 0.45, 0.6)), "#fff", **inked(1.8))
        art.circle(side * 15, -4, 5 * (1 - moves.hump(t, 0.45, 0.6)), INK)
        art.circle(side * 15 - 2, -6, 1.8, "#fff")
        art.circle(side * 6, 24, 2, INK)
    art.path("M-9 20Q-6 6 0 -4Q6 6 9 20Q0 25 -9 20Z", art.lin(BONE), **inked(2))


def amber(art, t):
    """A drop of honey light, and a fly that has been in it for a while."""
    drop = "M2 -54C26 -50 50 -20 48 8C46 36 22 50 -2 50S-48 32 -46 4C-44 -22 -20 -56 2 -54Z"
    art.path(drop, art.rad("#fffbc8 0,#ffd24a .35,#f08a14 .75,#a8400a 1", 0.42, 0.36, 0.7), **inked(3))
    with art.clip(f'<path d="{drop}"/>'):
        art.path("M-50 24Q-14 6 12 26T60 14V60H-50Z", "#ff9a1a", opacity=".4")
        sheen = -90 + 180 * t
        art.path(f"M{sheen - 16} 60L{sheen + 24} -60h18L{sheen + 2} 60Z", "#ffffff", opacity=".5")
    with art.at(2, 4, 1.12, 24):
        for side in -1, 1:
            art.path(f"M0 -6C{side * 12} -24 {side * 28} -20 {side * 24} -4C{side * 20} 4 {side * 8} 2 0 -2Z", "#fffbe0", opacity=".8", stroke="#6a2a0a", stroke_width="1.3")
            line(art, f"M{side * 3} 4l{side * 9} 6l{side * 2} 8M{side * 3} 9l{side * 6} 9", "#5a2008", 1.8)
        art.ellipse(0, 7, 5.5, 13, art.lin("#8a3a10 0,#4a1606 1"), **inked(1))
        art.circle(0, -9, 5.5, "#4a1606")
    art.ellipse(-20, -24, 6, 15, "#ffffff", opacity=".75", transform="rotate(34 -20 -24)")


def ammonite(art, t):
    """A curled shell of stone, which rolls once around."""
    with art.at(0, 0, 1, 360 * moves.smooth(t)):
        art.circle(0, 0, 51, shaded(art, "#c858b8"), **inked(3))
        points = []
        for step in range(70):
            angle, r = step * 0.27, 50 * 0.968**step
            points.append((r * math.cos(angle), r * math.sin(angle)))
        for step in range(0, 46):
            angle = step * 0.27
            outer, inner = 50 * 0.968**step - 2, 50 * 0.968 ** (step + 23) + 2
            line(art, f"M{outer * math.cos(angle):.1f} {outer * math.sin(angle):.1f}L{inner * math.cos(angle + 0.1):.1f} {inner * math.sin(angle + 0.1):.1f}", "#ffc8f0", max(3.4 - step * 0.05, 1), opacity=".75")
        spiral = "M" + "L".join(f"{x:.1f} {y:.1f}" for x, y in points)
        line(art, spiral, INK, 3.6)
        art.circle(0, 0, 5, "#ffe0f8", **inked(1.4))
    art.ellipse(-18, -28, 20, 8, "#fff", opacity=".45", transform="rotate(-30 -18 -28)")


def hewn(art, character, colour, t):
    """A letter of coloured rock in a rim of bone, with a young fern at its foot."""
    size = 100 if len(character) == 1 else 90
    rim = "#fffbe8 0,#f0dcae .5,#b88a50 1"
    layers = (INK, INK, 24, 6), (INK, INK, 24, 0), ("#7a4a20", "#7a4a20", 18, 4), (rim, "#f4e2b8", 17, 0)
    layers += (mix(colour, INK, 0.5), mix(colour, INK, 0.5), 5, 1), (enamel(colour), "none", 0, 0)
    art.arc(0, -1, character, size, 0, "title", layers=layers)
    x = {"10": 46, "J": 40}.get(character, 30)  # clear of the J's hook
    sway = 10 * math.sin(2 * math.tau * t)
    for length, turn in (22, -52), (27, -12), (22, 26):
        scene.frond(art, x, 52, length, turn + sway, "#6cc832", turn < 0)


def headdress(art):
    """Feathers, fangs and a flower of the valley."""
    for turn, colour in (-46, "#ff7a2a"), (46, "#ff7a2a"), (-24, "#8ad82e"), (24, "#8ad82e"), (0, "#ffd23a"):
        art.leaf(0, -92, 108, turn, colour, 0.5)
    art.path("M-88 -76Q0 -124 88 -76L84 -54Q0 -98 -84 -54Z", shaded(art, "#a8501c"), **inked(4))
    for x in -60, -36, 36, 60:
        y = -86 + x * x * 0.0052
        art.path(f"M{x - 9} {y:.0f}H{x + 9}L{x} {y + 30:.0f}Z", art.lin(BONE), **inked(3))
    for turn in range(0, 360, 72):
        with art.at(0, -88, 1, turn):
            art.ellipse(0, -15, 10, 14, shaded(art, "#ff5a7a"), **inked(2.6))
    ball(art, 0, -88, 9, "#ffd23a", 2.6)


def plate(art, colour):
    """A collar of fangs around a disc of amber."""
    for step in range(18):
        with art.at(0, 0, 1, 20 * step):
            art.path("M-8 -46L0 -64L8 -46Z", art.lin(BONE), **inked(2))
    art.circle(0, 0, 49, art.lin(GOLD), **inked(2.4))
    art.circle(0, 0, 43, art.rad(f"#fffbd0 0,{colour} .55,{mix(colour, '#5a1008', 0.65)} 1", 0.5, 0.4, 0.65), **inked(2))
