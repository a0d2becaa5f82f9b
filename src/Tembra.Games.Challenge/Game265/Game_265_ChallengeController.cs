namespace Tembra.Games.Challenge.Game265;

/// <summary>
/// The scene's dancers freeze while a question is open. One challenge is dragged and the others are tapped.
/// </summary>
public sealed class Game_265_ChallengeController : ChallengeController
{
    public const int DragChallenge = 4;

    private const double DropHold = 0.5;

    public required Animator[] animatorsToToggle;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            Cheer = Cheer.Plain | Cheer.Mark,
            ClearsMarks = true,
            FeedbackDelay = 0.5,
        };

    protected override bool MistakesEndChallenge => false;

    /// <summary>So that she can compare the pictures in peace.</summary>
    protected override void OnChallengeStarting(int challenge) => Toggle(on: false);

    protected override Task FollowUp(Answer answer)
    {
        if (answer.IsCorrect)
            Toggle(on: true);
        return base.FollowUp(answer);
    }

    protected override async Task FollowUpDrop(Answer answer)
    {
        if (!challengeCompleted)
        {
            AcceptOptionInput();
            return;
        }
        await PlayFeedbackAndHold(answer, DropHold);
        Toggle(on: true);
    }

    protected override void OnLost(int challenge) => Toggle(on: true);

    private void Toggle(bool on) => Array.ForEach(animatorsToToggle, animator => animator.Enabled = on);
}
