/*
 * Shows the offers of other clubs to swap words and lets the player take one, publish his own or
 * look at those he has published. Entering the layer asks for the offers, and enterCb() rebuilds
 * the list and sets remainNum_ from the answer. Taking an offer changes the counts in words_ and
 * asks for the list again. The two pops report through publishStatusChanged(), which adjusts
 * remainNum_ and decides whether a pop opens next. The commands and some of the behavior come from
 * market_.
 */
#include "Scenes/Trades/Words/WordExchangeLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Trades/Words/WordPieces.h"
#include "Scenes/Trades/Words/WordPublishPop.h"
#include "Util/Helpers/RichStringParser.h"
#include "Util/Phone/AuditUtil.h"

bool WordExchangeLayer::init() {
  constexpr float kTitle = 50, kGap = 20;
  const float upper = LayoutHelp::getInstance()->getMidLayoutTop();
  add(make<Sprite>(market_.ground), size().middle(), -1);
  form_ = addLayout("WorldPuzzleExchange.json", {width() / 2, upper}, {0.5f, 1});
  form_->get("titleImg")->setVisible(false);
  addBackBar(*this, 1);
  auto* title = add(make<ImageView>("abus_title2.png"), width() / 2, upper - kTitle);
  title->setAnchor(0.5f, 1);
  list_ = add(make<ListView>(), Vec{0, bottom()}, 2);
  list_->setName("offers");
  // The list takes the height that is left between the bottom edge and the title, less a gap of
  // 20.
  list_->setSize(width(), upper - title->height() - kTitle - kGap - bottom());
  list_->setMargin(5);
  add(GmControl::createTextButton("fabujiaohuan", {this, &WordExchangeLayer::onFabuJiaohuan}), Vec{320, barButtonY()},
      2);
  add(GmControl::createImageButton("btn_text_jiaohuanhuishou.png", {this, &WordExchangeLayer::requestRecycleInfo}),
      Vec{560, barButtonY()}, 3);
  return true;
}

void WordExchangeLayer::onEnter() {
  SubLayer::onEnter();
  requestEnter();
}

void WordExchangeLayer::requestEnter() {
  model_.ask(this, &WordExchangeLayer::enterCb, &WordMarketModel::exchangeInfo, market_.commands, activityId_);
}

void WordExchangeLayer::enterCb(WordMarketModel& model) {
  remainNum_ = model.getRemainNum();
  form_->get("nothing")->setVisible(model.changeList.empty());
  // The rows are built anew with each answer, so nothing may hold on to a row or its button across
  // a request.
  list_->removeAll();
  for (const auto& offer : model.changeList) createCell(*offer);
}

void WordExchangeLayer::createCell(const AsianCupBusExchangeVo& offer) {
  auto* row = list_->append(make<Panel>(640.0f, 120.0f));
  row->add(make<ImageView>("panel007_gray.png"), 320, 60);
  row->add(make<ImageView>(AuditUtil::getInstance()->getClubIcon(offer.getIcon())), 113, 78)->setScale(0.7f);
  keepClear(row->add(make<TextView>(offer.getTeamName(), 20.0f), 113, 18));
  // The word ends the plain <t> part, stands in a <c6> part of its own and opens <t> again. This
  // works only inside the outer <t> pair added below. The name is escaped so that its characters
  // are not read as tags.
  const auto marked = [](int word) { return "</t><c6>" + RichStringParser::escape(wordName(word)) + "</c6><t>"; };
  auto* text = row->add(
      RichStringParser::parseRichString(
          "<t>" + texts::activity("abus_text3", marked(offer.getDebrisId()), marked(offer.getFriendDebrisId())) +
              "</t>",
          {500, 82}, true, true),
      200, 60);
  text->setAnchor(0, 0.5f);
  text->setScale(1.2f);
  auto* button =
      row->add(make<Button>("wp_img_exchangea.png", "wp_img_exchangeb.png", "wp_img_exchangea.png"), 540, 60);
  button->setName(formatted("take %d", offer.getId()));
  // The button carries its own copy of the offer, which stays valid when the model gets another
  // list.
  button->setUserObject(make<AsianCupBusExchangeVo>(offer));
  button->onTap(this, &WordExchangeLayer::jiaohuanBtnClick);
}

void WordExchangeLayer::jiaohuanBtnClick(Widget* button) {
  const Ref<AsianCupBusExchangeVo> offer(as<AsianCupBusExchangeVo>(button->userObject()));
  // taken_ is set only if the request is sent. It holds a reference, so the offer outlives its row
  // until exchangeCb() needs it.
  if (model_.send(this, &WordExchangeLayer::exchangeCb, &WordMarketModel::exchange, market_.commands, activityId_,
                  offer->getId()))
    taken_ = offer;
}

void WordExchangeLayer::exchangeCb(WordMarketModel& model) {
  constexpr int kGone = 9517;
  if (CommonTip::showFailure(model)) {
    // With this code, some markets ask for the list again, which replaces the rows. After other
    // failures the list stays as it is.
    if (model.getCode() == kGone && market_.asksAnewWhenGone) requestEnter();
    return;
  }
  CommonTip::show(texts::worldcup2018("exchangePuzzleSuccess"));
  // The player gives the word that the offer asks for and receives the one it holds. The local
  // counts are changed here because the request below fetches offers and remainNum_, not the
  // club's words.
  words_->change(taken_->getFriendDebrisId(), -1);
  words_->change(taken_->getDebrisId(), 1);
  requestEnter();
}

void WordExchangeLayer::onFabuJiaohuan() {
  if (auto* pop = Pop::show<WordPublishPop>(market_, activityId_, remainNum_, words_))
    pop->onPublishStatus = {this, &WordExchangeLayer::publishStatusChanged};
}

void WordExchangeLayer::requestRecycleInfo() {
  model_.ask(this, &WordExchangeLayer::recycleInfoCb, &WordMarketModel::recycleInfo, market_.commands, activityId_);
}

void WordExchangeLayer::recycleInfoCb(WordMarketModel& model) {
  if (auto* pop = Pop::show<OwnOffersPop>(market_, activityId_, model.publishList, words_))
    pop->onPublishStatus = {this, &WordExchangeLayer::publishStatusChanged};
}

// The change is added to remainNum_ until the next answer from the server overwrites it. If
// formFrom is 1 and remainNum_ is 0, a change of 1 opens the form to publish again. A negative
// change opens nothing.
void WordExchangeLayer::publishStatusChanged(int change) {
  remainNum_ += change;
  if (change < 0) return;
  // A change of 0 opens the form even below formFrom if the market has elseOwnOffers. With that
  // flag, a positive change that stays below formFrom leads to the player's own offers instead.
  if (remainNum_ >= market_.formFrom || (change == 0 && market_.elseOwnOffers)) return onFabuJiaohuan();
  if (market_.elseOwnOffers) requestRecycleInfo();
}
