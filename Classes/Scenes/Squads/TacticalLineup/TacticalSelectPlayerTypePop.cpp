/*
 * Fills numbered boxes with types of play and hands the id of the confirmed type to the caller.
 * Setup ticks one box, and from then on choose() moves the tick, so that chosen_ is the one box
 * that is ticked. Confirming reads the type back from that box; cancelling closes the pop without
 * a call.
 */
#include "Scenes/Squads/TacticalLineup/TacticalSelectPlayerTypePop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"

bool TacticalSelectPlayerTypePop::init() {
  if (!setUp({.board = ""})) return false;
  Widget* root = addLayout("TAPlayerTypePop.json");
  root->get<ImageView>("bg1")->load("prop_info_board2.png");
  root->get<ImageView>("bg2")->load("prop_info_board3.png");
  root->get<Button>("confirm")->load("quding001_1t.png", "quding001_2t.png", "quding001_1t.png");
  root->get<Button>("cancel")->load("quxiao001_1t.png", "quxiao001_2t.png", "quxiao001_1t.png");
  root->get("confirm")->onTap(this, &TacticalSelectPlayerTypePop::confirmBtnCallback);
  root->get("cancel")->onTap(this, &Pop::close);
  showTypes(*root);
  return true;
}

void TacticalSelectPlayerTypePop::showTypes(Widget& root) {
  constexpr int kBoxes = 6;
  int count = 0;
  const auto boxAt = [&](int place) { return root.get<CheckBox>(formatted("box%d", place)); };
  // Types after the sixth get no box. With four types, boxes 1 to 4 are filled and the last loop
  // hides 5 and 6.
  for (auto [id, type] : types_) {
    if (count == kBoxes) break;
    CheckBox* box = boxAt(++count);
    box->setUserObject(Ref(&type));
    box->setSelected(false);
    box->onChange(this, &TacticalSelectPlayerTypePop::selectedStateEvent);
    box->get<TextView>("lab")->setText(type.getName());
    if (type.getItemId() == currentType_) choose(*box);
  }
  // If the present type has no box, the first one is ticked. Without types nothing is chosen, and
  // confirming does nothing.
  if (!chosen_ && count) choose(*boxAt(1));
  while (count < kBoxes) boxAt(++count)->setVisible(false);
}

// The ticked box takes no touches, since a second tap would clear it.
void TacticalSelectPlayerTypePop::choose(CheckBox& box) {
  if (chosen_) {
    chosen_->setSelected(false);
    chosen_->setTouchable(true);
  }
  chosen_ = &box;
  box.setSelected(true);
  box.setTouchable(false);
}

void TacticalSelectPlayerTypePop::selectedStateEvent(Widget* box, CheckBox::Event event) {
  if (event == CheckBox::Event::Selected) choose(*as<CheckBox>(box));
}

void TacticalSelectPlayerTypePop::confirmBtnCallback() {
  const auto* type = chosen_ ? as<ReformItemVo>(chosen_->userObject()) : nullptr;
  if (!type) return;
  // The pop stays open here, so another type can still be picked.
  if (type->getItemId() == currentType_) return void(CommonTip::show(texts::tacticalAdvance("recruit_tip4")));
  close();
  call_(type->getItemId());
}
