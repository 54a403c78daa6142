"""The inbox of what friends send: its rows and pills."""

from builder.sheet import Picture
from gui.common import surface
from kit import Art
from kit.palette import CREAM, INK, KINDS, mix

ATLAS = "gui"


def pills():
    for name, kind in ("Pill", "plum"), ("PillRuby", "ruby"):
        high, top, low, lip, _ = KINDS[kind]

        def pill(art, top=top, low=low, lip=lip):
            art.rr(1, 1, 38, 34, 17, art.lin(f"{mix(lip, INK, 0.3)} 0,{low} .6,{top} 1"), stroke=INK, stroke_width="1.8")
            art.inner_shadow(1, 1, 38, 34, 17, 3, 0.4)

        yield surface(f"requests.{name}", 40, 36, pill)


def row(art):
    art.rr(1, 1, 62, 62, 18, art.lin("#a2447c 0,#6a2258 1"), stroke=INK, stroke_width="1.6")
    art.rr(3.5, 3.5, 57, 57, 16, art.lin("#6d2260 0,#451043 1"))


def ignore():
    art = Art(48, 50)
    art.round(24, 23, 21, "ruby")
    art.glyph("close", 24, 22.5, 22)
    return art


def coin():
    art = Art(42, 42)
    art.coin(21, 21, 18)
    return art


def corners():
    """What stands in the upper corners of the inbox: a gift that has come, and coins for who has sent it."""
    gift = Art(52, 52)
    gift.picture("wrapped-gift", 26, 26, 46)
    coins = Art(52, 52)
    for x, y in (15, 34), (37, 34), (26, 18):
        coins.coin(x, y, 13)
    yield Picture("requests.LeftIcon", gift, trim=False)
    yield Picture("requests.RightIcon", coins, trim=False)


def gifted_back():
    """A gift that has gone back."""
    art = Art(50, 46)
    art.picture("wrapped-gift", 21, 22, 38)
    art.circle(37, 33, 11, art.lin("{} 0,{} .5,{} 1".format(*KINDS["green"][:3])), stroke=INK, stroke_width="2")
    art.glyph("check", 37, 33, 14, CREAM)
    return art


def pictures():
    yield from pills()
    yield surface("requests.Row", 64, 64, row)
    yield Picture("requests.Ignore", ignore(), trim=False)
    yield Picture("requests.Coin", coin(), trim=False)
    yield from corners()
    yield Picture("requests.GiftedBack", gifted_back(), trim=False)
