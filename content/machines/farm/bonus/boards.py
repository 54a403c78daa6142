"""What is written on: boards of the barn, painted red and white."""

from machines.farm import ewe, harvest, scene
from machines.parts import cards
from machines.parts.cards import whole
from machines.parts.garden import flower, tuft
from machines.parts.paint import ball, inked, line
from machines.parts.stage import around

WHITE = "#ffffff 0,#fff4e4 .5,#cbb49c 1"
PAINTS = {"Lost": "#f0584a 0,#b82430 .55,#6a0c20 1", "Won": "#8ee04e 0,#3a9c34 .55,#145c2c 1"}


def planks(art, x, y, w, h, paint, count):
    """In a white frame."""
    art.shadow(x, y, w, h, 10, 6, 5, 0.5)
    art.rr(x, y, w, h, 10, art.lin(WHITE), **inked(2.6))
    x, y, w, h = x + 6, y + 6, w - 12, h - 12
    art.rr(x, y, w, h, 5, art.lin(paint), **inked(1.8))
    with art.clip(f'<rect x="{x}" y="{y}" width="{w}" height="{h}" rx="5"/>'):
        for row in range(count):
            at = y + h * row / count
            line(art, f"M{x} {at:.1f}H{x + w}", "#2b0a24", 1.6, opacity=".45")
            line(art, f"M{x} {at + 1.8:.1f}H{x + w}", "#ffffff", 1.2, opacity=".3")
            for knot in range(3):
                line(art, f"M{x + 30 + knot * w / 3 + 37 * row % 90:.0f} {at + h / count * 0.55:.1f}h{34 - 7 * knot}", "#2b0a24", 1.2, opacity=".22")


def verdict(art, name):
    """How the shearing has ended. It is no larger than its words need: the sheep's amounts stand around it."""
    planks(art, -180, -36, 360, 72, PAINTS[name], 3)
    for side in -1, 1:
        if name == "Won":
            for turn in 20, 48:
                harvest.wheat(art, side * 170, 32, 0.44, side * turn)
            scene.sunflower(art, side * 174, 24, 0.52, stalk=0)
        else:
            for x, y, r in (-7, 3, 8), (8, 3, 8), (1, -3, 9):
                ewe.fleece(art, side * 168 + x, 32 + y, r, r * 0.8, 8)


def heading(art):
    """It hangs from above, however high the screen."""
    for x in -152, 152:
        for colour, wide in ("#2b0a24", 5.4), ("#e8b870", 3):
            line(art, f"M{x} -130V-11", colour, wide)
    shape = "M-172 -17L168 -18L176 -1L171 17L-170 18L-177 1Z"
    art.path(shape, "#2b0a24", opacity=".45", filter=art.blur(3), transform="translate(0 4)")
    art.path(shape, art.lin("#ffdc98 0,#d8944a .5,#94571f 1"), **inked(2.4))
    for y in -6, 7:
        line(art, f"M-168 {y}Q0 {y + 3} 168 {y - 1}", "#7a4218", 1.3, opacity=".5")
    for x in -152, 152:
        ball(art, x, -10, 3.4, "#ffe08a", 1.2)


def card(art):
    """The barn's wall, with a window to the meadow."""
    art.panel(-330, -196, 660, 372, 20, 9, "#e8503a 0,#b82a28 .5,#6a1018 1", quilt=False, metal=WHITE)
    with art.clip('<rect x="-320" y="-186" width="640" height="352" rx="12"/>'):
        for x in range(-280, 320, 56):
            line(art, f"M{x} -190V170", "#5a0c14", 3, opacity=".4")
            line(art, f"M{x + 3} -190V170", "#ff9a7a", 1.4, opacity=".3")
        art.glow(90, -20, 300, "#ff9a6a", 0.5, 170)
    art.rr(-308, -164, 196, 318, 14, art.lin(WHITE), **inked(2.4))
    with art.clip('<rect x="-300" y="-156" width="180" height="302" rx="8"/>'):
        outlook(art)
    art.rr(-300, -156, 180, 302, 8, **inked(2))
    for side in -1, 1:
        for turn in -18, 6, 30:
            harvest.wheat(art, side * 318, 176, 1, side * turn - side * 14)
        scene.sunflower(art, side * 322, -184, 0.95, stalk=0)


def outlook(art):
    art.rr(-300, -156, 180, 302, 0, art.lin("#2a8cec 0,#8ad0fc .35,#fff0c8 .62"))
    art.rays(-210, -92, 240, 18, "#fffbe0", 0.5)
    art.glow(-210, -92, 110, "#fffbd0", 0.9)
    art.circle(-210, -92, 26, art.rad("#ffffff 0,#fff6b0 .6,#ffe07a 1"))
    for x, y, size in (-276, -34, 0.5), (-142, -50, 0.6):
        scene.cloud(art, x, y, size, "#ffffff")
    art.path("M-300 10Q-250 -26 -200 0T-120 -6V150H-300Z", art.lin("#a8d8a0 0,#6ab87a 1"), stroke="#4a8a5a", stroke_width="1.2")
    art.path("M-300 44Q-220 12 -120 36V150H-300Z", art.lin("#dcf27c 0,#6cc044 .4,#3c963e 1"), stroke="#2c7a34", stroke_width="1.4")
    for x in range(-292, -110, 30):
        art.path(f"M{x - 4} 50V24L{x} 18L{x + 4} 24V50Z", art.lin(WHITE), **inked(1.3))
    for y in 30, 41:
        line(art, f"M-300 {y}H-120", "#2b0a24", 6)
        line(art, f"M-300 {y}H-120", "#fff8ec", 3.6)
    art.path("M-300 96Q-210 66 -120 92V150H-300Z", art.lin("#d2ee70 0,#58b240 .4,#22743a 1"), stroke="#2c7a34", stroke_width="1.4")
    for x, y, kind in (-286, 112, "poppy"), (-270, 134, "daisy"), (-136, 116, "buttercup"), (-150, 138, "bellflower"), (-240, 92, "daisy"), (-180, 88, "poppy"):
        flower(art, x, y, 0.8, kind)
    for x, y in (-256, 118), (-166, 110), (-210, 140), (-130, 140):
        tuft(art, x, y, 0.9)


def board(art):
    """For the card's title."""
    shape = "M-180 -24L176 -26L186 0L178 25L-178 24L-188 2Z"
    art.path(shape, "#2b0a24", opacity=".45", filter=art.blur(4), transform="translate(0 5)")
    art.path(shape, art.lin("#ffe8a8 0,#e0a04a .5,#9a5a20 1"), **inked(2.6))
    for x in -166, 166:
        art.circle(x, 0, 4, "#8a4a1a", **inked(1.2))


def icon(art):
    """What the day has brought goes up in a balloon, which is of wool as well."""
    for x in -15, -5, 5, 15:
        for colour, wide in ("#2b0a24", 3.4), ("#e8b870", 1.6):
            line(art, f"M{x * 1.5} -6L{x} 26", colour, wide)
    ewe.fleece(art, 0, -24, 34, 28, 12)
    art.path("M-28 -10Q0 2 28 -10L20 2Q0 10 -20 2Z", art.lin("#ff8a7a 0,#e8343a .5,#a0142c 1"), **inked(2))
    for x in -12, 0, 12:
        art.coin(x, 24, 8)
    art.path("M-20 26H20L15 46H-15Z", art.lin("#ffe09a 0,#d8963a .5,#8a4e18 1"), **inked(2.4))
    for x, y in (-12, 34), (-2, 34), (8, 34), (-7, 40), (3, 40):
        line(art, f"M{x} {y}h5", "#8a4e18", 2.4)


ANIMATIONS = [cards.coin_shower()]


def pictures():
    yield whole("DialogBg", around(372, 232), card)
    yield whole("StartTitle", around(196, 36), board)
    yield whole("GameHeading", (-182, -134, 182, 30), heading)
    for name in PAINTS:
        yield whole(f"Verdict{name}", around(224, 66), lambda art: verdict(art, name))
    yield whole("EndIcon", around(48, 60), icon)
    yield cards.close_button()
    yield cards.button("DialogButton", 96)
    yield cards.button("ShareButton", 96, "blue")
    yield from cards.coins()
