/*
 * Lets the player take back the deletion of his account. The button sends the saved uid, and the
 * callback shows the outcome and closes the pop only on success.
 */
#include "Scenes/Start/Account/AccountUndoLogoutPop.h"

#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Labels/SuperRichText.h"
#include "Scenes/Common/Pops/CommonTip.h"

bool AccountUndoLogoutPop::init() {
  if (!setUp({.board = "", .closesOutside = true})) return false;
  Widget* root = addLayout("AccountUndoLogoutPop.json");
  auto* text = root->add(make<SuperRichText>(), 279, 330);
  text->setFontSize(24);
  text->renderHtml(root->get<TextView>("text")->text(), 500);
  root->get("btn_close")->onTap(this, &Pop::close);
  root->get("btn_undo")->onTap(this, &AccountUndoLogoutPop::undoBtnCallback);
  return true;
}

void AccountUndoLogoutPop::undoBtnCallback() {
  model_.send(this, &AccountUndoLogoutPop::onAccountUndoLogoutCb, &RegisterModel::accUndoLogout,
              ConfigInfo::getInstance()->getUid());
}

void AccountUndoLogoutPop::onAccountUndoLogoutCb(RegisterModel& model) {
  // This callback also has to deal with a failed request: it then shows the model's message and
  // leaves the pop open, so that the player can try again.
  const bool undone = model.getCode() == code::kSuccess;
  CommonTip::show(undone ? texts::setting("account_undo_logout") : model.getMsg());
  if (undone) close();
}
