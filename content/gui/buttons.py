"""Buttons: a background for each role, stretched from corners of 15 layout units, and the icons that go on them."""

from builder.sheet import Picture
from kit import Art
from kit.palette import INK

ATLAS = "guiPreload"
AT_HAND = True

ROLES = {"STANDARD": "purple", "SOCIAL": "blue", "EARN": "green", "PURCHASE": "gold", "QUIET": "plum"}
ROUND_ROLES = {"CLOSE": "ruby", "BET_SELECTOR": "purple", "ROUND": "plum"}
STATES = {"STD": "up", "PRESSED": "down", "DISABLED": "off"}
ICON = 45  # 28 layout units

# What an icon shows: a glyph, a thing of the house, or a colour icon.
GLYPHS = {
    "PLUS": "plus",
    "MENU": "info",  # its only button tells how to play
    "CLOSE": "close",
    "BETSELECTOR_PLUS": "plus",
    "BETSELECTOR_MINUS": "minus",
    "FULLSCREEN": "wide",
    "CARD_REPLACE": "spin",
    "QUEST_NAVIGATOR_ARROW": "back",
    "INFO": "info",
}
PICTURES = {
    "HOME": "house",
    "HOMEHOME": "castle",
    "LEADERBOARD": "trophy",
    "TABCARDS": "joker",
    "NEWS": "newspaper",
    "COOLDOWN": "hourglass-not-done",
    "GIFTS": "wrapped-gift",
    "FRIENDS": "people",
    "TOURNAMENTS": "trophy",
    "FACEBOOK": "person",  # signs him in, where the friends are several
    "APPLE": "red-apple",
    "SETTINGS": "gear",
    "QUESTSGOLD": "scroll",
    "UPGRADEGOLD": "glowing-star",
    "SHOPGOLD": "shopping-cart",
    "REWARDSGOLD": "wrapped-gift",
    "PRIZESGOLD": "chest",
    "VIPSGOLD": "crown",
    "QUEST_NAVIGATOR_SETTINGS": "scroll",
    "RATE": "star",
    "VIP": "crown",
    "GEMS": "chip",
    "COINS": "coin",
    "STICKERS": "wrapped-gift",
    "CHESTS": "chest",
    "EXTRAS": "sparkles",
    "KEYS": "key",
    "DOLLAR": "money-bag",
    "REWARDS": "wrapped-gift",
    "UPGRADE": "glowing-star",
    "VIPS": "crown",
    "PROFILE": "person",
    "LEADERB": "trophy",
    "PERKS": "sparkles",
}


def faded(art):
    """Drawn behind a veil, for what cannot be used now."""
    veil = art.define(
        '<filter id="@" filterUnits="userSpaceOnUse" width="999" height="999" '
        'color-interpolation-filters="sRGB"><feColorMatrix type="saturate" values=".15"/>'
        '<feColorMatrix values=".62 0 0 0 .1 0 .56 0 0 .07 0 0 .62 0 .1 0 0 0 .85 0"/></filter>'
    )
    return art.group(filter=f"url(#{veil})")


def lifted(art, state):
    """The program dims a pressed button, so its picture starts out brighter."""
    if state != "down":
        return art.group()
    light = art.define(
        '<filter id="@" color-interpolation-filters="sRGB">'
        '<feColorMatrix values="1.3 0 0 0 0 0 1.3 0 0 0 0 0 1.3 0 0 0 0 0 1 0"/></filter>'
    )
    return art.group(filter=f"url(#{light})")


def both_states(name, width, height, draw):
    """The picture as it is, and disabled."""
    art, off = Art(width, height), Art(width, height)
    draw(art)
    with faded(off):
        draw(off)
    yield Picture(f"{name}.STD", art, trim=False)
    yield Picture(f"{name}.DISABLED", off, trim=False)


def backgrounds():
    for role, kind in ROLES.items():
        for name, state in STATES.items():
            art = Art(112, 70)
            with lifted(art, state):
                art.button(2, 1, 108, 62, kind=kind, state=state)
            yield Picture(f"buttons.{role}.{name}", art, trim=False)
    off = Art(112, 70)
    off.button(2, 1, 108, 62, state="off")
    yield Picture("buttons.DISABLED.STD", off, trim=False)
    for role, kind in ROUND_ROLES.items():
        yield from both_states(f"buttons.{role}", 64, 68, lambda art: art.round(32, 31, 29, kind))


def film(art, x, y, size):
    """A clapperboard in the colours of the house, with the sign to start."""
    with art.at(x, y, size / 100, -5):
        art.rr(-45, -22, 90, 66, 11, INK, opacity=".6", transform="translate(0 5)")
        art.rr(-45, -22, 90, 66, 11, art.lin("#bff2ff 0,#4fb4ff .3,#2f6fe0 .75,#1a2f9c 1"), stroke=INK, stroke_width="5")
        art.path(
            "M-12 -7L19 11L-12 29Z", art.lin("#fffbe0 0,#ffd35c .5,#e8921f 1"), stroke=INK, stroke_width="5", stroke_linejoin="round"
        )
        with art.at(-42, -27, 1, -11):
            art.rr(-3, -17, 91, 20, 6, "#fff4dc", stroke=INK, stroke_width="5")
            for stripe in range(3):
                left = 8 + stripe * 27
                art.path(f"M{left + 9} -15H{left + 21}L{left + 12} 1H{left}Z", "#f4486b")


def friends_plus(art):
    art.picture("people", ICON * 0.44, ICON / 2, ICON * 0.82)
    art.glyph("plus", ICON * 0.78, ICON * 0.7, ICON * 0.3)


def prize(art):
    """The present that a machine's reels bring."""
    art.icon("wrapped-gift", ICON * 0.46, ICON * 0.46, ICON * 0.9, turn=-8)
    art.icon("star", ICON * 0.76, ICON * 0.75, ICON * 0.5, turn=10)


def icons():
    half = ICON / 2
    for name, glyph in GLYPHS.items():
        yield from both_states(f"icons.{name}", ICON, ICON, lambda art: art.glyph(glyph, half, half, ICON * 0.62))
    for name, picture in PICTURES.items():
        yield from both_states(f"icons.{name}", ICON, ICON, lambda art: art.picture(picture, half, half, ICON * 0.92))
    yield from both_states("icons.VIDEO", ICON, ICON, lambda art: film(art, half, half, ICON * 0.95))
    yield from both_states("icons.FRIENDS_PLUS", ICON, ICON, friends_plus)
    yield from both_states("icons.PRIZES", ICON, ICON, prize)
    yield Picture("icons.BLANK.STD", Art(ICON, ICON), trim=False)


def pictures():
    yield from backgrounds()
    yield from icons()
