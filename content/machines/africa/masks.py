"""Nine masks, carved, painted and set with beads and shells. Each is about 100 wide and 130 high around 0, 0."""

import math

from kit.palette import INK, mix
from machines.parts.paint import ball, inked, line

BOX = -69, -108, 69, 92
CLAY, RED, OCHRE, INDIGO, COAL, BRASS = "#fff2d8", "#c8381c", "#f0a82a", "#2a4c9c", "#2c1a26", "#ffc84a"


def carved(art, shape, colour, outline=3):
    """Wood that is lit from above, and polished where hands have held it."""
    art.path(shape, art.lin(f"{mix(colour, '#ffe8c0', 0.5)} 0,{colour} .42,{mix(colour, '#28081a', 0.5)} 1"), **inked(outline))
    with art.clip(f'<path d="{shape}"/>'):
        art.path(shape, stroke="#fff4d8", stroke_width="3", opacity=".5", transform="translate(0 3.4)")
        art.path(shape, art.lin("#28081a/.4 0,#28081a/0 .3,#28081a/0 .7,#28081a/.4 1", 1, 0))
    art.path(shape, **inked(outline))


def groove(art, d, colour, width=1.8):
    """Cut into it: dark, with light on its lower edge."""
    line(art, d, "#fff0d0", width, opacity=".45", transform="translate(0 1.3)")
    line(art, d, mix(colour, "#28081a", 0.62), width)


def both(art, draw, *paths, **attr):
    for side in -1, 1:
        with art.group(transform=f"scale({side} 1)"):
            for path in paths:
                draw(art, path, **attr)


def calm(art, colour, x=19, y=-8, wide=12.5, turn=5, lids=None):
    """Eyes that look inwards, under heavy lids."""
    lids = lids or mix(colour, "#ffe8c0", 0.35)
    for side in -1, 1:
        with art.group(transform=f"translate({side * x} {y}) scale({side} 1) rotate({-turn})"):
            lid = f"M{-wide} 1Q0 {-wide * 0.86:.1f} {wide} 0Q0 {wide * 0.72:.1f} {-wide} 1Z"
            art.path(lid, art.lin(f"{mix(lids, '#ffffff', 0.4)} 0,{lids} .5,{mix(lids, '#28081a', 0.35)} 1"), **inked(1.9))
            line(art, f"M{-wide * 0.86:.1f} 1.6Q0 {wide * 0.52:.1f} {wide * 0.86:.1f} 1", INK, 3)


def nose(art, colour, top=-26, foot=20, half=8.5):
    shape = f"M-3.4 {top}C-3 {foot - 18} {-half} {foot - 9} {-half} {foot - 2}Q0 {foot + 6} {half} {foot - 2}C{half} {foot - 9} 3 {foot - 18} 3.4 {top}Z"
    dark = mix(colour, "#28081a", 0.4)
    art.path(shape, art.lin(f"{mix(colour, '#ffe8c0', 0.5)} 0,{colour} .5,{dark} 1", 1, 0), **inked(1.9))
    line(art, f"M-1.2 {top + 3}L-1.6 {foot - 9}", "#fff4dc", 1.8, opacity=".7")


def lips(art, colour, y=36, half=11):
    art.path(f"M{-half} {y}Q{-half / 2} {y - 6} 0 {y - 3.4}Q{half / 2} {y - 6} {half} {y}Q0 {y + 11} {-half} {y}Z", art.lin(f"{mix(colour, '#ffe0c0', 0.45)} 0,{colour} 1"), **inked(1.8))
    line(art, f"M{-half + 1.5} {y}Q0 {y + 3} {half - 1.5} {y}", INK, 1.8)


def shells(art, places, size=1.0):
    """Cowries; each place also has the way in which it lies."""
    for x, y, turn in places:
        with art.at(x, y, size, turn):
            art.ellipse(0, 0, 4.2, 5.8, art.lin("#ffffff 0,#fff0d8 .5,#d8b088 1"), **inked(1.3))
            line(art, "M0 -3.6Q1 0 0 3.6", "#6a3a2c", 1.5)


OVAL = "M0 -58C30 -58 44 -34 43 -6C42 28 22 62 0 62S-42 28 -43 -6C-44 -34 -30 -58 0 -58Z"
LONG = "M0 -60C24 -60 35 -44 34 -18C33 20 16 66 0 66S-33 20 -34 -18C-35 -44 -24 -60 0 -60Z"


def sun(art):
    """A round face of white clay among its rays."""
    for ring, reach, colours in ((16, 65, (RED, INDIGO)), (16, 56, (OCHRE, OCHRE))):
        for number in range(ring):
            with art.at(0, 0, 1, 360 / ring * (number + (reach < 60) / 2)):
                art.path(f"M-9 -40L0 {-reach}L9 -40Z", art.lin(f"{mix(colours[number % 2], '#ffffff', 0.4)} 0,{colours[number % 2]} 1"), **inked(1.9))
    carved(art, "M0 -47A47 47 0 1 1 0 47A47 47 0 1 1 0 -47Z", "#8a4a24")
    carved(art, "M0 -39A39 39 0 1 1 0 39A39 39 0 1 1 0 -39Z", CLAY, 2)
    for number in range(24):
        angle = math.tau * (number + 0.5) / 24
        art.circle(43 * math.cos(angle), 43 * math.sin(angle), 1.9, CLAY)
    line(art, "M0 -37V-20M-6 -36V-23M6 -36V-23", RED, 2.6)
    both(art, line, "M3 -17C12 -25 26 -23 33 -11", colour="#8a4a24", width=4)
    calm(art, "#e8c898", 17, -5, 10.5)
    nose(art, "#e8c090", -18, 14, 7)
    both(art, line, "M19 8v9M25 7v8M31 5v6", colour=INDIGO, width=2.4)
    lips(art, RED, 25, 9)


def heart(art):
    """Of one of the forest's spirits: a white heart between horns that close around it."""
    horn = "M6 -52C34 -78 62 -50 57 -8C54 20 44 36 33 44C42 20 46 -6 42 -26C38 -44 24 -48 10 -40Z"
    for side in -1, 1:
        with art.group(transform=f"scale({side} 1)"):
            carved(art, horn, "#6a3420")
            for y in -46, -34, -21, -8, 5, 17:
                groove(art, f"M{43 - abs(y + 14) * 0.16:.0f} {y}l13 {-4 if y < -30 else 2}", "#6a3420", 1.7)
    carved(art, "M0 -56C26 -56 38 -36 37 -8C35 24 18 62 0 62S-35 24 -37 -8C-38 -36 -26 -56 0 -56Z", "#7c3e24")
    face = "M0 -29C8 -45 31 -43 31 -16C31 12 14 38 0 52C-14 38 -31 12 -31 -16C-31 -43 -8 -45 0 -29Z"
    art.path(face, art.lin(f"{mix(CLAY, '#a07848', 0.35)} 0,#ffffff .3,{CLAY} .7,#d8b890 1"), **inked(2))
    calm(art, CLAY, 15, -8, 10.5, 14)
    nose(art, "#9a5430", -28, 20, 6.5)
    for dx, dy in (0, -50), (-7, -47), (7, -47):
        art.circle(dx, dy, 2.1, CLAY)
    art.path("M-6 34Q0 31 6 34Q0 39 -6 34Z", INK)


def river(art):
    """Lines run around its eyes like water around stones."""
    art.path("M-7 -50L-5 -84Q0 -92 5 -84L7 -50Z", art.lin(f"#ffffff 0,{CLAY} .5,#c8a078 1"), **inked(2.4))
    groove(art, "M0 -80V-56", CLAY, 2)
    shape = "M-27 -56Q0 -66 27 -56C42 -36 42 4 33 32L19 60Q0 68 -19 60L-33 32C-42 4 -42 -36 -27 -56Z"
    carved(art, shape, "#3a2430")
    with art.clip(f'<path d="{shape}"/>'):
        for side in -1, 1:
            with art.group(transform=f"scale({side} 1)"), art.clip('<path d="M5 -70H50V70H5Z"/>'):
                for step in range(7):
                    far = 13 + 6.3 * step
                    line(art, f"M{19 - far:.0f} -8A{far:.0f} {far * 1.05:.0f} 0 0 1 {19 + far:.0f} -8C{19 + far:.0f} 18 12 {20 + far:.0f} 0 {28 + far:.0f}", (CLAY, RED)[step % 2], 2.7)
        art.path("M-6.5 -70H6.5V20H-6.5Z", "#3a2430")
    art.path(shape, **inked(3))
    calm(art, "#3a2430", 19, -8, 11.5, 3, CLAY)
    nose(art, RED, -52, 20, 9)
    art.path("M-11 32H11L9 47H-9Z", art.lin("#ffffff 0,#e8c8a0 1"), **inked(2))
    art.path("M-6 36.5H6L5 42.5H-5Z", INK)


def braided(art):
    """A lady of black wood, her hair in ridges, with rings of brass."""
    for side in -1, 1:
        with art.group(transform=f"scale({side} 1)"):
            carved(art, "M12 -60C32 -82 54 -64 49 -38C47 -24 42 -18 36 -16L28 -44Z", "#43242c", 2.6)
            for d in "M20 -60C34 -72 46 -60 43 -36", "M18 -54C30 -62 39 -54 38 -32":
                groove(art, d, "#5a343c", 2)
    carved(art, "M-22 -50C-22 -86 22 -86 22 -50Z", "#43242c", 2.6)
    for x in -11, 0, 11:
        groove(art, f"M{x} -52Q{x * 1.1:.0f} -68 {x * 0.6:.0f} -75", "#5a343c", 2)
    carved(art, OVAL.replace("43", "37").replace("44", "38").replace("42", "36"), "#5e3226")
    shells(art, [(x, -41 - 0.012 * (400 - x * x) * 0.8, 90 + x * 0.9) for x in (-25, -15, -5, 5, 15, 25)], 0.86)
    both(art, groove, "M5 -20C12 -28 24 -27 31 -17", colour="#5e3226", width=2.4)
    calm(art, "#7a4632", 16.5, -7, 11, 4)
    nose(art, "#7a4632", -22, 19, 7.5)
    for side in -1, 1:
        for x, y in (20, 13), (25, 10), (30, 7), (21, 19), (26, 16), (22, 25):
            art.circle(side * x, y, 1.6, "#e8a878")
        art.circle(side * 40, 12, 6.4, stroke=INK, stroke_width="6")
        art.circle(side * 40, 12, 6.4, stroke=BRASS, stroke_width="3")
    lips(art, "#a8503c", 36, 10)


def antelope(art):
    """With the horns of who taught people to till the soil."""
    for side in -1, 1:
        with art.group(transform=f"scale({side} 1)"):
            carved(art, "M5 -52C8 -72 28 -76 30 -102C40 -84 34 -62 20 -44Z", "#8a4a20", 2.6)
            for way in range(5):
                groove(art, f"M{12 + way * 3.6:.0f} {-56 - way * 6}l9 {5 - way * 0.4:.1f}", "#8a4a20", 1.7)
            carved(art, "M29 -44C40 -58 54 -54 57 -46C52 -34 42 -30 32 -32Z", "#b8641c", 2.2)
    carved(art, LONG, "#b8641c")
    with art.clip(f'<path d="{LONG}"/>'):
        for row in range(3):
            for column in range(-5, 5):
                if (row + column) % 2:
                    art.rr(column * 8, -58 + row * 8, 8, 8, 0, (COAL, CLAY)[row % 2])
        line(art, "M-40 -33H40", INK, 2)
        both(art, line, "M12 18L36 8M12 25L36 15", colour=CLAY, width=2.6)
    art.path(LONG, **inked(3))
    both(art, groove, "M4 -20C10 -28 22 -27 30 -16", colour="#b8641c", width=2.4)
    calm(art, "#d8843a", 16, -7, 10.5, 8)
    nose(art, "#d8843a", -30, 24, 7)
    art.path("M-7 46Q0 42 7 46Q0 52 -7 46Z", "#4a1418", **inked(1.5))


def hornbill(art):
    """The bird that carries souls sits on its brow."""
    carved(art, OVAL, "#2f8a80")
    with art.clip(f'<path d="{OVAL}"/>'):
        for step in range(5):
            both(art, line, f"M{48 - step * 2} {-8 + step * 11}L{22 + step * 1.5:.0f} {4 + step * 10}", colour=(CLAY, OCHRE)[step % 2], width=3)
    art.path(OVAL, **inked(3))
    both(art, groove, "M6 -14C14 -24 28 -24 36 -12", colour="#2f8a80", width=2.6)
    calm(art, "#2f8a80", 19, -4, 11.5, 5, "#ffe0a0")
    nose(art, "#3fa898", 0, 24, 8)
    lips(art, RED, 40, 11)
    art.path("M-34 -52C-48 -74 -26 -92 -2 -84C18 -90 34 -76 31 -58Q0 -40 -34 -52Z", art.lin("#6a5468 0,#2c1a26 .5,#140a18 1"), **inked(2.6))
    line(art, "M-28 -58Q-16 -68 -2 -66M-24 -66Q-14 -76 -2 -74M24 -60Q16 -68 8 -68", CLAY, 2.4)
    art.path("M-11 -74C-12 -90 12 -90 11 -74C14 -50 8 -22 0 -6C-5 -24 -13 -50 -11 -74Z", art.lin(f"#fff0b0 0,{OCHRE} .4,{RED} 1"), **inked(2.4))
    line(art, "M0 -64Q3 -40 0 -18", "#7a1c14", 1.8)
    for side in -1, 1:
        art.circle(side * 6, -76, 2.6, INK)
        art.circle(side * 6 - 0.8, -76.9, 0.9, "#ffffff")


def beaded(art):
    """A king's: cloth under thousands of beads, edged with shells."""
    crown = "M-30 -46L-36 -80Q-18 -72 0 -88Q18 -72 36 -80L30 -46Z"
    art.path(crown, art.lin(f"#6a8ae0 0,{INDIGO} 1"), **inked(2.6))
    with art.clip(f'<path d="{crown}"/>'):
        for row, colour in enumerate((CLAY, RED, OCHRE)):
            for x in range(-34, 38, 6):
                art.circle(x + 3 * (row % 2), -52 - row * 8, 2.5, colour)
    art.path(OVAL, art.lin(f"#6a8ae0 0,{INDIGO} .45,#141c54 1"), **inked(3))
    with art.clip(f'<path d="{OVAL}"/>'):
        for row in range(21):
            y = -56 + row * 6
            for x in range(-48, 50, 6):
                tone = abs(x) / 6 + row
                colour = CLAY if tone % 6 < 1 else OCHRE if tone % 6 < 2 and row > 10 else RED if tone % 6 < 2 else None
                if colour:
                    art.circle(x, y, 2.7, colour)
                art.circle(x - 0.8, y - 0.9, 0.9, "#ffffff", opacity=".6")
    art.path(OVAL, art.lin("#28081a/.45 0,#28081a/0 .3,#28081a/0 .7,#28081a/.45 1", 1, 0), **inked(3))
    for side in -1, 1:
        with art.at(side * 19, -8):
            art.ellipse(0, 0, 15, 11, CLAY, **inked(2))
            art.ellipse(0, 0, 9.6, 5.8, COAL, **inked(1.4))
            line(art, "M-8 0Q0 4 8 0", CLAY, 1.8)
    art.path("M-6 -34H6L9 18Q0 24 -9 18Z", art.lin(f"#ff8a5a 0,{RED} .5,#7a1410 1", 1, 0), **inked(2))
    for y in range(-29, 18, 6):
        art.circle(0, y, 2.3, CLAY)
    shells(art, [(-12, 37, 70), (-4, 39, 85), (4, 39, 95), (12, 37, 110)], 0.9)
    shells(art, [(x, -44 - 0.0048 * (1024 - x * x), 90 + x * 0.8) for x in (-27, -18, -9, 0, 9, 18, 27)], 0.86)


def buffalo(art):
    """Strong and patient, under the wide bow of his horns."""
    horns = "M0 -46C-24 -50 -44 -44 -54 -66C-57 -80 -50 -90 -42 -94C-46 -76 -36 -68 -20 -66Q0 -62 20 -66C36 -68 46 -76 42 -94C50 -90 57 -80 54 -66C44 -44 24 -50 0 -46Z"
    shape = "M-28 -54Q0 -62 28 -54C44 -34 40 0 30 22C26 44 22 60 0 62C-22 60 -26 44 -30 22C-40 0 -44 -34 -28 -54Z"
    carved(art, shape, "#a83420")
    with art.clip(f'<path d="{shape}"/>'):
        for row, colour in enumerate((CLAY, COAL, OCHRE)):
            line(art, f"M-44 {-34 + row * 5}L0 {-14 + row * 5}L44 {-34 + row * 5}", colour, 3)
        for side in -1, 1:
            for row in range(3):
                line(art, f"M{side * 44} {12 + row * 8}L{side * 17} {16 + row * 8}", (CLAY, OCHRE, CLAY)[row], 2.8)
    art.path(shape, **inked(3))
    carved(art, horns, "#46303c", 2.8)
    for side in -1, 1:
        for x, y in (48, -68), (40, -60), (30, -57):
            line(art, f"M{side * x} {y - 6}l{side * -4} 10", "#a8909c", 1.7)
    calm(art, "#c84c30", 19, 0, 12, 10)
    nose(art, "#c84c30", -42, 30, 11)
    for side in -1, 1:
        art.ellipse(side * 5, 28, 2.2, 1.8, INK)
    lips(art, "#5a1a1c", 46, 12)


def elder(art):
    """Green with age, with a comb in his hair and a beard of grass."""
    for number in range(-7, 8):
        line(art, f"M{number * 3.6:.1f} 44Q{number * 5} 66 {number * 5.4:.1f} {86 - abs(number) * 2.4:.0f}", INK, 6)
    for number in range(-7, 8):
        line(art, f"M{number * 3.6:.1f} 44Q{number * 5} 66 {number * 5.4:.1f} {86 - abs(number) * 2.4:.0f}", ("#f4d488", "#d8a048")[number % 2], 3.6)
    for number in range(-3, 4):
        with art.at(number * 8.6, -46, 1, number * 9):
            carved(art, f"M-5 0L-6 {-34 + abs(number) * 4}Q0 {-44 + abs(number) * 4} 6 {-34 + abs(number) * 4}L5 0Z", "#8a5a2c", 2)
            art.circle(0, -28 + abs(number) * 4, 2.2, CLAY)
    carved(art, LONG.replace("34", "38").replace("35", "39").replace("33", "36"), "#5c7a3a")
    art.path("M-34 -38Q0 -58 34 -38L35 -28Q0 -46 -35 -28Z", art.lin(f"#fff0b0 0,{BRASS} .5,#a8641c 1"), **inked(1.8))
    for x in -22, -11, 0, 11, 22:
        ball(art, x, -45 + 0.016 * x * x, 2.9, RED, 1)
    both(art, groove, "M5 -16C12 -27 26 -26 34 -12", "M24 12Q30 16 34 10M22 19Q28 23 32 18", colour="#5c7a3a", width=2.4)
    calm(art, "#86a052", 17, -4, 11, 0)
    nose(art, "#86a052", -20, 23, 8.5)
    lips(art, "#8a4a2c", 39, 10)


MASKS = sun, heart, river, braided, antelope, hornbill, beaded, buffalo, elder
