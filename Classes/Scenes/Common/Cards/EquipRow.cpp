/*
 * Works out which attributes a piece of equipment raises and fills a list's row with them. The
 * numbers have three sources: the piece's own two bonuses at its level, its identification, and
 * its remoulding in a squad. mainAttributesOf() chooses between the piece's own two and the two
 * largest sums, and attributeText() turns that choice into the text of the row. equipItemOf()
 * prepares the item with its wearer and gear function, and showEquipment() uses that function to
 * get the power of the same squad.
 */
#include "Scenes/Common/Cards/EquipRow.h"

#include "Data/Items/EquipmentLevel.h"
#include "Data/Players/PlayerDataItem.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Cards/RowParts.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Power/EquipPower.h"
#include "Util/Team/UserData.h"
#include "engine/base/whole.h"

namespace {

// A second attribute of this kind counts as absent, and a bonus of this kind stays out of the
// sums.
constexpr int kNoAttribute = 100;

// Returns one of the two bonuses of a piece at its level. The value is 0 if the attribute has no name.
EquipAttribute bonusOf(const EquipmentInstanceVo& piece, bool first) {
  const int kind = first ? piece.getAddType1() : piece.getAddType2();
  const std::string name = PlayerDataItem::getInstance()->nameOf(kind);
  // Returns before the level's value is worked out; bothBonusesOf() sees the empty name and drops
  // the bonus.
  if (name.empty()) return {kind, name, 0};
  const double value = EquipmentLevel::getInstance()->getAddValue(
      piece.getInitStar(), piece.getStar(), first ? piece.getAddBase1() : piece.getAddBase2(),
      first ? piece.getAddGrow1() : piece.getAddGrow2(), piece.getLevel());
  return {kind, name, toWhole(value)};
}

std::vector<EquipAttribute> bothBonusesOf(const EquipmentInstanceVo& piece, const EquipPower& squad) {
  std::vector<EquipAttribute> shown;
  for (const bool first : {true, false}) {
    EquipAttribute bonus = bonusOf(piece, first);
    if (bonus.name.empty()) continue;
    // mainAttributesOf() comes here only if the two kinds differ, so identification raises one of
    // them at most. A bonus of 40 with 5 from identification and 3 from remoulding is shown as 48.
    if (squad.countsIdentification() && piece.getAuthType() == bonus.kind) bonus.value += piece.getAuthValue();
    bonus.value += squad.remouldOf(piece.getId(), bonus.kind, first);
    shown.push_back(bonus);
  }
  return shown;
}

std::vector<EquipAttribute> largestOf(IntDictionary sums) {
  std::vector<EquipAttribute> shown;
  for (int kind = 0, value = 0; shown.size() < 2;) {
    // Each search is given the value and kind found before it, starting from 0 and 0. The loop
    // ends early when no kind is found or its value is below 1, so the result can have fewer than
    // two entries.
    kind = PlayerUtil::getInstance()->getEquipRemoMaxAddType(sums, value, kind);
    value = kind > 0 ? sums.at(kind)->value : 0;
    if (value < 1) break;
    shown.push_back({kind, PlayerDataItem::getInstance()->nameOf(kind), value});
  }
  return shown;
}

}  // namespace

IntDictionary attributeSumsOf(const EquipmentInstanceVo& piece, const EquipPower& squad) {
  // Starts from the sums of remoulding and adds identification and the piece's own bonuses. If
  // both bonuses are of kind 3 and worth 10 and 6, they add 16 to one entry.
  IntDictionary sums = squad.remouldOf(piece.getId());
  const auto add = [&](int kind, int value) {
    if (Box<int>* sum = sums.at(kind))
      sum->value += value;
    else
      sums.set(kind, make<Box<int>>(value));
  };
  if (squad.countsIdentification() && piece.getAuthType() > 0 && piece.getAuthValue() > 0)
    add(piece.getAuthType(), piece.getAuthValue());
  for (const bool first : {true, false})
    if (const EquipAttribute bonus = bonusOf(piece, first); bonus.kind >= 0 && bonus.kind != kNoAttribute)
      add(bonus.kind, bonus.value);
  return sums;
}

std::vector<EquipAttribute> mainAttributesOf(const EquipmentInstanceVo& piece, const EquipPower& squad) {
  const int second = piece.getAddType2();
  // A second bonus of the same kind as the first is no second attribute; the sums then merge the
  // two.
  const bool hasTwo = second > 0 && second != kNoAttribute && second != piece.getAddType1();
  return hasTwo ? bothBonusesOf(piece, squad) : largestOf(attributeSumsOf(piece, squad));
}

std::vector<EquipAttribute> largestAttributesOf(const EquipmentInstanceVo& piece, const EquipPower& squad) {
  return squad.remouldOf(piece.getId()).empty() ? mainAttributesOf(piece, squad)
                                                : largestOf(attributeSumsOf(piece, squad));
}

std::string attributeText(const EquipmentInstanceVo& piece, const EquipPower& squad) {
  std::string text;
  // The comma goes before each attribute but the first. A piece with nothing to show gives an
  // empty text.
  for (const EquipAttribute& shown : mainAttributesOf(piece, squad))
    text += formatted(text.empty() ? "%s+%d" : ",%s+%d", shown.name, shown.value);
  return text;
}

Ref<ConfigEquipItem> equipItemOf(const EquipmentInstanceVo& piece, GearStore (*gear)()) {
  const GearStore squad = gear();
  // The squad's rule holds a pointer to the field with the wearer's id, so the same code serves
  // squads that use different fields.
  const long long wearerId = piece.*squad.rule.wearer;
  auto item = make<ConfigEquipItem>();
  item->equipVo = piece;
  // Keeps the function and not the store, so the gear is asked for anew when the item is drawn.
  item->gear = gear;
  const PlayerInstanceVo* wearer = wearerId > 0 ? squad.players.at(wearerId) : nullptr;
  if (wearer && wearer->getPosition() > 0) {
    item->setPlayerName(wearer->getName());
    item->setPlayerPos(wearer->getPosition());
  }
  return item;
}

void showEquipment(Widget& row, const Ref<ConfigEquipItem>& item, const EquipRowLook& look) {
  constexpr int kPlainStars = 7;
  constexpr float kStarStep = 33;
  const EquipmentInstanceVo& piece = item->equipVo;
  EquipSmallItem& head = headOf<EquipSmallItem>(row);
  // Has to come before setConfigData(), which reads the flag. The row shows the points in its own
  // mark instead.
  head.setShowRemould(false);
  head.setConfigData(item, true);
  if (piece.getStar() > kPlainStars)
    showStars(row, "ak_star.png", piece.getStar() - kPlainStars, 0.93f, kStarStep);
  else
    showStars(row, "start_1t.png", piece.getStar(), 1, kStarStep);

  auto* name = row.get<TextView>("name");
  name->setText(piece.getName());
  const EquipPower squad = (item->gear ? item->gear : &clubGear)().power();
  const int points = squad.remouldScore(piece.getId());
  Widget* mark = row.get("remould");
  mark->setVisible(points >= 1);
  mark->setScale(look.remouldScale);
  // Depends on the width of the name, so the name's text is set first. With the name at 100 and 80
  // wide, a mark 40 wide and an overlap of 12, the mark goes to 188.
  mark->setX(name->position().x + name->width() + mark->width() / 2 - look.remouldOverlap);
  mark->get<PictureTextView>("points")->setText(formatted("/%d", points));

  const float end = row.get("board")->width();
  // On a board 600 wide, an inset of 100 puts the label at 500.
  const auto putRight = [&](const char* part, const std::string& text, float inset) {
    auto* label = row.get<TextView>(part);
    label->setText(text);
    label->setX(end - inset);
  };
  putRight("attributes", attributeText(piece, squad), 100);
  putRight("wearer", item->getPlayerName(), look.wearerInset);
}
