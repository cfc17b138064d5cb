# Used by ./run, ./test and scripts in tools/: installs missing packages and builds the program.

cd "$(dirname "${BASH_SOURCE[0]}")/.."

packages=(
  build-essential clang libclang-rt-dev cmake ninja-build ccache mold pkg-config
  libsdl2-dev libsdl2-image-dev libsdl2-mixer-dev libpng-dev libfreetype-dev libfontconfig-dev librsvg2-dev librsvg2-bin
  libcurl4-openssl-dev libjsoncpp-dev libtinyxml2-dev libminizip-dev libluajit-5.1-dev libtolua++5.1-dev libsecret-1-dev
  libgtest-dev libgmock-dev libbenchmark-dev libcpp-httplib-dev libssl-dev
  libgles-dev libegl-dev libgl1-mesa-dri libegl1 libgles2 fontconfig zip unzip
  fonts-noto-cjk fonts-noto-color-emoji fonts-freefont-ttf
)

say() { printf '\n== %s\n' "$*"; }

install_missing() {
  local missing=() name present
  present=" $(dpkg-query -W -f='${Package}:${db:Status-Status} ' "${packages[@]}" 2>/dev/null || true)"
  for name in "${packages[@]}"; do
    [[ $present = *" $name:installed "* ]] || missing+=("$name")
  done
  # These two may have been installed from elsewhere, and Debian's packages would conflict with them.
  command -v javac >/dev/null || missing+=(default-jdk-headless)
  command -v npm >/dev/null || missing+=(npm)
  [ ${#missing[@]} -gt 0 ] || return 0

  say "Installing ${#missing[@]} Debian packages: ${missing[*]}"
  as_root "apt-get update -q && DEBIAN_FRONTEND=noninteractive apt-get install -qy --no-install-recommends ${missing[*]}"
}

as_root() {
  if [ "$(id -u)" = 0 ]; then
    sh -c "$1"
  elif command -v sudo >/dev/null; then
    echo "This needs root: sudo may ask for your password."
    sudo sh -c "$1"
  else
    echo "This needs root: its password, please."
    su -c "$1"
  fi || {
    echo "The packages could not be installed. Once they are there, no root is needed any more." >&2
    exit 1
  }
}

# build PRESET TARGET...: prints a line for each tenth that is done, and all errors.
build() {
  local preset=$1
  shift
  say "Building in build/$preset (the first time takes some minutes)"
  # Ninja notices later changes itself, except for three: the project's folder was moved, the presets changed, and CI
  # now turns warnings into errors. The last keeps other settings of the build, such as -DSQLITE=FOLDER.
  local cache=build/$preset/CMakeCache.txt log fresh=()
  [ "$(sed -n 's/^CMAKE_HOME_DIRECTORY:INTERNAL=//p' "$cache" 2>/dev/null)" -ef . ] &&
    [ "build/$preset/build.ninja" -nt CMakePresets.json ] || fresh=(--fresh)
  if [ ${#fresh[@]} -gt 0 ] || { [ -n "${CI:-}" ] && ! grep -q "^CMAKE_COMPILE_WARNING_AS_ERROR:.*=$CI\$" "$cache"; }; then
    log=$(cmake "${fresh[@]}" --preset "$preset" 2>&1) || {
      echo "$log"
      exit 1
    }
  fi
  NINJA_STATUS='[%f/%t] ' ninja -C "build/$preset" "$@" 2>&1 | awk '
    match($0, /^\[[0-9]+\/[0-9]+\] /) {
      split(substr($0, 2, RLENGTH - 3), part, "/")
      tenth = int(part[1] * 10 / part[2])
      if (tenth > last && part[2] > 20) { print "   " tenth * 10 "% of " part[2] " steps"; fflush() }
      last = tenth
      next
    }
    !/^(ninja: (no work|Entering)|-- )/ { print; fflush() }'
}
