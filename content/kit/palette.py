"""The colours of the house, each named after its role."""

INK = "#2b0a24"  # outlines and shadows: never pure black
CREAM = "#fff4dc"  # text on velvet
GOLD = "#fffbe0 0,#ffe28a .14,#ffc342 .40,#d9801f .56,#f9b63c .74,#8f4a12 1"  # metal, top to bottom
GOLD_SOFT = "#ffe9a8 0,#f7b53a .5,#b5651b 1"
GOLD_TEXT = "#fffce6 0,#ffe88f .38,#ffc233 .56,#f08c1a 1"
VELVET = "#8a1c56 0,#5d1148 .45,#360a35 1"  # panels
NIGHT = "#2a0a2c 0,#431043 1"  # wells, inset from above

# a surface in colour: highlight, upper, lower, lip (the thickness below), ink (text outline)
KINDS = {
    "green": ("#d9ff8a", "#7fdc3c", "#23a236", "#0c6128", "#0b4420"),  # the one primary action
    "gold": ("#fff7bd", "#ffd24a", "#f39a1c", "#a8500f", "#6e2c08"),  # purchase
    "purple": ("#e6b5ff", "#a860ee", "#6a2cc4", "#3c1488", "#300f66"),  # secondary
    "ruby": ("#ffb0b8", "#f4486b", "#bd1547", "#720a34", "#560828"),  # close, warning, badges
    "blue": ("#c2f0ff", "#4fb8f5", "#1f74d1", "#124589", "#0f3568"),  # social, information
    "plum": ("#c98bb8", "#8d3f82", "#5c2160", "#36103c", "#2b0a2e"),  # quiet small buttons, tabs at rest
    "off": ("#a98aa6", "#7d5f7c", "#624863", "#442f47", "#3b283e"),  # disabled
}


def mix(a, b, t):
    """Colour between a and b."""
    p = lambda c: [int(c[i : i + 2], 16) for i in (1, 3, 5)]
    return "#" + "".join(f"{round(u+(v-u)*t):02x}" for u, v in zip(p(a), p(b)))
