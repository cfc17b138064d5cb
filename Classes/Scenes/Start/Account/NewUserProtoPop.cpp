#include "Scenes/Start/Account/NewUserProtoPop.h"

#include "Util/Phone/App.h"
#include "Util/Phone/SystemUtil.h"
#include "engine/base/settings.h"

namespace {

constexpr const char* kAccepted = "NewUserProtoPop";

void store(int accepted) {
  settings::setInt(kAccepted, accepted);
  settings::flush();
}

}  // namespace

bool NewUserProtoPop::init() {
  if (!setUp({.board = ""})) return false;
  Widget* root = addLayout("NewProtoPop.json");
  root->get("btn_confirm")->onTap(this, &NewUserProtoPop::onConfirm);
  root->get("btn_cancel")->onTap(this, &NewUserProtoPop::onCancel);
  for (int page = 1; page <= 4; ++page) {
    Widget* link = root->get("btn_" + std::to_string(page));
    link->setTag(page);
    link->onTap(this, &NewUserProtoPop::onLink);
  }
  return true;
}

bool NewUserProtoPop::backKey() {
  if (settings::getInt(kAccepted) == 1) close();
  return true;
}

void NewUserProtoPop::onLink(Widget* link) { SystemUtil::getInstance()->openCDNURL(link->tag() - 1); }

void NewUserProtoPop::onConfirm() {
  store(1);
  const auto agreed = make<Box<bool>>(true);
  notifications::post("NewOnAgreePro", agreed);
  close();
}

void NewUserProtoPop::onCancel() {
  store(0);
  app::commonQuitGame();
}
