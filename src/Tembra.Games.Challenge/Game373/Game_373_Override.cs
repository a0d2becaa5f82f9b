/*
 * Limits a challenge to one try without letting the mistake itself end it. OnAnswer marks the
 * tapped option and stores its index, the scene's feedback later calls
 * Deactivate_Wrong_option_child to clear that mark, and OnIncorrectAnswerFinished then gives up.
 * The stored index is shared between these steps, so it must be set before the feedback signals.
 */
namespace Tembra.Games.Challenge.Game373;

/// <summary>Every challenge allows one try: after a wrong tap and its feedback, the skip section ends it.</summary>
public sealed class Game_373_Override : ChallengeController
{
    public required SceneObject host;
    public required SceneObject avatar;

    /// <summary>The option tapped last, in whichever challenge; -1 before the first tap.</summary>
    private int interaction_id = -1;

    public override PlayRules PlayRules { get; } =
        PlayRules.Marked with
        {
            FeedbackDelay = 0.05,
            CelebrationTrigger = "Av_F_Sitting_Celeb",
        };
    protected override bool MistakesEndChallenge => false;

    public void Deactivate_Wrong_option_child()
    {
        // The index is -1 until an option has been tapped, and would be out of range for Options.
        if (interaction_id >= 0)
            ShowMark(Options[interaction_id], false);
    }

    protected override void OnIncorrectAnswerFinished()
    {
        base.OnIncorrectAnswerFinished();
        // Giving up here, after the base has finished with the wrong answer, lets the feedback
        // play out first.
        Run(() => GiveUp(new()));
    }

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var view in (SceneObject[])[avatar, Rules.avatarSide!])
            view.Require<Animator>().SetTrigger("Av_F_Sitting_Idle_WIthout_Grinning");
        host.Require<Animator>().SetTrigger("Borro_Sitting_Idle");
    }

    protected override void OnAnswer(Answer answer)
    {
        ShowMark(answer.Option);
        interaction_id = answer.Index;
    }

    protected override void OnWrong(Answer answer) => PlayAvatarAnimation(CelebrationTrigger);

    protected override void BringOptionsBack()
    {
        HideMarks(_ => true);
        CallOptionVisibilityDelegate();
    }

    protected override void FadeCorrectOptions() => HideMarks(option => option.IsCorrect);
}
