"""What the stickers show, each drawn around its middle and about 110 wide. The server's library names them."""

import math

from kit.palette import GOLD, GOLD_SOFT, INK, mix

SILVER = "#fff 0,#f2ecff .14,#c3bfdc .40,#7d78a4 .56,#b5b0d2 .74,#4f4a74 1"


def form(art, outline, fill, width=3.5, **look):
    """A shape with the house's dark line, which also lies a little lower, for thickness."""
    art.path(outline, INK, stroke=INK, stroke_width=width * 2, stroke_linejoin="round", transform="translate(0 1.5)")
    art.path(outline, art.lin(fill) if "," in fill else fill, **look)


def rod(art, line, fill, width, edge=3.5):
    """A thick line, as of metal."""
    for colour, more in (INK, 2 * edge), (art.lin(fill) if "," in fill else fill, 0):
        art.path(line, stroke=colour, stroke_width=width + more, stroke_linecap="round", stroke_linejoin="round")


def icon(art, name, x, y, size, turn=0):
    """A colour icon with as strong a line as all else has here."""
    art.icon(name, x, y, size, outline=1.1, turn=turn)


def horseshoe(art):
    bow = "M-30 -40C-52 -4 -38 40 0 40S52 -4 30 -40"
    rod(art, bow, GOLD, 23)
    art.path(bow, stroke="#8f4a12", stroke_width="7", stroke_linecap="round")
    art.path(bow, stroke="#6b2d0a", stroke_width="3", stroke_linecap="round")
    for x, y in (-37, -18), (-39, 8), (-26, 30), (0, 40), (26, 30), (39, 8), (37, -18):
        art.circle(x, y, 3.2, "#fff4dc", stroke=INK, stroke_width="1")
    icon(art, "four-leaf-clover", 0, -6, 40)


def clover(art):
    icon(art, "four-leaf-clover", 0, 0, 112)
    art.twinkle(34, -36, 15)


def cherries(art):
    icon(art, "cherries", 0, 0, 112)


def dice(art):
    icon(art, "game-die", 22, -20, 66, turn=14)
    icon(art, "game-die", -18, 16, 78, turn=-10)


def lemon(art):
    icon(art, "lemon", 0, 0, 106)


def silver_bell(art):
    art.circle(0, 40, 10, art.lin(SILVER), stroke=INK, stroke_width="3.5")
    form(art, "M0 -34C26 -34 30 -10 32 12Q34 27 44 34H-44Q-34 27 -32 12C-30 -10 -26 -34 0 -34Z", SILVER)
    art.path("M-20 26C-20 2 -18 -18 -6 -26", stroke="#fff", stroke_width="5", stroke_linecap="round", opacity=".8")
    art.path("M-33 14H33", stroke="#7d78a4", stroke_width="4")
    icon(art, "ribbon", 0, -36, 56)


def top_hat(art):
    icon(art, "top-hat", 0, 0, 112)
    art.rose(27, 16, 13, "#ee2f5b", 2)


def lace_fan(art):
    """Opened upwards, with scallops of lace at its edge."""
    point = lambda radius, a: (round(radius * math.sin(math.radians(a)), 1), round(36 - radius * math.cos(math.radians(a)), 1))
    leaf = lambda radius: "M0 36L{} {}A{r} {r} 0 0 1 {} {}Z".format(*point(radius, -74), *point(radius, 74), r=radius)
    for grow, paint in (3.5, INK), (0, "#fff4fb"):
        for a in range(-70, 71, 14):
            x, y = point(60, a)
            art.circle(x, y, 8.5 + grow, paint)
    form(art, leaf(60), "#ffd0ea 0,#ff6fa5 .5,#b0185a 1", 2.5)
    art.path(leaf(40), art.lin("#ff9ac8 0,#8a1048 1"))
    for a in range(-70, 71, 14):
        x, y = point(58, a)
        art.path(f"M0 36L{x} {y}", stroke=art.lin(GOLD_SOFT), stroke_width="3" if a else "3.01")
        x, y = point(50, a + 7 if a < 70 else 63)
        art.circle(x, y, 2.3, "#fff4fb")
    art.circle(0, 36, 8, art.lin(GOLD), stroke=INK, stroke_width="2.5")
    art.tassel(0, 42, 20)


def lipstick(art):
    icon(art, "lipstick", 0, 0, 110, turn=8)


def perfume(art):
    rod(art, "M16 -28Q46 -40 44 -8", "#e8255f", 5, 2.5)
    art.circle(44, -2, 10, art.rad("#ffb0b8 0,#e8255f .6,#720a34 1", 0.4, 0.35), stroke=INK, stroke_width="2.5")
    form(art, "M-18 -14H18C44 -6 44 44 26 46H-26C-44 44 -44 -6 -18 -14Z", "#ffe6f4 0,#ff9ad0 .45,#b01f7a 1")
    art.path("M-34 18Q-16 10 0 18T34 18C36 32 34 44 26 46H-26C-34 44 -36 32 -34 18Z", "#e0489a", opacity=".6")
    art.path("M-24 -2C-32 8 -32 24 -28 36", stroke="#fff", stroke_width="5", stroke_linecap="round", opacity=".85")
    form(art, "M-12 -32H12V-12H-12Z", GOLD, 2.5)
    art.gem(0, -40, 12, "#a860ee")
    art.circle(0, 20, 11, art.lin(GOLD), stroke=INK, stroke_width="2")
    art.gem(0, 20, 7, "#e8255f")


def red_rose(art):
    rod(art, "M2 8Q10 30 -2 52", "#2f8a3a", 5, 2.5)
    art.leaf(4, 38, 30, 70)
    art.leaf(2, 42, 28, -66)
    art.rose(0, -12, 38, "#ee2f5b", 3)


def candlestick(art):
    for x in -34, 34:
        rod(art, f"M0 20Q{x} 24 {x} -2", GOLD, 6, 2.5)
    rod(art, "M-1 -8L1 40", GOLD, 7, 2.5)
    form(art, "M-24 48Q-18 36 0 36T24 48Z", GOLD, 3)
    for x, y in (-34, -2), (34, -2), (0, -12):
        art.rr(x - 6, y - 26, 12, 26, 3, art.lin("#fff 0,#fff4dc .4,#e3b48a 1", 1, 0), stroke=INK, stroke_width="2.5")
        art.rr(x - 11, y - 3, 22, 8, 3, art.lin(GOLD), stroke=INK, stroke_width="2")
        art.glow(x, y - 36, 20, "#ffb03a", 0.9)
        with art.at(x, y - 27):
            flame = "M0 -23C10 -11 6 -1 0 0C-6 -1 -10 -11 0 -23Z"
            art.path(flame, art.lin("#ffd24a 0,#fff7bd .6,#f4681b 1"), stroke="#a8500f", stroke_width="1.5")


def teacup(art):
    for x in -14, 10:
        art.path(f"M{x} -26Q{x - 9} -36 {x} -43T{x} -56", stroke="#fff", stroke_width="5", stroke_linecap="round", opacity=".75")
    art.ellipse(0, 38, 50, 12, art.lin("#fff 0,#ffc4dc 1"), stroke=INK, stroke_width="3.5")
    art.ellipse(0, 36, 30, 5, "#e89ac0")
    rod(art, "M32 -6Q56 -8 50 10T24 20", "#fff 0,#ffb6d4 1", 6, 3)
    form(art, "M-38 -18H38C38 14 22 32 0 32S-38 14 -38 -18Z", "#fff 0,#fff0f6 .5,#ffb6d4 1")
    art.ellipse(0, -18, 38, 8, art.lin(GOLD), stroke=INK, stroke_width="2.5")
    art.ellipse(0, -17.5, 32, 5.4, "#8a3f1a")
    art.rose(0, 8, 12, "#ee2f5b", 3)


def cupcake(art):
    icon(art, "cupcake", 0, 0, 112)


def macaron(art):
    for x, y, turn, colour in (10, 20, -6, "#7fd6b0"), (-6, -16, 8, "#ff8fb8"):
        with art.at(x, y, 1, turn):
            art.rr(-42, -5, 84, 13, 6, "#fff4dc", stroke=INK, stroke_width="3.5")
            for lid in -1, 1:
                with art.group(transform=f"translate(0 {1 + lid * 3}) scale(1 {lid})"):
                    shade = f"{mix(colour, '#1a021c', 0.3)} 0,{colour} .4,{mix(colour, '#ffffff', 0.5)} 1"
                    form(art, "M-42 2C-44 24 -26 27 0 27S44 24 42 2Z", shade if lid > 0 else f"{colour} 0,{mix(colour, '#1a021c', 0.35)} 1", 3)
    art.path("M-34 -28Q-22 -38 -2 -38", stroke="#fff", stroke_width="4.5", stroke_linecap="round", opacity=".8")


def pearl(art):
    icon(art, "oyster", 0, 2, 114)
    art.glow(0, 8, 30, "#fff", 0.7)
    art.circle(0, 8, 16, art.rad("#fff 0,#fff4fb .4,#e0b8dc .8,#a87aa8 1", 0.4, 0.35, 0.7), stroke=INK, stroke_width="2.5")


def glove(art):
    """Fingers first as one dark shape, then each on its own."""
    fingers = (-20, -46, 42, -8), (-7, -54, 48, -2), (6, -52, 46, 4), (19, -42, 36, 12)
    fill = art.lin("#e07aff 0,#9a3fd6 .5,#5a1c9a 1")
    with art.at(2, 2, 1, 14):
        for grow, paint in (3.5, INK), (0, fill):
            for x, y, length, turn in fingers:
                with art.at(x, -6, 1, turn):
                    art.rr(-6.5 - grow, y + 6 - grow, 13 + 2 * grow, length + 2 * grow, 9, paint)
            with art.at(-24, 8, 1, -48):
                art.rr(-7 - grow, -24 - grow, 14 + 2 * grow, 40 + 2 * grow, 9, paint)
            art.rr(-27 - grow, -12 - grow, 54 + 2 * grow, 40 + 2 * grow, 15, paint)
            art.path(f"M{-21 - grow} 20H{21 + grow}L{26 + grow} {52 + grow}H{-26 - grow}Z", paint)
        art.rr(-28, 42, 56, 12, 5, art.lin(GOLD), stroke=INK, stroke_width="2.5")
        for y in 16, 28:
            art.circle(10, y, 4, art.rad("#fff 0,#ffeebc .5,#f5a93a 1"), stroke=INK, stroke_width="1.2")


def feather(art):
    """An ostrich plume."""
    plume = "M-30 40C-46 12 -34 -26 2 -48C28 -62 54 -50 46 -32C56 -24 46 -6 34 0C32 16 12 24 2 24C-6 36 -18 38 -30 40Z"
    form(art, plume, "#ffe0f4 0,#ff8fd0 .4,#b0309a 1")
    for x, y, u, v in (-24, 16, -34, 2), (-14, 2, -24, -16), (-2, -12, -8, -32), (12, -26, 12, -44), (-16, 20, 6, 18), (-4, 4, 24, 4), (10, -12, 38, -16):
        art.path(f"M{x} {y}Q{(x + u) / 2 + 3} {(y + v) / 2 - 3} {u} {v}", stroke="#fff4fb", stroke_width="3", stroke_linecap="round", opacity=".6")
    rod(art, "M-44 56C-30 26 -6 -14 30 -38", GOLD_SOFT, 4, 2)


def champagne(art):
    icon(art, "bottle-with-popping-cork", 0, 0, 112)


def old_key(art):
    icon(art, "old-key", 0, 0, 112)


def silk_ribbon(art):
    icon(art, "ribbon", 0, 0, 116)
    art.gem(0, -6, 10, "#ffd24a")


def love_letter(art):
    icon(art, "love-letter", 0, 0, 110, turn=-8)


def strawberry(art):
    icon(art, "strawberry", 0, 0, 112)


def ace(art):
    for turn, red in (14, False), (-8, True):
        with art.at(7 if turn > 0 else -5, 0, 1, turn):
            art.rr(-32, -46, 64, 92, 9, art.lin("#fff 0,#f6e6ee 1"), stroke=INK, stroke_width="4")
            if red:
                icon(art, "heart-suit", 0, 3, 54)
                art.text(-20, -33, "A", 22, "title", "#d0184a", outline=0)
                with art.at(20, 33, 1, 180):
                    art.text(0, 0, "A", 22, "title", "#d0184a", outline=0)


def slipper(art):
    form(art, "M-50 38Q-56 28 -46 26H46Q56 28 50 38T40 52H-40Q-50 50 -50 38Z", "#f4486b 0,#bd1547 .5,#720a34 1")
    for x in -50, 50:
        art.tassel(x, 36, 20)
    form(art, "M-48 26C-52 10 -38 4 -22 0C-2 -6 12 -22 24 -44Q38 -46 42 -32C46 -14 42 6 44 27H36L32 0C18 10 8 26 -10 28H-42Z", GOLD)
    art.path("M-18 2C0 -4 16 -18 26 -38C30 -30 26 -14 20 -6C8 6 -6 8 -18 2Z", art.lin("#ff9ac8 0,#8a1048 1"), stroke=INK, stroke_width="2")
    art.path("M-42 18C-40 10 -32 8 -24 6", stroke="#fff", stroke_width="4", stroke_linecap="round", opacity=".8")
    art.gem(-24, 4, 9, "#e8255f")
    art.twinkle(32, -38, 16)


def pocket_watch(art):
    rod(art, "M0 -40Q30 -60 46 -36T40 10", GOLD_SOFT, 4, 2.5)
    art.circle(0, -40, 8, stroke=INK, stroke_width="9")
    art.circle(0, -40, 8, stroke=art.lin(GOLD), stroke_width="4.5")
    art.circle(0, 8, 42, art.lin(GOLD), stroke=INK, stroke_width="3.5")
    art.circle(0, 8, 32, art.rad("#fff 0,#fff4dc .7,#e3c4a4 1"), stroke=INK, stroke_width="2")
    for hour in range(12):
        a = math.pi * hour / 6
        art.circle(round(26 * math.sin(a), 1), round(8 - 26 * math.cos(a), 1), 2.6 if hour % 3 == 0 else 1.4, INK)
    art.path("M0 8L-10 -6M0 8L14 -8", stroke="#720a34", stroke_width="4", stroke_linecap="round")
    art.circle(0, 8, 4, art.lin(GOLD), stroke=INK, stroke_width="1")


def hand_mirror(art):
    with art.at(0, 0, 1, 22):
        form(art, "M-6 16H6L9 54Q0 60 -9 54Z", GOLD, 3)
        art.ellipse(0, -16, 35, 41, art.lin(GOLD), stroke=INK, stroke_width="3.5")
        art.ellipse(0, -16, 26, 32, art.lin("#fff 0,#c2ecff .4,#7aa8f0 .8,#b48af0 1"), stroke=INK, stroke_width="2")
        art.path("M-14 -6L6 -34M-6 4L16 -26", stroke="#fff", stroke_width="5", stroke_linecap="round", opacity=".8")
        art.gem(0, -56, 9, "#e8255f")
        art.gem(0, 24, 7, "#2f8df0")


def opera_glasses(art):
    rod(art, "M30 -8L46 50", GOLD, 6, 3)
    for side in -1, 1:
        with art.group(transform=f"scale({side} 1)"):
            form(art, "M6 -32H26L34 18H2Z", "#fff 0,#ffe6f0 .5,#d88ab4 1")
            art.rr(0, 14, 38, 14, 5, art.lin(GOLD), stroke=INK, stroke_width="2.5")
            art.rr(4, -40, 24, 12, 5, art.lin(GOLD), stroke=INK, stroke_width="2.5")
            art.ellipse(19, 27, 15, 7, art.rad("#c2f0ff 0,#4fb8f5 .6,#124589 1"), stroke=INK, stroke_width="2.5")
    art.rr(-9, -12, 18, 14, 5, art.lin(GOLD), stroke=INK, stroke_width="2.5")


def music_box(art):
    form(art, "M-42 -2L-50 -38H30L42 -2Z", "#0a6a70 0,#3fd0c0 1")
    art.path("M-36 -6L-42 -32H26L35 -6Z", art.lin("#ffd0f0 0,#e07ab8 1"))
    art.circle(0, -42, 6, "#ffd9b8", stroke=INK, stroke_width="2.5")
    rod(art, "M0 -20V-6", "#ffd9b8", 4, 2)
    rod(art, "M-3 -32Q-14 -44 -8 -54M3 -32Q14 -44 8 -54", "#ffd9b8", 3, 2)
    form(art, "M0 -36L7 -24Q22 -18 20 -13H-20Q-22 -18 -7 -24Z", "#fff 0,#ff8fb8 1", 2.5)
    rod(art, "M44 18H54V8", GOLD, 5, 2.5)
    art.rr(-46, -4, 92, 50, 8, art.lin("#8ff5e8 0,#1fa8a0 .5,#0a5a66 1"), stroke=INK, stroke_width="4")
    art.rr(-46, -4, 92, 10, 5, art.lin(GOLD), stroke=INK, stroke_width="2")
    for x, y in (-22, 34), (8, 32):
        rod(art, f"M{x} {y}L{x + 1} {y - 16}L{x + 12} {y - 19}L{x + 13} {y - 3}", "#ffd24a", 3, 1.5)
        for dot in (x - 3, y), (x + 10, y - 2):
            art.circle(*dot, 4.5, "#ffd24a", stroke=INK, stroke_width="1")


def mask(art):
    for x, turn, colour in (-34, -34, "#ff6fa5"), (0, 0, "#ffd24a"), (34, 34, "#4fb8f5"):
        art.leaf(x * 0.7, -14, 44, turn, colour, 1.1)
    shape = "M0 -8C16 -24 44 -26 56 -18C56 14 40 34 20 30C10 28 6 18 0 16C-6 18 -10 28 -20 30C-40 34 -56 14 -56 -18C-44 -26 -16 -24 0 -8Z"
    form(art, shape, "#9af8ea 0,#1fb0a8 .45,#0a566a 1")
    art.path(shape, stroke=art.lin(GOLD), stroke_width="4")
    for side in -1, 1:
        with art.group(transform=f"scale({side} 1)"):
            art.path("M12 6C18 -8 36 -10 44 -4C42 10 24 18 12 6Z", INK, stroke=art.lin(GOLD), stroke_width="3")
    art.gem(0, 0, 9, "#e8255f")


def black_cat(art):
    art.circle(4, -4, 50, art.rad("#fffdf0 0,#ffe28a .7,#f5a93a 1", 0.4, 0.35, 0.7), stroke=INK, stroke_width="3")
    icon(art, "black-cat", 0, 6, 100)


def swan(art):
    art.ellipse(0, 40, 52, 12, art.lin("#c2f0ff 0,#1f74d1 1"), stroke=INK, stroke_width="2.5")
    icon(art, "swan", 0, 0, 104)


def peacock(art):
    icon(art, "peacock", 0, 0, 116)


def harp(art):
    for x in range(-16, 27, 7):
        art.path(f"M{x} {-34 + 0.02 * (x - 4) ** 2:.0f}V{42 - 1.1 * (x + 26):.0f}", stroke="#fff4dc", stroke_width="2")
    rod(art, "M-28 46V-36Q-26 -50 -10 -42T36 -34", GOLD, 9)
    rod(art, "M36 -34Q44 4 -22 46", GOLD, 11)
    form(art, "M-44 54Q-36 42 -18 42T6 54Z", GOLD, 3)
    art.gem(-28, -44, 10, "#e8255f")


def ruby_ring(art):
    art.circle(0, 18, 30, stroke=INK, stroke_width="18")
    art.circle(0, 18, 30, stroke=art.lin(GOLD), stroke_width="11")
    form(art, "M-20 -12L-12 -24H12L20 -12L10 -2H-10Z", GOLD, 3)
    art.gem(0, -24, 27, "#e8255f")
    art.twinkle(20, -42, 16)


def carriage(art):
    rod(art, "M-44 30Q0 48 46 26", GOLD, 6, 3)
    form(art, "M-36 -18Q-38 26 0 28Q38 26 36 -18Q18 -30 0 -30T-36 -18Z", "#ffb0d4 0,#e0489a .4,#8a1c66 1")
    art.path("M-38 -16Q0 -34 38 -16", stroke=art.lin(GOLD), stroke_width="6", stroke_linecap="round")
    for x in -24, 4:
        art.rr(x, -12, 20, 20, 6, art.lin("#fff7bd 0,#ffd24a 1"), stroke=INK, stroke_width="2.5")
    art.crown(0, -38, 36)
    for x, r in (-32, 16), (32, 19):
        y = 54 - r
        art.circle(x, y, r, stroke=INK, stroke_width="9")
        art.circle(x, y, r, stroke=art.lin(GOLD), stroke_width="4.5")
        for turn in range(0, 180, 45):
            with art.at(x, y, 1, turn):
                art.rr(-r, -1.2, 2 * r, 2.4, 1, "#ffd24a")
        art.circle(x, y, 5, art.lin(GOLD), stroke=INK, stroke_width="1.5")


def queens_crown(art):
    form(art, "M-48 36Q-54 22 -42 18H42Q54 22 48 36T36 52H-36Q-50 50 -48 36Z", "#a860ee 0,#6a2cc4 .5,#3c1488 1")
    for x in -46, 46:
        art.tassel(x, 32, 22)
    art.crown(0, -6, 100)
    art.twinkle(34, -42, 14)


def throne(art):
    art.crown(0, -46, 44)
    form(art, "M-28 40V-18Q-26 -38 0 -40T28 -18V40Z", GOLD)
    art.path("M-20 30V-14Q-18 -30 0 -32T20 -14V30Z", art.lin("#ff6f9c 0,#c2184f .5,#720a34 1"), stroke=INK, stroke_width="2")
    art.path("M-20 30V-14Q-18 -30 0 -32T20 -14V30Z", art.quilt(16, 0.5))
    for x in -38, 26:
        art.rr(x, 4, 12, 50, 5, art.lin(GOLD), stroke=INK, stroke_width="3")
        art.circle(x + 6, 2, 8, art.lin(GOLD), stroke=INK, stroke_width="2.5")
    art.rr(-30, 22, 60, 18, 8, art.lin("#ff8fb0 0,#e0265f .5,#8a1040 1"), stroke=INK, stroke_width="3")
    art.rr(-30, 39, 60, 8, 3, art.lin(GOLD), stroke=INK, stroke_width="2.5")


def great_diamond(art):
    art.rays(0, 0, 66, 12, "#fff", 0.8)
    art.gem(0, 0, 46, "#5fd0ff", 10)
    art.twinkle(28, -30, 22)
    art.twinkle(-32, 22, 12)


def phoenix(art):
    art.glow(0, 0, 66, "#3a0a5a", 1)
    art.glow(0, 0, 50, "#3a0a5a", 0.7)
    icon(art, "phoenix-bird", 0, 0, 116)


def unicorn(art):
    icon(art, "unicorn", 0, 0, 112)
    for x, y, r in (-36, -34, 15), (40, 34, 11), (-44, 18, 8):
        art.twinkle(x, y, r)


def palace(art):
    icon(art, "castle", 0, -2, 108)
    for x, y in (-40, 42), (0, 46), (40, 42):
        art.rose(x, y, 12, "#ee2f5b", 2)


THINGS = [  # in the order of the library: 24 common, 12 rare, 6 epic
    *(horseshoe, clover, cherries, dice, lemon, silver_bell, top_hat, lace_fan, lipstick, perfume, red_rose, candlestick),
    *(teacup, cupcake, macaron, pearl, glove, feather, champagne, old_key, silk_ribbon, love_letter, strawberry, ace),
    *(slipper, pocket_watch, hand_mirror, opera_glasses, music_box, mask, black_cat, swan, peacock, harp, ruby_ring, carriage),
    *(queens_crown, throne, great_diamond, phoenix, unicorn, palace),
]
