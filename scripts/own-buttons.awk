# Finds `onClicked` on the application's own buttons and whatever is built from them: `tapped` is what is recorded there, and
# what an impatient double click gives once. The first reading of the files learns which types these are.
FNR == 1 {
    depth = 0
    name = FILENAME
    gsub(/.*\/|\.qml$/, "", name)
}
pass == 1 {
    if (/^    signal tapped\(/)
        own[name] = 1
    else if (match($0, /^[A-Z][A-Za-z.]* \{/) && !(name in base))
        base[name] = substr($0, 1, RLENGTH - 2)
    next
}
{
    line = $0
    gsub(/"([^"\\]|\\.)*"/, "", line)
    sub(/\/\/.*/, "", line)
    while (match(line, /([A-Z][A-Za-z.]* *)?\{|\}|onClicked:/)) {
        token = substr(line, RSTART, RLENGTH)
        line = substr(line, RSTART + RLENGTH)
        if (token == "}") {
            --depth
        } else if (token != "onClicked:") {
            sub(/ *\{/, "", token)
            type[++depth] = token
        } else {
            for (kind = type[depth]; kind != "" && !(kind in own); kind = base[kind]) {}
            if (kind != "") {
                print "Error: " FILENAME ":" FNR ": act on `tapped` of " type[depth] ", not on `clicked`"
                found = 1
            }
        }
    }
}
END { exit found }
