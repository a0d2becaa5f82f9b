namespace Tembra.Games.Mechanics.Keyboard;

/// <summary>The focus passes over every option that cannot be touched, and comes back to those that were used before.</summary>
public abstract class LiveOptionsKeyboard : StageKeyboard
{
    protected override bool SkipsGameOption(SceneObject obj) =>
        !StaticGameValues.CanClickGameOptions || !CanBeTouched(obj);
}
