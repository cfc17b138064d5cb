#!/bin/bash
# Runs the tests of features: their own ones, and those that open all of their screens.
#   tools/feature.sh Cloth ...    features (folders of tests/Scenes and sample/content)
set -euo pipefail
[ $# -gt 0 ] || { sed -n '2,3s/^# //p' "$0"; exit 2; }
. "$(dirname "$0")/machine.sh"
set -- "${@%/}"    # without the "/" that the shell adds when it completes a folder's name
set -- "${@##*/}"  # without the area, with which ./run --screen lists a feature: Squads/Cloth
for feature; do
  [ -n "$(find tests sample/content -path "*/$feature/*.cpp")" ] || {
    echo "Found no tests of \"$feature\": tests/Scenes and sample/content have no folder of that name with code." >&2
    echo "Some features use a neighbour's folder there: ./run --screen lists the folder of each screen." >&2
    exit 2
  }
done
build test tests
filter=
for feature; do
  own=$(find tests -path "*/$feature/*.cpp" -exec sed -nE 's/^TEST(_F|_P)?\((\w+), (\w+)\).*/\2.\3*:*\/\2.\3*/p' {} +)
  [ -n "$own" ] || say "$feature has no tests of its own; only those that open its screens run"
  filter+="*/${feature}_*:${own//$'\n'/:}:"
done
build/test/tests --gtest_brief=1 --gtest_filter="$filter"
