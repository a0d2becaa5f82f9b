namespace Tembra.Games.Mechanics.CountingAid;

/// <summary>A thing to count. One press sets it wiggling, so that it is not counted twice, and the next stills it.</summary>
public abstract class CountingAid : Component, IKeyboardTarget
{
    private bool firstTap;

    /// <summary>What wiggles.</summary>
    protected virtual SceneObject Figure => Owner.Figure();

    private Wiggler Wiggles => field ??= new(this);

    public void Tap()
    {
        if (!StaticGameValues.CanClickGameOptions)
            return;
        StaticGameValues.StampTouch();
        World.Find<AudioManager>()?.PlayAudioClip(Sounds.Tap);
        if (firstTap)
        {
            ResetRotation();
            return;
        }
        firstTap = true;
        Wiggles.Rock(Figure, Wiggler.ShakeTime);
    }

    public void ResetRotation()
    {
        Wiggles.StopAll();
        firstTap = false;
    }

    protected override void OnPress() => Tap();
}
