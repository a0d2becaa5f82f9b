namespace Tembra.Games.Mechanics;

/// <summary>
/// A thing to count. One press sets it rocking, so that it is not counted twice, and the next stills it.
/// </summary>
public abstract class CountingAid : Component, IKeyboardTarget
{
    /// <summary>What rocks.</summary>
    protected virtual SceneObject Figure => Owner.Figure();

    private Wiggler Wiggles => field ??= new(this);

    public void Tap()
    {
        if (!StaticGameValues.CanClickGameOptions)
            return;
        World.Find<AudioManager>()?.PlayAudioClip(Sounds.Tap);
        Wiggles.Toggle(Figure, Wiggler.ShakeTime);
    }

    public void ResetRotation() => Wiggles.StopAll();

    protected override void OnPress() => Tap();
}
