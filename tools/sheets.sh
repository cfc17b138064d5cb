#!/bin/bash
# Draws registered sample screens at both window sizes onto contact sheets.
#   tools/sheets.sh Cloth "kit detail" ...    features (folders of sample/content), or how names of screens begin
set -euo pipefail
[ $# -gt 0 ] || { sed -n '2,3s/^# //p' "$0"; exit 2; }
. "$(dirname "$0")/machine.sh"
build test tests
IFS=,
SHEETS="$*" build/test/tests --gtest_brief=1 --gtest_also_run_disabled_tests \
  --gtest_filter='ContactSheets.*Write' | grep -v '^\[\(=*\|  PASSED  \)\]\|^Running main' || exit "${PIPESTATUS[0]}"
