/*
 * Lets the player tick the pieces of one kit and hands the ticked item to the callback. On entry
 * the bag is reloaded if its sync flag is 1, then updateInfo turns it into sorted items that
 * showRow draws by index. The ticked id lives in ClothId, so it survives rebuilding the items and
 * can be set before the screen opens.
 */
#include "Scenes/Squads/Cloth/ClothDebrisListLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Goods/GoodsItems.h"
#include "Util/Players/ScoreSort.h"
#include "Util/Team/UserData.h"

bool ClothDebrisListLayer::init() {
  setUp("bkg010.jpg", "qysp1");
  list_ = addRows("kitPieces.json", {this, &ClothDebrisListLayer::showRow});
  list_->onButton("choose", this, &ClothDebrisListLayer::choose);
  add(GmControl::createTextButton("queding", {this, &ClothDebrisListLayer::okBtnCallback}), width() / 2, bottom() - 48);
  return true;
}

void ClothDebrisListLayer::onEnter() {
  SubLayer::onEnter();
  if (user().getClothSyncFlag() == 1)
    request_.ask(this, &ClothDebrisListLayer::enterCb, &ClothModel::bag);
  else
    updateInfo();
}

void ClothDebrisListLayer::enterCb(ClothModel& model) {
  // The flag is cleared once the new bag is stored, so that the next entry draws from it without
  // another request.
  user().clothBagDic = model.clothDic;
  user().setClothSyncFlag(0);
  updateInfo();
}

void ClothDebrisListLayer::updateInfo() {
  TeamClothData& kits = *TeamClothData::getInstance();
  std::vector<Ref<ConfigClothDebrisItem>> found;
  for (auto [key, kit] : user().clothBagDic) {
    // Kits without a piece have nothing to choose.
    if (kit.getNum() < 1) continue;
    auto item = make<ConfigClothDebrisItem>();
    item->setDebrisId(kit.getDebrisId());
    item->setSelected(kit.getDebrisId() == getClothId());
    item->setCurNum(kit.getNum());
    item->setNextNeedNum(kits.getClothNeedCount(kit.getLevel() + 1));
    kits.getTeamClothInfo(kit.getDebrisId(), user().teamInfo.getClub(), item->clothVo);
    // Sorts the ticked kit first, then by more pieces, then by lower id. An unticked kit 305 with
    // 12 pieces scores 1,200,000,000 + 9,999,695. The tick outweighs the pieces only while their
    // number stays below about a million.
    item->setScore(item->getSelected() * 100000000000000LL + kit.getNum() * 100000000LL + 10000000 - kit.getDebrisId());
    found.push_back(item);
  }
  items_.clear();
  ScoreSort::sortByScoreDesc(found, items_);
  // Comes after items_ is filled, since showRow reads items_ by row index.
  list_->setCount(items_.size());
}

void ClothDebrisListLayer::showRow(Widget& row, size_t index) {
  constexpr int kKit = 1;
  const ConfigClothDebrisItem& item = *items_[index];
  auto* kit = row.get("kit")->child<ClothSmallItem>(kKit);
  // Rows can be drawn again, so the picture and its tap handler are created once and then only get
  // new data.
  if (!kit) {
    kit = row.get("kit")->add(make<ClothSmallItem>(), Vec{}, 0, kKit);
    kit->onTap(this, &ClothDebrisListLayer::showClothInfo);
  }
  auto shown = make<ConfigClothItem>();
  shown->clothVo = item.clothVo;
  kit->setConfigData(shown);
  row.get<TextView>("name")->setText(item.clothVo.getDebrisName() + texts::reinforce("suipian"));
  row.get<TextView>("count")->setText(item.getNextNeedNum()
                                          ? formatted("%d/%d", item.getCurNum(), item.getNextNeedNum())
                                          : formatted("%d/MAX", item.getCurNum()));
  row.get<TextView>("bonus")->setText(texts::cloth(formatted("add_type%d", item.clothVo.getAddType())) +
                                      texts::cloth("add_desc"));
  row.get<Button>("choose")->load(item.getSelected() ? "checkbox_2t.png" : "checkbox_1t.png", "checkbox_2t.png");
}

void ClothDebrisListLayer::choose(size_t index) {
  // Exactly one item stays ticked. The items are not sorted again, so the rows keep their places
  // under the player's finger.
  for (size_t i = 0; i < items_.size(); ++i) items_[i]->setSelected(i == index);
  setClothId(items_[index]->getDebrisId());
  list_->refresh();
}

void ClothDebrisListLayer::okBtnCallback() {
  // With nothing ticked the screen closes without calling back. The callback gets a plain pointer
  // to an item that items_ owns, so it runs before the screen is popped.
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
