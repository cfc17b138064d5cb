/*
 * Asks for a new team name, has the server change it and then updates the local team. The OK
 * button first checks the text here: an empty name shows a hint, and a name the team already has
 * counts as done. Any other name goes out through model_, and modifyNameCb sorts the answer. Both
 * successful ways end in hasName, which tells the opener, posts a notification and closes the pop.
 */
#include "Scenes/Home/Manager/ModifyNamePop.h"

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Model/Readers/Balances.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Team/UserData.h"

namespace {

constexpr int kPrice = 200;

}  // namespace

bool ModifyNamePop::init() {
  if (!setUp({.board = "modifynamepanel.png"})) return false;
  const Size size = board()->size();
  name_ = board()->add(
      GmControl::createEditBox({348, 30}, "editbkg2.png", "", EditBox::Hides::Nothing, EditBox::Mode::SingleLine, this),
      324, size.height / 2 - 10);
  name_->setFont(20, colors::white);
  name_->setMaxLength(16);  // the same limit as for a new club
  name_->setTouchPriority(buttonPriority());
  name_->setName("name");
  message_ = addText("", 16, size.width / 2, 139);
  message_->setColor(colors::red);
  addButton("quding001_1t.png", "quding001_2t.png", size.width / 2 - 95, 87, {this, &ModifyNamePop::okBtnCallback})
      ->setName("ok");
  addButton("quxiao001_1t.png", "quxiao001_2t.png", size.width / 2 + 95, 87, {this, &Pop::close})->setName("cancel");
  return true;
}

// An empty box leaves the message alone, so the hint about a missing name stays until something
// has been typed.
void ModifyNamePop::editBoxReturned(EditBox* box) {
  if (!box->text().empty()) message_->setText("");
}

void ModifyNamePop::okBtnCallback() {
  message_->setText("");
  if (name_->text().empty()) return message_->setText(texts::home("modifynametip"));
  // An earlier request may have changed the name, even though its response was lost.
  if (name_->text() == user().teamInfo.getTeamName()) return hasName();
  model_.send(this, &ModifyNamePop::modifyNameCb, &TeamInfoModel::modifyName, name_->text());
}

void ModifyNamePop::modifyNameCb(TeamInfoModel& model) {
  // This code shows its text as a separate tip; other failures use the red label. The pop stays
  // open in both cases.
  constexpr int kToast = 4005;
  if (model.getCode() == kToast) return void(CommonTip::show(model.getMsg()));
  if (model.getCode() != code::kSuccess) return message_->setText(model.getMsg());
  // The local name has to change before hasName, because the callback may redraw from
  // user().teamInfo, as PlayerInfoPop::updateTeam does.
  user().teamInfo.setTeamName(name_->text());
  spendDiamonds(kPrice);
  hasName();
}

void ModifyNamePop::hasName() {
  renamed_();
  notifications::post("HomeNotifyMatchInfo");
  CommonTip::show(texts::home("modifynametip2"));
  close();
}
