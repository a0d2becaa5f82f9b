namespace Tembra.Games.Mechanics.Keyboard;

/// <summary>The keyboard of a game whose options pass by: the focus stays off those that are out of a finger's reach.</summary>
public sealed class PassingKeyboard : StageKeyboard
{
    protected override bool SkipsGameOption(SceneObject obj) =>
        base.SkipsGameOption(obj) || obj.Get<Collider>() is { TakesPointer: false };
}
