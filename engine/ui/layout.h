#pragma once
#include <functional>

#include "engine/ui/widgets.h"

// Builds the widget tree of a layout export ("ClothInfo.json"). A missing or broken file gives an empty root and one
// line in the log. The file is read once; each call builds a tree of its own. The list of all keys is in layout.cpp.
Ref<Widget> loadLayout(std::string_view file);

// Where the texts come from that a layout names by their key ("cloth.xml/title"). Without one the key itself shows. The
// answer is what was there before.
using LayoutTexts = std::string (*)(const std::string& key);
LayoutTexts setLayoutTexts(LayoutTexts lookUp);

// A class of the game's own by the name that the layouts give it.
void registerWidget(const std::string& kind, std::function<Ref<Widget>()> maker);

// Named animations inside a layout file. A missing one is over at once.
void playLayoutAnimation(std::string_view file, Widget& root, std::string_view name, Call<> done = {});
void stopLayoutAnimation(std::string_view file, Widget& root, std::string_view name);
