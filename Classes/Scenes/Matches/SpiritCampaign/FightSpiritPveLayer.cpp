/*
 * Runs the campaign page, where the user picks a grade, sees its awards, and starts a match or
 * buys another challenge. init builds the page with its controls disabled or hidden, and the
 * answer to the request in onEnter brings the level, awards and counts that enable them. From then
 * on the carousel drives the page: moving cards disable the start button, and a card at rest posts
 * the notification that leads through updateLevelInfo to showGrade.
 */
#include "Scenes/Matches/SpiritCampaign/FightSpiritPveLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/TouchLevel.h"
#include "Data/Names/Codes.h"
#include "Scenes/Cards/FightSpirit/SpiritView.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Matches/SpiritCampaign/SpiritMatch.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"
#include "engine/draw/sprite.h"

namespace {

constexpr int kCampaignRule = 145, kMarkedProbability = 2;
constexpr TextKey kChallengesLeft{texts::match, "lfs_count"}, kNoChallenge{texts::match, "lfs_nocount"},
    kBuyChallenge{texts::match, "lfs_buyCount"};

const Door spiritCampaignDoor{"FightSpiritPveLayer", [](int) { return make<FightSpiritPveLayer>(); }};

}  // namespace

bool FightSpiritPveLayer::init() {
  add(make<Sprite>("bkg023.jpg"), size().middle(), -2);
  addBackBar(*this);
  start_ =
      addBarButton(*this, GmControl::createTextButton("kaishi", {this, &FightSpiritPveLayer::startBtnCallback}), 320);
  // Stays disabled until showGrade has a level to compare with, which takes the first answer.
  start_->setEnabled(false);
  add(CommonRulePop::button(kCampaignRule), Vec{560, bottom() - 48}, 2);
  root_ = spirits::addPage(*this, "FightSpiritPveLayer.json");
  auto* buy = root_->get<Button>("add");
  buy->load("goumai001_1t.png", "goumai001_2t.png", "goumai001_4t.png");
  buy->onTap(this, &FightSpiritPveLayer::askToBuy);
  spirits::enable(*buy, false);
  awards_ = root_->get("award")->add(make<Node>());
  const auto arrow = [this](float x) {
    auto* button = root_->add(GmControl::createButton("abus_arrow1.png", "abus_arrow2.png", "", {}, touchlevel::kFront),
                              Vec{x, 380}, 2);
    button->setVisible(false);
    return button;
  };
  left_ = arrow(72);
  // The same arrow picture serves both sides, mirrored here to point left.
  left_->setScale(-1, 1);
  right_ = arrow(575);
  right_->setName("next grade");
  grades_ = root_->get("node_playe")->add(make<FightSpiritLevelNode>(), 242, 100);
  grades_->setButton(*left_, *right_);
  grades_->onMove = {this, &FightSpiritPveLayer::awaitRest};
  return true;
}

void FightSpiritPveLayer::onEnter() {
  SubLayer::onEnter();
  observe("FightSpiritLevelNode", &FightSpiritPveLayer::updateLevelInfo);
  // Asked on every entry, so the level and the counts are refreshed whenever the user comes back
  // to this page.
  request_.ask(this, &FightSpiritPveLayer::enterCb, &FightSpititPveModel::getActivityInfo);
}

void FightSpiritPveLayer::enterCb(FightSpititPveModel& model) {
  level_ = model.getLevel();
  awardDic_ = model.awardDic;
  // The cards are built from the first answer only. Later answers just recolour them, as the
  // highest open grade may have changed, and glide to the current one.
  if (grades_->count() == 0) {
    std::vector<int> ids;
    for (const Ref<FSNpcVo>& npc : FightSpiritData::getInstance()->getAllNpcList()) ids.push_back(npc->getId());
    grades_->setCardList(ids, level_);
  }
  grades_->setCurLevel(level_);
  // Grades count from 1 and cards from 0. The cast is to an unsigned type, so grade() must be at
  // least 1 here.
  grades_->glideTo(static_cast<size_t>(grade() - 1));
  takeCounts(model);
  showGrade();
}

// Shared by the answers on entry and after a purchase, so the text, the price and the buy button
// change together. Buying is possible only while vipCount_ is above 0.
void FightSpiritPveLayer::takeCounts(const FightSpititPveModel& model) {
  freeCount_ = model.getFreeCount();
  vipCount_ = model.getVipCount();
  buyDiamond_ = model.getBuyDiamond();
  root_->get<TextView>("buyCount")->setText(kChallengesLeft.text(freeCount_));
  spirits::enable(*root_->get("add"), vipCount_ > 0);
}

void FightSpiritPveLayer::updateLevelInfo(Object* grade) {
  // A notification without a boxed number leaves the selection as it was, and the page is merely
  // redrawn.
  if (const auto* box = as<Box<int>>(grade)) selectLevel_ = box->value;
  showGrade();
}

// Disabled while the cards move, since the selected grade is only known once they have stopped.
void FightSpiritPveLayer::awaitRest() { start_->setEnabled(false); }

void FightSpiritPveLayer::showGrade() {
  root_->get<ImageView>("bg")->load(formatted("fsm_player%d.png", grade()));
  // Grades above level_ can be looked at but not played: with level_ 2, grade 3 shows its awards
  // and the tip, while the start button stays disabled.
  start_->setEnabled(grade() <= level_);
  root_->get("tip")->setVisible(grade() > level_);
  left_->setVisible(grade() > 1);
  right_->setVisible(static_cast<size_t>(grade()) < grades_->count());
  updateAward();
}

void FightSpiritPveLayer::updateAward() {
  awards_->removeAll();
  const Dictionary<GoodsExVo>* group = awardDic_.at(grade());
  if (!group) return;
  int placed = 0;
  for (auto [key, award] : *group) {
    const auto icon = goodsIcon(award, {.tells = true});
    if (!icon) continue;
    // Centres the row on 320 in steps of 145: three awards stand at 175, 320 and 465. The count is
    // cast to int because the offset is negative for the left half, which an unsigned type can't
    // hold. "placed" rises only for awards that have an icon, so a missing one leaves no hole,
    // though the row is still centred for the full count.
    const Vec place{static_cast<float>(320 + (2 * placed++ + 1 - static_cast<int>(group->count())) * 145 / 2), 75};
    // Brings every icon to a width of 115, so one 230 wide is halved. The lower limit of 1
    // prevents a division by zero.
    awards_->add(icon, place)->setScale(115 / std::max(1.0f, icon->width()));
    if (award.getLevel() == kMarkedProbability)
      awards_->add(make<Sprite>("fsm_bg2.png"), place + Vec{20, -22})->setScale(0.5f);
  }
}

void FightSpiritPveLayer::startBtnCallback() {
  // Free challenges are used first. Without any, the button offers a purchase, and once vipCount_
  // is used up too, it only shows a message.
  if (freeCount_ > 0)
    startFightSpiritMatch(this, grade(), {this, &FightSpiritPveLayer::matchCb});
  else if (vipCount_ > 0)
    askToBuy();
  else
    CommonTip::show(kNoChallenge.text());
}

void FightSpiritPveLayer::matchCb() {
  // Clears the selection if it was the highest open grade, and keeps a lower one: with level_ 4, a
  // selected 4 becomes 0 but a selected 2 stays.
  if (selectLevel_ == level_) selectLevel_ = 0;
}

void FightSpiritPveLayer::askToBuy() {
  // The text holds line breaks as a backslash and an "n", which are turned into real ones here.
  CsCommonPop::show("", Util::replace(kBuyChallenge.text(buyDiamond_, vipCount_), "\\n", "\n"),
                    {this, &FightSpiritPveLayer::notifyBuyMatchCount});
}

void FightSpiritPveLayer::notifyBuyMatchCount() {
  // The request is sent only if the user can pay the price from the latest answer.
  if (affordsDiamonds(buyDiamond_, OutOfMoneyPop::Matches))
    request_.ask(this, &FightSpiritPveLayer::buyCountCb, &FightSpititPveModel::buyCount);
}

// A purchase changes neither level nor awards, so the cards and the selected grade are left alone.
void FightSpiritPveLayer::buyCountCb(FightSpititPveModel& model) { takeCounts(model); }
