#pragma once
#include <string>
#include <string_view>

// Paints the game's pictures from their file names alone; the same name always gives the same picture.
namespace painter {

bool knows(std::string_view fileName);       // whether there is a picture of this name
std::string svg(std::string_view fileName);  // "" when there is none
bool paint(std::string_view fileName, const std::string& path);
// The bytes of a file as its name tells: PNG, or JPEG when nothing is transparent. "" when it fails.
std::string render(const std::string& drawing, std::string_view fileName);

}  // namespace painter
