# Writes a line "name code point" for each glyph of the icon font, after the break that ends the line before.
file(READ ${FROM} text)
string(REGEX MATCHALL "\n  \"[a-z0-9-]+\": F[0-9A-F]+" lines "${text}")
list(JOIN lines "" text)
string(REGEX REPLACE "\n  \"([a-z0-9-]+)\": (F[0-9A-F]+)" "\n\\1 \\2" text "${text}")
file(WRITE ${TO} "${text}\n")
