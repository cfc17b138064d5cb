#pragma once
#include "engine/net/packageupdater.h"

// The packages that come after the installation; all are unpacked into the download folder. "folder" is the address
// below which the versions lie. While a store reviews the game there is one version, for the reviewers.
Ref<PackageUpdater> dataPackage(const std::string& folder, const std::string& version);    // the databases
Ref<PackageUpdater> scriptPackage(const std::string& folder, const std::string& version);  // the "Script" folder
Ref<PackageUpdater> storyPackage();        // always the whole one; it has no version of its own
Ref<PackageUpdater> versionInfoPackage();  // the release notes, "versionInfo.xml"

// What was downloaded is on trial at each of its first uses: the program's start, that of the scripts, the way to the
// home screen, and a match's beginning. A start that still finds it so comes after one that hung or crashed there, and
// drops it: then the packages are fetched anew. The trial ends by itself once the game has gone on for a moment, and
// when the player leaves it.
void beginTrial();
void endTrial();
void dropFailed();

// What has come of a package that is not whole yet stays, but not for ever. At the program's start.
void dropAbandoned();
