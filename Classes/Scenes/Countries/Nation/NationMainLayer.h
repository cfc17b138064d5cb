#pragma once
#include "Model/Countries/Nation/NationModel.h"
#include "Net/Pending.h"
#include "Scenes/Countries/Shared/CupMainLayer.h"

class NationMatchGroup;

// The qualifying of the nation cup, where the player chooses a country and plays for it. The upper part shows past
// seasons.
class NationMainLayer : public CupMainLayer {
 public:
  NationMainLayer();
  void onEnter() override;

 private:
  const CupMainVo& main() const override { return main_; }
  void requestEnter() override;
  void enterCb(NationModel& model);
  void enterLogic(const NationMainVo& main);
  void fillForm(Widget& form) override;
  void showChoice(bool open) override;

  void groupBtnCb(Widget* button);
  void chooseGroup(int group);
  void updateCountryList(const Dictionary<NationGroupVo>& countries);
  void countryBtnCb(Widget* button);
  void chooseCountry(int id);
  void selectBtnCb() override;
  void exchangeGroupClick();
  void requestSelectCountry(int id);  // 0 gives up the country, so that the player can choose another
  void onSelectCountryCb(NationModel& model);

  void matchBtnCb() override;
  void enterMatch();
  void requestBuyMatchCount() override;
  void buyMatchCountCb(NationModel& model) { bought(model, main_); }
  void awardBtnback() override;
  void rankClick();

  void seasonBtnCb(Control* arrow);
  void onSeasonInfoCb(NationModel& model);
  void updateRankInfo(int season, const Dictionary<NationFallVo>& places);

  NationMainVo main_;
  int group_ = 1, country_ = 0, requestedCountry_ = 0;
  int season_ = 0;
  Pending<NationModel> request_;
  Widget *choice_ = nullptr, *marker_ = nullptr, *honours_ = nullptr;
  ListView* countries_ = nullptr;
  NationMatchGroup* days_ = nullptr;
  TextView* score_ = nullptr;
  ControlButton *earlier_ = nullptr, *later_ = nullptr;
};
