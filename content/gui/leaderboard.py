"""The daily tournament: its button at a machine, medals, boards, rewards, and the table of what the tiers bring."""

from builder.sheet import Picture
from gui.avatars import SIZE, backdrop
from gui.common import surface
from kit import Art
from kit.languages import translated
from kit.palette import CREAM, GOLD, GOLD_SOFT, INK, KINDS, mix

ATLAS = "gui"

SILVER = "#ffffff 0,#eef1fa .14,#c6cee2 .4,#8590b0 .56,#d3dbec .74,#4a5474 1"
BRONZE = "#fff0dc 0,#f4bd8c .14,#dd8f52 .4,#a2592a .56,#e6a068 .74,#5e2c12 1"
PLATINUM = "#ffffff 0,#e0faf2 .14,#a8e4da .4,#55989c .56,#c2f2e8 .74,#265460 1"
DIAMOND = "#ffffff 0,#d8f2ff .14,#92d6ff .4,#3f86e0 .56,#aee6ff .74,#173a86 1"

# From the lowest: name, metal, enamel, stone, and what the server adds to free coins and coin packs (economy::TOURNAMENT_TIERS).
TIERS = (
    ("bronze", BRONZE, "#a3481f", "#ff9a4a", 0),
    ("silver", SILVER, "#4f5f96", "#9fd0ff", 10),
    ("gold", GOLD, "#d98200", "#ff5a3c", 20),
    ("platinum", PLATINUM, "#12808a", "#5af0d0", 35),
    ("diamond", DIAMOND, "#4a2fc8", "#6fd0ff", 50),
)
NAMES = ("Bronze", "Silver", "Gold", "Platinum", "Diamond"), ("Bronze", "Argent", "Or", "Platine", "Diamant")


def medal(art, x, y, r, metal, enamel, stone):
    """On its ribbon. It takes 1.9 r above its middle."""
    with art.at(x, y, r / 30):
        for side in -1, 1:
            with art.group(transform=f"scale({side} 1)"):
                art.path("M2 -24L-12 -56H8L20 -30Z", art.lin("#ff7d9c 0,#d42a5f .5,#7a0c3c 1"), stroke=INK, stroke_width="2.4", stroke_linejoin="round")
                art.path("M-2 -52L10 -28", stroke="#ffd0dc", stroke_width="2.2", opacity=".7")
        art.circle(0, 2.5, 30, INK, opacity=".55", filter=art.blur(2.5))
        art.circle(0, 0, 30, art.lin(metal), stroke=INK, stroke_width="2.2")
        art.circle(0, 0, 23, INK)
        art.circle(0, 0, 21.8, art.rad(f"{mix(enamel, '#ffffff', 0.4)} 0,{enamel} .55,{mix(enamel, INK, 0.6)} 1", 0.5, 0.35, 0.75))
        art.rays(0, 0, 21, 12, "#ffffff", 0.16)
        star = "M0 -15L4.4 -5.6L14.6 -4.6L7 2.4L9.2 12.6L0 7.2L-9.2 12.6L-7 2.4L-14.6 -4.6L-4.4 -5.6Z"
        art.path(star, INK, stroke=INK, stroke_width="4", stroke_linejoin="round", transform="translate(0 1)")
        art.path(star, art.lin(metal))
        art.gem(0, 0, 5.4, stone, 6)
        art.path("M-20 -12Q-12 -22 2 -22.5", stroke="#ffffff", stroke_width="3", stroke_linecap="round", opacity=".8")


def envelope(art, x, y, width, paper, seal, metal=GOLD):
    """Closed, with a seal."""
    high, low = mix(paper, "#ffffff", 0.55), mix(paper, "#3a0c3c", 0.35)
    line = dict(stroke=INK, stroke_width="2.2", stroke_linejoin="round")
    with art.at(x, y, width / 60):
        art.rr(-29, -18, 58, 40, 5, INK, opacity=".5", filter=art.blur(2))
        art.rr(-30, -21, 60, 42, 5, art.lin(f"{high} 0,{paper} .5,{low} 1"), **line)
        art.path("M-28 19L-7 -1M28 19L7 -1", stroke=low, stroke_width="2")
        art.path("M-29 -19Q-29 -21 -26 -21H26Q29 -21 29 -19L4 4Q0 7 -4 4Z", art.lin(f"{high} 0,{paper} 1"), **line)
        art.circle(0, 3, 10, art.lin(metal), stroke=INK, stroke_width="1.8")
        art.circle(0, 3, 7, art.rad(f"{mix(seal, '#ffffff', 0.45)} 0,{seal} .6,{mix(seal, INK, 0.5)} 1", 0.5, 0.35, 0.7))
        art.icon("star", 0, 2.6, 9, outline=0)


def hud_button():
    """A hanging plaque: the picture, the rank in a well beside the trophy, and the time below."""
    art = Art(84, 128)
    art.shadow(3, 2, 78, 118, 16, 4, 3, 0.6)
    art.rim(2, 1, 80, 120, 17, 4.5)
    art.rr(7, 6, 70, 110, 12, art.lin("#b06af0 0,#6a2cc4 .4,#2e0f62 1"))
    art.inner_shadow(7, 6, 70, 110, 12, 4, 0.45)
    art.rr(9.5, 8.5, 65, 65, 10, art.lin(GOLD_SOFT), stroke=INK, stroke_width="1.4")
    art.well(9, 69, 66, 25, 11)
    return art


def padlock():
    art = Art(30, 32)
    art.icon("locked", 15, 15, 28)
    return art


def inbox():
    art = Art(64, 56)
    art.glow(32, 28, 30, "#ffe79a", 0.8)
    envelope(art, 32, 30, 46, "#fff0d0", "#d42a5f")
    art.badge(53, 12, "1", 10)
    return art


def hud():
    yield Picture("leaderboard.hudbutton.bg", hud_button(), trim=False)
    yield Picture("leaderboard.hudbutton.locked", padlock(), trim=False)
    yield Picture("leaderboard.hudbutton.inbox", inbox(), trim=False)
    for name, size in ("leaderboardIconShort", 28), ("leaderboardIcon", 52):
        art = Art(size, size)
        art.icon("trophy", size / 2, size / 2, size * 0.94)
        yield Picture(f"leaderboard.{name}", art, trim=False)


def portraits():
    """For players without a picture: a man, a woman, and anybody."""
    for number, colour, hair in (10001, "#5ab8f5", ""), (10002, "#ff8fb8", "long"), (10003, "#a868ee", ""):
        art = Art(SIZE, SIZE)
        backdrop(art, colour)
        if hair:
            art.path(
                "M90 30C52 30 44 62 48 96C50 116 40 124 44 132Q90 150 136 132C140 124 130 116 132 96C136 62 128 30 90 30Z",
                art.lin("#ffd0e4 0,#d84a8a .5,#7a1a5a 1"), stroke=INK, stroke_width="4", stroke_linejoin="round",
            )  # fmt: skip
        art.person(90, 112, 170, "#fff0dc" if number == 10003 else mix(colour, "#ffffff", 0.35))
        if number == 10001:
            art.path("M55 70C50 36 66 22 92 22C118 22 132 38 125 70C120 54 110 50 100 48C84 54 66 52 55 70Z", art.lin("#9ad8ff 0,#2f7dc8 .5,#123a7a 1"), stroke=INK, stroke_width="4", stroke_linejoin="round")
        yield Picture(f"leaderboard.profiles.{number}", art, trim=False, density=1)
    art = Art(SIZE, SIZE)
    backdrop(art, "#8d3f82")
    art.person(90, 112, 170, "#c98bb8")
    yield Picture("leaderboard.fb_default_avatar", art, trim=False, density=1)


def tiers():
    for name, metal, enamel, stone, _ in TIERS:
        art = Art(72, 96)
        medal(art, 36, 62, 30, metal, enamel, stone)
        yield Picture(f"leaderboard.tiers.medal_{name}", art, trim=False)

        def band(art, metal=metal, enamel=enamel):
            art.rr(1, 3, 94, 52, 20, INK, opacity=".5", filter=art.blur(2))
            art.rr(1, 1, 94, 52, 20, art.lin(metal), stroke=INK, stroke_width="1.6")
            art.rr(5.5, 5.5, 85, 43, 16, art.lin(f"{mix(enamel, '#ffffff', 0.28)} 0,{enamel} .45,{mix(enamel, INK, 0.6)} 1"), stroke=INK, stroke_width="1.4")
            art.rr(9, 8, 78, 14, 7, art.lin("#fff/.35 0,#fff/.05 1"))

        yield surface(f"leaderboard.tier_{name}", 96, 58, band)


ZONES = {"advance": "green", "advance_1": "purple", "regress": "ruby"}


def board():
    """Rows and zones are stretched from corners of 13 layout units."""
    for name, kind in ZONES.items():
        high, top, low, lip, _ = KINDS[kind]

        def row(art, top=top, low=low, lip=lip):
            art.rr(1, 1, 62, 62, 18, art.lin(f"{mix(top, '#ffffff', 0.4)} 0,{low} 1"), stroke=INK, stroke_width="1.6")
            art.rr(3.5, 3.5, 57, 57, 16, art.lin(f"{mix(low, INK, 0.35)} 0,{mix(lip, INK, 0.35)} 1"))
            art.inner_shadow(3.5, 3.5, 57, 57, 16, 4, 0.4)

        yield surface(f"leaderboard.entry_{name}", 64, 64, row)
    for name, kind in {"advance_2": "gold", "advance_1": "green", "final": "blue", "regress": "ruby"}.items():
        high, top, low, lip, _ = KINDS[kind]

        def bar(art, high=high, top=top, low=low):
            art.rr(1, 3, 62, 42, 14, INK, opacity=".45", filter=art.blur(2))
            art.rr(1, 1, 62, 42, 14, art.lin(GOLD_SOFT), stroke=INK, stroke_width="1.4")
            art.rr(4, 4, 56, 36, 11, art.lin(f"{high} 0,{top} .2,{low} 1"))
            art.rr(7, 6, 50, 12, 6, art.lin("#fff/.4 0,#fff/.05 1"))

        yield surface(f"leaderboard.delimeter_{name}", 64, 47, bar)
    mask = Art(64, 64)
    mask.rr(0, 0, 64, 64, 0, "#fff")
    yield Picture("leaderboard.ListMask", mask, trim=False)
    for name, kind, turn in ("advanceArrow", "green", 0), ("regressArrow", "ruby", 180):
        art = Art(36, 38)
        art.round(18, 17, 16, kind)
        with art.at(18, 16.5, 1, turn):
            art.glyph("up", 0, 0, 18)
        yield Picture(f"leaderboard.{name}", art, trim=False)


def rank_frames():
    """The rank is written on them."""
    for name, metal, enamel in ("gold", GOLD, "#d42a5f"), ("silver", SILVER, "#4f5f96"), ("bronze", BRONZE, "#a3481f"):
        art = Art(78, 66)
        for side in -1, 1:
            with art.at(39, 36, 1), art.group(transform=f"scale({side} 1)"):
                for turn, size in (62, 26), (98, 24), (26, 22):
                    art.leaf(14, 14, size, turn, "#3fae4a")
        art.circle(39, 35, 27, INK, opacity=".5", filter=art.blur(2.5))
        art.circle(39, 33, 27, art.lin(metal), stroke=INK, stroke_width="2")
        art.circle(39, 33, 21, art.lin(f"{mix(enamel, '#ffffff', 0.35)} 0,{enamel} .5,{mix(enamel, INK, 0.55)} 1"), stroke=INK, stroke_width="1.6")
        art.ellipse(39, 22, 14, 7, art.lin("#fff/.5 0,#fff/.02 1"))
        yield Picture(f"leaderboard.top3_{name}", art, trim=False)
    for name, kind in ("Advance", "green"), ("Advance1", "purple"), ("Regress", "ruby"):
        high, top, low, lip, _ = KINDS[kind]
        art = Art(78, 66)
        art.rr(12, 9, 54, 50, 16, INK, opacity=".5", filter=art.blur(2.5))
        art.rr(11, 6, 56, 52, 17, art.lin(GOLD_SOFT), stroke=INK, stroke_width="1.6")
        art.rr(15, 10, 48, 44, 13, art.lin(f"{high} 0,{top} .2,{low} 1"))
        art.rr(18, 12, 42, 15, 8, art.lin("#fff/.4 0,#fff/.05 1"))
        yield Picture(f"leaderboard.rankFrame{name}", art, trim=False)


def envelopes():
    """From the best."""
    papers = ("#b56af0", "#d42a5f", GOLD), ("#ffcf4a", "#d42a5f", GOLD), ("#d3dbec", "#2f8df0", SILVER), ("#e6a068", "#23a236", BRONZE), ("#fff0d0", "#8d3f82", GOLD_SOFT)
    for number, (paper, seal, metal) in enumerate(papers, 1):
        art = Art(70, 56)
        if number == 1:
            art.glow(35, 28, 34, "#ff9ae0", 0.7)
        envelope(art, 35, 28, 56, paper, seal, metal)
        if number == 1:
            art.twinkle(58, 12, 9)
        yield Picture(f"leaderboard.envelopes.Envelope{number}", art, trim=False)


def title(name, words, place=0, kind="ruby"):
    """Over a reward. The first places have their number on a medal."""
    art = Art(560, 108)
    art.ribbon(280, 44, 430, 68, "" if place else words, kind, 40)
    if place:
        art.text(315, 44, words, 38, ink=KINDS[kind][4], fit=330)
        _, metal, enamel, _, _ = TIERS[max(0, 3 - place)] if place <= 3 else TIERS[0]
        art.circle(92, 50, 44, INK, opacity=".5", filter=art.blur(3))
        art.circle(92, 47, 44, art.lin(metal), stroke=INK, stroke_width="2.4")
        art.circle(92, 47, 34, art.lin(f"{mix(enamel, '#ffffff', 0.35)} 0,{enamel} .5,{mix(enamel, INK, 0.55)} 1"), stroke=INK, stroke_width="2")
        art.ellipse(92, 29, 22, 11, art.lin("#fff/.5 0,#fff/.02 1"))
        art.text(92, 48, str(place), 50 if place < 10 else 42, "title", ink=mix(enamel, INK, 0.7))
    return Picture(f"leaderboard.{name}", art, trim=False, density=1.25)


def rewards():
    english, french = "TOURNAMENT PRIZE", "PRIX DU TOURNOI"
    yield from translated(lambda words: title("LeaderBoardRewardTitle", words), english, fr_FR=french)
    for place in range(1, 11):
        yield from translated(lambda words: title(f"TournamentRewards{place}", words, place), english, fr_FR=french)
    english, french = "PRIZE POOL", "CAGNOTTE"
    yield from translated(lambda words: title("PrizePoolRewardTitle", words, kind="purple"), english, fr_FR=french)
    for place in 1, 2, 3:
        yield from translated(lambda words: title(f"PrizePoolRewardTitle{place}", words, place, "purple"), english, fr_FR=french)


def heading(words):
    art = Art(250, 76)
    art.glow(125, 38, 122, "#ff6fa5", 0.4, 36)
    art.logo(125, 34, words, 38, bend=0.0004, fit=232)
    return Picture("leaderboard.leaderboard", art, trim=False)


def perks(words):
    """A column for each tier, the best the tallest."""
    names, free, packs, first, more = words
    width, height = 900, 444
    art = Art(width, height)
    art.panel(12, 8, width - 24, height - 30, 36, 8)
    column, left = 130, 212
    art.glow(122, 112, 90, "#ff9a3c", 0.6)
    art.icon("trophy", 122, 112, 116)
    art.twinkle(166, 64, 16)
    for y, (icon, label) in zip((228, 300, 372), (("chest", free), ("coin", packs), ("trophy", first))):
        art.well(34, y - 30, width - 68, 60, 20)
        if icon == "trophy":
            art.icon(icon, 66, y, 40)
        else:
            art.picture(icon, 66, y, 42)
        lines = label.split("\n")
        for i, line in enumerate(lines):
            art.text(150, y + (i - (len(lines) - 1) / 2) * 22, line, 18, ink=INK, outline=1.8, fit=116)
    for i, (_, metal, enamel, stone, extra) in enumerate(TIERS):
        x = left + column * (i + 0.5)
        art.glow(x, 118, 56, stone, 0.5)
        medal(art, x, 112, 34, metal, enamel, stone)
        art.text(x, 172, names[i], 22, ink=INK, outline=2, fill=CREAM, fit=column - 10)
        for y in 228, 300:
            share = more.format(extra) if extra else "-"
            art.text(x, y, share, 30, ink=INK, fill="#b8f58a" if extra else "#c98bb8", fit=column - 16)
        art.text(x, 372, f"{25 << i}K", 28, ink=INK, fill="#ffd24a", fit=column - 16)
    return Picture("leaderboard.tabinfo.tierperks", art, trim=False, density=1.25)


def pictures():
    yield from hud()
    yield from portraits()
    yield from tiers()
    yield from board()
    yield from rank_frames()
    yield from envelopes()
    yield from rewards()
    yield from translated(heading, "TOURNAMENT", fr_FR="TOURNOI")
    english = NAMES[0], "FREE COINS", "COIN PACKS", "1ST PLACE\nWINS", "+{}%"
    french = NAMES[1], "PIÈCES\nGRATUITES", "PACKS DE\nPIÈCES", "LE PREMIER\nGAGNE", "+{} %"
    yield from translated(perks, english, fr_FR=french)
