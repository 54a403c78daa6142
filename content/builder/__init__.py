"""Packs the pictures, fonts, texts and sounds of this folder into the files that the program reads."""
