namespace Tembra.Games.Challenge.Game598;

/// <summary>An animal to count. One press sets its first child wiggling, so that it is not counted twice, and the next stills it.</summary>
public sealed class Game_598_AnimalInteraction : Component, IKeyboardTarget
{
    private bool firstTap;

    private Wiggler Wiggles => field ??= new(this);

    public void Tap()
    {
        if (!StaticGameValues.CanClickGameOptions)
            return;
        StaticGameValues.StampTouch();
        World.Find<AudioManager>()?.PlayAudioClip(Sounds.Tap);
        firstTap = !firstTap;
        if (firstTap)
            Wiggles.Rock(Owner.Children[0], Wiggler.ShakeTime);
        else
            ResetRotation();
    }

    public void ResetRotation() => Wiggles.StopAll();

    protected override void OnPress() => Tap();
}
