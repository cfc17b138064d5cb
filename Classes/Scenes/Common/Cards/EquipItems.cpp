/*
 * Draws a piece of equipment as a small square or as a large card. Both setConfigData() methods
 * hold the item and then put layers on the board, among them light, picture, level and remould
 * points. Some layers get a tag by which later calls such as setGrayEnabled() find them again, so
 * those calls have an effect once the item has been filled. Souls and remould points come from the
 * gear of the squad that has the piece.
 */
#include "Scenes/Common/Cards/EquipItems.h"

#include "Control/GmControl.h"
#include "Data/Records/LevelCap.h"
#include "Model/Equipment/Gear/GearStore.h"
#include "Scenes/Common/Effects/HeadGlow.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Players/PlayerUtil.h"
#include "engine/scene/actions.h"
#include "engine/ui/layout.h"

namespace {

enum SmallPart { kLight = 11, kPicture, kGrey, kRemould };
enum BigPart { kLevel = 100, kStars = 103, kPlate = 107, kDigits };
constexpr int kMostStars = 7;

std::string lightOf(const EquipmentInstanceVo& piece, const char* picture) {
  return GmControl::getImageNameOrDefault(formatted(picture, piece.getStar()), "equiplight0.png");
}

// Picks the function first and then calls it, so an item without a gear function gets the club's
// gear.
GearStore gearOf(const ConfigEquipItem& item) { return (item.gear ? item.gear : &clubGear)(); }

// Returns a panel with the number of souls in a piece of equipment, or null if the piece can't contain any.
Ref<Widget> soulPanel(const ConfigEquipItem& item) {
  const EquipmentInstanceVo& piece = item.equipVo;
  // A piece needs at least 8 stars and no soul equipment id; one with 7 stars gets no panel.
  if (piece.getStar() <= kMostStars || piece.getSoulEquipId() != 0) return {};
  const auto* souls = gearOf(item).souls.at(piece.getId());
  Ref<Widget> panel = loadLayout("SoulPanel.json");
  // A piece without an entry among the souls shows 0.
  panel->get<PictureTextView>("cur")->setText(souls ? souls->count() : 0);
  return panel;
}

}  // namespace

void EquipSmallItem::setConfigData(const Ref<ConfigEquipItem>& item, bool showLevel) {
  if (!hold(item)) return;
  const EquipmentInstanceVo& piece = item->equipVo;
  put(lightOf(piece, "headlight%d.png"), kLight);
  if (piece.getInitStar() == kMostStars) put("equip_7s.png");
  Sprite* picture = put(AuditUtil::getInstance()->getSmallEquip(piece.getCategory(), piece.getImage()), kPicture);
  addCorner(*picture, showLevel ? "Lv%d" : "x%d", showLevel ? piece.getLevel() : item->getEquipNum());

  const Ref<Widget> souls = soulPanel(*item);
  if (souls) {
    // Leaves the count visible without its total and line, and moves it to the panel's left edge.
    for (const char* name : {"totle", "line"}) souls->get(name)->setVisible(false);
    souls->get("cur")->setX(0);
    souls->setScale(0.35f);
    picture->add(souls, width() - 35, 0);
  }
  // The label is put even when there are no points, so that updateRemoValue() can find it later.
  putAt(make<Label>("", 22.0f), {picture->width() - 5, 14}, {1, 0.5f}, kRemould);
  // The flag is read here, so setShowRemould() has to be called before this method.
  const int remould = getShowRemould() ? gearOf(*item).power().remouldScore(piece.getId()) : 0;
  if (remould > 0) {
    updateRemoValue(remould);
    // Lifts the souls above the points, whose label sits at height 14.
    if (souls) souls->setY(25);
  }
  put("signinmask.png", kGrey)->setVisible(false);
  if (piece.getRecruit() == 1) putAt(make<Sprite>("headrecruit.png"), {width() - 3, height() / 2 - 5});
  if (piece.getAuthType() > 0) {
    const std::string sign = PlayerUtil::getInstance()->getEquipeIdentifyName(piece.getAuthType());
    putAt(make<Label>(sign, 16.0f), {10, 14}, {0, 0.5f}, -1, 4);
  }
  setFilled();
  // Removes a glow left from the previous piece. A caller who wants one has to call setAnim(true)
  // after this method, not before.
  setAnim(false);
}

// Type 2 gives "equipbkg002.png"; 0 or less leaves the board as it is.
void EquipSmallItem::setEquipType(int type) {
  if (type > 0) setBoardPicture(formatted("equipbkg00%d.png", type));
}

void EquipSmallItem::setGrayEnabled(bool shown) {
  if (Sprite* mask = part(kGrey)) mask->setVisible(shown);
}

// Shows 12 as "+12" and clears the text for 0 or less. Does nothing while ShowRemould is off.
void EquipSmallItem::updateRemoValue(int value) {
  auto* label = board()->child<Label>(kRemould);
  if (label && getShowRemould()) label->setText(value > 0 ? formatted("+%d", value) : "");
}

void EquipSmallItem::setAnim(bool glows) {
  // The pointer doubles as the state: it is null while there is no glow, so a repeated call adds
  // no second sprite.
  if (glows == bool(glow_)) return;
  if (glows) {
    glow_ = add(make<Sprite>(), size().middle());
    glow();
  } else {
    glow_->remove();
    glow_ = nullptr;
  }
}

void EquipSmallItem::glow() { runHeadGlow(*glow_); }

void EquipSmallItem::setAnimaColor(Color color) {
  // The colour is not stored, so a glow added later starts without it.
  if (glow_) glow_->setColor(color);
}

void EquipSmallItem::onEnter() {
  RecordItem::onEnter();
  if (glow_) glow();
}

void EquipBigItem::setConfigData(const Ref<ConfigEquipItem>& item) {
  if (!hold(item)) return;
  const EquipmentInstanceVo& piece = item->equipVo;
  const Vec corner{width() - 36, height() - 28};
  put(lightOf(piece, "cardbkg%d.png"));
  if (piece.getInitStar() == kMostStars) put("equip_7b.png");
  Sprite* picture = put(AuditUtil::getInstance()->getBigEquip(piece.getCategory(), piece.getImage()));
  // Below one star the card ends here, without name, level, souls or remould points.
  if (piece.getStar() < 1) return;

  Sprite* stars =
      putAt(make<Sprite>(formatted("cardup%d.png", piece.getStar())), {90, height() - 28}, {0.5f, 0.5f}, kStars, 4);
  // A piece with 9 stars gets 2 of the special stars, one with 5 gets 5 of the plain ones.
  if (piece.getStar() > kMostStars)
    addStars(*stars, piece.getStar() - kMostStars, "ak_star.png", 18, 15.5f, 0.64f);
  else
    addStars(*stars, piece.getStar(), "cardstar.png", 10, 15.5f);
  putName(piece.getName(), 20);
  putAt(levelDigits(piece.getLevel(), levelCap(piece.getStar())), {width() - 12, 18}, {1, 0.5f}, kLevel, 4);
  if (const Ref<Widget> souls = soulPanel(*item)) {
    souls->setScale(0.5f);
    picture->add(souls, width() - 60, 30);
  }
  putAt(make<Sprite>("eq_remould_num_bkg.png"), corner, {0.5f, 0.5f}, kPlate);
  putAt(make<AtlasLabel>("", "eq_num1.png", 18.0f, 27.0f, '/'), corner, {0.5f, 0.5f}, kDigits);
  // Finds the plate and the digits by their tags, so both have to be on the board by now.
  updateEquipRemouldValue(gearOf(*item).power().remouldScore(piece.getId()));
  if (piece.getAuthType() > 0) {
    const std::string sign = PlayerUtil::getInstance()->getEquipeIdentifyName(piece.getAuthType());
    putAt(make<Label>(sign, 20.0f), {16, 18}, {0, 0.5f}, -1, 4);
  }
  setFilled();
}

void EquipBigItem::updateEquipRemouldValue(int value) {
  auto* digits = board()->child<AtlasLabel>(kDigits);
  // The plate is put together with the digits, so without digits there is no plate to update
  // either.
  if (!digits) return;
  digits->setVisible(value > 0);
  part(kPlate)->setVisible(value > 0);
  // The digits' font starts at '/', the character just before '0', so 12 is written as "/12" to
  // draw the font's first picture in front of the number.
  if (value > 0) digits->setText(formatted("/%d", value));
}
