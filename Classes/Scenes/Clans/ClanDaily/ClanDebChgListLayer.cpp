#include "Scenes/Clans/ClanDaily/ClanDebChgListLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Cards/Card/CardDebrisListLayer.h"
#include "Scenes/Clans/ClanDaily/FragmentHead.h"
#include "Scenes/Common/Pops/CsCommonPop.h"

bool ClanDebChgListLayer::init() {
  setUp("spjh", {.strip = true});
  rows_ = StockList::on(*this, "clanBegRow.json", {this, &ClanDebChgListLayer::fillRow});
  rows_->onButton("beg", this, &ClanDebChgListLayer::onBegDebris);
  return true;
}

void ClanDebChgListLayer::onEnter() {
  ClanPage::onEnter();
  if (items_.empty()) list_.ask(this, &ClanDebChgListLayer::onDebrisListCb, &CardDebrisListModel::getCardDebrisList);
}

void ClanDebChgListLayer::onDebrisListCb(CardDebrisListModel& model) {
  items_ = CardDebrisListLayer::playerFragments(model);
  rows_->show(items_.size());
}

void ClanDebChgListLayer::fillRow(Widget& row, size_t index) {
  const DebrisVo& fragment = items_[index]->debrisVo;
  if (Node* last = row.find("fragment")) last->remove();
  const auto head = make<FragmentHead>(items_[index]);
  row.addNode(head, head->width() / 2 + 10, row.height() / 2);
  row.get<TextView>("name")->setText(fragment.getName() + texts::reinforce("suipian"));
  row.get<TextView>("count")->setText(items_[index]->getDebrisNum());
  row.get<TextView>("need")->setText(texts::reinforce("hechengxuyao", fragment.getNeedNum()));
}

void ClanDebChgListLayer::onBegDebris(size_t index) {
  CsCommonPop::show("", texts::clanNew("clan_public_debris"),
                    {this, &ClanDebChgListLayer::requestBegDebris, items_[index]->debrisVo.getId()});
}

void ClanDebChgListLayer::requestBegDebris(int debrisId) {
  publish_.ask(this, &ClanDebChgListLayer::onBegDebrisCb, &ClanModel::clanDebrisePublic, debrisId);
}

void ClanDebChgListLayer::onBegDebrisCb() { LayerController::getInstance()->popSubLayer(); }
