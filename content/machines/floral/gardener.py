"""The old gardener of the roses. His feet stand at 0, 0."""

from functools import partial

from kit.palette import INK, mix
from machines.floral import scene
from machines.parts.figure import flesh
from machines.parts.paint import inked, line, shaded
from machines.parts.people import Person, person

SKIN, BEARD, SHIRT, GREEN, STRAW = "#f2bd94", "#f6f0ea", "#fff0d8", "#2f9450", "#f2c860"
SHADE = "#b09cb8"  # of white hair


def strands(art, *paths):
    for path in paths:
        art.mirrored(path, "none", stroke=SHADE, stroke_width="3.4", stroke_linecap="round", opacity=".8")


def head(art, is_sad=False):
    """Weathered, with a beard like a cloud."""
    deep = mix(SKIN, "#a83c3c", 0.5)
    art.mirrored("M-70 -34C-92 -24 -94 30 -76 44C-66 30 -68 0 -66 -30Z", art.lin(f"#ffffff 0,{BEARD} .5,{SHADE} 1"), **inked(4))
    art.mirrored("M-70 -10C-92 -18 -94 22 -70 28Z", flesh(art, SKIN), **inked(4))
    art.path("M0 -94C-54 -94 -76 -56 -75 -8C-74 44 -40 78 0 78S74 44 75 -8C76 -56 54 -94 0 -94Z", flesh(art, SKIN), **inked(4))
    for side in -1, 1:
        art.glow(side * 46, 20, 27, "#ff3a50", 0.6, 19)
        line(art, f"M{side * 56} -12L{side * 66} -17M{side * 57} -5H{side * 68}M{side * 56} 2L{side * 65} 7", deep, 2.6, opacity=".7")
        line(art, f"M{side * 22} 14Q{side * 34} 19 {side * 44} 13", deep, 2.4, opacity=".6")
    line(art, "M-30 -62Q0 -70 30 -62M-22 -74Q0 -80 22 -74", deep, 2.6, opacity=".55")
    for side in -1, 1:
        with art.group(transform=f"translate({side * 31} -4) scale({side} 1) rotate({14 if is_sad else 0})"):
            art.path("M-24 -20C-14 -36 14 -38 30 -18C18 -24 -6 -24 -20 -14Z", art.lin(f"#ffffff 0,{BEARD} 1"), **inked(2.8))
    beard = "M-76 2C-88 34 -84 62 -70 76C-70 96 -52 108 -40 108C-32 126 -12 132 0 126C12 132 32 126 40 108C52 108 70 96 70 76C84 62 88 34 76 2C66 26 46 34 26 30H-26C-46 34 -66 26 -76 2Z"
    art.path(beard, art.lin(f"#ffffff 0,{BEARD} .5,{mix(BEARD, SHADE, 0.7)} 1"), **inked(4))
    strands(art, "M-66 34C-68 54 -62 66 -54 74", "M-50 46C-52 70 -44 86 -34 94", "M-30 66C-30 88 -24 102 -14 112", "M-10 84Q-10 102 -4 114")
    mouth = "M-20 66Q0 40 20 66Q0 55 -20 66Z" if is_sad else "M-24 44Q0 52 24 44C20 68 -20 68 -24 44Z"
    art.path(mouth, "#7a0c34", **inked(3))
    if not is_sad:
        with art.clip(f'<path d="{mouth}"/>'):
            art.path("M-26 40H26V50Q0 58 -26 50Z", "#ffffff")
            art.ellipse(0, 68, 14, 9, "#ff7a90")
    art.mirrored("M0 26C-16 18 -34 26 -50 44C-62 54 -74 48 -76 40C-74 62 -52 70 -36 60C-20 52 -8 50 0 40Z", art.lin(f"#ffffff 0,{BEARD} .6,{SHADE} 1"), **inked(3.4))
    strands(art, "M-10 34C-24 34 -36 44 -48 54")
    art.path("M-19 16C-22 2 -12 -6 0 -6S22 2 19 16C16 32 -16 32 -19 16Z", art.rad(f"#ffffff 0,#ffb48c .35,{mix(SKIN, '#e84a4a', 0.45)} 1", 0.5, 0.5, 0.6, 0.36, 0.28), **inked(3.4))


def eyes(art):
    """Small and merry."""
    for side in -1, 1:
        with art.group(transform=f"translate({side * 31} -4) scale({side} 1)"):
            white = "M-18 5C-13 -13 10 -15 18 2C11 13 -9 14 -18 5Z"
            art.path(white, art.lin("#d8c4d8 0,#ffffff .4"), stroke="#5a2430", stroke_width="1.6")
            with art.clip(f'<path d="{white}"/>'):
                art.circle(-1, -1, 11.5, art.rad("#a8e0ff 0,#3a8ad0 .55,#123a6c 1", 0.5, 0.75, 0.7), stroke="#14243c", stroke_width="2.2")
                art.circle(-1, -1, 5.2, "#140a1c")
            art.circle(-4 * side - 1, -6, 3.8, "#ffffff")
            line(art, "M-20 5C-13 -15 11 -17 21 1", "#3a1420", 4)


def straw_hat(art):
    with art.at(0, -66, 1, -6):
        art.path("M-60 -4C-66 -62 -40 -84 0 -84S66 -62 60 -4Z", art.lin(f"#fff2b8 0,{STRAW} .5,#b87a24 1"), **inked(4))
        for y, half in (-70, 40), (-56, 53), (-42, 59):
            line(art, f"M{-half} {y + 6}Q0 {y - 8} {half} {y + 6}", "#b87a24", 2.4, opacity=".7")
        for x in range(-48, 56, 16):
            line(art, f"M{x} -34L{x * 0.7:.0f} -76", "#b87a24", 1.8, opacity=".5")
        art.path("M-62 -30Q0 -12 62 -30L61 -6Q0 14 -61 -6Z", art.lin("#ff6a84 0,#d81c50 .5,#8a0a34 1"), **inked(3))
        art.path("M-122 -4C-70 -18 70 -18 122 -4C130 8 104 20 66 24C24 32 -24 32 -66 24C-104 20 -130 8 -122 -4Z", art.lin(f"#fff2b8 0,{STRAW} .45,#b87a24 1"), **inked(4))
        for y, half in (2, 108), (10, 92), (17, 66):
            line(art, f"M{-half} {y}Q0 {y + 12} {half} {y}", "#b87a24", 2.2, opacity=".7")
        art.path("M-62 -8Q0 14 62 -8Q0 4 -62 -8Z", "#7a3a14", opacity=".55")
        art.leaf(44, -16, 30, 70, scene.GREENS[0])
        art.leaf(58, -20, 28, -20, scene.GREENS[1])
        art.rose(50, -18, 19, scene.REDS[0], 0)


def overalls(art):
    """A shirt with fine stripes under green dungarees."""
    shape = "M-15 -104C-30 -101 -40 -96 -42 -84C-46 -62 -46 -34 -42 -8Q0 6 42 -8C46 -34 46 -62 42 -84C40 -96 30 -101 15 -104Q0 -96 -15 -104Z"
    art.path(shape, art.lin(f"{mix(SHIRT, SHADE, 0.55)} 0,#ffffff .3,{SHIRT} .65,{mix(SHIRT, SHADE, 0.6)} 1", 1, 0), **inked(2.4))
    with art.clip(f'<path d="{shape}"/>'):
        for x in range(-40, 46, 10):
            line(art, f"M{x} -110Q{x * 1.1:.0f} -60 {x} 4", "#d88a6a", 1.6, opacity=".5")
    bib = "M-25 -66Q0 -60 25 -66L29 -34C38 -28 42 -18 43 -6Q0 8 -43 -6C-42 -18 -38 -28 -29 -34Z"
    art.path(bib, art.lin(f"{mix(GREEN, '#ffffff', 0.4)} 0,{GREEN} .45,{mix(GREEN, INK, 0.45)} 1"), **inked(2.2))
    for side in -1, 1:
        line(art, f"M{side * 21} -62Q{side * 27} -82 {side * 27} -98", INK, 11)
        line(art, f"M{side * 21} -62Q{side * 27} -82 {side * 27} -98", GREEN, 7.4)
        art.circle(side * 20, -60, 4.4, art.lin("#fff6b0 0,#e0981c 1"), **inked(1.3))
        line(art, f"M{side * 33} -28Q{side * 36} -16 {side * 30} -4", mix(GREEN, INK, 0.5), 1.8, opacity=".7")
    art.path("M-23 -59Q0 -54 23 -59", stroke="#c8f0b0", stroke_width="1.4", stroke_dasharray="3 2.6")
    for turn, colour in (-16, "#8a4ac0"), (10, "#c87a3a"):  # what a gardener has at hand
        with art.at(turn * 0.5, -40, 1, turn):
            art.rr(-3, -17, 6, 20, 3, shaded(art, colour), **inked(1.3))
    art.path("M-17 -40Q0 -36 17 -40L16 -19Q0 -10 -16 -19Z", art.lin(f"{mix(GREEN, '#ffffff', 0.5)} 0,{GREEN} 1"), **inked(1.8))
    art.path("M-14 -36Q0 -32 14 -36", stroke="#c8f0b0", stroke_width="1.3", stroke_dasharray="3 2.6")


def seat(art):
    """Open below, where the legs go on."""
    art.path("M-43 -14Q0 0 43 -14C46 2 45 14 41 25Q22 31 3 27L0 20L-3 27Q-22 31 -41 25C-45 14 -46 2 -43 -14Z", art.lin(f"{mix(GREEN, INK, 0.3)} 0,{GREEN} .35,{GREEN} 1"))
    art.mirrored("M43 -14C46 2 45 14 41 25", "none", stroke=INK, stroke_width="2.4", stroke_linecap="round")
    line(art, "M0 28V4", INK, 2.2)
    line(art, "M-32 6Q-20 14 -10 9M32 6Q20 14 10 9M-28 18Q-18 23 -9 18M28 18Q18 23 9 18", mix(GREEN, INK, 0.5), 1.7, opacity=".7")


def leg(art):
    """Turned up over a muddy boot."""
    art.path("M-13 66H13C24 66 41 72 42 82Q42 90 34 90H-13Q-17 78 -13 66Z", art.lin("#c88a54 0,#7a4222 .5,#3c1c10 1"), **inked(2.3))
    art.path("M-15 84H42Q43 91 35 91H-13Q-16 89 -15 84Z", "#3c2418", **inked(1.4))
    line(art, "M7 68L15 72M3 72L11 77", "#ffe0a8", 2)
    dark = mix(GREEN, INK, 0.42)
    art.path("M-17 0C-20 26 -17 46 -16 62H15C21 44 28 22 27 0Z", art.lin(f"{dark} 0,{mix(GREEN, '#ffffff', 0.25)} .35,{GREEN} .6,{dark} 1", 1, 0), **inked(2.3))
    art.path("M-9 38L10 36L11 52L-8 54Z", art.lin("#f0a0b4 0,#c8486c 1"), stroke="#ffe0c0", stroke_width="1.4", stroke_dasharray="3 2")
    art.path("M-18 57Q0 63 18 57L17 68Q0 74 -17 68Z", art.lin(f"{mix(GREEN, '#ffffff', 0.55)} 0,{mix(GREEN, '#ffffff', 0.15)} 1"), **inked(1.9))


def shoulder(art):
    line(art, "M-8 -4Q0 -9 8 -3", mix(SHIRT, SHADE, 0.8), 1.6)


def rolled(art):
    art.path("M-11.5 -7Q0 -1 11.5 -7L11 5Q0 11 -11 5Z", art.lin(f"#ffffff 0,{SHIRT} .5,{mix(SHIRT, SHADE, 0.6)} 1"), **inked(1.8))


def rose_in_hand(art):
    line(art, "M0 -8V40", INK, 6)
    line(art, "M0 -8V40", "#2f8a44", 3.4)
    for turn in -60, 60:
        art.leaf(0, 24, 19, turn, scene.GREENS[0])
    art.rose(0, 48, 17, scene.REDS[1], 0)


GARDENER = person(
    "Gardener",
    Person(
        skin=SKIN, head=head, sad_head=partial(head, is_sad=True), eyes=eyes, hat=straw_hat, body=overalls, hips=seat, leg=leg, sleeve=SHIRT, is_rolled_up=True,
        cuff=rolled, shoulder=shoulder, prop=rose_in_hand, shoulders=37, build=1.22,
    ),
)
