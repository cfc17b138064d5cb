#pragma once
#include "engine/net/packageupdater.h"

// The packages that are downloaded after the installation and unpacked into the download folder. "folder": address
// below which the versions are. While a store reviews the game, there is only one version, for the reviewers.
Ref<PackageUpdater> dataPackage(const std::string& folder, const std::string& version);    // the databases
Ref<PackageUpdater> scriptPackage(const std::string& folder, const std::string& version);  // the "Script" folder
Ref<PackageUpdater> storyPackage();        // always complete; has no version of its own
Ref<PackageUpdater> versionInfoPackage();  // the release notes, "versionInfo.xml"

// A trial protects the game from downloaded files that make it hang or crash. It begins where such files are first
// used, for example at the start of the scripts, at the login and at the start of a match. It ends after some seconds
// without a crash, or when the player leaves the game. If a trial is still open at the next start, dropFailed() removes
// the databases and the scripts, which are then downloaded again. After a second failure in a row it also removes the
// other packages.
void beginTrial();
void endTrial();
void dropFailed();

// Removes downloads that were interrupted and not continued for a week. To be called at the program's start.
void dropAbandoned();
