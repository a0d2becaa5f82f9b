namespace Tembra.Games.Challenge.Game321;

/// <summary>
/// Questions about written stories. After a wrong answer, the prompt highlights the words to listen to again.
/// </summary>
public sealed class Game_321_ChallengeControllerOverride : ChallengeController
{
    /// <summary>By challenge, the trigger of its highlight.</summary>
    public static readonly IReadOnlyList<string> Triggers = ["He", "He", "Zion", "When", "He"];

    public required double StoryTime;

    /// <summary>By challenge.</summary>
    public required SceneObject[] YellowHighlight;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    private SceneObject Highlight => YellowHighlight[ChallengeId - 1];

    public void JumpToStory() => JumpToSpecificTime(StoryTime);

    public override void PlayMessagePrompt()
    {
        if (wrongSelectedOnce)
        {
            Highlight.Active = true;
            if (Triggers.ElementAtOrDefault(ChallengeId - 1) is { } trigger)
                Highlight.Require<Animator>().SetTrigger(trigger);
        }
        base.PlayMessagePrompt();
    }

    public override void SkipAnimFinished()
    {
        Highlight.Active = false;
        base.SkipAnimFinished();
    }

    protected override void OnQuestionAsked(int challenge) => ManageOptionColliderActivation(true);

    protected override void OnCorrect(Answer answer) => Highlight.Active = false;

    /// <summary>The right answer stays in view, out of reach.</summary>
    protected override void FadeCorrectOptions() { }
}
