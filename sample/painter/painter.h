#pragma once
#include <string>
#include <string_view>

// Paints the game's pictures based on their file names alone. The same name always gives the same picture.
namespace painter {

bool knows(std::string_view fileName);       // whether there is a picture of this name
std::string svg(std::string_view fileName);  // "" if there is no such picture
bool paint(std::string_view fileName, const std::string& path);
// Returns the content of a picture file for a drawing, in the format of the file name: PNG, or JPEG if nothing is
// transparent. Returns "" if that fails.
std::string render(const std::string& drawing, std::string_view fileName);

}  // namespace painter
