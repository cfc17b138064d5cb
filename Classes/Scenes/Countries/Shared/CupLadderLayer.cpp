/*
 * Runs a ladder screen whose page follows the state sent by the server. Entering the screen, or
 * the end of a countdown, calls requestInfo(); the answer reaches onInfoCb(), which copies the
 * ladder and calls pageLogic(). That rebuilds the page only when its kind changes, through the
 * subclass's buildPage(), and refreshes the parts that exist. Choosing or changing a country first
 * asks the player, and confirmedCb() then sends the request that suits the page.
 */
#include "Scenes/Countries/Shared/CupLadderLayer.h"

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Boards/RankBoard.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Util/Helpers/ServerMark.h"
#include "engine/ui/layout.h"

bool CupLadderLayer::init() {
  constexpr int kOverPages = 2;
  add(make<Sprite>(kind_.ground), size().middle(), -2);
  addBackBar(*this);
  add(GmControl::createButton("gz000_1t.png", "gz000_2t.png", {this, &CupLadderLayer::gzBtnCallback}),
      Vec{581, LayoutHelp::getInstance()->getMidLayoutTop() - 40}, kOverPages)
      ->setName("rules");
  add(GmControl::createImageButton("btn_text_jl.png", {this, &CupLadderLayer::jiangliBtnCallback}),
      Vec{560, barButtonY()}, kOverPages);
  return true;
}

void CupLadderLayer::onEnter() {
  SubLayer::onEnter();
  requestInfo();
}

void CupLadderLayer::ask(const std::string& question, int countryId) {
  // The country id is bound to the callback, so the confirmation acts on the country named when
  // the question was asked.
  CsCommonPop::show({}, question, {this, &CupLadderLayer::confirmedCb, countryId});
}

void CupLadderLayer::confirmedCb(int countryId) {
  // Ids below 1 stand for no country here, so nothing is sent for them.
  if (countryId <= 0) return;
  if (shown_ == Select) requestSelect(countryId);
  if (shown_ == Running) requestExchange(countryId);
}

void CupLadderLayer::onInfoCb(CupLadderModel& model) {
  // On a refusal ladder_ keeps its former data and the page is not touched.
  if (model.getCode() != code::kSuccess) return kind_.refused(model);
  ladder_ = model.ladder;
  pageLogic();
}

CupLadderLayer::Page CupLadderLayer::pageOf(const CupLadderVo& ladder, const CupLadderKind& kind) {
  switch (ladder.getMatchStatus()) {
    case CupLadderVo::NotOpen:
      return Select;
    case CupLadderVo::Running:
      // While the ladder runs, a club with country id 0 still gets the page for choosing, and one
      // with id 3 gets the running page.
      return ladder.getCountryId() < 1 ? Select : Running;
    case CupLadderVo::Ended:
      return Result;
    case CupLadderVo::Closed:
      return kind.closes ? NoPage : Result;
    default:
      return NoPage;
  }
}

// Shows the page for the state of the ladder: builds it if another one is shown, and then updates its parts. The
// pointers to parts that a page lacks are null.
void CupLadderLayer::pageLogic() {
  const Page page = pageOf(ladder_, kind_);
  if (kind_.closes && ladder_.getMatchStatus() == CupLadderVo::Closed) CommonTip::show("openStatus is end");
  // Returns before shown_ changes, so the page on display and its widgets remain valid.
  if (page == NoPage) return;
  if (page != shown_) {
    if (page_) page_->remove();
    // The widgets belonged to the removed page. Clearing the pointers before buildPage() lets the
    // checks below skip each part that the new page does not add.
    countdown_ = nullptr;
    countries_ = nullptr;
    rows_ = nullptr;
    rank_ = score_ = country_ = nullptr;
    page_ = add(make<Panel>(width(), height()));
    shown_ = page;
    // Makes the first rank on the new page count as a change, so a fresh list can scroll to it.
    shownRank_ = 0;
    buildPage(page);
  }
  if (countdown_) {
    // There are three texts, so every status from 2 up shares the last one: status 3 reads
    // countdowns[2].
    const TextKey& format = kind_.countdowns[std::min(ladder_.getMatchStatus(), 2)];
    countdown_->setCustomFormat(format.text(), kind_.format);
    // With no time left the timer is not set again; a timer's end calls requestInfo(), as
    // addCountdown() arranges.
    if (ladder_.getRemainingTime() > 0) countdown_->setLeftTime(ladder_.getRemainingTime());
  }
  if (countries_) showCountries();
  // addChosenCountry() sets country_ and flag_ together, so this one check covers both.
  if (country_) {
    country_->setText(ladder_.getCountryName());
    flag_->load(kind_.icon(ladder_.getCountryIcon()));
  }
  if (rank_) rank_->setText(texts::cseurocup("ladder7", ladder_.getRank()));
  if (score_) score_->setText(texts::cseurocup("ladder8", ladder_.getScore()));
  if (rows_) {
    ranks_.clear();
    // showRank() looks up its club by row index in ranks_, so the list must be filled before
    // setCount() announces its size.
    for (auto [rank, club] : ladder_.rankDic) ranks_.emplace_back(&club);
    rows_->setCount(ranks_.size());
    // exchange() records the new rank and yields the previous one. From 0 to 12 counts as moved,
    // while another answer with 12 does not, so the player's own scrolling is left alone.
    const bool moved = std::exchange(shownRank_, ladder_.getRank()) != ladder_.getRank();
    if (const int percent = kind_.scrollTo(ladder_.getRank());
        page == Running && moved && percent != CupLadderKind::kStay)
      rows_->scrollTo(static_cast<float>(percent));
  }
  updatePage(page);
}

void CupLadderLayer::addCountdown(Vec place, Color color) {
  countdown_ = page_->add(make<CommonTimer>(), place);
  countdown_->setColor(color);
  // When the time is up, fresh data is requested, and pageLogic() then switches the page if the
  // state has changed.
  countdown_->thenAsk({this, &CupLadderLayer::requestInfo});
}

void CupLadderLayer::addChosenCountry() {
  const float y = height() - 70;
  addImage("cseu_24_img6.png", {106, y});
  country_ = addFromLeft(*page_, make<TextView>("", 20.0f), {85, y});
  flag_ = page_->add(make<ImageView>(), 46, y);
  flag_->setScale(0.58f);
}

void CupLadderLayer::addOwnRank(Vec rank, Vec score, Color color) {
  rank_ = addFromLeft(*page_, make<TextView>("", 20.0f, color), rank);
  rank_->setName("own rank");
  score_ = addAnchored(*page_, make<TextView>("", 20.0f, color), score, rank.y == score.y ? 1 : 0);
  score_->setName("scoreLabel");
}

// ---- the choice of a country

void CupLadderLayer::addCountries(const Rect& area, float height) {
  countries_ = page_->add(make<ScrollView>(), area.x, area.y);
  countries_->setSize(Size{area.width, area.height});
  countries_->setBounces(false);
  countries_->setInnerSize({area.width, height});
}

void CupLadderLayer::showCountries() {
  // The grid is rebuilt on each response, because the club counts in it may have changed. index
  // numbers the cells in dictionary order for placeOf().
  countries_->removeAll();
  int index = 0;
  for (auto [id, country] : ladder_.countryDic) {
    Widget* cell = countries_->add(loadLayout(kind_.country), kind_.placeOf(index++, country));
    cell->setName(formatted("country %d", country.getCountryId()));
    auto* button = cell->get<Button>("choose");
    button->load(kind_.icon(country.getIcon()));
    // The country travels with its button, so selectBtnCallback() needs no lookup by id or
    // position.
    button->setUserObject(Ref(&country));
    button->onTap(this, &CupLadderLayer::selectBtnCallback);
    cell->get<TextView>("clubs")->setText(kind_.clubs(country.getCount()));
    // The name label is optional: find() may give null where the layout lacks it, unlike the parts
    // fetched with get().
    if (auto* name = cell->find<TextView>("name")) name->setText(country.getName());
  }
}

void CupLadderLayer::selectBtnCallback(Widget* button) {
  // The choice page also appears before the ladder runs, so a tap then gives only a tip. The same
  // tip appears if a country is already set.
  if (ladder_.getMatchStatus() != CupLadderVo::Running || ladder_.getCountryId() != 0) {
    CommonTip::show(texts::cseurocup("ladder4"));
  } else if (const auto* country = as<CseuCountryVo>(button->userObject())) {
    ask(kind_.choose.text(country->getName()), country->getCountryId());
  }
}

void CupLadderLayer::exchangeBtnCallback() {
  // The question goes out with the club's present country id. It is above 0 here, as confirmedCb()
  // requires.
  if (ladder_.getMatchStatus() == CupLadderVo::Running && ladder_.getCountryId() > 0)
    ask(kind_.exchange.text(ladder_.getCountryDiamond()), ladder_.getCountryId());
}

// ---- the ranks

Widget* CupLadderLayer::addRanks(Vec place) {
  auto* panel = addImage("cseu_24_img1.png", place);
  constexpr int kOverGround = 1;  // z above other widgets that the page adds to the panel
  rows_ = panel->add(make<RowList>("cupLadderRow.json", RowList::Fill(this, &CupLadderLayer::showRank)),
                     Vec{-300, -239.5f}, kOverGround);
  rows_->setName("ranks");
  rows_->setSize(Size{600, 489});
  return panel;
}

void CupLadderLayer::showRank(Widget& row, size_t index) {
  const CseuRankVo& club = *ranks_[index];
  auto* own = row.get<ImageView>("own");
  own->setVisible(club.getMyStatus() == 1);
  own->load(kind_.ownRow);
  showPlace(row, club.getRank());
  row.get<ImageView>("icon")->load(kind_.icon(club.getIcon()));
  putName(*row.get<TextView>("name"), nameOf(club));
  row.get<TextView>("score")->setText(club.getScore());
  // The line shows at indexes 0, 3, 6 and so on, which is above or below every third row only by
  // the row's layout.
  row.get("line")->setVisible(index % 3 == 0);
}

std::string CupLadderLayer::nameOf(const CseuRankVo& club) {
  return club.getTeamName() + serverMark(club.getChannel(), club.getServerId());
}
