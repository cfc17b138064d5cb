/*
 * Turns two states of a player, the present one and the one after his next stage, into rows of
 * text. changes() collects the differences as pairs of texts, which showChanges lays out over
 * three rows, while showAttributes writes values and gains. Rows with a before and an after go
 * through showRow, which leaves out the arrow where there is nothing to compare. The players are
 * only read here, so the caller has to prepare both states first.
 */
#include "Scenes/Cards/Develop/BreachView.h"

#include "Base/Texts.h"
#include "Control/GmControl.h"
#include "Data/Growth/PlayerGrowType.h"
#include "Data/Players/PlayerData.h"
#include "Data/Players/SkillData.h"
#include "Model/Cards/Develop/BreachPreview.h"
#include "Scenes/Cards/Develop/DevelopParts.h"
#include "Scenes/Common/Labels/InLine.h"

namespace breach {

namespace {

using Player = PlayerInstanceVo;
constexpr size_t kRows = 3;
constexpr int kWithEquipment = 2;  // type of a relation

// Returns the id of the player's first (1) or second (2) relation with equipment.
int equipmentRelationId(const Player& player, int which) {
  // The columns of the relations with equipment follow each other: "which" 1 reads column 5 and 2
  // reads column 6.
  constexpr int kPlayerColumns = 5;
  return PlayerData::getInstance()->getPlayerRelationIdbyIndex(player.getPlayerId(), kPlayerColumns + which - 1);
}

std::string skillName(const Player& player) {
  SkillVo skill;
  SkillData::getInstance()->getSkillDataById(player.getSkillId1(), skill);
  return skill.getName();
}

std::string typeName(const Player& player) {
  std::string name;
  PlayerGrowType::getInstance()->getNameByType(player.getPlayerType(), name);
  return name;
}

void addRelationChanges(const Player& player, const PlayerRelationVo& before, const PlayerRelationVo& after,
                        std::vector<Change>& all) {
  // A relation can add two rows: one if it has got another relation id, and one if its bonus
  // differs in type or value.
  if (before.getRelation1Id() != after.getRelation1Id()) all.push_back({before.getName(), after.getName()});
  if (before.getAddType1() == after.getAddType1() && before.getAddValue1() == after.getAddValue1()) return;
  // The text of the bonus depends on whether this is the player's first or second relation with
  // equipment. A relation that is neither adds no row for its bonus.
  for (const int which : {1, 2}) {
    if (before.getRelationId() != equipmentRelationId(player, which)) continue;
    const std::string bonus = texts::reinforce(which == 1 ? "breach_addEquipValue_1" : "breach_addEquipValue_2");
    return all.push_back({formatted(bonus, before.getAddType1Name(), before.getAddValue1()),
                          formatted(bonus, after.getAddType1Name(), after.getAddValue1())});
  }
}

// Shows both texts with an arrow between them, or with "alone" only the first one, in the middle.
void showRow(Widget& row, float beforeX, const Change& change, bool alone) {
  auto* before = row.get<TextView>("before");
  before->setText(change.before);
  // The position is set in both cases because the same row is used again for other players.
  before->setX(alone ? 0 : beforeX);
  row.get("arrow")->setVisible(!alone);
  row.get<TextView>("after")->setText(alone ? "" : change.after);
}

}  // namespace

std::vector<Change> changes(const Player& before, const Player& after) {
  std::vector<Change> all;
  if (before.getSkillId1() != after.getSkillId1()) all.push_back({skillName(before), skillName(after)});
  // Relations are matched by id. One that is missing from the later state, or is not with
  // equipment, is passed over.
  for (auto [id, relation] : before.relationDic)
    if (const PlayerRelationVo* then = after.relationDic.at(id); then && relation.getType() == kWithEquipment)
      addRelationChanges(before, relation, *then, all);
  if (before.getSelfPosition() != after.getSelfPosition())
    all.push_back({GmControl::getPositionString(before.getSelfPosition()),
                   GmControl::getPositionString(after.getSelfPosition())});
  if (before.getPlayerType() != after.getPlayerType()) all.push_back({typeName(before), typeName(after)});
  return all;
}

void showAttributes(Widget& board, const Player& player, const Player* after) {
  // Without a later state the player is compared with himself, so one path serves both cases; the
  // gains and arrows are then left out below.
  const Player& then = after ? *after : player;
  const std::vector<Attribute> shown = attributes(player, then);
  for (size_t i = 0; i < kRows; ++i) {
    Widget& row = *board.get(formatted("attribute%d", i));
    // With two attributes, rows 0 and 1 are visible and row 2 is hidden.
    row.setVisible(i < shown.size());
    if (i >= shown.size()) continue;
    auto *value = row.get<TextView>("value"), *gain = row.get<TextView>("gain");
    row.get<TextView>("name")->setText(texts::reinforce(formatted("breach_proptype%d", shown[i].kind)));
    value->setText(shown[i].value);
    gain->setText(after ? formatted("+%d", shown[i].gain) : "");
    // Must follow setText, since the place behind the value depends on how wide its text is.
    gain->setPosition(behind(*value));
  }
  const auto show = [&](const char* row, int now, int next) {
    showRow(*board.get(row), -15, {std::to_string(now), std::to_string(next)}, !after);
  };
  show("rating", shownRating(player), shownRating(then));
  show("growth", growValue(player.getGrowType()), growValue(then.getGrowType()));
}

void showChanges(Widget& board, const Player& player, const Player* after) {
  std::vector<Change> rows;
  if (after) {
    rows = changes(player, *after);
    // Brings the list to exactly three rows: missing ones become empty changes, and any after the
    // third are dropped.
    rows.resize(kRows);
    // With only a skill change the rows become empty, skill, empty. With skill and position they
    // become position, skill, empty.
    std::swap(rows[0], rows[1]);  // a single change is shown in the middle row
  } else {
    // After the last stage the rows show the skill, then the name and the bonus of the second
    // relation with equipment. If the player lacks it or its type differs, a default relation
    // stands in, so no null is read.
    const PlayerRelationVo none, *found = player.relationDic.at(equipmentRelationId(player, 2));
    const PlayerRelationVo& relation = found && found->getType() == kWithEquipment ? *found : none;
    rows = {{skillName(player), ""},
            {relation.getName(), ""},
            {texts::reinforce("breach_addEquipValue1", relation.getAddValue1()), ""}};
  }
  // An empty change is shown "alone" too: its row stays, but without an arrow or text.
  for (size_t i = 0; i < kRows; ++i)
    showRow(*board.get(formatted("change%d", i)), -160, rows[i], !after || rows[i] == Change{});
}

}  // namespace breach
