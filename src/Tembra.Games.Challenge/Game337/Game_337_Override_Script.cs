/*
 * Marks the option the child picks, right or wrong, and poses the seated characters on start. A
 * wrong marker is shown by OnWrong and taken away by the scene's signal; a right one stays until
 * the correct options fade.
 */
namespace Tembra.Games.Challenge.Game337;

/// <summary>Host and avatar sit, and whichever option is chosen is marked, right or wrong.</summary>
public sealed class Game_337_Override_Script : ChallengeController
{
    public required SceneObject host;
    public required SceneObject avatar;

    public override PlayRules PlayRules { get; } =
        PlayRules.Marked with
        {
            FeedbackDelay = 0.05,
            CelebrationTrigger = "Av_F_Sitting_Celeb",
        };

    /// <summary>
    /// Relies on ansId still pointing at the wrong option when its feedback is over.
    /// </summary>
    public void Deactivate_Wrong_option_child() => ShowMark(Options[ansId], false);

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var view in (SceneObject[])[avatar, Rules.avatarSide!])
            view.Require<Animator>().SetTrigger("Av_F_Sitting_Idle_WIthout_Grinning");
        host.Require<Animator>().SetTrigger("Borro_Sitting_Idle");
    }

    protected override void OnWrong(Answer answer) => ShowMark(answer.Option);

    protected override void FadeCorrectOptions() => HideMarks(option => option.IsCorrect);
}
