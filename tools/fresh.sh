#!/usr/bin/env bash
# Plays the tour and runs every test, as committed, in a fresh root of a release of Debian: before a release, since it
# takes about 30 minutes.
#   tools/fresh.sh trixie                 CI=true makes warnings errors there, too
#   tools/fresh.sh trixie ./test NAME     only this command
set -euo pipefail
[[ ${1:-} =~ ^[a-z]+$ ]] || { sed -n '2,5s/^# //p' "$0"; exit 2; }
. "$(dirname "$0")/machine.sh"
packages=(debootstrap)
install_missing
release=$1 root=$PWD/build/fresh/$1
shift

# Packages are downloaded from the same address as those of this machine.
mirror=$(apt-get indextargets --format '$(SITE)' 'Label: Debian' | sort -u | head -1)
[ -n "$mirror" ] || { echo "apt knows of no packages of Debian: apt-get update tells it." >&2; exit 1; }
eval "$(apt-config shell http_proxy Acquire::http::Proxy https_proxy Acquire::https::Proxy)"
admin=(env -i PATH=/usr/sbin:/usr/bin:/sbin:/bin HOME=/root CI="${CI:-}" http_proxy="${http_proxy:-}"
  https_proxy="${https_proxy:-}")
[ "$(id -u)" = 0 ] || admin=(sudo "${admin[@]}")

say "Making a root of $release"
mkdir -p build/fresh
"${admin[@]}" rm -rf --one-file-system "$root"
# With "unshare" everything that a command mounts is unmounted when it ends, even after an error.
"${admin[@]}" unshare --mount debootstrap --variant=minbase --include=ca-certificates "$release" "$root" "$mirror" \
  >"$root.log" || { tail "$root.log" && exit 1; }
apt-config dump Acquire | "${admin[@]}" tee "$root/etc/apt/apt.conf.d/machine" >/dev/null
cat "$(npm config get globalconfig)" "$(npm config get userconfig)" 2>/dev/null |
  "${admin[@]}" tee "$root/root/.npmrc" >/dev/null || true
"${admin[@]}" cp -r /usr/local/share/ca-certificates "$root/usr/local/share/"
"${admin[@]}" chroot "$root" update-ca-certificates >>"$root.log" 2>&1
"${admin[@]}" mkdir "$root/root/game"
git archive HEAD | "${admin[@]}" tar x -C "$root/root/game"
"${admin[@]}" unshare --mount --mount-proc --root="$root" --wd=/root/game "${@:-.ci/run}"
