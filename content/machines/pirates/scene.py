"""A lagoon: in the afternoon, and by moonlight for the free spins."""

from kit.palette import INK, mix
from machines.parts import drift
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, plain, sky, stars, vignette

DRIFT = drift.rising(drift.bubble, "#a0f0ff")


def afternoon(art):
    sky(art, "#0f4aa8 0,#1fa0dc .28,#7fe0e0 .48,#ffe3a0 .6,#ffb27a .7")
    art.glow(430, -40, 220, "#fff3c0", 0.9)
    for x, y, size in (-420, -180, 0.9), (440, -230, 1), (560, -120, 0.6), (-560, -230, 0.8):
        with art.at(x, y, size):
            cloud = "M-50 28A20 20 0 0 1 -46 -12A33 33 0 0 1 16 -22A25 25 0 0 1 50 -6A17 17 0 0 1 54 28Z"
            art.path(cloud, art.lin("#ffffff 0,#fff0e8 .6,#f0c8d0/.85 1"))
    lagoon(art, plain)


def moonlight(art):
    sky(art, "#050a30 0,#0c2470 .35,#1a58a8 .58")
    stars(art, 170, 380)
    art.glow(405, -130, 150, "#c8ecff", 0.6)
    art.circle(405, -130, 32, art.lin("#ffffff 0,#c8e0ff 1"))
    lagoon(art, lambda colour: mix(colour, "#1420a0", 0.58))
    art.bokeh(LEFT, -20, RIGHT - LEFT, 200, 60, ("#8fffe8", "#c8ecff"), 2, 7)


def lagoon(art, lit):
    art.path(
        "M-620 20Q-480 -110 -390 0T-250 20Z M470 20Q560 -60 640 20Z", art.lin(f"{lit('#3f8fb0')} 0,{lit('#2a6f9c')} 1")
    )
    galleon(art, 405, 14, lit)
    for y, crest, trough in (14, "#2fd0d8", "#1290c0"), (52, "#18b0cc", "#0c70a8"), (94, "#1090bc", "#0a4f90"):
        wave = (
            f"M{LEFT - y % 30 - 10} {y}"
            + "".join(f"q18 {-10 if i % 2 else 7} 36 0" for i in range(36))
            + f"V{BOTTOM + 9}H{LEFT - 40}Z"
        )
        art.path(wave, art.lin(f"{lit(crest)} 0,{lit(trough)} .4"))
        art.path(wave, stroke="#d8fff6", stroke_width="2", opacity=".5")
    sand = art.lin(f"{lit('#fff0b8')} 0,{lit('#f5c46a')} .3,{lit('#c98a3c')} 1")
    art.path(
        f"M-610 110Q-480 80 -330 160Q0 200 330 160Q480 80 610 110V{BOTTOM + 9}H-610Z",
        sand,
        stroke="#d8fff6",
        stroke_width="3",
    )
    for side in -1, 1:
        palm(art, side, lit)
        art.icon("coral", side * 480, 128, 66)
        art.icon("spiral-shell", side * 432, 152, 40, turn=side * 14)
        art.stack(side * 372, 172, 15, 3)
    vignette(art, "#04143c")


def the_chest(art):
    art.chest(-405, 104, 74, "#0f7fa8", opened=True)


def the_crab(art):
    art.icon("crab", 400, 118, 46)


BESIDE = the_chest, the_crab


def galleon(art, x, y, lit):
    with art.at(x, y, 0.8):
        for mast, height in (-30, 96), (4, 124), (36, 88):
            art.rr(mast - 1.5, -height, 3, height, 1, lit("#5c3018"))
            for top, width in (height - 8, 15), (height - 44, 21):
                sail = f"M{mast - width} {-top}h{2 * width}q7 16 0 31h{-2 * width}q7 -15 0 -31Z"
                art.path(
                    sail,
                    art.lin(f"{lit('#fffaf0')} 0,{lit('#e8c8a0')} 1", 1, 0),
                    stroke=lit("#8a5a2a"),
                    stroke_width=".8",
                )
        art.path("M4 -124v-12l20 6Z", INK)
        art.path(
            "M-66 -26L-40 -18H34V-32H62L48 8H-42Z",
            art.lin(f"{lit('#a8602c')} 0,{lit('#4a2010')} 1"),
            stroke=INK,
            stroke_width="1.4",
        )


def palm(art, side, lit):
    x = side * 470
    trunk = f"M{x + side * 52} 150C{x - side * 6} 0 {x} -110 {x + side * 6} -205l{side * -17} -3C{x - side * 26} -110 {x - side * 34} 10 {x + side * 8} 150Z"
    art.path(trunk, art.lin(f"{lit('#d99a55')} 0,{lit('#8f5228')} 1"), stroke=INK, stroke_width="1.6")
    for i, turn in enumerate((-128, 124, -104, 98, -78, 72, -50, 46, -22, 18)):
        art.leaf(x, -205, 138 - i % 3 * 14, turn, lit(("#1f8f4a", "#2fae52", "#46c25c")[i % 3]), 0.42)
    for dx, dy in (-8, 4), (7, 2), (0, 11):
        art.circle(
            x + dx,
            dy - 202,
            8,
            art.rad(f"{lit('#d99a6a')} 0,{lit('#6b3418')} 1", 0.35, 0.3, 0.7),
            stroke=INK,
            stroke_width="1.2",
        )
