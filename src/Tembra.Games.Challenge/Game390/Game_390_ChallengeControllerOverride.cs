/*
 * Controls the brightness and size of three options, both for the spotlight tour that the timeline
 * drives and for the child's answers. OpportunityWiseFadeOptions serves the tour, while the answer
 * hooks set every option's alpha through FadeOptionsTo. The tapped option and the marker of a
 * right one are remembered, so that later steps can shrink the first and hide the second.
 */
namespace Tembra.Games.Challenge.Game390;

/// <summary>
/// The timeline puts each option in the spotlight by dimming the others. A right one grows, and the wrong ones go.
/// </summary>
public sealed class Game_390_ChallengeControllerOverride : ChallengeController
{
    /// <summary>The state in which no option is dimmed. States 1 to 3 spotlight the option of that number.</summary>
    public const int AllLit = 4;
    private const float Dimmed = 0.5f;
    private const float Grown = 1.1f;

    public required float optionFadeSpeed;

    /// <summary>The marker of the last right answer.</summary>
    private SceneObject? rightMark;

    /// <summary>
    /// Must be set by OnAnswer before OnCorrect enlarges it. It is kept until the challenge ends,
    /// when the same option returns to scale 1.
    /// </summary>
    private SceneObject? lastTapped;

    public override PlayRules PlayRules { get; } =
        PlayRules.Marked with
        {
            WrongAnswers = WrongAnswerRule.Standard,
            TimesOut = false,
            ThirdWrongAnswer = GiveUpRule.TimedOut,
        };

    public void OpportunityWiseFadeOptions(int animationState)
    {
        // State 2 dims options 0 and 2 to 0.5 and leaves option 1 as it is, so AllLit has to come
        // between two spotlights. A state outside 1 to 4 does nothing.
        if (animationState == AllLit)
            FadeOptionsTo(_ => 1);
        else if (animationState is > 0 and < AllLit)
            FadeOptions(option => option != Options[animationState - 1], optionFadeSpeed, Dimmed);
    }

    public void FadeOutAllOptions()
    {
        FadeAllOptions(optionFadeSpeed);
        // The marker is switched off separately from the option fade. It is null if no right
        // answer has been given yet.
        rightMark?.Active = false;
    }

    public void SetVariablesForPrompt()
    {
        AcceptOptionInput();
    }

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        PlayAvatarAnimation(StageCharacter.Celebration);
    }

    protected override void OnQuestionAsked(int challenge) => OpportunityWiseFadeOptions(AllLit);

    protected override void OnChallengeStarting(int challenge) => OpportunityWiseFadeOptions(AllLit);

    protected override void OnChallengeEnding(int challenge) => ResizeTapped(1);

    protected override void OnAnswer(Answer answer) => lastTapped = answer.Object;

    protected override void OnCorrect(Answer answer)
    {
        rightMark = MarkOf(answer.Option);
        FadeOptionsTo(index => Options[index].IsCorrect ? 1 : 0);
        ResizeTapped(Grown);
    }

    /// <summary>
    /// Only the option just tapped is dimmed; one dimmed by an earlier mistake returns to full.
    /// </summary>
    protected override void OnWrong(Answer answer) => FadeOptionsTo(index => index == answer.Index ? Dimmed : 1);

    private void FadeOptionsTo(Func<int, float> alphaOf)
    {
        foreach (var (index, option) in Options.Index())
            FadeOutOptionSprites(option, optionFadeSpeed, alphaOf(index));
    }

    /// <summary>
    /// Does nothing until an option has been tapped, as when a challenge ends without an answer.
    /// </summary>
    private void ResizeTapped(float scale)
    {
        if (lastTapped is { } option)
            StartRoutine(() => VisualEffetManager.ScaleObject(option, optionFadeSpeed, scale, scale));
    }
}
