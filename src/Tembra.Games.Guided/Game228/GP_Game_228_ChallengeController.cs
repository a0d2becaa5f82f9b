namespace Tembra.Games.Guided.Game228;

/// <summary>
/// The options are push buttons, played sitting down. They take a press while the timeline plays on after the
/// question, and the idle clocks start only at <see cref="PauseMyTimeline"/>.
/// </summary>
public sealed class GP_Game_228_ChallengeController : ChallengeController
{
    public required SceneObject hostObj;

    // By button: its renderer, its usual picture and its pressed one.
    public SpriteRenderer[] gameSprite = [];
    public Sprite[] optionSprite = [];
    public Sprite[] wrongSprite = [];

    public override PlayRules PlayRules => PlayRules.Forgiving;

    protected override void OnChallengeStarting(int challenge)
    {
        ShowFrontAvatar();
        ResetSprite();
    }

    protected override void OnQuestionAsked(int challenge) => PlayOn();

    protected override void OnStart()
    {
        base.OnStart();
        PlayOnAvatar("Av_F_Sitting_Idle");
        hostObj.Require<HostController>().PlayAnimation("Borro_Sitting_Idle");
    }

    protected override void OnIncorrectAnswerFinished()
    {
        base.OnIncorrectAnswerFinished();
        PlayOn();
        ResetSprite();
    }

    /// <summary>Only from the front is the child seen sitting.</summary>
    public override void ShowSideAvatar() { }

    public void PauseMyTimeline()
    {
        PauseTimeline();
        WaitForAnswer();
    }

    public void AvatarAnim() => PlayOnAvatar("Av_F_Sitting_Celeb");

    public void ResetSprite()
    {
        foreach (var (button, picture) in gameSprite.Zip(optionSprite))
            button.Sprite = picture;
    }

    public void ChangeColor(int myId, SceneObject obj) => obj.Picture().Sprite = wrongSprite[myId];

    protected override void ScoreCorrectTap(Answer answer)
    {
        base.ScoreCorrectTap(answer);
        AvatarAnim();
    }

    private void PlayOnAvatar(string trigger) => Rules.avatarFront!.Require<AvatarController>().PlayAnimation(trigger);
}
