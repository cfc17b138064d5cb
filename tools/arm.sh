#!/usr/bin/env bash
# Builds the game for a phone's kind of processor (ARM, 64 bits) and runs every test in an emulator: before a release,
# since it takes about 30 minutes to build and 75 to run, of the processor's time.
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

fetch_root
if [ "${1:-}" = --build ]; then
  build arm "${@:2}"
else
  build arm tests
  export EMULATED=1  # read by tests that start programs
  run_tests "${1:-}" "$state/usr/bin/qemu-aarch64-static" -L "$root" build/arm/tests
fi
