/*
 * Builds the pop for choosing an emblem from a grid. The confirm button starts disabled and is
 * enabled by the grid's onChosen, so confirm() follows a choice.
 */
#include "Scenes/Clans/Clan/ClanIconPop.h"

#include "Scenes/Clans/Clan/EmblemGrid.h"
#include "engine/ui/scroll.h"

ClanIconPop::ClanIconPop(const Dictionary<ClanIconVo>& earned, Call<int> chosen) : chosen_(chosen) {
  setUp({.board = ""});
  Widget* root = addLayout("ClanIconPop.json");
  auto* cancel = root->get<Button>("btn1");
  cancel->load("quxiao001_1t.png", "quxiao001_2t.png", "quxiao001_3t.png");
  cancel->onTap(this, &Pop::close);
  confirm_ = root->get<Button>("btn2");
  confirm_->load("quding001_1t.png", "quding001_2t.png", "quding001_3t.png");
  confirm_->onTap(this, &ClanIconPop::confirm);
  confirm_->setEnabled(false);
  grid_ = root->get<ListView>("listview")->append(make<EmblemGrid>(earned));
  grid_->onChosen = {this, &ClanIconPop::allowConfirming};
}

void ClanIconPop::confirm() {
  // The id is read from the grid and passed on before the pop closes.
  chosen_(grid_->chosen());
  close();
}
