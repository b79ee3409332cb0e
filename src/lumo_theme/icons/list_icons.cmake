# Writes a line "name code point" for each glyph of the icon font, sorted by name as its package lists them.
file(READ ${FROM} text)
string(REGEX MATCHALL "\n  \"[a-z0-9-]+\": F[0-9A-F]+" lines "${text}")
list(JOIN lines "" text)
string(REGEX REPLACE "\n  \"([a-z0-9-]+)\": (F[0-9A-F]+)" "\\1 \\2\n" text "${text}")
file(WRITE ${TO} "${text}")
