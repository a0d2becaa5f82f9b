using Tembra.Engine.UI;

namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>What Enter does to an object, said as a finger would do it.</summary>
public static class KeyboardTargets
{
    public static IKeyboardTarget? Input(this SceneObject? obj) => obj.IsAlive() ? obj.Get<IKeyboardTarget>() : null;

    /// <summary>Taps the object's input component, or else the control of the interface that it is.</summary>
    public static void TapByKey(this SceneObject? obj)
    {
        if (obj.Input() is { } input)
            input.Tap();
        else if (obj.IsAlive())
            obj.Get<Control>()?.Click();
    }

    /// <summary>A press and a tap with no release, for what is not carried.</summary>
    public static void PressAndTap(this IKeyboardTarget target)
    {
        target.Press();
        target.Tap();
    }
}
