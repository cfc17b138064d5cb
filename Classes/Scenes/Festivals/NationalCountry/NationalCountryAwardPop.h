/*
 * Declares the pop in which a player claims the awards of the country event. show places it over a
 * parent and hands it the event's data, which the pop shares with its caller and changes after a
 * claim. The three button callbacks differ just in the type and id that they pass to requestAward,
 * and its response arrives in awardCb.
 */
#pragma once
#include "Data/Players/PlayerCountry.h"
#include "Model/Festivals/NationalCountry/NationalCountryModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// The awards for the club's own points, and for the ranks of the countries. If the player has claimed one, the
// notification "NationalCountryAwardPop" is posted at the end.
class NationalCountryAwardPop : public Pop {
 public:
  static constexpr const char* kTaken = "NationalCountryAwardPop";
  static NationalCountryAwardPop* show(const Ref<NatianalCountryMainInfoRespVo>& info, int activityId, Node* parent) {
    return over(parent, make<NationalCountryAwardPop>(info, activityId), 50);
  }
  NationalCountryAwardPop(const Ref<NatianalCountryMainInfoRespVo>& info, int activityId)
      : activityId_(activityId), info_(info) {}
  bool init() override;
  void close() override;

 private:
  void addCountdown(Widget& layout);
  void showTab(Widget* shown, Widget* hidden);
  void tabScoreCallback();
  void tabRankCallback();
  void refreshScoreView();
  void refreshRankView();
  Ref<Widget> createScoreItem(const NatianalCountryAwardListRespVo& award);
  Ref<Widget> createRankItem(const NatianalCountryAwardListRespVo& award);
  // The id 0 stands for no single award; itemAwardCallback passes the id of one.
  void btnOnekeyCallback() { requestAward(NationalCountryModel::Score, 0); }
  void btnAwardCallback() { requestAward(NationalCountryModel::Rank, 0); }
  void itemAwardCallback(Widget* button) { requestAward(NationalCountryModel::Score, button->tag()); }
  void requestAward(int type, int id);
  void awardCb(NationalCountryModel& model);

  int activityId_;
  // Shared with the caller, who therefore sees claimed awards as taken without a new request.
  Ref<NatianalCountryMainInfoRespVo> info_;
  Dictionary<PlayerCountryVo> countries_;
  Widget *scores_ = nullptr, *ranks_ = nullptr;
  ListView* list_ = nullptr;
  // What the accepted request asked for. awardCb needs both to know what to mark as taken.
  int claimedType_ = 0, claimedId_ = 0;
  bool granted_ = false;
  Pending<NationalCountryModel> model_;
};
