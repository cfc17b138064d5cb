#pragma once
#include "Model/Squads/EuroRecruit/CseuRecruitModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// Lists the players whom other clubs have lent to the country's team. A tap on a head opens the card.
class CsPrepareRecruitList : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 protected:
  virtual void load();
  virtual const char* emptyPicture() const { return "emptylist.png"; }
  virtual void showRow(Widget& row, size_t index);
  void onLoaded(CseuRecruitModel& model);
  const Ref<PlayerInstanceVo>& player(size_t index) const { return players_[index]; }
  RowList& list() const { return *list_; }

  Pending<CseuRecruitModel> request_;

 private:
  void openCard(size_t index);

  Ref<CsPrepareData> lent_;  // null until the list is loaded
  std::vector<Ref<PlayerInstanceVo>> players_;
  RowList* list_ = nullptr;
  Sprite* empty_ = nullptr;
};

// Lists the cards that clubs offer for one wanted footballer. The head coach takes one of them.
class CsPrePareProvideList : public CsPrepareRecruitList {
 public:
  explicit CsPrePareProvideList(int eventId) : eventId_(eventId) {}
  bool init() override;

 private:
  void load() override;
  const char* emptyPicture() const override { return "cseu_pre_img2.png"; }
  void showRow(Widget& row, size_t index) override;
  void use(size_t index);
  void onUsed();
  void leave() { leftItemCb(nullptr); }

  const int eventId_;
  Ref<PlayerInstanceVo> used_;
};
