"""Progressive jackpots: the meter beside the reels, the bubbles over the bet, the counter's badge, the dialogs and the
news of a winner."""

import math

from builder.atlas import Animation
from builder.sheet import Picture
from gui.announcements import FPS, INTRO_END, LENGTH, OUTRO_BEGIN, cheer, clamped, layer, overshoot
from gui.level_up import BAND, lamp, marquee, socket
from gui.motion import animation, at, swell, twinkle
from kit import Art
from kit.lettering import measure
from kit.palette import GOLD, GOLD_SOFT, INK, KINDS, mix

ATLAS = "gui"

METER = "panels.machine.hud.jackpot.meter."
TUBE = 36, 176  # 22.5 x 110 layout units
TOAST = 240.5, 168  # 150.3 x 105
WORD, WORD_SIZE = "JACKPOT", 150
PLAQUE_Y = 165  # of the number in the celebration, in layout units
AMETHYST, RUBY = "#a860ee 0,#6a2cc4 .5,#3c1488 1", "#f4486b 0,#a8124a .5,#5c0730 1"


def meter():
    """A glass tube, and the plate of its amount, which the program puts over it; each stands around its own middle."""
    width, height = TUBE
    back, liquid, bubble, glow = Art(150, 268), Art(*TUBE), Art(14, 14), Art(150, 290)
    with back.at(75, 134):
        box = -width / 2 - 9, -height / 2 - 9, width + 18, height + 18
        back.shadow(*box, 27, 4, 4, 0.6)
        back.rim(*box, 27, 6)
        back.rr(-width / 2 - 2, -height / 2 - 2, width + 4, height + 4, 20, back.lin("#1c0424 0,#3a0f48 1"))
        for part in 0.25, 0.5, 0.75:
            y = height * (0.5 - part)
            back.path(f"M{-width / 2} {y}h9M{width / 2} {y}h-9", stroke="#ffcf7a", stroke_width="2", opacity=".75")
        back.rr(-width / 2 + 4, -height / 2 + 4, 6, height - 24, 3, back.lin("#fff/.5 0,#fff/.08 1"))
        for side in -1, 1:
            back.petals(side * 25, 92, 32, side * 128, 3, 90, "#2f8df0")
        back.gem(0, 101, 11)
    yield middle(METER + "JackpotBarBgA", back)
    plate = Art(158, 52)
    with plate.at(79, 26):
        plate.shadow(-69, -19.5, 138, 39, 15, 3, 3, 0.6)
        plate.rim(-69, -19.5, 138, 39, 15, 3.4)
        plate.rr(-65, -15.5, 130, 31, 11, plate.lin("#2a0a2c 0,#5a1450 1"))
        for side in -1, 1:
            plate.gem(side * 65, 0, 6)
    yield middle(METER + "JackpotAmountBgA", plate)

    liquid.rr(0, 0, *TUBE, 18, liquid.lin("#fff3a0 0,#ffc342 .2,#ff7a3c .48,#f02a6c .75,#a01080 1"))
    liquid.rr(0, 0, *TUBE, 18, liquid.lin("#5a0040/.5 0,#fff/.5 .28,#fff/.05 .5,#5a0040/.5 1", 1, 0))
    yield middle(METER + "Liquid", liquid)
    bubble.circle(7, 7, 6, bubble.rad("#fff/.15 0,#fff/.25 .6,#fff/.9 1"))
    bubble.circle(5, 5, 1.6, "#fff")
    yield middle(METER + "Bubble", bubble)
    # It sinks as the meter empties, so the room above it, and around for the stars, is part of it.
    mask = Art(width + 40, 2 * height + 20)
    mask.path(f"M20 {height + 6}q{width / 2} -10 {width} 0v{height - 6}h{-width}Z", "#fff")
    yield Picture(METER + "JackpotMaskA", mask, (mask.w / 2, height * 1.5), trim=False)
    with glow.at(75, 145):
        box = -width / 2 - 5, -height / 2 - 5, width + 10, height + 10, 23
        glow.rr(*box, stroke="#ffb03a", stroke_width="18", filter=glow.blur(8))
        glow.rr(*box, stroke="#fff6c0", stroke_width="6", filter=glow.blur(2.5))
    yield middle(METER + "Glow", glow, density=1)


def middle(name, art, **options):
    return Picture(name, art, (art.w / 2, art.h / 2), trim=False, **options)


def blurb(name, kind):
    """Its pointer leads to the bet. The texts stand around the picture's middle."""
    high, upper, lower, lip, _ = KINDS[kind]
    art = Art(324, 144)
    shape = "M34 8H290Q314 8 314 32V92Q314 116 290 116H180L162 137L144 116H34Q10 116 10 92V32Q10 8 34 8Z"
    art.path(shape, INK, opacity=".55", filter=art.blur(3.5), transform="translate(0 4)")
    art.path(shape, art.lin(GOLD), stroke=INK, stroke_width="1.6", stroke_linejoin="round")
    inner = "M35 14H289Q308 14 308 33V91Q308 110 289 110H177L162 128L147 110H35Q16 110 16 91V33Q16 14 35 14Z"
    art.path(inner, art.lin(f"{mix(upper, lower, 0.6)} 0,{lower} .4,{lip} 1"), stroke=INK, stroke_width="1.6")
    with art.clip(f'<path d="{inner}"/>'):
        art.rays(162, 60, 210, 18, high, 0.22)
        art.rr(16, 14, 292, 34, 18, art.lin("#fff/.32 0,#fff/.02 1"))
    return Picture("panels.machine.hud.betselector." + name, art, trim=False)


def badge():
    """A counter's plate, and the medal on its left end."""
    plate, medal, rays = Art(204, 64), Art(64, 64), Art(84, 84)
    plate.shadow(6, 4, 192, 52, 20, 3, 3, 0.6)
    plate.rim(6, 4, 192, 52, 20, 3.6)
    plate.rr(10, 8, 184, 44, 16, plate.lin("#6a2cc4 0,#3c1488 .5,#22084f 1"))
    plate.rr(12, 9, 180, 18, 12, plate.lin("#fff/.25 0,#fff/.02 1"))
    yield middle("lobby.tiles.jackpot.Plate", plate)
    medal.round(32, 31, 27, "ruby")
    medal.crown(32, 31, 36)
    yield middle("lobby.tiles.jackpot.Medal", medal)
    rays.rays(42, 42, 41, 12, "#ffd76a", 1)
    yield middle("lobby.tiles.jackpot.Rays", rays)


def frame(width, height, enamel, velvet, light, lit=True):
    """A marquee with its lamps, and a palmette on each corner."""
    art = Art(width, height)
    w, h = width - 40, height - 44
    with art.at(width / 2, height / 2 - 2):
        marquee(art, w, h, 50, enamel, velvet, light)
        across, down = round((w - 130) / 44), round((h - 130) / 44)
        for side in -1, 1:
            spots = [((w - 130) * (i / across - 0.5), side * (h - BAND) / 2) for i in range(across + 1)]
            spots += [(side * (w - BAND) / 2, (h - 130) * (i / down - 0.5)) for i in range(down + 1)]
            for n, (x, y) in enumerate(spots):
                (lamp if lit and n % 2 else socket)(art, x, y)
            for end in -1, 1:
                turn = math.degrees(math.atan2(side, -end))
                art.petals(side * (w / 2 - 24), end * (h / 2 - 24), 62, turn, 3, 90)
    return art


def dialogs():
    now = frame(1020, 668, AMETHYST, "#5a24a8 0,#3a1578 .45,#220b4a 1", "#ff7ad0")
    yield Picture("jackpots.JackpotNowAvailableDialogBg", now, trim=False, density=1.25)
    won = frame(760, 668, RUBY, "#a3164f 0,#6a0f50 .45,#360a35 1", "#ffb03a")
    for x, count in (112, 4), (164, 7), (596, 6), (650, 3):
        won.stack(x, 590, 27, count)
    for x, y, r in (120, 130, 20), (640, 150, 24), (98, 330, 14), (664, 400, 16):
        won.twinkle(x, y, r)
    yield Picture("jackpots.JackpotDialogBg", won, trim=False, density=1.25)
    over = frame(700, 400, "#8d3f82 0,#5c2160 .5,#36103c 1", "#5d2a68 0,#3c1650 .45,#240a38 1", "#c98bb8", lit=False)
    yield Picture("jackpots.DeactivateBg", over, trim=False, density=1.25)
    title = Art(520, 144)
    title.logo(260, 62, WORD, 92, bend=0.0002, fit=460)
    yield Picture("jackpots.JackpotText", title, trim=False)


def toast():
    """The machine's heading stands in the middle; below it the winner's picture, and his win in the well."""
    art = Art(*TOAST)
    art.shadow(4, 2, 232, 160, 18, 3, 2.5, 0.6)
    art.rim(3, 2, 234, 161, 20, 4)
    art.rr(7.5, 6.5, 225, 152, 15.5, art.lin("#8a3ad8 0,#5a1f9c .45,#2c0d5a 1"))
    with art.clip('<rect x="7.5" y="6.5" width="225" height="152" rx="15.5"/>'):
        art.rays(120, 56, 150, 18, "#ffb8f0", 0.35)
        art.rr(7, 6, 226, 22, 0, art.lin("#f4486b 0,#bd1547 1"))
        art.rr(7, 27, 226, 2.4, 0, art.lin(GOLD_SOFT))
    art.rr(7.4, 79.4, 81, 81, 12, art.lin(GOLD_SOFT), stroke=INK, stroke_width="1.4")
    art.well(92, 76, 140, 82, 14)
    return Picture("jackpots.toast", art, trim=False)


def celebration():
    """The word letter by letter, as each falls into its place, and the plaque below on which the number stands."""
    for letter in dict.fromkeys(WORD):
        art = cheer(letter, WORD_SIZE, "#d42a8c")
        yield middle(f"jackpots.Win{letter}", art, density=1.5)
    plaque, rays = Art(640, 190), Art(720, 720)
    plaque.petals(88, 96, 86, -82)
    plaque.petals(552, 96, 86, 82)
    plaque.panel(84, 30, 472, 124, 54, 9, "#5a0a3c 0,#8f1250 .5,#4a0a3c 1", quilt=False)
    for i in range(13):
        lamp(plaque, 128 + 32 * i, 35)
        lamp(plaque, 128 + 32 * i, 149)
    yield middle("jackpots.WinPlaque", plaque, density=1.5)
    rays.glow(360, 360, 350, "#ff4f9a", 0.6)
    rays.rays(360, 360, 358, 20, "#ffb03a", 0.9)
    yield middle("jackpots.WinRays", rays, density=0.5)


def pictures():
    yield from meter()
    yield blurb("jackpotGreenBlurb", "green")
    yield blurb("jackpotRedBlurb", "ruby")
    yield from badge()
    yield from dialogs()
    yield toast()
    yield from celebration()


def rising(x, delay, size):
    def pose(t):
        life = (t + delay) % 1
        return at(x + 1.5 * math.sin(12 * life), 48 - 98 * life, size, alpha=clamped(6 * life) * clamped(6 * (1 - life)))

    return METER + "Bubble", pose


def slam(index):
    widths = [measure(letter, WORD_SIZE / 1.6, "party") + 6 for letter in WORD]
    x = sum(widths[:index]) + widths[index] / 2 - sum(widths) / 2

    def pose(n):
        fall = 1 - clamped(n / 6)
        bounce = math.sin(math.pi * clamped((n - 6) / 5))
        wave = math.sin(math.pi * clamped((n - 30) / 9))
        scale = 1 + 2.4 * fall**2 - 0.12 * bounce + 0.14 * wave
        return x * (1 + fall), x * x * 0.0005 - 14 * wave, scale, x * 0.04 - 18 * fall, clamped((n + 1) / 4)

    return layer(f"jackpots.Win{WORD[index]}", 4 + 3 * index, pose)


def wing(side):
    def pose(n):
        spread = overshoot(clamped(n / 12))
        return side * (110 + 130 * spread), 30, spread, side * (10 + 66 * spread), 1

    return layer("announce.Wing", 24, pose)


def crown(n):
    fall = 1 - clamped(n / 7)
    return 0, -62 - 170 * fall**2 - 12 * math.sin(math.pi * clamped((n - 7) / 7)), 0.95, 8 * fall, clamped(n / 3)


def celebrated():
    shine = layer("jackpots.WinRays", 0, lambda n: (0, 10, 1.25 * overshoot(clamped((n + 1) / 14)), 1.2 * n, 1))
    plaque = layer("jackpots.WinPlaque", 0, lambda n: (0, PLAQUE_Y, overshoot(clamped((n + 1) / 12)), 0, clamped(n / 6)))
    letters = [slam(index) for index in range(len(WORD))]
    layers = [shine, wing(-1), wing(1), layer("announce.Crown", 34, crown), plaque, *letters]
    return Animation("jackpotwin", FPS, LENGTH, layers, {"intro_end": INTRO_END, "outro_begin": OUTRO_BEGIN})


ANIMATIONS = [
    animation(
        METER + "JackpotFillA",
        2.4,
        (METER + "Liquid", lambda t: at()),
        *(rising(x, delay, size) for x, delay, size in ((-5, 0, 0.8), (4, 0.3, 0.55), (0, 0.55, 1), (6, 0.8, 0.7), (-7, 0.7, 0.5))),
    ),
    animation(
        METER + "JackpotSpecialGlowA",
        1.2,
        (METER + "Glow", lambda t: at(alpha=0.45 + 0.55 * swell(t))),
        *(twinkle(x, y, delay, 0.6) for x, y, delay in ((-15, -38, 0), (15, -12, 0.25), (-15, 14, 0.5), (15, 40, 0.75))),
    ),
    animation(
        "lobby.tiles.jackpot.JackpotInfoA",
        2.4,
        ("lobby.tiles.jackpot.Plate", lambda t: at(58, -2)),
        ("lobby.tiles.jackpot.Rays", lambda t: at(turn=30 * t, alpha=0.7 + 0.3 * swell(t))),
        ("lobby.tiles.jackpot.Medal", lambda t: at(scale=1 + 0.08 * swell((2 * t) % 1), turn=7 * math.sin(2 * math.pi * t))),
        twinkle(100, -15, 0.15, 0.5),
        twinkle(30, 11, 0.6, 0.4),
    ),
    celebrated(),
]
