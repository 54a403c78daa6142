"""A machine outside itself: its tile in the lobby, and the heading of its paytable."""

from builder.sheet import Picture
from kit import Art
from kit.palette import INK, mix

WIDTH, HEIGHT = 256, 127  # 160 x 79 layout units; the lobby puts its own frame around it


def tile(template, name, sky, body, scene):
    """A small stage: sky, rays, scene(art, x, y) with a hero and two companions, the name."""
    art = Art(WIDTH, HEIGHT)
    middle = WIDTH / 2
    with art.clip(f'<rect width="{WIDTH}" height="{HEIGHT}" rx="15"/>'):
        art.rr(0, 0, WIDTH, HEIGHT, 0, art.lin(sky))
        art.glow(middle, 50, 130, "#fff3c0", 0.45)
        art.rays(middle, 50, 190, 16, "#fff6d0", 0.36, 8)
        deep = mix(sky.split(",")[-1].split()[0], INK, 0.35)
        art.rr(0, HEIGHT * 0.58, WIDTH, HEIGHT * 0.45, 0, art.lin(f"{deep}/0 0,{deep}/.92 .62"))
        scene(art, middle, 50)
    art.inner_shadow(0, 0, WIDTH, HEIGHT, 15, 4, 0.4)
    art.rr(1, 1, WIDTH - 2, HEIGHT - 2, 14, stroke=art.lin("#fff/.8 0,#fff/.1 .3,#fff/.1 1"), stroke_width="1.6")
    art.logo(middle, HEIGHT - 20, name, 28, body=body, bend=0.0002, fit=WIDTH - 40)
    return Picture(f"machine.{template}.LobbyTile", art, trim=False)


def heading(template, name, body):
    art = Art(320, 57.6)  # 200 x 36 layout units
    art.logo(160, 27, name, 34, body=body, bend=0, fit=296)
    return Picture(f"machine.{template}.PayTableHeadingA", art, trim=False)
