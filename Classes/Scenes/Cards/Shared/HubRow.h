#pragma once

#include "engine/ui/layout.h"

// A row of a hub's list, with one large button ("<picture>_1t.png") that reaches in from the right or the left.
inline Button* appendHubButton(ListView& list, const char* picture, bool fromRight, int tag) {
  constexpr float kRow = 240;
  const std::string normal = formatted("%s_1t.png", picture);
  auto* button = list.append(make<Panel>(list.width(), kRow))
                     ->add(make<Button>(normal, formatted("%s_2t.png", picture), normal),
                           Vec{fromRight ? list.width() : 0, kRow / 2}, 0, tag);
  button->setAnchor(fromRight ? 1 : 0, 0.5f);
  return button;
}
