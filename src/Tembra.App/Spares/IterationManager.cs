namespace Tembra.App.Spares;

/// <summary>The focus graph of managers that tag their objects themselves and do not tell taps from drags.</summary>
public class IterationManager : IterationScript
{
    public override bool FunctionForIteration(SceneObject obj) =>
        obj.Tag switch
        {
            FocusTags.ExtraOptions => SkipsExtraOption(obj),
            FocusTags.GameOptions => SkipsGameOption(obj),
            FocusTags.Host => SkipsCharacter(obj),
            FocusTags.StopButton => false,
            _ => true,
        };
}
