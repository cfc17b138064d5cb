#pragma once
#include "Model/Clans/Contention/SocietyStadiumModel.h"
#include "Net/Pending.h"
#include "Scenes/Clans/Contention/ContentionMap.h"
#include "Scenes/Common/Pops/Pop.h"
#include "engine/ui/rows.h"

// Lets the player choose the stadium for a command, and sends the command. To focus the attack, he then chooses one of
// that stadium's positions on a second page.
class SocietyStadiumSelectPop : public Pop {
 public:
  struct Choice {
    Ref<SocietyStadiumInfoVo> stadium;
    BlockType block;
  };
  // Returns the stadiums of other societies: first the nest, then the clubs' home grounds, then the rest by level.
  static std::vector<Choice> choicesOf(const Dictionary<SocietyStadiumInfoVo>& stadiums, int mapType);

  SocietyStadiumSelectPop(const Dictionary<SocietyStadiumInfoVo>& stadiums, SocietyTypeVo::Command command, int mapType,
                          int focusDiamond)
      : choices_(choicesOf(stadiums, mapType)), command_(command), focusDiamond_(focusDiamond) {}
  bool init() override;

 private:
  RowList* addPage(Widget& root, const char* row, const RowList::Fill& fill);
  void enableTargetView(bool on);
  void showStadium(Widget& row, size_t index);
  void showPosition(Widget& row, size_t index);
  void itemTouchEvent(size_t index);
  void requestDefend(int stadiumId);
  void defendCb(SocietyStadiumModel& model);
  void selectBtnCb(size_t index);
  void order(int id);
  void commandCb();
  void closeBtnCallback();

  std::vector<Choice> choices_;
  SocietyTypeVo::Command command_;
  int focusDiamond_;
  RowList *stadiumList_ = nullptr, *targetList_ = nullptr;
  Dictionary<StadiumContentionVo> positions_;
  bool attacking_ = false;
  Pending<SocietyStadiumModel> request_;
};
