/*
 * Raises the break level of a player's skill in exchange for items and coins. updateInfo loads the
 * costs of the next level into next_ and draws the screen from them; updatePropLabel draws only
 * the item counts, so it can also run alone when they arrive. breakCallback checks next_ against
 * the counts held, and the response stores the new counts and level before everything is drawn
 * again.
 */
#include "Scenes/Cards/Develop/SkillBreakLayer.h"

#include "Base/Texts.h"
#include "Control/BackfroundController.h"
#include "Data/Names/Items.h"
#include "Data/Players/SkillData.h"
#include "Scenes/Cards/CardInfo/SkillInfoItem.h"
#include "Scenes/Cards/Develop/DevelopParts.h"
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"
#include "Scenes/Common/Effects/AnimateCommon.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Util/Players/PlayerChanges.h"

namespace {

// The order matters: the first item goes with getPropNum1 and counts_[0], the second with
// getPropNum2 and counts_[1].
constexpr int kSkillItems[] = {item::kSkillNotes, item::kSeniorSkillNotes};
constexpr int kLeastBreakStars = 7;
constexpr float kSkillItemStep = 244, kCoinRoom = 125;

// A null player is not at the top, so callers that need a player must test for him as well.
bool isAtTopBreak(const PlayerInstanceVo* player) {
  return player && player->getSkillBreakLv() >= SkillInfoItem::kMaxBreakLevel;
}

}  // namespace

bool SkillBreakLayer::init() {
  setUp("", "jntp", {.strip = true});
  Widget& sheet = *addSheet(*this, 985);
  slot_ = sheet.add(make<develop::Slot>(TapItem::Handler(this, &SkillBreakLayer::cardItemCb),
                                        CardSlotLook{.sign = "choose7star.png"}),
                    Vec{}, 2);
  // Set only now because it needs the height of the finished card: the card's upper edge is to lie
  // 112 below the top.
  slot_->setPosition(320, develop::screenTop() - 112 - slot_->card().height() / 2);
  addBoard(sheet);
  button_ =
      add(GmControl::createTextButton("tupo", "tupo", {this, &SkillBreakLayer::breakCallback}, 0), 320, barButtonY());
  add(GmControl::createImageButton("btn_text_sm.png", {this, &SkillBreakLayer::guizeBtnCb}), 560, barButtonY());
  return true;
}

void SkillBreakLayer::addBoard(Node& sheet) {
  auto* board = sheet.add(make<Sprite>("re_panel13.png"), 320, develop::screenTop() - 723);
  const Vec middle = board->size().middle();
  tip_ = board->add(make<Sprite>("skillBreakTip.png"), 320, middle.y + 108);
  board->add(make<BitmapLabel>(texts::title("qyjn"), "title_font.fnt"), middle.x, middle.y + 226)
      ->setAnchor(0.5f, 0.5f);
  skill_ = board->add(make<SkillInfoItem>(), 77, middle.y + 118);
  icons_ = board->add(make<CostStrip>(CostLook{.iconWidth = 0, .step = kSkillItemStep, .fontSize = 0, .over = "5"}),
                      middle.x, middle.y - 68);
  // Both labels start on the right. The second one stays there, while updatePropLabel moves the
  // first.
  for (int i = 0; i < 2; ++i) {
    counts_[i] = board->add(make<Label>(), middle.x + kSkillItemStep / 2, middle.y - 136);
    counts_[i]->setName(formatted("cost %d", kSkillItems[i]));
  }
  board->add(make<Sprite>("re_panel6.png"), middle.x, 60);
  coins_ = board->add(make<LabelCoin>("", 20.0f, Currency::Coin), middle.x + 167, 59);
  coins_->setName("coins");
  price_ = board->add(make<LabelCoin>("", 20.0f, Currency::Coin), middle.x - 165, 59);
  price_->setName("price");
}

void SkillBreakLayer::onEnter() {
  constexpr int kTrainingRoom = 11;
  SubLayer::onEnter();
  BackfroundController::getInstance()->switchByTag(kTrainingRoom);
  // The answer may come before or after updateInfo, which draws the counts again in either case.
  held_.ask({kSkillItems[0], kSkillItems[1]}, {this, &SkillBreakLayer::updatePropLabel});
  updateInfo();
}

const PlayerInstanceVo* SkillBreakLayer::player() const { return user().playerDic.at(playerUid_); }

void SkillBreakLayer::updateInfo() {
  const PlayerInstanceVo* shown = player();
  const bool goesOn = shown && !isAtTopBreak(shown);
  develop::showCard(*slot_, shown);
  // A player at break level 2 gets the costs of level 3. Without a player, or at the top level,
  // level 0 is looked up instead.
  PlayerSkillProp::getInstance()->getPlayerSkillBreakPropByLevel(goesOn ? shown->getSkillBreakLv() + 1 : 0, next_);

  tip_->setVisible(!shown);
  skill_->setVisible(shown && shown->getSkillId1() > 0);
  if (skill_->isVisible()) {
    SkillVo skill;
    SkillData::getInstance()->getSkillDataById(shown->getSkillId1(), skill);
    skill_->setData(skill, shown->getStar(), shown->getSkillBreakLv());
    // At the top level there is no next break to preview.
    if (goesOn) skill_->previewNextBreak(shown->getSkillBreakLv());
  }
  coins_->setText(std::to_string(user().teamInfo.getCoin()));
  shrinkToWidth(*coins_, kCoinRoom);
  price_->setText(std::to_string(next_.getCoin()));
  // Only the level and the stars decide here. Items and coins are checked on the tap, so that the
  // user is told what he lacks.
  button_->setEnabled(goesOn && shown->getStar() >= kLeastBreakStars);
  // Must come after next_ has been loaded, since the needed amounts are read from it.
  updatePropLabel();
}

void SkillBreakLayer::updatePropLabel() {
  constexpr Color kEnough{21, 181, 36}, kTooFew{168, 62, 41};
  const PlayerInstanceVo* shown = player();
  std::vector<Cost> costs{{kSkillItems[0], next_.getPropNum1()}};
  // The second item is shown if it costs something, if the coming level is the last one, or if
  // there is no next level to show costs for. Otherwise the first item stands alone.
  const bool both = !shown || isAtTopBreak(shown) || next_.getPropNum2() != 0 ||
                    shown->getSkillBreakLv() + 1 == SkillInfoItem::kMaxBreakLevel;
  if (both) costs.push_back({kSkillItems[1], next_.getPropNum2()});
  icons_->setCosts(costs);
  // The first count stands under its icon: in the middle when alone, or 122 to the left, half of
  // the step of 244, when there are two.
  counts_[0]->setX(icons_->position().x - (both ? kSkillItemStep / 2 : 0));
  counts_[1]->setVisible(both);
  for (size_t i = 0; i < costs.size(); ++i) {
    const int have = held_[costs[i].item];
    // At least one must be held, even if none is needed: 0 of 0 gets the colour for too few, 1 of
    // 0 the one for enough.
    const bool enough = have >= std::max(costs[i].need, 1);
    counts_[i]->setText(formatted("%d/%d", have, costs[i].need));
    counts_[i]->setColor(shown ? (enough ? kEnough : kTooFew) : (enough ? colors::green : colors::white));
  }
}

void SkillBreakLayer::cardItemCb() {
  const auto list = make<ReinforceListLayer>();
  // A player at the top level cannot be broken through further, so 0 is passed in place of his id.
  list->setSkillBreakCradList(isAtTopBreak(player()) ? 0 : playerUid_);
  list->chooseOne({this, &SkillBreakLayer::setBigCard});
}

void SkillBreakLayer::guizeBtnCb() {
  constexpr int kRule = 64;
  CommonRulePop::show(kRule);
}

void SkillBreakLayer::breakCallback() {
  if (request_.waiting()) return;
  // Items come before coins: if both are short, only the toast about items appears. An item that
  // is not needed has a cost of 0 and passes with any count.
  if (held_[kSkillItems[0]] < next_.getPropNum1() || held_[kSkillItems[1]] < next_.getPropNum2())
    return develop::toast("no_enought_prop_break");
  if (!affordsCoins(next_.getCoin(), OutOfMoneyPop::Training)) return;
  // Kept for the response, which must change this player even if another one is shown by then.
  requestedId_ = playerUid_;
  request_.ask(this, &SkillBreakLayer::onSkillBreakCb, &ReinforceModel::skillBreak, requestedId_);
}

void SkillBreakLayer::onSkillBreakCb(ReinforceModel& model) {
  // The response brings the items left, so they need not be asked for again. They are stored even
  // if the player is no longer there.
  held_.set(kSkillItems[0], model.getSkillPropNum1());
  held_.set(kSkillItems[1], model.getSkillPropNum2());
  if (PlayerInstanceVo* trained = user().playerDic.at(requestedId_)) {
    trained->setSkillBreakLv(model.getSkillBreakLevel());
    playerChanged(*trained, Announce::InLineup);
  }
  // Has to follow the new level and counts: it loads the costs of the level after that and
  // disables the button at the top.
  updateInfo();
  AnimateCommon::show({"skillBreak_tu.png", "skillBreak_po.png", "skillBreak_cheng.png", "skillBreak_gong.png"});
}
