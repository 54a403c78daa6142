"""The hostess leans out from behind the bar of a machine."""

from builder.sheet import Picture
from packs import offers

PACK = "bottomhud_zinnia_offer_assets"
WIDTH, HEIGHT = 1220, 250

STYLES = offers.sheet(
    offers.static("STRIP", layer=0),
    offers.static("HEADLINE", (-104, 27), 2),
    offers.text("AMOUNT", (114, 27), 25, "625,000", fit=112, layer=3),
    offers.text("TIMER", (232, 27), 15, "5h 23m", "TrebuchetMSBoldFont", "0xfff4dc", fit=56, layer=3),
    offers.buy((324, 27), 100, 50, 21),
    offers.NO_CLOSE,
)


def strip():
    art = offers.Art(WIDTH, HEIGHT)
    art.panel(6, 92, WIDTH - 12, 148, 30, 7, "#c21a62 0,#7d1150 .5,#3d0a3c 1", quilt=False)
    with art.clip(f'<rect x="14" y="100" width="{WIDTH - 28}" height="132" rx="22"/>'):
        art.rays(150, 170, 900, 34, "#ff8f5c", 0.35, 3)
        art.glow(150, 170, 260, "#ff8f5c", 0.7, 140)
    with art.clip(f'<path d="M0 0H{WIDTH}V200H{WIDTH - 14}V232H36Q14 232 14 210V200H0Z"/>'):
        art.queen(150, 124, 270, "#d42a6f")
    offers.timer(art, 968, 170, 140, 36)
    offers.amount(art, 772, 170, 250, lambda x, y: art.coin(x, y, 32), 52)
    return art


def pictures():
    yield Picture("STATIC_STRIP", strip(), trim=False)
    yield from offers.headline("STATIC_HEADLINE", "JUST FOR YOU", "RIEN QUE POUR VOUS", 46, 400)
    yield offers.button()
