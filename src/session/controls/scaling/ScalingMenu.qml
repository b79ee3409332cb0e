import Ostrane.L10n
import Ostrane.Session
import Ostrane.Widgets

CustomMenu {
    ScalingItemBtn {
        objectName: "scalingAutoKey"
        eventName: "auto"
        text: AppLocalizations.scale_automatic
        option: ScalingModel.Auto
    }
    ScalingItemBtn {
        objectName: "scalingActualSizeKey"
        eventName: "actualSize"
        text: AppLocalizations.scale_actual_size
        option: ScalingModel.ActualSize
    }
    ScalingItemBtn {
        objectName: "scalingFillWidthKey"
        eventName: "fillWidth"
        text: AppLocalizations.scale_fill_width
        option: ScalingModel.FillWidth
    }
    ScalingItemBtn {
        objectName: "scalingFitWidthAndHeightKey"
        eventName: "fitWidthAndHeight"
        text: AppLocalizations.scale_fit_width_and_height
        option: ScalingModel.FitWidthAndHeight
    }
}
