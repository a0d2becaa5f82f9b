namespace Tembra.Games.Sets.Frogs;

/// <summary>
/// Who carries the frog to a lily pad and leaves it there has chosen that one, also while the host still speaks. It may hop
/// on from pad to pad. From anywhere else it leaps back.
/// </summary>
public sealed class CarriedFrog : Component
{
    private const double LeapTime = 0.5;

    /// <summary>Where it does not hide the letter.</summary>
    public static readonly Vector2 BackOfPad = new(0, 0.5f);

    private Vector2 bank;
    private Vector2 grip;

    /// <summary>The pad on which it waits for what comes of that.</summary>
    private OptionDataContainer? seat;

    /// <summary>Where it sits, from the middle of a pad.</summary>
    public Vector2 Perch { get; init; } = BackOfPad;

    /// <summary>Something waits for it after the last round as well.</summary>
    public Func<bool> IsWaitedFor { get; init; } = () => false;

    private ChallengeController Game => field ??= World.Find<ChallengeController>()!;

    /// <summary>A wrong pad is judged only once the child has finished, and none while the host speaks.</summary>
    private bool IsToBeJudged =>
        World.Find<CountedAnswers>()!.IsUndecided
        || (seat is { IsCorrect: true } && !StaticGameValues.CanClickGameOptions);

    protected override void OnStart() => bank = Owner.Position;

    protected override void OnUpdate()
    {
        if (seat is null || IsInHand)
            return;
        // From a right pad it is called back.
        if (seat.IsCorrect && Game.challengeCompleted)
            seat = null;
        else if (!IsToBeJudged)
            LeapBack();
    }

    protected override void OnPress()
    {
        if (Game.challengeCompleted && !IsWaitedFor())
            return;
        (IsInHand, grip) = (true, Owner.Position - Pointer.Position);
        World.Find<AudioManager>()?.PlayAudioClip(Sounds.Ribbit);
    }

    protected override void OnDrag()
    {
        if (!IsInHand)
            return;
        StaticGameValues.StampTouch();
        Owner.Position = Pointer.Position + grip;
    }

    protected override void OnRelease()
    {
        if (!IsInHand)
            return;
        IsInHand = false;
        // On a right pad it is called there before it has come back.
        LeapBack();
        var reached = World
            .FindAll<InteractionManager>()
            .FindAll(pad => pad.Owner != Owner && IsOn(pad.Owner))
            .MinBy(pad => Vector2.Distance(pad.Owner.Position, Owner.Position));
        if (reached is null)
            return;
        ((IKeyboardTarget)reached).Tap();
        seat = OptionOn(reached.Owner);
        if (seat is not null && IsToBeJudged)
            Owner.ArcTo(reached.Owner.Position + Perch, 0.2f, LeapTime / 2);
    }

    protected override void OnCancel() => IsInHand = false;

    private OptionDataContainer? OptionOn(SceneObject pad) =>
        Game.Options.FirstOrDefault(option => option.interactionObject == pad);

    /// <summary>Into the water beside a wrong one it has only slipped.</summary>
    private bool IsOn(SceneObject pad) =>
        Owner.Touches(pad)
        && (OptionOn(pad) is not { IsCorrect: false } || pad.Require<HitArea>().Contains(Pointer.Position));

    private void LeapBack()
    {
        seat = null;
        Owner.ArcTo(bank, 1, LeapTime);
    }
}
