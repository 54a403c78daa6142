"""What the hostess calls out wherever something is won. A sticker's line has its number in the server's library; the
names are spelt as she says them best."""

PACK = "global_us_female_queen_assets"

STICKERS = """
Horseshoe, Lucky Clover, Cherries, Pair of Dice, Lemon, Silver Bell, Top Hat, Lace Fan, Lipstick, Perfume, Red Rose,
Candlestick, Teacup, Cupcake, Mackeron, Pearl, Velvet Glove, Feather, Champagne, Old Key, Silk Ribbon, Love Letter,
Strawberry, Ace of Hearts, Golden Slipper, Pocket Watch, Hand Mirror, Opera Glasses, Music Box, Carnival Mask,
Black Cat, Swan, Peacock, Golden Harp, Ruby Ring, Carriage, Queen's Crown, Velvet Throne, Great Diamond, Phoenix,
Unicorn, Royal Palace
"""

LINES = {
    **{str(number): " ".join(name.split()) + "." for number, name in enumerate(STICKERS.split(","), 1)},
    "Coins": "Coins.",
    "Gems": "Casino chips!",
    "cardcompleted": "Your card is complete!",
}
