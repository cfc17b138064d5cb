#pragma once
#include "Model/Clans/Contention/SocietyStadiumModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Labels/Ticker.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pops/Pop.h"

// The running line of battle news, centred on its position. The last text repeats until another one comes.
class SocietyStadiumMessage : public Widget {
 public:
  bool init() override;
  void updateMessage(const std::string& markUp);
  Call<> onOpen;  // called after a tap on the line or its button

 private:
  void tapped() { onOpen(); }

  TickerStrip* strip_ = nullptr;
};

// All news of the society; a defeat can be revenged for diamonds.
class SocietyStadiumMessagePop : public Pop {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void newsCb(SocietyStadiumModel& model);
  void showRow(Widget& row, size_t index);
  void enemyBtnCb(Widget* button);
  void revenge(int id);
  void revengeCb();

  Widget* root_ = nullptr;
  MixedRowList* list_ = nullptr;
  std::vector<Ref<SocietyMessageVo>> news_;
  int revengedId_ = 0;  // the message in the open request for revenge
  Pending<SocietyStadiumModel> request_;
};

// The societies on which revenge has been sworn.
class SocietyStadiumRevengePop : public Pop {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void infoCb(SocietyStadiumModel& model);

  Node* foes_ = nullptr;
  Pending<SocietyStadiumModel> request_;
};
