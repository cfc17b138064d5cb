#pragma once
#include "Data/Players/PlayerCountry.h"
#include "Model/Festivals/NationalCountry/NationalCountryModel.h"
#include "Scenes/Common/Pops/Pop.h"

// The choice of the country to support. The call back gets the chosen one; another than before costs
// diamonds, and is to be had in the first two weeks only.
class NationalCountryChoosePop : public Pop {
 public:
  static constexpr int kWeeks = 2;  // later the country stays
  static NationalCountryChoosePop* show(Call<int> chosen, const Ref<NatianalCountryMainInfoRespVo>& info,
                                        Node* parent) {
    return over(parent, make<NationalCountryChoosePop>(chosen, info), 50);
  }
  NationalCountryChoosePop(Call<int> chosen, const Ref<NatianalCountryMainInfoRespVo>& info)
      : chosen_(chosen), info_(info) {}
  bool init() override;
  void onExit() override {
    if (question_) question_->remove();
    Pop::onExit();
  }

 private:
  void refreshView(ListView& list);
  Ref<Widget> createItem(const ActivityNatianalCountryVo& country, const PlayerCountryVo& row);
  void btnChooseCallback(Widget* item) { setSelected(item->tag()); }
  void btnCheerCallback();
  void requestChoose();
  void setSelected(int id);

  const Call<int> chosen_;
  Ref<NatianalCountryMainInfoRespVo> info_;
  Dictionary<Widget> items_;  // by country
  int selected_ = 0;
  Weak<Node> question_;  // whether it is worth its price
};
