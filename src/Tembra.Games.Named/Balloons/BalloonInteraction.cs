namespace Tembra.Games.Named.Balloons;

/// <summary>One balloon of the bunch, with its letter.</summary>
public sealed class BalloonInteraction : Component, IKeyboardTarget
{
    private const float FoundScale = 1.7f;
    private const double GrowTime = 0.4;

    public required int myID;

    /// <summary>Raises, sways and shakes the whole balloon.</summary>
    public required Animator flight;

    /// <summary>It has been popped in this opportunity.</summary>
    public bool done;

    private BalloonGameManager balloonGameManager = null!;
    private VisualEffetManager effectManagerInstance = null!;

    private SceneObject LetterObject => Owner.Part("Letter");
    private SceneObject Cloud => LetterObject.Part("Cloud");

    public void Tap()
    {
        if (!balloonGameManager.readyForAnswer)
            return;
        if (effectManagerInstance.isMouseOverEffect)
            Run(() => VisualEffetManager.MouseOverEffect(Owner));
        balloonGameManager.CheckAnswer(myID);
    }

    public void Inflate(Sprite balloon, Sprite letter)
    {
        Owner.Active = LetterObject.Active = Owner.Picture().Enabled = true;
        (Owner.Picture().Sprite, LetterObject.Picture().Sprite, done) = (balloon, letter, false);
        (LetterObject.Scale, Cloud.Active) = (Vector2.One, false);
    }

    /// <summary>Leaves the letter on a cloud, since something is still to be said of it.</summary>
    public void Burst(string trigger)
    {
        (Owner.Picture().Enabled, Cloud.Active) = (false, true);
        Owner.Require<Animator>().SetTrigger(trigger);
        LetterObject.ScaleTo(FoundScale, GrowTime).Ease(Ease.OutBack);
    }

    protected override void OnCreate() =>
        (balloonGameManager, effectManagerInstance) = (
            World.Find<BalloonGameManager>()!,
            World.Find<VisualEffetManager>()!
        );

    protected override void OnTap() => Tap();
}
