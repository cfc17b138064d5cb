#pragma once
#include <vector>

#include "Model/Countries/Team/TeamModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

class CommonTabItem;
class PageView;

// An icon in the list of those that a team can have.
class TeamIconItem : public Widget {
 public:
  TeamIconItem();
  void setSelected(bool selected) { mark_->setVisible(selected); }

 private:
  ImageView* mark_;
};

// Lets the player choose a team's icon. After a success the pop posts "TeamCreatePop" and closes.
class TeamIconsPop : public Pop {
 public:
  int getTeamIcon() const { return teamIcon_; }

 protected:
  static constexpr int kTeamIcons = 18, kIconsOnPage = 9;
  // Positions are relative to the middle of the board.
  struct Look {
    const char *title, *ok, *okPressed;
    float titleY, frameY, pagesY, dotsY;
  };
  bool setUpIcons(const Look& look);
  Widget& area() const { return *area_; }
  void mark(int icon);  // marks an icon as chosen, without changing getTeamIcon()
  void showPage(int page);
  virtual void okBtnCallback() = 0;
  void succeeded();

  TextView* foot_ = nullptr;  // the text below the buttons
  Pending<TeamModel> request_;

 private:
  void addPage(int first);
  void iconClickCallback(Widget* picture);
  void pageTurned();

  Widget* area_ = nullptr;
  PageView* pages_ = nullptr;
  CommonTabItem* dots_ = nullptr;
  std::vector<TeamIconItem*> cells_;
  int teamIcon_ = 0;  // 0 until the player taps an icon
};

class TeamCreatePop : public TeamIconsPop {
 public:
  bool init() override;

 private:
  void okBtnCallback() override;
  EditBox* name_ = nullptr;
};

class TeamIconModifyPop : public TeamIconsPop {
 public:
  TeamIconModifyPop(int icon, int price) : icon_(icon), price_(price) {}
  bool init() override;

 private:
  void okBtnCallback() override;
  int icon_, price_;
};
