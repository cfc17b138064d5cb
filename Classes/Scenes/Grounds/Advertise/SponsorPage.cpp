/*
 * Sends the player's requests to claim a deal or to give one up, and puts what follows a response
 * in order. A claim's event is stored before its awards are shown. Closing the awards runs
 * outoExit(), which shows the event's text and is also the callback of that text. Once no event is
 * left, claimIsOver() lets the page go on.
 */
#include "Scenes/Grounds/Advertise/SponsorPage.h"

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"

void SponsorPage::onEnter() {
  AdvertisePage::onEnter();
  load();
}

void SponsorPage::refreshEvery(float seconds) {
  unschedule(&SponsorPage::refresh);
  if (seconds > 0) schedule(&SponsorPage::refresh, seconds);
}

// ---- giving up

void SponsorPage::askToGiveUp(int brandId, SecondsLeft left) {
  CsCommonPop::show("", texts::advertise("ad_giveup"), {this, &SponsorPage::requestFangqi, Running{brandId, left}},
                    Align::Left);
}

// The deal can end while the question is open. It is not given up then, since its award can be claimed.
void SponsorPage::requestFangqi(const Running& deal) {
  if (deal.brandId > 0 && deal.left > 0) request_.send(this, &SponsorPage::onFangqiCb, &Model::getFangqi, deal.brandId);
}

void SponsorPage::onFangqiCb(Model& model) {
  if (!CommonTip::showFailure(model)) CommonTip::show(texts::advertise("ad_alraedy_giveup"));
  reloadIfDone(model);
}

void SponsorPage::reloadIfDone(const Model& model) {
  if (model.getCode() == code::kSuccess || model.getCode() == Model::kChanged) load();
}

// ---- claiming

void SponsorPage::claim(int brandId) { request_.ask(this, &SponsorPage::onLingquCb, &Model::getLingqu, brandId); }

void SponsorPage::onLingquCb(Model& model) { takeAwards(model); }

void SponsorPage::takeAwards(Model& model) {
  keepEvent(model.getEventStatus(), model.getEventDesc());
  // Off stage nothing is shown, so outoExit() does not run and the event stays stored for a later
  // showEvent().
  if (isOnStage())
    gainAndShow(model.awardDic, {this, &SponsorPage::outoExit});
  else
    gainGoods(model.awardDic);
}

void SponsorPage::outoExit() {
  if (!showEvent({this, &SponsorPage::outoExit})) claimIsOver();
}

// ---- events

void SponsorPage::keepEvent(int status, const std::string& text) {
  eventStatus_ = status;
  eventDesc_ = text;
}

bool SponsorPage::showEvent(const PopCallback& read) {
  // The status is cleared before the text is shown. With status 1 the first call shows the text
  // and returns true; the call from the text's callback then finds 0 and returns false, which ends
  // the chain.
  if (std::exchange(eventStatus_, 0) != 1) return false;
  CsCommonPop::tell("", eventDesc_, read, Align::Left);
  return true;
}
