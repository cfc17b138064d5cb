/*
 * Shows the sets of one equipment type and lets the club activate their positions, singly or all
 * at once. init() takes the sets and the wanted pieces from the configuration, while the state of
 * each position is kept in user().equipCollectDic. Answers first update that dictionary; reload()
 * then derives the dot, the one-key button and the rows from it. The requests are made with
 * send(), so each callback lets takeSummary() deal with a failure before it uses the model.
 */
#include "Scenes/Collections/Collection/EquipActiveLayer.h"

#include "Base/Texts.h"
#include "Data/Items/Equipment.h"
#include "Scenes/Collections/Collection/CollectionTexts.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/EquipCollection.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/ui/layout.h"

namespace {

constexpr float kEquipSetHeight = 350;
// Needs one value for each position; a missing one would be 0 and put its piece at the left edge.
constexpr float kPositionX[equipCollection::kPositions] = {88, 242, 398, 553};

// The configured names mark their line breaks with "|".
std::string inLines(const std::string& name) { return replaceAll(name, "|", "\n"); }

// Builds the icon from configuration data alone, as the club may not own the piece. The scale
// brings icons to a width of 86: one 172 wide gets 0.5.
Ref<EquipSmallItem> wantedPiece(const EquipAchieveVo& position, bool grey) {
  constexpr float kWidth = 86;
  const auto item = make<ConfigEquipItem>();
  Equipment::getInstance()->getEquipInfoById(position.getIcon(), item->equipVo);
  const auto icon = make<EquipSmallItem>();
  icon->setShowRemould(false);
  icon->setConfigData(item, true);
  icon->setGrayEnabled(grey);
  icon->setScale(kWidth / icon->width());
  return icon;
}

}  // namespace

bool EquipActiveLayer::init() {
  constexpr float kAboveList = 65 + 150 + 10;
  const std::string titleKey = formatted("esr_title%d", exhibit_);
  setUp("esr_bg.jpg", titleKey);
  const LayoutHelp& frame = *LayoutHelp::getInstance();
  const Size view{width(), frame.getMidLayoutTop() - frame.getMidLayoutBottom() - kAboveList};
  list_ = add(make<MixedRowList>(view, MixedRowList::Fill(this, &EquipActiveLayer::showSet)), 0,
              frame.getMidLayoutBottom());
  list_->setName("sets");
  oneKey_ = initLayout(*this, "EquipActiveLayer.json", "yjjh", {this, &EquipActiveLayer::onekeyBtnCallback});
  // Stays disabled until reload() knows from an answer that something can be activated.
  oneKey_->setEnabled(false);
  root_->get<TextView>("title")->setText(texts::title(titleKey) + texts::title("esr_title_per"));

  CommonEquipCollectData& tables = *CommonEquipCollectData::getInstance();
  for (auto [key, set] : tables.getEquipCollectBigList())
    if (set.getType() == equipType_) sets_.push_back(set);
  // Keyed by type, set and position, which is how showPosition() finds the wanted piece.
  tables.getEquipAchieveDic(equipType_, positions_);
  return true;
}

void EquipActiveLayer::onEnter() {
  EquipCollectionPage::onEnter();
  request_.send(this, &EquipActiveLayer::enterCb, &EquipAchieveModle::getAchieveItemInfo, equipType_);
}

// ---- what is shown

void EquipActiveLayer::showSet(Widget& row, size_t index) {
  constexpr int kLit = 255, kDim = 76;
  const EquipAchieveVo& set = sets_[index];
  // Adds a new layout on each call instead of refilling an old one, so the row has to arrive
  // empty.
  Widget& item = *row.add(loadLayout("EquipActiveItem.json"));
  for (const char* title : {"title1", "title2"}) item.get<TextView>(title)->setText(inLines(set.getBigName()));
  item.get<TextView>("add")->setText(collectionBonusText(set.getBigAddType(), set.getBigAddValue()));
  auto* points = item.get<TextView>("exadd1");
  points->setText(set.getBigPropNum());
  // Depends on the width of the number, so it must follow the setText() above.
  item.get("exadd2")->setX(points->position().x + points->width());
  // The set's title and bonus are dimmed until the whole set is complete.
  const bool complete = equipCollection::isComplete(user().equipCollectDic, equipType_, set.getMinType());
  for (const char* bonus : {"title2_1", "add"}) item.get(bonus)->setOpacity(complete ? kLit : kDim);
  for (int position = 1; position <= equipCollection::kPositions; ++position) showPosition(item, set, position);
}

void EquipActiveLayer::showPosition(Widget& item, const EquipAchieveVo& set, int position) {
  using namespace equipCollection;
  // Null if the configuration has no piece for this position; its labels are then hidden and
  // nothing is added.
  const EquipAchieveVo* wanted = positions_.at(config::keyOf(equipType_, set.getMinType(), position));
  const int state = stateOf(user().equipCollectDic, equipType_, set.getMinType(), position);
  for (const char* label : {"name%d", "num%d", "name1_%d"})
    item.get(formatted(label, position))->setVisible(wanted != nullptr);
  item.get(formatted("active%d", position))->setVisible(wanted && state == kActivated);
  if (!wanted) return;
  item.get<TextView>(formatted("name%d", position))->setText(inLines(wanted->getName()));
  item.get<TextView>(formatted("num%d", position))->setText(wanted->getPropNum());

  const float x = kPositionX[position - 1];
  Widget& icons = *item.get("equipNode");
  const Node* icon = icons.addNode(wantedPiece(*wanted, state != kActivated), x, 50);
  // An activated position needs only its icon in full colour. The others also get a button, which
  // is enabled only if the club holds the piece.
  if (state == kActivated) return;
  if (state == kHeld)
    icons.add(make<TextView>(texts::guide("esr_active"), 18), icon->position(), 1)->setOutline(colors::black, 2);
  const auto button = GmControl::createButton("esr_active1t.png", "esr_active2t.png", "esr_active3t.png",
                                              {this, &EquipActiveLayer::activeCallback});
  button->setName(formatted("activate %d", wanted->getId()));
  button->setEnabled(state == kHeld);
  // The tag carries the position's id to activeCallback().
  item.addNode(button, x, 87, 10, wanted->getId());
}

void EquipActiveLayer::takePositions(const EquipAchieveModle& model) {
  // Clears this type first, so that a position missing from the answer doesn't keep its old state.
  equipCollection::forget(user().equipCollectDic, equipType_);
  for (auto [key, loaded] : model.positionDic)
    if (loaded.getType() == equipType_)
      equipCollection::note(user().equipCollectDic, equipType_, loaded.getMinType(), loaded.getPos1(),
                            loaded.getActive());
}

void EquipActiveLayer::reload() {
  TipUtil& tips = *TipUtil::getInstance();
  const int bit = equipCollection::bitOf(equipType_);
  const bool open = equipCollection::canActivate(user().equipCollectDic, equipType_);
  // Changes only this type's bit and leaves those of the other types. With a bit of 4, a value of
  // 3 becomes 7 when something can be activated, and 7 becomes 3 when nothing can.
  tips.setEquipAchieveiTip(open ? tips.getEquipAchieveiTip() | bit : tips.getEquipAchieveiTip() & ~bit);
  oneKey_->setEnabled(open);
  // Has the rows filled again by showSet(), which reads the updated states.
  list_->setRows(sets_.size(), kEquipSetHeight);
}

// ---- requests

void EquipActiveLayer::enterCb(EquipAchieveModle& model) {
  if (!takeSummary(model)) return;
  // Must precede reload(), which works from the stored states.
  takePositions(model);
  reload();
}

// Finds the position by the id in the button's tag. It is remembered only if the request was sent,
// so a tap that sends nothing can't change which position a pending answer is applied to.
void EquipActiveLayer::activeCallback(Control* button) {
  for (auto [key, position] : positions_)
    if (position.getId() == button->tag() &&
        request_.send(this, &EquipActiveLayer::activeCb, &EquipAchieveModle::activeEquip, equipType_, position.getId()))
      requestedPosition_ = position;
}

void EquipActiveLayer::activeCb(EquipAchieveModle& model) {
  if (!takeSummary(model)) return;
  // Only the requested position is noted here, from requestedPosition_; the model's list of
  // positions isn't read.
  equipCollection::note(user().equipCollectDic, equipType_, requestedPosition_.getMinType(),
                        requestedPosition_.getPosition(), equipCollection::kActivated);
  announceActivation();
}

void EquipActiveLayer::onekeyBtnCallback() {
  request_.send(this, &EquipActiveLayer::activeAllCb, &EquipAchieveModle::activeEquip, equipType_,
                EquipAchieveModle::kAllHeld);
}

void EquipActiveLayer::activeAllCb(EquipAchieveModle& model) {
  if (!takeSummary(model)) return;
  // One request may change many positions, so the states are read anew from the answer instead of
  // being noted singly.
  takePositions(model);
  announceActivation();
}

// Expects the new states to be in user().equipCollectDic already. The collection's bonus is
// recalculated before clubChanged() tells of the change.
void EquipActiveLayer::announceActivation() {
  reload();
  CommonTip::show(texts::guide("esr_active_tip"));
  user().caleEquipCollectAddZhanli();
  clubChanged();
}
