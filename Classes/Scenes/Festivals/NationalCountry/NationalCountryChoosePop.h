#pragma once
#include "Data/Players/PlayerCountry.h"
#include "Model/Festivals/NationalCountry/NationalCountryModel.h"
#include "Scenes/Common/Pops/Pop.h"

// The player chooses the country that his club supports. A change costs diamonds, and is possible only in the first two
// weeks. The callback gets the chosen country.
class NationalCountryChoosePop : public Pop {
 public:
  static constexpr int kWeeks = 2;  // number of weeks in which the country can be changed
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
  Dictionary<Widget> items_;  // by id of the country
  int selected_ = 0;
  Weak<Node> question_;  // asks whether the player pays for the change
};
