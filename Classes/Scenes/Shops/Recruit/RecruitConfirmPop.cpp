/*
 * Fills the layout with the three texts and, on confirmation, stores the state of the box, closes
 * and starts the draw.
 */
#include "Scenes/Shops/Recruit/RecruitConfirmPop.h"

#include "Util/Tips/TipUtil.h"

bool RecruitConfirmPop::init() {
  if (!setUp({.board = "", .closesOutside = true})) return false;
  Widget* root = addLayout("RecruitConfirmPop.json");
  root->get<TextView>("txt_cost")->setText(texts_.cost);
  root->get<TextView>("txt_num")->setText(texts_.count);
  root->get<TextView>("txt_2")->setText(texts_.description);
  root->get("Button_3")->onTap(this, &RecruitConfirmPop::confirm);
  root->get("Button_4")->onTap(this, &Pop::close);
  notAgain_ = root->get<CheckBox>("check");
  notAgain_->setSelected(false);
  return true;
}

void RecruitConfirmPop::confirm() {
  // close() may release the last other reference, and confirmed_ is still needed after it.
  const Ref<RecruitConfirmPop> held(this);
  TipUtil::getInstance()->saveStatus(statusKey_, notAgain_->isSelected());
  close();
  confirmed_();
}
