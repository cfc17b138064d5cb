/*
 * Shows the final result over a mask that fills the layer. The constructor draws everything from
 * the ended state it is given, and nothing is loaded later. The button and the back key both end
 * in close().
 */
#include "Scenes/Clans/ClanMelee/PromoteMeleeResultLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Effects/FreshArmature.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/base/text.h"
#include "engine/draw/sprite.h"

PromoteMeleeResultLayer::PromoteMeleeResultLayer(const Ref<PromoteMeleeMainVo>& ended) {
  add(make<NineSlice>("showmask.png"), size().middle(), -1)->setSize(size());
  Widget* root =
      addLayout("PromoteMeleeResultLayer.json", {width() / 2, LayoutHelp::getInstance()->getMidLayoutTop()}, {0.5f, 1});
  Armature* light = root->get("node_light")->addNode(freshArmature("jiesuanlight"), width() / 2, 100);
  light->setScale(1.4f);
  light->play("jiesuanlight");
  auto* leave = root->get<Button>("btn_close");
  leave->load("ms_btn1_1t.png", "ms_btn1_2t.png");
  leave->onTap(this, &PromoteMeleeResultLayer::close);

  // The own rank chooses the picture: rank 2 loads "pm_result_rank2.png".
  root->get<ImageView>("img_rank")->load(formatted("pm_result_rank%d.png", ended->getMyRank()));
  int rank = 0;
  for (auto [key, clan] : ended->accountListDic) {
    // The clans fill "rank1", "rank2" and so on in the order of the dictionary. The loop ends at
    // the first row that the layout doesn't have.
    auto* row = root->find<Widget>(formatted("rank%d", ++rank));
    if (!row) break;
    putName(*row->get<TextView>("lab_name"), clan.getCorpsName());
    row->get<TextView>("lab_score")->setText(texts::clanNew("pm_team_score", clan.getScore()));
    row->get<TextView>("lab_dot")->setText(texts::clanNew("pm_team_dot", clan.getPointNum()));
  }
}

// The result was either pushed from the home screen or put in the place of the map, so one pop
// leads back to the home screen in both cases.
void PromoteMeleeResultLayer::close() { LayerController::getInstance()->popSubLayer(); }
