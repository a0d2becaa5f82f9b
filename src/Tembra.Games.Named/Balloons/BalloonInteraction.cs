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

    /// <summary>It is right, and was touched while the host still asked. It pops as soon as he has.</summary>
    private bool isEarly;

    private BalloonGameManager balloonGameManager = null!;
    private VisualEffetManager effectManagerInstance = null!;

    private SceneObject LetterObject => Owner.Part("Letter");
    private SceneObject Cloud => LetterObject.Part("Cloud");

    public void Tap()
    {
        isEarly =
            balloonGameManager is { readyForAnswer: false, isChallengeCompleted: false }
            && balloonGameManager.IsRight(this);
        if (!balloonGameManager.readyForAnswer)
            return;
        if (effectManagerInstance.isMouseOverEffect)
            Run(() => VisualEffetManager.MouseOverEffect(Owner));
        // The letters may be read with a finger, which has chosen a wrong one only where it rests.
        if (balloonGameManager.IsRight(this) || Pointer.TakenByKey is not null)
            Choose();
        else
            World.Find<CountedAnswers>()!.Touch(Owner, things: 0, isRight: false, Choose);
    }

    public void Inflate(Sprite balloon, Sprite letter)
    {
        Owner.Active = LetterObject.Active = Owner.Picture().Enabled = true;
        (Owner.Picture().Sprite, LetterObject.Picture().Sprite, done) = (balloon, letter, false);
        (LetterObject.Scale, Cloud.Active, isEarly) = (Vector2.One, false, false);
    }

    /// <summary>Leaves the letter on a cloud, since something is still to be said of it.</summary>
    public void Burst(string trigger)
    {
        (Owner.Picture().Enabled, Cloud.Active) = (false, true);
        Owner.Require<Animator>().SetTrigger(trigger);
        LetterObject.ScaleTo(FoundScale, GrowTime).Ease(Ease.OutBack);
    }

    private void Choose() => balloonGameManager.CheckAnswer(myID);

    protected override void OnCreate() =>
        (balloonGameManager, effectManagerInstance) = (
            World.Find<BalloonGameManager>()!,
            World.Find<VisualEffetManager>()!
        );

    protected override void OnUpdate()
    {
        if (isEarly && balloonGameManager.readyForAnswer)
            Tap();
    }

    /// <summary>Who pulls a balloon down to the car has chosen it, too.</summary>
    protected override void OnRelease()
    {
        if (balloonGameManager.hostChar.Get<HitArea>()?.Contains(Pointer.Position) == true)
            Tap();
        else
            SlidingFinger.LetGo(this, balloonGameManager.IsRight);
    }
}
