/*
 * Fills the naming pop with one of two contents: a title and a default name for signing, or a
 * picture title, captions and a price for renaming. Both pass the entered name to done_.
 */
#include "Scenes/Staff/Teens/TeensSetNamePop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Staff/Teens/TeensTexts.h"

bool TeensSetNamePop::init() {
  SetNamePop::init();
  noName_ = {texts::stadium, "teensNotLength"};
  if (face_ == Renaming)
    initContentGaiName();
  else
    setContent(texts::stadium("teensNamePopTitle"), texts::stadium("teensDefaultName"), done_);
  return true;
}

void TeensSetNamePop::initContentGaiName() {
  setContent("", "", done_, {50, 30});
  const Vec middle = board()->size().middle();
  board()->add(make<Sprite>("t_manage_gaiNameTitle.png"), middle + Vec{0, 100});
  board()->add(make<TextView>(texts::stadium("teenNewName"), 24.0f), 100, middle.y + 30);
  const Node* caption = board()->add(make<TextView>(texts::stadium("teenGaiName")), middle - Vec{50, 30});
  // The price starts 20 beyond the caption's half width: for a caption 100 wide, 70 to the right
  // of its position.
  board()
      ->add(make<LabelCoin>("200", 20.0f, Currency::Diamond), caption->position() + Vec{caption->width() / 2 + 20, 0})
      ->setColor(colors::white);
}
