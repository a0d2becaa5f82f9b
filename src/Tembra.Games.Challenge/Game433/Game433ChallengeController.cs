/*
 * Runs a picking game whose early challenges let pictures fly, while from FamilyChallenge on they
 * stay in place. There, a right pick passes through OnAnswer to RuleOutRivals, which strikes out
 * the options in its target list until three right ones remain. If the challenge is lost, OnLost
 * does the same for what is left, and ShowAnswer marks the survivors. The scene must have filled
 * the target lists and put an Animator on the options.
 */
using Tembra.Games.Challenge.Sets.PickAndFly;

namespace Tembra.Games.Challenge.Game433;

/// <summary>
/// In the last two challenges nothing flies, and the options that a pick lists as its targets stop being right.
/// </summary>
public sealed class Game433ChallengeController : PickAndFlyController
{
    public const string WrongTrigger = "1";
    public const int FamilyChallenge = 4;
    public const int PairsChallenge = 5;
    public const int Picks = 3;
    private const double HighlightTime = 0.2;

    public required double[] Opp4JumpTimings;
    public required double[] Opp5JumpTimings;

    protected override int LastArrival => Rules.totalCorrectOptionsInEachChallenge;

    protected override bool Flies => ChallengeId < FamilyChallenge;

    protected override double[]? JumpTimings =>
        ChallengeId switch
        {
            FamilyChallenge => Opp4JumpTimings,
            PairsChallenge => Opp5JumpTimings,
            _ => null,
        };

    /// <summary>
    /// The counts are set after the base has run, so that they stand. With seven options this gives
    /// three right and four wrong, though six start out marked as right.
    /// </summary>
    public override void UpdateChallengeData()
    {
        base.UpdateChallengeData();
        if (Rules.overrideCorrectIncorrectOptionCount && !Flies)
            (Rules.totalCorrectOptionsInEachChallenge, Rules.totalIncorrectOptionsInEachChallenge) = (
                Picks,
                Options.Count - Picks
            );
    }

    public void HighlightOff() => HideMarks(option => option.IsCorrect);

    protected override Task ShowFirst(Answer answer)
    {
        Sparkles[correctAnsGivenForCurrentChallenge].PlayAt(answer.Object.Position);
        return base.ShowFirst(answer);
    }

    protected override void OnAnswer(Answer answer)
    {
        if (!Flies && answer.IsCorrect)
            RuleOutRivals(answer.Option);
    }

    /// <summary>Of all that would still do, only as many stay right as belong together.</summary>
    protected override void OnLost(int challenge)
    {
        if (Flies)
            return;
        // The query is lazy, so an option struck out by an earlier one is skipped. From a list
        // made beforehand, two rivals would strike out each other and leave neither.
        foreach (var option in Options.Where(option => option.IsCorrect))
            RuleOutRivals(option);
    }

    protected override async Task ShowAnswer()
    {
        await base.ShowAnswer();
        if (Flies)
            return;
        foreach (var option in Options.Where(option => option.IsCorrect))
            ShowMark(option);
    }

    protected override void OnWrong(Answer answer) => answer.Object.Require<Animator>().SetTrigger(WrongTrigger);

    private void RuleOutRivals(OptionDataContainer pick)
    {
        foreach (var other in Options.Where(other => pick.IndexOfTarget(other.interactionObject) >= 0))
            RuleOut(other);
    }

    /// <summary>
    /// Options that stay in place lose their marks first and fade 0.2 seconds later, in place of
    /// the base's clearing.
    /// </summary>
    protected override void ClearOptions()
    {
        if (Flies)
        {
            base.ClearOptions();
            return;
        }
        StopSparkles();
        HighlightOff();
        After(HighlightTime, () => FadeAllOptions(SkipFadeTime));
    }
}
