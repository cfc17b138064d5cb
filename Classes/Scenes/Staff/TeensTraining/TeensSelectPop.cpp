/*
 * Shows up to twelve options as check boxes that work like radio buttons, and hands the confirmed
 * one to the caller's callback. The constructor keeps references to the options; after that, box
 * i, its tag and options_[i] belong together. A change of a box goes through selectedStateEvent()
 * to select(), and confirmBtnCallback() reads the index stored there.
 */
#include "Scenes/Staff/TeensTraining/TeensSelectPop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Model/Staff/Teens/Assessment.h"
#include "Scenes/Staff/Teens/TeensParts.h"
#include "Scenes/Staff/Teens/TeensTexts.h"

namespace {

constexpr std::pair<int, const char*> kSelectTitles[] = {{TeensSelectPop::kTrainingTarget, "xlmb"},
                                                         {assess::kClub, "julebu"},
                                                         {assess::kPosition, "weizhi"},
                                                         {assess::kSkill, "jineng"},
                                                         {assess::kPlayerType, "qylx"},
                                                         {assess::kFirstEquipment, "zby"},
                                                         {assess::kSecondEquipment, "zby"},
                                                         {assess::kFirstBonus, "zbysx"},
                                                         {assess::kSecondBonus, "zbysx"},
                                                         {TeensSelectPop::kCategory, "xzlb"}};

}  // namespace

TeensSelectPop::TeensSelectPop(const Dictionary<ReformItemVo>& options, const Choice& choice, const Chosen& chosen)
    : choice_(choice), chosen_(chosen) {
  // Boxes are looked up as "box1" to "box12", so options after the twelfth in the dictionary's
  // order are dropped.
  for (auto [key, option] : options)
    if (options_.size() < kBoxes) options_.emplace_back(&option);
}

bool TeensSelectPop::init() {
  setUp({.board = ""});
  root_ = addLayout("TeensSelectPop.json");
  root_->get<ImageView>("bg1")->load("prop_info_board2.png");
  root_->get<ImageView>("bg2")->load("prop_info_board3.png");
  teens::dress(*root_, "btn_confirm", "quding001")->onTap(this, &TeensSelectPop::confirmBtnCallback);
  teens::dress(*root_, "btn_cancel", "quxiao001")->onTap(this, &Pop::close);
  for (const auto& [kind, key] : kSelectTitles)
    if (kind == choice_.kind) root_->add(make<PictureTextView>(texts::title(key), "title_font.fnt"), 320, 406);
  addBoxes();
  return true;
}

void TeensSelectPop::addBoxes() {
  for (size_t i = 0; i < kBoxes; ++i) {
    box(i)->setVisible(i < options_.size());
    if (i >= options_.size()) continue;
    box(i)->setTag(static_cast<int>(i));
    box(i)->onChange(this, &TeensSelectPop::selectedStateEvent);
    box(i)->get<TextView>("lab")->setText(
        assess::Item{.percent = choice_.percent, .name = options_[i]->getName()}.caption());
  }
  // Without a match, a list of 5 options starts with the first one selected. A full list of 12
  // sets selected_ to 12, an index that no option has.
  const auto current = std::ranges::find(options_, choice_.current, [](const auto& one) { return one->getItemId(); });
  if (current != options_.end()) select(static_cast<size_t>(current - options_.begin()));
  // If the list was cut off, the current item may be missing, and nothing is selected.
  else
    select(options_.size() < kBoxes ? 0 : kBoxes);
}

void TeensSelectPop::select(size_t index) {
  selected_ = index;
  for (size_t i = 0; i < options_.size(); ++i) {
    box(i)->setSelected(i == index);
    // The selected box takes no touches, so a tap cannot clear it; the choice changes only by
    // tapping another box.
    box(i)->setTouchable(i != index);
  }
}

void TeensSelectPop::confirmBtnCallback() {
  // Covers both the "nothing selected" value kBoxes and an empty list, where selected_ is 0.
  if (selected_ >= options_.size()) return;
  const ReformItemVo& option = *options_[selected_];
  if (choice_.current > 0 && option.getItemId() == choice_.current)
    return teens::tell(choice_.changing ? "reset_tip5" : "assess_tip8");
  close();
  chosen_(option);
}
