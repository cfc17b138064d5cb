#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Home/Assistant/ChoreRecords.h"
#include "Scenes/Home/Help/HelpSelectLevelPop.h"

struct SelfPlayerRelationVo;

// Helpers for the panels of the team service. The assistant has its own numbers for the attributes.
namespace teamChores {

inline constexpr int kAttributes = 8, kShooting = 7, kPotential = 9, kStages = 2;
inline constexpr const char *kTrainingItemPicture = "qianli.png", *kRelationItemPicture = "rl_jiban.png";

std::string attributeName(int number);       // 0: no attribute
int attributeOfBonus(int code);              // returns 0 if the bonus is for none of the eight attributes
std::vector<HelpChoice> attributeChoices();  // returns all eight attributes

// Write the result of a chore into the real record, or into a copy for the preview.
void takeAdditions(PlayerInstanceVo& player, const HelpTrainTeamVo& result);
void takeBonuses(SelfPlayerRelationVo& stage, const HelpTrainTeamVo& result);
SelfPlayerRelationVo* stageOf(const PlayerInstanceVo& player, int stage);

// Without a player, the widgets are emptied.
void showHead(Widget& holder, const PlayerInstanceVo* player, Vec place = {});
void updateLabPro(Widget& labels, const PlayerInstanceVo* player);
// With a result, its bonuses are shown at the stage "redrawnStage".
void updateLabRelation(Widget& rows, const PlayerInstanceVo* player, int redrawnStage = 0,
                       const HelpTrainTeamVo* result = nullptr);

void showCountBefore(TextView& label, Widget& icon, int count, float gap);

}  // namespace teamChores
