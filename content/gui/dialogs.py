"""What every dialog wears. The program lays background, vignettes and frame over each other and stretches them."""

from builder.sheet import Picture
from gui.paintings import name
from kit import Art
from kit.palette import GOLD, GOLD_SOFT, INK, VELVET

ATLAS = "guiPreload"


def velvet(width, height):
    """The background, seen whole only by a dialog of its proportions. It is soft, so half the pixels do."""
    art = Art(width, height)
    art.rr(0, 0, width, height, 0, art.lin(VELVET))
    art.glow(width / 2, height * 0.42, width * 0.6, "#ff6f9c", 0.13, height * 0.6)
    art.rr(0, 0, width, height, 0, art.quilt(round(width / 15), 0.11))
    return art


def vignette():
    """Darkens the edges from corners of 85 layout units; two of these lie over every background."""
    art = Art(300, 300)
    for depth, strength in (12, 0.3), (34, 0.22):
        art.inner_shadow(0, 0, 300, 300, 0, depth, strength)
    return art


def frame(size, edge, radius, margin):
    """A hollow gold frame, wide enough to cover the square corners of the background."""
    art = Art(size, size)
    at, side = margin + edge / 2, size - 2 * margin - edge
    ring = lambda colour, width, more=0, **attr: art.rr(
        at - more,
        at - more,
        side + 2 * more,
        side + 2 * more,
        radius + more,
        stroke=colour,
        stroke_width=f"{width:g}",
        **attr,
    )
    ring(INK, edge + 5, opacity=".5", filter=art.blur(1.2))
    ring(INK, edge + 2.4)
    ring(art.lin(GOLD), edge)
    ring(art.lin("#fffbe0/.95 0,#fffbe0/.1 .5,#fff3b0/.4 1"), 1.2, edge / 2 - 1.4)
    ring(art.lin("#8f4a12/.6 0,#ffe9a8/.7 1"), 1.2, 1.4 - edge / 2)
    return art


def full_screen_frame():
    """A thin edge, with a palmette in each lower corner: the upper ones are for tabs and the close button."""
    art = frame(160, 7, 10, 2.5)
    for x, y, turn in (146, 146, 315), (14, 146, 45):
        art.petals(x, y, 40, turn, 3, 90)
    return art


def title_ribbon():
    """Stretches sideways only, between ends of 44 layout units."""
    art = Art(212, 96)
    art.ribbon(106, 38, 128, 72, "")
    return art


def palmette(turn):
    """For a corner, with its stone in the middle of the picture."""
    art = Art(96, 96)
    art.petals(48, 48, 45, turn)
    return art


def balloon(height=96):
    """A bubble for tips, without its pointer. A lower sheet cuts its shadow, so that a pointer can reach it."""
    art = Art(96, height)
    art.shadow(6, 4, 84, 82, 22, 5, 4, 0.5)
    art.rim(6, 4, 84, 82, 22, 3.5, GOLD_SOFT)
    art.rr(10, 8, 76, 74, 18, art.lin("#6a2468 0,#3c1046 1"))
    art.rr(11.5, 9.5, 73, 71, 17, stroke=art.lin("#ffc4dc/.7 0,#ff9ec4/.1 .4,#ff9ec4/.1 1"), stroke_width="1.4")
    return art


def pointer():
    """Points down from a balloon; its upper edge lies on the balloon's."""
    art = Art(40, 28)
    art.path("M4 0H36L20 23Z", INK, opacity=".4", filter=art.blur(2), transform="translate(0 4)")
    art.path("M4 -2H36L20 21Z", art.lin(GOLD_SOFT), stroke=INK, stroke_width="1.6", stroke_linejoin="round")
    art.path("M9 -3H31L20 15Z", "#3c1046")
    return art


def separator():
    art = Art(640, 4)
    art.rr(0, 0, 640, 4, 0, art.lin("#ffc342/0 0,#ffe28a .25,#fffbe0 .5,#ffe28a .75,#ffc342/0 1", 1, 0))
    art.rr(0, 2.6, 640, 1.4, 0, art.lin("#6b2d0a/0 0,#6b2d0a/.8 .3,#6b2d0a/.8 .7,#6b2d0a/0 1", 1, 0))
    return art


def sign():
    """The game's name under its crown."""
    art = Art(352, 120)
    art.crown(176, 34, 62)
    name(art, 176, 96, 52)
    return art


def hostess():
    """The queen, cut by the lower edge of the screen."""
    art = Art(600, 700)
    art.queen(300, 320, 760)
    return art


def pictures():
    yield Picture("dialogs.DialogBg", velvet(700, 448), trim=False, width=625)
    yield Picture("dialogs.DialogBgFullScreen", velvet(900, 506), trim=False, width=800)
    yield Picture("dialogs.VignettingOverlay", vignette(), trim=False)
    yield Picture("dialogs.FrameGlow", frame(96, 9, 23, 4.5), trim=False)
    yield Picture("dialogs.FrameGlowFullScreen", full_screen_frame(), trim=False)
    yield Picture("dialogs.TitleRibbon", title_ribbon(), trim=False)
    yield Picture("dialogs.PalmetteLeft", palmette(225), trim=False)
    yield Picture("dialogs.PalmetteRight", palmette(135), trim=False)
    yield Picture("dialogs.TouchTipBg", balloon(), trim=False)
    yield Picture("panels.infoballoon.balloonBackground", balloon(88), trim=False)
    yield Picture("panels.infoballoon.balloonPointer", pointer(), trim=False)
    yield Picture("dialogs.DialogSeperatorA", separator(), trim=False)
    yield Picture("dialogs.HudLogoA", sign(), trim=False)
    yield Picture("dialogs.ZinniaA", hostess())
