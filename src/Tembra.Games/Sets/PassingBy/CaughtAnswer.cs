using Tembra.Games.Kit.Moves;

namespace Tembra.Games.Sets.PassingBy;

/// <summary>
/// What passes by is to be tapped, but a child may as well catch it: a right answer that she has pulled anywhere is hers.
/// If it has come to another one, she may go on from there before that counts.
/// </summary>
internal sealed class CaughtAnswer : Component
{
    private double? caughtAt;

    /// <summary>She has pulled it to another one, and it is about to count.</summary>
    public bool IsCaught => caughtAt is not null;

    private static ChallengeController Game => World.Find<ChallengeController>()!;

    private bool IsRight => Game.Options.Any(option => option.IsCorrect && option.interactionObject == Owner);

    private bool IsOnAnother =>
        Pointer.ObjectAt(Pointer.StagePosition) is { } thing
        && Game.Options.Any(option => option.interactionObject != Owner && thing.IsWithin(option.interactionObject));

    protected override void OnRelease()
    {
        if (Pointer.IsTap || !IsRight)
            return;
        if (IsOnAnother)
            caughtAt = Clock.Time;
        else
            Take();
    }

    protected override void OnUpdate()
    {
        if (Pointer.WentDown || !IsRight)
            caughtAt = null;
        else if (Clock.Time - caughtAt > CountedAnswers.Pause)
            Take();
    }

    private void Take()
    {
        caughtAt = null;
        var answer = Owner.Require<InteractionManager>();
        World.Find<EarlyAnswer>()?.Keep(answer);
        answer.Tap();
        World.Find<HelpingHand>()?.Forgive();
    }
}
