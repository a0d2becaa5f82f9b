/*
 * Runs rounds that may have more than one right answer. A right tap disables its option and shows
 * its star, and CountCorrectAnswer either plays the usual sound and lets the child go on, or
 * covers the wrong options and rewards each right one. PlayFeedback reads isQuestionFinished to
 * decide whether an interrupted prompt plays on. The stars are found through the options' parents,
 * so they depend on how the scene has grouped them.
 */
using Tembra.Games.Challenge.Sets.Showcases;

namespace Tembra.Games.Challenge.Game559;

/// <summary>
/// Every right answer gets a star. The last of them puts the wrong options under glass, and brings the rewards.
/// </summary>
public sealed class Game_559_ChallengeController : GlassController
{
    // What lies beside an option in its group.
    public const string Star = "Star";
    public const string OwnStar = "Own star";

    /// <summary>In this challenge the first option gets a star of its own.</summary>
    public const int ChallengeWithOwnStar = 5;

    public required PulseAnimation_Game_559 pulseAnimation_Game_559;
    public required SceneObject glass;
    public required SceneObject[] visibleGameObj;
    public required SceneObject[] correctElements;
    public required double[] timeArray;

    /// <summary>The question has been asked, and no prompt has begun since.</summary>
    private bool isQuestionFinished;

    public override PlayRules PlayRules { get; } = PlayRules.Tapped with { ChallengeEndDelay = 1, SkipFadeTime = 0.5 };
    protected override SceneObject GlassCase => glass;
    protected override SceneObject[] Exhibits => visibleGameObj;

    public void VissibleCorrectEleemnts() => MakeOpaque(correctElements);

    /// <summary>
    /// Covers whatever is wrong, which is one option, not two, when two of three are right.
    /// </summary>
    public void StartGlassOnForTwoOptions() => Cover(Options.Where(option => !option.IsCorrect));

    public void FadeInSprite(int itemSeqId) => Fade(StarOf(itemSeqId), 1);

    public void FadeStars()
    {
        // Index comes before the filter, so right options at 0 and 2 give 0 and 2, the positions
        // StarOf expects.
        foreach (var (index, _) in Options.Index().Where(option => option.Item.IsCorrect))
            Fade(StarOf(index), 0);
    }

    public override void UpdateInteractionOptionData()
    {
        isQuestionFinished = false;
        base.UpdateInteractionOptionData();
    }

    public override void QuestionFinished()
    {
        isQuestionFinished = true;
        base.QuestionFinished();
    }

    public override void PlayMessagePrompt()
    {
        isQuestionFinished = false;
        base.PlayMessagePrompt();
    }

    // Played on from the end of a section, the timeline would run into another round's words.
    protected override void OnFeedbackOver(int challenge)
    {
        isQuestionFinished = false;
        VissibleCorrectEleemnts();
    }

    protected override void OnPromptFinished()
    {
        isQuestionFinished = true;
        base.OnPromptFinished();
    }

    protected override void OnMistakeExplained(int challenge) => isQuestionFinished = true;

    protected override void OnAnswer(Answer answer) => pulseAnimation_Game_559.TerminatePulse();

    protected override void SparkleFor(Answer answer) => sparkle?.PlayAt(StarOf(answer.Index).Position);

    protected override void OnCorrect(Answer answer)
    {
        // With two right answers, a second tap on the first must not count for the other.
        answer.Object.Require<Collider>().Enabled = false;
        FadeInSprite(answer.Index);
    }

    /// <summary>
    /// Silent here, because CountCorrectAnswer plays the sound itself, and only while another right
    /// answer is still to be found.
    /// </summary>
    protected override void PlayCorrectSound(Answer answer) { }

    protected override void CountCorrectAnswer(Answer answer)
    {
        base.CountCorrectAnswer(answer);
        if (!HasAllCorrectAnswers)
        {
            base.PlayCorrectSound(answer);
            return;
        }
        StartGlassOnForTwoOptions();
        foreach (var option in Options.Where(option => option.IsCorrect))
            PlayRewardAt(option.interactionObject.Position);
    }

    protected override Task PlayFeedback(Answer answer)
    {
        if (!answer.IsCorrect || HasAllCorrectAnswers)
            return base.PlayFeedback(answer);
        WaitForAnswer();
        // A tap in mid-prompt finds the flag false, and the rest of the words is played; after
        // them the timeline stays put.
        if (!isQuestionFinished)
            timeLineControllerInstance.Play();
        return Task.CompletedTask;
    }

    protected override void OnChallengeEnding(int challenge) => FadeStars();

    /// <summary>
    /// Goes from the option to its holder to its group, where the star is looked up by name.
    /// </summary>
    private SceneObject StarOf(int index) =>
        OptionObject(index).Parent!.Parent!.Part(ChallengeId == ChallengeWithOwnStar && index == 0 ? OwnStar : Star);
}
