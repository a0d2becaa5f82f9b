namespace Tembra.Games.Challenge.Game555;

/// <summary>Enter presses a star in the sky, and targets light up under an option that the arrows carry.</summary>
public sealed class Game_555KeyboardAccessibility()
    : StageKeyboard(new() { ExtraTouch = ExtraTouch.Press, SkipsExtrasWhileBlocked = true })
{
    protected override void CarryTo(SceneObject obj, Vector2 position)
    {
        base.CarryTo(obj, position);
        obj.Get<Game_555InteractionManager>()?.DragPart();
    }
}
