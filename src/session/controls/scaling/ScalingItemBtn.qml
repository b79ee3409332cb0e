import Ostrane.Session
import Ostrane.Widgets

DropDownMenuItem {
    required property int option

    isSelected: ScalingModel.scaling === option
    onTapped: ScalingModel.setScaling(option)
}
