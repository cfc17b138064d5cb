/*
 * Shows which equipment and relations pass from a squad player to an honour player, and tells
 * whether relations can pass at all. The functions keep no state: they read the cards and the
 * user's relation dictionary and write into numbered widgets of a panel. relationIn() decides for
 * all of them whether a slot is filled.
 */
#include "Scenes/Cards/HonourPlayer/Inheritance.h"

#include "Data/Players/PlayerDataItem.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/ui/layout.h"

namespace inheritance {
namespace {

// Serves both as the number of equipment rows and as the number of relation slots; the panel needs
// widgets numbered 1 and 2 for each.
constexpr int kRows = 2;

// A missing entry and one with a relation id of 0 or less both give null, so callers need a single
// test.
const SelfPlayerRelationVo* relationIn(const PlayerInstanceVo& player, int slot) {
  const SelfPlayerRelationVo* relation = user().playerRelationDic.at(pairKey(player.getPlayerId(), slot));
  return relation && relation->getRelationId() > 0 ? relation : nullptr;
}

// Returns exactly kRows names; missing ones are "".
std::vector<std::string> equipmentNames(PlayerInstanceVo player) {
  constexpr int kWithEquipment = 2;
  // The card is a copy, so filling its relations here leaves the caller's card unchanged.
  if (player.relationDic.empty()) PlayerUtil::getInstance()->getPlayerRelation(player.getPlayerId(), player);
  std::vector<std::string> names;
  for (auto [id, relation] : player.relationDic)
    if (relation.getType() == kWithEquipment) names.push_back(relation.getName());
  names.resize(kRows);
  return names;
}

// Values are in tenths of a percent.
std::string bonusText(const char* form, const std::string& name, int value, int extra) {
  // With the form "%s %.1lf%%", value 125 and extra 100 give the name followed by "12.5%(+10.0%)".
  // An extra of 0 or less drops the bracket.
  return formatted(form, name, value / 10.0) + (extra > 0 ? formatted("(+%.1lf%%)", extra / 10.0) : "");
}

void showBonus(Widget& slot, int row, const std::string& now, const std::string& then) {
  slot.get<TextView>(formatted("pro%d_1", row))->setText(now);
  slot.get<TextView>(formatted("pro%d_2", row))->setText(then);
  slot.get(formatted("arr%d", row))->setVisible(!then.empty());
}

}  // namespace

RelationState relationStateOf(const PlayerInstanceVo& squad, const PlayerInstanceVo& honour) {
  // The honour player is tested first, so if both have relations the answer is
  // kHonourPlayerHasOne.
  if (relationIn(honour, 1) || relationIn(honour, 2)) return kHonourPlayerHasOne;
  return relationIn(squad, 1) || relationIn(squad, 2) ? kPossible : kSquadPlayerHasNone;
}

void showEquipment(Widget& panel, const PlayerInstanceVo& squad, const PlayerInstanceVo& honour) {
  constexpr float kGap = 20;
  // Only the id is set, so equipmentNames() finds no relations on this card and looks them up by
  // player id, whatever the passed honour card carries.
  PlayerInstanceVo bare;
  bare.setPlayerId(honour.getPlayerId());
  const std::vector<std::string> his = equipmentNames(bare), inherited = equipmentNames(squad);
  for (size_t i = 0; i < kRows; ++i) {
    const int row = static_cast<int>(i) + 1;
    auto *before = panel.get<TextView>(formatted("name%d_1", row)),
         *after = panel.get<TextView>(formatted("name%d_2", row));
    Widget* arrow = panel.get(formatted("arr%d", row));
    before->setText(his[i]);
    after->setText(inherited[i]);
    arrow->setVisible(!inherited[i].empty());
    // Needs the new text, whose width moves the arrow, and the arrow must be placed before the
    // second name. A first name at 40 that is 100 wide puts the arrow at 160.
    arrow->setX(before->position().x + before->width() + kGap);
    after->setX(arrow->position().x + arrow->width() + kGap);
  }
}

void showRelations(Widget& panel, const PlayerInstanceVo& holder, bool bound) {
  constexpr int kHonourExtra = 100;  // replaces the squad player's own extra
  constexpr const char* kPlain = "%s %.1lf%%";
  for (int index = 1; index <= kRows; ++index) {
    const SelfPlayerRelationVo* relation = relationIn(holder, index);
    Widget& slot = *panel.get(formatted("relation%d", index));
    panel.get(formatted("tip%d", index))->setVisible(!relation);
    slot.setVisible(relation != nullptr);
    if (!relation) continue;
    const std::string first = PlayerDataItem::getInstance()->nameOf(relation->getAddType1());
    // fetterAdd is in whole percents, hence the factor 10. With clubAdd1 20, fetterAdd 3 and add1
    // 40, kept is 50: before the bond the extra reads 9.0% now and 15.0% afterwards.
    const int value = relation->getAddValue1(), kept = relation->getClubAdd1() + 10 * relation->getFetterAdd();
    showBonus(slot, 1, bonusText(kPlain, first, value, kept + (bound ? kHonourExtra : relation->getAdd1())),
              bound ? "" : bonusText("%s +%.1lf%%", first, value, kept + kHonourExtra));
    const std::string second = PlayerDataItem::getInstance()->nameOf(relation->getAddType2());
    // The second bonus passes on unchanged, so both columns get the same text. Without a second
    // type the text is empty, which also hides the arrow.
    const std::string text = second.empty() ? ""
                                            : bonusText(kPlain, second, relation->getAddValue2(),
                                                        relation->getAdd2() + relation->getClubAdd2());
    showBonus(slot, 2, text, bound ? "" : text);
  }
}

}  // namespace inheritance
