/*
 * Shows a copy of one team's data on a board: icon, name, leader, the condition for joining and
 * the notice. joinCondition is shared with the list in TeamLayer, so both word the condition
 * alike.
 */
#include "Scenes/Countries/Team/TeamInfoPop.h"

#include "Base/Texts.h"
#include "Data/Items/Property.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Countries/Team/TeamRows.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/ui/textarea.h"

std::string joinCondition(const TeamVo& team) {
  return texts::team("condition") + texts::team("condition2", team.getJoinPropNum(),
                                                Property::getInstance()->getPropertyName(team.getJoinPropId()));
}

bool TeamInfoPop::init() {
  if (!setUp({.board = "t_bg4.png", .closesAnywhere = true})) return false;
  Node& panel = *board();
  panel.add(make<Sprite>(AuditUtil::getInstance()->getTeamImage(team_.getIcon())), 111, 365)->setScale(1.22f);
  // In a TeamVo the team's name comes from getCorpsName(), while getTeamName() gives the leader's
  // name shown below.
  keepClear(addText(panel, team_.getCorpsName(), {224, 425}, {.size = 22, .color = kTeamNameColor}));
  keepClear(addText(panel, texts::team("leader") + team_.getTeamName(), {224, 365}, {.size = 22}));
  addText(panel, joinCondition(team_), {224, 305}, {.size = 22});
  addText(panel, texts::team("notice"), {295, 228}, {.size = 22, .anchor = 0.5f});
  // The text area gets a layer of its own with a touch priority one less than the pop's, so the
  // notice can be dragged although the pop closes on a tap anywhere.
  auto* notice = panel.add(make<WidgetLayer>(touchPriority() - 1))->add(make<TextArea>(Size{500, 124}), 295, 148);
  notice->setText(team_.getNotice());
  notice->onTap(this, &Pop::close);  // a tap closes the pop, as everywhere else; a drag scrolls the text
  return true;
}
