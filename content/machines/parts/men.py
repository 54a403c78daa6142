"""Men's heads, drawn as finely as the queens' and in the same measures: 0, 0 is between the eyes.

    Person(**mans(Man("#f2c4a0", hair="#7a4a22", iris="#3a8ad0", style="sleek", beard="moustache")), body=coat, ...)
"""

from dataclasses import dataclass

from kit.palette import INK, mix
from machines.parts.paint import inked, line


@dataclass(frozen=True)
class Man:
    skin: str
    hair: str
    iris: str
    style: str = "waves"  # or sleek, cropped
    beard: str = ""  # or stubble, moustache, goatee, full
    mouth: str = "half"  # a smile; or laugh
    brow: float = 0  # one of them raised, in degrees
    jaw: float = 1  # its width


def mans(look):
    """What a Person takes of him."""
    return dict(
        skin=look.skin,
        head=lambda art: head(art, look),
        eyes=lambda art: eyes(art, look),
    )


def head(art, look):
    """All but his eyes, which blink."""
    skin, dark, deep = look.skin, mix(look.skin, "#b8483c", 0.4), mix(look.skin, "#6a1428", 0.5)
    for side in -1, 1:
        with art.group(transform=f"scale({side} 1)"):
            art.path("M66 -14C84 -28 92 -2 82 16C78 26 70 28 66 22Z", art.lin(f"{skin} 0,{dark} 1"), **inked(4))
            line(art, "M72 -6Q82 -10 79 4Q76 12 72 14", deep, 2.4, opacity=".6")
    j = look.jaw
    face = (
        f"M0 -94C-50 -94 -73 -58 -71 -12C-71 10 {-70 * j:g} 34 {-63 * j:g} 52C{-54 * j:g} 68 {-36 * j:g} 86 {-22 * j:g} 92Q0 97 {22 * j:g} 92"
        f"C{36 * j:g} 86 {54 * j:g} 68 {63 * j:g} 52C{70 * j:g} 34 71 10 71 -12C73 -58 50 -94 0 -94Z"
    )
    art.path(face, art.lin(f"{mix(skin, '#ffffff', 0.28)} 0,{skin} .5,{dark} 1"), **inked(4))
    with art.clip(f'<path d="{face}"/>'):
        art.path(STYLES[look.style][0], deep, opacity=".28", transform="translate(0 9)")
        for side in -1, 1:
            with art.group(transform=f"scale({side} 1)"):
                art.path("M76 -20C62 6 56 22 44 34C50 46 46 66 26 96H80Z", deep, opacity=".2")
                art.path("M8 -24C20 -20 34 -22 54 -14C40 -16 22 -16 14 -2Z", deep, opacity=".22")
        art.ellipse(0, 69, 17, 4.6, deep, opacity=".28")
    for side in -1, 1:
        art.glow(side * 46, 24, 20, mix(skin, "#ff3040", 0.7), 0.34, 13)
    nose(art, skin, dark, deep)
    if look.beard:
        beard(art, look, face)
    mouth(art, look, deep)
    if look.beard not in ("", "stubble"):
        moustache(art, look)
    if not look.beard:
        line(art, "M0 80V85", deep, 2.6, opacity=".5")
    for side in -1, 1:
        brow(art, look, side)
    front_hair(art, look)


def nose(art, skin, dark, deep):
    art.path("M-5 -12C-6 6 -12 16 -14 24Q-8 33 0 33T14 24C12 16 6 6 5 -12Z", art.lin(f"{mix(skin, '#ffffff', 0.2)}/0 0,{mix(skin, '#ffffff', 0.3)} .5,{dark} 1"))
    art.path("M6 -10C7 6 12 14 14 24Q8 31 3 31C7 18 5 4 6 -10Z", deep, opacity=".26")
    line(art, "M-13 21Q-16 29 -9 30Q-4 30 0 33Q4 30 9 30Q16 29 13 21", deep, 3.2)
    art.path("M-3 -8Q-2 6 -4 16Q-3 21 0 20Q2 6 1 -8Z", "#ffffff", opacity=".35")


def mouth(art, look, deep):
    lips = mix(look.skin, "#b83838", 0.42)
    if look.mouth == "laugh":
        shape = "M-27 45Q0 52 27 45C22 68 -22 68 -27 45Z"
        art.path(shape, "#6a0c2c", **inked(3))
        with art.clip(f'<path d="{shape}"/>'):
            art.path("M-28 42H28V53Q0 60 -28 53Z", "#ffffff")
            art.ellipse(0, 69, 15, 8, "#f07084")
        line(art, "M-32 42Q-29 46 -26 46M32 42Q29 46 26 46", deep, 2.8)
        return
    art.path("M-23 49C-13 47 -5 46 0 48C6 45 18 44 28 42C18 52 -8 55 -23 49Z", mix(lips, "#6a1428", 0.3))
    art.path("M-17 53C-4 56 14 53 25 46C20 58 8 62 1 62Q-10 61 -17 53Z", art.lin(f"{mix(lips, '#ffffff', 0.2)} 0,{lips} 1"))
    line(art, "M-27 46Q-14 55 3 53.5Q20 51 30 41", mix(deep, "#3a0418", 0.5), 3.2)
    line(art, "M32 34Q37 41 33 48", deep, 2.6, opacity=".7")
    art.ellipse(5, 57, 5, 1.5, "#ffffff", opacity=".45")


def brow(art, look, side):
    colour = mix(look.hair, "#1a0414", 0.35)
    with art.group(transform=f"translate({side * 32} -2) scale({side} 1) rotate({-look.brow if side > 0 else 0:g})"):
        art.path("M-21 -20C-10 -29 12 -34 33 -18C16 -24 -4 -22 -20 -13Z", colour, stroke=colour, stroke_width="2", stroke_linejoin="round")


def eyes(art, look):
    for side in -1, 1:
        eye(art, look, side)


def eye(art, look, side):
    deep = mix(look.skin, "#4a1020", 0.7)
    with art.group(transform=f"translate({side * 32} -2) scale({side} 1)"):
        white = "M-19 5C-12 -11 9 -14 20 -1C13 10 -8 13 -19 5Z"
        art.path(white, art.lin("#d8c0d0 0,#ffffff .45"), stroke=deep, stroke_width="1.4")
        with art.clip(f'<path d="{white}"/>'):
            art.circle(0, -2, 12, art.rad(f"{mix(look.iris, '#ffffff', 0.6)} 0,{look.iris} .55,{mix(look.iris, '#0a1a2c', 0.7)} 1", 0.5, 0.75, 0.7), stroke="#1c1024", stroke_width="2.4")
            art.circle(0, -2, 5.6, "#180a1c")
            art.path("M-21 5C-12 -11 9 -14 22 -1V-5C9 -9 -12 -6 -21 9Z", "#3a0a2c", opacity=".3")
        art.circle(-4 * side - 1, -7, 3.8, "#ffffff")
        art.circle(4.5 * side, 3, 1.8, "#ffffff", opacity=".8")
        art.path("M-21 7C-14 -14 9 -18 24 0C11 -10 -10 -9 -21 7Z", "#1e0a1e", stroke="#1e0a1e", stroke_width="1.4", stroke_linejoin="round")
        line(art, "M-14 -15Q4 -23 20 -12", deep, 2, opacity=".5")


def wink(art, look):
    """His eye on the right, shut for a moment."""
    with art.at(32, -2):
        line(art, "M-21 4Q0 -12 23 2", "#1e0a1e", 5)
        line(art, "M24 -6L32 -11M25 4L34 4", mix(look.skin, "#4a1020", 0.7), 2.4, opacity=".6")


def throat(art, look):
    """For the neck of those who are drawn as large as queens: in the shade of his chin."""
    return art.lin(f"{mix(look.skin, '#8a2430', 0.55)} 0,{mix(look.skin, '#b8483c', 0.3)} .6,{look.skin} 1")


def tones(hair):
    return mix(hair, "#ffd8b8", 0.42), mix(hair, "#140414", 0.5)


def strands(art, colour, *paths, width=3.6):
    for path in paths:
        line(art, path, colour, width, opacity=".75")


# Cap, the partings between its locks, and where light lies on them.
STYLES = {
    "waves": (
        "M-70 24C-86 4 -98 -32 -90 -64C-88 -90 -68 -106 -48 -106C-36 -128 -2 -136 20 -124C46 -136 80 -116 86 -86C100 -62 92 -12 71 22C71 2 71 -14 65 -28"
        "C60 -38 54 -46 53 -60C38 -42 18 -38 4 -42C6 -36 12 -32 20 -32C4 -24 -16 -36 -22 -52C-28 -58 -34 -66 -36 -78C-48 -68 -60 -50 -64 -28C-70 -12 -69 6 -70 24Z",
        ("M-36 -78C-34 -92 -24 -104 -8 -108", "M53 -60C62 -70 64 -82 60 -94", "M-36 -78C-52 -78 -68 -68 -76 -48", "M4 -42C-8 -50 -16 -62 -16 -74"),
        ("M-6 -68C8 -54 30 -54 44 -70", "M-18 -92C4 -82 32 -78 50 -92", "M-2 -114C18 -114 40 -112 54 -104", "M68 -86C80 -66 80 -38 74 -14", "M-54 -92C-70 -86 -80 -68 -80 -44", "M-62 -60C-72 -44 -76 -26 -76 -8"),
    ),
    "sleek": (
        "M-70 22C-82 2 -92 -34 -84 -68C-72 -106 -36 -120 0 -120S72 -106 84 -68C92 -34 82 2 70 22C72 4 72 -14 67 -32C60 -54 44 -68 24 -66L0 -50L-24 -66"
        "C-44 -68 -60 -54 -67 -32C-72 -14 -72 4 -70 22Z",
        ("M-12 -58C-18 -80 -14 -100 -4 -114", "M14 -60C24 -82 24 -98 18 -112", "M-40 -66C-54 -80 -52 -92 -46 -100", "M44 -66C58 -80 58 -90 52 -98"),
        ("M0 -62C-2 -80 2 -96 8 -108", "M-24 -72C-34 -86 -32 -98 -24 -106", "M30 -72C40 -86 40 -96 34 -106", "M-66 -50C-76 -60 -74 -74 -66 -84", "M66 -50C76 -60 76 -74 68 -82"),
    ),
    "cropped": (
        "M-69 14C-80 -8 -87 -40 -82 -66C-82 -88 -66 -100 -50 -102C-36 -118 -10 -122 8 -116C32 -124 60 -112 68 -96C84 -84 88 -60 84 -40C82 -18 77 -2 69 14L66 -22C64 -38 58 -46 52 -58"
        "C48 -50 38 -48 28 -52C20 -44 4 -44 -6 -52C-16 -46 -30 -46 -38 -54C-50 -52 -60 -42 -65 -22Z",
        ("M28 -52C38 -60 42 -68 42 -78", "M-6 -52C6 -60 10 -70 10 -82", "M-38 -54C-28 -62 -24 -72 -26 -84", "M-65 -38C-60 -56 -58 -68 -62 -78"),
        ("M22 -60C28 -68 30 -76 28 -88", "M-12 -60C-6 -70 -4 -80 -8 -92", "M-44 -64C-40 -74 -40 -82 -46 -90", "M54 -68C56 -78 54 -88 48 -96", "M74 -66C76 -50 76 -38 73 -24", "M-20 -106C0 -110 20 -108 34 -102"),
    ),
}


def front_hair(art, look):
    hi, lo = tones(look.hair)
    cap, partings, lights = STYLES[look.style]
    art.path(cap, art.lin(f"{hi} 0,{look.hair} .42,{lo} 1"), **inked(4))
    strands(art, mix(lo, INK, 0.3), *partings, width=3)
    strands(art, hi, *lights)


def beard(art, look, face):
    hi, lo = tones(look.hair)
    shade = art.lin(f"{hi} 0,{look.hair} .5,{lo} 1")
    with art.clip(f'<path d="{face}"/>'):  # where he shaves
        shadow = mix(look.hair, "#30304c", 0.5)
        art.path("M-80 6C-62 20 -56 36 -40 38C-24 30 -12 34 0 36C12 34 24 30 40 38C56 36 62 20 80 6V110H-80Z", art.lin(f"{shadow}/0 0,{shadow}/.26 .5,{shadow}/.3 1"))
    if look.beard == "goatee":
        art.path("M-16 72Q0 66 16 72C20 88 10 108 0 118C-10 108 -20 88 -16 72Z", shade, **inked(3))
        strands(art, hi, "M-5 78Q-6 92 -1 104M6 78Q6 88 3 98", width=2.6)
    if look.beard == "full":
        full = "M-73 2C-76 34 -72 64 -56 84C-40 106 -20 114 0 114S40 106 56 84C72 64 76 34 73 2C64 20 56 38 38 42Q0 28 -38 42C-56 38 -64 20 -73 2Z"
        art.path(full, shade, **inked(4))
        art.mirrored("M-64 32C-62 56 -52 74 -40 86M-48 50C-46 70 -34 86 -24 96M-26 72Q-20 92 -8 102", "none", stroke=hi, stroke_width="3.2", stroke_linecap="round", opacity=".6")


def moustache(art, look):
    hi, lo = tones(look.hair)
    half = "M0 36C-16 28 -28 38 -40 44Q-52 48 -58 38C-60 58 -38 62 -22 55Q-8 50 0 48Z"
    if look.beard == "goatee":
        half = "M0 38C-14 34 -24 42 -34 44Q-42 44 -46 36C-46 52 -30 54 -18 50Q-8 47 0 45Z"
    art.mirrored(half, art.lin(f"{hi} 0,{look.hair} .6,{lo} 1"), **inked(3))
    art.mirrored("M-8 40Q-22 40 -34 49", "none", stroke=hi, stroke_width="2.4", stroke_linecap="round", opacity=".7")
