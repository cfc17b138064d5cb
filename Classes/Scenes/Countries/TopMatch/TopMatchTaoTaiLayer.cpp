/*
 * Runs the knock-out page. A chosen section goes out through request(), and enterCb() keeps the
 * answer and hands it to the bracket, the picker and the details. Taps in the bracket come back to
 * matchTapped(), which shows the match in the details. The two buttons lead to the group stage and
 * the final.
 */
#include "Scenes/Countries/TopMatch/TopMatchTaoTaiLayer.h"

#include "Scenes/Common/Competition/GroupPicker.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Countries/TopMatch/TopMatchBracket.h"
#include "Scenes/Countries/TopMatch/TopMatchDetails.h"
#include "Scenes/Countries/TopMatch/TopMatchFinalLayer.h"
#include "Scenes/Countries/TopMatch/TopMatchPreviewPop.h"
#include "Scenes/Countries/TopMatch/TopMatchTexts.h"
#include "Util/Helpers/LayoutHelp.h"

// Both are defined here, where the bracket and the details are complete types. The header only
// declares them, which is not enough to destroy their Refs.
TopMatchTaoTaiLayer::TopMatchTaoTaiLayer() = default;
TopMatchTaoTaiLayer::~TopMatchTaoTaiLayer() = default;

bool TopMatchTaoTaiLayer::init() {
  Widget* form =
      addLayout("TopMatchYuSaiLayer.json", {width() / 2, LayoutHelp::getInstance()->getMidLayoutTop()}, {0.5f, 1});
  form->get<ImageView>("img_title")->load("tm_bigTile2.png");
  // The preliminary uses the same layout and hides this button.
  form->get("btn_xiaozusai")->setVisible(true);
  form->get("btn_xiaozusai")->onTap(this, &TopMatchTaoTaiLayer::xiaozuClick);
  bracket_ = make<TopMatchBracket>(*form);
  bracket_->onMatch = {this, &TopMatchTaoTaiLayer::matchTapped};
  details_ = make<TopMatchDetails>(*form->get("img_mid_bg"), *this, TopMatchPreviewPop::KnockOut);
  picker_ = add(make<GroupPicker>(PickerKind{.panelY = 143.5f, .toggleY = 98}));
  picker_->onChoose = {this, &TopMatchTaoTaiLayer::chooseGroup};
  addButtons("juesai", {this, &TopMatchTaoTaiLayer::juesaiBtnCb});
  return true;
}

bool TopMatchTaoTaiLayer::request(int group) {
  return request_.send(this, &TopMatchTaoTaiLayer::enterCb, &WorldCupTopMatchModel::getTaoTaiInfo, group);
}

void TopMatchTaoTaiLayer::enterCb(WorldCupTopMatchModel& model) {
  // An answer that is turned down must not touch the page, so this comes before any change.
  if (!accepts(model)) return;
  taoTaiVo_ = model.taoTaiVo;
  bracket_->show(taoTaiVo_.matchDic);
  feed();
  const int first = TopMatchBracket::firstMatch(taoTaiVo_.getMatchType(), taoTaiVo_.matchDic);
  // Without a match to choose, the details stay as they are.
  if (TopMatchMatchVo* match = details_->chosenOf(taoTaiVo_.matchDic, first)) showMatch(Ref<TopMatchMatchVo>(match));
}

void TopMatchTaoTaiLayer::feed() {
  // Bounds the entries whatever number the server sends: with 80 sections the picker gets 64.
  constexpr int kMostSections = 64;
  std::vector<std::string> sections;
  for (int section = 1; section <= std::min(taoTaiVo_.getMaxGroup(), kMostSections); ++section)
    sections.push_back(texts::worldcup2018(formatted("tm_group_%d", section)));
  picker_->setEntries(std::move(sections), taoTaiVo_.getMatchGroup());
}

void TopMatchTaoTaiLayer::matchTapped(const Ref<TopMatchMatchVo>& match) {
  // A home side without a server is not known yet, so there is nothing to show.
  if (match->getHomeSid() == 0)
    CommonTip::show(texts::worldcup2018("wp_tm_match_no_open"));
  else
    showMatch(match);
}

void TopMatchTaoTaiLayer::showMatch(const Ref<TopMatchMatchVo>& match) {
  // Rounds count from 1, so the first entry is a filler. Any other round gets an empty title.
  constexpr const char* kTitles[] = {"", "tm_lab1.png", "tm_lab2.png", "tm_lab6.png", "tm_lab7.png"};
  const int round = match->getMatchType();
  details_->show(match, round >= 1 && round <= 4 ? kTitles[round] : "");
}

void TopMatchTaoTaiLayer::xiaozuClick() { goTo(TopMatchFinalLayer::Groups); }
void TopMatchTaoTaiLayer::juesaiBtnCb() { goTo(TopMatchFinalLayer::Final); }
