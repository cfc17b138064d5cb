/*
 * Shows the cards that the user lends and sends the requests to lend more or to take one back. The
 * first answer sets the limit and the count. Later answers go through onRentPlayersCb, which
 * compares the old loans with the model's, rebinds the cards and fills the list again. Row numbers
 * that come from the list pass through loanAt or cardAt, because the list has one more row than
 * there are loans while there is room.
 */
#include "Scenes/Collections/Palace/GuideGloryAidPop.h"

#include <utility>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Collections/Palace/GuideGloryAidPlayerList.h"
#include "Scenes/Collections/Palace/PalaceParts.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/Util.h"

bool GuideGloryAidPop::init() {
  if (!setUp({.board = "", .closesOutside = true})) return false;
  Widget& root = *addLayout("MyAid.json");
  root.get<ImageView>("bg")->load("awaed_pop1.png");
  root.get<ImageView>("title")->load("awaed_popTitle.png");
  count_ = root.get<TextView>("aidNum");
  rows_ = palace::rowsInPlaceOf(*root.get("ListView"), "palaceLoan.json", {this, &GuideGloryAidPop::showRow});
  rows_->onButton("add", this, &GuideGloryAidPop::headBtnCallback);
  rows_->onButton("head", this, &GuideGloryAidPop::showCardInfoView);
  rows_->onButton("recall", this, &GuideGloryAidPop::backBtnCallback);
  return true;
}

void GuideGloryAidPop::onEnter() {
  Pop::onEnter();
  // Once the first answer has come, entering again asks nothing, and the list stays as the later
  // answers left it.
  if (!isLoaded_) request_.ask(this, &GuideGloryAidPop::onGetAidMainInfoCb, &GuideGloryPalaceModel::getAidMainInfo);
}

void GuideGloryAidPop::onGetAidMainInfoCb(GuideGloryPalaceModel& model) {
  isLoaded_ = true;
  most_ = model.getMaxRentNum();
  showLoans(model, model.getCurRentNum());
}

void GuideGloryAidPop::showLoans(const GuideGloryPalaceModel& model, int lent) {
  // Must be set before setCount, since hasRoom reads it. With 2 of 5 cards lent the text is "2/5"
  // and there are 3 rows; with 5 of 5 there are 5 rows and no button to lend.
  lent_ = lent;
  loans_ = palace::sortedLoans(model.lendDic);
  count_->setText(formatted("%d/%d", lent_, most_));
  rows_->setCount(loans_.size() + hasRoom());
}

// With room, row 0 gives null and row 1 is loans_[0]. Without room, row 0 is loans_[0].
const GuideGloryRentVo* GuideGloryAidPop::loanAt(size_t row) const {
  return hasRoom() && row == 0 ? nullptr : loans_[row - hasRoom()].get();
}

// Null has two causes, the row for lending more and a loan whose card is gone, so callers that
// must tell them apart also need loanAt.
const PlayerInstanceVo* GuideGloryAidPop::cardAt(size_t row) const {
  const GuideGloryRentVo* loan = loanAt(row);
  return loan ? palace::lentCard(*loan) : nullptr;
}

void GuideGloryAidPop::showRow(Widget& row, size_t index) {
  const GuideGloryRentVo* loan = loanAt(index);
  const PlayerInstanceVo* card = cardAt(index);
  // The two parts test different things: a loan without its card shows neither of them.
  row.get("more")->setVisible(!loan);
  row.get("lent")->setVisible(card);
  if (!card) return;
  palace::showHead(row, *card, true);
  row.get<TextView>("name")->setText(card->getName());
  const std::string borrower = Util::getStrBySid(loan->getUserName(), loan->getUserChannel(), loan->getUserSid());
  putName(*row.get<TextView>("borrower"),
          loan->getRentStatus() != 0 ? texts::guide("glory_help", borrower) : texts::guide("glory_nohelp"));
  const Widget* word = row.get("qualityWord");
  auto* quality = row.get<TextView>("quality");
  quality->setText(palace::qualityText(*card));
  quality->setX(word->position().x + word->width());
}

void GuideGloryAidPop::headBtnCallback() {
  // The list gets the places still free as its limit: with 3 of 5 lent, 2 more can be ticked.
  LayerController::getInstance()->pushSubLayer(make<GuideGloryAidPlayerList>(
      loans_, most_ - lent_, GuideGloryAidPlayerList::Done{this, &GuideGloryAidPop::chooseCardListCallback}));
}

void GuideGloryAidPop::chooseCardListCallback(const std::string& cards) {
  // An empty text means that nothing was ticked, so no request is sent.
  if (!cards.empty()) request_.ask(this, &GuideGloryAidPop::onRentPlayersCb, &GuideGloryPalaceModel::rentPlayer, cards);
}

void GuideGloryAidPop::onRentPlayersCb(GuideGloryPalaceModel& model) {
  // The old ids must be collected before showLoans replaces loans_, or rebind couldn't tell which
  // cards have become free.
  palace::CardIds before;
  for (const auto& loan : loans_) before.push_back(loan->getRendPlayId());
  palace::rebind(before, model.lendDic.keys());
  showLoans(model, model.lendDic.count());
}

void GuideGloryAidPop::backBtnCallback(size_t row) {
  if (const PlayerInstanceVo* card = cardAt(row))
    request_.ask(this, &GuideGloryAidPop::onComeBackCb, &GuideGloryPalaceModel::comeBackPlayer, card->getId());
}

void GuideGloryAidPop::onComeBackCb(GuideGloryPalaceModel& model) {
  // Taking a card back changes the same dictionary, so the card is then missing from the new ids
  // and rebind releases it.
  onRentPlayersCb(model);
  CommonTip::show(texts::guide("glory_comebackTip"));
}

void GuideGloryAidPop::showCardInfoView(size_t row) {
  if (const PlayerInstanceVo* card = cardAt(row)) palace::openOwnCard(*card);
}
