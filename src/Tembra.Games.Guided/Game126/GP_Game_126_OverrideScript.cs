/*
 * Drives the two hints of this tap game by switching animators on scene objects that are handed
 * in. Asking the question starts a hint, and an answer, right or wrong, ends both.
 */
namespace Tembra.Games.Guided.Game126;

/// <summary>
/// A tap game with two hints: in challenge 2 the ball under the table bounces, and in 3 the dog lights up.
/// </summary>
public sealed class GP_Game_126_OverrideScript : ChallengeController
{
    public const int BallChallenge = 2;
    public const int DogChallenge = 3;
    public const string Highlight = "IsActivate";
    /// <summary>
    /// An empty set: assigning it stops the ball's rolling, since states are replaced as a whole.
    /// </summary>
    private static readonly AnimationSet Still = new();

    public required SceneObject dogHighLight;
    public required SceneObject ballUnderTableController;
    public required AnimationSet ballUnderTableAnimator;

    public override PlayRules PlayRules => PlayRules.Forgiving;
    private Animator Dog => dogHighLight.Require<Animator>();
    private Animator Ball => ballUnderTableController.Require<Animator>();

    protected override void OnQuestionAsked(int challenge)
    {
        if (challenge == BallChallenge)
            Ball.States = ballUnderTableAnimator;
        if (challenge != DogChallenge)
            return;
        // The animator was switched off when the challenge started, so it must run again before
        // the trigger is set.
        Dog.Enabled = dogHighLight.Picture().Enabled = true;
        Dog.SetTrigger(Highlight);
    }

    protected override void OnChallengeStarting(int challenge) => Dog.Enabled = false;

    protected override void OnAnswer(Answer answer) => (Ball.States, dogHighLight.Picture().Enabled) = (Still, false);

    protected override void OnLost(int challenge) => Ball.States = Still;
}
