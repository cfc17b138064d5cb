#pragma once
#include <functional>

#include "engine/ui/widgets.h"

// Builds the widget tree of a layout file ("ClothInfo.json"). If the file is missing or broken, the result is an empty
// widget, and the log has a line about it. The file is read once; each call builds a new tree. All keys of the format
// are listed in layout.cpp.
Ref<Widget> loadLayout(std::string_view file);

// Sets the function that finds the texts of layouts by their keys ("cloth.xml/title"). Without one the keys are shown.
// Returns the previous function.
using LayoutTexts = std::string (*)(const std::string& key);
LayoutTexts setLayoutTexts(LayoutTexts lookUp);

// Makes a class of the game available to layout files, as a "kind" of widget.
void registerWidget(const std::string& kind, std::function<Ref<Widget>()> maker);

// Plays a named animation of a layout file, and calls "done" at its end, or at once if there is none of that name. A
// looping animation never calls it.
void playLayoutAnimation(std::string_view file, Widget& root, std::string_view name, Call<> done = {});
void stopLayoutAnimation(std::string_view file, Widget& root, std::string_view name);
