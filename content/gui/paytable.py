"""The paytable's cards, and the pictures of its Info page. The program writes their captions."""

from builder.sheet import Picture
from gui.quests import goal_card
from gui.stickers import sticker
from kit import Art
from kit.palette import GOLD, GOLD_SOFT, GOLD_TEXT, INK

ATLAS = "gui"

PURPLE = "#4a2394 0,#351670 .5,#22094a 1"
SCENE_WIDTH, SCENE_HEIGHT = 392, 490
STAGE_HEIGHT = 336  # above the caption


def card():
    art = Art(48, 48)
    art.rr(0.7, 0.7, 46.6, 46.6, 14, art.lin(GOLD_SOFT), stroke=INK, stroke_width="1.4")
    art.rr(2.6, 2.6, 42.8, 42.8, 12, art.lin("#5230a8 0,#3f1d86 .4,#2f1268 .6,#22094a 1"), stroke=INK, stroke_width=".8")
    return art


def reels(art, faces):
    """A small machine with one row of three."""
    art.shadow(-140, -62, 280, 124, 20, 8, 8, 0.6)
    art.frame(-123, -45, 246, 90, 20)
    for reel, face in enumerate(faces):
        art.reel(-123 + 82 * reel, -45, 82, 90)
        art.picture(face, -82 + 82 * reel, 0, 66)


def score(art):
    with art.at(0, 62):
        reels(art, ["crown"] * 3)
    for x, y, size in (-104, -62, 52), (104, -62, 52), (0, -84, 104):
        art.icon("star", x, y, size, turn=x / 6)


def leaderboard(art):
    for place, (share, colour) in enumerate(((0.95, "#ff8fb8"), (0.7, "#7fd0ff"), (0.48, "#b6f07a"))):
        y = -88 + 88 * place
        art.well(-150, y - 34, 300, 68, 22)
        art.icon(("1st", "2nd", "3rd")[place] + "-place-medal", -116, y, 58)
        art.person(-58, y, 48, colour)
        art.bar(-24, y - 14, 158, 28, share, kind="gold" if place == 0 else "purple")


def trophy(art):
    for x, coins in (-112, 4), (112, 5), (-70, 2), (76, 3):
        art.stack(x, 112 + 8 * (abs(x) < 100), 30, coins)
    art.icon("trophy", 0, -4, 226)


def boxes(art):
    with art.at(0, 84, 0.86):
        reels(art, ["gem", "crown", "chest"])
    art.chest(0, -66, 130)


def prizes(art):
    art.chest(0, 84, 140, opened=True)
    for number, x, y, size, turn in (11, -100, -30, 84, -14), (30, 100, -34, 84, 14), (37, 0, -88, 96, 0):
        sticker(art, number, x, y, size, turn)


def goal(art):
    goal_card(art, -24, -4, 268, -5)
    for x, y, coins in (128, 122, 6), (86, 136, 3):
        art.stack(x, y, 30, coins)


def story(scenes):
    """Three steps, from left to right."""
    art = Art(SCENE_WIDTH * len(scenes), SCENE_HEIGHT)
    for step, scene in enumerate(scenes):
        left, width, middle = step * SCENE_WIDTH + 14, SCENE_WIDTH - 28, (step + 0.5) * SCENE_WIDTH
        art.well(left, 14, width, SCENE_HEIGHT - 18, 30, PURPLE, t=3.5)
        with art.clip(f'<rect x="{left + 4}" y="18" width="{width - 8}" height="{STAGE_HEIGHT - 4}" rx="26"/>'):
            art.glow(middle, 184, 230, "#e0489a", 0.8)
            art.rays(middle, 184, 250, 16, "#ffb070", 0.4)
        art.rr(left + 24, STAGE_HEIGHT + 12, width - 48, 2.5, 1, art.lin("#f7b53a/0 0,#f7b53a .5,#f7b53a/0 1", 1, 0))
        with art.at(middle, 184):
            scene(art)
            for x, y, size in (-146, 126, 9), (140, -132, 14), (156, -100, 8):
                art.twinkle(x, y, size)
        art.round(left + 24, 32, 28, "ruby", metal=GOLD)
        art.text(left + 24, 31, str(step + 1), 32, "title", GOLD_TEXT)
    for step in range(1, len(scenes)):
        art.glyph("next", step * SCENE_WIDTH, 184, 52, colour="#ffd24a", weight=6)
    return art


def pictures():
    yield Picture("dialogs.paytable.Card", card(), trim=False)
    for name, scenes in {
        "newTournamentInfo": (score, leaderboard, trophy),
        "diagram": (boxes, prizes, goal),
    }.items():
        yield Picture("dialogs.paytable.info." + name, story(scenes), trim=False, density=1.5)
