#!/bin/bash
# Names the screens that look different after a change, and puts their pictures side by side.
#   tools/compare.sh before    run this before the change
#   tools/compare.sh after     and this after it
set -euo pipefail
[[ ${1:-} =~ ^(before|after)$ ]] || { sed -n '2,4s/^# //p' "$0"; exit 2; }
. "$(dirname "$0")/machine.sh"
. tools/tests.sh
folder=$PWD/build/test/compared
[ "$1" = before ] || [ -d "$folder/before" ] || {
  echo "Run tools/compare.sh before first, without the change." >&2
  exit 2
}
build test tests
rm -rf "$folder/unfinished" "${folder:?}/$1"
export FOLDER=$folder/unfinished
code=0
run_tests DISABLED_WriteTheirTextsAndPictures build/test/tests --gtest_also_run_disabled_tests || code=$?
mv "$FOLDER" "$folder/$1"
[ "$1" = after ] || exit "$code"
say "Screens that look different"
build/test/tests --gtest_brief=1 --gtest_also_run_disabled_tests --gtest_filter='ContactSheets.*Compare' |
  grep -v '^\[\(=*\|  PASSED  \)\]\|^Running main' || exit "${PIPESTATUS[0]}"
exit "$code"
