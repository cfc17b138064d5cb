/*
 * Registers the news ticker over a home background, placed at x 10 and at a y of 220 less than the
 * screen's height.
 */
#include "Scenes/Stadium/NewsCenter.h"
#include "engine/draw/sprite.h"
#include "sample/world/screen.h"

namespace {

const Screen newsTicker{"news ticker", +[] {
                          auto screen = make<WidgetLayer>();
                          screen->add(make<Sprite>("new_homebg1.jpg"), screen->size().middle());
                          screen->add(make<NewsCenter>(), 10, screen->height() - 220);
                          return screen;
                        }};

}  // namespace
