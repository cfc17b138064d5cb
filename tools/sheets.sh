#!/bin/bash
# Draws registered sample screens at both window sizes onto contact sheets, with the tests' program as it was last built.
#   tools/sheets.sh Cloth "kit detail" ...    features (folders of sample/content), or how names of screens begin
set -eu
[ $# -gt 0 ] || { sed -n '2,3s/^# //p' "$0"; exit 2; }
cd "$(dirname "$0")/.."
IFS=,
SHEETS="$*" build/test/tests --gtest_brief=1 --gtest_also_run_disabled_tests \
  --gtest_filter='ContactSheets.*' | grep -v '^\[\(=*\|  PASSED  \)\]\|^Running main'
exit "${PIPESTATUS[0]}"
