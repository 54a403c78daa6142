"""What emitters can do, for those who design them: a ring of twinkles, coins that rise, and rose petals that drift."""

from builder.atlas import Movie
from builder.sheet import Picture
from packs import offers

PACK = "testParticle_assets"

STYLES = offers.sheet(
    offers.static("STAGE", layer=0),
    """
  <element id="PARTICLE_ROSES" layer="1" settings="roses"/>
  <element id="PARTICLE_COINS" layer="2" settings="coins"/>
  <element id="PARTICLE_TWINKLES" layer="3" settings="twinkles"/>""",
    offers.close((206, -170)),
)

COINS, ROSES = 8, 1
MOVIES = [*offers.MOVIES, Movie("Coin", 16, COINS), Movie("Rose", 1, ROSES)]

PARTICLES = {
    "twinkles": offers.emitter(360, 260, 2.4, offers.fading("Twinkle", 0.9, 24)),
    "coins": offers.emitter(
        180, 40, 1.6, offers.fading("Coin", 1, 170, randomVelocityXRange=[-60, 60]), step=0.06
    ),
    "roses": offers.emitter(
        280, 200, 5, offers.fading("Rose", 1, 40, randomVelocityXRange=[-30, 30]), step=0.05
    ),
}


def pictures():
    yield Picture("STATIC_STAGE", offers.stage(760, 640, "#7a3fd8 0,#44209a .45,#1c0a52 1", "#ff8fb8"), trim=False)
    for frame in range(COINS):
        art = offers.Art(48, 48)
        art.coin(24, 24, 20, 0, max(0.12, abs(1 - 2 * frame / COINS)))
        yield Picture(f"Coin_{frame}", art, trim=False)
    rose = offers.Art(48, 48)
    rose.rose(24, 24, 17)
    yield Picture("Rose_0", rose, trim=False)
    yield from offers.twinkles()
