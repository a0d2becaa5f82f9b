namespace Tembra.Games.Guided.Game529;

/// <summary>The cards and what stands above them wait for signals to fade in, and all of it fades in a skip.</summary>
public sealed class GP_Game_529_Challenge_Controller : GuidedController
{
    private const double FirstFadeTime = 0.1;
    private const double GivenFadeTime = 0.7;

    public required SpriteRenderer[] topObj;
    public override PlayRules PlayRules { get; } =
        PlayRules.Hinting with
        {
            Cheer = Cheer.Reward,
            Reset = Reset.BlankPictures,
            SkipFadeTime = 0.5,
            HintedOption = 0,
            GrowTime = 0,
            WiggleTime = 0.3,
        };

    public void FadeInObj(SceneObject obj) => Fade(obj, 1, GivenFadeTime);

    public void WiggleOption(SceneObject obj) => WiggleOptionInfinite(obj);

    protected override Task FollowUp(Answer answer) =>
        IsRunningOn ? HoldTimeline(FeedbackDelay) : base.FollowUp(answer);

    protected override void OnChallengeStarting(int challenge) => Fade(topObj[0], 1, FirstFadeTime);

    protected override void OnAnswerSeen(int challenge) =>
        Array.ForEach(topObj, picture => Fade(picture, 0, SkipFadeTime));
}
