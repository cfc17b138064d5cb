/*
 * Lists the won medals and the score in one centred row; the type selects the board and the
 * score's icon.
 */
#include "Scenes/Common/Events/RioGoldPop.h"

#include "Scenes/Common/Labels/RioGoldItem.h"
#include "engine/scene/actions.h"

bool RioGoldPop::init() {
  setUp({.board = type_ == Rio ? "rio_img12.png" : "flip_img12.png"});
  addOk({this, &RioGoldPop::okBtnCallback}, {295, 55});

  std::vector<std::pair<const char*, int>> counts{{"rio_img7.png", won_.gold},
                                                  {"rio_img8.png", won_.silver},
                                                  {"rio_img9.png", won_.bronze},
                                                  {type_ == Rio ? "rio_img2.png" : "flip_icon13.png", won_.score}};
  std::erase_if(counts, [](const auto& count) { return count.second <= 0; });
  // Centres the row on 260 with steps of 140: four counts start at 260 - 210 = 50, a single one
  // stands at 260.
  float x = 260 - 70 * (static_cast<float>(counts.size()) - 1);
  for (const auto& [icon, count] : counts) {
    board()->add(make<RioGoldItem>(icon, 30.0f, 0.0f), x, 218)->setNum(count);
    x += 140;
  }
  board()->setScale(0);
  board()->run(act::easeInOut(act::scaleTo(0.5f, 1), 3));
  return true;
}

void RioGoldPop::okBtnCallback() {
  // The callback may release the pop, and close() still needs it afterwards.
  const Ref<RioGoldPop> held(this);
  done_(this);
  close();
}
