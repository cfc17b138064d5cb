#pragma once
#include <array>

#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Home/Assistant/ChoreRecords.h"
#include "engine/ui/widgets.h"

class HelpCounter;
class NewHelpPop;

// The controls of one team chore: a head that opens the list of players, two options, of which at least one is on, and
// the number of items to spend. Until a player is picked, only the head is shown.
class ChoreBlock : public Object {
 public:
  struct Setting {
    NewHelpPop& pop;
    Widget& block;
    HelpUserVo& choices;
    const HelpTrainTeamVo& team;
    Call<> changed;
  };
  virtual void wire();
  void reset();
  void showTicked();  // the controls take touches only while their chore is ticked

 protected:
  struct Parts {
    Chore chore;
    long long HelpUserVo::*player;
    int HelpUserVo::*spent;
    int HelpTrainTeamVo::*owned;
    const char *itemPicture, *ownedRow, *countRow;
    std::array<const char*, 2> optionRows;
  };
  ChoreBlock(const Setting& setting, const Parts& parts) : setting_(setting), parts_(parts) {}

  Widget& row(const char* name) const { return *setting_.block.get(name); }
  void describe(const char* button, const std::string& text) const;
  HelpUserVo& choices() const { return setting_.choices; }
  bool isTicked() const { return choices().getType() == parts_.chore; }
  const PlayerInstanceVo* player() const;
  void changed() const { setting_.changed(); }
  void tickOnly(size_t option);

  virtual void pickPlayer(long long present, const Call<long long>& picked) = 0;
  // Called for a newly picked player; null: nobody is picked.
  virtual void showPlayer(const PlayerInstanceVo* player) = 0;
  virtual bool mayTick(size_t) const { return true; }

 private:
  void selectPlayerCb();
  void upateHeadItem(long long id);
  void show(const PlayerInstanceVo* player);
  void minTypeCheckBoxCb(Widget* box, CheckBox::Event event);
  void takeOptions();

  const Setting setting_;
  const Parts parts_;
  HelpCounter* count_ = nullptr;
  std::array<CheckBox*, 2> options_{};  // the tag of each box is the bit of its option
};

Ref<ChoreBlock> makeTrainingBlock(const ChoreBlock::Setting& setting);
Ref<ChoreBlock> makeRelationBlock(const ChoreBlock::Setting& setting);
