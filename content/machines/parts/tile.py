"""A machine outside itself: its tile in the lobby, and the heading of its paytable."""

from builder.sheet import Picture
from kit import Art
from kit.palette import INK, mix

WIDTH, HEIGHT = 256, 127  # 160 x 79 layout units; the lobby puts its own frame around it


def curtains(art):
    """Half drawn, and tied back at both sides."""
    art.rr(0, 0, WIDTH, HEIGHT, 0, INK, opacity=".22")
    hem = f"M104 0C96 34 66 62 30 76C38 92 42 110 42 {HEIGHT}"
    edge = hem + "H0V0Z"
    for side in "", f"translate({WIDTH} 0) scale(-1 1)":
        with art.group(transform=side):
            art.path(edge, INK, opacity=".7", filter=art.blur(4), transform="translate(3 3)")
            with art.clip(f'<path d="{edge}"/>'):
                art.drape(0, 0, 106, HEIGHT, "#b8185a", folds=7)
            art.path(hem, stroke="#ffc342", stroke_width="2.5")
            art.path("M-2 70Q14 82 31 76", stroke=INK, stroke_width="7", stroke_linecap="round")
            art.path("M-2 70Q14 82 31 76", stroke="#ffd24a", stroke_width="4", stroke_linecap="round")


def tile(template, title, sky, body, scene, coming_soon=False):
    """A small stage: sky, rays, scene(art, x, y) with a hero and two companions, the title."""
    art = Art(WIDTH, HEIGHT)
    middle = WIDTH / 2
    with art.clip(f'<rect width="{WIDTH}" height="{HEIGHT}" rx="15"/>'):
        art.rr(0, 0, WIDTH, HEIGHT, 0, art.lin(sky))
        art.glow(middle, 50, 130, "#fff3c0", 0.45)
        art.rays(middle, 50, 190, 16, "#fff6d0", 0.36, 8)
        deep = mix(sky.split(",")[-1].split()[0], INK, 0.35)
        art.rr(0, HEIGHT * 0.58, WIDTH, HEIGHT * 0.45, 0, art.lin(f"{deep}/0 0,{deep}/.92 .62"))
        scene(art, middle, 50)
        if coming_soon:
            curtains(art)
    art.inner_shadow(0, 0, WIDTH, HEIGHT, 15, 4, 0.4)
    art.rr(1, 1, WIDTH - 2, HEIGHT - 2, 14, stroke=art.lin("#fff/.8 0,#fff/.1 .3,#fff/.1 1"), stroke_width="1.6")
    art.logo(middle, HEIGHT - 20, title.upper(), 28, body=body, bend=0.0002, fit=WIDTH - 40)
    return Picture(f"machine.{template}.LobbyTile{'CS' if coming_soon else ''}", art, trim=False)


def heading(template, title, body):
    art = Art(320, 57.6)  # 200 x 36 layout units
    art.logo(160, 27, title.upper(), 34, body=body, bend=0, fit=296)
    return Picture(f"machine.{template}.PayTableHeadingA", art, trim=False)
