import Ostrane.Session
import Ostrane.Widgets

DropDownMenuItem {
    required property int option

    selected: ScalingModel.scaling === option
    onTapped: ScalingModel.setScaling(option)
}
