/*
 * Shows the result of a draw for one card and for ten, and the question before a draw. The two
 * results run on a PopStage and use drawsAgain, which needs a running stage; the question goes
 * through over.
 */
#include "Base/Texts.h"
#include "Data/Names/Goods.h"
#include "Scenes/Common/Goods/GainedCards.h"
#include "Scenes/Shops/Recruit/RecruitCell.h"
#include "Scenes/Shops/Recruit/RecruitShow.h"
#include "Scenes/Shops/Recruit/RecruitTexts.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

// Shows the button "again", which does nothing here.
Call<> drawsAgain() { return {stage::running(), &Node::stopActions}; }

void showOne() {
  const Ref<GoodsVo> gift = sampleItem(701, 2);
  // The pop gets a bare pointer to the gift, while the local Ref holds the gift until the call is
  // over.
  RecruitShow::show(nullptr, {gained::card(goods::kPlayer, 10030210)}, drawsAgain(), gift.get());
}

void showTen() {
  RecruitShow::Cards cards;
  // The loop gives ten different players, from 10031301 to 10031310.
  for (int i = 1; i <= 10; ++i) cards.push_back(gained::card(goods::kPlayer, 10031300 + i));
  GoodsList goods;
  for (const int item : {701, 706, 717}) goods.push_back(sampleItem(item, 10));
  RecruitShow::show2(nullptr, cards, drawsAgain(), goods);
}

void askBeforeDraw() {
  // The question is confirmed with an empty callback, so nothing is drawn.
  Pop::show<RecruitConfirmPop>(drawQuestion(texts::recruit, RecruitCell::Top), "Type_Recruit_Top", Call<>());
}

Ref<PopStage> one() { return make<PopStage>(&showOne); }
Ref<PopStage> ten() { return make<PopStage>(&showTen); }

const Screen screens[] = {
    {"recruited player", &one}, {"recruited players", &ten}, {"recruit question", &over<&askBeforeDraw>}};

}  // namespace
