/*
 * Runs the happy meter's challenges in one of two modes, chosen by GameNo. Game105 starts as the
 * base class does, while Game042 opens with its options unseen and relies on FadeInSingleOptions
 * to show them.
 */
namespace Tembra.Games.Challenge.Sets.HappyMeters;

/// <summary>
/// The game of the happy meter. In game 42 the timeline also brings the options in one by one.
/// </summary>
public sealed class Game_105_OverrideScript : ChallengeController
{
    public enum GameNumber
    {
        Game042,
        Game105,
    }

    private const float FadedBelow = 0.9f;

    public required GameNumber GameNo;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    public override void StartChallenge()
    {
        if (GameNo == GameNumber.Game105)
        {
            base.StartChallenge();
            return;
        }
        JumpToSpecificTime(OpeningTime);
        ResetInteractionOptionTapValue();
        uniChallengeViewInstance.SetOptionVisibilityState();
        FadeOutOptions();
    }

    public void FadeOutOptions()
    {
        foreach (var option in Options)
            option.interactionObject.Unseen();
    }

    public void FadeInSingleOptions(SceneObject item)
    {
        // An option at 0.9 alpha or more is left alone, so a repeated call doesn't restart its
        // fade.
        if (!Rules.optionHasMultipleSprites && item.Picture().Alpha < FadedBelow)
            Fade(item, 1);
    }

    protected override void OnMistakeExplained(int challenge)
    {
        // Only Game042 needs this: a mistake may be explained while some of its options are still
        // faint.
        if (GameNo == GameNumber.Game042)
            FadeEach(
                Options.SelectMany(option => option.FadingSprites()).Where(picture => picture.Alpha < FadedBelow),
                1
            );
    }

    /// <summary>
    /// Nothing to wind down here, as HappyMeter's script clears the options itself.
    /// </summary>
    protected override Task WindDownChallenge() => Task.CompletedTask;
}
