/*
 * Lets the player tick one formation and passes it to call_ on confirmation. choose keeps chosen_
 * and the ticked box in step, starting from own_.
 */
#include "Scenes/Staff/CoachCard/CoachSelectPop.h"

#include "Base/Texts.h"
#include "Control/TickOnly.h"
#include "Scenes/Common/Pops/CommonTip.h"

bool CoachSelectPop::init() {
  if (!setUp({.board = ""})) return false;
  Widget* board = addLayout("CoachSelsetPop.json")->get("img_bg");
  auto* ok = board->get<Button>("btn_confirm");
  ok->load("quding001_1t.png", "quding001_2t.png", "quding001_3t.png");
  ok->onTap(this, &CoachSelectPop::confirm);
  auto* cancel = board->get<Button>("btn_cancel");
  cancel->load("quxiao001_1t.png", "quxiao001_2t.png", "quxiao001_3t.png");
  cancel->onTap(this, &Pop::close);
  for (const auto& [y, stretched] : {std::pair(232.0f, 253.0f), {63, 252}, {-102, 252}})
    board->addNode(make<NineSlice>("guide_bg1.png", Rect{13, 16, 413, stretched}), -3, y)->setSize(488, 131);
  for (int formation = 1; formation <= kFormations; ++formation) {
    CheckBox* box = boxes_.emplace_back(board->get<CheckBox>(formatted("foramt_%d", formation)));
    box->setZ(1);
    box->onChange(this, &CoachSelectPop::selectedStateEvent);
  }
  // Needs the boxes made above, which were added in the order of their formations, from 1 upwards.
  choose(own_);
  return true;
}

void CoachSelectPop::choose(int formation) {
  chosen_ = formation;
  tickOnly(boxes_, formation);
}

void CoachSelectPop::confirm() {
  // With nothing chosen (0 or less) or the studied formation, a tip appears and the pop stays
  // open.
  if (chosen_ <= 0 || chosen_ == studied_)
    return void(CommonTip::show(texts::coach(chosen_ <= 0 ? "format_select_tip" : "format_studied")));
  // Confirming own_ unchanged just closes the pop, without a call.
  if (chosen_ != own_) call_(chosen_);
  close();
}
