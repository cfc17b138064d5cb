/*
 * Lets the user pick who receives the source's training, shows the costs and the refund, and has
 * the server carry out the transfer. The screen works on shared records: an answer is written into
 * them first, then showPlayers(), showRefund() and updateCosts() draw the result. Costs and refund
 * depend on the source alone, so a new target needs just showPlayers(). The action button leads
 * through inheritBtnCallback(), a question, sureInheritBackCall() and the request to
 * onInheritPlayerCb().
 */
#include "Scenes/Staff/Teens/TeensInheritLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Model/Staff/Teens/TeensRules.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Effects/AnimateCommon.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Staff/Teens/TeensParts.h"
#include "Scenes/Staff/Teens/TeensPlayerListLayer.h"
#include "Scenes/Staff/Teens/TeensTexts.h"

namespace {

constexpr float kGoodsWidth = 88, kGoodsRoom = 560;
constexpr TextKey kPrice{texts::reinforce, "tr_cost_coin"}, kTooFewItems{texts::reinforce, "notEnoughProperty"};

}  // namespace

TeensInheritLayer::TeensInheritLayer(const Ref<TeensPlayerVo>& source, TeensSquad squad, const Call<>& done)
    : source_(source), candidates_(std::move(squad)), done_(done) {
  // The source cannot inherit from itself, and promoted players are no targets.
  std::erase_if(candidates_, [&](const auto& youth) { return youth->isPromoted() || youth->id() == source->id(); });
}

bool TeensInheritLayer::init() {
  constexpr int kRule = 127;
  constexpr float kDepth = 987, kTitle = 68, kFoot = 112;
  const LayoutHelp& area = *LayoutHelp::getInstance();
  setUp("rl_bkg.jpg", "qxcc", {.strip = true});
  root_ = addSheet(*this, kDepth, kTitle, kFoot)->add(loadLayout("teensInherit.json"), 0, area.getMidLayoutTop());
  leftCard_ = root_->add(make<CardItem>(), 145, -258);
  rightCard_ = root_->add(make<CardItem>(), 495, -258);
  rightCard_->setName("target");
  rightCard_->onTap(this, &TeensInheritLayer::bigCardCallback);

  const float foot = area.getOffsetBottom();
  price_ = add(make<LabelCoin>("", 20.0f, Currency::Coin), 20, foot + 95);
  price_->setColor(colors::white);
  add(make<BalanceLabel>(texts::reinforce("tr_own_coin"), 20.0f, Currency::Coin, false), width() - 20, foot + 95)
      ->setColor(colors::white);
  add(CommonRulePop::button(kRule), Vec{560, foot + 32}, 2);
  inherit_ =
      add(GmControl::createTextButton("qycc", {this, &TeensInheritLayer::inheritBtnCallback}), width() / 2, foot + 32);
  // The costs are left to onEnter(), which also runs when the screen is shown again.
  showPlayers();
  showRefund();
  return true;
}

void TeensInheritLayer::onEnter() {
  SubLayer::onEnter();
  // After a visit to the list of players the costs are still right, so the flag skips one update
  // and is cleared in the same step. Any other entry asks for the numbers of the items again.
  if (!std::exchange(choosing_, false)) updateCosts();
  if (loadedState_.isOld()) request_.ask(this, &TeensInheritLayer::takeSquad, &TeensModel::getPlayerManageInfo);
}

void TeensInheritLayer::takeSquad(TeensModel& model) {
  // The time is noted at once, so that the next onEnter() does not load the same data again while
  // it is fresh.
  loadedState_.note();
  for (auto [place, loaded] : model.playerDic) {
    // The records are updated in place and not replaced, so every holder of a reference sees the
    // new values. Players missing in the answer keep their old ones.
    if (loaded.id() == source_->id()) source_->update(loaded);
    for (const Ref<TeensPlayerVo>& youth : candidates_)
      if (loaded.id() == youth->id()) youth->update(loaded);
  }
  showPlayers();
  showRefund();
  updateCosts();
}

void TeensInheritLayer::showPlayers() {
  const int given = source_->getTotalTrainVal(), own = target_ ? target_->getTotalTrainVal() : 0;
  leftCard_->setConfigData(make<ConfigCardItem>(source_->playerInstance));
  if (target_) rightCard_->setConfigData(make<ConfigCardItem>(target_->playerInstance));
  root_->get("vacant")->setVisible(!target_);
  root_->get<TextView>("sourceValue")->setText(given);
  root_->get<TextView>("targetValue")->setText(own);
  // The target ends with the higher of the two values, not with their sum: 300 given to 120 shows
  // +180, and 100 given to 120 shows +0.
  root_->get<TextView>("gain")->setText(formatted("(+%d)", target_ ? std::max(given, own) - own : 0));
  // The gain is placed after both texts are set, because its place depends on the value before it.
  putBehind(*root_->get("gain"), *root_->get("targetValue"));
  // Without a target there is nothing to confirm, so the button stays disabled until one is
  // chosen.
  inherit_->setEnabled(bool(target_));
}

void TeensInheritLayer::showRefund() {
  constexpr float kSteps[] = {0, 0, 270, 180, 140, 120};  // by the number of goods
  const teens::Items refund = teens::refundOf(*source_);
  // Up to five goods take their step from the table, so three stand 180 apart. More goods share
  // the room evenly: seven get 560 / 7 = 80.
  const float step =
      refund.size() < std::size(kSteps) ? kSteps[refund.size()] : kGoodsRoom / static_cast<float>(refund.size());
  // Icons shrink to the step so that they do not overlap: seven goods are 80 wide instead of 88.
  // One item has the step 0 and therefore needs the full width set here.
  const float size = refund.size() < 2 ? kGoodsWidth : std::min(kGoodsWidth, step);
  root_->get("noRefund")->setVisible(refund.empty());
  showGoods(*root_->get("refund"), refund, {.first = {0, -15}, .width = size, .step = step, .centred = true});
}

void TeensInheritLayer::updateCosts() {
  CommonPlayerInheritConsume::getInstance()->getPlayerInheritInfoByType(source_->getAssessmentId(), cost_);
  std::vector<int> items;
  for (const auto& [id, count] : teens::pairsOf(cost_.getPropStr())) items.push_back(id);
  // Old numbers are dropped before the new request, since a transfer uses items up. The costs are
  // drawn at once and again when the numbers arrive.
  held_.forget();
  held_.ask(items, {this, &TeensInheritLayer::showCosts});
  showCosts();
}

void TeensInheritLayer::showCosts() {
  price_->setText(kPrice.text(cost_.getCoin()));
  const teens::Items needed = teens::itemsOf(cost_.getPropStr());
  // One or two items stand at fixed places, -90 and 90. From three on they are centred and share
  // the room, so four are 140 apart.
  const bool many = needed.size() > 2;
  const auto icons = showGoods(*root_->get("costs"), needed,
                               {.first = {many ? 0.0f : -90.0f, 15},
                                .width = kGoodsWidth,
                                .step = many ? kGoodsRoom / static_cast<float>(needed.size()) : 180,
                                .centred = many,
                                .counts = false});
  for (size_t i = 0; i < icons.size(); ++i) {
    // The icons are in the order of the needed items, so one index serves both.
    const int have = held_[needed[i]->getGoodsId()], need = needed[i]->getGoodsNum();
    icons[i]->add(make<TextView>(formatted("%d/%d", have, need), 26.0f, have < need ? teens::kRed : colors::green),
                  icons[i]->width() / 2, -25);
  }
}

// Items whose number is not loaded yet are not checked here: the server does so.
bool TeensInheritLayer::lacksItems() const {
  return std::ranges::any_of(teens::pairsOf(cost_.getPropStr()), [this](const auto& need) {
    return held_.knows(need.first) && held_[need.first] < need.second;
  });
}

void TeensInheritLayer::bigCardCallback() {
  // Set before the list opens, so that the onEnter() on the way back finds it.
  choosing_ = true;
  LayerController::getInstance()->pushSubLayer(make<TeensPlayerListLayer>(
      candidates_, target_ ? target_->id() : 0, TeensPlayerListLayer::Done(this, &TeensInheritLayer::chooseCallback)));
}

void TeensInheritLayer::chooseCallback(TeensPlayerVo* target) {
  target_ = Ref<TeensPlayerVo>(target);
  showPlayers();
}

void TeensInheritLayer::inheritBtnCallback() {
  // The cheap local checks come before the question, so the user is not asked to confirm something
  // that is refused here anyway.
  if (lacksItems()) return void(CommonTip::show(kTooFewItems.text()));
  if (source_->getTotalTrainVal() <= 0) return teens::tell("noinherit");
  CsCommonPop::show("", texts::teens("inherit_sureTips"), {this, &TeensInheritLayer::sureInheritBackCall});
}

void TeensInheritLayer::sureInheritBackCall() {
  // The target is tested again because its id is read here, some time after the button was tapped.
  if (target_)
    request_.ask(this, &TeensInheritLayer::onInheritPlayerCb, &TeensModel::inheritPlayer, source_->id(), target_->id());
}

void TeensInheritLayer::onInheritPlayerCb(TeensModel& model) {
  // Both records are updated before anything is drawn, because the refund and the costs are
  // computed from the source. A record that the answer lacks stays as it is.
  if (model.teensPlayerVo) source_->update(*model.teensPlayerVo);
  if (model.targetPlayerVo) target_->update(*model.targetPlayerVo);
  // The goods are kept in a member because showBackProp() needs them after this method has
  // returned.
  refunded_ = model.goodsDic;
  gainGoods(refunded_);
  showPlayers();
  showRefund();
  updateCosts();
  AnimateCommon::show({"ntr_chuan.png", "ntr_cheng.png", "skillBreak_cheng.png", "skillBreak_gong.png"},
                      {this, &TeensInheritLayer::showBackProp});
  // The owner is told last, when the shared records already hold the new values.
  done_();
}

void TeensInheritLayer::showBackProp() {
  // A transfer without a refund ends with the animation and opens no pop.
  if (!refunded_.empty()) PropertyPop::show(refunded_);
}
