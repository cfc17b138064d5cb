/*
 * Fills a catalogue grid with the equipment table and marks the pieces whose ids are in the image
 * book reply. onEnter sends the request as long as no reply has succeeded, and the reply builds
 * the items that the overrides below filter, name, draw and open. A button above the grid leads to
 * the showroom and carries its own dot.
 */
#include "Scenes/Collections/Guide/GuideEquipPanel.h"

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Items/Equipment.h"
#include "Scenes/Collections/Collection/EquipShowRoomLayer.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Cards/RowParts.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Tips/TipUtil.h"

namespace {

// The cast holds because onImageBookCb puts nothing but ConfigEquipItem into this catalogue.
ConfigEquipItem& cataloguedPiece(const Catalogue::Item& item) { return static_cast<ConfigEquipItem&>(*item); }

}  // namespace

bool GuideEquipPanel::hasNews() {
  const TipUtil& tips = *TipUtil::getInstance();
  return tips.getEquipAchieveiTip() + tips.getEquipAchieveAward() > 0;
}

bool GuideEquipPanel::init() {
  Control* showroom =
      add(GmControl::createTextButton("zbcls", {this, &GuideEquipPanel::openShowroom}), 320, barButtonY());
  showroomTip_ = showroom->add(make<TipItem>(1), Vec{showroom->width() - 20, showroom->height() - 20}, 2);
  return addGrid({.filtered = "GuideEquipPanel", .searches = false}, filter_);
}

void GuideEquipPanel::onEnter() {
  Catalogue::onEnter();
  // This stands before the early return so that the dot is also brought up to date on later
  // entries, when the list is already loaded.
  showroomTip_->setShown(hasNews());
  if (inited_) return;
  book_.send(this, &GuideEquipPanel::onImageBookCb, &ImageBookModel::getImageBookListByCategory,
             ImageBookModel::kEquipment);
}

void GuideEquipPanel::onImageBookCb(ImageBookModel& model) {
  // After a failure inited_ stays false, so the next onEnter asks again, and the pieces go to
  // holdBack instead of setItems.
  inited_ = !CommonTip::showFailure(model);
  Dictionary<EquipmentInstanceVo> table;
  Equipment::getInstance()->getAllEquipInfo(table);
  std::vector<Item> pieces;
  for (auto [id, equipment] : table) {
    const auto piece = make<ConfigEquipItem>();
    piece->equipVo = equipment;
    // Selected means that the book has the piece; showHead turns the others grey.
    piece->setSelected(model.idDic.has(id));
    pieces.push_back(piece);
  }
  inited_ ? setItems(std::move(pieces)) : holdBack(std::move(pieces));
}

bool GuideEquipPanel::passes(const GuideFilter& filter, const Item& item) const {
  return filter.passes(cataloguedPiece(item).equipVo);
}

std::string GuideEquipPanel::nameOf(const Item& item) const { return cataloguedPiece(item).equipVo.getName(); }

void GuideEquipPanel::showHead(Widget& cell, const Item& item) {
  EquipSmallItem& head = headOf<EquipSmallItem>(cell);
  head.setConfigData(Ref(&cataloguedPiece(item)), false);
  head.setGrayEnabled(!item->getSelected());
}

void GuideEquipPanel::open(const Item& item) { openScreen("GoodsInfoLayer", item); }

void GuideEquipPanel::openShowroom() { LayerController::getInstance()->pushSubLayer(make<EquipShowRoomLayer>()); }
