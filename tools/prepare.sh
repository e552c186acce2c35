# Brings what the game needs onto this machine and builds it. Sourced by ./play and ./test, which set config.

say() { echo "$*" >&2; }

# need WHAT_FOR PACKAGE...: installs what is missing, on Debian and its relatives. Of "a|b" either will do, and a is taken.
need() {
    command -v dpkg-query >/dev/null || return 0
    local missing=() package choices
    for package in "${@:2}"; do
        IFS='|' read -ra choices <<<"$package"
        grep -qx installed < <(dpkg-query -W -f '${db:Status-Status}\n' "${choices[@]}" 2>/dev/null) || missing+=("${choices[0]}")
    done
    if ((${#missing[@]} == 0)); then return 0; fi

    local apt=(apt-get)
    if ((EUID != 0)); then
        command -v sudo >/dev/null || { say "For $1, please install: ${missing[*]}"; return 0; }
        apt=(sudo apt-get)
    fi
    say "Installing ${missing[*]} for $1, with ${apt[*]}."
    "${apt[@]}" update -qq >&2 && DEBIAN_FRONTEND=noninteractive "${apt[@]}" install -qq -y "${missing[@]}" >/dev/null \
        || say "That failed; the game may run all the same."
}

check_dotnet() {
    local words
    if words=$(dotnet --version 2>&1); then return 0; fi
    if apt-cache show dotnet-sdk-10.0 >/dev/null 2>&1; then # not every system has it among its packages
        need compiling dotnet-sdk-10.0
        if words=$(dotnet --version 2>&1); then return 0; fi
    fi
    say "The .NET 10 SDK is missing or does not run: https://dotnet.microsoft.com/download/dotnet/10.0"
    say "$words"
    exit 1
}

# build PROJECT PROGRAM: compiles unless the program is newer than all sources; of what the compiler says, only errors show.
build() {
    if [[ -f $2 && -z $(find src tools tests ./*.props -newer "$2" \( -type d -o -name '*.cs' -o -name '*.csproj' -o -name '*.props' \) -print -quit) ]]; then return 0; fi
    say "Compiling $(basename "${1%.*}") …"
    local log
    if ! log=$(dotnet build "$1" -c "$config" -v q --nologo 2>&1); then
        say "That failed. In the words of dotnet:"
        grep error <<<"$log" | sort -u >&2 || say "$log"
        exit 1
    fi
    touch "$2"
}

builder=build/bin/Dragonship.Builder/$config/builder.dll
game=build/bin/Dragonship.Desktop/$config/dragonship.dll
bot=build/bin/Dragonship.Bot/$config/bot.dll

export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1 DOTNET_CLI_UI_LANGUAGE=en
check_dotnet
