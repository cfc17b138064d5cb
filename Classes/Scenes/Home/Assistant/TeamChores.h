#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Home/Assistant/ChoreRecords.h"
#include "Scenes/Home/Help/HelpSelectLevelPop.h"

struct SelfPlayerRelationVo;

// What the panels of the team service share. The assistant numbers the attributes in its own way.
namespace teamChores {

inline constexpr int kAttributes = 8, kShooting = 7, kPotential = 9, kStages = 2;
inline constexpr const char *kTrainingItemPicture = "qianli.png", *kRelationItemPicture = "rl_jiban.png";

std::string attributeName(int number);       // 0: none
int attributeOfBonus(int code);              // 0: none of the eight
std::vector<HelpChoice> attributeChoices();  // the eight

// The result of a chore, written into the real record or into a copy for the preview.
void takeAdditions(PlayerInstanceVo& player, const HelpTrainTeamVo& result);
void takeBonuses(SelfPlayerRelationVo& stage, const HelpTrainTeamVo& result);
SelfPlayerRelationVo* stageOf(const PlayerInstanceVo& player, int stage);

// No player: the widgets are emptied.
void showHead(Widget& holder, const PlayerInstanceVo* player, Vec place = {});
void updateLabPro(Widget& labels, const PlayerInstanceVo* player);
// With a result, its bonuses stand in the place of that stage's.
void updateLabRelation(Widget& rows, const PlayerInstanceVo* player, int redrawnStage = 0,
                       const HelpTrainTeamVo* result = nullptr);

void showCountBefore(TextView& label, Widget& icon, int count, float gap);

}  // namespace teamChores
