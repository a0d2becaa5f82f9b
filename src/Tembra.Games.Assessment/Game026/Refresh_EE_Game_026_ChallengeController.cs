using Tembra.Games.Sets.Underwater;

namespace Tembra.Games.Assessment.Game026;

/// <summary>Whichever letter is tapped, the one that was asked for is rammed into the net.</summary>
public sealed class Refresh_EE_Game_026_ChallengeController : LetterNetController
{
    private const double WrongLettersFadeTime = 0.3;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { ChallengeEndDelay = 0.1 };

    protected override Task AfterTapScored(Answer answer)
    {
        FadeOptions(option => !option.IsCorrect, WrongLettersFadeTime, 0);
        CatchLetter();
        return Task.CompletedTask;
    }
}
