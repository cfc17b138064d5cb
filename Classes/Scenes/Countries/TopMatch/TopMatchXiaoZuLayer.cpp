/*
 * Runs the page of the group stage. A chosen group is requested, and its answer fills the table,
 * sets the round that the board leads with and feeds the picker. The board reports a change of
 * round to showCurrMatchInfo() and a tapped match to openMatch(), which leaves it to the viewer.
 */
#include "Scenes/Countries/TopMatch/TopMatchXiaoZuLayer.h"

#include "Scenes/Common/Competition/GroupPicker.h"
#include "Scenes/Countries/TopMatch/TopMatchFinalLayer.h"
#include "Scenes/Countries/TopMatch/TopMatchPreviewPop.h"
#include "Scenes/Countries/TopMatch/TopMatchTexts.h"
#include "Util/Helpers/LayoutHelp.h"

TopMatchXiaoZuLayer::TopMatchXiaoZuLayer() : viewer_(*this, TopMatchPreviewPop::Group) {}

bool TopMatchXiaoZuLayer::init() {
  const float upper = LayoutHelp::getInstance()->getMidLayoutTop();
  Sprite* title = add(GmControl::createTitle("xzs"));
  title->setPosition(320, upper - title->height() / 2);
  // The form hangs from the title's lower edge, with an overlap of 9.
  Widget* form = addLayout("TopMatchXiaoZuLayer.json", {width() / 2, upper - title->height() + 9}, {0.5f, 1});
  board_ = make<CupGroupBoard>(
      *form, CupGroupKind{.rounds = 3, .nameOf = &topMatchGroupSide, .waitsForSides = true, .hidesSecond = false});
  board_->onRound = {this, &TopMatchXiaoZuLayer::showCurrMatchInfo};
  board_->onOpen = {this, &TopMatchXiaoZuLayer::openMatch};
  picker_ = add(make<GroupPicker>());
  picker_->onChoose = {this, &TopMatchXiaoZuLayer::chooseGroup};
  addButtons("taotai", {this, &TopMatchXiaoZuLayer::taoTaiBtnCb});
  return true;
}

bool TopMatchXiaoZuLayer::request(int group) {
  return request_.send(this, &TopMatchXiaoZuLayer::onXiaozuInfoCb, &WorldCupTopMatchModel::getXiaozuInfo, group);
}

void TopMatchXiaoZuLayer::onXiaozuInfoCb(WorldCupTopMatchModel& model) {
  // Turned-down answers end here, before they can replace the group on show.
  if (!accepts(model)) return;
  xiaoZuVo_ = model.xiaoZuVo;
  board_->showTable(xiaoZuVo_.groupDic);
  // The match type can be below 1, and the board then starts at round 1.
  board_->lead(std::max(1, xiaoZuVo_.getMatchType()), xiaoZuVo_.getMatchGroup());
  // Must follow lead(), because it reads the round from the board.
  showCurrMatchInfo();
  feed();
}

void TopMatchXiaoZuLayer::feed() {
  std::vector<std::string> groups;
  // Stops at the last letter that can name a group, even if the server reports more groups.
  for (int group = 1; group <= std::min(xiaoZuVo_.getMaxGroup(), kCupLetters); ++group)
    groups.emplace_back(1, cupLetter(group));
  picker_->setEntries(std::move(groups), xiaoZuVo_.getMatchGroup());
}

// Fills the two places of the board's round. A round or a match that is missing is skipped. In
// round 3 the match with number 2 gets 2 + 2 * 3 - 2 = 6 in its name.
void TopMatchXiaoZuLayer::showCurrMatchInfo() {
  const auto* matches = xiaoZuVo_.roundDic.at(board_->round());
  for (int place = 0; place < 2; ++place)
    if (TopMatchMatchVo* match = matches ? matches->at(place) : nullptr)
      board_->showMatch(
          place + 1, Ref<TopMatchMatchVo>(match),
          texts::worldcup2018("wp_tm_match_name", cupLetter(xiaoZuVo_.getMatchGroup()), numberInGroup(*match)));
}

void TopMatchXiaoZuLayer::taoTaiBtnCb() { goTo(TopMatchFinalLayer::KnockOut); }
