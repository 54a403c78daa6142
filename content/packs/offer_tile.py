"""Lies over a tile of the shop, whose own goods it replaces by better ones of the same price."""

from builder.sheet import Picture
from packs import offers

PACK = "sales_new_highlight_offer_assets"

STYLES = """<styles>
  <element id="DIALOG" width="122" height="262"/>
  <element id="STATIC_SHINE" layer="0" attachTop="0"/>
  <element id="STATIC_TAG" layer="2" attachTop="-15"/>
  <element id="TEXT_TITLE" layer="3" font="TrebuchetMSBoldFont" fontSize="13" color="0xfff4dc" fitModeScale="92"
           text="+160%" attachTop="-11">
    <filter type="glow" color="0x560828" blurX="3" blurY="3" strength="12"/>
  </element>
  <element id="TEXT_AMOUNT" layer="3" font="olijoBoldFont" fontSize="20" color="0xffd24a" fitModeScale="104"
           text="2,600,000" attachTop="18">
    <filter type="glow" color="0x2b0a24" blurX="4" blurY="4" strength="12"/>
  </element>
  <element id="TEXT_CHIPS" layer="3" font="TrebuchetMSBoldFont" fontSize="15" color="0x8fe0ff" fitModeScale="104"
           text="50" attachBottom="72">
    <filter type="glow" color="0x2b0a24" blurX="4" blurY="4" strength="12"/>
  </element>
  <element id="TEXT_TIMER" layer="3" font="TrebuchetMSBoldFont" fontSize="13" color="0xfff4dc" fitModeScale="104"
           text="5h 23m" attachBottom="52">
    <filter type="glow" color="0x2b0a24" blurX="4" blurY="4" strength="12"/>
  </element>
  <element id="BUTTON_BUY" layer="3" width="106" height="40" attachBottom="8"/>
  <element id="BACKGROUND_BUTTON_BUY" sliceBounds="27,24,27,28"/>
  <element id="INNERBOX_BUTTON_BUY" padTop="0" padBottom="6"/>
  <element id="LABEL_BUTTON_BUY" font="TrebuchetMSBoldFont" fontSize="19" color="0xfff4dc" fitModeScale="88"
           text="$19.99">
    <filter type="glow" color="0x0b4420" blurX="4" blurY="4" strength="12"/>
  </element>
  <element id="CLOSE" visible="false"/>
</styles>"""


def shine():
    art = offers.Art(196, 110)
    art.glow(98, 46, 96, "#fff0b0", 0.55, 34)
    art.twinkle(24, 34, 13)
    art.twinkle(172, 62, 10)
    return art


def tag():
    art = offers.Art(200, 54)
    art.ribbon(100, 22, 160, 36, "")
    return art


def pictures():
    yield Picture("STATIC_SHINE", shine(), trim=False)
    yield Picture("STATIC_TAG", tag(), trim=False)
    yield offers.button()
