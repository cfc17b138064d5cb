#pragma once
#include "Model/Games/AllWayAlong/AllWayAlongModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/ClaimState.h"
#include "Scenes/Common/Pops/Pop.h"

// Base of the contests' pops: loads the layout, and replaces the layout's list with one that the pop fills itself.
class AWAPop : public Pop {
 protected:
  static constexpr ClaimNumbers kStates{.locked = 1, .ready = 0, .taken = 2};

  bool setUpForm(std::string_view layout, std::string_view closeButton = "closeBtn");
  Widget& form() const { return *form_; }
  template <class L>
  L* putList(const Ref<L>& list, std::string_view place = "listView") {
    Widget& replaced = *form_->get(place);
    replaced.setVisible(false);
    list->setSize(replaced.size());
    return replaced.parent()->add(list, Vec{replaced.box().x, replaced.box().y}, replaced.z());
  }

  Pending<AllWayAlongModel> request_;

 private:
  Widget* form_ = nullptr;
};

// Shows the flag of a team, or the head of a player.
void showCandidate(ImageView& head, int flagIcon, float playerScale, float flagScale);
bool isPlayerIcon(int flagIcon);
