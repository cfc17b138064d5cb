/*
 * Lets the player pick whom to train and which attribute. Picking a player stores his potential,
 * which then decides the default target, the entries of the target list and whether the option
 * with potential may be ticked. Targets are set through setTarget(), which keeps the order, the
 * label and the ticked option in step.
 */
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"
#include "Scenes/Home/Assistant/ChoreBlock.h"
#include "Scenes/Home/Assistant/TeamChores.h"
#include "Scenes/Home/Help/HelpTexts.h"

namespace {

// The controls for a special training of one attribute, or of the potential.
class TrainingBlock : public ChoreBlock {
 public:
  explicit TrainingBlock(const Setting& setting) : ChoreBlock(setting, kParts) {}

  void wire() override {
    ChoreBlock::wire();
    row("con3").onTap(this, &TrainingBlock::listTargets);
  }

 private:
  enum Option { kWithPotential, kWithoutPotential };
  static constexpr Parts kParts{.chore = kTrainingChore,
                                .player = &HelpUserVo::mPlayerId1,
                                .spent = &HelpUserVo::mCostNum1,
                                .owned = &HelpTrainTeamVo::mTrainPro,
                                .itemPicture = teamChores::kTrainingItemPicture,
                                .ownedRow = "con5",
                                .countRow = "con4",
                                .optionRows = {"con6", "con7"}};

  bool hasPotential() const { return choices().getQianli() > 0; }

  void pickPlayer(long long present, const Call<long long>& picked) override {
    const auto list = make<ReinforceListLayer>();
    list->setDevelopCradList(present);
    list->chooseOne(picked);
  }

  void showPlayer(const PlayerInstanceVo* player) override {
    teamChores::updateLabPro(row("con2"), player);
    // Without a player only the labels are updated, and the target stays.
    if (!player) return;
    // Must come before setTarget(), since hasPotential() reads this value. With a potential of 0
    // the target becomes kShooting, otherwise kPotential.
    choices().setQianli(player->getQianli());
    setTarget(hasPotential() ? teamChores::kPotential : teamChores::kShooting);
  }

  bool mayTick(size_t option) const override {
    // Only the option with potential has a condition; the other can be ticked for any player.
    if (option != kWithPotential || hasPotential()) return true;
    helpToast("trainTip3");
    return false;
  }

  void listTargets(Widget* button) {
    if (!isTicked()) return;
    std::vector<HelpChoice> targets = teamChores::attributeChoices();
    // The potential goes to the top of the list, and is left out if the player has none.
    if (hasPotential())
      targets.insert(targets.begin(), {teamChores::kPotential, teamChores::attributeName(teamChores::kPotential)});
    HelpSelectLevelPop::show(HelpSelectLevelPop::kNames, *button, choices().getSpecify(), targets,
                             {this, &TrainingBlock::chooseTarget});
  }

  void chooseTarget(const HelpChoice& target) { setTarget(target.id); }

  void setTarget(int target) {
    choices().setSpecify(target);
    describe("con3", teamChores::attributeName(target));
    // A target of kPotential requires its option. Another target forces the option without
    // potential only if the player has none; otherwise the present tick stays.
    if (target == teamChores::kPotential)
      tickOnly(kWithPotential);
    else if (!hasPotential())
      tickOnly(kWithoutPotential);
  }
};

}  // namespace

Ref<ChoreBlock> makeTrainingBlock(const ChoreBlock::Setting& setting) { return make<TrainingBlock>(setting); }
