/*
 * Lets the player make an offer, or shows the current one so that it can be withdrawn or its piece
 * collected. For a new offer, each side is picked in a WorldPuzzleChoosePop, and the publish
 * button becomes active once both ids are set and no other offer stands. In the other mode,
 * entering the pop requests the offer, and showHuishouView() derives the whole view from the
 * response in own_. Success changes the counts in itemDic_ and is reported through
 * onPublishStatus.
 */
#include "Scenes/Countries/WorldPuzzle/WorldPuzzlePublishPop.h"

#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Countries/WorldPuzzle/PuzzlePieces.h"
#include "Scenes/Countries/WorldPuzzle/WorldPuzzleChoosePop.h"
#include "Util/Helpers/LayoutHelp.h"

bool WorldPuzzlePublishPop::init() {
  if (!setUp({.board = ""})) return false;
  root_ = addLayout("WorldPuzzlePublish.json");
  root_->setAnchor(0.5f, 1);
  root_->setPosition(width() / 2, LayoutHelp::getInstance()->getMidLayoutTop());
  for (const auto& [widget, picture] :
       {std::pair{"bigbg", "awaed_pop1.png"}, {"desbg", "awaed_pop1.png"}, {"titlebg", "awaed_popTitle1.png"}})
    root_->get<ImageView>(widget)->load(picture);
  for (const char* hidden : {"puzzlePanel", "puzzlePanelex", "hasPublishTxt"}) show(hidden, false);
  for (const char* choice : {"addmy", "addexchange"})
    root_->get<Button>(choice)->load("clan_add.png", "clan_add.png", "clan_add.png");
  root_->get("addmy")->onTap(this, &WorldPuzzlePublishPop::chooseOwn);
  root_->get("addexchange")->onTap(this, &WorldPuzzlePublishPop::chooseWanted);
  auto* close = root_->get<Button>("closeButton");
  close->load("tx_close.png", "tx_close.png", "tx_close.png");
  close->onTap(this, &Pop::close);
  root_->get("publishBtn")->onTap(this, &WorldPuzzlePublishPop::publishBtnClick);
  // Both buttons end the offer through one handler. showHuishouView() shows one or the other,
  // depending on whether the offer has been taken.
  for (const char* end : {"huishouBtn", "shanchuBtn"}) {
    root_->get(end)->onTap(this, &WorldPuzzlePublishPop::shanchuBtnClick);
    show(end, false);
  }
  if (mode_ == Publish) {
    showFabuView();
  } else {
    show("PanelDes", false);
    root_->get<ImageView>("title")->load("wp_img_title_back.png");
  }
  return true;
}

void WorldPuzzlePublishPop::onEnter() {
  Pop::onEnter();
  if (mode_ == OwnOffer) requestHuishou();
}

// The button becomes visible in either case; when disabled it is seen but takes no tap.
void WorldPuzzlePublishPop::offer(const char* button, bool enabled) {
  show(button, true);
  root_->get(button)->setEnabled(enabled);
}

void WorldPuzzlePublishPop::showPuzzleInfo(int id, const char* panel) {
  Widget* piece = root_->get(panel);
  piece->setVisible(true);
  piece->get<ImageView>("puzzleImg")->load(formatted("wp_img_%d.png", id));
  piece->get<TextView>("imgId")->setText(id);
  piece->get<TextView>("txtHao")->setText(pieceNumber(id));
}

// ---- a new offer

void WorldPuzzlePublishPop::showFabuView() {
  root_->get<ImageView>("title")->load("wp_img_exchangepublish.png");
  show("PanelDes", true);
  offer("addmy", true);
  offer("addexchange", true);
  offer("publishBtn", false);
  show("hasPublishTxt", publishStatus_ != WorldPuzzleModel::kNoOffer);
}

void WorldPuzzlePublishPop::chooseOwn() {
  // The piece of the other side is passed as the refused one, here and in chooseWanted(), so that
  // a piece is not offered for itself. It is 0 while that side is still open.
  if (auto* pop = Pop::show<WorldPuzzleChoosePop>(itemDic_, getId_))
    pop->onChosen = {this, &WorldPuzzlePublishPop::ownChosen};
}
void WorldPuzzlePublishPop::chooseWanted() {
  if (auto* pop = Pop::show<WorldPuzzleChoosePop>(infoDic_, giveId_))
    pop->onChosen = {this, &WorldPuzzlePublishPop::wantedChosen};
}

void WorldPuzzlePublishPop::ownChosen(int id) {
  giveId_ = id;
  show("addmy", false);
  showPuzzleInfo(id, "puzzlePanel");
  updatePublishBtn();
}
void WorldPuzzlePublishPop::wantedChosen(int id) {
  getId_ = id;
  show("addexchange", false);
  showPuzzleInfo(id, "puzzlePanelex");
  updatePublishBtn();
}

// Only enables the button, which showFabuView() has disabled. While an offer stands it stays
// disabled, and hasPublishTxt is shown.
void WorldPuzzlePublishPop::updatePublishBtn() {
  if (giveId_ != 0 && getId_ != 0 && publishStatus_ == WorldPuzzleModel::kNoOffer) offer("publishBtn", true);
}

// If the pop should show the club's offer but there is none, the button leads to a new offer.
void WorldPuzzlePublishPop::publishBtnClick() {
  if (mode_ == OwnOffer) {
    mode_ = Publish;
    // Must come before showFabuView(), which reads it for hasPublishTxt. updatePublishBtn() needs
    // it too, or the new offer could not be published.
    publishStatus_ = WorldPuzzleModel::kNoOffer;
    show("midTip", false);
    showFabuView();
  } else if (giveId_ != 0 && getId_ != 0) {
    request_.ask(this, &WorldPuzzlePublishPop::sendPuzzleExInfoCb, &WorldPuzzleModel::sendPuzzleExInfo, giveId_,
                 getId_);
  }
}

void WorldPuzzlePublishPop::sendPuzzleExInfoCb() {
  // The piece leaves the club's stock as soon as the offer is made, not when a friend takes it.
  changePieces(itemDic_, giveId_, -1);
  onPublishStatus(0);
  close();
}

// ---- the club's current offer

void WorldPuzzlePublishPop::requestHuishou() {
  request_.ask(this, &WorldPuzzlePublishPop::getHuishouInfoCb, &WorldPuzzleModel::getHuishouInfo);
}

void WorldPuzzlePublishPop::getHuishouInfoCb(WorldPuzzleModel& model) {
  own_ = Ref(&model);
  showHuishouView();
}

void WorldPuzzlePublishPop::showHuishouView() {
  // Hides all that depends on the state first, so the method can run again after each response.
  // Then one of three views appears: no offer, an offer that is still open, or one that has been
  // taken.
  for (const char* hidden :
       {"PanelDes", "puzzlePanel", "puzzlePanelex", "exSuccessImg", "nobodyex", "txtPanel", "huishouBtn", "shanchuBtn"})
    show(hidden, false);
  for (const char* choice : {"addmy", "addexchange"}) root_->get(choice)->setEnabled(false);
  if (own_->getInfoStatus() == WorldPuzzleModel::kNoOffer) {
    show("midTip", true);
    return offer("publishBtn", true);
  }
  show("PanelDes", true);
  showPuzzleInfo(own_->getGiveCardId(), "puzzlePanel");
  showPuzzleInfo(own_->getGetCardId(), "puzzlePanelex");
  const bool isTaken = own_->getChangeStatus() == 1;
  show(isTaken ? "exSuccessImg" : "nobodyex", true);
  offer(isTaken ? "huishouBtn" : "shanchuBtn", true);
  if (!isTaken) return;
  constexpr float kLine = 500, kRest = 175;  // width of the whole line, and of the text behind the name
  auto* friendName = root_->get("txtPanel")->get<TextView>("friendname");
  // The name gets at most 500 - 175 = 325, so that the text behind it still fits on the line.
  putName(*friendName, own_->getFriendName(), kLine - kRest);
  const float name = friendName->width();
  show("txtPanel", true);
  // Centres name and text on 320, with x at the end of the name. A name of 100 gives 275 / 2 = 137
  // in whole numbers and x = 320 - (137 - 100) = 283, so the line runs from 183 to 458.
  root_->get("txtPanel")->setX(320 - (static_cast<float>(static_cast<int>(name + kRest) / 2) - name));
}

void WorldPuzzlePublishPop::shanchuBtnClick(Widget* button) {
  if (request_.send(this, &WorldPuzzlePublishPop::deleteExInfoCb, &WorldPuzzleModel::deleteExInfo, own_->getPublishId(),
                    own_->getChangeStatus()))
    button->setEnabled(false);
}

void WorldPuzzlePublishPop::deleteExInfoCb(WorldPuzzleModel& model) {
  if (CommonTip::showFailure(model)) {
    showHuishouView();  // enables the button again
    // The offer in own_ is out of date in this case, so it is requested again.
    if (model.getCode() == WorldPuzzleModel::kOfferGone) requestHuishou();
    return;
  }
  // A taken offer brings the wanted piece; an open one gives back the piece that was deducted on
  // publishing.
  changePieces(itemDic_, own_->getChangeStatus() != 0 ? own_->getGetCardId() : own_->getGiveCardId(), 1);
  onPublishStatus(WorldPuzzleModel::kNoOffer);
  // Makes showHuishouView() take its branch without an offer, where the publish button leads on to
  // a new one.
  own_->setInfoStatus(WorldPuzzleModel::kNoOffer);
  showHuishouView();
}
