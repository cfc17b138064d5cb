// Until the picture fonts are there: remove this file with them.
#include "engine/draw/label.h"

BitmapLabel::BitmapLabel(const std::string& text, std::string_view, float, Align) { text_ = text; }
void BitmapLabel::setText(const std::string& text) { text_ = text; }
void BitmapLabel::setFont(std::string_view) {}
void BitmapLabel::draw(Canvas&) {}
AtlasLabel::AtlasLabel(const std::string& text, std::string_view, float, float, char) { text_ = text; }
void AtlasLabel::setText(const std::string& text) { text_ = text; }
void AtlasLabel::setStrip(std::string_view, float, float, char) {}
void AtlasLabel::draw(Canvas&) {}
