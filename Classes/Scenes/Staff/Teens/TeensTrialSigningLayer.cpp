/*
 * Shows the trial players on offer, keeps one of them ticked and signs him under an entered name.
 * Loading, refreshing and signing all end in onGetMainInfoCb, which stores the new offer and
 * players and redraws the page. Box, tick and player share the slot index: selected_ is a slot,
 * and players_ is looked up by it. The tick is carried over by player id, because a slot may hold
 * somebody else after new data.
 */
#include "Scenes/Staff/Teens/TeensTrialSigningLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Staff/Teens/TeensCardInfoLayer.h"
#include "Scenes/Staff/Teens/TeensSetNamePop.h"
#include "Scenes/Staff/Teens/TeensTexts.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"

bool TeensTrialSigningLayer::init() {
  constexpr int kRule = 113;
  setUp("t_sign_bg1.jpg", "TeensTrialSigning.json");
  // Stays hidden until the first data arrive, so empty boxes are not seen.
  root_->setVisible(false);
  addAction("qianyue", {this, &TeensTrialSigningLayer::signBtnCallback});
  addRules(kRule);
  for (int i = 0; i < kSlots; ++i) {
    Widget* look = slot(i)->get("lookBtn");
    // The tag carries the slot to the callbacks, which subtract kFirstTag: 502 means slot 2. The
    // box and its look button share the same tag.
    slot(i)->setTag(kFirstTag + i);
    slot(i)->onChange(this, &TeensTrialSigningLayer::selectedStateEvent);
    look->setTag(kFirstTag + i);
    look->onTap(this, &TeensTrialSigningLayer::lookBtnCallback);
  }
  root_->get("shuxinBtn")->onTap(this, &TeensTrialSigningLayer::shuaxinBtnCallback);
  return true;
}

void TeensTrialSigningLayer::onEnter() {
  TeensPage::onEnter();
  if (isStale()) request_.ask(this, &TeensTrialSigningLayer::onGetMainInfoCb, &TeensModel::getTrialSignInfo);
}

// The ticked player stays ticked as long as he can be signed.
void TeensTrialSigningLayer::onGetMainInfoCb(TeensModel& model) {
  // The id has to be read before players_ is replaced; afterwards the slot would give the new
  // player. 0 means nobody was ticked.
  const long long ticked = players_.has(selected_) ? players_.at(selected_)->id() : 0;
  offer_ = model.trialSigningVo;
  players_ = model.playerDic;
  root_->setVisible(true);
  updateViewByData();
  updatePlayerList(ticked);
}

void TeensTrialSigningLayer::updateViewByData() {
  constexpr int kPriceTag = 350;
  root_->get<TextView>("lab_tip")->setText(offer_.getSignText());
  root_->get<TextView>("limitLa")->setText(formatted("%d/%d", offer_.getCurSignNum(), offer_.getMaxSignNum()));
  root_->get<TextView>("la2")->setText(texts::stadium("teensRefreshTime", offer_.getRefresTime()));

  // A free refresh shows a text without a currency icon; otherwise the price is in diamonds.
  const auto price = offer_.getFreeStatus() > 0
                         ? make<LabelCoin>(texts::stadium("teensFree"), 22.0f, Currency::None)
                         : make<LabelCoin>(std::to_string(offer_.getConsumeNum()), 22.0f, Currency::Diamond);
  price->setName("refresh price");
  // Takes away the label of the previous update, which would otherwise stay under the new one.
  root_->removeByTag(kPriceTag);
  root_->add(price, root_->get("shuxinBtn")->position() - Vec{price->width() / 2, 30}, 0, kPriceTag);
}

void TeensTrialSigningLayer::updatePlayerList(long long ticked) {
  constexpr float kPictureWidth = 173;
  // best is the free slot of highest quality, and kept is the slot of the player ticked before, if
  // he is still free. Qualities 2, 4, 4 with nobody taken give best 1, since an equal quality does
  // not replace an earlier one. If everybody is taken, best stays 0 and signBtnCallback refuses
  // that player.
  int best = 0, bestQuality = -1, kept = -1;
  for (int i = 0; i < kSlots; ++i) {
    CheckBox& box = *slot(i);
    const TeensPlayerVo* youth = players_.at(i);
    box.setVisible(youth);
    if (!youth) continue;
    const bool taken = youth->getIsChoose() != 0;
    if (!taken && youth->getPlayerQuality() > bestQuality) best = i, bestQuality = youth->getPlayerQuality();
    if (!taken && youth->id() == ticked) kept = i;
    box.get("tip")->setVisible(taken);
    box.get<ImageView>("title")->load(formatted("t_sign_playTag%d.png", youth->getPlayerQuality()));
    box.get<TextView>("name")->setText(youth->getTemplateName());
    ImageView& picture = *box.get<ImageView>("icon");
    // Scales only a picture that was loaded, as the factor comes from its own width: 346 wide
    // gives 0.5.
    if (picture.load(AuditUtil::getInstance()->getBigCard(youth->playerInstance.getImage())))
      picture.setScale(kPictureWidth / picture.width());
  }
  setCheckBtnState(kept < 0 ? best : kept);
}

void TeensTrialSigningLayer::setCheckBtnState(int index) {
  selected_ = index;
  for (int i = 0; i < kSlots; ++i) {
    slot(i)->setSelected(i == index);
    // The ticked box takes no touches, so a tap cannot untick it and leave the page without a
    // choice.
    slot(i)->setTouchable(i != index);
    slot(i)->get("icon")->setColor(i == index ? colors::white : Color{117, 117, 117});
  }
}

void TeensTrialSigningLayer::lookBtnCallback(Widget* button) {
  if (const TeensPlayerVo* youth = players_.at(button->tag() - kFirstTag))
    lookAside(make<TeensCardInfoLayer>(*youth, TeensCardInfoLayer::CardOnly));
}

void TeensTrialSigningLayer::shuaxinBtnCallback() {
  // Diamonds are checked only when the refresh is not free.
  if (offer_.getFreeStatus() <= 0 && !affordsDiamonds(offer_.getConsumeNum(), OutOfMoneyPop::Events)) return;
  request_.ask(this, &TeensTrialSigningLayer::onRefreshed, &TeensModel::refreshSignInfo);
}

void TeensTrialSigningLayer::onRefreshed(TeensModel& model) {
  // Drops the tick, so the best of the new players is chosen instead of the one ticked before.
  selected_ = -1;
  onGetMainInfoCb(model);
}

// Only opens the pop for the name; the signing request leaves in setPlayerName once a name is
// given.
void TeensTrialSigningLayer::signBtnCallback() {
  const TeensPlayerVo* youth = players_.at(selected_);
  if (!youth) return;
  if (youth->getIsChoose() != 0) return teens::tell("yiqianyue");
  namePop_ = Pop::show<TeensSetNamePop>(TeensSetNamePop::Signing,
                                        SetNamePop::Named(this, &TeensTrialSigningLayer::setPlayerName));
}

void TeensTrialSigningLayer::setPlayerName(const std::string& name) {
  // The player is looked up again by slot, and nothing is sent if the slot is empty by now.
  if (const TeensPlayerVo* youth = players_.at(selected_))
    request_.ask(this, &TeensTrialSigningLayer::onSetPlayerNameCb, &TeensModel::signPlayer, youth->id(), name);
}

void TeensTrialSigningLayer::onSetPlayerNameCb(TeensModel& model) {
  // The response to a signing carries the whole offer again, so the page is updated as after a
  // load, and the signed player can lose the tick if he now counts as taken.
  onGetMainInfoCb(model);
  if (namePop_) namePop_->close();
  teens::tell("setNameOk");
}
