/*
 * Asks for a new name for a group, sends it and, once accepted, stores it in team state. Two paths
 * end in hasName, which notifies, shows a tip and closes: an accepted request, and a group that
 * already has the typed name. After a refusal the pop stays open for another try.
 */
#include "Scenes/Cards/Relation/RelationModifyNamePop.h"

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Team/UserData.h"

bool RelationModifyNamePop::init() {
  if (!setUp({.board = "rl_pop2.png"})) return false;
  const Vec middle = board()->size().middle();
  box_ = board()->add(make<EditBox>(Size{348, 30}, "editbkg2.png"), 324, middle.y - 5);
  box_->setAnchor(0.5f, 0.5f);
  box_->setName("name");
  box_->setFont(20, colors::white);
  box_->setMode(EditBox::Mode::SingleLine);
  box_->setTouchPriority(buttonPriority());
  box_->setDelegate(this);
  message_ = addText("", 16, middle.x, 139, board()->width());
  message_->setColor(colors::red);
  message_->setName("message");
  addOk({this, &RelationModifyNamePop::okBtnCallback}, {middle.x - 95, 87});
  addCancel({this, &RelationModifyNamePop::cancelBtnCallback}, {middle.x + 95, 87});
  return true;
}

void RelationModifyNamePop::editBoxReturned(EditBox* box) {
  // An empty box keeps the message, so the complaint about a missing name stays until something is
  // entered.
  if (!box->text().empty()) message_->setText("");
}

void RelationModifyNamePop::okBtnCallback() {
  if (box_->text().empty()) return message_->setText(texts::reinforce("relationrecombine4"));
  // An earlier request may have renamed the group although its response was lost.
  const auto* group = user().relationDic.at(relationId_);
  if (group && group->getName() == box_->text()) return hasName();
  renaming_.send(this, &RelationModifyNamePop::modifyNameCb, &RelationModel::modifyName, relationId_, box_->text());
}

void RelationModifyNamePop::cancelBtnCallback() {
  if (!renaming_.waiting()) close();  // closing the pop would drop the response
}

void RelationModifyNamePop::modifyNameCb(RelationModel& model) {
  constexpr int kRefusedByToast = 4005;
  // This code is shown as a tip, other failures as red text in the pop.
  if (model.getCode() == kRefusedByToast) return void(CommonTip::show(model.getMsg()));
  if (model.getCode() != code::kSuccess) return message_->setText(model.getMsg());
  // Stores the name from the answer, not from the box, whose text may have changed since. The
  // group is looked up again because it may be gone.
  if (auto* group = user().relationDic.at(relationId_)) group->setName(model.getName());
  hasName();
}

void RelationModifyNamePop::hasName() {
  // Posted after the group has its new name, so that listeners read the new one.
  notifications::post("RelationReCombinePanel");
  CommonTip::show(texts::reinforce("relationrecombine3"));
  close();
}
