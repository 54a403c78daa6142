"""The faces of the friends whom the computer plays, by their numbers on the local network, and that of nobody."""

from functools import partial

from gui.avatars import (
    AMBER, BLACK, BLOND, BROWN, CHESTNUT, COCOA, COPPER, CORAL, DARK, DEEP, FAIR, HONEY, INDIGO, JADE, LIME, OLIVE, PALE,
    PEACH, PINK, ROSE, SILVER, SIZE, SKY, TAN, VIOLET, Person, backdrop, person,
)  # fmt: skip
from kit import Art
from kit.palette import INK

FIRST = 700000001

# Amélie, Bruno, Chloé, David, Éloïse, Félix, Grace, Hugo, Inès, Jonas, Léna, Marcel
FRIENDS = [
    Person(FAIR, "bob", COCOA, "#d42a5f", JADE, neck="straps", lashes=True, wears=("flower",)),
    Person(TAN, "short", BLACK, "#2f8df0", CORAL, "full", neck="shirt", mouth="grin"),
    Person(PEACH, "wavy", BLOND, "#a860ee", SKY, lashes=True, mouth="grin"),
    Person(BROWN, "curls", BLACK, "#ffb52e", INDIGO, neck="shirt", wears=("round glasses",)),
    Person(PALE, "long", COPPER, "#2a9a8a", PINK, lashes=True, wears=("band",)),
    Person(FAIR, "quiff", HONEY, "#e0304c", LIME, neck="suit", mouth="grin"),
    Person(DEEP, "ringlets", BLACK, "#f4486b", AMBER, neck="straps", lashes=True, mouth="grin", wears=("gold rings",)),
    Person(OLIVE, "parted", CHESTNUT, "#3fbf6a", VIOLET, "goatee", mouth="closed"),
    Person(TAN, "bun", BLACK, "#ff7a5c", SKY, neck="straps", lashes=True, wears=("earrings",)),
    Person(PEACH, "fringe", COPPER, "#6a4ad8", AMBER, wears=("headphones",), mouth="grin"),
    Person(DARK, "pixie", BLACK, "#4fb8f5", ROSE, lashes=True, wears=("yellow flower",)),
    Person(FAIR, "bald", SILVER, "#8a2fb8", JADE, "moustache", ("beret",), "suit", is_old=True),
]


def nobody():
    art = Art(SIZE, SIZE)
    backdrop(art, VIOLET)
    shade = art.lin("#6a3a98 0,#3a1464 1")
    with art.clip(f'<rect width="{SIZE}" height="{SIZE}" rx="16"/>'), art.at(SIZE / 2, 88, 1.08):
        art.path("M-62 96C-62 66 -42 58 -15 52V30H15V52C42 58 62 66 62 96Z", shade, stroke=INK, stroke_width="3")
        art.ellipse(0, 2, 33, 39, shade, stroke=INK, stroke_width="3")
    return art


FACES = {str(FIRST + place): partial(person, friend) for place, friend in enumerate(FRIENDS)} | {"placeholder": nobody}
