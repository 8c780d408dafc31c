# What a machine needs for Lantern Street. Read by ./play and ./test.

say() { printf '%s\n' "$*" >&2; }

need_dotnet() {
  if ! command -v dotnet >/dev/null || ! dotnet --list-sdks | grep -q '^10\.'; then
    say "Lantern Street needs the .NET 10 SDK. Install it from https://dotnet.microsoft.com/download and try again."
    exit 1
  fi
}

# need_package COMMAND-OR-FILE PACKAGE...: installs Debian packages unless the thing is there already.
need_package() {
  local thing=$1
  shift
  if command -v "$thing" >/dev/null || compgen -G "$thing" >/dev/null; then return; fi
  if command -v apt-get >/dev/null; then
    local root=()
    [ "$(id -u)" = 0 ] || root=(sudo)
    say "Installing $* …"
    if { "${root[@]}" apt-get update && "${root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y "$@"; } >/dev/null 2>&1; then return; fi
  fi
  say "Something is missing on this machine: please install $*."
  exit 1
}

need_fonts() {
  case "$(uname -s)" in
    Linux) fc-list :lang=zh 2>/dev/null | grep -q . || need_package '/usr/share/fonts/*/noto*/Noto*CJK*' fonts-noto-cjk ;;
  esac
}

# quietly FILE COMMAND...: runs a command, and shows what it said only if it fails.
quietly() {
  local log=$1
  shift
  mkdir -p "$(dirname "$log")"
  "$@" >"$log" 2>&1 && return
  grep -E 'error|warning' "$log" | sort -u | head -n 20 >&2 || tail -n 20 "$log" >&2
  return 1
}

# Builds the game compiled ahead, so that it starts at once; skipped when nothing has changed.
build_game() {
  local made=artifacts/play/LanternStreet
  if [ -e "$made" ] && [ -z "$(find src Directory.*.props -newer "$made" -type f -print -quit)" ]; then return; fi
  say "Building Lantern Street …"
  quietly artifacts/play.log dotnet publish src/Game -c Release --use-current-runtime --self-contained false -o artifacts/play
  touch "$made"
}
