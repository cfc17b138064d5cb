/*
 * Shows one skill with its level, chance and effect, and lays the breakthrough bonuses behind the
 * texts they raise. setData() resets the whole item and must come first, since previewNextBreak()
 * builds on the description it has set. The preview keeps two records of bonuses and swaps them in
 * a repeated action, fading the three bonus texts in and out. setHonorEquipData() replaces the
 * skill with fixed texts instead.
 */
#include "Scenes/Cards/CardInfo/SkillInfoItem.h"

#include "Base/Texts.h"
#include "Scenes/Cards/CardInfo/CardLabels.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/InLine.h"
#include "engine/base/text.h"
#include "engine/scene/actions.h"

namespace {

constexpr float kSkillLeft = 56, kSkillTop = 32, kSkillTextY = -20;

}  // namespace

SkillInfoItem::SkillInfoItem(float textWidth) : textWidth_(textWidth) {
  icon_ = add(make<Sprite>("propertybkg000.png"), 0, -5);
  scaleToWidth(*icon_, 92);
  const Sprite* badge = putLeft(*this, make<Sprite>("lv.png"), kSkillLeft, kSkillTop);
  level_ = putLeft(*this, make<AtlasLabel>("0", "vipnum000.png", 14.0f, 21.0f, '0'), rightOf(*badge) + 5, kSkillTop);
  name_ = addText(*this, "", {rightOf(*level_) + 10, kSkillTop}, {.color = kCardOrange});
  // The x of 0 is provisional for this label and the picture after it: setData() places both
  // behind the name once its width is known.
  breakLevel_ = putLeft(*this, make<AtlasLabel>("", "num007.png", 15.0f, 22.0f, '/'), 0, kSkillTop);
  max_ = putLeft(*this, make<Sprite>("lvlmax.png"), 0, kSkillTop);
  max_->setVisible(false);
  typeCaption_ = addText(*this, texts::cardinfo("skilltype"), {kSkillLeft, 0});
  type_ = addText(*this, "", {rightOf(*typeCaption_) + 5, 0});
  typeBonus_ = addText(*this, "", {0, 0}, {.color = kCardGreen});
  description_ = add(make<Label>("", 20.0f, Size{textWidth, 0}), kSkillLeft, kSkillTextY);
  descriptionBonus_ = add(make<Label>("", 20.0f, kCardGreen));
  for (Label* label : {description_, descriptionBonus_}) label->setAnchor(0, 1);
  level_->setName("skillLevel");
  description_->setName("skillDescription");
  descriptionBonus_->setName("skillBonus");
}

void SkillInfoItem::setData(const SkillVo& skill, int star, int breakLevel) {
  // A preview may still be running from earlier data. Its repeated action would overwrite the new
  // texts, and its fades could leave them half transparent.
  stopActions();
  for (Node* text : breakTexts()) {
    text->stopActions();
    text->setOpacity(255);
  }
  const bool broken = breakLevel >= 1;
  // Filled only if there is a breakthrough, so each use below is guarded by "broken".
  PlayerSkillPropVo gains;
  if (broken) PlayerSkillProp::getInstance()->getPlayerSkillBreakPropByLevel(breakLevel, gains);

  icon_->load(formatted("%d.png", skill.getIcon()));
  typeCaption_->setVisible(true);
  type_->setText(texts::cardinfo(formatted("skilltype%d", skill.getTypeRate())));
  typeBonus_->setText(broken ? formatted("+%d%%", gains.getAddProp()) : "");
  typeBonus_->setX(rightOf(*type_) + 10);
  name_->setText(skill.getName());
  breakLevel_->setText(broken ? formatted("/%d", breakLevel) : "");
  breakLevel_->setX(rightOf(*name_) + 10);
  max_->setX(rightOf(*breakLevel_) + 5);
  max_->setVisible(breakLevel == kMaxBreakLevel);

  // The stars decide both the level shown and the value used: 6 stars give level 2 and the second
  // value, 7 or more level 3 and the third. Below 4 stars the level is still 1, but the value is
  // 0. An honour player gets the third value whatever the level shown.
  const int level = star >= 7 ? 3 : star == 6 ? 2 : 1;
  const int values[] = {star >= 4 ? skill.getAddValueType1() : 0, skill.getAddValueType2(), skill.getAddValueType3()};
  level_->setText(std::to_string(level));
  description_->setText(formatted("%s %d%%", skill.getDesc(), honour_ ? skill.getAddValueType3() : values[level - 1]));
  description_->setY(kSkillTextY);
  descriptionBonus_->setText(broken ? formatted("+%d%%", gains.getAddValue()) : "");
  if (broken) placeDescriptionBonus();
}

void SkillInfoItem::previewNextBreak(int breakLevel) {
  // The first record takes the given level and the second the next one: for 5 they hold 5 and 6.
  // The level is stored too, as showOtherBreak() prints it.
  for (PlayerSkillPropVo& gains : inTurn_) {
    PlayerSkillProp::getInstance()->getPlayerSkillBreakPropByLevel(breakLevel, gains);
    gains.setLevel(breakLevel++);
  }
  placeDescriptionBonus();
  // showOtherBreak() swaps before it shows, so this first call shows the current level. The delay
  // of 2 seconds then matches one second of fading in and one of fading out.
  showOtherBreak();
  run(act::forEver(act::sequence({act::delay(2), act::call(this, &SkillInfoItem::showOtherBreak)})));
}

void SkillInfoItem::showOtherBreak() {
  std::swap(inTurn_[0], inTurn_[1]);
  const PlayerSkillPropVo& gains = inTurn_[1];
  breakLevel_->setText(formatted("/%d", gains.getLevel()));
  typeBonus_->setText(formatted("+%d%%", gains.getAddProp()));
  descriptionBonus_->setText(formatted("+%d%%", gains.getAddValue()));
  for (Node* text : breakTexts()) {
    text->stopActions();
    text->setOpacity(0);
    text->run(act::sequence({act::fadeIn(1), act::fadeOut(1)}));
  }
}

// Places the bonus behind the last line of the description.
void SkillInfoItem::placeDescriptionBonus() {
  // Measures the text as if on one line. With a text width of 450 and a line of 600, one full line
  // is taken off: x = 56 + 600 - 450 + 10 = 216, and y drops by half the label's height, to the
  // second line.
  const Size line = measureText(description_->text(), 20);
  Vec place{kSkillLeft + line.width + 15, kSkillTextY};
  if (line.width > textWidth_) {
    const auto fullLines = static_cast<float>(static_cast<int>(line.width / textWidth_));
    place = {kSkillLeft + line.width - fullLines * textWidth_ + 10,
             kSkillTextY - fullLines * description_->height() / 2};
  }
  // A label taller than one line has wrapped, and the bonus moves another 20 to the right, to 236
  // in that example.
  if (line.height < description_->height()) place.x += 20;
  descriptionBonus_->setPosition(place);
}

void SkillInfoItem::setHonorEquipData() {
  icon_->load("skill_0001.png");
  level_->setText("1");
  name_->setText(texts::cardinfo("hp_skill_name"));
  typeCaption_->setVisible(false);
  description_->setText(texts::cardinfo("hp_skill_desc"));
  // With the type caption hidden, the description moves up into its row; setData() puts both back.
  description_->setY(0);
  // An honour player loses his skill when his bind ends: clear what the skill has left in the labels.
  for (Label* label : {type_, typeBonus_, descriptionBonus_}) label->setText("");
  breakLevel_->setText("");
  max_->setVisible(false);
}
