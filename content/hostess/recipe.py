"""The hostess, whom the program downloads in the size that suits its screen."""

from builder.drawing import Drawing
from builder.sheet import UNIT
from kit import Art
from kit.palette import GOLD_SOFT, INK

USES = ("kit",)

SCALE_FACTORS = {"large": 0.7163, "xl": 0.5102, "xxl": 0.3223}  # by which the program shows each
GLOVE = "#fffaf0 0,#ffe3ee .5,#e9a9c4 1"


def raised_hand(art):
    """In an evening glove, its palm up."""
    line = dict(stroke=INK, stroke_width="4", stroke_linejoin="round", stroke_linecap="round")
    art.path(
        "M128 238C146 206 170 176 186 146C184 132 176 122 174 108C175 100 183 100 187 107C190 114 195 120 203 121"
        "C224 122 244 118 266 106C276 102 281 110 274 117C258 134 238 148 214 156C204 182 196 210 188 238Z",
        art.lin(GLOVE, 1, 1),
        **line,
    )
    art.path("M232 131C246 128 258 122 270 113", stroke="#c9819f", stroke_width="2.5", stroke_linecap="round")
    band = "M179 160Q192 172 209 171"
    art.path(band, stroke=INK, stroke_width="14", stroke_linecap="round")
    art.path(band, stroke=art.lin(GOLD_SOFT), stroke_width="9", stroke_linecap="round")
    art.gem(193, 169, 8)


def presenting():
    """She offers a coin. The lower edge cuts her, as that of a dialog or of the screen would."""
    art = Art(590, 560)
    art.queen(218, 274, 564)
    with art.at(218, 274, 1.2):
        raised_hand(art)
        art.glow(232, 62, 72, "#ff9a3c", 0.8)
        art.coin(232, 62, 36, 10)
        for x, y, size in (206, 34, 16), (276, 44, 10), (262, 8, 7):
            art.twinkle(x, y, size)
    return art


def files(workshop):
    def movie(factor):
        return Drawing("queen", {"HostGraphicPresentingA": presenting()}, scale=1 / UNIT / factor).file()

    return {
        f"externalassets/graphics/zinnias/queen_{size}.vcp": lambda f=factor: movie(f)
        for size, factor in SCALE_FACTORS.items()
    }
