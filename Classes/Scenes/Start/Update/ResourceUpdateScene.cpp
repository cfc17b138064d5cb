/*
 * Brings the databases up to date, then hands over to the engine resource screen. Entering checks
 * the local files before it asks the server for the version, because a failed check clears the
 * stored version. The server's answer becomes a package for the base class, whose callbacks then
 * lead to onNew, onNetworkError or onDone.
 */
#include "Scenes/Start/Update/ResourceUpdateScene.h"

#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Data/Table.h"
#include "Model/Start/Update/Packages.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Start/Login/StartScreen.h"
#include "Scenes/Start/Update/EngineResourceUpdateScene.h"
#include "Util/Phone/SystemUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/files.h"
#include "engine/base/settings.h"
#include "engine/scene/stage.h"

Ref<Scene> ResourceUpdateScene::scene() { return startScreen::sceneOf(make<ResourceUpdateScene>()); }

void ResourceUpdateScene::onEnter() {
  checkDb();
  UpdateScreen::onEnter();
}

// If a database can't be read, the whole data package is downloaded again.
void ResourceUpdateScene::checkDb() {
  struct {
    const char* file;
    Db db;
  } constexpr kDatabases[] = {{"cache.db", Db::Cache}, {"equip.db", Db::Equip}, {"player.db", Db::Player}};
  config::reopen();
  for (const auto& one : kDatabases) {
    // A file can exist and still be unreadable or empty, so its schema must also list something; a
    // count of 0 fails like a missing file.
    if (files::isFile(ConfigInfo::getInstance()->getDownloadDir() + one.file) &&
        config::integer(one.db, "select count(*) from sqlite_master") > 0)
      continue;
    // One bad database is enough, so the others are not looked at.
    settings::setText("current-version-code", "");
    settings::flush();
    return;
  }
}

void ResourceUpdateScene::askVersion() {
  versionModel_.send(this, &ResourceUpdateScene::onGetResourceVerCb, &UpdateModel::getResourceVer,
                     ConfigInfo::getInstance()->getChannelId());
}

void ResourceUpdateScene::onGetResourceVerCb(UpdateModel& model) {
  if (model.getCode() != code::kSuccess)
    return startScreen::offerAnotherTry(model, {this, &ResourceUpdateScene::askVersion});
  start(dataPackage(user().getCosUrl() + "kq/db/", model.getVersion()));
}

std::string ResourceUpdateScene::progressText(int percent) const { return texts::update("update", percent); }

void ResourceUpdateScene::onNew(int kilobytes) {
  constexpr int kMobileData = 1;
  if (SystemUtil::getInstance()->getNetWorkStatus() != kMobileData) return download();
  // 1536 kilobytes are shown as "1.50".
  const std::string megabytes = formatted("%.2f", kilobytes / 1024.0);
  CsCommonPop::show(texts::update("updatetitle"), texts::update("updatetip", megabytes),
                    {this, &ResourceUpdateScene::download}, {this, &ResourceUpdateScene::updateCancelCallback});
}

void ResourceUpdateScene::onNetworkError() {
  CsCommonPop::tell(texts::update("update5"), texts::update("update6"),
                    {this, &ResourceUpdateScene::updateCancelCallback});
}

void ResourceUpdateScene::onDone() {
  // The download may have replaced the files opened in checkDb, so they are opened again before
  // the next screen starts.
  config::reopen();
  stage::replace(EngineResourceUpdateScene::scene());
}

void ResourceUpdateScene::updateCancelCallback() { stage::end(); }
