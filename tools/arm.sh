#!/usr/bin/env bash
# Checks what the phone has and the desktop lacks, before a release. First it compiles the phone's library with LLVM's
# C++ library, which Android has. Then it builds the game for a phone's kind of processor (ARM, 64 bits) and runs every
# test in an emulator: that takes about half an hour to build and ten hours to run, of the processor's time. On eight
# idle cores, the tests take about an hour and a half.
#   tools/arm.sh [NAME]              only the tests whose names contain NAME
#   tools/arm.sh --build TARGET...   only builds, by ninja's names
set -euo pipefail
. "$(dirname "$0")/machine.sh"
. tools/tests.sh
install_missing
root=$PWD/build/arm-root state=$PWD/build/arm-apt

# Downloads the packages for that processor. They are not installed on this machine: apt keeps a separate state for
# them.
fetch_root() {
  [ ! -f "$root/.whole" ] || return 0
  local wanted=(g++) name link target
  for name in "${packages[@]}"; do
    case $name in lib* | fonts-* | fontconfig) wanted+=("$name") ;; esac
  done
  say "Fetching the packages for ARM"
  rm -rf "$root" && mkdir -p "$root" "$state"/{lists,cache}/partial "$state/cache/archives/partial"
  : >"$state/status"
  local apt=(apt-get -q -o Dir::State="$state" -o Dir::State::status="$state/status" -o Dir::Cache="$state/cache"
    -o APT::Architecture=arm64 -o APT::Architectures=arm64 -o APT::Sandbox::User= -o Debug::NoLocking=1)
  "${apt[@]}" update
  "${apt[@]}" install -y --download-only --no-install-recommends "${wanted[@]}" >"$state/log" || { tail "$state/log" && exit 1; }
  for name in "$state"/cache/archives/*.deb; do dpkg-deb --extract "$name" "$root"; done
  (cd "$state" && apt-get -q download qemu-user-static && dpkg-deb --extract qemu-user-static_*.deb .)
  find "$root" -type l -lname '/*' | while read -r link; do
    target=$(readlink "$link")
    ln -sfn "$(realpath -ms --relative-to="$(dirname "$link")" "$root$target")" "$link"
  done
  rm -rf "$state/cache" "$state"/*.deb
  touch "$root/.whole"
}

# Only compiles: the libraries of this machine were built with the other C++ library, so that nothing can be linked.
compile_for_phone() {
  local packages=(clang-19 libc++-19-dev)
  install_missing
  build phone-libc++ engine game runtime jni
}

compile_for_phone
fetch_root
if [ "${1:-}" = --build ]; then
  build arm "${@:2}"
else
  build arm tests
  export EMULATED=1           # read by tests that start programs
  export QEMU_CPU=cortex-a57  # is emulated faster than the default
  most_seconds=20000          # emulated tests take seven times as long
  run_tests "${1:-}" "$state/usr/bin/qemu-aarch64-static" -L "$root" build/arm/tests
fi
