namespace Tembra.Games.Challenge.Game432;

/// <summary>
/// In the last challenge, any option may be picked. One that is tapped while the host still asks, or explains a mistake, is
/// picked as soon as he has finished, unless it is ruled out.
/// </summary>
public sealed class Game432InteractionManager : GameOption<Game432ChallengeController>
{
    /// <summary>In seconds, about as long as he asks or explains. Before that, he only names the options.</summary>
    private const double LastWords = 4.5;

    private double? tappedEarly;

    public override void Tap()
    {
        tappedEarly = Game.ChallengeId == Game432ChallengeController.PairedChallenge && !AwaitsTap ? Clock.Time : null;
        base.Tap();
    }

    protected override void OnUpdate()
    {
        if (AwaitsTap && Option!.IsCorrect && Clock.Time - tappedEarly < LastWords)
            Tap();
    }
}
