/*
 * Fills two pops with lists that come from a forecast model. The vote pop asks for the countries
 * each time it enters, sorts the answer by type into titled grids and passes a tapped country to
 * the owner's callback, either at once or through a second pop that names the price. The other pop
 * asks for a ranking and writes one row for each entry. In both, init() has to set list_ before an
 * answer arrives, because the answer handlers use it unchecked.
 */
#include "Scenes/Festivals/AsianCup/AsianCupVotePop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Util/Phone/AuditUtil.h"

namespace {

void useClose(Widget& layout, Pop& pop) {
  auto* close = layout.get<Button>("btn_close");
  close->load("close01_1t.png", "close01_2t.png", "close01_1t.png");
  close->onTap(&pop, &Pop::close);
}

}  // namespace

bool AsianCupVotePop::init() {
  if (!setUp({.board = ""})) return false;
  Widget& layout = *addLayout("AsianCupVotePop.json");
  layout.get<ImageView>("img_bg")->load("awaed_pop2.png");
  layout.get<ImageView>("img_title_bg")->load("awaed_popTitle1.png");
  layout.get<ImageView>("img_list_bg")->load("awaed_pop2.png");
  useClose(layout, *this);
  list_ = layout.get<ListView>("listView");
  return true;
}

void AsianCupVotePop::onEnter() {
  Pop::onEnter();
  model_.ask(this, &AsianCupVotePop::onCountries, &AsianCupForecastModel::selectCountryInfo, activityId_);
}

void AsianCupVotePop::onCountries(AsianCupForecastModel& model) {
  constexpr int kSections = 4;
  std::vector<Ref<ForecastCountryInfoVo>> sections[kSections];
  // Types 1 to 4 become indexes 0 to 3. A country of any other type is left out, which also keeps
  // the index inside the array.
  for (auto [place, country] : model.countryDic)
    if (country.getType() >= 1 && country.getType() <= kSections)
      sections[country.getType() - 1].push_back(Ref<ForecastCountryInfoVo>(&country));
  // Each entry asks again, so the old sections must go first or the countries would be listed
  // twice.
  list_->removeAll();
  for (int i = 0; i < kSections; ++i) addSection(i + 1, sections[i]);
}

void AsianCupVotePop::addSection(int section, const std::vector<Ref<ForecastCountryInfoVo>>& countries) {
  constexpr size_t kAcross = 3;
  constexpr float kWidth = 411, kLine = 112, kColumns[kAcross] = {72, 209, 346};
  list_->append(make<Panel>(kWidth, 40.0f))->add(make<ImageView>(formatted("acf_title_%d.png", section)), 205, 10);
  // Rounds up to whole lines: 7 countries give (7 + 2) / 3 = 3 lines and a height of 336. An empty
  // section gets a grid of height 0 under its title.
  const float height = kLine * static_cast<float>((countries.size() + kAcross - 1) / kAcross);
  auto* grid = list_->append(make<Panel>(kWidth, height));
  for (size_t i = 0; i < countries.size(); ++i) {
    const ForecastCountryInfoVo& country = *countries[i];
    const bool chosen = country.getId() == countryId_;
    auto* item = grid->add(loadLayout("AsianCupVoteItem.json"), kColumns[i % kAcross],
                           height - 56 - kLine * static_cast<float>(i / kAcross));
    item->setAnchor(0.5f, 0.5f);
    item->setName(formatted("country %d", country.getId()));
    auto* icon = item->get<ImageView>("img_icon");
    icon->load(AuditUtil::getInstance()->getClubIcon(country.getIcon()));
    // The icon carries its country, which is how choose() learns what was tapped.
    icon->setUserObject(countries[i]);
    icon->onTap(this, &AsianCupVotePop::choose);
    // The present choice can't be tapped, so the player can't vote or pay for the same country
    // again.
    icon->setTouchable(!chosen);
    item->get<TextView>("lab_name")->setText(country.getName());
    item->get("img_select")->setVisible(chosen);
  }
}

// The phase is read at the moment of the tap. Open votes at once, Changes first shows the price
// and hands vote() on as the callback, and in any other phase the tap does nothing.
void AsianCupVotePop::choose(Widget* icon) {
  const Ref country(as<ForecastCountryInfoVo>(icon->userObject()));
  if (phase_ == AsianCupForecastVo::Open) vote(country);
  if (phase_ == AsianCupForecastVo::Changes)
    CsCommonPop::show("", texts::activity("acf_modify_the_country", price_), {this, &AsianCupVotePop::vote, country},
                      Align::Left);
}

void AsianCupVotePop::vote(const Ref<ForecastCountryInfoVo>& country) { chosen_(*country); }

bool AsianCupGodForecastPop::init() {
  if (!setUp({.board = ""})) return false;
  Widget& layout = *addLayout("AsianCupGodForecastPop.json");
  layout.get<ImageView>("img_bg")->load("awaed_pop1.png");
  layout.get<ImageView>("img_list_bg")->load("awaed_pop2.png");
  layout.get<ImageView>("img_title")->load(formatted("acf_predict_%d.png", type_));
  layout.get("img_title")->setVisible(true);
  useClose(layout, *this);
  list_ = layout.get<ListView>("listView");
  return true;
}

void AsianCupGodForecastPop::onEnter() {
  Pop::onEnter();
  model_.ask(this, &AsianCupGodForecastPop::onRanks, &AsianCupForecastModel::getForecastRank, activityId_, type_);
}

void AsianCupGodForecastPop::onRanks(AsianCupForecastModel& model) {
  list_->removeAll();
  for (auto [place, club] : model.rankDic) {
    auto* row = list_->append(make<Panel>(400.0f, 60.0f));
    addText<TextView>(*row, std::to_string(club.getRank()), {36, 30}, {.size = 18, .anchor = 0.5f});
    keepClear(addText<TextView>(*row, club.getTeamName(), {80, 30}, {.size = 18}));
    // The anchor of 1 puts the right edge at x 380, so a longer text grows to the left.
    addText<TextView>(*row, texts::activity("acf_correct", club.getCount()), {380, 30}, {.size = 18, .anchor = 1});
    row->add(make<ImageView>("acf_line.png"), 200, 1)->setScale(0.6f, 1);
  }
}
