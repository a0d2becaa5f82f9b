/*
 * Lets a challenge take several right taps: one that is not the last only waits for the next with
 * the timeline paused, while wrong taps and the last right one go through the base class. Options
 * start at zero opacity and stay there until the scene's RevealOptions calls FadeInAllOption.
 */
namespace Tembra.Games.Challenge.Game435;

/// <summary>Each right answer gets a tick and a sparkle, and only the last one its feedback.</summary>
public sealed class Game_435_ChallengeController : ChallengeController
{
    /// <summary>By option.</summary>
    public required ParticleEmitter[] sparkle;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            ThirdWrongAnswer = GiveUpRule.TimedOutQuietly,
        };

    public void FadeInAllOption() => FadeOptions(_ => true, FadeSpeed, 1);

    public void StopSparkle() => Array.ForEach(sparkle, effect => effect.Stop());

    public void TurnOffTickMark() => HideMarks(_ => true);

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        if (!tempIsCorrect || HasAllCorrectAnswers)
        {
            base.CheckAnswer_OptionSelection(itemSeqId, tempIsCorrect);
            return;
        }
        WaitForAnswer();
        PauseTimeline();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        // The scene hides ticks only after Correct, so a challenge given up with one of two
        // planets found could leave its tick showing.
        TurnOffTickMark();
        FadeAllOptions(0);
    }

    protected override void OnCorrect(Answer answer)
    {
        // With its collider off, a planet that has been found cannot be tapped a second time.
        var tick = answer.Object.Part(OptionPart.Mark);
        (tick.Active, answer.Object.Require<Collider>().Enabled) = (true, false);
        sparkle[answer.Index].PlayAt(tick.Position);
    }

    protected override void OnChallengeEnding(int challenge) => StopSparkle();
}
