"""Animals for the portraits: the head around 0, 0, some 100 wide, and what shows of the body below it."""

from kit.palette import INK, mix
from machines.africa.lion import locks
from machines.dorezudazadov import dwellers
from machines.parts.paint import ball, inked, line, shaded

CREAM, BLUSH = "#fff4de", "#ff5a6a"


def bust(art, coat, chest=None):
    art.path("M-56 100C-60 56 -36 34 0 34S60 56 56 100Z", shaded(art, coat), **inked(2.8))
    if chest:
        art.path("M-30 100C-34 66 -20 46 0 46S34 66 30 100Z", shaded(art, chest), **inked(1.8))


def skull(art, coat, wide=46, high=42, chin=32):
    shape = f"M{-wide} 2C{-wide - 4} {-high * 0.7:g} {-wide * 0.6:g} {-high} 0 {-high}S{wide + 4} {-high * 0.7:g} {wide} 2C{wide} {chin * 0.8:g} {wide * 0.5:g} {chin} 0 {chin}S{-wide} {chin * 0.8:g} {-wide} 2Z"
    art.path(shape, shaded(art, coat), **inked(2.8))
    art.ellipse(-wide * 0.35, -high * 0.78, wide * 0.32, 4.5, "#fff", opacity=".35", transform=f"rotate(-14 {-wide * 0.35:g} {-high * 0.78:g})")


def round_ears(art, x, y, r, coat, inner):
    for side in -1, 1:
        art.circle(side * x, y, r, shaded(art, coat), **inked(2.6))
        art.circle(side * x, y + 1, r * 0.56, inner)


def pointed_ears(art, coat, inner, tip=None, high=76):
    for side in -1, 1:
        art.path(f"M{side * 10} -34Q{side * 18} {-high + 12} {side * 38} {-high}Q{side * 50} -48 {side * 45} -14Z", shaded(art, coat), **inked(2.6))
        if tip:
            art.path(f"M{side * 26} {-high + 9}L{side * 38} {-high}L{side * 44} {-high + 20}Q{side * 34} {-high + 14} {side * 26} {-high + 9}Z", tip)
        art.path(f"M{side * 22} -36Q{side * 26} {-high + 24} {side * 36} {-high + 17}Q{side * 41} -44 {side * 38} -26Z", inner)


def eyes(art, x=18, y=-6, r=8.6, iris="#7a4420"):
    for side in -1, 1:
        art.ellipse(side * x, y, r, r * 1.16, art.lin(f"{mix(iris, INK, 0.6)} 0,{iris} 1"), **inked(2))
        art.ellipse(side * x, y + 1, r * 0.6, r * 0.76, "#1c0a10")
        art.circle(side * x - r * 0.3, y - r * 0.44, r * 0.38, "#fff")
        art.circle(side * x + r * 0.36, y + r * 0.42, r * 0.2, "#fff", opacity=".85")


def cheeks(art, x=31, y=10):
    for side in -1, 1:
        art.glow(side * x, y, 10, BLUSH, 0.5, 8)


def muzzle(art, colour=CREAM, y=14, wide=23, high=16):
    art.ellipse(0, y, wide, high, art.lin(f"#ffffff 0,{colour} .5,{mix(colour, '#a05a3a', 0.3)} 1"), **inked(1.8))


def nose(art, y=6, colour="#3a2030", wide=9, smile=True):
    if smile:
        line(art, f"M0 {y + 4}v5M-11 {y + 9}Q-6 {y + 15} 0 {y + 9}Q6 {y + 15} 11 {y + 9}", INK, 2.4)
    art.path(f"M{-wide} {y - 4}Q0 {y - 8} {wide} {y - 4}Q{wide - 1} {y + 5} 0 {y + 7}T{-wide} {y - 4}Z", shaded(art, colour), **inked(1.6))
    art.ellipse(-wide / 3, y - 3, wide / 3, 1.5, "#fff", opacity=".8")


def whiskers(art, colour=CREAM):
    for side in -1, 1:
        line(art, f"M{side * 30} 12L{side * 54} 7M{side * 30} 17L{side * 54} 19", colour, 1.8)


def bear(art, coat="#a4683f", inner="#e8b48a"):
    bust(art, coat, mix(coat, "#ffffff", 0.35))
    round_ears(art, 36, -34, 15, coat, inner)
    skull(art, coat)
    cheeks(art)
    muzzle(art)
    nose(art)
    eyes(art)


def polar_bear(art):
    bear(art, "#eef2fa", "#f4b8c8")


def panda(art):
    bust(art, "#3a3448")
    round_ears(art, 37, -35, 15.5, "#3a3448", "#5a5068")
    skull(art, "#f8f6fc", 48)
    for side in -1, 1:
        art.ellipse(side * 19, -3, 12.5, 16, "#3a3448", transform=f"rotate({side * 24} {side * 19} -3)")
    cheeks(art, 34, 15)
    eyes(art, 18, -5, 7.6, "#a8642c")
    nose(art, 11, wide=7)


def koala(art):
    bust(art, "#98a0b4", "#e8ecf4")
    for side in -1, 1:
        for x, y, r in (48, -16, 13), (40, -34, 13), (52, -30, 14):
            art.circle(side * x, y, r + 1.3, INK)
        for x, y, r in (48, -16, 13), (40, -34, 13), (52, -30, 14):
            art.circle(side * x, y, r, shaded(art, "#a8b0c4"))
        art.circle(side * 46, -25, 11, "#f0c8d4")
    skull(art, "#a8b0c4", 44, 42, 34)
    cheeks(art, 29, 14)
    eyes(art, 22, -6)
    line(art, "M-9 24Q0 30 9 24", INK, 2.4)
    art.path("M0 -15C10 -15 12 0 11 10C10 19 -10 19 -11 10C-12 0 -10 -15 0 -15Z", shaded(art, "#4a4258"), **inked(2))
    art.ellipse(-4, -7, 3, 5, "#fff", opacity=".5")


def fox(art):
    bust(art, "#f07a28", CREAM)
    pointed_ears(art, "#f07a28", "#ffd8c0", "#4a2434")
    art.path("M0 -44C-30 -44 -42 -22 -44 -4L-60 14L-42 16Q-24 32 0 38Q24 32 42 16L60 14L44 -4C42 -22 30 -44 0 -44Z", shaded(art, "#f07a28"), **inked(2.8))
    for side in -1, 1:
        art.path(f"M{side * 57} 13.6L{side * 41.5} 15Q{side * 24} 30 0 36.6V8Q{side * 8} 2 {side * 14} 8Q{side * 30} 16 {side * 45} 0Z", art.lin("#ffffff 0,#ffe8cc 1"))
    nose(art, 17, wide=7)
    eyes(art, 19, -8, iris="#a8641c")


def wolf(art):
    coat, pale = "#8a90ac", "#f0f2fa"
    bust(art, coat, pale)
    pointed_ears(art, coat, "#f0a8b4")
    art.path("M0 -44C-30 -44 -42 -24 -46 -6L-62 6L-50 12L-56 24L-38 22Q-22 36 0 38Q22 36 38 22L56 24L50 12L62 6L46 -6C42 -24 30 -44 0 -44Z", shaded(art, coat), **inked(2.8))
    art.path("M0 -12C-8 -34 -32 -28 -34 -8C-44 4 -34 22 -18 28Q0 36 18 28C34 22 44 4 34 -8C32 -28 8 -34 0 -12Z", art.lin(f"#ffffff 0,{pale} .6,#c8cce0 1"))
    art.path("M-8 -40L0 -16L8 -40Q0 -44 -8 -40Z", "#5a6080")
    nose(art, 13)
    eyes(art, 19, -7, iris="#e8a82c")


def cat(art):
    coat = "#f8a83a"
    bust(art, coat, CREAM)
    pointed_ears(art, coat, "#ffb8b0", high=72)
    skull(art, coat, 48, 40)
    for d in "M-4 -39H4L0 -20Z", "M-19 -36L-11 -38L-11 -22Z", "M19 -36L11 -38L11 -22Z":
        art.path(d, "#c86a1c")
    for side in -1, 1:
        art.path(f"M{side * 49} -6L{side * 36} -1L{side * 49} 2ZM{side * 48} 6L{side * 37} 9L{side * 45} 13Z", "#c86a1c")
    cheeks(art, 30, 13)
    muzzle(art, y=15, wide=19, high=13)
    whiskers(art)
    nose(art, 9, "#f07a8a", 6)
    eyes(art, 20, -6, 9, "#4a9a3a")


def rabbit(art):
    coat = "#e8e0ee"
    bust(art, coat)
    for side in -1, 1:
        with art.group(transform=f"rotate({side * 10} {side * 16} -30)"):
            art.path(f"M{side * 4} -26C0 -58 {side * 8} -77 {side * 17} -77S{side * 34} -58 {side * 29} -26Z", shaded(art, coat), **inked(2.6))
            art.path(f"M{side * 10} -30C{side * 8} -55 {side * 12} -68 {side * 17} -68S{side * 27} -55 {side * 23} -30Z", "#ffb0c0")
    skull(art, coat, 42, 36, 32)
    cheeks(art, 28, 12)
    art.path("M-5 20H5V30Q0 33 -5 30Z", "#fff", **inked(1.6))
    line(art, "M0 21V30", INK, 1.3)
    for side in -1, 1:
        art.ellipse(side * 9, 15, 11, 8.5, art.lin("#ffffff 0,#f4ecf8 1"), **inked(1.6))
    art.path("M-6 4Q0 1 6 4Q4 11 0 11T-6 4Z", shaded(art, "#ff8a9c"), **inked(1.5))
    eyes(art, 19, -6, iris="#8a3a5a")


def hamster(art):
    coat = "#f0a85a"
    bust(art, coat, CREAM)
    round_ears(art, 33, -36, 13, coat, "#ffb8b0")
    skull(art, coat, 52, 42, 34)
    art.path("M0 -40Q-9 -14 -13 -4C-34 -2 -50 4 -50 10C-44 28 -20 32.5 0 32.5S44 28 50 10C50 4 34 -2 13 -4Q9 -14 0 -40Z", art.lin(f"#ffffff 0,{CREAM} 1"))
    cheeks(art, 36, 14)
    art.path("M-4 18H4V26Q0 28 -4 26Z", "#fff", **inked(1.4))
    nose(art, 7, "#f07a8a", 5.5)
    eyes(art, 20, -8, iris="#6a3414")


def pig(art):
    coat = "#ff9ab4"
    bust(art, coat)
    for side in -1, 1:
        art.path(f"M{side * 12} -36Q{side * 26} -62 {side * 48} -56Q{side * 52} -34 {side * 40} -16Q{side * 30} -22 {side * 12} -36Z", shaded(art, coat), **inked(2.6))
        art.path(f"M{side * 26} -40Q{side * 36} -50 {side * 44} -49Q{side * 45} -36 {side * 38} -24Z", "#e85a80")
    skull(art, coat, 47, 40, 33)
    cheeks(art, 34, 12)
    line(art, "M-14 24Q0 33 14 24", INK, 2.4)
    art.ellipse(0, 9, 18, 12.5, shaded(art, "#ff7a9c"), **inked(2))
    for side in -1, 1:
        art.ellipse(side * 6.5, 9, 3, 4.6, "#8a1c48")
    eyes(art, 21, -10)


def hedgehog(art):
    for r, count, colour, turn in (47, 17, "#6a4030", 0), (42, 15, "#9a6440", 10), (35, 13, "#c08a5a", 4):
        with art.at(0, 4):
            locks(art, r, count, colour, 1.28, turn)
    bust(art, "#c08a5a", "#ffe8c8")
    round_ears(art, 30, -22, 9, "#d8a070", "#ffc0a8")
    art.path("M0 -14C-8 -30 -38 -24 -38 2C-38 24 -18 34 0 34S38 24 38 2C38 -24 8 -30 0 -14Z", shaded(art, "#ffdcb0"), **inked(2.4))
    cheeks(art, 26, 12)
    line(art, "M-9 21Q0 29 9 21", INK, 2.4)
    ball(art, 0, 10, 7.5, "#4a2c3a", 1.8)
    eyes(art, 16, -3, 7.6)


def owl(art):
    coat = "#9a5f34"
    bust(art, coat, "#f4d09a")
    for y in 58, 72, 86:
        for x in range(-16, 17, 16):
            line(art, f"M{x - 6} {y}q6 7 12 0", "#c88a4a", 2.6)
    art.path("M-46 4C-52 -20 -46 -44 -50 -62Q-32 -54 -20 -46Q0 -50 20 -46Q32 -54 50 -62C46 -44 52 -20 46 4C44 26 24 38 0 38S-44 26 -46 4Z", shaded(art, coat), **inked(2.8))
    for side in -1, 1:
        art.circle(side * 20, -9, 22, shaded(art, "#f8d8a4"), **inked(2))
        art.circle(side * 19, -9, 14.5, art.rad("#fff27a 0,#ffc22a 1"), **inked(2))
        art.circle(side * 18, -8, 8.4, "#1c0a10")
        art.circle(side * 18 - 3, -12, 3.4, "#fff")
        art.path(f"M{side * 3} -24Q{side * 20} -42 {side * 46} -46Q{side * 38} -28 {side * 5} -15Z", shaded(art, "#6e3e20"), **inked(2))
    art.path("M-8 -2Q0 -9 8 -2Q6 14 0 20Q-6 14 -8 -2Z", shaded(art, "#ffa82a"), **inked(2))


def penguin(art):
    coat = "#34406e"
    bust(art, coat, "#fbfbff")
    skull(art, coat, 45, 44, 34)
    art.path("M0 -18C-8 -36 -36 -30 -35 -4C-35 20 -18 30 0 30S35 20 35 -4C36 -30 8 -36 0 -18Z", art.lin("#ffffff 0,#f4f2fc .6,#cfd0ec 1"))
    cheeks(art, 26, 9)
    eyes(art, 17, -8, iris="#3a5ab0")
    art.path("M-13 8Q0 -4 13 8Q6 15 0 20Q-6 15 -13 8Z", shaded(art, "#ffa02a"), **inked(2))
    line(art, "M-11 8.5Q0 13 11 8.5", INK, 1.6)


def steed(art, coat, mane, horn=False):
    """A horse from the front, and with a horn a unicorn."""
    locks = art.lin(f"{mix(mane[0], '#ffffff', 0.3)} 0,{mane[0]} .4,{mane[1]} 1")
    art.path("M-30 -44C-62 -30 -54 14 -66 40C-70 66 -56 84 -58 104H58C56 84 70 66 66 40C54 14 62 -30 30 -44Z", locks, **inked(2.8))
    art.path("M-30 104C-34 70 -28 40 0 34S34 70 30 104Z", shaded(art, mix(coat, "#6a3a5a", 0.15)), **inked(2.4))
    for side in -1, 1:
        art.path(f"M{side * 13} -44Q{side * 16} -70 {side * 31} -78Q{side * 41} -56 {side * 33} -36Z", shaded(art, coat), **inked(2.6))
        art.path(f"M{side * 21} -46Q{side * 23} -62 {side * 30} -67Q{side * 35} -54 {side * 30} -42Z", "#f0a0a8")
    head = "M0 -50C-28 -50 -38 -30 -35 -8C-33 10 -25 18 -26 30C-28 48 -14 54 0 54S28 48 26 30C25 18 33 10 35 -8C38 -30 28 -50 0 -50Z"
    art.path(head, shaded(art, coat), **inked(2.8))
    art.path("M-25 28C-27 46 -14 52.5 0 52.5S27 46 25 28Q0 14 -25 28Z", shaded(art, "#ffd0c8" if horn else "#e8c0a8"))
    for side in -1, 1:
        art.ellipse(side * 11, 32, 3.4, 4.8, "#5a2438", transform=f"rotate({side * 18} {side * 11} 32)")
    line(art, "M-11 43Q0 49 11 43", INK, 2.2)
    if not horn:
        art.path("M-4 -34L0 20L5 -34Z", "#fff4e4")
    art.path("M-20 -46Q0 -64 20 -46Q20 -30 8 -22Q8 -32 2 -36Q0 -24 -12 -16Q-8 -30 -20 -46Z", locks, **inked(2.2))
    if horn:
        art.path("M-9 -37L0 -82L9 -37Q0 -32 -9 -37Z", art.lin("#fffbe0 0,#ffd24a .6,#f0a02a 1"), **inked(2.4))
        line(art, "M-6.5 -45L7 -51M-5 -56L5 -61M-3 -67L3 -70", "#c8781a", 2)
    eyes(art, 24, -8, 7.6, "#6a3aa8" if horn else "#5a2c14")


def unicorn(art):
    steed(art, "#f8f0ff", ("#ff7ac8", "#7a6af0"), horn=True)


def tiger(art):
    bust(art, dwellers.ORANGE, dwellers.CREAM)
    dwellers.tiger(art, 0)


def monkey(art):
    bust(art, "#9a5428", "#ffd8a8")
    dwellers.monkey(art, 0)


def horse(art):
    steed(art, "#b8703c", ("#5c2c2c", "#2e1420"))


def parrot(art):
    coat = "#e8384a"
    art.path("M-56 100C-62 56 -36 30 0 30S62 56 56 100Z", shaded(art, coat), **inked(2.8))
    for side in -1, 1:
        art.path(f"M{side * 60} 104C{side * 66} 62 {side * 44} 44 {side * 32} 50C{side * 26} 70 {side * 34} 90 {side * 36} 104Z", art.lin("#ffd23a 0,#ffd23a .3,#2f7df0 .45,#1f4ab0 1"), **inked(2.4))
    for turn, colour in (-34, "#ffb02a"), (34, "#ffb02a"), (0, "#ffd23a"):
        with art.at(0, -34, 1, turn):
            art.path("M-9 4C-13 -20 -6 -38 0 -38S13 -20 9 4Z", shaded(art, colour), **inked(2.4))
    skull(art, coat, 43, 44, 34)
    for side in -1, 1:
        art.ellipse(side * 25, -4, 17, 20, art.lin("#ffffff 0,#ffeee0 1"), **inked(1.8))
        for y in 3, 8, 13:
            line(art, f"M{side * 20} {y}l{side * 13} -1", "#f08a8a", 1.5)
    eyes(art, 24, -9, 7.4, "#c8781a")
    art.path("M-17 -4C-16 -22 16 -22 17 -4C17 10 8 16 3 34Q0 40 -3 34C-8 16 -17 10 -17 -4Z", art.lin("#fff2c0 0,#ffc23a .5,#d8781a 1"), **inked(2.4))
    for side in -1, 1:
        art.ellipse(side * 7, -9, 2, 1.6, "#8a4a12")


def flamingo(art):
    coat = "#ff6a9c"
    art.path("M-62 104C-62 70 -30 58 4 62C40 64 62 80 62 104Z", shaded(art, coat), **inked(2.8))
    for x in -34, -8, 20:
        art.path(f"M{x} 104Q{x - 4} 80 {x + 18} 76Q{x + 34} 84 {x + 30} 104Z", shaded(art, mix(coat, "#ffffff", 0.25)), **inked(2))
    neck = "M22 84C54 66 50 30 30 14C18 4 18 -8 20 -22"
    line(art, neck, INK, 29)
    line(art, neck, mix(coat, "#ffffff", 0.12), 23.5)
    line(art, "M46 62C46 40 36 26 26 17", "#ffc0d4", 4, opacity=".7")
    art.path("M-22 -22C-40 -16 -50 -2 -46 20Q-44 27 -38 22C-34 8 -24 2 -10 0Z", art.lin("#fff4e4 0,#fff4e4 .4,#3a2434 .5,#1c0a18 1"), **inked(2.4))
    art.path("M-26 -22C-26 -48 -4 -58 14 -54C38 -50 42 -18 30 -2C18 10 -4 8 -14 2C-22 -4 -26 -12 -26 -22Z", shaded(art, coat), **inked(2.8))
    art.path("M-26 -24C-30 -14 -24 0 -12 3Q-14 -12 -10 -24Q-18 -28 -26 -24Z", "#fff4ec")
    art.ellipse(4, -27, 8, 9.4, "#ffe27a", **inked(2))
    art.ellipse(3, -26, 5, 6.4, "#1c0a10")
    art.circle(1, -29.4, 2.6, "#fff")
    line(art, "M-5 -40Q4 -46 13 -39", mix(coat, INK, 0.5), 2.6)
    art.glow(16, -10, 10, "#ff2a5a", 0.5, 8)
