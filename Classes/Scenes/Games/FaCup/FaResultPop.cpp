/*
 * Shows the score and ignores attempts to close for 2.8 seconds after a win and 0.5 otherwise.
 * After that, close removes the game, if it still exists, before the pop itself.
 */
#include "Scenes/Games/FaCup/FaResultPop.h"

#include "engine/scene/actions.h"

bool FaResultPop::init() {
  const std::string name = kind_ == Win ? "facupwin" : "facuplose", file = name + "/" + name + ".json";
  if (!setUp({.board = "", .closesAnywhere = true})) return false;
  Widget* layout = addLayout(file);
  layout->setY(height() / 2 - 50);
  layout->get("title")->get<PictureTextView>("score")->setText(score_);
  playLayoutAnimation(file, *layout, "anim");
  run(act::sequence({act::delay(kind_ == Win ? 2.8f : 0.5f), act::call(this, &FaResultPop::setCanClose)}));
  return true;
}

void FaResultPop::close() {
  if (!canClose_) return;
  if (Node* game = game_.get()) game->remove();
  Pop::close();
}
