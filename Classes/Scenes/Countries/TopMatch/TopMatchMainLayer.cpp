/*
 * Runs the main screen of the preliminary: choosing a group, the chart of scores, the first ranks
 * and the ways to the matches and later stages. Entering and selecting a group both end in
 * enterLogic(), which stores the new data and redraws the screen from it. The group status decides
 * between the choice of a group and the chart. Requests for matches and purchases are sent from
 * here, while the common flow around them lies in the base class.
 */
#include "Scenes/Countries/TopMatch/TopMatchMainLayer.h"

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Countries/TopMatch/TopMatchFinalLayer.h"
#include "Scenes/Countries/TopMatch/TopMatchGroup.h"
#include "Scenes/Countries/TopMatch/TopMatchRankLayer.h"
#include "Scenes/Countries/TopMatch/TopMatchRulerPop.h"
#include "Scenes/Countries/TopMatch/TopMatchTexts.h"
#include "Scenes/Countries/TopMatch/TopMatchYuSaiLayer.h"
#include "Util/Phone/AuditUtil.h"

namespace {

constexpr int kTopGroups = 8;

constexpr CupMainKind kTopPreliminary{.background = "worldCup_bg.jpg",
                                      .layout = "TopMatchMainLayer.json",
                                      .over = TopMatchMainVo::kOver,
                                      .isOver = {texts::worldcup2018, "wp_tm_yusai_end"},
                                      .matchesLeft = {texts::worldcup2018, "wp_tm_count_lab"},
                                      .allBought = {texts::worldcup2018, "wp_tm_buy_count_tip2"},
                                      .price = {texts::worldcup2018, "wp_tm_buy_count_tip1"}};

const Door topMatchDoor{"TopMatchMainLayer", [](int) { return make<TopMatchMainLayer>(); }};

void openPreliminary() { LayerController::getInstance()->pushSubLayer(make<TopMatchYuSaiLayer>(true)); }

}  // namespace

TopMatchMainLayer::TopMatchMainLayer() : CupMainLayer(kTopPreliminary) {}

void TopMatchMainLayer::requestEnter() {
  request_.ask(this, &TopMatchMainLayer::enterCb, &WorldCupTopMatchModel::geTopMatchMainInfo);
}

void TopMatchMainLayer::enterCb(WorldCupTopMatchModel& model) { enterLogic(model.topMatchMainVo); }

void TopMatchMainLayer::enterLogic(const TopMatchMainVo& main) {
  // Stored before anything is drawn, because showChoice() and updateRankInfo() read main_ and not
  // the argument.
  main_ = main;
  showMain(main_.getGroupStatus() != 0);
  updateRankInfo();
}

void TopMatchMainLayer::fillForm(Widget& form) {
  for (const char* ranks : {"img_rank", "btn_rank"}) form.get(ranks)->onTap(this, &TopMatchMainLayer::rankClick);
  form.get("btn_final")->onTap(this, &TopMatchMainLayer::finalMatchClick);
  choice_ = form.get("img_btn_group");
  for (int group = 1; group <= kTopGroups; ++group) {
    auto* box = choice_->get<CheckBox>(formatted("checkBox%d", group));
    // The tag is the number of the group, which checkBoxCallback() compares with the selected one.
    box->setTag(group);
    box->onChange(this, &TopMatchMainLayer::checkBoxCallback);
  }
  // The chart and the choice share the form. showChoice() shows one and hides the other.
  days_ = form.add(make<TopMatchGroup>(), 0, -25);
  days_->exchange().onTap(this, &TopMatchMainLayer::exchangeGroupClick);
}

// The group stays selected until the choice is closed.
void TopMatchMainLayer::showChoice(bool open) {
  choice_->setVisible(open);
  days_->setVisible(!open);
  auto* score = form()->get<TextView>("lab_score");
  score->setVisible(open);
  if (!open) {
    // The next time the choice opens, it starts with group 1 again.
    selsetGroup_ = 1;
    return days_->setConfigData(main_);
  }
  choice_->setX(320);
  // Draws the stored selection again, so a response that arrives while the player is choosing does
  // not reset it.
  choose(selsetGroup_);
  score->setText(texts::worldcup2018("wp_tm_my_score", main_.getMyScore()));
}

void TopMatchMainLayer::updateRankInfo() {
  Widget* ranks = form()->get("img_rank");
  for (auto [place, club] : main_.rankDic) {
    // The slot follows the rank of the club, not the key in the dictionary.
    Widget* slot = ranks->find<Widget>(formatted("rank%d", club.getRank()));
    if (!slot) continue;  // the layout only has room for the first ranks
    // A place without a server id is vacant: its name and score are cleared and the sign for an
    // open place appears.
    const bool vacant = club.getSid() < 1;
    slot->get<ImageView>("img_club")->load(AuditUtil::getInstance()->getClubIcon(club.getTeamIcon()));
    putName(*slot->get<TextView>("lab_name"),
            vacant ? "" : nameOnPhones(club.getTeamName(), club.getChannel(), club.getSid(), texts::worldcup2018));
    slot->get<TextView>("lab_score")->setText(vacant ? "" : std::to_string(club.getScore()));
    slot->get("img_xwyd")->setVisible(vacant);
  }
}

// ---- the choice of a group

// A second tap on the selected group clears the selection.
void TopMatchMainLayer::checkBoxCallback(Widget* box) { choose(box->tag() == selsetGroup_ ? 0 : box->tag()); }

void TopMatchMainLayer::choose(int group) {
  selsetGroup_ = group;
  // All boxes are set, so at most one stays selected. Group 0 matches no box and clears them all.
  for (int other = 1; other <= kTopGroups; ++other)
    choice_->get<CheckBox>(formatted("checkBox%d", other))->setSelected(other == group);
}

void TopMatchMainLayer::selectBtnCb() {
  if (isOver()) return;
  // 0 means that the player has cleared the selection. It must not be sent from here, since a
  // request with group 0 is what exchangeGroupClick() uses.
  if (selsetGroup_ != 0)
    requestSelectGroup(selsetGroup_);
  else
    CommonTip::show(texts::worldcup2018("wp_select_tip"));
}

void TopMatchMainLayer::exchangeGroupClick() {
  // The group can't be exchanged during a match or after the end of the preliminary. Otherwise the
  // player is asked first, and his consent sends group 0.
  if (main_.getMatchStatus() == TopMatchMainVo::kPlaying)
    CommonTip::show(texts::worldcup2018("wp_tm_matching"));
  else if (main_.getMatchStatus() == TopMatchMainVo::kOver)
    CommonTip::show(texts::worldcup2018("wp_tm_yusai_end"));
  else
    CsCommonPop::show("", texts::worldcup2018("wp_tm_exchange_group"),
                      {this, &TopMatchMainLayer::requestSelectGroup, 0});
}

void TopMatchMainLayer::requestSelectGroup(int group) {
  // Noted only if the request was accepted, so that the callback knows which kind of request was
  // answered.
  if (request_.ask(this, &TopMatchMainLayer::onSelectGroupCb, &WorldCupTopMatchModel::selectGroup, group))
    requestedGroup_ = group;
}

void TopMatchMainLayer::onSelectGroupCb(WorldCupTopMatchModel& model) {
  // The tip is for a chosen group only. After an exchange, which was sent as 0, the screen is just
  // redrawn.
  if (requestedGroup_ > 0) CommonTip::show(texts::worldcup2018("wp_select_succeed"));
  enterLogic(model.topMatchMainVo);
}

// ---- matches and other screens

void TopMatchMainLayer::matchBtnCb() {
  if (isOver()) return;
  const int status = main_.getMatchStatus();
  // A match in progress can be entered even with no matches left. In the open state at least one
  // has to be left: with 2 the preliminary opens, with 0 a tip appears. Other states do nothing.
  if (status == TopMatchMainVo::kPlaying || (status == TopMatchMainVo::kOpen && main_.getMatchCount() > 0))
    openPreliminary();
  else if (status == TopMatchMainVo::kOpen)
    CommonTip::show(texts::worldcup2018("wp_tm_no_match_count"));
}

void TopMatchMainLayer::requestParticMatch() {
  request_.ask(this, &TopMatchMainLayer::particMatchCb, &WorldCupTopMatchModel::particMatch);
}

// The preliminary opens only after the server has answered the request to take part.
void TopMatchMainLayer::particMatchCb() { openPreliminary(); }

void TopMatchMainLayer::requestBuyMatchCount() {
  request_.ask(this, &TopMatchMainLayer::buyMatchCountCb, &WorldCupTopMatchModel::buyMatchCount);
}

void TopMatchMainLayer::rankClick() {
  // The ranks can be opened only once the group status is set, the same condition that
  // enterLogic() passes to showMain().
  if (main_.getGroupStatus() != 0)
    LayerController::getInstance()->pushSubLayer(make<TopMatchRankLayer>());
  else
    CommonTip::show(texts::worldcup2018("wp_tm_rank_tip"));
}

void TopMatchMainLayer::finalMatchClick() {
  // Opens with the groups, whatever the current stage is. The pages lead on from there.
  LayerController::getInstance()->pushSubLayer(make<TopMatchFinalLayer>(TopMatchFinalLayer::Groups));
}

void TopMatchMainLayer::awardBtnback() { TopMatchRulerPop::show(1); }
