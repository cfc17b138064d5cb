#pragma once
#include <vector>

#include "Control/GmControl.h"
#include "Model/Collections/Souvenir/SouvenirModle.h"
#include "Net/Pending.h"
#include "Scenes/Collections/Souvenir/SouvenirBoard.h"
#include "Scenes/Collections/Souvenir/SouvenirTray.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The collection: souvenirs are dragged from the tray onto the board, where they add to the power of the eleven.
class SouvenirLayer : public SubLayer {
 public:
  static constexpr const char* kLevelChanged = "SouvenirUpdateZhanLi";

  bool init() override;
  void onEnter() override;

 private:
  void addTray(float y);
  void addBarButtons();
  void btnJnpdCallback();
  void btnJnpsCallback();
  void itemCallback(Control* tab) { showSize(tab->tag()); }
  void showInfo(int id);

  void onMainInfoCb(SouvenirModle& model);
  void updateZhanLi() { needUpdateZhanli_ = true; }
  void showDrawDot();
  void showSize(int cells);
  void showTray();
  void showBoard();

  void pickUp(const SouvenirVo& picked);
  void carry(Vec window);
  void drop(bool lifted);
  void requestUnLoad(int id) { requestLineUp(id, 0); }
  void requestLineUp(int id, int cell);  // cell 0 takes the souvenir off the board
  void onLineUpCb();

  Widget* sheet_ = nullptr;
  SouvenirBoard* board_ = nullptr;
  SouvenirTray* tray_ = nullptr;
  SouvenirPiece* carried_ = nullptr;
  Sprite* empty_ = nullptr;
  TipItem* drawDot_ = nullptr;
  std::vector<ControlButton*> tabs_;  // by the number of cells
  int size_ = SouvenirTray::kAllSizes;
  int propNum_ = 0, freeStatus_ = 0;
  int cellBelow_ = 0;  // cell in which the dragged souvenir would be placed; 0: none
  struct {
    int id = 0, cell = 0;
  } sent_;
  bool needUpdateZhanli_ = false;
  Pending<SouvenirModle> request_;
};
