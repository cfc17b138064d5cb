/*
 * Shows the kits of the current mode in a grid and opens the details of a tapped one. On entry the
 * bag is either requested, stored through mode_.takeBag and then drawn, or drawn at once from what
 * is already there. Each cell carries its kit record as user object, and the same record goes on
 * to ClothInfoLayer.
 */
#include "Scenes/Squads/Cloth/ClothBagLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Squads/Cloth/ClothInfoLayer.h"
#include "Scenes/Squads/Cloth/KitView.h"
#include "Util/Team/UserData.h"
#include "engine/ui/layout.h"
#include "engine/ui/scroll.h"

namespace {

constexpr int kAcross = 3;
enum CellTag { kCellPicture = 1, kCellMade, kCellName, kCellBonus, kCellPieces, kCellLevel, kCellWorn, kCellStatus };

}  // namespace

bool ClothBagLayer::init() {
  setUp("cloth_bg.jpg", "qyg", {.ground = PageFrame::UnderUpperEdge});
  list_ = addList();
  return true;
}

void ClothBagLayer::onEnter() {
  SubLayer::onEnter();
  // A mode with its own kits asks on every entry; the club's bag is asked for only while its sync
  // flag is 1.
  if (mode_.ownKits || user().getClothSyncFlag() == 1)
    bag_.ask(this, &ClothBagLayer::onInfo, mode_.bag);
  else
    updateInfo();
}

void ClothBagLayer::onInfo(ClothModel& model) {
  mode_.takeBag(model);
  updateInfo();
}

void ClothBagLayer::updateInfo() {
  const Dictionary<ClothInfoVo>& kits = mode_.kits();
  // Rounds up, so 7 kits need 3 rows and 9 kits also need 3.
  const int rows = (kits.count() + kAcross - 1) / kAcross;
  while (list_->count() < rows) list_->append(loadLayout("teamCloth_4.json"));
  // Rows are added but not removed, so the loop covers every cell and not just every kit. Cells
  // past the last kit get null and are hidden.
  for (int place = 0; place < list_->count() * kAcross; ++place)
    refreshCloth(*list_->row(place / kAcross)->get(place % kAcross + 1), kits.at(place));
}

void ClothBagLayer::refreshCloth(Widget& cell, ClothInfoVo* kit) {
  cell.setVisible(kit);
  if (!kit) return;
  const KitView view(*kit, mode_);
  auto* picture = cell.get<ImageView>(kCellPicture);
  picture->load(view.picture());
  // The picture lies on the cell and can be the widget tapped, so both carry the kit for
  // cellCallback.
  for (Widget* tapped : std::initializer_list<Widget*>{&cell, picture}) {
    tapped->setUserObject(Ref<ClothInfoVo>(kit));
    tapped->onTap(this, &ClothBagLayer::cellCallback);
  }
  cell.setName("kit " + std::to_string(kit->getDebrisId()));
  cell.get(kCellMade)->setVisible(view.made());
  Widget* level = cell.get(kCellLevel);
  view.showName(*cell.get<TextView>(kCellName), *level, *level->get<PictureTextView>(1));
  cell.get<TextView>(kCellBonus)->setText(view.bonusText());
  cell.get(kCellWorn)->setVisible(mode_.squad ? mode_.wears(*kit) : kit->getUserStatus() == 1);

  const bool ready = kit->getLevelStatus() != 0;
  auto* status = cell.get<TextView>(kCellStatus);
  status->setVisible(ready);
  status->setText(texts::cloth(view.made() ? "jinjie" : "hecheng"));
  Widget* pieces = cell.get(kCellPieces);
  pieces->setVisible(!ready);
  auto *count = pieces->get<TextView>(1), *need = pieces->get<TextView>(2);
  count->setText(view.pieces);
  count->setColor(view.need > 0 ? colors::red : colors::white);
  need->setText(formatted("/%d", view.need));
  // Placed only after the count has its text, because the offset depends on that text's width.
  need->setX(count->position().x + count->width());
}

void ClothBagLayer::cellCallback(Widget* cell) {
  const Ref<ClothInfoVo> kit(as<ClothInfoVo>(cell->userObject()));
  // A level below 0 means the kit is not made yet. Where kits cannot evolve, such a kit has no
  // details to open: the tap shows a tip if it is ready and otherwise does nothing.
  if (!mode_.evolves() && kit->getLevel() < 0) {
    if (kit->getLevelStatus() == 1) CommonTip::show(mode_.noMaking.text());
    return;
  }
  auto info = make<ClothInfoLayer>(mode_);
  info->setConfigData(kit);
  LayerController::getInstance()->pushSubLayer(info);
}
