#include "Model/Update/Packages.h"

#include "Base/ConfigInfo.h"
#include "Data/NewDatabases.h"
#include "Data/Records/ServerListVo.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/UserData.h"

namespace {

bool isReviewed() {
  const auto& servers = UserData::getInstance()->serverListDic;
  return servers.count() == 1 && servers.has(ServerListVo::kReview);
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

}  // namespace

Ref<PackageUpdater> dataPackage(const std::string& folder, const std::string& version) {
  PackageUpdater::Plan plan = planOf(folder, version, "data", "version-code");
  plan.isSound = config::areReadable;
  return make<PackageUpdater>(std::move(plan));
}

Ref<PackageUpdater> scriptPackage(const std::string& folder, const std::string& version) {
  PackageUpdater::Plan plan = planOf(folder, version, "script", "engine-version-code");
  plan.replaced = "Script";
  return make<PackageUpdater>(std::move(plan));
}

Ref<PackageUpdater> storyPackage() {
  PackageUpdater::Plan plan;
  plan.package = UserData::getInstance()->getCosUrl() + "kq/story/story.zip";
  plan.folder = ConfigInfo::getInstance()->getDownloadDir();
  plan.temporary = "story_temp_res.zip";
  return make<PackageUpdater>(std::move(plan));
}
