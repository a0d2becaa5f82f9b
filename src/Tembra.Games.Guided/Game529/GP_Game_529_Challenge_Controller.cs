namespace Tembra.Games.Guided.Game529;

/// <summary>Cards without frames, of which the first rocks as a hint.</summary>
public sealed class GP_Game_529_Challenge_Controller : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Hinting with
        {
            Cheer = Cheer.Reward,
            SkipFadeTime = 0.5,
            HintedOption = 0,
            GrowTime = 0,
            WiggleTime = 0.3,
        };

    protected override Task FollowUp(Answer answer) =>
        IsRunningOn ? HoldTimeline(FeedbackDelay) : base.FollowUp(answer);
}
