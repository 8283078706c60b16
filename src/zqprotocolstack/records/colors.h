// Tables of colour names. The same colour may have different codes in different tables.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

inline constexpr Names HumanColorNames =
    ",White,Orange,Pink,Black,Red,Yellow,Gray,Blue,Green,Purple,Brown,Darkorange,Other,Silver,Darkviolet,Maroon,"
    "Dimgray,Whitesmoke,Mistyrose,Tomato,Olive,Gold,Darkolivegreen,Chartreuse,Greenyellow,Forestgreen,Seagreen,"
    "Deepskyblue,Cyan,Lightgreen,Fuchsia,Lime,Navy,Teal,Aqua,Orangered";
inline constexpr Names ObjectColorNames =
    ",White,Orange,Pink,Black,Red,Yellow,Gray,Blue,Green,Purple,Brown,Silver,Darkviolet,Maroon,Dimgray,Whitesmoke,"
    "Darkorange,Mistyrose,Tomato,Olive,Gold,Darkolivegreen,Chartreuse,Greenyellow,Forestgreen,Seagreen,Deepskyblue,"
    "Cyan,Other,,Fuchsia,Lime,Navy,Teal,Aqua,Orangered";
inline constexpr Names ClothesColorNames = ",White,Orange,Pink,Black,Red,Yellow,Gray,Blue,Green,Purple,Brown,Other";
inline constexpr Names WorkClothesColorNames = ",White,Orange,Pink,Black,Red,Yellow,Gray,Blue,Green,Purple,Brown";
inline constexpr Names HatColorNames =
    Names("Transparent,Unknown,White,Orange,Pink,Black,Red,Yellow,Gray,Blue,Green,Purple,Brown").from(-1);
inline constexpr Names NonMotorPlateColorNames =
    "Unknown,Other,Blue,Yellow,White,Black,Red,Green,ShadowGreen,YellowGreen";

}  // namespace Quorin
