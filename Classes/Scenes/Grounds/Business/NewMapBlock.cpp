/*
 * Draws one map cell from its record: a background tile chosen by status and type, and an item
 * layout on top once the cell is opened or resolved. The constructor and later updates both go
 * through refreshBlock(), which sets the tile and then lets initItem() pick the event, adventure
 * or calm drawing. The item is created on first need and reused until a refresh finds the cell
 * hidden or reachable again. Only a refresh with "animated" set starts the flying or shrinking
 * effects.
 */
#include "Scenes/Grounds/Business/NewMapBlock.h"

#include "engine/base/text.h"
#include "engine/scene/actions.h"
#include "engine/ui/layout.h"

namespace {

using Hex = BusinessInfoVo;

enum ItemPart { kGround = 0, kIcon = 1, kWord = 2, kFlying = 3 };
constexpr const char *kFoundItem = "bsItem1.json", *kCalmItem = "bsItem2.json";
constexpr Vec kAdventuresButton{320, 57};

bool isPlainAdventure(const Hex& info) { return info.getGridType() == Hex::kAdventure && info.getAdvType() == 0; }
bool isDrawnAdventure(const Hex& info) {
  return info.getGridType() == Hex::kAdventure && info.getAdvType() >= 1 && info.getAdvType() <= 3;
}

// Returns the number of the cell's tile; below 0: the tile stays as it is.
int tileOf(const Hex& info) {
  constexpr int kSame = -1, kBuilt = 2, kFree = 3;
  const int status = info.getGridStatus();
  // These two statuses serve directly as picture numbers, so their values must match the bs_block
  // files.
  if (status == Hex::kHidden || status == Hex::kReachable) return status;
  if (status != Hex::kOpened && status != Hex::kResolved) return kSame;
  // An opened rest cell, for example, gets bs_block3.png, and an opened event bs_block2.png.
  if (info.getGridType() == Hex::kEmpty || info.getGridType() == Hex::kRest || isPlainAdventure(info)) return kFree;
  return info.isEvent() || isDrawnAdventure(info) ? kBuilt : kSame;
}

}  // namespace

NewMapBlock::NewMapBlock(const BusinessInfoVo& info, int area) : area_(area) {
  const Ref<Widget> root = loadLayout("bsBlockItem.json");
  setSize(root->size());
  setAnchor(0.5f, 0.5f);
  add(root, size().middle())->setAnchor(0.5f, 0.5f);
  tile_ = root->get<ImageView>(0);
  // Needs tile_, so it runs after the layout is in place; false keeps a newly built map from
  // replaying effects.
  refreshBlock(info, false);
}

void NewMapBlock::refreshBlock(const BusinessInfoVo& info, bool animated) {
  if (const int tile = tileOf(info); tile >= 0) tile_->load(formatted("bs_block%d.png", tile));
  const int status = info.getGridStatus();
  if (status == Hex::kOpened || status == Hex::kResolved) return initItem(info, animated);
  if (item_) item_->remove();  // left from the previous map
  item_ = nullptr;
}

void NewMapBlock::initItem(const BusinessInfoVo& info, bool animated) {
  if (info.isEvent()) return showEvent(info);
  if (isDrawnAdventure(info)) return showAdventure(info, animated);
  if (info.getGridType() == Hex::kRest || isPlainAdventure(info)) showCalm(info, animated);
}

void NewMapBlock::showEvent(const BusinessInfoVo& info) {
  static constexpr const char* kTypes[] = {"xz", "sy", "sq"};
  // The index works only while isEvent() admits just three consecutive types starting at
  // kAdministration.
  const std::string name =
      formatted("bs_%s_%s", area_ == 1 ? "mz" : "oz", kTypes[info.getGridType() - Hex::kAdministration]);
  const bool isSettled = info.getGridStatus() == Hex::kResolved;
  const bool isLit = isSettled && info.getBossStatus() == Hex::kEarned;
  need(kFoundItem);
  // A settled event whose boss status is kNothing gets no ground picture; an unsettled one gets
  // the "_s" picture.
  if (!isSettled || info.getBossStatus() != Hex::kNothing) load(kGround, name + (isLit ? "_h.png" : "_s.png"));
  load(kIcon, name + ".png");
  item_->get(kWord)->setVisible(isSettled);
}

void NewMapBlock::showAdventure(const BusinessInfoVo& info, bool animated) {
  const std::string name = formatted("bs_%s_qy%d", area_ == 1 ? "mz" : "oz", info.getAdvType());
  need(kFoundItem);
  load(kGround, name + (info.getGridStatus() == Hex::kOpened ? "_h.png" : "_s.png"));
  load(kIcon, name + ".png");
  item_->get(kWord)->setVisible(false);
  if (animated) gainAnim(*item_->get(kFlying));
}

void NewMapBlock::showCalm(const BusinessInfoVo& info, bool animated) {
  const bool isRest = info.getGridType() == Hex::kRest;
  if (info.getGridStatus() == Hex::kOpened) {
    need(kCalmItem);
    load(kGround, isRest ? "bs_jl.png" : "bs_qy.png");
    load(kWord, isRest ? "bs_zi_xxd.png" : "bs_zi_qy.png");
    playLayoutAnimation(kCalmItem, *item_, "anim");
  } else if (item_ && animated) {
    // The looping calm animation has to end before the item shrinks or flies away.
    stopLayoutAnimation(kCalmItem, *item_, "anim");
    isRest ? gainJlAnim() : gainAnim(*item_);
  } else if (item_) {
    item_->setVisible(false);
  }
}

// An existing item is kept whatever layout it came from, so a cell can change layout only after
// refreshBlock() has removed the old item.
void NewMapBlock::need(const char* layout) {
  if (item_) return;
  item_ = add(loadLayout(layout), size().middle());
  item_->setAnchor(0.5f, 0.5f);
}

void NewMapBlock::load(int part, const std::string& picture) { item_->get<ImageView>(part)->load(picture); }

// Lets an adventure fly to the adventures' button, above all other cells.
void NewMapBlock::gainAnim(Widget& flying) {
  flying_ = &flying;
  flying.setVisible(true);
  zBefore_ = z();
  setZ(12);
  // The move is relative, so it is the gap between the button and the widget's centre: from (120,
  // 400) it is (200, -343).
  const Vec delta = kAdventuresButton - flying.toWorld(flying.size().middle());
  flying.run(
      act::sequence({act::scaleTo(0.3f, 0.4f), act::moveBy(0.4f, delta), act::call(this, &NewMapBlock::removeNode)}));
}

void NewMapBlock::gainJlAnim() { item_->run(act::sequence({act::scaleTo(0.3f, 0.4f), act::hide()})); }

// Hides the widget instead of removing it, because it is item_ or a part of it, and item_ is used
// again by later refreshes.
void NewMapBlock::removeNode() {
  flying_->setVisible(false);
  setZ(zBefore_);
}
