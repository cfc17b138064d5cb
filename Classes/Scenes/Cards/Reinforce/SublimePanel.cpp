/*
 * Raises one of three attribute groups of the shown player by a level for each request. Choosing a
 * player or a type ends in redraw(), which fills the levels and the cost and then previews what
 * the next level would add. The main button sends the player and type and remembers both. The
 * answer writes the new level into the owned player, redraws, and plays the gain on his card if he
 * is still shown. resetAnimation() ends that display and brings the preview back; it runs before a
 * request, on leaving, in redraw() and from a timer.
 */
#include "Scenes/Cards/Reinforce/SublimePanel.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Data/Growth/PlayerSublimeData.h"
#include "Data/Names/Items.h"
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"
#include "Scenes/Cards/Reinforce/ReinforceTexts.h"
#include "Scenes/Common/Cards/AttributeGains.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/draw/armature.h"

namespace {

constexpr int kTopSublimation = 50, kSublimeRule = 43, kSublimeGlowTag = 201;
constexpr Color kTooFewCoins{168, 62, 41};

// By type, from 1.
constexpr struct {
  int PlayerInstanceVo::*level;
  const char *key, *topKey;
} kSublimations[] = {{&PlayerInstanceVo::mRAtkLevel, "jingong_lv", "jingong_lvMax"},
                     {&PlayerInstanceVo::mRDefLevel, "fangshou_lv", "fangshou_lvMax"},
                     {&PlayerInstanceVo::mRGkLevel, "shoumen_lv", "shoumen_lvMax"}};

PlayerSublimeVo sublimationAt(int level) {
  PlayerSublimeVo row;
  PlayerSublimeData::getInstance()->getPlayerSublimeData(level, row);
  return row;
}

// One group below the top is enough: levels 50, 50 and 49 still pass, 50, 50 and 50 don't. There
// is no upper limit on stars here; suits() adds it.
bool hasRoomToSublime(const PlayerInstanceVo& player) {
  return player.getStar() >= 7 &&
         std::ranges::any_of(kSublimations, [&](const auto& kind) { return player.*kind.level < kTopSublimation; });
}

// The table counts in tenths of a percent, so 125 becomes "12.5%".
std::string tenthsAsPercent(int tenths) { return formatted("%.1f%%", tenths / 10.0); }

}  // namespace

void SublimePanel::fill() {
  card_ = addCard({145, -243}, {this, &SublimePanel::leftCardCallback});
  sheet_->add(make<Sprite>("re_panel4.png"), 450, -268);
  sheet_->add(make<Sprite>("sublime_title.png"), 450, -112);

  // Shared by the attribute rows and the percent labels below, so that each percent stands level
  // with its row.
  constexpr std::array<float, 3> kLines{171, 127, 83};
  Node& board = *addBoard();
  board.add(make<Sprite>("re_panel5.png"), 0, 105);
  board.add(make<Sprite>("re_panel6.png"), 0, 0);
  attributes_ = board.add(make<AttributeGains>(AttributeGains::rows(-240, kLines, 135), GainLook{.gap = 15}));
  coins_ = addCoins(board, "coins held", {-171, 0});
  cost_ = addCoins(board, "coin cost", {156, 0});
  gems_ = board.add(make<CostStrip>(CostLook{.iconWidth = 82, .step = 160, .enough = kEnough}), 0, -150);

  for (size_t i = 0; i < rows_.size(); ++i) {
    // The tag is the type itself. typeChooseCallback() and showLevels() read it back, and counting
    // from 1 keeps 0 free for kNoType.
    const int type = static_cast<int>(i) + 1;
    const float y = -190 - 78 * static_cast<float>(i);
    TypeRow& row = rows_[i];
    row.button = sheet_->add(
        GmControl::createButton("group_bt1.png", "group_bt2.png", {this, &SublimePanel::typeChooseCallback}),
        Vec{330, y}, 0, type);
    row.button->setName(formatted("type %d", type));
    row.level = addLabel(*sheet_, kSublimations[i].key, {380, y}, 28);
    row.percent = board.add(make<GainLabel>(), 175, kLines[i]);
    row.percent->setName(formatted("percent %d", type));
  }

  addSideButton("btn_text_gzjs.png", {this, &SublimePanel::guizeCallback});
  sublime_ = addMainButton("shenghua", {this, &SublimePanel::ptSublimeCallback});
}

void SublimePanel::onEnter() {
  TrainingPage::onEnter();
  // Reads the held coins anew. The gem counts follow later, when the answer reaches
  // onGetPropertyNum().
  showCost();
  counts_.ask(this, &SublimePanel::onGetPropertyNum, &PropertyModel::getSublimePropertyNum,
              formatted("%d-%d", item::kGem, item::kRiseGem));
}

void SublimePanel::onExit() {
  // Also cancels the timer that may still be pending from the last success.
  resetAnimation();
  TrainingPage::onExit();
}

bool SublimePanel::suits(const PlayerInstanceVo& player) const {
  return hasRoomToSublime(player) && player.getStar() <= 8;
}

int SublimePanel::chosenLevel() const {
  const PlayerInstanceVo* chosen = player();
  // Gives 0 without a player or a type as well as for a group still at level 0, so callers that
  // must tell these apart check type_ themselves.
  return chosen && type_ != kNoType ? chosen->*kSublimations[type_ - 1].level : 0;
}

void SublimePanel::redraw() {
  // std::exchange stores the new id and returns the old one, so the type is dropped only when the
  // player really differs. Clearing the page skips the exchange: player 5, then none, then 5 again
  // keeps his type.
  if (playerId_ != 0 && std::exchange(lastPlayerId_, playerId_) != playerId_) type_ = kNoType;
  showLevels();
  showCost();
  resetAnimation();
}

void SublimePanel::showLevels() {
  const PlayerInstanceVo* chosen = player();
  attributes_->setValues(chosen ? inShownOrder(power::sublimationOf(*chosen).points) : EightValues{});
  for (size_t i = 0; i < rows_.size(); ++i) {
    const auto& kind = kSublimations[i];
    const auto [button, label, percent] = rows_[i];
    const int level = chosen ? chosen->*kind.level : 0, tenths = sublimationAt(level).getAdd_Value_Pre();
    // The chosen type's button is disabled, and so are all three without a player. The picture for
    // the disabled state tells the two cases apart.
    const bool picked = chosen && button->tag() == type_;
    label->setText(texts::reinforce(level >= kTopSublimation ? kind.topKey : kind.key, level));
    percent->setText(tenths > 0 ? tenthsAsPercent(tenths) : "0%");
    button->setEnabled(chosen && !picked);
    button->setPicture(picked ? "group_bt2.png" : "group_bt1.png", ControlState::Disabled);
  }
  sublime_->setEnabled(chosen && type_ != kNoType && chosenLevel() < kTopSublimation);
}

void SublimePanel::showCost() {
  // The cost is that of the level to come: at level 12 row 13 is read. With a player but no type,
  // chosenLevel() is 0, so the strip shows the gems of level 1 while the coin price stays 0.
  const PlayerSublimeVo next = player() ? sublimationAt(chosenLevel() + 1) : PlayerSublimeVo();
  std::vector<Cost> gems{{item::kGem, next.getStar_Prop()}};
  if (next.getRise_Prop() != 0) gems.push_back({item::kRiseGem, next.getRise_Prop()});
  gems_->setCosts(gems);
  const long long held = user().teamInfo.getCoin(), price = type_ == kNoType ? 0 : next.getCoin();
  cost_->setText(std::to_string(price));
  coins_->setText(std::to_string(held));
  coins_->setColor(held < price ? kTooFewCoins : kEnough);
}

void SublimePanel::showGain(Gain gain) {
  if (!player() || type_ == kNoType) return;
  // Both cases compare a level with the one below it. At level 12, Next compares 13 with 12. Once
  // the answer has stored 13, Reached compares the same two rows, so the gain played equals the
  // one previewed.
  const int level = chosenLevel() + (gain == Gain::Next ? 1 : 0);
  const PlayerSublimeVo from = sublimationAt(level - 1), to = sublimationAt(level);
  const size_t row = static_cast<size_t>(type_ - 1);
  EightValues points{};
  // The eight values lie in groups of three by type: indexes 0 to 2 for type 1, 3 to 5 for type 2,
  // and 6 and 7 for type 3. The others stay 0.
  for (size_t i = 0; i < points.size(); ++i)
    if (i / 3 == row) points[i] = to.getAdd_Value() - from.getAdd_Value();
  const int tenths = to.getAdd_Value_Pre() - from.getAdd_Value_Pre();
  const std::string percent = tenths > 0 ? "+" + tenthsAsPercent(tenths) : "";
  if (gain == Gain::Next) {
    attributes_->preview(points);
    rows_[row].percent->preview(percent);
  } else {
    attributes_->playGains(points);
    rows_[row].percent->playGain(percent);
  }
}

void SublimePanel::hidePreview() {
  attributes_->clearPreview();
  for (const TypeRow& row : rows_) row.percent->preview("");
}

void SublimePanel::resetAnimation() {
  // Drops the pending timer when the call comes early, or it would cut short a later animation.
  unschedule(&SublimePanel::resetAnimation);
  card_->removeByTag(kSublimeGlowTag);
  attributes_->stopGains();
  for (const TypeRow& row : rows_) row.percent->playGain("");
  // showGain() sets the percent of the chosen row only, and nothing at all without a type, so the
  // other rows must be emptied first.
  hidePreview();
  showGain(Gain::Next);
}

void SublimePanel::leftCardCallback() {
  bool anybody = false;
  // Looks for a candidate before the list is built, so that a tip appears when there is none.
  for (auto [id, owned] : user().playerDic) anybody |= owned.getRecruit() != 1 && hasRoomToSublime(owned);
  if (!anybody) return reinforceTip("none7star");
  auto list = make<ReinforceListLayer>();
  list->setSublimeCardList(lastPlayerId_);
  list->chooseOne({this, &SublimePanel::showPlayer});
}

void SublimePanel::typeChooseCallback(Control* button) {
  type_ = button->tag();
  // The player is unchanged here, so redraw() keeps the type just set.
  redraw();
}

void SublimePanel::guizeCallback() { CommonRulePop::show(kSublimeRule); }

void SublimePanel::onGetPropertyNum(PropertyModel& model) {
  // An item that the answer lacks keeps its former count.
  for (const int item : {item::kGem, item::kRiseGem})
    if (const PropertyVo* counted = model.propNumDic.at(item)) takeGemCount(item, counted->getPropNum());
}

void SublimePanel::takeGemCount(int item, int count) {
  gems_->setCount(item, count);
  if (item == item::kGem)
    user().teamInfo.setGem(count);
  else
    user().teamInfo.setRiseGem(count);
}

void SublimePanel::ptSublimeCallback() {
  // The missing gems are reported before the missing type. Coins aren't compared here; a failed
  // request is handled by showFailure() in onPlayerSublimeCb().
  if (const Cost* lacking = gems_->lacking())
    return reinforceTip(lacking->item == item::kGem ? "none_stargem" : "none_risegem");
  if (type_ == kNoType) return reinforceTip("chooseType");
  // A second request would overwrite the sent player and type while the first answer still needs
  // them.
  if (request_.waiting()) return;
  resetAnimation();
  // Another player or type can be chosen before the answer comes, so the answer uses these copies.
  sentPlayerId_ = playerId_;
  sentType_ = type_;
  request_.send(this, &SublimePanel::onPlayerSublimeCb, &PlayerSublimeModel::playerSublime, playerId_, type_);
}

void SublimePanel::onPlayerSublimeCb(PlayerSublimeModel& model) {
  // After a failure neither the counts nor the level are touched.
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Training)) return;
  takeGemCount(item::kGem, model.getStarProp());
  takeGemCount(item::kRiseGem, model.getRiseProp());
  TipUtil::getInstance()->setNeedRequestCostTip(1);
  PlayerInstanceVo* sublimed = user().playerDic.at(sentPlayerId_);
  if (sublimed) {
    sublimed->*kSublimations[sentType_ - 1].level = model.getLevel();
    playerChanged(*sublimed);
  }
  // Needed even if another player is shown by now, since the gem counts have changed.
  redraw();
  if (!sublimed || sentPlayerId_ != playerId_) return;

  showCard();
  card_->add(make<Particles>("upgreade1.plist"), Vec{0, 10 - card_->card().height() / 2}, 1, kSublimeGlowTag);
  // redraw() has already previewed the next level. That must go before the gain just reached is
  // played.
  hidePreview();
  showGain(Gain::Reached);
  // After two seconds the glow goes and the preview of the next level returns.
  scheduleOnce(&SublimePanel::resetAnimation, 2);
}
