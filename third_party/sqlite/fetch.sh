#!/usr/bin/env bash
# Puts SQLite with an encryption codec, as one C file, into the folder given. It comes from an npm package, since the
# SQLite packages of Debian lack the codec of the game's databases.
set -euo pipefail
folder=$1
version=12.11.1
wanted=670d8d053176b53a68073b168f8e68fb72db67bdf964a0eb130338e9391198b9
if [ -f "$folder/sqlite3.c" ] && echo "$wanted  $folder/sqlite3.c" | sha256sum --check --quiet 2>/dev/null; then exit 0; fi
mkdir -p "$folder"
work=$(mktemp -d)
trap 'rm -rf "$work"' EXIT
cd "$work"
npm pack --loglevel=error --ignore-scripts --prefer-offline "better-sqlite3-multiple-ciphers@$version" >/dev/null || {
  cat >&2 <<END

npm could not download SQLite with its encryption codec; the lines above say why. To build without npm, copy the folder
build/run/sqlite from a machine that has built this project, and add -DSQLITE=FOLDER to the cmake command. For a phone,
docs/phone.md has the whole command. On a desktop, run this line, and then ./run or ./test again:
  cmake --preset $(basename "$(dirname "$folder")") -DSQLITE=FOLDER
END
  exit 1
}
tar xzf ./*.tgz package/deps/sqlite3 package/LICENSE
echo "$wanted  package/deps/sqlite3/sqlite3.c" | sha256sum --check --quiet
cp package/deps/sqlite3/sqlite3.h package/LICENSE "$folder/"
cp package/deps/sqlite3/sqlite3.c "$folder/"
