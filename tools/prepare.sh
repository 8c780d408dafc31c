# Checks and installs prerequisites, and builds the game. Sourced by ./play and ./test.

log() { printf '%s\n' "$*" >&2; }

need_dotnet() {
  if ! command -v dotnet >/dev/null || ! grep -q '^10\.' <<<"$(dotnet --list-sdks)"; then
    log "Lantern Street needs the .NET 10 SDK. Install it from https://dotnet.microsoft.com/download and try again."
    exit 1
  fi
}

# need TEST PACKAGE...: installs Debian packages unless the command TEST succeeds.
need() {
  local test=$1 root=()
  shift
  if eval "$test" >/dev/null 2>&1; then return; fi
  if command -v apt-get >/dev/null; then
    [ "$(id -u)" = 0 ] || root=(sudo)
    log "Installing $* …"
    if { "${root[@]}" apt-get update && "${root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y "$@"; } >/dev/null 2>&1; then return; fi
  fi
  log "Something is missing on this machine: please install $* (the names are Debian's)."
  exit 1
}

# has_library FILE: looks where Fedora (lib64), Arch (lib) and Debian (a folder in lib) keep libraries. FILE can be a pattern.
has_library() { compgen -G "/usr/lib*/$1" || compgen -G "/usr/lib/*/$1"; }

# Libraries and fonts that a desktop has, but a server or a container may lack. .NET needs ICU.
need_desktop() {
  [ "$(uname -s)" = Linux ] || return 0
  need "has_library 'libicuuc.so*'" '^libicu[0-9]+$'
  need "has_library libfontconfig.so.1" libfontconfig1
  need "has_library libXcursor.so.1" libx11-6 libxext6 libxcursor1 libxi6 libxrandr2 libxss1 libxkbcommon0
  need 'compgen -G "/usr/share/fonts/*/noto*/Noto*CJK*" || [ -n "$(fc-list :lang=zh)" ]' fonts-noto-cjk
}

# quietly FILE COMMAND...: runs a command, and shows its output only if it fails.
quietly() {
  local file=$1
  shift
  mkdir -p "$(dirname "$file")"
  "$@" >"$file" 2>&1 && return
  grep -E 'error|warning' "$file" | sort -u | head -n 20 >&2 || tail -n 20 "$file" >&2
  return 1
}

# is_current BUILT SOURCE...: whether a built file is newer than these files and folders.
is_current() {
  local built=$1
  shift
  [ -e "$built" ] && [ -z "$(find "$@" Directory.*.props -newer "$built" -print -quit)" ]
}

# Publishes the game with ahead-of-time compilation, for a fast start; skipped when nothing has changed.
build_game() {
  local game=artifacts/play/LanternStreet
  if is_current "$game" src; then return; fi
  log "Building Lantern Street …"
  quietly artifacts/play.log dotnet publish src/Game -c Release --use-current-runtime -o artifacts/play \
    --self-contained false -p:PublishContent=false
  touch "$game"
}

# Builds the program that checks the content; skipped when nothing has changed.
build_checks() {
  local checks=artifacts/bin/Content/release/Content
  if is_current "$checks" src tests/Content tests/Shared tests/Directory.Build.props; then return; fi
  log "Building the checks …"
  quietly artifacts/build.log dotnet build -c Release tests/Content
  touch "$checks"
}
