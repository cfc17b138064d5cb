/*
 * Collects a name, an emblem and a join condition, and founds a clan with them. The create button
 * is enabled only while a name and an emblem are present. A tap on it first asks for confirmation
 * with the price, and then the current values are sent. The answer closes the pop-up and replaces
 * the top screen.
 */
#include "Scenes/Clans/ClanSearch/ClanCreatePop.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Clans/Clan/ClanMainLayer.h"
#include "Scenes/Clans/Clan/EmblemGrid.h"
#include "Scenes/Clans/Clan/JoinConditionEditor.h"
#include "Scenes/Clans/ClanSearch/ClanNameBox.h"
#include "Scenes/Common/Pops/CsCommonPop.h"

ClanCreatePop::ClanCreatePop(int price) : price_(price) {
  setUp({.board = ""});
  Widget* root = addLayout("ClanCreatePop.json");
  name_ = root->addNode(make<ClanNameBox>(319.0f, "inputDes4"), 246, 600);
  // The field gets the same touch priority as the pop-up's buttons.
  name_->setTouchPriority(buttonPriority());
  name_->onTyped = {this, &ClanCreatePop::updateCreateButton};
  emblems_ = root->get<ListView>("listview")->append(make<EmblemGrid>());
  // This copies the callback, so onTyped has to be set before. Name and emblem both lead to
  // updateCreateButton().
  emblems_->onChosen = name_->onTyped;
  condition_ = add(make<JoinConditionEditor>(*root));
  root->get("diamond")->get<TextView>("num")->setText(price);
  root->get("btn1")->onTap(this, &Pop::close);
  create_ = root->get("btn2");
  create_->onTap(this, &ClanCreatePop::askToCreate);
  updateCreateButton();
}

// An emblem number of 0 means that none is chosen yet. The join condition isn't tested.
void ClanCreatePop::updateCreateButton() { create_->setEnabled(emblems_->chosen() != 0 && !name_->text().empty()); }

void ClanCreatePop::askToCreate() {
  CsCommonPop::show("", texts::clanNew("create_tip", price_), {this, &ClanCreatePop::requestClanCreate});
}

// The values are read here, after the confirmation, and not when the question is opened.
void ClanCreatePop::requestClanCreate() {
  request_.ask(this, &ClanCreatePop::onClanCreateCb, &ClanModel::clanCreate, name_->text(), emblems_->chosen(),
               condition_->value());
}

void ClanCreatePop::onClanCreateCb() {
  close();
  LayerController::getInstance()->replaceSubLayer(make<ClanMainLayer>());
}
