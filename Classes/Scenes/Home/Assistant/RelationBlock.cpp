/*
 * Lets the player pick a stage of a player's relations and the attributes wanted for its bonuses.
 * A newly picked player reaches showPlayer, which calls setStage for stage 1; choosing from the
 * stage list calls setStage again. setStage settles which stage can be used, presets both
 * attributes from the present bonuses, shows or hides the rows of the second bonus and resets the
 * options. The attribute lists then change single values through setAttribute, which also reports
 * the change.
 */
#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Cards/Relation/RelationPlayerListLayer.h"
#include "Scenes/Home/Assistant/ChoreBlock.h"
#include "Scenes/Home/Assistant/TeamChores.h"
#include "Scenes/Home/Help/HelpTexts.h"
#include "Util/Team/UserData.h"

namespace {

// The controls for new bonuses at one stage of a player's relations.
class RelationBlock : public ChoreBlock {
 public:
  explicit RelationBlock(const Setting& setting) : ChoreBlock(setting, kParts) {}

  void wire() override {
    ChoreBlock::wire();
    row(kStageButton).onTap(this, &RelationBlock::listStages);
    row(kMainButton).onTap(this, &RelationBlock::listMain);
    row(kSecondButton).onTap(this, &RelationBlock::listSecond);
  }

 private:
  static constexpr const char *kStageButton = "con3", *kMainButton = "con4", *kSecondButton = "con5";
  static constexpr Parts kParts{.chore = kRelationChore,
                                .player = &HelpUserVo::mPlayerId2,
                                .spent = &HelpUserVo::mCostNum2,
                                .owned = &HelpTrainTeamVo::mRelationPro,
                                .itemPicture = teamChores::kRelationItemPicture,
                                .ownedRow = "con6",
                                .countRow = "con9",
                                .optionRows = {"con7", "con8"}};

  static std::string stageName(int stage) { return texts::newhelp(formatted("relation%d", stage)); }

  static const SelfPlayerRelationVo* boundStage(const PlayerInstanceVo& player, int stage) {
    // A record without a relation id above 0 counts as no stage at all.
    const SelfPlayerRelationVo* record = teamChores::stageOf(player, stage);
    return record && record->getRelationId() > 0 ? record : nullptr;
  }

  // Returns whether a relation has a second bonus. A relation between only two players has none.
  static bool hasSecondBonus(const SelfPlayerRelationVo& stage) {
    const SelfRelationListVo* group = user().relationDic.at(stage.getRelationId());
    if (!group) return false;
    const int members[] = {group->getPlayerId1(), group->getPlayerId2(), group->getPlayerId3(),
                           group->getPlayerId4(), group->getPlayerId5(), group->getPlayerId6()};
    // Places with an id of 0 or less are not counted. Ids 11, 12, 0, 0, 0, 0 give 2 and so no
    // second bonus; with a third id the count is 3 and there is one.
    return std::ranges::count_if(members, [](int id) { return id > 0; }) > 2;
  }

  void pickPlayer(long long present, const Call<long long>& picked) override {
    const auto list = make<RelationPlayerListLayer>();
    list->setWash(present, picked);
    LayerController::getInstance()->pushSubLayer(list);
  }

  void showPlayer(const PlayerInstanceVo* player) override {
    teamChores::updateLabRelation(row("con2"), player);
    row(kMainButton).setVisible(player);
    // Hidden until setStage finds a relation with a second bonus.
    row(kSecondButton).setVisible(false);
    if (!player) return;
    // Drops the bits the other chore may have left before tickOnly, at the end of setStage, writes
    // those of this block.
    choices().setMinType(0);
    setStage(*player, 1);
  }

  void setStage(const PlayerInstanceVo& player, int wanted) {
    const SelfPlayerRelationVo *first = boundStage(player, 1), *second = boundStage(player, 2);
    // The wanted stage counts only if both are bound. With just stage 2 bound, a wish for 1 gives
    // 2; with neither, the result is 0.
    const int stage = first && second ? wanted : first ? 1 : second ? 2 : 0;
    // At stage 0 this takes second, which is null then, so the attributes become 0 and the second
    // rows are hidden.
    const SelfPlayerRelationVo* record = stage == 1 ? first : second;
    choices().setRelation(stage);
    describe(kStageButton, stageName(stage));
    row(kStageButton).setTouchable(first && second);
    setAttribute(kMainButton, choices().mMainProperty,
                 record ? teamChores::attributeOfBonus(record->getAddType1()) : 0);
    setAttribute(kSecondButton, choices().mSecondProperty,
                 record ? teamChores::attributeOfBonus(record->getAddType2()) : 0);
    for (const char* name : {kSecondButton, kParts.optionRows[1]})
      row(name).setVisible(record && hasSecondBonus(*record));
    // The second option may be hidden now, so the first is ticked and the second cleared.
    tickOnly(0);
  }

  void listStages(Widget* button) {
    if (isTicked())
      HelpSelectLevelPop::show(HelpSelectLevelPop::kNames, *button, choices().getRelation(),
                               {{1, stageName(1)}, {2, stageName(2)}}, {this, &RelationBlock::chooseStage});
  }
  void listMain(Widget* button) {
    listAttributes(*button, choices().getMainProperty(), {this, &RelationBlock::chooseMain});
  }
  void listSecond(Widget* button) {
    listAttributes(*button, choices().getSecondProperty(), {this, &RelationBlock::chooseSecond});
  }
  void listAttributes(const Widget& button, int present, const HelpSelectLevelPop::Chosen& chosen) {
    if (!isTicked()) return;
    std::vector<HelpChoice> attributes = teamChores::attributeChoices();
    // Puts 0, no attribute, ahead of the eight numbers.
    attributes.insert(attributes.begin(), {0, teamChores::attributeName(0)});
    HelpSelectLevelPop::show(HelpSelectLevelPop::kNames, button, present, attributes, chosen);
  }

  void chooseStage(const HelpChoice& stage) {
    if (player()) setStage(*player(), stage.id);
  }
  void chooseMain(const HelpChoice& attribute) { setAttribute(kMainButton, choices().mMainProperty, attribute.id); }
  void chooseSecond(const HelpChoice& attribute) {
    setAttribute(kSecondButton, choices().mSecondProperty, attribute.id);
  }
  // choice refers to a field of the shared choices record, so the assignment stores the value
  // there.
  void setAttribute(const char* button, int& choice, int attribute) {
    choice = attribute;
    describe(button, teamChores::attributeName(attribute));
    changed();
  }
};

}  // namespace

Ref<ChoreBlock> makeRelationBlock(const ChoreBlock::Setting& setting) { return make<RelationBlock>(setting); }
