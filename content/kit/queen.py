"""The queen of the house, who greets the player, and those of her machines: drawn whole, for large pictures."""

from dataclasses import dataclass

from kit.palette import GOLD, GOLD_SOFT, INK, mix

HAIR = "#6a1c3c"
SKIN = "#ffd9bf"
LINE = "#5c1a30"  # drawing lines on skin: softer than ink


@dataclass(frozen=True)
class Face:
    """Who she is. What she wears, and the colours of her eyes and hair, are given with the picture."""

    skin: str = SKIN
    mouth: str = "smile"  # or closed, laugh, smirk, pout
    lips: str = "#d41c50"
    lids: str = "#a83a78"
    slant: float = 0  # of her eyes, in degrees
    wide: float = 1  # her eyes are open
    brow: float = 0  # raised, in degrees
    jaw: float = 1  # its width
    age: float = 0  # lines, from 0 to 1
    marks: str = "spot"  # or freckles, none, jewel
    style: str = "curls"  # of her hair; or sleek, bun, braids, cloud


# One for each machine, by its template. No two look alike.
FACES = {
    "floral": Face(),
    "beach": Face("#c8865a", "laugh", "#e8486a", "#1890a8", 3, 1.05, 3, 0.96, marks="freckles", style="braids"),
    "dino": Face("#e8b088", "smirk", "#b8402c", "#5a8a20", -2, 0.95, -4, 1.08, marks="freckles", style="sleek"),
    "egypt": Face("#b8764a", "closed", "#8a2038", "#1848a8", 7, 0.88, 0, 0.94, marks="none", style="sleek"),
    "farm": Face("#ffd8c0", "laugh", "#e05060", "#d89060", -3, 1.1, 4, 1.1, marks="freckles", style="braids"),
    "olympus": Face("#f8d8c8", "closed", "#c04858", "#c8a040", 0, 0.92, 2, 1.02, 0.5, "none", "bun"),
    "dog": Face("#f0c09c", "smile", "#d85048", "#6a9a50", -4, 1.12, 6, 1.05, marks="none", style="sleek"),
    "africa": Face("#7a4a30", "smile", "#a02840", "#e09020", 2, 1, 2, 1.02, marks="none", style="cloud"),
    "sunkentreasure": Face("#b8dccc", "pout", "#2f8a90", "#30b8a0", 6, 1.1, -2, 0.9, marks="jewel", style="curls"),
    "ashtaria": Face("#d09868", "smirk", "#b02050", "#8a38b8", 8, 0.95, 3, 0.93, marks="jewel", style="sleek"),
    "soundgirls": Face("#a86a48", "laugh", "#ff3898", "#20c8e8", 4, 1, 5, 0.95, marks="none", style="cloud"),
    "vodivivavoziz": Face("#c8d0b8", "smirk", "#5a2858", "#4a7a30", 9, 0.85, -8, 0.88, 0.8, "spot", "sleek"),
    "ashtaria2": Face("#f0b898", "pout", "#c01820", "#e85820", 7, 0.9, -6, 0.95, marks="none", style="braids"),
    "circus": Face("#ffe0d0", "laugh", "#e81850", "#8a48d8", 0, 1.12, 6, 1.04, marks="spot"),
    "pirates": Face("#e8b48c", "smirk", "#b82840", "#1a78a8", 3, 0.92, -5, 1.04, marks="freckles"),
    "leprechaun": Face("#ffe0cc", "smile", "#d84850", "#38a050", -2, 1.08, 4, 1.02, marks="freckles"),
    "zazavizuriro": Face("#f4c49c", "smirk", "#c83048", "#a8602c", 1, 0.94, -3, 1, marks="spot"),
    "dizizizorod": Face("#f8d4c4", "pout", "#c00830", "#3a3a58", 4, 0.84, 4, 0.92, marks="spot", style="sleek"),
    "rurazazazude": Face("#e8b890", "laugh", "#e05870", "#2888c8", -1, 1, 2, 1.08, 0.5, "none", "bun"),
    "teafortwo": Face("#ffdcd0", "closed", "#c85870", "#b888c0", -4, 0.96, 5, 1.06, 0.9, "none", "bun"),
    "dorezudazadov": Face("#c08858", "closed", "#a83040", "#d88820", 6, 0.96, 0, 0.96, marks="jewel", style="bun"),
    "ridurazoz": Face("#c89060", "smile", "#b82858", "#18988a", 5, 1.02, 1, 0.94, marks="jewel", style="sleek"),
    "theridurazoz3r": Face("#8a5638", "closed", "#b02848", "#d8a828", 3, 0.9, 2, 0.98, 0.3, "spot", "bun"),
    "wildcometstar": Face("#dce4f8", "pout", "#8868d8", "#3088e8", 5, 1.1, 0, 0.9, marks="none", style="sleek"),
    "bridalbliss": Face("#ffe4d8", "smile", "#e87888", "#e8a8b8", -2, 1.06, 5, 0.98, marks="none", style="bun"),
    "royalribbit": Face("#f0cca0", "laugh", "#d84838", "#60a838", -3, 1.14, 8, 1.1, marks="freckles", style="braids"),
    "goldheist": Face("#98603c", "smirk", "#981c30", "#403848", 5, 0.82, -6, 0.96, marks="none", style="bun"),
    "darkembrace": Face("#ece0ec", "smirk", "#780828", "#58286a", 9, 0.88, -4, 0.9, marks="spot", style="curls"),
}


# Upper lip, lower lip, and the line between them.
LIPS = {
    "closed": (
        "M-27 46Q-12 39 -6 41Q0 44 6 41Q12 39 27 46Q12 50 0 49Q-12 50 -27 46Z",
        "M-27 46Q-12 50 0 49Q12 50 27 46Q14 62 0 62Q-14 62 -27 46Z",
        "M-30 44Q-14 51 0 49Q14 51 30 44",
    ),
    "smirk": (
        "M-22 50Q-10 42 -4 43Q2 45 8 41Q18 36 29 38Q18 48 4 50Q-10 52 -22 50Z",
        "M-22 50Q-10 52 4 50Q18 48 29 38Q22 60 4 63Q-12 63 -22 50Z",
        "M-24 50Q0 54 16 46Q26 40 33 34",
    ),
    "pout": (
        "M-18 50Q-10 39 -4 40Q0 43 4 40Q10 39 18 50Q8 52 0 50Q-8 52 -18 50Z",
        "M-18 50Q-8 52 0 50Q8 52 18 50Q13 67 0 67Q-13 67 -18 50Z",
        "M-18 50Q-8 53 0 50Q8 53 18 50",
    ),
}
CLOUD = [(-98, -20, 34), (98, -20, 34), (-104, 24, 32), (104, 24, 32), (-84, -66, 36), (84, -66, 36), (-92, 62, 26),
         (92, 62, 26), (-46, -98, 38), (46, -98, 38), (0, -108, 40), (-60, 30, 50), (60, 30, 50), (0, -40, 80)]  # fmt: skip


class Queens:
    """People, placed by the middle of their face."""

    def queen(self, x, y, size, gown="#c21a56", eyes="#2fae7a", hair=HAIR, turn=-4, hat=None, face=FACES["floral"]):
        """size = from the crown's tip to the cut of the bust. hat(art) draws what she wears instead of the crown."""
        with self.at(x, y, size / 470):
            self.back_hair(hair, face.style)
            self.collar(gown)
            self.bust(gown, face.skin)
            self.locks(hair, face.style)
            with self.at(0, 60, 1, turn):
                with self.at(0, -60):
                    self.head(eyes, hair, face)
                    self.front_hair(hair, face.style)
                    hat(self) if hat else self.crown(0, -112, 178, gown)

    def mirrored(self, d, fill, **attr):
        """The same shape on both sides."""
        self.path(d, fill, **attr)
        self.path(d, fill, transform="scale(-1 1)", **attr)

    def back_hair(self, hair, style="curls"):
        hi, lo = mix(hair, "#ff9a8a", 0.42), mix(hair, "#140414", 0.55)
        if style == "cloud":
            for x, y, r in CLOUD:
                self.circle(x, y, r + 2, INK)
            for x, y, r in CLOUD:
                self.circle(x, y, r - 2, self.rad(f"{hi} 0,{hair} .5,{lo} 1", 0.5, 0.5, 0.6, 0.35, 0.3))
            return
        if style != "curls":
            foot = {"sleek": 190, "bun": 40, "braids": 60}[style]
            fall = f"M0 -106C-64 -110 -100 -70 -98 -16C-96 30 -104 {foot * 0.5:g} -112 {foot}Q-60 {foot + 26} 0 {foot * 0.6:g}Z"
            self.mirrored(fall, self.lin(f"{hi} 0,{hair} .35,{lo} 1", 0.3, 1), stroke=INK, stroke_width="4")
            for x in (-92, -80, -66) if style == "sleek" else ():
                strand = f"M{x} -20Q{x - 2} 70 {x - 14} {foot}"
                self.mirrored(strand, "none", stroke=hi, stroke_width="3.5", stroke_linecap="round", opacity=".6")
            return
        lock = (
            "M0 -104C-62 -108 -98 -70 -96 -18C-95 8 -112 22 -114 50C-116 78 -98 86 -104 112C-110 138 -132 140 -130 172"
            "C-128 206 -88 214 -66 196L0 120Z"
        )
        self.mirrored(lock, self.lin(f"{hi} 0,{hair} .35,{lo} 1", 0.3, 1), stroke=INK, stroke_width="4")
        for d in (
            "M-84 6C-86 30 -100 40 -100 64C-100 88 -82 98 -90 124C-96 146 -116 150 -114 174",
            "M-70 30C-70 54 -84 62 -84 84C-84 106 -66 116 -74 142C-80 160 -94 166 -94 186",
        ):
            self.mirrored(d, "none", stroke=hi, stroke_width="4", stroke_linecap="round", opacity=".7")

    def collar(self, gown):
        """A standing collar, ribbed like a fan."""
        shape = "M-40 92C-92 80 -150 40 -172 -14C-150 -22 -146 -30 -132 -24C-108 -8 -70 40 -44 66Z"
        self.mirrored(
            shape, self.lin(f'#ffe3ee 0,{mix(gown, "#ffffff", .45)} .5,{gown} 1', 0.6, 1), stroke=INK, stroke_width="4"
        )
        for d in ("M-44 82L-164 -12", "M-44 76L-148 -20", "M-42 88L-128 30"):
            self.mirrored(d, "none", stroke=mix(gown, "#ffffff", 0.2), stroke_width="2", opacity=".8")
        edge = "M-172 -14C-150 -22 -146 -30 -132 -24"
        self.mirrored(edge, "none", stroke=INK, stroke_width="10", stroke_linecap="round")
        self.mirrored(edge, "none", stroke="#ffd35c", stroke_width="6", stroke_linecap="round")

    def bust(self, gown, skin=SKIN):
        shade = mix(skin, "#7a1c2c", 0.45)
        hi, lo = mix(gown, "#ff9db8", 0.5), mix(gown, "#1a021c", 0.62)
        # shoulders and neck
        self.path(
            "M-27 44V84C-28 100 -60 106 -100 114C-128 120 -136 140 -138 236H138C136 140 128 120 100 114C60 "
            "106 28 100 27 84V44Z",
            self.lin(f'{mix(skin, "#c9564a", .35)} 0,{skin} .3,{mix(skin, "#e58a78", .3)} 1'),
            stroke=INK,
            stroke_width="4",
        )
        self.path("M-26 58Q0 92 26 58V78Q0 104 -26 80Z", shade, opacity=".5")
        self.mirrored(
            "M-12 122Q-48 118 -78 128",
            "none",
            stroke=shade,
            stroke_width="3",
            stroke_linecap="round",
            opacity=".55",
        )
        # gown: puffed sleeves, then the bodice
        sleeve = "M-96 134C-134 118 -170 146 -166 190C-164 214 -156 230 -150 238H-84C-92 200 -100 170 -96 134Z"
        self.mirrored(sleeve, self.lin(f"{hi} 0,{gown} .4,{lo} 1"), stroke=INK, stroke_width="4")
        for d in ("M-112 138C-136 150 -146 190 -138 234", "M-102 144C-116 166 -120 200 -112 236"):
            self.mirrored(d, "none", stroke=lo, stroke_width="4", stroke_linecap="round", opacity=".8")
        self.mirrored(
            "M-126 140C-146 146 -156 166 -154 186",
            "none",
            stroke=hi,
            stroke_width="5",
            stroke_linecap="round",
            opacity=".8",
        )
        bodice = (
            "M-98 136C-86 168 -62 178 -36 168C-18 160 -8 166 0 178C8 166 18 160 36 168C62 178 86 168 98 136"
            "C104 170 98 200 94 238H-94C-98 200 -104 170 -98 136Z"
        )
        self.path(bodice, self.lin(f"{hi} 0,{gown} .45,{lo} 1"), stroke=INK, stroke_width="4")
        trim = "M-98 138C-86 170 -62 180 -36 170C-18 162 -8 168 0 180C8 168 18 162 36 170C62 180 86 170 98 138"
        self.path(trim, "none", stroke=INK, stroke_width="13", stroke_linecap="round")
        self.path(trim, "none", stroke=self.lin(GOLD_SOFT), stroke_width="8", stroke_linecap="round")
        self.necklace()

    def locks(self, hair, style="curls"):
        """What falls over the shoulders: two curls, or braids."""
        hi, lo = mix(hair, "#ff9a8a", 0.45), mix(hair, "#140414", 0.5)
        if style == "braids":
            for side in (-1, 1):
                for knot in range(7):
                    x, y = side * (72 + knot * 3 - knot * knot * 0.4), 62 + knot * 21
                    with self.at(x, y, 1, side * (38 if knot % 2 else -38)):
                        fill = self.lin(f"{hi} 0,{hair} .5,{lo} 1", 1, 0.3)
                        self.ellipse(0, 0, 13, 18, fill, stroke=INK, stroke_width="3.5")
                self.rr(side * 72 - 11, 206, 22, 12, 5, self.lin(GOLD), stroke=INK, stroke_width="3")
            return
        if style != "curls":
            return
        lock = (
            "M-60 36C-82 58 -60 84 -82 106C-104 128 -72 146 -94 172C-104 186 -98 202 -84 212C-88 196 -68 184 "
            "-58 160C-46 132 -64 112 -48 80Z"
        )
        self.mirrored(
            lock, self.lin(f"{hi} 0,{hair} .4,{lo} 1", 1, 0.4), stroke=INK, stroke_width="4", stroke_linejoin="round"
        )
        for d in (
            "M-66 66C-64 92 -86 104 -84 126C-82 146 -78 154 -90 184",
            "M-57 86C-58 106 -72 116 -70 136C-68 154 -70 164 -82 184",
        ):
            self.mirrored(d, "none", stroke=hi, stroke_width="3.5", stroke_linecap="round", opacity=".7")

    def necklace(self):
        for i in range(-6, 7):
            t = i / 6
            u, v = 54 * t, 130 - 34 * t * t
            self.circle(round(u, 1), round(v + 1.5, 1), 7.4, INK, opacity=".55")
            self.circle(
                round(u, 1),
                round(v, 1),
                6.6,
                self.rad("#fff 0,#fff0f4 .45,#e9b9cf .85,#a8688e 1", 0.5, 0.5, 0.55, 0.36, 0.3),
            )
        self.path("M0 134V146", "none", stroke=INK, stroke_width="5")
        self.circle(0, 154, 15, self.lin(GOLD), stroke=INK, stroke_width="2.5")
        self.gem(0, 154, 10.5, "#2f8df0")

    def head(self, eyes, hair, face=FACES["floral"]):
        """eyes is their colour, or None for a figure that blinks: its eyes lie over its head."""
        skin, line = face.skin, mix(face.skin, "#6a1428", 0.5)
        dark = mix(skin, "#c8503c", 0.35)
        for side in (-1, 1):  # ears with their drops
            with self.group(transform=f"scale({side} 1)"):
                self.path(
                    "M-68 -4C-84 -14 -88 14 -68 24Z", self.lin(f"{skin} 0,{dark} 1"), stroke=INK, stroke_width="3.5"
                )
                self.circle(-76, 26, 5, self.lin(GOLD), stroke=INK, stroke_width="2")
                self.path(
                    "M-76 30C-88 48 -84 60 -76 60C-68 60 -64 48 -76 30Z",
                    self.rad("#bfe4ff 0,#2f8df0 .6,#123c8c 1"),
                    stroke=INK,
                    stroke_width="2",
                )
        w = face.jaw
        shape = (
            f"M0 -92C-52 -92 -74 -54 -72 -6C{-70 * w:g} 40 {-36 * w:g} 84 0 84"
            f"C{36 * w:g} 84 {70 * w:g} 40 72 -6C74 -54 52 -92 0 -92Z"
        )
        self.path(shape, self.lin(f'{mix(skin, "#ffffff", .3)} 0,{skin} .55,{dark} 1'), stroke=INK, stroke_width="4")
        self.mirrored(f"M-66 14C{-60 * w:g} 46 {-30 * w:g} 78 -4 80C-30 66 -52 44 -66 14Z", line, opacity=".25")
        for side in (-1, 1):
            self.glow(side * 42, 30, 24, mix(skin, "#ff2858", 0.75), 0.5, 17)
            self.eye(side, eyes, hair, face)
        self.path("M-6 22Q0 29 7 22", "none", stroke=line, stroke_width="3.4", stroke_linecap="round")
        self.path("M-1 4Q-4 14 -5 18", "none", stroke=dark, stroke_width="3", stroke_linecap="round", opacity=".7")
        self.mouth(face)
        self.marks(face, line)

    def marks(self, face, line):
        if face.marks == "spot":
            self.circle(34, 44, 2.4, LINE)
        elif face.marks == "jewel":
            self.gem(0, -40, 6, "#e8255f", 6)
        elif face.marks == "freckles":
            for x, y in (24, 20), (34, 15), (44, 21), (30, 28), (40, 30), (15, 15):
                for side in (-1, 1):
                    self.circle(side * x, y, 1.9, line, opacity=".6")
        if face.age:
            lines = "M-30 28Q-42 40 -36 56M-58 -2L-67 -8M-58 4L-68 4M-24 16Q-36 22 -46 17"
            self.mirrored(lines, "none", stroke=line, stroke_width="2.4", stroke_linecap="round", opacity=0.75 * face.age)

    def eye(self, side, colour, hair, face=FACES["floral"]):
        """Without a colour it is only the brow, and without hair only the eye."""
        place = f"translate({side * 32} -2) scale({side} 1) rotate({-face.slant:g})"
        with self.group(transform=place), self.group(transform=f"scale({face.wide ** 0.4:.3f} {face.wide:g})"):
            if colour:
                white = "M-21 5C-14 -15 8 -19 21 -3C15 13 -8 17 -21 5Z"
                self.path("M-23 0C-14 -24 12 -27 27 -8L21 -3C8 -19 -14 -15 -21 5Z", face.lids, opacity=".65")
                self.path(white, self.lin("#e7c8d6 0,#fff .4"), stroke=LINE, stroke_width="1.4")
                with self.clip(f'<path d="{white}"/>'):
                    self.circle(
                        0,
                        -2,
                        13.5,
                        self.rad(
                            f'{mix(colour, "#ffffff", .6)} 0,{colour} .55,{mix(colour, "#0a1a2c", .7)} 1', 0.5, 0.75, 0.7
                        ),
                        stroke="#1c1024",
                        stroke_width="2.4",
                    )
                    self.circle(0, -2, 6.2, "#180a1c")
                    self.path("M-21 5C-14 -15 8 -19 21 -3L21 -9H-21Z", "#3a0a2c", opacity=".25")
                self.circle(-4.5 * side - 1, -8, 4.2, "#fff")
                self.circle(5 * side, 4, 2, "#fff", opacity=".8")
                self.path("M-23 7C-15 -16 8 -20 20 -5L32 -13C22 -23 -2 -28 -23 7Z", "#1e0a1e")
                self.path("M22 -6L35 -7L23 1Z", "#1e0a1e")
            if hair:
                brow = "M-20 -33C-8 -43 14 -44 31 -28C16 -37 -4 -37 -19 -29Z"
                with self.at(-20, -31 - abs(face.brow) * 0.4, 1, -face.brow * 1.6), self.at(20, 31):
                    dark = mix(hair, "#1a0414", 0.2)
                    self.path(brow, dark, stroke=dark, stroke_width="2", stroke_linejoin="round")

    def mouth(self, face=FACES["floral"]):
        """Open with teeth, or one of lips alone."""
        if face.mouth in LIPS:
            upper, lower, parting = LIPS[face.mouth]
            deep = mix(face.lips, "#2a0010", 0.45)
            self.path(lower, self.lin(f"{mix(face.lips, '#ffffff', 0.25)} 0,{face.lips} 1"), stroke=deep, stroke_width="1.6")
            self.path(upper, mix(face.lips, "#2a0010", 0.12), stroke=deep, stroke_width="1.6", stroke_linejoin="round")
            self.path(parting, "none", stroke=deep, stroke_width="2.8", stroke_linecap="round")
            self.ellipse(3, 56, 6, 1.8, "#fff", opacity=".55")
            return
        with self.group(transform="translate(0 -8) scale(1.08 1.2)" if face.mouth == "laugh" else ""):
            self.smile(face.lips)

    def smile(self, lips):
        smile = "M-28 42C-18 41 -8 39 0 42C8 39 18 41 28 42C18 66 -18 66 -28 42Z"
        self.path(smile, "#7a0c34", stroke="#7a0c34", stroke_width="2.5", stroke_linejoin="round")
        with self.clip(f'<path d="{smile}"/>'):
            self.path("M-28 40H28V49Q0 57 -28 49Z", "#fff")
            self.path("M-28 38H28V43C14 46 6 47 0 47C-6 47 -14 46 -28 43Z", self.lin(f"{mix(lips, '#ff9ab0', 0.4)} 0,{lips} 1"))
            self.path("M-30 46Q0 63 30 46V70H-30Z", self.lin(f"{mix(lips, '#ff7a9a', 0.3)} 0,{mix(lips, '#8a0a30', 0.2)} 1"))
            self.path(
                "M-9 58.5Q0 60.5 9 58.5",
                "none",
                stroke="#ffc4d4",
                stroke_width="2.4",
                stroke_linecap="round",
                opacity=".9",
            )

    def front_hair(self, hair, style="curls"):
        """Parted on one side, with a curl beside each cheek; other styles are parted in the middle, or a cloud."""
        hi, lo = mix(hair, "#ff9a8a", 0.5), mix(hair, "#140414", 0.45)
        shade = self.lin(f"{hi} 0,{hair} .45,{lo} 1")
        if style == "cloud":
            for x, y, r in (-66, -52, 21), (66, -52, 21), (-42, -78, 24), (42, -78, 24), (0, -88, 26):
                self.circle(x, y, r, self.rad(f"{hi} 0,{hair} .5,{lo} 1", 0.5, 0.5, 0.6, 0.35, 0.3), stroke=INK, stroke_width="3")
            return
        if style != "curls":
            side = {"sleek": "M0 -106C-56 -112 -92 -72 -90 -10L-86 66Q-76 50 -74 0C-72 -50 -40 -62 0 -86Z"}.get(
                style, "M0 -106C-56 -112 -90 -72 -84 -14C-76 -44 -50 -58 0 -82Z"
            )
            self.mirrored(side, shade, stroke=INK, stroke_width="4", stroke_linejoin="round")
            for d in "M-6 -98C-40 -92 -70 -70 -78 -34", "M-10 -92C-40 -80 -58 -66 -70 -48":
                self.mirrored(d, "none", stroke=hi, stroke_width="3.5", stroke_linecap="round", opacity=".7")
            return
        curl = "M-66 -46C-90 -30 -88 10 -80 34C-76 48 -88 56 -92 48C-92 66 -68 66 -66 44C-64 22 -74 -6 -60 -30Z"
        self.mirrored(curl, shade, stroke=INK, stroke_width="3.5")
        self.path(
            "M26 -104C-30 -122 -84 -92 -82 -26C-70 -46 -44 -50 -18 -62C4 -72 20 -84 28 -96C36 -76 58 -58 82 "
            "-26C86 -86 62 -112 26 -104Z",
            shade,
            stroke=INK,
            stroke_width="4",
            stroke_linejoin="round",
        )
        for d in ("M16 -98C-10 -74 -46 -70 -70 -46", "M6 -102C-24 -86 -54 -82 -74 -58", "M36 -96C48 -78 64 -66 76 -48"):
            self.path(d, "none", stroke=hi, stroke_width="4", stroke_linecap="round", opacity=".75")
