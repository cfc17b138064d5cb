/*
 * Fills a bag row with one entry, either for browsing or for selling, and decides from the entry's
 * status, type and count which buttons it gets. Both public fill functions go through showEntry()
 * for the common part and then add what their mode needs. Rows are filled repeatedly with
 * different entries, so each fill has to set or replace whatever the last one left.
 */
#include "Scenes/Equipment/Package/BagRow.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/TapItem.h"
#include "Data/Names/Goods.h"
#include "Data/Names/Items.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "engine/ui/widgets.h"

namespace {

constexpr int kMostAtOnce = 10;
constexpr TextKey kChosenForSale{texts::popup, "sale_num"};

constexpr ItemUse kItemUses[] = {{item::kGem, "NewReinforceLayer", 1, 10},
                                 {item::kPotential, "NewDevelopLayer", 0, Feature::Develop},
                                 {item::kEvolveStone, "EquipReinforceLayer", 1, Feature::EquipGrowth},
                                 {item::kPromotion, "NewReinforceLayer", 4, Feature::Promotion},
                                 {item::kRelationWash, "RelationLayer", 0, Feature::Relation},
                                 {item::kRemouldMaterial, "EquipNewRemouldLayer", 0, Feature::EquipRemould},
                                 {item::kRemouldLock, "EquipNewRemouldLayer", 0, Feature::EquipRemould},
                                 {item::kExperience, "NewReinforceLayer"},
                                 {item::kSeniorExperience, "NewReinforceLayer"},
                                 {item::kRiseGem, "NewReinforceLayer", 5, Feature::Sublimation}};

void showEntry(Widget& row, const ConfigGoodsItem& item, bool selling) {
  constexpr int kIcon = 1;
  Widget* place = row.get("icon");
  // The row may still hold the icon of the entry it showed before.
  place->removeByTag(kIcon);
  place->add(goodsIcon(item.goodsVo, {.counts = true}), place->size().middle(), 0, kIcon);
  row.get<TextView>("name")->setText(item.goodsVo.getName());

  const int several = selling ? 0 : item.opensAtOnce();
  const bool usable = item.isExpCard() || useOf(item);
  row.get("open")->setVisible(!selling && item.opens());
  row.get("openSeveral")->setVisible(several > 0);
  row.get("use")->setVisible(!selling && usable);
  row.get("sale")->setVisible(selling);

  // The description is narrower if there are buttons to its right.
  const bool narrow = item.opensAtOnce() > 0;
  auto* description = row.get<TextView>("desc");
  description->setVisible(!(selling && usable));
  description->setFontSize(narrow ? 16 : 20);
  // For example, a package of which 3 can be opened at once gets size 16 and width 250. A single
  // package gets size 20 and width 360, and an entry without buttons gets 490.
  description->setArea({narrow ? 250.0f : selling || usable || item.opens() ? 360.0f : 490.0f, 0});
  description->setY(narrow ? 45 : usable ? 30 : 40);
  description->setText(item.goodsVo.getDesc());
}

}  // namespace

int ConfigGoodsItem::opensAtOnce() const {
  const int type = goodsVo.getGoodsType(), count = goodsVo.getGoodsNum();
  // With 25 packages this gives 10, with 4 it gives 4. A single one gives 0, since the "open"
  // button is enough for it.
  return opens() && type != goods::kPicture && type != goods::kChoice && count > 1 ? std::min(count, kMostAtOnce) : 0;
}

const ItemUse* useOf(const ConfigGoodsItem& item) {
  // Entries of status 1 are packages or experience cards and get no screen here, even if their id
  // is in the table. So "open" and "use" don't appear together.
  const ItemUse* use = std::ranges::find(kItemUses, item.goodsVo.getGoodsId(), &ItemUse::item);
  return item.goodsVo.getStatus() != 1 && use != std::end(kItemUses) ? use : nullptr;
}

void showBagRow(Widget& row, const ConfigGoodsItem& item) {
  showEntry(row, item, false);
  if (item.opensAtOnce() == kMostAtOnce)
    row.get<Button>("openSeveral")->load("open002_1t.png", "open002_2t.png");
  else if (item.opensAtOnce() > 0)
    row.get<Button>("openSeveral")->load("allOpen_1t.png", "allOpen_2t.png");
}

void showBagSaleRow(Widget& row, const ConfigGoodsItem& item, size_t index, EditBox::Delegate& typed) {
  showEntry(row, item, true);
  auto* box = row.find<EditBox>("count");
  // The box is made when the row is first used for selling and is found by its name after that.
  if (!box) {
    box = row.get("sale")->addNode(make<EditBox>(Size{60, 32}, "help_selset_bg8.png"), 447, 88);
    box->setName("count");
    box->setAnchor(0.5f, 0.5f);
    box->setFont(18, colors::white);
    box->setMode(EditBox::Mode::Number);
    box->setDelegate(&typed);
  }
  // Set on each fill, because the same row may now stand for another index; editBoxBegan() finds
  // the entry by this tag.
  box->setTag(static_cast<int>(index));
  box->setText(std::to_string(item.getSaleNum()));
  row.get<TextView>("chosen")->setText(item.getSaleNum() > 0 ? kChosenForSale.text(item.getSaleNum()) : "");
}
