/*
 * Presents the tactics or states of an Offer as a row of cells and reports the id of the marked
 * one. init() builds the page and the button, then fills buffs_ from the id string, which
 * showBuffs() needs to make the cells. Taps move the mark held in selected_, and the button reads
 * it, passes the id to the offer's callback and closes the screen. With kShown the cells take no
 * taps and the button stays hidden.
 */
#include "Scenes/Matches/Tactical/TacticalAdjustStatusLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Matches/Tactical/TacticalPieces.h"
#include "Scenes/Squads/TacticalLineup/TacticalBuffs.h"
#include "Util/Helpers/LayoutHelp.h"

bool TacticalAdjustStatusLayer::init() {
  add(make<Sprite>("tactical_bg2.jpg"), size().middle(), -1);
  BottomPanel* bar = add(BottomPanel::createWithType(this), Vec{}, -1);
  bar->setPosition(width() / 2, LayoutHelp::getInstance()->getOffsetBottom() + 40);
  root_ = addLayout("TAAdjustStatusPop.json", size().middle());
  const bool tactics = offer_.kind == kTactics;
  root_->get<ImageView>("Image_2")->load(tactics ? "ta_title16.png" : "ta_title9.png");
  root_->get<TextView>("Label_4")->setText(texts::tacticalAdvance(tactics ? "zhanshu_tip" : "zhuangtai_tip"));
  setUpButton();
  TactialAdvanceData::getInstance()->getBuffDataBuyStr(replaceAll(offer_.buffs, "#", ","), buffs_);
  showBuffs();
  return true;
}

void TacticalAdjustStatusLayer::setUpButton() {
  auto* button = root_->get<Button>("btn");
  const std::string stem = offer_.kind == kTactics ? "ta_jihuo_" : "ta_choose_zt_";
  button->load(stem + "1t.png", stem + "2t.png", stem + "1t.png");
  button->onTap(this, &TacticalAdjustStatusLayer::jihuoBtnCallback);
  button->setVisible(offer_.kind != kShown && offer_.can);
  if (!offer_.far || offer_.kind == kShown) return;
  showGoThere(*button);
  // Replaces the visibility set above: a tactics button stays in view but disabled while nothing
  // can be chosen, whereas a kChoice button is hidden then.
  button->setVisible(offer_.kind == kTactics || offer_.can);
  button->setEnabled(offer_.can);
}

void TacticalAdjustStatusLayer::showBuffs() {
  constexpr float kStep = 190, kMiddle = 320, kHeight = 338;
  int index = 0;
  for (auto [id, buff] : buffs_) {
    // Keeps the row centred on kMiddle for any number of cells: two stand at 225 and 415, three at
    // 130, 320 and 510.
    const float x = offer_.kind == kShown
                        ? kMiddle
                        : 415 - 95 * static_cast<float>(buffs_.count()) + kStep * static_cast<float>(index);
    Widget* cell = root_->add(tacticalCell(buff), x, kHeight);
    cell->setAnchor(0.5f, 0.5f);
    // Raises index before the test below, where 1 therefore means the first cell.
    cell->setTag(++index);
    cell->setName(formatted("buff %d", buff.getId()));
    cell->setUserObject(Ref(&buff));
    if (offer_.kind == kShown) continue;
    cell->onTap(this, &TacticalAdjustStatusLayer::selectItemCallback);
    // If the last tactic is not among those offered, no cell starts marked.
    if (offer_.last ? buff.getId() == offer_.last : index == 1) selectItemCallback(cell);
  }
}

void TacticalAdjustStatusLayer::selectItemCallback(Widget* cell) {
  if (cell == selected_) return;
  if (selected_) selected_->get<ImageView>("bg")->load("ta_bg3.png");
  selected_ = cell;
  selected_->get<ImageView>("bg")->load("ta_bg4.png");
}

void TacticalAdjustStatusLayer::jihuoBtnCallback() {
  const auto* buff = selected_ ? as<TacticalBuffVo>(selected_->userObject()) : nullptr;
  // Keeps the screen alive to the end of the method, as offer_ is a member and the pop can release
  // the screen.
  const Ref<Layer> held(this);
  // Reports 0 if no cell is marked.
  offer_.chosen(buff ? buff->getId() : 0);
  LayerController::getInstance()->popSubLayer();
}
