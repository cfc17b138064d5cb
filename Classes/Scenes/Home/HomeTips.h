#pragma once

// The red dots of the feature ring. Above 0: something waits behind the button.
namespace homeTips {

int ofButton(int page, int button);  // button 0 to 5
int ofPage(int page);

}  // namespace homeTips
