#pragma once
#include "Base/TextKey.h"
#include "Model/Countries/Shared/CupLadderModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pages/SubLayer.h"

// How the ladder of the euro cup and the preparation of the stars league differ.
struct CupLadderKind {
  const char* ground;
  std::string (*icon)(int id);  // of a country

  // The choice of a country: the layout of one, its place in the grid, and the words for the clubs that have chosen it.
  const char* country;
  Vec (*placeOf)(int index, const CseuCountryVo& country);
  std::string (*clubs)(int count);
  TextKey choose, exchange;  // questions: with the name, and with the price

  static constexpr int kStay = -1;
  const char* ownRow;         // behind the club's own rank
  int (*scrollTo)(int rank);  // percent of the ranks that lie above; or kStay

  TextKey countdowns[3];  // by status
  CommonTimer::Format format;
  bool closes;  // after the results: a toast says so, and the page stays
  void (*refused)(const BaseModel& answer);
};

// Base of both: a country is chosen, matches are played for it, and then the ranks are final. Each phase has its page.
// It asks at every entry and whenever a countdown ends.
class CupLadderLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

  enum Page { NoPage, Select, Running, Result };
  static Page pageOf(const CupLadderVo& ladder, const CupLadderKind& kind);  // NoPage: the present one stays

 protected:
  explicit CupLadderLayer(const CupLadderKind& kind) : kind_(kind) {}
  virtual void requestInfo() = 0;
  virtual void requestSelect(int countryId) = 0;
  virtual void requestExchange(int countryId) = 0;
  void onInfoCb(CupLadderModel& model);
  virtual void gzBtnCallback() = 0;
  virtual void jiangliBtnCallback() = 0;

  virtual void buildPage(Page page) = 0;
  virtual void updatePage(Page page) = 0;  // after each answer: what only this cup has on it
  CupLadderVo& ladder() { return ladder_; }
  Page shownPage() const { return shown_; }

  // For buildPage().
  Panel& page() { return *page_; }
  ImageView* addImage(const char* picture, Vec place) { return page_->add(make<ImageView>(picture), place); }
  TextView* addText(const std::string& text, float fontSize, Vec place, Color color = colors::white) {
    return page_->add(make<TextView>(text, fontSize, color), place);
  }
  void addCountdown(Vec place, Color color);
  void addCountries(const Rect& area, float height);  // of the whole grid
  void addChosenCountry();
  Widget* addRanks(Vec place);  // the panel that holds them
  // The score's place is its left end, or its right end where the rank stands at the same height.
  void addOwnRank(Vec rank, Vec score, Color color = colors::white);

  static std::string nameOf(const CseuRankVo& club);  // with its server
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
  int shownRank_ = 0;  // the list was moved to it
  Panel* page_ = nullptr;
  CommonTimer* countdown_ = nullptr;  // these are missing where the page has none
  ScrollView* countries_ = nullptr;
  RowList* rows_ = nullptr;
  TextView *rank_ = nullptr, *score_ = nullptr, *country_ = nullptr;
  ImageView* flag_ = nullptr;  // of that country
};

// What both ask for, each with its own model.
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
