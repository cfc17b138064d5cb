/*
 * Runs the qualifying screen: choosing a country, playing for it and looking through past seasons.
 * Answers about the player's own state go through enterLogic, which replaces main_ and lets
 * showMain of the base class refresh the page, while an answer about a season only changes the
 * upper part through updateRankInfo. group_ and country_ hold the choice that is not confirmed
 * yet, and season_ the season on display. The main, selection, purchase and season requests share
 * request_, and the base class supplies the frame and calls the overrides.
 */
#include "Scenes/Countries/Nation/NationMainLayer.h"

#include <algorithm>

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Countries/Nation/NationMatchGroup.h"
#include "Scenes/Countries/Nation/NationPvpMatch.h"
#include "Scenes/Countries/Nation/NationRankLayer.h"
#include "Scenes/Countries/Nation/NationRulerPop.h"
#include "Scenes/Countries/Nation/NationStartPop.h"
#include "Scenes/Countries/Nation/NationTexts.h"
#include "Util/Phone/AuditUtil.h"

namespace {

constexpr int kGroups = 5;
constexpr Size kCountry{195, 76};

constexpr CupMainKind kNationQualifying{.background = "bkg003.jpg",
                                        .layout = "NationMainLayer.json",
                                        .over = NationMainVo::kQualifyingOver,
                                        .isOver = {texts::nation, "yuxuansai_end"},
                                        .matchesLeft = {texts::nation, "match_count"},
                                        .allBought = {texts::nation, "buy_count_tip2"},
                                        .price = {texts::nation, "buy_count_tip1"}};

const Door nationDoor{"NationMainLayer", [](int) { return make<NationMainLayer>(); }};

// Makes two arrows that point at the chosen entry.
Ref<Panel> createArrowItem() {
  const auto marker = make<Panel>(kCountry.width, 24.0f);
  marker->setAnchor(0.5f, 0.5f);
  marker->setName("chosen");
  for (const float x : {5.0f, 190.0f}) {
    auto* arrow = marker->add(make<ImageView>("re_arrow.png"), x, 12);
    arrow->setAnchor(0, 0.5f);
    // The second arrow, at 190 of 195, lies right of the middle and is mirrored so that the two
    // face each other.
    if (x > kCountry.width / 2) arrow->setScale(-1, 1);
  }
  return marker;
}

}  // namespace

NationMainLayer::NationMainLayer() : CupMainLayer(kNationQualifying) {}

void NationMainLayer::onEnter() {
  CupMainLayer::onEnter();
  observe("EnterNationMatch", &NationMainLayer::enterMatch);
  observe("UpdateNationInfo", &NationMainLayer::requestEnter);
}

void NationMainLayer::requestEnter() { request_.ask(this, &NationMainLayer::enterCb, &NationModel::getNationMainInfo); }

void NationMainLayer::enterCb(NationModel& model) { enterLogic(model.mainVo); }

void NationMainLayer::enterLogic(const NationMainVo& main) {
  // This must be worked out before main_ is replaced, since it compares with the old current
  // season. With season 3 on display and 5 as the current one, a refresh leaves the upper part
  // alone. A season_ of 0 means that nothing was shown yet, so the first answer fills it.
  const bool looksBack = season_ > 0 && season_ != main_.getFall();
  main_ = main;
  showMain(main_.getCountryId() > 0);
  if (!looksBack) updateRankInfo(main_.getFall(), main_.fallDic);
  score_->setText(texts::nation("my_score", main_.getMyScore()));
}

void NationMainLayer::fillForm(Widget& form) {
  constexpr float kArrowY = 590;
  form.get("btn_rank")->onTap(this, &NationMainLayer::rankClick);
  honours_ = form.get("img_honor");
  choice_ = form.get("node_select");
  countries_ = choice_->get<ListView>("listView");
  for (int group = 1; group <= kGroups; ++group) {
    auto* button = choice_->get<Button>(formatted("btn%d", group));
    // The tag is the group number that groupBtnCb reads back.
    button->setTag(group);
    button->onTap(this, &NationMainLayer::groupBtnCb);
  }
  marker_ = choice_->add(createArrowItem(), Vec{}, 10);
  days_ = form.add(make<NationMatchGroup>(), 0, -25);
  days_->exchange().onTap(this, &NationMainLayer::exchangeGroupClick);
  const auto addArrow = [&](const char* name, float x) {
    auto* arrow = form.addNode(
        GmControl::createButton("ad_arrow1.png", "ad_arrow2.png", "", {this, &NationMainLayer::seasonBtnCb}), x,
        kArrowY);
    arrow->setName(name);
    return arrow;
  };
  earlier_ = addArrow("earlier season", 36);
  earlier_->setScale(-1, 1);
  later_ = addArrow("later season", 604);
  score_ = addAnchored(*this, make<TextView>("", 20.0f, kCupCountColor), {width() - 10, barLineY()}, 1);
  score_->setName("own score");
}

// Group and country stay selected until the choice is closed.
void NationMainLayer::showChoice(bool open) {
  choice_->setVisible(open);
  days_->setVisible(!open);
  if (!open) {
    // The next opening starts again with the first group and no country, whereas a refresh during
    // the choice calls chooseGroup with the values kept here.
    group_ = 1, country_ = 0;
    return days_->setConfigData(main_);
  }
  choice_->setX(0);
  chooseGroup(group_);
}

// ---- the choice of a country

void NationMainLayer::groupBtnCb(Widget* button) {
  // A second tap on the same group is ignored, so the list is not rebuilt and keeps its scroll
  // position.
  if (button->tag() != group_) chooseGroup(button->tag());
}

void NationMainLayer::chooseGroup(int group) {
  group_ = group;
  // The button of the chosen group is the one that is not bright.
  for (int other = 1; other <= kGroups; ++other) choice_->get(formatted("btn%d", other))->setBright(other != group);
  marker_->setPosition(choice_->get(formatted("btn%d", group))->position());
  if (const auto* countries = main_.groupDic.at(group)) updateCountryList(*countries);
}

// Rebuilds the rows for one group and then settles the selection, so that country_ fits the new
// list. The country id is stored as the tag of each button, because taps and highlighting both go
// by id and not by row.
void NationMainLayer::updateCountryList(const Dictionary<NationGroupVo>& countries) {
  countries_->removeAll();
  for (auto [place, country] : countries) {
    auto* row = countries_->append(make<Panel>(kCountry.width, kCountry.height));
    auto* button =
        row->add(make<Button>("nation_btn3_1t.png", "nation_btn3_2t.png", "nation_btn3_2t.png"), kCountry.middle());
    button->setName(formatted("country %d", country.getContryId()));
    button->setTag(country.getContryId());
    button->onTap(this, &NationMainLayer::countryBtnCb);
    button->add(createArrowItem());
    button->add(make<TextView>(country.getCountryName(), 28.0f), 0, 2);
  }
  // A country that is still in the list stays chosen, which keeps the player's choice when fresh
  // data arrive. Otherwise the list scrolls to the top and its first country is taken, or 0 if the
  // list is empty.
  for (auto [place, country] : countries)
    if (country.getContryId() == country_) return chooseCountry(country_);
  countries_->scrollToTop(0.1f);
  const NationGroupVo* first = countries.first();
  chooseCountry(first ? first->getContryId() : 0);
}

void NationMainLayer::countryBtnCb(Widget* button) { chooseCountry(button->tag()); }

void NationMainLayer::chooseCountry(int id) {
  country_ = id;
  for (int row = 0; row < countries_->count(); ++row) {
    // Each row panel holds a single widget, the country button, so the front one is the button
    // whose tag is compared.
    Widget* button = countries_->row(row)->widgets().front();
    const bool chosen = button->tag() == id;
    button->setBright(!chosen);
    button->get("chosen")->setVisible(chosen);
  }
}

void NationMainLayer::selectBtnCb() {
  if (!isOver()) requestSelectCountry(country_);
}

void NationMainLayer::exchangeGroupClick() {
  // Giving up the country is possible only before the qualifying is over, and the player has to
  // confirm it. The pop then calls requestSelectCountry with 0.
  if (main_.getMatchStatus() < NationMainVo::kQualifyingOver)
    CsCommonPop::show("", texts::nation("exchangeGroupTip"), {this, &NationMainLayer::requestSelectCountry, 0});
  else
    CommonTip::show(texts::nation("yuxuansai_end"));
}

void NationMainLayer::requestSelectCountry(int id) {
  // The id is remembered only if ask returns true. A request that was not accepted thus cannot
  // change the message for an answer that is still awaited.
  if (request_.ask(this, &NationMainLayer::onSelectCountryCb, &NationModel::selectCountry, id)) requestedCountry_ = id;
}

void NationMainLayer::onSelectCountryCb(NationModel& model) {
  // The same answer serves for choosing and giving up a country, so the remembered id tells which
  // message fits.
  CommonTip::show(texts::nation(requestedCountry_ < 1 ? "exchangeGroupSucceed" : "selset_succeed"));
  enterLogic(model.mainVo);
}

// ---- matches

void NationMainLayer::matchBtnCb() {
  if (isOver()) return;
  if (main_.getMatchCount() > 0)
    NationStartPop::show();
  else
    CommonTip::show(texts::nation("no_match_count"));
}

void NationMainLayer::enterMatch() { startNationPvpMatch(this, {}); }

void NationMainLayer::requestBuyMatchCount() {
  request_.ask(this, &NationMainLayer::buyMatchCountCb, &NationModel::buyMatchCount);
}

void NationMainLayer::awardBtnback() { NationRulerPop::show(1); }

void NationMainLayer::rankClick() {
  LayerController::getInstance()->pushSubLayer(make<NationRankLayer>(main_.getCountryId()));
}

// ---- past seasons

void NationMainLayer::seasonBtnCb(Control* arrow) {
  // The season stays between 1 and the current one: from season 1 the earlier arrow asks for 1
  // again. The inner max keeps the upper bound from falling below the lower one, which std::clamp
  // requires, when the current season is 0.
  const int season = std::clamp(season_ + (arrow == earlier_ ? -1 : 1), 1, std::max(1, main_.getFall()));
  request_.ask(this, &NationMainLayer::onSeasonInfoCb, &NationModel::getSeasonInfo, season);
}

void NationMainLayer::onSeasonInfoCb(NationModel& model) { updateRankInfo(model.getFall(), model.fallDic); }

// Fills the upper part for one season. The later arrow is hidden at the current season, which is
// read from main_, so enterLogic has to store the new main_ before it calls this.
void NationMainLayer::updateRankInfo(int season, const Dictionary<NationFallVo>& places) {
  season_ = season;
  earlier_->setVisible(season != 1);
  later_->setVisible(season != main_.getFall());
  honours_->get<PictureTextView>("lab_num")->setText(season);
  Widget* ranks = honours_->get("node_rank");
  bool vacant = false;
  // A first place with server id 0 means that the season has no winner. The whole ranking then
  // gives way to a single picture.
  for (auto [place, club] : places) vacant = vacant || (club.getRank() == 1 && club.getSid() == 0);
  ranks->setVisible(!vacant);
  honours_->get("img_xwyd")->setVisible(vacant);
  if (vacant) return;
  // Every place is first set to the placeholder, so that a rank missing from the answer does not
  // keep the club of the season shown before. The loop ends at the first number for which the
  // layout has no icon.
  for (int rank = 1; auto* icon = ranks->find<ImageView>(formatted("icon_%d", rank)); ++rank) {
    icon->load(AuditUtil::getInstance()->getClubIcon(0));
    ranks->get<TextView>(formatted("lab_name%d", rank))->setText(texts::nation("nation_lunkong"));
  }
  for (auto [place, club] : places) {
    auto* icon = ranks->find<ImageView>(formatted("icon_%d", club.getRank()));
    auto* name = ranks->find<TextView>(formatted("lab_name%d", club.getRank()));
    if (!icon || !name) continue;  // the layout only has room for the first ranks
    icon->load(AuditUtil::getInstance()->getClubIcon(club.getCountryIcon()));
    // A place can be listed without a team name, and then it shows the placeholder too.
    putName(*name, club.getTeamName().empty()
                       ? texts::nation("nation_lunkong")
                       : nameOnPhones(club.getTeamName(), club.getChannel(), club.getSid(), texts::nation));
  }
}
