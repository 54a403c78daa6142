"""What the shared controls take from the atlas."""

from builder.sheet import Picture
from kit import Art
from kit.palette import CREAM, GOLD_SOFT, INK, KINDS

ATLAS = "gui"
AT_HAND = True


def paper():
    """A light field for dark writing, stretched from corners of 10 layout units."""
    art = Art(48, 48)
    art.rr(0.8, 0.8, 46.4, 46.4, 13, art.lin(GOLD_SOFT), stroke=INK, stroke_width="1.6")
    art.rr(3.6, 3.6, 40.8, 40.8, 10.4, art.lin(f"#e3c4a4 0,{CREAM} .2,{CREAM} 1"))
    return art


def tab(kind):
    """Stands on its page. Its shoulder, which the next tab covers, and its corner lie within the program's slices."""
    high, upper, lower, *_ = KINDS[kind]
    art = Art(96, 88)
    edge = "M3 90V16Q3 3 16 3H68Q80 3 83 16L93 90"
    art.path(edge, art.lin(f"{high} 0,{upper} .2,{lower} 1"), stroke=INK, stroke_width="6")
    art.path(edge, stroke=art.lin(GOLD_SOFT), stroke_width="3")
    art.path("M8 30V17Q8 8 17 8H67Q76 8 78 17L80 30Z", art.lin("#fff/.4 0,#fff/.03 1"))
    return art


def sunburst_mask():
    """Lets the rays through in an oval that fades at its rim. It is shown twice as large."""
    art = Art(320, 280)
    art.ellipse(160, 140, 158, 138, art.rad("#fff 0,#fff .65,#fff/0 1"))
    return art


def pictures():
    yield Picture("tabs.TabBgOnA", tab("gold"), trim=False)
    yield Picture("tabs.TabBgOffA", tab("plum"), trim=False)
    yield Picture("dropdown.Paper", paper(), trim=False)
    yield Picture("dialogs.rewardprizes.SunburstMaskA", sunburst_mask(), origin=(160, 140), trim=False)
