/*
 * Runs the team's chores from order to result. The model's answer decides what is shown: the two
 * blocks for a new order, a countdown, or the finished result. The order is kept in helpUser_ and
 * the status, prices and results in teamVo_; both blocks are given the two, and each change they
 * report leads back to showOrder. When a result has been claimed, claimed() writes the gains into
 * the local player data.
 */
#include "Data/Records/TeamRecords.h"
#include "Scenes/Home/Assistant/ChoreBlock.h"
#include "Scenes/Home/Assistant/ChoreService.h"
#include "Scenes/Home/Assistant/TeamChores.h"
#include "Scenes/Home/Help/HelpPanels.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"

namespace {

// Trains one player, or draws new bonuses for one of his relations.
class TeamService : public ChoreService {
 public:
  explicit TeamService(NewHelpPop& pop) : ChoreService(pop, kTeam) {}
  void request() override { pendingModel().ask(this, &TeamService::onTeamInfoCb, &HelpTrainModel::getTeamInfo); }

 private:
  void onTeamInfoCb(HelpTrainModel& model);
  void showSetup();
  void wire(Widget& panel);
  Widget& showResult(const char* layout, const char* itemPicture, const PlayerInstanceVo* player);
  void showTrainingResult();
  void showRelationResult();

  bool isLocked(int) const override { return teamVo_.getOpenStatus() == 0; }
  void showChore() override;
  bool isComplete() const override;
  long long price() const override;
  void claimed(const HelpTrainModel& model) override;

  HelpTrainTeamVo teamVo_;
  std::array<Ref<ChoreBlock>, 2> blocks_;
};

const AssistantService::Entry teamEntry{AssistantService::kTeam, std::type_identity<TeamService>()};

void TeamService::onTeamInfoCb(HelpTrainModel& model) {
  teamVo_ = model.teamInfo;
  // The order comes back with the answer, so the result panels know the player and the relation
  // even if the order was made in an earlier visit.
  helpUser_ = model.teamReq;
  const int status = teamVo_.getSweepStatus(), chore = helpUser_.getType();
  const bool taken = status == kChoreRunning || status == kChoreFinished;
  if (taken && chore >= kTrainingChore) setBusy(chore, true);
  if (!taken)
    showSetup();
  else if (status == kChoreRunning)
    panels().showCountdown(model.getMatchTime());
  else if (chore == kTrainingChore)
    showTrainingResult();
  else if (chore == kRelationChore)
    showRelationResult();
  // Reached in every state, with false unless the chore has finished.
  showAwardTip(status == kChoreFinished);
}

// ---- the order

void TeamService::showSetup() {
  constexpr int kFirstOptionOfEach = 5;
  // Without a running or finished chore neither block may stay marked as busy from an earlier
  // answer.
  setBusy(kTrainingChore, false);
  setBusy(kRelationChore, false);
  // The defaults have to be in place before the blocks are reset and the order is shown, since
  // these work with the same helpUser_.
  helpUser_ = {};
  helpUser_.setSpecify(teamChores::kPotential);
  helpUser_.setMinType(kFirstOptionOfEach);
  helpUser_.setRelation(1);
  panels().show("helpPanel7.json", {this, &TeamService::wire});
  // wire() creates the blocks, so the panel must have been shown before this loop.
  for (const Ref<ChoreBlock>& block : blocks_) block->reset();
  showOrder();
}

void TeamService::wire(Widget& panel) {
  wireOrder(panel, {"box1", "box2"});
  Widget& chores = *panel.get("scrollview");
  const Call<> changed{this, &TeamService::showOrder};
  blocks_ = {makeTrainingBlock({pop(), *chores.get("title1"), helpUser_, teamVo_, changed}),
             makeRelationBlock({pop(), *chores.get("title2"), helpUser_, teamVo_, changed})};
  for (const Ref<ChoreBlock>& block : blocks_) block->wire();
}

void TeamService::showChore() {
  for (const Ref<ChoreBlock>& block : blocks_) block->showTicked();
}

// Training needs only its player. A relation order also needs at least one property: a main
// property of 0 and a second one of 3 add up to 3, which is enough.
bool TeamService::isComplete() const {
  if (helpUser_.getType() == kTrainingChore) return helpUser_.getPlayerId1() > 0;
  return helpUser_.getType() == kRelationChore && helpUser_.getPlayerId2() > 0 &&
         helpUser_.getMainProperty() + helpUser_.getSecondProperty() > 0;
}

// The price is 0 until a player is picked. It doesn't wait for the relation's properties, so a
// relation order can have a price before isComplete() accepts it.
long long TeamService::price() const {
  if (helpUser_.getType() == kTrainingChore && helpUser_.getPlayerId1() > 0) return teamVo_.getPlayerDiamond();
  return helpUser_.getType() == kRelationChore && helpUser_.getPlayerId2() > 0 ? teamVo_.getRelationDiamond() : 0;
}

// ---- the result, which can be claimed even if the player has left the club

Widget& TeamService::showResult(const char* layout, const char* itemPicture, const PlayerInstanceVo* player) {
  Widget &panel = panels().show(layout), &cost = *panel.get("cost"), &block = *panel.get("title1");
  panel.get("btn_saodang")->onTap(this, &TeamService::requestLingqu);
  cost.get<ImageView>("icon")->load(itemPicture);
  teamChores::showCountBefore(*cost.get<TextView>("num"), *cost.get("icon"), teamVo_.getCostPro(), 2);
  teamChores::showHead(*block.get("con1"), player, {40, 40});
  return block;
}

void TeamService::showTrainingResult() {
  const PlayerInstanceVo* player = user().playerDic.at(helpUser_.getPlayerId1());
  Widget& block = showResult("helpPanel8.json", teamChores::kTrainingItemPicture, player);
  // The gains are added to a copy, because the club's own data may change only in claimed().
  PlayerInstanceVo trained = player ? *player : PlayerInstanceVo();
  teamChores::takeAdditions(trained, teamVo_);
  trained.setQianli(numberIn(teamVo_.attrDic.at(teamChores::kPotential)));
  teamChores::updateLabPro(*block.get("con2"), player);
  // For a player who has left, null is passed instead of the copy, which would hold nothing but
  // the gains.
  teamChores::updateLabPro(*block.get("con3"), player ? &trained : nullptr);
}

void TeamService::showRelationResult() {
  const PlayerInstanceVo* player = user().playerDic.at(helpUser_.getPlayerId2());
  Widget& block = showResult("helpPanel9.json", teamChores::kRelationItemPicture, player);
  teamChores::updateLabRelation(*block.get("con2"), player);
  teamChores::updateLabRelation(*block.get("con3"), player, helpUser_.getRelation() == 1 ? 1 : 2, &teamVo_);
}

void TeamService::claimed(const HelpTrainModel& model) {
  const bool trains = helpUser_.getType() == kTrainingChore;
  // The trained player is named by the answer, the relation's player by the order.
  PlayerInstanceVo* player = user().playerDic.at(trains ? model.getPlayerId() : helpUser_.getPlayerId2());
  // A player who has left has no local data to update; the claim itself is already done.
  if (!player) return;
  if (trains) {
    teamChores::takeAdditions(*player, teamVo_);
    // The potential is taken from the answer to the claim, while showTrainingResult() reads it
    // from teamVo_.
    player->setQianli(model.getQianli());
    playerChanged(*player);
  } else if (SelfPlayerRelationVo* stage = teamChores::stageOf(*player, helpUser_.getRelation())) {
    teamChores::takeBonuses(*stage, teamVo_);
    clubChanged();
  }
}

}  // namespace
