/*
 * Lists the player's cloth pieces and lets one of them be chosen. The bag comes from the shared
 * user data, or from the server if its sync flag is 1. updateInfo() turns it into sorted items_,
 * from which the table builds its cells. A tap on a checkbox only changes the selection in items_;
 * the OK button reports it to picked_ and closes the layer.
 */
#include "Scenes/Common/ClothDebrisListLayer.h"

#include "Base/StringHelp.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/CommonTip.h"
#include "Scenes/Common/GoodsItems.h"
#include "Util/LayoutHelp.h"
#include "Util/ScoreSort.h"
#include "Util/UserData.h"

bool ClothDebrisListLayer::init() {
  setUp("bkg010.jpg", "qysp1");
  table_ = add(make<TableView>(this, Size{width(), top() - bottom()}), 0, bottom());
  auto ok = GmControl::createTextButton("queding", {this, &ClothDebrisListLayer::okBtnCallback});
  ok->setTouchPriority(-10);
  add(ok, 320, LayoutHelp::getInstance()->getOffsetBottom() + 32);
  return true;
}

void ClothDebrisListLayer::onEnter() {
  SubLayer::onEnter();
  if (UserData::getInstance()->getClothSyncFlag() == 1)
    request_.send(this, &ClothDebrisListLayer::enterCb, &ClothModel::bag);
  else
    updateInfo();
}

void ClothDebrisListLayer::enterCb(ClothModel& model) {
  if (CommonTip::showFailure(model)) return;
  UserData& user = *UserData::getInstance();
  user.clothBagDic = model.clothDic;
  // Cleared only after success, so a failed request is repeated on the next entry.
  user.setClothSyncFlag(0);
  updateInfo();
}

void ClothDebrisListLayer::updateInfo() {
  UserData& user = *UserData::getInstance();
  TeamClothData& kits = *TeamClothData::getInstance();
  std::vector<Ref<ConfigClothDebrisItem>> found;
  for (auto [key, kit] : user.clothBagDic) {
    // Entries without pieces get no row.
    if (kit.getNum() < 1) continue;
    auto item = make<ConfigClothDebrisItem>();
    item->setDebrisId(kit.getDebrisId());
    item->setSelected(kit.getDebrisId() == getClothId());
    item->setCurNum(kit.getNum());
    item->setNextNeedNum(kits.getClothNeedCount(kit.getLevel() + 1));
    kits.getTeamClothInfo(kit.getDebrisId(), user.teamInfo.getClub(), item->clothVo);
    // Sorts the chosen cloth first, then by number of pieces, then by lower id. With 3 pieces, id
    // 205 scores 309999795 and id 206 one less; being chosen adds 100000000000000. This order
    // holds for ids below 10000000 and fewer than 1000000 pieces.
    item->setScore(item->getSelected() * 100000000000000LL + kit.getNum() * 100000000LL + 10000000 - kit.getDebrisId());
    found.push_back(item);
  }
  // The table reads items_ by index, so it is reloaded only after the sorted list is complete.
  items_.clear();
  ScoreSort::sortByScoreDesc(found, items_);
  table_->reloadData();
}

Ref<TableCell> ClothDebrisListLayer::tableCellAtIndex(TableView* table, int index) {
  Ref<TableCell> cell = table->dequeue();
  if (!cell) cell = make<TableCell>();
  // A reused cell still has the content of its former row.
  cell->removeAll();
  const ConfigClothDebrisItem& item = *items_[index];
  auto* panel = cell->add(make<Sprite>("panel007.png"));
  panel->setAnchor(0, 0);

  auto shown = make<ConfigClothItem>();
  shown->clothVo = item.clothVo;
  auto* kit = panel->add(make<ClothSmallItem>());
  kit->setPosition(kit->width() / 2 + 10, panel->height() / 2);
  kit->setConfigData(shown);
  kit->onTap(this, &ClothDebrisListLayer::showClothInfo);

  const auto word = [](const char* key) { return StringHelp::get("reinforce.xml", key); };
  const auto line = [panel](const std::string& text, float x, float y) {
    panel->add(make<Label>(text, 24.0f), x, y)->setAnchor(0, 0.5f);
  };
  line(item.clothVo.getDebrisName() + word("suipian"), 118, 80);
  line(word("yiyou"), 118, 40);
  // 12 pieces show as "12/30" if the next level needs 30, and as "12/MAX" if the need is 0.
  line(item.getNextNeedNum() ? format("%d/%d", item.getCurNum(), item.getNextNeedNum())
                             : format("%d/MAX", item.getCurNum()),
       190, 40);
  line(StringHelp::get("cloth.xml", format("add_type%d", item.clothVo.getAddType())) +
           StringHelp::get("cloth.xml", "add_desc"),
       300, 40);

  // The index is passed as the tag, by which checkBtnCallback() finds the row.
  auto* box = panel->add(GmControl::createButton("checkbox_1t.png", "checkbox_2t.png", "checkbox_3t.png",
                                                 {this, &ClothDebrisListLayer::checkBtnCallback}),
                         Vec{560, panel->height() / 2}, 0, index);
  box->setPicture(item.getSelected() ? "checkbox_2t.png" : "checkbox_1t.png");
  return cell;
}

void ClothDebrisListLayer::checkBtnCallback(Control* button) {
  const int picked = button->tag();
  // Selects exactly one item; a second tap on it doesn't clear it. The scores stay as they are, so
  // the rows keep their order.
  for (int i = 0; i < static_cast<int>(items_.size()); ++i) items_[i]->setSelected(i == picked);
  table_->reloadInPlace();
}

void ClothDebrisListLayer::okBtnCallback() {
  // Without a selected item, the layer closes and picked_ isn't called. The callback gets a plain
  // pointer to an item that items_ still holds.
  for (const Ref<ConfigClothDebrisItem>& item : items_)
    if (item->getSelected()) {
      picked_(item.get());
      break;
    }
  LayerController::getInstance()->popSubLayer();
}

void ClothDebrisListLayer::showClothInfo(Node* kit) {
  if (auto* item = as<ClothSmallItem>(kit)) openScreen("ClothInfoLayer", Ref<Object>(item->item()));
}
