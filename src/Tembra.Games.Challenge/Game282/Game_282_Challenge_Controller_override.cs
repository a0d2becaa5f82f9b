namespace Tembra.Games.Challenge.Game282;

/// <summary>
/// Every challenge has two right options. A character cheers each, and the feedback waits for the second.
/// </summary>
public sealed class Game_282_Challenge_Controller_override : ChallengeController
{
    public const string CheerTrigger = "Table_Correct";

    public required SceneObject[] sparkle;

    /// <summary>The character who cheers, in place of the child's own avatar.</summary>
    public required SceneObject Avatar;

    public override PlayRules PlayRules { get; } = PlayRules.Marked with { FeedbackDelay = 0.5 };

    public override void Celebrate() => ShowFrontAvatar();

    public void OnSparkleOff() => Array.ForEach(sparkle, glint => glint.Active = false);

    protected override void OnCorrect(Answer answer)
    {
        answer.Object.Require<Collider>().Enabled = false;
        Avatar.Require<Animator>().SetTrigger(CheerTrigger);
    }

    protected override Task FollowUp(Answer answer)
    {
        if (!answer.IsCorrect || challengeCompleted)
            return base.FollowUp(answer);

        promptOnce = false;
        AcceptOptionInput();
        return Task.CompletedTask;
    }
}
