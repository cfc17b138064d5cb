#pragma once
#include "Model/Staff/Teens/TeensRecords.h"
#include "Scenes/Common/Pages/PageHeading.h"

using TeensSquad = std::vector<Ref<TeensPlayerVo>>;

// The heads of the signed players, three to a page between two arrows. A turn of the page chooses its first.
class TeensHeads : public PageView {
 public:
  TeensHeads(Button& previous, Button& next, const Call<>& chosen);
  // Chooses the one with that id; if there is none, the first.
  void setSquad(const Dictionary<TeensPlayerVo>& players, long long chosen = 0);
  void redraw();  // their records have changed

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
  PageHeading heading_;
};
