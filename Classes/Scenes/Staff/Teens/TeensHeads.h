#pragma once
#include "Model/Staff/Teens/TeensRecords.h"
#include "Scenes/Common/Pages/PageTarget.h"

using TeensSquad = std::vector<Ref<TeensPlayerVo>>;

// The heads of the signed players, three on a page, between two arrows. Turning the page chooses its first player.
class TeensHeads : public PageView {
 public:
  TeensHeads(Button& previous, Button& next, const Call<>& chosen);
  // Selects the player with the id "chosen", or the first one if there is no such player.
  void setSquad(const Dictionary<TeensPlayerVo>& players, long long chosen = 0);
  void redraw();  // shows changes of the players' records

  const TeensSquad& squad() const { return squad_; }
  TeensPlayerVo* chosen() const { return index_ < squad_.size() ? squad_[index_].get() : nullptr; }

 private:
  void choose(size_t index);
  void chooseCallback(Widget* head) { choose(static_cast<size_t>(head->tag())); }
  void pageViewEvent();
  void choosePage(int page);
  Vec restingPlace(Vec place, Vec speed) override;
  void arrowBtnCallback(Widget* arrow) { choosePage(heading_.turn(*this, arrow == &next_ ? 1 : -1)); }

  Button &previous_, &next_;
  const Call<> chosen_;
  TeensSquad squad_;
  std::vector<Button*> heads_;
  size_t index_ = 0;
  PageTarget heading_;
};
