"""A free face for each family that the program's texts are set in, in a file of the family's name."""

import io
import logging
import tempfile
from functools import partial
from pathlib import Path

from fontTools import merge, subset
from fontTools.ttLib import TTFont
from fontTools.ttLib.scaleUpem import scale_upem

from builder import sources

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
    "BirchFont": ("bungee", 400),
    "BubbleGumFont": ("bubblegum-sans", 400),
    "CalibriBoldFont": "crosextra/Carlito-Bold.ttf",
    "CambriaBoldFont": ("cinzel", 900),
    "CambriaFont": ("cinzel", 800),
    "ChampagneLimousinesFont": ("poiret-one", 400),
    "ChinaCatFont": ("chewy", 400),
    "ContraFont": ("bungee", 400),
    "InsaneRodeoFont": ("ewert", 400),
    "JungleFeverFont": ("knewave", 400),
    "KabelFont": ("fredoka", 600),
    "KomikaFont": ("bangers", 400),
    "LithosProBlackFont": ("cinzel", 900),
    "MyriadProFont": "crosextra/Carlito-Regular.ttf",
    "OldLondonFont": ("cinzel", 900),
    "OliJoBoldFont": ("titan-one", 400),
    "RavieFont": ("rammetto-one", 400),
    "RioFont": ("alfa-slab-one", 400),
    "RustlerFont": ("alfa-slab-one", 400),
    "SegoeScriptBoldFont": ("pacifico", 400),
    "SuperRetroFont": ("righteous", 400),
    "TimesBoldFont": ("alfa-slab-one", 400),
    "TimesFont": ("abril-fatface", 400),
    "ToonishFont": ("luckiest-guy", 400),
    "VARGROUNDED-Thin": ("varela-round", 400),
    "YoungFont": ("fredoka", 600),
}

PLAIN = "_sans"  # what a face lacks is taken from this one: round letters for Europe, and all other scripts and signs
ROUND, WIDE = "comfortaa/Comfortaa-Bold.ttf", "dejavu/DejaVuSans-Bold.ttf"
NAMES = (1, 3, 4, 6)  # family, unique, full and PostScript name
UNUSED = ["cvt ", "fpgm", "gasp", "prep", "DSIG", "FFTM"]  # nothing is hinted


def plain():
    """One face out of two."""
    logging.getLogger("fontTools").setLevel(logging.ERROR)
    first, rest = (TTFont(DEBIAN / face, recalcTimestamp=False) for face in (ROUND, WIDE))
    for table in "GDEF", "GPOS", "GSUB":
        del first[table]
    missing = subset.Subsetter(subset.Options(layout_features=["*"], hinting=False))
    missing.populate(unicodes=rest.getBestCmap().keys() - first.getBestCmap().keys())
    missing.subset(rest)
    scale_upem(rest, first["head"].unitsPerEm)
    with tempfile.TemporaryDirectory() as folder:
        parts = [Path(folder, name) for name in ("first", "rest")]
        for part, font in zip(parts, (first, rest)):
            font.save(part)
        whole = merge.Merger(merge.Options(drop_tables=UNUSED)).merge(parts)
        whole.recalcTimestamp = False  # the same parts give the same file
        whole["head"].created = whole["head"].modified = first["head"].modified
        names = whole["name"]
        names.names = [record for record in names.names if record.nameID not in NAMES]  # reserved by the parts' authors
        for name in NAMES:
            names.setName(PLAIN, name, 3, 1, 0x409)
        out = io.BytesIO()
        whole.save(out)
    return out.getvalue()


def files(workshop):
    def face(source):
        if isinstance(source, str):
            return (DEBIAN / source).read_bytes()
        name, weight = source
        return workshop.face(name, weight, "classic" if name == "dseg7" else "latin")

    makers = {PLAIN: plain, **{family: lambda s=source: face(s) for family, source in FAMILIES.items()}}
    version = sources.of_module(__file__)
    return {f"fonts/{name}.ttf": partial(workshop.kept, name + version, make) for name, make in makers.items()}
