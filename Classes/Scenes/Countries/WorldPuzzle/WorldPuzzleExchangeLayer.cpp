/*
 * Lists the exchange offers and lets the player accept one. Each entry requests the list;
 * enterCb() keeps references to the offers, and createCell() draws a row from the offer at its
 * index. Accepting sends the offer's message id, and the reply corrects the counts in itemDic_
 * before the list is requested again. The two buttons at the bar open WorldPuzzlePublishPop in its
 * two modes with the last known publishStatus_, and the pop reports changes of it back.
 */
#include "Scenes/Countries/WorldPuzzle/WorldPuzzleExchangeLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Countries/WorldPuzzle/PuzzlePieces.h"
#include "Util/Phone/AuditUtil.h"

bool WorldPuzzleExchangeLayer::init() {
  constexpr float kTitle = 50, kGap = 20;
  const float upper = LayoutHelp::getInstance()->getMidLayoutTop();
  add(make<Sprite>("fyg_bg.jpg"), size().middle(), -1);
  form_ = addLayout("WorldPuzzleExchange.json", {width() / 2, upper}, {0.5f, 1});
  form_->get("titleImg")->setVisible(false);
  addBackBar(*this, 1);
  auto* title = add(make<ImageView>("wp_img_title_puzzle.png"), width() / 2, upper - kTitle);
  title->setAnchor(0.5f, 1);
  list_ = add(make<RowList>("WorldPuzzleExchangeItem.json", RowList::Fill{this, &WorldPuzzleExchangeLayer::createCell}),
              Vec{0, bottom()}, 2);
  // The title hangs from upper - 50, so the list ends 20 below the title's lower edge.
  list_->setSize({width(), upper - title->height() - kTitle - kGap - bottom()});
  list_->onButton("exchangeBtn", this, &WorldPuzzleExchangeLayer::jiaohuanBtnClick);
  add(GmControl::createTextButton("fabujiaohuan", {this, &WorldPuzzleExchangeLayer::onFabuJiaohuan}),
      Vec{320, barButtonY()}, 2);
  add(GmControl::createImageButton("btn_text_jiaohuanhuishou.png",
                                   {this, &WorldPuzzleExchangeLayer::onJiaohuanHuishou}),
      Vec{560, barButtonY()}, 3);
  return true;
}

void WorldPuzzleExchangeLayer::onEnter() {
  SubLayer::onEnter();
  requestEnter();
}

void WorldPuzzleExchangeLayer::requestEnter() {
  request_.ask(this, &WorldPuzzleExchangeLayer::enterCb, &WorldPuzzleModel::getExchangeListInfo);
}

void WorldPuzzleExchangeLayer::enterCb(WorldPuzzleModel& model) {
  publishStatus_ = model.getPublishStatus();
  offers_.clear();
  for (auto [place, offer] : model.exchangeDic) offers_.push_back(Ref(&offer));
  form_->get("nothing")->setVisible(offers_.empty());
  list_->setCount(offers_.size());
}

void WorldPuzzleExchangeLayer::createCell(Widget& row, size_t index) {
  const WorldPuzzleExchangeItemVo& offer = *offers_[index];
  row.get<ImageView>("ImageBg")->load("panel007_gray.png");
  auto* crest = row.get<ImageView>("headImg");
  crest->load(AuditUtil::getInstance()->getClubIcon(offer.getPlayerImg(), "icondefault.png"));
  crest->setScale(0.5f);
  putName(*row.get<TextView>("playerName"), offer.getPlayerName());
  Widget* words = row.get("desPanel");
  words->get<TextView>("Label_2")->setText(pieceNumber(offer.getUseId()));
  words->get<TextView>("Label_4")->setText(pieceNumber(offer.getWantId()));
  // Sets the labels end to end, because the width of the piece numbers varies. If Label_2 is at
  // 100 and 30 wide, Label_3 goes to 100 + 30 + 2 = 132.
  float x = words->get("Label_2")->position().x;
  for (const auto& [label, gap] :
       {std::pair{"Label_2", 2.0f}, {"Label_3", 2.0f}, {"Label_4", 0.0f}, {"Label_5", 0.0f}}) {
    Widget* word = words->get(label);
    word->setX(x);
    x += word->width() + gap;
  }
}

void WorldPuzzleExchangeLayer::jiaohuanBtnClick(size_t index) {
  const Ref<WorldPuzzleExchangeItemVo> offer = offers_[index];
  // taken_ changes only if send() accepts the request. Otherwise it keeps naming the offer that
  // the open request is about, which exchangeCardCb() needs.
  if (request_.send(this, &WorldPuzzleExchangeLayer::exchangeCardCb, &WorldPuzzleModel::exchangeCard,
                    offer->getMsgId()))
    taken_ = offer;
}

void WorldPuzzleExchangeLayer::exchangeCardCb(WorldPuzzleModel& model) {
  if (!CommonTip::showFailure(model)) {
    CommonTip::show(texts::worldcup2018("exchangePuzzleSuccess"));
    // The sides are seen from the other player: the club gives the piece that the offer wants and
    // receives the one that it puts up.
    changePieces(itemDic_, taken_->getWantId(), -1);
    changePieces(itemDic_, taken_->getUseId(), 1);
  }
  // Runs after a failure as well, so that the rows follow the current offers again.
  requestEnter();
}

void WorldPuzzleExchangeLayer::openPublishPop(WorldPuzzlePublishPop::Mode mode) {
  auto* pop = Pop::show<WorldPuzzlePublishPop>(mode, publishStatus_, itemDic_, infoDic_);
  if (pop) pop->onPublishStatus = {this, &WorldPuzzleExchangeLayer::publishStatusChanged};
}
