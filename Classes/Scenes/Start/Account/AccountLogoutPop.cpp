/*
 * Switches between two panels according to the logout state in ConfigInfo: "panel1" before the
 * account is marked, "panel2" after. The pop keeps no copy of that state; showPage() and close()
 * read it anew, so the answer to the request only has to call showPage().
 */
#include "Scenes/Start/Account/AccountLogoutPop.h"

#include "Base/ConfigInfo.h"
#include "Scenes/Common/Labels/SuperRichText.h"

namespace {

bool isMarkedForDeletion() { return ConfigInfo::getInstance()->getLogoutState() == 1; }

}  // namespace

bool AccountLogoutPop::init() {
  setUp({.board = ""});
  root_ = addLayout("AccountLogoutPop.json");
  root_->setAnchor(0.5f, 1);
  root_->setY(height());
  // Both panels get their text now, because showPage() only changes their visibility.
  for (Widget* panel : {root_->get("panel1"), root_->get("panel2")}) {
    auto* text = panel->add(make<SuperRichText>());
    text->setFontSize(28);
    text->renderHtml(panel->get<TextView>("text1")->text(), 520);
  }
  root_->get("btn_back")->onTap(this, &AccountLogoutPop::close);
  root_->get("btn_confirm")->onTap(this, &AccountLogoutPop::confirmBtnCallback);
  showPage();
  return true;
}

void AccountLogoutPop::showPage() {
  root_->get("panel1")->setVisible(!isMarkedForDeletion());
  root_->get("panel2")->setVisible(isMarkedForDeletion());
}

void AccountLogoutPop::confirmBtnCallback() {
  request_.ask(this, &AccountLogoutPop::onAccountLogoutCb, &RegisterModel::accLogout,
               ConfigInfo::getInstance()->getUid());
}

void AccountLogoutPop::onAccountLogoutCb() { showPage(); }

void AccountLogoutPop::close() {
  Pop::close();
  // The state is read at closing time, so a player who leaves without marking his account stays
  // logged in.
  if (isMarkedForDeletion()) notifications::post("gameLogout");
}
