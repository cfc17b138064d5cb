/*
 * Opens the calculator's scene and fills its boxes one by one as if by hand, so that it doesn't
 * stand empty.
 */
#include "Scenes/Cards/Calc/CalcScene.h"
#include "sample/world/screen.h"

namespace {

// The calculator, filled with the data of a well equipped forward.
Ref<Scene> calculator() {
  const Ref<Scene> scene = CalcScene::scene();
  // The calculator must be the first child of the scene that wraps it.
  auto* calc = as<CalcScene>(scene->children()[0].get());
  const struct {
    const char *box, *text;
  } entries[] = {{"box 9000", "10030210"}, {"box 9001", "12"},   {"box 9003", "7"},
                 {"box 9002", "58"},       {"box 5001", "3117"}, {"box 6001", "7"},
                 {"box 7001", "60"},       {"box 5002", "3215"}, {"box 7002", "30"}};
  for (const auto& entry : entries) {
    auto* box = calc->find<EditBox>(entry.box);
    box->setText(entry.text);
    // The calculator is told of each entry as though its editing had ended, in the order of the
    // table.
    calc->editBoxReturned(box);
  }
  return scene;
}

const Screen screen{"power by hand", &calculator};

}  // namespace
