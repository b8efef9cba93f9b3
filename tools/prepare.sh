# Shared by ./play and ./test, which source it: installs what the system lacks and builds what has changed.

export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1
root=$(cd "$(dirname "${BASH_SOURCE[0]}")/.." && pwd)

window="libgl1 libglx-mesa0 libgl1-mesa-dri libx11-6 libx11-xcb1 libxext6 libxrandr2 libxrender1 libxi6 libxcursor1 libxinerama1 libxxf86vm1"
sound="libasound2"
scripts="libluajit-5.1-2 lua-cjson lua-lpeg"
films="ffmpeg"
fonts="fonts-league-spartan fonts-cabin fonts-noto-core fonts-wqy-microhei fonts-symbola"
zones="tzdata"

fail() {
  echo "$1" >&2
  exit 1
}

# need PACKAGE...: installs the missing ones. Systems without apt have to bring their own.
need() {
  command -v dotnet >/dev/null || fail "Please install the .NET 10 SDK first: https://dotnet.microsoft.com/download"
  # Built programs don't look for .NET on the path, only in DOTNET_ROOT and where the system's packages put it.
  local sdk=$(dirname "$(readlink -f "$(command -v dotnet)")")
  [ -n "${DOTNET_ROOT-}" ] || [ ! -d "$sdk/host/fxr" ] || export DOTNET_ROOT=$sdk
  command -v apt-get >/dev/null || return 0
  local installed package missing=()
  installed=$(dpkg-query -W -f '${db:Status-Status} ${Package}\n')
  for package in "$@"; do
    # Newer releases add t64 to the names of some libraries. No program is started for each package: that would hold up every start.
    [[ $'\n'$installed$'\n' =~ $'\n'"installed $package"(t64)?$'\n' ]] || missing+=("$package")
  done
  [ ${#missing[@]} = 0 ] || install "${missing[@]}"
}

install() {
  local as=() names=() package log
  if [ "$(id -u)" != 0 ]; then
    as=(sudo)
    { command -v sudo && { [ -t 0 ] || sudo -n true; }; } >/dev/null 2>&1 || fail "Please install these packages first: apt-get install $*"
  fi
  echo "Installing $*"
  "${as[@]}" apt-get update -qq || true
  for package in "$@"; do
    if apt-cache show "${package}t64" >/dev/null 2>&1; then names+=("${package}t64"); else names+=("$package"); fi
  done
  log=$("${as[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -qq -y --no-install-recommends "${names[@]}" 2>&1) ||
    fail "$(tail -5 <<<"$log")"$'\n'"These packages couldn't be installed: $*"
}

# fresh STAMP PATH...: nothing at these paths is newer than the stamp.
fresh() {
  local stamp=$root/artifacts/$1
  shift
  [ -e "$stamp" ] && [ -z "$(cd "$root" && find "$@" -newer "$stamp" -print -quit)" ]
}

# alone COMMAND...: a second start waits for what the first one builds. What is built beside something else needs a lock of its own, which `building` names.
alone() {
  mkdir -p "$root/artifacts" && [ -w "$root/artifacts" ] || fail "Something has to be built, but you may not write in $root/artifacts."
  {
    flock 9
    "$@" 9>&-
  } 9>"$root/artifacts/${building:-.building}"
}

# whole COMMAND...: a build that is broken off leaves files half written, which would pass for finished. So whatever it wrote is made anew.
whole() {
  local begun=$root/artifacts/.begun
  [ ! -e "$begun" ] || find "$root"/artifacts/{bin,obj,publish} -type f -newer "$begun" -delete
  touch "$begun"
  "$@" && rm "$begun"
}

# compile ARGUMENT...: speaks only when it fails.
compile() { quietly build "$@"; }

quietly() {
  local log
  log=$(alone whole dotnet "$1" -v quiet -clp:NoSummary "${@:2}" 2>&1) || fail "$log"
}

# build STAMP PROJECT PATH...: builds a program if a source has changed, into artifacts/publish.
build() {
  local stamp=$1 project=$2
  shift 2
  fresh "$stamp" "$@" Directory.Build.props Directory.Packages.props global.json && return
  local begun=@$EPOCHREALTIME
  echo "Building $project"
  # Whoever only wants to play needn't wait for the rules of style, nor keep the compiler in memory afterwards.
  local as=(-c Release -p:RunAnalyzers=false -p:UseSharedCompilation=false -nodeReuse:false)
  # Compiling ahead needs a package of its own. Without that the program only starts more slowly.
  (quietly publish "$root/$project" "${as[@]}") 2>/dev/null || quietly publish "$root/$project" "${as[@]}" -p:PublishReadyToRun=false
  touch -d "$begun" "$root/artifacts/$stamp"
}

# The program that makes the content. Game and server are in it, to read that as they do, so nothing else may be built meanwhile.
build_content_program() {
  fresh .content content tools/content || build .content-program tools/content tools/content tools/rows engine protocol client server
}

# Makes figures, pictures, sounds and typefaces from their recipes, and reads the rest.
build_content() {
  fresh .content content tools/content && return
  build_content_program
  local begun=@$EPOCHREALTIME
  echo "Making pictures and sounds, which takes some minutes the first time"
  alone "$root/artifacts/publish/Content/release/Content"
  touch -d "$begun" "$root/artifacts/.content"
}
