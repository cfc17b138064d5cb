#include "Model/Start/Update/Packages.h"

#include <algorithm>

#include "Base/ConfigInfo.h"
#include "Data/NewDatabases.h"
#include "Data/Records/ServerListVo.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/FileIntactManager.h"
#include "Util/Team/UserData.h"
#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/base/settings.h"
#include "engine/base/single.h"
#include "engine/scene/timers.h"

namespace {

bool isReviewed() {
  const auto& servers = user().serverListDic;
  return servers.count() == 1 && servers.has(ServerListVo::kReview);
}

enum class Content { Script, Database, Download, Config, Other };

// Ignores upper and lower case, like the storage of some phones.
Content contentOf(const std::string& path) {
  const std::string name = lowered(path);
  if (name.find("_res.zip") != std::string::npos) return Content::Download;     // download of another package
  if (name == "config" || name.starts_with("config/")) return Content::Config;  // the game's addresses and certificates
  if (name == "script" || name.starts_with("script/")) return Content::Script;
  if (name.ends_with(".db") || name.find(".db-") != std::string::npos || name.find(".db/") != std::string::npos)
    return Content::Database;
  return name.ends_with(".lua") ? Content::Script : Content::Other;
}

// Only the script package may bring scripts, and only the data package databases.
template <Content own>
bool isForeignTo(const std::string& name) {
  const Content content = contentOf(name);
  return content != own && content != Content::Other;
}

bool isForeignToStory(const std::string& name) {
  return isForeignTo<Content::Other>(name) || !(name.ends_with('/') || FileIntactManager::isStoryFile(name));
}

// The data package has to contain all databases, so that no old one stays in use.
bool isWholeData(const std::string& unpacked) {
  constexpr const char* kDatabases[] = {"cache.db", "equip.db", "player.db"};
  const auto isMissing = [&](const char* file) { return !files::isFile(unpacked + file); };
  const char* const* missing = std::ranges::find_if(kDatabases, isMissing);
  if (missing == std::end(kDatabases)) return config::areReadable(unpacked);
  logInfo("the data package has no %s", *missing);
  return false;
}

bool isForeignToNotes(const std::string& name) { return name != "versionInfo.xml"; }

// A package without a version of its own.
Ref<PackageUpdater> plainPackage(std::string address, std::string temporary, bool (*isForeign)(const std::string&)) {
  PackageUpdater::Plan plan;
  plan.package = std::move(address);
  plan.folder = ConfigInfo::getInstance()->getDownloadDir();
  plan.temporary = std::move(temporary);
  plan.isForeign = isForeign;
  return make<PackageUpdater>(std::move(plan));
}

// Each kind has its temporary file, and settings that remember its version.
PackageUpdater::Plan planOf(const std::string& folder, const std::string& version, const std::string& kind,
                            const std::string& setting) {
  const bool review = isReviewed();
  const std::string platform = ConfigInfo::getInstance()->getChannelId() == 0 ? "ios" : "android";
  const std::string place = folder + (review ? "audit" : platform + "/" + version) + "/";
  const std::string uncached = review ? "?t=" + std::to_string(Util::getNow()) : "";
  PackageUpdater::Plan plan;
  plan.package = place + "1.zip" + uncached;
  plan.versionFile = place + "version" + uncached;
  plan.folder = ConfigInfo::getInstance()->getDownloadDir();
  plan.temporary = kind + "_temp_res.zip";
  plan.currentKey = "current-" + setting;
  plan.downloadedKey = "downloaded-" + setting;
  return plan;
}

constexpr const char* kOnTrial = "onTrial";

struct Trial : Object {
  void end() { endTrial(); }
};

}  // namespace

void beginTrial() {
  constexpr float kLongEnough = 3;  // seconds without a crash
  timers::schedule({single<Trial>(), &Trial::end}, kLongEnough, 1);
  if (settings::getInt(kOnTrial) != 0) return;
  settings::setInt(kOnTrial, 1);
  settings::flush();
}

void endTrial() {
  if (settings::getInt(kOnTrial) == 0) return;
  timers::unschedule({single<Trial>(), &Trial::end});
  settings::remove(kOnTrial);
  settings::flush();
}

void dropAbandoned() {
  for (const auto& package : {dataPackage("", ""), scriptPackage("", ""), storyPackage(), versionInfoPackage()})
    package->dropAbandoned();
}

void dropFailed() {
  const int starts = settings::getInt(kOnTrial);  // number of failed starts in a row
  if (starts == 0) return;
  logInfo("the last start of the game failed: the downloaded packages are removed, and will be downloaded again");
  for (const auto& package : {dataPackage("", ""), scriptPackage("", "")}) package->uninstall();
  // The first failure spares these packages: the player has waited for the story, and would have to download it again
  // himself.
  if (starts > 1)
    for (const auto& package : {storyPackage(), versionInfoPackage()}) package->uninstall();
  settings::setInt(kOnTrial, starts + 1);
  settings::flush();
}

Ref<PackageUpdater> dataPackage(const std::string& folder, const std::string& version) {
  PackageUpdater::Plan plan = planOf(folder, version, "data", "version-code");
  plan.isSound = isWholeData;
  plan.isForeign = isForeignTo<Content::Database>;
  return make<PackageUpdater>(std::move(plan));
}

Ref<PackageUpdater> scriptPackage(const std::string& folder, const std::string& version) {
  PackageUpdater::Plan plan = planOf(folder, version, "script", "engine-version-code");
  plan.replaced = "Script";
  plan.isForeign = isForeignTo<Content::Script>;
  return make<PackageUpdater>(std::move(plan));
}

Ref<PackageUpdater> storyPackage() {
  return plainPackage(user().getCosUrl() + "kq/story/story.zip", "story_temp_res.zip", isForeignToStory);
}

Ref<PackageUpdater> versionInfoPackage() {
  return plainPackage(user().getStaticUrl() + "app/kq/update/versionInfo.zip", "version_info_res.zip",
                      isForeignToNotes);
}
