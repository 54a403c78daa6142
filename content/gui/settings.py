"""The switches of the settings dialog, and the icons of the games that it recommends."""

from builder.sheet import Picture
from kit import Art
from kit.palette import CREAM, GOLD, INK, KINDS, NIGHT

ATLAS = "gui"

SWITCHES = {
    "SettingsSfx{}A": "speaker-high-volume",
    "SettingsMusic{}A": None,
    "Voice{}": "microphone",
    "SettingsNewSystem{}": "wrapped-gift",
}

# Other games of the house, which there are none of: an icon and colours for each.
RECOMMENDED = {
    "LuckyLagoon": ("tropical-fish", "#8ff0ff 0,#1f9fe0 .5,#0b3f8a 1"),
    "CastleOfCards": ("castle", "#ffd0f0 0,#e0559a .5,#7a1458 1"),
    "MysticOrbs": ("crystal-ball", "#d8ffb0 0,#4fb84a .5,#0c5a3a 1"),
}


def notes(art, x, y):
    """Two quavers. The colour icon's are too dark for a knob."""
    outline = "M-5 9V-13L14-17V5M-5-7L14-11"
    heads = (-10, 10), (9, 6)
    with art.at(x - 1, y + 1):
        for colour, grown in (INK, 4), (CREAM, 0):
            art.path(outline, stroke=colour, stroke_width=4 + grown, stroke_linejoin="round")
            for head in heads:
                art.ellipse(*head, 7 + grown / 2, 5.8 + grown / 2, colour)


def switch(picture, on):
    """The knob carries the picture: gold at the end of a green track, or plum and struck through at its start."""
    art = Art(144, 84)
    art.well(6, 14, 132, 52, fill="#1d7a2c 0,#6fd53c 1" if on else NIGHT)
    knob = 104 if on else 40
    art.round(knob, 39, 37, "gold" if on else "plum", icon=picture)
    if not picture:
        notes(art, knob, 38)
    if on:
        art.glyph("check", 38, 39, 28, KINDS["green"][4])
    else:
        art.glyph("close", 107, 39, 24, INK, KINDS["off"][0])
        for colour, width in (INK, 10), (KINDS["ruby"][1], 5.5):
            art.path(f"M{knob - 20} 19l40 40", stroke=colour, stroke_width=width, stroke_linecap="round")
    return art


def recommended(icon, colours):
    art = Art(80, 80)
    art.rr(2, 2, 76, 76, 18, art.lin(GOLD))
    art.rr(6, 6, 68, 68, 14, art.lin(colours))
    with art.clip('<rect x="6" y="6" width="68" height="68" rx="14"/>'):
        art.rays(40, 40, 60, 12, "#fff", 0.25)
    art.icon(icon, 40, 40, 54)
    return art


def pictures():
    for name, picture in SWITCHES.items():
        for state in "On", "Off":
            yield Picture("settings." + name.format(state), switch(picture, state == "On"), trim=False)
    for name, (icon, colours) in RECOMMENDED.items():
        yield Picture("settings." + name, recommended(icon, colours), trim=False)
