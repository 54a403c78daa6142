"""The queen of the house, who greets the player: drawn whole, for large pictures."""

from kit.palette import GOLD, GOLD_SOFT, INK, mix

HAIR = "#6a1c3c"
SKIN = "#ffd9bf"
LINE = "#5c1a30"  # drawing lines on skin: softer than ink


class Queens:
    """People, placed by the middle of their face."""

    def queen(self, x, y, size, gown="#c21a56", eyes="#2fae7a", hair=HAIR, turn=-4, hat=None):
        """size = from the crown's tip to the cut of the bust. hat(art) draws what she wears instead of the crown."""
        with self.at(x, y, size / 470):
            self.back_hair(hair)
            self.collar(gown)
            self.bust(gown)
            self.locks(hair)
            with self.at(0, 60, 1, turn):
                with self.at(0, -60):
                    self.head(eyes, hair)
                    self.front_hair(hair)
                    hat(self) if hat else self.crown(0, -112, 178, gown)

    def mirrored(self, d, fill, **attr):
        """The same shape on both sides."""
        self.path(d, fill, **attr)
        self.path(d, fill, transform="scale(-1 1)", **attr)

    def back_hair(self, hair):
        hi, lo = mix(hair, "#ff9a8a", 0.42), mix(hair, "#140414", 0.55)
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

    def bust(self, gown):
        hi, lo = mix(gown, "#ff9db8", 0.5), mix(gown, "#1a021c", 0.62)
        # shoulders and neck
        self.path(
            "M-27 44V84C-28 100 -60 106 -100 114C-128 120 -136 140 -138 236H138C136 140 128 120 100 114C60 "
            "106 28 100 27 84V44Z",
            self.lin(f'{mix(SKIN, "#c9564a", .35)} 0,{SKIN} .3,{mix(SKIN, "#e58a78", .3)} 1'),
            stroke=INK,
            stroke_width="4",
        )
        self.path("M-26 58Q0 92 26 58V78Q0 104 -26 80Z", "#b8434a", opacity=".4")
        self.mirrored(
            "M-12 122Q-48 118 -78 128",
            "none",
            stroke="#c8665c",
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
        self.necklace(gown)

    def locks(self, hair):
        """Two curls that fall over the shoulders."""
        hi, lo = mix(hair, "#ff9a8a", 0.45), mix(hair, "#140414", 0.5)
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

    def necklace(self, stone):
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

    def head(self, eyes, hair):
        for side in (-1, 1):  # ears with their drops
            with self.group(transform=f"scale({side} 1)"):
                self.path(
                    "M-68 -4C-84 -14 -88 14 -68 24Z", self.lin(f"{SKIN} 0,#eda18c 1"), stroke=INK, stroke_width="3.5"
                )
                self.circle(-76, 26, 5, self.lin(GOLD), stroke=INK, stroke_width="2")
                self.path(
                    "M-76 30C-88 48 -84 60 -76 60C-68 60 -64 48 -76 30Z",
                    self.rad("#bfe4ff 0,#2f8df0 .6,#123c8c 1"),
                    stroke=INK,
                    stroke_width="2",
                )
        face = "M0 -92C-52 -92 -74 -54 -72 -6C-70 40 -34 84 0 84C34 84 70 40 72 -6C74 -54 52 -92 0 -92Z"
        self.path(face, self.lin(f'{mix(SKIN, "#ffffff", .3)} 0,{SKIN} .55,#f6b49a 1'), stroke=INK, stroke_width="4")
        self.mirrored("M-66 14C-60 46 -30 78 -4 80C-30 66 -52 44 -66 14Z", "#d9695e", opacity=".28")
        for side in (-1, 1):
            self.glow(side * 42, 30, 24, "#ff5a78", 0.55, 17)
            self.eye(side, eyes, hair)
        self.path("M-6 22Q0 29 7 22", "none", stroke="#c4574f", stroke_width="3.4", stroke_linecap="round")
        self.path("M-1 4Q-4 14 -5 18", "none", stroke="#e59a86", stroke_width="3", stroke_linecap="round", opacity=".7")
        self.mouth()
        self.circle(34, 44, 2.4, LINE)  # a beauty spot

    def eye(self, side, colour, hair):
        with self.group(transform=f"translate({side * 32} -2) scale({side} 1)"):
            white = "M-21 5C-14 -15 8 -19 21 -3C15 13 -8 17 -21 5Z"
            self.path("M-23 0C-14 -24 12 -27 27 -8L21 -3C8 -19 -14 -15 -21 5Z", "#a83a78", opacity=".6")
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
            brow = "M-20 -33C-8 -43 14 -44 31 -28C16 -37 -4 -37 -19 -29Z"
            self.path(
                brow,
                mix(hair, "#1a0414", 0.2),
                stroke=mix(hair, "#1a0414", 0.2),
                stroke_width="2",
                stroke_linejoin="round",
            )

    def mouth(self):
        smile = "M-28 42C-18 41 -8 39 0 42C8 39 18 41 28 42C18 66 -18 66 -28 42Z"
        self.path(smile, "#7a0c34", stroke="#7a0c34", stroke_width="2.5", stroke_linejoin="round")
        with self.clip(f'<path d="{smile}"/>'):
            self.path("M-28 40H28V49Q0 57 -28 49Z", "#fff")
            self.path("M-28 38H28V43C14 46 6 47 0 47C-6 47 -14 46 -28 43Z", self.lin("#ff5a7e 0,#d41c50 1"))
            self.path("M-30 46Q0 63 30 46V70H-30Z", self.lin("#f0386a 0,#c2144a 1"))
            self.path(
                "M-9 58.5Q0 60.5 9 58.5",
                "none",
                stroke="#ffc4d4",
                stroke_width="2.4",
                stroke_linecap="round",
                opacity=".9",
            )

    def front_hair(self, hair):
        """Parted on one side; a curl falls beside each cheek."""
        hi, lo = mix(hair, "#ff9a8a", 0.5), mix(hair, "#140414", 0.45)
        shade = self.lin(f"{hi} 0,{hair} .45,{lo} 1")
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
