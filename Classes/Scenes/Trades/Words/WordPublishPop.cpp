/*
 * Two pops use the same layout: one composes an offer, the other pages through the club's own
 * offers, and each hides what only the other needs. A request notes the word or offer it concerns;
 * its callback then corrects the shared word list and reports through onPublishStatus. The report
 * is -1 for a new offer, 1 for an ended one, and 0 when the player asks for the form.
 */
#include "Scenes/Trades/Words/WordPublishPop.h"

#include "Base/Texts.h"
#include "Data/Items/Property.h"
#include "Data/Names/Goods.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Trades/Words/AsianCupBusChoosePop.h"
#include "Scenes/Trades/Words/WordPieces.h"

namespace {

// Gives both pops the same starting state with the optional parts hidden. It has to run before a
// pop decides which of them to show, or it would hide them again.
void useWordLayout(Widget& layout, Pop& pop) {
  dressWordPop(pop, layout);
  for (const char* hidden : {"midTip", "hasPublishTxt", "leftBtn", "rightBtn"}) layout.get(hidden)->setVisible(false);
}

void showAction(Widget& button, bool shown) {
  button.setVisible(shown);
  button.setEnabled(shown);
}

void showWord(Widget& side, int id) {
  constexpr int kIcon = 100;
  // The icon carries a fixed tag so that a second choice replaces the first icon and does not lie
  // on top of it.
  side.removeByTag(kIcon);
  side.addNode(goodsIcon(GoodsVo(goods::kItem, id)), 0, -6, 3, kIcon);
  side.get("txtHao")->setVisible(true);
  side.get("word")->setVisible(true);
  side.get<TextView>("word")->setText(wordName(id));
}

}  // namespace

bool WordPublishPop::init() {
  if (!setUp({.board = ""})) return false;
  layout_ = addLayout("AsianCupBusPublish.json");
  useWordLayout(*layout_, *this);
  for (const char* other : {"recycleBtn", "deleteBtn"}) showAction(*layout_->get(other), false);
  layout_->get("pageView")->setVisible(false);
  Widget* sides = layout_->get("panel_exchange");
  for (const char* side : {"left", "right"}) {
    sides->get(side)->get("txtHao")->setVisible(false);
    sides->get(side)->get("word")->setVisible(false);
    sides->get(side)->get<Button>("add")->load("clan_add.png", "clan_add.png", "clan_add.png");
  }
  sides->get("left")->get("add")->onTap(this, &WordPublishPop::addBtnClick1);
  sides->get("right")->get("add")->onTap(this, &WordPublishPop::addBtnClick2);
  layout_->get("publishBtn")->onTap(this, &WordPublishPop::publishBtnClick);
  // Nothing is chosen yet; choose() enables the button later.
  layout_->get("publishBtn")->setEnabled(false);
  layout_->get("hasPublishTxt")->setVisible(remainNum_ < 1);
  return true;
}

void WordPublishPop::addBtnClick1() {
  if (auto* pop = Pop::show<AsianCupBusChoosePop>(*words_, given_))
    pop->onChosen = {this, &WordPublishPop::addChooseCb1};
}

// The wanted word is chosen from all properties, unlike the given one, which comes from the club's
// own list.
void WordPublishPop::addBtnClick2() {
  std::vector<Ref<PropertyVo>> all;
  Property::getInstance()->getPropertys(all);
  if (auto* pop = Pop::show<AsianCupBusChoosePop>(all, wanted_, given_))
    pop->onChosen = {this, &WordPublishPop::addChooseCb2};
}

// The word is stored while the argument is evaluated, so choose() already sees the new value when
// it checks both sides.
void WordPublishPop::addChooseCb1(int word) { choose("left", given_ = word); }
void WordPublishPop::addChooseCb2(int word) { choose("right", wanted_ = word); }

void WordPublishPop::choose(const char* side, int word) {
  showWord(*layout_->get("panel_exchange")->get(side), word);
  // An id of 0 stands for a side without a choice. With given_ 5 and wanted_ 0 the button stays
  // disabled, and with no offers left it stays so even when both are set.
  layout_->get("publishBtn")->setEnabled(given_ && wanted_ && remainNum_ >= 1);
}

void WordPublishPop::publishBtnClick() {
  if (model_.ask(this, &WordPublishPop::publishCb, &WordMarketModel::publishExchange, market_.commands, activityId_,
                 wanted_, given_))
    sent_ = given_;
}

void WordPublishPop::publishCb() {
  // This reference keeps the pop alive through the handler of onPublishStatus, because close() is
  // still called on it afterwards.
  const Ref<Pop> held(this);
  words_->change(sent_, -1);
  // A market with an empty key shows no confirming text.
  if (*market_.published) CommonTip::show(texts::activity(market_.published));
  onPublishStatus(-1);
  close();
}

bool OwnOffersPop::init() {
  if (!setUp({.board = ""})) return false;
  layout_ = addLayout("AsianCupBusPublish.json");
  useWordLayout(*layout_, *this);
  layout_->get<ImageView>("title")->load("wp_img_title_back.png");
  layout_->get("panel_exchange")->setVisible(false);
  layout_->get("publishBtn")->onTap(this, &OwnOffersPop::publishBtnClick);
  // Both buttons share one handler, as pageLogic() shows at most one of them and the request
  // carries the offer's own status.
  for (const char* end : {"recycleBtn", "deleteBtn"}) layout_->get(end)->onTap(this, &OwnOffersPop::shanchuBtnClick);
  layout_->get("leftBtn")->onTap(this, &OwnOffersPop::leftBtnCallback);
  layout_->get("rightBtn")->onTap(this, &OwnOffersPop::rightBtnCallback);
  layout_->get("midTip")->setVisible(offers_.empty());
  pages_ = layout_->get<PageView>("pageView");
  pages_->setVisible(true);
  pages_->onTurn(this, &OwnOffersPop::pageLogic);
  // Pages are added in the order of offers_, so a page number is also the index of its offer.
  // pageLogic() and shanchuBtnClick() depend on this.
  for (const auto& offer : offers_) addOffer(*offer);
  pageLogic();
  return true;
}

void OwnOffersPop::addOffer(const AsianCupBusRecycleVo& offer) {
  auto page = loadLayout("AsianCupBusRecycleItem.json");
  showWord(*page->get("left"), offer.getGivePropId());
  showWord(*page->get("right"), offer.getGetPropId());
  page->get("nobodyex")->setVisible(!offer.isTaken());
  page->get("successImg")->setVisible(offer.isTaken());
  Widget* taker = page->get("txtPanel");
  taker->setVisible(offer.isTaken());
  constexpr float kNameRoom = 320;
  auto *name = taker->get<TextView>("friendname"), *rest = taker->get<TextView>("Label_36");
  putName(*name, offer.getTeamName(), kNameRoom);
  // Centres the name and the text after it as one line. In a panel 400 wide, a name of 100 and a
  // rest of 200 put the name at 50 and the rest at 150. The name must be set first, since its
  // width counts.
  name->setX((taker->width() - name->width() - rest->width()) / 2);
  rest->setX(name->position().x + name->width());
  pages_->addPage(page);
}

void OwnOffersPop::pageLogic() {
  showPageArrows(*layout_->get("leftBtn"), *layout_->get("rightBtn"), *pages_);
  const int page = pages_->current();
  // Without offers this is false, so neither way to end an offer is shown and only the publish
  // button remains.
  const bool any = page >= 0 && page < static_cast<int>(offers_.size());
  const bool isTaken = any && offers_[static_cast<size_t>(page)]->isTaken();
  showAction(*layout_->get("recycleBtn"), isTaken);
  showAction(*layout_->get("deleteBtn"), any && !isTaken);
  showAction(*layout_->get("publishBtn"), offers_.empty());
}

void OwnOffersPop::shanchuBtnClick() {
  const size_t page = static_cast<size_t>(pages_->current());
  // A negative page turns into a huge unsigned number and fails the first test. Taps while the
  // pages still move are ignored, as the current page may not be the one the player means.
  if (page >= offers_.size() || !areAtRest(*pages_)) return;
  const Ref<AsianCupBusRecycleVo> offer = offers_[page];
  if (model_.ask(this, &OwnOffersPop::recycleCb, &WordMarketModel::recycleExchange, market_.commands, activityId_,
                 offer->getChangeId(), offer->getChangeStatus()))
    ended_ = offer;
}

void OwnOffersPop::recycleCb() {
  // A taken offer pays out the wanted word; one that nobody took gives the club's own word back.
  words_->change(ended_->isTaken() ? ended_->getGetPropId() : ended_->getGivePropId(), 1);
  end(1);
}

void OwnOffersPop::end(int change) {
  // The callback is copied because close() may release the pop, and its members with it.
  const Call<int> callback = onPublishStatus;
  close();
  callback(change);
}
