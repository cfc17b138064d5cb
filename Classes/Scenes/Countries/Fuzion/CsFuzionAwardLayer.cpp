/*
 * Shows the fuzion's prizes as one list at a time, with check boxes to choose it. init builds the
 * tabs and an empty list, and onEnter requests the awards. The response and a tap on a tab both
 * end in setSelectCheckByTag, which keeps the tabs, shown_ and the list in step.
 */
#include "Scenes/Countries/Fuzion/CsFuzionAwardLayer.h"

#include <algorithm>

#include "Util/Helpers/LayoutHelp.h"

namespace {

struct AwardTab {
  const char* pictures;
  float x;
};
// The tab of the third list is outside the window, so the player cannot open it.
constexpr AwardTab kAwardTabs[] = {{"csfu_award_ld_%dt.png", 107},
                                   {"csfu_award_jd_%dt.png", 320},
                                   {"csfu_award_dd_%dt.png", 960},
                                   {"csfu_award_jx_%dt.png", 533}};

constexpr PrizeKind kFuzionPrizes{.background = "panel007.png",
                                  .height = 121,
                                  .picture = {91, 60.5f},
                                  .goods = {.first = {218, 60.5f}, .width = 82, .step = 93, .origin = "8-1"},
                                  .pictureRoom = 0};

}  // namespace

bool CsFuzionAwardLayer::init() {
  constexpr float kTabs = 62;
  const LayoutHelp& area = *LayoutHelp::getInstance();
  const float head = area.getMidLayoutTop(), foot = area.getMidLayoutBottom();
  add(make<Sprite>("cseu_bkg2.jpg"), size().middle(), -2);
  for (int tab = 0; tab < kLists; ++tab) {
    const auto [pictures, x] = kAwardTabs[tab];
    const std::string off = formatted(pictures, 1), on = formatted(pictures, 2);
    auto* box = tabs_[tab] = add(make<CheckBox>(), x, head - 31);
    box->load(off, off, on, on, on);
    // The tag is also the key into awards_, so kAwardTabs must keep the order of those keys: index
    // 2 gets tag 3.
    box->setTag(tab + 1);
    box->setName(formatted("list %d", tab + 1));
    box->onChange(this, &CsFuzionAwardLayer::awardCheckTouchCallback);
  }
  // The tabs stand in the middle of a strip of 62, at head - 31, and the list gets the rest. A
  // head of 900 and a foot of 100 leave 738.
  list_ = add(make<PrizeList>(Size{640, head - foot - kTabs}, kFuzionPrizes), 0, foot);
  list_->setBounces(false);
  addBackBar(*this);
  return true;
}

void CsFuzionAwardLayer::onEnter() {
  SubLayer::onEnter();
  request_.ask(this, &CsFuzionAwardLayer::awardInfoCb, &CsFuzionModel::getFuzionAwardList);
}

void CsFuzionAwardLayer::awardInfoCb(CsFuzionModel& model) {
  awards_ = model.awardDic;
  // shown_ starts at 1 but follows a tap made before the response, so that tab's list appears.
  setSelectCheckByTag(shown_);
}

void CsFuzionAwardLayer::awardCheckTouchCallback(Widget* tab, CheckBox::Event event) {
  if (event == CheckBox::Event::Selected) setSelectCheckByTag(tab->tag());
}

void CsFuzionAwardLayer::setSelectCheckByTag(int tag) {
  // Higher ids share the last picture: id 9 gives csfu_award7.png.
  constexpr int kPictures = 7;
  shown_ = tag;
  for (CheckBox* tab : tabs_) {
    tab->setSelected(tab->tag() == tag);
    // The chosen tab takes no touch, so a second tap cannot unselect it.
    tab->setTouchable(tab->tag() != tag);
  }
  // Stays empty for a tag without awards, which clears the list of the tab before.
  std::vector<PrizeBand> bands;
  if (const auto* awards = awards_.at(tag))
    for (auto [place, award] : *awards)
      bands.push_back({.picture = formatted("csfu_award%d.png", std::min(award.getId(), kPictures)),
                       .goods = award.awardPackage.goods});
  list_->show(std::move(bands));
}
