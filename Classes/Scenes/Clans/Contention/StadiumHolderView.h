#pragma once
#include "Scenes/Matches/Haomen/HaomenViewLayer.h"

// The club that holds a position of a stadium, and the button that challenges it.
class StadiumHolderView : public HaomenViewLayer {
 public:
  StadiumHolderView(const std::string& uid, int positionId)
      : HaomenViewLayer({ViewedClub::kStadiumHolder, uid, positionId}), positionId_(positionId) {}
  bool init() override;
  // Whether the holder can be challenged, how often for free, and how often after that for diamonds.
  void setStaParam(bool challenge, int freeCount, int diamondCount);
  Call<> onAccepted;  // a challenge, which counts from then on

 private:
  void tiaozhanCallback();
  void startChallenge();
  void onTiaozhanCb();

  const int positionId_;
  int freeCount_ = 0, diamondCount_ = 0;
  ControlButton* challenge_ = nullptr;
};
