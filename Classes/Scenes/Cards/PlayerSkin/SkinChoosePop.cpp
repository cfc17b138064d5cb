/*
 * Offers the bonuses of the given skins as buttons and hands on the chosen pair. The constructor
 * fills options_ and restores the current choice into picks_, and init makes one button for each
 * option. A tap goes through picks_, after which showPicks repaints the buttons from it. options_
 * and buttons_ run in parallel and a button's tag is the index into options_, so their order must
 * not change once init has run.
 */
#include "Scenes/Cards/PlayerSkin/SkinChoosePop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Cards/PlayerSkin/SkinParts.h"
#include "Scenes/Common/Pops/CommonTip.h"

namespace {

constexpr const char *kNotPicked = "NewUI/Guide/guide_btn1_1t.png", *kPicked = "NewUI/Guide/guide_btn1_2t.png";

}  // namespace

SkinChoosePop::SkinChoosePop(const skins::List& owned, const SkinAttr& current, const Confirmed& confirmed)
    : confirmed_(confirmed) {
  // Each skin adds its slots 1 and 2 side by side, so the count is even and each row holds one
  // skin: index 3 is slot 2 of the second skin.
  for (const auto& skin : owned)
    for (const int slot : {1, 2}) options_.push_back(SkinBonus::of(*skin, slot));
  std::vector<SkinBonus> picked;
  // If both places are the same, the second is replaced by an empty one, so that a bonus isn't
  // picked twice. A place that is not among the options is dropped, and the user starts with fewer
  // picks.
  for (const SkinSlot& place : {current.main, current.second == current.main ? SkinSlot{} : current.second})
    if (const auto found = std::ranges::find(options_, place, &SkinBonus::place); found != options_.end())
      picked.push_back(*found);
  picks_ = SkinPicks(std::move(picked));
}

bool SkinChoosePop::init() {
  constexpr float kWidth = 438, kMiddle = kWidth / 2;
  setUp({.board = ""});
  const auto panel = make<NineSlice>("emailpop002.png", Rect{0, 0, kWidth, 384}, Rect{15, 65, 408, 224});
  // The panel grows by 60 a row: six options make three rows and a height of 380.
  panel->setSize(kWidth, 200 + 60 * static_cast<float>(options_.size() / 2));
  setBoard(panel);
  panel->add(make<Sprite>("chooseTitle.png"), kMiddle, panel->height() - 50);
  for (size_t index = 0; index < options_.size(); ++index) addOption(index);
  showPicks();
  addOk({this, &SkinChoosePop::okBtnCallback}, {kMiddle - 100, 40});
  addCancel({this, &SkinChoosePop::close}, {kMiddle + 100, 40});
  return true;
}

void SkinChoosePop::addOption(size_t index) {
  const SkinBonus& option = options_[index];
  ControlButton* button =
      addButton(kNotPicked, kPicked, index % 2 ? 269 : 100, 0, {this, &SkinChoosePop::chooseCallback});
  // The row can be set only now, as it needs the button's height. Option 5 goes to the right
  // column, two button heights below the first row.
  button->setY(board()->height() - 130 - static_cast<float>(index / 2) * button->height());
  button->setTag(static_cast<int>(index));
  button->setName(formatted("bonus %d-%d", option.place.skinId, option.place.slot));
  addSkinBonus(*button->add(make<Node>(), Vec{}, 1), option, {45, 30}, 0);
  buttons_.push_back(button);
}

void SkinChoosePop::showPicks() {
  for (size_t index = 0; index < options_.size(); ++index)
    buttons_[index]->setPicture(picks_.has(options_[index].place) ? kPicked : kNotPicked);
}

void SkinChoosePop::chooseCallback(Control* button) {
  const SkinPicks::Outcome outcome = picks_.toggle(options_[static_cast<size_t>(button->tag())]);
  if (outcome != SkinPicks::Done)
    CommonTip::show(texts::popup(outcome == SkinPicks::Full ? "maxChoose" : "defuleChoose"));
  showPicks();
}

void SkinChoosePop::okBtnCallback() {
  // With an incomplete choice the pop stays open and nothing is handed on.
  if (!picks_.isComplete()) return void(CommonTip::show(texts::popup("maxChoose")));
  confirmed_(picks_.attr());
  close();
}
