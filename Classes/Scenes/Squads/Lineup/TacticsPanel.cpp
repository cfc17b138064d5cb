/*
 * Draws one area of a tactic: a pitch with boxes and arrows, and below it three rows of three
 * levels. init() builds the nodes from the tables for the area, and show() sets their state from
 * values_. A tap does not change values_: onBox() and onLevel() restore the picture and report the
 * wanted value through wished_. The change becomes visible when the owner hands the new values to
 * setData().
 */
#include "Scenes/Squads/Lineup/TacticsPanel.h"

#include <span>

#include "Base/Texts.h"
#include "Scenes/Squads/Lineup/TactiscRulesPop.h"
#include "engine/base/log.h"

namespace {

constexpr int kLevelItems = 3, kLevels = 3;

struct AreaBox {
  Vec place;
  int picture;  // number in "nzs_btn%d"
};
struct AreaArrow {
  int box, picture;  // box that has to be ticked; number in "nzs_arrow%d"
  Vec place;
  bool mirrored = false;
  float turned = 0;
};
struct AreaLook {
  const char* name;
  std::span<const AreaBox> boxes;
  std::span<const AreaArrow> arrows;
  bool ownEnd = false;  // the pitch is seen from the other side
};

// The position in the table, counted from 1, becomes the number of the box. The arrows and the
// rules in tactics:: refer to it, so the order matters.
constexpr AreaBox kAttackBoxes[] = {{{-180, 110}, 1}, {{0, 110}, 1}, {{180, 110}, 1},
                                    {{-180, -25}, 1}, {{0, -25}, 1}, {{180, -25}, 1}};
// The order matters here too: show() moves the fifth arrow, that of box 5, by its index and
// replaces the x given here.
constexpr AreaArrow kAttackArrows[] = {{1, 1, {-119, -44}},        {2, 2, {0, -40}},  {3, 1, {119, -44}, true},
                                       {4, 3, {-120, -100}, true}, {5, 4, {14, -99}}, {6, 3, {120, -100}}};
constexpr AreaBox kDefenceBoxes[] = {{{0, 92}, 2}, {{0, -20}, 3}, {{0, -77}, 3}, {{0, -134}, 3}};
constexpr AreaBox kOrganisationBoxes[] = {{{0, 139}, 4}, {{-179, 35}, 5}, {{0, 35}, 5}, {{179, 35}, 5}, {{0, -61}, 6}};
// One box can have several arrows: box 5 shows three at once, box 1 two.
constexpr AreaArrow kOrganisationArrows[] = {{5, 5, {0, -100}},
                                             {5, 5, {-65, -107}, false, -40},
                                             {5, 5, {65, -107}, false, 40},
                                             {1, 6, {88, -6}},
                                             {1, 6, {-88, -6}, true}};
// Indexed by area_, so the rows must keep the order of the area constants. The spans only refer to
// the tables above and copy nothing.
constexpr AreaLook kAreaLooks[] = {{"atk", kAttackBoxes, kAttackArrows},
                                   {"def", kDefenceBoxes, {}, true},
                                   {"org", kOrganisationBoxes, kOrganisationArrows}};

}  // namespace

bool TacticsPanel::init() {
  setSize(640, 706);
  const Vec middle = size().middle();
  addArea(*add(make<Widget>(), middle.x, middle.y + 160));
  for (int number = 1; number <= kLevelItems; ++number)
    addLevels(*add(make<Widget>(), middle.x, middle.y - 95 * static_cast<float>(number)), number);
  return true;
}

// The rule button starts where the title picture ends, so the title has to be loaded first for its
// width. "number" becomes the button's tag: 0 for the pitch, 1 to 3 for the levels.
void TacticsPanel::addHeading(Widget& item, const std::string& title, float y, int number) {
  constexpr float kLeft = -276;
  auto* words = item.add(make<ImageView>(title), kLeft, y);
  words->setAnchor(0, 0.5f);
  auto* rule = item.add(make<ImageView>("nzs_rule_bt_bkg.png"), Vec{kLeft + words->width(), y}, 0, number);
  rule->setAnchor(0, 0.5f);
  rule->setName(formatted("%s rule %d", kAreaLooks[area_].name, number));
  rule->onTap(this, &TacticsPanel::onRule);
}

void TacticsPanel::addArea(Widget& item) {
  const AreaLook& look = kAreaLooks[area_];
  auto* ground = item.add(make<ImageView>("nzs_area_bkg.png"), 0, -15);
  auto* zones = ground->add(make<ImageView>(formatted("nzs_area_%s_bkg.png", look.name)));
  // Children turn with the ground. The zones are turned once more and so stand upright, while the
  // boxes stay turned: one placed at y = 92 appears 92 below the ground's origin.
  if (look.ownEnd) {
    ground->setRotation(180);
    zones->setRotation(180);
    zones->setY(ground->height() / 2 - 64);
  }
  addHeading(item, formatted("nzs_area_title%d.png", area_ + 1), 183, 0);
  for (const AreaBox& each : look.boxes) {
    const std::string stem = formatted("nzs_btn%d_", each.picture), off = stem + (look.ownEnd ? "2t.png" : "3t.png");
    // boxes_ grows with each turn, so the tags run from 1 in the order of the table.
    auto* box = ground->add(make<CheckBox>(), each.place, 0, static_cast<int>(boxes_.size()) + 1);
    box->load(stem + "1t.png", stem + "1t.png", stem + "2t.png", off, off);
    box->setName(formatted("%s box %d", look.name, box->tag()));
    box->onChange(this, &TacticsPanel::onBox);
    boxes_.push_back(box);
  }
  for (const AreaArrow& each : look.arrows) {
    // The arrow's tag is the number of its box, by which show() finds out whether it is visible.
    auto* arrow = ground->add(make<ImageView>(formatted("nzs_arrow%d.png", each.picture)), each.place, 1, each.box);
    arrow->setFlip(each.mirrored, false);
    arrow->setRotation(each.turned);
    arrow->setVisible(false);
    arrows_.push_back(arrow);
  }
}

void TacticsPanel::addLevels(Widget& item, int number) {
  const char* name = kAreaLooks[area_].name;
  item.add(make<ImageView>("nzs_item_bkg.png"), 0, -16);
  // The titles are numbered through all areas: the second row of area 1 has number 1 * 3 + 2 = 5.
  addHeading(item, formatted("nzs_item_title%d.png", area_ * kLevelItems + number), 23, number);
  for (int level = 1; level <= kLevels; ++level) {
    // Only the first row has pictures of its own area, such as "nzs_def1_"; the other two share
    // the "gen" ones.
    const std::string stem = formatted("nzs_%s%d_", number == 1 ? name : "gen", level), on = stem + "2t.png";
    // The tag runs from 0 to 8 across the three rows. show() and onLevel() split it into row and
    // level, which works only while each row adds exactly kLevels boxes in order.
    auto* box =
        item.add(make<CheckBox>(), Vec{183 * static_cast<float>(level - 2), -16}, 0, static_cast<int>(levels_.size()));
    box->load(stem + "1t.png", stem + "1t.png", on, on, on);
    box->setName(formatted("%s %d level %d", name, number, level));
    box->onChange(this, &TacticsPanel::onLevel);
    levels_.push_back(box);
  }
}

void TacticsPanel::setData(const tactics::AreaValues& values) {
  const int before = values_[0];
  values_ = values;
  // Only the value of the pitch is checked. If it is invalid the previous one stays, while the
  // three levels are still taken over.
  if (!tactics::isValid(area_, values[0])) {
    logInfo("tactics: %d is not a valid value for \"%s\"", values[0], kAreaLooks[area_].name);
    values_[0] = before;
  }
  show();
}

void TacticsPanel::show() {
  const auto ticked = [this](int box) { return tactics::isTicked(area_, values_[0], box); };
  for (CheckBox* box : boxes_) {
    box->setSelected(ticked(box->tag()));
    // A box that the present value rules out cannot be tapped.
    box->setEnabled(!tactics::isExcluded(area_, values_[0], box->tag()));
  }
  for (ImageView* arrow : arrows_) arrow->setVisible(ticked(arrow->tag()));
  // Makes room for the arrow of box 2: both run through the middle.
  if (area_ == tactics::kAttack) arrows_[4]->setX(ticked(2) ? 19 : 0);
  // Value 0 belongs to the pitch, so the rows start at index 1. The box with tag 5 is ticked if
  // values_[2] is 3.
  for (CheckBox* box : levels_)
    box->setSelected(values_[static_cast<size_t>(1 + box->tag() / kLevels)] == 1 + box->tag() % kLevels);
}

void TacticsPanel::onBox(Widget* box) {
  // The tap has already switched the box, so it is set back to values_ until the owner accepts the
  // wish.
  show();
  wished_({area_, 0, tactics::afterTap(area_, values_[0], box->tag())});
}

void TacticsPanel::onLevel(Widget* box) {
  show();
  const Wish wish{area_, static_cast<size_t>(1 + box->tag() / kLevels), 1 + box->tag() % kLevels};
  // A tap on the level already chosen asks for nothing; show() has just ticked it again.
  if (values_[wish.item] != wish.value) wished_(wish);
}

void TacticsPanel::onRule(Widget* button) {
  // The key joins area and heading, both as digits: area 1 with tag 2 reads "lineuprule22". The
  // pop gets the middle of the button's left edge in world coordinates.
  TactiscRulesPop::show(texts::lineup(formatted("lineuprule%d%d", area_ + 1, button->tag())),
                        button->toWorld({0, button->height() / 2}));
}
