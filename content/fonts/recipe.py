"""A free face for each family that the program's texts are set in, named as the program asks for it."""

import io
from pathlib import Path

from fontTools.ttLib import TTFont

USES = ()

DEBIAN = Path("/usr/share/fonts/truetype")

# Packaged web fonts as (name, weight), Debian's as a path.
LABEL = ("lilita-one", 400)
BODY = "quicksand/Quicksand-Bold.ttf"
FAMILIES = {
    "TrebuchetMSFont": BODY,  # the main face: sentences
    "TrebuchetMSBoldFont": LABEL,  # buttons, tabs
    "AAdigitFont": LABEL,  # balances and bets
    "CambriaBoldLoadingFont": LABEL,
    "MentoneMonoSpacedNumbersFont": ("archivo-black", 400),  # its digits are equally wide
    "DSDigitalNumberFont": ("dseg7", 700),
    "AirstrikeFont": ("russo-one", 400),
    "aPresentumFont": ("righteous", 400),
    "ArialBlackFont": ("archivo-black", 400),
    "ArialBoldFont": "liberation/LiberationSans-Bold.ttf",
    "ArialFont": "liberation/LiberationSans-Regular.ttf",
    "ArnoldFont": ("anton", 400),
    "BirchFont": ("abril-fatface", 400),
    "BubbleGumFont": ("bubblegum-sans", 400),
    "CalibriBoldFont": "crosextra/Carlito-Bold.ttf",
    "CambriaBoldFont": "crosextra/Caladea-Bold.ttf",
    "CambriaFont": "crosextra/Caladea-Regular.ttf",
    "ChampagneLimousinesFont": ("poiret-one", 400),
    "ChinaCatFont": ("chewy", 400),
    "ContraFont": ("bungee", 400),
    "InsaneRodeoFont": ("ewert", 400),
    "JungleFeverFont": ("knewave", 400),
    "KabelFont": ("varela-round", 400),
    "KomikaFont": ("bangers", 400),
    "LithosProBlackFont": ("cinzel", 900),
    "MyriadProFont": "crosextra/Carlito-Regular.ttf",
    "OldLondonFont": ("unifrakturcook", 700),
    "OliJoBoldFont": ("titan-one", 400),
    "RavieFont": ("rammetto-one", 400),
    "RioFont": "leckerli-one/LeckerliOne-Regular.ttf",
    "RustlerFont": ("alfa-slab-one", 400),
    "SegoeScriptBoldFont": ("pacifico", 400),
    "SuperRetroFont": ("monoton", 400),
    "TimesBoldFont": "liberation/LiberationSerif-Bold.ttf",
    "TimesFont": "liberation/LiberationSerif-Regular.ttf",
    "ToonishFont": ("luckiest-guy", 400),
    "VARGROUNDED-Thin": ("fredoka", 300),
    "YoungFont": ("fredoka", 600),
    # What a face lacks is taken from these, in this order: Greek and Cyrillic, then all other scripts and signs.
    "Fallback": "comfortaa/Comfortaa-Bold.ttf",
    "LastResort": "dejavu/DejaVuSans-Bold.ttf",
}

FAMILY, STYLE, FULL, POSTSCRIPT, REGULAR = 1, 2, 4, 6, 64
LEGAL = (0, 7, 8, 9, 11, 13, 14)


def named(data, family):
    """The face as the only style of a family, so that no text is thickened or slanted by the renderer."""
    font = TTFont(io.BytesIO(data), recalcTimestamp=False)
    font["name"].names = [record for record in font["name"].names if record.nameID in LEGAL]
    for name, value in (FAMILY, family), (STYLE, "Regular"), (FULL, family), (POSTSCRIPT, family):
        font["name"].setName(value, name, 3, 1, 0x409)
    font["OS/2"].usWeightClass, font["OS/2"].fsSelection, font["head"].macStyle = 400, REGULAR, 0
    out = io.BytesIO()
    font.save(out)
    return out.getvalue()


def files(workshop):
    def face(family, source):
        if isinstance(source, str):
            return named((DEBIAN / source).read_bytes(), family)
        name, weight = source
        return named(workshop.face(name, weight, "classic" if name == "dseg7" else "latin"), family)

    return {f"fonts/{family}.ttf": lambda f=family, s=source: face(f, s) for family, source in FAMILIES.items()}
