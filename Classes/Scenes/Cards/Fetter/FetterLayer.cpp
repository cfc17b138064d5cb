/*
 * Runs the screen on which gifts, or the price of a breakthrough, raise the bond of one player. On
 * entry it asks for today's given counts, and that answer triggers a second request for the owned
 * counts. The answer to a gift or a breakthrough ends in takeBond(), which stores the bond, starts
 * the animation and switches panels. While rising_ is set the board keeps its old values, until a
 * tick each second finds the animation over and endRise() redraws the screen.
 */
#include "Scenes/Cards/Fetter/FetterLayer.h"

#include "Base/Texts.h"
#include "Data/Names/Goods.h"
#include "Model/Cards/Relation/RelationReader.h"
#include "Scenes/Cards/Fetter/FetterPops.h"
#include "Scenes/Cards/Fetter/GiftPanel.h"
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"
#include "engine/draw/armature.h"

namespace {

constexpr int kBreakProp = 1081, kFetterRule = 91, kRelationsGainFrom = 60;

// Returns true when the caller must stop. An answer that reports no failure but has no level is
// refused too, so it can't overwrite the stored bond.
bool refusesGift(const ReinforceModel& model) {
  if (CommonTip::showFailure(model)) return true;
  if (model.fetterGivingGift.getLevel() > 0) return false;
  CommonTip::show("data error");
  return true;
}

void udpatePlayerRelationAdd(int playerId) {
  if (!PlayerUtil::getInstance()->getHasFetterAdd(playerId)) return;
  for (const int stage : {1, 2}) {
    SelfPlayerRelationVo* relation = user().playerRelationDic.at(pairKey(playerId, stage));
    // Only a relation without the bonus gets it, so calling this again after later gifts changes
    // nothing.
    if (relation && relation->getFetterAdd() < 1) relation->setFetterAdd(kFavourRelationBonus);
  }
}

}  // namespace

bool FetterLayer::init() {
  setUp("fl_bg.jpg", "jbts");
  root_ = addLayout("FetterLayer.json", {width() / 2, LayoutHelp::getInstance()->getMidLayoutTop() - 65}, {0.5f, 1});
  bigCard_ = root_->addNode(make<CardItem>(), 320, 784, 2);
  bigCard_->setName("card");
  bigCard_->onTap(this, &FetterLayer::cardItemCb);
  board_ = make<BondBoard>(*root_);
  cover_ = add(make<TouchCover>());
  talk_ = make<BondTalk>(*root_->get<ListView>("dialog_list"));
  FetterGiftData::getInstance()->getAllFetterGiftData(gifts_);
  // Must precede addButtons(), whose one-key buttons are bound to giftPanel_.
  addPanels();
  addButtons();
  // Comes last because it uses the card, the talk and the list made above. Without a valid id it
  // returns at once.
  setBigCard(instanceId_);
  return true;
}

void FetterLayer::addPanels() {
  const Vec place{width() / 2, bottom() + 5};
  giftPanel_ = add(make<GiftPanel>(gifts_, bond_, Call<>(this, &FetterLayer::choiceChanged)), place);
  giftPanel_->closeButton().onTap(this, &FetterLayer::closeBtCallback);
  giftPanel_->setVisible(false);
  breakPanel_ = addLayout("FetterPanel2.json", place, {0.5f, 0});
  breakPanel_->get("btn_close")->onTap(this, &FetterLayer::closeBtCallback);
  breakPanel_->setVisible(false);
}

void FetterLayer::addButtons() {
  const auto put = [this](const Ref<ControlButton>& button, float x) {
    // The buttons share two places, x 320 and x 560, so they start hidden and updateBtnStatus()
    // shows at most one at each.
    button->setVisible(false);
    return add(button, Vec{x, barButtonY()}, 2);
  };
  const auto middle = [&](const char* key, Tap tap) { return put(GmControl::createTextButton(key, tap), 320); };
  const auto right = [&](const char* word, Tap tap) { return put(GmControl::createImageButton(word, tap), 560); };
  buttons_ = {.raise = middle("tshg", {this, &FetterLayer::promoteBtCallback}),
              .confirm = middle("queding", {this, &FetterLayer::confirmBtnEvent}),
              .breakOpen = middle("jbtp", {this, &FetterLayer::promoteBtCallback}),
              .breakThrough = middle("tupo", {this, &FetterLayer::topoBtnEvent}),
              .rule = right("btn_text_gz.png", {this, &FetterLayer::guizeBtCallback}),
              .oneKey = right("btn_text_yjxz1.png", {giftPanel_, &GiftPanel::chooseWithOneKey}),
              .cancelOneKey = right("btn_text_qxxz.png", {giftPanel_, &GiftPanel::clearCount})};
  buttons_.rule->setVisible(true);
}

void FetterLayer::onEnter() {
  SubLayer::onEnter();
  day_ = serverDay();
  const PlayerInstanceVo* shown = player();
  // setBigCard() doesn't touch bond_, so it is read again on each entry. Without a player it is an
  // empty bond of level 1.
  bond_ = shown ? BondProgress(*shown) : BondProgress();
  updateAllInfo();
  if (instanceId_ > 0)
    request_.ask(this, &FetterLayer::enterCb, &ReinforceModel::fetterGiftInfo, std::to_string(instanceId_));
  talk_->scrollToLast();
  // This tick brings the next line of talk and also notices the end of a rise.
  scheduleUntilExit(1, &FetterLayer::laterUpdateList);
}

void FetterLayer::onExit() {
  // Ends a running rise at once, so that neither the animation nor the touch cover is left over
  // for the next entry.
  endRise();
  closeBtCallback();
  SubLayer::onExit();
}

// The panel needs the counts in a late response, so the response is only held back while gifts are chosen.
bool FetterLayer::isUndoneByAnswer() const { return isUnfinished() && !giftPanel_->choice().empty(); }

PlayerInstanceVo* FetterLayer::player() const { return user().playerDic.at(instanceId_); }

void FetterLayer::setBigCard(long long instanceId) {
  if (instanceId <= 0) return;
  // An answer for the previous card would otherwise be stored under the new player's id.
  request_.drop();
  instanceId_ = instanceId;
  const PlayerInstanceVo* shown = player();
  playerId_ = shown ? shown->getPlayerId() : 0;
  // Today's given counts belong to the previous player. They stay 0 until enterCb() brings those
  // of the new one.
  for (auto [id, gift] : gifts_) gift.setUseNum(0);
  talk_->begin(playerId_);
  showTalk(false);
  closeBtCallback();
}

// ---- what is shown

void FetterLayer::updateAllInfo() {
  if (!player()) return bigCard_->clearData();
  bigCard_->setConfigData(make<ConfigCardItem>(*player()));
  board_->show(bond_);
  choiceChanged();
}

void FetterLayer::choiceChanged() {
  // During a rise the bar belongs to the animation, and a preview would overwrite it.
  if (!rising_) board_->preview(bond_, giftPanel_->pendingExp());
  updateBtnStatus();
}

void FetterLayer::updateBtnStatus() {
  const bool closed = openPanel_ == OpenPanel::None && player(), gives = openPanel_ == OpenPanel::Gifts;
  // Exactly one of the three right buttons shows: the rule, or with open gifts below the top
  // level, one-key choice or its cancellation.
  const bool offersOneKey = gives && !bond_.isTop();
  buttons_.raise->setVisible(closed && !bond_.mustBreak());
  buttons_.breakOpen->setVisible(closed && bond_.mustBreak());
  buttons_.breakThrough->setVisible(openPanel_ == OpenPanel::Break);
  buttons_.confirm->setVisible(gives);
  buttons_.confirm->setEnabled(!giftPanel_->choice().empty());
  buttons_.rule->setVisible(!offersOneKey);
  buttons_.oneKey->setVisible(offersOneKey && !giftPanel_->isOneKey());
  buttons_.cancelOneKey->setVisible(offersOneKey && giftPanel_->isOneKey());
}

void FetterLayer::showPanel(OpenPanel panel) {
  // Set first, because updateBtnStatus() chooses the buttons by it.
  openPanel_ = panel;
  giftPanel_->setVisible(panel == OpenPanel::Gifts);
  breakPanel_->setVisible(panel == OpenPanel::Break);
  if (panel == OpenPanel::Gifts) giftPanel_->showOwned();
  if (panel == OpenPanel::Break) showBreakPrice();
  giftPanel_->reset();
}

void FetterLayer::showBreakPrice() {
  constexpr int kIconTag = 202;
  const int price = bond_.row().getBreakNum();
  auto* label = breakPanel_->get<TextView>("lab_num");
  label->setText(formatted("%d/%d", breakPropCount_, price));
  label->setColor(breakPropCount_ >= price ? colors::green : colors::red);

  // The price is shown again after each change of the counts, and without this the icons would
  // pile up.
  breakPanel_->removeByTag(kIconTag);
  if (bond_.row().getBreakProp() <= 0) return;
  const GoodsVo goods(goods::kItem, bond_.row().getBreakProp(), price);
  if (const auto icon = goodsIcon(goods, {.tells = true}))
    breakPanel_->addNode(icon, 302, 95, 1, kIconTag)->setScale(80 / icon->width());
}

void FetterLayer::showTalk(bool shown) {
  // The card moves aside to make room for the talk, and returns to the middle when the list is
  // hidden.
  bigCard_->setX(shown ? 128 : 320);
  root_->get("dialog_list")->setVisible(shown);
}

void FetterLayer::laterUpdateList() {
  talk_->showNextLine();
  // Safe to repeat at every tick, as endRise() does nothing unless a rise is under way.
  if (!board_->isPlaying()) endRise();
}

void FetterLayer::endRise() {
  // Clears the flag before the redraw, so that choiceChanged() may draw the preview again.
  if (!std::exchange(rising_, false)) return;
  board_->stopPlaying();
  cover_->hide();
  updateAllInfo();
}

// ---- taps

void FetterLayer::cardItemCb() {
  // The card can't be changed while an answer for it is due.
  if (request_.waiting()) return;
  const auto list = make<ReinforceListLayer>();
  list->setFetterCardList(instanceId_);
  list->chooseOne({this, &FetterLayer::setBigCard});
}

void FetterLayer::guizeBtCallback() { CommonRulePop::show(kFetterRule); }

void FetterLayer::promoteBtCallback() { showPanel(bond_.mustBreak() ? OpenPanel::Break : OpenPanel::Gifts); }

void FetterLayer::confirmBtnEvent() {
  const std::vector<OneKeyGiftVo>& choice = giftPanel_->choice();
  if (choice.empty()) return;
  // A choice by hand sends its first entry alone. A one-key choice sends all as id and count: 2 of
  // gift 5 and 1 of gift 7 become "5-2#7-1".
  if (!giftPanel_->isOneKey()) return requestPromote(choice.front().propId, choice.front().propNum);
  std::string gifts;
  for (const OneKeyGiftVo& gift : choice)
    gifts += formatted(gifts.empty() ? "%d-%d" : "#%d-%d", gift.propId, gift.propNum);
  request_.send(this, &FetterLayer::oneKeyPromotCb, &ReinforceModel::oneKeyfetterPlayer, std::to_string(instanceId_),
                gifts, talk_->lastPlayerTalkId());
}

void FetterLayer::topoBtnEvent() {
  const PlayerFetterVo& price = bond_.row();
  if (breakPropCount_ >= price.getBreakNum()) return requestPromote(price.getBreakProp(), price.getBreakNum());
  CommonTip::show(texts::reinforce("fl_tupo_no_pro"));
}

void FetterLayer::requestPromote(int propId, int count) {
  // The id is noted only if the request really went out. A tap that sends nothing must not change
  // which gift the awaited answer is booked on.
  if (request_.send(this, &FetterLayer::promotCb, &ReinforceModel::fetterPlayer, std::to_string(instanceId_), propId,
                    count, talk_->lastPlayerTalkId()))
    sentPropId_ = propId;
}

// ---- responses

void FetterLayer::enterCb(ReinforceModel& model) {
  if (gifts_.empty()) return;
  std::string items;
  for (auto [id, gift] : gifts_) {
    const PlayerFetterGiftVo* given = model.fetterGiftDic.at(id);  // null: not given today
    gift.setUseNum(given ? given->getUseNum() : 0);
    // Each id brings its own dash and the breakthrough item closes the list: gifts 5 and 7 give
    // "5-7-1081".
    items += formatted("%d-", id);
  }
  counts_.ask(this, &FetterLayer::onGetPropNumCb, &PropertyModel::getSomePropertyNum,
              items + std::to_string(kBreakProp));
}

void FetterLayer::onGetPropNumCb(PropertyModel& model) {
  const auto owned = [&](long long item) {
    // An item missing from the answer counts as 0.
    const PropertyVo* loaded = model.propNumDic.at(item);
    return loaded ? loaded->getPropNum() : 0;
  };
  for (auto [id, gift] : gifts_) gift.setPropNum(owned(id));
  breakPropCount_ = owned(kBreakProp);
  // Shows the panel that is already open once more, now with the loaded counts.
  showPanel(openPanel_);
}

void FetterLayer::promotCb(ReinforceModel& model) {
  if (refusesGift(model)) return;
  const PlayerFetterGivingGiftVo& answer = model.fetterGivingGift;
  // bond_ is still the one from before the answer, so it tells whether a breakthrough or a gift
  // was paid for.
  if (bond_.mustBreak()) {
    breakPropCount_ = answer.getPropNum();
  } else if (PlayerFetterGiftVo* gift = gifts_.at(sentPropId_)) {
    gift->setPropNum(answer.getPropNum());
    gift->setUseNum(answer.getPropTodayNum());
  }
  // takeAwards() adds to the counts, so it must run after they were set from the answer above. As
  // an argument it also runs before takeBond() redraws the panels.
  takeBond(answer, takeAwards(answer));
}

void FetterLayer::oneKeyPromotCb(ReinforceModel& model) {
  if (refusesGift(model)) return;
  for (auto [id, left] : model.fetterGiftDic) {
    PlayerFetterGiftVo* gift = gifts_.at(id);
    // Ids that this screen doesn't list are skipped.
    if (!gift) continue;
    gift->setPropNum(left.getPropNum());
    gift->setUseNum(left.getUseNum());
  }
  takeBond(model.fetterGivingGift, false);
}

// Adds the goods that the player gives in return. Returns whether a pop shows them.
bool FetterLayer::takeAwards(const PlayerFetterGivingGiftVo& answer) {
  if (answer.getAwardStatus() != 1 || answer.propDic.empty()) return false;
  // The goods can themselves be gifts or the breakthrough item, so this screen's own counts must
  // grow along with the team's.
  for (auto [key, goods] : answer.propDic) {
    PropertyUtil::updateProperty(goods.getGoodsType(), goods.getGoodsId(), goods.getGoodsNum());
    if (PlayerFetterGiftVo* gift = gifts_.at(goods.getGoodsId()))
      gift->setPropNum(gift->getPropNum() + goods.getGoodsNum());
    if (goods.getGoodsId() == kBreakProp) breakPropCount_ += goods.getGoodsNum();
  }
  Pop::show<FetterGiftPop>(GoodsList(answer.propDic));
  return true;
}

void FetterLayer::storeBond(const PlayerFetterGivingGiftVo& answer) {
  const auto bond = make<PlayerFetterItemVo>();
  bond->setPlayerId(playerId_);
  bond->setLevel(answer.getLevel());
  bond->setExp(answer.getExp());
  // Has to be stored before bond_ is rebuilt below, since BondProgress reads the team's record.
  user().playerFetterDic.set(playerId_, bond);
  if (answer.getLevel() >= kRelationsGainFrom) udpatePlayerRelationAdd(playerId_);
  if (PlayerInstanceVo* owned = player()) {
    // A value of 0 leaves the card's old one in place.
    if (answer.getZhanli() > 0) owned->setZhanLi(answer.getZhanli());
    bond_ = BondProgress(*owned);
  }
}

void FetterLayer::takeBond(const PlayerFetterGivingGiftVo& answer, bool popShown) {
  // Finishes an earlier rise while bond_ still has the values it was leading to.
  endRise();
  // A copy, because storeBond() replaces bond_ and the animation needs both states.
  const BondProgress before = bond_;
  storeBond(answer);
  // A breakthrough counts as a rise even if the experience stays the same.
  const bool broke = before.mustBreak(), rose = broke || bond_.exp() > before.exp();
  // Bonds are kept by player id, so each owned card of this player has changed, not just the one
  // shown.
  for (auto [id, card] : user().playerDic)
    if (rose && card.getPlayerId() == playerId_) playerChanged(card, Announce::InLineup);

  if (const PlayerFetterTalkVo* talk = answer.talkDic.at(0)) {
    talk_->queue(*talk);
    // After a breakthrough the lines are queued, but the list isn't brought up for them.
    if (!broke) showTalk(true);
  }
  // Off stage nothing is animated, and the last line of this method redraws the screen at once.
  rising_ = rose && isOnStage();
  if (rising_) {
    board_->playRise(before, bond_);
    giftPanel_->playGiven(static_cast<long long>(bond_.exp()) - before.exp());
    if (broke) popShown |= celebrateBreak(before);
    // The cover goes up only when no pop does. endRise() takes it away.
    if (!popShown) cover_->show();
  }

  giftPanel_->showOwned();
  giftPanel_->clearCount();
  // A paid breakthrough closes its panel. Gifts that bring the bond to a level with a price open
  // the breakthrough panel instead.
  if (broke || bond_.mustBreak()) showPanel(broke ? OpenPanel::None : OpenPanel::Break);
  if (!rising_) updateAllInfo();
}

// Returns whether a pop shows a new stage.
bool FetterLayer::celebrateBreak(const BondProgress& before) {
  constexpr int kSparks = 201;
  // Removes the sparks of an earlier breakthrough, which carry the same tag.
  bigCard_->removeByTag(kSparks);
  bigCard_->add(make<Particles>("upgreade1.plist"), Vec{bigCard_->width() / 2, 10}, 3, kSparks);
  // A breakthrough can raise the level within a stage. Then no pop appears, and takeBond() may
  // raise the cover.
  if (bond_.stage() <= before.stage()) return false;
  Pop::show<FetterGiftPop>(before.stage() + 1);
  return true;
}
