/*
 * Lists the set bonuses of clubs or countries in a pop and colours each step by how far the shown
 * squad has got. init() loads the table that fits byCountry_ and orders its entries, and a
 * LineupClubItem lays out the steps of one entry. stepOf() compares the squad's SetBonus with the
 * limits of a step and so decides the colour.
 */
#include "Scenes/Squads/Lineup/LineupClubPop.h"

#include "Base/Texts.h"
#include "Data/Lineup/ClubAdd.h"
#include "Data/Players/PlayerCountry.h"
#include "engine/ui/scroll.h"

namespace {

constexpr float kBonusWidth = 500;

// The steps of one club's set bonus, one below the other.
class LineupClubItem : public Panel {
 public:
  LineupClubItem(const Dictionary<ClubAddVo>& steps, int club, const SetBonus& bonus, bool byCountry) {
    // Indexed by the value of LineupClubPop::Step, so the colours must keep the order of that
    // enum.
    constexpr Color kColors[] = {{166, 166, 166}, {255, 255, 255}, {255, 0, 0}};
    auto* texts = add(make<Widget>());
    float y = 0;
    int number = 0;
    for (auto [id, step] : steps) {
      const Color color = kColors[static_cast<int>(LineupClubPop::stepOf(bonus, byCountry, club, ++number))];
      auto* name = texts->add(make<TextView>(step.getName(), 20.0f, color), 15, y - 6);
      name->setAnchor(0, 1);
      auto* what = texts->add(make<TextView>(step.getDesc1(), 20.0f, color), 160, y - 6);
      what->setArea({330, 0});
      what->setAnchor(0, 1);
      auto* gain =
          texts->add(make<TextView>(step.getDesc2(), 20.0f, color), 160, y - name->height() / 2 - what->height() - 12);
      gain->setAnchor(0, 0.5f);
      // y runs downwards from 0. A description 48 high and a gain 24 high move it by 94; at the
      // end the texts are lifted by the whole height, so that they fill the panel from its lower
      // edge.
      y -= what->height() + gain->height() + 22;
    }
    setSize(kBonusWidth, -y);
    texts->setY(-y);
    add(make<ImageView>("cp_line.png"), kBonusWidth / 2, 1 - y);
  }
};

Ref<Panel> bonusAdvice() {
  // Turns a backslash followed by an n in the text into a real line break.
  const std::string text = replaceAll(texts::lineup("lineupAddTip"), "\\n", "\n");
  const auto words = make<TextView>(text, 20.0f);
  auto panel = make<Panel>(kBonusWidth, words->height() + 20);
  panel->add(words, kBonusWidth / 2, words->height() / 2 + 15);
  panel->add(make<ImageView>("cp_line.png"), kBonusWidth / 2, 10);
  return panel;
}

}  // namespace

// A club's first three steps need 6, 9 and 11 of its players, and bring 100, 200 and 400. The fourth is for players
// whom the table names: it is earned when the bonus is higher than the first three explain.
LineupClubPop::Step LineupClubPop::stepOf(const SetBonus& bonus, bool byCountry, int club, int step) {
  constexpr int kSteps = 4, kCountryCounts[] = {4, 6, 8, 10}, kClubCounts[] = {6, 9, 11}, kLeastOfClub = 3;
  constexpr int kByCount[] = {0, 100, 200, 400};
  if (byCountry && club == kYouthBonusId && step == 1 && bonus.youth > 0) return Step::Earned;
  // The test for the step number also keeps the index into kCountryCounts in range. Too few
  // players, below 4 for a country or 3 for a club, count as Foreign and not as Short.
  if (!bonus.marks(club) || step > kSteps || bonus.count < (byCountry ? kCountryCounts[0] : kLeastOfClub))
    return Step::Foreign;
  // With 9 players of a club "reached" is 2: steps 1 and 2 are earned, step 3 is short, and step 4
  // needs a value above 200. With 7 of a country, steps 1 and 2 are earned, as step 3 needs 8.
  const auto reached = std::ranges::count_if(kClubCounts, [&](int count) { return bonus.count >= count; });
  const bool earned = byCountry        ? bonus.count >= kCountryCounts[step - 1]
                      : step == kSteps ? bonus.value > kByCount[reached]
                                       : step <= reached;
  return earned ? Step::Earned : Step::Short;
}

bool LineupClubPop::init() {
  if (!setUp({.board = "clubpop.png"})) return false;
  setOpacity(150);
  const float middle = board()->width() / 2;
  board()->add(make<Sprite>(byCountry_ ? "club_title2.png" : "club_title1.png"), middle, board()->height() - 63);
  auto* list = addWidgets(*board())->add(make<ListView>(), 45, board()->height() - 710);
  list->setSize(kBonusWidth, 620);
  addButton("cp_ok_1t.png", "cp_ok_1t.png", middle, 60, {this, &Pop::close})->setName("ok");

  Dictionary<Dictionary<ClubAddVo>> clubs;
  if (byCountry_)
    PlayerCountry::getInstance()->getAllCountryAddDic(clubs);
  else
    ClubAdd::getInstance()->getAllClubAddDic(clubs);
  // Removing an entry once it is listed keeps it from appearing twice. The removal comes last
  // because "steps" points into the dictionary. A club without an entry adds nothing.
  const auto take = [&](int club) {
    if (const auto* steps = clubs.at(club)) list->append(make<LineupClubItem>(*steps, club, bonus_, byCountry_));
    clubs.remove(club);
  };
  if (byCountry_) {
    take(kYouthBonusId);
  } else {
    clubs.remove(kYouthBonusId);
    list->append(bonusAdvice());
  }
  // The squad's own bonus club comes before the rest, after the youth entry or the advice.
  take(bonus_.club);
  for (const long long club : clubs.keys()) take(static_cast<int>(club));
  return true;
}
