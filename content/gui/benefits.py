"""The VIP programme's pages and the upgrades."""

from builder.sheet import Picture
from kit import Art
from kit.palette import GOLD, GOLD_SOFT, INK, KINDS, NIGHT

ATLAS = "gui"

VIP = "benefits.tabpagevip."
UPGRADES = "benefits.tabpageupgrades."


def royal():
    """Lies over velvet and fades out to its edges, so that it fits any page."""
    art = Art(800, 450)
    art.glow(400, 210, 400, "#a03cff", 0.5, 225)
    art.glow(400, 150, 260, "#ff5fa8", 0.35, 150)
    art.rays(400, 150, 300, 20, "#ffb0e8", 0.16)
    art.bokeh(90, 40, 620, 340, 22, ("#ffcf7a", "#ff8fd8"), 7, 12)
    return art


def coins(art, x, y, size):
    k = size / 64
    art.stack(x - 11 * k, y + 21 * k, 16 * k, 4)
    art.stack(x + 15 * k, y + 24 * k, 14 * k, 2)
    art.coin(x + 10 * k, y - 7 * k, 18 * k, 12)


def daily(art, x, y, size):
    """The wheel of the daily bonus."""
    r = size * 0.46
    art.circle(x, y + r * 0.08, r, INK, opacity=".5", filter=art.blur(2))
    art.circle(x, y, r, art.lin(GOLD), stroke=INK, stroke_width="1.8")
    with art.at(x, y, r / 30):
        for i, kind in enumerate(("ruby", "gold", "blue", "green") * 2):
            _, upper, lower, _, _ = KINDS[kind]
            with art.at(0, 0, 1, 45 * i):
                art.path("M0 0L-9.57 -23.1A25 25 0 0 1 9.57 -23.1Z", art.lin(f"{upper} 0,{lower} 1"), stroke="#ffe28a", stroke_width="1")
        art.circle(0, 0, 9, art.lin(GOLD), stroke=INK, stroke_width="1.4")
        art.gem(0, 0, 5.6, "#e8255f", 8)
        art.path("M-6 -33H6L0 -20Z", art.lin("#fffbe0 0,#ffc342 1"), stroke=INK, stroke_width="1.6", stroke_linejoin="round")


def level(art, x, y, size):
    art.icon("star", x, y - size * 0.02, size * 0.92)
    art.round(x + size * 0.27, y + size * 0.27, size * 0.19, "green", "up")


def offers(art, x, y, size):
    art.icon("label", x, y, size * 0.9)


def support(art, x, y, size):
    art.icon("headphone", x, y, size * 0.9)


def vip():
    yield Picture(VIP + "Background", royal(), trim=False, density=0.5)
    crest = Art(76, 56)
    crest.glow(38, 28, 37, "#ff9ae0", 0.6, 27)
    crest.crown(38, 28, 58)
    yield Picture(VIP + "KestRune", crest, trim=False)
    for name, draw in {"Purchase": coins, "DailyBonus": daily, "LevelUp": level, "Offers": offers, "Support": support}.items():
        art = Art(72, 72)
        draw(art, 36, 36, 64)
        yield Picture(VIP + name, art, trim=False)
    own = Art(72, 72)  # around the player's column: stretched from corners of 14 layout units
    own.rr(3, 3, 66, 66, 18, stroke="#ffb03a", stroke_width="5", opacity=".8", filter=own.blur(2))
    own.rr(4, 4, 64, 64, 17, own.lin("#ff8fd8/.34 0,#a03cff/.28 1"), stroke=own.lin(GOLD), stroke_width="3.4")
    yield Picture(VIP + "BenefitsYouA", own, trim=False)
    for name, turn in ("A", -90), ("B", 90):
        art = Art(56, 60)
        art.round(28, 27, 26, "purple")
        with art.at(28, 26, 1, turn):
            art.glyph("up", 0, 0, 27)
        yield Picture(f"{VIP}ScrollButton{name}", art, trim=False)


def goal(kind):
    def draw(art, x, y, size):
        k = size / 64
        with art.at(x, y, k, -6):
            art.rr(-21, -27, 42, 54, 8, INK, opacity=".5", filter=art.blur(2))
            art.rr(-22, -28, 44, 55, 8, art.lin(GOLD), stroke=INK, stroke_width="1.6")
            _, upper, lower, _, _ = KINDS[kind]
            art.rr(-18, -24, 36, 47, 5, art.lin(f"{upper} 0,{lower} 1"))
            for row in range(2):
                for column in range(2):
                    art.circle(-8 + 16 * column, -12 + 17 * row, 6.4, art.lin(NIGHT), stroke="#ffe28a", stroke_width="1.4")
        if kind == "purple":
            art.crown(x, y - 25 * k, 36 * k)
        else:
            art.icon("star", x + 14 * k, y - 20 * k, 26 * k)

    return draw


def chest(velvet):
    return lambda art, x, y, size: art.chest(x, y - size * 0.05, size, velvet)


def upgrade(size, draw):
    """On a medallion, with the sign that it goes up."""
    art = Art(size, size)
    k, middle = size / 96, size / 2
    art.glow(middle, middle, middle, "#ff9a3c", 0.5)
    art.circle(middle, middle + 2 * k, 43 * k, INK, opacity=".5", filter=art.blur(3 * k))
    art.circle(middle, middle, 42 * k, art.lin(GOLD), stroke=INK, stroke_width=f"{1.8 * k:g}")
    art.circle(middle, middle, 36 * k, art.rad("#b06af0 0,#6a2cc4 .6,#2e0f62 1", 0.5, 0.35, 0.75), stroke=INK, stroke_width=f"{1.4 * k:g}")
    draw(art, middle, middle, 62 * k)
    art.round(middle + 32 * k, middle + 31 * k, 14 * k, "green", "up")
    return art


def upgrades():
    pictures = {
        "FreeChestUpgrade": (None, chest("#2f8df0")),
        "AwardedChestUpgrade": ("awarded_chest", chest("#ff5a8c")),
        "DailyQuestUpgrade": ("daily_quest", goal("blue")),
        "RoyalQuestUpgrade": ("royal_quest", goal("purple")),
        "XpUpgrade": ("xp", lambda art, x, y, size: art.icon("glowing-star", x, y, size)),
    }
    for small, (large, draw) in pictures.items():
        yield Picture(UPGRADES + small, upgrade(96, draw), trim=False)
        if large:
            yield Picture("benefits.upgratecompletedialog." + large, upgrade(150, draw), trim=False)
    fill, frame = Art(320, 16), Art(332, 28)
    fill.rr(0, 0, 320, 16, 7, fill.lin("#ffd0f4 0,#ff6fc8 .3,#c22ad8 .9,#ff8fd8 1"))
    frame.rr(2, 2, 328, 24, 12, stroke=INK, stroke_width="4")
    frame.rr(3, 3, 326, 22, 11, stroke=frame.lin(GOLD_SOFT), stroke_width="3.4")
    yield Picture(UPGRADES + "ProgressIndicator", fill, (160, 8), trim=False)
    yield Picture(UPGRADES + "ProgressIndicatorOutline", frame, (166, 14), trim=False)


def pictures():
    yield from vip()
    yield from upgrades()
