#pragma once
#include "Model/Clans/Contention/SocietyStadiumModel.h"
#include "Scenes/Matches/Haomen/HaomenViewLayer.h"

// The club that holds a position of a stadium, and the button that challenges it.
class StadiumHolderView : public HaomenViewLayer {
 public:
  StadiumHolderView(const std::string& uid, int positionId, int stadiumId)
      : HaomenViewLayer({ViewedClub::kStadiumHolder, uid, positionId}),
        positionId_(positionId),
        stadiumId_(stadiumId) {}
  bool init() override;
  void onEnter() override;
  // Sets whether the holder can be challenged, how often for free, and how often after that for diamonds.
  void setStaParam(bool challenge, int freeCount, int diamondCount);
  Call<> onAccepted;  // called when the server has accepted the challenge, which counts from then on

 private:
  void onDefence(SocietyStadiumModel& model);
  void tiaozhanCallback();
  void startChallenge();
  void onTiaozhanCb();

  const int positionId_, stadiumId_;
  int freeCount_ = 0, diamondCount_ = 0;
  ServerStamp numbersLoadedState_ = ServerStamp::now();  // when these two numbers were loaded
  Pending<SocietyStadiumModel> defence_;
  ControlButton* challenge_ = nullptr;
};
