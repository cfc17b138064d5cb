/*
 * Fills two popups: one sets a club skill's present bonus beside the bonus and price of its next
 * level, the other picks a number of days to buy. Neither sends a request or changes the data it
 * shows; each hands its result to the callback given at construction. The upgrade popup has no
 * skill until updateInfo is called, and its owner can call that again whenever fresh data arrives.
 * In the other popup, each change of the day count goes through setDays.
 */
#include "Scenes/Grounds/ClubSkill/ClubSkillPops.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Grounds/Stadium/StadiumTexts.h"
#include "Util/Helpers/RichStringParser.h"
#include "Util/Team/UserData.h"

namespace {

constexpr float kLeftColumn = -214, kRightColumn = 24, kColumnTop = 94;
constexpr Size kColumn{190, 224}, kBothColumns{428, 228};

}  // namespace

bool ClubSkillUpgradePop::init() {
  setUp({.board = ""});
  panel_ = addLayout("ClubSkillUpgrade.json")->get("bg");
  Button* closer = panel_->add(make<Button>("signinclose.png"), panel_->size().middle() - Vec{20, 20});
  closer->setName("close");
  closer->onTap(this, &Pop::close);
  panel_->get("upgradeBtn")->onTap(this, &ClubSkillUpgradePop::upgradeBtnCb);
  texts_ = panel_->add(make<Widget>());
  return true;
}

// Needs the widgets that init builds. The id is stored first, because addBonus, upgradeBtnCb and
// the owner's later refresh all start from skillId_. If the tables lack the skill, the widgets
// stay as they were.
void ClubSkillUpgradePop::updateInfo(int propNum, const ClubSkillVo& skill) {
  skillId_ = skill.getSkillId();
  const ClubSkillDataVo* row = tables_->skill(skillId_);
  if (!row) return;
  panel_->get<ImageView>("skillIcon")->load(formatted("%d_1t.png", row->getIcon()));
  panel_->get<TextView>("skillName")->setText(row->getName());

  const bool open = skill.getOpenStatus() != 0;
  // A closed skill counts as level 0 whatever level it carries, so the left column shows its
  // condition instead of a bonus.
  const int level = open ? skill.getLevel() : 0;
  const bool top = level >= ClubSkillTables::kTopLevel;
  for (const char* name : {"arrow1", "level2", "lineline", "text", "icon1", "icon2", "num1", "num2"})
    panel_->get(name)->setVisible(!top);
  for (const char* name : {"max", "text2"}) panel_->get(name)->setVisible(top);
  panel_->get("arrow2")->setVisible(!top && level > 0);
  panel_->get<TextView>("level1")->setText(formatted("Lv%d", level));
  panel_->get<TextView>("level2")->setText(formatted("Lv%d", level + 1));

  // The texts are made anew on each call. Without this, a refresh would draw them over the old
  // ones.
  texts_->removeAll();
  if (level > 0)
    addBonus(level, kLeftColumn, top ? kBothColumns : kColumn);
  else
    addCondition(row->getCondition(), open);
  if (!top) addBonus(level + 1, kRightColumn, kColumn);

  // At the top level showCosts is skipped, since there is no next level to pay for and its labels
  // are hidden above.
  const bool affordable = !top && showCosts(propNum, tables_->level(skillId_, level + 1));
  if (auto* button = panel_->get<Button>("upgradeBtn"); open && affordable)
    button->load("cs_btn2_1t.png", "cs_btn2_2t.png");
  else
    button->load("cs_btn2_3t.png", "cs_btn2_4t.png");
}

bool ClubSkillUpgradePop::showCosts(int propNum, const ClubSkillLevelVo* next) {
  if (!next) return false;
  const auto show = [this](const char* name, int cost, long long held) {
    auto* label = panel_->get<TextView>(name);
    label->setText(formatted("x%d", cost));
    label->setColor(held >= cost ? colors::white : colors::red);
    return held >= cost;
  };
  // Both calls run before the results are joined, so that the second label gets its text and
  // colour even if the first price is too high. A price of 3 with 2 held reads "x3" in red.
  const bool props = show("num1", next->getPropNum1(), propNum);
  const bool coins = show("num2", next->getPropNum2(), user().teamInfo.getCoin());
  return props && coins;
}

void ClubSkillUpgradePop::addBonus(int level, float x, Size size) {
  texts_->add(RichStringParser::parseRichString(tables_->bonusText(skillId_, level), size, true, false), x, kColumnTop)
      ->setAnchor(0, 1);
}

void ClubSkillUpgradePop::addCondition(const std::string& condition, bool met) {
  texts_->add(make<TextView>(texts::stadium("upgradecondition")), kLeftColumn, kColumnTop)->setAnchor(0, 1);
  auto* label = texts_->add(make<TextView>(condition, 20.0f, met ? colors::white : colors::red), kLeftColumn, 64);
  label->setName("condition");
  label->setAnchor(0, 1);
  label->setArea({190, 194});
  label->setAlign(Align::Left);
}

void ClubSkillUpgradePop::upgradeBtnCb() {
  if (const ClubSkillDataVo* row = tables_->skill(skillId_)) upgrade_(row->getId());
}

bool ClubSkillBreakPop::init() {
  setUp({.board = ""});
  panel_ = addLayout("ClubSkillBreak.json")->get("bg");
  panel_->get("minusBtn")->onTap(this, &ClubSkillBreakPop::minusBtnCb);
  panel_->get("addBtn")->onTap(this, &ClubSkillBreakPop::addBtnCb);
  panel_->get("okBtn")->onTap(this, &ClubSkillBreakPop::okBtnCb);
  panel_->get("cancelBtn")->onTap(this, &Pop::close);
  const Widget* caption = panel_->get("text");
  price_ = panel_->addNode(make<LabelCoin>("0", 20.0f, Currency::ClubSkill),
                           caption->position().x + caption->width() + 10, caption->position().y);
  price_->setName("price");
  price_->setColor(colors::white);
  // Comes last, because setDays writes to the price label made above.
  setDays(1);
  return true;
}

// Keeps the label, the price and both buttons in step with days_. At 30 a day and a maximum of 3,
// two days show 60 with both buttons enabled, and three days show 90 with "addBtn" disabled. The
// buttons thus hold the count between 1 and maxDays_, provided that the popup is opened with room
// for at least one day.
void ClubSkillBreakPop::setDays(int days) {
  days_ = days;
  panel_->get<TextView>("dayLabel")->setText(days);
  price_->setText(std::to_string(days * costPerDay_));
  panel_->get("minusBtn")->setEnabled(days > 1);
  panel_->get("addBtn")->setEnabled(days < maxDays_);
}
