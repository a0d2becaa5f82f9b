namespace Tembra.Games.Challenge.Game028;

/// <summary>Plays by the framework's own rule, and the third mistake ends a challenge.</summary>
public sealed class Game_028_ChallengeController : ChallengeController
{
    public override PlayRules PlayRules => PlayRules.ThreeTries;

    private Game_028_OverrideScript Pictures => Owner.Require<Game_028_OverrideScript>();

    /// <summary>The framework's own options are the two verdicts.</summary>
    protected override void ClearMistakes()
    {
        FadeEach(Options.Where(option => !option.IsCorrect).Select(option => option.interactionObject), 0);
        Pictures.ClearMistakes();
    }

    protected override Task ShowAnswer() => Pictures.IsSorting ? Pictures.SortTheRest() : base.ShowAnswer();
}
