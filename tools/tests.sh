# Read by ./test and tools/arm.sh: runs tests in as many processes as there are processors and free memory for, or in
# $PROCESSES.

at_once=2000  # tests in a process, which grows to some 2 GB by then

# Each share is every n-th test. When a test ends its process, the rest runs in a new one.
run_share() {
  local share=$work/$1 code
  awk -v n="$processes" -v i="$1" 'NR % n == i' "$work/all" >"$share.left"
  : >"$share.passed" && : >"$share.failed" && : >"$share.skipped"
  while [ -s "$share.left" ]; do
    echo "--gtest_filter=$(head -n "$at_once" "$share.left" | paste -sd:)" >"$share.flags"
    code=0
    timeout -k 10 3600 "${program[@]}" --gtest_flagfile="$share.flags" >"$share.log" 2>&1 || code=$?
    sed -nE 's/^\[       OK \] ([^ ,]+).*\(.* ms\)$/\1/p' "$share.log" | tee "$share.done" >>"$share.passed"
    sed -nE 's/^\[  FAILED  \] ([^ ,]+).*\(.* ms\)$/\1/p' "$share.log" | tee -a "$share.done" >>"$share.failed"
    sed -nE 's/^\[  SKIPPED \] ([^ ,]+).*\(.* ms\)$/\1/p' "$share.log" | tee -a "$share.done" >>"$share.skipped"
    [ "$code" = 0 ] || awk '
      /^\[ RUN      \]/ { text = "" }
      length(text) < 20000 { text = text $0 "\n" }
      /^\[       OK \]/ { text = "" }
      /^\[  FAILED  \].*\(.* ms\)$/ { printf "%s\n", text; text = "" }
      /^\[----------\] Global test environment tear-down/ { text = "" }
      END { printf "%s", text }' "$share.log" >>"$work/failures"
    if grep -q '^\[==========\].* ran\.' "$share.log"; then
      # All ran and none failed, but the program did not end well: memory was left.
      [ "$code" = 0 ] || [ -s "$share.failed" ] || echo "(the end of process $1)" >>"$share.failed"
      sed -i "1,${at_once}d" "$share.left"
      : >"$share.log"
      continue
    fi
    current=$(sed -nE 's/^\[ RUN      \] ([^ ]+)$/\1/p' "$share.log" | tail -1)
    echo "${current:-(the start of process $1)}" | tee -a "$share.done" >>"$share.failed"
    [ -n "$current" ] || break
    grep -vxFf "$share.done" "$share.left" >"$share.next" || true
    mv "$share.next" "$share.left"
  done
}

fitting_processes() {
  awk -v processors="$(nproc)" '/^MemAvailable:/ {
    fit = int($2 / 2000000)
    print fit < 1 ? 1 : fit < processors ? fit : processors
  }' /proc/meminfo
}

# A share that has just ended stands in its log and in the lists for a moment.
count_done() {
  sed -nE 's/^\[ +(OK|FAILED|SKIPPED) +\] ([^ ,]+).*\(.* ms\)$/\2/p' "$work"/*.log |
    sort -u - "$work"/*.{passed,failed,skipped} | grep -c '\.'
}

# run_tests NAME PROGRAM...: those whose names contain NAME. False when one fails.
run_tests() {
  work=$(mktemp -d)
  trap 'rm -rf "$work"' EXIT
  local name=$1 count seconds=0 passed failed skipped
  shift
  program=("$@")
  "${program[@]}" --gtest_filter="*$name*" --gtest_list_tests |
    awk '/^[^ ]/ && /\.( |$)/ { suite = $1 } /^  / && !/DISABLED_/ { print suite $1 }' >"$work/all"
  count=$(wc -l <"$work/all")
  [ "$count" -gt 0 ] || { echo "No test has a name that contains \"$name\"." && return 1; }
  processes=${PROCESSES:-$(fitting_processes)}
  say "Running $count tests in $processes processes"
  for ((i = 0; i < processes; ++i)); do run_share "$i" & done
  while [ -n "$(jobs -rp)" ]; do
    sleep 1
    ((++seconds % 20)) || echo "   $(count_done) done"
  done

  [ ! -s "$work/failures" ] || cat "$work/failures"
  passed=$(cat "$work"/*.passed | wc -l)
  failed=$(cat "$work"/*.failed | wc -l)
  skipped=$(cat "$work"/*.skipped | wc -l)
  [ "$failed" = 0 ] || { say "Failed" && sort "$work"/*.failed; }
  echo
  echo "$passed passed, $failed failed, $skipped skipped"
  [ "$failed" = 0 ]
}
