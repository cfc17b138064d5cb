/*
 * Builds a scrolling list of countries, one panel for each of four groups, at a given difficulty.
 * createCountry() reads a group from the table and sizes its panel by the number of countries. The
 * id of a country is the tag of its frame, and a tap passes that tag to the callback given to the
 * constructor.
 */
#include "Scenes/Matches/EuroCampaign/EuroCupCountries.h"

#include "Base/Texts.h"
#include "Data/Campaigns/EuroCupPvePlayer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

constexpr int kGroups = 4, kAcross = 4;

}  // namespace

EuroCupCountries::EuroCupCountries(int difficulty, const std::set<int>& winners, const Call<int>& chosen)
    : chosen_(chosen) {
  const LayoutHelp& area = *LayoutHelp::getInstance();
  const float top = area.getMidLayoutTop(), foot = area.getOffsetBottom();
  setSize(area.getWinSize());
  add(make<ImageView>("ec_title1.png"), width() / 2, top - 55);
  addText<TextView>(*this, texts::worldcup("teamdesc"), {width() / 2, top - 113}, {.size = 18, .anchor = 0.5f});
  auto* list = add(make<ListView>(), 0, foot + 100);
  list->setName("countries");
  list->setSize(640, top - 235 - foot);
  for (int type = 1; type <= kGroups; ++type) list->append(createCountry(difficulty, type, winners));
}

Ref<Widget> EuroCupCountries::createCountry(int difficulty, int type, const std::set<int>& winners) {
  Dictionary<EuroCupPvePlayerVo> countries;
  EuroCupPvePlayer::getInstance()->getCountryWithType(difficulty, type, countries);
  // Rounds up to full lines: 9 countries need 3 lines and a panel 524 high. An empty group keeps
  // the 74 for its header.
  const int lines = (countries.count() + kAcross - 1) / kAcross;
  const auto group = make<Panel>(640.0f, static_cast<float>(lines * 150 + 74));
  group->setName(formatted("countries %d", type));
  const float height = group->height();

  std::string bonus;
  int place = 0;
  for (auto [id, country] : countries) {
    if (bonus.empty()) bonus = country.getPropDesc();
    // y is measured down from the top of the panel. The sixth country has place 5, so x = 244 and
    // y = 299; in a panel of two lines, 374 high, it stands at 75 from below.
    const float x = static_cast<float>(place % kAcross * 152 + 92), y = static_cast<float>(place / kAcross * 150 + 149);
    ++place;
    auto* frame = group->add(make<ImageView>("ec_team1.png"), Vec{x, height - y}, 0, country.getId());
    frame->setName(country.getName());
    frame->onTap(this, &EuroCupCountries::countryIconTouchEvent);
    auto* flag = frame->add(make<ImageView>(formatted("%d.png", country.getIcon())), 0, 10);
    // Brings flags of different sizes to a width of 114. The test avoids a division by 0.
    if (flag->width() > 0) flag->setScale(114 / flag->width());
    auto* won = frame->add(make<ImageView>("ec_team2.png"), -30, 48);
    won->setName("winImg");
    won->setVisible(winners.contains(country.getId()));
    addText<TextView>(*frame, country.getAddDesc(), {0, -65}, {.size = 14, .anchor = 0.5f});
  }

  // The header comes after the loop because it needs the bonus, the first description in the group
  // that is not empty.
  auto* header = group->add(make<ImageView>("ec_team0.png"), 320, height - 37);
  const auto* title = addText<TextView>(*header, texts::worldcup(formatted("teamtype%d", type)), {},
                                        {.size = 22, .color = {11, 252, 232}, .anchor = 0.5f});
  if (type > 1) addText<TextView>(*header, "(" + bonus + ")", {title->width() / 2 + 10, 0}, {.size = 18});
  return group;
}
