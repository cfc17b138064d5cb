/*
 * Supplies names, conversions and drawing helpers for players' attributes and relations. The
 * kTrained table links them: a row's position gives the attribute's number, and the row leads to
 * the fields of the player's record and to the bonus code. The take functions copy a chore's
 * result into a record, and the update functions draw a record onto labels found by name.
 * updateLabRelation joins the two for a preview.
 */
#include "Scenes/Home/Assistant/TeamChores.h"

#include "Base/Texts.h"
#include "Data/Growth/PlayerSublimeData.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/RelationWidgets.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Home/Help/HelpTexts.h"
#include "Util/Team/UserData.h"

namespace teamChores {
namespace {

using Card = PlayerInstanceVo;
// The row order is the numbering: row 0 is attribute 1, so code 7 becomes 1 and code 5 becomes 7.
// Moving a row would change what the numbers in results and text keys refer to.
constexpr struct {
  int Card::*base, Card::*addition, Card::*sublimation;
  int bonusCode;
} kTrained[kAttributes] = {{&Card::mChuanQiu, &Card::mAddChuanqiu, &Card::mRAtkLevel, 7},
                           {&Card::mDingRen, &Card::mAddDingren, &Card::mRDefLevel, 9},
                           {&Card::mDaiQiu, &Card::mAddGuoren, &Card::mRAtkLevel, 6},
                           {&Card::mJieWei, &Card::mAddJiewei, &Card::mRDefLevel, 8},
                           {&Card::mPuJiu, &Card::mAddPujiu, &Card::mRGkLevel, 14},
                           {&Card::mQiangDuan, &Card::mAddQiangduan, &Card::mRDefLevel, 10},
                           {&Card::mSheMen, &Card::mAddShemen, &Card::mRAtkLevel, 5},
                           {&Card::m1VS1, &Card::mAdd1VS1, &Card::mRGkLevel, 15}};
constexpr int kHonourAdd = 100;

int sublimationAdd(int level) {
  // For level 0 or less nothing is looked up, and the value of a fresh row is returned.
  PlayerSublimeVo row;
  if (level > 0) PlayerSublimeData::getInstance()->getPlayerSublimeData(level, row);
  return row.getAdd_Value();
}

// Creates the label on first use and finds it by its line number afterwards, so redrawing doesn't
// stack labels.
SelfRelationValue& bonusLine(Widget& row, int line) {
  if (auto* present = row.child<SelfRelationValue>(line)) return *present;
  const SelfRelationValue::Colors tints{colors::white, colors::white, colors::yellow, colors::yellow, colors::yellow};
  return *row.addNode(make<SelfRelationValue>(16.0f, tints), 0, line == 1 ? -27 : -53, 0, line);
}

void showStage(Widget& row, const SelfPlayerRelationVo& stage, bool honoured) {
  SelfRelationValue &first = bonusLine(row, 1), &second = bonusLine(row, 2);
  const SelfRelationListVo* group = user().relationDic.at(stage.getRelationId());
  row.get<TextView>("title")->setText(group ? group->getName() : "");
  // The labels are reused, so without a relation both must be cleared or the former bonuses would
  // remain.
  if (stage.getRelationId() <= 0) return first.clearText(), second.clearText();
  // An honoured stage shows 100 in place of its own Add1, in the first line only.
  first.updateValue(stage.getAddType1(), stage.getAddValue1(), honoured ? kHonourAdd : stage.getAdd1(),
                    stage.getClubAdd1(), stage.getFetterAdd());
  second.updateValue(stage.getAddType2(), stage.getAddValue2(), stage.getAdd2(), stage.getClubAdd2(), 0);
}

}  // namespace

std::string attributeName(int number) {
  return texts::newhelp(number > 0 ? formatted("player_pro%d", number) : "relation0");
}

int attributeOfBonus(int code) {
  for (int number = 1; number <= kAttributes; ++number)
    if (kTrained[number - 1].bonusCode == code) return number;
  return 0;
}

std::vector<HelpChoice> attributeChoices() {
  std::vector<HelpChoice> choices;
  for (int number = 1; number <= kAttributes; ++number) choices.push_back({number, attributeName(number)});
  return choices;
}

void takeAdditions(PlayerInstanceVo& player, const HelpTrainTeamVo& result) {
  // The result's keys are attribute numbers; each value replaces the former addition.
  for (int number = 1; number <= kAttributes; ++number)
    player.*kTrained[number - 1].addition = numberIn(result.attrDic.at(number));
}

void takeBonuses(SelfPlayerRelationVo& stage, const HelpTrainTeamVo& result) {
  std::vector<std::pair<int, int>> bonuses = result.bonuses;
  // Guarantees two entries: a single bonus (5, 12) is followed by (0, 0), which clears the second,
  // and extra ones are dropped.
  bonuses.resize(2);
  stage.setAddType1(bonuses[0].first);
  stage.setAddValue1(bonuses[0].second);
  stage.setAddType2(bonuses[1].first);
  stage.setAddValue2(bonuses[1].second);
}

SelfPlayerRelationVo* stageOf(const PlayerInstanceVo& player, int stage) {
  return user().playerRelationDic.at(pairKey(player.getPlayerId(), stage));
}

void showHead(Widget& holder, const PlayerInstanceVo* player, Vec place) {
  constexpr const char* kName = "chosen player";
  // The former head goes first, so heads don't pile up and a null player leaves none.
  if (Node* before = holder.find(kName)) before->remove();
  if (!player) return;
  auto* head = holder.addNode(make<CardSmallItem>(), place.x, place.y);
  head->setName(kName);
  head->setConfigData(make<ConfigCardItem>(*player));
}

void updateLabPro(Widget& labels, const PlayerInstanceVo* player) {
  for (int number = 1; number <= kAttributes; ++number) {
    auto *value = labels.find<TextView>(formatted("lab%d", number)),
         *addition = labels.find<TextView>(formatted("lab1_%d", number));
    if (!value || !addition) continue;
    const auto& attribute = kTrained[number - 1];
    // A base of 60 with a sublimation add of 5 shows 65; the addition stands apart in brackets.
    value->setText(player ? player->*attribute.base + sublimationAdd(player->*attribute.sublimation) : 0);
    addition->setText(formatted("(%d)", player ? player->*attribute.addition : 0));
    // Done after setText, because the value's width depends on its text.
    addition->setPosition(value->position() + Vec{value->width(), 0});
  }
  if (auto* potential = labels.find<TextView>("qianli")) potential->setText(player ? player->getQianli() : 0);
}

void updateLabRelation(Widget& rows, const PlayerInstanceVo* player, int redrawnStage, const HelpTrainTeamVo* result) {
  const bool honoured = player && player->getHonourStaus() == 1 && player->getHonorId() > 0;
  for (int stage = 1; stage <= kStages; ++stage) {
    const SelfPlayerRelationVo* own = player ? stageOf(*player, stage) : nullptr;
    // A copy, so preview bonuses don't reach the team's record.
    SelfPlayerRelationVo shown = own ? *own : SelfPlayerRelationVo();
    if (result && stage == redrawnStage) takeBonuses(shown, *result);
    if (auto* row = rows.find<Widget>(formatted("lab_rela%d", stage))) showStage(*row, shown, honoured && stage == 1);
  }
}

void showCountBefore(TextView& label, Widget& icon, int count, float gap) {
  label.setText(count);
  putBehind(icon, label, gap);
}

}  // namespace teamChores
