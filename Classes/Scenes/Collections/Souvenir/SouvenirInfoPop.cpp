/*
 * Fills a popup with the picture, quality, level and bonus of one souvenir, and can offer a button
 * to take it off the board. The popup works on its own copy, so it stays valid when the club's
 * collection is reloaded beneath it.
 */
#include "Scenes/Collections/Souvenir/SouvenirInfoPop.h"

#include "Base/Texts.h"
#include "Model/Collections/Souvenir/SouvenirRules.h"
#include "Scenes/Collections/Souvenir/SouvenirLook.h"

namespace {

// Qualities count from 1, so quality 1 takes kColors[0] and quality 4 the last entry. Anything
// outside 1 to 4 gets white.
Color souvenirQualityColor(int quality) {
  constexpr Color kColors[] = {{46, 199, 254}, {214, 82, 255}, {255, 143, 59}, {255, 19, 19}};
  return quality >= 1 && quality <= std::ssize(kColors) ? kColors[quality - 1] : colors::white;
}

}  // namespace

void SouvenirInfoPop::show(const SouvenirVo& shown, const Call<int>& takeOff, Node* screen) {
  over(screen ? screen : stage::running(), make<SouvenirInfoPop>(shown, takeOff), 100);
}

bool SouvenirInfoPop::init() {
  setUp({.board = "", .closesAnywhere = true});
  Widget& layout = *addLayout("SouvenirInfoPop.json");
  layout.get<ImageView>("bg")->load("pop_rule.png");
  auto* well = layout.get<ImageView>("bg1");
  well->setNineSlice({20, 20, 20, 20});
  well->setSize(530, 355);
  layout.get<ImageView>("img")->load(largePicture(shown_));
  auto* quality = layout.get<TextView>("lab_quality");
  quality->setText(texts::souvenir(formatted("quality_%d", shown_.getQuality())));
  quality->setColor(souvenirQualityColor(shown_.getQuality()));
  layout.get<TextView>("lab_lv")->setText(texts::souvenir("lv", shown_.getLevel()));
  layout.get<TextView>("lab_add")->setText(texts::souvenir("addValue2", shown_.getAddValue()));
  layout.get<TextView>("lab_title")->setText(shown_.getName());
  Widget* takeOff = layout.get("btn");
  takeOff->onTap(this, &SouvenirInfoPop::unloadCallback);
  // Hiding the button also protects unloadCallback(), which calls takeOff_ without testing whether
  // one was given.
  takeOff->setVisible(takeOff_ && souvenir::isPlaced(shown_));
  return true;
}

void SouvenirInfoPop::unloadCallback() {
  takeOff_(shown_.getId());
  close();
}
