/*
 * Shows one remould option as a present state on the left and a new one on the right. show() wipes
 * the view, fills the left side from the card and returns the values found there, in the form that
 * the select pop takes. preview() then redraws the right side or the tip for a choice and leaves
 * the left alone, so it can run again for each new choice.
 */
#include "Scenes/Cards/Remould/RemouldOptionView.h"

#include "Base/Texts.h"
#include "Data/Items/Equipment.h"
#include "Data/Players/PlayerData.h"
#include "Data/Players/PlayerRelation.h"
#include "Data/Players/PlayerSkin.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Cards/Remould/RemouldTexts.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Labels/Fit.h"

namespace {

constexpr float kLargeText = 28, kSmallText = 20, kIconY = 100, kBelowIconY = 28;

// Numbers other than 1 to 4, 6 and 8 have no text: 6 looks up "remould_pos6", while 5 gives an
// empty string and so a blank label.
std::string positionName(int lines) {
  const bool named = (lines >= 1 && lines <= 4) || lines == 6 || lines == 8;
  return named ? texts::reinforce(formatted("remould_pos%d", lines)) : "";
}

PlayerSkinVo skinOfOption(const RemouldOption& option) {
  PlayerSkinVo skin;
  PlayerSkin::getInstance()->getPlayerSkinInfoById(option.row.getAddValue1(), skin);
  return skin;
}

// The text for Skin takes the two attribute names alone; the other one adds the percentages from
// the skin's row. A backslash followed by an n in the text is turned into a real line break at the
// end.
std::string skinText(const RemouldOption& option, const std::string& first, const std::string& second) {
  const PlayerSkinVo skin = skinOfOption(option);
  return replaceAll(option.tag == RemouldTag::Skin ? texts::reinforce("remould_skin_add", first, second)
                                                   : texts::reinforce("remould_skin_desc", first, skin.getAddValue1(),
                                                                      second, skin.getAddValue2()),
                    "\\n", "\n");
}

std::string partnerNames(int relationId) {
  PlayerRelationVo relation;
  PlayerRelation::getInstance()->getInfoByRelationId(relationId, relation);
  std::string names;
  for (const int id : {relation.getRelation1Id(), relation.getRelation2Id(), relation.getRelation3Id(),
                       relation.getRelation4Id(), relation.getRelation5Id()}) {
    // Unused partner slots hold zero or less. Ids 12, 0 and 7 give two names with one comma
    // between them.
    if (id <= 0) continue;
    PlayerInstanceVo partner;
    PlayerData::getInstance()->getPlayerInfoById(id, partner);
    names += (names.empty() ? "" : ",") + partner.getName();
  }
  return names;
}

const PlayerRelationVo* equipRelationOfOption(PlayerInstanceVo& card, const RemouldOption& option) {
  return relationOf(card, option.tag == RemouldTag::FirstEquipBonus ? Relation::FirstEquip : Relation::SecondEquip);
}

}  // namespace

bool RemouldOptionView::init() {
  setAnchor(0, 0);
  area_ = add(loadLayout("NewRemouldItem.json"), 0, 0);
  before_ = area_->get<TextView>("lab1");
  after_ = area_->get<TextView>("lab2");
  tip_ = area_->get<TextView>("tip");
  area_->get("lab_lock")->setVisible(false);
  return true;
}

// Undoes what an earlier option left behind, since addIcon() shrinks and lowers a label. The right
// label gets its size and height in showAfter() or addIcon() instead.
void RemouldOptionView::clear(const RemouldOption& option) {
  using enum RemouldTag;
  before_->setText("");
  before_->setFontSize(kLargeText);
  // Plain text stands at icon height, other text under the icon. This relies on the order of the
  // tags: PlayerType and whatever follows it count as plain text.
  before_->setY(option.tag == Position || option.tag >= PlayerType ? kIconY : kBelowIconY);
  after_->setText("");
  tip_->setText(option.hasCandidates() ? texts::reinforce(formatted("remould_tip%d", option.tag)) : "");
  area_->get("lab_lock")->setVisible(option.tag == Base);
  area_->removeByTag(kBefore);
  area_->removeByTag(kAfter);
}

// Position and Score take their new value from the option's row, so their right side is filled
// here; preview() would blank it. An option with nothing to compare returns zeros.
RemouldHeld RemouldOptionView::show(PlayerInstanceVo& card, const RemouldOption& option) {
  using enum RemouldTag;
  clear(option);
  switch (option.tag) {
    case Base:
      break;
    case Position:
      before_->setText(positionName(card.getSelfPosition()));
      showAfter(positionName(toInt(option.row.getAddValue2())));
      return {card.getSelfPosition()};
    case FirstEquipBonus:
    case SecondEquip:
    case SecondEquipBonus: {
      // The percentage is the option's own, not the relation's, and is returned even if the
      // relation is missing: the pop of a bonus option writes it after each candidate's name.
      RemouldHeld held{.percent = option.row.getAddValue3()};
      if (const PlayerRelationVo* relation = equipRelationOfOption(card, option)) {
        showEquipRelation(kBefore, relation->getRelation1Id(), relation->getAddType1Name(), relation->getAddValue1());
        // The value has to be of the same kind as the candidates' ids, or the pop can't find the
        // present one: an equipment id for SecondEquip, an attribute for the two bonuses.
        held.value = option.tag == SecondEquip ? relation->getRelation1Id() : relation->getAddType1();
      }
      return held;
    }
    case Skill:
      showSkill(kBefore, card.getSkillId1());
      return {card.getSkillId1()};
    case PlayerType:
      before_->setText(remouldTexts::playerType(card.getPlayerType()));
      return {card.getPlayerType()};
    case RelationBonus:
      return showRelation(card, option);
    case Skin:
    case SkinBonus:
      return showSkin(card, option);
    case Score:
      before_->setText(texts::reinforce("remould_score1", card.getCommentBase()));
      showAfter(texts::reinforce("remould_score2", option.row.getAddValue3()));
      return {card.getCommentBase()};
  }
  return {};
}

RemouldHeld RemouldOptionView::showRelation(PlayerInstanceVo& card, const RemouldOption& option) {
  if (const PlayerRelationVo* relation = relationOf(card, Relation::FirstPlayers)) {
    before_->setText(texts::reinforce("remould_relation3", relation->getAddType1Name(), relation->getAddValue1()));
    return {.value = relation->getAddType1(), .percent = relation->getAddValue1()};
  }
  if (const ReformUserVo* entry = option.entryOf(card)) {
    if (const std::string name = remouldTexts::attribute(entry->getAddValue2()); !name.empty())
      before_->setText(texts::reinforce("remould_relation3", name, entry->getAddValue3()));
    return {.value = entry->getAddValue2(), .percent = entry->getAddValue3()};
  }
  before_->setText(texts::reinforce("remould_relation1"));
  return {.percent = option.row.getAddValue3()};
}

// Skin reads the entry of the option; SkinBonus takes the player's own choice for the skin and
// falls back on the skin's default pair. The percentages in the result stay 0.
RemouldHeld RemouldOptionView::showSkin(const PlayerInstanceVo& card, const RemouldOption& option) {
  constexpr int kKind = 10000;  // an entry holds attribute x 10000 + percent
  std::pair<int, int> kinds;
  if (option.tag == RemouldTag::SkinBonus) {
    const PlayerSkinVo skin = skinOfOption(option);
    kinds = skinChoiceOf(card.getPlayerId(), option.row.getAddValue1())
                .value_or(std::pair(skin.getAddType1(), skin.getAddType2()));
  } else if (const ReformUserVo* entry = option.entryOf(card)) {
    // Integer division drops the percentage: an entry of 30012 is attribute 3 with 12 percent, and
    // gives 3.
    kinds = {entry->getAddValue2() / kKind, entry->getAddValue3() / kKind};
  } else {
    before_->setText(texts::reinforce("remould_skin"));
    return {};
  }
  const std::string first = remouldTexts::attribute(kinds.first), second = remouldTexts::attribute(kinds.second);
  if (!first.empty() && !second.empty()) {
    before_->setFontSize(kSmallText);
    before_->setText(skinText(option, first, second));
  }
  return {kinds.first, kinds.second};
}

// A bonus option keeps the equipment and changes the attribute; SecondEquip does the reverse.
// Skins, and a relation bonus that isn't done yet, are described in the tip instead of the right
// label.
void RemouldOptionView::preview(PlayerInstanceVo& card, const RemouldOption& option, const RemouldChoice& choice) {
  using enum RemouldTag;
  area_->removeByTag(kAfter);
  tip_->setText("");
  after_->setText("");
  const int percent = option.row.getAddValue3();
  switch (option.tag) {
    case FirstEquipBonus:
    case SecondEquipBonus:
      if (const PlayerRelationVo* relation = equipRelationOfOption(card, option))
        showEquipRelation(kAfter, relation->getRelation1Id(), choice.name, percent);
      break;
    case SecondEquip:
      if (const PlayerRelationVo* relation = equipRelationOfOption(card, option))
        showEquipRelation(kAfter, choice.value, relation->getAddType1Name(), relation->getAddValue1());
      break;
    case Skill:
      return showSkill(kAfter, choice.value);
    case PlayerType:
      return showAfter(choice.name);
    case RelationBonus:
      if (option.done) return showAfter(texts::reinforce("remould_relation3", choice.name, percent));
      return tip_->setText(
          texts::reinforce("remould_relation2", partnerNames(option.row.getAddValue1()), choice.name, percent));
    case Skin:
    case SkinBonus:
      return tip_->setText(skinText(option, choice.name, choice.name2));
    default:
      break;
  }
}

void RemouldOptionView::showAfter(const std::string& text) {
  after_->setFontSize(kLargeText);
  after_->setY(kIconY);
  after_->setText(text);
}

// The side doubles as the icon's tag, by which clear() and preview() remove it. Nothing is removed
// here, so a second call for one side without that would stack two icons.
void RemouldOptionView::addIcon(Side side, const Ref<Node>& icon) {
  area_->addNode(icon, side == kBefore ? 130 : 508, kIconY, 0, side);
  TextView* label = side == kBefore ? before_ : after_;
  label->setFontSize(kSmallText);
  label->setY(kBelowIconY);
}

// "equipment": an equipment id with one more digit at its end, as relations store it.
void RemouldOptionView::showEquipRelation(Side side, int equipment, const std::string& attribute, int percent) {
  const auto piece = make<ConfigEquipItem>();
  // A stored 12345 looks up equipment 1234.
  Equipment::getInstance()->getEquipInfoById(equipment / 10, piece->equipVo);
  const auto icon = make<EquipSmallItem>();
  icon->setConfigData(piece, true);
  addIcon(side, icon);
  (side == kBefore ? before_ : after_)->setText(texts::cardinfo("equipadd", attribute, percent));
}

void RemouldOptionView::showSkill(Side side, int skillId) {
  constexpr float kIconWidth = 92, kChosenNameY = 20;
  SkillVo skill;
  SkillData::getInstance()->getSkillDataById(skillId, skill);
  // Without a valid record the side stays blank, as clear() or preview() left it.
  if (skill.getId() < 1) return;
  const auto icon = make<Sprite>(formatted("%d.png", skill.getIcon()));
  scaleToWidth(*icon, kIconWidth);
  addIcon(side, icon);
  (side == kBefore ? before_ : after_)->setText(skill.getName());
  // Has to come after addIcon(), which puts the label at 28.
  if (side == kAfter) after_->setY(kChosenNameY);
}
