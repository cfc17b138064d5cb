#pragma once
#include "Model/Countries/CupFinals/CseuMatchVo.h"
#include "Scenes/Countries/CupFinals/FinalsKind.h"
#include "engine/ui/widgets.h"

class ChampionLight;

// The final of a cup: both sides with their cheers, the score, a button that opens the match, and the champion.
class FinalMatch : public Widget {
 public:
  void updateMatchData(const CseuMatchVo& match);

 protected:
  struct Look {
    Size area;  // heights are relative to the middle of this area
    float sideX, iconY, iconWidth, nameY, fontSize, cheerY;
    const char* otherIcon;
  };
  FinalMatch(const FinalsKind& kind, const Look& look);
  void addSides();
  Button* addViewButton(const char* picture, float y);
  PictureTextView* addScore(const char* strip, Size cell, const char* none, float y);
  TextView* addChampion(float fontSize, Color color, float y);
  // "champion" is the name of the champion; "" before the final is decided.
  virtual void showResult(const CseuMatchVo& match, const std::string& champion) = 0;
  Vec at(float x, float y) const { return middle_ + Vec{x, y}; }

  Button* view_ = nullptr;
  TextView *date_ = nullptr, *viewCaption_ = nullptr, *champion_ = nullptr;
  PictureTextView* score_ = nullptr;
  ChampionLight* light_ = nullptr;

 private:
  struct Side {
    ImageView *icon, *empty;
    TextView *name, *cheers;
  };
  Side addSide(float x, const char* name);
  void showSide(const Side& side, const Fixture::Side& club, const std::string& cheers, Color color) const;
  void viewMatchBtnCallback() {
    if (matchId_ > 0) kind_.view(matchId_);
  }

  const FinalsKind& kind_;
  Look look_;
  Vec middle_;
  Side home_{}, visiting_{};
  int matchId_ = 0;
};

class CsFinalJuesaiFinJuesai : public FinalMatch {
 public:
  CsFinalJuesaiFinJuesai();

 private:
  void showResult(const CseuMatchVo& match, const std::string& champion) override;
};

class StarsFinalJuesaiFinJuesai : public FinalMatch {
 public:
  StarsFinalJuesaiFinJuesai();

 private:
  void showResult(const CseuMatchVo& match, const std::string& champion) override;
  ImageView *toPlay_, *decided_;  // titles of the date and of the champion
};
