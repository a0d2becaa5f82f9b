namespace Tembra.Games.Challenge.Game666;

/// <summary>
/// Each option rides a cart, which dims once another is found right. At the end there are balloons to pop.
/// </summary>
public sealed class Override_Game_666_ChallengeController : ChallengeTapController
{
    /// <summary>What a balloon leaves, beside it under its parent.</summary>
    public const string Burst = "Burst";

    private const float Dimmed = 0.5f;
    private const double BurstTime = 0.15;

    /// <summary>By option.</summary>
    public required SceneObject[] trainCart;
    public required Game_666_BallonsDataHolder game_666_BallonsDataHolder;

    public override PlayRules PlayRules { get; } =
        PlayRules.RewardAndSound with
        {
            SkipFadeTime = 0.35,
            ThirdWrongAnswer = GiveUpRule.SkippedUnderChallenge,
        };

    private Game_666_BallonsDataHolder Balloons => game_666_BallonsDataHolder;

    public void BallonsWiggleActivate()
    {
        foreach (var balloon in Balloons.Ballons)
            balloon.Parent!.Require<Animator>().Enabled = true;
        Balloons.ActivateAndDeactivateCollider(true);
        Balloons.BallonsAreInteractable = true;
    }

    /// <summary>The child pops them in their own time. What a child who has gone leaves over pops by itself.</summary>
    public void AwaitPops()
    {
        PauseTimeline();
        World
            .Find<EndingWatch>()!
            .Await(() =>
            {
                foreach (var balloon in Balloons.Ballons.Where(balloon => balloon.Active))
                    ActivateBalloonHighLight(balloon);
                PlayOn();
            });
    }

    public void BallonsInteractionAndColliderDeactivate()
    {
        Balloons.ActivateAndDeactivateCollider(false);
        Balloons.BallonsAreInteractable = false;
    }

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        FadeEach(trainCart, 1);
    }

    public void ActivateBalloonHighLight(SceneObject balloon)
    {
        balloon.Require<Collider>().Enabled = false;
        balloon.Parent!.Part(Burst).Require<Animator>().Enabled = true;
        audioManagerInstance.PlayAudioClip(Balloons.balloonPopSound);
        After(BurstTime, () => balloon.Active = false);
    }

    protected override void OnChallengeStarting(int challenge) => FadeEach(trainCart, 1);

    protected override void FadeRemainingOptions(Answer answer)
    {
        base.FadeRemainingOptions(answer);
        FadeEach(trainCart.Where((_, place) => !Options[place].IsCorrect), Dimmed);
    }
}
