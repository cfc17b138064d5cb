/*
 * Asks whether to change the lineup or go on. The content is added in show and not in init,
 * because text and callback are set only after the pop exists.
 */
#include "Scenes/Countries/EuroCup/CsLadderCheckPop.h"

#include "Control/LayerController.h"
#include "Scenes/Squads/Lineup/NewLineupLayer.h"

CsLadderCheckPop* CsLadderCheckPop::show(const std::string& text, bool tired, const PopCallback& goOn) {
  auto* pop = Pop::show<CsLadderCheckPop>();
  // Callers may get null, in which case goOn is never called.
  if (!pop) return nullptr;
  pop->goOn_ = goOn;
  const Size board = pop->board()->size();
  pop->fitMessage(*pop->addText(text, 20, board.width / 2, board.height / 2 + 25));
  // The placeholder takes 1 for the normal and 2 for the pressed picture.
  const char* lineup = tired ? "cseu_24_btn5_%dt.png" : "cseu_24_btn4_%dt.png";
  pop->addButton(formatted(lineup, 1), formatted(lineup, 2), board.width * 0.25f, 55,
                 {pop, &CsLadderCheckPop::okBtnCallback})
      ->setName("ok");
  pop->addButton("cseu_24_btn6_1t.png", "cseu_24_btn6_2t.png", board.width * 0.75f, 55,
                 {pop, &CsLadderCheckPop::cancelBtnCallback})
      ->setName("cancel");
  return pop;
}

void CsLadderCheckPop::okBtnCallback() {
  LayerController::getInstance()->pushSubLayer(make<NewLineupLayer>());
  close();
}

void CsLadderCheckPop::cancelBtnCallback() {
  // The callback belongs to the pop, so it runs before the pop closes.
  goOn_();
  close();
}
