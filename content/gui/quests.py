"""Goals, the cards that stickers complete: their list, the news that one is complete, and its reward."""

from builder.sheet import Picture
from gui.common import surface
from gui.motion import animation, at, swell, twinkle
from gui.stickers import sign, sticker
from kit import Art
from kit.languages import translated
from kit.palette import GOLD, GOLD_SOFT, INK, KINDS

ATLAS = "gui"

KINDS_OF = {"Daily": "sun", "Royal": "crown", "Game": "slot-machine", "Tutorial": "graduation-cap"}
TILE = 256, 127  # as a machine's
REWARD = 960, 720  # as high as the screen, and narrow enough for 4:3


STICKERS = 3, 30, 11, 26, 37, 14, 2, 23, 35


def goal_card(art, x, y, size, turn=0, ready=True):
    """A card with its nine stickers; on a small one they are mere signs."""
    with art.at(x, y, size / 150, turn):
        art.shadow(-54, -72, 108, 144, 16, 5, 4, 0.5)
        art.rim(-54, -72, 108, 144, 16, 6)
        art.rr(-47, -65, 94, 130, 10, art.lin("#a35df0 0,#6a2cc4 .45,#32106e 1"))
        art.rr(-38, -58, 76, 22, 8, art.lin(GOLD_SOFT), stroke=INK, stroke_width="1.5")
        art.icon("star", 0, -47, 26)
        for i, number in enumerate(STICKERS):
            place = -28 + 28 * (i % 3), -18 + 28 * (i // 3)
            if size > 100:
                sticker(art, number, *place, 28)
            else:
                sign(art, ("common", "rare", "epic")[i % 3], *place, 25)
        if ready:
            art.round(38, 56, 27, "green", "check")


def news():
    """Each stands around its middle."""
    back, glow, card = Art(640, 440), Art(720, 520), Art(240, 290)
    with back.at(320, 220):
        back.rays(0, 0, 218, 20, "#ffb8f0", 0.5)
        for side in -1, 1:
            for y, turn, size in (-50, 62, 84), (20, 96, 96), (84, 128, 76):
                back.petals(side * 196, y, size, side * turn, 3, 80)
        back.shadow(-216, -146, 432, 292, 60, 10, 12, 0.6)
        back.rim(-216, -146, 432, 292, 62, 10)
        back.rr(-205, -135, 410, 270, 51, back.lin("#e0489a 0,#8a1c8a .45,#360a55 1"))
        with back.clip('<rect x="-205" y="-135" width="410" height="270" rx="51"/>'):
            back.rays(0, -20, 320, 18, "#ffd0a0", 0.45, 5)
            back.glow(0, -20, 190, "#ffc08a", 0.7)
        back.inner_shadow(-205, -135, 410, 270, 51, 10, 0.5)
    glow.glow(360, 260, 350, "#ff9a3c", 0.7, 250)
    for x, y, r in (90, 120, 30), (620, 96, 34), (660, 350, 24), (70, 370, 26), (360, 50, 20), (210, 60, 14), (530, 440, 18):
        glow.twinkle(x, y, r)
    goal_card(card, 120, 142, 250)
    for name, art, density in ("Bg", back, 1), ("BgGlow", glow, 0.5), ("Card", card, 1.5):
        yield Picture(f"quests.AnnounceQuestComplete{name}", art, (art.w / 2, art.h / 2), trim=False, density=density)


def completed(words):
    art = Art(560, 112)
    art.ribbon(280, 44, 420, 76, words, "green", 46)
    return Picture("quests.AnnounceQuestCompleteCompleted", art, (280, 52), trim=False)


def reward_title(words):
    art = Art(560, 108)
    art.ribbon(280, 42, 430, 72, words, "ruby", 44)
    return Picture("quests.CardRewardTitle", art, trim=False)


def new(words):
    """It slides in from the left and keeps 23 layout units outside."""
    art = Art(136, 42)
    hi, top, low, lip, ink = KINDS["ruby"]
    art.path("M0 3H122L134 19L122 35H0Z", INK, opacity=".5", filter=art.blur(2), transform="translate(0 3)")
    art.path("M0 2H122L134 18.5L122 35H0Z", art.lin(f"{hi} 0,{top} .3,{low} 1"), stroke=art.lin(GOLD), stroke_width="3")
    art.text(82, 18.5, words, 24, "party", ink=ink, fit=76)
    return Picture("quests.New", art, trim=False)


def reward():
    """A well on the left for what was collected; on the right it appears, piece by piece."""
    art = Art(*REWARD)
    width, height = REWARD
    art.rr(6, 6, width - 12, height - 12, 14, art.lin("#8a1c56 0,#5d1148 .45,#360a35 1"))
    art.rr(6, 6, width - 12, height - 12, 14, art.quilt())
    art.glow(660, 380, 380, "#ff6f9c", 0.6, 330)
    art.rays(660, 380, 370, 18, "#ffb070", 0.4)
    art.well(44, 130, 350, 506, 34)
    for edge, thick in (INK, 22), (art.lin(GOLD), 16), ("#fff3c4", 1.5):
        art.rr(9, 9, width - 18, height - 18, 12, stroke=edge, stroke_width=thick)
    for x, y, turn in (26, 26, 135), (width - 26, 26, 225), (26, height - 26, 45), (width - 26, height - 26, 315):
        art.petals(x, y, 62, turn, 3, 90)
    return art


def any_game():
    """Where a card of one machine has that machine's tile."""
    art = Art(*TILE)
    art.rr(0, 0, *TILE, 14, art.lin("#7fd0ff 0,#3f6af0 .45,#2a148a 1"))
    art.rays(128, 66, 170, 18, "#fff", 0.3)
    for x, turn in (46, -10), (210, 10):
        art.icon("slot-machine", x, 70, 72, turn=turn)
    art.icon("slot-machine", 128, 62, 104)
    for x, y, r in (86, 24, 13), (176, 30, 10), (18, 20, 8), (238, 104, 9):
        art.twinkle(x, y, r)
    return art


def any_game_heading(words):
    art = Art(320, 57.6)  # as a machine's
    art.logo(160, 27, words, 34, bend=0, fit=296)
    return Picture("benefits.tabpagequests.any_game_card_heading", art, trim=False)


def pictures():
    yield from news()
    yield from translated(completed, "GOAL COMPLETE!", fr_FR="OBJECTIF ATTEINT !")
    yield from translated(reward_title, "YOUR REWARD", fr_FR="VOTRE RÉCOMPENSE")
    yield from translated(new, "NEW", fr_FR="NOUVEAU")
    yield from translated(any_game_heading, "ANY GAME", fr_FR="TOUS LES JEUX")
    yield Picture("quests.RewardBg", reward(), trim=False, density=1)
    for kind, icon in KINDS_OF.items():
        art = Art(72, 72)
        art.round(36, 34, 32, "purple", icon=icon)
        yield Picture(f"quests.Quest{kind}", art, trim=False)
    glass, mask, ready, goals = Art(32, 32), Art(64, 64), Art(100, 96), Art(100, 96)
    glass.icon("hourglass-not-done", 16, 16, 30, drop=0.8)
    mask.rr(0, 0, 64, 64, 0, "#fff")
    ready.glow(50, 48, 48, "#fff3a0", 1)
    goal_card(ready, 50, 46, 76, 8)
    goal_card(goals, 50, 46, 76, 8, ready=False)
    yield Picture("benefits.HourGlass", glass, trim=False)
    yield Picture("benefits.ListMask", mask, trim=False)
    yield Picture("benefits.tabpagequests.any_game", any_game(), trim=False)
    yield Picture("quests.CardReady", ready, (50, 48))
    yield Picture("icons.CARDSGOLD.STD", goals, (50, 48))
    yield surface("listview.ListItemContainerGreen", 76, 76, lambda art: art.well(1, 1, 74, 74, 18, "#0f5a2a 0,#2f9a3f 1", GOLD_SOFT))


ANIMATIONS = [
    animation(
        "quests.CardReadyLoop",
        1.4,
        ("quests.CardReady", lambda t: at(0, -5 * swell((2 * t) % 1), 1 + 0.07 * swell((2 * t) % 1))),
        twinkle(20, -20, 0.1, 0.55),
        twinkle(-20, 14, 0.5, 0.45),
    ),
]
