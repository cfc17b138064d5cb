# Used by ./test, tools/arm.sh and tools/compare.sh: runs tests in several processes, as many as there are processors and
# free memory for, or $PROCESSES. CTest would start the program again for each of the many thousand tests.

# ./test runs these loops over all screens in a build without sanitizers, which takes less than half the time. They look
# for what a player sees; the other loops tap the same screens, and find the memory faults there. Every test that is not
# listed here runs with sanitizers.
plain_loops=(
  ShowTheSameMoneyAndItemsAsTheServerInFewDrawCalls
  CloseTheirPopOnTheBackKey
  SellNothingBeforeTheirDataIsLoaded
  StayUsableIfALayoutIsMissingOrEmpty
  HaveRoomForTheLongestNames
  LeaveNothingOfTheClubForTheNextLogin
  HandleTheBackKey
  RepeatNoOrderWhoseEffectThePlayerCouldNotSee
  OrderOnlyWhatTheyShowWhenTheirDataLoadsLate
  SendNoOrdersAndKeepTheirScrollPositionWhenReloaded
  KeepThePlayersChoicesWhenReloaded
  ShowCorrectCountdownsAndKeepTypedTextAfterANight
  RequestTheirDataAgainAfterAFailure
  ShowTheClubsRealStateAfterAnOrdersResponseWasLost
  SpendNothingWhileNobodyTouchesThem
  RepeatNoOrderAutomaticallyAfterItsResponseWasLost
  BlockInputUntilTheirDataIsLoaded
)
plain_program=  # a program without sanitizers that contains these loops; empty: one program runs all tests

most_at_once=500   # tests in a process, whose memory grows with each of them
most_seconds=3600  # until a process with these tests is ended

# list_tests NAME PROGRAM...: prints the tests whose names contain NAME. Disabled ones are left out, unless the program
# has the option to run them.
list_tests() {
  "${@:2}" --gtest_filter="*$1*" --gtest_list_tests |
    awk -v program="${*:2}" '
      /^[^ ]/ && /\.( |$)/ { suite = $1 }
      /^  / && (!/DISABLED_/ || program ~ /--gtest_also_run_disabled_tests/) { print suite $1 }'
}

# Writes the tests whose names contain $1 to $work/all, and those that $plain_program runs to $work/plain.
choose_tests() {
  local loop
  list_tests "$1" "${program[@]}" >"$work/all"
  : >"$work/plain"
  [ -n "$plain_program" ] || return 0
  list_tests "$1" "$plain_program" >"$work/contained"
  for loop in "${plain_loops[@]}"; do
    grep "^All/Screens\.$loop/" "$work/contained" >>"$work/plain" || [ -n "$1" ] || {
      echo "tools/tests.sh lists $loop, but $plain_program contains no such loop."
      return 1
    }
  done
}

# Cuts $work/all into lists, one for each process that will be started. The loops over all screens come last, since none
# of their tests takes long, and each list has some tests of every loop. The lists get shorter and shorter, so that all
# processors are busy until the end.
cut_into_lists() {
  awk 'FILENAME == ARGV[1] { plain[$1]; next }
    { print ($1 in plain) ? "3.plain" : /^All\/Screens\./ ? "2.loops" : "1.others", FNR % 101, $1 }' \
    "$work/plain" "$work/all" | sort -s -k1,1 -k2,2n |
    awk -v processes="$processes" -v most="$most_at_once" -v left="$(wc -l <"$work/all")" -v folder="$work" '
      $1 != kind || room == 0 {
        if (list) close(list)
        kind = $1
        room = int(left / processes / 2) + 1
        if (room > most) room = most
        list = sprintf("%s/list.%06d.%s", folder, NR, kind)
      }
      { print $3 >list; --room; --left }'
}

# Runs one list after the other, as long as there is one that no other process has taken.
run_lists() {
  local share=$work/$1 list
  : >"$share.passed" && : >"$share.failed" && : >"$share.skipped"
  for list in "$work"/list.*; do
    mv "$list" "$share.left" 2>/dev/null || continue
    case $list in
      *.plain) run_list "$1" "$plain_program" ;;
      *) run_list "$1" "${program[@]}" ;;
    esac || break
  done
}

# run_list PROCESS PROGRAM...: runs the list of this process. If a test crashes the program, a new one runs the rest.
# Returns false if the program can't start.
run_list() {
  local share=$work/$1 code current
  while [ -s "$share.left" ]; do
    echo "--gtest_filter=$(paste -sd: "$share.left")" >"$share.flags"
    code=0
    timeout -k 10 "$most_seconds" "${@:2}" --gtest_flagfile="$share.flags" >"$share.log" 2>&1 &
    trap "kill -KILL -- -$! 2>/dev/null" EXIT  # Ctrl+C ends this shell only: "timeout" has its own process group
    wait $! || code=$?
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
      # All tests passed, but the program ended with an error, for example because of a memory leak.
      [ "$code" = 0 ] || grep -q '^\[  FAILED  \]' "$share.log" || echo "(the end of process $1)" >>"$share.failed"
      : >"$share.log"
      return 0
    fi
    current=$(sed -nE 's/^\[ RUN      \] ([^ ]+)$/\1/p' "$share.log" | tail -1)
    echo "${current:-(the start of process $1)}" | tee -a "$share.done" >>"$share.failed"
    [ -n "$current" ] || return 1
    grep -vxFf "$share.done" "$share.left" >"$share.next" || true
    mv "$share.next" "$share.left"
  done
}

# In memory if there is room. The game waits until its settings are on the disk, several times in each test.
make_work_folder() {
  local room
  room=$(df --output=avail /dev/shm 2>/dev/null | tail -1) || true
  if [ -w /dev/shm ] && [ "${room:-0}" -gt 1000000 ]; then
    mktemp -d -p /dev/shm
  else
    mktemp -d
  fi
}

fitting_processes() {
  awk -v processors="$(nproc)" '/^MemAvailable:/ {
    fit = int($2 / 2000000)
    print fit < 1 ? 1 : fit < processors ? fit : processors
  }' /proc/meminfo
}

# Prints the number of tests that have ended. For a moment a test can be both in its process's log and in a result file,
# so equal names count once.
count_done() {
  sed -nE 's/^\[ +(OK|FAILED|SKIPPED) +\] ([^ ,]+).*\(.* ms\)$/\2/p' "$work"/*.log |
    sort -u - "$work"/*.{passed,failed,skipped} | grep -c '\.'
}

# run_tests NAME PROGRAM...: runs the tests whose names contain NAME. Fails if one of them fails.
run_tests() {
  work=$(make_work_folder)
  trap 'kill $(jobs -rp) 2>/dev/null || true; wait; rm -rf "$work"' EXIT
  export TMPDIR=$work/temporary
  mkdir "$TMPDIR"
  local name=$1 count seconds=0 passed failed skipped
  shift
  program=("$@")
  choose_tests "$name" || return 1
  count=$(wc -l <"$work/all")
  [ "$count" -gt 0 ] || { echo "No test has a name that contains \"$name\"." && return 1; }
  processes=${PROCESSES:-$(fitting_processes)}
  say "Running $count tests in $processes processes"
  cut_into_lists
  for ((i = 0; i < processes; ++i)); do run_lists "$i" & done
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
