#pragma once
#include "Base/TextKey.h"
#include "Model/Countries/Shared/CupLadderModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The differences between the ladder of the euro cup and the preparation of the stars league.
struct CupLadderKind {
  const char* ground;
  std::string (*icon)(int id);  // picture of a country

  // The choice of a country: the layout of an entry, its position in the grid, and the text for the number of its
  // clubs.
  const char* country;
  Vec (*placeOf)(int index, const CseuCountryVo& country);
  std::string (*clubs)(int count);
  // The question before a country is chosen, with its name, and the question before it is changed, with the price.
  TextKey choose, exchange;

  static constexpr int kStay = -1;
  const char* ownRow;         // picture behind the club's own rank
  int (*scrollTo)(int rank);  // scroll position of the ranks in percent, or kStay

  TextKey countdowns[3];  // texts of the countdown, by MatchStatus
  CommonTimer::Format format;
  bool closes;  // when the ladder is closed; true: a message is shown and the page stays, false: the results are shown
  void (*refused)(const BaseModel& answer);
};

// Base of both screens: the player chooses a country and plays matches for it; then the ranks are final. Each phase has
// a page. The data is loaded on each entry, and whenever a countdown ends.
class CupLadderLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

  enum Page { NoPage, Select, Running, Result };
  static Page pageOf(const CupLadderVo& ladder, const CupLadderKind& kind);  // NoPage: the current page stays

 protected:
  explicit CupLadderLayer(const CupLadderKind& kind) : kind_(kind) {}
  virtual void requestInfo() = 0;
  virtual void requestSelect(int countryId) = 0;
  virtual void requestExchange(int countryId) = 0;
  void onInfoCb(CupLadderModel& model);
  virtual void gzBtnCallback() = 0;
  virtual void jiangliBtnCallback() = 0;

  virtual void buildPage(Page page) = 0;
  virtual void updatePage(Page page) = 0;  // called after each response, for widgets that only this cup has
  CupLadderVo& ladder() { return ladder_; }
  Page shownPage() const { return shown_; }

  // Helpers for buildPage().
  Panel& page() { return *page_; }
  ImageView* addImage(const char* picture, Vec place) { return page_->add(make<ImageView>(picture), place); }
  TextView* addText(const std::string& text, float fontSize, Vec place, Color color = colors::white) {
    return page_->add(make<TextView>(text, fontSize, color), place);
  }
  void addCountdown(Vec place, Color color);
  void addCountries(const Rect& area, float height);  // "height" is that of the whole grid
  void addChosenCountry();
  Widget* addRanks(Vec place);  // returns the panel with the ranks
  // "score" is the left end of the text, or its right end if both texts are at the same height.
  void addOwnRank(Vec rank, Vec score, Color color = colors::white);

  static std::string nameOf(const CseuRankVo& club);  // with the server's name
  void exchangeBtnCallback();

 private:
  void ask(const std::string& question, int countryId);
  void confirmedCb(int countryId);
  void pageLogic();
  void showCountries();
  void selectBtnCallback(Widget* button);
  void showRank(Widget& row, size_t index);

  const CupLadderKind& kind_;
  CupLadderVo ladder_;
  std::vector<Ref<CseuRankVo>> ranks_;
  Page shown_ = NoPage;
  int shownRank_ = 0;  // the rank to which the list was last scrolled
  Panel* page_ = nullptr;
  CommonTimer* countdown_ = nullptr;  // null on pages without them, like the widgets below
  ScrollView* countries_ = nullptr;
  RowList* rows_ = nullptr;
  TextView *rank_ = nullptr, *score_ = nullptr, *country_ = nullptr;
  ImageView* flag_ = nullptr;  // flag of the chosen country
};

// Adds the requests that both cups have, each with its own model.
template <std::derived_from<CupLadderModel> Model>
class CupLadderWith : public CupLadderLayer {
 protected:
  using CupLadderLayer::CupLadderLayer;
  Pending<Model> request_;

 private:
  void requestInfo() override { request_.send(this, &CupLadderWith::onInfoCb, &Model::info); }
  void requestSelect(int countryId) override {
    request_.send(this, &CupLadderWith::onInfoCb, &Model::select, countryId);
  }
  void requestExchange(int countryId) override {
    request_.send(this, &CupLadderWith::onInfoCb, &Model::exchange, countryId);
  }
};
